/*
 * Draws the honey-themed 'bear' family: a spoonful, a comb, a pot, a hive, a cake, a barrel and
 * the bear himself. Each lone piece is a `unit` that begins with its shadow and then lists its
 * shapes from back to front. `jar` derives its measures from one width and is used twice, at 92
 * for the pot and at 62 beside the bear. The bear is kept as a record of limbs and becomes a unit
 * only when the family is put together.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * The strip of honey comes last and its foot, at y -8, lies inside the pool, whose upper edge is
 * near y -12 there. That overlap keeps a gap from showing between the two.
 */
const spoon = unit(
  shadow(0, 2, 48, 20),
  k.body(k.path('M8 -4C16 -16 40 -14 46 -2C50 10 34 16 20 14C6 14 2 4 8 -4Z'), 'honey', { gloss: true }),
  at(-34, 0, k.dipper(84), { rotate: 54 }),
  k.body(k.path('M26 -38C30 -28 28 -18 27 -8L34 -8C34 -18 36 -28 34 -38Z'), 'honey', { line: 2.4 }),
);

const comb = unit(
  shadow(0, 3, 60, 26),
  k.body(k.path('M-44 0C-30 -14 34 -14 46 0C52 12 20 18 0 17C-24 17 -52 12 -44 0Z'), 'honey', {
    gloss: true,
  }),
  at(0, -38, k.honeycomb(15), { rotate: -8 }),
  at(40, -74, k.bee(26)),
);

/** Round jar with a bee on its label, full to the brim. */
const jar = (w: number) => [
  k.pot(w, w * 0.84, 'teal', 'honey'),
  at(0, -w * 0.83, [
    k.flat(k.ellipse(0, 0, w * 0.34, w * 0.12), 'honey', 'light'),
    at(0, w * 0.08, k.drips(w * 0.82, w * 0.24, 'honey', 5, -w * 0.06)),
  ]),
  at(0, -w * 0.26, [
    k.body(k.ellipse(0, 0, w * 0.25, w * 0.18), 'cream', { line: 2.6 }),
    at(w * 0.02, w * 0.02, k.bee(w * 0.27)),
  ]),
];

/**
 * Dipper and stick come before the jar so that its front hides their lower ends. The stick starts
 * at y -66, while the honey's surface in a jar of 92 is centred at about y -76.
 */
const pot = unit(
  shadow(0, 3, 60, 27),
  at(8, -58, k.dipper(70, true), { rotate: 200 }),
  at(
    14,
    -66,
    k.tube(
      [
        [0, 0],
        [16, -46],
      ],
      'wood',
      7,
    ),
  ),
  at(0, 0, jar(92)),
);

/** Hive of coiled straw; (0, 0) is the middle of its foot. */
const skep = (w: number) => {
  // Width of each coil as a share of the hive's own, from the foot up. The second bulges a little:
  // for a width of 96 the half widths run 48, 49.9, 48, 42.2, 32.6 and 19.2.
  const rows = [1, 1.04, 1, 0.88, 0.68, 0.4];
  // Step from one coil to the next, 14.88 for a width of 96. The ellipses are 1.72 steps high, so
  // neighbours overlap and leave no gaps.
  const h = w * 0.155;
  // Odd coils are darker and have their knots shifted by half a knot's spacing, as in brickwork.
  // The knob at 6.1 steps is fitted to six coils and must move if a row is added or removed.
  return [
    rows.map((part, index) =>
      k.body(
        k.ellipse(0, -h * (index + 0.5), (w / 2) * part, h * 0.86),
        index % 2 ? k.shade('straw', -0.06) : 'straw',
        {
          line: 3,
          on: k.times(7, (knot) =>
            k.stroke(
              k.line(
                [(knot - 3 + (index % 2) / 2) * w * 0.15 - 3, -h * (index + 1.2)],
                [(knot - 3 + (index % 2) / 2) * w * 0.15 + 3, -h * (index - 0.2)],
              ),
              'straw',
              2.4,
              'dark',
            ),
          ),
        },
      ),
    ),
    k.body(k.circle(0, -h * 6.1, w * 0.06), 'straw', { line: 2.8 }),
    k.body(
      k.path(
        `M${-w * 0.13} ${-h * 0.2}C${-w * 0.15} ${-h * 2} ${w * 0.15} ${-h * 2} ${w * 0.13} ${-h * 0.2}Z`,
      ),
      'timber',
      {
        line: 3,
        on: k.flat(k.ellipse(0, -h * 0.6, w * 0.1, h), 'ink', 'line'),
      },
    ),
  ];
};

