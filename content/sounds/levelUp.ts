import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'levelupwindow';

export const sounds: Record<string, Sound> = {
  /** The fanfare of a new level: the medal comes up, and the crown lands on it. */
  levelup_effect: {
    notes: [
      ...run('D5 D5 F#5 A5', { voice: 'flute', step: 0.13, length: 0.3, gain: 0.2 }),
      ...run('D4 F#4 A4', { voice: 'pad', at: 0.5, step: 0, length: 1.4, gain: 0.13 }),
      ...run('D6 F#6 A6 D7', { voice: 'bell', at: 1, step: 0.08, length: 0.9, gain: 0.15 }),
      { at: 1, voice: 'knock', pitch: 'D4', length: 0.15, gain: 0.22 },
    ],
    length: 3,
    room: 0.4,
  },
};
