/*
 * Plays a rush of air, then marimba, then bells, each layer higher than the one before.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'season_window';

/**
 * The marimba starts at 0.22, before the air ends at 0.25, so no gap opens between them.
 */
export const sounds: Record<string, Sound> = {
  /** A new page of the album. */
  new_stage_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D5', to: 'D6', length: 0.25, gain: 0.08 },
      ...run('D5 F#5 A5', { voice: 'marimba', at: 0.22, step: 0.07, length: 0.12, gain: 0.2 }),
      ...run('D6 F#6 A6', { voice: 'bell', at: 0.44, step: 0.06, length: 0.6, gain: 0.13 }),
    ],
    length: 1.8,
    room: 0.4,
  },
};
