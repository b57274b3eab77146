/*
 * Builds ten harvest drawings as constants at import time and exports them as one family,
 * 'season9'. A few small helpers return reusable art such as leaves, tendrils and framed windows,
 * and each drawing passes an ordered list of parts to unit. The ground lies near y = 0 and height
 * is negative y, so a pumpkin placed at -78 stands higher on the page. Parts are listed from back
 * to front, so a later part covers an earlier one; reordering a list changes what is hidden.
 * Nested at groups add their offsets, which lets a whole roof or storey move by one number.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * The inner line is a smaller petal raised by 0.12 of the size. It ends at 0.12 + 0.7 = 0.82 of
 * the length, so a seed of 44 keeps about 8 units of plain shell at the tip.
 */
const seed = (size: number) =>
  k.art(
    k.body(k.petal(size, size * 0.72, 0.55), 'cream', { line: 3 }),
    at(0, -size * 0.12, k.stroke(k.petal(size * 0.7, size * 0.42, 0.5), 'straw', 2.6, 'dark', 0.7)),
  );
/**
 * The upright seed comes first because the two lying ones overlap its foot. Their turns of -68 and
 * 66 spread them to either side.
 */
const seeds = unit(
  shadow(0, 2, 46, 19),
  k.body(k.ellipse(0, 0, 46, 18), 'earth', { depth: 3 }),
  at(-3, -16, seed(44), { rotate: 14 }),
  at(-8, 5, seed(42), { rotate: -68 }),
  at(9, 8, seed(40), { rotate: 66 }),
);

/**
 * The same curve is stroked twice, 6 wide and then 2.8 wide in the light tone, which leaves 1.6 of
 * the first stroke showing on both sides. The two point lists must stay identical, or the
 * highlight leaves its vine.
 */
const tendril = (size: number, paint: k.Paint = 'leaf') =>
  k.art(
    k.stroke(
      k.curve([
        [0, 0],
        [size * 0.5, -size * 0.24],
        [size * 0.9, 0],
        [size * 0.66, size * 0.26],
        [size * 0.5, size * 0.02],
        [size * 0.74, -size * 0.04],
      ]),
      paint,
      6,
    ),
    k.stroke(
      k.curve([
        [0, 0],
        [size * 0.5, -size * 0.24],
        [size * 0.9, 0],
        [size * 0.66, size * 0.26],
        [size * 0.5, size * 0.02],
        [size * 0.74, -size * 0.04],
      ]),
      paint,
      2.8,
      'light',
    ),
  );
/**
 * The leaf grows from (0, 0) to its tip at (0, -size), so a caller's rotate swings it around the
 * stalk end. The two lowest corners lie 0.1 of the size below that point. Sizes under 34 get the
 * thinner outline: 30 is drawn with 2.6, while 34 and 42 get 3.2. The veins reuse the leaf's paint
 * in its light tone, so another paint needs no further change.
 */
const gourdLeaf = (size: number, paint: k.Paint = 'leaf') =>
  k.body(
    k.poly(
      [
        [0, 0],
        [-size * 0.42, size * 0.1],
        [-size * 0.6, -size * 0.26],
        [-size * 0.36, -size * 0.5],
        [-size * 0.26, -size * 0.84],
        [0, -size],
        [size * 0.26, -size * 0.84],
        [size * 0.36, -size * 0.5],
        [size * 0.6, -size * 0.26],
        [size * 0.42, size * 0.1],
      ],
      size * 0.16,
    ),
    paint,
    {
      line: size < 34 ? 2.6 : 3.2,
      on: [
        k.stroke(k.line([0, 0], [0, -size * 0.8]), paint, size * 0.06, 'light'),
        [-1, 1].map((side) =>
          k.stroke(k.line([0, -size * 0.16], [side * size * 0.4, -size * 0.3]), paint, size * 0.05, 'light'),
        ),
      ],
    },
  );
