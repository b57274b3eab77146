import { isBoardLeft } from '../../merge/game/storedBoard.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { MissionRecord } from './MissionRecord.ts';

/** The record of the journey was damaged on the way: nobody knows of an end, and its board is as the player left it. */
export function isLostJourney({ kind, type, id, slot }: MissionRecord): boolean {
  if (kind !== 'expedition' || mirvane.missionManager.getRemovalTime(type) !== undefined) return false;
  return isBoardLeft({ id: id as PageId, slot: slot! });
}
