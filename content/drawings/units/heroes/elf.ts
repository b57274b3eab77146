/*
 * Builds the elf drawing set as plain data while the module loads: six things from her world and
 * the elf herself, layered from kit shapes. Small builders return art around their own origin,
 * `unit` gathers the placed art, and the exported list takes the finished units. The bow builder
 * serves twice, once standing among stones and once in the elf's hand. Builders are arrow
 * functions held in constants, so one must stand above the first constant that calls it, or
 * loading fails. The figure is a record of parts joined by key, which `k.posed` takes as a whole.
 */
import * as k from '../../kit.ts';

/**
 * Coordinates grow to the right and downwards, so negative y rises from the ground near y 0. `at`
 * moves a group and turns it about its own origin, and nested calls add up. Within a list, later
 * art covers earlier art, which makes the order of entries part of the drawing.
 */
const { at, shadow, unit } = k;

/**
 * One mixed paint for the long hair behind the head, the fringe, and the strands drawn on both.
 * The two pieces live in different parts of the figure, so a colour changed in just one of them
 * would show where they meet.
 */
const hair = k.mix('lemon', 'cream', 0.45);

/** Music that hangs in the air. */
export const note = (size: number, paint: k.Paint = 'teal') => [
  k.tube(
    [
      [size * 0.22, 0],
      [size * 0.22, -size * 0.86],
      [size * 0.62, -size * 0.66],
    ],
    paint,
    size * 0.13,
    2.4,
  ),
  at(0, 0, k.body(k.ellipse(0, 0, size * 0.27, size * 0.2), paint, { line: 2.4 }), { rotate: -18 }),
];

/**
 * The leaf is drawn upright and then turned 42 degrees with its pin, veins and stone as one group;
 * shadow and sparkle stay outside and keep level. The lime half shares the right edge of the
 * leaf's outline, and the silver border repeats the whole outline, so a change to that path must
 * be made in three places. Veins climb in steps of 20: they leave the middle at y -12, -32 and
 * -52.
 */
const brooch = unit(
  shadow(0, 2, 46, 20),
  at(
    -26,
    4,
    [
      k.tube(
        [
          [0, 0],
          [-4, 12],
        ],
        'silver',
        6,
        2.4,
      ),
      k.body(k.path('M0 2C-30 -18 -16 -64 0 -88C16 -64 30 -18 0 2Z'), 'leaf', {
        on: [
          k.flat(k.path('M0 2C30 -18 16 -64 0 -88Z'), 'lime', 'base', 0.75),
          k.stroke(k.line([0, 0], [0, -84]), 'silver', 4, 'light'),
          k.times(3, (index) =>
            [-1, 1].map((side) =>
              k.stroke(k.line([0, -12 - index * 20], [side * 20, -26 - index * 20]), 'silver', 3, 'light'),
            ),
          ),
        ],
      }),
      k.stroke(k.path('M0 2C-30 -18 -16 -64 0 -88C16 -64 30 -18 0 2Z'), 'silver', 4, 'base'),
      at(0, -32, k.cabochon(9, 10, 'water', 'silver')),
    ],
    { rotate: 42 },
  ),
  at(28, -56, k.sparkle(14)),
);

/** Silver arrow with leaves for feathers, from its end at (0, 0) upwards. */
const arrow = [
  k.tube(
    [
      [0, 0],
      [0, -104],
    ],
    'silver',
    9,
  ),
  [8, 26].map((y) =>
    [-1, 1].map((side) => at(0, -y, k.body(k.petal(33, 17), 'leaf', { line: 2.8 }), { rotate: side * 36 })),
  ),
  k.body(k.rect(-8, -96, 16, 9, 3), 'gold', { line: 2.6 }),
  k.body(k.path('M-19 -94L0 -136L19 -94L0 -104Z'), 'ice', { gloss: true }),
];

/**
 * The arrow points straight up from its end at (0, 0), so one turn lays it down. Its tip at (0,
 * -136), turned 58 degrees and moved by (-52, 0), lands near (63, -72), which is why the sparkle
 * sits at (50, -78). A new angle means placing the sparkle again.
 */
const silverArrow = unit(
  shadow(2, 4, 62, 24),
  at(-52, 0, arrow, { rotate: 58 }),
  at(-8, 10, k.grass(20)),
  at(50, -78, k.sparkle(15, 'ice')),
);

/**
 * The flute is laid out level from x 0 to 114 and turned afterwards, so bands and holes need just
 * an x. The finger holes fall at 48, 61, 74, 87 and 100, between the bands at 32 and 112, while
 * the mouth hole at 18 lies between the first two bands. The notes are outside the turned group
 * and so stay upright.
 */
