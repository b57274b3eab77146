/*
 * Composes two long pieces, a lively one in major and a slower one in minor, and adds a short
 * effect for a third bundle. Phrases are written once and listed again wherever they return, so a
 * change to one is heard at each return. play turns each list and its tempo into one sound.
 */
import type { SoundSet } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

// In the shallows everybody is on his way somewhere; in the deep somebody hums and nobody knows who.

const surface: Phrase = { chords: 'D9 G D9 A4', voice: 'bell', tune: '' };
const paddling: Phrase = {
  chords: 'D G D A Bm G A D',
  voice: 'marimba',
  tune: 'F#5:.5 A5:.5 D6:.5 A5:.5 F#5:1 -:1 | G5:.5 B5:.5 D6:1 B5:.5 A5:.5 G5:1 | F#5:.5 A5:.5 D6:.5 A5:.5 F#5:.5 E5:.5 D5:1 | E5:3 -:1 | D5:.5 F#5:.5 B5:.5 F#5:.5 D5:1 -:1 | B5:.5 A5:.5 G5:1 D5:1 G5:1 | A5:.5 G5:.5 E5:1 C#5:1 E5:1 | D5:3 -:1',
};
const gliding: Phrase = {
  chords: 'G A F#m Bm G A D D9',
  voice: 'flute',
  tune: 'B5:2 A5:1 G5:1 | A5:1.5 C#6:.5 E6:2 | C#6:1 A5:1 F#5:2 | D5:1 F#5:1 B5:2 | D6:1.5 B5:.5 G5:2 | C#6:1 B5:1 A5:1 E5:1 | F#5:3 -:1 | A5:3 -:1',
};
/**
 * Half a beat of tone and half a beat of rest make the tune hop; at 86 beats a minute each is
 * about 0.35 seconds.
 */
const crabs: Phrase = {
  chords: 'Em A D Bm Em A D A',
  voice: 'marimba',
  tune: 'E5:.5 -:.5 G5:.5 -:.5 E5:.5 G5:.5 B5:1 | C#5:.5 -:.5 E5:.5 -:.5 A5:1 G5:1 | F#5:.5 -:.5 A5:.5 -:.5 D5:.5 F#5:.5 A5:1 | F#5:.5 D5:.5 B4:1 -:2 | G5:.5 -:.5 B5:.5 -:.5 G5:.5 E5:.5 B4:1 | A5:.5 G5:.5 E5:1 C#5:1 A4:1 | D5:.5 F#5:.5 A5:.5 F#5:.5 D5:1 F#5:1 | E5:3 -:1',
};
/**
 * A chord must be spelled just as in the table of tune.ts, slash and all: play takes the entry
 * apart at once and would throw on a name that is not there.
 */
const bubbles: Phrase = {
  chords: 'D/F# G D/F# A G D Em A4',
  voice: 'bell',
  still: true,
  tune: 'A5:1 D6:1 F#6:2 | B5:1 D6:1 G6:2 | A5:1 D6:1 F#6:2 | E6:2 C#6:2 | D6:1 B5:1 G5:2 | F#5:1 A5:1 D6:2 | E5:1 G5:1 B5:2 | A5:4',
};
/**
 * The piece begins again 0.64 of the way through the last bar. Pad and harp have stopped by then,
 * while bass and D6 still sound over the new beginning.
 */
const shore: Phrase = { chords: 'D9 G A D', voice: 'bell', tune: 'A5:4 | B5:4 | C#6:2 A5:2 | D6:4' };

/**
 * Opens without bass and shaker, and has both when it returns in the middle of the piece.
 */
const dark: Phrase = { chords: 'Bm Em Bm F#m', voice: 'pad', tune: '' };
const humming: Phrase = {
  chords: 'Bm G Em F#m Bm G A Bm',
  voice: 'flute',
  tune: 'F#5:2 D5:1 B4:1 | D5:3 B4:1 | E5:2 G5:1 E5:1 | C#5:4 | F#5:2 A5:1 B5:1 | G5:2 D5:2 | E5:2 C#5:2 | B4:4',
};
const lanterns: Phrase = {
  chords: 'G D Em Bm G D A F#m',
  voice: 'bell',
  still: true,
  tune: 'B5:2 -:1 D6:1 | A5:3 -:1 | G5:2 -:1 B5:1 | F#5:4 | D6:2 -:1 B5:1 | A5:2 F#5:2 | E5:2 -:1 C#5:1 | F#5:4',
};
/**
 * Long notes without a harp leave the phrase nearly bare; its bass still changes with each bar.
 */
const whale: Phrase = {
  chords: 'Em Bm Em Bm G D F#m Bm',
  voice: 'flute',
  still: true,
  tune: 'B4:3 E5:1 | D5:4 | B4:3 G5:1 | F#5:4 | G5:2 B5:2 | A5:4 | C#5:2 E5:2 | D5:4',
};
/**
 * The bass steps down B2, A2, G2, F#2 through the first four bars. At the end D5 in the tune falls
 * to C#5 just as A4 gives way to A in the harp, so chords and tune have to be changed together.
 */
const drifting: Phrase = {
  chords: 'Bm A G F#m Em G A4 A',
  voice: 'marimba',
  tune: 'B4:1 D5:1 F#5:1 D5:1 | A4:1 C#5:1 E5:1 C#5:1 | G4:1 B4:1 D5:1 G5:1 | F#5:2 C#5:2 | E5:1 G5:1 B5:1 G5:1 | D5:1 G5:1 B5:2 | A5:1 E5:1 D5:2 | C#5:4',
};
/**
 * Ends on Bm, the chord on which the piece starts, so the seam brings no change of harmony.
 */
const silence: Phrase = { chords: 'Bm G Em Bm', voice: 'bell', tune: 'F#5:4 | D5:4 | E5:2 G5:2 | B4:4' };

/**
 * The first piece has 92 bars and lasts about 256 seconds; the second has 76 but lasts about 267,
 * because its tempo is slower.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'game_undersea',
    sounds: {
      music: play(
        [
          surface,
          paddling,
          gliding,
          crabs,
          paddling,
          bubbles,
          gliding,
          surface,
          crabs,
          paddling,
          bubbles,
          gliding,
          shore,
        ],
        86,
      ),
    },
  },
  {
    bundle: 'game_undersea2',
    sounds: {
      music: play(
        [dark, humming, lanterns, drifting, whale, humming, dark, drifting, lanterns, whale, silence],
        68,
      ),
    },
  },
  {
    bundle: 'undersea',
    sounds: {
      /** Sand, and a little air that got away. */
      move_animation_effect: {
        notes: [
          { at: 0, voice: 'air', pitch: 'A4', to: 'D4', length: 0.16, gain: 0.12 },
          { at: 0.08, voice: 'marimba', pitch: 'A5', length: 0.1, gain: 0.07 },
          { at: 0.15, voice: 'marimba', pitch: 'D6', length: 0.1, gain: 0.06 },
        ],
        length: 0.5,
        room: 0.3,
      },
    },
  },
];
