/*
 * Builds the wagon drawings, from a single wheel up to a castle on wheels, and exports them as
 * three families in `sets`. Each drawing is put together once, while the module loads: small
 * builders return pieces of art, and the units place those pieces with at and iso. Later art
 * covers earlier art, so a unit starts with its shadow and then runs roughly from back to front.
 * Builders and shared paints are const values used during loading, so they must stay above the
 * drawings that call them.
 */
import * as k from '../kit.ts';

/**
 * iso turns a floor position u, v and a height z into a pair, which is spread into the x and y of
 * at. Widths and depths are floor units, about 100 drawing units of wall to 1, while z and h are
 * drawing units already: w 0.8 with h 58 is a wall 80 wide and 58 high.
 */
const { at, iso, shadow, unit } = k;

/**
 * The two offset rings lie behind the wheel and give it thickness. The rotation sits on an inner
 * at(0, 0), so rings and wheel tilt together about the wheel's own centre and the outer call only
 * moves the result.
 */
const wheel = unit(
  shadow(4, 2, 52, 22),
  at(26, -4, k.stone(38, 28)),
  at(
    -4,
    -42,
    at(
      0,
      0,
      [
        at(6, 3, [
          k.stroke(k.circle(0, 0, 36), 'wood', 17),
          k.stroke(k.circle(0, 0, 36), 'wood', 12, 'dark'),
        ]),
        k.wheel(41, 'wood', 8),
      ],
      { rotate: 10 },
    ),
  ),
  at(-34, 4, k.grass(22)),
);

/**
 * Painted from far to near along v: back wheel at -0.32, bar, front wheel at 0.32, gold cap at
 * 0.34. The bar and cap sit at height 36 because the wheels have radius 36, which puts their hubs
 * there.
 */
const axle = unit(
  shadow(0, 0, 70, 38),
  k.standingWheel(0.02, -0.32, 36, 'red'),
  k.tube([iso(0.02, -0.34, 36), iso(0.02, 0.3, 36)], 'timber', 11),
  k.standingWheel(0.02, 0.32, 36, 'red'),
  at(...iso(0.02, 0.34, 36), k.body(k.ellipse(0, 0, 7, 8), 'gold', { line: 2.4 })),
);

/**
 * The load comes before the body, so the boards hide its lower half. One shaft is painted before
 * the body and the other last, running through the wheel's centre at (-38, -20); move the wheel
 * and that shaft's first point must move too. Odd entries of the load are fruit, even ones
 * foliage.
 */
const barrow = unit(
  shadow(2, 4, 78, 30),
  k.tube(
    [
      [-44, -34],
      [20, -38],
      [80, -56],
    ],
    'timber',
    8,
  ),
  [
    [-24, -58],
    [4, -62],
    [28, -56],
    [-8, -74],
    [16, -76],
  ].map(([x, y], index) =>
    at(x!, y!, k.at(0, 0, index % 2 ? k.fruit(17, 'flame') : k.foliage(20, 18, 'lime'))),
  ),
  k.body(
    k.poly(
      [
        [-46, -62],
        [52, -62],
        [32, -22],
        [-26, -22],
      ],
      [5, 5, 10, 10],
    ),
    'wood',
    { on: at(0, -22, k.planks('wood', 110, 44, 14)) },
  ),
  k.tube(
    [
      [-50, -62],
      [56, -62],
    ],
    'clay',
    7,
  ),
  k.tube(
    [
      [26, -24],
      [38, 2],
    ],
    'timber',
    8,
  ),
  at(-38, -20, k.wheel(25, 'red')),
  k.tube(
    [
      [-38, -20],
      [20, -30],
      [84, -50],
    ],
    'timber',
    8,
  ),
);

/** An open cart: floor and side boards on wheels. */
const bed = (w: number, d: number, up: number, h: number, paint: k.Paint) =>
  k.box({ w, d, h, z: up }, paint, {
    left: k.planks(paint, w * 100, h, h / 2),
    right: k.planks(paint, d * 100, h, h / 2),
  });

/**
 * The cloud and the strands on it scale with width and height, so one builder serves both the big
 * load of the hay cart and the small one of the broken cart.
 */
