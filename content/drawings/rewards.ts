/*
 * Draws the icons for rewards, mostly in pairs: a large one for showing off and a small one of 78
 * by 78 for lists. Motifs are functions of a radius, so one drawing serves both sizes; a heap
 * calls its motif three times, with 37, 36 and 49. Gold, coins, energy, the wand and the worker
 * come from the signs of the buttons, so a change there is seen here as well.
 */
import { signs } from './buttons.ts';
import type { Drawing, DrawingSet } from './Drawing.ts';
import { compass } from './feasts.ts';
import * as k from './kit.ts';
import { tentacle } from './units/heroes/kraken.ts';

const { at, fitted, icon } = k;

/** More than one can carry: one in front, two behind it. */
const heap = (one: (r: number) => k.Art): Drawing =>
  icon(160, 150, [
    at(24, -34, one(37), { rotate: 14 }),
    at(-42, -2, one(36), { rotate: -12 }),
    at(16, 22, one(49)),
    at(-38, -50, k.sparkle(17)),
    at(66, -24, k.sparkle(12)),
  ]);
/**
 * Its middle is 39 from each edge, so motifs stay at a radius of 37 or less.
 */
const small = (art: k.Art): Drawing => icon(78, 78, art);
/**
 * Turns a name into a motif that heap and small can use. The name is looked up only when drawing,
 * and a wrong one throws while the sets are being built.
 */
const sign = (name: string) => (r: number) => signs[name]!(r);

/**
 * Line and depth are shares of r, so the star keeps its look: at 36 the line is about 4, at 49
 * about 5.4.
 */
const star = (r: number) =>
  k.body(k.star(0, 0, r, 5, 0.56), k.mix('sky', 'water', 0.4), {
    line: r * 0.11,
    depth: r * 0.1,
    on: k.flat(k.star(0, 0, r * 0.5, 5, 0.56), 'ice', 'light', 0.8),
  });

/** The sign of what does not end. */
export const infinity = (r: number) => {
  // One closed line: left loop, then right. Each S mirrors the handle before it, which keeps the
  // line smooth at both ends and through the crossing at (0, 0).
  const ring = k.path(
    `M0 0C${-r * 0.4} ${-r * 0.4} ${-r} ${-r * 0.4} ${-r} 0S${-r * 0.4} ${r * 0.4} 0 0S${r} ${-r * 0.4} ${r} 0S${r * 0.4} ${r * 0.4} 0 0Z`,
  );
  // The narrow light line lies on the wide one and leaves 0.07 r of the darker colour on either
  // side, about 4 at a radius of 60.
  return [k.stroke(ring, 'water', r * 0.32), k.stroke(ring, 'ice', r * 0.18, 'light')];
};

/** Energy that does not run out. */
const endless = (r: number) => [at(0, -r * 0.14, k.bolt(r * 0.9)), at(0, r * 0.5, infinity(r))];

/**
 * Handles, stem and foot come first, and the bowl last, so that it hides the inner ends of the
 * handles and the top of the stem. The sides -1 and 1 mirror one handle. Height runs from -0.86 r
 * to 0.9 r, nearly centred on (0, 0).
 */
export const cup = (r: number) => [
  [-1, 1].map((side) =>
    k.tube(
      [
        [side * r * 0.5, -r * 0.66],
        [side * r * 0.94, -r * 0.6],
        [side * r * 0.8, -r * 0.12],
        [side * r * 0.34, r * 0.06],
      ],
      'gold',
      r * 0.15,
      r * 0.09,
    ),
  ),
  k.body(k.rect(-r * 0.12, r * 0.1, r * 0.24, r * 0.5, r * 0.05), 'gold', { line: r * 0.1 }),
  k.body(k.rect(-r * 0.46, r * 0.56, r * 0.92, r * 0.34, r * 0.1), 'berry', { line: r * 0.1 }),
  k.body(
    k.path(
      `M${-r * 0.62} ${-r * 0.86}L${r * 0.62} ${-r * 0.86}C${r * 0.62} ${-r * 0.2} ${r * 0.4} ${r * 0.24} 0 ${r * 0.26}C${-r * 0.4} ${r * 0.24} ${-r * 0.62} ${-r * 0.2} ${-r * 0.62} ${-r * 0.86}Z`,
    ),
    'gold',
    {
      line: r * 0.1,
      gloss: true,
      on: at(0, -r * 0.34, k.body(k.heart(0, 0, r * 0.28), 'red', { line: r * 0.06 })),
    },
  ),
];

/** What is put in grows. (0, 0) is the middle. */
export const rubyPlant: k.Art = [
  k.tube(
    [
      [0, 34],
      [-5, 0],
      [0, -34],
    ],
    'leaf',
    9,
  ),
  at(-3, 10, k.leaf(40, 22), { rotate: -62 }),
  at(-1, -4, k.leaf(40, 22), { rotate: 58 }),
  [
    [-34, -22, 20],
    [34, -30, 20],
    [0, -52, 28],
  ].map(([x, y, r]) => at(x!, y!, k.gem(r!, 'red'))),
  at(0, 68, k.pot(74, 46)),
];

/**
 * The points run from the foot at the bottom up to the curled tip; fitting then brings the arm
 * into the square.
 */
const kraken = fitted(150, 150, [
  tentacle(
    [
      [-6, 70],
      [-26, 26],
      [4, -10],
      [30, -42],
      [6, -62],
      [-14, -44],
    ],
    44,
  ),
]);

/** The game gives it its colour. */
const checkmark = icon(70, 70, [k.stroke(k.line([-24, 2], [-7, 19], [25, -19]), 'milk', 15, 'light')]);

/**
 * The small signs and those for the shop are made by the same calls under different names, so
 * change both when their size changes. Endless energy is a single bolt with the loop below it,
 * where plain energy is a heap.
 */
export const sets: DrawingSet[] = [
  {
    bundle: 'reward_icons',
    frames: {
      reward_gold_png: heap(sign('gold')),
      gold_small_png: small(sign('gold')(36)),
      reward_coin_png: heap(sign('coin')),
      coin_small_png: small(sign('coin')(37)),
      reward_exp_png: heap(star),
      reward_exp_small_png: small(star(36)),
      reward_energy_png: heap(sign('energy')),
      energy_small_png: small(sign('energy')(36)),
      life_unlim: icon(150, 150, endless(60)),
      life_unlim_small: small(endless(31)),
      reward_wand_png: icon(150, 150, [
        signs.wand!(66),
        at(-44, -30, k.sparkle(18)),
        at(40, 40, k.sparkle(13)),
      ]),
      reward_wand_small_png: small(signs.wand!(36)),
      reward_worker_png: icon(150, 150, signs.worker!(66)),
      worker_small_png: small(signs.worker!(34)),
      cup_png: fitted(150, 150, cup(70)),
      cup_small_png: small(cup(36)),
      growth_fund_png: icon(150, 160, rubyPlant),
      tentacle_png: kraken,
      expedition_feast_icon: icon(110, 110, compass(48)),
      snail_feast_icon: fitted(
        150,
        150,
        at(0, 48, [k.snailBody(), at(-12, -44, k.snailShell(40, 'blue', 'sky'))]),
      ),
      shop_gold_png: small(sign('gold')(36)),
      shop_coin_png: small(sign('coin')(37)),
      shop_energy_png: small(sign('energy')(36)),
      checkmark_png: checkmark,
    },
  },
];
