/*
 * Builds stones, stone buildings and places where stone is worked out of the kit's parts, and
 * hands them over as three families. The pictures are put together once, when the module loads,
 * with parts given from back to front, so the order of arguments decides what covers what. Parts
 * are placed with `at`, often at a point that iso works out from a spot on the ground and a
 * height; negative y is up. Some constants, such as rock and keepBlock, tie several parts or
 * pictures together, so one change shows in many places.
 */
import * as k from '../kit.ts';

const { at, iso, shadow, unit } = k;

/**
 * The broad light streak runs from x = -44 to 44 while the outline spans -36 to 38, so neither end
 * stops inside the stone. A wider outline needs a longer streak.
 */
const pebble = unit(
  shadow(2, 6, 44, 20),
  k.body(
    k.blob([
      [-36, -2],
      [-26, -28],
      [4, -38],
      [32, -24],
      [38, 0],
      [16, 16],
      [-20, 14],
    ]),
    k.mix('slate', 'silver', 0.5),
    {
      gloss: true,
      on: [
        k.stroke(
          k.curve([
            [-44, -2],
            [-10, -12],
            [14, -4],
            [44, -16],
          ]),
          'milk',
          7,
          'light',
          0.9,
        ),
        k.stroke(
          k.curve([
            [-30, 12],
            [0, 4],
            [40, 2],
          ]),
          'milk',
          3.4,
          'light',
          0.7,
        ),
      ],
    },
  ),
);

/**
 * Rows hold x, y, width, height, paint and shade. Numbers and names share an array, so TypeScript
 * sees string | number and the casts are needed; they check nothing at run time. Rows are painted
 * in list order, the one farthest up first.
 */
const pebbles = unit(
  shadow(0, 2, 66, 30),
  [
    [-4, -34, 46, 34, 'stone', 0.1],
    [-34, -8, 52, 40, 'slate', 0.2],
    [30, -10, 54, 42, 'stone', 0.05],
    [-2, -12, 46, 34, 'clay', 0.3],
    [-18, 12, 44, 30, 'stone', 0.2],
    [18, 12, 42, 30, 'slate', 0.3],
    [46, 10, 24, 18, 'clay', 0.3],
  ].map(([x, y, w, h, paint, light]) =>
    at(
      x as number,
      y as number,
      k.stone(w as number, h as number, k.shade(paint as k.ColorName, light as number)),
    ),
  ),
);

/**
 * The cap stones start at 38 on a wall 40 high and so overlap it by 2. Index 0 to 3 gives them
 * heights 20, 25, 20, 25 and shades 0.16, 0.13, 0.10, 0.07. The leaves come before the wall and
 * show from behind it.
 */
const lowWall = unit(
  shadow(0, 2, 86, 42),
  at(-34, -30, k.leaves(4, 30, 110)),
  k.box({ w: 0.92, d: 0.24, h: 40 }, 'stone', {
    left: k.cobbles('stone', 94, 40, 20),
    right: k.cobbles('stone', 30, 40, 20),
  }),
  [-0.36, -0.12, 0.12, 0.36].map((u, index) =>
    at(...iso(u, 0.01, 38), k.stone(38, 20 + (index % 2) * 5, k.shade('stone', 0.16 - index * 0.03))),
  ),
  at(...iso(-0.3, 0.16), k.flower(34, k.blossom(10, 'milk'))),
  at(...iso(0.2, 0.2), k.grass(22)),
);

/** Two stones that carry a third. */
const arch = unit(
  shadow(0, 4, 88, 44),
  at(-50, 0, k.crag(56, 104, k.shade('stone', -0.06), 0.1)),
  at(50, 4, k.crag(60, 108, 'stone', -0.1)),
  at(
    0,
    -98,
    k.body(
      k.poly(
        [
          [-88, 8],
          [-80, -26],
          [-30, -40],
          [44, -38],
          [86, -18],
          [84, 12],
          [20, 18],
          [-50, 20],
        ],
        11,
      ),
      k.shade('stone', 0.08),
      {
        on: [
          k.flat(k.cloud(-20, -36, 58, 14, 9), 'moss'),
          k.stroke(k.line([10, 20], [18, -10], [40, -22]), 'stone', 3, 'line', 0.5),
        ],
      },
    ),
  ),
  at(-62, -82, k.leaves(4, 26, 120)),
  at(0, 8, k.flower(30, k.blossom(9, 'milk'))),
  at(-78, 14, k.grass(24)),
  at(78, 18, k.stone(24)),
);

