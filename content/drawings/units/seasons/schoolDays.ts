/*
 * Draws ten school scenes while the module loads and exports them as the single family 'season8'.
 * Flat objects such as the satchel use plain page coordinates, while furniture, books, bus and
 * building sit on a slanted ground plane through iso and boxes. Helpers for pencils, rulers, books
 * and bus windows keep repeated objects alike, with their foot or centre at a known point so that
 * callers can tilt or stack them. Parts run from back to front, and that order alone decides what
 * covers what.
 */
import * as k from '../../kit.ts';

/**
 * A call to iso turns plan coordinates u and v plus a height into a page point, which is why its
 * result can be spread into at or used directly as a point of a tube or polygon. The values u and
 * v share the small scale of a box's w and d, while the height uses the larger units of h and z.
 */
const { at, iso, shadow, unit } = k;

/** Pencil that points upwards, its end at (0, 0). */
const pencil = (length: number, paint: k.Paint = 'gold', w = length * 0.2) =>
  k.art(
    k.body(
      k.poly(
        [
          [-w / 2, -length * 0.74],
          [w / 2, -length * 0.74],
          [0, -length],
        ],
        [2, 2, 3],
      ),
      'sand',
      { line: 3 },
    ),
    k.body(
      k.poly(
        [
          [-w * 0.17, -length * 0.915],
          [w * 0.17, -length * 0.915],
          [0, -length],
        ],
        [1, 1, 2],
      ),
      'ink',
      { line: 2 },
    ),
    k.body(
      k.poly(
        [
          [-w / 2, -length * 0.12],
          [-w / 2, -length * 0.76],
          [-w * 0.17, -length * 0.71],
          [w * 0.17, -length * 0.76],
          [w / 2, -length * 0.71],
          [w / 2, -length * 0.12],
        ],
        1.5,
      ),
      paint,
      {
        on: [
          k.flat(k.rect(-w * 0.5, -length, w * 0.3, length), paint, 'light'),
          k.flat(k.rect(w * 0.18, -length, w * 0.4, length), paint, 'dark'),
        ],
      },
    ),
    k.body(k.rect(-w * 0.54, -length * 0.17, w * 1.08, length * 0.09, 2), 'silver', { line: 2.8 }),
    k.body(k.rect(-w * 0.5, -length * 0.09, w, length * 0.12, w * 0.24), 'rose', { line: 3 }),
  );

/**
 * The pencil turns about its rubber end at (-20, -2), so a length of 92 at 30 degrees puts the tip
 * near (26, -82). The width of 20 replaces the default of a fifth of the length, which would be
 * 18.4.
 */
const onePencil = unit(
  shadow(0, 2, 40, 16),
  at(-20, -2, pencil(92, 'gold', 20), { rotate: 30 }),
  k.stroke(
    k.curve([
      [-36, 8],
      [-22, 3],
      [-8, 10],
      [8, 4],
      [24, 9],
    ]),
    'ink',
    4,
    'base',
  ),
);

/**
 * One mark is set for each full 9 units: a length of 82 gives nine, from y = -5 to -77, so the
 * last stays at least 4 inside the end. Even marks run 8 units in from the edge and odd ones 5. A
 * length below 9 gives no marks.
 */
const ruler = (length: number) =>
  k.body(k.rect(-8, -length, 16, length, 3), 'wood', {
    line: 3,
    on: k.times(Math.floor(length / 9), (index) =>
      k.stroke(k.line([8, -index * 9 - 5], [index % 2 ? 3 : 0, -index * 9 - 5]), 'wood', 2),
    ),
  });
/**
 * Pencils and ruler turn about points at y = -30, which is 24 below the cup's rim at -54. The cup
 * must follow them, since it hides their lower ends. The milk band is 100 wide, more than the cup,
 * so it reaches both sides.
 */
