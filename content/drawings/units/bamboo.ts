/*
 * Draws the pictures of three bamboo families, from single shoots and tied canes to houses, a
 * palace and panda farms, out of the helpers in k. Each picture is a constant built when the
 * module loads, and the exported sets at the end gather them into families. Pieces are listed from
 * back to front, so a later argument covers an earlier one and reordering arguments changes what
 * is hidden. Positions are either plain x and y, with y negative upwards, or go through iso, which
 * takes two ground coordinates and an optional height. Heights of stacked parts are written out by
 * hand, so changing one storey means changing those above it.
 */
import * as k from '../kit.ts';

/**
 * These are the same functions as k.at and the rest, so a piece placed with k.at behaves no
 * differently from one placed with at.
 */
const { at, iso, shadow, unit } = k;

const shoot = unit(shadow(0, 2, 46, 22), k.mound(74, 24), at(0, -10, k.shoot(66)));

const canes = unit(
  shadow(2, 4, 62, 24),
  k.cane([-40, 10], [40, -62], 14),
  k.cane([44, 12], [-34, -64], 14, k.shade(k.dryCane, -0.12)),
  k.cane([-50, 0], [54, -20], 14, k.shade(k.dryCane, 0.1)),
  at(-34, -64, k.spray(30), { flip: true }),
  at(40, -62, k.spray(32)),
);

/**
 * Four canes stand at the back and the last three start lower and end lower, so the earlier tips
 * stay visible above them. The shade term runs 0, 3, 2, 1 as index grows, giving -0.1, 0.11, 0.04
 * and -0.03, so neighbours in the list differ in tone. The red tie comes after the canes to lie
 * across them, and its bow shares the tie's middle point (0, -32).
 */
const bundle = unit(
  shadow(0, 4, 64, 28),
  [
    [-30, -8, -40, -92],
    [24, -10, 44, -96],
    [-12, -10, -16, -112],
    [8, -8, 16, -106],
    [-22, 4, -30, -78],
    [20, 6, 30, -82],
    [0, 8, 0, -94],
  ].map(([x, y, x2, y2], index) =>
    k.cane([x!, y!], [x2!, y2!], 16, k.shade(k.dryCane, ((index * 3) % 4) * 0.07 - 0.1), 40),
  ),
  k.tube(
    [
      [-34, -42],
      [0, -32],
      [34, -42],
    ],
    'red',
    9,
  ),
  at(0, -32, k.bow(40, 'red')),
  at(44, -94, k.spray(28)),
);

/**
 * Two cross beams lie on the ground, the deck rests on them at height 9, and then come the
 * lashings, mast and sail. Each lashing is drawn twice along one line, 8 wide and then 4.4 wide,
 * which leaves a darker rim of 1.8 on both sides. Move the two strokes together or the rim becomes
 * lopsided.
 */
const raft = unit(
  shadow(0, 2, 92, 50),
  k.cane(iso(-0.32, 0.46), iso(-0.32, -0.46), 9, 'wood'),
  k.cane(iso(0.32, 0.46), iso(0.32, -0.46), 9, 'wood'),
  k.times(8, (index) => {
    // The eight canes run from v = -0.38 to -0.38 + 7 * 0.108 = 0.376, nearly centred. The beams
    // below end at 0.46, so a ninth cane at 0.484 would lie beyond them.
    const v = -0.38 + index * 0.108;
    return k.cane(
      iso(-0.5, v, 9),
      iso(0.5, v, 9),
      13,
      k.shade(k.dryCane, ((index * 3) % 4) * 0.06 - 0.08),
      44,
    );
  }),
  [-0.3, 0.3].map((u) => [
    k.stroke(k.line(iso(u, 0.44, 14), iso(u, -0.44, 16)), 'timber', 8),
    k.stroke(k.line(iso(u, 0.44, 14), iso(u, -0.44, 16)), 'clay', 4.4, 'base'),
  ]),
  k.cane(iso(-0.06, 0, 14), iso(-0.06, 0, 132), 8),
  k.body(
    k.poly([iso(-0.06, 0, 126), iso(0.36, 0, 118), iso(0.4, 0, 44), iso(-0.06, 0, 40)], [2, 8, 12, 2]),
    'cream',
    {
      on: [70, 100].map((up) =>
        k.stroke(k.line(iso(-0.1, 0, up), iso(0.5, 0, up - 4)), k.dryCane, 4, 'base'),
      ),
    },
  ),
  at(...iso(0.16, 0, 84), k.body(k.circle(0, 0, 11), 'red', { line: 2.4 })),
  at(...iso(-0.3, 0.2, 16), k.basket(34, 'straw', undefined, false)),
);

