/*
 * Draws a family of bone pieces that ends with a skeleton playing a guitar. Builders for fingers,
 * chest, top hat and guitar work around their own (0, 0) and take a size, so the chest, hat and
 * guitar appear both alone and on the figure. The figure is a table of limbs: `on` names the
 * parent's key, and `at` counts from the figure's origin, not from the parent.
 */
import * as k from '../../kit.ts';
import { amber, bone, bonePaint, bonyHead, pair, plank } from './parts.ts';

const { at, body, flat, path, shadow, stroke, tube, unit } = k;

const silk = k.mix('berry', 'red', 0.45);
const satin = k.mix('gold', 'flame', 0.3);

const littleBone = unit(
  shadow(2, 4, 42, 15),
  at(-18, 0, bone(54, 10), { rotate: 52 }),
  at(32, 4, k.grass(16, 'moss')),
);

/**
 * Leaning 42 degrees towards each other from x -28 and 28, the bones cross near (0, -33). The bow
 * at -30 hides the crossing, so a new angle or distance means moving the bow too.
 */
const crossed = unit(
  shadow(2, 4, 52, 18),
  at(-28, -2, bone(76, 11), { rotate: 42 }),
  at(28, -2, bone(76, 11), { rotate: -42 }),
  at(0, -30, k.bow(34, silk)),
);

/** Finger of three bones from (0, 0) upwards. */
const finger = (length: number, width: number) =>
  [0, 0.38, 0.7].map((part, index) =>
    body(
      k.rect(
        -width / 2,
        -length * (part + 0.36 - index * 0.04),
        width,
        length * (0.36 - index * 0.04),
        width * 0.46,
      ),
      bonePaint,
      { line: 2.8 },
    ),
  );

/**
 * The mound, grass and stone stay outside `moving`, so the ground keeps still while forearm,
 * fingers and ring move together about (0, -10), low on the forearm. The palm comes after the
 * fingers to cover their roots. The ring sits 20 above the root of the second finger and must
 * follow if that finger moves.
 */
const hand = unit(
  shadow(2, 4, 52, 22),
  k.mound(96, 24, 'earth'),
  k.moving(
    'hand',
    at(0, -14, [
      pair((side) => at(side * 8, 0, bone(42, 7))),
      [
        [-21, -66, -24, 40],
        [-8, -72, -7, 50],
        [7, -72, 8, 48],
        [20, -67, 22, 40],
      ].map(([x, y, turn, length]) => at(x!, y!, finger(length!, 12), { rotate: turn! })),
      at(24, -46, finger(34, 12), { rotate: 62 }),
      body(path('M-25 -66C-26 -42 -16 -36 0 -36C16 -36 28 -44 25 -66C16 -74 -16 -74 -25 -66Z'), bonePaint),
      at(-8, -92, stroke(k.ellipse(0, 0, 9, 4), 'gold', 6)),
      at(-8, -92, stroke(k.ellipse(0, 0, 9, 4), 'gold', 3, 'base')),
    ]),
    [0, -10],
  ),
  at(-34, 8, k.grass(18, 'moss')),
  at(36, 8, k.stone(18, 12)),
);

/** Breastbone, ribs and spine; (0, 0) is the middle of the lowest rib. */
const chestOf = (r: number) =>
  k.art(
    tube(k.line([0, r * 0.4], [0, -r * 1.5]), bonePaint, r * 0.2),
    [0, 1, 2, 3].map((index) => {
      // Ribs go up in steps of 0.36 `r`, the third being the widest: for `r` 40 they lie at 0,
      // -14.4, -28.8 and -43.2. The table of widths needs one entry per index, or the path fills
      // with NaN.
      const [y, w] = [-index * r * 0.36, r * [0.72, 0.92, 1, 0.86][index]!];
      // Each half leaves the spine, swings out to `w` and curls back to 0.26 of it. For a `w` of
      // 40 the ends stop at -10.4 and 10.4, and the spine shows between them.
      return pair((side) =>
        tube(
          path(
            `M0 ${y - r * 0.1}C${side * w * 0.6} ${y - r * 0.3} ${side * w * 1.06} ${y - r * 0.1} ${side * w} ${y + r * 0.14}C${side * w * 0.9} ${y + r * 0.26} ${side * w * 0.5} ${y + r * 0.26} ${side * w * 0.26} ${y + r * 0.18}`,
          ),
          bonePaint,
          r * 0.17,
          2.8,
        ),
      );
    }),
    pair((side) =>
      tube(
        path(`M0 ${-r * 1.34}Q${side * r * 0.5} ${-r * 1.5} ${side * r * 0.92} ${-r * 1.34}`),
        bonePaint,
        r * 0.16,
        2.8,
      ),
    ),
  );

const ribs = unit(
  shadow(2, 4, 58, 22),
  k.cylinder(36, 14, plank),
  at(0, -38, chestOf(40)),
  // Somebody plays on them.
  at(
    34,
    -6,
    [tube(k.line([0, 0], [22, -58]), 'wood', 6, 2.4), body(k.circle(23, -62, 11), silk, { gloss: true })],
    {
      rotate: 12,
    },
  ),
);

/**
 * The candle stands 60 above the middle of a head of size 61, so its foot meets the crown; move
 * both together.
 */
const grin = unit(
  shadow(2, 4, 60, 24),
  k.glow(0, -60, 80, 'flame', 0.35),
  at(0, -58, bonyHead(61)),
  at(6, -118, k.candle(34, 'cream')),
);

