/*
 * Describes the sounds of a lottery wheel, from its opening to the prize. Longer scenes are
 * layered from several `run` calls, each voice entering at its own `at`, while the ticks of the
 * wheel come from one small helper with different pitches. Names made by `variantOf` sit beside
 * the plain name, so that the same tick exists in three slightly different forms.
 */
import { variantOf } from '../../src/framework/core/soundVariants.ts';
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'energylottery';

/** A peg of the wheel at the pointer: many of them pass in a second, so each is short and soft. */
const knock = (pitch: string, tone: string): Sound => ({
  notes: [
    { at: 0, voice: 'knock', pitch, length: 0.02, gain: 0.2 },
    { at: 0.002, voice: 'marimba', pitch: tone, length: 0.02, gain: 0.1 },
  ],
  length: 0.14,
  room: 0.05,
});

/**
 * Layers meet by arithmetic, so a changed step must be followed by the later `at` values. In
 * `lottery_prize_effect` four marimba notes at a step of 0.08 end at 0.24, and the chord falls on
 * the next step, 0.32. Runs with a step of 0 sound all their notes together, as a chord.
 */
export const sounds: Record<string, Sound> = {
  /** The curtains open, and a small band plays. */
  lottery_start_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'A4', to: 'A6', length: 0.6, gain: 0.12 },
      ...run('A4 D5 F#5 A5', { voice: 'marimba', at: 0.25, step: 0.1, gain: 0.26 }),
      ...run('A5 - F#5 A5 D6', { voice: 'flute', at: 0.65, step: 0.1, length: 0.12, gain: 0.14 }),
      ...run('D4 F#4 A4', { voice: 'pluck', at: 1.05, step: 0, length: 0.6, gain: 0.2 }),
      ...run('D7 A6 F#7', { voice: 'bell', at: 1.08, step: 0.07, gain: 0.1, length: 0.5 }),
    ],
    length: 2.2,
    room: 0.35,
  },
  lottery_spin_effect: knock('D5', 'A5'),
  [variantOf('lottery_spin_effect', 1)]: knock('C#5', 'A5'),
  [variantOf('lottery_spin_effect', 2)]: knock('D5', 'B5'),
  lottery_prize_effect: {
    notes: [
      ...run('D5 F#5 A5 D6', { voice: 'marimba', step: 0.08, gain: 0.3 }),
      ...run('D4 A4 D5', { voice: 'pluck', at: 0.32, step: 0, length: 0.8, gain: 0.24 }),
      ...run('D6 F#6 A6 D7 F#7 A7', {
        voice: 'bell',
        at: 0.32,
        step: 0.07,
        gain: 0.14,
        length: 0.6,
        fade: 0.92,
      }),
      ...run('A7 A7 A7', { voice: 'shaker', at: 0.34, step: 0.12, length: 0.05, gain: 0.1 }),
    ],
    length: 2.1,
    room: 0.4,
  },
  /** An axe flies, and wood breaks. */
  open_lot_effect: {
    notes: [
      { at: 0.3, voice: 'air', pitch: 'D5', to: 'A6', length: 0.5, gain: 0.14 },
      ...run('D4 A4 F#4', { voice: 'knock', at: 0.9, step: 0.03, gain: 0.3 }),
      ...run('D6 F#6 A6', { voice: 'bell', at: 0.98, step: 0.07, gain: 0.14, length: 0.5 }),
    ],
    length: 2,
    room: 0.3,
  },
};