/**
 * Both posts calls take this one block, so the rear and front posts stay in line when its size
 * changes.
 */
const shelterBlock = { w: 0.72, d: 0.66, h: 62 };
/**
 * The hammock must stay between the two posts calls, because the front posts have to cover it. The
 * roof slopes from height 92 at v = -0.4 down to 52 at v = 0.46. At v = 0.1 that is about 69, so
 * the wooden tube at 76 lies on top of the canes.
 */
const shelter = unit(
  shadow(0, 0, 88, 48),
  k.body(k.poly([iso(-0.36, 0.33), iso(-0.36, -0.33), iso(0.36, -0.33), iso(0.36, 0.33)], 6), 'straw', {
    depth: 3,
  }),
  k.posts(shelterBlock, false),
  // A hammock between the posts.
  k.body(k.blob([iso(-0.3, -0.26, 40), iso(0, -0.12, 20), iso(0.3, 0.1, 36), iso(0.06, 0.16, 12)]), 'coral'),
  k.posts(shelterBlock, true),
  k.bars(
    [iso(-0.5, 0.46, 52), iso(0.5, 0.46, 52)],
    [iso(-0.5, -0.4, 92), iso(0.5, -0.4, 92)],
    8,
    k.dryCane,
    14,
  ),
  k.tube([iso(-0.52, 0.1, 76), iso(0.52, 0.1, 76)], 'wood', 6),
  [-0.3, 0.1, 0.4].map((u, index) =>
    at(...iso(u, -0.2, 90), k.spray(40, index % 2 ? 'leaf' : 'moss'), { flip: index === 0 }),
  ),
  at(...iso(0.44, 0.46, 50), k.paperLantern(24)),
);

/**
 * The shadow repeats the width and depth of the house, so the two have to be changed together.
 */
const hut = unit(
  shadow({ w: 0.64, d: 0.62 }),
  k.bambooHouse({ w: 0.64, d: 0.62, h: 56 }, 48, {
    left: k.door(26, 40, 'wood', 'timber'),
    right: at(0, -16, k.window(22, 22, { frame: 'timber', round: false })),
  }),
  at(-62, 18, k.culm(74, 8, -10)),
  at(62, 22, k.pot(32, 24, 'clay', 'water')),
);

/**
 * The height 46 is also the z of the clay floor. That floor is 9 thick, which puts the house at z
 * 55; raising the stilts means raising both.
 */
const stilts = { w: 0.66, d: 0.62, h: 46 };
/**
 * Nothing stands between the stilts, so both posts calls come one after the other, and the floor
 * follows to cover their tops. The ladder starts at v = 0.42, just in front of the floor's edge at
 * 0.82 / 2 = 0.41.
 */
const stiltHouse = unit(
  shadow(0, 0, 92, 50),
  k.body(k.ellipse(0, 2, 70, 36), 'water', { depth: 4 }),
  k.stroke(k.ellipse(-8, 0, 38, 17), 'water', 2.6, 'light'),
  k.posts(stilts, false, 10, 'moss'),
  k.posts(stilts, true, 10, 'moss'),
  k.box({ w: 0.86, d: 0.82, h: 9, z: 46 }, 'clay', { left: k.planks('clay', 90, 9, 9), right: '' }),
  k.bambooHouse({ w: 0.58, d: 0.56, h: 54, z: 55 }, 50, {
    left: k.door(24, 38, 'wood', 'timber'),
    right: at(0, -15, k.window(22, 22, { frame: 'timber', round: false })),
  }),
  at(...iso(-0.1, 0.42, 0), k.ladder(52, -10, 17, 'wood')),
  at(...iso(0.42, 0.4, 100), k.paperLantern(22)),
  at(60, 22, [k.leaves(3, 26, 100), k.at(0, -4, k.blossom(9, 'rose'))]),
);

/**
 * The storeys are stacked by sums. The lower house starts on the stone at 12, is 60 high and has a
 * roof of 28, ending at 100; the upper one starts at 92 and so sinks 8 into that roof. It ends at
 * 92 + 32 + 44 = 168, which is where the gold drop is placed.
 */
