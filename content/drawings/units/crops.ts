/*
 * Draws six crops as sets of pictures, from seed to harvest and withered remains, all put together
 * from the primitives in the kit. Small helpers at the top lay out beds and rows, and each crop
 * adds its own parts before an array of six units that runs through the same order: start, sprout,
 * half-grown, bearing, the harvested thing, what is left over. Later entries in a unit lie over
 * earlier ones, so argument order is depth. Everything is built while the module loads, so a
 * constant has to stand above the array that uses it; moving one below throws a ReferenceError on
 * import.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Shadow and mound both follow from the width, so a bed keeps its proportions: the default 76
 * gives a shadow of 47.12 and a mound 22.8 high.
 */
const bed = (width = 76) => [shadow(0, 4, width * 0.62), k.mound(width, width * 0.3)];
/** Things in rows on a field of one cell, the far ones first. */
const rows = (places: [u: number, v: number][], make: (index: number) => k.Art) =>
  [...places]
    .sort((a, b) => a[0] + a[1] - b[0] - b[1])
    .map(([u, v], index) => at(...iso(u, v, 12), make(index)));
/**
 * Cell centres of an even grid around the middle of the field. `size` stretches only u; v keeps
 * its fixed spread of 0.78. With grid(3, 4), u takes -0.2475, -0.0825, 0.0825 and 0.2475, and v
 * takes -0.26, 0 and 0.26, which makes twelve places. The order here hardly matters, since `rows`
 * sorts a copy by u + v and numbers the plants afterwards: the index given to `make` is the
 * drawing order, not the place in this list.
 */
const grid = (across: number, along: number, size = 0.66): [u: number, v: number][] =>
  Array.from({ length: across * along }, (_, index): [number, number] => [
    (((index % along) + 0.5) / along - 0.5) * size,
    ((Math.floor(index / along) + 0.5) / across - 0.5) * 0.78,
  ]);
/**
 * One shared base for the units that show a planted field. It goes in first, so the plants stand
 * over the furrows.
 */
const field = [shadow(0, 4, 88, 50), k.furrows(3)];

/** Ear whose kernels are big enough to be seen from afar. */
const ear = (length: number, paint: k.Paint) => {
  // Built once and placed seven times, so a change to its shape or line alters the whole ear.
  const kernel = k.body(k.petal(length * 0.4, length * 0.27, 0.5), paint, { line: 2.2 });
  // Three pairs climb the ear in steps of 0.22 of its length, each turned 36 to either side, and a
  // single upright kernel closes the top. For a length of 42 the pairs sit at 0, -9.24 and -18.48
  // and the tip at -24.36.
  return k.art(
    k.times(3, (index) =>
      [-1, 1].map((side) => at(0, -index * length * 0.22, kernel, { rotate: side * 36 })),
    ),
    at(0, -length * 0.58, kernel),
  );
};
/**
 * Stem, one blade and an ear, drawn upright from the origin and then tilted as a whole, so the
 * foot stays where `rows` puts it. The ear starts at 0.54 of the height while the stem runs on to
 * 0.62, which hides the joint. The blade changes sides when the lean is negative. Passing false
 * for `heads` leaves false in the list in place of an ear.
 */
const stalk = (height: number, paint: k.Paint, heads: k.Paint | false, lean: number) =>
  at(
    0,
    0,
    [
      k.tube(
        [
          [0, 0],
          [0, -height * 0.62],
        ],
        paint,
        4,
        2.2,
      ),
      at(0, -height * 0.2, k.blade(height * 0.28, paint), { flip: lean < 0 }),
      heads && at(0, -height * 0.54, ear(height * 0.48, heads)),
    ],
    { rotate: lean },
  );
/**
 * Scattered but repeatable tilt between -9 and 9 in steps of 3. Because 5 and 7 share no factor,
 * seven neighbours in a row all differ: -9, 6, 0, -6, 9, 3, -3, then it starts over. Heights in
 * the wheat rows repeat every three, so none of the twelve stalks in a field matches another in
 * both height and lean.
 */
const lean = (index: number) => ((index * 5) % 7) * 3 - 9;

