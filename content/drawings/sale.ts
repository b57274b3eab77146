/*
 * Draws the board and the cloth of a sale, and a gift with rays for a prize. Board and cloth are
 * pictures counted from the corner, with lines and studs laid over the fills; the gift is built
 * around (0, 0) and fitted to its frame.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { downwards, parchment } from './interface.ts';
import * as k from './kit.ts';

const SIZE = 160;

/** A board with a coloured rim and gold studs, on which goods lie; its middle stretches. */
const board = (): Drawing => {
  // The board ends at 150 and the berry shape under it at 156, which gives a lower edge of 6.
  const outer = k.rect(4, 4, SIZE - 8, SIZE - 14, 40);
  // Leaves a rim of 14 at the sides and 13 above and below, where the studs sit.
  const inner = k.rect(18, 17, SIZE - 36, SIZE - 40, 28);
  return k.picture(SIZE, SIZE, [
    k.flat(k.rect(4, 10, SIZE - 8, SIZE - 14, 40), 'berry', 'line'),
    downwards(outer, ['red', 'light', 0], ['red', 'base', 0.3], ['red', 'base', 0.7], ['red', 'dark', 1]),
    k.stroke(outer, 'berry', 5),
    parchment(inner, 5),
    k.stroke(inner, 'berry', 4),
    [
      [19, 20],
      [SIZE - 19, 20],
      [19, SIZE - 30],
      [SIZE - 19, SIZE - 30],
    ].map(([x, y]) => k.at(x!, y!, k.body(k.circle(0, 0, 8), 'gold', { line: 2.6, gloss: true }))),
  ]);
};

/** Cloth under the goods. */
const cloth = (): Drawing => {
  const shape = k.rect(4, 4, 92, 92, 30);
  // The clip keeps the inner half of the line of 14, so a soft band of 7 stays within the cloth.
  return k.picture(100, 100, [
    k.flat(shape, 'sand'),
    k.clip(shape, k.stroke(shape, 'honey', 14, 'base', 0.45)),
    k.stroke(shape, 'honey', 4, 'base', 0.8),
  ]);
};

export const sets: DrawingSet[] = [
  { bundle: 'periodic_sale', frames: { lotBg: board(), itemsBg: cloth() } },
  {
    bundle: 'prize',
    injectTo: ['windows'],
    frames: {
      prize_png: k.fitted(150, 150, [
        k.rays(72, 12, 'lemon', 0.55),
        k.at(0, 54, k.gift(0.62, 'violet', 'gold')),
        k.at(-50, -38, k.sparkle(15)),
        k.at(54, -20, k.sparkle(12)),
      ]),
    },
  },
];
