import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'specialenergyofferwindow';

export const sounds: Record<string, Sound> = {
  /** A cork pops, and what was in the jar fizzes. */
  show_person_sfx: {
    notes: [
      { at: 0.3, voice: 'marimba', pitch: 'D5', length: 0.1, gain: 0.34 },
      { at: 0.32, voice: 'air', pitch: 'A5', to: 'D7', length: 0.5, gain: 0.14 },
      ...run('A5 D6 F#6 A6', { voice: 'bell', at: 0.42, step: 0.08, gain: 0.14 }),
    ],
    length: 1.6,
    room: 0.3,
  },
};