const hay = (width: number, height: number) =>
  k.art(
    k.body(k.cloud(0, -height * 0.44, width / 2, height * 0.56, 11), 'straw', {
      on: k.times(16, (index) => {
        // Multiplying by 37 and 23 and taking the remainder scatters the strands without random
        // numbers, so the drawing is the same on each load. For index 1, width 138 and height 78,
        // x is (0.37 - 0.5) * 138 * 0.8, about -14.4, and y is -78 * 0.33, about -25.7. x stays
        // within 0.4 of the width on either side.
        const [x, y] = [
          (((index * 37) % 100) / 100 - 0.5) * width * 0.8,
          -height * (0.1 + ((index * 23) % 80) / 100),
        ];
        // index % 3 makes the strands lean by 9, 1 or -7 while each rises 11, and the tone
        // alternates, so they don't read as a regular pattern.
        return k.stroke(
          k.line([x, y], [x + 9 - (index % 3) * 8, y - 11]),
          'straw',
          2.8,
          index % 2 ? 'dark' : 'light',
        );
      }),
    }),
  );

const hayCart = unit(
  shadow(0, 0, 92, 50),
  k.axled(
    { w: 0.76, d: 0.5 },
    [
      k.tube([iso(0.4, 0, 26), iso(0.72, 0, 10)], 'timber', 8),
      bed(0.78, 0.46, 22, 24, 'wood'),
      at(0, -44, hay(138, 78)),
      at(
        26,
        -96,
        k.tube(
          [
            [0, 0],
            [30, -42],
          ],
          'clay',
          6,
        ),
      ),
    ],
    { r: 25 },
  ),
);

/**
 * The vault repeats the bed's z 24 and h 26 so that the canvas starts at the boards' top edge, 50.
 * In the end art the dark opening comes first and the head second, raised by 14 so that it looks
 * out of the opening.
 */
const covered = unit(
  shadow(0, 0, 100, 54),
  k.axled(
    { w: 0.84, d: 0.5 },
    [
      k.tube([iso(0.4, 0, 24), iso(0.78, 0, 12)], 'timber', 8),
      bed(0.84, 0.46, 24, 26, 'teal'),
      k.vault({ w: 0.78, d: 0.44, h: 26, z: 24 }, 62, 'cream', {
        hoops: 4,
        end: 'timber',
        trim: 'cream',
        endArt: at(
          0,
          0,
          [k.flat(k.ellipse(0, -22, 15, 22), 'ink', 'line', 0.7), k.head(12, { hair: 'honey' })].map(
            (one, index) => at(0, index ? -14 : 0, one),
          ),
        ),
      }),
    ],
    { r: 27, wheels: 'honey' },
  ),
  at(...iso(0.1, 0.3, 34), at(0, 0, k.bucket(17, 'silver', false))),
);

interface Van {
  w: number;
  d: number;
  /**
   * Height of the walls' foot. Pass 0 when the caller already lifts the van through iso, as the
   * upper storey does, or the height is added twice.
   */
  up: number;
  h: number;
  paint?: k.Paint;
  trim?: k.Paint;
  /**
   * Windows on the left wall only; the right wall carries the door.
   */
  windows?: number;
}

/** The walls of a painted caravan: panels, gilded beams, shuttered windows, the door at its end. */
const van = (
  { w, d, up, h, paint = 'red', trim = 'gold', windows = 2 }: Van,
  end: k.Art = k.door(24, 40, 'teal', trim),
) => {
  // Each beam is a stroke 8 wide with one of 4.6 over it, which leaves an edge of 1.7 on both
  // sides. The beams run 3 inside the foot and the top of the wall.
  const frame = (width: number) => [
    k.stroke(k.line([-width / 2, -3], [width / 2, -3]), trim, 8),
    k.stroke(k.line([-width / 2, -3], [width / 2, -3]), trim, 4.6, 'base'),
    k.stroke(k.line([-width / 2, -h + 3], [width / 2, -h + 3]), trim, 8),
    k.stroke(k.line([-width / 2, -h + 3], [width / 2, -h + 3]), trim, 4.6, 'base'),
  ];
  // Windows are centred in equal shares of the wall: two on a width of 0.8 land at -19.2 and 19.2,
  // three on a width of 1 at -32, 0 and 32. The default door in `end` reads `trim`, which works
  // because parameters are filled from left to right; `end` has to stay second.
  return k.box({ w, d, h, z: up }, paint, {
    left: [
      frame(w * 100),
      k.times(windows, (index) =>
        at(
          ((index + 0.5) / windows - 0.5) * w * 96,
          -h * 0.34,
          k.window(16, 22, { shutters: 'teal', flowers: 'lemon' }),
        ),
      ),
    ],
    right: [frame(d * 100), at(0, -4, end)],
    roofless: false,
  });
};

