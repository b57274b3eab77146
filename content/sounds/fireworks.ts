/*
 * Layers one rocket: a rising rush of air lasts until 0.5, where the bang and the falling air
 * begin together, and eight bell sparks follow from 0.56 to about 1.09.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'fireworks';

export const sounds: Record<string, Sound> = {
  fireworks_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'A5', to: 'E7', length: 0.5, gain: 0.2 },
      { at: 0.5, voice: 'knock', pitch: 'D3', length: 0.2, gain: 0.5 },
      { at: 0.5, voice: 'air', pitch: 'D6', to: 'D4', length: 0.9, gain: 0.3 },
      ...run('D7 A6 F#7 E7 A7 D7 B6 F#6', { voice: 'bell', at: 0.56, step: 0.075, gain: 0.12, fade: 0.87 }),
    ],
    length: 2.2,
    room: 0.5,
  },
};