/**
 * The plant is one group raised by 20, so stem, leaves and tendril keep their joints when that
 * offset changes. The two big leaves turn about points close to the stem's upper end, and the
 * small lime leaf follows them to cover where they meet.
 */
const sprout = unit(
  shadow(0, 2, 50, 21),
  k.mound(86, 24),
  at(0, -20, [
    k.tube(
      [
        [0, 2],
        [-3, -26],
        [2, -42],
      ],
      'lime',
      8,
    ),
    at(0, -34, gourdLeaf(46, 'leaf'), { rotate: -62 }),
    at(2, -36, gourdLeaf(46, 'leaf'), { rotate: 58 }),
    at(2, -40, k.leaf(26, 14, 'lime')),
    at(4, -18, tendril(30)),
  ]),
);

/**
 * The large leaf and the vine precede the pumpkin, which hides their inner ends. The small leaf
 * and the tendril follow it and therefore lie on its skin.
 */
const smallPumpkin = unit(
  shadow(0, 2, 56, 24),
  at(-38, -8, gourdLeaf(42), { rotate: -58 }),
  k.tube(
    [
      [-42, -4],
      [-20, 4],
      [10, -8],
    ],
    'leaf',
    6,
  ),
  k.pumpkin(94, 'flame'),
  at(-4, -76, gourdLeaf(30), { rotate: -70 }),
  at(38, -4, tendril(34)),
);

/**
 * The lid is a flat ellipse with its own stem, grouped at -102 so both move together. The candles
 * stand at y = 8 and 10, lower on the page than the pumpkin's foot, and come last so that they
 * read as nearer.
 */
const lantern = unit(
  k.glow(0, -50, 88, 'flame', 0.6),
  shadow(0, 2, 66, 28),
  k.pumpkin(128, 'flame', true),
  at(0, -102, [
    k.body(k.ellipse(0, 0, 26, 10), k.shade('flame', -0.1), { line: 3 }),
    k.tube(
      [
        [0, -3],
        [4, -22],
        [18, -29],
      ],
      'moss',
      11,
    ),
  ]),
  at(-52, 8, k.candle(26)),
  at(52, 10, k.candle(20)),
);

/**
 * The stand is stacked by height: the column starts at 10 and reaches 50, six units into the plate
 * that starts at 44, so no gap shows. The 22 crust beads are 20 wide but average only about 15
 * apart, so they merge into a rim, and the filling then covers their inner halves. The missing
 * slice is a wedge in the stand's teal. The assertions on x and y hold because each row has two
 * numbers.
 */
const pie = unit(
  shadow(0, 4, 66, 34),
  k.cylinder(44, 10, 'teal'),
  at(0, -10, k.cylinder(13, 40, 'teal')),
  at(0, -44, k.cylinder(62, 14, 'teal', { top: 72 })),
  at(0, -58, [
    k.body(k.ellipse(0, 0, 74, 42), 'honey', { depth: 3 }),
    k.around(22, 0, 0, 68, 37).map(([x, y]) => k.body(k.circle(x, y, 10), 'honey', { line: 2.6 })),
    k.body(k.ellipse(0, -2, 58, 30), 'flame', { line: 3, depth: 4 }),
    k.flat(
      k.poly(
        [
          [0, -2],
          [60, 12],
          [26, 40],
        ],
        3,
      ),
      'teal',
      'dark',
    ),
    k.stroke(k.line([60, 10], [0, -2], [22, 30]), 'flame', 3),
    [
      [-36, -4],
      [-14, 12],
      [-16, -18],
      [20, -16],
    ].map(([x, y]) =>
      at(x!, y!, [
        k.body(k.cloud(0, 0, 12, 9, 7), 'milk', { line: 2.4 }),
        k.body(k.cloud(0, -7, 7, 6, 6), 'milk', { line: 2.2 }),
      ]),
    ),
    k.steam(44, 40, -34),
  ]),
);