const pencilCup = unit(
  shadow(0, 2, 46, 19),
  at(0, -30, [
    at(-20, 0, pencil(84, 'red', 17), { rotate: -17 }),
    at(20, 0, ruler(82), { rotate: 18 }),
    at(9, 0, pencil(88, 'leaf', 17), { rotate: 6 }),
    at(-6, 0, pencil(98, 'gold', 18), { rotate: -5 }),
  ]),
  k.cylinder(30, 54, 'blue', { top: 33, lid: false, on: [k.flat(k.rect(-50, -26, 100, 12), 'milk')] }),
  at(0, -14, k.goldStar(13)),
);

/**
 * Back cover, pages and front cover are shifted rectangles, so their edges peep out at the right
 * and bottom. The front cover ends at y = 48 and the pages at 52; of the page lines at 46, 48.6
 * and 51.2, the last two show in that strip. The pencil belongs to the tilted group, so its own
 * -16 adds to the book's -9 for a total of -25 degrees.
 */
const exerciseBook = unit(
  shadow(2, 3, 62, 26),
  at(
    0,
    -50,
    [
      k.body(k.rect(-36, -42, 80, 98, 5), k.shade('blue', -0.3)),
      k.body(k.rect(-38, -46, 78, 98, 4), 'cream', {
        line: 2.6,
        on: k.times(3, (index) =>
          k.stroke(k.line([-40, 46 + index * 2.6], [42, 46 + index * 2.6]), 'cream', 1.4, 'dark'),
        ),
      }),
      k.body(k.rect(-42, -50, 80, 98, 6), 'blue', {
        on: [k.flat(k.rect(-44, -52, 15, 104), 'red'), k.stroke(k.line([-29, -52], [-29, 52]), 'blue', 2.6)],
      }),
      k.body(k.rect(-20, -34, 48, 34, 5), 'milk', {
        line: 2.6,
        on: [0, 1].map((index) =>
          k.stroke(k.line([-13, -14 + index * 8], [21 - index * 12, -14 + index * 8]), 'slate', 2.6, 'base'),
        ),
      }),
      at(4, -25, k.letters('ABC', 9, 'red', { line: 1.6 })),
      at(4, 24, k.goldStar(12)),
      at(46, 30, pencil(86, 'gold', 16), { rotate: -16 }),
    ],
    { rotate: -9 },
  ),
);

/**
 * Here z is the height of the book's underside, so a stack passes the sum of the heights below. A
 * turn of 1 or -1 only shifts the book by 0.04 and 0.03 in opposite directions on the plan, and 0
 * leaves it centred. The page block is inset by 4 at top and bottom, so h must exceed 8: a book of
 * 18 shows 10 units of paper, one of 9 just 1.
 */
const lying = (z: number, w: number, d: number, h: number, paint: k.Paint, turn = 0) =>
  k.box({ u: turn * 0.04, v: -turn * 0.03, w, d, h, z }, paint, {
    line: 3,
    left: [
      k.flat(k.rect(-w * 30, -h, 5, h), 'gold', 'light'),
      k.flat(k.rect(w * 26, -h, 5, h), 'gold', 'light'),
    ],
    right: [
      k.flat(k.rect(-d * 50, -h + 4, d * 100, h - 8), 'cream', 'light'),
      k.times(2, (index) =>
        k.stroke(k.line([-d * 50, -h + 8 + index * 4], [d * 50, -h + 8 + index * 4]), 'cream', 1.4, 'dark'),
      ),
    ],
  });
/**
 * Each z is the running total of thicknesses: 0, 18, 18 + 15 = 33 and 33 + 20 = 53. The top is at
 * 68, and the fruit of size 22 is placed at 68 + 22 = 90. Changing one book's thickness means
 * changing every height after it. Alternating turns make the pile uneven.
 */
const bookStack = unit(
  shadow(0, 2, 74, 40),
  lying(0, 0.66, 0.5, 18, 'blue', 1),
  lying(18, 0.6, 0.48, 15, 'red', -1),
  lying(33, 0.62, 0.44, 20, 'leaf', 1),
  lying(53, 0.52, 0.42, 15, 'violet', -1),
  at(...iso(-0.02, 0, 90), k.fruit(22, 'red')),
);

