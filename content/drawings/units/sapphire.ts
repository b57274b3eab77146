/*
 * Composes the sapphire drawings out of shapes from the kit and exports them as three families.
 * The paints come first, then small functions that return a reusable piece at a given size, then
 * units that place those pieces over a shadow, and at the end the list that gathers the units.
 * Everything is built once while the module loads, so a paint or piece must be declared above the
 * first unit that calls on it. Upward is negative y, and parts are listed from back to front,
 * because a later part covers an earlier one. Nested groups add up their offsets.
 */
import * as k from '../kit.ts';

/**
 * The result of iso serves in two ways: spread into at as the leading x and y, or passed whole as
 * one point of a line or tube. Its third argument lifts the point, so pieces standing on a plot
 * repeat the same 12 that the boxes take as z.
 */
const { at, iso, shadow, unit } = k;

/** The family's own blue, deeper than water and ice. */
const blue = k.mix('blue', 'night', 0.12);
/**
 * Derived from blue, so retuning blue carries over to it. Clusters set it beside plain blue to
 * keep neighbouring stones apart.
 */
const pale = k.shade(blue, 0.24);

/** Rough sapphire lying on the ground at (0, 0): a few large faces. */
const nugget = (width: number, height: number, paint: k.Paint = blue) => {
  // Half the width, because x runs from -w to w while height is used whole and upward. For
  // nugget(50, 36), w is 25, the top corner is at (8.5, -36) and the left one at (-25, -10.8). The
  // four facets meet at (-w * 0.1, -height * 0.46), here (-2.5, -16.56), and repeat the upper
  // corners of the outline, so moving a corner means moving it in each facet that shares it.
  const w = width / 2;
  return k.art(
    k.body(
      k.poly(
        [
          [-w, -height * 0.3],
          [-w * 0.5, -height * 0.92],
          [w * 0.34, -height],
          [w, -height * 0.42],
          [w * 0.5, height * 0.08],
          [-w * 0.6, height * 0.06],
        ],
        2.5,
      ),
      paint,
      {
        depth: 2,
        on: [
          k.flat(
            k.poly([
              [-w, -height * 0.3],
              [-w * 0.5, -height * 0.92],
              [-w * 0.1, -height * 0.46],
            ]),
            paint,
            'light',
          ),
          k.flat(
            k.poly([
              [-w * 0.5, -height * 0.92],
              [w * 0.34, -height],
              [-w * 0.1, -height * 0.46],
            ]),
            paint,
            'shine',
            0.85,
          ),
          k.flat(
            k.poly([
              [w * 0.34, -height],
              [w, -height * 0.42],
              [w * 0.5, height * 0.1],
              [-w * 0.1, -height * 0.46],
            ]),
            paint,
            'dark',
            0.55,
          ),
          k.flat(
            k.poly([
              [-w * 0.1, -height * 0.46],
              [w * 0.5, height * 0.1],
              [-w * 0.6, height * 0.1],
            ]),
            paint,
            'light',
            0.4,
          ),
        ],
      },
    ),
  );
};

/**
 * The sparkle sits at y -36, level with the top of a nugget 36 high. A change of that height has
 * to be repeated in the sparkle's offset.
 */
const chip = unit(shadow(0, 2, 30, 14), k.lit('sky', nugget(50, 36), at(20, -36, k.sparkle(11, 'sky'))));

/**
 * The rear stone at y -24 comes first and the front one at y 12 last, so each overlaps what lies
 * behind it. The outer two are 46 wide at x -28 and 28, which makes the heap reach from -51 to 51,
 * just within the 52 given to the shadow.
 */
const pebbles = unit(
  shadow(0, 2, 52, 26),
  k.lit(
    'sky',
    at(-4, -24, nugget(42, 34, pale)),
    at(-28, -2, nugget(46, 36)),
    at(28, -4, nugget(46, 38, k.shade(blue, -0.1))),
    at(0, 12, nugget(42, 30, pale)),
    at(24, -50, k.sparkle(11, 'sky')),
  ),
);

/**
 * The positive turn leans the crystal to the right, which is why the larger sparkle is out at x
 * 40; changing the angle leaves that sparkle behind. The two nuggets follow the crystal so that
 * they lie in front of its foot.
 */
const shard = unit(
  shadow(0, 2, 48, 24),
  k.lit(
    'sky',
    at(-4, 4, k.crystal(118, 56, blue), { rotate: 16 }),
    at(-26, 8, nugget(30, 24, pale)),
    at(28, 10, nugget(26, 20)),
    at(40, -96, k.sparkle(13, 'sky')),
    at(-26, -52, k.sparkle(8, 'sky')),
  ),
);

/**
 * The pale nugget is placed at y 16, lower than the crystals' foot at y 4, and comes after them,
 * so it lies in front. The sparkles are centred at y -74, a little above the middle of the 128
 * high group.
 */
const cluster = unit(
  shadow(0, 2, 66, 34),
  k.lit(
    'sky',
    at(0, 4, k.crystals(128, blue, 6)),
    at(-6, 16, nugget(38, 26, pale)),
    at(0, -74, k.sparkles(62, 56, 4, 'sky')),
  ),
);