const flute = unit(
  shadow(2, 4, 64, 24),
  at(
    -52,
    2,
    [
      k.tube(
        [
          [0, 0],
          [114, 0],
        ],
        'wood',
        17,
        3.2,
      ),
      [2, 32, 112].map((x) => k.body(k.rect(x - 4, -11, 9, 22, 3.5), 'silver', { line: 2.6 })),
      k.body(k.ellipse(18, -2, 6, 3.6), 'ink', { line: 1.8 }),
      k.times(5, (index) => k.flat(k.circle(48 + index * 13, -2, 3.6), 'ink', 'line')),
      at(36, -7, k.leaf(24, 12), { rotate: -28 }),
      at(38, 7, k.leaf(20, 10), { rotate: 118 }),
    ],
    { rotate: -24 },
  ),
  at(-34, -52, note(34)),
  at(4, -82, note(27, 'mint')),
);

/**
 * Arrows come first so that the body and the silver rim cover the shafts where they go in: the
 * first runs from y -118 to -78, and the body starts at -92. Heights step by `index % 3`, giving
 * -118, -127, -136 and -118. The four x values pair with four paints by index, so a fifth arrow
 * needs a fifth paint or its feathers get undefined. In the row of leaves a turn of 0 counts as
 * false and picks the longer leaf, painted last over its neighbours.
 */
const quiver = unit(
  shadow(4, 3, 50, 24),
  at(
    0,
    4,
    [
      [-14, -4, 7, 15].map((x, index) =>
        at(x, -118 - (index % 3) * 9, [
          k.stroke(k.line([0, 0], [0, 40]), 'straw', 6.5),
          k.stroke(k.line([0, 0], [0, 40]), 'straw', 3, 'base'),
          [-1, 1].map((side) =>
            k.body(
              k.path(`M0 -10L${side * 9} -18L${side * 9} 6L0 16Z`),
              (['leaf', 'mint', 'lime', 'teal'] as const)[index]!,
              { line: 2.4 },
            ),
          ),
        ]),
      ),
      k.body(k.path('M-23 -92C-8 -85 8 -85 23 -92L16 -4C8 3 -8 3 -16 -4Z'), 'timber', {
        on: [
          k.times(5, (index) =>
            k.stroke(k.line([-24, -20 - index * 15], [24, -8 - index * 15]), 'timber', 2.4, 'dark'),
          ),
          k.tube(
            [
              [-30, -66],
              [0, -46],
              [24, -20],
            ],
            'pine',
            9,
            2.4,
          ),
        ],
      }),
      k.body(k.path('M-26 -97C-9 -89 9 -89 26 -97L25 -83C9 -75 -9 -75 -25 -83Z'), 'silver', { line: 3 }),
      k.body(k.path('M-18 -14C-7 -9 7 -9 18 -14L16 -1C7 5 -7 5 -16 -1Z'), 'silver', { line: 3 }),
      [-34, 34, 0].map((turn) => at(0, -34, k.leaf(turn ? 25 : 32, 15, 'lime'), { rotate: turn })),
      k.body(k.circle(0, -34, 6), 'water', { line: 2.4, gloss: true }),
    ],
    { rotate: 14 },
  ),
);

/** Curved bow of pale wood with leaves growing from it; its grip is at (0, 0), the string to the left. */
const elvenBow = (h: number) => {
  // The shape is drawn for a height of 200, and `s` brings it to the wanted size. For 168 it is
  // 0.84, which puts the limb ends 102 * 0.84, about 86, above and below the grip.
  const s = h / 200;
  // Scales points and nothing else. Widths, leaf sizes and offsets given outside `p` need their
  // own `* s`, while the outline widths of 2.8 and 2.4 are left bare and stay the same at both
  // sizes in use.
  const p = (...points: k.Point[]): k.Point[] => points.map(([x, y]) => [x * s, y * s]);
  // The string goes first so the limbs cover its ends. `side` mirrors the limbs by flipping y, but
  // angles do not flip that way, so leaves take pairs that add up to 180, such as 40 and 140. The
  // teal grip follows the limbs and hides where they meet at (0, 0).
  return [
    k.stroke(k.line(...p([-34, -92], [-34, 92])), 'ice', 4.4 * s + 1),
    k.stroke(k.line(...p([-34, -92], [-34, 92])), 'ice', 2, 'light'),
    [-1, 1].map((side) => [
      k.tube(
        p([0, 0], [2, side * 26], [-12, side * 62], [-36, side * 84], [-36, side * 100], [-22, side * 102]),
        'clay',
        11 * s,
        2.8,
      ),
      at(-2 * s, side * 44 * s, k.leaf(30 * s, 15 * s), { rotate: side === 1 ? 140 : 40 }),
      at(-24 * s, side * 76 * s, k.leaf(24 * s, 13 * s, 'lime'), { rotate: side === 1 ? 150 : 30 }),
    ]),
    k.tube(p([0, -17], [2, 0], [0, 17]), 'teal', 14 * s, 2.8),
    [-1, 1].map((side) => k.body(k.ellipse(0, side * 20 * s, 10 * s, 4.4 * s), 'silver', { line: 2.4 })),
  ];
};

