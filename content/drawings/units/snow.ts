/*
 * Draws things built of snow, places where snow lies, and machines that make it, each as a
 * constant built while the module loads. A few mixed paints and helpers for block patterns,
 * columns and towers are shared, so one change to them reaches many drawings. Where walls and roof
 * are separate calls, both take the same block of measures and must go on doing so. Lists are
 * painted from back to front. At the end sets gathers the drawings into three families, some of
 * them scaled down.
 */
import * as k from '../kit.ts';

/**
 * Here snow is a ready paint from the kit, used for caps, trims and ground; the other tones are
 * mixed below.
 */
const { at, iso, shadow, snow, unit } = k;

/**
 * The paint of nearly all walls here. It is not the same as the plain colour name 'ice' in quotes,
 * which some glows, strokes and crystals use, so take care which of the two a call needs.
 */
const ice = k.mix('ice', 'sky', 0.85);
/**
 * The darker partner of ice, for roofs, domes and crystals that must stand out against ice walls.
 */
const deepIce = k.mix('sky', 'water', 0.5);
/** Snow in its own shade: on snow, white is not seen. */
const shaded = k.mix('sky', 'ice', 0.3);
/**
 * Shared by the windows of several houses. Without as const the frame would be typed as any string
 * and no longer as the name 'milk'.
 */
const frostWindow = { frame: 'milk' } as const;

/**
 * The glow shares the flake's centre at -46 and comes before it, so it shines from behind. The
 * flake is painted in deepIce to stay visible against the pale light.
 */
const flake = unit(
  shadow(0, 2, 36, 16),
  k.drift(58, 17),
  k.glow(0, -46, 54, 'ice', 0.7),
  at(0, -46, k.snowflake(42, deepIce), { rotate: 9 }),
);

/** Somebody has begun at the head. */
const ball = unit(
  shadow(0, 3, 54, 26),
  at(0, 4, [
    k.snowball(42, shaded),
    at(0, -36, [
      [-14, 12].map((x) => k.body(k.circle(x, -6, 5.5), 'ink', { line: 2 })),
      k.body(k.path('M-4 2L34 10L-4 17C-8 13 -8 6 -4 2Z'), 'flame', { line: 2.8 }),
      k.stroke(
        k.curve([
          [-18, 20],
          [-4, 26],
          [10, 24],
        ]),
        'ink',
        4,
        'base',
      ),
    ]),
    at(-4, -66, k.hats.cap(26, 'red')),
  ]),
  at(42, 6, k.snowball(12, shaded)),
);

/**
 * The order builds the pile: left and right, back, front, and at last the ball at -24 that rests
 * on the others. The front ball is a little larger, 23 against 21, as it is nearest.
 */
const balls = unit(
  shadow({ w: 0.56, d: 0.56 }),
  k.crate(0.54, 24, 'red', [
    at(-27, 0, k.snowball(21, shaded)),
    at(27, 0, k.snowball(21, shaded)),
    at(0, -12, k.snowball(21, shaded)),
    at(0, 10, k.snowball(23, shaded)),
    at(1, -24, k.snowball(21, shaded)),
  ]),
);

/**
 * Covers a wall with blocks in the wall's own paint. Callers measure the face by hand: a side of
 * 0.9 gets a width of 94 and one of 0.7 gets 74, so when a box changes its size, this width has to
 * change with it.
 */
const snowBlocks = (width: number, height: number, size = 19) => k.cobbles(ice, width, height, size);

/** Rampart for a snowball fight. */
const rampart = unit(
  shadow(0, 4, 88, 46),
  k.box({ u: -0.36, v: 0, w: 0.2, d: 0.7, h: 52 }, ice, {
    right: snowBlocks(74, 52),
    left: snowBlocks(24, 52),
  }),
  k.box({ u: 0.04, v: -0.36, w: 0.9, d: 0.2, h: 52 }, ice, {
    left: snowBlocks(94, 52),
    right: snowBlocks(24, 52),
  }),
  [-0.36, -0.05, 0.26].map((u) => at(...iso(u, -0.36, 49), k.cap(42, snow, 8))),
  [-0.1, 0.24].map((v) => at(...iso(-0.36, v, 49), k.cap(42, snow, 8))),
  at(...iso(0.42, -0.36, 52), k.flag(44, 'red')),
  at(...iso(0.04, 0.12), [
    at(-14, -2, k.snowball(15)),
    at(15, -2, k.snowball(15)),
    at(1, 8, k.snowball(16)),
    at(1, -16, k.snowball(14)),
  ]),
);