const teaHouse = unit(
  shadow({ w: 0.98, d: 0.94 }),
  k.box({ w: 0.98, d: 0.94, h: 12 }, 'stone'),
  k.bambooHouse({ w: 0.8, d: 0.76, h: 60, z: 12 }, 28, {
    over: 0.14,
    left: [
      k.body(k.circle(0, -26, 24), 'red', { on: k.stroke(k.line([0, -60], [0, 0]), 'red', 3) }),
      [-6, 6].map((x) => k.flat(k.circle(x, -26, 3), 'gold', 'light')),
    ],
    right: [-18, 18].map((x) => at(x, -20, k.window(20, 24, { frame: 'timber', round: false }))),
  }),
  k.bambooHouse({ w: 0.44, d: 0.42, h: 32, z: 92 }, 44, {
    over: 0.15,
    left: at(0, -9, k.window(22, 16, { frame: 'timber', round: false })),
    right: at(0, -9, k.window(22, 16, { frame: 'timber', round: false })),
  }),
  at(0, -168, k.body(k.drop(0, -4, 7), 'gold', { line: 2.6 })),
  at(-74, -42, k.paperLantern(28)),
  at(78, -40, k.paperLantern(28)),
  at(0, 44, k.steps(2, 'stone', 0.3)),
  at(-78, 24, k.culm(60, 7, -8)),
  at(76, 24, [k.bush(38, 30, 'leaf', k.blossom(8, 'rose'))]),
);

/**
 * The legs end at 132 while the deck starts at 130, so their tops are tucked into the deck and
 * leave no gap.
 */
const legs = { w: 0.62, d: 0.6, h: 132 };
/**
 * Rear legs and their braces come first, then the front legs with crossed braces, so the crossings
 * lie over the posts. The deck's top is 130 + 10 = 140, the height on which the upper posts, the
 * figure and the railings stand. The figure comes before the railings and front posts, so it
 * stands behind them. The roof's block has no z and is lifted by 140 through at instead.
 */
const lookout = unit(
  shadow(0, 0, 98, 54),
  k.posts(legs, false, 12),
  k.cane(iso(-0.31, -0.3, 10), iso(0.31, -0.3, 70), 7, 'moss'),
  k.cane(iso(-0.31, 0.3, 70), iso(-0.31, -0.3, 10), 7, 'moss'),
  k.posts(legs, true, 12),
  k.cane(iso(-0.31, 0.3, 14), iso(0.31, 0.3, 74), 8),
  k.cane(iso(-0.31, 0.3, 74), iso(0.31, 0.3, 14), 8),
  k.cane(iso(0.31, 0.3, 14), iso(0.31, -0.3, 74), 8, 'moss'),
  k.cane(iso(0.31, 0.3, 74), iso(0.31, -0.3, 14), 8, 'moss'),
  k.box({ w: 0.86, d: 0.84, h: 10, z: 130 }, 'clay'),
  k.posts({ w: 0.74, d: 0.72, h: 64, z: 140 }, false, 8),
  at(...iso(0, -0.06, 140), k.figure(68, { dress: 'red', hat: k.hats.straw(16), hair: 'ink' })),
  k.box({ v: 0.38, w: 0.82, d: 0.05, h: 24, z: 140 }, k.dryCane, { left: k.caneWall(84, 24), line: 3 }),
  k.box({ u: 0.39, w: 0.05, d: 0.8, h: 24, z: 140 }, k.dryCane, { right: k.caneWall(84, 24), line: 3 }),
  k.posts({ w: 0.74, d: 0.72, h: 64, z: 140 }, true, 8),
  at(0, -140, k.pagodaRoof({ w: 0.74, d: 0.72, h: 62 }, 52, 'straw', 'leaf', 0.14)),
  at(0, -252, k.flag(40, 'red')),
  at(-80, -186, k.paperLantern(28)),
  at(78, -186, k.paperLantern(28)),
  at(-22, 30, k.ladder(116, -6, 18, 'wood')),
);

/**
 * The plot's surface is at height 12, which is why things standing on it use 12 as their z or as
 * the third value of iso.
 */
const plot = k.plot(1.6, 'stone', 'sand');

/**
 * The rear posts and rails, the room with its scaffold and the front posts are drawn in that
 * order, so the frame encloses the room. The rails end at 0.64, half of the posts' 1.28. The
 * scaffold stands on the room's top, 12 + 42 = 54. The corner tower follows the front posts and
 * has to cover the one near it; its upper storey ends at 158 + 54 + 48 = 260, just below the gold
 * drop at 262.
 */