/** A sapphire as large as a head behind golden bars, on a post. */
const lantern = unit(
  shadow(0, 2, 56, 28),
  k.lit(
    'sky',
    k.cylinder(38, 14, 'silver'),
    at(0, -14, k.cylinder(24, 14, 'silver')),
    at(0, -28, k.cylinder(9, 34, 'gold')),
    at(0, -60, [
      k.cylinder(30, 9, 'gold'),
      k.glow(0, -46, 76, 'sky', 0.95),
      at(0, -4, k.crystal(72, 46, blue)),
      [-27, 27].map((x) =>
        k.tube(
          [
            [x, -8],
            [x * 1.06, -64],
          ],
          'gold',
          5,
        ),
      ),
      at(0, -66, k.cone(38, 34, 'gold')),
      at(0, -104, k.body(k.circle(0, 0, 6), blue, { line: 2.6 })),
      at(0, -46, k.sparkles(56, 44, 4, 'sky')),
    ]),
  ),
);

/**
 * Here top and foot are y positions in the caller's group, not lengths, and width is half the
 * spread at the foot. With falls(-34, -52, -2, 6) the water is 7.2 wide at the top and 12 at the
 * foot, and its highlight runs from y -48 to -6. The foot must be more than 8 below the top, or
 * that highlight would turn upside down.
 */
const falls = (x: number, top: number, foot: number, width: number) =>
  k.art(
    k.body(
      k.blob(
        [
          [x - width, foot],
          [x - width * 0.6, top],
          [x + width * 0.6, top],
          [x + width, foot],
        ],
        0.5,
      ),
      'ice',
      { line: 2.4, depth: 2 },
    ),
    k.stroke(k.line([x, top + 4], [x, foot - 4]), 'milk', 3, 'light'),
  );

/**
 * The middle group is lifted by 30, so its offsets count from there: the upper basin at -42 ends
 * up at -72 in the unit. The streams come after that basin in order to fall over its edge, and the
 * middle one starts lower, at -32, as it leaves from the front rim. The sparkles are outside the
 * group and use unit coordinates.
 */
const fountain = unit(
  shadow(0, 4, 82, 42),
  k.lit(
    'sky',
    k.basin(74, 26, 'silver', 'water'),
    at(0, -30, [
      k.cylinder(13, 44, 'silver'),
      at(0, -42, k.basin(42, 13, 'silver', 'water')),
      falls(-34, -52, -2, 6),
      falls(34, -52, -2, 6),
      falls(2, -32, 10, 7),
      at(0, -58, [k.glow(0, -26, 50, 'sky', 0.8), k.crystals(66, blue, 3)]),
    ]),
    [-56, 56].map((x) => at(x, 20, nugget(26, 22, blue))),
    at(0, -122, k.sparkles(48, 32, 4, 'sky')),
  ),
);

/**
 * Foot and cap take 7 each and the shaft gets the rest, so the stack is exactly as high as asked.
 * For column(92) the foot ends at y -7, the shaft of 78 at -85 and the cap at -92. A height of 14
 * or less leaves nothing for the shaft.
 */
const column = (height: number, r = 7) =>
  k.art(
    k.cylinder(r * 1.5, 7, 'gold', { line: 2.6 }),
    at(0, -7, k.cylinder(r, height - 14, 'milk', { line: 3 })),
    at(0, -height + 7, k.cylinder(r * 1.5, 7, 'gold', { line: 2.6 })),
  );

/**
 * Order gives the depth: rear columns, glow, pedestal with its crystal, side columns, front
 * columns, and then the golden ring that covers column tops. The ribs start at 70 * part * 1.1, so
 * 0.6 gives x 46.2, and meet at (0, -64) near the top of a dome 62 high. They begin at y 44, well
 * below the dome's foot, so that no loose ends show on it.
 */
const gazebo = unit(
  shadow(0, 4, 88, 46),
  k.lit(
    'sky',
    k.cylinder(80, 14, 'silver'),
    at(0, -14, [
      [-34, 34].map((x) => at(x, -28, column(86))),
      k.glow(0, -34, 60, 'sky', 0.9),
      k.cylinder(20, 14, 'silver'),
      at(0, -14, k.crystal(54, 32, blue)),
      [-62, 62].map((x) => at(x, 0, column(92))),
      [-28, 28].map((x) => at(x, 32, column(92))),
      at(0, -84, [
        k.cylinder(78, 12, 'gold'),
        at(
          0,
          -12,
          k.dome(
            70,
            62,
            blue,
            [-0.6, -0.2, 0.2, 0.6].map((part) =>
              k.stroke(
                k.curve([
                  [70 * part * 1.1, 44],
                  [70 * part * 1.1, -26],
                  [0, -64],
                ]),
                'sky',
                3.4,
                'base',
                0.8,
              ),
            ),
          ),
        ),
        at(0, -72, [k.cylinder(10, 8, 'gold', { line: 2.8 }), at(0, -6, k.crystal(32, 17, pale))]),
      ]),
    ]),
  ),
);

