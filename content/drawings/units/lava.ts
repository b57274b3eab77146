/*
 * Builds drawings made of lava, dark glass and brown rock, from glowing lumps up to a castle, out
 * of the shapes and paints of the kit. Small helpers such as cracks, pools, shards and puffs
 * return loose art, and the larger constants place that art inside a unit at fixed coordinates.
 * The origin is the point on the ground where a thing stands and y grows downwards, so height is
 * negative. Parts are painted in the order they are listed, which is why shadows and glows come
 * early and front pieces late. The constants are built once while the module loads, and the list
 * at the end groups them into three families.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * Base of the dark glass look. The next paint is derived from it, so a change here also moves the
 * shards, the cobbled walls and the towers, not just the hut and the bed of the channel that use
 * it directly.
 */
const obsidian = k.mix('ink', 'night', 0.45);
const glassy = k.shade(obsidian, 0.16);
/**
 * Default paint of both the loose lumps and the rim around a pool, besides the rock of two
 * volcanoes. Drawings in brown rock have to pass their own paint to get away from it.
 */
const coal = k.mix('iron', 'ink', 0.62);
/**
 * Outermost and widest layer of a crack, so it forms the border between rock and glow. Doors and
 * the lids of the basalt pillars use it too.
 */
const ember = k.mix('red', 'flame', 0.35);
/**
 * The const assertion keeps the two values as the literal types 'flame' and 'lemon'. Without it
 * they would widen to string and no longer fit a parameter that takes paint names.
 */
const fireWindow = { frame: 'flame', glass: 'lemon' } as const;

/** Glowing crack along some points. */
const crack = (points: k.Point[], width = 9) =>
  k.art(
    k.stroke(k.line(...points), ember, width, 'base'),
    k.stroke(k.line(...points), 'honey', width * 0.56, 'base'),
    k.stroke(k.line(...points), 'lemon', width * 0.24, 'light'),
  );

/** Lava lying on the ground around (0, 0). */
const pool = (rx: number, ry = rx * 0.5, rim: k.Paint | false = coal) =>
  k.art(
    rim && k.body(k.ellipse(0, 0, rx + 9, ry + 7), rim, { depth: 4 }),
    k.body(k.ellipse(0, 0, rx, ry), 'flame', {
      depth: 4,
      on: [
        k.flat(k.ellipse(-rx * 0.12, ry * 0.06, rx * 0.66, ry * 0.58), 'honey'),
        k.flat(k.ellipse(-rx * 0.18, 0, rx * 0.4, ry * 0.3), 'lemon', 'light'),
      ],
    }),
  );

/**
 * Smoke, slightly flatter than wide: a radius of 20 gives 20 by 17.2. Columns of smoke are made by
 * calling this several times, with the higher puffs usually larger and with a lower opacity, so
 * that the smoke seems to thin out as it rises.
 */
const puff = (x: number, y: number, r: number, opacity = 0.75) =>
  k.flat(k.cloud(x, y, r, r * 0.86, 7), 'slate', 'light', opacity);

/** Standing shard of volcanic glass with a lit edge. */
const shard = (height: number, width: number, turn = 0) =>
  at(0, 0, k.crystal(height, width, glassy), { rotate: turn });

/**
 * Rock with one crack across its upper half. The points are parts of the size, so for 56 by 38 the
 * crack runs from x -24.64 to 22.4. Its width is 11 percent of the lump, here 6.16, but at least
 * 5: below a width of about 45 the lower limit takes over, since the inner layers of a thinner
 * crack would be hard to see.
 */
const lump = (width: number, height: number, paint: k.Paint = coal) =>
  k.stone(width, height, paint, [
    crack(
      [
        [-width * 0.44, -height * 0.3],
        [-width * 0.1, -height * 0.42],
        [width * 0.08, -height * 0.1],
        [width * 0.4, -height * 0.24],
      ],
      Math.max(5, width * 0.11),
    ),
  ]);

/**
 * The flame comes before the lump, so the rock hides its foot and the fire seems to burn behind
 * it.
 */
const spark = unit(
  k.glow(0, -20, 50, 'flame', 0.9),
  shadow(0, 2, 34, 16),
  at(4, -20, k.flame(40)),
  lump(56, 38),
);

/**
 * The four lumps are listed from the back (y -22) to the front (y 13), and each later one overlaps
 * those behind it. Sparks are rows of x, y and radius relative to (0, -44), so the first one lands
 * at (-26, -58). The exclamation marks there exist for the type checker alone: a row with a number
 * missing would pass undefined on to the circle. Glow, flames and sparks sit in their own
 * wrappers, apart from the still parts.
 */
const coals = unit(
  at(0, -16, k.moving('light', k.glow(0, 0, 84, 'flame', 0.9, 60))),
  shadow(0, 2, 66, 32),
  k.body(k.ellipse(0, 2, 52, 26), ember),
  at(
    0,
    -44,
    k.hiding(
      'sparks',
      [
        [-26, -14, 4],
        [-9, -34, 5],
        [8, -18, 4],
        [26, -30, 4.4],
        [34, -4, 3.4],
      ].map(([x, y, r]) => k.body(k.circle(x!, y!, r!), 'lemon', { line: 2 })),
    ),
  ),
  at(-18, -26, k.moving('flame', k.flame(46))),
  at(20, -22, k.moving('flame', k.flame(36))),
  at(-2, -22, lump(46, 34)),
  at(-34, 0, lump(44, 34)),
  at(34, 0, lump(46, 32, k.shade(coal, 0.08))),
  at(0, 13, lump(50, 34, k.shade(coal, 0.04))),
);

