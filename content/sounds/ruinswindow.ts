/*
 * Offers one effect under two bundle names, a plain one and one for Christmas.
 */
import type { Sound, SoundSet } from './Sound.ts';
import { run } from './score.ts';

const sounds: Record<string, Sound> = {
  /** Two strokes of a pickaxe, and something rings below. */
  open_sfx: {
    notes: [
      ...run('D4 D4', { voice: 'knock', step: 0.16, gain: 0.24 }),
      ...run('A4 D5 F#5', { voice: 'marimba', at: 0.34, step: 0.09, gain: 0.15 }),
    ],
    length: 1,
    room: 0.35,
  },
};

/**
 * Both bundles hold the same object, so a change to its sounds is heard in both.
 */
export const sets: SoundSet[] = ['ruinswindow', 'ruinswindow_xmas'].map((bundle) => ({ bundle, sounds }));
