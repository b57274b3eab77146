import type { DrawingSet } from './Drawing.ts';
import { downwards } from './interface.ts';
import * as k from './kit.ts';

/** What the worker says. The tip of the bubble is part of its lower left corner. */
const bubble = k.path(
  'M36 6H124Q154 6 154 36V84Q154 114 124 114H70Q52 116 30 134Q38 120 34 112Q6 108 6 84V36Q6 6 36 6Z',
);

export const sets: DrawingSet[] = [
  {
    bundle: 'centerhint',
    injectTo: ['game'],
    frames: {
      hint_background_png: k.picture(160, 140, [
        downwards(bubble, ['milk', 'shine', 0], ['cream', 'light', 0.45], ['cream', 'light', 1]),
        k.stroke(bubble, 'timber', 5),
      ]),
    },
  },
];
