import { compoundMissionType, missionTypes, readMissionType } from '../../framework/core/missionTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { SavedMission } from './Mission.ts';

/** One entry of the stored list: a mission, or when the last one of its kind has gone. */
export type StoredEntry = Readonly<Record<string, unknown>>;

/** Missions inside the first expeditions once had numbers of their own. */
const OLD_CHILDREN = new Map<unknown, number>([
  [missionTypes.TYPE_SLOT2_PASS, missionTypes.TYPE_EXPEDITION_PASS],
  [missionTypes.TYPE_SLOT2_FEAST, missionTypes.TYPE_EXPEDITION_FEAST],
]);
const OLD_PARENTS: readonly unknown[] = [
  missionTypes.TYPE_DRAGONIA_EXPEDITION,
  missionTypes.TYPE_UNDERSEA_EXPEDITION,
];

/** The entries of a list, or of the older record with missions and times apart. Nothing for what is neither. */
export function migrateOldData(data: unknown): StoredEntry[] | undefined {
  const old = isRecord(data) ? data : {};
  const list = Array.isArray(data) ? data : isRecord(data) ? (old.missions ?? []) : undefined;
  if (!Array.isArray(list)) return undefined;
  const entries: StoredEntry[] = list.filter(isRecord);
  const parent = entries.find(
    ({ type, lastRemoved }) => lastRemoved === undefined && OLD_PARENTS.includes(readMissionType(type)),
  );
  const withParent = entries.map((entry) => {
    const child = OLD_CHILDREN.get(readMissionType(entry.type));
    return parent && child ? { ...entry, type: compoundMissionType(child, parent.type as number) } : entry;
  });
  const removed = isRecord(old.lastRemoved) ? Object.entries(old.lastRemoved) : [];
  return [...withParent, ...removed.map(([type, lastRemoved]) => ({ type, lastRemoved }))];
}

/** What cannot be read is as at the beginning. */
export function readMission(entry: StoredEntry): SavedMission {
  const fields = new RecordFields(entry);
  return {
    started: fields.number('started'),
    earlier: fields.number('earlier'),
    result: fields.number('result'),
    currency: fields.number('currency'),
    details: isRecord(entry.details) ? entry.details : {},
  };
}
