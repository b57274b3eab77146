/*
 * Builds seven landmarks and one roped-off empty plot as layered vector art on square isometric
 * ground. Small helpers return reusable pieces such as water jets, braids, coral, canes and
 * penguins, and the larger drawings stack them on a shared bed. Order in a list is depth: what
 * comes later covers what came before, so far parts go first and hands, rims and front posts last.
 * Many heights are chained by hand, each storey being shifted up by the height of the one below,
 * often with a small overlap to hide the seam.
 */
import * as k from '../kit.ts';

/**
 * `iso` turns plot coordinates into a screen point: u runs to the lower right, v to the lower
 * left, and z lifts. Its result is a pair, hence the spread in `at(...iso(u, v, 12), art)`. The
 * recurring z of 12 is the level on which things stand on the bed.
 */
const { at, iso, shadow, unit } = k;

/**
 * Shared by the fountain, the prince's pedestal and the empty plot, so a change here recolours all
 * three.
 */
const marble = k.mix('milk', 'silver', 0.4);

/**
 * The ground under all seven landmarks. Shadow and plot have the same side of 1.6 around the
 * centre, so u and v must stay within -0.8 and 0.8 for a piece to stand on it. The shadow comes
 * first so that the plot covers it.
 */
const bed = (stones: k.Paint, soil: k.Paint) => [shadow({ w: 1.6, d: 1.6 }), k.plot(1.6, stones, soil)];

/**
 * Strokes one curve three times, wide to narrow, to get an edge, the water and a highlight. The
 * default 8 gives widths of 12, 8 and 2.88. The edge is a fixed 2 on both sides, so thin jets look
 * relatively darker: width 5 gives 9, 5 and 1.8.
 */
const jet = (points: k.Point[], width = 8) =>
  k.art(
    k.stroke(k.curve(points), 'water', width + 4, 'base'),
    k.stroke(k.curve(points), 'ice', width, 'light'),
    k.stroke(k.curve(points), 'milk', width * 0.36, 'shine'),
  );

/**
 * Stands on (0, 0) and points up. The shaft ends at 0.72 of the height, a little above the fork's
 * base at 0.7, so the two overlap without a gap. The middle prong rises past the given height: 114
 * yields outer prongs at 114 and a middle one at about 121. The outer prongs stay 15 from the axis
 * whatever the height.
 */
const trident = (height: number) =>
  k.art(
    k.tube(
      [
        [0, 0],
        [0, -height * 0.72],
      ],
      'gold',
      6,
      2.6,
    ),
    k.tube(
      [
        [-15, -height],
        [-14, -height * 0.78],
        [0, -height * 0.7],
        [14, -height * 0.78],
        [15, -height],
      ],
      'gold',
      6,
      2.6,
    ),
    k.tube(
      [
        [0, -height * 0.7],
        [0, -height * 1.06],
      ],
      'gold',
      6,
      2.6,
    ),
  );

/** Leaping fish that spouts water. */
const dolphin = (paint: k.Paint = 'sky') =>
  k.art(
    k.body(
      k.poly(
        [
          [30, -4],
          [48, -16],
          [46, 0],
          [54, 14],
          [34, 8],
        ],
        3,
      ),
      paint,
    ),
    k.body(
      k.blob([
        [-38, -18],
        [-20, -34],
        [6, -32],
        [34, -2],
        [24, 6],
        [2, -8],
        [-18, -8],
        [-34, -10],
      ]),
      paint,
      {
        on: k.flat(k.ellipse(-14, -4, 26, 8), 'milk'),
      },
    ),
    k.body(
      k.poly(
        [
          [-2, -32],
          [12, -46],
          [14, -26],
        ],
        3,
      ),
      paint,
      { line: 2.8 },
    ),
    k.flat(k.circle(-24, -21, 3), 'ink', 'line'),
  );

/**
 * The tiers are chained: the pillar starts at -10 and is 30 high, so the upper bowl sits at -40;
 * that bowl is 16 high, so the reef sits at -56. Changing one height means shifting all above it.
 * The trident precedes the arms so that the hand at (46, -80) closes over its shaft. The thin jets
 * have to meet the dolphins' snouts: the left one, at x -72 and scale 0.9, has its snout near
 * (-106, -16), and its jet starts at (-104, -18). The right dolphin is flipped and 4 lower, so its
 * jet starts 4 lower too.
 */