/** Round hut without mortar, turf on its crown. */
const hut = unit(
  shadow(0, 2, 88, 46),
  k.body(k.domeShape(66, 92), 'stone', { on: at(0, 40, k.cobbles('stone', 150, 140, 21)) }),
  at(2, -80, k.cap(78, 'leaf', 14)),
  at(20, -92, k.flower(20, k.blossom(8, 'lemon'), { leaves: false })),
  at(-14, 26, [
    k.body(k.path('M-26 4L-26 -30C-26 -66 26 -66 26 -30L26 4Z'), k.shade('stone', 0.24)),
    k.door(32, 44, 'timber', 'timber'),
  ]),
  at(40, -14, k.window(18, 22)),
  at(-70, 12, k.stone(28, 20)),
  at(66, 16, k.barrel(28)),
);

/**
 * The chimney is painted before the house, so the roof covers its foot. Wall art uses the wall's
 * own coordinates: y = 0 is the foot, where the door stands, and the windows sit 15 higher.
 */
const cottage = unit(
  shadow(0, 0, 96),
  at(-32, -72, k.chimney(58, 'stone')),
  k.house(
    { w: 0.64, d: 0.76, h: 54 },
    {
      ridge: 'v',
      roof: 'blue',
      walls: 'stone',
      rise: 60,
      over: 0.09,
      left: [k.cobbles('stone', 64, 54, 15), k.door(28, 42, 'timber', 'cream')],
      right: [
        k.cobbles('stone', 76, 54, 15),
        [-18, 18].map((x) => at(x, -15, k.window(19, 22, { flowers: 'pink' }))),
      ],
      gableArt: at(0, -8, k.window(16, 20)),
    },
  ),
  at(-76, 16, k.bush(40, 32, 'leaf', k.at(0, -4, k.blossom(8, 'pink')))),
  at(76, 16, k.bush(32)),
);

/**
 * The heights stack: on a tower of 124 the top group starts at 122, overlapping by 2. Inside it
 * the cone starts at 10 and is 58 tall, so the flag stands at 68. The sails come after this group
 * to pass in front of the roof.
 */
const mill = unit(
  shadow(0, 2, 96, 52),
  k.patch(72, 'grass', 8),
  k.cylinder(48, 124, 'stone', { top: 36, on: at(0, 30, k.cobbles('stone', 110, 170, 19)) }),
  at(-16, 26, k.door(30, 44, 'timber', 'cream')),
  at(20, -30, k.window(17, 24)),
  at(0, -122, [
    k.cylinder(42, 10, 'cream', { line: 3 }),
    at(0, -10, k.cone(46, 58, 'blue')),
    at(0, -68, k.flag(30, 'red')),
  ]),
  at(-12, -112, k.sails(86, 'cream', 'timber')),
  at(54, 20, k.sack(36)),
  at(80, 14, k.sack(28)),
);

/**
 * The base of 26 and the shaft of 134 end at 160; the crown starts at 158 to hide the seam. The
 * flame comes before the battlements, so they cover its foot.
 */
const watchtower = unit(
  shadow(0, 2, 90, 48),
  k.cylinder(52, 26, k.shade('stone', -0.08), { top: 46, on: at(0, 30, k.cobbles('stone', 120, 70, 18)) }),
  at(0, -26, k.cylinder(38, 134, 'stone', { top: 33, on: at(0, 24, k.cobbles('stone', 90, 170, 17)) })),
  at(-8, 24, [k.door(28, 44, 'timber', 'cream')]),
  [
    [8, -66],
    [-8, -108],
  ].map(([x, y]) => at(x!, y!, k.window(15, 24))),
  at(0, -158, [
    k.cylinder(50, 20, k.shade('stone', 0.1), { top: 54, on: at(0, 30, k.cobbles('stone', 120, 60, 13)) }),
    at(0, -30, k.flame(58)),
    at(0, -22, k.battlements(54, 'stone', 6)),
    at(40, -34, k.flag(54, 'blue')),
  ]),
  at(-64, 14, k.ashlar(0.22)),
  at(62, 18, k.grass(24)),
);