const site = unit(
  shadow({ w: 1.6, d: 1.6 }),
  plot,
  k.posts({ w: 1.28, d: 1.28, h: 96, z: 12 }, false, 12),
  k.cane(iso(-0.64, 0.64, 78), iso(-0.64, -0.64, 78), 9),
  k.cane(iso(-0.64, -0.64, 78), iso(0.64, -0.64, 78), 9),
  k.box({ u: -0.14, v: -0.14, w: 0.84, d: 0.84, h: 42, z: 12 }, k.dryCane, {
    left: [k.caneWall(90, 42), k.door(30, 38, 'red', 'timber')],
    right: k.caneWall(90, 42),
  }),
  at(...iso(-0.14, -0.14, 54), k.scaffold({ w: 0.8, d: 0.8, h: 62 }, k.dryCane)),
  k.posts({ w: 1.28, d: 1.28, h: 96, z: 12 }, true, 12),
  k.bambooHouse({ u: -0.56, v: 0.56, z: 12, w: 0.38, d: 0.38, h: 124 }, 24, {
    left: [-30, -76].map((y) => at(0, y, k.window(16, 22, { frame: 'timber' }))),
    right: [-30, -76].map((y) => at(0, y, k.window(16, 22, { frame: 'timber' }))),
  }),
  k.bambooHouse({ u: -0.56, v: 0.56, z: 158, w: 0.27, d: 0.27, h: 54 }, 48, {
    left: at(0, -15, k.window(13, 18, { frame: 'timber' })),
    right: at(0, -15, k.window(13, 18, { frame: 'timber' })),
  }),
  at(...iso(-0.56, 0.56, 262), k.body(k.drop(0, -3, 7), 'gold', { line: 2.4 })),
  k.times(7, (index) =>
    k.cane(
      iso(0.02 + index * 0.07, 0.74, 18),
      iso(0.02 + index * 0.07, 0.4, 18),
      12,
      k.shade(k.dryCane, (index % 3) * 0.07),
    ),
  ),
  at(...iso(0.62, -0.16, 12), k.crate(0.26, 24)),
  at(...iso(0.34, 0.1, 12), k.ladder(70, -10, 17, 'wood')),
  at(...iso(0.64, 0.36, 12), k.barrel(30)),
);

/**
 * Returns a list of pieces without a shadow, because the palace that holds it draws one for the
 * whole plot. House and roof take 66 + 34 = 100 above z, so the drop sits at z + 102; a new height
 * or roof needs that number changed too.
 */
const pavilion = (u: number, v: number, z = 12) => [
  k.bambooHouse({ u, v, z, w: 0.36, d: 0.36, h: 66 }, 34, {
    over: 0.13,
    left: at(0, -24, k.window(16, 22, { frame: 'timber' })),
    right: at(0, -24, k.window(16, 22, { frame: 'timber' })),
  }),
  at(...iso(u, v, z + 102), k.body(k.drop(0, -3, 6), 'gold', { line: 2.4 })),
];

/**
 * The three storeys share the centre (-0.06, -0.06) and shrink from 0.88 to 0.58 to 0.34. Each
 * upper one starts a little inside the roof below: the first ends at 28 + 62 + 28 = 118 and the
 * second starts at 112, the second ends at 180 and the third starts at 176. The third ends at 252,
 * and the gold drop is placed at 256. Canes and pavilions come before the hall, the pond and
 * lanterns after it, to keep the depth right.
 */
