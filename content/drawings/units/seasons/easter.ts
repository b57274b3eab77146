/*
 * Draws ten Easter pictures and exports them as one family. Each picture is built once, when the
 * module loads, by nesting kit shapes under `at`; y grows downward and the ground lies near y 0,
 * so anything standing has negative y. Parts are listed from back to front, so moving a line
 * changes what covers what. Small functions such as `egg`, `zigzag` and `seat` supply the repeated
 * shapes, and they have to stay above the units that call them, because those calls run during
 * loading. `sets` is the only export.
 */
import * as k from '../../kit.ts';

/**
 * The `k.` prefix on other helpers keeps the kit's `egg`, `basket` and `wreath` apart from the
 * constants of the same names declared below.
 */
const { at, shadow, unit } = k;

/**
 * Each pair is spread into `k.egg` after the radius, so the order inside a pair matters. `seat`
 * also takes the first paint of a pair for its shell and wraps with a literal 6, so a change in
 * the number of pairs has to be made there too.
 */
const eggPaints: [k.Paint, k.Paint][] = [
  ['mint', 'pink'],
  ['lemon', 'coral'],
  ['rose', 'milk'],
  ['sky', 'lemon'],
  ['lilac', 'milk'],
  ['coral', 'lemon'],
];
/**
 * The remainder lets callers count past the end of the list: index 6 gives mint and pink again.
 * The index has to be a whole number from 0 up, since a negative remainder finds no pair and the
 * spread would throw.
 */
const egg = (r: number, index = 0) => k.egg(r, ...eggPaints[index % eggPaints.length]!);

/**
 * One grass tuft stands behind the egg and three smaller ones in front, which hides the line where
 * the shell meets the ground.
 */
const paintedEgg = unit(
  shadow(0, 2, 44, 19),
  at(-10, -4, k.grass(26)),
  at(0, -30, egg(30), { rotate: 7 }),
  at(-22, 3, k.grass(20)),
  at(23, 3, k.grass(20)),
  at(2, 7, k.grass(13)),
);

/**
 * The egg comes after the foot but before the bowl, so the bowl's front covers its lower end. The
 * dots rise slightly towards the sides to follow the rim: the middle one sits at y -36, the outer
 * two at -36 - 18 * 0.2 = -39.6.
 */
const eggCup = unit(
  shadow(0, 2, 40, 17),
  k.body(
    k.blob(
      [
        [-25, 0],
        [-9, -13],
        [0, -15],
        [9, -13],
        [25, 0],
        [0, 8],
      ],
      0.8,
    ),
    'pink',
  ),
  at(0, -68, egg(31, 1)),
  k.body(k.path('M-31 -56C-29 -26 -14 -13 0 -13C14 -13 29 -26 31 -56C14 -46 -14 -46 -31 -56Z'), 'pink', {
    gloss: true,
    on: [-18, 0, 18].map((x) => k.flat(k.circle(x, -36 + Math.abs(x) * -0.2, 4.6), 'milk')),
  }),
);

/**
 * Everything is placed around the centre of the head. The two feathers come before the circle, so
 * their roots vanish behind it. Positions and sizes scale with `r`, but the outline of 2.4 does
 * not; with r 32 the beak is about 16.6 wide and runs from y 1.3 to 14.7.
 */
const chickHead = (r: number, mood: k.Mood = 'happy') =>
  k.art(
    [-24, 6].map((turn) =>
      at(0, -r * 0.86, k.body(k.petal(r * 0.56, r * 0.26, 0.3), 'lemon', { line: 2.4 }), { rotate: turn }),
    ),
    k.body(k.circle(0, 0, r), 'lemon'),
    k.face(r, mood, { cheeks: 'coral' }),
    k.body(
      k.poly(
        [
          [-r * 0.26, r * 0.16],
          [0, r * 0.04],
          [r * 0.26, r * 0.16],
          [0, r * 0.46],
        ],
        r * 0.07,
      ),
      'flame',
      { line: 2.4 },
    ),
  );
/**
 * Returns count * 2 + 1 points from -r to r, with each odd point moved by `deep`. Both ends have
 * even indexes, so they stay on `y` and join neatly to whatever closes the outline. For (43, -36,
 * 5, 13) that is 11 points, 8.6 apart, switching between -36 and -49. A negative `deep` turns the
 * teeth downward, and `count` must be at least 1 or the division yields NaN.
 */