/**
 * Rock colour for the stones, crags and mine ground further down. Crags that touch each other
 * shade it by small, different amounts, which keeps their edges readable while one change here
 * still recolours them together.
 */
const slate = k.mix('slate', 'night', 0.25);

/** The jeweller's house: his largest stone grew through the roof. */
const jeweller = unit(
  shadow(0, 4, 104, 56),
  k.lit(
    'sky',
    k.box({ w: 1.04, d: 0.96, h: 12 }, 'silver'),
    at(0, -12, [
      at(-2, -112, k.crystal(118, 60, blue)),
      at(-30, -100, k.crystal(66, 30, pale), { rotate: -18 }),
      at(30, -98, k.crystal(70, 30, k.shade(blue, -0.1)), { rotate: 20 }),
      k.house(
        { w: 0.84, d: 0.76, h: 66 },
        {
          walls: 'milk',
          roof: blue,
          rise: 58,
          base: 'gold',
          left: [
            at(-18, 0, k.door(28, 44, blue, 'gold')),
            at(20, -20, k.window(20, 28, { frame: 'gold', glass: 'sky' })),
          ],
          right: [-17, 17].map((x) => at(x, -20, k.window(18, 28, { frame: 'gold', glass: 'sky' }))),
        },
      ),
      at(0, -100, k.crystals(46, pale, 3)),
    ]),
    at(-76, 16, k.crystals(44, blue, 3)),
    at(78, 18, k.crystals(54, blue, 3)),
  ),
  at(0, -180, k.sparkles(66, 44, 4, 'sky')),
);

/**
 * Each storey is nested in the one below: 14 for the base, 92 for the drum and 12 for the ring put
 * the dome's foot at y -118. The grooves fall at x -60, -30, 0, 30 and 60. The dome's ribs are
 * uneven on purpose of the slit: a rib at 0.34 would start at x 25.4, inside the opening that
 * spans 4 to 36. The copper tube overlaps the end of the golden one, and the lens is turned by -42
 * to follow their slope.
 */
const observatory = unit(
  shadow(0, 4, 100, 54),
  k.lit(
    'sky',
    k.cylinder(86, 14, 'silver'),
    at(0, -14, [
      k.cylinder(66, 92, 'milk', {
        on: k.times(5, (index) =>
          k.stroke(k.line([(index - 2) * 30, 50], [(index - 2) * 30, -100]), 'silver', 3, 'dark', 0.6),
        ),
      }),
      k.hoops(66, [8], 'gold', 8),
      at(-12, 36, k.door(32, 50, blue, 'gold')),
      [-46, 34].map((x, index) => at(x, index ? 2 : -2, k.window(18, 32, { frame: 'gold', glass: 'sky' }))),
      at(0, -92, [
        k.cylinder(74, 12, 'gold'),
        at(0, -12, [
          k.dome(68, 78, blue, [
            [-0.7, -0.34, 0.7].map((part) =>
              k.stroke(
                k.curve([
                  [68 * part * 1.1, 44],
                  [68 * part * 1.1, -32],
                  [0, -80],
                ]),
                'sky',
                3.4,
                'base',
                0.7,
              ),
            ),
          ]),
          // The slit through which the telescope looks.
          k.body(
            k.poly(
              [
                [4, -10],
                [36, -14],
                [34, -66],
                [14, -78],
              ],
              6,
            ),
            'night',
            { line: 3 },
          ),
          at(14, -26, [
            k.tube(
              [
                [0, 0],
                [52, -48],
              ],
              'gold',
              20,
              3.4,
            ),
            k.tube(
              [
                [46, -42],
                [62, -57],
              ],
              'copper',
              26,
              3.4,
            ),
            at(64, -59, k.body(k.ellipse(0, 0, 9, 15), 'sky', { line: 3, gloss: true }), { rotate: -42 }),
          ]),
        ]),
      ]),
    ]),
    at(-82, 20, k.crystals(54, blue, 3)),
    at(84, 22, k.crystals(44, blue, 3)),
    at(-52, -196, [k.glow(0, 0, 26, 'lemon', 0.8), k.goldStar(12)]),
  ),
);

/** A crystal in which people live: golden bands, lit windows. */
const livedIn = (height: number, width: number, windows: [x: number, y: number][], paint: k.Paint = blue) =>
  k.art(
    k.crystal(height, width, paint),
    windows.map(([x, y]) =>
      at(x, y, [k.glow(0, -12, 22, 'lemon', 0.6), k.window(14, 24, { frame: 'gold' })]),
    ),
  );

/**
 * The lived-in crystal follows the two leaning ones and so stands in front of them. Its windows
 * are in its own coordinates, so with the foot at -22 the highest is at y -162, below the ring,
 * whose middle hangs to -188. The first two ring strokes share one path, 12 and then 7 wide, which
 * leaves an edge of 2.5 on both sides. The balls at x -58 and 58 cover the ring's open ends, so
 * path and balls must move together.
 */