/**
 * Spade and cap frame the heap by order: the spade comes before the drift, which buries its lower
 * end, and the cap comes after it. In the entrance the dark shape is about 10 narrower than the
 * frame on either side, which leaves a rim, and the warm glow is last because the dark would cover
 * it.
 */
const den = unit(
  shadow(0, 4, 86, 44),
  at(44, -30, at(0, 0, k.spade(78, 'red'), { rotate: 16 })),
  k.drift(158, 96, shaded),
  at(4, -66, k.cap(86, snow, 16)),
  at(-14, 14, [
    k.body(k.path('M-34 4C-36 -56 32 -56 32 4C18 14 -18 14 -34 4Z'), deepIce, { depth: 6 }),
    k.flat(k.path('M-23 3C-24 -38 22 -38 22 3C12 9 -12 9 -23 3Z'), 'night'),
    k.glow(0, -6, 24, 'honey', 0.85),
  ]),
  at(50, 18, k.snowball(13)),
  at(66, 10, k.snowball(10)),
);

/**
 * The flag is painted before the dome, so the foot of its pole disappears behind the roof. The
 * rack is one line stroked twice, 7 and then 3.6 wide, which leaves an edge of 1.7 on each side.
 */
const igloo = unit(
  shadow(0, 4, 92, 48),
  at(-4, -84, k.flag(62, 'red')),
  k.igloo(80, ice),
  at(2, -68, k.cap(68, snow, 13)),
  // Fish dries beside the door.
  at(72, 12, [
    k.stroke(k.line([0, 4], [0, -58], [-34, -58]), 'timber', 7),
    k.stroke(k.line([0, 4], [0, -58], [-34, -58]), 'wood', 3.6, 'base'),
    [-26, -10].map((x) =>
      at(x, -54, [
        k.body(k.petal(-34, 14, 0.5), 'coral', { line: 2.6 }),
        k.body(
          k.poly(
            [
              [0, 28],
              [-8, 40],
              [8, 40],
            ],
            2,
          ),
          'coral',
          { line: 2.4 },
        ),
      ]),
    ),
  ]),
);

/**
 * Measures of the porch. It runs from u 0.11 to 0.61 and has its middle at v 0.1; the icicles
 * below are placed at u 0.62, just outside its end, and have to move along with it.
 */
const porchBlock = { u: 0.36, v: 0.1, w: 0.5, d: 0.42, h: 14 };
/**
 * Chimney, dome, porch: each hides the foot or edge of the one before. The three rings on the dome
 * sag less the higher they lie. At 0.26 the middle hangs about 20 below the ends, at 0.8 it is
 * almost level, and that makes the dome look round. They run to x 80, past the dome's 76, so that
 * no ring stops short of the edge.
 */
const porchIgloo = unit(
  shadow(0, 4, 98, 52),
  at(-24, -92, k.chimney(34, 'brick')),
  at(-14, -14, [
    k.body(k.domeShape(76, 92), ice, {
      on: [
        [0.26, 0.54, 0.8].map((part) =>
          k.stroke(
            k.curve([
              [-80, -92 * part + 8],
              [0, -92 * part + 38 * (1 - part)],
              [80, -92 * part + 8],
            ]),
            ice,
            3,
            'dark',
          ),
        ),
        k.times(11, (index) => {
          // Deals the eleven joints out to three rows in turn: the two lower rows get four each,
          // the top row three.
          const row = index % 3;
          // Neighbours within a row are three indexes apart, so 45 in the lowest row. The last
          // factor draws higher rows together, to 0.84 and 0.68, as the dome narrows. Index 0
          // gives -75, index 10 gives (75 + 4) * 0.84, about 66.
          const x = ((index - 5) * 15 + row * 4) * (1 - row * 0.16);
          // Each joint leans toward the middle, as its upper end has only 0.9 of x. The rows run
          // from y 26 to 2, from -4 to -26 and from -34 to -54, which leaves room between them for
          // the rings.
          return k.stroke(k.line([x, 26 - row * 30], [x * 0.9, 2 - row * 28]), ice, 3, 'dark');
        }),
      ],
    }),
    at(0, -76, k.cap(86, snow, 16)),
    at(-42, -4, k.window(18, 22, frostWindow)),
  ]),
  k.vault(porchBlock, 40, ice, {
    hoops: 2,
    end: snow,
    trim: snow,
    endArt: [
      k.flat(k.path('M-15 14L-15 -12C-15 -30 15 -30 15 -12L15 14Z'), 'night'),
      k.glow(0, 0, 18, 'honey', 0.9),
    ],
  }),
  k.icicles(iso(0.62, 0.34, 26), iso(0.62, 0.14, 50), 3, 12),
  at(84, 4, [
    k.tube(
      [
        [0, 4],
        [0, -46],
      ],
      'timber',
      6,
    ),
    at(0, -52, k.lantern(26)),
  ]),
  at(-80, 14, k.snowball(13)),
);

