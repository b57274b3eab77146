/*
 * Describes visitors to the island: things handed over, a monster that rises, is pushed and sinks,
 * and a ship. Two helpers supply the shared parts, and the list of sets spreads their results
 * among notes of its own. The helpers have no declared return type, so `as const` keeps each voice
 * a literal instead of a plain string.
 */
import type { SoundSet } from './Sound.ts';
import { run } from './score.ts';

/** Water that something comes out of, or sinks into. */
const water = (pitch: string, to: string, gain = 0.16) => ({
  at: 0,
  voice: 'air' as const,
  pitch,
  to,
  length: 0.7,
  gain,
});

/** The larger the monster, the deeper its grunt. */
const push = (pitches: string) => ({
  notes: [
    { at: 0, voice: 'knock' as const, pitch: 'D4', length: 0.07, gain: 0.26 },
    { ...water('A5', 'D4', 0.14), at: 0.04, length: 0.3 },
    ...run(pitches, { voice: 'flute', at: 0.1, step: 0.12, length: 0.14, gain: 0.16 }),
    ...run('D6 A6', { voice: 'bell', at: 0.02, step: 0.06, length: 0.4, gain: 0.1 }),
  ],
  length: 1.1,
  room: 0.3,
});

/**
 * `water` fixes its start at 0 and its length at 0.7; whoever needs others spreads it first and
 * writes the new fields after it, since the later field wins. The ship does so to stretch its wave
 * to 1.4. Rising water, D4 to A5, brings the monster up, and the same two pitches reversed take it
 * down in `die_effect`.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'guests',
    sounds: {
      // Into the basket: one for each thing that is taken.
      exchange_effect: {
        notes: [
          { at: 0, voice: 'knock', pitch: 'D5', length: 0.05, gain: 0.14 },
          ...run('A5 D6', { voice: 'marimba', at: 0.02, step: 0.06, gain: 0.16 }),
        ],
        length: 0.6,
        room: 0.2,
      },
    },
  },
  {
    bundle: 'monster',
    sounds: {
      push_effect_0: push('D5 A5 F#5'),
      push_effect_1: push('A4 D5 B4'),
      push_effect_2: push('F#4 A4 D4'),
      tentacles_spawn_effect: {
        notes: [water('D4', 'A5'), ...run('D4 F#4 A4', { voice: 'marimba', at: 0.3, step: 0.1, gain: 0.2 })],
        length: 1.4,
        room: 0.4,
      },
      head_spawn_effect: {
        notes: [
          water('D4', 'A5', 0.22),
          ...run('D4 B4 A4 F#4', { voice: 'flute', at: 0.3, step: 0.16, length: 0.2, gain: 0.18 }),
        ],
        length: 1.8,
        room: 0.45,
      },
      die_effect: {
        notes: [
          water('A5', 'D4', 0.2),
          ...run('A4 F#4 D4', { voice: 'flute', at: 0.1, step: 0.2, gain: 0.16 }),
        ],
        length: 1.6,
        room: 0.45,
      },
    },
  },
  {
    bundle: 'ship',
    sounds: {
      // Its bell, and waves against the hull.
      spawn_ship_effect: {
        notes: [
          { ...water('A4', 'D5', 0.1), length: 1.4 },
          ...run('D6 - D6 A5', { voice: 'bell', at: 0.5, step: 0.28, length: 0.9, gain: 0.16 }),
        ],
        length: 3,
        room: 0.45,
      },
    },
  },
];