/**
 * The arm is one curve stroked twice, 12 and then 7 wide, leaving a 2.5 edge on both sides; its
 * two point lists must match. Its points lie 58 to 60 from the globe's centre, clear of the radius
 * of 47. Its lower end is at -80 + 58 = -22, just inside the post whose top is at -25. The two
 * gold knobs sit at opposite edges of the ball and suggest a tilted axis.
 */
const globe = unit(
  shadow(0, 2, 54, 23),
  k.cylinder(34, 9, 'wood', { top: 28 }),
  at(0, -9, k.cylinder(9, 16, 'gold', { line: 3 })),
  at(0, -80, [
    k.stroke(
      k.curve([
        [-34, -48],
        [-58, -16],
        [-56, 20],
        [-30, 50],
        [4, 58],
      ]),
      'gold',
      12,
    ),
    k.stroke(
      k.curve([
        [-34, -48],
        [-58, -16],
        [-56, 20],
        [-30, 50],
        [4, 58],
      ]),
      'gold',
      7,
      'base',
    ),
    k.body(k.circle(0, 0, 47), 'water', {
      gloss: true,
      on: [
        k.body(
          k.blob([
            [-40, -24],
            [-20, -42],
            [2, -34],
            [-2, -16],
            [-16, -8],
            [-14, 10],
            [-30, 4],
          ]),
          'leaf',
          { line: 2.6 },
        ),
        k.body(
          k.blob([
            [6, -4],
            [26, -14],
            [40, 0],
            [32, 18],
            [20, 36],
            [10, 16],
          ]),
          'lime',
          { line: 2.6 },
        ),
        k.body(
          k.blob([
            [-28, 26],
            [-12, 20],
            [-6, 36],
            [-20, 44],
          ]),
          'leaf',
          { line: 2.6 },
        ),
        k.stroke(
          k.curve([
            [-46, 6],
            [0, 20],
            [46, 6],
          ]),
          'ice',
          2,
          'light',
          0.6,
        ),
      ],
    }),
    [
      [-30, -42],
      [26, 46],
    ].map(([x, y]) => k.body(k.circle(x!, y!, 6), 'gold', { line: 2.6 })),
  ]),
);

/**
 * Strap and clasp are both centred on x, 14 and 18 wide. The heights are fixed to the satchel's
 * front, and the result is a plain array that the caller nests in its list.
 */
const buckle = (x: number) => [
  k.body(k.rect(x - 7, -54, 14, 44, 4), 'timber', { line: 2.8 }),
  k.body(k.rect(x - 9, -28, 18, 14, 3), 'gold', { line: 2.8 }),
];
/**
 * The ruler and pencils start about 20 below the bag's top edge at -108, and the body drawn later
 * hides those ends. The flap has to follow the front pocket, and the buckles have to follow the
 * flap, because the straps run from -54 down across its lower edge. Both outlines list one corner
 * radius for each point, so a new point needs a radius at the same place.
 */
const satchel = unit(
  shadow(0, 3, 66, 28),
  at(-30, -92, ruler(46), { rotate: -8 }),
  at(26, -88, pencil(60, 'gold', 14), { rotate: 12 }),
  at(4, -88, pencil(54, 'leaf', 14)),
  k.tube(
    [
      [-18, -104],
      [-16, -124],
      [16, -124],
      [18, -104],
    ],
    'timber',
    8,
  ),
  [-1, 1].map((side) => k.body(k.rect(side * 52 - 15, -56, 30, 52, 10), k.shade('red', -0.14))),
  k.body(
    k.poly(
      [
        [-50, -108],
        [50, -108],
        [56, -6],
        [46, 4],
        [-46, 4],
        [-56, -6],
      ],
      [16, 16, 10, 8, 8, 10],
    ),
    'red',
  ),
  k.body(k.rect(-42, -44, 84, 42, 10), k.shade('red', 0.08)),
  k.body(
    k.poly(
      [
        [-52, -110],
        [52, -110],
        [54, -54],
        [0, -42],
        [-54, -54],
      ],
      [18, 18, 12, 22, 12],
    ),
    'coral',
  ),
  buckle(-26),
  buckle(26),
  at(0, -76, k.goldStar(17)),
);