const fountain = unit(
  bed(marble, 'parchment'),
  at(0, -8, [
    k.basin(110, 24, marble, 'water'),
    [-46, 46].map((x) => k.stroke(k.ellipse(x, -20, 32, 12), 'sky', 3, 'light')),
    at(0, -14, [
      at(0, -10, k.cylinder(48, 30, marble)),
      at(0, -40, k.basin(56, 16, marble, 'water')),
      at(0, -56, [
        k.crag(58, 42, 'coral'),
        // The king sits on a reef, his tail curled around it.
        k.tube(
          [
            [4, -44],
            [34, -30],
            [30, -6],
            [-4, 4],
            [-34, -2],
          ],
          'teal',
          21,
          3.4,
        ),
        k.body(
          k.poly(
            [
              [-28, -4],
              [-54, -22],
              [-48, -2],
              [-56, 14],
              [-30, 8],
            ],
            5,
          ),
          'teal',
        ),
        k.body(
          k.blob([
            [-20, -40],
            [-25, -82],
            [0, -94],
            [25, -82],
            [20, -40],
            [0, -34],
          ]),
          'skin',
          {
            on: k.flat(k.rect(-30, -54, 60, 30), 'teal'),
          },
        ),
        k.stroke(k.line([-20, -54], [20, -54]), 'gold', 8, 'line'),
        k.stroke(k.line([-20, -54], [20, -54]), 'gold', 4.6, 'base'),
        at(46, -34, trident(114)),
        k.tube(
          [
            [20, -80],
            [38, -74],
            [46, -80],
          ],
          'skin',
          12,
        ),
        k.tube(
          [
            [-20, -80],
            [-40, -70],
            [-34, -50],
          ],
          'skin',
          12,
        ),
        at(0, -108, [
          k.head(24, { hair: 'milk', beard: 'milk', style: 'long', skin: 'skin' }),
          k.hats.crown(23, 'gold', 'teal'),
        ]),
      ]),
    ]),
    jet([
      [-44, -74],
      [-66, -94],
      [-80, -38],
    ]),
    jet([
      [48, -74],
      [68, -94],
      [80, -34],
    ]),
    at(-72, 0, dolphin(), { scale: 0.9 }),
    at(72, 4, dolphin(), { flip: true, scale: 0.9 }),
    jet(
      [
        [-104, -18],
        [-118, -44],
        [-128, -10],
      ],
      5,
    ),
    jet(
      [
        [104, -14],
        [118, -40],
        [128, -8],
      ],
      5,
    ),
  ]),
);

/**
 * Lays one link per point, leaning and shifting even links to the left and odd ones to the right
 * to suggest plaiting. A link is about 18 high, so points some 15 apart, as the tower uses,
 * overlap; a wider spacing would open gaps. Later points lie on top of earlier ones.
 */
const braid = (points: k.Point[]) =>
  k.art(
    points.map(([x, y], index) =>
      at(x, y, [k.body(k.ellipse(index % 2 ? 4 : -4, 0, 11, 9), 'gold', { line: 2.8 })], {
        rotate: index % 2 ? -28 : 28,
      }),
    ),
  );

/**
 * Every point of the stem gets a leaf, turned to alternating sides, and odd points also get a
 * flower. Five points thus give five leaves and two flowers. For even points the `&&` leaves
 * `false` in the list, so the list has to go to something that skips it, as `k.art` is used here.
 */
const vine = (points: k.Point[], bloom: k.Paint) =>
  k.art(
    k.tube(points, 'leaf', 5, 2.4),
    points.map(([x, y], index) => [
      at(x, y, k.leaf(20, 12), { rotate: index % 2 ? 70 : -70 }),
      index % 2 === 1 && at(x + 6, y - 4, k.blossom(9, bloom)),
    ]),
  );

/**
 * The tower group is scaled by 0.88 as a whole, while the bush and tree are outside it at full
 * size. Inside, the foot is 20 high and the shaft 178, which ends at -198; the room starts at -192
 * and so overlaps by 6. The room's walls start at -18 and are 58 high, which puts the roof at -76.
 * The braid is drawn after the room in tower coordinates: its first link at -176 tucks against the
 * window sill, whose lower edge is at -179, and its last at (40, 40) meets the loose end at (54,
 * 44). Moving the window means moving the braid.
 */
const braidTower = unit(
  bed('stone', 'leaf'),
  k.glow(0, -250, 110, 'lilac', 0.4),
  at(
    0,
    -18,
    [
      k.cylinder(68, 20, 'stone', { top: 58, on: at(0, 40, k.cobbles('stone', 150, 80, 17)) }),
      at(
        0,
        -20,
        k.cylinder(48, 178, 'parchment', {
          top: 40,
          on: at(0, 28, k.cobbles(k.mix('parchment', 'stone', 0.4), 104, 220, 18)),
        }),
      ),
      vine(
        [
          [-46, 0],
          [-40, -34],
          [-46, -70],
          [-36, -104],
          [-40, -134],
        ],
        'pink',
      ),
      vine(
        [
          [46, 6],
          [36, -30],
          [40, -64],
        ],
        'pink',
      ),
      at(20, -62, k.window(15, 24)),
      at(0, -192, [
        k.cylinder(42, 20, 'wood', { top: 62 }),
        at(
          0,
          -18,
          k.cylinder(60, 58, 'cream', {
            on: [-48, -26, 26, 48].map((x) => [
              k.stroke(k.line([x, 40], [x, -60]), 'timber', 7),
              k.stroke(k.line([x, 40], [x, -60]), 'wood', 4, 'base'),
            ]),
          }),
        ),
        // She looks out of her window; her hair reaches the meadow.
        at(0, 6, [
          k.body(k.path('M-23 0L-23 -26C-23 -52 23 -52 23 -26L23 0Z'), 'night', {
            on: k.glow(0, -14, 34, 'honey', 0.9),
          }),
          at(0, -16, k.head(14, { hair: 'gold', mood: 'happy' })),
          k.body(k.rect(-30, -2, 60, 9, 3), 'wood', { line: 3 }),
        ]),
        at(0, -76, [
          k.cone(
            78,
            98,
            'violet',
            k.times(4, (row) =>
              k.stroke(
                k.path(`M-90 ${-4 - row * 20}Q0 ${54 - row * 26} 90 ${-4 - row * 20}`),
                'violet',
                3.4,
                'dark',
              ),
            ),
          ),
          at(0, -98, k.flag(40, 'pink')),
        ]),
      ]),
      braid([
        [12, -176],
        [12, -161],
        [13, -146],
        [13, -131],
        [13, -116],
        [12, -101],
        [12, -86],
        [11, -71],
        [11, -56],
        [12, -41],
        [13, -26],
        [15, -11],
        [18, 4],
        [22, 18],
        [28, 31],
        [40, 40],
      ]),
      at(54, 44, [
        k.body(
          k.blob([
            [0, -8],
            [20, -10],
            [26, 0],
            [18, 8],
            [0, 6],
          ]),
          'gold',
          { line: 2.8 },
        ),
        k.bow(13, 'pink'),
      ]),
    ],
    { scale: 0.88 },
  ),
  at(...iso(-0.5, 0.56, 12), k.bush(44, 34, 'leaf', k.blossom(9, 'pink'))),
  at(...iso(0.62, -0.46, 12), k.tree(84, 62, {})),
);

