import type { DrawingSet } from './Drawing.ts';
import { downwards, tick } from './interface.ts';
import * as k from './kit.ts';

/** A card on which something stands; the chosen one lies in the sun. */
const card = (paint: k.Paint, rim: k.Paint, width: number) =>
  k.picture(110, 110, [
    k.flat(k.rect(6, 10, 98, 96, 22), 'umber', 'dark', 0.35),
    downwards(k.rect(5, 5, 100, 98, 22), [paint, 'light', 0], [paint, 'base', 0.5], [paint, 'base', 1]),
    k.stroke(k.rect(5, 5, 100, 98, 22), rim, width, 'base'),
  ]);

/** Water and a strip of grass, as a frame for a building. */
const meadow = (): ReturnType<typeof card> => {
  const shape = k.rect(5, 5, 150, 150, 26);
  return k.picture(160, 160, [
    downwards(
      shape,
      ['sky', 'light', 0],
      ['ice', 'light', 0.5],
      ['leaf', 'light', 0.52],
      ['leaf', 'base', 1],
    ),
    k.stroke(shape, 'gold', 8),
    k.stroke(k.rect(2, 2, 156, 156, 28), 'timber', 3, 'line'),
  ]);
};

export const sets: DrawingSet[] = [
  {
    bundle: 'landmarkwindow',
    frames: {
      background: card('cream', 'tan', 5),
      background_selected: card('lemon', 'gold', 9),
      checkmark: k.icon(76, 76, [
        k.body(k.circle(0, 0, 31), 'cream', { line: 4, depth: 4 }),
        tick(20, 'leaf'),
      ]),
    },
  },
  { bundle: 'landmarkdonor_window', frames: { details_bg: meadow() } },
];
