/*
 * Paints a summer beach as one large background, and the trodden way across it as a picture of its
 * own in a second bundle. Colours and ground patches are taken from the island terrain, so the
 * beach changes with it. The scene is a single list painted from first to last: ground, water,
 * then the things that stand there. Background positions count from the upper left corner, those
 * of the way from the middle.
 */
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';
import { island } from './terrain/island.ts';
import { growing } from './worldMap.ts';

// A map of its own beside the levels. This game shows it in its gallery only.

const { at } = k;
/**
 * `patches` is read by index 0 and 1 below, so it needs at least two entries.
 */
const { tone, patches } = island.grounds.sand;
const { deep, shallow } = island.sea;
const [WIDTH, HEIGHT] = [800, 1070];

/**
 * Gives the whole area above a wavy shoreline, not just the line, and a larger `y` moves that line
 * down: with -70 it starts at height 180. The sides reach past the picture, to -10 and 820, so
 * that no edge shows.
 */
const shoreAt = (y: number) =>
  k.path(
    `M-10 -10L-10 ${250 + y}C120 ${330 + y} 190 ${200 + y} 330 ${250 + y}S560 ${330 + y} 640 ${210 + y}S760 ${150 + y} 820 ${190 + y}L820 -10Z`,
  );
/**
 * From (150, 90) comes a ripple from x 100 to 200: Q bends it up towards (125, 76), and T mirrors
 * that handle to (175, 104) for the dip.
 */
const waves = [
  [150, 90],
  [420, 150],
  [640, 70],
].map(([x, y]) =>
  k.stroke(k.path(`M${x! - 50} ${y}Q${x! - 25} ${y! - 14} ${x} ${y}T${x! + 50} ${y}`), shallow, 6, 'light'),
);

/** Cloth on the sand, its far corner to the upper right. */
const towel = (first: k.Paint, second: k.Paint) => {
  // Width and depth are ground measures, which `k.iso` turns into places on the picture.
  const [w, d] = [0.42, 0.8];
  // A strip across the whole depth between two places of the width. The towel, its shade and its
  // stripes share it, so they slant alike; the stripes cover -0.12 to -0.05 and 0.06 to 0.13,
  // within the cloth's -0.21 to 0.21.
  const part = (from: number, to: number) =>
    k.poly([k.iso(from, -d / 2), k.iso(to, -d / 2), k.iso(to, d / 2), k.iso(from, d / 2)]);
  return [
    at(3, 5, k.flat(part(-w / 2, w / 2), 'dusk', 'base', 0.25)),
    k.body(part(-w / 2, w / 2), first, {
      line: 3,
      on: [-0.12, 0.06].map((from) => k.flat(part(from, from + 0.07), second)),
    }),
  ];
};
/**
 * Three wedges a third of a turn apart start at the middle of the ball. They are 26 long against a
 * radius of 16, so they depend on being cut at its outline.
 */
const ball = k.body(k.circle(0, -15, 16), 'milk', {
  ...{ line: 3, gloss: true },
  on: [0, 120, 240].map((rotate) => at(0, -15, k.flat(k.path('M0 0L-10 -26L10 -26Z'), 'red'), { rotate })),
});
/**
 * The towel gets the two colours the other way round, so that it stands out from the parasol.
 */
const resting = (first: k.Paint, second: k.Paint) => [
  k.shadow(26, 10, 84, 36),
  at(34, 26, towel(second, first)),
  k.parasol(132, 74, first, second),
  at(-46, 26, [k.shadow(0, 0, 18), ball]),
];

/** Where the bathers change, with a board against its wall. */
const hut = [
  k.shadow(4, 8, 80, 44),
  k.house(
    { w: 0.7, d: 0.64, h: 62 },
    {
      ...{ walls: 'milk', roof: 'coral', rise: 46, surface: 'planks', ridge: 'u', base: 'wood' },
      left: [at(-4, 0, k.door(26, 44, 'water', 'milk'))],
      right: at(0, -20, k.window(18, 22)),
    },
  ),
  at(
    52,
    14,
    k.body(k.ellipse(0, -40, 12, 44), 'lemon', { line: 3, on: k.flat(k.rect(-3, -90, 6, 100), 'red') }),
    {
      rotate: 12,
    },
  ),
  at(-58, 16, k.bucket(28, 'sky')),
];
/**
 * The towers go from the rear to the front, so nearer ones cover the feet of those behind.
 * Battlements sit at `-height`, since y grows downwards: the rear tower stands at -18 and is 46
 * high, so its top is at -64 and the flag at -66 just clears it.
 */