const spire = unit(
  shadow(0, 4, 86, 46),
  k.lit(
    'sky',
    k.glow(0, -170, 112, 'sky', 0.6),
    k.cylinder(72, 30, 'silver', { on: at(0, 40, k.bricks('silver', 150, 80, 14)) }),
    k.hoops(72, [27], 'gold', 7),
    at(-14, 41, k.door(28, 44, blue, 'gold')),
    at(-30, -34, k.crystal(120, 46, pale), { rotate: -13 }),
    at(32, -34, k.crystal(138, 50, k.shade(blue, -0.08)), { rotate: 12 }),
    at(
      0,
      -22,
      livedIn(262, 84, [
        [-2, -56],
        [-2, -98],
        [-2, -140],
      ]),
    ),
    // A ring that floats around the tip.
    k.stroke(k.path('M-58 -206C-58 -182 58 -182 58 -206'), 'gold', 12),
    k.stroke(k.path('M-58 -206C-58 -182 58 -182 58 -206'), 'gold', 7, 'base'),
    k.stroke(k.path('M-56 -207C-50 -186 40 -186 54 -200'), 'gold', 2.4, 'shine'),
    [-58, 58].map((x) => k.body(k.circle(x, -208, 8), pale, { line: 2.8, gloss: true })),
    at(-66, 18, k.crystals(52, blue, 3)),
    at(68, 20, k.crystals(62, blue, 3)),
    at(0, -180, k.sparkles(74, 90, 6, 'sky')),
  ),
);

/**
 * One plot shared by the building site and the castle. Both place their pieces by iso at offsets
 * between -0.6 and 0.6, which keeps them on its 1.6 width; a smaller plot would need new offsets
 * in both.
 */
const floor = k.plot(1.6, 'silver', 'ice');

/** Slender tower with a sapphire for its roof. */
const gemTower = (r: number, height: number, top = r * 3) =>
  k.art(
    k.cylinder(r, height, 'milk', {
      top: r * 0.9,
      on: k.times(3, (index) =>
        k.stroke(
          k.line([(index - 1) * r * 0.7, r], [(index - 1) * r * 0.7, -height]),
          'silver',
          2.6,
          'dark',
          0.6,
        ),
      ),
    }),
    at(-2, -height * 0.42, k.window(r * 0.56, r, { frame: 'gold', glass: 'sky' })),
    at(0, -height, [
      k.cylinder(r * 1.24, 10, 'gold', { line: 3 }),
      k.glow(0, -10 - top * 0.5, top * 0.66, 'sky', 0.6),
      at(0, -12, k.crystal(top, r * 2.1, blue)),
    ]),
  );

/**
 * Pieces are sorted by the sum of their two iso offsets, from -1.12 at the rear corner to 1.12 at
 * the front. Insert a new piece by that sum, or it will cover something that stands nearer. The
 * finished tower passes 86 for its gem, where the default of three radii would give 78. The
 * half-built crystal starts at -34, the height of the box under it.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  floor,
  at(...iso(-0.56, -0.56, 12), k.cylinder(26, 62, 'milk')),
  at(...iso(-0.16, -0.16, 12), [
    k.box({ w: 0.8, d: 0.8, h: 34 }, 'milk', {
      left: [k.bricks('silver', 84, 34, 15), k.door(28, 32, blue, 'gold')],
      right: k.bricks('silver', 84, 34, 15),
    }),
    at(0, -34, [k.crystal(96, 54, blue), k.scaffold({ w: 0.72, d: 0.72, h: 76 })]),
  ]),
  at(...iso(-0.56, 0.56, 12), gemTower(26, 168, 86)),
  at(...iso(0.56, -0.56, 12), [
    k.cylinder(26, 30, 'milk'),
    at(0, -30, k.scaffold({ w: 0.26, d: 0.26, h: 44 })),
  ]),
  at(
    ...iso(0.1, 0.56, 12),
    k.crate(0.34, 26, 'wood', [
      at(-12, 0, nugget(24, 20)),
      at(12, 0, nugget(24, 20, pale)),
      at(0, -4, nugget(22, 20)),
      at(0, 8, nugget(24, 20, blue)),
    ]),
  ),
  at(...iso(0.58, 0.12, 12), k.ashlars(2, 0.22, 'silver')),
  at(...iso(0.56, 0.56, 12), k.crystals(48, blue, 3)),
);

/**
 * The order again goes by the sum of the iso offsets, rear tower first and front tower last. Each
 * merlons call repeats the measures of the box it crowns, so both must change together or the
 * battlements float off the wall. The merlons of the keep come after its crystals and stand in
 * front of their feet. With body, ring and gem the front tower rises 46 + 12 + 58 = 116, against
 * 202 for the rear one, and so leaves the keep in view.
 */