/** Branching coral on the ground at (0, 0). */
const coral = (size: number, paint: k.Paint = 'coral') =>
  k.art(
    [
      [
        [0, 0],
        [-0.1, -0.4],
        [-0.42, -0.6],
        [-0.44, -0.86],
      ],
      [
        [0, 0],
        [0.08, -0.5],
        [0.4, -0.62],
        [0.46, -0.92],
      ],
      [
        [0, 0],
        [0.02, -0.6],
        [-0.06, -1.1],
      ],
      [
        [0.04, -0.5],
        [0.2, -0.8],
        [0.16, -1.04],
      ],
    ].map((way) =>
      k.tube(
        way.map(([x, y]): k.Point => [x! * size, y! * size]),
        paint,
        size * 0.17,
      ),
    ),
  );

/**
 * The red bands repeat every 60 and are 30 high, from `y + 4` to `y - h`, so red and white are
 * equal. Their edges are bent to look wrapped around the tower and run out to x 70, past its
 * radius of 50. The lantern bars stand on an ellipse with half-axes 28 and 15: at x 10 the foot is
 * 14 below the centre, at 26 about 5.6, so the outer bars seem farther back. An x beyond 28 would
 * take the root of a negative number and put NaN into the drawing. The bars' 42 matches the
 * lantern's height.
 */
const lighthouse = unit(
  bed('stone', 'water'),
  k.glow(0, -244, 120, 'lemon', 0.8),
  at(...iso(-0.56, -0.1, 12), coral(62, 'violet')),
  at(0, -12, [
    k.body(
      k.blob([
        [-98, 4],
        [-80, -28],
        [-44, -46],
        [0, -52],
        [44, -46],
        [82, -26],
        [98, 6],
        [54, 40],
        [0, 52],
        [-54, 40],
      ]),
      k.mix('coral', 'sand', 0.45),
      {
        on: [
          [-60, 0],
          [-20, 30],
          [52, 14],
          [24, 38],
          [-38, 20],
        ].map(([x, y]) => k.flat(k.ellipse(x!, y!, 8, 5), 'coral', 'dark', 0.7)),
      },
    ),
    at(0, -14, [
      k.cylinder(50, 186, 'milk', {
        top: 32,
        on: [
          [-6, 26],
          [-66, 26],
          [-126, 26],
        ].map(([y, h]) => [
          k.flat(
            k.path(
              `M-70 ${y! + 4}Q0 ${y! + 56} 70 ${y! + 4}L70 ${y! - h!}Q0 ${y! - h! + 52} -70 ${y! - h!}Z`,
            ),
            'coral',
          ),
        ]),
      }),
      at(-6, 28, k.door(30, 44, 'teal', 'gold')),
      at(4, -76, k.window(17, 25)),
      at(0, -186, [
        k.cylinder(46, 11, 'coral', { line: 3.2 }),
        at(0, -11, [
          k.cylinder(27, 42, 'lemon', { on: k.glow(0, -10, 44, 'milk', 1) }),
          [-26, -10, 10, 26].map((x) =>
            k.stroke(
              k.line([x, Math.sqrt(1 - (x / 28) ** 2) * 15], [x, Math.sqrt(1 - (x / 28) ** 2) * 15 - 42]),
              'teal',
              4,
              'line',
            ),
          ),
          k.hoops(44, [13], 'gold', 5),
          at(0, -42, [
            k.cylinder(34, 7, 'gold', { line: 3 }),
            at(0, -7, k.dome(31, 36, 'teal')),
            at(0, -46, k.body(k.circle(0, 0, 7), 'gold', { line: 2.8 })),
          ]),
        ]),
      ]),
    ]),
    at(-72, 10, coral(74, 'pink')),
    at(74, 12, coral(64, 'coral')),
    at(38, 34, coral(36, 'violet')),
    at(-34, 40, k.body(k.star(0, -8, 15, 5, 0.46, 5), 'honey', { line: 2.8 })),
  ]),
  [
    [-0.5, 0.66],
    [0.66, -0.5],
    [0.62, 0.62],
  ].map(([u, v]) =>
    at(
      ...iso(u!, v!, 12),
      k.stroke(
        k.curve([
          [-18, 0],
          [-8, -6],
          [2, 0],
          [12, -6],
          [20, -1],
        ]),
        'milk',
        4,
        'light',
      ),
    ),
  ),
);