const zigzag = (r: number, y: number, count: number, deep: number): k.Point[] =>
  Array.from({ length: count * 2 + 1 }, (_, index) => [
    -r + (index * r) / count,
    y + (index % 2 ? -deep : 0),
  ]);
/**
 * The wings precede the body, which covers their roots, and the lower shell comes last so that the
 * chick sits inside it. Both shell outlines have a second list with one entry per point: 9 for the
 * cap, and 11 zigzag points plus 4 corners, 15 in all, for the lower half. Changing the tooth
 * count means changing that list as well.
 */
const chick = unit(
  shadow(0, 2, 52, 22),
  [-1, 1].map((side) =>
    at(side * 34, -48, k.body(k.petal(36, 22, 0.3), 'honey', { line: 3 }), { rotate: side * 62 }),
  ),
  k.body(k.ellipse(0, -46, 37, 34), 'lemon'),
  at(0, -78, chickHead(32, 'laughing')),
  at(
    2,
    -104,
    k.body(
      k.poly(
        [
          [-24, 2],
          [-22, -14],
          [0, -28],
          [22, -14],
          [24, 2],
          [14, -5],
          [5, 4],
          [-5, -5],
          [-14, 4],
        ],
        [3, 12, 16, 12, 3, 1, 1, 1, 1],
      ),
      'mint',
      { on: k.flat(k.circle(-8, -13, 4), 'pink') },
    ),
    { rotate: 10 },
  ),
  k.body(
    k.poly(
      [...zigzag(43, -36, 5, 13), [40, -14], [22, 4], [-22, 4], [-40, -14]],
      [2, 1, 1, 1, 1, 1, 1, 1, 1, 1, 2, 18, 18, 18, 18],
    ),
    'mint',
    { on: [-24, 0, 24].map((x) => k.flat(k.circle(x, -16 + Math.abs(x) * -0.12, 6), 'pink')) },
  ),
);

/**
 * The contents are layered as back eggs, a row of grass from x -42 to 42, then front eggs. The
 * back row adds 3 to its index and so uses pairs 3 to 5, while the front row uses 0 to 2; no two
 * of the six eggs look alike.
 */
const basket = unit(
  shadow(0, 3, 62, 26),
  k.basket(102, 'clay', [
    [
      [-24, -26, -14],
      [8, -34, 8],
      [34, -20, 16],
    ].map(([x, y, turn], index) => at(x!, y!, egg(21, index + 3), { rotate: turn! })),
    k.times(7, (index) => at((index - 3) * 14, 2, k.grass(20, 'lime'))),
    [
      [-34, -6, -20],
      [-8, -10, 4],
      [20, -8, 12],
    ].map(([x, y, turn], index) => at(x!, y!, egg(21, index), { rotate: turn! })),
  ]),
  at(0, -92, k.bow(46, 'pink')),
);

/**
 * The ring is centred on y -76 and has radius 48, so its lowest point is at -28, close to the bow
 * group at -24. Each egg turns 60 degrees further than the one before, a full circle shared by
 * six. The ribbon tails come before the bow, which hides their joined ends.
 */
const wreath = unit(
  shadow(0, 2, 56, 22),
  // It stands on a small easel.
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 12, -126],
        [side * 42, 2],
      ],
      'wood',
      7,
    ),
  ),
  k.tube(
    [
      [-34, -28],
      [34, -28],
    ],
    'wood',
    6,
  ),
  at(0, -76, [
    k
      .around(14, 0, 0, 45)
      .map(([x, y], index) => at(x, y, k.foliage(15, 14, index % 2 ? 'leaf' : 'lime', { lumps: 6 }))),
    k.wreath(48, 'leaf'),
    k.around(6, 0, 0, 47).map(([x, y], index) => at(x, y, egg(15, index), { rotate: index * 60 })),
    k
      .around(6, 0, 0, 48, 48, 30)
      .map(([x, y], index) => at(x, y, k.blossom(11, index % 2 ? 'milk' : 'lemon'))),
  ]),
  at(0, -24, [
    [-1, 1].map((side) =>
      k.body(
        k.poly(
          [
            [0, 0],
            [side * 20, 24],
            [side * 8, 26],
          ],
          2,
        ),
        'pink',
        { line: 2.8 },
      ),
    ),
    k.bow(60, 'pink'),
  ]),
);