/** A rock that has burst: what is in it runs down into a pool. */
const stone = unit(
  k.glow(0, -20, 96, 'flame', 0.75, 62),
  shadow(0, 4, 72, 34),
  at(10, 16, pool(56, 22)),
  at(-34, -2, k.crag(52, 74, k.shade(coal, 0.08), -0.3)),
  at(
    8,
    0,
    k.crag(94, 128, coal, 0.1, [
      crack(
        [
          [4, -126],
          [-8, -92],
          [12, -62],
          [-2, -30],
          [4, 8],
        ],
        18,
      ),
      crack(
        [
          [12, -62],
          [34, -48],
          [46, -52],
        ],
        9,
      ),
    ]),
  ),
  at(-48, 16, lump(28, 20)),
  at(58, 12, lump(24, 18)),
);

/** Pillars of basalt with fire between them. */
const puddle = unit(
  k.glow(0, -24, 112, 'flame', 0.75, 70),
  shadow(0, 6, 92, 46),
  at(0, 8, pool(84, 38)),
  [
    [-30, -22, 96],
    [16, -26, 132],
    [52, -8, 84],
    [-56, 2, 58],
    [-14, 4, 76],
    [28, 12, 48],
  ].map(([x, y, height], index) =>
    at(x!, y!, [
      k.cylinder(19, height!, k.shade(glassy, index % 2 ? 0.04 : -0.04), {
        lid: ember,
        on: k.times(2, (line) =>
          k.stroke(k.line([line * 14 - 7, 12], [line * 14 - 7, -height! - 10]), glassy, 2.6, 'line', 0.6),
        ),
      }),
      k.flat(k.ellipse(0, -height!, 11, 6), 'lemon', 'base', 0.9),
    ]),
  ),
  at(16, -162, k.flame(30)),
);

/**
 * The smoke is painted before the rock, from the top puff down, so the mound covers whatever hangs
 * below its summit. The second and third crack both use the point (16, -38): the third is a side
 * branch, and moving that point in one list alone would tear it off. The mouth, an ellipse at y
 * -66, comes after the body and hides the upper ends of the cracks at y -70.
 */
const mound = unit(
  shadow(0, 4, 82, 42),
  puff(10, -148, 26, 0.5),
  puff(-10, -122, 24, 0.65),
  puff(8, -94, 20, 0.85),
  k.glow(0, -72, 46, 'flame', 0.9),
  k.body(
    k.blob([
      [-74, 2],
      [-58, -34],
      [-30, -66],
      [0, -72],
      [30, -66],
      [60, -32],
      [74, 2],
      [36, 24],
      [-36, 24],
    ]),
    coal,
    {
      on: [
        crack(
          [
            [-8, -70],
            [-16, -46],
            [-34, -34],
            [-40, -10],
          ],
          9,
        ),
        crack(
          [
            [8, -70],
            [16, -38],
            [8, -20],
            [20, 8],
          ],
          10,
        ),
        crack(
          [
            [16, -38],
            [40, -26],
          ],
          7,
        ),
      ],
    },
  ),
  at(0, -66, k.body(k.ellipse(0, 0, 25, 11), 'flame', { on: k.flat(k.ellipse(0, 2, 14, 6), 'lemon') })),
  at(-62, 14, lump(26, 20)),
);

/**
 * The second number given to the volcano is its height, and the flame is placed at that same
 * height by hand, so 98 has to change in both places. The stream ends at x 48, well inside the
 * pool, whose lava reaches from 58 - 32 = 26 to 90. Because the stream is painted after the pool,
 * it also covers the rim where it flows in.
 */
const littleVolcano = k.anchored(
  0.4,
  0.23,
  unit(
    shadow(16, 4, 90, 46),
    k.volcano(132, 98, { rock: coal }),
    at(0, -98, k.flame(44)),
    at(58, 18, pool(32, 15)),
    k.tube(
      [
        [18, -6],
        [34, 6],
        [48, 14],
      ],
      'flame',
      11,
    ),
    at(82, -4, lump(32, 28)),
  ),
);

/**
 * The five shards stand behind the body, which is painted later and hides their feet, so that just
 * their tips form the crown of the hut. Among them the outer pair comes last and overlaps the
 * inner three. The lighter panel on the left starts at x -60 while the outline starts at -54,
 * which leaves no dark strip along the edge. The door and the small gem above it follow after the
 * body for the same reason of order.
 */
const hut = unit(
  k.glow(0, -40, 104, 'flame', 0.5),
  shadow(0, 4, 88, 46),
  at(-20, -18, shard(134, 46, -16)),
  at(22, -18, shard(144, 48, 14)),
  at(0, -22, shard(166, 52, 0)),
  at(-46, 2, shard(96, 42, -24)),
  at(46, 2, shard(102, 42, 24)),
  k.body(
    k.poly(
      [
        [-54, 8],
        [-34, -66],
        [0, -92],
        [36, -66],
        [56, 8],
        [0, 34],
      ],
      8,
    ),
    obsidian,
    {
      on: [
        k.flat(
          k.poly([
            [-60, 10],
            [-34, -66],
            [0, -92],
            [-10, 34],
          ]),
          obsidian,
          'light',
          0.55,
        ),
      ],
    },
  ),
  k.body(k.path('M-24 20L-18 -30C-14 -50 14 -50 18 -30L24 20C10 27 -10 27 -24 20Z'), 'flame', {
    on: [k.glow(0, 6, 32, 'lemon', 1)],
  }),
  at(0, -66, k.body(k.poly(k.around(4, 0, 0, 8, 11), 1), 'flame', { line: 2.6 })),
  at(-62, 20, lump(28, 22)),
  at(62, 20, k.campfire(30)),
);

