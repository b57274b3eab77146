import type { Point } from '../../engine/geometry.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { EXPEDITION_SLOT2 } from '../../levels/slots.ts';
import { DISABLED_CODES } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { packedUnits, type StoredUnit, type UnitSaver } from '../../merge/save/UnitSaver.ts';
import { DELETED_CODES, UNKNOWN } from '../../merge/save/unitCodes.ts';
import { mirvane } from '../../mirvane.ts';
import { FamiliesMigrator } from '../../units/families/FamiliesMigrator.ts';
import { CustomSyncers } from './CustomSyncers.ts';
import { FamilySyncer } from './FamilySyncer.ts';
import { type PlacedRecord, UnitPacker } from './UnitPacker.ts';

/** An old text of a single cell names its family itself. */
packedUnits.read = (text) => {
  const code = /[{,]C([^,}]+)/.exec(text)?.[1];
  return code === undefined ? undefined : toStored(UnitPacker.expandUnit(text, code));
};

const isSent = (code: string) => code !== UNKNOWN && !DISABLED_CODES.has(code) && !DELETED_CODES.has(code);

/** The units of one slot on their way to the server and back: it keeps a text for each family. */
export class UnitSyncer {
  private readonly syncers = new Map<string, FamilySyncer>();
  /** Whose unit stands on a cell. */
  private readonly index = new Map<string, FamilySyncer>();

  constructor(private readonly saver: UnitSaver) {}

  start(): this {
    const { saver, syncers } = this;
    const { extractors, importerData } = CustomSyncers;
    for (const code of [...saver.families].filter(isSent)) {
      const syncer = new FamilySyncer(code, saver.slot);
      syncers.set(code, syncer);
      extractors[syncer.syncerCode] = () => syncer.getInfo();
    }
    importerData[`units${saver.slot}`] = (info) => this.updateInfo(info);
    saver.onRemove = (cell) => this.remove(cell);
    saver.onUpdate = (cell, record) => this.save(cell, record);
    for (const { x, y, data } of saver.loadMap()) {
      // An earlier version did not know its stage.
      const known = typeof data._compact === 'string' && UnitPacker.expandUnit(data._compact, data.code);
      if (known) saver.update(x, y, toStored(known));
      else this.save({ x, y }, data.code === UNKNOWN ? (data._data as UnitRecord) : data);
    }
    return this;
  }

  /** The texts of all families, by the keys under which they travel. */
  getAllInfo(): Record<string, string> {
    const syncers = [...this.syncers.values()];
    return Object.fromEntries(syncers.map((syncer) => [syncer.syncerCode, syncer.getInfo()]));
  }

  private save(cell: Point, record: UnitRecord): void {
    const syncer = this.syncers.get(record.code);
    if (syncer !== this.index.get(FamilySyncer.GetKey(cell))) this.remove(cell);
    if (!syncer) return;
    syncer.save(cell, record);
    this.index.set(FamilySyncer.GetKey(cell), syncer);
  }

  private remove(cell: Point): void {
    const key = FamilySyncer.GetKey(cell);
    this.index.get(key)?.remove(cell);
    this.index.delete(key);
  }

  // ---- the server's board

  /** Families that it lacks have no units. Of a damaged one comes what can be read, and nothing goes for nothing. */
  private updateInfo(info: unknown): void {
    if (!isRecord(info)) return;
    const { saver } = this;
    const all = listUnits(info, saver.slot);
    if (all.length === 0 && Object.values(info).some(Boolean))
      throw new Error('A board that nobody can read');
    const units = all.filter(
      ({ code }) => isSent(code) && (!mirvane.families.get(code) || saver.families.has(code)),
    );
    for (const { x, y } of saver.loadMap()) saver.remove(x, y);
    const taken = new Set<string>();
    const kickOuts: StoredUnit[] = [];
    for (const unit of units.sort(byImportance)) {
      const { x, y } = unit;
      const key = FamilySyncer.GetKey(unit);
      const data = toStored(unit);
      if (taken.has(key))
        kickOuts.push({
          ...{ x, y, kickout: true },
          data: unit._unknown ? { code: UNKNOWN, stage: 0, _data: data } : data,
        });
      else saver.update(x, y, data);
      taken.add(key);
    }
    saver.saveKickOuts(kickOuts);
  }
}

function listUnits(info: Readonly<Record<string, unknown>>, slot: string): PlacedRecord[] {
  return Object.entries(info).flatMap(([family, value]) => {
    const code = FamiliesMigrator.migrateCode(family);
    // Units that were sent under the family's old name, too, are older.
    if (slot === EXPEDITION_SLOT2 && code !== family && info[code]) return [];
    return readFamily(value, code).filter(({ x, y }) => x >= 0 && y >= 0);
  });
}

/** A text of units, or their records by cells, which may be a text as well. */
function readFamily(value: unknown, code: string): PlacedRecord[] {
  if (typeof value === 'string' && !value.startsWith('{')) return UnitPacker.expandUnits(value, code);
  return Object.entries(readRecord(value)).flatMap(([key, record]) => {
    const [, x, y] = /^(\d+)_(\d+)$/.exec(key) ?? [];
    if (!x || !isRecord(record) || !Number.isInteger(record.stage)) return [];
    const unit = { ...record, x: Number(x), y: Number(y), code } as PlacedRecord;
    const text = typeof unit._compact === 'string' ? unit._compact : UnitPacker.compactUnit(unit);
    return [{ ...UnitPacker.expandUnit(text, code), x: unit.x, y: unit.y, _compact: text }];
  });
}

function readRecord(value: unknown): Readonly<Record<string, unknown>> {
  try {
    const record: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return isRecord(record) ? record : {};
  } catch {
    return {};
  }
}

/** Its cell is part of the record's name. */
function toStored({ x: _x, y: _y, _compact, ...record }: PlacedRecord): UnitRecord {
  return record._unknown ? { ...record, _compact } : record;
}

/** Who makes orders, then what is important, then the higher stage. */
function byImportance(a: PlacedRecord, b: PlacedRecord): number {
  const rank = ({ code, stage }: PlacedRecord) => {
    const data = mirvane.families.getStage(code, stage);
    return (data?.makesorder ? 2 : 0) + (data?.important ? 1 : 0);
  };
  return rank(b) - rank(a) || b.stage - a.stage;
}