/**
 * Loose grain, young leaves, green stalks, ripe gold, a tied sheaf and stubble. Green and ripe
 * fields share one grid and one lean, so plants keep their places and tilt while they grow from
 * 72–86 to 104–122. The stubble varies by remainders too: the tops shift by -2 to 2 and rise 13 to
 * 21, so index 1 ends at [1, -20].
 */
const wheat = [
  unit(
    shadow(0, 4, 48, 24),
    [
      [-26, -2, -62],
      [26, 0, 58],
      [-12, -20, -24],
      [14, -20, 30],
      [0, -36, 4],
      [-10, 2, -84],
      [12, 4, 76],
    ].map(([x, y, turn]) => at(x!, y!, k.grain(30), { rotate: turn! })),
  ),
  unit(
    field,
    rows(grid(3, 3, 0.72), (index) => k.leaves(3, 28 + (index % 3) * 4, 64, 'lime')),
  ),
  unit(
    field,
    rows(grid(3, 4), (index) => stalk(72 + (index % 3) * 7, 'leaf', 'lime', lean(index))),
  ),
  unit(
    field,
    rows(grid(3, 4), (index) => stalk(104 + (index % 3) * 9, 'straw', 'gold', lean(index))),
    at(48, 22, k.flower(34, k.blossom(10, 'red', { heart: 'ink' }))),
    at(-50, 22, k.flower(28, k.blossom(9, 'blue', { heart: 'night' }))),
  ),
  unit(shadow(0, 4, 50, 24), k.sheaf(112, 7, 'straw', ear(42, 'gold')), at(4, -46, k.bow(44, 'red'))),
  unit(
    field,
    rows(grid(3, 4), (index) =>
      k.tube(
        [
          [0, 0],
          [((index * 3) % 5) - 2, -13 - ((index * 7) % 9)],
        ],
        k.shade('straw', -0.16),
        6,
        2.6,
      ),
    ),
    at(-20, 24, k.stroke(k.line([-18, 4], [16, -6]), 'straw', 4, 'base')),
  ),
];

/** Long kernel of corn: broad and golden, pale where it sat. */
const kernel = (size: number) =>
  k.body(
    k.blob([
      [0, size * 0.56],
      [-size * 0.24, size * 0.3],
      [-size * 0.46, -size * 0.2],
      [-size * 0.3, -size * 0.52],
      [0, -size * 0.44],
      [size * 0.3, -size * 0.52],
      [size * 0.46, -size * 0.2],
      [size * 0.24, size * 0.3],
    ]),
    'lemon',
    { gloss: true, on: k.flat(k.circle(0, size * 0.62, size * 0.36), 'cream', 'light') },
  );
/**
 * Four hand-placed spots, slightly uneven, since maize is too broad for the wheat grid. `rows`
 * draws the third before the second, as their sums are 0.08 and 0.10, so the alternation by index
 * follows that order.
 */
const cornRow: [number, number][] = [
  [-0.2, -0.2],
  [0.22, -0.12],
  [-0.14, 0.22],
  [0.26, 0.26],
];

/**
 * The three maize fields reuse the same spots, so the plants stay put from green to ripe to dry.
 * Odd and even indices alternate in height, and in the ripe field the cob also switches its tilt,
 * 22 for even and -20 for odd, to keep neighbours from looking alike.
 */
const corn = [
  unit(
    shadow(0, 4, 50, 24),
    at(-22, -10, kernel(36), { rotate: -50 }),
    at(22, -10, kernel(36), { rotate: 52 }),
    at(0, -32, kernel(38), { rotate: 8 }),
    at(0, 0, kernel(34), { rotate: 84 }),
  ),
  unit(
    bed(80),
    [-1, 1].map((side) => at(0, -18, k.blade(44, 'leaf', 13), { flip: side < 0 })),
    at(0, -16, k.leaves(2, 46, 30, 'lime')),
  ),
  unit(
    field,
    rows(cornRow, (index) => k.maize(106 + (index % 2) * 12, 'leaf', 'lime')),
  ),
  unit(
    field,
    rows(cornRow, (index) =>
      k.maize(148 + (index % 2) * 14, 'leaf', 'honey', [
        at(2, -52, k.cob(66, 'lemon', 'leaf', 22), { rotate: index % 2 ? -20 : 22 }),
      ]),
    ),
  ),
  unit(shadow(0, 2, 46, 20), at(-4, 0, k.cob(104), { rotate: 10 })),
  unit(
    field,
    rows(cornRow, (index) =>
      at(0, 0, k.maize(84 + (index % 2) * 26, 'tan', 'umber'), { rotate: index % 2 ? -14 : 12 }),
    ),
    at(30, 26, at(0, 0, k.cob(36, 'tan', 'clay'), { rotate: 70 })),
  ),
];