/**
 * Shared by the smithy, the hall, the roof of the well and the pointed towers, which ties these
 * buildings together in colour.
 */
const roofRed = k.mix('red', 'ink', 0.22);
/**
 * Cobbled skin for one face of a block. The caller gives the size of the face in drawing units,
 * not in cells: a side of one cell is about 104 wide in the castle, and 0.8 cells are 84 in the
 * smithy. The height should equal the h of the block that carries it.
 */
const walls = (width: number, height: number, size = 16) => k.cobbles(glassy, width, height, size);

/**
 * The cobbles on the house repeat these measures by hand: 84 wide for w 0.8, 76 for d 0.72, and 54
 * for h. A change here has to be carried over to them, or the stones no longer fit the faces.
 */
const smithyBlock = { u: -0.04, v: -0.04, w: 0.8, d: 0.72, h: 54 };
/**
 * The chimney stands at the back and is painted before the house, so the roof may cover its lower
 * part. Its cap sits at -72 on a shaft 74 high; the overlap of 2 avoids a gap between them. Stump,
 * anvil and hammer come after the house since they stand in front of it, and the hammer is last
 * because it lies on the anvil.
 */
const smithy = unit(
  shadow(0, 2, 104, 56),
  at(-44, -70, [
    puff(10, -112, 18, 0.5),
    k.box({ w: 0.24, d: 0.24, h: 74 }, glassy, { left: walls(28, 74, 13), right: walls(28, 74, 13) }),
    at(0, -72, [k.box({ w: 0.3, d: 0.3, h: 9 }, coal), at(0, -9, k.flame(40))]),
  ]),
  k.house(smithyBlock, {
    walls: glassy,
    roof: roofRed,
    ridge: 'u',
    rise: 56,
    base: false,
    left: [
      walls(84, 54),
      // The forge stands open.
      k.body(k.rect(-32, -44, 46, 46, 4), 'ink', {
        on: [k.glow(-9, -10, 36, 'flame', 1), at(-9, 0, k.flame(26))],
      }),
      k.stroke(k.line([-36, -44], [18, -44]), 'timber', 9),
      k.stroke(k.line([-36, -44], [18, -44]), 'wood', 5, 'base'),
      at(30, -16, k.window(13, 20, fireWindow)),
    ],
    right: [walls(76, 54), [-17, 17].map((x) => at(x, -14, k.window(15, 22, fireWindow)))],
    gableArt: at(0, -12, k.gear(13, 'gold')),
  }),
  at(-44, 42, [
    k.stump(14, 12),
    at(
      0,
      -13,
      k.body(
        k.poly(
          [
            [-24, -17],
            [17, -17],
            [26, -12],
            [13, -6],
            [8, 3],
            [-9, 3],
            [-11, -7],
          ],
          2,
        ),
        'iron',
        { line: 3 },
      ),
    ),
    at(6, -30, k.hammer(30, 'silver'), { rotate: -62 }),
  ]),
  at(66, 26, k.barrel(32, 'wood', 'iron', 'water')),
);

/**
 * Fire bowl on a thin post, with its foot at the origin. The bowl widens from 9 to 15, and the
 * flame starts 8 above the bowl's foot, so it rises from inside the rim: with the default height
 * of 34 that is y -42.
 */
const brazier = (height = 34) =>
  k.art(
    k.cylinder(6, height, coal, { line: 2.8 }),
    at(0, -height, [k.cylinder(9, 9, 'gold', { top: 15, line: 2.8 }), at(0, -8, k.flame(34))]),
  );

/**
 * The height 64 is repeated in the cobbles of both faces. Together with the rise of 88 it puts the
 * ridge at 152, on which the lifts of the ornaments in the drawing below depend.
 */
const hallBlock = { w: 0.86, d: 0.76, h: 64 };
/**
 * The base is 12 high, so house, braziers and roof ornaments are moved up by 12 together and use
 * coordinates measured from its top. The three shards start at a lift of 118, below the ridge at
 * 152, and are painted before the house; the roof therefore hides where they begin. The two gold
 * points start at 146, six below the ridge, so they seem to grow out of it. The loose shards at
 * the end are outside that group and stand on the ground.
 */