/**
 * The vault gets the same w, d, h and z as the van so that it closes the walls at 24 + 58 = 82.
 * The chimney is painted before it, so the roof covers the chimney's foot.
 */
const painted = unit(
  shadow(0, 0, 98, 54),
  k.axled(
    { w: 0.82, d: 0.5 },
    [
      van({ w: 0.8, d: 0.5, up: 24, h: 58 }),
      at(...iso(-0.22, -0.06, 100), k.chimney(34, 'iron')),
      k.vault({ w: 0.8, d: 0.5, h: 58, z: 24 }, 34, 'teal', {
        hoops: 5,
        end: 'red',
        trim: 'gold',
        over: 0.07,
        endArt: at(0, -10, k.flat(k.heart(0, 0, 8), 'lemon')),
      }),
    ],
    { r: 24, wheels: 'gold' },
  ),
  at(...iso(0.6, -0.02), k.box({ w: 0.16, d: 0.22, h: 10 }, 'wood', { line: 2.6 })),
);

const rail = (u: number, v: number, z: number, count: number, side: 'left' | 'right') =>
  at(...iso(u, v, z), k.fence(count, side, 'gold', 20));

/**
 * The floor's top is 22 + 10 = 32, and the van, railings, poles and vault all start from that
 * number. The van is lifted by iso and so has up 0, while the vault takes u -0.22 and z 32 itself;
 * change one and the other must follow.
 */
const balcony = unit(
  shadow(0, 0, 118, 62),
  k.axled(
    { w: 1.1, d: 0.56 },
    [
      k.box({ w: 1.22, d: 0.56, h: 10, z: 22 }, 'wood'),
      at(
        ...iso(-0.22, 0, 32),
        van({ w: 0.74, d: 0.52, up: 0, h: 66, paint: 'honey', trim: 'red' }, k.door(26, 46, 'red', 'cream')),
      ),
      at(...iso(-0.44, -0.06, 116), k.chimney(34, 'iron')),
      k.vault({ u: -0.22, w: 0.74, d: 0.52, h: 66, z: 32 }, 38, 'red', {
        hoops: 4,
        end: 'honey',
        trim: 'cream',
        over: 0.07,
      }),
      // The balcony at the end: railings with flowers, a striped awning on two poles.
      at(...iso(0.58, -0.26, 32), k.fence(4, 'left', 'cream', 26)),
      at(...iso(0.24, 0.27, 32), k.fence(3, 'right', 'cream', 26)),
      [-0.16, 0.04, 0.24].map((v, index) =>
        at(...iso(0.6, v, 52), k.blossom(9, index % 2 ? 'lemon' : 'pink')),
      ),
      k.tube([iso(0.6, 0.27, 32), iso(0.6, 0.27, 92)], 'teal', 6),
      k.tube([iso(0.6, -0.26, 32), iso(0.6, -0.26, 92)], 'teal', 6),
      k.times(6, (index) => {
        // Neighbouring strips share an edge, so the awning has no gaps: the first runs from v 0.32
        // to 0.213, and the sixth ends at -0.322.
        const [from, to] = [0.32 - index * 0.107, 0.32 - (index + 1) * 0.107];
        // The corners go along the upper edge and back along the lower one, or the shape would
        // cross itself. The awning falls from 106 to 88, so at the poles' u of 0.6 it is about 91
        // high; the poles end at 92 and their tips are covered.
        return k.body(
          k.poly(
            [iso(0.18, from, 106), iso(0.18, to, 106), iso(0.68, to, 88), iso(0.68, from, 88)],
            [1, 1, 5, 5],
          ),
          index % 2 ? 'cream' : 'teal',
          { line: 2.8, depth: 3 },
        );
      }),
    ],
    { r: 25, wheels: 'gold', places: [-0.38, 0.12] },
  ),
);