/**
 * Walls and snow roof both take this block. With separate measures the roof would no longer fit on
 * the walls.
 */
const lodgeBlock = { w: 0.72, d: 0.7, h: 46 };
/**
 * Tree and chimney come first, so house and roof cover their lower ends. On both faces the block
 * pattern is the first entry; placed later it would paint over door and windows. The box is marked
 * roofless because the snow roof is a call of its own and has to follow it.
 */
const lodge = unit(
  shadow(0, 2, 102, 54),
  at(-58, -18, k.fir(128, 76, 'pine', true)),
  at(-8, -88, k.chimney(46, 'brick')),
  k.box(lodgeBlock, ice, {
    left: [
      snowBlocks(76, 46, 16),
      at(-18, 0, k.door(26, 38, 'red', 'milk')),
      at(16, -13, k.window(18, 22, frostWindow)),
    ],
    right: [snowBlocks(74, 46, 16), [-16, 16].map((x) => at(x, -13, k.window(18, 22, frostWindow)))],
    roofless: true,
  }),
  k.snowRoof(lodgeBlock, 74, {
    paint: shaded,
    gable: ice,
    gableArt: at(0, -10, k.window(16, 22, frostWindow)),
  }),
  at(-38, 36, k.drift(44, 12)),
  at(74, 14, k.snowman(56)),
);

/**
 * Used for the walls and for the vault above them, which keeps both in line.
 */
const hallBlock = { w: 0.9, d: 0.74, h: 66 };
/**
 * The parts overlap so that no seam shows. With height 66 the foot reaches up to 8, the shaft goes
 * from 6 to 60, and the cap from 60 to 67, which is 1 more than asked for. A height of 12 or less
 * would leave no shaft.
 */
const iceColumn = (height: number) =>
  k.art(
    k.cylinder(9, 8, snow, { line: 2.8 }),
    at(0, -6, k.cylinder(6, height - 12, deepIce, { line: 2.8 })),
    at(0, -height + 6, k.cylinder(9, 7, snow, { line: 2.8 })),
  );
/**
 * Inside the raised group heights count from the top of the 10 high platform; the red balls stand
 * outside it and count from the ground. The ridge is at 10 + 66 + 62 = 138, so balls at 136 sink
 * in slightly. The long row of icicles hangs at v 0.46, the edge of the vault: half of 0.74 plus
 * the overhang of 0.09. Change either and the icicles lose their hold.
 */
const hall = unit(
  shadow({ w: 1.08, d: 0.94 }),
  k.box({ w: 1.08, d: 0.94, h: 10 }, snow),
  at(0, -10, [
    k.box(hallBlock, ice, {
      left: [snowBlocks(94, 66, 17), [-32, 0, 32].map((x) => at(x, -16, k.window(20, 36, frostWindow)))],
      right: [snowBlocks(78, 66, 17), k.door(30, 48, 'red', 'gold')],
      roofless: true,
    }),
    k.vault(hallBlock, 62, deepIce, {
      over: 0.09,
      hoops: 4,
      end: ice,
      trim: snow,
      endArt: at(0, -22, k.snowflake(17, 'milk')),
    }),
    k.icicles(iso(-0.52, 0.46, 60), iso(0.5, 0.46, 60), 9, 22),
    at(...iso(0.56, 0.36), iceColumn(66)),
    at(...iso(0.56, -0.36), iceColumn(66)),
    k.icicles(iso(0.54, 0.44, 66), iso(0.54, 0.3, 78), 2, 14),
  ]),
  [-0.5, 0, 0.46].map((u) => at(...iso(u, 0, 136), k.body(k.circle(0, 0, 8), 'red', { line: 2.8 }))),
  at(-92, 10, k.fir(62, 42, 'pine', true)),
);

