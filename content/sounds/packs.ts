/*
 * Holds the effects of three bundles, each built in layers: a knock or a rush of air first, then
 * runs of notes placed by their start times so that they overlap it.
 */
import type { SoundSet } from './Sound.ts';
import { run } from './score.ts';

/**
 * The start times depend on each other. In starter_pack_effect the air lasts from 0.5 to 0.8, the
 * marimba climbs inside it from 0.56, and the bells begin just as it ends. In fly_effect the last
 * beat ends at 0.75 + 0.2 = 0.95 of 1 second, which leaves the same gap of 0.05 at the seam as
 * between the other beats.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'starter_pack',
    sounds: {
      /** A lid flies up, and what is in the pack shines. */
      starter_pack_effect: {
        notes: [
          { at: 0, voice: 'knock', pitch: 'D4', length: 0.1, gain: 0.2 },
          { at: 0.5, voice: 'air', pitch: 'D5', to: 'A6', length: 0.3, gain: 0.13 },
          ...run('D5 F#5 A5 D6', { voice: 'marimba', at: 0.56, step: 0.07, gain: 0.24 }),
          ...run('F#6 A6 D7', { voice: 'bell', at: 0.8, step: 0.09, gain: 0.11 }),
        ],
        length: 1.9,
        room: 0.3,
      },
    },
  },
  {
    bundle: 'growth_fund',
    sounds: {
      /** The wheel of the safe turns, its door swings open. */
      safe_effect: {
        notes: [
          ...run('A4 A4 B4', { voice: 'knock', at: 0, step: 0.11, gain: 0.14 }),
          { at: 0.4, voice: 'air', pitch: 'A4', to: 'E6', length: 0.4, gain: 0.11 },
          ...run('A5 D6 F#6', { voice: 'bell', at: 0.62, step: 0.1, gain: 0.12 }),
        ],
        length: 1.8,
        room: 0.35,
      },
    },
  },
  {
    bundle: 'flying_ad',
    sounds: {
      /** Small wings; it goes round. */
      fly_effect: {
        notes: [0, 0.25, 0.5, 0.75].map((at) => ({
          ...{ at, voice: 'air' as const, pitch: 'A4', to: 'D5', length: 0.2, gain: 0.05 },
        })),
        length: 1,
        room: 0,
      },
      show_up_effect: {
        notes: run('D5 A5 F#6', { voice: 'bell', at: 0, step: 0.08, gain: 0.12 }),
        length: 1.2,
        room: 0.3,
      },
    },
  },
];
