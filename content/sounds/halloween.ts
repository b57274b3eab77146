/*
 * Holds a spooky piece of music and the digging sound of a worker. The music is written as phrases
 * that `play` joins in the listed order, with `tiptoe` coming back between the others, while the
 * digging is computed from four points in time.
 */
import type { Sound } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'game_halloween';

const moon: Phrase = { chords: 'Bm Em G F#m', voice: 'bell', tune: '' };
const tiptoe: Phrase = {
  chords: 'Bm Em Bm F#m G Em F#m Bm',
  voice: 'marimba',
  tune: 'B4:.5 -:.5 D5:.5 -:.5 F#5:.5 F#5:.5 E5:1 | G5:.5 -:.5 E5:.5 -:.5 B4:1 -:1 | B4:.5 -:.5 D5:.5 -:.5 F#5:.5 F#5:.5 A5:1 | A5:.5 F#5:.5 C#5:1 -:2 | B5:.5 -:.5 G5:.5 -:.5 D5:.5 E5:.5 D5:1 | E5:.5 -:.5 G5:.5 -:.5 B5:1 -:1 | A5:.5 F#5:.5 C#5:.5 E5:.5 F#5:1 -:1 | B4:.5 F#4:.5 B4:1 -:2',
};
/**
 * Whatever the name says, each bar adds up to 4 as in the other phrases, not to 3.
 */
const waltzing: Phrase = {
  chords: 'G D Em Bm G A F#m F#m',
  voice: 'flute',
  tune: 'B5:1.5 A5:.5 G5:1 D5:1 | F#5:3 -:1 | G5:1.5 F#5:.5 E5:1 B4:1 | D5:3 -:1 | B5:1 D6:1 B5:1 G5:1 | A5:1.5 C#6:.5 E5:2 | F#5:1 A5:1 C#6:1 A5:1 | F#5:3 -:1',
};
const owls: Phrase = {
  chords: 'Em Em Bm Bm G A Bm Bm',
  voice: 'flute',
  still: true,
  tune: 'E5:1 -:.5 E5:.5 G5:2 | E5:2 -:2 | D5:1 -:.5 D5:.5 F#5:2 | D5:2 -:2 | B4:1 D5:1 G5:2 | E5:1 C#5:1 A4:2 | B4:4 | -:4',
};
/**
 * Each chord stays for two bars, and the melody mostly runs down and up through its notes.
 */
const bones: Phrase = {
  chords: 'Bm Bm G G Em Em F#m F#m',
  voice: 'marimba',
  tune: 'B5:.5 F#5:.5 D5:.5 F#5:.5 B5:.5 F#5:.5 D5:1 | B5:.5 F#5:.5 D5:.5 F#5:.5 A5:1 -:1 | B5:.5 G5:.5 D5:.5 G5:.5 B5:.5 G5:.5 D5:1 | D6:.5 B5:.5 G5:.5 B5:.5 D5:1 -:1 | G5:.5 E5:.5 B4:.5 E5:.5 G5:.5 E5:.5 B4:1 | B5:.5 G5:.5 E5:.5 G5:.5 B4:1 -:1 | C#6:.5 A5:.5 F#5:.5 A5:.5 C#5:1 E5:1 | F#5:2 -:2',
};
const end: Phrase = { chords: 'Bm Em F#m Bm', voice: 'bell', tune: 'F#5:4 | G5:2 E5:2 | C#5:4 | B4:4' };

/**
 * Each swing in `worker_sound` gives three notes: the first knocks at 0.58, rings at 0.6 and is
 * answered at 0.92. The pitch lists are read by the index of the swing, so a fifth time needs a
 * fifth pitch in both; the `!` would hide its absence from the compiler.
 */
export const sounds: Record<string, Sound> = {
  /** A spade with a handle of bone: a blow for each swing, and something below answers. */
  worker_sound: {
    notes: [0.58, 1.68, 2.78, 3.88].flatMap((at, index) => [
      { at, voice: 'knock', pitch: ['B3', 'A3', 'B3', 'D4'][index]!, length: 0.08, gain: 0.2 },
      {
        at: at + 0.02,
        voice: 'marimba',
        pitch: ['F#4', 'D4', 'F#4', 'A4'][index]!,
        length: 0.07,
        gain: 0.07,
      },
      { at: at + 0.34, voice: 'marimba', pitch: 'B5', length: 0.05, gain: 0.025 },
    ]),
    length: 4.4,
    room: 0.3,
  },
  /** On tiptoe through the village, and nobody is really afraid. */
  music: play([moon, tiptoe, waltzing, tiptoe, owls, bones, tiptoe, waltzing, bones, owls, tiptoe, end], 92),
};
