/*
 * Writes short effects and one piece of music as scores, grouped by bundle. Effects go through
 * bells or knocks, which turn a string of pitches into evenly spaced notes; the music is put
 * together from phrases by play.
 */
import type { Sound, SoundSet } from './Sound.ts';
import { run } from './score.ts';
import { type Phrase, play } from './tune.ts';

// What is beside the levels, in games that have them. This one plays it in its gallery only.

const bells = (pitches: string, step = 0.08, length = 1.2): Sound => ({
  notes: run(pitches, { voice: 'bell', step, gain: 0.16 }),
  length,
  room: 0.3,
});
/**
 * The length is fixed, so the notes have to fit: the longest call has four notes 0.16 apart, and
 * its last starts at 0.48 of 0.6.
 */
const knocks = (pitches: string, step = 0.08): Sound => ({
  notes: run(pitches, { voice: 'marimba', step, gain: 0.24 }),
  length: 0.6,
  room: 0.2,
});

/**
 * Eight chords for eight bars, and the beats in each bar add up to four.
 */
const beach: Phrase = {
  chords: 'D G A D Bm G A D',
  tune: 'F#5:1 A5:1 F#5:1 D5:1 | G5:1.5 F#5:.5 E5:2 | C#5:1 E5:1 A5:1 E5:1 | F#5:3 -:1 | D5:1 F#5:1 B5:1 F#5:1 | G5:1.5 A5:.5 B5:2 | A5:1 G5:1 E5:1 C#5:1 | D5:3 -:1',
  voice: 'marimba',
};
const shade: Phrase = {
  chords: 'G D Em A G D A D',
  tune: 'B4:2 D5:2 | F#5:4 | G5:2 E5:2 | C#5:4 | D5:2 B4:2 | A4:4 | E5:2 C#5:2 | D5:3 -:1',
  voice: 'flute',
};
/**
 * Two silent bars come before the bell, so this serves as both opening and close.
 */
const calm: Phrase = { chords: 'D G A4 D', tune: '-:4 | -:4 | A4:4 | D5:4', voice: 'bell' };

export const sets: SoundSet[] = [
  {
    bundle: 'bonus_world_summer_background',
    sounds: { music: play([calm, beach, shade, beach, calm], 96) },
  },
  {
    bundle: 'bonus_world_summer',
    sounds: {
      pass_level_effect: bells('D5 F#5 A5'),
      jump_sfx: knocks('A4 D5'),
      prize_sfx: bells('D4 F#4 A4 D5 F#5', 0.09, 1.8),
    },
  },
  {
    bundle: 'tournament',
    sounds: {
      countdown_effect_1: knocks('D5'),
      countdown_effect_2: knocks('A4'),
      countdown_effect_3: knocks('F#4'),
      tournament_player_lose_effect: knocks('A4 F#4 E4 D4', 0.16),
      boom_effect: knocks('D4 A4', 0.05),
      cell_collect_effect: knocks('A5 D6', 0.05),
      tournament_element_collected: bells('F#5 A5', 0.06, 0.7),
    },
  },
];
