/*
 * Lays out one long piece of music and a handful of short effects as plain data, worked out once
 * when the module loads. The phrases go through play, which sets them end to end; the effects get
 * their notes from run, by way of a small helper, or have them written out.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';
import { type Phrase, play } from './tune.ts';

// A mine with its field. The island has none: the gallery plays it.
export const bundle = 'minesweeper';

/**
 * The length is that of the whole sound: each note keeps run's own 0.2 seconds. The six notes of
 * victory_sfx start 0.09 apart, so the last ends at 5 * 0.09 + 0.2 = 0.65 of its 2 seconds.
 */
const tune = (pitches: string, step = 0.1, length = 1, gain = 0.24): Sound => ({
  notes: run(pitches, { voice: 'marimba', step, gain }),
  length,
  room: 0.3,
});
const knock = (pitch: string, length = 0.3): Sound => ({
  notes: [{ at: 0, voice: 'knock', pitch, length: 0.1, gain: 0.4 }],
  length,
  room: 0.3,
});

/**
 * The beats between two bars must add up to 4. play skips the "|" and just counts beats, so a
 * missing one pulls the rest of the phrase ahead of its chords, until the next phrase starts at
 * its own bar again.
 */
const below: Phrase = {
  chords: 'D G D A Bm G A D',
  tune: 'D4:2 F#4:2 | G4:3 -:1 | A4:2 F#4:2 | E4:3 -:1 | F#4:2 B4:2 | B4:2 G4:2 | A4:2 C#5:2 | D5:3 -:1',
  voice: 'marimba',
};
/**
 * play has no gain of its own for a plucked tune, so this one gets the fallback of 0.15.
 */
const deeper: Phrase = {
  chords: 'Bm Em Bm F#m G D Em A',
  tune: 'B4:4 | G4:2 E4:2 | F#4:4 | A4:2 F#4:2 | G4:2 B4:2 | A4:4 | G4:2 E4:2 | E4:3 -:1',
  voice: 'pluck',
};
/**
 * The rests are written out because they move the tune on: 4 * 4 beats pass before A4 enters in
 * the fifth bar. The flag of the same name is not set, so the harp plays on.
 */
const still: Phrase = {
  chords: 'D A Bm G D G A D',
  tune: '-:4 | -:4 | -:4 | -:4 | A4:4 | B4:4 | A4:4 | F#4:4',
  voice: 'flute',
};

export const sounds: Record<string, Sound> = {
  mine_music: play([still, below, deeper, below, still, deeper, below, still], 74),
  pickaxe_sfx: knock('D4'),
  bomb_sfx: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D4', to: 'D3', length: 0.7, gain: 0.5 },
      { at: 0, voice: 'knock', pitch: 'D3', length: 0.2, gain: 0.5 },
    ],
    length: 1.2,
    room: 0.5,
  },
  miner_fail_sfx: tune('A4 F#4 D4', 0.14),
  miner_good_sfx: tune('F#4 A4', 0.09, 0.7, 0.14),
  victory_sfx: tune('D4 F#4 A4 D5 F#5 A5', 0.09, 2),
  buy_continue_sfx: tune('A4 D5 F#5', 0.08),
  mine_vin_sfx: tune('D5 A5', 0.06, 0.5, 0.16),
};
