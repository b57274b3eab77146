import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'periodic_sale';

export const sounds: Record<string, Sound> = {
  /** The market opens: a shop bell and a rustle of cloth. */
  showup_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D5', to: 'A6', length: 0.3, gain: 0.14 },
      ...run('D5 F#5 A5 D6', { voice: 'marimba', at: 0.04, step: 0.07, gain: 0.26 }),
      ...run('A6 D7 A6 D7', { voice: 'bell', at: 0.32, step: 0.08, gain: 0.13 }),
    ],
    length: 1.3,
    room: 0.3,
  },
};
