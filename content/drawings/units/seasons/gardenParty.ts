/*
 * Draws ten garden party pictures, from a single lemon to a group of striped tents, and exports
 * them as one family. Flat scenes use plain x and y with the ground near y 0 and height negative,
 * while the hamper, blanket and swing get their points from `iso`, which turns a ground position
 * and an optional height into a drawing point. Helpers such as `slice`, `glass` and `tentOf`
 * return art that several units place at their own size. Everything is evaluated once at load, so
 * helpers must precede their users, and within a unit later parts cover earlier ones.
 */
import * as k from '../../kit.ts';

/**
 * `iso` yields a point, so it is spread when it supplies the x and y of `at`, but passed whole
 * inside outlines, lines and tubes.
 */
const { at, iso, shadow, unit } = k;

/**
 * Eight segments at 45 degree steps, the first turned by 12, fill the circle. They reach 0.72 of
 * the radius inside a pale disc of 0.8, which leaves a ring of pith. Below radius 14 the outline
 * gets thinner so it doesn't swamp the fruit: the slice on a glass of height 34 has radius 8.16
 * and gets 2.4, those of the jug have 17 and get 3.
 */
const slice = (r: number) =>
  k.art(
    k.body(k.circle(0, 0, r), 'lemon', { line: r < 14 ? 2.4 : 3 }),
    k.flat(k.circle(0, 0, r * 0.8), 'milk', 'light'),
    k.times(8, (index) =>
      at(0, 0, k.flat(k.petal(r * 0.72, r * 0.44, 0.1), 'gold', 'light'), { rotate: index * 45 + 12 }),
    ),
  );
/**
 * The outline runs from the left tip over the top to the right tip and back underneath. All points
 * are multiples of `r`, so the shape keeps its proportions; with r 30 it spans x from -40.2 to
 * 40.8.
 */
const lemonShape = (r: number) =>
  k.body(
    k.blob([
      [-r * 1.34, 0],
      [-r * 0.96, -r * 0.42],
      [-r * 0.3, -r * 0.86],
      [r * 0.5, -r * 0.78],
      [r * 1.04, -r * 0.3],
      [r * 1.36, 0],
      [r * 1.04, r * 0.34],
      [r * 0.4, r * 0.8],
      [-r * 0.4, r * 0.82],
      [-r * 1, r * 0.38],
    ]),
    'lemon',
    { gloss: true },
  );
/**
 * Stalk and leaf are listed before the fruit, which covers their inner ends. The tilt sits on the
 * group, so all three turn together and stay attached.
 */
const lemon = unit(
  shadow(0, 2, 48, 20),
  at(
    2,
    -30,
    [
      k.stroke(
        k.curve([
          [-38, -6],
          [-48, -18],
        ]),
        'timber',
        5,
      ),
      at(-42, -10, k.leaf(34, 19), { rotate: 42 }),
      lemonShape(30),
    ],
    { rotate: -14 },
  ),
);

/**
 * Almost every measure is a share of `height`, so one number sizes the whole drink. At height 34
 * the rim is about 23 wide and the base about 18. The drink starts at 0.78 of the height, leaving
 * 7.5 units empty below the rim, and its rectangle is wider than the glass so that it reaches both
 * slanted sides. The straw starts inside and ends at 1.3 times the height, above the rim.
 */
const glass = (height: number, straw: k.Paint = 'coral') =>
  k.art(
    k.tube(
      [
        [0, -height * 0.3],
        [height * 0.18, -height * 1.3],
      ],
      straw,
      height * 0.07,
      2,
    ),
    k.body(
      k.poly(
        [
          [-height * 0.34, -height],
          [height * 0.34, -height],
          [height * 0.26, 2],
          [-height * 0.26, 2],
        ],
        4,
      ),
      'ice',
      { line: 2.6, on: k.flat(k.rect(-height, -height * 0.78, height * 2, height), 'lemon') },
    ),
    at(height * 0.3, -height, slice(height * 0.24)),
  );