/** Corner turret that juts out of a wall at (0, 0). */
const bartizan = (r: number, height: number) =>
  k.art(
    k.body(k.path(`M${-r} 0L0 ${r * 2}L${r} 0Z`), k.shade('stone', -0.12)),
    k.cylinder(r, height, 'stone', { on: at(0, 10, k.cobbles('stone', r * 2, height + 10, 12)) }),
    at(0, -height * 0.34, k.window(9, 15)),
    at(0, -height, [
      k.cone(r * 1.3, r * 2.5, 'blue'),
      at(0, -r * 2.5, k.body(k.circle(0, -2, 5), 'gold', { line: 2.4 })),
    ]),
  );

/**
 * Shared by the tower and both rows of merlons, which need the same block to sit on its edges. The
 * turrets repeat its half width, 0.8 / 2 = 0.4, as plain numbers and have to be moved by hand.
 */
const keepBlock = { w: 0.8, d: 0.8, h: 148 };
/**
 * The rear turret is painted before the tower, which hides its lower part; the two at the side
 * corners come after it and jut out in front. Those start at 118 and are 46 high, so their roofs
 * begin at 164, above the wall top at 148.
 */
const keep = unit(
  shadow({ w: 0.92, d: 0.92 }),
  k.box({ w: 0.92, d: 0.92, h: 20 }, k.shade('stone', -0.06), {
    left: k.cobbles('stone', 100, 20, 20),
    right: k.cobbles('stone', 100, 20, 20),
  }),
  at(...iso(-0.4, -0.4, 130), bartizan(17, 40)),
  k.box(keepBlock, 'stone', {
    left: [
      k.cobbles('stone', 84, 150, 17),
      at(0, -18, k.door(34, 48, 'timber', 'gold')),
      at(0, -128, k.pennant('blue', 'gold', 44)),
      [-24, 24].map((x) => at(x, -86, k.window(14, 24))),
    ],
    right: [
      k.cobbles('stone', 84, 150, 17),
      [-18, 18].map((x) => [at(x, -86, k.window(14, 24)), at(x, -38, k.window(14, 22))]),
    ],
  }),
  k.merlons(keepBlock, 'left', 'stone', 12),
  k.merlons(keepBlock, 'right', 'stone', 12),
  at(0, -150, k.flag(72, 'blue', at(24, -54, k.flat(k.circle(0, 0, 7), 'gold', 'light')))),
  at(...iso(-0.4, 0.4, 118), bartizan(18, 46)),
  at(...iso(0.4, -0.4, 118), bartizan(18, 46)),
);

const site = unit(
  k.castleSite({ walls: 'stone', roof: 'blue', flag: 'red' }),
  at(...iso(0.16, 0.5, 10), k.ashlars(2, 0.2)),
  at(...iso(-0.3, 0.86, 0), k.flag(42, 'blue')),
);

/**
 * The landmark is stacked by plain numbers: 92 for the lower storey, then 54 of wall and 74 of
 * roof make 220, and the gold ball at 218 sits on the tip. The merlons repeat the size of the
 * lower box and must change with it.
 */
const castle = unit(
  k.castle({
    walls: 'stone',
    roof: 'blue',
    trim: 'gold',
    flag: 'red',
    plan: k.fourTowers(
      k.landmark(
        0,
        0,
        k.art(
          // Three storeys, each smaller than the one below.
          k.box({ w: 0.9, d: 0.9, h: 92 }, 'stone', {
            left: k.cobbles('stone', 92, 92, 17),
            right: k.cobbles('stone', 92, 92, 17),
          }),
          k.merlons({ w: 0.9, d: 0.9, h: 92 }, 'left', 'stone', 11),
          k.merlons({ w: 0.9, d: 0.9, h: 92 }, 'right', 'stone', 11),
          k.house(
            { w: 0.56, d: 0.56, h: 54, z: 92 },
            {
              walls: k.shade('stone', 0.2),
              roof: 'blue',
              rise: 74,
              surface: 'bricks',
              base: false,
              left: [-14, 14].map((x) => at(x, -17, k.window(15, 26))),
              right: [-14, 14].map((x) => at(x, -17, k.window(15, 26))),
            },
          ),
          at(0, -218, k.body(k.circle(0, 0, 7), 'gold', { line: 2.8 })),
        ),
      ),
    ),
  }),
);

