/*
 * Draws the 'centaur' family: nine pieces in an ancient Greek manner, from an olive twig to a
 * spear against a column, and the centaur himself. Small builders for leaves, key pattern, horse's
 * head, wreath, column and spear take sizes, so the same motif recurs at several scales. Each
 * piece is a `unit` listed from back to front, often drawn upright and then tilted as a group. The
 * figure is a record of limbs linked by `on`, which is posed and anchored only when the family is
 * put together.
 */
import * as k from '../../kit.ts';

const { at, shadow, unit } = k;

/**
 * Metal of the armband, shield, spearheads, lyre pegs and the centaur's own arm rings; the gold
 * trim is a separate paint.
 */
const bronze = k.mix('copper', 'gold', 0.3);
const laurel = k.mix('leaf', 'lime', 0.4);

/**
 * Every laurel leaf here comes from this helper, so they share one colour and a width of 0.4 of
 * the length: 26 gives 10.4. Unrotated, a leaf points up from (0, 0), and positive turns lean it
 * to the right.
 */
const leafLet = (length = 26) => k.leaf(length, length * 0.4, laurel);

/** Line that turns back into itself, over and over; (0, 0) is its left end. */
const meander = (count: number, size: number, paint: k.Paint, width = 2.6) =>
  k.stroke(
    k.line(
      ...Array.from({ length: count }, (_, index): k.Point[] => {
        // Each turn of the pattern is `size` wide and the next starts 1.25 sizes on, which leaves
        // a gap of a quarter. Seven turns of size 9 thus cover 6 * 11.25 + 9 = 76.5 units.
        const x = index * size * 1.25;
        // A turn starts and ends on the baseline, so the link to the next one runs along y 0.
        // `flat` then joins the points into one list, giving a single unbroken stroke rather than
        // separate hooks.
        return [
          [x, 0],
          [x, -size],
          [x + size, -size],
          [x + size, -size * 0.4],
          [x + size * 0.5, -size * 0.4],
          [x + size * 0.5, 0],
        ];
      }).flat(),
    ),
    paint,
    width,
    'base',
  );

/** Horse's head, looking to the right; (0, 0) is its middle. */
const horseHead = (size: number, paint: k.Paint, plane: k.Plane = 'base') => {
  // The path below is written for a nominal size of 60, so 42 gives a scale of 0.7 and 62 about
  // 1.03.
  const s = size / 60;
  // The move by (0, 0) does nothing in itself; `at` is used here for its `scale` option, which
  // lets the outline stay a plain string.
  return at(
    0,
    0,
    k.flat(
      k.path(
        'M-20 28C-26 4 -18 -18 -2 -24L2 -34L9 -24C18 -18 24 -4 31 6C32 13 25 16 19 13C13 10 8 10 4 9C6 16 10 24 16 28Z',
      ),
      paint,
      plane,
    ),
    { scale: s },
  );
};

/**
 * Drawn level and tilted by -22 as a whole, so the numbers below are those before the tilt. Leaves
 * come in pairs, one on each side of the stem, and the last, turned by 90, carries on its line
 * from the tip at (58, -4). The `!` marks only satisfy the type checker, which sees each row as a
 * list of unknown length.
 */
const twig = unit(
  shadow(0, 2, 44, 18),
  at(
    -34,
    0,
    [
      k.tube(
        [
          [0, 0],
          [30, -6],
          [58, -4],
        ],
        'bark',
        5,
        2.4,
      ),
      [
        [18, -4, 20],
        [24, -4, 150],
        [40, -6, 30],
        [46, -4, 145],
        [58, -4, 90],
      ].map(([x, y, turn]) => at(x!, y!, leafLet(30), { rotate: turn })),
      [
        [12, 2],
        [33, -12],
      ].map(([x, y]) => k.body(k.circle(x!, y!, 5.5), 'night', { line: 2.4, gloss: true })),
    ],
    { rotate: -22 },
  ),
);

/**
 * The nail holes are mirrored by hand, so moving one on the left calls for the same change on the
 * right. The sparkle stays outside the tilted group and keeps its place when the angle changes.
 */
