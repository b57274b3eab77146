import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'startquest';

export const sounds: Record<string, Sound> = {
  /** A notice is nailed to the board, and shines. */
  quest_new_effect: {
    notes: [
      { at: 0, voice: 'knock', pitch: 'A4', length: 0.1, gain: 0.22 },
      { at: 0.12, voice: 'knock', pitch: 'D5', length: 0.1, gain: 0.2 },
      ...run('A5 D6 F#6', { voice: 'bell', at: 0.3, step: 0.07, length: 0.6, gain: 0.12 }),
    ],
    length: 1.5,
    room: 0.3,
  },
  /** Done: a short call that ends high, and a stroke of the pen. */
  quest_completed_effect: {
    notes: [
      ...run('A4 D5 F#5 A5', { voice: 'flute', step: 0.1, length: 0.24, gain: 0.18 }),
      ...run('D4 A4', { voice: 'pluck', at: 0.4, step: 0, length: 0.8, gain: 0.16 }),
      ...run('D6 A6', { voice: 'bell', at: 0.42, step: 0.08, length: 0.9, gain: 0.14 }),
    ],
    length: 2.2,
    room: 0.35,
  },
};
