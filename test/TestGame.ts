import type { Point } from '../src/engine/geometry.ts';
import type { AssignedWorker, BoardGame, HiddenUnit, MergeBonus } from '../src/map2d/BoardGame.ts';
import type { Map2d } from '../src/map2d/Map2d.ts';
import { Unit } from '../src/map2d/Unit.ts';
import type { PrizeUnit, UnitRecord } from '../src/map2d/UnitRecord.ts';
import { GetKey } from '../src/map2d/unitKeys.ts';
import type { UnitReference } from '../src/units/families/StageRecord.ts';

/**
 * A game that knows nothing but its board: it keeps units in memory, merges three into one, and answers "none" to
 * everything else.
 */
export class TestGame implements BoardGame {
  map!: Map2d;
  initialized = false;
  currentLoadingUnitPosition?: Point;
  /** What is saved, by "x_y". */
  readonly saved = new Map<string, UnitRecord>();
  /** The keys of the units in the pocket. */
  readonly pocketed: string[] = [];
  readonly rewards: Record<string, unknown>[] = [];
  readonly hints: number[] = [];
  worker?: AssignedWorker;
  level = { episode: { slot: '' } };

  readonly unitSaver = {
    update: (x: number, y: number, record: UnitRecord) => void this.saved.set(`${x}_${y}`, record),
    remove: (x: number, y: number) => void this.saved.delete(`${x}_${y}`),
  };
  readonly pocket = {
    addUnits: (units: readonly UnitReference[]) => void this.pocketed.push(...units.map(GetKey)),
  };
  readonly fogs = {
    fakeUnits: {} as Record<number, Record<number, HiddenUnit>>,
  };
  readonly workers = { findAssigned: () => this.worker, save() {} };
  readonly customers = { onUnitRemoved() {} };
  readonly centerHint = {
    create: ({ amount }: { amount: number }) => void this.hints.push(amount),
    finishCenterHint() {},
  };
  readonly tutorial = { isActive: () => false, processFresh() {} };
  readonly userStatus = { reportUserAction() {} };
  readonly counter = { setTimeout() {} };
  readonly gameLevel = { getLevel: () => 1 };
  readonly unitsLibrary = {
    getUnitName: GetKey,
    isOpened: () => false,
    isHidden: () => false,
    isShown: () => false,
  };

  merge(cells: readonly Point[], dragged: Unit, target: Unit): void {
    const next = target.getMergeUnit()!;
    for (const { x, y } of cells) this.map.getUnit(x, y)!.remove(true);
    dragged.remove(true);
    const { bonus, keepLast } = this.mergeBonus(target, cells.length + 1);
    for (let i = 0; i < bonus + keepLast; i++) {
      const record = i < bonus ? next : { code: target.code, stage: target.stage };
      const slot = this.map.findEmptySlot(cells[i]!.x, cells[i]!.y, record, {
        skipCheckScreen: true,
        skipCheckResource: true,
      });
      if (slot) this.put(record, slot.x, slot.y);
      else this.pocket.addUnits([record]);
    }
  }

  mergeBonus(_target: Unit, count: number): MergeBonus {
    return { bonus: Math.floor(count / 3), keepLast: count % 3, next: count + 1 };
  }

  /** Declines until the test says otherwise. */
  confirmMerge(_unit: Unit, _target: Unit, _bonus: MergeBonus, answer: (confirmed: boolean) => void): void {
    answer(false);
  }

  spawn(units: readonly PrizeUnit[], source: Unit, options = {}): readonly PrizeUnit[] {
    const failed = units.findIndex((unit) => {
      const slot = this.map.findEmptySlot(source.x!, source.y!, unit, options);
      if (slot) this.put({ ...unit }, slot.x, slot.y);
      return !slot;
    });
    return failed < 0 ? [] : units.slice(failed);
  }

  onUnitAvailable(): void {}
  addReward(type: string, amount: number): void {
    this.rewards.push({ [type]: amount });
  }
  addRewards(rewards: Readonly<Record<string, unknown>>): void {
    this.rewards.push(rewards);
  }
  calcSpeedUpPrice(): number {
    return 0;
  }
  showSpeedUp(): void {}
  findLocalPass(): undefined {}
  findClanCup(): undefined {}
  updateBuilt(): void {}

  put(record: UnitRecord | UnitReference, x: number, y: number): Unit {
    const unit = new Unit({ ...record }, this);
    unit.setPosition(x, y);
    return unit;
  }

  /** Where units stand, as "x_y: code_stage" row by row; bodies of large units are left out. */
  listUnits(): string[] {
    return this.map
      .listAvailableUnits(({ head }) => !head)
      .map((unit) => `${unit.x}_${unit.y}: ${unit.getKey()}`);
  }
}
