/*
 * Composes the long background music of the board from phrases, each a row of chords with a tune
 * above it, and has play join them in order.
 */
import type { Sound } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'game';

/**
 * Six bars without an ending: open adds two that stop on A4, home two that settle on D5.
 */
const morning =
  'A4:1 D5:1 F#5:1 E5:1 | D5:2 B4:1 -:1 | B4:1 D5:1 G5:1 F#5:1 | E5:3 -:1 | F#5:1 A5:1 F#5:1 D5:1 | C#5:2 A4:1 -:1';
const bridge =
  'B5:2 G5:2 | A5:2 F#5:2 | G5:1 F#5:1 E5:1 G5:1 | F#5:3 -:1 | B4:1 D5:1 G5:1 B5:1 | A5:1.5 F#5:.5 D5:2';

const open: Phrase = {
  chords: 'D Bm G A4 D F#m G A',
  voice: 'marimba',
  tune: `${morning} | B4:1.5 D5:.5 B4:1 G4:1 | A4:3 -:1`,
};
const home: Phrase = {
  chords: 'D Bm G A4 D F#m A D',
  voice: 'flute',
  tune: `${morning} | E5:1 C#5:1 B4:1 C#5:1 | D5:3 -:1`,
};
const hills: Phrase = {
  chords: 'G D/F# Em D G D/F# Em A4',
  voice: 'flute',
  tune: `${bridge} | E5:1 G5:1 F#5:1 E5:1 | E5:4`,
};
const shade: Phrase = {
  chords: 'Bm F#m G D Bm F#m Em A',
  voice: 'bell',
  still: true,
  tune: 'D5:4 | C#5:4 | B4:2 D5:2 | A4:4 | F#5:4 | E5:2 C#5:2 | G5:2 E5:2 | E5:4',
};
const brook: Phrase = {
  chords: 'D A/C# Bm G D A/C# G A',
  voice: 'marimba',
  tune: 'F#5:.5 E5:.5 D5:1 A4:1 D5:1 | E5:.5 D5:.5 C#5:1 A4:1 -:1 | D5:.5 C#5:.5 B4:1 F#4:1 B4:1 | D5:1.5 B4:.5 G4:1 -:1 | A4:.5 D5:.5 F#5:1 A5:1 F#5:1 | E5:1 C#5:1 E5:1 -:1 | G5:.5 F#5:.5 E5:.5 D5:.5 B4:1 D5:1 | C#5:1 E5:1 A4:2',
};
/**
 * Four bars of chords with no tune, a pause between the melodies.
 */
const rest: Phrase = { chords: 'D9 G7 Em A4', voice: 'bell', tune: '' };

/**
 * With the end this makes 80 bars of four beats; 320 beats at 78 a minute last about 4.1 minutes.
 */
const phrases = [rest, open, home, hills, rest, brook, shade, home, rest, hills, home];
const end: Phrase = { chords: 'D9 Bm G7 D', voice: 'bell', tune: 'F#5:4 | D5:4 | B4:2 A4:2 | D5:4' };

/** On the boards there is time: the tune wanders for four minutes before it comes back to its beginning. */
export const sounds: Record<string, Sound> = { background_music_game: play([...phrases, end], 78) };
