/*
 * Composes ten spring drawings from flower, pot, cart and building parts and exports them as the
 * family 'season2'. Bouquets and beds are mostly tables of position, angle or length mapped to
 * art, with the row's index choosing paint or size. Angles turn a part around its foot, which is
 * how petals and stems fan out from one point. Long-stemmed and rear flowers are listed before
 * leaves, pots and bows that cover their feet, so list order matters as much as the numbers. The
 * module does its work once, on import.
 */
import * as k from '../../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Petals normally point up, so turns near 180 make them hang: 152 and 208 put the side ones 28
 * degrees off straight down, and the middle one follows to cover their inner edges. The lime spot
 * is set at a negative y inside the turned group, so it ends up near the hanging tip, about 21 of
 * 29 units down for a size of 32.
 */
const bell = (size: number) =>
  k.art(
    k.body(k.ellipse(0, 2, size * 0.16, size * 0.14), 'leaf', { line: 2.4 }),
    at(0, 4, [
      at(0, 0, k.body(k.petal(size * 0.86, size * 0.5, 0.5), 'milk', { line: 2.6 }), { rotate: 152 }),
      at(0, 0, k.body(k.petal(size * 0.86, size * 0.5, 0.5), 'milk', { line: 2.6 }), { rotate: 208 }),
      at(
        0,
        0,
        [
          k.body(k.petal(size * 0.9, size * 0.52, 0.5), 'milk', { line: 2.6 }),
          k.flat(k.ellipse(0, -size * 0.66, 4, 5), 'lime'),
        ],
        { rotate: 180 },
      ),
    ]),
  );
/**
 * The bells are placed by hand at the stem ends, (-30, -50) for the stem that stops at (-29, -50).
 * If a stem is bent differently, its bell has to be moved too. The leaves follow the stems and
 * hide where they leave the ground.
 */
const snowdrop = unit(
  shadow(0, 2, 42, 18),
  k.drift(80, 17),
  at(0, -6, [
    k.tube(
      [
        [-2, 0],
        [-6, -42],
        [-18, -60],
        [-29, -50],
      ],
      'leaf',
      5,
      2.4,
    ),
    k.tube(
      [
        [2, 0],
        [5, -34],
        [14, -48],
        [25, -40],
      ],
      'leaf',
      5,
      2.4,
    ),
    at(-2, 0, k.leaf(46, 12, 'leaf'), { rotate: -26 }),
    at(2, 0, k.leaf(50, 12, 'leaf'), { rotate: 10 }),
    at(4, 0, k.leaf(34, 11, 'leaf'), { rotate: 44 }),
    at(-30, -50, bell(32)),
    at(26, -40, bell(27)),
  ]),
);

/**
 * The cup is layered: shaded petals at 30 degrees, the flame centre, then brighter petals at 13
 * degrees that close over it. It starts at -height + 4, so the stem runs 4 units into the flower
 * and no gap can show.
 */
const crocus = (height: number, paint: k.Paint) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -height],
      ],
      'mint',
      6,
      2.4,
    ),
    at(0, -height + 4, [
      [-30, 30].map((turn) =>
        at(0, 0, k.body(k.petal(36, 20, 0.7), k.shade(paint, -0.14), { line: 2.6 }), { rotate: turn }),
      ),
      k.body(k.petal(15, 9, 0.2), 'flame', { line: 2 }),
      at(0, -22, k.body(k.petal(13, 7, 0.2), 'flame', { line: 2 })),
      [-13, 13].map((turn) => at(0, 0, k.body(k.petal(37, 21, 0.7), paint, { line: 2.6 }), { rotate: turn })),
    ]),
  );
/**
 * The plants start at -42, just below the pot's top at 44. The middle crocus is drawn last and
 * stands higher: its cup begins at -22 + 4 + 4 = -14, the outer ones at -12 + 4 + 1 = -7.
 */
const crocusPot = unit(
  shadow(0, 2, 46, 20),
  k.pot(72, 44, 'clay', 'earth', k.flat(k.rect(-50, -26, 100, 9), 'cream')),
  at(0, -42, [
    [-54, -26, 26, 54].map((turn) => at(0, 0, k.leaf(46, 11, 'leaf'), { rotate: turn })),
    at(-18, 1, crocus(12, 'lilac'), { rotate: -14 }),
    at(18, 1, crocus(12, 'lilac'), { rotate: 14 }),
    at(0, 4, crocus(22, 'violet')),
  ]),
);

