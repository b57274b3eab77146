/*
 * Defines one falling figure whose notes overlap: each lasts 0.2, but the next begins after 0.16.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'extend_unlimited_lives_window';

export const sounds: Record<string, Sound> = {
  /** It yawns. */
  lives_effect: {
    notes: run('A5 F#5 D5', { voice: 'flute', step: 0.16, length: 0.2, gain: 0.16 }),
    length: 1.2,
    room: 0.3,
  },
};
