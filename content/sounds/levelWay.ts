import type { SoundSet } from './Sound.ts';
import { run } from './score.ts';

// The way from level to level. This game plays it in its gallery only.

export const sets: SoundSet[] = [
  {
    bundle: 'level_way',
    sounds: {
      pagingscroll: {
        notes: [{ at: 0, voice: 'knock', pitch: 'A3', length: 0.06, gain: 0.2 }],
        length: 0.2,
        room: 0.1,
      },
      play_button_effect: {
        notes: run('D5 F#5 A5 D6', { voice: 'bell', step: 0.07, gain: 0.16 }),
        length: 1.2,
        room: 0.3,
      },
    },
  },
  {
    bundle: 'minigame',
    sounds: {
      daily_game_mix_effect: {
        notes: run('A4 D5', { voice: 'marimba', step: 0.08, gain: 0.24 }),
        length: 0.5,
        room: 0.2,
      },
    },
  },
];
