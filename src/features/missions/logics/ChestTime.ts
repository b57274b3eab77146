/*
 * Has the chests on the current board renew their lock state when the mission logic is made and
 * again when it stops.
 */
import { currentMerge } from '../../../merge/game/Merge.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** Chests give energy, and show it. */
export class ChestTime implements MissionLogic {
  constructor() {
    updateChests();
  }

  stop(): void {
    updateChests();
  }

  canRemoveSilently(): boolean {
    return true;
  }
}

function updateChests(): void {
  // Without a board the loop runs over an empty list.
  for (const unit of currentMerge()?.map.listAvailableUnits() ?? [])
    unit.findComponent('Chest')?.lockStateUpdate();
}