/** Round tower of ice under a heavy cap of snow. */
const iceTower = (r: number, height: number, rise = r * 2.6, on?: k.Art) =>
  k.art(
    k.cylinder(r, height, ice, {
      top: r * 0.86,
      on: at(0, r * k.FLAT, k.cobbles(ice, r * 2.1, height + r, r * 0.5)),
    }),
    on,
    at(0, -height, [
      k.icicles([-r * 1.1, 6], [r * 1.1, 6], 7, r * 0.62),
      k.cylinder(r * 1.22, r * 0.3, snow, { line: 3 }),
      at(0, -r * 0.3, [
        k.cone(r * 1.22, rise, deepIce, [
          [-0.5, 0.05, 0.6].map((part) =>
            k.stroke(k.line([r * part * 1.5, r], [0, -rise]), 'ice', 3, 'light', 0.7),
          ),
        ]),
        at(0, -rise * 0.62, k.cap(r * 1.04, snow, r * 0.36)),
        at(0, -rise * 0.62, k.cone(r * 0.46, rise * 0.42, snow)),
        at(0, -rise * 1.05, k.body(k.circle(0, 0, r * 0.17), 'red', { line: 2.6 })),
      ]),
    ]),
  );

/**
 * The door, snow bands and windows go in as the last argument of iceTower, which paints them after
 * the shaft and before the roof. Each band is one curve stroked twice, ice 17 wide and snow 11
 * wide, so 3 of ice remain on each side. The middle point lies below the mean of both ends: for
 * -50 and -78 it is -64 + 12 + 12 = -40, and this sag bends the band around the round wall. The
 * ends at 42 stay just inside the radius of 43.
 */
const tower = unit(
  shadow(0, 4, 96, 52),
  k.glow(0, -180, 110, 'ice', 0.7),
  k.drift(170, 40),
  at(0, -6, [
    iceTower(43, 168, 104, [
      at(-8, 23, k.door(32, 48, 'red', 'milk')),
      // Snow winds up the tower like a stair.
      [
        [-50, 12, -78],
        [-102, 10, -130],
      ].map(([left, bend, right]) => [
        k.stroke(
          k.curve([
            [-42, left!],
            [0, (left! + right!) / 2 + bend! + 12],
            [42, right!],
          ]),
          ice,
          17,
        ),
        k.stroke(
          k.curve([
            [-42, left!],
            [0, (left! + right!) / 2 + bend! + 12],
            [42, right!],
          ]),
          snow,
          11,
          'light',
        ),
      ]),
      at(-6, -92, k.window(18, 28, frostWindow)),
      at(8, -138, k.window(16, 24, frostWindow)),
    ]),
  ]),
  at(-66, 14, k.crystals(46, deepIce, 3)),
  at(68, 16, k.crystals(56, deepIce, 3)),
  at(0, -190, k.sparkles(76, 70, 5, 'ice')),
);

/**
 * One piece of ground for both the building site and the finished castle, so they match. What
 * stands on it is placed at height 12.
 */
const yard = k.plot(1.6, ice, snow);