const hall = unit(
  k.glow(0, -70, 140, 'flame', 0.3),
  shadow({ w: 1.06, d: 0.96 }),
  k.box({ w: 1.06, d: 0.96, h: 12 }, coal),
  at(0, -12, [
    [-0.36, -0.12, 0.12].map((u) => at(...iso(u, -0.1, 118), shard(58, 26))),
    k.house(hallBlock, {
      walls: glassy,
      roof: roofRed,
      ridge: 'u',
      rise: 88,
      over: 0.1,
      rows: 6,
      base: false,
      left: [walls(90, 64), [-28, 0, 28].map((x) => at(x, -14, k.window(15, 36, fireWindow)))],
      right: [walls(80, 64), k.door(30, 48, ember, 'gold')],
      gableArt: [
        k.glow(0, -24, 26, 'flame', 0.8),
        at(0, -24, k.body(k.poly(k.around(4, 0, 0, 11, 17), 2), 'honey')),
      ],
    }),
    at(...iso(0.54, 0, 146), k.body(k.poly(k.around(4, 0, -10, 9, 22), 2), 'gold')),
    at(...iso(-0.5, 0, 146), k.body(k.poly(k.around(4, 0, -10, 9, 22), 2), 'gold')),
    at(...iso(0.5, 0.36), brazier()),
    at(...iso(0.5, -0.42), brazier()),
  ]),
  at(-92, 12, shard(52, 24, -12)),
  at(-78, 22, shard(34, 18, 10)),
);

/** Slim tower of volcanic glass: claws around its top, fire between them. */
const fireTower = (r: number, height: number, fire: number, on?: k.Art) =>
  k.art(
    k.cylinder(r, height, glassy, {
      top: r * 0.74,
      on: at(0, r * k.FLAT, walls(r * 2.2, height + r, Math.max(11, r * 0.42))),
    }),
    on,
    at(0, -height, [
      [-0.9, 0.9].map((side) =>
        k.body(
          k.poly(
            [
              [side * r * 0.5, -r * 0.1],
              [side * r * 1.3, -r * 0.5],
              [side * r * 0.95, -r * 1.7],
              [side * r * 0.75, -r * 0.6],
            ],
            3,
          ),
          obsidian,
        ),
      ),
      k.cylinder(r * 0.8, r * 0.3, 'gold', { top: r * 1.12, line: 3 }),
      at(0, -r * 0.26, k.flame(fire)),
      [-0.5, 0.5].map((side) =>
        k.body(
          k.poly(
            [
              [side * r * 0.5, r * 0.36],
              [side * r * 1.7, r * 0.1],
              [side * r * 1.5, -r * 1.1],
              [side * r * 1.1, -r * 0.26],
            ],
            3,
          ),
          glassy,
        ),
      ),
    ]),
  );

/**
 * The glass tower starts at -16 on a foot that is 18 high, which sinks it in by 2 and closes the
 * joint. Its radius shrinks from 44 to 44 * 0.74 = 32.56 over a height of 172, so at height 84 it
 * is about 38.4, and the gold hoop there gets 39 to lie just outside the wall. A different radius
 * or height of the tower needs a new hoop. The hoop sits between the first two windows, at 52 and
 * 98.
 */
const tower = unit(
  k.glow(0, -200, 120, 'flame', 0.6),
  shadow(0, 4, 92, 50),
  k.cylinder(66, 18, coal, { top: 58 }),
  at(-44, -8, shard(96, 38, -12)),
  at(46, -8, shard(112, 40, 12)),
  at(0, -16, [
    fireTower(44, 172, 112, [
      at(-4, 24, k.door(32, 50, ember, 'gold')),
      [
        [6, -52],
        [-6, -98],
        [4, -138],
      ].map(([x, y]) => at(x!, y!, k.window(15, 27, fireWindow))),
      k.hoops(39, [84], 'gold', 7),
    ]),
  ]),
  at(-56, 20, shard(52, 26, -10)),
  at(58, 20, shard(46, 24, 12)),
);

/**
 * Shared by the building site and the finished castle, so both stand on the same ground. Things on
 * it are placed with a lift of 12 in iso; leaving that out would sink them into the plot.
 */
const ground = k.plot(1.6, coal, k.mix('iron', 'ink', 0.4));

/** Lava running in a channel from one place to another, in cells. */
const channel = (...places: k.Point[]) => {
  // Places are given in cells and turned into drawing coordinates here, with the lift of 12 that
  // belongs to the plot. The result must therefore be added to the unit directly and not inside
  // another shifted group.
  const way = k.line(...places.map(([u, v]) => iso(u, v, 12)));
  // One path painted three times, widest first. The flame of 16 on a bed of 24 leaves 4 of dark
  // glass on either side, and the lemon line of 5 marks the middle. In another order the bed would
  // cover the lava.
  return k.art(
    k.stroke(way, obsidian, 24),
    k.stroke(way, 'flame', 16, 'base'),
    k.stroke(way, 'lemon', 5, 'base'),
  );
};

/** Tower with a steep red roof that ends in a flame. */
const spiked = (r: number, height: number, rise = r * 3) =>
  k.art(
    k.cylinder(r, height, glassy, {
      top: r * 0.86,
      on: at(0, r * k.FLAT, walls(r * 2.1, height + r, r * 0.55)),
    }),
    at(-1, -height * 0.36, k.window(r * 0.54, r * 1.05, fireWindow)),
    at(0, -height, [
      k.cylinder(r * 1.14, 9, 'gold', { line: 3 }),
      at(
        0,
        -9,
        k.cone(
          r * 1.26,
          rise,
          roofRed,
          crack(
            [
              [-r * 0.2, r],
              [-r * 0.3, -rise * 0.2],
              [r * 0.1, -rise * 0.4],
            ],
            5,
          ),
        ),
      ),
      at(0, -rise * 0.94, k.flame(r * 1.5)),
    ]),
  );

