import { host, type TimerId } from '../../engine/host.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { replaceAtOnce } from '../game/spawning.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

const LEVEL_DELAY = 600;
const STAGE_DELAY = 1000;

/** A mine that begins anew whenever it is exhausted, level after level, and in the end as a better one. */
export class Generator implements Component {
  readonly kind = 'Generator';
  level: number;
  /** Over its whole life: each time it is mined, it gives something else. */
  changedLevels: number;
  /** The last stage has none. */
  private readonly levels: number | undefined;
  private timeout: TimerId | undefined;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    this.levels = unit.getData().generator!.levels;
    this.level = Number(record.level) || 0;
    this.changedLevels = Number(record.changedLevels) || 0;
    if (this.isCompleted()) this.timeout = host.setTimeout(() => this.gotoNextStage(), 0);
  }

  beforeUpdateLevel(): void {}
  beforeUpdateStage(): void {}
  afterUpdateStage(): void {}

  save(record: UnitRecord): void {
    record.level = this.level;
    record.changedLevels = this.changedLevels;
  }

  destructor(): void {
    host.clearTimeout(this.timeout);
  }

  private isCompleted(): boolean {
    return this.levels !== undefined && this.level >= this.levels;
  }

  /** All of its positions have been mined. */
  gotoNextLevel(): void {
    const { levels, level } = this;
    this.beforeUpdateLevel();
    this.timeout = host.setTimeout(
      () => this.becomeNext(this.unit.stage, levels ? level + 1 : 0, this.changedLevels + 1),
      levels ? LEVEL_DELAY : 0,
    );
  }

  private gotoNextStage(): void {
    this.beforeUpdateStage();
    this.timeout = host.setTimeout(() => {
      const next = this.becomeNext(this.unit.stage + 1, 0, this.changedLevels);
      next.findComponent('Generator')?.afterUpdateStage();
    }, STAGE_DELAY);
  }

  private becomeNext(stage: number, level: number, changedLevels: number): Unit {
    const { unit } = this;
    return replaceAtOnce(gameOf(unit), unit, { code: unit.code, stage, level, changedLevels });
  }

  getGeneratorInfo(): { progress: number; total: number } | undefined {
    return this.levels ? { progress: this.level + 1, total: this.levels } : undefined;
  }

  /** While it is about to change, nobody begins to work on it. */
  getInfo(): false | undefined {
    return this.isCompleted() ? false : undefined;
  }
}