/** High silk hat; (0, 0) is the middle of its brim, `r` half the width of the head below. */
const topHat = (r: number) =>
  k.art(
    body(k.ellipse(0, 0, r * 1.5, r * 0.42), silk),
    body(
      path(
        `M${-r * 0.9} ${-r * 0.02}L${-r * 1.06} ${-r * 1.46}C${-r * 0.5} ${-r * 1.72} ${r * 0.5} ${-r * 1.72} ${r * 1.06} ${-r * 1.46}L${r * 0.9} ${-r * 0.02}C${r * 0.4} ${r * 0.2} ${-r * 0.4} ${r * 0.2} ${-r * 0.9} ${-r * 0.02}Z`,
      ),
      silk,
      {
        on: stroke(
          path(`M${-r * 1.2} ${-r * 0.3}Q0 ${r * 0.06} ${r * 1.2} ${-r * 0.3}`),
          satin,
          r * 0.34,
          'base',
        ),
      },
    ),
    body(k.ellipse(0, -r * 1.46, r * 1.04, r * 0.24), k.shade(silk, 0.14), { line: 3 }),
    at(r * 0.66, -r * 0.14, k.bow(r * 0.76, satin), { rotate: 10 }),
  );

const hat = unit(
  shadow(2, 2, 72, 28),
  at(0, -16, topHat(56)),
  at(-46, -28, k.feather(74, 'mint', 'lemon'), { rotate: -24 }),
);

/** Strings over ribs, a spine for its neck; (0, 0) is the middle of the sounding board, the neck points up. */
const guitar = (size: number) => {
  const s = size / 100;
  const scaled = (content: k.Art) => at(0, 0, content, { scale: s });
  // The board covers the foot of the neck, and the strings come last, over hole and bridge. They
  // end at y 34, the middle of the bridge, which reaches from 30 to 38.
  return scaled([
    tube(k.line([0, -20], [0, -128]), bonePaint, 13),
    [-44, -62, -80, -98, -116].map((y) => body(k.rect(-11, y, 22, 9, 4), bonePaint, { line: 2.6 })),
    at(0, -142, bonyHead(20)),
    body(
      path(
        'M0 -44C24 -46 34 -34 30 -16C28 -4 42 4 46 20C48 46 24 56 0 56C-24 56 -48 46 -46 20C-42 4 -28 -4 -30 -16C-34 -34 -24 -46 0 -44Z',
      ),
      silk,
      {
        gloss: true,
        on: stroke(
          path(
            'M0 -36C18 -38 24 -30 22 -14C20 2 34 8 37 22C38 40 20 48 0 48C-20 48 -38 40 -37 22C-34 8 -20 2 -22 -14C-24 -30 -18 -38 0 -36Z',
          ),
          satin,
          3,
          'base',
        ),
      },
    ),
    flat(k.circle(0, 2, 14), 'ink', 'line'),
    body(k.rect(-16, 30, 32, 8, 4), bonePaint, { line: 2.4 }),
    [-5, 0, 5].map((x) => stroke(k.line([x, -128], [x, 34]), 'milk', 1.8, 'light')),
  ]);
};

/**
 * The board's lower edge is 56 * 1.06, about 59, below its middle, so lifting it by 54 sets it
 * roughly on the ground.
 */
const boneGuitar = unit(shadow(6, 4, 62, 20), at(0, -54, guitar(106), { rotate: 20 }));

/** Plays for whoever cannot sleep. */
export const skeleton: k.Limbs = {
  shadow: { art: shadow(4, 3, 60, 24) },
  legs: {
    art: [
      pair((side) => [
        at(side * 15, -8, bone(48, 8), { rotate: side * 6 }),
        body(
          path(`M${side * 19 - 15} 4C${side * 19 - 17} -14 ${side * 19 + 17} -14 ${side * 19 + 15} 4Z`),
          satin,
          { line: 3 },
        ),
      ]),
      body(path('M-24 -66C-10 -58 10 -58 24 -66C26 -50 14 -46 0 -50C-14 -46 -26 -50 -24 -66Z'), bonePaint),
    ],
  },
  body: { art: at(0, -78, chestOf(36)) },
  guitar: { on: 'body', at: [0, -76], art: at(-6, 4, guitar(92), { rotate: 62 }) },
  leftArm: {
    on: 'body',
    at: [-32, -122],
    art: [
      tube(path('M0 0Q-22 14 -22 32Q-10 46 10 50'), bonePaint, 10),
      body(k.circle(14, 50, 10), bonePaint, { line: 2.8 }),
    ],
  },
  rightArm: {
    on: 'body',
    at: [32, -122],
    art: [
      tube(path('M0 0Q22 8 34 14Q44 10 50 2'), bonePaint, 10),
      body(k.circle(53, -2, 10), bonePaint, { line: 2.8 }),
    ],
  },
  head: { on: 'body', at: [0, -130], art: at(0, -34, bonyHead(39, amber)) },
  hat: { on: 'head', at: [0, -190], art: at(2, 0, topHat(33), { rotate: -7 }) },
};

/**
 * The posed skeleton closes the row. Its hands are placed by numbers, not tied to the guitar:
 * turned by 62 degrees, the neck passes (85, -120), and the right hand waits at (85, -124). A new
 * angle or size for the guitar means moving the arms as well.
 */
export const sets = [
  k.family('hlskeleton', [littleBone, crossed, hand, ribs, grin, hat, boneGuitar, unit(k.posed(skeleton))]),
];
