import type { Sound } from './Sound.ts';

export const bundle = 'finger';

export const sounds: Record<string, Sound> = {
  /** The finger of a lesson presses; heard again and again. */
  press_effect: {
    notes: [{ at: 0, voice: 'knock', pitch: 'A5', length: 0.04, gain: 0.14 }],
    length: 0.2,
    room: 0.1,
  },
};