const horseshoe = unit(
  shadow(0, 3, 50, 22),
  at(
    0,
    2,
    [
      k.body(
        k.path(
          'M-15 -2L-35 -2C-48 -46 -36 -80 0 -80C36 -80 48 -46 35 -2L15 -2C27 -36 20 -57 0 -57C-20 -57 -27 -36 -15 -2Z',
        ),
        'gold',
        {
          gloss: true,
        },
      ),
      [
        [-28, -18],
        [-31, -40],
        [-21, -60],
        [21, -60],
        [31, -40],
        [28, -18],
      ].map(([x, y]) => k.flat(k.circle(x!, y!, 3.2), 'gold', 'line')),
      k.stroke(k.path('M-36 -30C-38 -56 -26 -74 -6 -75'), 'gold', 3, 'shine'),
    ],
    { rotate: 16 },
  ),
  at(-30, -66, k.sparkle(14)),
);

/**
 * The dark ellipse comes first because it is the inner wall, seen through the opening. Each rim is
 * stroked twice along the same path, 9 wide and then 5, which leaves an edge of 2 on either side;
 * both strokes must keep the same path. The stone comes after the band and covers the inner end of
 * the left pattern, at x -9.25.
 */
const armband = unit(
  shadow(0, 3, 54, 25),
  at(
    0,
    -2,
    [
      k.body(k.ellipse(0, -56, 42, 18), k.shade(bronze, -0.4)),
      k.body(k.path('M-42 -57C-40 -33 40 -33 42 -57L36 -8C34 12 -34 12 -36 -8Z'), bronze, {
        on: [at(-34, -16, meander(2, 11, 'timber')), at(17, -16, meander(2, 11, 'timber'))],
      }),
      k.stroke(k.path('M-42 -56C-40 -32 40 -32 42 -56'), 'gold', 9),
      k.stroke(k.path('M-42 -56C-40 -32 40 -32 42 -56'), 'gold', 5, 'base'),
      k.stroke(k.path('M-36 -8C-34 12 34 12 36 -8'), 'gold', 9),
      k.stroke(k.path('M-36 -8C-34 12 34 12 36 -8'), 'gold', 5, 'base'),
      at(0, -18, k.cabochon(12, 14, 'sea')),
    ],
    { rotate: -8 },
  ),
);

/** Open wreath whose ends meet below, with a ribbon; (0, 0) is its centre. */
const crown = (r: number, leaves = 8) => [
  [-1, 1].map((side) =>
    at(
      0,
      0,
      [
        k.stroke(
          k.path(
            `M0 ${r}C${r * 0.7} ${r} ${r * 1.06} ${r * 0.4} ${r} ${-r * 0.1}C${r * 0.96} ${-r * 0.5} ${r * 0.7} ${-r * 0.8} ${r * 0.44} ${-r * 0.94}`,
          ),
          'bark',
          4,
        ),
        k.times(leaves, (index) => {
          // Starts 0.2 radians short of straight down, since y grows downwards, and climbs 2.3
          // radians up the right side; the left side is the same branch flipped. With eight leaf
          // pairs the angle goes from about 1.37 to -0.93. `leaves` must be at least 2, because a
          // single one would give 0 / 0 and a NaN position.
          const angle = Math.PI / 2 - 0.2 - (index * 2.3) / (leaves - 1);
          // For a radius of 43 the first pair sits at about (8.5, 42.1), close to the foot of the
          // wreath, and the last lies above the centre.
          const [x, y] = [Math.cos(angle) * r, Math.sin(angle) * r];
          // The angle in degrees with its sign reversed, about -78.5 for the first pair.
          const turn = (-angle * 180) / Math.PI;
          // A leaf rotated by the angle itself would lie along the branch, towards its tip. The
          // two are turned 38 past that and 40 short of it, so one leans outwards and the other
          // inwards.
          return [
            at(x, y, leafLet(r * 0.5), { rotate: 38 - turn }),
            at(x, y, leafLet(r * 0.46), { rotate: -turn - 40 }),
          ];
        }),
      ],
      { flip: side < 0 },
    ),
  ),
];

