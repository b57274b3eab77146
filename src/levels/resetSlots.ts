import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { mirvane } from '../mirvane.ts';
import { listSlots } from './slots.ts';

/** Empties the records that slots have under the key, and lets the player's other devices know. */
export function resetSlots(key: string, task: string, slots = listSlots(), empty: object = {}): void {
  for (const slot of slots) {
    DataLoader.save(key + slot, empty);
    mirvane.synchronizer?.addUpdateTask(task + slot);
  }
}
