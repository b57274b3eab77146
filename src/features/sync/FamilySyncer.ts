import type { Point } from '../../engine/geometry.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { type PackedUnit, UnitPacker } from './UnitPacker.ts';

/** Column and row. */
const CELL = 2;

/** The units of one family in a slot, each packed when it was last saved. */
export class FamilySyncer {
  private readonly units = new Map<string, PackedUnit>();
  readonly syncerCode: string;

  constructor(
    readonly code: string,
    slot: string,
  ) {
    this.syncerCode = FamilySyncer.GetSyncerCode(code, slot);
  }

  static GetSyncerCode(code: string, slot: string): string {
    return `units_${code}${slot && `_${slot}`}`;
  }

  static GetKey({ x, y }: Point): string {
    return `${x}_${y}`;
  }

  save(cell: Point, record: UnitRecord): void {
    const { x, y } = cell;
    const { stage, _compact: known } = record;
    const head = UnitPacker.compactUnit({ code: this.code, stage, x, y });
    // Of a stage that this version does not know, the text is all there is. Only its cell may have changed.
    const text =
      typeof known === 'string'
        ? head.slice(0, CELL) + known.slice(CELL)
        : UnitPacker.compactUnit({ ...record, x, y }, this.code);
    this.units.set(FamilySyncer.GetKey(cell), { x, y, stage, _compact: text });
    mirvane.synchronizer?.addUpdateTask(this.syncerCode);
  }

  remove(cell: Point): void {
    if (this.units.delete(FamilySyncer.GetKey(cell))) mirvane.synchronizer?.addUpdateTask(this.syncerCode);
  }

  getInfo(): string {
    return UnitPacker.compactUnits([...this.units.values()], this.code);
  }
}
