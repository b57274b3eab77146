/*
 * Draws walruses and their treasures as if cut from ruby: a tooth, a fish, a pup and the grown
 * walrus. The first three are plain drawings, while the grown one is a set of jointed limbs that
 * is posed only for the list at the end. Pup and walrus share the muzzle, and both heads are
 * outlines around (0, 0) that are brought to size by a helper. Sparkles come last, on top of the
 * stone.
 */
import * as k from '../../kit.ts';
import { eye } from './parts.ts';

const { at, body, flat, path, shadow, stroke, unit } = k;

/**
 * The main stone; belly, fins and cheeks use the paler one below.
 */
const ruby = k.mix('berry', 'red', 0.35);
/**
 * A paint, not to be confused with the walrus's limb of the same name, which is the glow behind
 * him.
 */
const light = k.mix('pink', 'red', 0.4);
const ivory = k.mix('cream', 'gold', 0.2);

/**
 * Lets a head be written in units of about 1. With size 36 the point (0.96, -0.3) becomes (34.56,
 * -10.8). It returns new points and leaves the given ones alone.
 */
const scaledBy = (size: number, points: k.Point[]) => points.map(([x, y]): k.Point => [x * size, y * size]);
/**
 * Each triple is x, y and size.
 */
const glitter = (...places: [number, number, number][]) =>
  places.map(([x, y, r]) => at(x, y, k.sparkle(r, 'milk')));

/**
 * The gold setting comes after the stone and covers its flat lower edge at y -8.
 */
const tooth = unit(
  shadow(4, 3, 38, 16),
  k.faceted(
    [
      [-16, -8],
      [-20, -30],
      [-14, -56],
      [4, -76],
      [6, -50],
      [14, -26],
      [16, -8],
    ],
    ruby,
    0.42,
  ),
  body(path('M-23 -14C-10 -7 10 -7 23 -14L20 4C8 11 -8 11 -20 4Z'), 'gold', { gloss: true }),
  glitter([22, -66, 11]),
);

/**
 * Tail and fin are painted before the body, which hides the root of the tail: that starts at x 30,
 * and the body reaches to 36.
 */
const fish = unit(
  shadow(6, 3, 56, 19),
  k.faceted(
    [
      [30, -46],
      [54, -72],
      [72, -70],
      [62, -46],
      [72, -20],
      [54, -22],
    ],
    light,
    0.34,
  ),
  k.faceted(
    [
      [-10, -70],
      [4, -94],
      [26, -88],
      [22, -64],
    ],
    light,
    0.34,
  ),
  k.faceted(
    [
      [-54, -42],
      [-34, -66],
      [0, -76],
      [30, -56],
      [36, -44],
      [24, -28],
      [-6, -14],
      [-36, -22],
    ],
    ruby,
    0.5,
  ),
  at(-30, -48, eye(9, 'gold')),
  stroke(path('M-50 -34Q-42 -28 -36 -32'), ruby, 3.2),
  glitter([6, -104, 11], [62, -84, 9]),
);

/** Bristles, nose and tusks; (0, 0) is the nose. */
const muzzle = (s: number, tusk: number) => [
  [-1, 1].map((side) =>
    body(
      path(
        `M${side * 6 * s} ${12 * s}L${side * 22 * s} ${12 * s}C${side * 22 * s} ${(20 + tusk * 0.5) * s} ${side * 18 * s} ${(18 + tusk) * s} ${side * 13 * s} ${(20 + tusk) * s}C${side * 8 * s} ${(16 + tusk * 0.6) * s} ${side * 7 * s} ${(14 + tusk * 0.3) * s} ${side * 6 * s} ${12 * s}Z`,
      ),
      ivory,
      { line: 2.8, gloss: tusk > 30 },
    ),
  ),
  [-1, 1].map((side) => body(k.ellipse(side * 15 * s, 8 * s, 18 * s, 14 * s), light, { line: 3 })),
  [-1, 1].map((side) =>
    [
      [8, 4],
      [18, 3],
      [13, 11],
      [24, 9],
    ].map(([x, y]) => flat(k.circle(side * x! * s, y! * s, 1.9 * s), ruby, 'line')),
  ),
  [-1, 1].map((side) =>
    [-8, 4, 15].map((turn) =>
      stroke(k.line([side * 26 * s, (6 + turn * 0.3) * s], [side * 44 * s, turn * s]), 'gold', 2.6, 'base'),
    ),
  ),
  body(k.ellipse(0, -3 * s, 8 * s, 6 * s), ruby, { line: 2.6, gloss: s > 1 }),
];

/**
 * The tail lies behind the body and the two flippers in front. The muzzle gets short tusks: their
 * tips are at (20 + tusk) times s, here about 26 below its origin, against 84 for the grown
 * walrus. With a tusk of no more than 30 and a size of no more than 1, neither tusks nor nose get
 * a gloss.
 */