/**
 * The same castle half built: tower stumps of 70 and 48, an open ring of 40 and one finished
 * tower. The block patterns on the cylinders are pushed down, by 37 for radius 64 and by 15 for
 * 26, because the front of a round wall reaches that far below its centre; without this the lowest
 * strip would stay bare. The scaffold starts at -40, on top of the ring.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  yard,
  at(...iso(-0.56, -0.56, 12), k.cylinder(26, 70, ice, { on: at(0, 15, snowBlocks(56, 90, 16)) })),
  at(...iso(-0.14, -0.14, 12), [
    // Half a dome, open to the sky.
    k.cylinder(64, 40, ice, { on: at(0, 37, snowBlocks(130, 90, 17)), lid: k.shade(deepIce, -0.2) }),
    at(-8, 35, k.door(30, 44, 'night', 'milk')),
    at(0, -40, k.scaffold({ w: 0.7, d: 0.7, h: 74 })),
  ]),
  at(
    ...iso(-0.58, 0.54, 12),
    iceTower(
      28,
      186,
      84,
      [-46, -104].map((y) => at(-2, y, k.window(16, 28, frostWindow))),
    ),
  ),
  at(...iso(0.56, -0.58, 12), [
    k.cylinder(25, 48, ice, { on: at(0, 14, snowBlocks(54, 70, 16)) }),
    at(0, -46, k.cap(52, snow, 8)),
  ]),
  at(...iso(0.6, 0.04, 12), k.ashlars(2, 0.25, ice)),
  at(...iso(-0.06, 0.66, 12), k.ashlar(0.26, 22, ice)),
  at(...iso(0.62, 0.62, 12), k.snowman(62, k.hats.cap(9, 'red'), 'gold')),
);

/**
 * The front wall on the left side of the picture, from u -0.48 to 0.52. Its top is at 12 + 40 =
 * 52, and the snow caps are set at 50 so that they sink in a little.
 */
const curtain = { u: 0.02, v: 0.6, w: 1, d: 0.14, h: 40, z: 12 };
/**
 * The same wall with u and v exchanged, for the right side. Keep height and z equal in both, since
 * one loop puts the caps on the two walls.
 */
const flank = { u: 0.6, v: 0.02, w: 0.14, d: 1, h: 40, z: 12 };
/**
 * Built from the rear: the great round hall, the two side towers, both walls with their caps, and
 * last the front tower at (0.6, 0.6), which covers the corner where the walls meet. The icicles
 * follow the round rim in three straight runs, down from (-78, 6) to (-26, 40), across at 42 and
 * up again to (78, 6). The four light ribs on the dome all end in (0, -76), its top.
 */
const castle = unit(
  k.glow(0, -190, 160, 'ice', 0.8),
  shadow({ w: 1.6, d: 1.6 }),
  yard,
  at(...iso(-0.16, -0.16, 12), [
    k.cylinder(74, 92, ice, { on: at(0, 42, snowBlocks(150, 150, 18)) }),
    [
      [-48, -24],
      [-4, -8],
      [42, -22],
    ].map(([x, y]) => at(x!, y!, k.window(21, 36, frostWindow))),
    at(0, -92, [
      k.icicles([-78, 6], [-26, 40], 6, 24),
      k.icicles([26, 40], [78, 6], 6, 24),
      k.icicles([-26, 42], [26, 42], 5, 20),
      k.cylinder(82, 12, snow),
      at(0, -12, [
        k.dome(72, 74, deepIce, [
          [-0.72, -0.26, 0.26, 0.72].map((part) =>
            k.stroke(
              k.curve([
                [80 * part, 44],
                [80 * part, -24],
                [0, -76],
              ]),
              'ice',
              4,
              'light',
              0.8,
            ),
          ),
        ]),
        at(0, -54, k.cap(104, snow, 20)),
        at(0, -74, [k.cylinder(15, 22, ice), at(0, -22, k.cylinder(19, 6, snow))]),
        k.glow(0, -136, 62, 'sky', 0.9),
        at(0, -136, k.snowflake(40, 'sky')),
      ]),
    ]),
  ]),
  at(...iso(-0.6, 0.6, 12), iceTower(27, 92, 76)),
  at(...iso(0.6, -0.6, 12), iceTower(27, 92, 76)),
  k.box(curtain, ice, {
    left: [
      snowBlocks(104, 40, 14),
      k.door(34, 36, 'red', 'milk'),
      [-34, 34].map((x) => at(x, -36, k.pennant('red', 'milk', 26))),
    ],
  }),
  k.box(flank, ice, {
    right: [snowBlocks(104, 40, 14), [-34, 0, 34].map((x) => at(x, -36, k.pennant('red', 'milk', 26)))],
  }),
  [-0.32, 0.02, 0.34].map((place) => [
    at(...iso(place, 0.6, 50), k.cap(46, snow, 8)),
    at(...iso(0.6, place, 50), k.cap(46, snow, 8)),
  ]),
  at(...iso(0.6, 0.6, 12), iceTower(23, 52, 58)),
  at(0, -180, k.sparkles(130, 110, 8, 'ice', 14)),
);