/**
 * The tail and the far ear come before the joined body ellipses, and the near ear after them,
 * which gives the depth of a side view facing left. Gloss is switched off for the body, and three
 * highlights are placed by hand on the chest, haunch and head instead. The outer `at` moves the
 * whole rabbit, so its parts keep their positions relative to each other on the gold base.
 */
const chocolateRabbit = unit(
  shadow(0, 3, 62, 26),
  k.body(k.ellipse(0, 0, 60, 22), 'gold', { depth: 3 }),
  at(4, -6, [
    k.body(k.circle(46, -26, 14), 'timber'),
    at(-14, -118, k.body(k.petal(58, 25, 0.35), 'timber'), { rotate: 24 }),
    k.bodies(
      [
        k.ellipse(12, -42, 42, 42),
        k.ellipse(-16, -62, 27, 36),
        k.ellipse(-22, -104, 30, 25),
        k.ellipse(-24, -8, 20, 10),
        k.ellipse(24, -8, 26, 11),
      ],
      'umber',
      { gloss: false },
    ),
    at(-26, -120, k.body(k.petal(62, 26, 0.35), 'umber', { on: k.flat(k.petal(48, 11, 0.4), 'timber') }), {
      rotate: 6,
    }),
    k.stroke(
      k.curve([
        [0, -14],
        [-4, -42],
        [20, -58],
        [44, -44],
      ]),
      'timber',
      4,
      'line',
      0.8,
    ),
    k.stroke(
      k.curve([
        [-30, -44],
        [-34, -30],
        [-26, -14],
      ]),
      'timber',
      4,
      'line',
      0.8,
    ),
    k.highlight(
      [
        [-8, -82],
        [-16, -88],
      ],
      5,
      0.5,
    ),
    k.highlight(
      [
        [4, -70],
        [20, -76],
      ],
      6,
      0.5,
    ),
    k.highlight(
      [
        [-34, -118],
        [-22, -122],
      ],
      5,
      0.5,
    ),
    k.body(k.circle(-32, -106, 5), 'milk', { line: 2.4 }),
    k.flat(k.circle(-33, -106, 2.4), 'ink', 'line'),
    k.flat(k.ellipse(-50, -101, 4, 3), 'rose'),
    k.tube(
      [
        [-42, -80],
        [-20, -74],
        [4, -82],
      ],
      'pink',
      9,
    ),
    at(-20, -68, k.body(k.circle(0, 0, 10), 'gold', { gloss: true, line: 2.8 })),
    at(6, -82, k.bow(36, 'pink'), { rotate: 14 }),
  ]),
);

/**
 * The point (x, y) is where the thread is tied, not where the egg sits. The egg's centre hangs 15
 * below the thread's end: from y -104 with length 14 it lands at -75. It is listed after the
 * thread and covers the knot.
 */
const hangingEgg = (x: number, y: number, length: number, index: number) =>
  at(x, y, [
    k.stroke(k.line([0, 0], [0, length]), 'pink', 2.8, 'dark'),
    at(0, length + 15, egg(12.5, index)),
  ]);
/**
 * The dark bark marks alternate sides through the parity of the index. Each hanging egg row holds
 * x, y and thread length; there are eight rows, so the last two repeat the first two paint pairs.
 */
const easterTree = unit(
  shadow(0, 2, 74, 34),
  k.body(k.ellipse(0, 2, 56, 24), 'grass', { depth: 3 }),
  at(0, 0, k.tree(176, 150, { crown: 'lime', bark: 'milk', fruit: k.blossom(8.5, 'milk'), fruits: 9 })),
  [-34, -12, 12].map((y, index) =>
    k.stroke(k.line([index % 2 ? 0 : -10, y - 28], [index % 2 ? 10 : -2, y - 30]), 'ink', 4),
  ),
  [
    [-54, -104, 14],
    [-24, -122, 20],
    [10, -138, 14],
    [38, -122, 18],
    [58, -98, 12],
    [-36, -78, 12],
    [0, -92, 16],
    [30, -80, 14],
  ].map(([x, y, length], index) => hangingEgg(x!, y!, length!, index)),
  at(-34, 10, egg(11, 2), { rotate: -24 }),
  at(32, 12, egg(11, 3), { rotate: 20 }),
  at(44, 8, k.daffodil(9)),
);

