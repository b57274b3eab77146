/*
 * Voices small creatures, mostly with short flute notes: where the step is longer than the note,
 * as in both flute calls, each note stands apart from the next.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'pixels';

/**
 * The second call of pixel_spawn_effect starts at 0.56, after the first has ended at 3 * 0.11 +
 * 0.09 = 0.42, and its pan is nearer the middle. The bells of pixel_energy_drop_effect last 0.3 at
 * a step of 0.06, so they ring into each other.
 */
export const sounds: Record<string, Sound> = {
  /** They announce themselves from afar. */
  pixel_spawn_effect: {
    notes: [
      ...run('A5 F#5 A5 D6', { voice: 'flute', step: 0.11, length: 0.09, gain: 0.1, pan: -0.5 }),
      ...run('D6 F#6', { voice: 'flute', at: 0.56, step: 0.12, length: 0.1, gain: 0.07, pan: -0.2 }),
    ],
    length: 1.2,
    room: 0.45,
  },
  /** A giggle, and something drops. */
  pixel_collect_effect: {
    notes: [
      ...run('A5 D6 F#6 D6 A6', { voice: 'flute', step: 0.06, length: 0.05, gain: 0.16 }),
      ...run('F#5 A5', { voice: 'marimba', at: 0.12, step: 0.08, length: 0.1, gain: 0.2 }),
    ],
    length: 0.8,
    room: 0.2,
  },
  pixel_energy_drop_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D5', to: 'A6', length: 0.2, gain: 0.1 },
      ...run('D6 A6 D7', { voice: 'bell', at: 0.06, step: 0.06, length: 0.3, gain: 0.14 }),
    ],
    length: 0.9,
    room: 0.25,
  },
};
