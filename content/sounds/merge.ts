/*
 * Describes what is heard on the board when things merge, appear, land, break or are unlocked,
 * along with the bank and the special offer. Merge sounds are computed from a table with a row for
 * each size and three melodies in each row, giving fifteen named variants. The other sounds are
 * written one by one, and those in which something heavy lands share a helper for the blow. The
 * plane of the special offer is computed too, beat by beat, so that it comes near and goes away
 * again.
 */
import { variantOf } from '../../src/framework/core/soundVariants.ts';
import type { Note, SoundSet } from './Sound.ts';
import { run } from './score.ts';

/** The larger the merge, the higher it climbs; nothing is heard as often, so each size has several ways up. */
const climbs = [
  ['D5 F#5 A5', 'F#5 A5 D6', 'D5 A5 F#5'],
  ['D5 F#5 A5 D6', 'A4 D5 A5 D6', 'D5 A5 F#5 D6'],
  ['E5 A5 B5 E6', 'A5 E5 B5 E6', 'E5 B5 A5 F#6'],
  ['F#5 A5 D6 F#6', 'D5 A5 D6 F#6', 'A5 F#5 D6 A6'],
  ['A5 D6 F#6 A6 D7', 'D5 A5 D6 F#6 D7', 'F#5 D6 A5 F#6 A6'],
];

/**
 * A blow and the puff of air it raises, both starting at `at`. The air has 0.4 of the gain, so
 * `thud(0.95, 0.3)` knocks at 0.3 and puffs at 0.12. Several in a row with falling gains make
 * rubble, as in `ruins_explode`. It returns an array, so callers spread it among their notes.
 */
const thud = (at: number, gain: number): Note[] => [
  { at, voice: 'knock', pitch: 'D4', length: 0.08, gain },
  { at, voice: 'air', pitch: 'D5', to: 'A4', length: 0.12, gain: gain * 0.4 },
];