/**
 * With its centre at y -46 and a radius of 43, the wreath ends at y -3, where the bow covers the
 * meeting branches.
 */
const wreath = unit(
  shadow(0, 3, 58, 26),
  at(0, -46, crown(43)),
  at(0, 0, k.bow(44, 'red')),
  [-1, 1].map((side) =>
    k.body(k.path(`M${side * 2} 2L${side * 14} 24L${side * 22} 17L${side * 10} -2Z`), 'red', { line: 2.6 }),
  ),
);

/**
 * The two straps come after the pipes, to lie across them. The lower one stops at x 34, short of
 * the last pipe at x 42, which already ends above it.
 */
const panpipes = unit(
  shadow(0, 3, 62, 26),
  at(
    0,
    0,
    [
      k.times(7, (index) => {
        // Seven pipes, 14 apart, run from -42 to 42 and so stay centred; another count needs a new
        // starting value.
        const x = -42 + index * 14;
        // Shrinks by 9 a pipe, from 88 to 34.
        const length = 88 - index * 9;
        // All pipes start at y -92, so only the lower ends step up, from -4 to -58. The mouth
        // follows the tube and covers its top, and the dark ellipse inside it makes the hole.
        return [
          k.tube(
            [
              [x, -92],
              [x, -92 + length],
            ],
            index % 2 ? 'straw' : 'honey',
            10.5,
            2.8,
          ),
          k.body(k.ellipse(x, -94, 7, 4), 'straw', { line: 2.6 }),
          k.flat(k.ellipse(x, -94, 4, 2), 'ink', 'line'),
        ];
      }),
      k.body(k.path('M-51 -78L51 -78L51 -64L-51 -60Z'), 'brick', {
        line: 3,
        on: at(-46, -64, meander(7, 9, 'lemon', 2.2)),
      }),
      k.body(k.path('M-51 -40L34 -46L28 -37L-51 -28Z'), 'brick', { line: 3 }),
    ],
    { rotate: -7 },
  ),
  at(46, -96, leafLet(26), { rotate: 40 }),
);

/**
 * The strings come first, so that the crossbar, pegs and shell cover their ends. They narrow from
 * a spread of 32 at the top to 20 at the foot. The pegs repeat the strings' upper x, -16 + index *
 * 8, and the two must be changed together.
 */
const lyre = unit(
  shadow(0, 4, 64, 30),
  k.times(5, (index) =>
    k.stroke(
      k.line([-16 + index * 8, -112], [-10 + index * 5, -26]),
      'lemon',
      2.6,
      index % 2 ? 'light' : 'base',
    ),
  ),
  [-1, 1].map((side) => [
    k.tube(
      [
        [side * 24, -30],
        [side * 50, -66],
        [side * 40, -106],
        [side * 34, -126],
        [side * 48, -136],
      ],
      'cream',
      12,
      3.2,
    ),
    k.body(k.circle(side * 50, -136, 8), 'gold', { line: 2.8, gloss: true }),
  ]),
  k.tube(
    [
      [-50, -110],
      [50, -110],
    ],
    'gold',
    9,
  ),
  k.times(5, (index) => k.body(k.circle(-16 + index * 8, -111, 3.6), bronze, { line: 2 })),
  k.body(
    k.path('M-42 -34C-44 -60 -20 -56 0 -52C20 -56 44 -60 42 -34C40 2 20 9 0 9C-20 9 -40 2 -42 -34Z'),
    'moss',
    {
      on: [
        [0, 24, -24].map((x) =>
          k.stroke(k.poly(k.around(6, x, x ? -24 : -20, 13, 14), 2), 'moss', 3, 'dark'),
        ),
        k.stroke(k.path('M0 -34L0 -60M-12 -12L-30 6M12 -12L30 6'), 'moss', 3, 'dark'),
      ],
    },
  ),
  k.stroke(k.line([-20, -28], [20, -28]), 'gold', 7),
  k.stroke(k.line([-20, -28], [20, -28]), 'gold', 3.6, 'base'),
  at(-40, -20, leafLet(24), { rotate: -56 }),
  at(38, -14, leafLet(24), { rotate: 62 }),
);