const castle = unit(
  k.glow(0, -190, 150, 'sky', 0.7),
  shadow(0, 0, 160),
  k.lit(
    'sky',
    floor,
    at(...iso(-0.6, -0.6, 12), gemTower(24, 116, 74)),
    at(...iso(-0.16, -0.16, 12), [
      k.box({ w: 0.86, d: 0.86, h: 70 }, 'milk', {
        left: [
          k.bricks('silver', 90, 70, 16),
          [-26, 0, 26].map((x) => at(x, -32, k.window(15, 26, { frame: 'gold', glass: 'sky' }))),
        ],
        right: [
          k.bricks('silver', 90, 70, 16),
          [-26, 0, 26].map((x) => at(x, -32, k.window(15, 26, { frame: 'gold', glass: 'sky' }))),
        ],
      }),
      // The keep is a crystal that grew through the roof.
      at(-32, -70, k.crystal(118, 46, pale), { rotate: -12 }),
      at(34, -70, k.crystal(130, 48, k.shade(blue, -0.08)), { rotate: 12 }),
      at(
        0,
        -56,
        livedIn(190, 80, [
          [-2, -44],
          [-2, -84],
        ]),
      ),
      k.merlons({ w: 0.86, d: 0.86, h: 70 }, 'left', 'gold', 10),
      k.merlons({ w: 0.86, d: 0.86, h: 70 }, 'right', 'gold', 10),
    ]),
    at(...iso(-0.6, 0.6, 12), gemTower(25, 86, 78)),
    at(...iso(0.6, -0.6, 12), gemTower(25, 86, 78)),
    k.box({ u: 0.02, v: 0.6, w: 1, d: 0.1, h: 38, z: 12 }, 'milk', {
      left: [
        k.bricks('silver', 104, 38, 14),
        k.door(34, 40, blue, 'gold'),
        [-34, 34].map((x) => at(x, -34, k.pennant(blue, 'gold', 27))),
      ],
    }),
    k.merlons({ u: 0.02, v: 0.6, w: 1, d: 0.1, h: 38, z: 12 }, 'left', 'gold', 9),
    k.box({ u: 0.6, v: 0.02, w: 0.1, d: 1, h: 38, z: 12 }, 'milk', {
      right: [k.bricks('silver', 104, 38, 14), [-30, 4].map((x) => at(x, -34, k.pennant(blue, 'gold', 27)))],
    }),
    k.merlons({ u: 0.6, v: 0.02, w: 0.1, d: 1, h: 38, z: 12 }, 'right', 'gold', 9),
    at(...iso(0.6, 0.6, 12), gemTower(20, 46, 58)),
    at(0, -180, k.sparkles(112, 98, 8, 'sky', 14)),
  ),
);

/**
 * The light patch lies wholly inside the dark one and is set towards its top, so the dark blue
 * stays visible as a rim that is widest below. Swapping the two would hide the light patch.
 */
const bluePebble = unit(
  shadow(0, 2, 50, 24),
  k.stone(76, 56, slate, [
    k.flat(
      k.poly(
        [
          [-12, -40],
          [8, -44],
          [20, -26],
          [8, -10],
          [-12, -14],
          [-20, -28],
        ],
        3,
      ),
      blue,
      'dark',
    ),
    k.flat(
      k.poly(
        [
          [-8, -36],
          [6, -40],
          [14, -26],
          [-2, -22],
        ],
        2,
      ),
      blue,
      'light',
    ),
  ]),
  at(14, -46, k.sparkle(9, 'sky')),
  at(-34, 8, k.grass(20)),
);

/**
 * The vein is one line stroked twice, 17 wide in sky and then 11 wide in blue, which leaves a
 * bright edge of 3 on either side. The two point lists must stay equal. The thin highlight has its
 * own points, 2 to 4 higher, and stops one point early. The vein's last point at y -120 is just
 * beyond the crag's height of 118, so it runs out at the top and does not end on the rock.
 */
const vein = unit(
  shadow(0, 2, 74, 38),
  at(34, -8, k.crag(62, 82, k.shade(slate, -0.1), 0.2)),
  k.crag(104, 118, slate, -0.1, [
    k.stroke(k.line([-50, -22], [-22, -48], [-6, -40], [10, -78], [30, -90], [44, -120]), 'sky', 17, 'base'),
    k.stroke(k.line([-50, -22], [-22, -48], [-6, -40], [10, -78], [30, -90], [44, -120]), blue, 11, 'base'),
    k.stroke(k.line([-50, -24], [-22, -51], [-7, -44], [8, -81], [28, -93]), 'sky', 3, 'light'),
  ]),
  at(-40, 14, nugget(28, 22)),
  at(22, 16, nugget(24, 18, pale)),
  at(8, -82, k.sparkle(12, 'sky')),
  at(58, 16, k.grass(24)),
);

/** Cut-open stone with a hollow full of crystals; (0, 0) is below its middle. */
const geode = (r: number) =>
  k.art(
    k.body(
      k.blob([
        [-r, -r * 0.8],
        [-r * 0.62, -r * 1.66],
        [r * 0.2, -r * 1.86],
        [r * 0.9, -r * 1.4],
        [r * 1.04, -r * 0.6],
        [r * 0.5, r * 0.06],
        [-r * 0.6, r * 0.04],
      ]),
      slate,
    ),
    at(-r * 0.04, -r * 0.88, [
      k.body(k.ellipse(0, 0, r * 0.78, r * 0.74), 'milk', { line: 3 }),
      k.flat(k.ellipse(0, 0, r * 0.68, r * 0.64), 'sky'),
      k.body(k.ellipse(0, 0, r * 0.58, r * 0.54), k.shade(blue, -0.3), { line: 2.6 }),
      k.around(9, 0, 0, r * 0.5, r * 0.47).map(([x, y], index) =>
        at(x, y, k.crystal(r * (index % 2 ? 0.34 : 0.44), r * 0.2, index % 2 ? pale : blue), {
          rotate: index * 40 + 180,
        }),
      ),
      k.glow(0, 0, r * 0.44, 'sky', 0.9),
    ]),
  );

