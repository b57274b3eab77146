import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'game';

export const sounds: Record<string, Sound> = {
  /** The board comes nearer: the island greets the player. */
  start_game: {
    notes: run('D4 A4 D5 F#5', { voice: 'bell', step: 0.14, gain: 0.16 }),
    length: 1.6,
    room: 0.35,
  },
  /** A goal counts one up; heard many times in a row. */
  goal_inc_effect: {
    notes: run('A5 D6', { voice: 'marimba', step: 0.05, gain: 0.22 }),
    length: 0.4,
    room: 0.15,
  },
  /** The worker has something to say. */
  dialogue_effect: {
    notes: run('F#5 A5', { voice: 'marimba', step: 0.08, gain: 0.2 }),
    length: 0.5,
    room: 0.2,
  },
};