/**
 * The handle comes first, so the body covers both its ends. The drink's surface is at y -70 and
 * the rim at -92; the flat ellipse and the ice cubes belong to that surface, so they must move
 * with it. The eight outline points have eight matching entries in the list behind them.
 */
const jug = unit(
  shadow(0, 2, 52, 22),
  k.tube(
    [
      [24, -74],
      [56, -72],
      [54, -30],
      [26, -22],
    ],
    'ice',
    9,
  ),
  k.body(
    k.poly(
      [
        [-34, -92],
        [26, -92],
        [30, -74],
        [34, -20],
        [28, 2],
        [-28, 2],
        [-34, -20],
        [-28, -74],
      ],
      [3, 6, 20, 14, 10, 10, 14, 20],
    ),
    'ice',
    {
      on: [
        k.flat(k.rect(-60, -70, 120, 90), 'lemon'),
        k.flat(k.ellipse(0, -70, 32, 7), 'lemon', 'light'),
        at(-13, -46, k.body(k.rect(-9, -9, 18, 18, 4), 'ice', { line: 2 }), { rotate: 18 }),
        at(14, -58, k.body(k.rect(-9, -9, 18, 18, 4), 'ice', { line: 2 }), { rotate: -14 }),
        at(12, -22, slice(17)),
      ],
    },
  ),
  k.highlight(
    [
      [-24, -58],
      [-27, -22],
    ],
    6,
  ),
  at(-18, -94, slice(17)),
  at(8, -94, k.leaves(4, 26, 110)),
);

/**
 * The layers are the same triangle, or nearly so, each set further left and down to show an edge
 * of the one behind. Offsets add up through the nesting: leaf lies at (-6, 3), red at (-10, 5),
 * lemon at (-14, 7) and the front bread at (-19, 9). Moving the outer group therefore moves the
 * whole filling with the front slice. `turn` rotates the finished stack about its lower middle.
 */
const sandwich = (turn: number) =>
  at(
    0,
    0,
    [
      k.body(
        k.poly(
          [
            [-31, 0],
            [31, 0],
            [5, -46],
          ],
          5,
        ),
        'clay',
      ),
      at(-6, 3, [
        k.body(
          k.poly(
            [
              [-31, 0],
              [31, 0],
              [5, -46],
            ],
            5,
          ),
          'leaf',
          { line: 2.6 },
        ),
        at(
          -4,
          2,
          k.body(
            k.poly(
              [
                [-30, 0],
                [30, 0],
                [5, -44],
              ],
              4,
            ),
            'red',
            { line: 2.6 },
          ),
        ),
        at(
          -8,
          4,
          k.body(
            k.poly(
              [
                [-31, 0],
                [31, 0],
                [5, -46],
              ],
              4,
            ),
            'lemon',
            { line: 2.6 },
          ),
        ),
        at(-13, 6, [
          k.body(
            k.poly(
              [
                [-31, 0],
                [31, 0],
                [5, -46],
              ],
              5,
            ),
            'clay',
          ),
          k.body(
            k.poly(
              [
                [-22, -4],
                [22, -4],
                [4, -37],
              ],
              5,
            ),
            'cream',
            { line: 0 },
          ),
        ]),
      ]),
    ],
    { rotate: turn },
  );
/**
 * Two sandwiches stand behind and the third, nearest one is placed after them. In the garnish row
 * the first two positions get red fruit and the last gets leaves, chosen by index. The flagged
 * pick starts at (8, -58), beside the front sandwich's rear peak at (3, -58), and its stick runs
 * 10 further down so that it appears stuck in.
 */
