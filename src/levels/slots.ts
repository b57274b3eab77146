import { mirvane } from '../mirvane.ts';

/** Each slot has records of its own: a board with its units, fogs, energy and so on. Expeditions take turns on theirs. */
export const SLOT_MAIN = '';
export const EXPEDITION_SLOT1 = '1';
export const EXPEDITION_SLOT2 = '2';

export function listSlots(): readonly string[] {
  return mirvane.config.type === 'merge' ? [SLOT_MAIN, EXPEDITION_SLOT1, EXPEDITION_SLOT2] : [SLOT_MAIN];
}