/**
 * The handles come before the vase, which hides where they join neck and shoulder. The painted
 * bands run out to x 60 on both sides, past the widest part, and rely on `on` to be cut to the
 * outline. The lip is added last and covers the straight top edge at y -146.
 */
const amphora = unit(
  shadow(0, 4, 62, 30),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 14, -132],
        [side * 42, -130],
        [side * 44, -104],
        [side * 34, -90],
      ],
      'brick',
      9,
    ),
  ),
  k.body(
    k.path(
      'M-17 -146L17 -146C13 -130 13 -122 17 -114C56 -96 54 -54 24 -14L18 2C10 8 -10 8 -18 2L-24 -14C-54 -54 -56 -96 -17 -114C-13 -122 -13 -130 -17 -146Z',
    ),
    'copper',
    {
      on: [
        k.flat(k.path('M-60 -96C-20 -84 20 -84 60 -96L60 -86C20 -74 -20 -74 -60 -86Z'), 'ink'),
        k.flat(k.path('M-60 -38C-20 -26 20 -26 60 -38L60 -28C20 -16 -20 -16 -60 -28Z'), 'ink'),
        at(-2, -56, horseHead(42, 'ink')),
        [-38, 36].map((x) => at(x, -48, k.flat(k.petal(22, 9), 'ink'), { rotate: x < 0 ? 20 : -20 })),
        k.flat(k.rect(-30, -128, 60, 9), 'ink'),
        k.stroke(k.path('M-20 -8C-8 -2 8 -2 20 -8'), 'ink', 6, 'base'),
      ],
    },
  ),
  k.body(k.path('M-24 -152C-10 -158 10 -158 24 -152L22 -142C10 -138 -10 -138 -22 -142Z'), 'copper', {
    line: 3,
  }),
);

/** Fluted column of marble standing on (0, 0). */
const column = (height: number, r = 20, broken = false) => [
  k.box({ w: r * 0.022, d: r * 0.022, h: 9 }, 'cream'),
  at(0, -9, [
    k.cylinder(r, height - 18, 'milk', {
      on: [-0.7, -0.25, 0.25, 0.7].map((part) =>
        k.stroke(k.line([r * part, r], [r * part, -height]), 'cloth', 3.4, 'dark', 0.7),
      ),
    }),
    !broken &&
      at(0, -height + 18, [
        k.cylinder(r * 1.16, 6, 'cream'),
        k.box({ w: r * 0.02, d: r * 0.02, h: 8, z: 6 }, 'cream'),
      ]),
  ]),
];

/**
 * The column stands behind the shield and is passed `broken`, so its list holds `false` where the
 * capital would be. The petals circle at radius 54, between the brick disc of 44 and the outer
 * edge of 62.
 */
const shield = unit(
  shadow(4, 4, 80, 36),
  at(36, -14, column(84, 21, true)),
  at(-10, -58, [
    k.body(k.circle(0, 0, 62), bronze, { gloss: true }),
    k.times(18, (index) => {
      // Asks for all 18 points and picks one. The count must match the one given to `k.times`, or
      // the index would run past the end or leave part of the rim bare.
      const [x, y] = k.around(18, 0, 0, 54)[index]!;
      // Turning by 20 a step, 360 / 18, keeps every petal at the same angle to the rim.
      return at(x, y, k.flat(k.petal(12, 8, 0.6), 'timber'), { rotate: index * 20 + 90 });
    }),
    k.body(k.circle(0, 0, 44), 'brick', { line: 3 }),
    k.stroke(k.circle(0, 0, 39), 'gold', 2.6, 'base'),
    at(-3, 2, horseHead(62, 'gold')),
    k.stroke(k.path('M-20 14C-22 0 -16 -12 -6 -20'), 'gold', 4, 'dark'),
  ]),
  at(56, 14, k.grass(24)),
);

