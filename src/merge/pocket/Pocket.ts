/*
 * Keeps the units of a slot that have no cell and stores them after each change to the list. Units
 * enter through `addUnits` or `addRecords`, become bubbles, are saved and are then announced to
 * `onAddBubble`; a bubble leaves by calling back into `removeBubble`. Loading also reads an older
 * form, in which the units are a compact text and their places lie in a second record.
 */
import type { Point } from '../../engine/geometry.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { resetSlots } from '../../levels/resetSlots.ts';
import { DISABLED_CODES, Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { FamiliesMigrator } from '../../units/families/FamiliesMigrator.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { UNKNOWN } from '../save/unitCodes.ts';
import { expandUnits } from './compactUnits.ts';
import { PocketBubble, type PocketUnit } from './PocketBubble.ts';

type StoredBubble = PocketUnit & Partial<Point>;

/** The units of one slot that found no cell. There is one for each slot, whatever board is played. */
export class Pocket {
  /** The oldest first. */
  bubbles: PocketBubble[] = [];
  /**
   * Called for bubbles that are added later, not for those that `load` brings in.
   */
  onAddBubble: (bubble: PocketBubble) => void = () => {};

  constructor(readonly slot: string) {}

  /**
   * Replaces the list with what is stored and renames outdated unit codes on the way. Nothing is
   * written back until the next save.
   */
  load(): this {
    this.bubbles = this.readBubbles().map(
      (bubble) => new PocketBubble(this, { ...bubble, code: FamiliesMigrator.migrateCode(bubble.code) }),
    );
    return this;
  }

  private readBubbles(): StoredBubble[] {
    const { bubbles, units } = readRecord(DataLoaderTypes.POCKET + this.slot);
    // An array wins even when it is empty, so the older text is not consulted once the newer form
    // has been saved.
    if (Array.isArray(bubbles)) return bubbles.filter(isBubble);
    if (typeof units !== 'string') return [];
    // Once the places stood in a record of their own.
    const stored = readRecord(DataLoaderTypes.BUBBLES + this.slot).bubbles;
    const places = Array.isArray(stored) ? stored.filter(isBubble) : [];
    return expandUnits(units).map((unit) => {
      // A place is used up when it matches, so two equal units get two different places. A unit
      // without a match is kept without one and finds its place when it is shown.
      const index = places.findIndex(({ code, stage }) => code === unit.code && stage === unit.stage);
      return index < 0 ? unit : places.splice(index, 1)[0]!;
    });
  }

  save(): void {
    const bubbles = this.bubbles.map((bubble) => ({ ...bubble.getUnit(), x: bubble.x, y: bubble.y }));
    DataLoader.save(DataLoaderTypes.POCKET + this.slot, { bubbles });
    mirvane.synchronizer?.addUpdateTask(`pocket${this.slot}`);
  }

  /** A new game begins with nothing in it. */
  clear(): void {
    this.bubbles = [];
    this.save();
  }

  /** Units that cannot live on the page go. */
  validate(page: string): void {
    const kept = this.bubbles.filter(({ code }) => {
      // A code whose family is unknown counts as not at home and goes too.
      const isAtHome = mirvane.families.get(code)?.expeditions.some((id) => id === page) ?? false;
      if (!isAtHome)
        throwAsync(`units from other expedition in pocket slot:${this.slot} expedition:${page} code:${code}`);
      return isAtHome;
    });
    // The filter can only drop bubbles, so equal lengths mean that nothing changed and no save is
    // needed.
    if (kept.length === this.bubbles.length) return;
    this.bubbles = kept;
    this.save();
  }

  /** New units, or those of the board, which stay as they are. The bubbles rise from the cell, if there is one. */
  addUnits(units: UnitReference | readonly UnitReference[], cell?: Partial<Point>): void {
    const records = [units]
      .flat()
      .flatMap((unit: PocketUnit & { amount?: number }): PocketUnit | PocketUnit[] => {
        // A unit from the board keeps its whole record, with prizes and work. For a new one an
        // amount is spread out: a wood with amount 3 becomes three records without `amount`, and
        // any fields besides code, stage and points are left behind.
        if (unit instanceof Unit) return unit.toRecord();
        const { code, stage, pointsValue, amount = 1 } = unit;
        return Array.from({ length: amount }, () => ({ code, stage, pointsValue }));
      });
    this.addRecords(records, cell);
  }

  addRecords(records: readonly PocketUnit[], cell?: Partial<Point>): void {
    // Compared with undefined because 0 is a valid coordinate. If either one is missing, the
    // bubbles have no source cell.
    const source = cell?.x === undefined || cell.y === undefined ? undefined : { x: cell.x, y: cell.y };
    const added = records.flatMap((record) => {
      const { code, stage } = record;
      if (DISABLED_CODES.has(code) || code === UNKNOWN) return [];
      // The patch of ground under it stays where it is.
      if (code !== 'landmark') return new PocketBubble(this, { ...record, grounded: undefined }, source);
      throwAsync(`PocketLandmark ${stage}`);
      return [];
    });
    if (added.length === 0) return;
    this.bubbles.push(...added);
    // Saved before the listeners hear of it, and once for the whole batch.
    this.save();
    for (const bubble of added) this.onAddBubble(bubble);
  }

  /** Empties those of all slots. */
  static reset(): void {
    resetSlots(DataLoaderTypes.POCKET, 'pocket');
    // The pockets in memory must follow the emptied storage, or their next save would write the
    // old bubbles back.
    for (const pocket of Object.values(mirvane.pockets)) pocket.load();
  }

  removeBubble(bubble: PocketBubble): void {
    // A bubble that is no longer in the list is ignored, so removing it twice does no harm.
    const index = this.bubbles.indexOf(bubble);
    if (index < 0) return;
    this.bubbles.splice(index, 1);
    this.save();
  }

  listUnits(): PocketUnit[] {
    return this.bubbles.map((bubble) => bubble.getUnit());
  }

  isEmpty(): boolean {
    return this.bubbles.length === 0;
  }
}

/**
 * Missing or malformed data becomes an empty record, which `readBubbles` turns into an empty
 * pocket.
 */
function readRecord(key: string): { bubbles?: unknown; units?: unknown } {
  const stored = DataLoader.load(key);
  return typeof stored === 'object' && stored !== null ? stored : {};
}

/**
 * Checks code and stage alone; the place and the other fields are taken as they are.
 */
function isBubble(value: unknown): value is StoredBubble {
  const { code, stage } = (value ?? {}) as Partial<StoredBubble>;
  return typeof code === 'string' && typeof stage === 'number';
}