const pip = (size: number) => k.grain(size, 'timber');
/**
 * Eaten apple: the narrow waist of the outline is the bitten part, and the red pieces at top and
 * bottom are the skin that remains. They reach to x = 30 either way while the flesh ends near 26,
 * so they count on `k.body` to keep what is in `on` within the outline. The stem starts at the
 * notch, y = -60.
 */
const core = k.art(
  k.tube(
    [
      [0, -60],
      [4, -74],
    ],
    'timber',
    5,
  ),
  at(4, -68, k.leaf(22, 13), { rotate: 64 }),
  k.body(
    k.path(
      'M-26 -54C-20 -70 -4 -62 0 -60C4 -62 20 -70 26 -54C22 -46 10 -42 10 -30C10 -18 20 -14 22 -8C14 4 4 0 0 0C-4 0 -14 4 -22 -8C-20 -14 -10 -18 -10 -30C-10 -42 -22 -46 -26 -54Z',
    ),
    'cream',
    {
      on: [
        k.flat(k.path('M-30 -80L30 -80L30 -50C14 -46 -14 -46 -30 -50Z'), 'red'),
        k.flat(k.path('M-30 10L30 10L30 -9C14 -14 -14 -14 -30 -9Z'), 'red'),
        at(0, -31, k.flat(k.petal(15, 9, 0.6), 'timber')),
      ],
    },
  ),
);

/**
 * Tree without leaves, shared by the withered apple and candy trees. `tips` are matched to the
 * limbs by position, so a list should hold five entries in the order of `ways`.
 */
const bareTree = (height: number, bark: k.Paint, tips: k.Art[] = []) => {
  // Limbs as fractions of the height, with up being negative, so one set of points serves any
  // size. At height 150 the first limb ends at [-60, -105]. The fifth is a twig that leaves the
  // first limb near its middle point; moving that limb means moving the twig as well.
  const ways: k.Point[][] = [
    [
      [0, -0.4],
      [-0.22, -0.62],
      [-0.4, -0.7],
    ],
    [
      [0, -0.46],
      [0.2, -0.66],
      [0.38, -0.72],
    ],
    [
      [-0.02, -0.56],
      [-0.12, -0.8],
      [-0.26, -0.94],
    ],
    [
      [0.02, -0.54],
      [0.08, -0.8],
      [0.2, -1],
    ],
    [
      [-0.24, -0.64],
      [-0.36, -0.84],
    ],
  ];
  // Limbs come first so that the trunk, 0.62 of the height, covers where they begin, and the tips
  // come last to cover where they end. The twig, index 4, is thinner: 6 against 8.25 at height
  // 150.
  return k.art(
    ways.map((way, index) =>
      k.tube(
        way.map(([x, y]): k.Point => [x * height, y * height]),
        bark,
        height * (index < 4 ? 0.055 : 0.04),
      ),
    ),
    k.trunk(height * 0.62, height * 0.15, bark, false),
    ways.map((way, index) => {
      // Each way has at least two points, so the last one exists and the assertion holds.
      const [x, y] = way.at(-1)!;
      return at(x * height, y * height, tips[index]);
    }),
  );
};
/**
 * Turned about its own origin here, which leaves the placing to the caller's outer `at`.
 */
const brownLeaf = (turn: number, paint: k.Paint = 'copper') =>
  at(0, 0, k.leaf(28, 16, paint), { rotate: turn });

/**
 * Order carries the young tree: the stake goes behind the trunk, the red tie crosses over both,
 * and the foliage then hides their upper ends. The last unit hands `bareTree` five foliage sizes,
 * one for each limb, alternating copper and clay.
 */