// What gives snow.
const bluish = k.mix('slate', 'silver', 0.4);

/** The first flowers come where it thaws. */
const snowPatch = unit(
  shadow(0, 2, 46, 22),
  k.body(k.ellipse(0, 0, 48, 23), shaded),
  k.body(
    k.blob([
      [-34, 0],
      [-18, -13],
      [8, -14],
      [32, -4],
      [26, 9],
      [-6, 14],
    ]),
    'earth',
    { line: 2.8 },
  ),
  at(-12, 0, k.flower(40, k.tulip(20, 'violet'))),
  at(13, 4, k.flower(30, k.tulip(17, 'violet'))),
);

/**
 * The crystal and the small drift come last, as they lie at the foot of the rock and hide where it
 * meets the ground.
 */
const icyRock = unit(
  shadow(0, 2, 66, 32),
  k.crag(92, 84, bluish, -0.1),
  at(-4, -68, k.cap(74, snow, 18)),
  k.icicles([10, -34], [42, -28], 3, 26),
  at(-42, 12, k.crystal(34, 16, deepIce), { rotate: -14 }),
  at(44, 12, k.drift(38, 12)),
);

/**
 * Tree and stone are painted before the drift, so they seem to stand deep in the snow. The loose
 * ball takes the shaded paint, or it would hardly show.
 */
const smallDrift = unit(
  shadow(0, 2, 60, 30),
  at(-18, -20, k.fir(104, 64, 'pine', true)),
  at(26, -8, k.stone(62, 54, bluish)),
  k.drift(116, 36, shaded),
  at(36, 10, k.snowball(12, shaded)),
);

/**
 * The streaks fan out with the fall: each ends at 1.5 times the x it starts from, so 14 at the top
 * becomes 21 at the bottom, while the ice widens from 38 to 68. The pool is painted after the fall
 * and reaches up to y 14 - 27 = -13, so it hides the fall's lower edge at 8.
 */
const frozenSpring = unit(
  shadow(0, 4, 82, 42),
  at(-6, -20, k.crag(100, 94, bluish, 0.1)),
  at(-2, -94, k.cap(76, snow, 16)),
  // The fall froze on its way.
  k.body(
    k.blob(
      [
        [-24, -78],
        [14, -82],
        [24, -34],
        [34, 8],
        [-34, 8],
        [-22, -34],
      ],
      0.8,
    ),
    ice,
    { on: [-12, 2, 14].map((x) => k.stroke(k.line([x, -80], [x * 1.5, 10]), 'milk', 4, 'light', 0.9)) },
  ),
  k.body(k.ellipse(0, 14, 66, 27), deepIce, {
    depth: 4,
    on: [k.stroke(k.line([-40, 10], [-14, 20], [8, 12], [34, 24]), 'ice', 3, 'light')],
  }),
  k.icicles([-26, -72], [-48, -52], 3, 26),
  at(-62, 10, k.drift(44, 18)),
  at(62, 12, k.drift(40, 15)),
);

/**
 * Firs first, then the great heap over their trunks, then two lower drifts in ice in front. Their
 * different paint keeps them from melting into the shaded heap behind. The sign is last and stands
 * free of all of them.
 */
const greatDrift = unit(
  shadow(0, 4, 92, 48),
  at(-30, -54, k.fir(96, 58, 'pine', true)),
  at(24, -70, k.fir(76, 48, 'pine', true)),
  k.drift(172, 104, shaded),
  at(-8, -76, k.cap(84, snow, 18)),
  at(-44, -2, k.drift(84, 40, ice)),
  at(52, 10, k.drift(64, 26, ice)),
  at(8, -10, at(0, 0, k.sign(46, 'red'), { rotate: -6 })),
);