/**
 * The legs precede the boards, which cover their tops, and spread from x 34 to 37.4 on either
 * side. The boards' radius of 54 leaves a margin around the hive, whose widest coil reaches 49.9.
 */
const hive = unit(
  shadow(0, 3, 74, 36),
  [-34, 34].map((x) =>
    k.tube(
      [
        [x, -14],
        [x * 1.1, 8],
      ],
      'timber',
      9,
    ),
  ),
  k.cylinder(54, 9, 'wood'),
  at(0, -14, k.cylinder(54, 8, 'clay')),
  at(0, -20, skep(96)),
  at(-52, -76, k.bee(28)),
  at(46, -104, k.bee(24)),
  at(50, 10, k.flower(26, k.blossom(9, 'pink'))),
);

/**
 * Each layer's offset is the sum of the heights below it: 20, then 20 + 7 = 27, then 27 + 20 = 47.
 * Changing one height means shifting all that rests on it, including the petals and comb, which
 * are placed outside the group. The petals turn by 60 because there are six of them.
 */
const cake = unit(
  shadow(0, 4, 78, 40),
  at(0, 2, k.plate(70, 'milk', 'teal')),
  at(0, -4, [
    k.cylinder(52, 20, 'tan'),
    at(0, -20, k.cylinder(52, 7, 'cream', { line: 2.6 })),
    at(0, -27, k.cylinder(52, 20, 'tan')),
    at(0, -47, [
      k.body(k.ellipse(0, 0, 53, 30), 'honey', { gloss: true }),
      at(0, 20, k.drips(98, 20, 'honey', 8, -12)),
      k.flat(k.ellipse(0, 3, 46, 24), 'honey'),
      k.highlight(
        [
          [-38, -6],
          [-20, -18],
        ],
        5,
        0.7,
      ),
    ]),
  ]),
  k.ring(6, 36, (index) =>
    at(0, -52, k.body(k.petal(15, 11, 0.4), 'cream', { line: 2.4 }), { rotate: index * 60 }),
  ),
  at(
    0,
    -76,
    k.honeycomb(11, [
      [0, 0],
      [0.5, 1],
      [-0.5, 1],
    ]),
  ),
  at(28, -92, k.bee(27)),
);

/**
 * The honey on top is placed at y -106, which is 112 above the barrel's foot at y 6. A second,
 * smaller pool follows the dipper and covers its foot, so that it seems to stand in the honey.
 */
const barrel = unit(
  shadow(0, 4, 84, 42),
  k.body(
    k.path('M-10 10C-50 4 -78 12 -70 24C-60 36 -20 34 0 32C30 34 70 30 66 18C60 8 20 6 -10 10Z'),
    'honey',
    {
      gloss: true,
    },
  ),
  at(0, 6, k.barrel(112, 'wood', 'teal', 'honey')),
  at(0, -106, [
    k.flat(k.ellipse(0, 0, 30, 15), 'honey', 'light'),
    at(8, 0, k.dipper(74, false), { rotate: 16 }),
    k.flat(k.ellipse(6, 2, 17, 7), 'honey', 'light'),
    at(-6, 14, k.drips(62, 42, 'honey', 5, -12)),
  ]),
  at(0, -42, [k.body(k.circle(0, 0, 17), 'cream', { line: 2.8 }), at(1, 2, k.bee(23))]),
  at(-54, -104, k.bee(28)),
  at(56, -70, k.bee(25)),
);

/**
 * Covers the arms, ears, feet, trunk and head, so that the separate limbs read as one animal where
 * they overlap.
 */
