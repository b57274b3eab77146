/*
 * Describes a slow marimba figure of five notes, the last starting at 0.56, well within its length
 * of 1.2.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'snail_feast';

export const sounds: Record<string, Sound> = {
  /** The racers crawl to the start. */
  snail_window_sfx: {
    notes: run('D4 F#4 A4 F#4 D5', { voice: 'marimba', at: 0, step: 0.14, gain: 0.22 }),
    length: 1.2,
    room: 0.25,
  },
};