/**
 * Base colour of all six stonesource pictures. They only shade it, so a new mix shifts the whole
 * family and keeps the contrast between neighbouring rocks.
 */
const rock = k.mix('stone', 'clay', 0.35);

const boulder = unit(
  shadow(0, 2, 56, 28),
  at(-22, -6, k.grass(30)),
  k.crag(70, 52, rock, -0.1),
  at(30, 8, k.stone(24, 17, rock)),
  at(-30, 10, k.grass(20)),
);

/**
 * The four rocks go from back to front and get lighter on the way, with shades -0.06, 0, 0.08 and
 * 0.14. That step sets them apart, as they share one colour and lean almost alike.
 */
const outcrop = unit(
  shadow(0, 2, 84, 42),
  at(-16, -8, k.crag(92, 84, k.shade(rock, -0.06), -0.5)),
  at(40, 0, k.crag(70, 62, rock, -0.6)),
  at(-46, 8, k.crag(56, 44, k.shade(rock, 0.08), -0.6)),
  at(10, 16, k.crag(62, 38, k.shade(rock, 0.14), -0.6)),
  at(-70, 20, k.grass(22)),
  at(62, 18, k.grass(28)),
  at(-8, -82, k.grass(18)),
);

/** Moss grows on its shady side. */
const mossy = unit(
  shadow(0, 2, 62, 32),
  at(34, -6, k.crag(62, 64, k.shade(rock, -0.08), 0.2)),
  k.crag(
    104,
    108,
    rock,
    -0.16,
    [
      [-40, -46, 22, 30],
      [-18, -92, 30, 13],
      [10, -36, 13, 9],
      [-16, -8, 26, 12],
    ].map(([x, y, rx, ry]) => k.body(k.cloud(x!, y!, rx!, ry!, 8), 'pine', { line: 2.6 })),
  ),
  at(-50, 10, k.leaves(5, 34, 130, 'leaf')),
  at(46, 14, k.flower(34, k.blossom(9, 'lemon'))),
);

/**
 * The milk patch starts at y = -160, a little above the 154 of the rear peak, so no rock shows
 * over it. It is passed to crag as that rock's own art and moves along with it.
 */
const ridge = unit(
  shadow(0, 2, 90, 46),
  at(
    4,
    -16,
    k.crag(
      74,
      154,
      k.shade(rock, -0.06),
      0.1,
      k.flat(
        k.poly(
          [
            [-40, -160],
            [40, -160],
            [24, -106],
            [8, -122],
            [-8, -104],
            [-28, -120],
          ],
          4,
        ),
        'milk',
      ),
    ),
  ),
  at(-42, -2, k.crag(72, 112, rock, -0.1)),
  at(48, 0, k.crag(70, 122, k.shade(rock, 0.05), 0.1)),
  at(-66, 14, k.crag(44, 50, k.shade(rock, 0.1))),
  at(-2, 18, k.crag(72, 62, k.shade(rock, 0.12), 0.2)),
  at(-34, 24, k.fir(54, 36)),
  at(64, 20, k.fir(44, 30)),
);

/**
 * Remainders make the stones look uneven yet come out the same on each run. Index 0 to 3 gives
 * heights 46, 64, 55, 46 and shades 0, 0.15, 0.1, 0.05. Heights repeat after three stones and
 * shades after four, so no two of the eight match in both.
 */
const stoneRing = unit(
  shadow(0, 0, 84, 48),
  k.patch(70, 'leaf', 0),
  k.glow(0, 0, 60, 'lemon', 0.4, 34),
  k.ring(8, 62, (index) =>
    k.crag(34, 46 + ((index * 5) % 3) * 9, k.shade(rock, ((index * 3) % 4) * 0.05), index % 2 ? 0.2 : -0.2),
  ),
  at(0, 6, k.flower(34, k.blossom(13, 'lemon', { petals: 8, wide: 0.5 }))),
);