/**
 * Stems fan out from one point at (0, -34), and the bow comes last to hide the crossing. The first
 * five rows are the long back flowers, the last four the shorter front ones. A stem ends 2 inside
 * its bloom: length 88 gives a stem end at -82 and a flower foot at -80. The nine paints pair with
 * the nine rows by index, so a new row needs a new paint; the assertion would hide a missing one
 * from the compiler. Only index 5 adds a leaf; the others yield false.
 */
const tulips = unit(
  shadow(0, 2, 52, 22),
  [-30, -10, 12, 30].map((turn) =>
    at(
      0,
      -30,
      k.tube(
        [
          [0, 0],
          [0, 30],
        ],
        'leaf',
        6,
        2.4,
      ),
      { rotate: -turn },
    ),
  ),
  [
    [-42, 66],
    [40, 66],
    [-22, 80],
    [22, 80],
    [0, 88],
    [-32, 52],
    [30, 52],
    [-9, 62],
    [12, 60],
  ].map(([turn, length], index) =>
    at(
      0,
      -34,
      [
        k.tube(
          [
            [0, 0],
            [0, -length! + 6],
          ],
          'leaf',
          5,
          2.4,
        ),
        index === 5 && k.leaf(56, 18, 'leaf'),
        at(
          0,
          -length! + 8,
          k.tulip(
            35,
            (['pink', 'violet', 'lemon', 'pink', 'violet', 'lemon', 'pink', 'violet', 'lemon'] as const)[
              index
            ]!,
          ),
        ),
      ],
      { rotate: turn },
    ),
  ),
  [-72, 72, -50, 50].map((turn) => at(0, -32, k.leaf(56, 17, 'leaf'), { rotate: turn })),
  at(0, -32, k.bow(54, 'water')),
);

/**
 * Blooms are listed row by row from the top, so lower ones overlap those behind. A remainder of 1
 * picks milk, giving three pale flowers at indexes 1, 4 and 7 among seven lemon ones.
 */
const daffodils = unit(
  shadow(0, 3, 62, 26),
  k.basket(
    96,
    'straw',
    [
      [-58, -32, 0, 32, 58].map((turn) => at(0, 8, k.leaf(66, 14, 'leaf'), { rotate: turn })),
      [
        [-30, -44],
        [2, -54],
        [32, -42],
        [-42, -20],
        [-14, -26],
        [16, -26],
        [42, -18],
        [-26, -4],
        [4, -6],
        [30, -2],
      ].map(([x, y], index) => at(x!, y!, k.daffodil(19, index % 3 === 1 ? 'milk' : 'lemon'))),
    ],
    false,
  ),
  at(0, -26, k.bow(42, 'violet')),
);

/**
 * The climbing stem swings from side to side across the post, and its leaves are set at those
 * bends and turned away from the post, so they must move with the curve. The post reaches -78,
 * past the platform's top at -75, and the platform and house cover its end. The ring around the
 * entrance has radius 11 and width 3.4, so it spans 9.3 to 12.7 and hides the edge of the dark
 * hole at 10.5.
 */
const birdhouse = unit(
  shadow(0, 2, 56, 26),
  k.mound(74, 14, 'leaf'),
  k.tube(
    [
      [0, 2],
      [0, -78],
    ],
    'timber',
    10,
  ),
  k.tube(
    [
      [-4, 0],
      [7, -22],
      [-6, -44],
      [6, -66],
    ],
    'leaf',
    4,
    2.2,
  ),
  [
    [7, -22, 70],
    [-7, -42, -70],
    [7, -60, 60],
  ].map(([x, y, turn]) => at(x!, y!, k.leaf(18, 11, 'leaf'), { rotate: turn! })),
  at(0, -68, [
    k.box({ w: 0.56, d: 0.5, h: 7 }, 'wood', { line: 3 }),
    at(0, -7, [
      k.house(
        { w: 0.42, d: 0.38, h: 44 },
        {
          ridge: 'v',
          walls: 'lilac',
          roof: 'violet',
          rise: 32,
          base: false,
          surface: 'planks',
          over: 0.09,
          left: [
            k.body(k.circle(0, -28, 10.5), 'ink', { line: 3 }),
            k.stroke(k.circle(0, -28, 11), 'cream', 3.4, 'light'),
            k.tube(
              [
                [0, -9],
                [0, -5],
              ],
              'wood',
              5,
            ),
          ],
          right: at(0, -12, k.window(13, 17)),
          gableArt: k.flat(k.heart(0, -11, 6), 'milk'),
        },
      ),
    ]),
    at(...iso(-0.04, 0.33, 4), k.bird(42, 'water', 'cream')),
  ]),
  at(-26, 6, k.flower(30, k.blossom(11, 'lemon'), { sway: -4 })),
  at(26, 9, k.flower(34, k.blossom(12, 'pink'), { sway: 4 })),
  at(10, 14, k.grass(18)),
);