/**
 * Heights add up from below: walls 24 + 58 = 82, gold ledge 82 + 8 = 90, upper walls 90 + 50 =
 * 140, vault another 36 to 176. The railings stand on the ledge at 90, so a change to the lower
 * storey has to be carried through everything above it.
 */
const twoStorey = unit(
  shadow(0, 0, 116, 64),
  k.axled(
    { w: 1, d: 0.62 },
    [
      van({ w: 1, d: 0.62, up: 24, h: 58, windows: 3 }),
      k.box({ w: 1.1, d: 0.72, h: 8, z: 82 }, 'gold'),
      at(
        ...iso(-0.1, -0.03, 90),
        van(
          { w: 0.74, d: 0.5, up: 0, h: 50, paint: 'teal', trim: 'cream', windows: 2 },
          k.door(20, 34, 'red', 'cream'),
        ),
      ),
      rail(-0.5, 0.34, 90, 7, 'right'),
      rail(0.52, -0.32, 90, 5, 'left'),
      at(...iso(-0.36, -0.1, 152), k.chimney(30, 'iron')),
      k.vault({ u: -0.1, v: -0.03, w: 0.74, d: 0.5, h: 50, z: 90 }, 36, 'red', {
        hoops: 5,
        end: 'honey',
        trim: 'gold',
        over: 0.08,
      }),
      at(...iso(0.3, -0.03, 178), k.flag(32, 'lemon')),
    ],
    { r: 26, wheels: 'gold', places: [-0.34, 0, 0.34] },
  ),
);

/**
 * `second` paints the whole cone and `first` only the four stripes on it. Each stripe is a
 * triangle from the tip to the base: for r 50 the one at 0.27 ends between x 6.6 and 23.1.
 */
const striped = (r: number, height: number, first: k.Paint = 'red', second: k.Paint = 'cream') =>
  k.cone(
    r,
    height,
    second,
    [-0.8, -0.27, 0.27, 0.8].map((part) =>
      k.flat(
        k.poly([
          [0, -height],
          [r * (part - 0.15) * 1.1, r],
          [r * (part + 0.15) * 1.1, r],
        ]),
        first,
      ),
    ),
  );

/** Round turret with a striped roof. */
const turret = (
  r: number,
  height: number,
  paint: k.Paint,
  options: { flag?: k.Paint; rise?: number; windows?: number } = {},
) => {
  // The roof's default height follows the radius, so r 28 gives 53.2 and a wider turret keeps its
  // proportions.
  const { flag = 'lemon', rise = r * 1.9, windows = 1 } = options;
  // Windows climb in fixed steps of 44, whatever the height. With r 28, height 158 and three
  // windows they sit at y -39, -83 and -127, so asking for more windows also needs a taller
  // turret. The roof is wider than the wall by a factor of 1.34, and the flag starts 2 below its
  // tip.
  return k.art(
    k.cylinder(r, height, paint, {
      on: k.times(3, (index) =>
        k.stroke(
          k.line([(index - 1) * r * 0.66, r], [(index - 1) * r * 0.66, -height]),
          paint,
          2,
          'line',
          0.35,
        ),
      ),
    }),
    k.hoops(r, [5, height - 6], 'gold', 6),
    k.times(windows, (index) =>
      at(0, -height * 0.3 - index * 44 + r * 0.3, k.window(r * 0.5, r * 0.8, { frame: 'gold' })),
    ),
    at(0, -height, [striped(r * 1.34, rise), at(0, -rise + 2, k.flag(30, flag))]),
  );
};

/**
 * The tower stands on the floor box at 28 + 16 = 44. Inside its group y counts from there: the
 * collar starts at -84, the narrower upper part 9 above that, and the roof at -71 within the
 * collar's group, which is 9 + 62.
 */
