import { mirvane } from '../../mirvane.ts';
import type { MissionRecord } from './MissionRecord.ts';

/** Whether the mission belongs to the world that the player sees: the main board, or an expedition. */
export function hasProperParent(record: MissionRecord | undefined): boolean {
  const { environment, missions, travelBook } = mirvane;
  if (!record || environment.isEditorScene()) return false;
  const { parentType, episode } = record;
  const expedition = travelBook.getCurrentExpedition();
  if (!expedition) return parentType === undefined;
  return episode === 'all' || (parentType !== undefined && missions.get(parentType)?.id === expedition.id);
}