/** Crystals break out along a crest. */
const crest = unit(
  shadow(0, 2, 78, 36),
  [
    [-48, -10, 52, -34],
    [-26, -20, 76, -17],
    [2, -26, 96, 2],
    [30, -20, 78, 20],
    [50, -8, 50, 38],
  ].map(([x, y, height, rotate], index) =>
    at(x!, y!, k.crystal(height!, height! * 0.34, index % 2 ? pale : blue), { rotate }),
  ),
  k.body(
    k.blob([
      [-74, 6],
      [-54, -22],
      [-10, -40],
      [34, -36],
      [64, -16],
      [74, 8],
      [0, 22],
    ]),
    slate,
    {
      on: [
        k.flat(k.cloud(-26, -30, 30, 12, 7), slate, 'light', 0.6),
        k.stroke(k.line([8, -38], [18, -16], [10, 12]), slate, 3, 'line', 0.5),
      ],
    },
  ),
  at(-60, 12, k.grass(20)),
  at(44, -72, k.sparkle(11, 'sky')),
);

/**
 * The three tall crystals come before the crags, which hide their feet and make them seem to grow
 * out of the rock. The low crag at y 14 covers the gap between the other two, and the small
 * crystals are in front of everything but the sparkles.
 */
const gemRock = unit(
  shadow(0, 2, 86, 44),
  at(-30, -30, k.crystal(84, 32, blue), { rotate: -26 }),
  at(32, -28, k.crystal(94, 36, blue), { rotate: 28 }),
  at(2, -32, k.crystal(120, 44, pale), { rotate: 4 }),
  at(-32, 0, k.crag(76, 76, slate, -0.2)),
  at(34, 2, k.crag(78, 72, k.shade(slate, -0.06), 0.2)),
  at(0, 14, k.crag(74, 48, k.shade(slate, 0.1), 0.1)),
  at(-50, 20, k.crystals(44, blue, 3)),
  at(54, 22, k.crystals(36, pale, 3)),
  at(8, -96, k.sparkles(58, 44, 4, 'sky')),
);

/**
 * The radius 74 sizes the whole geode: its outline rises 1.86 radii, about 138, and the hollow is
 * centred near y -61, so the sparkles at -70 belong to this radius. Inside, nine crystals turn by
 * 40 degrees each to fill 360; another count needs another step. As nine is odd, the first and
 * last are neighbours of the same long, blue kind.
 */
const greatGeode = unit(
  shadow(0, 4, 84, 42),
  at(0, 4, geode(74)),
  at(-66, 14, nugget(36, 28)),
  at(62, 16, nugget(40, 30, pale)),
  at(48, 24, k.grass(22)),
  at(0, -70, k.sparkles(70, 66, 4, 'sky')),
);

/**
 * The crystals at the back come before the crag so that it hides their feet. The glow and the
 * inner crystals are handed to k.cave as its contents and not placed beside it, while the nugget
 * and grass at y 44 and 40 lie in front of the mouth.
 */
const cave = unit(
  shadow(0, 4, 98, 52),
  at(-44, -76, k.crystal(66, 28, blue), { rotate: -20 }),
  at(42, -78, k.crystal(74, 30, pale), { rotate: 18 }),
  at(-6, -40, k.crag(150, 128, k.shade(slate, -0.08), 0.1)),
  k.cave(176, 116, slate, [k.glow(0, -30, 76, 'sky', 1), at(-16, 2, k.crystals(60, blue, 5))]),
  at(-74, 22, k.crystals(62, blue, 5)),
  at(72, 24, k.crystals(50, pale, 3)),
  at(8, 44, nugget(30, 22)),
  at(40, 40, k.grass(22)),
  at(0, -92, k.sparkles(84, 58, 5, 'sky')),
);

/**
 * The plot under the three mine units. Each of them also passes 1.6 by 1.6 to its shadow, so the
 * sizes have to change together.
 */
const ground = k.plot(1.6, slate, 'sand');

/**
 * Offsets and stone sizes are fractions of the width, so a heap keeps its form at any size. For
 * gems(44) the outer stones sit at x -13.2 and 13.2 and are 18.5 wide, so the heap reaches about
 * 22.4 to each side, hardly more than the width asked for. The third stone rests on the first two,
 * and the last two lie in front.
 */
const gems = (width: number) =>
  [
    [-0.3, 0],
    [0.3, 0],
    [0, -0.14],
    [-0.14, 0.18],
    [0.16, 0.18],
  ].map(([x, y], index) =>
    at(x! * width, y! * width, nugget(width * 0.42, width * 0.34, index % 2 ? pale : blue)),
  );