const sandwiches = unit(
  shadow(0, 4, 76, 32),
  k.cylinder(30, 6, 'silver'),
  at(0, -12, k.plate(72, 'milk', 'gold')),
  at(-20, -32, sandwich(-5)),
  at(34, -24, sandwich(5)),
  at(-2, -12, sandwich(0)),
  [
    [-48, -12],
    [-36, -5],
    [50, -9],
  ].map(([x, y], index) => at(x!, y!, index < 2 ? k.fruit(9, 'red', false) : k.leaves(3, 18, 100, 'lime'))),
  at(8, -58, [
    k.tube(
      [
        [0, 10],
        [0, -24],
      ],
      'straw',
      3,
      2,
    ),
    k.fruit(8, 'leaf', false),
    at(
      0,
      -24,
      k.body(
        k.poly(
          [
            [0, -8],
            [20, -2],
            [0, 5],
          ],
          2,
        ),
        'lemon',
        { line: 2.4 },
      ),
    ),
  ]),
);

/**
 * The larger of the hamper's two cloths; the other is made in place at 30 by 19, so the two don't
 * look the same.
 */
const gingham = k.gingham(40, 24, 'coral', 'milk');
/**
 * The bottles come before the basket, whose front hides their lower parts. Only the right half is
 * closed: the lid runs from u 0.02 to 0.35 at height 46, while the bottles stand around u -0.1.
 * The six slat lines run to v 0.3, past the lid's edge at 0.24, so they cross it fully. The handle
 * follows the lid because it rises from the lid's inner edge and passes over the top.
 */
const hamper = unit(
  shadow(0, 3, 76, 38),
  at(...iso(-0.1, -0.06, 50), [
    at(-10, 6, k.bottle(64, 'leaf', { round: false })),
    at(
      14,
      10,
      k.body(
        k.poly(
          [
            [-8, 20],
            [-16, -36],
            [-6, -46],
            [6, -40],
            [14, 18],
          ],
          7,
        ),
        'honey',
        { on: [-26, -12, 2].map((y) => k.stroke(k.line([-12, y], [4, y - 7]), 'straw', 4, 'light')) },
      ),
      { rotate: 12 },
    ),
  ]),
  k.coffer(
    { w: 0.66, d: 0.44, h: 42 },
    {
      paint: 'straw',
      metal: false,
      // Width and height are supplied by `k.coffer` when it calls this, so the weave follows the
      // basket's measurements without repeating them here.
      surface: (paint, width, height) => k.weave(paint, width, height, 8),
      lid: 'none',
      lock: [at(-21, -1, gingham), at(10, -1, k.gingham(30, 19, 'coral', 'milk'))],
    },
  ),
  k.body(
    k.poly([iso(0.02, -0.24, 46), iso(0.35, -0.24, 46), iso(0.35, 0.24, 46), iso(0.02, 0.24, 46)], 4),
    k.shade('straw', 0.2),
    {
      on: k.times(6, (index) =>
        k.stroke(
          k.line(iso(0.02 + index * 0.06, -0.3, 46), iso(0.02 + index * 0.06, 0.3, 46)),
          'straw',
          2.4,
          'dark',
        ),
      ),
    },
  ),
  k.tube([iso(0.02, 0.24, 40), iso(0.02, 0.14, 92), iso(0.02, -0.14, 92), iso(0.02, -0.24, 40)], 'clay', 9),
  at(...iso(0.02, 0.24, 42), k.body(k.circle(0, 0, 6), 'gold', { line: 2.4 })),
);

/**
 * Both arguments shape the pattern: `size` is the side in ground units, centred on the origin, and
 * `count` the number of bands each way. An odd count colours the first and last band alike; an
 * even one would leave one border plain.
 */
