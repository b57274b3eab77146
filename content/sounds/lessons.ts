import type { SoundSet } from './Sound.ts';
import { run } from './score.ts';

export const sets: SoundSet[] = [
  {
    bundle: 'finger',
    sounds: {
      /** The finger of a lesson presses; heard again and again. */
      press_effect: {
        notes: [{ at: 0, voice: 'knock', pitch: 'A5', length: 0.04, gain: 0.14 }],
        length: 0.2,
        room: 0.1,
      },
    },
  },
  {
    bundle: 'dialogues',
    sounds: {
      /** Somebody steps into the light. */
      unit_highlight_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'D5', to: 'A6', length: 0.3, gain: 0.1 },
          ...run('D5 F#5 A5 D6', { voice: 'bell', at: 0.06, step: 0.07, gain: 0.16 }),
        ],
        length: 1.2,
        room: 0.35,
      },
    },
  },
];
