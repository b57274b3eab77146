/*
 * Composes a long piece from six phrases, several of which return, and adds one small effect of
 * hand-placed notes. play reads the order of the list as the form of the piece: the place of a
 * phrase decides whether it has bass and shaker and which harp patterns it gets.
 */
import type { Sound } from './Sound.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'game_rapunzel';

/**
 * Four bars are enough, because play counts the chords. At the start it has neither bass nor
 * shaker; when it returns in seventh place it has both.
 */
const morning: Phrase = { chords: 'D G D A', voice: 'bell', tune: '' };
/**
 * The harp differs at each return, since its pattern hangs on bar and place: this phrase starts at
 * bar 4 with pattern (4 * 3 + 1) % 4 = 1, and at bar 20 with (20 * 3 + 3) % 4 = 3.
 */
const window: Phrase = {
  chords: 'D A Bm G D A G A',
  voice: 'flute',
  tune: 'F#5:1 A5:1 D6:1.5 A5:.5 | E5:1 A5:1 C#6:2 | D6:1 B5:.5 A5:.5 F#5:2 | G5:1.5 F#5:.5 E5:2 | F#5:1 A5:1 D6:1.5 E6:.5 | C#6:1 A5:1 E5:2 | B5:1 A5:.5 G5:.5 F#5:1 E5:1 | E5:3 -:1',
};
/**
 * In the chords, A4 is a name from the table in tune.ts; in a tune the same word is a pitch.
 */
const climbing: Phrase = {
  chords: 'Bm F#m G D Em A D A4',
  voice: 'flute',
  tune: 'D5:1 F#5:1 B5:2 | A5:1 F#5:1 C#5:2 | D5:1 G5:1 B5:1 D6:1 | A5:3 -:1 | G5:1 E5:1 B5:2 | C#6:1.5 B5:.5 A5:2 | F#5:1 D5:1 A5:1 F#5:1 | E5:3 -:1',
};
const combing: Phrase = {
  chords: 'G D A D G D Em A',
  voice: 'marimba',
  tune: 'B5:.5 G5:.5 D5:.5 G5:.5 B5:1 D6:1 | A5:.5 F#5:.5 D5:1 A5:2 | C#6:.5 B5:.5 A5:.5 G5:.5 E5:1 G5:1 | F#5:1.5 A5:.5 D5:2 | B5:.5 G5:.5 D5:.5 G5:.5 B5:1 D6:1 | A5:1 F#5:1 D5:2 | E5:.5 F#5:.5 G5:.5 A5:.5 B5:1 G5:1 | A5:3 -:1',
};
/**
 * The flag silences the harp alone: bass, pad and shaker go on under the bells.
 */
const dreaming: Phrase = {
  chords: 'G D/F# Em D G D/F# A D9',
  voice: 'bell',
  still: true,
  tune: 'D5:2 B5:2 | A5:3 F#5:1 | G5:2 E5:2 | F#5:4 | D5:2 B5:2 | D6:3 A5:1 | C#6:2 E5:2 | D5:4',
};
const end: Phrase = { chords: 'D G A D', voice: 'bell', tune: 'A5:4 | B5:4 | C#6:2 E5:2 | D5:4' };

/**
 * The music has 84 bars of 3 seconds at this tempo, less 0.36 of a bar: 250.92 seconds.
 */
export const sounds: Record<string, Sound> = {
  /** He rummages, and has found it: here no job takes longer. */
  worker_sound: {
    notes: [
      ...[0.02, 0.12, 0.2].map(
        (at) => ({ at, voice: 'shaker', pitch: 'D6', length: 0.07, gain: 0.07 }) as const,
      ),
      { at: 0.04, voice: 'knock', pitch: 'D4', length: 0.08, gain: 0.16 },
      { at: 0.26, voice: 'knock', pitch: 'A4', length: 0.08, gain: 0.16 },
      { at: 0.32, voice: 'marimba', pitch: 'F#5', length: 0.08, gain: 0.08 },
      { at: 0.4, voice: 'bell', pitch: 'A5', length: 0.14, gain: 0.05 },
    ],
    length: 0.9,
    room: 0.2,
  },
  /** Somebody sings at a high window, and has time. */
  music: play(
    [morning, window, climbing, window, combing, dreaming, morning, climbing, combing, window, dreaming, end],
    80,
  ),
};