const apple = [
  unit(
    shadow(0, 4, 54, 24),
    at(-14, 0, core),
    at(22, -4, pip(28), { rotate: 50 }),
    at(34, 10, pip(25), { rotate: 100 }),
    at(10, 14, pip(25), { rotate: -64 }),
  ),
  unit(
    bed(78),
    k.tube(
      [
        [0, -20],
        [2, -40],
        [0, -56],
      ],
      'clay',
      6,
    ),
    [-1, 1].map((side) => at(0, -54, k.body(k.petal(38, 30, 0.2), 'leaf'), { rotate: side * 62 })),
    at(0, -54, k.leaf(26, 14, 'lime')),
  ),
  unit(
    bed(90),
    k.tube(
      [
        [16, -10],
        [16, -90],
      ],
      'straw',
      6,
    ),
    k.trunk(78, 15, 'wood', false),
    k.tube(
      [
        [-8, -52],
        [4, -48],
        [20, -52],
      ],
      'red',
      6,
    ),
    at(0, -96, k.foliage(38, 33, 'leaf')),
    [
      [-18, -104],
      [14, -112],
      [22, -86],
      [-6, -82],
    ].map(([x, y]) => at(x!, y!, k.blossom(10, 'rose', { heart: 'lemon' }))),
  ),
  unit(
    shadow(0, 2, 84),
    k.tree(196, 158, { fruit: k.fruit(14), fruits: 8 }),
    at(
      46,
      16,
      k.basket(44, 'straw', [at(-10, -4, k.fruit(10)), at(10, -4, k.fruit(10)), at(0, -10, k.fruit(10))]),
    ),
    at(-36, 14, k.grass(22)),
  ),
  unit(shadow(0, 2, 44, 20), at(0, -34, k.fruit(40))),
  unit(
    shadow(0, 2, 66),
    bareTree(
      150,
      'bark',
      [30, 26, 34, 26, 30].map((size, index) => k.foliage(size, size * 0.76, index % 2 ? 'clay' : 'copper')),
    ),
    at(34, 10, [k.fruit(13, 'copper', false), k.flat(k.circle(3, -1, 3.4), 'ink')]),
    at(-30, 14, brownLeaf(70)),
    at(6, 20, brownLeaf(-80, 'honey')),
  ),
];

/**
 * Seed packet, tilted as one piece so band, line and berry keep their places on it. The red band
 * is 60 wide on a packet of 52, again relying on `k.body` to hold it inside the edge.
 */
const packet = at(
  0,
  0,
  [
    k.body(k.rect(-26, -74, 52, 74, 3), 'parchment', {
      on: [
        k.flat(k.rect(-30, -80, 60, 16), 'red'),
        k.stroke(k.line([-26, -63], [26, -63]), 'red', 3, 'dark'),
      ],
    }),
    at(0, -30, k.strawberry(18)),
  ],
  { rotate: -9 },
);
/**
 * The side leaflets come first and the upright one last, so the middle leaflet overlaps both.
 */
const trefoil = (size: number, paint: k.Paint = 'leaf') =>
  [-70, 70, 0].map((turn) =>
    at(0, 0, k.body(k.petal(size, size * 0.74, 0.25), paint, { line: 2.8 }), { rotate: turn }),
  );
/**
 * Takes height, paint and leaf size first and returns a function of the turn alone, so it can go
 * straight into `map`; the index that `map` also passes is ignored. The stem rises from the origin
 * and is turned around it, which makes all stems of a plant spring from one point.
 */
const runner = (height: number, leaves: k.Paint, size: number) => (turn: number) =>
  at(
    0,
    0,
    [
      k.tube(
        [
          [0, 0],
          [0, -height],
        ],
        leaves,
        4.5,
        2.4,
      ),
      at(0, -height, trefoil(size, leaves)),
    ],
    { rotate: turn },
  );
/**
 * Nine stalks spread from x = -56 to 56, with height and turn scattered by remainders so the
 * litter looks loose yet comes out the same on each load. Index 1 lies at x = -42, y = 15, turned
 * by 27.
 */
const straw = k.times(9, (index) =>
  at(
    (index - 4) * 14,
    10 + ((index * 5) % 8),
    k.tube(
      [
        [-13, 4],
        [13, -4],
      ],
      'straw',
      4,
      2.2,
    ),
    { rotate: ((index * 47) % 70) - 20 },
  ),
);