/**
 * The channel starts at the middle of the plot, which is under the unfinished keep: that block is
 * centred on -0.2 and 0.82 wide, so it reaches to 0.21. As the block is painted later, the lava
 * seems to come out from beneath its wall. Lava, scaffold and flame are set on top of the block at
 * its height of 40. Where a second tower is half built, its scaffold likewise starts at the height
 * of the wall, 52.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  ground,
  at(...iso(-0.58, -0.58, 12), [k.cylinder(25, 72, glassy, { on: at(0, 14, walls(54, 90)) })]),
  channel([0, 0], [0.34, 0.34], [0.34, 0.72]),
  at(...iso(-0.2, -0.2, 12), [
    k.box({ w: 0.82, d: 0.82, h: 40 }, glassy, { left: walls(84, 40), right: walls(84, 40) }),
    at(0, -40, [k.body(k.ellipse(0, 0, 46, 25), 'flame', { on: k.flat(k.ellipse(0, 0, 28, 14), 'lemon') })]),
    at(0, -40, k.scaffold({ w: 0.72, d: 0.72, h: 70 }, 'wood')),
    at(0, -62, k.flame(46)),
  ]),
  at(...iso(-0.58, 0.56, 12), spiked(28, 176)),
  at(...iso(0.56, -0.56, 12), [
    k.cylinder(25, 52, glassy, { on: at(0, 14, walls(54, 70)) }),
    at(0, -52, k.scaffold({ w: 0.26, d: 0.26, h: 36 })),
  ]),
  at(...iso(0.62, 0.06, 12), k.ashlars(2, 0.25, glassy)),
  at(...iso(0.58, 0.56, 12), k.ashlar(0.28, 24, glassy)),
  at(...iso(-0.06, 0.62, 12), at(0, 0, k.pickaxe(54), { rotate: -16 })),
);

/**
 * Corner towers are painted from the back to the front, and the last one, at (0.6, 0.6), hides the
 * corner where the two walls meet. The volcano is 186 high and not awake, so its three flames are
 * set at -186 by hand, and the flat ellipse after them covers their feet. The measures of both
 * walls are written twice, once for the box and once for its merlons; if they differ, the merlons
 * no longer sit on the wall. The first wall shows its left face with the gate, the second its
 * right face.
 */
const castle = unit(
  k.glow(0, -200, 170, 'flame', 0.55),
  shadow({ w: 1.6, d: 1.6 }),
  ground,
  at(...iso(-0.6, -0.6, 12), spiked(25, 140)),
  // The keep is a living volcano.
  at(...iso(-0.14, -0.14, 12), [
    at(14, -218, [puff(16, -70, 30, 0.5), puff(-8, -38, 26, 0.7)]),
    k.volcano(214, 186, { rock: coal, awake: false }),
    at(0, -186, [k.flame(92), at(-24, 0, k.flame(54)), at(25, 0, k.flame(50))]),
    k.flat(k.ellipse(0, -178, 34, 9), 'flame'),
    at(-38, -20, [k.window(18, 32, fireWindow)]),
    at(-24, -74, [k.window(16, 28, fireWindow)]),
    at(40, -58, [k.window(16, 28, fireWindow)]),
    k.hoops(45, [118], 'gold', 9),
  ]),
  at(...iso(-0.6, 0.6, 12), spiked(27, 88)),
  at(...iso(0.6, -0.6, 12), spiked(27, 88)),
  k.box({ u: 0.02, v: 0.6, w: 1, d: 0.12, h: 42, z: 12 }, glassy, {
    left: [
      walls(104, 42, 14),
      k.body(k.path('M-19 0L-19 -22C-19 -42 19 -42 19 -22L19 0Z'), 'gold', { line: 3 }),
      k.body(k.path('M-13 0L-13 -20C-13 -34 13 -34 13 -20L13 0Z'), 'flame', {
        line: 2.6,
        on: k.glow(0, -4, 20, 'lemon', 1),
      }),
      [-36, 36].map((x) => at(x, -38, k.pennant('red', 'gold', 27))),
    ],
  }),
  k.merlons({ u: 0.02, v: 0.6, w: 1, d: 0.12, h: 42, z: 12 }, 'left', glassy, 10),
  k.box({ u: 0.6, v: 0.02, w: 0.12, d: 1, h: 42, z: 12 }, glassy, {
    right: [walls(104, 42, 14), [-30, 4].map((x) => at(x, -38, k.pennant('red', 'gold', 27)))],
  }),
  k.merlons({ u: 0.6, v: 0.02, w: 0.12, d: 1, h: 42, z: 12 }, 'right', glassy, 10),
  at(...iso(0.6, 0.6, 12), spiked(21, 48, 54)),
);

// What gives lava: brown rock that is not yet glass.
const crust = k.mix('iron', 'brick', 0.38);

/** So warm that a lizard sleeps on it. */
const lizard = k.art(
  k.tube(
    [
      [22, 4],
      [40, 10],
      [50, 0],
      [44, -8],
    ],
    'lime',
    7,
    2.6,
  ),
  [-10, 12].map((x) =>
    k.tube(
      [
        [x, 2],
        [x - 5, 12],
      ],
      'lime',
      5,
      2.4,
    ),
  ),
  k.body(k.ellipse(4, -1, 26, 10), 'lime', {
    on: [-8, 4, 16].map((x) => k.flat(k.circle(x, -5, 3), 'leaf')),
  }),
  k.body(k.ellipse(-27, -5, 13, 10), 'lime', { line: 3 }),
  k.stroke(
    k.curve([
      [-34, -7],
      [-30, -4],
      [-26, -7],
    ]),
    'ink',
    2.6,
  ),
);
/**
 * The lizard is placed at -50 on a stone 56 high, so its belly overlaps the upper edge and it does
 * not float. It must stay after the stone in the list. The glow handed to the stone belongs to its
 * surface, the first one shines around it.
 */