/**
 * The inner at pushes a panicle 44 outwards and the outer one turns that arm about (0, -62): at 74
 * degrees its foot lands near (42, -74). Angles 56 and 19 fall halfway between the first five, and
 * those four are shorter and violet. The bush follows to cover the feet. The lime leaves step 20
 * sideways and alternate between y = -50 and -74.
 */
const butterflyBush = unit(
  shadow(0, 3, 78, 34),
  // Panicles all around the leaves, three more among them.
  [-74, 74, -38, 38, 0, -56, 56, -19, 19].map((turn, index) =>
    at(0, -62, at(0, -44, k.spike(index < 5 ? 54 : 46, index < 5 ? 'plum' : 'violet', 25)), {
      rotate: turn,
    }),
  ),
  k.bush(128, 116, 'leaf'),
  [-50, -25, 0, 25, 50].map((turn, index) =>
    at((index - 2) * 20, -50 - (index % 2) * 24, k.leaf(30, 14, 'lime'), { rotate: turn }),
  ),
  [
    [-32, -42, -18],
    [32, -42, 18],
    [0, -62, 0],
  ].map(([x, y, turn]) =>
    at(
      x!,
      y!,
      [[-60, 60].map((side) => at(0, 2, k.leaf(22, 11, 'lime'), { rotate: side })), k.spike(42, 'lilac', 21)],
      {
        rotate: turn!,
      },
    ),
  ),
  at(-56, -134, k.butterfly(46, 'flame', 'lemon'), { rotate: -24 }),
  at(58, -126, k.butterfly(42, 'water', 'milk'), { rotate: 26 }),
  at(2, -26, k.butterfly(38, 'lemon', 'flame'), { rotate: 12 }),
);

/**
 * The load is layered: tall spikes with the higher pair inside, foliage over their feet, larger
 * blossoms, then a low front row whose y alternates between -1 and 3. The five larger blossoms
 * take their paint by index from a list of equal length, while the front row repeats three paints
 * with a remainder and can grow freely.
 */
const flowerCart = unit(
  shadow(0, 4, 86, 34),
  at(
    4,
    0,
    k.cart(
      132,
      'violet',
      [
        [
          [-48, -12, 56],
          [-26, -8, 74],
          [26, -8, 70],
          [50, -12, 54],
        ].map(([x, y, height], index) =>
          at(x!, y!, [
            k.leaf(40, 16, 'leaf'),
            at(0, -14, k.spike(height!, index % 2 ? 'water' : 'plum', 27)),
          ]),
        ),
        [-52, -30, -4, 24, 48].map((x) => at(x, 2, k.foliage(22, 20))),
        [
          [-2, -52, 20],
          [-42, -20, 15],
          [16, -30, 18],
          [-18, -26, 17],
          [42, -22, 16],
        ].map(([x, y, r], index) =>
          at(
            x!,
            y!,
            k.blossom(r!, (['pink', 'lemon', 'milk', 'coral', 'pink'] as const)[index]!, { petals: 7 }),
          ),
        ),
        [-54, -30, -6, 18, 42].map((x, index) =>
          at(x, -1 + (index % 2) * 4, k.blossom(12, (['lemon', 'pink', 'milk'] as const)[index % 3]!)),
        ),
      ],
      'gold',
    ),
  ),
  at(-64, 6, [k.pot(34, 24, 'clay'), at(0, -24, k.flower(24, k.daffodil(13)))]),
);

/**
 * Blossoms run at radius 60, midway between the face at 52 and the rim at 68. Twenty-four of them
 * are about 15.7 apart, less than the 19.5 of two neighbouring radii, so the ring closes. Of the
 * twelve marks each third is a blossom, which gives four quarter marks. Hands at -56 and 34
 * degrees show roughly six past ten, and the daffodil covers their pivot. In the front row, y runs
 * 1, 4, 7, 10 and back, so its middle lies lowest.
 */