/** Steps cut into a hill, blocks at its foot. */
const quarry = unit(
  shadow(0, 2, 100, 56),
  at(-34, -40, k.crag(78, 116, k.shade(rock, -0.06), 0.1)),
  at(36, -40, k.crag(78, 134, k.shade(rock, -0.02), -0.1)),
  k.box({ w: 0.98, d: 0.94, h: 22 }, k.shade(rock, 0.12)),
  k.box({ u: -0.12, v: -0.12, w: 0.72, d: 0.68, h: 26, z: 22 }, k.shade(rock, 0.16)),
  k.box({ u: -0.24, v: -0.24, w: 0.46, d: 0.42, h: 26, z: 48 }, k.shade(rock, 0.2)),
  at(...iso(-0.26, -0.24, 74), k.ashlar(0.2, 18, k.shade('stone', 0.2))),
  at(...iso(-0.32, 0.3, 22), k.ladder(34, 8, 15, 'wood')),
  at(...iso(0.3, -0.16, 22), k.ashlars(2, 0.2, k.shade('stone', 0.2))),
  at(...iso(0.3, 0.34, 22), at(0, 0, k.pickaxe(50), { rotate: 18 })),
  at(-72, 8, k.fir(50, 34)),
  at(72, 10, k.crag(36, 34, rock)),
);

/** A stone man who is still half a block. */
const statue = k.art(
  k.ashlar(0.26, 34, 'silver'),
  at(0, -30, [
    k.body(
      k.blob([
        [-17, 0],
        [-15, -28],
        [0, -36],
        [15, -28],
        [17, 0],
      ]),
      'silver',
    ),
    at(0, -46, [k.body(k.circle(0, 0, 15), 'silver'), k.hats.crown(14, 'silver', 'silver')]),
    k.stroke(
      k.curve([
        [-6, -47],
        [-5, -46],
      ]),
      'silver',
      4,
    ),
    k.stroke(
      k.curve([
        [6, -47],
        [7, -46],
      ]),
      'silver',
      4,
    ),
  ]),
);

/**
 * Ground of the three workplaces below. Its side of 1.6 has to match their shadows, and things
 * that stand on it are placed at height 12.
 */
const yard = (paint: k.Paint = 'sand') => k.plot(1.6, 'stone', paint);

/**
 * The pit gets its blocks as an argument, so they lie in it and not on the yard. The pickaxe is
 * tilted by the inner `at` and placed by the outer one, with `moving` in between, so the tilt
 * stays part of what moves.
 */
const masonPit = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard(),
  at(
    0,
    -12,
    k.pit(1.16, 52, 'stone', 'sand', [
      at(...iso(-0.2, -0.16), k.ashlars(2, 0.24)),
      at(...iso(0.16, -0.3), k.ashlar(0.2)),
    ]),
  ),
  at(...iso(-0.5, 0.1, 12), k.ladder(58, -8, 16, 'wood')),
  at(...iso(0.6, -0.6, 12), k.ashlars(2, 0.26)),
  at(...iso(-0.66, -0.5, 12), k.hoist(126, 74, 'wood', at(0, 16, k.ashlar(0.22)), 66)),
  at(...iso(-0.62, 0.64, 12), k.barrel(38)),
  at(...iso(0.68, 0.5, 12), k.moving('pickaxe', at(0, 0, k.pickaxe(56), { rotate: -14 }))),
  at(...iso(0.62, 0.64, 12), k.ashlar(0.2)),
);

/**
 * The beam over the gate is one line drawn twice, 10 wide and then 6 wide, which leaves an edge of
 * 2 on either side; both need the same ends. The gable hammers are turned by 40 and -40, one of
 * them flipped, and so cross as mirror images.
 */
