/*
 * Draws the ornaments of the halloween page as vector art and exports them as drawing sets.
 * Everything is built once, when the module loads: kit shapes go into the local `ornament`, which
 * has the shared one measure and frame them and then passes the finished svg through `atItsHour`.
 * The three groups are merged at the end and handed to `ornamentSets`, which makes one bundle per
 * key. Within an ornament the order of the arguments is the order of painting, so shadows and
 * water come first and whatever stands in front comes last.
 */
import { atItsHour } from '../hours.ts';
import * as k from '../kit.ts';
import { amber, gaze, pair, plank, tombstone } from '../units/halloween/parts.ts';
import { ornament as anyOrnament, ornamentSets } from './ornament.ts';

const { at, body, flat, lap, path, stroke, surf, tube } = k;

/**
 * Shadows the shared helper, so nothing here can skip the hour. The frame is measured before
 * `atItsHour` runs, and only `svg` is replaced afterwards, so the size always comes from the art
 * as drawn. Art reaching from -40 to 50 across and from -120 to 20 down gets 2 * 52 = 104 by 2 *
 * 122 = 244.
 */
const ornament = (...content: k.Art[]) => {
  const drawing = anyOrnament(...content);
  return { ...drawing, svg: atItsHour(drawing.svg, 'halloween') };
};

// Calmer than whatever merges, and never a grave, a pumpkin or a bat.

const bark = k.mix('bark', 'slate', 0.45);
const needles = k.mix('pine', 'night', 0.45);
/**
 * Shared by the leaves still on the branches and those on the ground. In `hlleaves` the test
 * `index % 3` is zero for 0, 3, 6, 9 and 12, so five of the thirteen leaves are amber and the
 * other eight have this colour.
 */
const fallen = k.mix('brick', 'honey', 0.35);
/**
 * Besides the grass tufts, this colours the stems in `hlreeds`.
 */
const dry = k.mix('moss', 'slate', 0.4);
const glowing = k.mix('teal', 'mint', 0.5);
/**
 * Used in all three groups, from the stone beside the fir to the sea spires, so a change here
 * shows on land and in water alike.
 */
const rock = k.mix('slate', 'night', 0.25);

const branch = (way: string, width: number) => tube(path(way), bark, width);
/**
 * Upward is negative y, as in svg. The leaf rows are x, y and turn, written by hand two units
 * above the tips they belong to: the branch ending at -30 -172 has its leaves at -30 -174. Moving
 * a branch therefore means moving its row too.
 */
const trees = {
  /** Bent by the same wind all its life. */
  hlbentree: ornament(
    k.shadow(10, 4, 50),
    branch('M16 -74Q44 -96 76 -100', 11),
    branch('M44 -94Q56 -112 76 -122', 7),
    branch('M6 -60Q-24 -76 -34 -104', 9),
    body(
      path(
        'M-34 6C-14 0 -14 -30 -8 -54C0 -84 14 -104 30 -132C32 -104 24 -80 18 -56C12 -30 16 0 36 6C14 16 -14 16 -34 6Z',
      ),
      bark,
    ),
    [
      [78, -102, 70],
      [78, -124, 50],
      [-34, -106, -20],
      [30, -134, 14],
    ].map(([x, y, turn]) => at(x!, y!, k.leaf(19, 12, fallen), { rotate: turn! })),
    at(-30, 12, k.grass(18, dry)),
  ),
  hltwintrees: ornament(
    k.shadow(4, 4, 60),
    branch('M-24 4Q-40 -60 -18 -120Q-10 -146 -30 -172', 15),
    branch('M-26 -84Q-52 -96 -60 -124', 9),
    branch('M-18 -116Q4 -126 8 -148', 8),
    branch('M28 6Q44 -50 26 -100Q20 -126 38 -146', 14),
    branch('M34 -66Q56 -78 62 -104', 8),
    [
      [-30, -174, -10],
      [-60, -126, -30],
      [8, -150, 12],
      [38, -148, 20],
      [62, -106, 34],
    ].map(([x, y, turn]) => at(x!, y!, k.leaves(3, 18, 90, fallen), { rotate: turn! })),
    at(4, 14, k.grass(22, dry)),
  ),
  hlfirs: ornament(
    k.shadow(0, 6, 74),
    at(-38, -2, k.fir(142, 80, needles)),
    at(36, -6, k.fir(170, 92, needles)),
    at(2, 14, k.fir(104, 64, k.shade(needles, 0.08))),
  ),
  hlfir: ornament(k.shadow(2, 4, 46), k.fir(176, 96, needles, false, 4), at(34, 10, k.stone(20, 14, rock))),
  hlhedge: ornament(
    k.shadow(0, 14, 62, 24),
    at(-22, 10, k.bush(70, 50, k.mix('pine', 'slate', 0.35))),
    at(26, 18, k.bush(64, 44, k.mix('moss', 'slate', 0.35))),
    [
      [-34, -8],
      [-12, -20],
      [20, -6],
      [40, 2],
    ].map(([x, y]) => flat(k.circle(x!, y!, 4), 'berry', 'light')),
  ),
};

