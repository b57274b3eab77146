import type { SoundSet } from './Sound.ts';
import { run } from './score.ts';

/** Work is heard for as long as it lasts: each of these begins again without being noticed. */
export const sets: SoundSet[] = [
  {
    bundle: 'mineable',
    sounds: {
      // A blow for each swing of the hammer.
      mining_start_effect: {
        notes: [0.58, 1.68, 2.78, 3.88].flatMap((at, index) => [
          { at, voice: 'knock', pitch: ['D4', 'C#4', 'D4', 'E4'][index]!, length: 0.08, gain: 0.2 },
          {
            at: at + 0.01,
            voice: 'marimba',
            pitch: ['A4', 'F#4', 'A4', 'B4'][index]!,
            length: 0.07,
            gain: 0.07,
          },
          { at: at + 0.08, voice: 'shaker', pitch: 'D6', length: 0.05, gain: 0.04 },
        ]),
        length: 4.4,
        room: 0.12,
      },
    },
  },
  {
    bundle: 'buildable',
    sounds: {
      build_start_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A4', to: 'D6', length: 0.16, gain: 0.1 },
          ...run('D4 A4', { voice: 'marimba', at: 0.05, step: 0.09, gain: 0.2 }),
        ],
        length: 0.6,
        room: 0.15,
      },
      // Three taps, and a rest.
      build_effect: {
        notes: [0, 2.2].flatMap((start, round) =>
          [0.4, 0.82, 1.24].flatMap((at, index) => [
            { at: start + at, voice: 'knock' as const, pitch: 'F#4', length: 0.05, gain: 0.13 },
            {
              at: start + at,
              voice: 'marimba' as const,
              pitch: [
                ['D5', 'D5', 'A4'],
                ['D5', 'E5', 'F#5'],
              ][round]![index]!,
              length: 0.05,
              gain: 0.05,
            },
          ]),
        ),
        length: 4.4,
        room: 0.12,
      },
    },
  },
];