/** Striped like a sugar stick. */
const cane = (height: number, r = 8) =>
  k.cylinder(r, height, 'milk', {
    line: 3,
    lid: false,
    on: k.times(Math.ceil(height / 15) + 1, (index) =>
      k.stroke(k.line([-r * 1.4, 8 - index * 15], [r * 1.4, -4 - index * 15]), 'red', 6.4, 'base'),
    ),
  });

/**
 * Face, rim, mark positions and hands scale with `r`; mark sizes, hand widths and the hub do not,
 * so a much smaller clock would look crowded. Marks 0, 3, 6 and 9 have remainder 0 and get radius
 * 3, the others 1.8. With `r` 27 the long hand ends 16.7 above the centre. The hub comes last to
 * cover the joint of the hands.
 */
const clock = (r: number) =>
  k.art(
    k.body(k.circle(0, 0, r * 1.22), 'gold'),
    k.body(k.circle(0, 0, r), 'milk', { line: 2.8 }),
    k
      .around(12, 0, 0, r * 0.78)
      .map(([x, y], index) => k.flat(k.circle(x, y, index % 3 ? 1.8 : 3), 'red', 'dark')),
    k.stroke(k.line([0, r * 0.1], [0, -r * 0.62]), 'ink', 4.2, 'line'),
    k.stroke(k.line([0, 0], [r * 0.42, r * 0.14]), 'ink', 4.6, 'line'),
    k.flat(k.circle(0, 0, 4), 'red'),
  );

/** Wooden soldier with a tall hat, on the ground at (0, 0). */
const soldier = (height: number) => {
  // The figure is designed 100 high: the head sits at -64 and the hat's top 36 above it. With a
  // height of 84, `s` is 0.84 and the hat ends at -84. Line widths are not scaled.
  const s = height / 100;
  // Neighbouring parts overlap by 2 before scaling: the legs reach -22 and the coat starts at -20,
  // the coat ends at -52 and the chin is at -50. The hat follows the face because it covers the
  // forehead.
  return k.art(
    [-8, 8].map((x) => k.body(k.rect(x * s - 6 * s, -22 * s, 12 * s, 22 * s, 2), 'night', { line: 2.6 })),
    k.body(k.rect(-16 * s, -52 * s, 32 * s, 32 * s, 4), 'red', {
      on: [
        k.stroke(k.line([0, -60 * s], [0, 0]), 'gold', 3, 'base'),
        k.flat(k.rect(-20 * s, -28 * s, 40 * s, 6 * s), 'milk'),
      ],
    }),
    [-1, 1].map((side) =>
      k.body(k.rect(side * 20 * s - 5 * s, -51 * s, 10 * s, 28 * s, 4), 'red', { line: 2.6 }),
    ),
    at(0, -64 * s, [
      k.body(k.circle(0, 0, 14 * s), 'skin', { line: 2.8 }),
      k.face(14 * s, 'happy'),
      k.body(k.rect(-13 * s, -36 * s, 26 * s, 28 * s, 4), 'night', { line: 2.8 }),
      k.stroke(k.line([-13 * s, -10 * s], [13 * s, -10 * s]), 'gold', 4, 'base'),
    ]),
  );
};

/**
 * Shared by the walls, ledge and roof, which spread it and override sizes, so they stay centred on
 * the same u and v. With centre -0.1 and width 0.84 the walls run from -0.52 to 0.32, and with z
 * 12 and height 168 they end at 180.
 */
const clockBlock = { u: -0.1, v: -0.1, w: 0.84, d: 0.84, h: 168, z: 12 };
/**
 * Several numbers here repeat the block's measurements and must follow it. The canes stand at its
 * three visible corners, made from -0.52 and 0.32, and are as tall as its 168. The ledge starts at
 * 178 and the roof at 186, each 2 below the top of the part beneath, so no seam shows. The ledge
 * is 1 wide, hence its edge at v 0.4, where the icicles hang from its underside at 178. The star
 * is placed over the block's centre at (-0.1, -0.1), not over the plot's. Gifts and soldier come
 * last because they stand in front.
 */