/**
 * The bow hangs from its grip, so (6, -78) is its middle and not its foot. With a height of 168
 * and a turn of 14 degrees the lower tip comes down near (-33, 1), beside the mossy stone. Another
 * height needs another y here, or the bow floats or sinks.
 */
const bow = unit(
  shadow(0, 4, 66, 30),
  at(26, -2, k.stone(50, 30)),
  at(-6, 6, k.stone(64, 34, 'moss')),
  at(6, -78, elvenBow(168), { rotate: 14 }),
  at(-34, 12, k.flower(26, k.blossom(9, 'milk'))),
  at(30, 14, k.grass(24)),
);

/**
 * Strings are painted before the frame, so the sounding board and neck cover their ends.
 */
const harp = unit(
  shadow(0, 4, 78, 38),
  k.body(k.path('M-50 4C-50 -14 52 -14 54 4C54 18 -50 18 -50 4Z'), 'gold'),
  k.times(8, (index) => {
    // Strings stand 10 apart, from -30 next to the pillar to 40 under the far end of the neck.
    const x = -30 + index * 10;
    // The top end drops by 4.4 a string while the bottom end rises by 13, so the length shrinks by
    // 17.4 a step: 114 for the first, 96.6 for the second.
    return k.stroke(
      k.line([x, -136 + index * 4.4], [x, -22 - index * 13]),
      'lemon',
      2.4,
      index % 2 ? 'light' : 'shine',
    );
  }),
  // Sounding board, pillar and neck.
  k.body(k.path('M-44 -2C-12 -22 34 -70 48 -118L66 -108C58 -58 24 -10 -18 8Z'), 'gold', {
    on: k.stroke(k.path('M-26 0C10 -22 44 -66 56 -112'), 'gold', 4, 'dark'),
  }),
  k.tube(
    [
      [-42, 0],
      [-50, -60],
      [-46, -138],
    ],
    'gold',
    15,
    3.4,
  ),
  k.body(
    k.path(
      'M-58 -142C-60 -170 -28 -176 -22 -156C-14 -128 22 -142 36 -136C54 -132 66 -122 68 -106C54 -112 44 -118 26 -118C-2 -116 -28 -112 -40 -134Z',
    ),
    'gold',
    { gloss: true },
  ),
  k.body(k.circle(-40, -154, 8), 'teal', { line: 2.6, gloss: true }),
  [-30, -70, -110].map((y, index) => at(-46, y, k.leaf(25, 13), { rotate: index % 2 ? 62 : -62 })),
  at(-48, -14, k.blossom(10, 'milk')),
  at(-50, -92, k.blossom(9, 'rose')),
  at(48, -66, k.leaf(22, 12), { rotate: 70 }),
  at(30, 2, k.blossom(10, 'milk')),
  at(66, -152, note(32)),
);

