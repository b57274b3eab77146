/*
 * Composes a winter piece from six phrases and adds the sound of bursting ice. play joins the
 * phrases in the order given and derives bars, harp patterns and total length from it, so moving a
 * phrase also changes how its neighbours are accompanied.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';
import { type Phrase, play } from './tune.ts';

export const bundle = 'game_xmas';

const snowfall: Phrase = { chords: 'D G D A', voice: 'bell', tune: '' };
/**
 * A bell tune gets a gain of 0.09 where a flute gets 0.17, so this one stays lighter than the
 * fireside tune that follows it.
 */
const sleighRide: Phrase = {
  chords: 'D D G D Em A D A',
  voice: 'bell',
  tune: 'F#5:1 F#5:.5 A5:.5 D6:1 A5:1 | F#5:1 E5:.5 F#5:.5 D5:2 | G5:1 G5:.5 B5:.5 D6:1 B5:1 | A5:3 -:1 | B5:1 G5:.5 B5:.5 E5:1 G5:1 | C#6:1 A5:.5 C#6:.5 E5:1 A5:1 | D6:1 A5:1 F#5:1 D5:1 | E5:3 -:1',
};
const fireside: Phrase = {
  chords: 'G D/F# Em A G D/F# Em D',
  voice: 'flute',
  tune: 'B4:1 D5:1 G5:2 | F#5:1.5 E5:.5 D5:2 | E5:1 G5:1 B5:1.5 A5:.5 | A5:3 -:1 | G5:1 B5:1 D6:2 | A5:1.5 F#5:.5 D5:2 | E5:1 F#5:1 G5:1 E5:1 | D5:3 -:1',
};
/**
 * The quick notes mostly spell out the chord of their bar, such as D5, F#5 and B5 over Bm; a new
 * chord needs new notes.
 */
const workshop: Phrase = {
  chords: 'Bm G D A Bm G Em A',
  voice: 'marimba',
  tune: 'D5:.5 F#5:.5 B5:.5 F#5:.5 D5:1 B4:1 | D5:.5 G5:.5 B5:.5 G5:.5 D5:1 -:1 | F#5:.5 A5:.5 D6:.5 A5:.5 F#5:1 D5:1 | E5:.5 A5:.5 C#6:.5 A5:.5 E5:1 -:1 | D5:.5 F#5:.5 B5:.5 F#5:.5 D6:1 B5:1 | B5:.5 G5:.5 D5:.5 G5:.5 B5:1 -:1 | G5:.5 E5:.5 B4:.5 E5:.5 G5:1 B5:1 | A5:3 -:1',
};
/**
 * Without the harp the bells stand nearly alone, but the shaker still marks beats two and four, as
 * the phrase is neither first nor last.
 */
const stars: Phrase = {
  chords: 'D G D9 A4 Bm G A D',
  voice: 'bell',
  still: true,
  tune: 'D5:2 A5:2 | B5:3 G5:1 | A5:2 F#5:2 | E5:4 | F#5:2 D6:2 | B5:3 G5:1 | A5:2 C#6:2 | D6:4',
};
/**
 * In the last bar the harp climbs once and stops, and the pad is held for half the bar, which
 * makes room for the return to the start.
 */
const end: Phrase = { chords: 'G D A D', voice: 'bell', tune: 'B5:4 | A5:4 | E5:2 C#6:2 | D5:4' };

/**
 * The music has 88 bars at 88 beats a minute, which is 240 seconds, less 0.36 of a bar: about 239.
 * In ruins_explode the bells start at 0.06, right behind the blow, and the last ends at 0.06 + 5 *
 * 0.07 + 0.4 = 0.81.
 */
export const sounds: Record<string, Sound> = {
  /** By sleigh to the workshop, and in the evening back to the fire. */
  music: play(
    [
      snowfall,
      sleighRide,
      fireside,
      sleighRide,
      workshop,
      stars,
      fireside,
      workshop,
      sleighRide,
      fireside,
      stars,
      end,
    ],
    88,
  ),
  /** Ice bursts and tinkles to the ground. */
  ruins_explode: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D6', to: 'D4', length: 0.5, gain: 0.26 },
      { at: 0, voice: 'knock', pitch: 'D3', length: 0.12, gain: 0.3 },
      ...run('D7 A6 F#6 B6 G6 D6', { voice: 'bell', at: 0.06, step: 0.07, gain: 0.09, length: 0.4 }),
    ],
    length: 1.3,
    room: 0.4,
  },
};
