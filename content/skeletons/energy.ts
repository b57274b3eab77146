/*
 * Draws a sleeping bolt that breathes while three letters rise from it. The face rides on the
 * bolt. The letters shrink from 34 to 28 to 22 and start 0.8 seconds apart; the last is done at
 * 1.6 + 1.3 = 2.9, just inside the movement of 3 seconds.
 */
import * as k from '../drawings/kit.ts';
import { breathe, rise, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/** Energy that has gone to sleep. */
const asleep: Rig = {
  size: [250, 250],
  parts: {
    shadow: { art: k.shadow(0, 104, 62, 16) },
    bolt: { at: [0, 96], art: k.at(0, -92, k.bolt(92, k.mix('gold', 'stone', 0.45))) },
    face: { on: 'bolt', at: [2, 4], art: [k.eyes(52, 'umber').closed, k.at(0, 16, k.smile(16))] },
    ...Object.fromEntries(
      [0, 1, 2].map((index) => [
        `z${index}`,
        { at: [62, -40] as const, art: k.letters('Z', 34 - 6 * index, 'sky'), hidden: true },
      ]),
    ),
  },
  animations: {
    no_life: movement(
      3,
      breathe('bolt', 0.04),
      sway('bolt', { turn: 2 }),
      [0, 1, 2].map((index) => rise(`z${index}`, { at: index * 0.8, length: 1.3, height: 70, x: 16 })),
    ),
  },
};

export const sets: SkeletonSet[] = [
  { bundle: 'extend_unlimited_lives_window', skeletons: { lives_json: asleep } },
];