/**
 * A plain list of parts rather than a unit, handed to `k.cart` as its load. The back three eggs
 * come first. The front four use indexes 3 to 6, and 6 wraps round to the first pair.
 */
const eggHeap = [
  [
    [-30, -34, 10],
    [0, -40, -6],
    [30, -34, 14],
  ].map(([x, y, turn], index) => at(x!, y!, egg(18, index + 1), { rotate: turn! })),
  [
    [-42, -8, -14],
    [-14, -12, 8],
    [16, -10, -8],
    [43, -8, 16],
  ].map(([x, y, turn], index) => at(x!, y!, egg(18, index + 3), { rotate: turn! })),
];
/**
 * The scale is applied here, so `sets` must not wrap this unit again. The rabbit follows the cart
 * and its arm is the last part, reaching right from x 20 to 44 inside the group, which is -32 to
 * -8 outside it, towards the cart.
 */
const rabbitCart = k.scaled(
  0.88,
  unit(
    shadow(4, 4, 96, 34),
    at(30, 0, k.cart(116, 'mint', eggHeap, 'pink')),
    at(-52, 8, [
      k.critter(118, 'milk', { ears: 'long', belly: 'milk', mood: 'laughing', tail: false }),
      k.body(
        k.blob(
          [
            [-22, -44],
            [22, -44],
            [27, -10],
            [0, -2],
            [-27, -10],
          ],
          0.7,
        ),
        'coral',
        { on: [-10, 10].map((x) => k.flat(k.circle(x, -24, 4), 'lemon')) },
      ),
      at(0, -42, k.bow(34, 'lemon')),
      k.tube(
        [
          [20, -38],
          [34, -32],
          [44, -36],
        ],
        'milk',
        12,
      ),
    ]),
  ),
);

/**
 * The rabbit is placed over a whole egg, then a toothed shell is laid across its lower half, so it
 * seems to sit in a broken egg. The shell repeats the egg's first paint to match it. Odd indexes
 * give a honey rabbit, even ones a milk one.
 */
const seat = (index: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -112],
      ],
      'gold',
      5,
      2.4,
    ),
    at(0, -34, egg(20, index)),
    at(0, -52, k.critter(34, index % 2 ? 'honey' : 'milk', { ears: 'long', tail: false })),
    k.body(
      k.poly([...zigzag(20, -34, 3, 6), [18, -18], [9, -11], [-9, -11], [-18, -18]], 2),
      eggPaints[index % 6]![0],
      { line: 2.8 },
    ),
  );
/**
 * The two rear seats come before the centre pole and the three front ones after it; the third
 * number in each row picks paints, not position. The roof's hem adds a half ellipse to the zigzag,
 * so at x 0 the edge is 18 + 24 - 12 = 30 and at either end 6. `Math.max` keeps the square root
 * from a negative value. The roof has 17 hem points and 5 upper ones, matched by 22 entries in the
 * list after them.
 */
const carousel = unit(
  shadow(0, 6, 94, 48),
  k.cylinder(84, 9, 'coral'),
  at(0, -9, [
    k.cylinder(76, 10, 'lemon'),
    at(0, -10, [
      [
        [-34, -24, 3],
        [34, -24, 1],
      ].map(([x, y, index]) => at(x!, y!, seat(index!))),
      k.cylinder(16, 118, 'mint', { on: [-14, 4].map((x) => k.flat(k.rect(x, -120, 8, 140), 'milk')) }),
      [
        [-54, 10, 0],
        [0, 28, 2],
        [54, 10, 4],
      ].map(([x, y, index]) => at(x!, y!, seat(index!))),
      // The roof is the upper half of a painted egg.
      at(0, -112, [
        k.body(
          k.poly(
            [
              ...zigzag(80, 18, 8, -15).map(
                ([x, y]): k.Point => [x, y + Math.sqrt(Math.max(0, 1 - (x / 80) ** 2)) * 24 - 12],
              ),
              [77, -16],
              [46, -62],
              [0, -80],
              [-46, -62],
              [-77, -16],
            ],
            [3, ...Array.from({ length: 15 }, () => 2), 3, 40, 50, 50, 50, 40],
          ),
          'mint',
          {
            on: [
              k.stroke(
                k.curve([
                  [-90, -22],
                  [0, 2],
                  [90, -22],
                ]),
                'pink',
                13,
                'base',
              ),
              k.stroke(
                k.curve([
                  [-80, -48],
                  [0, -30],
                  [80, -48],
                ]),
                'lemon',
                9,
                'base',
              ),
              [-46, -16, 16, 46].map((x) => k.flat(k.circle(x, -27 - Math.abs(x) * 0.2, 6), 'milk')),
            ],
          },
        ),
        k.highlight(
          [
            [-50, -42],
            [-30, -62],
          ],
          8,
          0.6,
        ),
        at(0, -94, chickHead(19)),
      ]),
    ]),
  ]),
);

