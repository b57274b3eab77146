import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'unit_fmfield';

export const sounds: Record<string, Sound> = {
  // The seed falls, and the earth closes over it.
  plant_field_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'A5', to: 'D5', length: 0.35, gain: 0.08 },
      { at: 0.4, voice: 'knock', pitch: 'D4', length: 0.07, gain: 0.16 },
      ...run('A4 D5', { voice: 'marimba', at: 0.44, step: 0.08, gain: 0.14 }),
    ],
    length: 0.9,
    room: 0.15,
  },
  // A stroke of the sickle, and the sheaf is up.
  harvest_field_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D5', to: 'A5', length: 0.2, gain: 0.12 },
      ...run('D5 F#5 A5', { voice: 'pluck', at: 0.08, step: 0.07, gain: 0.15 }),
    ],
    length: 0.8,
    room: 0.2,
  },
};