const flowerClock = unit(
  shadow(0, 4, 78, 34),
  k.mound(150, 34, 'leaf'),
  [-58, 58].map((x) => at(x, -4, k.bush(46, 38, 'pine', k.blossom(8, 'milk')))),
  at(0, -78, [
    at(5, 6, k.body(k.circle(0, 0, 68), 'timber')),
    k.body(k.circle(0, 0, 68), 'wood'),
    k.body(k.circle(0, 0, 52), 'lime', { line: 3 }),
    k
      .around(24, 0, 0, 60)
      .map(([x, y], index) => at(x, y, k.blossom(index % 2 ? 9 : 10.5, index % 2 ? 'lilac' : 'violet'))),
    k
      .around(12, 0, 0, 41)
      .map(([x, y], index) =>
        at(x, y, index % 3 ? k.flat(k.circle(0, 0, 4), 'milk', 'light') : k.blossom(9.5, 'pink')),
      ),
    at(0, 0, k.body(k.petal(29, 13), 'gold', { line: 3 }), { rotate: -56 }),
    at(0, 0, k.body(k.petal(42, 11), 'gold', { line: 3 }), { rotate: 34 }),
    k.daffodil(14),
  ]),
  at(33, -128, k.butterfly(34, 'flame', 'lemon'), { rotate: 20 }),
  k.times(7, (index) =>
    at(
      (index - 3) * 17,
      10 - Math.abs(index - 3) * 3,
      k.blossom(9, (['lemon', 'pink', 'milk'] as const)[index % 3]!),
    ),
  ),
);

/**
 * Two drawings steps below index this list with a remainder of 5, so that number has to change
 * with the list's length.
 */
const petalPaints = ['pink', 'violet', 'lemon', 'milk', 'coral'] as const;
/** Water that falls from a bowl's edge, a few blossoms in it. */
const cascade = (x: number, y: number, reach: number, fall: number) => {
  // The path runs outwards over the edge and then drops. With (40, -66, 17, 66) it passes (51.9,
  // -63) and (57, -39.6) and ends at (58.7, 0), so y + fall is the level where the water lands.
  const way: k.Point[] = [
    [x, y],
    [x + reach * 0.7, y + 3],
    [x + reach, y + fall * 0.4],
    [x + reach * 1.1, y + fall],
  ];
  // Both strokes share one path, so the ice streak stays centred and leaves 2.8 of darker water on
  // each side. The blossoms sit at 36 and 94 percent of the fall, near the path's last two points.
  return k.art(
    k.stroke(k.curve(way), 'water', 11, 'base'),
    k.stroke(k.curve(way), 'ice', 5.4, 'light'),
    at(x + reach, y + fall * 0.36, k.blossom(8, 'pink')),
    at(x + reach * 1.1, y + fall * 0.94, k.blossom(9, 'lemon')),
  );
};
/**
 * The rim points (-r, -10) and (r, -10) coincide with the ends of the water ellipse, so wall and
 * water join without a gap. The underside reaches 0.4 r below the origin, 18.4 for r = 46.
 * Blossoms spread over 0.74 r, which keeps them off the rim.
 */
const bowl = (r: number, paint: k.Paint, flowers: number) =>
  k.art(
    k.body(
      k.path(
        `M${-r} -10C${-r * 0.9} ${r * 0.36} ${-r * 0.3} ${r * 0.4} 0 ${r * 0.4}C${r * 0.3} ${r * 0.4} ${r * 0.9} ${r * 0.36} ${r} -10Z`,
      ),
      paint,
    ),
    k.body(k.ellipse(0, -10, r, r * 0.42), 'water', { line: 3 }),
    k.strewn(flowers, r * 0.74, r * 0.24, (index) =>
      at(0, -13, k.blossom(10.5, petalPaints[(index + 2) % 5]!)),
    ),
  );
/**
 * Each tier is nested in the one below, so a cascade's numbers are relative to its tier. The large
 * one starts at -66, the water level of the bowl at -56 - 10, and lands at 0 in the basin group.
 * The small one ends at -46 + 38 = -8, close to the large bowl's water at -10. Cascades precede
 * their bowl so that it overlaps their start, and flip mirrors the left one. Skipping the first
 * three strewn places leaves twelve blossoms in the basin.
 */