/** Timbered entrance in a rock's face, seen from the front; (0, 0) is the middle of its sill. */
const entrance = (width: number, height: number) =>
  k.art(
    k.body(k.rect(-width / 2, -height, width, height, 4), 'ink', {
      line: 3,
      on: [
        k.glow(0, -height * 0.3, width * 0.6, 'sky', 0.9),
        at(width * 0.1, 0, k.crystals(height * 0.5, blue, 3)),
      ],
    }),
    [-1, 1].map((side) =>
      k.tube(
        [
          [(side * width) / 2, 4],
          [side * width * 0.46, -height],
        ],
        'wood',
        12,
      ),
    ),
    k.tube(
      [
        [-width * 0.68, -height],
        [width * 0.68, -height],
      ],
      'wood',
      14,
    ),
    at(0, -height - 2, k.gem(13, blue)),
  );

/** Mine cart on rails, heaped with sapphires. */
const mineCart = (heaped = true) =>
  k.axled(
    { w: 0.3, d: 0.26 },
    [
      k.box({ w: 0.38, d: 0.3, h: 26, z: 12 }, 'iron', {
        left: k.planks('iron', 40, 26, 13),
        right: k.planks('iron', 34, 26, 13),
      }),
      heaped && at(0, -40, gems(44)),
    ],
    { r: 11, wheels: 'copper', places: [-0.36, 0.36] },
  );

/**
 * Sleepers are 0.13 apart, starting 0.06 after the beginning. From -0.74 to 0.76 that is 1.5 /
 * 0.13, rounded to 12, with the last at 0.75. Thanks to the 0.06 start, rounding up cannot push a
 * sleeper's centre past the end. The rails lie at height 16 above sleepers at 13, and their
 * highlight at 17; whatever runs on them has to be placed at 16.
 */
const rails = (v: number, from: number, to: number) =>
  k.art(
    k.times(Math.round((to - from) / 0.13), (index) => [
      k.stroke(
        k.line(iso(from + 0.06 + index * 0.13, v - 0.17, 13), iso(from + 0.06 + index * 0.13, v + 0.17, 13)),
        'timber',
        8,
      ),
      k.stroke(
        k.line(iso(from + 0.06 + index * 0.13, v - 0.17, 13), iso(from + 0.06 + index * 0.13, v + 0.17, 13)),
        'wood',
        4,
        'base',
      ),
    ]),
    [-0.11, 0.11].map((side) => [
      k.stroke(k.line(iso(from, v + side, 16), iso(to, v + side, 16)), 'iron', 6),
      k.stroke(k.line(iso(from, v + side, 17), iso(to, v + side, 17)), 'silver', 2.6, 'light'),
    ]),
  );

/** Now and then a crystal flashes. */
const glint = (x: number, y: number) => at(x, y, k.hiding('glint', k.sparkle(19, 'sky')));

/**
 * Posts, axle, rope, bucket and roof share the offset 0.08, which keeps them in one plane over the
 * pit. The rope ends at height 40, the same point that is given to k.moving for the bucket, so the
 * two must agree. The roof follows them and begins at 12 + 110 = 122, just above the posts' tops
 * at 116. The bucket is placed between two heaps of gems, so stones show both behind its rim and
 * over it.
 */
const shaft = unit(
  shadow({ w: 1.6, d: 1.6 }),
  ground,
  at(...iso(-0.5, -0.5, 12), k.crag(90, 86, slate, -0.1)),
  at(...iso(-0.1, -0.62, 12), k.crag(70, 58, k.shade(slate, 0.1), 0.2)),
  at(0, -12, k.pit(0.92, 44, slate, 'night', [k.glow(0, -10, 66, 'sky', 1, 40), k.crystals(44, blue, 5)])),
  // A winch under a small roof stands over the shaft.
  k.tube([iso(-0.5, 0.08, 12), iso(-0.5, 0.08, 116)], 'wood', 11),
  k.tube([iso(0.5, 0.08, 12), iso(0.5, 0.08, 116)], 'wood', 11),
  k.tube([iso(-0.56, 0.08, 78), iso(0.6, 0.08, 78)], 'clay', 13),
  k.moving('rope', k.stroke(k.line(iso(0, 0.08, 78), iso(0, 0.08, 40)), 'timber', 5), iso(0, 0.08, 78)),
  k.moving(
    'bucket',
    at(...iso(0, 0.08, 10), [at(0, -26, gems(30)), k.bucket(32, 'wood', false), at(0, -30, gems(24))]),
    iso(0, 0.08, 40),
  ),
  k.roof({ v: 0.08, w: 1, d: 0.4, h: 110, z: 12 }, 44, blue, { ridge: 'u', rows: 4, gable: 'wood' }),
  at(...iso(-0.5, 0.64, 12), k.crate(0.28, 24, 'wood', gems(34))),
  at(...iso(0.64, 0.56, 12), at(0, 0, k.pickaxe(56), { rotate: 14 })),
  at(...iso(0.64, -0.56, 12), [k.crystals(54, blue, 3), glint(6, -40)]),
  at(...iso(0.1, 0.7, 12), k.lantern(26)),
);