const clockTower = unit(
  bed('brick', k.snow),
  k.glow(0, -230, 130, 'lemon', 0.4),
  k.box(clockBlock, k.mix('cream', 'rose', 0.25), {
    left: [
      at(0, -116, clock(27)),
      k.door(28, 46, 'leaf', 'gold'),
      at(-25, -56, k.window(14, 20, { frame: 'red' })),
      at(25, -56, k.window(14, 20, { frame: 'red' })),
      k.stroke(k.line([-50, -76], [50, -76]), 'leaf', 8, 'base'),
    ],
    right: [
      at(-14, -114, k.gear(20, 'gold')),
      at(15, -96, k.gear(14, 'copper', 7)),
      [-20, 20].map((x) => at(x, -20, k.window(18, 30, { frame: 'red' }))),
      k.stroke(k.line([-50, -76], [50, -76]), 'leaf', 8, 'base'),
    ],
  }),
  [iso(-0.52, 0.32, 12), iso(0.32, -0.52, 12), iso(0.32, 0.32, 12)].map(([x, y]) => at(x, y, cane(168))),
  k.box({ ...clockBlock, w: 1, d: 1, h: 10, z: 178 }, 'gold'),
  k.roof({ ...clockBlock, w: 0.94, d: 0.94, h: 10, z: 186 }, 96, 'red', { rows: 5 }),
  at(...iso(-0.1, -0.1, 286), [
    at(0, 6, k.cap(46, k.snow, 12)),
    k.glow(0, -16, 34, 'lemon', 1),
    at(0, -16, k.goldStar(22)),
  ]),
  k.icicles(iso(-0.62, 0.4, 178), iso(0.4, 0.4, 178), 8, 18),
  at(...iso(-0.4, 0.62, 12), k.gift(0.3, 'leaf', 'red')),
  at(...iso(0.46, 0.5, 12), soldier(84)),
  at(...iso(0.62, -0.3, 12), [k.gift(0.34, 'water', 'gold'), at(0, -34, k.gift(0.22, 'pink', 'milk'))]),
);

/**
 * Feet and wings are drawn first so that the body hides where they join; the scarf comes last,
 * over both body and throat. The feet stand on (0, 0), which is also the point the sliding penguin
 * is turned about.
 */
const penguin = (height: number, scarf: k.Paint = 'red') => {
  // The body is designed 60 high, so `s` is 1 at that height and about 0.83 for a penguin of 50.
  // Outline widths stay fixed.
  const s = height / 60;
  return k.art(
    [-1, 1].map((side) => k.body(k.ellipse(side * 8 * s, -1 * s, 7 * s, 4 * s), 'honey', { line: 2.2 })),
    [-1, 1].map((side) =>
      at(side * 16 * s, -36 * s, k.body(k.petal(-24 * s, 11 * s, 0.5), 'night', { line: 2.4 }), {
        rotate: side * -24,
      }),
    ),
    k.body(
      k.blob([
        [-17 * s, -14 * s],
        [-15 * s, -46 * s],
        [0, -60 * s],
        [15 * s, -46 * s],
        [17 * s, -14 * s],
        [0, 0],
      ]),
      'night',
      {
        on: [
          k.flat(k.ellipse(0, -17 * s, 12 * s, 17 * s), 'milk', 'light'),
          k.flat(k.ellipse(0, -44 * s, 11 * s, 9 * s), 'milk', 'light'),
        ],
      },
    ),
    [-1, 1].map((side) => k.flat(k.circle(side * 5 * s, -46 * s, 2.2 * s), 'ink', 'line')),
    k.body(
      k.poly(
        [
          [-4 * s, -43 * s],
          [4 * s, -43 * s],
          [0, -36 * s],
        ],
        1,
      ),
      'honey',
      { line: 1.8 },
    ),
    k.tube(
      [
        [-13 * s, -33 * s],
        [0, -30 * s],
        [13 * s, -33 * s],
      ],
      scarf,
      5 * s,
      2,
    ),
  );
};

/** A penguin on its belly, sliding to the lower left. */
const slider = (size: number) => at(0, 0, penguin(size, 'honey'), { rotate: -118 });

/**
 * The slide's profile from top to bottom, as distance along v and height of the surface. Keep v
 * rising and z falling: the points are joined in this order. The steepest part drops 36 between v
 * -0.08 and 0.08, and the end flattens out at 22, still 10 above the ground level of 12.
 */
const run: [v: number, z: number][] = [
  [-0.42, 150],
  [-0.24, 148],
  [-0.08, 128],
  [0.08, 92],
  [0.24, 58],
  [0.4, 34],
  [0.56, 24],
  [0.72, 22],
];
/**
 * Projects the profile at one sideways position `u`, optionally lifted by `up`; `rail(0.1, 6)`
 * starts at the screen point of (0.1, -0.42, 156). Wall, surface, streaks and snow rims all come
 * from it, so they stay aligned when the profile changes. It returns a new array on each call, so
 * reversing the result leaves `run` as it was.
 */
const rail = (u: number, up = 0) => run.map(([v, z]) => iso(u, v, z + up));
const ice = k.mix('ice', 'sky', 0.45);

/**
 * The wall closes the rail at u 0.1 with two ground points whose v, 0.72 and -0.42, must equal the
 * profile's last and first v. The surface goes down one rail and back up the other; without the
 * `reverse` its outline would cross itself. The slider is drawn between the far and near snow rims
 * so that the near one overlaps it. Its z of 84 is about 5 above the surface, which is near 79 at
 * v 0.14. The steps shrink by 19, from 113 to 18, so a seventh would have height -1. They are 0.1
 * deep at a spacing of 0.09 and therefore overlap.
 */
