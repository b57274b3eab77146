import { url } from '../../boot/resources/links.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import type { Level } from '../../levels/Level.ts';
import type { AssignedWorker, BoardGame, MergeBonus, SpawnOptions } from '../../map2d/BoardGame.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { Map2d, type Map2dOptions } from '../../map2d/Map2d.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { PrizeUnit, UnitRecord } from '../../map2d/UnitRecord.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import type { DecoratorRecord } from '../../map2d/view/Map2dDecorator.ts';
import { Map2dDecorators } from '../../map2d/view/Map2dDecorators.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** Milliseconds from the merge until its effect is seen and heard, and until a group without a rest shines. */
const MERGE_EFFECT_DELAY = 200;
const MERGE_BONUS_DELAY = 1100;
/** Larger merges, by the number and stage of their units, sound richer. */
const MERGE_SOUNDS = [10, 20, 40, 80];

type FieldUnit = UnitRecord & Point;

/**
 * Free play on a board: everything lies open, units move, merge and give what they hold. It keeps nothing, and has
 * neither workers nor quests, fog or energy.
 */
export class IslandGame implements BoardGame {
  readonly map: Map2d;
  initialized = false;
  readonly unitSaver = { update() {}, remove() {} };
  readonly fogs = { fakeUnits: {} };
  readonly workers = { findAssigned: (): AssignedWorker | undefined => undefined, save() {} };
  readonly customers = { onUnitRemoved() {} };
  readonly centerHint = { create() {}, finishCenterHint() {} };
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

  constructor({ content = {}, episode }: Partial<Pick<Level, 'content' | 'episode'>>) {
    const decorators = new Map2dDecorators((content.decorators ?? []) as readonly DecoratorRecord[]);
    this.map = new Map2d(content.map ?? [], {
      ...(content as Map2dOptions),
      decorators,
      slot: episode?.slot,
    });
    Map2d.LATEST_MAP = this.map;
    // A new player begins where he lands.
    this.map.scrollCell ??= this.map.regions.fog0?.head;
    decorators.start(this.map);
  }

  /** The units of the level. */
  start(field: unknown): this {
    for (const record of (field ?? []) as readonly FieldUnit[])
      new Unit({ ...record }, this).setPosition(record.x, record.y);
    this.initialized = true;
    return this;
  }

  stop(): void {
    this.map.stop();
  }

  private put(record: UnitReference, near: Point, options: SpawnOptions): Unit | undefined {
    const slot = this.map.findEmptySlot(near.x, near.y, record, options);
    if (!slot) return undefined;
    const unit = new Unit({ ...record }, this);
    unit.setPosition(slot.x, slot.y);
    this.map.onAdd(LAYER_UNITS, slot.x, slot.y, unit);
    return unit;
  }

  merge(cells: readonly Point[], dragged: Unit, target: Unit): void {
    const next = target.getMergeUnit()!;
    const same = { code: target.code, stage: target.stage };
    const count = cells.length + 1;
    const { bonus, keepLast } = this.mergeBonus(target, count);
    for (const unit of [dragged, ...cells.map(({ x, y }) => this.map.getUnit(x, y)!)]) {
      unit.remove(true);
      unit.onMerge(cells[0]!);
    }
    const results = Array.from({ length: bonus + keepLast }, (_, index) =>
      this.put(index < bonus ? next : same, cells[index] ?? cells[0]!, {
        skipCheckScreen: true,
        skipCheckResource: true,
      }),
    ).filter((unit) => unit !== undefined);
    const first = results[0];
    if (!first) return;
    for (const [index, unit] of results.entries()) unit.didMerged(first, index);
    host.setTimeout(() => {
      first.onStartDidMerged();
      const size = MERGE_SOUNDS.filter((limit) => count * dragged.stage >= limit).length;
      mirvane.audio?.playSound(url('merge', `merge_effect_${size}`));
    }, MERGE_EFFECT_DELAY);
    if (bonus > 1 && count === 2 * bonus + 1)
      host.setTimeout(() => this.map.showMergeBonus(results as (Unit & Point)[]), MERGE_BONUS_DELAY);
  }

  /** 3, 5, 9, 17, … units give 1, 2, 4, 8, … of the next stage; the largest number that fits counts first. */
  mergeBonus(_target: Unit, count: number): MergeBonus {
    let left = count;
    let bonus = 0;
    while (left >= 3) {
      let gain = 1;
      while (4 * gain + 1 <= left) gain *= 2;
      left -= 2 * gain + 1;
      bonus += gain;
    }
    return { bonus, keepLast: left, next: count + 1 };
  }

  confirmMerge(_unit: Unit, _target: Unit, _bonus: MergeBonus, answer: (confirmed: boolean) => void): void {
    answer(true);
  }

  spawn(units: readonly PrizeUnit[], source: Unit, options: SpawnOptions = {}): readonly PrizeUnit[] {
    const placed: Unit[] = [];
    for (const record of units) {
      const unit = this.put(record, source as Unit & Point, options);
      if (!unit) break;
      placed.push(unit);
    }
    const sound = placed.length < units.length ? 'spawn_fail_effect' : 'spawn_start_effect';
    mirvane.audio?.playSound(url('merge', sound));
    for (const [index, unit] of placed.entries()) unit.onSpawned(source, placed.length - 1 - index, options);
    return units.slice(placed.length);
  }

  onUnitAvailable(): void {}
  addReward(): void {}
  addRewards(): void {}
  calcSpeedUpPrice(): number {
    return 0;
  }
  showSpeedUp(): void {}
  findLocalPass(): undefined {}
  findClanCup(): undefined {}
  updateBuilt(): void {}
}
