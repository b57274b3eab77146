import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { BreakableData } from '../../units/families/StageRecord.ts';
import type { PrizeSpec } from '../../units/prizes/PrizeSpec.ts';
import { succeed } from '../game/spawning.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** The plant bears only so many crops; then it withers, or vanishes. */
export class Breakable implements Component {
  readonly kind = 'Breakable';
  /** Harvests of stages that name no limit. */
  static readonly LIMIT = 3;
  /** Harvests so far. */
  value: number;
  private readonly data: BreakableData;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    this.data = unit.getData().breakable!;
    this.value = Number(record.harvested) || 0;
  }

  static IsIntact(unit: Unit): boolean {
    return !unit.findComponent('Breakable')?.isCompleted();
  }

  save(record: UnitRecord): void {
    record.harvested = this.value;
  }

  getLimit(): number {
    return this.data.limit ?? Breakable.LIMIT;
  }

  isCompleted(): boolean {
    return this.value >= this.getLimit();
  }

  /** What takes the place of the last crop. */
  getPrizeData(): PrizeSpec | undefined {
    return this.value === this.getLimit() - 1 ? this.data.prize : undefined;
  }

  incValue(): void {
    const { unit } = this;
    const { nextUnit } = this.data;
    this.value++;
    if (!this.isCompleted()) unit.save();
    else if (nextUnit) succeed(gameOf(unit), unit, { ...nextUnit });
    else {
      unit.onDestruction();
      unit.remove(true);
    }
  }
}