const checks = (size: number, count: number) => {
  // For the blanket this is 0.92 / 9, about 0.102.
  const step = size / count;
  // Gives the lower edge of a band, and `band(index + 1)` its upper edge. With nine bands the
  // edges run from -0.46 at 0 to 0.46 at 9.
  const band = (index: number) => -size / 2 + index * step;
  // Each even index adds two strips, one along each axis, so nine bands give five strips each way;
  // odd indexes add `false`, which leaves a pale gap. Strips run from -1 to 1, well past the
  // cloth, so they reach its border at any size up to 2. They are laid on at 0.62 strength, which
  // lets the squares where two strips cross come out deeper.
  return k.art(
    k.body(
      k.poly(
        [
          iso(-size / 2, size / 2),
          iso(size / 2, size / 2),
          iso(size / 2, -size / 2),
          iso(-size / 2, -size / 2),
        ],
        6,
      ),
      'milk',
      {
        on: k.times(
          count,
          (index) =>
            index % 2 === 0 && [
              k.flat(
                k.poly([
                  iso(band(index), -1),
                  iso(band(index + 1), -1),
                  iso(band(index + 1), 1),
                  iso(band(index), 1),
                ]),
                'coral',
                'base',
                0.62,
              ),
              k.flat(
                k.poly([
                  iso(-1, band(index)),
                  iso(-1, band(index + 1)),
                  iso(1, band(index + 1)),
                  iso(1, band(index)),
                ]),
                'coral',
                'base',
                0.62,
              ),
            ],
        ),
      },
    ),
  );
};
/**
 * Rind and flesh share the flat cut at -0.5r, but the flesh is narrower and its curve shallower.
 * At the middle the rind reaches 0.25r and the flesh 0.1r, so with r 24 a green edge of 3.6
 * remains. The seeds spread with `r` but keep a fixed size, which would look small on a much
 * larger slice.
 */
const melon = (r: number) =>
  k.art(
    k.body(
      k.path(`M${-r} ${-r * 0.5}C${-r * 0.9} ${r * 0.5} ${r * 0.9} ${r * 0.5} ${r} ${-r * 0.5}Z`),
      'leaf',
    ),
    k.body(
      k.path(
        `M${-r * 0.84} ${-r * 0.5}C${-r * 0.7} ${r * 0.3} ${r * 0.7} ${r * 0.3} ${r * 0.84} ${-r * 0.5}Z`,
      ),
      'red',
      {
        line: 2,
        on: [-0.4, 0, 0.4].map((x) => k.flat(k.ellipse(r * x, -r * 0.26, 2.2, 3.4), 'ink', 'line')),
      },
    ),
  );
/**
 * A darker sheet, slightly larger at 0.47 against 0.46 and 3 lower, shows as the thickness of the
 * cloth. A new size for `checks` needs a matching one here. The food stands on ground positions
 * within the cloth's half width of 0.46.
 */
const blanket = unit(
  shadow(0, 3, 92, 52),
  at(
    0,
    3,
    k.flat(
      k.poly([iso(-0.47, 0.47), iso(0.47, 0.47), iso(0.47, -0.47), iso(-0.47, -0.47)], 6),
      'coral',
      'line',
    ),
  ),
  checks(0.92, 9),
  at(
    ...iso(-0.26, -0.22),
    k.basket(58, 'clay', [
      at(-12, -6, k.fruit(11)),
      at(12, -6, k.fruit(11, 'lime')),
      at(0, -14, k.fruit(11, 'flame')),
    ]),
  ),
  at(...iso(0.22, -0.24), glass(34)),
  at(...iso(0.32, -0.08), glass(34, 'leaf')),
  at(...iso(-0.1, 0.2), [
    k.plate(31, 'milk', 'leaf'),
    at(0, -5, k.cake(20, ['lemon'], k.fruit(6, 'red', false))),
  ]),
  at(...iso(0.26, 0.2), melon(24)),
);

/**
 * Legs, wheels, lid and steam come first, then the bowl, the glowing coals, the bars and the food.
 * Each bar's half length follows an ellipse, 20 at x 0 and about 15.4 at x 32, so it ends just
 * inside the opening of 50 by 22; an x beyond 50 would give NaN. The beads on the skewer use a
 * slope of -0.24, close to the stick's own -10 / 42, so they stay threaded on it.
 */
