import { host } from '../../engine/host.ts';
import { ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { getChildType, type MissionType } from '../../framework/core/missionTypes.ts';
import { currentMerge } from '../../merge/game/Merge.ts';
import { mirvane } from '../../mirvane.ts';
import type { StageRecord } from '../../units/families/StageRecord.ts';
import type { Mission } from './Mission.ts';
import type { ManualStarter, MissionRecord } from './MissionRecord.ts';

/** From there on expeditions have feasts. */
const FEAST_FOG = 'fog6';

/** Runs as long as the other mission exists. */
export const ChildStarter =
  (type: MissionType): ManualStarter =>
  () =>
    mirvane.missionManager.findByType(type) !== undefined;

/** Once on each journey: whoever has finished it keeps his tree as it is. */
export const MissionTreeStarter: ManualStarter = ({ type }, { fromMissionTree }) =>
  !!fromMissionTree && mirvane.missionManager.getRemovalTime(type) === undefined;

/** The expedition that the player sees, if the mission belongs to it. */
function findParent({ parentType }: MissionRecord): Mission | undefined {
  const expedition = mirvane.missionManager.findLocalExpedition();
  return expedition?.type === parentType ? expedition : undefined;
}

/** Enough of the expedition is left for the whole mission, and the last one was long enough ago. */
function isDue({ duration = '0' }: MissionRecord, parent: Mission, lastEnd: number, pause?: number): boolean {
  const time = parseInterval(duration);
  return parent.getTimeLeft() >= time && lastEnd + (pause ?? time) < host.now();
}

export const ExpeditionFeastStarter: ManualStarter = (record) => {
  const parent = findParent(record);
  if (!parent || !currentMerge()?.fogs.isOpened(FEAST_FOG)) return false;
  return isDue(record, parent, mirvane.missionManager.getRemovalTime(record.type) ?? 0);
};

/** The first one begins at the tree on the board, the others follow by themselves. */
export const SnailFeastStarter: ManualStarter = (record, { fromMissionTree }) => {
  const parent = findParent(record);
  const kind = getChildType(record.type);
  const isTree = ({ mission }: StageRecord) => mission === kind;
  if (!parent || !currentMerge()?.map.listAvailableUnits((unit) => isTree(unit.getData())).length)
    return false;
  const lastEnd = mirvane.missionManager.getRemovalTime(record.type) ?? 0;
  const isFirst = lastEnd < parent.started;
  if (fromMissionTree || isFirst) return !!fromMissionTree && isFirst;
  return isDue(record, parent, lastEnd, mirvane.config.debugMode ? 3 * ONE_MINUTE : undefined);
};