const fountain = unit(
  shadow(0, 6, 96, 50),
  k.cylinder(80, 8, 'silver'),
  at(0, -8, [
    k.basin(74, 26, 'lilac', 'water'),
    at(0, -28, [
      k.strewn(15, 56, 27, (index) => index > 2 && k.blossom(11.5, petalPaints[index % 5]!)),
      k.cylinder(13, 58, 'lilac', { top: 10 }),
      [-1, 1].map((side) => at(0, 0, cascade(40, -66, 17, 66), { flip: side < 0 })),
      at(0, -56, [
        bowl(46, 'violet', 9),
        k.cylinder(8, 42, 'lilac', { top: 7 }),
        [-1, 1].map((side) => at(0, 0, cascade(16, -46, 10, 38), { flip: side < 0 })),
        at(0, -42, [
          bowl(23, 'violet', 3),
          at(0, -12, [
            k.spike(40, 'plum', 25),
            [-13, 0, 13].map((x, index) =>
              at(x, index === 1 ? 3 : 0, k.blossom(10, index === 1 ? 'lemon' : 'pink')),
            ),
          ]),
        ]),
      ]),
    ]),
  ]),
  at(-76, 14, k.bush(36, 28)),
  at(76, 14, k.bush(36, 28)),
);

/**
 * Heights stack up: step to 8, brick wall to 26, glass to 102, roof of 48 to 150, where the gold
 * finial stands. Changing one height shifts those after it. The plants inside run from the back of
 * the plan to the foliage row at v = 0.28. The door reaches 18 below the glass's lower edge, the
 * full height of the brick wall, so it appears to stand on the step.
 */
const greenhouse = unit(
  k.glow(0, -110, 122, 'lilac', 0.7),
  shadow({ w: 0.96, d: 0.82 }),
  k.box({ w: 0.96, d: 0.82, h: 8 }, 'silver'),
  k.box({ w: 0.88, d: 0.74, h: 18, z: 8 }, 'violet', {
    left: k.bricks('violet', 90, 18, 9),
    right: k.bricks('violet', 76, 18, 9),
  }),
  k.glasshouse({ w: 0.86, d: 0.72, h: 76, z: 26 }, 48, {
    frame: 'violet',
    inside: [
      at(
        ...iso(-0.2, -0.14),
        k.tree(104, 84, { crown: 'lime', fruit: k.fruit(9, 'flame', false), fruits: 6 }),
      ),
      at(...iso(-0.26, 0.2), k.flower(52, k.blossom(17, 'pink'))),
      at(...iso(0.04, 0.18), k.flower(42, k.daffodil(17))),
      at(...iso(0.26, 0.16), k.flower(54, k.blossom(17, 'coral'))),
      k.times(7, (index) => at(...iso(-0.34 + index * 0.11, 0.28), k.foliage(13, 11))),
    ],
    right: k.art(
      k.body(k.rect(-14, -50, 28, 68, 3), 'violet', { line: 3 }),
      k.flat(k.rect(-9, -45, 18, 36, 2), 'ice', 'light'),
      k.flat(k.circle(8, -2, 3), 'gold', 'light'),
    ),
  }),
  at(...iso(0, 0, 150), [
    k.glow(0, -18, 42, 'lemon', 0.8),
    k.tube(
      [
        [0, 2],
        [0, -14],
      ],
      'gold',
      6,
    ),
    at(0, -28, k.butterfly(50, 'gold', 'lemon')),
  ]),
  k.times(6, (index) =>
    at(...iso(-0.4 + index * 0.15, 0.48), k.blossom(10, (['pink', 'lemon', 'lilac'] as const)[index % 3]!)),
  ),
  at(...iso(0.5, 0.28), [k.pot(30, 22, 'clay'), at(0, -30, [k.foliage(16, 14), k.blossom(8, 'pink')])]),
  at(...iso(0.5, -0.3), [k.pot(30, 22, 'clay'), at(0, -30, [k.foliage(16, 14), k.blossom(8, 'pink')])]),
  at(0, -130, k.glints(96, 84, 5)),
);

/**
 * The list holds finished drawings, so scaling here shrinks outlines and details together without
 * touching their coordinates.
 */
export const sets = [
  k.family('season2', [
    snowdrop,
    crocusPot,
    tulips,
    daffodils,
    birdhouse,
    k.scaled(0.9, butterflyBush),
    flowerCart,
    flowerClock,
    k.scaled(0.92, fountain),
    greenhouse,
  ]),
];