/**
 * The tall crystals lean outward, by -18 and 15 degrees, and stand behind the cave, so only their
 * upper parts rise beside it. The list given to the cave is what is seen within, with the glow
 * first to light the crystals from behind. The icicles across the mouth, from x -32 to 32, must
 * follow the cave to hang in front of the dark.
 */
const iceCave = unit(
  shadow(0, 4, 98, 52),
  at(-60, -46, k.crystal(92, 38, deepIce), { rotate: -18 }),
  at(58, -44, k.crystal(104, 42, deepIce), { rotate: 15 }),
  k.cave(176, 134, ice, [
    k.glow(0, -30, 84, 'sky', 1),
    at(-16, 0, k.crystals(54, deepIce, 3)),
    at(26, 2, k.crystals(38, 'ice', 3)),
  ]),
  at(2, -112, k.cap(136, snow, 24)),
  k.icicles([-32, -62], [32, -62], 6, 28),
  at(-70, 22, k.drift(60, 24)),
  at(72, 22, k.drift(54, 22)),
);

// What makes snow.
const machineYard = k.plot(1.6, bluish, snow);

/**
 * The tower narrows from 56 to 40, and the red ring of 48 and the roof of 52 each stand out beyond
 * what is below. The sails come after the roof because they turn in front of it. The snowballs in
 * the crate are ordered like a heap, with the nearest one last.
 */
const mill = unit(
  shadow({ w: 1.6, d: 1.6 }),
  machineYard,
  at(...iso(0.56, -0.5, 12), k.drift(92, 54)),
  at(...iso(-0.24, -0.24, 12), [
    k.cylinder(56, 128, 'milk', { top: 40, on: at(0, 32, k.planks(ice, 120, 180, 20)) }),
    at(-18, 30, k.door(34, 50, 'red', 'wood')),
    at(26, -20, k.window(18, 26)),
    at(0, -128, [
      k.cylinder(48, 11, 'red', { line: 3 }),
      at(0, -11, k.cone(52, 66, ice)),
      at(0, -44, k.cap(52, snow, 14)),
    ]),
    at(-10, -120, k.sails(98, 'sky', 'wood')),
  ]),
  at(...iso(0.34, 0.42, 12), [
    k.crate(0.42, 32, 'wood', [
      at(-14, 0, k.snowball(13)),
      at(14, 0, k.snowball(13)),
      at(0, -6, k.snowball(13)),
      at(0, 8, k.snowball(13)),
    ]),
  ]),
  at(...iso(-0.56, 0.62, 12), k.drift(56, 26)),
);

/** Blows snow out of a wide horn. */
const machine = unit(
  shadow({ w: 1.6, d: 1.6 }),
  machineYard,
  at(...iso(-0.5, -0.5, 12), [
    k.cylinder(34, 120, 'red', { line: 3.4 }),
    k.hoops(34, [28, 96], 'gold', 8),
    at(0, -120, [k.dome(34, 28, 'red'), at(0, -34, k.cap(44, snow, 10))]),
  ]),
  k.axled({ u: -0.06, v: 0.06, w: 0.8, d: 0.5 }, [
    k.box({ u: -0.06, v: 0.06, w: 0.84, d: 0.5, h: 54, z: 28 }, 'sky', {
      left: [
        k.planks('sky', 90, 54, 27),
        at(-20, -28, k.gear(17, 'gold')),
        at(8, -18, k.gear(12, 'copper')),
        at(
          30,
          -30,
          k.body(k.circle(0, 0, 11), 'milk', { on: k.stroke(k.line([0, 0], [5, -6]), 'red', 3, 'base') }),
        ),
      ],
      right: k.planks('sky', 54, 54, 27),
    }),
  ]),
  k.tube(
    [
      [-50, -118],
      [-26, -140],
      [0, -128],
      [2, -90],
    ],
    'copper',
    17,
  ),
  at(
    18,
    -88,
    [
      k.cylinder(25, 34, 'red'),
      k.hoops(25, [16], 'gold', 7),
      at(0, -32, [
        k.cylinder(24, 54, 'gold', { top: 52 }),
        at(0, -54, [
          k.body(k.ellipse(0, 0, 52, 30), 'gold', { line: 3.4 }),
          k.body(k.ellipse(0, 2, 43, 23), 'night', { line: 2.6, on: k.glow(0, 8, 44, 'sky', 0.9) }),
          at(-2, -8, k.snowflake(22, 'sky')),
          at(-30, -40, k.snowflake(14, 'sky')),
          at(26, -44, k.snowflake(19, 'sky')),
          at(-2, -62, k.snowball(8)),
          at(52, -26, k.snowball(7)),
        ]),
      ]),
    ],
    { rotate: 28 },
  ),
  at(...iso(0.62, -0.34, 12), k.drift(84, 44)),
  at(...iso(0.6, 0.56, 12), k.snowball(17)),
  at(...iso(-0.5, 0.64, 12), k.spade(54, 'silver'), { rotate: -14 }),
);