const crow = (size: number) => k.bird(size, 'ink', 'iron', { wing: 'ink' });
/**
 * Each hand is four straws turned by 64, 82, 100 and 118 degrees, a fan centred on 91, which is
 * almost straight outwards; side mirrors it. For the hem tufts x is also the tilt: -14, 0 and 14
 * give turns of 166, 180 and 194, so the outer ones hang slightly inwards. The coat's eight corner
 * radii match its eight points in order. Head and hat come after coat and scarf to cover the neck.
 */
const scarecrow = unit(
  shadow(0, 2, 56, 24),
  k.mound(80, 18),
  k.tube(
    [
      [0, 0],
      [0, -110],
    ],
    'timber',
    9,
  ),
  k.tube(
    [
      [-62, -84],
      [62, -84],
    ],
    'timber',
    8,
  ),
  [-1, 1].map((side) =>
    k.times(4, (index) =>
      at(side * 52, -84, k.body(k.petal(20, 6), 'straw', { line: 2.2 }), {
        rotate: side * (64 + index * 18),
      }),
    ),
  ),
  k.tube(
    [
      [-50, -82],
      [0, -84],
      [50, -82],
    ],
    'violet',
    19,
  ),
  k.body(
    k.poly(
      [
        [-22, -96],
        [22, -96],
        [28, -40],
        [16, -34],
        [6, -42],
        [-4, -32],
        [-14, -42],
        [-28, -36],
      ],
      [8, 8, 3, 2, 2, 2, 2, 3],
    ),
    'violet',
    {
      on: [
        k.flat(k.rect(-4, -70, 15, 15, 2), 'gold'),
        k.stroke(k.line([-30, -60], [30, -60]), 'violet', 3, 'dark'),
      ],
    },
  ),
  [-14, 0, 14].map((x) => at(x, -40, k.body(k.petal(22, 7), 'straw', { line: 2.2 }), { rotate: 180 + x })),
  k.tube(
    [
      [-16, -94],
      [0, -90],
      [16, -94],
    ],
    'red',
    9,
  ),
  at(0, -96, k.pumpkin(70, 'flame', true)),
  at(0, -122, k.hats.straw(29, 'straw', 'violet')),
  at(50, -92, crow(32)),
  at(-30, 8, k.pumpkin(30)),
);

/**
 * The load uses the cart's own coordinates, so it follows the cart's shift of 4. Within it the
 * pumpkin at y = -30 rests on the two before it, and the three at y = 8 and 10 come later to form
 * the front row.
 */
const pumpkinCart = unit(
  shadow(0, 4, 86, 34),
  at(
    4,
    0,
    k.cart(132, 'wood', [
      at(-30, -10, k.pumpkin(56, 'flame')),
      at(34, -8, k.pumpkin(52, 'honey')),
      at(2, -30, k.pumpkin(62, 'flame')),
      at(-46, 8, k.pumpkin(38, 'gold')),
      at(-6, 10, k.pumpkin(42, 'flame')),
      at(36, 10, k.pumpkin(42, 'flame')),
      at(10, -78, gourdLeaf(22), { rotate: 60 }),
    ]),
  ),
  at(-66, 10, k.pumpkin(36, 'flame')),
  at(64, 14, k.ear(44), { rotate: 14 }),
);

/**
 * The stroke is centred on the window's outline, so 3.5 of its 7 units stand outside and form a
 * surround. The corner radius of 0.46 w stays just below half the width, 7.36 for a width of 16,
 * which rounds the ends almost fully.
 */
const lit = (w: number, h: number) =>
  k.art(k.stroke(k.rect(-w / 2, -h, w, h, w * 0.46), 'umber', 7), k.window(w, h, { frame: 'umber' }));
/**
 * Storeys go from bottom to top, each pumpkin covering the crown of the one below. Windows are
 * placed from the ground, not from their storey: those at -102 sit 24 above the middle pumpkin's
 * foot at -78, so moving a storey means moving its windows too. The three vine leaves likewise
 * repeat bends of the vine by hand, for example (-46, -78) beside the bend at (-44, -76). The roof
 * bands reach 40 to each side, past the cone's 38, so they leave no gap at the rim.
 */