/**
 * Parts go from the back of the plan to the front, so the desk hides the lower part of the pupil
 * on the bench. Heights chain together: the seat spans 32 to 41 and carries its load at 40, the
 * desk legs rise to 52, four units into a top that spans 48 to 66, and book and inkwell stand at
 * 66. The open book is two pages sharing an edge at u = 0.02 raised by 3, which forms the fold;
 * its text lines float 1 above the paper.
 */
const desk = unit(
  shadow(0, 2, 88, 48),
  // Bench behind, desk in front, both on one iron frame.
  [
    [-0.34, -0.38],
    [0.34, -0.38],
  ].map(([u, v]) => k.tube([iso(u!, v!), iso(u!, v!, 34)], 'iron', 6)),
  k.box({ u: 0, v: -0.38, w: 0.8, d: 0.24, h: 9, z: 32 }, 'wood', { left: '' }),
  at(...iso(-0.14, -0.38, 40), k.critter(64, 'honey', { tail: false })),
  at(...iso(0.22, -0.36, 40), [
    k.body(k.rect(-15, -32, 30, 34, 8), 'red'),
    k.body(k.rect(-11, -14, 22, 13, 4), 'coral', { line: 2.6 }),
  ]),
  [-0.36, 0.36].map((u) => [
    k.tube([iso(u, 0.3), iso(u, 0.3, 52)], 'iron', 7),
    k.tube([iso(u, -0.4, 2), iso(u, 0.34, 2)], 'iron', 6),
  ]),
  k.box({ u: 0, v: 0.14, w: 0.86, d: 0.46, h: 18, z: 48 }, 'wood', {
    left: [k.planks('wood', 90, 20, 10), k.body(k.circle(0, -9, 4), 'gold', { line: 2.2 })],
  }),
  at(...iso(-0.14, 0.12, 66), [
    k.body(
      k.poly([iso(-0.17, 0.13), iso(0.02, 0.13, 3), iso(0.02, -0.13, 3), iso(-0.17, -0.13)], 3),
      'milk',
      { line: 2.8 },
    ),
    k.body(k.poly([iso(0.02, 0.13, 3), iso(0.21, 0.13), iso(0.21, -0.13), iso(0.02, -0.13, 3)], 3), 'milk', {
      line: 2.8,
    }),
    [-0.12, 0.08].map((u) =>
      [-0.07, -0.01, 0.05].map((v) =>
        k.stroke(k.line(iso(u, v, 1), iso(u + 0.09, v, 1)), 'slate', 2.2, 'base'),
      ),
    ),
  ]),
  at(...iso(0.3, 0.04, 66), [
    k.cylinder(9, 10, 'blue', { line: 2.6 }),
    at(2, -8, k.feather(36, 'milk'), { rotate: 18 }),
  ]),
  at(...iso(0.24, 0.26, 72), k.fruit(9)),
);

/**
 * The points form an open curve, so a closed shape has to be made by other strokes meeting it.
 */
const chalk = (points: k.Point[], paint: k.Paint = 'milk', width = 4) =>
  k.stroke(k.curve(points), paint, width, 'light');
/**
 * The wooden frame is 10 wider than the board on each side. The ledge follows both and covers the
 * frame's lower edge at -44, and its top at -50 carries the chalks, whose undersides at -49
 * overlap it by 1. The chalk house is two open strokes: the roof spans 10 to 34 and so overhangs
 * walls at 12 and 32. The second book starts at 9, the thickness of the first.
 */
