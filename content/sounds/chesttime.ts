/*
 * Scores one chest sound in overlapping layers: two low notes, a glide of air from 0.26, a rising
 * run from 0.34 and bells from 0.7, with time left to ring.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'chesttime';

export const sounds: Record<string, Sound> = {
  /** A lid creaks open, and what was inside glitters. */
  gin_energy_time: {
    notes: [
      ...run('D4 F#4', { voice: 'marimba', step: 0.12, gain: 0.3 }),
      { at: 0.26, voice: 'air', pitch: 'A4', to: 'D7', length: 0.5, gain: 0.16 },
      ...run('D5 F#5 A5 D6 F#6', { voice: 'marimba', at: 0.34, step: 0.07, gain: 0.24 }),
      ...run('A6 D7 F#7 D7', { voice: 'bell', at: 0.7, step: 0.09, gain: 0.13 }),
    ],
    length: 1.9,
    room: 0.35,
  },
};