/** Bronze spear from its end at (0, 0) upwards. */
const spear = (length: number) => [
  k.tube(
    [
      [0, 0],
      [0, -length * 0.82],
    ],
    'wood',
    7.5,
  ),
  k.body(k.path(`M-5 0L5 0L0 12Z`), bronze, { line: 2.6 }),
  k.body(
    k.path(
      `M0 ${-length}C14 ${-length + 18} 13 ${-length + 32} 5 ${-length * 0.78}L-5 ${-length * 0.78}C-13 ${-length + 32} -14 ${-length + 18} 0 ${-length}Z`,
    ),
    bronze,
    {
      on: k.stroke(k.line([0, -length + 8], [0, -length * 0.8]), bronze, 2.6, 'line'),
    },
  ),
  k.body(k.rect(-7, -length * 0.79, 14, 8, 3), 'gold', { line: 2.6 }),
];

/**
 * The spear leans to the right in front of the column, its tip near (21, -191). The pennant is
 * grouped with it to share the tilt, and its heights of -158 to -138 are fitted to this length:
 * the blade ends at 0.78 * 214, about 167 up. Another spear length calls for a new pennant height.
 */
const spearUnit = unit(
  shadow(0, 5, 74, 36),
  at(20, -10, column(134, 24)),
  at(20, -104, [at(0, 0, crown(24, 7))]),
  at(
    -52,
    10,
    [
      spear(214),
      k.body(
        k.path('M2 -158C16 -166 26 -154 42 -158C36 -150 36 -144 44 -138C28 -134 16 -144 2 -138Z'),
        'sea',
        { line: 2.8 },
      ),
    ],
    { rotate: 20 },
  ),
  at(-26, 16, k.stone(36, 22, 'cream')),
  at(52, 16, k.grass(26)),
);

/**
 * The two far legs use a darker shade of this, which sets them back from the near pair.
 */
const coat = k.mix('cream', 'cloth', 0.6);
/**
 * One paint for hair, brows and tail.
 */
const locks = 'bark';

/**
 * `bend` moves only the knee, so hoof and hip stay in line: for x -36 and bend -4 the leg passes
 * (-36, -48), (-40, -28) and (-36, -12). The upper end is hidden by the trunk, which follows the
 * legs in the body's list. The cream tuft covers the ankle, and the hoof comes last.
 */
const leg = (x: number, bend: number, paint: k.Paint) => [
  k.tube(
    [
      [x, -48],
      [x + bend, -28],
      [x, -12],
    ],
    paint,
    16,
    3,
  ),
  k.body(
    k.path(
      `M${x - 10} -14C${x - 4} -20 ${x + 4} -20 ${x + 10} -14L${x + 11} -6L${x + 4} -9L${x} -4L${x - 4} -9L${x - 11} -6Z`,
    ),
    'cream',
    { line: 2.6 },
  ),
  k.body(k.path(`M${x - 9} -8L${x + 9} -8L${x + 12} 2C${x + 4} 5 ${x - 4} 5 ${x - 12} 2Z`), 'timber', {
    line: 2.8,
  }),
];

