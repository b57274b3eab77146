/*
 * Plays three quick rising notes, the last of which ends at 2 * 0.06 + 0.2 = 0.32 seconds.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'passprogress';

/**
 * The notification bundle has a sound of the same name; the bundle tells them apart.
 */
export const sounds: Record<string, Sound> = {
  /** Another level of the ladder. */
  task_done_sfx: {
    notes: run('D5 A5 D6', { voice: 'marimba', at: 0, step: 0.06, gain: 0.24 }),
    length: 0.6,
    room: 0.2,
  },
};
