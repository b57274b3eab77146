import type { SoundSet } from './Sound.ts';
import { run } from './score.ts';

/** What the ornaments of the island let hear when they smile. */
export const sets: SoundSet[] = [
  {
    bundle: 'decorator_whale',
    sounds: {
      decorator_whale_effect: {
        notes: [
          { at: 0, voice: 'flute', pitch: 'D4', length: 0.5, gain: 0.14 },
          { at: 0.35, voice: 'flute', pitch: 'A4', length: 0.6, gain: 0.12 },
          { at: 0.3, voice: 'air', pitch: 'D6', to: 'A7', length: 0.5, gain: 0.12 },
          ...run('A6 F#6 D6 A5', { voice: 'pluck', at: 0.8, step: 0.09, gain: 0.08, fade: 0.8 }),
        ],
        length: 1.9,
        room: 0.5,
      },
    },
  },
  {
    bundle: 'decorator_turtle',
    sounds: {
      decorator_turtle_effect: {
        notes: [
          ...run('D5 F#5 - D5', { voice: 'marimba', step: 0.12, gain: 0.16 }),
          { at: 0.05, voice: 'air', pitch: 'A5', to: 'D5', length: 0.3, gain: 0.06 },
        ],
        length: 0.9,
        room: 0.3,
      },
    },
  },
  {
    bundle: 'decorator_snowman',
    sounds: {
      decorator_snowman_effect: {
        notes: [
          ...run('A6 D7 F#7', { voice: 'bell', step: 0.08, gain: 0.08 }),
          { at: 0.36, voice: 'knock', pitch: 'D4', length: 0.06, gain: 0.16 },
          { at: 1, voice: 'knock', pitch: 'A3', length: 0.06, gain: 0.12 },
        ],
        length: 1.5,
        room: 0.35,
      },
    },
  },
];
