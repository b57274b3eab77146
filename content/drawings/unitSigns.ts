/*
 * Draws signs, ground patches and guide pictures, each centred on (0, 0) inside a canvas of stated
 * size, so a shape must stay within half the width and height. `star` and `patch` are called once
 * for each variant, the other pictures are made once, and `sets` sorts them into bundles under
 * their frame names.
 */
import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

const { at } = k;

/** Energy that comes with a chest. */
const star = (r: number) =>
  k.icon(r * 2 + 8, r * 2 + 8, [k.goldStar(r, 'violet'), at(0, r * 0.06, k.bolt(r * 0.52, 'lemon'))]);

/**
 * The inner disc leaves a honey rim 8 wide, and the canvas leaves 4 at each side for the outline.
 */
const level = k.icon(70, 74, [
  k.body(k.circle(0, 0, 31), 'honey', { gloss: true, line: 4 }),
  k.body(k.circle(0, 0, 23), 'pine', { line: 3, depth: 3 }),
]);

/** Loose ground, in the colour of what it lies in: it has no edge, but thins out. */
const patch = (soil: k.Paint, grain: k.Paint) => {
  // `part` scales both radii while the wobble depends only on the index, so the layers keep one
  // outline and nest inside each other.
  const spread = (part: number) =>
    k.blob(
      k.around(13, 0, 0, 72 * part, 37 * part).map(([x, y], index): k.Point => {
        // Reach stays between 0.93 and 1.07. The widest layer thus ends below 72 * 1.03 * 1.07,
        // about 79.4, inside the half width of 84.
        const reach = 1 + Math.sin(index * 2.3) * 0.07;
        return [x * reach, y * reach];
      }),
    );
  // The layers go from wide and faint to narrow and solid, which makes the soft edge. Grains come
  // last, each with a dark copy shifted by (1.5, 2) beneath it.
  return k.icon(168, 98, [
    k.flat(spread(1.03), soil, 'base', 0.3),
    k.flat(spread(0.94), soil, 'base', 0.5),
    k.flat(spread(0.84), soil),
    at(-5, -4, k.flat(spread(0.6), soil, 'light', 0.4)),
    [
      [-46, 12, 6],
      [-28, 22, 5],
      [40, 17, 6],
      [53, 2, 5],
      [-58, -3, 4],
    ].map(([x, y, r]) => [
      k.flat(k.ellipse(x! + 1.5, y! + 2, r!, r! * 0.7), soil, 'dark', 0.9),
      k.flat(k.ellipse(x!, y!, r!, r! * 0.7), grain),
      k.flat(k.ellipse(x! - r! * 0.25, y! - r! * 0.2, r! * 0.5, r! * 0.3), grain, 'light'),
    ]),
  ]);
};

const plot = k.poly(
  [
    [-87, 0],
    [0, -50],
    [87, 0],
    [0, 50],
  ],
  22,
);

/** Levelled ground on which something will be built, with pale air over it: the grass shines through nowhere. */
const site = k.icon(180, 250, [
  k.body(plot, k.mix('milk', 'parchment', 0.4), { line: 0, depth: 5 }),
  k.glow(0, -42, 78, 'milk', 0.9, 76),
]);

/**
 * Seven corners run round from the tip, mirrored in x: the head is 64 wide, the shaft 26.
 */
const arrow = k.icon(
  80,
  80,
  k.body(
    k.poly(
      [
        [0, -34],
        [32, 0],
        [13, 0],
        [13, 32],
        [-13, 32],
        [-13, 0],
        [-32, 0],
      ],
      6,
    ),
    'milk',
    { line: 4 },
  ),
);

/**
 * The fill is fixed: 138 of the 208 inside the trough, about two thirds.
 */
const bar = k.icon(230, 44, [
  k.body(k.rect(-110, -16, 220, 32, 16), 'timber', { line: 4, depth: 3 }),
  k.body(k.rect(-104, -10, 138, 20, 10), 'leaf', { line: 2, gloss: true }),
]);

const gems = k.icon(230, 110, [
  at(-70, 8, k.coin(34)),
  at(-22, 22, k.coin(28)),
  at(26, 6, k.gem(36, 'sky')),
  at(78, 14, k.gem(30, 'red')),
]);

export const sets: DrawingSet[] = [
  {
    bundle: 'merge',
    frames: {
      energy_star_1: star(19),
      energy_star_2: star(24),
      energy_star_3: star(29),
      upgradable_level_png: level,
    },
  },
  {
    bundle: 'grounded',
    injectTo: ['game'],
    frames: {
      grounded_green: patch(k.mix('earth', 'clay', 0.3), 'stone'),
      grounded_sand: patch(k.mix('sand', 'clay', 0.45), 'parchment'),
      grounded_ice: patch(k.mix('ice', 'slate', 0.4), 'milk'),
      grounded_purple: patch(k.mix('plum', 'earth', 0.5), 'lilac'),
      grounded_blue: patch(k.mix('teal', 'earth', 0.5), 'mint'),
    },
  },
  { bundle: 'buildable', injectTo: ['game'], frames: { buildable_site: site } },
  {
    bundle: 'guides',
    frames: {
      light: k.icon(300, 300, [k.glow(0, 0, 145, 'lemon', 0.9), k.rays(140, 12, 'cream', 0.7)]),
      white_arrow_up: arrow,
      progress: bar,
      crystals: gems,
      guide_attention: k.icon(76, 80, [
        k.body(k.circle(0, 0, 31), 'honey', { gloss: true, line: 4 }),
        at(-9, 17, k.hammer(46, 'iron', 'red'), { rotate: 30 }),
      ]),
    },
  },
];
