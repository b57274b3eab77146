import { signs } from './buttons.ts';
import type { DrawingSet } from './Drawing.ts';
import { downwards, parchment, tick } from './interface.ts';
import * as k from './kit.ts';
import { rubyPlant } from './rewards.ts';

// The growth fund: a safe in which rubies grow, and a list of what they bring.

/** The plant of rubies, on the ground at (0, 0). */
export const growing = (scale: number): k.Art => k.at(0, -68 * scale, rubyPlant, { scale });

/** Rubies on the ground at (0, 0), the front row below. */
export const rubyHeap = (width: number, rows = 3): k.Art => {
  const r = width / (rows * 1.7);
  return k.times(rows, (row) =>
    k.times(row + 1, (index) =>
      k.at((index - row / 2) * r * 1.55, (row - rows + 0.4) * r * 1.05, signs.gold!(r), {
        rotate: ((index * 7 + row * 5) % 5) * 9 - 18,
      }),
    ),
  );
};

/** A band of violet cloth with a golden hem; its middle stretches. */
const cloth = (width: number, height: number): ReturnType<typeof k.picture> => {
  const shape = k.rect(4, 4, width - 8, height - 8, 30);
  return k.picture(width, height, [
    downwards(
      shape,
      ['violet', 'light', 0],
      ['violet', 'base', 0.4],
      ['violet', 'base', 0.62],
      ['violet', 'dark', 1],
    ),
    k.stroke(k.rect(14, 14, width - 28, height - 28, 22), 'gold', 4, 'base'),
    k.stroke(shape, 'violet', 6),
  ]);
};

const paper = (): ReturnType<typeof k.picture> => {
  const shape = k.rect(4, 4, 92, 92, 24);
  return k.picture(100, 100, [parchment(shape, 5), k.stroke(shape, 'timber', 4, 'base', 0.8)]);
};

const frameOfIcon = (): ReturnType<typeof k.picture> => {
  const shape = k.rect(4, 4, 92, 92, 24);
  return k.picture(100, 100, [
    downwards(
      shape,
      ['lilac', 'light', 0],
      ['lilac', 'base', 0.45],
      ['lilac', 'base', 0.55],
      ['lilac', 'dark', 1],
    ),
    k.stroke(shape, 'violet', 4, 'base', 0.8),
  ]);
};

const closed = k.icon(80, 92, [
  k.tube(k.path('M-17 -4V-20C-17 -44 17 -44 17 -20V-4'), 'silver', 10),
  k.body(k.rect(-30, -10, 60, 46, 12), 'gold', { line: 4, gloss: true }),
  k.body(k.circle(0, 9, 7), 'timber', { line: 0 }),
  k.flat(k.rect(-3, 10, 6, 14, 2), 'timber'),
]);

/** With its door turned back to the left, on the ground at (0, 0). */
export const openSafe = (width: number, height: number): k.Art => [
  k.safe(width, height, growing(height / 205)),
  k.at(-width / 2 + 6, -height / 2, k.safeDoor(width * 0.9, height * 0.92), { scale: [-0.38, 1] }),
];

export const sets: DrawingSet[] = [
  {
    bundle: 'growth_fund',
    frames: {
      top_bg: cloth(140, 140),
      lvl_bg: paper(),
      lvl_icon_bg: frameOfIcon(),
      rubies: k.icon(64, 64, signs.gold!(29)),
      rubies_heap: k.icon(150, 130, [k.shadow(0, 46, 60, 9), k.at(0, 46, rubyHeap(120))]),
      checkmark: k.icon(96, 88, tick(38)),
      bought_checkmark: k.icon(150, 134, tick(60)),
      lock: closed,
    },
  },
];