/**
 * Turns are listed from the outside in, such as -80, 80, -50, 50, -22, 22, 0, so the upright stem
 * lies in front. Blossoms and berries follow the leaves, as they would be covered otherwise. In
 * the bearing unit the straw goes between mound and plant.
 */
const strawberry = [
  unit(
    shadow(0, 4, 50, 22),
    at(-8, 2, packet),
    [
      [20, -4, 30],
      [32, 6, 84],
      [14, 10, -60],
      [40, -8, -20],
    ].map(([x, y, turn]) => at(x!, y!, k.grain(15, 'lemon'), { rotate: turn! })),
  ),
  unit(
    bed(76),
    at(0, -18, [runner(22, 'leaf', 21)(-66), runner(22, 'leaf', 21)(66), runner(30, 'lime', 25)(0)]),
  ),
  unit(
    bed(104),
    at(0, -12, [
      [-74, 74, -40, 40, 0].map(runner(40, 'leaf', 27)),
      [
        [-38, -28],
        [36, -26],
        [-16, -54],
        [20, -56],
        [0, -22],
      ].map(([x, y]) => at(x!, y!, k.blossom(14, 'milk', { heart: 'gold' }))),
    ]),
  ),
  unit(
    shadow(0, 4, 84, 42),
    k.mound(136, 30),
    straw,
    at(0, -14, [
      [-80, 80, -50, 50, -22, 22, 0].map(runner(58, 'leaf', 30)),
      at(-14, -62, k.blossom(12, 'milk', { heart: 'gold' })),
    ]),
    [
      [-48, -36, 14],
      [48, -34, -14],
      [-20, -16, 8],
      [22, -12, -8],
      [2, -46, 0],
    ].map(([x, y, turn]) => at(x!, y!, k.strawberry(19), { rotate: turn! })),
  ),
  unit(shadow(0, 4, 40, 18), at(0, -34, k.strawberry(38), { rotate: 12 })),
  unit(
    bed(110),
    at(0, -10, [
      [-96, 96, -66, 62, -24].map(runner(40, 'umber', 21)),
      k.tube(
        [
          [0, 0],
          [10, -30],
          [28, -24],
        ],
        'umber',
        4.5,
      ),
    ]),
    at(30, -22, k.strawberry(13, 'brick'), { rotate: 20 }),
  ),
];

const cep = (size: number, paint: k.Paint = 'umber') => k.mushroom(size, paint, false);
const moss = (width: number) => k.cap(width, 'pine', width * 0.2);
/**
 * Caps in front are listed last. In the bearing unit two of them precede the stump, which hides
 * their feet, and the moss covers its top before the middle cap is set on it. The rotten stump
 * pairs thirteen corners with thirteen radii: the seven of the torn upper edge get 3, the feet and
 * base 10 and 14, so adding a corner means adding a radius. The bracket fungi on it are curves of
 * half-width r that bulge more above than below, 0.9 against 0.3 in their control points.
 */
