import { signs } from './buttons.ts';
import type { Drawing } from './Drawing.ts';
import * as k from './kit.ts';

/** Rubies in rows, from the one on top to the front. */
const heap = (rows: number): k.Art => {
  const r = 96 / (rows * 0.85 + 0.35);
  const top = (-r * 1.05 * (rows - 1)) / 2;
  return k.times(rows, (row) =>
    k.times(row + 1, (index) =>
      k.at((index - row / 2) * r * 1.62, top + row * r * 1.05, signs.gold!(r), {
        rotate: ((index * 7 + row * 5) % 5) * 9 - 18,
      }),
    ),
  );
};

const product = (rows: number): Drawing =>
  k.icon(200, 200, [
    heap(rows),
    k.at(64, -60, k.sparkle(20)),
    rows > 2 && k.at(-68, -40, k.sparkle(14)),
    rows > 4 && k.at(30, -80, k.sparkle(11)),
  ]);

/** Pictures that notices fetch by their addresses: the store sees them, too. */
export const pageFiles: Record<string, Drawing> = {
  'res/fbproducts/gold2_200.png': product(1),
  'res/fbproducts/gold3_200.png': product(2),
  'res/fbproducts/heap_gold.png': product(3),
  'res/fbproducts/gold4_200.png': product(4),
  'res/fbproducts/gold5_200.png': product(5),
};