const fur = k.mix('umber', 'clay', 0.4);
/**
 * Lighter tone for the soles, belly and muzzle.
 */
const pad = k.mix('tan', 'cream', 0.35);

/** The bear, his scarf and his breakfast. */
export const bear: k.Limbs = {
  shadow: { art: shadow(10, 3, 80, 18) },
  leftArm: {
    on: 'body',
    at: [-42, -76],
    art: [
      k.tube(
        [
          [2, 0],
          [-16, 2],
          [-22, -16],
        ],
        fur,
        27,
        3.2,
      ),
      at(-24, -26, k.dipper(56), { rotate: -16 }),
      k.body(k.circle(-23, -22, 14), fur, { line: 3 }),
    ],
  },
  body: {
    art: [
      [-1, 1].map((side) =>
        at(side * 29, -6, [
          k.body(k.ellipse(0, 0, 22, 17), fur),
          k.body(k.ellipse(side * 2, 2, 13, 10), pad, { line: 2.4 }),
        ]),
      ),
      k.body(k.path('M-36 -92C-62 -66 -60 -14 -32 -6C-12 0 12 0 32 -6C60 -14 62 -66 36 -92Z'), fur, {
        on: k.flat(k.ellipse(-1, -38, 36, 33), pad, 'base'),
      }),
    ],
  },
  head: {
    on: 'body',
    at: [0, -88],
    art: at(0, -38, [
      [-1, 1].map((side) =>
        at(side * 41, -34, [
          k.body(k.circle(0, 0, 18), fur),
          k.flat(k.circle(-side * 2, 3, 10), 'rose', 'dark', 0.85),
        ]),
      ),
      k.body(
        k.path('M0 -49C38 -50 56 -26 56 2C56 32 32 44 0 44C-32 44 -56 32 -56 2C-56 -26 -38 -50 0 -49Z'),
        fur,
        {
          on: [-1, 1].map((side) => k.glow(side * 39, 16, 15, 'coral', 0.7, 11)),
        },
      ),
      k.body(k.ellipse(0, 19, 25, 19), pad, { line: 2.8 }),
      at(0, 22, k.smile(17, true)),
      k.body(k.path('M-11 6C-10 0 10 0 11 6C11 13 4 16 0 16C-4 16 -11 13 -11 6Z'), 'ink', {
        line: 2.4,
        gloss: true,
      }),
      k.brows(52, 'bark', -0.3, 0.42),
    ]),
  },
  eyes: { on: 'head', at: [0, -130], art: k.eyes(50, 'umber', { wide: 0.42, size: 0.9 }) },
  scarf: {
    on: 'body',
    at: [0, -84],
    art: [
      k.body(k.path('M14 2L36 2L42 36L22 38Z'), 'teal', {
        on: k.stroke(k.line([16, 28], [46, 25]), 'lemon', 6, 'base'),
      }),
      k.body(
        k.path('M-44 -8C-20 8 20 8 44 -8C50 0 48 10 42 13C20 22 -20 22 -42 13C-48 10 -50 0 -44 -8Z'),
        'teal',
      ),
    ],
  },
  jar: {
    on: 'body',
    at: [54, -28],
    art: at(4, 26, jar(62)),
  },
  rightArm: {
    on: 'body',
    at: [44, -74],
    art: [
      k.tube(
        [
          [0, 0],
          [14, 14],
          [10, 30],
        ],
        fur,
        25,
        3.2,
      ),
      k.body(k.circle(8, 34, 13), fur, { line: 3 }),
    ],
  },
  bee: { at: [88, -126], art: k.bee(30) },
};

/**
 * Limb positions count from the figure's origin, not from the parent: the head's art is centred at
 * -88 - 38 = -126, and the eyes give -130 outright. Moving the head therefore means changing the
 * eyes' `at` as well.
 */
export const sets = [
  k.family('bear', [spoon, comb, pot, hive, cake, barrel, k.anchored(0.43, 0.11, unit(k.posed(bear)))]),
];