const towerVan = unit(
  shadow(0, 0, 112, 64),
  k.axled(
    { w: 0.94, d: 0.76 },
    [
      k.box({ w: 1, d: 0.78, h: 16, z: 28 }, 'wood', {
        left: k.planks('wood', 104, 16, 8),
        right: k.planks('wood', 80, 16, 8),
      }),
      at(...iso(-0.02, 0, 44), [
        k.cylinder(50, 84, 'red', {
          on: k.times(5, (index) =>
            k.stroke(k.line([(index - 2) * 22, 40], [(index - 2) * 22, -90]), 'red', 2.2, 'line', 0.35),
          ),
        }),
        k.hoops(50, [6, 78], 'gold', 8),
        at(-6, 22, k.door(28, 44, 'teal', 'gold')),
        at(32, -20, k.window(16, 24, { frame: 'gold' })),
        at(-34, -22, k.window(14, 24, { frame: 'gold' })),
        at(0, -84, [
          k.cylinder(58, 9, 'gold', { line: 3 }),
          at(
            0,
            -9,
            k.cylinder(36, 62, 'teal', {
              on: k.times(3, (index) =>
                k.stroke(k.line([(index - 1) * 24, 30], [(index - 1) * 24, -70]), 'teal', 2.2, 'line', 0.35),
              ),
            }),
          ),
          at(0, -9, k.hoops(36, [56], 'gold', 7)),
          [-17, 17].map((x) => at(x, -22, k.window(15, 24, { frame: 'gold' }))),
          at(0, -71, [striped(50, 78), at(0, -76, k.flag(40, 'lemon'))]),
        ]),
      ]),
    ],
    { r: 30, wheels: 'gold', places: [-0.33, 0.33] },
  ),
  at(...iso(0.6, 0, 30), k.lantern(24)),
);

/**
 * Its top is z + h, and whatever stands on it must use that sum: platform(32) gives the 52 of the
 * building site, platform(32, 22) the 54 of the castle.
 */
const platform = (z: number, h = 20) =>
  k.box({ w: 1.5, d: 1.24, h, z }, 'wood', {
    left: [k.planks('wood', 156, h, h / 2), k.stroke(k.line([-78, -h + 2], [78, -h + 2]), 'gold', 5, 'base')],
    right: [
      k.planks('wood', 130, h, h / 2),
      k.stroke(k.line([-78, -h + 2], [78, -h + 2]), 'gold', 5, 'base'),
    ],
  });

const site = unit(
  shadow({ w: 1.5, d: 1.4 }),
  k.axled(
    { w: 1.36, d: 1.24 },
    [
      platform(32),
      at(...iso(-0.3, -0.2, 52), [
        k.box({ w: 0.56, d: 0.56, h: 46 }, 'red', {
          left: [k.planks('red', 60, 46, 46), k.door(24, 36, 'teal', 'gold')],
          right: k.planks('red', 60, 46, 46),
        }),
        at(0, -46, k.scaffold({ w: 0.54, d: 0.54, h: 58 })),
      ]),
      at(...iso(0.46, -0.34, 52), k.cylinder(27, 40, 'teal')),
      at(...iso(0.46, -0.34, 52), k.hoops(27, [6], 'gold', 6)),
      at(...iso(-0.5, 0.36, 52), turret(28, 158, 'teal', { flag: 'red', windows: 3 })),
      at(...iso(0.12, 0.26, 52), k.hoist(104, 58, 'clay', at(0, 22, k.wheel(20, 'gold')), 34)),
      at(...iso(0.46, 0.3, 52), [at(4, 0, k.crate(0.24)), at(-22, 8, k.barrel(26))]),
    ],
    { r: 34, wheels: 'gold', places: [-0.36, 0.36] },
  ),
);

/**
 * Inside the keep's group heights count from the deck: walls to 78, ledge to 87, upper walls to
 * 135, roof to 211, with the flag rooted 5 below the peak. The honey parapets lie outside that
 * group and so carry the deck's own z, 54. Both strings of bunting come after the wagon and hang
 * in front of it.
 */
