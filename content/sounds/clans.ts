/*
 * Describes two short chimes for the `clan` bundle, with `run` turning strings of pitches into
 * timed notes.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'clan';

/**
 * The bell in `send_help_sfx` starts at 0.24, exactly one step of 0.08 after the last marimba note
 * at 0.16.
 */
export const sounds: Record<string, Sound> = {
  /** A note that flies off. */
  send_message_sfx: {
    notes: run('A5 D6', { voice: 'pluck', step: 0.07, length: 0.2, gain: 0.2 }),
    length: 0.6,
    room: 0.25,
  },
  /** Something good for somebody else. */
  send_help_sfx: {
    notes: [
      ...run('D5 F#5 A5', { voice: 'marimba', step: 0.08, gain: 0.26 }),
      ...run('D6', { voice: 'bell', at: 0.24, length: 0.7, gain: 0.14 }),
    ],
    length: 1.3,
    room: 0.3,
  },
};
