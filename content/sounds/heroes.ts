/*
 * Turns a table of heroes into one short spoken figure each, stored under the name of the hero
 * with `_fall` added. A new row in the table is enough to make a new sound.
 */
import type { Sound, SoundSet } from './Sound.ts';
import { run } from './score.ts';

/** What each hero says when he is put down: the larger he is, the lower and slower. */
const words = {
  dwarf: { tones: 'F#5 A5', step: 0.09 },
  king: { tones: 'D5 F#5 D5', step: 0.11 },
  bear: { tones: 'A4 E4', step: 0.16 },
  elf: { tones: 'A5 D6', step: 0.07 },
  warlock: { tones: 'E5 B4 E5', step: 0.1 },
  troll: { tones: 'F#4 D4', step: 0.18 },
  knight: { tones: 'A4 D5', step: 0.12 },
  hunter: { tones: 'B4 F#5', step: 0.1 },
  centaur: { tones: 'D5 D5 A5', step: 0.08 },
  gnomes: { tones: 'D6 F#6 A5', step: 0.06 },
  shark: { tones: 'B4 A4 F#4', step: 0.1 },
};

/**
 * Notes fill nine tenths of a step, so a small gap parts them. The troll is the longest: 0.18 +
 * 0.162 = 0.342, still inside the fixed length of 0.7.
 */
const say = ({ tones, step }: { tones: string; step: number }): Sound => ({
  notes: [
    ...run(tones, { voice: 'flute', step, length: 0.9 * step, gain: 0.14 }),
    ...run(tones.split(' ')[0]!, { voice: 'knock', length: 0.05, gain: 0.08 }),
  ],
  length: 0.7,
  room: 0.15,
});

export const sets: SoundSet[] = [
  {
    bundle: 'hero_sound',
    sounds: Object.fromEntries(Object.entries(words).map(([hero, word]) => [`${hero}_fall`, say(word)])),
  },
];
