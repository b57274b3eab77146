import type { DrawingSet } from './Drawing.ts';
import * as k from './kit.ts';

/** For games of the family that are played in levels. This one shows it in its gallery only. */
export const sets: DrawingSet[] = [
  {
    bundle: 'hard_level_icon',
    injectTo: ['dev_resources'],
    frames: {
      hard_level_icon: k.icon(150, 150, [
        k.body(k.star(0, 0, 70, 12, 0.84), 'red', { line: 6, depth: 6 }),
        k.body(k.circle(0, 0, 48), 'berry', { line: 4 }),
        k.at(0, 40, k.flame(84)),
      ]),
    },
  },
];