/**
 * The base is 20 + 24 = 44 high, and the glass with radius 104 around -136 ends at -32, so it sits
 * 12 deep in its socket. The stars drop from y 24 at the sides to 38 in the middle, as the round
 * rim does. House and snow roof repeat the same measures and must be changed together. Flakes 0,
 * 3, 6 and 9 are larger, 6.5 against 4.5. The highlights lie outside the ball's own art and come
 * last, so they shine over the whole scene.
 */
const globe = unit(
  shadow({ w: 1.6, d: 1.6 }),
  machineYard,
  at(0, 0, [
    k.cylinder(104, 20, 'timber'),
    at(0, -20, [
      k.cylinder(88, 24, 'brick', { top: 80 }),
      k.hoops(86, [3], 'gold', 7),
      [-52, 0, 52].map((x) => at(x, 38 - Math.abs(x) * 0.26, k.goldStar(11))),
    ]),
    at(0, -136, [
      k.glow(0, 0, 140, 'ice', 0.8),
      k.body(k.circle(0, 0, 104), 'sky', {
        depth: 6,
        on: [
          k.glow(0, 20, 100, 'milk', 0.8),
          at(0, 66, [
            at(-56, -10, k.fir(92, 56, 'pine', true)),
            at(58, -14, k.fir(76, 48, 'pine', true)),
            k.flat(k.ellipse(0, 24, 110, 44), snow, 'light'),
            at(4, 2, [
              k.house(
                { w: 0.5, d: 0.5, h: 34 },
                {
                  walls: 'wood',
                  surface: 'planks',
                  roof: 'red',
                  base: false,
                  rise: 1,
                  left: k.door(18, 28),
                  right: k.window(15, 18),
                },
              ),
              k.snowRoof({ w: 0.5, d: 0.5, h: 34 }, 46, { gable: 'wood', thick: 11 }),
            ]),
            at(-46, 18, k.snowman(44)),
          ]),
          [
            [-60, -54],
            [-30, -80],
            [10, -62],
            [44, -78],
            [68, -40],
            [-76, -14],
            [80, 4],
            [-38, -34],
            [30, -30],
            [-4, -92],
          ].map(([x, y], index) => k.flat(k.circle(x!, y!, index % 3 ? 4.5 : 6.5), 'milk', 'shine')),
        ],
      }),
      k.highlight(
        [
          [-88, -18],
          [-74, -54],
          [-46, -80],
        ],
        11,
        0.85,
      ),
      k.highlight(
        [
          [-90, 8],
          [-90, 4],
        ],
        10,
        0.85,
      ),
    ]),
  ]),
  at(...iso(0.66, -0.66, 12), k.drift(50, 22)),
  at(...iso(-0.66, 0.66, 12), k.drift(50, 22)),
);

/**
 * In each family the position is what tells one drawing from the next, so add new ones with care
 * for the order. The first family runs from a single flake to the castle, the last from the mill
 * to the globe. The factors shrink a whole drawing from outside; measures within it need no
 * change.
 */
export const sets = [
  k.family('snow', [
    flake,
    ball,
    balls,
    k.scaled(0.9, rampart),
    den,
    igloo,
    k.scaled(0.92, porchIgloo),
    lodge,
    k.scaled(0.88, hall),
    tower,
    site,
    castle,
  ]),
  k.family('snowsource', [
    snowPatch,
    icyRock,
    smallDrift,
    frozenSpring,
    k.scaled(0.92, greatDrift),
    k.scaled(0.84, iceCave),
  ]),
  k.family('snowgenerator', [mill, machine, globe]),
];