const grill = unit(
  shadow(0, 4, 62, 28),
  [
    [-30, 6],
    [30, 6],
    [4, 16],
  ].map(([x, y]) =>
    k.tube(
      [
        [x! * 0.5, -52],
        [x!, y!],
      ],
      'iron',
      7,
    ),
  ),
  [
    [-30, 4],
    [30, 4],
  ].map(([x, y]) =>
    at(x!, y!, k.body(k.circle(0, 0, 9), 'ink', { line: 2.8, on: k.flat(k.circle(0, 0, 4), 'silver') })),
  ),
  at(52, -66, k.body(k.ellipse(0, 0, 13, 42), 'leaf', { gloss: false }), { rotate: 9 }),
  at(
    66,
    -68,
    k.tube(
      [
        [-2, -9],
        [8, -9],
        [8, 9],
        [-2, 9],
      ],
      'timber',
      5,
    ),
  ),
  k.steam(52, 32, -96),
  k.body(k.path('M-50 -74C-48 -42 -26 -28 0 -28C26 -28 48 -42 50 -74Z'), 'leaf', { gloss: true }),
  k.body(k.ellipse(0, -74, 50, 22), 'ink', { line: 3.4, on: k.glow(0, 0, 44, 'flame', 1, 22) }),
  [-32, -16, 0, 16, 32].map((x) =>
    k.stroke(
      k.line([x, -74 - Math.sqrt(1 - (x / 50) ** 2) * 20], [x, -74 + Math.sqrt(1 - (x / 50) ** 2) * 20]),
      'silver',
      2.8,
      'base',
    ),
  ),
  [
    [-19, -80],
    [-9, -70],
    [17, -84],
  ].map(([x, y]) =>
    at(
      x!,
      y!,
      k.tube(
        [
          [-15, 2],
          [0, 5],
          [15, 2],
        ],
        'brick',
        10,
        2.6,
      ),
    ),
  ),
  at(22, -70, [
    k.tube(
      [
        [-20, 4],
        [22, -6],
      ],
      'straw',
      3,
      2,
    ),
    [-11, 0, 11].map((x, index) =>
      at(
        x,
        -x * 0.24,
        k.body(k.circle(0, 0, 7.4), (['red', 'lemon', 'leaf'] as const)[index]!, { line: 2.4 }),
      ),
    ),
  ]),
);

/**
 * Gives a whole lemon tree, not just a stem. `flip` mirrors it, so that the two trees of the
 * hammock don't look like copies.
 */
const trunk = (x: number, height: number, flip = false) =>
  at(x, 0, k.tree(height, 80, { crown: 'leaf', fruit: k.fruit(8, 'lemon', false), fruits: 6 }), { flip });
/**
 * The sleeper lies between two pieces of cloth: the dark back edge comes before pillow, head and
 * hat, and the front sling after them, covering the rest. On each side three ropes fan out from
 * one point at the tree to heights -56, -48 and -40. The stripes narrow towards the bottom, the
 * outer ones going from x 44.2 to 27.2, which makes the cloth look hollow.
 */
const hammock = unit(
  shadow(0, 4, 92, 38),
  trunk(-54, 148),
  trunk(54, 154, true),
  [-1, 1].map((side) =>
    [-62, -54, -46].map((y) => k.stroke(k.line([side * 58, -52], [side * 36, y + 6]), 'straw', 2.6, 'line')),
  ),
  k.body(k.path('M-42 -56C-30 -38 30 -38 42 -56C34 -46 -34 -46 -42 -56Z'), k.shade('gold', -0.3)),
  at(-16, -46, k.body(k.ellipse(0, 0, 18, 11), 'milk', { line: 2.8 }), { rotate: 14 }),
  at(-14, -53, k.head(16, { hair: 'clay', mood: 'sleeping' }), { rotate: -30 }),
  at(-16, -66, k.hats.straw(14, 'straw', 'leaf'), { rotate: -34 }),
  k.body(k.path('M-46 -58C-34 -34 34 -34 46 -58C40 -6 -40 -6 -46 -58Z'), 'gold', {
    on: [-34, -17, 0, 17, 34].map((x) =>
      k.stroke(
        k.curve([
          [x * 1.3, -70],
          [x, -34],
          [x * 0.8, -4],
        ]),
        'milk',
        7.5,
        'light',
      ),
    ),
  }),
  at(22, 12, glass(26)),
  at(-30, 10, k.grass(20)),
);