/** The hill of the mine, its entrance on the left face. */
const hill = (height: number, more: k.Art = '') =>
  k.art(
    at(...iso(-0.44, -0.34, 12), k.crag(150, height, k.shade(slate, -0.08), 0.1)),
    at(...iso(0.02, -0.52, 12), k.crag(130, height * 0.8, k.shade(slate, 0.02), 0.2)),
    more,
    at(...iso(-0.42, 0.2, 12), k.crag(104, height * 0.62, slate, -0.2)),
    at(...iso(-0.14, -0.02, 12), k.crag(150, height * 0.74, k.shade(slate, 0.06), 0)),
    at(...iso(0.22, -0.34, 12), k.crag(104, height * 0.5, k.shade(slate, 0.1), 0.2)),
  );

/**
 * The entrance goes through k.wall to take the slant of the left face, and comes after the hill
 * because it has to lie on the rock. The crystals at height 118 are fixed by hand: another hill
 * height changes the crags but does not carry them along.
 */
const mine = unit(
  shadow({ w: 1.6, d: 1.6 }),
  ground,
  hill(170),
  k.wall({ u: -0.1, v: 0.14, w: 0, d: 0, h: 0, z: 12 }, 'left', entrance(52, 62)),
  at(...iso(-0.56, -0.2, 118), [k.crystals(58, blue, 3), glint(-4, -48)]),
  at(...iso(0.5, -0.5, 12), [k.crystals(62, blue, 5), glint(8, -46)]),
  at(...iso(-0.6, 0.6, 12), k.crate(0.3, 26, 'wood', gems(36))),
  at(...iso(0.1, 0.56, 12), k.moving('cart', k.cart(86, 'wood', gems(54)))),
  at(...iso(0.62, 0.16, 12), k.barrel(36)),
  at(...iso(0.66, 0.52, 12), at(0, 0, k.pickaxe(50), { rotate: 16 })),
);

/**
 * The upper crystals are passed into hill, which puts them between its rear and front crags, so
 * the front ones cover their feet. Rails and train share the offset 0.46, and the train stands at
 * 16, the height of the rails. Carts and engine sit 0.42 apart; with bodies 0.38 and 0.44 long
 * that leaves gaps of 0.04 and 0.01, so a longer body would overlap the next. One k.moving holds
 * all three, so they move as one.
 */
const railway = unit(
  shadow({ w: 1.6, d: 1.6 }),
  ground,
  hill(206, [
    at(...iso(-0.42, -0.1, 150), [k.crystals(96, blue, 5), glint(-4, -78)]),
    at(...iso(0.1, -0.44, 118), k.crystals(76, pale, 3)),
  ]),
  // Rails come out of the hill and run along its foot.
  rails(0.46, -0.74, 0.76),
  k.wall({ u: -0.08, v: 0.16, w: 0, d: 0, h: 0, z: 12 }, 'left', entrance(60, 70)),
  k.moving('train', [
    at(...iso(-0.34, 0.46, 16), mineCart()),
    at(...iso(0.08, 0.46, 16), mineCart()),
    at(...iso(0.5, 0.46, 16), [
      // A small engine pulls them.
      k.axled(
        { w: 0.36, d: 0.26 },
        [
          k.box({ w: 0.44, d: 0.3, h: 18, z: 12 }, 'red'),
          at(
            ...iso(-0.1, 0, 30),
            k.house(
              { w: 0.2, d: 0.28, h: 26 },
              {
                walls: 'red',
                roof: 'gold',
                rise: 12,
                over: 0.05,
                rows: 2,
                base: false,
                left: at(0, -10, k.window(10, 12)),
              },
            ),
          ),
          at(...iso(0.1, 0, 30), [
            k.cylinder(12, 14, 'iron', { line: 3 }),
            at(0, -14, k.cylinder(6, 16, 'gold', { line: 2.8, top: 8 })),
            k.smoking(
              [
                k.flat(k.circle(2, -44, 7), 'milk', 'base', 0.7),
                k.flat(k.circle(10, -58, 9), 'milk', 'base', 0.5),
              ],
              [0, -34],
            ),
          ]),
        ],
        { r: 11, wheels: 'gold', places: [-0.36, 0.36] },
      ),
    ]),
  ]),
  at(...iso(0.62, -0.46, 12), [k.crystals(66, blue, 5), glint(8, -50)]),
  at(...iso(0.66, -0.02, 12), k.crate(0.26, 24, 'wood', gems(30))),
);

/**
 * The only export, so a unit is out of reach for other modules until it is listed here. The two
 * scaled entries resize a finished unit, shadow included: the jeweller's 104 becomes 93.6 and the
 * geode's 84 becomes 92.4. Offsets inside those units are still written at full size.
 */
export const sets = [
  k.family('sapphire', [
    chip,
    pebbles,
    shard,
    cluster,
    lantern,
    fountain,
    gazebo,
    k.scaled(0.9, jeweller),
    observatory,
    spire,
    site,
    castle,
  ]),
  k.family('sapphiresource', [bluePebble, vein, crest, gemRock, k.scaled(1.1, greatGeode), cave]),
  k.family('sapphiregenerator', [shaft, mine, railway]),
];
