/*
 * Layers two rushes of air with a rising run and a last bell.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

export const bundle = 'main';

/**
 * The second air starts from A5, where the first one arrives, and both end at 0.45; the bell at
 * 0.4 comes in just before they stop.
 */
export const sounds: Record<string, Sound> = {
  /** Heavy cloth is drawn aside, and a scene lies open. */
  transition_open_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'D4', to: 'A5', length: 0.45, gain: 0.24 },
      { at: 0.05, voice: 'air', pitch: 'A5', to: 'D7', length: 0.4, gain: 0.1 },
      ...run('D5 A5 D6', { voice: 'marimba', at: 0.12, step: 0.08, gain: 0.2 }),
      { at: 0.4, voice: 'bell', pitch: 'F#6', length: 0.4, gain: 0.1 },
    ],
    length: 1.2,
    room: 0.3,
  },
};
