/*
 * Builds the music of a second dragon place from five phrases, which `play` joins in the order of
 * its list. A phrase listed twice is the same object, so editing it changes both places.
 */
import type { Sound } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'game_dragonia2';

const dusk: Phrase = { chords: 'Em Bm G F#m', voice: 'bell', tune: '' };
const soaring: Phrase = {
  chords: 'Em Bm G D Em Bm A Bm',
  voice: 'flute',
  tune: 'E5:1 G5:1 B5:2 | A5:1 F#5:1 D5:2 | G5:1 B5:1 D6:1.5 B5:.5 | A5:3 -:1 | G5:1 B5:1 E6:2 | D6:1 B5:1 F#5:2 | E5:1 A5:1 C#6:1 A5:1 | B5:3 -:1',
};
/**
 * The last bar holds C#5 over F#m and does not settle, for `stars` or `dusk` always follows.
 */
const nests: Phrase = {
  chords: 'G D Em Bm G D A F#m',
  voice: 'marimba',
  tune: 'B4:.5 D5:.5 G5:1 D5:1 B4:1 | A4:.5 D5:.5 F#5:1 D5:2 | G5:.5 E5:.5 B4:1 E5:1 G5:1 | F#5:1.5 D5:.5 B4:2 | B4:.5 D5:.5 G5:1 B5:1 G5:1 | A5:1 F#5:1 D5:2 | C#5:.5 E5:.5 A5:1 E5:1 C#5:1 | C#5:3 -:1',
};
const stars: Phrase = {
  chords: 'Em G D A Em G Bm Bm',
  voice: 'bell',
  still: true,
  tune: 'E5:2 B4:2 | D5:4 | F#5:2 A5:2 | E5:4 | G5:2 E5:2 | D5:4 | F#5:2 D5:2 | B4:4',
};
/**
 * Four bars, one for each chord, coming down to B4 over Bm.
 */
const end: Phrase = { chords: 'G A Bm Bm', voice: 'bell', tune: 'D5:4 | C#5:4 | D5:2 C#5:2 | B4:4' };

/** At home the dragons fly by daylight; here they come out in the evening. */
export const sounds: Record<string, Sound> = {
  music: play([dusk, soaring, nests, stars, soaring, nests, dusk, stars, end], 66),
};
