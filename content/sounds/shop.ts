import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'tile_shop';

export const sounds: Record<string, Sound> = {
  /** Seals are put on the goods, often several at once. */
  badge_appear_effect: {
    notes: [
      { at: 0, voice: 'knock', pitch: 'A4', length: 0.08, gain: 0.12 },
      ...run('D6 A6', { voice: 'bell', at: 0.03, step: 0.06, gain: 0.07 }),
    ],
    length: 0.6,
    room: 0.2,
  },
};