const castle = unit(
  shadow({ w: 1.5, d: 1.4 }),
  k.axled(
    { w: 1.4, d: 1.24 },
    [
      platform(32, 22),
      at(...iso(-0.5, -0.44, 54), turret(27, 128, 'teal', { flag: 'red', windows: 2 })),
      at(...iso(-0.06, -0.08, 54), [
        k.box({ w: 0.86, d: 0.76, h: 78 }, 'red', {
          left: [
            k.stroke(k.line([-44, -75], [44, -75]), 'gold', 8, 'base'),
            [-24, 24].map((x) =>
              at(x, -34, k.window(18, 28, { shutters: 'teal', frame: 'gold', flowers: 'lemon' })),
            ),
          ],
          right: [
            k.stroke(k.line([-44, -75], [44, -75]), 'gold', 8, 'base'),
            [-18, 18].map((x) => at(x, -34, k.window(17, 28, { frame: 'gold', flowers: 'lemon' }))),
          ],
        }),
        k.box({ w: 0.94, d: 0.84, h: 9, z: 78 }, 'gold'),
        k.box({ w: 0.58, d: 0.5, h: 48, z: 87 }, 'teal', {
          left: [-14, 14].map((x) => at(x, -13, k.window(14, 24, { frame: 'gold' }))),
          right: [-12, 12].map((x) => at(x, -13, k.window(13, 24, { frame: 'gold' }))),
        }),
        k.roof({ w: 0.58, d: 0.5, h: 48, z: 87 }, 76, 'red', { rows: 6, over: 0.12 }),
        at(0, -206, k.flag(46, 'lemon', at(16, -35, k.flat(k.star(0, 0, 6), 'red')))),
      ]),
      at(...iso(-0.52, 0.42, 54), turret(28, 84, 'teal')),
      at(...iso(0.54, -0.42, 54), turret(28, 84, 'teal')),
      k.box({ u: 0, v: 0.56, w: 0.72, d: 0.08, h: 32, z: 54 }, 'honey', {
        left: [
          k.planks('honey', 80, 32, 16),
          [-26, 0, 26].map((x) => at(x, -26, k.pennant('red', 'gold', 22))),
        ],
      }),
      k.box({ u: 0.7, v: 0.06, w: 0.08, d: 0.66, h: 32, z: 54 }, 'honey', {
        right: [k.planks('honey', 80, 32, 16), [-20, 6].map((x) => at(x, -26, k.pennant('red', 'gold', 22)))],
      }),
      at(...iso(0.56, 0.46, 54), turret(22, 46, 'honey', { flag: 'red' })),
    ],
    { r: 36, wheels: 'gold', places: [-0.38, 0, 0.38] },
  ),
  k.bunting([-92, -168], [-4, -232], ['lemon', 'teal', 'red'], 6),
  k.bunting([4, -232], [92, -168], ['lemon', 'teal', 'red'], 6),
);

/**
 * The weathered paint shared by the abandoned wagons and goods below.
 */
const old = k.mix('wood', 'bark', 0.6);

/** It fell off, and one of its boards is gone. */
const lostCrate = unit(
  shadow({ w: 0.46, d: 0.46 }),
  k.crate(0.46, 46, 'wood'),
  k.wall({ w: 0.46, d: 0.46, h: 46 }, 'left', [
    k.body(k.rect(-18, -31, 36, 9, 1), 'ink', { line: 2.4 }),
    at(2, -11, k.body(k.rect(-12, -7, 24, 14, 2), 'parchment', { line: 2.4 })),
  ]),
  at(...iso(0.36, 0.12), k.wheel(21, 'copper', 6, 0.8)),
  at(-44, 6, k.grass(26)),
);

/** A handcart that has lost a wheel. */
const brokenCart = unit(
  shadow(0, 4, 78, 34),
  at(-54, 6, k.grass(28)),
  at(4, -6, k.cart(118, old, at(0, 4, hay(84, 44)), old), { rotate: -13 }),
  at(46, 16, k.wheel(27, old, 8, 0.82), { rotate: 14 }),
  at(-22, 18, k.grass(24)),
  at(72, 20, k.grass(20)),
);

/**
 * The upper crate's y of -54 lies between the tops of the two that carry it, -12 - 44 = -56 and -8
 * - 42 = -50. Slightly different shades keep the crates apart where they overlap.
 */
const crates = unit(
  shadow(0, 2, 84, 44),
  at(-36, -12, k.crate(0.42, 44, old)),
  at(36, -8, k.crate(0.4, 42, k.shade(old, 0.12))),
  at(0, 14, k.crate(0.36, 36, k.shade(old, -0.08))),
  at(-6, -54, at(0, 0, k.crate(0.4, 40, k.shade(old, 0.06)), { rotate: 5 })),
  at(-4, -100, k.grass(18)),
  at(-64, 18, k.grass(24)),
  at(58, 18, k.grass(26)),
);