const workshop = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard(),
  at(-30, -120, k.chimney(60, 'stone')),
  k.house(
    { u: -0.26, v: -0.2, w: 0.86, d: 0.84, h: 84, z: 12 },
    {
      ridge: 'u',
      roof: 'blue',
      walls: 'stone',
      rise: 76,
      over: 0.1,
      rows: 6,
      left: [
        k.cobbles('stone', 86, 84, 17),
        // The wide gate of the workshop.
        k.body(k.rect(-34, -58, 50, 60, 4), 'ink', { line: 3.4, on: k.glow(-8, -14, 44, 'flame', 0.9) }),
        k.stroke(k.line([-38, -58], [20, -58]), 'timber', 10),
        k.stroke(k.line([-38, -58], [20, -58]), 'wood', 6, 'base'),
        at(32, -30, k.window(15, 24)),
      ],
      right: [k.cobbles('stone', 84, 84, 17), [-18, 18].map((x) => at(x, -28, k.window(18, 26)))],
      gableArt: at(0, -20, [
        at(0, 14, k.hammer(36), { rotate: 40 }),
        at(0, 14, k.hammer(36), { rotate: -40, flip: true }),
      ]),
    },
  ),
  at(...iso(-0.5, 0.54, 12), k.ashlars(2, 0.26)),
  at(...iso(0.6, 0.6, 12), k.moving('statue', statue)),
  at(...iso(0.6, 0, 12), [k.ashlar(0.3, 24), at(-8, -22, k.hammer(34), { rotate: 64 })]),
  at(...iso(0.58, -0.5, 12), k.ashlars(2, 0.24, k.shade('stone', 0.15))),
);

/** Crane turned by a treadwheel, on a tower of its own. */
const craneTower = { u: -0.4, v: 0.06, w: 0.62, d: 0.62, h: 100, z: 12 };
/**
 * The crane's mast stands at iso(-0.4, 0.06, 112), the centre of craneTower and its top, 12 + 100;
 * if the tower moves or grows, this point has to follow. The rope runs from (144, -112) down to y
 * = 6 and the load's own point is (144, 4), so they overlap by 2 and show no gap. The gold disc
 * comes after the rope and covers its upper end.
 */
const greatCrane = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard(),
  at(...iso(0.3, -0.66, 12), k.ashlars(3, 0.24, k.shade('stone', 0.12))),
  k.box(craneTower, 'stone', {
    left: [k.cobbles('stone', 66, 100, 16), k.door(32, 48, 'timber', 'gold'), at(0, -64, k.window(15, 22))],
    right: k.cobbles('stone', 66, 100, 16),
  }),
  k.wall(
    craneTower,
    'right',
    at(2, -52, [
      at(7, 4, k.stroke(k.circle(0, 0, 40), 'wood', 12)),
      k.turning('wheel', k.waterWheel(42, 'wood')),
    ]),
  ),
  k.merlons(craneTower, 'left', 'stone', 11),
  k.merlons(craneTower, 'right', 'stone', 11),
  at(...iso(-0.4, 0.06, 112), [
    k.stroke(k.line([-78, -62], [0, -106], [146, -118]), 'timber', 5),
    k.tube(
      [
        [-4, 0],
        [58, -86],
      ],
      'wood',
      9,
    ),
    k.tube(
      [
        [0, 4],
        [0, -104],
      ],
      'wood',
      15,
    ),
    k.tube(
      [
        [-82, -58],
        [148, -114],
      ],
      'wood',
      15,
    ),
    at(-72, -46, k.ashlar(0.2, 24, 'iron')),
    k.moving(
      'rope',
      [
        k.stroke(k.line([144, -112], [144, 6]), 'timber', 6),
        k.stroke(k.line([144, -112], [144, 6]), 'straw', 3, 'base'),
      ],
      [144, -112],
    ),
    k.body(k.circle(144, -112, 12), 'gold'),
    k.moving(
      'load',
      [
        k.stroke(k.line([122, 30], [144, 4], [166, 30]), 'timber', 4),
        at(144, 50, k.ashlar(0.34, 30, k.shade('stone', 0.16))),
      ],
      [144, 4],
    ),
    at(0, -104, k.flag(44, 'blue')),
  ]),
  at(...iso(0.5, 0.5, 12), k.ashlars(2, 0.25)),
  at(...iso(-0.1, 0.66, 12), k.barrel(34)),
);

/**
 * The order of pictures in a family is set here, not where they are drawn. The arch is scaled to
 * 0.84 as a finished picture, so the numbers in its drawing stay at full size.
 */
export const sets = [
  k.family('stone', [
    pebble,
    pebbles,
    lowWall,
    k.scaled(0.84, arch),
    hut,
    cottage,
    mill,
    watchtower,
    keep,
    site,
    castle,
  ]),
  k.family('stonesource', [boulder, outcrop, mossy, ridge, stoneRing, quarry]),
  k.family('stonegenerator', [masonPit, workshop, greatCrane]),
];