const warmStone = unit(
  k.glow(0, -4, 66, 'flame', 0.9, 40),
  shadow(0, 2, 46, 22),
  k.stone(92, 56, 'iron', k.glow(0, 14, 56, 'flame', 1)),
  at(0, -50, lizard),
  at(40, 8, k.stone(24, 17, 'iron')),
);

/**
 * The two side cracks start exactly on points of the main one, (-22, -34) and (0, -78), and are
 * narrower, 9 and 8 against 11. Moving a shared point means changing it in both lists, or the
 * branch hangs loose. The small rock passes the brown paint because its default would be the dark
 * one.
 */
const cracked = unit(
  shadow(0, 2, 70, 34),
  at(34, -8, k.crag(58, 66, k.shade(crust, -0.06), 0.2)),
  k.crag(96, 116, crust, -0.1, [
    crack(
      [
        [-46, -12],
        [-22, -34],
        [-26, -58],
        [0, -78],
        [-4, -112],
      ],
      11,
    ),
    crack(
      [
        [-22, -34],
        [6, -24],
        [10, 14],
      ],
      9,
    ),
    crack(
      [
        [0, -78],
        [28, -66],
        [48, -40],
      ],
      8,
    ),
  ]),
  at(-42, 14, lump(28, 20, crust)),
  at(36, 18, k.grass(22)),
);

/** Round stone with a hole from which it smokes. */
const smoking = unit(
  shadow(0, 2, 62, 32),
  puff(22, -140, 20, 0.45),
  puff(4, -118, 20, 0.65),
  puff(-4, -92, 15, 0.85),
  k.cylinder(54, 40, crust, { top: 34 }),
  at(0, -40, k.body(k.ellipse(0, 0, 25, 13), 'ink', { on: k.glow(0, 6, 24, 'flame', 1) })),
  at(-50, 14, k.stone(26, 20, crust)),
  at(48, 16, k.stone(32, 22, k.shade(crust, 0.1))),
  at(14, 26, k.grass(20)),
);

/**
 * The jets start at y 4, inside the pool painted before them, so no gap opens at their foot. A
 * splash grows with its jet: a width of 14 gives a cloud of 18.2 by 14 at the tip. The middle jet
 * is listed last and so stands in front of the other two.
 */
const spring = unit(
  k.glow(0, -10, 110, 'flame', 0.5, 70),
  shadow(0, 4, 90, 46),
  at(-42, -22, k.crag(62, 76, crust, 0.2)),
  at(40, -24, k.crag(66, 92, k.shade(crust, -0.05), -0.2)),
  pool(70, 36, crust),
  // Three spouts, the highest in the middle.
  [
    [-26, -32, 9],
    [26, -38, 9],
    [0, -66, 14],
  ].map(([x, y, width]) => [
    k.tube(
      [
        [x!, 4],
        [x!, y!],
      ],
      'flame',
      width!,
    ),
    at(x!, y!, [k.body(k.cloud(0, 0, width! * 1.3, width!, 6), 'honey', { line: 2.8 })]),
  ]),
  at(-58, 20, k.stone(34, 26, crust)),
  at(56, 22, k.stone(40, 28, crust)),
);

/**
 * The long crack runs from x -96 to 94, past the outline at -90 and 90, so that it goes through
 * the hill from side to side without ending short of the edge. Its branch starts on the shared
 * point (2, -20). The trees lean apart, -10 and 14 degrees. The strokes beside the hill are
 * mirrored by the side factor; the first starts 78 from the middle and the second 13 further out.
 */
const hill = unit(
  shadow(0, 4, 96, 50),
  k.body(
    k.blob([
      [-90, 2],
      [-70, -40],
      [-46, -88],
      [0, -112],
      [48, -86],
      [72, -38],
      [90, 4],
      [42, 30],
      [-42, 30],
    ]),
    crust,
    {
      on: [
        crack(
          [
            [-96, -10],
            [-52, -22],
            [-34, -4],
            [2, -20],
            [30, 0],
            [60, -18],
            [94, -8],
          ],
          12,
        ),
        crack(
          [
            [2, -20],
            [-6, -52],
            [12, -64],
          ],
          9,
        ),
      ],
    },
  ),
  at(0, -84, k.cap(122, 'grass', 24)),
  at(-16, -112, k.fir(44, 30), { rotate: -10 }),
  at(30, -102, k.fir(36, 26), { rotate: 14 }),
  // It shakes stones off.
  at(-86, -54, k.stone(19, 15, crust), { rotate: -20 }),
  at(92, -58, k.stone(22, 17, crust), { rotate: 24 }),
  [-1, 1].map((side) =>
    [0, 1].map((index) =>
      k.stroke(
        k.curve([
          [side * (78 + index * 13), -24 - index * 4],
          [side * (86 + index * 13), -12],
          [side * (92 + index * 13), -2 + index * 3],
        ]),
        'cream',
        4,
        'light',
        0.8,
      ),
    ),
  ),
);