/** Nobody came back for it: flowers grow where the goods lay. */
const overgrown = unit(
  shadow(0, 4, 98, 52),
  at(-78, -10, k.grass(34)),
  at(
    0,
    -2,
    k.axled(
      { w: 0.8, d: 0.52 },
      [
        bed(0.82, 0.5, 26, 30, old),
        at(0, -56, [
          at(-30, -14, k.foliage(40, 34, k.shade('leaf', -0.12))),
          at(32, -14, k.foliage(40, 32, k.shade('leaf', -0.16))),
          at(0, -32, k.foliage(46, 40, 'leaf')),
          [
            [-44, -20],
            [-18, -44],
            [12, -56],
            [30, -26],
            [54, -14],
            [0, -14],
          ].map(([x, y], index) => at(x!, y!, k.blossom(10, index % 2 ? 'milk' : 'rose'))),
        ]),
      ],
      { r: 31, wheels: old },
    ),
  ),
  at(-70, 24, k.grass(26)),
  at(64, 30, k.leaves(4, 26, 100)),
);

/**
 * The tilted crate rests exactly on the one below: -14 - 48 = -62. Its rotation is on an inner at,
 * so it turns about its own foot.
 */
const cargo = unit(
  shadow(0, 2, 96, 52),
  at(-46, -18, k.barrel(62, old)),
  at(-6, -30, k.barrel(66, k.shade(old, 0.1))),
  at(40, -14, k.crate(0.46, 48, old)),
  at(42, -62, at(0, 0, k.crate(0.32, 32, k.shade(old, 0.12)), { rotate: -5 })),
  at(-52, 14, k.sack(48)),
  at(
    -4,
    18,
    at(
      0,
      0,
      k.crate(0.38, 26, k.shade(old, -0.06), [
        at(-16, 0, k.fruit(11)),
        at(15, 0, k.fruit(11)),
        at(0, -7, k.fruit(11)),
        at(0, 7, k.fruit(11)),
      ]),
    ),
  ),
  at(66, 24, k.grass(26)),
);

const camp = unit(
  shadow(0, 2, 108, 60),
  at(-66, -30, k.tree(116, 82)),
  at(
    8,
    -14,
    k.axled(
      { w: 0.84, d: 0.5 },
      [
        bed(0.84, 0.46, 22, 26, old),
        k.vault({ w: 0.78, d: 0.44, h: 26, z: 22 }, 60, 'cloth', { hoops: 4, end: 'bark', trim: 'cloth' }),
        at(...iso(-0.1, 0.1, 98), k.body(k.rect(-13, -11, 26, 22, 3), 'coral', { line: 2.4 }), {
          rotate: 24,
        }),
      ],
      { r: 26, wheels: old },
    ),
  ),
  at(-70, 20, [k.crate(0.3, 28, old), at(2, -26, k.lantern(22))]),
  at(0, 42, k.campfire(40)),
  at(74, 26, k.barrel(38, old)),
);

/**
 * One plot shared by the three yards. Things set on it with iso use z 12, and so do the houses.
 */
const yard = k.plot(1.6, 'stone', 'sand');
const sign = (r: number) => [
  at(3, 3, k.stroke(k.circle(0, 0, r * 0.9), 'gold', r * 0.4)),
  k.wheel(r, 'gold', 8),
];

/**
 * The lying wheel turns inside the at that squashes it to 0.56. In the other order the flattened
 * ellipse itself would spin and the wheel would seem to tumble. The hammer likewise gets its
 * resting angle of 70 inside the moving group, so the motion is added to that angle.
 */
const tentYard = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard,
  at(...iso(-0.2, -0.24, 12), [k.tent(88, 142, 'red', 'cream')]),
  at(...iso(0.56, -0.5, 12), k.standingWheel(0, 0, 28, 'wood')),
  at(...iso(0.62, -0.34, 12), k.standingWheel(0, 0, 28, 'red')),
  at(...iso(-0.5, 0.56, 12), [k.crate(0.3, 28), at(0, -42, k.turning('gold', k.wheel(18, 'gold')))]),
  at(...iso(0.36, 0.46, 12), [
    k.box({ w: 0.6, d: 0.26, h: 24 }, 'clay', { left: k.planks('clay', 66, 24, 12) }),
    at(-16, -30, at(0, 0, k.turning('lying', k.wheel(24, 'wood', 8)), { scale: [1, 0.56] })),
    at(26, -14, k.moving('hammer', at(0, 0, k.hammer(30), { rotate: 70 }))),
  ]),
  at(...iso(-0.1, 0.72, 12), k.barrel(28)),
);