const mushrooms = [
  // From one of them the first cap looks out.
  unit(
    shadow(0, 4, 40, 19),
    k.mound(84, 26, 'timber'),
    [
      [-26, -16, 10],
      [22, -18, 11],
      [-10, -6, 11],
      [32, -4, 8],
      [10, 2, 9],
    ].map(([x, y, r]) =>
      k.body(k.circle(x!, y!, r!), 'cream', {
        line: 2.6,
        gloss: true,
        on: k.flat(k.circle(x! + 2, y! + 3, r! * 0.4), 'tan'),
      }),
    ),
    at(-3, -20, cep(28)),
  ),
  unit(
    shadow(0, 4, 44, 20),
    k.body(k.ellipse(0, 0, 42, 17), 'moss'),
    at(-20, 0, cep(30)),
    at(20, 2, cep(34, k.shade('umber', 0.1))),
    at(-1, 8, cep(42)),
  ),
  unit(
    shadow(0, 4, 72),
    k.stump(46, 54),
    // The first buds push through its moss.
    at(
      -2,
      -54,
      k.body(
        k.blob([
          [-40, 2],
          [-26, -14],
          [4, -18],
          [34, -10],
          [42, 4],
          [30, 26],
          [20, 12],
          [2, 30],
          [-12, 12],
          [-28, 22],
        ]),
        'pine',
        { depth: 5 },
      ),
    ),
    [
      [-18, -60, 24],
      [4, -64, 30],
      [24, -58, 20],
    ].map(([x, y, size]) => at(x!, y!, cep(size!))),
    at(-48, 8, k.leaves(3, 26, 110, 'leaf')),
  ),
  unit(
    shadow(0, 4, 86),
    at(0, -52, [at(-22, 0, cep(62)), at(26, 2, cep(54, 'clay'))]),
    k.stump(52, 58),
    at(-2, -56, moss(94)),
    at(2, -48, cep(70, k.shade('umber', 0.08))),
    at(-52, 10, cep(54, 'clay')),
    at(52, 12, cep(60)),
    at(14, 26, cep(38, k.shade('umber', 0.1))),
  ),
  unit(shadow(0, 2, 44, 20), at(-30, 4, k.grass(18)), cep(100)),
  unit(
    shadow(0, 4, 76),
    k.body(
      k.poly(
        [
          [-62, 6],
          [-46, -16],
          [-44, -58],
          [-30, -40],
          [-14, -66],
          [0, -36],
          [18, -48],
          [34, -28],
          [44, -34],
          [46, -12],
          [64, 8],
          [24, 26],
          [-24, 26],
        ],
        [10, 10, 3, 3, 3, 3, 3, 3, 3, 10, 10, 14, 14],
      ),
      'bark',
      {
        on: [
          k.flat(k.ellipse(-2, 0, 18, 20), 'ink'),
          [-34, 30].map((x) => k.stroke(k.line([x, -34], [x * 0.9, 12]), 'bark', 3, 'dark')),
        ],
      },
    ),
    [
      [-44, -14, 24],
      [-40, 2, 18],
      [40, -4, 22],
    ].map(([x, y, r]) =>
      k.body(
        k.path(
          `M${x! - r!} ${y!}C${x! - r! * 0.6} ${y! - r! * 0.9} ${x! + r! * 0.6} ${y! - r! * 0.9} ${x! + r!} ${y!}C${x! + r! * 0.4} ${y! + r! * 0.3} ${x! - r! * 0.4} ${y! + r! * 0.3} ${x! - r!} ${y!}Z`,
        ),
        'clay',
        { line: 2.6 },
      ),
    ),
    at(34, 22, k.grass(18, 'moss')),
  ),
];

/**
 * Points for the bent end of a cane, to be spread after those of its shaft. The bend begins
 * exactly at (x, y) and curls towards `side`, 1 for right and -1 for left, around a centre r away.
 */
const hook = (x: number, y: number, r: number, side: number): k.Point[] =>
  Array.from({ length: 9 }, (_, index): k.Point => {
    // Nine points in eight equal steps up to 1.1π, a little more than half a turn, so the end dips
    // below the level where the bend began.
    const angle = (index / 8) * Math.PI * 1.1;
    // At angle 0 the cosine term cancels r, which makes the first point (x, y) itself and lets the
    // bend join the shaft. hook(0, -50, 13, 1) starts at (0, -50) and ends near (25.4, -46).
    return [x + side * (r - Math.cos(angle) * r), y - Math.sin(angle) * r];
  });
/**
 * Same proportions as `bed`, in rose; a change to one needs the other to follow if they are to
 * match.
 */
const sugarBed = (width: number) => [shadow(0, 4, width * 0.62), k.mound(width, width * 0.3, 'rose')];
const fluff = (rx: number, ry: number, paint: k.Paint) => k.foliage(rx, ry, paint, { lumps: 9 });

/**
 * The fluff is drawn after the canes to cover their ends, and the sweets after the fluff so they
 * sit on it. Moving a cane's last point therefore means moving the fluff above it. The withered
 * unit reuses `bareTree` with five tips and mixes its colours with stone, so the faded tree keeps
 * the hues of the living one.
 */
