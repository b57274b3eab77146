import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { type MissionType, missionTypes, SEMAPHORE_COOLDOWNS } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { hasProperParent } from './hasProperParent.ts';
import { isLostJourney } from './isLostJourney.ts';
import type { MissionManager } from './MissionManager.ts';
import type { MissionRecord } from './MissionRecord.ts';

/** On the main board nobody begins them any more. */
const REFUSED: readonly MissionType[] = [missionTypes.TYPE_BUILDPASS, missionTypes.TYPE_SALEPASS];
/** A mission is announced so many levels ahead. */
const TEASER_LEVELS = { merge: 1, others: 0.33 };

export interface AvailableOptions {
  /** Whatever the calendar says. */
  skipFeatures?: boolean;
  /** Whether the mission may be announced. */
  teaser?: boolean;
}

/** Whether the player may have such a mission by now. */
export function isOpenToPlayer(record: MissionRecord, options: AvailableOptions = {}): boolean {
  const { config, eventManager, user } = mirvane;
  const isMerge = config.type === 'merge';
  if (isMerge && REFUSED.includes(record.type)) return false;
  if (record.feature && !options.skipFeatures && !eventManager.isActive(record.feature)) return false;
  const { level, ...rule } = record.available ?? {};
  const ahead = options.teaser ? TEASER_LEVELS[isMerge ? 'merge' : 'others'] : 0;
  return user.checkAvailable({ ...rule, level: level && Math.max(0, level - ahead) });
}

/**
 * What could begin now, and what could be announced: a journey whose board still lies there before all others, then the
 * teaser, then whatever was away the longest.
 */
export function canCreateTypes(manager: MissionManager): { missions: MissionType[]; teasers: MissionType[] } {
  const removed = new Set((mirvane.skins.getSlot('removeMissions') ?? []).map(String));
  const existing = manager.getExistingTypes();
  const available = existing.filter((record) => isOpenToPlayer(record) && !removed.has(String(record.type)));
  const announced = existing.filter(
    (record) => record.teaser && !available.includes(record) && isOpenToPlayer(record, { teaser: true }),
  );
  const busy = manager.missions.reduce(
    (bits, { record }) => bits | (record.semaphore ?? 0),
    manager.semaphoresOnHold,
  );
  const order = (record: MissionRecord) => {
    if (isLostJourney(record)) return Number.NEGATIVE_INFINITY;
    return record.type === manager.teaser ? -1 : (manager.getRemovalTime(record.type) ?? 0);
  };
  const choose = (records: readonly MissionRecord[]) =>
    records
      .filter((record) => canBegin(record, manager, busy))
      .map((record) => ({ type: record.type, order: order(record) }))
      .sort((a, b) => a.order - b.order)
      .map(({ type }) => type);
  return { missions: choose(available), teasers: choose(announced) };
}

function canBegin(record: MissionRecord, manager: MissionManager, busy: number): boolean {
  const { type, semaphore = 0, oneShot, manualStart, competition } = record;
  const rivals = [competition?.amount ?? 0].flat();
  return (
    !manualStart &&
    hasProperParent(record) &&
    !(semaphore === 0 && manager.findByType(type)) &&
    !(oneShot && manager.getRemovalTime(type) !== undefined) &&
    !(semaphore & busy) &&
    !isCoolingDown(semaphore, manager) &&
    // Rivals bear the names of real players, of whom there must be enough.
    (rivals[1] ?? 0) <= mirvane.competitionPlayers.getAmount()
  );
}

/** Missions of a semaphore keep a distance; "0" still waits for the end of an event that is not over. */
function isCoolingDown(semaphore: number, manager: MissionManager): boolean {
  const cooldown = SEMAPHORE_COOLDOWNS[semaphore];
  if (cooldown === undefined) return false;
  const ends = manager
    .listRemoved()
    .filter((type) => (mirvane.missions.get(type)?.semaphore ?? 0) === semaphore)
    .map((type) => manager.getRemovalTime(type)!);
  return Math.max(...ends) + parseInterval(cooldown) > host.now();
}