const palace = unit(
  shadow({ w: 1.6, d: 1.6 }),
  k.plot(1.6, 'stone', 'grass'),
  at(...iso(-0.72, -0.3, 12), k.culm(120, 10, -14)),
  at(...iso(-0.3, -0.72, 12), k.culm(120, 10, 14)),
  pavilion(-0.56, 0.56),
  pavilion(0.56, -0.56),
  k.box({ u: -0.06, v: -0.06, w: 1.02, d: 1.02, h: 16, z: 12 }, 'stone', { left: '', right: '' }),
  k.bambooHouse({ u: -0.06, v: -0.06, z: 28, w: 0.88, d: 0.88, h: 62 }, 28, {
    over: 0.16,
    trim: 'gold',
    left: [
      k.door(38, 52, 'red', 'gold'),
      [-32, 32].map((x) => at(x, -20, k.window(16, 26, { frame: 'gold' }))),
    ],
    right: [-26, 0, 26].map((x) => at(x, -20, k.window(16, 26, { frame: 'gold' }))),
  }),
  k.bambooHouse({ u: -0.06, v: -0.06, z: 112, w: 0.58, d: 0.58, h: 44 }, 24, {
    over: 0.16,
    trim: 'gold',
    left: [-14, 14].map((x) => at(x, -13, k.window(15, 22, { frame: 'gold' }))),
    right: [-14, 14].map((x) => at(x, -13, k.window(15, 22, { frame: 'gold' }))),
  }),
  k.bambooHouse({ u: -0.06, v: -0.06, z: 176, w: 0.34, d: 0.34, h: 30 }, 46, {
    over: 0.16,
    trim: 'gold',
    left: at(0, -8, k.window(15, 18, { frame: 'gold' })),
    right: at(0, -8, k.window(15, 18, { frame: 'gold' })),
  }),
  at(...iso(-0.06, -0.06, 256), [
    k.glow(0, -8, 30, 'lemon', 0.8),
    k.body(k.drop(0, -8, 10), 'gold', { gloss: true, line: 3 }),
  ]),
  at(...iso(0.5, 0.5, 12), [
    k.body(k.ellipse(0, 0, 40, 21), 'water', { depth: 3 }),
    at(-12, 2, k.blossom(9, 'rose')),
    at(14, -4, k.blossom(7, 'milk')),
  ]),
  [-0.3, 0.3].map((side) =>
    at(...iso(0.04 + side, 0.72, 12), [k.cane([0, 0], [0, -58], 7), at(0, -54, k.paperLantern(26))]),
  ),
  at(...iso(0.72, 0.2, 12), k.bush(34, 28, 'leaf', k.blossom(8, 'rose'))),
);

/**
 * The mound's height follows its width at 28 percent, so soil(100) is 28 high and soil(80) is
 * 22.4.
 */
const soil = (width: number) => k.mound(width, width * 0.28);

const sprouts = unit(
  shadow(0, 2, 58, 28),
  soil(100),
  at(-24, -8, k.shoot(40)),
  at(24, -10, k.shoot(46)),
  at(0, 4, k.shoot(34)),
);

/**
 * The sign of the sway matches the side a culm stands on, so the outer two lean apart. The front
 * one is the shortest, 98 against 120 and 132, and leaves the others visible.
 */
const clump = unit(
  shadow(0, 2, 64, 32),
  at(-10, -8, k.culm(120, 11, -22)),
  at(14, -6, k.culm(132, 11, 18)),
  at(0, 4, k.culm(98, 11, -4)),
  at(-34, 10, k.grass(26)),
  at(30, 12, k.shoot(30)),
);

const young = unit(
  shadow(0, 2, 50, 24),
  soil(80),
  at(-10, -10, k.culm(78, 8, -16, { bare: 0.3, leafy: 28 })),
  at(12, -8, k.culm(64, 8, 14, { bare: 0.3, leafy: 26 })),
);

/**
 * Each row gives x, y, height and sway, and the rows must stay in order from back to front. The
 * rear four are 128 to 158 high and the front three 108 to 128, so no row hides the whole of
 * another. The exclamation marks check nothing at run time, so a row needs its four numbers.
 */
const thicket = unit(
  shadow(0, 2, 84, 42),
  [
    [-44, -10, 128, -26],
    [40, -12, 136, 24],
    [-18, -14, 158, -12],
    [16, -14, 150, 10],
    [-34, 4, 108, -16],
    [32, 4, 112, 18],
    [0, 6, 128, 2],
  ].map(([x, y, height, sway], index) =>
    at(x!, y!, k.culm(height!, 12, sway!, { paint: index % 2 ? 'lime' : 'moss', bare: 0.45 })),
  ),
  at(-54, 14, k.grass(28)),
  at(50, 16, k.stone(30, 20)),
);

/**
 * Here the culms shorten towards the front, 172, 156, 132. Their bare value is 0.7, where the
 * young plants use 0.3.
 */
const tall = unit(
  shadow(0, 2, 56, 28),
  soil(92),
  at(-20, -12, k.culm(172, 13, -10, { bare: 0.7, leafy: 38 })),
  at(20, -12, k.culm(156, 13, 12, { bare: 0.7, leafy: 36 })),
  at(0, -2, k.culm(132, 13, 2, { bare: 0.7, leafy: 34 })),
  at(30, 2, k.shoot(30)),
);