/**
 * Ears and chimney precede the egg-shaped wall, which hides their lower ends. The wall reaches x
 * 78 at its widest, while the painted bands run to 90, so no band stops short of the edge. The
 * zigzag becomes a closed band through its two extra corners at y -36.
 */
const house = unit(
  k.glow(0, -110, 122, 'lemon', 0.5),
  shadow(0, 4, 98, 50),
  k.body(k.ellipse(0, 8, 92, 46), 'earth', { depth: 3 }),
  k.body(k.ellipse(0, 0, 92, 46), 'grass', { depth: 3 }),
  // Rabbit's ears stand on the roof.
  [-1, 1].map((side) =>
    at(side * 22, -176, k.body(k.petal(74, 33, 0.3), 'milk', { on: k.flat(k.petal(58, 15, 0.3), 'rose') }), {
      rotate: side * 13,
    }),
  ),
  at(46, -150, k.chimney(40, 'coral')),
  at(0, -86, [
    k.body(k.path('M0 -112C52 -112 78 -22 78 22C78 92 -78 92 -78 22C-78 -22 -52 -112 0 -112Z'), 'rose', {
      on: [
        k.flat(k.poly([...zigzag(90, -56, 7, 14), [90, -36], [-90, -36]]), 'lemon'),
        k.stroke(
          k.curve([
            [-90, -28],
            [0, -18],
            [90, -28],
          ]),
          'milk',
          6,
          'base',
        ),
        k.flat(k.path('M-90 26C-40 40 40 40 90 26L90 100L-90 100Z'), 'mint'),
        k.stroke(
          k.curve([
            [-90, 26],
            [0, 38],
            [90, 26],
          ]),
          'milk',
          7,
          'base',
        ),
        [-64, -38, 42, 66].map((x) => k.flat(k.circle(x, 56 - Math.abs(x) * 0.14, 6), 'pink')),
      ],
    }),
    at(0, 74, [k.door(38, 54, 'pink', 'milk'), k.flat(k.heart(0, -36, 6), 'milk')]),
    [-1, 1].map((side) => at(side * 44, 22, k.window(23, 29, { flowers: 'coral', frame: 'milk' }))),
    at(0, -56, k.window(22, 26, { frame: 'milk' })),
  ]),
  at(
    0,
    0,
    k.body(
      k.blob(
        [
          [-16, -8],
          [16, -8],
          [26, 40],
          [-20, 42],
        ],
        0.7,
      ),
      'sand',
      { line: 2.8, depth: 2 },
    ),
  ),
  at(-46, 14, k.critter(50, 'milk', { ears: 'long' })),
  at(44, 22, egg(14, 1), { rotate: 12 }),
  at(64, 10, egg(14, 4), { rotate: -12 }),
  at(-72, 2, k.daffodil(10)),
  at(26, 32, k.blossom(8, 'pink')),
  at(0, -110, k.glints(96, 92, 6)),
);

/**
 * The last two units are shrunk only here: the carousel's shadow goes from 94 to about 83 and the
 * house's from 98 to about 80, near the 84 of the cart that was already scaled.
 */
export const sets = [
  k.family('season3', [
    paintedEgg,
    eggCup,
    chick,
    basket,
    wreath,
    chocolateRabbit,
    easterTree,
    rabbitCart,
    k.scaled(0.88, carousel),
    k.scaled(0.82, house),
  ]),
];
