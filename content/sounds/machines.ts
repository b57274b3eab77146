/*
 * Describes the sounds of working machines and buildings, when they start, run, finish or vanish.
 * Two helpers make the single knocks and rushes of air, and `run` adds the melodies on top. What
 * is heard often is kept much quieter than what ends a piece of work.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'machines';

/**
 * Arguments go by position, so a caller who wants another gain must give the pitch too, as
 * `toyfactory_effect` does with D4.
 */
const knock = (at: number, pitch = 'D4', gain = 0.18) => ({
  at,
  voice: 'knock' as const,
  pitch,
  length: 0.07,
  gain,
});
/**
 * The length is fixed at 0.6. `portal_running_effect` relies on it: its bell begins just as the
 * air ends.
 */
const air = (at: number, pitch: string, to: string, gain = 0.12) => ({
  at,
  voice: 'air' as const,
  pitch,
  to,
  length: 0.6,
  gain,
});

/**
 * The present maker knocks at 0.3, 0.6 and 0.9, the last one higher, and its finishing sound opens
 * with a knock on that same D5. The knocks of `toyfactory_effect` have a gain of 0.09, half the
 * default.
 */
export const sounds: Record<string, Sound> = {
  // Steel on the counter, and he begins to reckon.
  rudolf_start_effect: {
    notes: [
      knock(0),
      ...run('D5 F#5 E5 A5', { voice: 'marimba', at: 0.08, step: 0.11, gain: 0.18 }),
      ...run('A6', { voice: 'bell', at: 0.3, length: 0.5, gain: 0.08 }),
    ],
    length: 1.3,
    room: 0.3,
  },
  rudolf_complete_effect: {
    notes: [
      ...run('D5 F#5 A5 D6', { voice: 'pluck', step: 0.1, gain: 0.18 }),
      ...run('F#6 A6', { voice: 'bell', at: 0.42, step: 0.1, length: 0.7, gain: 0.1 }),
    ],
    length: 1.7,
    room: 0.35,
  },
  // The old tree has gone, and leaves still fall.
  battlepasstree_remove_effect: {
    notes: [
      air(0, 'A5', 'D5', 0.14),
      ...run('A5 F#5 E5 D5', { voice: 'pluck', at: 0.05, step: 0.08, gain: 0.12 }),
    ],
    length: 1,
    room: 0.3,
  },
  // Heard every minute: hardly more than a cart on its rails.
  toyfactory_effect: {
    notes: [
      knock(0, 'A4', 0.09),
      knock(0.14, 'D4', 0.09),
      ...run('D5', { voice: 'marimba', at: 0.3, gain: 0.07 }),
    ],
    length: 0.9,
    room: 0.2,
  },
  giftgenerator_start_effect: {
    notes: [air(0, 'D4', 'A4'), knock(0.3, 'A4'), knock(0.6, 'A4'), knock(0.9, 'D5')],
    length: 1.4,
    room: 0.25,
  },
  giftgenerator_complete_effect: {
    notes: [
      knock(0, 'D5', 0.14),
      ...run('A5 D6 F#6', { voice: 'bell', at: 0.06, step: 0.09, length: 0.6, gain: 0.13 }),
    ],
    length: 1.4,
    room: 0.35,
  },
  portal_running_effect: {
    notes: [
      air(0, 'A5', 'D4', 0.16),
      ...run('A5 F#5 D5 A4', { voice: 'flute', at: 0.06, step: 0.13, length: 0.2, gain: 0.13 }),
      ...run('D6', { voice: 'bell', at: 0.6, length: 0.9, gain: 0.08 }),
    ],
    length: 1.9,
    room: 0.5,
  },
};