/**
 * Passing false to the pool leaves out its rim, since the dark ellipse here already takes that
 * place. Undefined would not do, because it brings back the default rim. The pool sits 5 lower
 * than the ellipse around it, so the dark inner wall shows 31 - 23 + 5 = 13 at the back and 3 at
 * the front, which makes the crater look deep. The flames come last and rise from the lava.
 */
const crater = unit(
  k.glow(0, -60, 120, 'flame', 0.6),
  shadow(0, 4, 106, 56),
  puff(-30, -148, 22, 0.4),
  puff(26, -140, 26, 0.5),
  k.cylinder(98, 72, crust, {
    top: 70,
    on: [
      crack(
        [
          [-38, -40],
          [-50, 0],
          [-44, 40],
        ],
        15,
      ),
      crack(
        [
          [22, -34],
          [34, 10],
          [26, 50],
        ],
        18,
      ),
    ],
  }),
  at(0, -72, [
    k.body(k.ellipse(0, 0, 58, 31), k.shade(crust, -0.3)),
    at(0, 5, pool(48, 23, false)),
    at(-16, 4, k.flame(56)),
    at(20, 8, k.flame(44)),
  ]),
  at(-84, 16, k.stone(34, 26, crust)),
  at(92, 24, k.grass(26)),
);

// What brings lava up.
const works = k.plot(1.6, crust, 'clay');

/**
 * The glow is centred one size above the foot, at the opening and not at the middle of the bucket,
 * and is painted first so that the bucket stands in front of it. A size of 42 gives a glow of
 * 37.8.
 */
const bucketOfLava = (size: number) =>
  k.art(k.glow(0, -size, size * 0.9, 'flame', 0.8), k.bucket(size, 'iron', 'flame'));

/**
 * The two posts have different feet but the same top: -22 - 118 and -10 - 130 both give -140. The
 * rear one is painted before the stone ring and the front one after it, which puts the ring
 * between them. The rope ends at -86, the top of a bucket of 42 hung at -44. The crossbeam follows
 * the rope and covers its upper end, and the roof comes last to hide the ends of the posts.
 */
const well = unit(
  shadow({ w: 1.6, d: 1.6 }),
  works,
  at(...iso(-0.06, -0.06, 12), [
    k.glow(0, -60, 100, 'flame', 0.8),
    at(
      -58,
      -22,
      k.tube(
        [
          [0, 0],
          [0, -118],
        ],
        'wood',
        12,
      ),
    ),
    k.cylinder(80, 42, crust, { on: at(0, 46, k.cobbles(crust, 166, 92, 18)) }),
    at(0, -42, pool(62, 32, false)),
    k.stroke(k.line([0, -136], [0, -86]), 'straw', 5),
    k.stroke(k.line([0, -136], [0, -86]), 'straw', 2.6, 'light'),
    at(0, -44, bucketOfLava(42)),
    k.tube(
      [
        [-58, -128],
        [58, -128],
      ],
      'wood',
      13,
    ),
    at(
      58,
      -10,
      k.tube(
        [
          [0, 0],
          [0, -130],
        ],
        'wood',
        12,
      ),
    ),
    at(70, -128, [
      k.tube(
        [
          [0, 0],
          [16, 0],
          [16, 18],
        ],
        'iron',
        6,
      ),
    ]),
    at(0, -120, k.roof({ w: 0.72, d: 0.72, h: 14 }, 52, roofRed)),
  ]),
  at(...iso(0.66, 0.16, 12), bucketOfLava(36)),
  at(...iso(0.16, 0.68, 12), bucketOfLava(36)),
  at(...iso(0.62, -0.62, 12), lump(40, 32)),
  at(...iso(-0.62, 0.66, 12), k.barrel(38, 'wood', 'iron', 'water')),
);

/** Beam engine over a bore hole. */
const pump = unit(
  shadow({ w: 1.6, d: 1.6 }),
  works,
  at(...iso(-0.58, 0.0, 12), [
    k.box({ w: 0.56, d: 0.66, h: 66 }, 'iron', {
      left: [
        k.planks('iron', 60, 66, 22),
        k.body(k.path('M-15 0L-15 -22C-15 -42 15 -42 15 -22L15 0Z'), 'ink', {
          on: k.glow(0, -4, 24, 'flame', 1),
        }),
      ],
      right: [
        k.planks('iron', 70, 66, 22),
        at(
          -14,
          -34,
          k.body(k.circle(0, 0, 13), 'milk', { on: [k.stroke(k.line([0, 0], [7, -6]), 'red', 3, 'base')] }),
        ),
        at(17, -34, k.gear(15, 'gold')),
      ],
    }),
    at(-14, -74, k.chimney(56, 'copper')),
  ]),
  at(...iso(0.16, -0.32, 12), [
    // The frame that carries the beam.
    [-30, 30].map((x) =>
      k.tube(
        [
          [x, 6],
          [0, -126],
        ],
        'wood',
        10,
      ),
    ),
    k.tube(
      [
        [-19, -40],
        [19, -40],
      ],
      'wood',
      8,
    ),
    k.tube(
      [
        [-112, -96],
        [46, -146],
      ],
      'copper',
      17,
    ),
    k.body(k.circle(0, -128, 13), 'gold'),
    at(
      -108,
      -97,
      k.tube(
        [
          [0, 0],
          [0, 40],
        ],
        'iron',
        8,
      ),
    ),
    k.body(k.path('M34 -162C58 -172 74 -150 66 -118L46 -118Z'), 'copper'),
    k.stroke(k.line([56, -120], [56, -24]), 'iron', 9),
    k.stroke(k.line([56, -120], [56, -24]), 'silver', 4, 'base'),
  ]),
  at(...iso(0.62, -0.5, 12), [k.cylinder(24, 40, 'copper'), k.hoops(24, [10, 32], 'gold', 6)]),
  k.tube([iso(0.66, -0.3, 34), iso(0.64, 0, 42), iso(0.62, 0.22, 40), iso(0.62, 0.26, 22)], 'copper', 15),
  at(...iso(0.52, 0.42, 12), [
    k.glow(0, 0, 90, 'flame', 0.7, 56),
    k.cylinder(54, 18, crust, { on: at(0, 32, k.cobbles(crust, 112, 60, 15)) }),
    at(0, -18, pool(42, 21, false)),
  ]),
  k.stroke(k.line([...iso(0.62, 0.28, 24)], [...iso(0.6, 0.34, 28 - 12)]), 'flame', 12, 'base'),
  at(...iso(-0.24, 0.66, 12), bucketOfLava(36)),
);

