/*
 * Lets a unit finish building sites by spending a stock of milliseconds. A call to buildInstantly
 * claims the site, moves the unit beside it if there is room, releases an ordinary worker and
 * starts a timer. When the timer fires, doMagic frees the claim, charges the stock and hands the
 * time to the site. The stock is saved with the unit, and once it reaches zero the unit is
 * replaced by stage 0 of its own family.
 */
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { InstantWorkerGuideOptions } from '../../units/families/names.ts';
import { replace } from '../game/spawning.ts';
import type { Buildable } from './Buildable.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** The work that a fresh one can do. */
const LIMIT = parseInterval('1 hour');
export const BUILDING_ANIMATION_TIME = 5500;

/** Finishes building sites by magic until its time is used up; then it begins anew as a simple piece. */
export class InstantWorker implements Component {
  readonly kind = 'InstantWorker';
  /** Milliseconds of work left. */
  limit: number;
  /** The site at which it is doing its magic. */
  assignment: Buildable | undefined;
  onStartMagic: (buildable: Buildable) => void = () => {};
  onFinishMagic: (buildable: Buildable) => void = () => {};
  onUpdateProgress: () => void = () => {};
  onDestructor: () => void = () => {};

  constructor(
    readonly unit: Unit,
    record: UnitRecord,
  ) {
    // A missing, zero or unreadable limit becomes the full hour, and a larger one is cut to it:
    // 1,800,000 stays as it is, while 7,200,000 becomes 3,600,000.
    this.limit = Math.min(Number(record.limit) || LIMIT, LIMIT);
    const { onInfoOpened, onInfoClosed } = unit;
    // The unit's earlier handlers still run first. They were taken off the object, so they need
    // call() to get the unit back as their "this".
    unit.onInfoOpened = () => {
      onInfoOpened.call(unit);
      this.onUpdateProgress();
    };
    unit.onInfoClosed = (hasAction) => {
      onInfoClosed.call(unit, hasAction);
      this.onUpdateProgress();
    };
  }

  save(record: UnitRecord): void {
    record.limit = this.limit;
  }

  destructor(): void {
    this.unit.game.workers.removeInstant(this);
    this.onDestructor();
  }

  isWorking(): boolean {
    return this.assignment !== undefined;
  }

  isFresh(): boolean {
    return this.limit === LIMIT;
  }

  getPercentage(): number {
    return (100 * this.limit) / LIMIT;
  }

  /** Of the site at which it works. */
  getFullJobTime(): number | undefined {
    return this.assignment?.getFullTime();
  }

  buildInstantly(buildable: Buildable): void {
    const { unit } = this;
    const { workers, counter, map } = gameOf(unit);
    // One job at a time, and one instant worker for each site. A second call during the animation
    // changes nothing.
    if (this.assignment || workers.findInstantAssigned(buildable)) return;
    const site = buildable.unit;
    const slot = map.findEmptySlot(site.x!, site.y!, unit);
    if (slot) unit.move(slot.x, slot.y);
    // Releasing the ordinary worker may credit the time he has spent and so finish the site.
    // Completion is therefore checked only afterwards, before the claim is made.
    workers.findAssigned(site)?.completeAssignment();
    if (buildable.isCompleted()) return;
    this.assignment = buildable;
    this.onStartMagic(buildable);
    counter.setTimeout(() => this.doMagic(buildable), BUILDING_ANIMATION_TIME);
  }

  private doMagic(buildable: Buildable): void {
    const { unit } = this;
    const site = buildable.unit;
    // Cleared before the checks below, so that an early return leaves the worker free for another
    // site with its stock untouched.
    this.assignment = undefined;
    this.onFinishMagic(buildable);
    // Either of them may have left the board meanwhile.
    if (!unit.isOnBoard() || !site.isOnBoard() || buildable.isCompleted()) return;
    // With 3,600,000 left, a site that needs 600,000 leaves 3,000,000. A site that needs 7,200,000
    // takes the whole hour, stays unfinished and uses the worker up.
    const spent = Math.min(this.limit, buildable.time);
    buildable.endWork(spent);
    if (!buildable.isCompleted()) mirvane.dailyTasks.addProgress('USE_WORKER');
    this.limit -= spent;
    unit.save();
    this.onUpdateProgress();
    if (this.limit > 0) return;
    mirvane.dailyTasks.addProgress('USE_UP_INSTANT_WORKER');
    replace(gameOf(unit), unit, { code: unit.code, stage: 0 });
  }

  getInfo(): UnitInfo {
    const { unit, limit } = this;
    return {
      title: unit,
      duration: limit,
      remains: { value: limit, total: LIMIT },
      windowParameters: { unit, guideOptions: InstantWorkerGuideOptions },
    };
  }
}
