/*
 * Draws the ruby dragon at four ages, from egg to grown, out of faceted shapes in two reddish
 * paints. The same splinter makes both the wings and the crown on the head, and a head comes with
 * its eyes apart, so that still drawings can take the open eyes while the posed dragon gets the
 * eyes as a limb of their own. The grown dragon is a table of limbs that k.posed turns into the
 * family's last drawing. Everything is built once, as the module loads, and within a drawing later
 * parts lie over earlier ones.
 */
import * as k from '../../kit.ts';
import { sized } from './parts.ts';

const { at, faceted, shadow, unit } = k;

/**
 * Both paints must stand above `own`: that constant calls face while the module loads, and face
 * reads skin directly and pale through splinter's default.
 */
const skin = k.mix('berry', 'red', 0.3);
const pale = k.mix('pink', 'red', 0.2);

/** Long splinter that grows from (0, 0) upwards. */
const splinter = (length: number, width: number, paint: k.Paint = pale) =>
  faceted(
    [
      [-width * 0.3, 0],
      [-width / 2, -length * 0.62],
      [0, -length],
      [width / 2, -length * 0.62],
      [width * 0.3, 0],
    ],
    paint,
    0.42,
    2.8,
  );

/** Splinters side by side, spread from the shoulder at (0, 0). */
const wing = (span: number, from: number, step: number, paint?: k.Paint) =>
  [4, 3, 2, 1, 0].map((index) =>
    at(0, 0, splinter(span * (1 - index * 0.1), span * 0.27, paint), { rotate: from + index * step }),
  );

/** Narrow and proud, under a crown of splinters; looks to the left. */
export const face = (r: number, crown: number) => {
  // The eyes are made from the same r as the head but are not part of its art. A caller has to
  // place them itself, at the head's own (0, 0), or the face stays blank.
  const look = k.eyes(r, 'gold', { wide: 0.4, size: 1.2, lashes: true });
  return {
    head: [
      [
        [0.62, -0.3, 70],
        [0.4, -0.62, 40],
        [-0.06, -0.8, 8],
      ].map(([x, y, turn], index) =>
        at(x! * r, y! * r, splinter(crown * (index === 1 ? 1 : 0.78), crown * 0.4), { rotate: turn }),
      ),
      faceted(
        sized(r, [
          [-0.2, -0.94],
          [0.5, -0.78],
          [0.94, -0.1],
          [0.66, 0.56],
          [-0.1, 0.86],
          [-1.0, 0.84],
          [-1.3, 0.46],
          [-0.86, -0.3],
        ]),
        skin,
        0.7,
        3.4,
      ),
      k.stroke(
        k.curve(
          sized(r, [
            [-1.06, 0.6],
            [-0.6, 0.66],
            [-0.1, 0.52],
            [0.1, 0.36],
          ]),
        ),
        skin,
        3,
      ),
      k.flat(k.ellipse(-r * 1.02, r * 0.36, r * 0.06, r * 0.045), skin, 'line'),
      k.glow(r * 0.5, r * 0.26, r * 0.22, 'rose', 0.9, r * 0.16),
    ],
    eyes: look,
  };
};

const gold = (points: k.Point[], width = 9) => k.tube(points, 'gold', width, 2.6);

/**
 * Made once, so that the head limb and the eyes limb of the grown dragon share the same measures.
 * With a crown of 40 the middle splinter is 40 long and its neighbours 31.2, while each is 16
 * wide.
 */
const own = face(36, 40);
/**
 * Each row is x, y and radius, from the body out to the tip. The tail draws them from a reversed
 * copy, so the big ones lie over the small; the copy matters because reverse() would turn this
 * array itself around. Neighbours have to overlap: the first two are about 27 apart, with radii of
 * 21 and 18.
 */
const beads: [number, number, number][] = [
  [54, -12, 21],
  [80, -20, 18],
  [94, -42, 15],
  [90, -66, 13],
];
/**
 * A limb's art is drawn around its `at` point. The tail moves its art by (-36, 18) to cancel its
 * point (36, -18), so the beads can be given in the body's coordinates. The near wing leaves out
 * its paint and falls back to pale, while the far one is darker. Its five splinters run from 67.2
 * long at 88 degrees to 112 long at 4 degrees, the longest last and so on top.
 */
export const rubyDragon: k.Limbs = {
  shadow: { art: shadow(14, 2, 88, 26) },
  farWing: { on: 'body', at: [-4, -92], art: at(0, 0, wing(104, -64, 18, k.shade(pale, -0.16))) },
  tail: {
    on: 'body',
    at: [36, -18],
    art: at(-36, 18, [
      at(84, -72, splinter(40, 26), { rotate: -24 }),
      [...beads].reverse().map(([x, y, r]) => at(x, y, faceted(k.around(6, 0, 0, r, r * 0.9, 12), skin))),
    ]),
  },
  body: {
    art: [
      faceted(
        [
          [14, -2],
          [44, -4],
          [54, 5],
          [2, 6],
        ],
        skin,
        0.5,
        3,
      ),
      faceted(
        [
          [-10, -66],
          [14, -60],
          [8, -12],
          [14, 5],
          [-14, 5],
          [-10, -12],
        ],
        k.shade(skin, -0.16),
        0.4,
        3.2,
      ),
      faceted(
        [
          [-20, -104],
          [16, -108],
          [46, -70],
          [46, -20],
          [4, -16],
          [-26, -44],
        ],
        skin,
        0.5,
        3.4,
      ),
      faceted(
        [
          [24, -66],
          [58, -58],
          [74, -30],
          [60, -2],
          [22, 2],
          [4, -28],
        ],
        skin,
        0.5,
        3.4,
      ),
      faceted(
        [
          [-40, -60],
          [-12, -54],
          [-20, -12],
          [-16, 6],
          [-46, 6],
          [-36, -12],
        ],
        skin,
        0.36,
        3.2,
      ),
      faceted(
        [
          [-28, -172],
          [6, -168],
          [10, -130],
          [18, -96],
          [8, -58],
          [-20, -40],
          [-42, -62],
          [-36, -92],
          [-30, -126],
        ],
        skin,
        0.46,
        3.4,
      ),
    ],
  },
  collar: {
    on: 'body',
    at: [-10, -92],
    art: [
      gold([
        [-24, -8],
        [-10, 2],
        [14, -6],
      ]),
      at(-10, 10, k.gem(10, 'gold')),
    ],
  },
  nearWing: { on: 'body', at: [22, -90], art: at(0, 0, wing(112, 4, 21)) },
  head: { on: 'body', at: [-12, -158], art: at(-4, -20, own.head) },
  eyes: { on: 'head', at: [-22, -180], art: own.eyes },
};