const blackboard = unit(
  shadow(0, 3, 78, 32),
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * 32, -150],
        [side * 56, 4],
      ],
      'wood',
      9,
    ),
  ),
  k.tube(
    [
      [0, -150],
      [12, -20],
    ],
    'timber',
    7,
  ),
  k.body(k.rect(-74, -148, 148, 104, 7), 'wood'),
  k.body(k.rect(-64, -138, 128, 84, 4), 'pine', { depth: 4 }),
  at(-34, -116, k.letters('ABC', 19, 'milk', { line: 0 })),
  chalk(
    [
      [10, -120],
      [22, -132],
      [34, -120],
    ],
    'coral',
  ),
  chalk(
    [
      [12, -120],
      [12, -104],
      [32, -104],
      [32, -120],
    ],
    'coral',
  ),
  at(50, -122, k.flat(k.circle(0, 0, 6), 'lemon', 'light')),
  at(-34, -78, k.letters('2+2=4', 14, 'lemon', { line: 0 })),
  chalk(
    [
      [12, -72],
      [22, -84],
      [32, -72],
      [42, -84],
      [52, -72],
    ],
    'sky',
  ),
  k.body(k.rect(-78, -50, 156, 11, 4), 'wood'),
  [-46, -30].map((x, index) => k.body(k.rect(x, -55, 13, 6, 2), index ? 'rose' : 'milk', { line: 2 })),
  k.body(k.rect(24, -60, 28, 12, 3), 'blue', { line: 2.8 }),
  at(-66, 6, [lying(0, 0.26, 0.2, 9, 'red'), lying(9, 0.24, 0.18, 9, 'blue')]),
  at(62, 6, k.critter(48, 'milk', { ears: 'long' })),
);

/**
 * The pane is centred on x. The head is painted after the shine, so the reflection does not cross
 * the face. Without a head the last entry is undefined, which the on list has to accept.
 */
const busPane = (x: number, head?: k.Art) =>
  at(x, -31, [
    k.body(k.rect(-8, -22, 16, 20, 3), 'sky', {
      line: 2.8,
      on: [
        k.flat(
          k.poly([
            [-8, -22],
            [1, -22],
            [-5, 0],
            [-8, 0],
          ]),
          'milk',
          'shine',
          0.7,
        ),
        head && at(0, -4, head),
      ],
    }),
  ]);
/**
 * Windows 16 wide at steps of 21 leave gaps of 5, and the last ends at 11, before the door that
 * starts at 18. The door follows the two dark stripes so that it interrupts them. The const
 * assertion keeps the hair colours as literal names instead of plain strings; its three entries
 * match the three windows. The upper roof book is lifted by 10, the thickness of the lower one.
 */
const bus = unit(
  shadow(0, 2, 110, 56),
  k.motorVan(
    { w: 1.06, d: 0.52, h: 62 },
    {
      paint: 'gold',
      lower: 'honey',
      rise: 14,
      cap: 'gold',
      left: [
        k.flat(k.rect(-60, -27, 120, 5), 'ink'),
        k.flat(k.rect(-60, -16, 120, 3.4), 'ink'),
        [-39, -18, 3].map((x, index) =>
          busPane(x, k.head(8, { hair: (['timber', 'honey', 'ink'] as const)[index]! })),
        ),
        k.body(k.rect(18, -55, 20, 50, 3), 'red', {
          line: 2.8,
          on: [k.flat(k.rect(21, -50, 14, 20), 'sky', 'light')],
        }),
      ],
      front: [
        k.body(k.rect(-21, -56, 42, 25, 5), 'sky', {
          line: 3,
          on: k.flat(
            k.poly([
              [-20, -56],
              [-2, -56],
              [-14, -32],
              [-20, -32],
            ]),
            'milk',
            'shine',
            0.7,
          ),
        }),
        k.body(k.rect(-9, -23, 18, 12, 3), 'iron', { line: 2.4 }),
      ],
    },
  ),
  at(...iso(-0.2, -0.02, 92), [
    at(0, 0, lying(0, 0.3, 0.2, 10, 'blue')),
    at(0, -10, lying(0, 0.26, 0.18, 10, 'red')),
  ]),
  at(...iso(0.34, -0.02, 90), [k.cylinder(7, 4, 'iron', { line: 2.4 }), at(0, -3, k.dome(6, 8, 'red'))]),
);

/**
 * Both hands are a single bent stroke through the centre, and all sizes scale with r. For r = 12
 * the long hand reaches 6.2 straight up and the short one about 4.7 towards four o'clock, both
 * well inside the face radius of 9.1.
 */