/**
 * Positions that look scattered are computed from the index, so each build draws the same picture:
 * leaf 3 lies at 111 % 96 - 48 = -33 and 69 % 34 + 2 = 3. The treads of `hlsteps` are as wide as
 * their spacing, 0.15, and fall from 46 to 8.4; a sixth would have height -1.
 */
const stones = {
  /** Caps that light the way home. */
  hlglowcaps: ornament(
    k.glow(0, 4, 62, 'mint', 0.4, 36),
    k.shadow(0, 16, 46, 18),
    at(-22, 14, k.mushroom(44, glowing, 'ice')),
    at(18, 18, k.mushroom(56, glowing, 'ice')),
    at(42, 22, k.mushroom(28, glowing, 'ice')),
  ),
  hlrocks: ornament(
    k.shadow(2, 14, 60, 26),
    at(-26, 8, k.crag(54, 70, rock, 0.1)),
    at(24, 16, k.crag(56, 48, rock, -0.14)),
    at(-2, 24, k.stone(26, 18, rock)),
    at(46, 24, k.grass(18, dry)),
  ),
  hlspiral: ornament(
    k.shadow(0, 10, 40, 18),
    body(path('M-26 12L-30 -64C-30 -96 30 -96 30 -64L26 12C10 20 -10 20 -26 12Z'), rock),
    stroke(
      path('M0 -54C12 -54 12 -38 0 -38C-18 -38 -20 -68 2 -68C28 -68 26 -24 -2 -24'),
      'mint',
      5,
      'base',
      0.8,
    ),
    at(-30, 16, k.grass(18, dry)),
  ),
  /** Points everywhere but home. */
  hlsignpost: ornament(
    k.shadow(2, 6, 34, 16),
    tube(path('M0 6Q-8 -60 4 -112'), plank, 10),
    [
      [-96, -8, 1],
      [-70, 6, -1],
      [-44, -4, 1],
    ].map(([y, turn, side]) =>
      at(0, y!, body(path('M-12 -11L34 -12L46 0L34 11L-12 10Z'), plank, { line: 3 }), {
        rotate: turn!,
        flip: side! < 0,
      }),
    ),
  ),
  hllamp: ornament(
    k.shadow(2, 6, 30, 14),
    tube(path('M0 6L0 -124Q0 -146 20 -146Q34 -146 34 -132'), 'iron', 8),
    [-8, -40].map((y) => k.band(k.line([-6, y], [6, y]), 'iron', 8)),
    at(34, -112, k.lantern(32, amber)),
  ),
  hlfence: ornament(
    k.shadow(0, 6, 70, 22, 0.3),
    k.ironFence([-72, -30], [72, 42], 54, 'iron', 19),
    at(-44, 2, k.grass(20, dry)),
  ),
  hlsteps: ornament(
    [0, 1, 2, 3, 4].map((step) =>
      k.box({ u: -0.44 + step * 0.15, w: 0.15, d: 0.66, h: 46 - step * 9.4 }, rock, { line: 2.8, round: 2 }),
    ),
  ),
  hlleaves: ornament(
    k.shadow(0, 16, 54, 20, 0.25),
    k.times(13, (index) =>
      at(((index * 37) % 96) - 48, ((index * 23) % 34) + 2, k.leaf(20, 13, index % 3 ? fallen : amber), {
        rotate: index * 57,
      }),
    ),
  ),
  hlgrass: ornament(
    k.shadow(0, 18, 46, 16, 0.25),
    [
      [-30, 14, 30],
      [-4, 10, 36],
      [22, 16, 32],
      [-14, 22, 26],
      [38, 22, 22],
    ].map(([x, y, size]) => at(x!, y!, k.grass(size!, dry))),
  ),
  /** Somebody lives in it. */
  hlburrow: ornament(
    k.shadow(0, 10, 58, 26),
    k.mound(112, 56, rock),
    flat(k.ellipse(-4, -8, 21, 17), 'ink', 'line'),
    at(-4, -8, gaze(11)),
    at(40, 10, k.grass(20, dry)),
  ),
  /** It has struck thirteen for a hundred years. */
  hlclocktower: ornament(
    k.shadow({ w: 0.8, d: 0.8 }),
    k.box({ w: 0.78, d: 0.78, h: 16 }, rock),
    at(0, -14, [
      body(path('M-40 -2L-34 -150L-2 -136L0 20Z'), k.shade(tombstone, -0.12), {
        on: at(-20, 0, k.bricks(tombstone, 60, 150, 17)),
      }),
      body(path('M0 20L-2 -136L38 -158L42 -4Z'), k.shade(tombstone, -0.34), {
        on: at(20, 0, k.bricks(k.shade(tombstone, -0.34), 60, 150, 17)),
      }),
      at(-18, -36, k.litWindow(17, 26)),
      at(20, -40, k.litWindow(17, 26)),
      body(path('M-52 -146L-2 -124L54 -154L30 -220L8 -258L-14 -222Z'), k.mix('pine', 'night', 0.4), {
        on: stroke(k.line([-2, -124], [8, -258]), 'pine', 3.4),
      }),
      at(-14, -172, [
        k.glow(0, 0, 30, 'gold', 0.7),
        body(k.circle(0, 0, 22), 'lemon', { line: 4 }),
        stroke(k.line([0, -14], [0, 0], [8, 6]), 'ink', 4),
        pair((side) => flat(k.circle(side * 15, 0, 2.4), 'ink', 'line')),
      ]),
    ]),
    at(-50, 12, k.grass(22, dry)),
  ),
};