/**
 * Three legs are placed before the bench, but the nearest one, at u 0.44 and v 0.26, comes after
 * the cat and the ropes because it stands in front of them. Legs lean in to 0.3 of their v at
 * height 138, where the top bar runs. The seat box starts at 28 and is 12 high, so its top is 40,
 * the height at which the cat lies. The canopy follows all of these and covers the upper ends.
 */
const gardenSwing = unit(
  shadow(0, 2, 92, 50),
  // The bench looks to the lower left and hangs between two pairs of legs.
  [
    [-0.44, -0.26],
    [-0.44, 0.26],
    [0.44, -0.26],
  ].map(([u, v]) => k.tube([iso(u!, v!), iso(u!, v! * 0.3, 138)], 'milk', 8)),
  k.tube([iso(-0.46, 0, 138), iso(0.46, 0, 138)], 'milk', 8),
  k.box({ u: 0, v: -0.17, w: 0.72, d: 0.07, h: 44, z: 36 }, 'leaf', {
    round: 8,
    left: [-24, 0, 24].map((x) => k.flat(k.rect(x - 3, -50, 6, 60), 'lime')),
  }),
  k.box({ u: 0, v: 0.02, w: 0.72, d: 0.32, h: 12, z: 28 }, 'leaf', {
    round: 5,
    left: k.flat(k.rect(-60, -6, 120, 3), 'lime'),
  }),
  at(
    ...iso(-0.22, -0.06, 42),
    at(0, 0, k.body(k.rect(-15, -26, 30, 27, 8), 'lemon', { on: k.flat(k.heart(0, -13, 7), 'coral') }), {
      rotate: 10,
    }),
  ),
  at(...iso(0.2, -0.04, 40), k.critter(50, 'honey', { mood: 'sleeping' })),
  [-0.36, 0.36].map((u) => k.tube([iso(u, 0.14, 36), iso(u, 0.04, 134)], 'gold', 4.4, 2.4)),
  k.tube([iso(0.44, 0.26), iso(0.44, 0.08, 138)], 'milk', 8),
  k.canopy({ u: 0, v: 0, w: 0.9, d: 0.44, h: 126 }, 'gold', 'milk', 30, 0.1),
  at(...iso(-0.3, 0.5), [k.pot(28, 20, 'clay'), at(0, -28, [k.foliage(16, 14), k.blossom(8, 'coral')])]),
);

/**
 * Built once and handed to `k.colonnade`, which places it. Its foot is at the origin and it is 86
 * tall, so a change of height also affects where the gazebo's roof should sit.
 */
const post = k.art(
  k.tube(
    [
      [0, 0],
      [0, -86],
    ],
    'milk',
    8,
  ),
  at(0, -76, k.flat(k.circle(0, 0, 4), 'gold')),
);
/**
 * Sets seven upright bars along an arc. Angles are in radians, and those between 0 and pi lie on
 * the near side, since a positive sine moves a bar down the picture.
 */
const railing = (from: number, to: number) =>
  k.times(7, (index) => {
    // Dividing by 6 for seven bars includes both ends: from 0.04 pi to 0.34 pi the bars are 0.05
    // pi apart.
    const angle = from + ((to - from) * index) / 6;
    // The radius 66 is the one given to the colonnade, which keeps bars and posts on the same
    // ring; `k.FLAT` squashes the circle to match the floor seen at a slant.
    return at(
      Math.cos(angle) * 66,
      Math.sin(angle) * 66 * k.FLAT,
      k.tube(
        [
          [0, 0],
          [0, -26],
        ],
        'milk',
        4.4,
        2.2,
      ),
    );
  });
/**
 * Draws the handrail as one tube through points on the same arc, instead of separate pieces
 * between the bars.
 */
