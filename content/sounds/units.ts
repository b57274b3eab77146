/*
 * Makes the sounds of growing, building and merging. For the crops a table of tones is enough:
 * each entry yields a start and a completion sound, the first from its opening tone, the second
 * from all its tones, so the two belong together by ear. The other bundles list their notes
 * directly.
 */
import type { Sound, SoundSet } from './Sound.ts';
import { run } from './score.ts';

/** What bears a crop, each with the tones in which it ripens. */
const crops = {
  fruit: 'D5 A5',
  resource: 'D5 F#5 A5 D6',
  magicplant: 'A5 E6 F#6',
  rubiesplant: 'F#5 B5 D6',
  coinsplant: 'D5 B5 D6',
  energyplant: 'E5 A5 E6',
  energytree: 'A4 E5 A5',
  coinstree: 'B4 F#5 B5',
  seasonitem: 'D5 E5 A5',
};

/** Leaves stir. */
const growing = (tones: string): Sound => ({
  notes: [
    ...[0, 0.09, 0.2].map((at) => ({ at, voice: 'shaker' as const, pitch: 'D6', length: 0.06, gain: 0.05 })),
    ...run(tones.split(' ')[0]!, { voice: 'pluck', at: 0.05, gain: 0.09 }),
  ],
  length: 0.5,
  room: 0.15,
});

/**
 * The bell repeats the last tone at a fixed 0.16. With three tones it falls together with the last
 * marimba note at 2 * 0.08; with two it follows as an echo; with the four of resource it comes
 * before the marimba gets there at 0.24.
 */
const ripe = (tones: string): Sound => ({
  notes: [
    ...run(tones, { voice: 'marimba', step: 0.08, gain: 0.16 }),
    ...run(tones.split(' ').at(-1)!, { voice: 'bell', at: 0.16, gain: 0.08, length: 0.4 }),
  ],
  length: 0.9,
  room: 0.25,
});

/**
 * The names are made from the keys of the table, so fruit gives fruit_start_effect and
 * fruit_complete_effect, and renaming a key renames both sounds. The bundle buildable also appears
 * in work.ts with other sounds. In instantworker_build_effect the knock alternates between two
 * pitches and the marimba goes round four, so the figure repeats every 4 * 0.3 = 1.2 seconds; the
 * last pair starts at 4.5 of 5.2.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'fruit',
    sounds: Object.fromEntries(
      Object.entries(crops).flatMap(([type, tones]) => [
        [`${type}_start_effect`, growing(tones)],
        [`${type}_complete_effect`, ripe(tones)],
      ]),
    ),
  },
  {
    bundle: 'buildable',
    sounds: {
      build_finish_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A4', to: 'A6', length: 0.3, gain: 0.12 },
          ...run('D5 F#5 A5 D6', { voice: 'marimba', at: 0.08, step: 0.08, gain: 0.26 }),
          ...run('A5 D6 F#6', { voice: 'bell', at: 0.32, step: 0.09, gain: 0.11, length: 0.6 }),
        ],
        length: 1.6,
        room: 0.3,
      },
    },
  },
  {
    bundle: 'merge',
    sounds: {
      upgradable_build_effect: {
        notes: [
          { at: 0, voice: 'knock', pitch: 'D4', length: 0.08, gain: 0.24 },
          ...run('A4 D5 A5', { voice: 'marimba', at: 0.06, step: 0.08, gain: 0.18 }),
        ],
        length: 0.8,
        room: 0.2,
      },
      instantworker_build_effect: {
        notes: Array.from({ length: 16 }, (_, index) => [
          {
            at: index * 0.3,
            voice: 'knock' as const,
            pitch: index % 2 ? 'F#4' : 'D4',
            length: 0.05,
            gain: 0.14,
          },
          {
            at: index * 0.3 + 0.02,
            voice: 'marimba' as const,
            pitch: ['D5', 'A5', 'F#5', 'B5'][index % 4]!,
            length: 0.06,
            gain: 0.07,
          },
        ]).flat(),
        length: 5.2,
        room: 0.2,
      },
    },
  },
];
