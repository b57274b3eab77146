import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'buyfogwindow';

export const sounds: Record<string, Sound> = {
  /** Another row of an island rises; heard many times in a row. */
  showup_effect: {
    notes: run('A4 D5', { voice: 'knock', step: 0.05, gain: 0.14 }),
    length: 0.3,
    room: 0.15,
  },
};
