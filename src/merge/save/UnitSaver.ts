import type { Point, Size } from '../../engine/geometry.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Episode } from '../../levels/Episode.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import type { UnitStore } from '../../map2d/BoardGame.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { FamiliesMigrator } from '../../units/families/FamiliesMigrator.ts';
import { DELETED_CODES, UNKNOWN } from './unitCodes.ts';

export interface StoredUnit {
  x: number;
  y: number;
  data: UnitRecord;
  /** The server's board had a more important unit on its cell. */
  kickout?: boolean;
}

/** Cells were once stored as the texts in which units travel. Who sends units can read them. */
export const packedUnits: { read?(text: string): UnitRecord | undefined } = {};

/** Columns below this one kept their old keys. */
const FIRST_MIGRATED_COLUMN = 10;

/** The units of one slot in the player's storage, each cell under a key of its own. */
export class UnitSaver implements UnitStore {
  private readonly prefix: string;
  /** The largest board of the slot. */
  private mapSize = { width: 0, height: 0 };
  /** All families that live on a board of the slot. */
  families = new Set<string>();
  /** Where the player's progress is kept elsewhere, too, these tell of it. */
  onUpdate: (cell: Point, record: UnitRecord) => void = () => {};
  onRemove: (cell: Point) => void = () => {};

  private constructor(readonly slot: string) {
    const { config, platform } = mirvane;
    this.prefix = `${config.prefix}${platform.getLocalStoragePreffix()}_map${slot && `_${slot}_`}`;
  }

  /** The boards of the slot say how large it is and who lives there, unless the caller does. */
  static create(slot = SLOT_MAIN, board?: Size & { page: string }): UnitSaver {
    const saver = new UnitSaver(slot);
    if (board) saver.useBoard(board);
    else saver.initialize();
    saver.migrateSlotDragonia();
    return saver;
  }

  initialize(): void {
    for (const page of mirvane.travelBook.listAvailablePages()) {
      const episode = new Episode(page.episode, page.level);
      if (!episode.isStorage || episode.slot !== this.slot) continue;
      const { width = 0, height = 0 } = episode.mapSize ?? {};
      this.mapSize.width = Math.max(this.mapSize.width, width);
      this.mapSize.height = Math.max(this.mapSize.height, height);
      for (const code of episode.families) this.families.add(code);
    }
  }

  private useBoard({ width, height, page }: Size & { page: string }): void {
    this.mapSize = { width, height };
    this.families = new Set(mirvane.families.listExpeditionCodes(page));
  }

  getStoreKey(x: number, y: number): string {
    return `${this.prefix}${x}_${y}`;
  }

  /** What stands on a cell. A cell with a unit that has no place in this slot counts as empty. */
  loadData(key: string): UnitRecord | undefined {
    const stored = readRecord(key);
    if (!stored) return undefined;
    const record = { ...stored, code: FamiliesMigrator.migrateCode(stored.code) };
    const family = mirvane.families.get(record.code);
    if (DELETED_CODES.has(record.code) || (family && !this.families.has(record.code))) return undefined;
    return family?.units[record.stage] ? record : { code: UNKNOWN, stage: 0, _data: stored };
  }

  update(x: number, y: number, record: UnitRecord): void {
    if (DELETED_CODES.has(record.code)) return;
    const kept = record.code === UNKNOWN ? (record._data as UnitRecord) : record;
    DataLoader.save(this.getStoreKey(x, y), JSON.stringify(kept), { raw: true });
    this.onUpdate({ x, y }, kept);
  }

  remove(x: number, y: number): void {
    // Whoever looks into a player's game leaves it as it is.
    if (mirvane.config.adminMode) return;
    DataLoader.remove(this.getStoreKey(x, y));
    this.onRemove({ x, y });
  }

  /** Nobody lives there any more. */
  reset(): void {
    for (const { x, y } of this.listCells(this.prefix)) this.remove(x, y);
  }

  /** Those of the board's cells that may have a record, column by column. */
  private listCells(prefix: string): Point[] {
    const { width, height } = this.mapSize;
    const keys = DataLoader.listKeys(prefix);
    if (!keys)
      return Array.from({ length: width * height }, (_, i) => ({ x: Math.floor(i / height), y: i % height }));
    const cells = keys.flatMap((key) => {
      const [, x, y] = /^(\d+)_(\d+)$/.exec(key.slice(prefix.length)) ?? [];
      return x && Number(x) < width && Number(y) < height ? { x: Number(x), y: Number(y) } : [];
    });
    return cells.sort((a, b) => a.x - b.x || a.y - b.y);
  }

  /** Column by column. */
  loadMap(): StoredUnit[] {
    return this.listCells(this.prefix).flatMap(({ x, y }) => {
      const data = this.loadData(this.getStoreKey(x, y));
      return data ? { x, y, data } : [];
    });
  }

  // ---- units of the server's board that lost their cell; the next start finds them another one

  loadKickOuts(): StoredUnit[] {
    const stored = DataLoader.load(DataLoaderTypes.UNIT_SAVER_KICKOUTS + this.slot);
    return Array.isArray(stored) ? stored.filter(isStoredUnit) : [];
  }

  saveKickOuts(units: readonly StoredUnit[]): void {
    DataLoader.save(DataLoaderTypes.UNIT_SAVER_KICKOUTS + this.slot, units);
  }

  /** The keys of the second slot were written in another form once. */
  private migrateSlotDragonia(): void {
    if (this.slot !== '2') return;
    const prefix = this.prefix.replace('_map_2_', '_map2');
    for (const { x, y } of this.listCells(prefix)) {
      const old = `${prefix}${x}_${y}`;
      const text = x < FIRST_MIGRATED_COLUMN ? undefined : DataLoader.load(old, { raw: true });
      if (text === undefined) continue;
      DataLoader.save(this.getStoreKey(x, y), text, { raw: true });
      DataLoader.remove(old);
    }
  }
}

/** A text that is no record is kept aside, and its cell is free. */
function readRecord(key: string): UnitRecord | undefined {
  const text = DataLoader.load(key, { raw: true });
  if (typeof text !== 'string') return undefined;
  try {
    const record: unknown = text.startsWith('{') ? JSON.parse(text) : packedUnits.read?.(text);
    if (isUnitRecord(record)) return record;
  } catch {
    // Kept aside below.
  }
  DataLoader.keepAside(key);
  return undefined;
}

function isUnitRecord(value: unknown): value is UnitRecord {
  const { code, stage } = (value ?? {}) as Partial<UnitRecord>;
  return typeof code === 'string' && typeof stage === 'number';
}

function isStoredUnit(value: unknown): value is StoredUnit {
  const { x, y, data } = (value ?? {}) as Partial<StoredUnit>;
  return typeof x === 'number' && typeof y === 'number' && isUnitRecord(data);
}
