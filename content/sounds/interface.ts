/*
 * Describes the sounds of the interface: clicks, windows, rewards, purchases and victories. Each
 * entry is a list of notes with a total length and a room value; single notes are written out, and
 * figures come from `run`. Bigger moments stack several runs, usually a melody below and bells
 * that enter later. Things flying to a counter share one helper, so their loudness and pace stay
 * alike while pitches and voice tell them apart. The keys are plain strings, so the compiler will
 * not notice when one is renamed here but not where it is asked for.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

// One key for the whole game: D major. Success rises, refusal falls, and nothing is harsher than a wooden knock.

export const bundle = 'main';

/**
 * What flies to its counter arrives with a little run upwards, each thing in a colour of its own. Often many arrive in
 * a row: each is quiet and soon over.
 */
const arrival = (pitches: string, voice: 'bell' | 'marimba' | 'pluck'): Sound => ({
  notes: [
    ...run(pitches, { voice, step: 0.055, gain: 0.11 }),
    { at: 0, voice: 'air', pitch: 'A6', to: 'D7', length: 0.12, gain: 0.015 },
  ],
  length: 0.5,
  room: 0.18,
});

/**
 * Voices in one sound are held together by their steps. In `sound_win_effect` marimba and bass
 * both use 0.1 and eight places, a dash keeping a place silent: the bass notes fall at 0, 0.3 and
 * 0.7, the last together with the final D6, and the pad chord joins the second at 0.3. In
 * `mission_finish_effect` melody and plucked notes likewise meet at 0.48, and the bells take the
 * next step, 0.6. Change a step in one voice and the others must follow. `length` is written by
 * hand, so it has to be checked whenever notes are added or moved later.
 */
export const sounds: Record<string, Sound> = {
  click_effect: {
    notes: [
      { at: 0, voice: 'knock', pitch: 'D5', length: 0.05, gain: 0.34 },
      { at: 0.004, voice: 'marimba', pitch: 'A5', length: 0.05, gain: 0.16 },
    ],
    length: 0.25,
    room: 0.08,
  },
  window_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D5', to: 'D6', length: 0.22, gain: 0.2 },
      ...run('D4 A4 D5', { voice: 'marimba', at: 0.03, step: 0.06, gain: 0.28 }),
      { at: 0.16, voice: 'knock', pitch: 'D4', length: 0.1, gain: 0.16 },
    ],
    length: 0.85,
    room: 0.25,
  },
  close_window_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D6', to: 'A4', length: 0.18, gain: 0.17 },
      ...run('D5 A4', { voice: 'marimba', at: 0.02, step: 0.07, gain: 0.24 }),
    ],
    length: 0.6,
    room: 0.2,
  },
  notification_effect: {
    notes: [...run('A5 D6', { voice: 'bell', step: 0.13, gain: 0.25, length: 0.6 })],
    length: 1.3,
    room: 0.35,
  },
  coins_drop_effect: {
    notes: [
      ...run('E6 B6 F#6 A6 D7', { voice: 'bell', step: 0.07, gain: 0.2, length: 0.1, fade: 0.9 }),
      ...run('D5 A4 D5', { voice: 'knock', step: 0.1, gain: 0.12 }),
    ],
    length: 0.9,
    room: 0.2,
  },
  coins_fly_finish_effect: arrival('A6 D7', 'bell'),
  coins_effect: arrival('D6 F#6 A6', 'bell'),
  wand_fly_finish_effect: arrival('B5 D6 F#6', 'bell'),
  exp_fly_finish_effect: arrival('F#6 A6 D7', 'bell'),
  energy_fly_finish_effect: arrival('D5 A5 E6', 'pluck'),
  fruit_fly_finish_effect: arrival('D5 F#5 B5', 'marimba'),
  workers_fly_finish_effect: arrival('A4 D5 A5', 'marimba'),
  win_reward_box_effect: {
    notes: [
      { at: 0, voice: 'knock', pitch: 'A3', length: 0.1, gain: 0.3 },
      ...run('D5 A5', { voice: 'marimba', at: 0.05, step: 0.08, gain: 0.3 }),
      { at: 0.18, voice: 'bell', pitch: 'D6', length: 0.4, gain: 0.18 },
    ],
    length: 1.1,
    room: 0.25,
  },
  reward_icon_show_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'A5', to: 'A6', length: 0.16, gain: 0.12 },
      ...run('B5 E6', { voice: 'bell', at: 0.05, step: 0.07, gain: 0.22, length: 0.3 }),
    ],
    length: 0.9,
    room: 0.3,
  },
  reward_window_effect: {
    notes: [
      ...run('D4 A4 D5 F#5 A5', { voice: 'pluck', step: 0.075, gain: 0.3, length: 0.9 }),
      ...run('D6 F#6 A6', { voice: 'bell', at: 0.4, step: 0.09, gain: 0.17, length: 0.8 }),
      ...run('D4 F#4 A4', { voice: 'pad', step: 0, gain: 0.12, length: 0.9 }),
    ],
    length: 2.4,
    room: 0.4,
  },
  new_unit_window_effect: {
    notes: [
      ...run('A4 D5 E5 A5 D6', { voice: 'marimba', step: 0.09, gain: 0.28 }),
      ...run('F#6 A6 D7', { voice: 'bell', at: 0.48, step: 0.08, gain: 0.15, length: 0.7 }),
      { at: 0.1, voice: 'air', pitch: 'A5', to: 'A7', length: 0.5, gain: 0.08 },
    ],
    length: 2,
    room: 0.4,
  },
  shop_buy_effect: {
    notes: [
      { at: 0, voice: 'knock', pitch: 'D4', length: 0.1, gain: 0.28 },
      ...run('A6 E7', { voice: 'bell', at: 0.08, step: 0.06, gain: 0.2 }),
      ...run('D5 F#5 A5', { voice: 'marimba', at: 0.14, step: 0.07, gain: 0.26 }),
    ],
    length: 1.1,
    room: 0.25,
  },
  mission_finish_effect: {
    notes: [
      ...run('D5 D5 A5 F#5 D6', { voice: 'marimba', step: 0.12, gain: 0.2 }),
      ...run('D4 - A4 - D5', { voice: 'pluck', step: 0.12, gain: 0.18, length: 0.8 }),
      ...run('F#6 A6', { voice: 'bell', at: 0.6, step: 0.1, gain: 0.11, length: 0.7 }),
    ],
    length: 2.1,
    room: 0.35,
  },
  sound_win_effect: {
    notes: [
      ...run('A4 D5 F#5 A5 - F#5 A5 D6', { voice: 'marimba', step: 0.1, gain: 0.2 }),
      ...run('D4 - - A3 - - - D4', { voice: 'bass', step: 0.1, gain: 0.21, length: 0.5 }),
      ...run('D6 F#6 A6 D7', { voice: 'bell', at: 0.75, step: 0.07, gain: 0.1, length: 0.9 }),
      ...run('D4 F#4 A4', { voice: 'pad', at: 0.3, step: 0, gain: 0.08, length: 1 }),
    ],
    length: 3,
    room: 0.4,
  },
  beat_friend_effect: {
    notes: [
      ...run('D5 E5 F#5 A5 B5 D6', { voice: 'pluck', step: 0.07, gain: 0.2, length: 0.6 }),
      { at: 0.45, voice: 'bell', pitch: 'A6', length: 0.6, gain: 0.11 },
    ],
    length: 1.6,
    room: 0.35,
  },
};