const clock = (r: number) =>
  k.art(
    k.body(k.circle(0, 0, r), 'gold', { line: 2.8 }),
    k.body(k.circle(0, 0, r * 0.76), 'milk', { line: 2 }),
    k.stroke(k.line([0, -r * 0.52], [0, 0], [r * 0.36, r * 0.16]), 'ink', r * 0.15, 'line'),
  );
/**
 * The group is raised by 8, the thickness of the stone step. The ridge lies at 84 + 54 = 138 and
 * the bell tower starts at 128, so its base sinks 10 into the roof and straddles the ridge. Three
 * posts come before the bell and the nearest, at (0.11, 0.11), after it, which places the bell
 * inside the frame. The posts are 34 tall and the little roof starts at that same height, so the
 * two numbers change together.
 */
const schoolhouse = unit(
  k.glow(0, -116, 124, 'lemon', 0.5),
  shadow({ w: 0.98, d: 0.86 }),
  k.box({ w: 0.98, d: 0.86, h: 8 }, 'stone'),
  at(0, -8, [
    k.house(
      { w: 0.86, d: 0.7, h: 84 },
      {
        ridge: 'u',
        walls: 'brick',
        surface: 'bricks',
        roof: 'blue',
        rise: 54,
        over: 0.07,
        left: [
          k.flat(k.rect(-42, -43, 84, 5), 'cream', 'light'),
          k.door(28, 40, 'leaf', 'cream'),
          [-28, 28].map((x) => at(x, -12, k.window(19, 25, { frame: 'milk' }))),
          [-22, 22].map((x) => at(x, -52, k.window(22, 24, { frame: 'milk' }))),
        ],
        right: [
          k.flat(k.rect(-34, -43, 68, 5), 'cream', 'light'),
          at(0, -13, k.window(36, 24, { frame: 'milk', round: false })),
          [-15, 15].map((x) => at(x, -52, k.window(18, 24, { frame: 'milk' }))),
        ],
        gableArt: at(0, -12, clock(12)),
      },
    ),
    // Bell tower on the ridge.
    at(...iso(-0.06, 0, 128), [
      k.box({ w: 0.3, d: 0.3, h: 22 }, 'cream', { line: 3 }),
      at(0, -22, [
        [
          [-0.11, -0.11],
          [-0.11, 0.11],
          [0.11, -0.11],
        ].map(([u, v]) => k.tube([iso(u!, v!), iso(u!, v!, 34)], 'milk', 5, 2.4)),
        k.body(k.path('M-13 -6C-11 -10 -10 -26 0 -28C10 -26 11 -10 13 -6C8 0 -8 0 -13 -6Z'), 'gold', {
          gloss: true,
        }),
        k.body(k.circle(0, -3, 3.6), 'honey', { line: 2 }),
        k.tube([iso(0.11, 0.11), iso(0.11, 0.11, 34)], 'milk', 5, 2.4),
        k.roof({ w: 0.3, d: 0.3, h: 34 }, 34, 'blue', { rows: 3 }),
        at(0, -64, k.flag(32, 'gold')),
      ]),
    ]),
  ]),
  at(...iso(-0.3, 0.6), k.bush(32, 26, 'leaf', k.blossom(7, 'lemon'))),
  at(...iso(0.24, 0.62), k.bush(32, 26, 'leaf', k.blossom(7, 'lemon'))),
  at(...iso(0.62, 0.16), [at(-8, 4, pencil(74, 'gold', 17)), at(10, 8, pencil(60, 'red', 17))]),
  at(0, -150, k.glints(98, 90, 5)),
);

/**
 * Only the two largest scenes are reduced; the others enter at the size at which they were drawn.
 */
export const sets = [
  k.family('season8', [
    onePencil,
    pencilCup,
    exerciseBook,
    bookStack,
    globe,
    satchel,
    desk,
    blackboard,
    k.scaled(0.94, bus),
    k.scaled(0.92, schoolhouse),
  ]),
];