const pumpkinTower = unit(
  shadow(0, 2, 72, 32),
  at(-58, 4, gourdLeaf(44), { rotate: -52 }),
  at(58, 4, gourdLeaf(40), { rotate: 52 }),
  k.pumpkin(136, 'flame'),
  at(0, -78, k.pumpkin(108, 'honey')),
  at(0, -142, k.pumpkin(82, 'flame')),
  at(0, 2, k.door(27, 42, 'timber', 'umber')),
  [-1, 1].map((side) => at(side * 40, -30, lit(16, 20))),
  [-1, 1].map((side) => at(side * 25, -102, lit(16, 21))),
  at(0, -158, lit(17, 22)),
  at(0, -196, [
    k.cone(
      38,
      50,
      'violet',
      [-30, -14].map((y) =>
        k.stroke(
          k.curve([
            [-40, y - 8],
            [0, y + 10],
            [40, y - 8],
          ]),
          'violet',
          3,
          'dark',
        ),
      ),
    ),
    at(0, -46, k.flag(30, 'gold')),
  ]),
  // A vine winds up.
  k.tube(
    [
      [-64, -40],
      [-44, -76],
      [-52, -104],
      [-30, -140],
      [-38, -164],
    ],
    'leaf',
    5,
    2.4,
  ),
  [
    [-46, -78, -70],
    [-52, -108, -100],
    [-32, -142, -60],
  ].map(([x, y, turn]) => at(x!, y!, gourdLeaf(24), { rotate: turn! })),
);

/**
 * Both wheel pairs of the coach come from here, so they differ only in radius.
 */
const goldWheel = (r: number) => k.wheel(r, 'gold', 8);
/**
 * Depth comes from the wheels: the far pair has radius 24, is shifted 10 to the right and is drawn
 * first, while the near pair has radius 30 and follows the body so that it overlaps it. Mirrored
 * ornaments multiply only x by side and leave y alone. The window in the door ends at -44, leaving
 * room for the knob at -34.
 */
const coach = unit(
  k.glow(0, -84, 104, 'lemon', 0.4),
  shadow(0, 4, 94, 36),
  [-56, 58].map((x) => at(x + 10, -26, goldWheel(24))),
  k.tube(
    [
      [-80, -34],
      [-54, -24],
      [0, -20],
      [56, -24],
      [84, -40],
      [92, -58],
    ],
    'gold',
    9,
  ),
  at(0, -26, [
    k.pumpkin(142, 'flame'),
    // A door between two windows, in gold.
    k.body(k.path('M-20 -8L-20 -62C-20 -86 20 -86 20 -62L20 -8Z'), 'honey', {
      on: [k.flat(k.circle(13, -34, 3.4), 'gold', 'light')],
    }),
    k.body(k.path('M-12 -44L-12 -60C-12 -74 12 -74 12 -60L12 -44Z'), 'lemon', { line: 2.8 }),
    [-1, 1].map((side) => k.body(k.ellipse(side * 42, -56, 11, 15), 'lemon', { line: 3 })),
    [-1, 1].map((side) => k.stroke(k.ellipse(side * 42, -56, 15, 19), 'gold', 3.4, 'light')),
    [-1, 1].map((side) =>
      at(
        side * 50,
        -10,
        k.stroke(
          k.curve([
            [0, 0],
            [side * 24, -12],
            [side * 26, -34],
            [side * 12, -30],
            [side * 16, -20],
          ]),
          'gold',
          5.4,
          'base',
        ),
      ),
    ),
    at(0, -110, [
      k.body(
        k.poly(
          [
            [-20, 4],
            [-25, -18],
            [-11, -8],
            [0, -24],
            [11, -8],
            [25, -18],
            [20, 4],
            [0, 8],
          ],
          2,
        ),
        'gold',
        { gloss: true },
      ),
      k.body(k.circle(0, -4, 5), 'red', { line: 2.2 }),
    ]),
    [-1, 1].map((side) => at(side * 18, -106, gourdLeaf(28), { rotate: side * 76 })),
  ]),
  at(-56, -24, goldWheel(30)),
  at(58, -24, goldWheel(30)),
  at(82, -62, k.lantern(22, 'lemon', 'gold')),
  at(0, -90, k.glints(92, 66, 4)),
);