/** Egg without a round place; (0, 0) is the middle of its foot. */
const cutEgg = (r: number): k.Point[] =>
  [
    [-0.5, 0],
    [0.5, 0],
    [1, -0.7],
    [0.88, -1.5],
    [0.4, -2.2],
    [0, -2.42],
    [-0.4, -2.2],
    [-0.88, -1.5],
    [-1, -0.7],
  ].map(([x, y]): k.Point => [x! * r, y! * r]);
/** Golden cup with points, as for a boiled egg. */
const cup = (r: number) => [
  at(0, 4, k.body(k.ellipse(0, 0, r * 0.62, r * 0.24), 'gold')),
  k.body(
    k.poly(
      [
        [-0.28, 0.04],
        [0.28, 0.04],
        [0.74, -0.32],
        [0.98, -0.94],
        [0.58, -0.66],
        [0.32, -0.96],
        [0, -0.6],
        [-0.32, -0.96],
        [-0.58, -0.66],
        [-0.98, -0.94],
        [-0.74, -0.32],
      ].map(([x, y]): k.Point => [x! * r, y! * r]),
      2,
    ),
    'gold',
    { gloss: true },
  ),
  at(0, -r * 0.3, k.gem(r * 0.17, 'teal')),
];
/**
 * The side splinters come before the egg, which hides their feet, and the cup comes last to hide
 * the egg's foot. That foot lies at y -10, well below the cup's lowest notch at -0.6 * 38 = -22.8,
 * so no gap shows.
 */
const egg = unit(
  shadow(0, 4, 50),
  [-1, 1].map((side) => at(side * 22, -62, splinter(34, 17), { rotate: side * 44 })),
  at(0, -10, [
    faceted(cutEgg(36), skin, 0.5, 3.4),
    k.flat(
      k.poly(
        [
          [-20, -64],
          [-8, -70],
          [-14, -44],
          [-23, -42],
        ],
        2,
      ),
      'rose',
      'shine',
      0.7,
    ),
  ]),
  cup(38),
);
const baby = face(34, 30);
/**
 * The order makes the head sit inside the shell: the ellipse is the far side, then comes the head,
 * then the jagged front. Within the group the chin ends near y -47, under the shell's points at
 * -54, and the ellipse fills what the notches at -38 leave open.
 */
const hatching = unit(
  shadow(0, 4, 58),
  at(0, -12, [
    k.flat(k.ellipse(0, -46, 40, 15), skin, 'line'),
    at(-2, -76, [baby.head, baby.eyes.open]),
    faceted(
      [
        [-20, 0],
        [20, 0],
        [43, -28],
        [42, -54],
        [28, -38],
        [14, -54],
        [0, -38],
        [-14, -54],
        [-28, -38],
        [-42, -54],
        [-43, -28],
      ],
      skin,
      0.5,
      3.4,
    ),
  ]),
  cup(45),
);
/**
 * The beads here run from large to small without being reversed, so the smaller ones lie on top,
 * unlike on the grown dragon. The two face calls must keep the same first number, because the head
 * and the eyes both take their size from it.
 */
const hatchling = unit(
  shadow(10, 3, 62, 22),
  at(14, -48, wing(52, 10, 22)),
  [
    [34, -8, 12],
    [50, -18, 10],
    [58, -34, 8],
  ].map(([x, y, r]) => at(x!, y!, faceted(k.around(6, 0, 0, r!, r! * 0.9, 12), skin, 0.5, 2.8))),
  faceted(
    [
      [-10, -60],
      [14, -58],
      [32, -26],
      [24, 0],
      [-14, 2],
      [-24, -26],
    ],
    skin,
    0.5,
    3.4,
  ),
  [-1, 1].map((side) =>
    faceted(
      [
        [side * 12 - 16, -28],
        [side * 12 + 4, -28],
        [side * 12 + 2, 5],
        [side * 12 - 18, 5],
      ],
      skin,
      0.4,
      3,
    ),
  ),
  gold(
    [
      [-18, -52],
      [-2, -46],
      [16, -54],
    ],
    7,
  ),
  at(0, -90, [face(39, 38).head, face(39, 38).eyes.open]),
);
/**
 * The order runs from the egg to the grown dragon. Only the last drawing comes from the limb
 * table, so a change to rubyDragon leaves the three younger ones as they are.
 */
export const sets = [k.family('dragonruby', [egg, hatching, hatchling, unit(k.posed(rubyDragon))])];
