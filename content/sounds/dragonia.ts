/*
 * Writes one piece of music as phrases, each joining a voice, a row of chords and a melody, and
 * hands them to `play` in the order they are heard. Phrases are constants because they return
 * later in that order.
 */
import type { Sound } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'game_dragonia';

/**
 * Six bars shared by `glide` and `landing`, so a change here is heard in both.
 */
const wings =
  'B4:1.5 C#5:.5 D5:1 F#5:1 | F#5:1.5 E5:.5 C#5:2 | D5:1 E5:.5 D5:.5 B4:1 G4:1 | A4:3 -:1 | B4:1.5 C#5:.5 D5:1 F#5:1 | A5:1.5 F#5:.5 E5:2';

const sky: Phrase = { chords: 'Bm G7 Em F#m', voice: 'bell', tune: '' };
const glide: Phrase = {
  chords: 'Bm F#m G D Bm F#m Em F#m',
  voice: 'flute',
  tune: `${wings} | G5:1 F#5:.5 E5:.5 D5:1 E5:1 | C#5:3 -:1`,
};
/**
 * Parts from `glide` in its last two bars only: that one stops on C#5 over F#m and leads on, this
 * one rests on B4 over Bm.
 */
const landing: Phrase = {
  chords: 'Bm F#m G D Bm F#m Em Bm',
  voice: 'flute',
  tune: `${wings} | G5:1 E5:.5 C#5:.5 D5:1 C#5:1 | B4:3 -:1`,
};
/**
 * Eight bars for eight chords, and the lengths in each bar add up to 4.
 */
const drums: Phrase = {
  chords: 'Em Bm Em Bm G D Em F#m',
  voice: 'marimba',
  tune: 'E5:.5 E5:.5 G5:1 E5:.5 D5:.5 B4:1 | D5:1 B4:.5 C#5:.5 D5:1 -:1 | E5:.5 E5:.5 G5:1 B5:.5 A5:.5 G5:1 | F#5:1.5 D5:.5 B4:1 -:1 | B4:.5 D5:.5 G5:1 F#5:.5 E5:.5 D5:1 | F#5:1 D5:1 A4:1 -:1 | G4:.5 B4:.5 E5:1 D5:1 B4:1 | C#5:3 -:1',
};
const embers: Phrase = {
  chords: 'G A Bm Bm G A D D9',
  voice: 'bell',
  still: true,
  tune: 'B4:2 D5:2 | C#5:4 | D5:2 F#5:2 | D5:4 | G5:2 F#5:2 | E5:2 C#5:2 | D5:4 | A4:4',
};
const end: Phrase = { chords: 'Bm G7 Em Bm', voice: 'bell', tune: 'F#5:4 | D5:4 | E5:2 C#5:2 | B4:4' };

/** Dragons are in no hurry: the same key as at home, from its evening side. */
export const sounds: Record<string, Sound> = {
  music: play([sky, glide, landing, drums, embers, glide, drums, sky, embers, landing, end], 72),
};