const iceSlide = unit(
  bed(ice, k.snow),
  at(...iso(-0.62, -0.3, 12), k.fir(110, 70, 'pine', true)),
  k.box({ u: 0.2, v: -0.5, w: 0.9, d: 0.5, h: 128, z: 12 }, ice, {
    left: k.cobbles(ice, 100, 130, 20),
    right: [k.cobbles(ice, 60, 130, 20)],
  }),
  at(...iso(0.3, -0.56, 140), [at(0, 4, k.igloo(42, ice)), at(0, -42, k.flag(40, 'red'))]),
  // The run falls towards the lower left; its side is a wall of ice.
  k.body(k.poly([...rail(0.1), iso(0.1, 0.72, 12), iso(0.1, -0.42, 12)], 3), k.shade(ice, -0.08), {
    on: [-70, -40, -10, 20, 50, 80].map((y) =>
      k.stroke(k.line([-80, y + 40], [80, y - 52]), 'water', 2.6, 'light', 0.6),
    ),
  }),
  k.body(k.poly([...rail(-0.26), ...rail(0.1).reverse()], 5), 'sky', { depth: 4 }),
  k.stroke(k.curve(rail(-0.14)), 'milk', 5, 'light', 0.9),
  k.stroke(k.curve(rail(-0.02)), 'ice', 4, 'light', 0.9),
  k.tube(rail(-0.26, 6), k.snow, 13),
  at(...iso(-0.08, 0.14, 84), slider(50)),
  k.tube(rail(0.1, 6), k.snow, 13),
  at(...iso(-0.1, -0.34, 152), penguin(52, 'red')),
  // Steps at the other side.
  k.times(6, (index) =>
    k.box({ u: 0.46, v: -0.23 + index * 0.09, w: 0.34, d: 0.1, h: 113 - index * 19, z: 12 }, k.snow, {
      line: 2.8,
    }),
  ),
  at(...iso(0.5, 0.46, 12), penguin(56, 'leaf')),
  at(...iso(-0.56, 0.62, 12), penguin(50, 'pink')),
  at(...iso(0.68, 0.2, 12), k.snowball(15)),
);

/**
 * Base coat of the horse; the far legs use a shade of it, so they follow when it changes.
 */
const horse = k.mix('milk', 'cloth', 0.35);
/**
 * Horse and prince face left, with the standing hooves on y 0. Tail and far legs come first, then
 * the torso, neck, head and near legs go through a single `k.bodies` call as five shapes of one
 * paint. The rider is stacked from the cape forward. The sword precedes the raised arm, and the
 * fist at (-43, -150) is drawn over the grip at (-42, -150); the sword turns about that point, so
 * its angle can change without leaving the hand.
 */
const rider = k.art(
  // Tail and the legs on the far side.
  k.body(
    k.blob([
      [42, -74],
      [66, -82],
      [80, -58],
      [74, -24],
      [62, -12],
      [64, -40],
      [52, -56],
    ]),
    'honey',
  ),
  k.tube(
    [
      [26, -46],
      [18, -22],
      [24, 0],
    ],
    k.shade(horse, -0.14),
    13,
  ),
  k.tube(
    [
      [-30, -54],
      [-62, -52],
      [-64, -26],
    ],
    k.shade(horse, -0.14),
    13,
  ),
  k.bodies(
    [
      k.ellipse(4, -64, 47, 27),
      k.poly(
        [
          [-40, -60],
          [-64, -110],
          [-40, -128],
          [-6, -78],
        ],
        9,
      ),
      k.poly(
        [
          [-36, -128],
          [-56, -138],
          [-72, -128],
          [-96, -104],
          [-94, -90],
          [-78, -88],
          [-58, -100],
          [-40, -106],
        ],
        8,
      ),
      k.poly(
        [
          [28, -56],
          [48, -60],
          [46, -30],
          [52, 0],
          [38, 0],
          [32, -28],
        ],
        4,
      ),
      k.poly(
        [
          [-34, -54],
          [-14, -50],
          [-20, -26],
          [-18, 0],
          [-32, 0],
          [-34, -28],
        ],
        4,
      ),
    ],
    horse,
  ),
  at(-50, -134, k.body(k.petal(18, 11, 0.8), horse, { line: 2.8 }), { rotate: 8 }),
  [
    [45, -3],
    [-25, -3],
  ].map(([x, y]) => k.body(k.rect(x! - 8, y! - 5, 16, 9, 2), 'gold', { line: 2.6 })),
  k.body(
    k.blob([
      [-46, -138],
      [-30, -132],
      [-14, -104],
      [-4, -78],
      [-18, -80],
      [-26, -96],
      [-36, -112],
    ]),
    'honey',
  ),
  k.flat(k.ellipse(-66, -116, 3.4, 4.4), 'ink', 'line'),
  k.stroke(
    k.curve([
      [-90, -104],
      [-72, -102],
      [-52, -116],
    ]),
    'red',
    4.5,
    'base',
  ),
  k.stroke(
    k.curve([
      [-74, -100],
      [-40, -86],
      [-16, -98],
    ]),
    'red',
    4.5,
    'base',
  ),
  // The prince with his cape in the wind.
  k.body(
    k.blob([
      [4, -132],
      [40, -130],
      [78, -106],
      [72, -84],
      [42, -86],
      [14, -80],
    ]),
    'red',
    {
      on: k.stroke(
        k.curve([
          [20, -120],
          [50, -106],
          [70, -92],
        ]),
        'red',
        4,
        'dark',
      ),
    },
  ),
  k.body(
    k.poly(
      [
        [-16, -80],
        [26, -84],
        [32, -62],
        [-12, -54],
      ],
      6,
    ),
    'blue',
    { on: k.stroke(k.line([-20, -58], [36, -68]), 'gold', 5, 'base') },
  ),
  k.tube(
    [
      [4, -80],
      [-10, -64],
      [-4, -44],
    ],
    'night',
    13,
  ),
  k.body(
    k.poly(
      [
        [-14, -46],
        [4, -46],
        [4, -32],
        [-20, -32],
      ],
      4,
    ),
    'timber',
    { line: 2.8 },
  ),
  k.body(
    k.blob([
      [-14, -84],
      [-14, -122],
      [6, -130],
      [24, -120],
      [22, -82],
      [4, -76],
    ]),
    'blue',
    { on: [k.stroke(k.line([-16, -88], [26, -88]), 'gold', 6, 'base')] },
  ),
  at(-42, -150, at(0, 0, k.sword(72), { rotate: -24 })),
  k.tube(
    [
      [-10, -116],
      [-30, -126],
      [-42, -146],
    ],
    'blue',
    12,
  ),
  k.body(k.circle(-43, -150, 7), 'skin', { line: 2.6 }),
  at(4, -146, [k.head(22, { hair: 'honey' }), k.hats.crown(20, 'gold', 'blue')]),
);

