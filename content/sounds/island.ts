/*
 * Composes the music of the map from five phrases, played once each in the order of their list.
 * The two verses share their opening through text constants, and shorter bell phrases stand at
 * both ends.
 */
import type { Sound } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'main';

const evening = 'F#5:1.5 E5:.5 D5:1 A4:1 | E5:1.5 D5:.5 C#5:2 | D5:1.5 E5:.5 F#5:1 D5:1 | C#5:1.5 B4:.5 A4:2';
/**
 * Six chords, though `evening` has only four bars: each verse adds four bars of melody but just
 * two chords, making eight of both.
 */
const walk = 'D A/C# Bm F#m G D/F#';

const phrases: Phrase[] = [
  { chords: 'D9 Bm G7 A4', tune: '', voice: 'bell' },
  {
    chords: `${walk} Em A`,
    voice: 'marimba',
    tune: `${evening} | B4:1 D5:1 G5:1.5 F#5:.5 | F#5:1.5 E5:.5 D5:2 | E5:1 G5:1 F#5:1 E5:1 | E5:3 -:1`,
  },
  {
    chords: `${walk} A D`,
    voice: 'flute',
    tune: `${evening} | B4:1 D5:1 G5:1.5 F#5:.5 | A5:1.5 F#5:.5 D5:2 | G5:1 F#5:.5 E5:.5 E5:1 C#5:1 | D5:3 -:1`,
  },
  {
    chords: 'G A F#m Bm Em F#m G A4',
    voice: 'flute',
    tune: 'B5:2 A5:1 G5:1 | A5:1.5 G5:.5 E5:2 | A5:2 F#5:1 E5:1 | F#5:1.5 E5:.5 D5:2 | G5:1 F#5:1 E5:1 D5:1 | C#5:1 E5:1 A5:2 | G5:1.5 F#5:.5 D5:1 E5:1 | E5:3 -:1',
  },
  { chords: 'D9 Bm G7 D', voice: 'bell', tune: 'F#5:2 D5:2 | D5:2 A5:2 | F#5:1 E5:1 D5:2 | D5:4' },
];

/** The island's own tune. */
export const sounds: Record<string, Sound> = { background_music_map: play(phrases, 76) };