/** The elf with her bow. */
export const elf: k.Limbs = {
  shadow: { art: shadow(0, 2, 62, 22) },
  quiver: {
    on: 'body',
    at: [20, -74],
    art: at(
      13,
      26,
      [
        [-9, 0, 9].map((x, index) =>
          at(x, -72 - (index % 2) * 8, [
            k.stroke(k.line([0, 0], [0, 30]), 'straw', 5),
            [-1, 1].map((side) =>
              k.body(k.path(`M0 -7L${side * 7} -13L${side * 7} 5L0 12Z`), index % 2 ? 'lime' : 'mint', {
                line: 2.2,
              }),
            ),
          ]),
        ),
        k.body(k.path('M-16 -54L16 -54L10 0L-10 0Z'), 'timber'),
        k.body(k.rect(-18, -58, 36, 10, 4), 'silver', { line: 2.6 }),
      ],
      { rotate: 17 },
    ),
  },
  hair: {
    on: 'head',
    at: [0, -124],
    art: k.body(
      k.path(
        'M-44 -20C-46 -56 46 -56 44 -20C52 10 50 44 60 70C44 78 34 70 26 74C10 80 -10 80 -26 74C-34 70 -44 78 -60 70C-50 44 -52 10 -44 -20Z',
      ),
      hair,
      {
        on: [-1, 1].map((side) =>
          k.stroke(
            k.path(`M${side * 40} 20C${side * 42} 44 ${side * 46} 56 ${side * 50} 68`),
            hair,
            3.5,
            'dark',
          ),
        ),
      },
    ),
  },
  body: {
    art: [
      [-1, 1].map((side) =>
        k.tube(
          [
            [side * 11, -30],
            [side * 12, -6],
          ],
          'cream',
          13,
        ),
      ),
      k.feet(13, 12, 'timber'),
      // A dress of leaves: long ones below, and the bodice over them.
      [-30, 30, -17, 17, 0].map((turn) =>
        at(turn * 0.5, -52, k.body(k.petal(42, 30), k.shade('leaf', Math.abs(turn) / 90), { line: 3 }), {
          rotate: 180 - turn,
        }),
      ),
      k.gown([-82, 20], [-42, 24], 'teal', [k.stroke(k.path('M-14 -86L0 -60L14 -86'), 'silver', 4, 'light')]),
      k.body(k.path('M-24 -50C-8 -44 8 -44 24 -50L25 -41C8 -34 -8 -34 -25 -41Z'), 'silver', { line: 2.6 }),
      k.body(k.circle(0, -42, 6), 'water', { line: 2.4, gloss: true }),
    ],
  },
  bow: { on: 'leftArm', at: [-58, -62], art: at(-2, 0, elvenBow(158), { flip: true, rotate: 4 }) },
  leftArm: {
    on: 'body',
    at: [-20, -74],
    art: k.arm(
      [
        [0, 0],
        [-16, 12],
        [-24, 12],
      ],
      'mint',
      'skin',
      { width: 13, cuff: 'silver' },
    ),
  },
  rightArm: {
    on: 'body',
    at: [20, -74],
    art: k.arm(
      [
        [0, 0],
        [18, 14],
        [8, 26],
      ],
      'mint',
      'skin',
      { width: 13, cuff: 'silver' },
    ),
  },
  head: {
    on: 'body',
    at: [0, -82],
    art: at(0, -42, [
      [-1, 1].map((side) =>
        at(side * 38, 6, [
          k.body(
            k.path(
              `M0 -10C${side * 14} -16 ${side * 30} -24 ${side * 38} -26C${side * 32} -8 ${side * 18} 10 0 12Z`,
            ),
            'skin',
            {
              line: 3,
            },
          ),
          k.flat(
            k.path(
              `M${side * 6} -4C${side * 14} -8 ${side * 22} -14 ${side * 29} -18C${side * 24} -6 ${side * 14} 4 ${side * 6} 5Z`,
            ),
            'skin',
            'dark',
            0.7,
          ),
        ]),
      ),
      k.skull(43, 'skin', 'coral', false),
      at(0, 12, k.nose(5.5)),
      at(0, 22, k.smile(16)),
      k.body(
        k.path(
          'M-46 14C-50 -30 -30 -50 0 -50C30 -50 50 -30 46 14C42 -2 34 -18 18 -28C10 -22 -14 -12 -28 -14C-36 -10 -42 0 -46 14Z',
        ),
        hair,
        { on: k.stroke(k.path('M18 -28C10 -36 4 -42 0 -50'), hair, 3, 'dark') },
      ),
      k.brows(43, 'straw'),
      // A circlet with a leaf.
      k.stroke(k.path('M-43 -20C-20 -34 20 -34 43 -20'), 'silver', 6),
      k.stroke(k.path('M-43 -20C-20 -34 20 -34 43 -20'), 'silver', 3, 'light'),
      [-42, 42, 0].map((turn) => at(0, -27, k.leaf(turn ? 17 : 22, 11, 'lime'), { rotate: turn })),
      k.body(k.circle(0, -27, 5), 'water', { line: 2.2, gloss: true }),
    ]),
  },
  eyes: { on: 'head', at: [0, -122], art: k.eyes(43, 'leaf', { lashes: true }) },
};

/**
 * The figure goes through `k.posed` before `unit`, since it is a record of parts and not a list of
 * art. Parts name their parent in `on`, as the bow names the left arm and the arm names the body,
 * so a renamed key must change there too. Joints are measured in the figure's space: the head's
 * joint is at y -82 and its art is lifted 42, which puts the skull's middle at -124, where the
 * hair hangs and close to the eyes at -122.
 */
export const sets = [
  k.family('elf', [
    brooch,
    silverArrow,
    flute,
    quiver,
    bow,
    harp,
    k.anchored(0.54, 0.13, unit(k.posed(elf))),
  ]),
];