/**
 * The pedestal's blocks are stacked by z: 12 high, then 52 more up to 64, then a gold slab from 62
 * to 72. The rider stands at -70, so his hooves sink 2 into the slab rather than hover. The bushes
 * come last and alternate, lemon for even positions and red for odd.
 */
const prince = unit(
  bed('stone', 'leaf'),
  at(0, -12, [
    k.box({ w: 1.1, d: 0.9, h: 12 }, marble),
    k.box({ w: 0.92, d: 0.72, h: 52, z: 12 }, marble, {
      left: [
        k.bricks(marble, 94, 52, 14),
        k.body(k.rect(-24, -38, 48, 24, 4), 'gold', { on: k.flat(k.star(0, -26, 9), 'gold', 'dark') }),
      ],
      right: k.bricks(marble, 74, 52, 14),
    }),
    k.box({ w: 1.04, d: 0.84, h: 10, z: 62 }, 'gold'),
    at(2, -70, rider),
  ]),
  [
    [-0.62, 0.1],
    [-0.46, 0.62],
    [0.62, 0.56],
    [0.62, -0.46],
  ].map(([u, v], index) =>
    at(...iso(u!, v!, 12), k.bush(36, 28, 'leaf', k.blossom(9, index % 2 ? 'red' : 'lemon'))),
  ),
);

/**
 * The dragon's skin; snout and brows are shades of it, so they change together. The scale pattern
 * strokes five rows of eight arcs, 32 wide, with odd rows shifted by 16 so that arcs sit between
 * those above. Upper teeth drop by 0.22 of their distance from the middle to follow the arch of
 * the mouth: 3.3 at x 15 and 9.7 at x 44.
 */
const scale = k.mix('slate', 'teal', 0.3);
/** The head of a stone dragon; one walks in between its teeth. */
const dragonGate = unit(
  bed('stone', 'moss'),
  k.glow(0, -110, 150, 'mint', 0.4),
  at(0, -16, [
    // Neck and crest.
    [-76, -42, 0, 42, 76].map((x, index) =>
      at(
        x,
        -150 - [0, 22, 34, 22, 0][index]!,
        k.body(
          k.poly(
            [
              [-17, 16],
              [0, -44],
              [17, 16],
            ],
            4,
          ),
          'teal',
        ),
        { rotate: x * 0.42 },
      ),
    ),
    [-1, 1].map((side) =>
      k.tube(
        [
          [side * 70, -150],
          [side * 106, -182],
          [side * 112, -226],
        ],
        'sand',
        23,
        3.6,
      ),
    ),
    [-1, 1].map((side) =>
      k.body(
        k.poly(
          [
            [side * 101, -218],
            [side * 124, -218],
            [side * 104, -254],
          ],
          3,
        ),
        'sand',
      ),
    ),
    // Ears like fans.
    [-1, 1].map((side) =>
      k.body(
        k.poly(
          [
            [side * 92, -122],
            [side * 146, -156],
            [side * 134, -116],
            [side * 148, -92],
            [side * 124, -78],
            [side * 94, -78],
          ],
          5,
        ),
        'teal',
        {
          on: [
            k.stroke(k.line([side * 90, -104], [side * 142, -150]), 'teal', 3.4, 'dark'),
            k.stroke(k.line([side * 90, -98], [side * 144, -94]), 'teal', 3.4, 'dark'),
          ],
        },
      ),
    ),
    k.body(
      k.blob(
        [
          [-112, 8],
          [-112, -76],
          [-92, -134],
          [-46, -166],
          [0, -172],
          [46, -166],
          [92, -134],
          [112, -76],
          [112, 8],
          [60, 40],
          [-60, 40],
        ],
        0.8,
      ),
      scale,
      {
        on: [
          k.times(5, (row) =>
            k.times(8, (index) =>
              k.stroke(
                k.path(
                  `M${-120 + index * 32 + (row % 2) * 16} ${-150 + row * 46}Q${-104 + index * 32 + (row % 2) * 16} ${-130 + row * 46} ${-88 + index * 32 + (row % 2) * 16} ${-150 + row * 46}`,
                ),
                scale,
                3.4,
                'dark',
                0.8,
              ),
            ),
          ),
        ],
      },
    ),
    // Snout over the gate.
    k.body(
      k.blob([
        [-74, -62],
        [-58, -96],
        [-24, -102],
        [0, -96],
        [24, -102],
        [58, -96],
        [74, -62],
        [40, -48],
        [-40, -48],
      ]),
      k.shade(scale, 0.14),
    ),
    [-24, 24].map((x) => k.flat(k.ellipse(x, -80, 9, 6), scale, 'line')),
    k.body(
      k.path('M-66 40C-74 -24 -60 -58 0 -58C60 -58 74 -24 66 40C30 52 -30 52 -66 40Z'),
      k.shade('berry', -0.3),
    ),
    k.glow(0, 20, 70, 'honey', 0.9),
    [-44, -15, 15, 44].map((x) =>
      k.body(
        k.poly(
          [
            [x - 11, -56 + Math.abs(x) * 0.22],
            [x + 11, -56 + Math.abs(x) * 0.22],
            [x, -26 + Math.abs(x) * 0.22],
          ],
          2.5,
        ),
        'cream',
        { line: 2.8 },
      ),
    ),
    [-50, 50].map((x) =>
      k.body(
        k.poly(
          [
            [x - 11, 44],
            [x + 11, 44],
            [x, 12],
          ],
          2.5,
        ),
        'cream',
        { line: 2.8 },
      ),
    ),
    // Its eyes still glow.
    [-1, 1].map((side) => [
      k.glow(side * 54, -122, 34, 'lemon', 0.8),
      k.body(k.ellipse(side * 54, -120, 20, 16), 'lemon', { gloss: true }),
      k.flat(k.ellipse(side * 50, -119, 4.6, 12), 'ink', 'line'),
      k.tube(
        [
          [side * 26, -126],
          [side * 52, -144],
          [side * 82, -138],
        ],
        k.shade(scale, -0.08),
        13,
      ),
    ]),
    at(0, -164, k.gem(15, 'mint')),
  ]),
  at(...iso(0.62, 0.62, 12), k.box({ w: 0.24, d: 0.24, h: 5 }, 'stone', { line: 3 })),
  at(...iso(-0.4, 0.68, 12), k.grass(28)),
  at(...iso(0.68, -0.4, 12), k.bush(34, 26, 'moss')),
  at(-70, -158, k.cap(50, 'moss', 10), { rotate: -34 }),
);