/**
 * Where `surf` and `lap` are both used, `surf` opens the list and `lap` closes it, so the water
 * passes behind and before the thing standing in it. A reed's head starts 4 above its stem and is
 * 24 long: at height 62 it covers -66 to -42.
 */
const inWater = {
  /** The ferryman is late. */
  hlferry: ornament(
    surf(0, 10, 74, 24),
    body(path('M-70 -20C-50 -10 50 -6 76 -26C70 6 50 18 0 18C-44 18 -64 4 -70 -20Z'), plank, {
      on: stroke(path('M-80 -2Q0 12 80 -6'), plank, 3, 'dark'),
    }),
    tube(path('M60 -20Q72 -50 62 -74'), 'iron', 6),
    at(52, -54, k.lantern(26, 'mint')),
    lap(0, 15, 66, 13),
  ),
  hlseaspires: ornament(
    surf(0, 12, 70),
    at(-30, 4, k.crag(46, 92, rock, 0.24)),
    at(26, 8, k.crag(52, 118, rock, -0.2)),
    at(0, 20, k.crag(36, 40, rock)),
    lap(-28, 8, 28, 9),
    lap(28, 14, 32, 10),
  ),
  hllilies: ornament(
    [
      [-32, -8, 30],
      [22, -14, 26],
      [0, 16, 32],
      [50, 12, 22],
    ].map(([x, y, r]) => body(k.ellipse(x!, y!, r!, r! * 0.46), k.mix('pine', 'teal', 0.4), { line: 2.6 })),
    at(4, 6, [
      k.glow(0, 0, 32, 'mint', 0.6),
      [-60, -30, 0, 30, 60].map((turn) =>
        at(0, 4, body(k.petal(22, 11, 0.7), 'ice', { line: 2.4 }), { rotate: turn }),
      ),
    ]),
  ),
  hlreeds: ornament(
    surf(0, 12, 48, 18),
    [
      [-24, 8, 62, -6],
      [-6, 12, 84, 2],
      [14, 8, 70, 8],
      [30, 14, 50, 14],
    ].map(([x, y, height, turn]) =>
      at(
        x!,
        y!,
        [
          tube(k.line([0, 0], [0, -height!]), dry, 4, 2.2),
          body(k.rect(-5, -height! - 4, 10, 24, 5), plank, { line: 2.4 }),
        ],
        { rotate: turn! },
      ),
    ),
    lap(0, 14, 40, 10),
  ),
};

/**
 * The keys become asset names: `hlfir` yields bundle and frame `decorator_hlfir`, injected into
 * `tiles_halloween`. A key repeated in a later group would silently replace the earlier drawing.
 * The prefix keeps `hlsteps` apart from the `steps` of the main page.
 */
export const sets = ornamentSets({ ...trees, ...stones, ...inWater }, 'halloween');