/** Panda on the ground at (0, 0), chewing a cane. */
const panda = (height: number) => {
  // Nearly every offset below is a share of r, so the figure keeps its proportions at any height.
  // For height 84, r is 25.2 and the ears sit at x = 19.7 to either side and y = -52.1 - 19.2 =
  // -71.2.
  const r = height * 0.3;
  // The ears are separate circles drawn before the body, so the head covers their lower part; the
  // critter is told to draw none itself. Eye highlights, feet and arms come after the body, and
  // the cane last so that it crosses the paws. The spray uses the cane's end point, so both must
  // move together.
  return k.art(
    [-1, 1].map((side) => k.body(k.circle(side * r * 0.78, -height * 0.62 - r * 0.76, r * 0.36), 'ink')),
    k.critter(height, 'milk', {
      ears: 'none',
      tail: false,
      belly: 'milk',
      on: [-1, 1].map((side) => k.flat(k.ellipse(side * r * 0.42, 0, r * 0.28, r * 0.32), 'iron', 'dark')),
    }),
    [-1, 1].map((side) => [
      k.flat(k.circle(side * r * 0.4, -height * 0.62 - r * 0.05, r * 0.1), 'milk', 'shine'),
      k.body(k.ellipse(side * r * 0.46, -r * 0.02, r * 0.36, r * 0.24), 'ink', { line: 2.6 }),
      k.tube(
        [
          [side * r * 0.72, -r * 1.16],
          [side * r * 0.62, -r * 0.72],
          [side * r * 0.2, -r * 0.66],
        ],
        'ink',
        r * 0.3,
        2.4,
      ),
    ]),
    k.cane([-r * 0.8, -r * 0.3], [r * 0.74, -r * 1.16], 6, 'lime', 18),
    at(r * 0.74, -r * 1.16, k.spray(r * 0.8)),
  );
};

/**
 * The two front culms stand far out at x = -62 and 60, which leaves the middle free for the panda.
 * It is drawn after the culms and lower down, at y = 24, and therefore sits in front of them.
 */
const grove = unit(
  shadow(0, 2, 98, 52),
  k.patch(78, 'leaf', 8),
  [
    [-50, -14, 164, -26],
    [48, -16, 172, 24],
    [-24, -22, 202, -10],
    [20, -22, 196, 12],
    [-62, 4, 118, -22],
    [60, 4, 122, 20],
  ].map(([x, y, height, sway], index) =>
    at(x!, y!, k.culm(height!, 14, sway!, { paint: index % 2 ? 'lime' : 'moss', bare: 0.5, leafy: 40 })),
  ),
  at(0, 24, panda(84)),
  at(-44, 26, k.shoot(30)),
  at(46, 26, k.grass(24)),
);

/**
 * Lays out strips of earth 0.13 wide, one every 0.2, so 0.07 of grass shows between them, with
 * three plants in each. The value of grown decides the plant: above 50 gives culms, 50 or less
 * gives shoots, so 78 yields canes and 34 shoots. Strips and plants use height 14, slightly above
 * the plot's 12.
 */
const field = (u: number, v: number, rows: number, grown: number) =>
  k.times(rows, (row) => [
    k.body(
      k.poly(
        [
          iso(u + row * 0.2, v + 0.42, 14),
          iso(u + row * 0.2, v - 0.42, 14),
          iso(u + row * 0.2 + 0.13, v - 0.42, 14),
          iso(u + row * 0.2 + 0.13, v + 0.42, 14),
        ],
        6,
      ),
      'earth',
      { line: 2.6, depth: 3 },
    ),
    [-0.3, 0, 0.3].map((side) =>
      at(
        ...iso(u + row * 0.2 + 0.06, v + side, 14),
        grown > 50 ? k.culm(grown, 8, 4, { bare: 0.4, leafy: 24 }) : k.shoot(grown),
      ),
    ),
  ]);

/**
 * Both ends are screen points, already passed through iso, so subtracting from y raises a post
 * straight up whatever the direction of the fence. The rail comes after the posts and crosses them
 * 20 above the ground.
 */