/**
 * The row index makes the name and also the weight of a merge. The bells repeat the last two
 * pitches of the melody: 'D5 F#5 A5' gives 'F#5 A5'. In row 0 they enter at 0.1 with a gain of
 * 0.09 and the sound lasts 1.2; in row 4 they enter at 0.34 with 0.15 and it lasts 1.8. The later
 * entry lets the longer melody climb first, its fifth note starting at 0.32. Inserting a row in
 * the middle renames all rows after it, so new sizes belong at the end.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'merge',
    sounds: {
      ...Object.fromEntries(
        climbs.flatMap((ways, index) =>
          ways.map((pitches, way) => [
            variantOf(`merge_effect_${index}`, way),
            {
              notes: [
                { at: 0, voice: 'air', pitch: 'D5', to: 'D7', length: 0.22, gain: 0.1 },
                ...run(pitches, { voice: 'marimba', at: 0.04, step: 0.07, gain: 0.3 }),
                ...run(pitches.split(' ').slice(-2).join(' '), {
                  voice: 'bell',
                  at: 0.1 + index * 0.06,
                  step: 0.08,
                  gain: 0.09 + index * 0.015,
                  length: 0.5,
                }),
              ],
              length: 1.2 + index * 0.15,
              room: 0.3,
            },
          ]),
        ),
      ),
      merge_hint: {
        notes: run('A5 D6', { voice: 'marimba', step: 0.09, gain: 0.11 }),
        length: 0.5,
        room: 0.2,
      },
      /** It floats down, lands and bursts open. */
      special_offer_box: {
        notes: [
          { at: 0.1, voice: 'air', pitch: 'D6', to: 'A4', length: 0.8, gain: 0.1 },
          ...thud(0.95, 0.3),
          { at: 1.2, voice: 'air', pitch: 'D6', to: 'D7', length: 0.14, gain: 0.16 },
          { at: 1.2, voice: 'shaker', pitch: 'D6', length: 0.1, gain: 0.12 },
          ...run('D5 A5 D6', { voice: 'pluck', at: 1.22, step: 0.06, gain: 0.18 }),
        ],
        length: 1.9,
        room: 0.25,
      },
      spawn_start_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A4', to: 'D6', length: 0.2, gain: 0.14 },
          { at: 0.02, voice: 'pluck', pitch: 'D5', length: 0.2, gain: 0.2 },
        ],
        length: 0.5,
        room: 0.15,
      },
      spawn_landing_effect: {
        notes: [...thud(0, 0.3), { at: 0.01, voice: 'marimba', pitch: 'D5', length: 0.1, gain: 0.16 }],
        length: 0.4,
        room: 0.1,
      },
      spawn_fail_effect: {
        notes: run('D5 A4', { voice: 'marimba', step: 0.11, gain: 0.24 }),
        length: 0.55,
        room: 0.12,
      },
      unit_desturction_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A5', to: 'D4', length: 0.3, gain: 0.24 },
          ...thud(0.02, 0.22),
          ...run('A4 F#4 D4', { voice: 'marimba', at: 0.05, step: 0.06, gain: 0.16, fade: 0.85 }),
        ],
        length: 0.8,
        room: 0.2,
      },
      prize_view_created_effect: {
        notes: run('D6 A6', { voice: 'bell', step: 0.07, gain: 0.13, length: 0.25 }),
        length: 0.8,
        room: 0.25,
      },
      new_order_effect: {
        notes: run('D5 A5 F#5', { voice: 'marimba', step: 0.1, gain: 0.16 }),
        length: 0.8,
        room: 0.25,
      },
      feeding_effect: {
        notes: [
          ...[0, 0.11].map((at): Note => ({ at, voice: 'knock', pitch: 'F#4', length: 0.05, gain: 0.18 })),
          ...run('D5 A5', { voice: 'pluck', at: 0.22, step: 0.08, gain: 0.16 }),
        ],
        length: 0.9,
        room: 0.2,
      },
      barrel_appear_sfx: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A4', to: 'D5', length: 0.9, gain: 0.14 },
          ...run('D5 A4', { voice: 'knock', at: 0.5, step: 0.14, gain: 0.16 }),
        ],
        length: 1.3,
        room: 0.35,
      },
      barrel_hide_sfx: {
        notes: [
          { at: 0, voice: 'air', pitch: 'D5', to: 'A4', length: 0.6, gain: 0.16 },
          ...run('A5 F#5 D5', { voice: 'pluck', at: 0.1, step: 0.09, gain: 0.1 }),
        ],
        length: 1,
        room: 0.3,
      },
      ruins_appear: {
        notes: [
          ...thud(0, 0.26),
          ...thud(0.12, 0.16),
          ...run('D4 F#4 A4', { voice: 'marimba', at: 0.2, step: 0.1, gain: 0.14 }),
        ],
        length: 1,
        room: 0.35,
      },
      ruins_explode: {
        notes: [
          { at: 0, voice: 'air', pitch: 'D5', to: 'D3', length: 0.7, gain: 0.3 },
          ...thud(0, 0.34),
          ...thud(0.18, 0.2),
          ...thud(0.31, 0.14),
        ],
        length: 1.4,
        room: 0.4,
      },
      unitlock_start_unlock: {
        notes: [
          { at: 0, voice: 'knock', pitch: 'A4', length: 0.05, gain: 0.2 },
          { at: 0.09, voice: 'knock', pitch: 'D5', length: 0.05, gain: 0.24 },
        ],
        length: 0.4,
        room: 0.15,
      },
      unitlock_open: {
        notes: [
          { at: 0, voice: 'knock', pitch: 'D5', length: 0.05, gain: 0.26 },
          ...run('F#5 A5 D6', { voice: 'bell', at: 0.07, step: 0.07, gain: 0.13, length: 0.4 }),
        ],
        length: 1,
        room: 0.3,
      },
    },
  },
  {
    bundle: 'bank',
    sounds: {
      /** A coin falls into the tray. */
      bank_ready_effect: {
        notes: [
          { at: 0, voice: 'knock', pitch: 'D5', length: 0.05, gain: 0.16 },
          ...run('A5 D6 F#6', { voice: 'bell', at: 0.08, step: 0.08, gain: 0.11, length: 0.4 }),
        ],
        length: 0.9,
        room: 0.3,
      },
    },
  },
  {
    bundle: 'specialoffer',
    sounds: {
      /** The plane hums past. */
      specialoffer_effect: {
        notes: [
          ...Array.from({ length: 22 }, (_, beat): Note => {
            // Rises to 1 at beat 11 and falls again. Dividing by 12 rather than 11 keeps it above
            // zero at both ends: about 0.08 at beat 0 and 0.17 at beat 21.
            const nearness = 1 - Math.abs(beat - 11) / 12;
            // The hum drops by a whole tone right after the nearest beat, as the pitch of a
            // passing engine does: beats 0 to 11 are A4, the rest G4.
            const pitch = beat < 12 ? 'A4' : 'G4';
            // Moves evenly from one side to the other, from about -0.69 through 0 at beat 11 to
            // about 0.63, staying within -1 and 1.
            const pan = (beat - 11) / 16;
            // Each note lasts 0.09 of its 0.1, which leaves the small gaps of a beating motor. The
            // gain goes from about 0.04 up to 0.13 at beat 11. That beat falls at 1.1, where the
            // rising air below ends and the falling air takes over, so a new tempo or middle beat
            // means moving both.
            return { at: beat * 0.1, voice: 'flute', pitch, length: 0.09, gain: 0.03 + 0.1 * nearness, pan };
          }),
          { at: 0, voice: 'air', pitch: 'D4', to: 'A5', length: 1.1, gain: 0.1, pan: -0.5 },
          { at: 1.1, voice: 'air', pitch: 'A5', to: 'D4', length: 1.2, gain: 0.1, pan: 0.5 },
        ],
        length: 2.8,
        room: 0.3,
      },
      specialoffer_window_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A4', to: 'D6', length: 0.25, gain: 0.12 },
          ...run('A5 D6 F#6', { voice: 'bell', at: 0.12, step: 0.09, gain: 0.12, length: 0.5 }),
        ],
        length: 1.1,
        room: 0.3,
      },
      specialoffer_destruction_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A5', to: 'D4', length: 0.3, gain: 0.12 },
          ...run('A4 F#4 D4', { voice: 'marimba', at: 0.02, step: 0.09, gain: 0.16 }),
        ],
        length: 0.8,
        room: 0.2,
      },
      specialoffer_buying_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'D5', to: 'A6', length: 0.25, gain: 0.1 },
          ...run('D5 F#5 A5 D6', { voice: 'pluck', at: 0.02, step: 0.06, gain: 0.2 }),
          ...run('F#6 A6 D7', { voice: 'bell', at: 0.24, step: 0.07, gain: 0.11, length: 0.5 }),
        ],
        length: 1.3,
        room: 0.35,
      },
      specialoffer_appearance_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'D5', to: 'D7', length: 0.4, gain: 0.1 },
          ...run('D5 A5 D6 F#6', { voice: 'pluck', at: 0.05, step: 0.07, gain: 0.2, length: 0.5 }),
          ...run('A6 D7', { voice: 'bell', at: 0.36, step: 0.08, gain: 0.1, length: 0.5 }),
        ],
        length: 1.4,
        room: 0.35,
      },
    },
  },
];
