import { bundles } from '../../boot/resources/bundles.ts';
import { StopZelvoraMissions } from '../../expeditions/product/StopZelvoraMissions.ts';
import type { TestId } from '../../framework/core/analytics/ABTest.ts';
import {
  compoundMissionType,
  getChildType,
  type MissionType,
  missionTypes,
  readMissionType,
  semaphores,
} from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { MissionRecord, MissionTypeRow } from './MissionRecord.ts';
import { expeditions } from './types/expeditions.ts';
import { feasts } from './types/feasts.ts';
import { passes } from './types/passes.ts';
import { sales } from './types/sales.ts';
import { times } from './types/times.ts';

const ROWS = [...feasts, ...times, ...passes, ...sales, ...expeditions];

/** Until all that it needs is there, a kind of mission waits for its feature. */
function isBuilt({
  kind,
  episode,
  level = 0,
  competition,
  sideBarJson,
  logic,
  view,
  scene,
}: MissionRecord): boolean {
  if (kind === 'expedition' && episode && !((bundles[`episode_${episode}`]?.levelsAmount ?? 0) > level))
    return false;
  // Its icon needs a view to open, and one without an icon lives by its logic. Nobody scores without one.
  if (competition) return logic !== undefined && view !== undefined;
  return (sideBarJson === false ? logic : (view ?? scene)) !== undefined;
}

/** A sibling of this game still tries these out, each with a part of its players. */
const TRIED: Partial<Record<MissionType, TestId>> = {
  [missionTypes.TYPE_KRAKENFEAST]: 'newmissions',
  [missionTypes.TYPE_BOOSTTIME]: 'newmissions',
  [missionTypes.TYPE_CHESTTIME]: 'newmissions',
  [missionTypes.TYPE_CARAVAN]: 'caravan',
};

function isTried({ type }: MissionRecord): boolean {
  const test = mirvane.config.name === 'fennick' && TRIED[type];
  return !test || mirvane.abTest.getGroup(test) === 0;
}

/** Every kind of mission that there is. */
export class Missions {
  private readonly records = new Map<MissionType, MissionRecord>();

  constructor(rows: readonly MissionTypeRow[] = ROWS) {
    for (const row of rows) this.records.set(row.type, row);
    for (const row of rows) for (const child of row.childMissions ?? []) this.addChild(row, child);
    if (mirvane.config.name === 'zelvora') StopZelvoraMissions(this);
  }

  /** A mission that runs inside another one is a kind of its own. */
  private addChild(parent: MissionTypeRow, child: MissionType): void {
    const row = this.records.get(child);
    if (!row) return;
    const type = compoundMissionType(child, parent.type);
    const record: MissionRecord = { ...row, type, parentType: getChildType(parent.type) };
    if (child === missionTypes.TYPE_EXPEDITION_PASS && parent.pass) {
      const { fog, ...own } = parent.pass;
      Object.assign(record, own);
      // Whoever has finished it has the ticket no more.
      if (fog)
        Object.assign(record, {
          manualStart: undefined,
          semaphore: semaphores.SEMAPHORE_ALWAYS,
          oneShot: true,
          available: { fogId: fog },
        });
    }
    this.records.set(type, record);
  }

  get(type: MissionType): MissionRecord | undefined {
    return this.records.get(readMissionType(type) ?? '');
  }

  remove(type: MissionType): void {
    this.records.delete(type);
  }

  /** What this build can run. What belongs inside another mission exists only there. */
  listExisting(): MissionRecord[] {
    const records = [...this.records.values()];
    const inside = new Set(
      records.filter(({ parentType }) => parentType).map(({ type }) => getChildType(type)),
    );
    return records.filter(
      (record) =>
        isBuilt(record) &&
        isTried(record) &&
        (record.parentType === undefined
          ? !inside.has(getChildType(record.type))
          : this.records.has(record.parentType)),
    );
  }
}