const candies = [
  // A sweet that has begun to sprout.
  unit(
    sugarBed(78),
    at(0, -30, [
      at(0, -20, [
        k.leaf(26, 15, 'mint'),
        at(0, 0, k.leaf(24, 14, 'mint'), { rotate: 58 }),
        at(0, 0, k.leaf(24, 14, 'mint'), { rotate: -58 }),
      ]),
      k.body(k.drop(0, 4, 26, 1.5), 'pink', {
        gloss: true,
        on: [-16, 6, 28].map((y) =>
          k.stroke(
            k.curve([
              [-34, y + 8],
              [0, y - 2],
              [34, y - 16],
            ]),
            'milk',
            7,
            'base',
          ),
        ),
      }),
    ]),
  ),
  unit(
    sugarBed(80),
    k.candyCane([[0, -16], [0, -34], [0, -48], ...hook(0, -50, 13, 1)], 10),
    at(-2, -24, k.body(k.petal(32, 24, 0.2), 'mint'), { rotate: -66 }),
    at(2, -22, k.body(k.petal(28, 22, 0.2), 'mint'), { rotate: 70 }),
  ),
  unit(
    sugarBed(92),
    k.candyCane(
      [
        [0, -14],
        [0, -50],
        [0, -84],
      ],
      14,
    ),
    k.candyCane([[0, -44], [20, -56], [26, -64], ...hook(26, -66, 8, 1)], 8),
    at(0, -98, fluff(40, 33, 'rose')),
    at(-16, -36, k.body(k.petal(28, 20, 0.2), 'mint'), { rotate: -60 }),
  ),
  unit(
    shadow(0, 4, 88),
    k.mound(120, 26, 'rose'),
    k.candyCane(
      [
        [0, -10],
        [0, -60],
        [0, -104],
      ],
      24,
    ),
    k.candyCane(
      [
        [0, -64],
        [-30, -84],
        [-46, -104],
      ],
      13,
    ),
    k.candyCane(
      [
        [0, -60],
        [32, -80],
        [48, -100],
      ],
      13,
    ),
    at(48, -112, fluff(40, 34, 'mint')),
    at(-48, -114, fluff(42, 36, 'lilac')),
    at(0, -148, fluff(56, 46, 'rose')),
    at(-24, -164, at(0, 0, k.candy(13, 'red'), { rotate: -20 })),
    at(24, -146, at(0, 0, k.candy(13, 'teal'), { rotate: 24 })),
    at(-54, -112, at(0, 0, k.candy(12, 'flame'), { rotate: 16 })),
    at(54, -110, at(0, 0, k.candy(12, 'pink'), { rotate: -16 })),
    at(-6, -128, at(0, 0, k.candy(12, 'violet'), { rotate: 6 })),
    at(-40, 10, at(0, 0, k.lollipop(56, 'red'), { rotate: -10 })),
    at(40, 12, at(0, 0, k.lollipop(48, 'teal'), { rotate: 10 })),
  ),
  unit(
    shadow(0, 2, 34, 16),
    at(-6, 0, [k.lollipop(116, 'red'), at(0, -42, k.bow(40, 'teal'))], { rotate: 8 }),
  ),
  unit(
    shadow(0, 4, 68),
    k.mound(100, 22, k.mix('lilac', 'stone', 0.7)),
    bareTree(
      138,
      k.mix('cloth', 'lilac', 0.3),
      [26, 22, 30, 22, 26].map((size, index) =>
        fluff(size, size * 0.74, k.mix(index % 2 ? 'mint' : 'rose', 'stone', 0.55)),
      ),
    ),
    at(54, -92, at(0, 0, k.candy(9, k.mix('red', 'stone', 0.6)), { rotate: 60 })),
    at(32, 8, at(0, 0, k.candy(10, k.mix('teal', 'stone', 0.6)), { rotate: 30 })),
    at(-36, 10, at(0, 0, k.lollipop(40, k.mix('pink', 'stone', 0.6)), { rotate: 74 })),
  ),
];

/**
 * The only export. The names here are plain strings, tied to the arrays just by standing beside
 * them, and a unit's stage is given only by its position in its array, so reordering units changes
 * what they stand for.
 */
export const sets = [
  k.family('wheat', wheat),
  k.family('candies', candies),
  k.family('apple', apple),
  k.family('strawberry', strawberry),
  k.family('mushrooms', mushrooms),
  k.family('corn', corn),
];