const castle = [
  k.shadow(4, 4, 62, 30),
  [
    [0, -18, 17, 46],
    [-34, 0, 15, 30],
    [34, 0, 15, 30],
    [0, 12, 16, 24],
  ].map(([x, y, r, height]) =>
    at(x!, y!, [k.cylinder(r!, height!, 'straw'), at(0, -height!, k.battlements(r!, 'straw', 4))]),
  ),
  at(0, -66, k.flag(26, 'red')),
  at(62, -22, k.spade(48, 'red', 'wood'), { rotate: 188 }),
];
const shells = [
  at(0, 0, k.starfish(22, 'coral')),
  at(38, 10, k.scallop(15, 'rose')),
  at(-28, 18, k.scallop(12, 'lilac')),
];

const edges = k.rect(0, 0, WIDTH, HEIGHT);
/**
 * The shore has to be painted from the largest `y` to the smallest, as each area covers all above
 * its line: what stays visible are bands of wet sand, foam, shallow and deeper water. The small
 * island follows the waves, or the sea would hide it. The clip cuts whatever reaches over the
 * edge.
 */
const background = k.picture(
  WIDTH,
  HEIGHT,
  k.clip(edges, [
    k.flat(edges, tone),
    [
      [140, 560],
      [640, 620],
      [300, 900],
      [640, 960],
      [420, 420],
      [90, 860],
    ].map(([x, y], index) => at(x!, y!, patches[index % 2], { scale: 1.1, flip: index > 2 })),
    k.flat(shoreAt(34), tone, 'dark', 0.7),
    k.flat(shoreAt(14), 'milk', 'light', 0.6),
    k.flat(shoreAt(4), 'milk', 'light'),
    k.flat(shoreAt(-6), shallow),
    k.flat(shoreAt(-70), deep, 'base', 0.35),
    k.flat(shoreAt(-150), deep, 'base', 0.5),
    waves,
    // The last chest stands on an island.
    k.flat(k.ellipse(416, 236, 118, 52), 'milk', 'light', 0.9),
    k.flat(k.ellipse(416, 240, 106, 44), tone, 'dark'),
    k.flat(k.ellipse(416, 234, 106, 42), tone),
    growing('palms', 712, 330, 0.8),
    at(650, 400, hut),
    at(96, 440, resting('red', 'cream')),
    growing('rocks', 742, 520, 0.8),
    at(694, 640, castle),
    growing('palm', 62, 760, 0.9),
    growing('ferns', 120, 772, 0.7),
    at(704, 850, resting('water', 'milk')),
    at(560, 800, shells, { flip: true }),
    growing('palms', 90, 980, 0.9),
    growing('bush', 170, 1010, 0.9),
    growing('bush', 700, 1030),
    growing('flowers', 620, 1040, 0.9),
  ]),
);

/** From level to level, and behind each a stone; (0, 0) is the middle of the map. */
const stops: k.Point[] = [
  ...([
    [-270, 548],
    [-200, 544],
    [-110, 515],
    [10, 490],
    [90, 425],
    [30, 360],
    [-90, 325],
  ] as k.Point[]),
  ...([
    [-205, 260],
    [-250, 200],
    [-180, 140],
    [-65, 105],
    [55, 65],
    [100, -5],
    [20, -60],
  ] as k.Point[]),
  ...([
    [-100, -90],
    [-210, -155],
    [-235, -220],
    [-150, -270],
    [-45, -285],
    [60, -245],
    [185, -285],
  ] as k.Point[]),
];
/**
 * The way begins at y 548 below the middle, which fits because half of 1200 is 600.
 */
const way = k.icon(760, 1200, k.trodden(stops, 84, k.mix('sand', 'clay', 0.36)));

export const sets: DrawingSet[] = [
  { bundle: 'bonus_world_summer_background', frames: { background } },
  { bundle: 'bonus_world_summer', frames: { way } },
];
