/*
 * Keeps how much work a building site still needs and links it with the workers who do it.
 * startBuilding sends an ordinary worker, while assignInstantWorker or a dragged unit brings an
 * instant one. When a worker stops, endWork asks the unit to suspend or complete the building; the
 * remaining time itself changes in buildingSuspend and buildingComplete. Three callbacks let a
 * view follow along.
 */
import { parseInterval } from '../../engine/util/intervals.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { START_BUILDING } from '../game/events.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { InfoButtons, UnitInfo } from './UnitInfo.ts';

/** A building site: a worker has to work on it before the unit is of use. */
export class Buildable implements Component {
  readonly kind = 'Buildable';
  /** Milliseconds of work still to do. */
  time: number;
  onCompletion: () => void = () => {};
  onHideDetails: () => void = () => {};
  onShowDetails: () => void = () => {};

  constructor(
    readonly unit: Unit,
    record: UnitRecord,
  ) {
    // A record without a time, or with 0, starts with the full time.
    this.time = Number(record.time) || this.getFullTime();
    unit.onInfoOpened = () => this.onHideDetails();
    unit.onInfoClosed = (hasAction) => {
      if (!hasAction) this.onShowDetails();
    };
  }

  save(record: UnitRecord): void {
    if (!this.isCompleted()) record.time = this.time;
  }

  /** Milliseconds that a worker still has to spend here, if any. */
  getWork(): number | undefined {
    return this.isCompleted() ? undefined : this.time;
  }

  /** A worker stops after so much time. Others may have finished the unit meanwhile: it is paid for only once. */
  endWork(spent: number): void {
    // With 5000 left, 3000 spent suspends, and buildingSuspend(3000) leaves 2000; 5000 or more
    // spent completes. Once the time is 0, neither call is made.
    if (this.time > spent) this.unit.suspendBuilding(spent);
    else if (!this.isCompleted()) this.unit.completeBuilding();
  }

  getFullTime(): number {
    return parseInterval(this.unit.getData().buildable!);
  }

  isCompleted(): boolean {
    return this.time <= 0;
  }

  startBuilding(): void {
    const { unit } = this;
    const game = gameOf(unit);
    if (game.workers.findAssigned(unit) || game.workers.findInstantAssigned(this)) return;
    const worker = game.workers.findFree();
    // With nobody free the hint appears, and the optional call below yields undefined, so the
    // details are shown again.
    if (!worker) game.workersBusyHint();
    if (worker?.assign(unit)) gameEvent(START_BUILDING, { affected: unit });
    else this.onShowDetails();
  }

  assignInstantWorker(): void {
    gameOf(this.unit).workers.listInstantFree()[0]?.buildInstantly(this);
  }

  buildingSuspend(spent: number): void {
    this.time -= spent;
    this.onShowDetails();
  }

  buildingComplete(): void {
    // Set before the callbacks run, so that they already find isCompleted true.
    this.time = 0;
    this.onCompletion();
    this.onShowDetails();
  }

  canAcceptDraggable(dragged: Unit): boolean {
    if (this.isCompleted() || !dragged.findComponent('InstantWorker')) return false;
    // One instant worker at a time: a second is refused while the first is assigned.
    return !gameOf(this.unit).workers.findInstantAssigned(this);
  }

  acceptDraggable(dragged: Unit): void {
    dragged.findComponent('InstantWorker')?.buildInstantly(this);
  }

  getInfo(): UnitInfo | undefined {
    const { workers } = gameOf(this.unit);
    if (this.isCompleted() || workers.findInstantAssigned(this)) return undefined;
    const buttons: InfoButtons = { build: () => this.startBuilding() };
    if (workers.hasInstant()) buttons.instant = () => this.assignInstantWorker();
    return { title: 'Buildable.info.title', duration: this.time, buttons };
  }
}