/**
 * An empty plot with a paved square, a gold star and a rope fence. The star is wrapped in raw SVG
 * because it must lie flat: the matrix sends x to (0.87, 0.5) and y to (-0.87, 0.5), the screen
 * directions of u and v. A tip at (0, -30) thus lands at (26.1, -15). The paving uses `iso`
 * without a height, since its group is already raised by 12.
 */
const spot = k.spaced(
  0.48,
  0.5,
  unit(
    shadow({ w: 1.6, d: 1.6 }),
    k.plot(1.6, 'stone', 'leaf'),
    at(0, -12, [
      k.body(k.poly([iso(-0.5, 0.5), iso(0.5, 0.5), iso(0.5, -0.5), iso(-0.5, -0.5)], 8), marble, {
        depth: 4,
      }),
      k.stroke(
        k.poly([iso(-0.38, 0.38), iso(0.38, 0.38), iso(0.38, -0.38), iso(-0.38, -0.38)], 6),
        'gold',
        5,
        'base',
      ),
      `<g transform="matrix(0.87 0.5 -0.87 0.5 0 0)">${k.body(k.star(0, 0, 30), 'gold')}</g>`,
    ]),
    (() => {
      // Names are screen positions: u and v both at their lowest is the far corner, both at their
      // highest the near one.
      const [back, left, right, front] = [
        iso(-0.64, -0.64, 12),
        iso(-0.64, 0.64, 12),
        iso(0.64, -0.64, 12),
        iso(0.64, 0.64, 12),
      ];
      // Ties on 19 above the foot of both posts, while the middle point is just 9 above the
      // midpoint, so the rope sags by 10. The order of `a` and `b` does not change its shape.
      const rope = (a: k.Point, b: k.Point) =>
        k.tube(
          [
            [a[0], a[1] - 19],
            [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 - 9],
            [b[0], b[1] - 19],
          ],
          'red',
          5,
          2.4,
        );
      // The knob spans 21 to 35 above the foot and so overlaps the 22 high post by 1. The rope's
      // 19 lies just below it.
      const post = ([x, y]: k.Point) =>
        at(x, y, [
          k.cylinder(7, 22, 'gold', { line: 2.8 }),
          k.body(k.circle(0, -28, 7), 'gold', { line: 2.6 }),
        ]);
      // The order gives the fence its depth. The far ropes go first, then three posts that cover
      // their ends; the near ropes follow and pass in front of the side posts, and the front post
      // closes over both. Sorting ropes and posts into separate groups would lose this.
      return [
        rope(left, back),
        rope(back, right),
        post(back),
        post(left),
        post(right),
        rope(left, front),
        rope(front, right),
        post(front),
      ];
    })(),
  ),
);

/**
 * The empty plot forms a family of its own, apart from the seven finished landmarks.
 */
export const sets = [
  k.family('landmark', [fountain, braidTower, lighthouse, clockTower, iceSlide, prince, dragonGate]),
  k.family('landmarkspot', [spot]),
];