/**
 * The arch's fill closes its path with Z, but the two frame strokes leave it out, so no bar
 * crosses the threshold. The whole small cart, box and wheels, is inside one moving group and
 * travels as a piece.
 */
const workshop = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard,
  at(-40, -120, k.chimney(62, 'brick')),
  k.house(
    { u: -0.24, v: -0.2, w: 0.92, d: 0.84, h: 82, z: 12 },
    {
      ridge: 'v',
      roof: 'red',
      walls: 'parchment',
      surface: 'beams',
      rise: 82,
      over: 0.1,
      rows: 6,
      left: [
        k.body(k.path('M-26 0L-26 -44C-26 -66 26 -66 26 -44L26 0Z'), 'ink', {
          on: k.glow(0, -12, 36, 'flame', 0.9),
        }),
        k.stroke(k.path('M-26 0L-26 -44C-26 -66 26 -66 26 -44L26 0'), 'teal', 8),
        k.stroke(k.path('M-26 0L-26 -44C-26 -66 26 -66 26 -44L26 0'), 'teal', 4.6, 'base'),
      ],
      right: [-20, 20].map((x) => at(x, -28, k.window(18, 26, { shutters: 'teal' }))),
      gableArt: at(0, -32, sign(24)),
    },
  ),
  at(...iso(-0.6, 0.46, 12), k.standingWheel(0, 0, 26, 'red')),
  at(
    ...iso(0.56, -0.1, 12),
    k.moving(
      'cart',
      k.axled({ w: 0.4, d: 0.34 }, bed(0.44, 0.32, 18, 18, 'wood'), { r: 19, wheels: 'gold' }),
    ),
  ),
  at(...iso(0.2, 0.56, 12), k.logPile(2, 50, 9)),
  at(...iso(0.66, -0.6, 12), k.barrel(34)),
);

/**
 * The flag stands near the front end of the ridge. That ridge is at 12 + 92 + 104 = 208, so z 206
 * sinks the pole's foot slightly into the roof.
 */
const greatHall = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard,
  at(...iso(-0.6, -0.6, 12), turret(26, 150, 'teal', { flag: 'red', windows: 2 })),
  k.house(
    { u: -0.14, v: -0.1, w: 0.94, d: 1.06, h: 92, z: 12 },
    {
      ridge: 'v',
      roof: 'red',
      walls: 'parchment',
      surface: 'beams',
      rise: 104,
      over: 0.1,
      rows: 8,
      left: [
        k.door(44, 62, 'teal', 'gold'),
        [-34, 34].map((x) => at(x, -34, k.window(15, 28, { frame: 'gold' }))),
      ],
      right: [-34, 0, 34].map((x) => at(x, -32, k.window(19, 30, { shutters: 'teal', flowers: 'pink' }))),
      gableArt: at(0, -40, [k.glow(0, 0, 50, 'lemon', 0.6), sign(33)]),
    },
  ),
  at(...iso(-0.14, 0.5, 206), k.flag(40, 'lemon')),
  at(...iso(-0.66, 0.62, 12), turret(22, 72, 'teal')),
  at(...iso(0.62, 0.5, 12), k.standingWheel(0, 0, 30, 'gold')),
  at(...iso(0.64, -0.6, 12), turret(22, 72, 'teal')),
  at(...iso(0.3, 0.68, 12), k.standingWheel(0, 0, 22, 'red')),
);

/**
 * The units carry no names of their own; within a family only their place in the array tells them
 * apart, so inserting or reordering changes which drawing is found at a position.
 */
export const sets = [
  k.family('wagon', [
    wheel,
    axle,
    barrow,
    hayCart,
    covered,
    painted,
    balcony,
    twoStorey,
    towerVan,
    site,
    castle,
  ]),
  k.family('wagonsource', [lostCrate, brokenCart, crates, k.scaled(0.86, overgrown), cargo, camp]),
  k.family('wagongenerator', [tentYard, workshop, greatHall]),
];