const railTop = (from: number, to: number) =>
  k.tube(
    Array.from({ length: 6 }, (_, index): k.Point => {
      // Six points make five steps, so a rail from 0 to a third of pi turns 12 degrees at each
      // one.
      const angle = from + ((to - from) * index) / 5;
      // The bars are 26 high, so 27 lays the rail just over their tops.
      return [Math.cos(angle) * 66, Math.sin(angle) * 66 * k.FLAT - 27];
    }),
    'milk',
    6,
    2.6,
  );
/**
 * The two floor discs are 8 and 9 high, which puts everything standing on them at y -17. Railings
 * cover the near arc from 0 to 60 and from 120 to 180 degrees, leaving the middle open as an
 * entrance. They follow the colonnade so that they pass in front of the table and cake. The
 * blossoms step down along each side, on the right from (60, -6) to (32, 10), and mirror each
 * other.
 */
const gazebo = unit(
  shadow(0, 6, 94, 48),
  k.cylinder(82, 8, 'stone'),
  at(0, -8, k.cylinder(76, 9, 'wood')),
  at(0, -17, [
    k.colonnade(
      6,
      66,
      post,
      [
        at(0, 2, [
          k.cylinder(27, 24, 'milk', { on: k.flat(k.rect(-40, -8, 80, 8), 'gold') }),
          at(0, -24, k.cake(19, ['lemon', 'milk'], k.fruit(6, 'red', false))),
        ]),
      ],
      0,
    ),
    railing(Math.PI * 0.04, Math.PI * 0.34),
    railTop(0, Math.PI / 3),
    railing(Math.PI * 0.66, Math.PI * 0.96),
    railTop((Math.PI * 2) / 3, Math.PI),
    k.times(5, (index) =>
      at(60 - index * 7, 18 + index * 4 - 24, k.blossom(7, index % 2 ? 'coral' : 'lemon')),
    ),
    k.times(5, (index) =>
      at(-60 + index * 7, 18 + index * 4 - 24, k.blossom(7, index % 2 ? 'coral' : 'lemon')),
    ),
    at(0, -94, [
      k.canvasRoof(86, 62, 'leaf', 'lime', 9, 9),
      at(0, -56, [
        k.cylinder(14, 16, 'milk', { line: 3 }),
        at(0, -16, k.canvasRoof(23, 26, 'leaf', 'lime', 5, 4)),
        at(0, -44, k.body(k.circle(0, 0, 6), 'gold', { line: 2.6 })),
      ]),
    ]),
  ]),
  k.lights([-82, -100], [0, -62], ['lemon', 'coral', 'sky'], 5, 4.4),
  k.lights([0, -62], [82, -100], ['lemon', 'coral', 'sky'], 5, 4.4),
  at(-78, 14, k.bush(38, 30, 'leaf', k.blossom(7, 'lemon'))),
  at(78, 14, k.bush(38, 30, 'leaf', k.blossom(7, 'lemon'))),
);

/**
 * Makes a striped round tent wall standing on its base at y 0.
 */
const canvas = (r: number, height: number) =>
  k.cylinder(r, height, 'milk', {
    on: k.times(7, (index) => {
      // Centres run from -0.96r to 0.96r, with index 3 in the middle. For r 42 they are 13.44
      // apart.
      const x = (index - 3) * r * 0.32;
      // Each stripe extends by `r` above and below the wall, so its ends never show on the curved
      // rims: at r 42 and height 92 it runs from y -134 to 42. The last two stripes are darker,
      // which shades the right side.
      return k.flat(
        k.rect(x - r * 0.08, -height - r, r * 0.16, height + r * 2),
        'gold',
        index > 4 ? 'dark' : 'base',
      );
    }),
  });
/**
 * The roof is 1.18 times as wide as the wall, so it overhangs by 0.18r. The flag starts 3 below
 * the peak, so that its pole looks planted in the cloth; changing `rise` moves both together.
 */