/**
 * The first ring is 5 wider than the second, so 2.5 of it stays visible on both sides as an
 * outline; for a radius of 15 the widths are 12.5 and 7.5. Each line crosses the whole wheel, so
 * three lines turned by 60 degrees make six spokes. The hub is last and hides their crossing.
 */
const valve = (r: number) =>
  k.art(
    k.stroke(k.circle(0, 0, r), 'red', r * 0.5 + 5),
    k.stroke(k.circle(0, 0, r), 'red', r * 0.5, 'base'),
    [0, 60, 120].map((turn) =>
      at(0, 0, k.stroke(k.line([0, -r], [0, r]), 'red', r * 0.3, 'base'), { rotate: turn }),
    ),
    k.body(k.circle(0, 0, r * 0.32), 'gold', { line: 2.4 }),
  );

/**
 * The pipes are fitted to the slope by hand, and their parts follow the same lines. At y -52 the
 * left pipe has reached x -91, which is where its gold band is centred; the band is 28 wide on a
 * pipe of 19. The valves lie on the upper stretches in the same way, so a moved pipe needs its
 * band and valve moved too. The flames are tied to the volcano's height of 172. In the tanks the
 * pools have no rim, because the copper wall already surrounds them.
 */
const pipedVolcano = unit(
  k.glow(0, -190, 130, 'flame', 0.6),
  shadow({ w: 1.6, d: 1.6 }),
  works,
  at(...iso(-0.2, -0.2, 12), [
    puff(28, -276, 26, 0.4),
    puff(-2, -254, 26, 0.6),
    k.volcano(232, 172, { rock: crust, awake: false }),
    at(0, -172, [k.flame(76), at(-22, 2, k.flame(44)), at(22, 2, k.flame(42))]),
    // Pipes tap it at both sides.
    k.tube(
      [
        [-34, -112],
        [-66, -118],
        [-88, -92],
        [-94, -6],
      ],
      'copper',
      19,
    ),
    k.tube(
      [
        [40, -92],
        [76, -96],
        [92, -66],
        [92, 4],
      ],
      'copper',
      19,
    ),
    [
      [-91, -52],
      [92, -38],
    ].map(([x, y]) => [k.body(k.rect(x! - 14, y! - 6, 28, 12, 3), 'gold', { line: 3 })]),
    at(-52, -116, valve(15)),
    at(62, -95, valve(15)),
  ]),
  at(...iso(-0.36, 0.6, 12), [
    k.cylinder(34, 46, 'copper'),
    k.hoops(34, [10, 36], 'gold', 6),
    at(0, -46, pool(25, 13, false)),
  ]),
  at(...iso(0.6, -0.36, 12), [
    k.cylinder(34, 46, 'copper'),
    k.hoops(34, [10, 36], 'gold', 6),
    at(0, -46, pool(25, 13, false)),
  ]),
  at(...iso(0.5, 0.5, 12), [
    k.glow(0, 0, 84, 'flame', 0.7, 50),
    k.cart(84, 'iron', [at(-16, 0, lump(34, 26)), at(18, 0, lump(34, 26)), at(0, -12, lump(32, 26))]),
  ]),
);

/**
 * Groups the drawings into families of twelve, six and three. Reductions are applied here and not
 * in the drawings, so each drawing keeps round coordinates of its own and can be resized as a
 * whole. Site and castle are left at full size, as they share one plot; scaling just one of them
 * would make the ground jump between the two.
 */
export const sets = [
  k.family('lava', [
    spark,
    coals,
    k.spaced(0.45, 0.44, k.scaled(0.82, stone)),
    k.spaced(0.43, 0.32, k.scaled(0.82, puddle)),
    mound,
    littleVolcano,
    hut,
    k.scaled(0.94, smithy),
    k.scaled(0.9, hall),
    tower,
    site,
    castle,
  ]),
  k.family('lavasource', [
    warmStone,
    cracked,
    smoking,
    k.scaled(0.86, spring),
    k.scaled(0.88, hill),
    k.scaled(0.8, crater),
  ]),
  k.family('lavagenerator', [well, pump, pipedVolcano]),
];