const caneFence = (from: k.Point, to: k.Point) => [
  k.times(6, (index) => {
    // Runs from 0 to 1, so a post stands at each end. The divisor has to stay one less than the
    // number of posts.
    const part = index / 5;
    // A point that far along the line: from (0, 0) to (100, 50), index 2 gives part 0.4 and the
    // post's foot at (40, 20).
    const [x, y] = [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
    return k.cane([x, y], [x, y - 32], 8, 'lime', 20);
  }),
  k.cane([from[0], from[1] - 20], [to[0], to[1] - 20], 6, 'moss'),
];

/**
 * One plot serves the garden and both farms, so a change of size or paint here shows in each, and
 * their shadows of 1.6 would have to follow.
 */
const bed = k.plot(1.6, 'clay', 'grass');

/** Head and paws of the panda who hides behind a basket; (0, 0) is the basket's rim. */
const peeping = k.hiding('panda', [
  [-1, 1].map((side) => k.body(k.circle(side * 17, -31, 8.5), 'ink', { line: 2.6 })),
  k.body(k.ellipse(0, -15, 24, 21), 'milk', { line: 3 }),
  [-1, 1].map((side) =>
    at(side * 9.5, -17, [
      k.flat(k.ellipse(0, 0, 6.6, 8), 'ink', 'base'),
      k.flat(k.circle(0, -1, 2.9), 'milk', 'shine'),
      k.flat(k.circle(0.3, -0.6, 1.8), 'ink', 'line'),
    ]),
  ),
  k.flat(k.ellipse(0, -8.5, 3.6, 2.6), 'ink', 'line'),
  k.stroke(
    k.curve([
      [-5, -4],
      [0, -1.5],
      [5, -4],
    ]),
    'ink',
    2.4,
  ),
  [-1, 1].map((side) => k.body(k.ellipse(side * 17, 1, 7, 5.5), 'ink', { line: 2.4 })),
]);

/**
 * The two fences meet at the corner (-0.72, -0.72) and come first, as they stand at the back. The
 * grown field covers u from -0.52 to 0.01 and the young one 0.1 to 0.63, so they do not overlap.
 * The panda is placed at the basket's spot but 47 higher and before the basket of 48, whose wall
 * hides what lies below the rim.
 */
const garden = unit(
  shadow({ w: 1.6, d: 1.6 }),
  bed,
  caneFence(iso(-0.72, 0.7, 12), iso(-0.72, -0.72, 12)),
  caneFence(iso(-0.72, -0.72, 12), iso(0.7, -0.72, 12)),
  k.moving('canes', field(-0.52, -0.12, 3, 78), iso(-0.3, -0.1, 12)),
  field(0.1, -0.12, 3, 34),
  at(...iso(-0.16, 0.56, 12), at(0, -47, peeping)),
  at(...iso(-0.16, 0.56, 12), k.basket(48, 'straw', [k.at(-10, 0, k.shoot(28)), k.at(10, 0, k.shoot(26))])),
  at(...iso(0.56, 0.56, 12), k.bucket(34, 'silver', 'water')),
  at(...iso(0.24, 0.66, 12), at(0, 0, k.spade(50), { rotate: 24 })),
);

/**
 * With two rows the field ends at u = 0.24 + 0.2 + 0.13 = 0.57, inside the plot's edge at 0.8. The
 * panda's lift is 43 for a basket of 44; a basket of another size needs another lift, or the paws
 * leave the rim.
 */
const farm = unit(
  shadow({ w: 1.6, d: 1.6 }),
  bed,
  caneFence(iso(-0.72, -0.72, 12), iso(0.7, -0.72, 12)),
  at(...iso(0.34, -0.58, 12), k.moving('culm', k.culm(130, 11, 12))),
  at(...iso(0.56, -0.52, 12), k.moving('culm', k.culm(106, 11, 16))),
  k.bambooHouse({ u: -0.3, v: -0.16, z: 12, w: 0.72, d: 0.78, h: 70 }, 60, {
    left: [k.door(30, 46, 'red', 'timber')],
    right: [-18, 18].map((x) => at(x, -22, k.window(20, 26, { frame: 'timber', round: false }))),
  }),
  field(0.24, -0.06, 2, 34),
  at(...iso(-0.56, 0.56, 12), at(0, 0, bundleOf(0.62))),
  at(...iso(-0.04, 0.58, 12), at(0, -43, peeping)),
  at(...iso(-0.04, 0.58, 12), k.basket(44, 'straw', [k.at(-10, 0, k.shoot(26)), k.at(10, 0, k.shoot(24))])),
  at(...iso(0.62, 0.56, 12), k.barrel(34)),
);

/**
 * This has to stay a function declaration. The farm above calls it while the module is still
 * loading, and an arrow function in a const would throw there because it would not be set yet.
 */
function bundleOf(scale: number) {
  // The tie is appended with concat so that it comes after the canes and lies over them. Scaling
  // applies to the whole bundle from its foot at (0, 0): with 0.62 the tallest cane, 112, becomes
  // about 69 high.
  return at(
    0,
    0,
    [
      [-20, -22, -96],
      [20, 24, -100],
      [0, 0, -112],
      [-10, -12, -86],
      [11, 13, -90],
    ]
      .map(([x, x2, y2], index) =>
        k.cane([x!, 0], [x2!, y2!], 16, k.shade('lime', (index % 3) * 0.07 - 0.06), 40),
      )
      .concat(
        k.tube(
          [
            [-26, -46],
            [0, -38],
            [26, -46],
          ],
          'red',
          9,
        ),
      ),
    { scale },
  );
}

/**
 * The upper storey and the gold drop repeat this u and v as plain numbers, so moving the mill
 * means changing them as well. In height, 12 + 80 + 30 = 122 meets the upper storey at 120, which
 * ends at the drop's 192.
 */
const mill = { u: -0.4, v: 0.02, z: 12, w: 0.6, d: 0.72, h: 80 };
/**
 * The wheel stands at u = 0.26, the middle of the stream that runs from 0.08 to 0.44. A fixed
 * timber ring lies 8 to the side and is drawn first, so it shows behind the wheel; the wheel alone
 * is wrapped in k.turning. Both share the centre height 62, which must stay equal. The stream lies
 * at 13, one above the plot, and is drawn before the house and wheel.
 */
const wheelFarm = unit(
  shadow({ w: 1.6, d: 1.6 }),
  bed,
  at(...iso(-0.4, -0.7, 12), k.moving('culm', k.culm(170, 12, -10))),
  at(...iso(-0.1, -0.72, 12), k.moving('culm', k.culm(146, 12, 12))),
  // The stream that turns the wheel.
  k.body(
    k.poly([iso(0.08, -0.74, 13), iso(0.44, -0.74, 13), iso(0.44, 0.74, 13), iso(0.08, 0.74, 13)], 8),
    'water',
    { depth: 4 },
  ),
  [
    [0.2, 0.3],
    [0.34, 0.44],
    [0.26, 0.6],
  ].map(([u, v]) => k.stroke(k.line(iso(u!, v!, 13), iso(u!, v! + 0.12, 13)), 'water', 3, 'light')),
  k.bambooHouse(mill, 30, {
    trim: 'gold',
    over: 0.12,
    left: [
      k.door(30, 48, 'red', 'gold'),
      [-24, 24].map((x) => at(x, -26, k.window(12, 22, { frame: 'timber' }))),
    ],
  }),
  k.bambooHouse({ u: -0.4, v: 0.02, z: 120, w: 0.34, d: 0.4, h: 28 }, 44, {
    trim: 'gold',
    over: 0.12,
    left: at(0, -8, k.window(16, 17, { frame: 'timber', round: false })),
    right: at(0, -8, k.window(16, 17, { frame: 'timber', round: false })),
  }),
  at(...iso(-0.4, 0.02, 192), k.body(k.drop(0, -4, 8), 'gold', { line: 2.6 })),
  k.wall({ u: 0.26, v: -0.14, w: 0, d: 0, h: 0 }, 'right', [
    at(-8, -62, [
      k.stroke(k.circle(0, 0, 46), 'timber', 15),
      k.stroke(k.circle(0, 0, 46), 'timber', 9, 'base'),
    ]),
    at(0, -62, k.turning('wheel', k.waterWheel(54, 'clay'))),
  ]),
  [-0.5, -0.2, 0.1].map((v) => at(...iso(0.62, v, 12), k.shoot(38))),
  at(...iso(-0.5, 0.62, 12), bundleOf(0.6)),
  at(...iso(-0.08, 0.64, 12), at(0, -41, peeping)),
  at(...iso(-0.08, 0.64, 12), k.basket(42, 'straw', [k.at(-10, 0, k.shoot(26)), k.at(10, 0, k.shoot(24))])),
  at(...iso(0.62, 0.56, 12), k.barrel(30)),
);

/**
 * This is the module's single export, so a new unit stays unused until it is added to one of these
 * lists.
 */
export const sets = [
  k.family('bamboo', [shoot, canes, bundle, raft, shelter, hut, stiltHouse, teaHouse, lookout, site, palace]),
  k.family('bamboosource', [sprouts, clump, young, thicket, tall, grove]),
  k.family('bamboogenerator', [garden, farm, wheelFarm]),
];
