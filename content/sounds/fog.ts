/*
 * Describes how fog sounds when it is tapped, unlocked and blown away, and shares these sounds out
 * between two bundles. Rushes of air carry the movement, and bells enter where something opens.
 */
import type { Sound } from './Sound.ts';
import { run } from './score.ts';

const fog: Record<string, Sound> = {
  /** The wind takes it away. */
  open_effect: {
    notes: [
      { at: 0, voice: 'air', pitch: 'A4', to: 'A6', length: 0.6, gain: 0.22 },
      { at: 0.15, voice: 'air', pitch: 'D5', to: 'D7', length: 0.5, gain: 0.12, pan: 0.4 },
      ...run('D6 F#6 A6', { voice: 'bell', at: 0.3, step: 0.09, gain: 0.08, length: 0.5 }),
    ],
    length: 1.4,
    room: 0.4,
  },
  opening_lock_effect: {
    notes: [
      { at: 0, voice: 'knock', pitch: 'A5', length: 0.04, gain: 0.26 },
      { at: 0.09, voice: 'knock', pitch: 'D6', length: 0.05, gain: 0.28 },
      ...run('A5 D6 F#6', { voice: 'bell', at: 0.14, step: 0.07, gain: 0.14, length: 0.4 }),
    ],
    length: 1,
    room: 0.25,
  },
};

/** Whoever taps the fog hears a soft breath: there is something behind it. */
const tap: Sound = {
  notes: [
    { at: 0, voice: 'air', pitch: 'D5', to: 'A4', length: 0.5, gain: 0.16, pan: -0.2 },
    { at: 0.12, voice: 'air', pitch: 'A5', to: 'D5', length: 0.45, gain: 0.08, pan: 0.3 },
  ],
  length: 0.9,
  room: 0.4,
};

/**
 * The tap stands apart because it belongs to `zoom_sounds`, where its own key is `fog`; that key
 * is not the bundle `fog` above it.
 */
export const sets = [
  { bundle: 'fog', sounds: fog },
  { bundle: 'zoom_sounds', sounds: { fog: tap } },
];