/**
 * The towers and the upper pumpkin come before the large one, which hides their lower parts.
 * Offsets add up through the groups: the moon is at -108 - 72 - 70 - 14 = -264, so raising the
 * upper storey carries roof, window and moon along. The door's foot is at 8 + 4 = 12, exactly
 * where the sand path begins; change both together.
 */
const manor = unit(
  k.glow(0, -110, 124, 'flame', 0.5),
  shadow(0, 6, 104, 50),
  at(0, 8, k.body(k.ellipse(0, 0, 92, 44), 'moss', { depth: 4 })),
  [-1, 1].map((side) =>
    at(side * 58, -18, [
      k.cylinder(21, 126, 'honey', {
        on: [-9, 6].map((x) => k.stroke(k.line([x, 20], [x, -120]), 'honey', 3, 'dark')),
      }),
      at(0, -58, lit(14, 20)),
      at(0, -96, lit(14, 20)),
      at(0, -126, [
        k.cone(
          31,
          60,
          'violet',
          [-36, -18].map((y) =>
            k.stroke(
              k.curve([
                [-40, y - 8],
                [0, y + 8],
                [40, y - 8],
              ]),
              'violet',
              3,
              'dark',
            ),
          ),
        ),
        at(0, -56, k.flag(30, 'gold')),
      ]),
    ]),
  ),
  at(0, -108, [
    k.pumpkin(104, 'honey'),
    [-1, 1].map((side) => at(side * 23, -12, lit(16, 20))),
    at(0, -72, [
      k.cone(
        47,
        72,
        'violet',
        [-52, -34, -16].map((y) =>
          k.stroke(
            k.curve([
              [-60, y - 10],
              [0, y + 12],
              [60, y - 10],
            ]),
            'violet',
            3,
            'dark',
          ),
        ),
      ),
      at(0, -28, k.window(15, 19, { frame: 'umber' })),
      at(0, -70, [k.glow(0, -16, 36, 'lemon', 0.9), at(0, -14, k.moon(17))]),
    ]),
  ]),
  at(0, 8, [
    k.pumpkin(160, 'flame', false, false),
    [-1, 1].map((side) => at(side * 46, -42, lit(22, 30))),
    at(0, 4, [k.door(36, 56, 'timber', 'umber'), at(0, -72, k.goldStar(10))]),
  ]),
  at(
    0,
    12,
    k.body(
      k.blob(
        [
          [-16, 0],
          [16, 0],
          [24, 30],
          [-22, 31],
        ],
        0.7,
      ),
      'sand',
      { line: 2.8, depth: 2 },
    ),
  ),
  at(-58, 30, k.pumpkin(44, 'flame', true)),
  at(56, 32, k.pumpkin(36, 'gold')),
  at(80, 16, k.pumpkin(26, 'flame')),
  at(-82, 12, gourdLeaf(30), { rotate: -40 }),
  at(34, 32, k.lantern(18)),
  at(0, -130, k.glints(102, 96, 5)),
);

/**
 * The tallest drawings are reduced here, not in their own coordinates. The tower's flagpole foot,
 * 242 above the ground, comes down to about 208, and the manor's moon from 264 to about 216, so
 * the two end up at similar heights.
 */
export const sets = [
  k.family('season9', [
    seeds,
    sprout,
    smallPumpkin,
    lantern,
    pie,
    scarecrow,
    pumpkinCart,
    k.scaled(0.86, pumpkinTower),
    k.scaled(0.88, coach),
    k.scaled(0.82, manor),
  ]),
];
