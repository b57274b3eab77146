/*
 * Fills several bundles with short figures for games played in levels. Nearly all come from two
 * helpers that differ in voice, loudness and room: marimba for small actions, mostly, and bells
 * for larger or slower moments. Opposite actions often use the same pitches backwards, as the
 * lantern does when it shows and hides. Two sounds that need a sliding or a held note are written
 * out instead.
 */
import type { Sound, SoundSet } from './Sound.ts';
import { run } from './score.ts';

// For games of the family that are played in levels. This one plays it in its gallery only.

const tune = (pitches: string, step = 0.1, length = 1): Sound => ({
  notes: run(pitches, { voice: 'marimba', step, gain: 0.24 }),
  length,
  room: 0.25,
});
/**
 * The length does not grow with the pitches or the step. With the defaults three notes start at 0,
 * 0.1 and 0.2 inside 1.4; longer figures pass their own length, and must then name the step as
 * well.
 */
const bells = (pitches: string, step = 0.1, length = 1.4): Sound => ({
  notes: run(pitches, { voice: 'bell', step, gain: 0.16 }),
  length,
  room: 0.35,
});

/**
 * In `win_effect` the dash takes a place of its own, so seven places at 0.12 put the last note at
 * 0.72, inside 2.2.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'boosters_before',
    sounds: {
      appear_sfx: tune('A4', 0.1, 0.3),
      booster_before_selection_effect: tune('D5 A4', 0.06, 0.4),
      booster_before_cancel_effect: tune('A4 D5', 0.06, 0.4),
    },
  },
  {
    bundle: 'lantern',
    sounds: { lanternshow_effect: bells('A4 D5 E5', 0.07), lanternhide_effect: bells('E5 D5 A4', 0.07) },
  },
  {
    bundle: 'victorywindow',
    sounds: {
      win_effect: bells('D4 F#4 A4 D5 - D5 F#5', 0.12, 2.2),
      win_effect_2: bells('F#5 A5 D6 F#6', 0.08, 1.6),
      victory_looped_effect: bells('A5 F#5 A5', 0.2, 1.6),
      win_reward_effect: tune('D5 F#5 A5 D6', 0.06),
    },
  },
  {
    bundle: 'prolongation_window',
    sounds: { continue_effect: bells('A4 E4 F#4', 0.2), giveup_alert_effect: tune('F#4 E4', 0.14) },
  },
  { bundle: 'lose_window', sounds: { lose_effect: bells('A4 F#4 E4 D4', 0.22, 2.2) } },
  {
    bundle: 'level_game',
    sounds: {
      openlevel_effect: bells('D4 F#4 A4'),
      openlevel_effect_hard: bells('B3 F#4 B4', 0.16),
      congratulate_sfx: bells('D4 F#4 A4 D5 F#5 A5', 0.09, 2),
      game_message_effect: {
        notes: [{ at: 0, voice: 'air', pitch: 'A3', to: 'D5', length: 0.4, gain: 0.2 }],
        length: 0.6,
        room: 0.2,
      },
      collect_coins_effect: tune('A4 D5 A5', 0.05, 0.5),
      eye_booster_start_effect: bells('D4 A4 E5', 0.14),
      eye_booster_effect: {
        notes: [{ at: 0, voice: 'pad', pitch: 'A4', length: 1.5, gain: 0.12 }],
        length: 2,
        room: 0.4,
      },
      return_booster_effect: tune('A4 F#4 D4', 0.07, 0.6),
      shuffle_booster_effect: tune('D4 A4 F#4 D5 A4', 0.05, 0.7),
      undo_booster_effect: tune('F#4 D4', 0.08, 0.5),
    },
  },
  {
    bundle: 'exclamations',
    sounds: {
      keep_going_effect: tune('A4 D5'),
      go_on_effect: tune('D4 A4 D5'),
      shuffle_effect: tune('D4 G4 E4 A4', 0.06),
      five_moves_effect: tune('A4 A4 F#4', 0.14),
      exclamation_alert_effect: tune('F#4 F#4', 0.12),
      exclamation_win_effect: bells('D5 F#5 A5 D6'),
      sc_welldone: bells('F#4 A4'),
      sc_welldone2: bells('A4 D5'),
      sc_welldone3: bells('D5 F#5'),
      wow_effect: tune('D4 A4 D5 F#5', 0.07),
      super_effect: tune('A4 D5 F#5'),
      yay_effect: tune('F#4 D5'),
      yeah_effect: tune('D5 A4 D5'),
      ohyeah_effect: tune('A4 F#4 A4 D5'),
      oh_effect: tune('D5 B4'),
    },
  },
];