/** The centaur with his spear and his laurels. */
export const centaur: k.Limbs = {
  shadow: { art: shadow(4, 2, 88, 13) },
  tail: {
    on: 'body',
    at: [64, -76],
    art: k.taper(
      [
        [-4, 0],
        [18, -6],
        [30, 14],
        [26, 38],
        [34, 52],
      ],
      20,
      5,
      locks,
      k.stroke(k.path('M4 0C22 6 20 26 20 40'), locks, 3, 'dark'),
    ),
  },
  body: {
    art: [
      leg(-18, -3, k.shade(coat, -0.12)),
      leg(42, 5, k.shade(coat, -0.12)),
      leg(-36, -4, coat),
      leg(58, 6, coat),
      k.body(
        k.path(
          'M-44 -90C-20 -96 20 -88 48 -90C76 -88 80 -56 68 -42C44 -32 20 -36 2 -34C-18 -32 -34 -32 -46 -42C-58 -54 -56 -82 -44 -90Z',
        ),
        coat,
        {
          on: [
            k.flat(k.ellipse(28, -34, 40, 9), 'milk', 'light', 0.7),
            k.flat(k.circle(58, -72, 6), 'tan', 'base', 0.6),
            k.flat(k.circle(50, -56, 4), 'tan', 'base', 0.6),
          ],
        },
      ),
      // The cloth on his back.
      k.body(k.path('M-4 -100C12 -98 34 -94 44 -91L42 -58C26 -50 8 -52 -6 -58Z'), 'sea', {
        on: [k.stroke(k.path('M44 -66C26 -58 8 -60 -8 -66'), 'lemon', 4, 'base')],
      }),
      k.body(
        k.path('M-46 -76C-54 -98 -48 -122 -38 -128L-8 -128C2 -122 6 -98 0 -76C-10 -66 -36 -66 -46 -76Z'),
        k.shade('copper', -0.28),
        {
          gloss: true,
          on: [
            k.stroke(k.path('M-42 -104C-32 -94 -26 -96 -23 -100C-20 -96 -14 -94 -4 -104'), 'gold', 3),
            k.stroke(k.path('M-23 -98L-23 -76'), 'gold', 3),
            k.stroke(k.path('M-52 -80C-36 -70 -10 -70 6 -80'), 'gold', 7, 'base'),
            k.stroke(k.path('M-40 -130C-34 -114 -12 -114 -6 -130'), 'gold', 6, 'base'),
          ],
        },
      ),
      [-44, -32, -20, -8].map((x, index) =>
        k.body(
          k.path(
            `M${x - 3} -74L${x + 9} -74L${x + 8} ${-58 + (index % 3 ? 2 : 0)}L${x - 2} ${-58 + (index % 3 ? 2 : 0)}Z`,
          ),
          'brick',
          { line: 2.4 },
        ),
      ),
    ],
  },
  spear: { on: 'leftArm', at: [-80, -118], art: at(-2, 112, spear(196), { rotate: -2 }) },
  leftArm: {
    on: 'body',
    at: [-42, -116],
    art: [
      k.arm(
        [
          [0, 0],
          [-20, 14],
          [-33, 4],
        ],
        'skin',
        'skin',
        { width: 14 },
      ),
      at(-16, 11, k.body(k.ellipse(0, 0, 5.5, 9.5), bronze, { line: 2.6 }), { rotate: 30 }),
    ],
  },
  rightArm: {
    on: 'body',
    at: [-4, -116],
    art: [
      k.arm(
        [
          [0, 0],
          [24, 12],
          [38, -4],
        ],
        'skin',
        'skin',
        { width: 14 },
      ),
      at(18, 10, k.body(k.ellipse(0, 0, 5.5, 9.5), bronze, { line: 2.6 }), { rotate: -30 }),
    ],
  },
  head: {
    on: 'body',
    at: [-23, -126],
    art: at(0, -36, [
      k.body(k.cloud(0, -8, 51, 47, 13), locks),
      k.skull(41, 'skin', 'coral'),
      at(0, 12, k.nose(6.5)),
      at(0, 22, k.smile(19, true)),
      k.bodies(
        [
          k.circle(-32, -22, 13),
          k.circle(-15, -32, 14),
          k.circle(4, -34, 14),
          k.circle(22, -30, 13),
          k.circle(36, -18, 10),
        ],
        locks,
      ),
      k.brows(41, locks),
      [-1, 1].map((side) =>
        [0, 1, 2, 3].map((index) =>
          at(side * (44 - index * 12), -22 - [0, 12, 20, 24][index]!, leafLet(21), {
            rotate: side * (-6 - index * 20),
          }),
        ),
      ),
    ]),
  },
  eyes: { on: 'head', at: [-23, -160], art: k.eyes(41, 'umber') },
};

/**
 * The figure's limbs share one set of coordinates. The left hand ends at (-42 - 33, -116 + 4) =
 * (-75, -112), and the spear's `at` lies near it at (-80, -118), while its art is pushed 112 down
 * so that the shaft starts just above the ground. Changing the arm's last point calls for moving
 * the spear with it.
 */
export const sets = [
  k.family('centaur', [
    twig,
    horseshoe,
    armband,
    wreath,
    panpipes,
    lyre,
    amphora,
    shield,
    spearUnit,
    k.anchored(0.51, 0.07, unit(k.posed(centaur))),
  ]),
];