const pup = unit(
  shadow(8, 4, 62, 24),
  k.faceted(
    [
      [38, -12],
      [66, -26],
      [72, -8],
      [60, 4],
      [36, 4],
    ],
    light,
    0.4,
  ),
  k.faceted(
    [
      [-34, 4],
      [-40, -34],
      [-26, -70],
      [10, -74],
      [34, -50],
      [46, -20],
      [42, 4],
    ],
    ruby,
    0.56,
  ),
  k.faceted(
    [
      [-34, 8],
      [-56, 6],
      [-48, -8],
      [-26, -14],
    ],
    light,
    0.4,
  ),
  k.faceted(
    [
      [14, 8],
      [0, 6],
      [6, -10],
      [26, -14],
    ],
    light,
    0.4,
  ),
  at(-10, -76, [
    k.faceted(
      scaledBy(36, [
        [-0.5, -0.9],
        [0.4, -0.94],
        [0.96, -0.3],
        [0.86, 0.5],
        [0.2, 0.86],
        [-0.6, 0.74],
        [-1, 0.1],
        [-0.94, -0.44],
      ]),
      ruby,
      0.66,
    ),
    [-1, 1].map((side) => at(side * 17 - 2, -8, eye(8.6, 'gold'))),
    at(-3, 10, muzzle(0.86, 10)),
  ]),
  glitter([46, -72, 11]),
);

/**
 * Goes from the lower left over the back to the lower right; the closing line is the base. Without
 * the cast the rows would count as plain number lists, not points. The joints below were placed by
 * hand on this outline, so a change here means looking at tail, arms and head again. Joints are
 * counted from the figure's origin, not from the limb they hang on: the head's middle is at -100 -
 * 26 = -126, and the eyes at -134 are 8 above it, as in the pup.
 */
const rubyBody = [
  [-56, 6],
  [-70, -40],
  [-54, -92],
  [-16, -122],
  [34, -112],
  [66, -70],
  [76, -26],
  [66, 6],
] as k.Point[];
/** Older than the reef, and as hard. */
export const walrus: k.Limbs = {
  light: { art: k.glow(0, -90, 116, 'pink', 0.5) },
  shadow: { art: shadow(10, 5, 96, 30) },
  tail: {
    on: 'body',
    at: [64, -14],
    art: k.faceted(
      [
        [-6, -8],
        [34, -42],
        [46, -26],
        [40, -10],
        [50, 6],
        [28, 16],
        [-6, 14],
      ],
      light,
      0.4,
    ),
  },
  body: {
    art: [
      k.faceted(rubyBody, ruby, 0.62, 3.5),
      k.faceted(
        [
          [-30, 2],
          [-36, -34],
          [-10, -58],
          [24, -52],
          [38, -24],
          [30, 4],
        ],
        light,
        0.5,
      ),
    ],
  },
  leftArm: {
    on: 'body',
    at: [-52, -44],
    art: k.faceted(
      [
        [6, -12],
        [-16, 6],
        [-34, 40],
        [-24, 54],
        [0, 50],
        [14, 20],
      ],
      ruby,
      0.44,
    ),
  },
  rightArm: {
    on: 'body',
    at: [50, -44],
    art: k.faceted(
      [
        [-6, -12],
        [18, 6],
        [34, 38],
        [26, 54],
        [2, 52],
        [-14, 20],
      ],
      ruby,
      0.44,
    ),
  },
  head: {
    on: 'body',
    at: [-4, -100],
    art: at(0, -26, [
      k.faceted(
        scaledBy(50, [
          [-0.5, -0.92],
          [0, -1.04],
          [0.5, -0.92],
          [0.98, -0.34],
          [0.94, 0.4],
          [0.4, 0.84],
          [-0.4, 0.84],
          [-0.94, 0.4],
          [-0.98, -0.34],
        ]),
        ruby,
        0.68,
        3.5,
      ),
      at(0, 14, muzzle(1.28, 46)),
      at(0, -22, k.hats.crown(27, 'gold', 'teal')),
    ]),
  },
  eyes: {
    on: 'head',
    at: [-4, -134],
    art: {
      open: k.art([-1, 1].map((side) => at(side * 22, 0, eye(11, 'gold')))),
      closed: k.art(
        [-1, 1].map((side) =>
          stroke(path(`M${side * 22 - 10} 1Q${side * 22} 9 ${side * 22 + 10} 1`), 'ink', 3.6),
        ),
      ),
    },
  },
  glints: { art: glitter([-72, -150, 14], [78, -128, 12], [60, -188, 9]) },
};

/**
 * From the smallest to the largest. The walrus has to be posed first, as a unit takes art and not
 * limbs.
 */
export const sets = [k.family('walrusruby', [tooth, fish, pup, unit(k.posed(walrus))])];
