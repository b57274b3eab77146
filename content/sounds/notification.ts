/*
 * Plays a short marimba call and answers it with two higher, quieter bells.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'notification';

/**
 * The bells enter at 0.2, one step after the second marimba note at 0.1, so the two runs sound
 * like one.
 */
export const sounds: Record<string, Sound> = {
  task_done_sfx: {
    notes: [
      ...run('D5 A5', { voice: 'marimba', step: 0.1, gain: 0.3 }),
      ...run('F#6 D7', { voice: 'bell', at: 0.2, step: 0.09, gain: 0.17, length: 0.5 }),
    ],
    length: 1.3,
    room: 0.3,
  },
};
