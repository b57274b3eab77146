/*
 * Gives the sounds of two bundles as sets, since one module can then serve several bundles; nearly
 * all of them are marimba runs made by one helper.
 */
import type { Sound, SoundSet } from './Sound.ts';
import { run } from './score.ts';

// Small games of missions beside levels. The island has none: the gallery plays them.

const tune = (pitches: string, step = 0.1, length = 1.2): Sound => ({
  notes: run(pitches, { voice: 'marimba', step, gain: 0.24 }),
  length,
  room: 0.3,
});

/**
 * Longer runs get a longer sound: the five notes of the prize end at 4 * 0.12 + 0.2 = 0.68 of 1.6
 * seconds.
 */
export const sets: SoundSet[] = [
  {
    bundle: 'treasuresearch',
    sounds: {
      treasure_search_effect: tune('D4 G4 B4 D5'),
      treasure_search_open_effect: {
        notes: [{ at: 0, voice: 'knock', pitch: 'D4', length: 0.1, gain: 0.4 }],
        length: 0.4,
        room: 0.2,
      },
      treasure_search_found_effect: tune('F#4 A4 D5 F#5', 0.12, 1.6),
      treasure_search_part_effect: tune('A4 D5'),
      treasure_search_prize_effect: tune('D4 F#4 A4 D5 F#5', 0.12, 1.6),
    },
  },
  { bundle: 'stickers_collection', sounds: { stickers_collection_effect: tune('A4 F#4 A4 D5') } },
];