const tentOf = (r: number, height: number, rise: number, flag: k.Paint) =>
  k.art(
    canvas(r, height),
    at(0, -height, [
      k.canvasRoof(r * 1.18, rise, 'gold', 'milk', 9, r * 0.2),
      at(0, -rise + 3, k.flag(34, flag)),
    ]),
  );
/**
 * The tall tent stands at the back, a smaller one on each side, and the open pavilion in front of
 * them. The pavilion repeats the stripe pattern with its own numbers, 16 apart for radius 48, so
 * changes in `canvas` don't reach it. Its roof starts at -62, the height of its wall, and rises
 * 58, which puts the star at the peak. The dark opening, glow and table come before the curtains,
 * whose edges then frame them.
 */
const marquee = unit(
  k.glow(0, -100, 124, 'lemon', 0.5),
  shadow(0, 6, 102, 52),
  at(0, 6, k.body(k.ellipse(0, 0, 90, 46), 'leaf', { depth: 3 })),
  at(0, -30, tentOf(42, 92, 74, 'coral')),
  at(-50, -6, tentOf(32, 66, 54, 'leaf')),
  at(50, -6, tentOf(32, 66, 54, 'leaf')),
  at(0, 14, [
    k.cylinder(48, 62, 'milk', {
      on: k.times(7, (index) =>
        k.flat(k.rect((index - 3) * 16 - 4, -130, 8, 200), 'gold', index > 4 ? 'dark' : 'base'),
      ),
    }),
    // Curtains open upon the table.
    at(0, 26, [
      k.flat(k.path('M-30 0C-32 -40 -20 -66 0 -74C20 -66 32 -40 30 0C14 6 -14 6 -30 0Z'), 'timber', 'line'),
      k.glow(0, -28, 32, 'lemon', 0.9),
      at(0, 0, [
        k.body(
          k.poly(
            [
              [-21, -18],
              [21, -18],
              [23, 2],
              [-23, 2],
            ],
            3,
          ),
          'milk',
          { line: 2.6, on: k.flat(k.rect(-30, -7, 60, 4), 'leaf') },
        ),
        at(0, -18, k.cake(13, ['rose', 'lemon'], k.fruit(4.6, 'red', false))),
      ]),
      [-1, 1].map((side) =>
        k.body(
          k.path(
            `M0 -76C${side * 10} -56 ${side * 24} -40 ${side * 25} -20C${side * 30} -12 ${side * 33} -6 ${side * 35} 0C${side * 38} -40 ${side * 26} -68 0 -76Z`,
          ),
          'gold',
          { line: 3 },
        ),
      ),
    ]),
    at(0, -62, k.canvasRoof(58, 58, 'gold', 'milk', 9, 10)),
    at(0, -118, [k.glow(0, -12, 36, 'lemon', 0.9), at(0, -14, k.goldStar(18, 'coral'))]),
  ]),
  k.lights([-88, -78], [-56, -40], ['coral', 'sky', 'lime'], 3, 4.6),
  k.lights([56, -40], [88, -78], ['coral', 'sky', 'lime'], 3, 4.6),
  at(-68, 26, [k.pot(30, 20, 'clay'), at(0, -30, [k.foliage(17, 16), k.fruit(6, 'lemon', false)])]),
  at(68, 26, [k.pot(30, 20, 'clay'), at(0, -30, [k.foliage(17, 16), k.fruit(6, 'lemon', false)])]),
  at(0, -120, k.glints(100, 90, 5)),
);

/**
 * Four units are shrunk here and nowhere else, so their own coordinates stay at full size; the
 * marquee's shadow, for example, goes from 102 to about 88.
 */
export const sets = [
  k.family('season4', [
    lemon,
    jug,
    sandwiches,
    hamper,
    k.scaled(0.94, blanket),
    grill,
    k.scaled(0.9, hammock),
    gardenSwing,
    k.scaled(0.9, gazebo),
    k.scaled(0.86, marquee),
  ]),
];
