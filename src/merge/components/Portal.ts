/*
 * Accepts a crystal or a worker dropped on the unit, adds it to the pocket of the main slot, and
 * then rests for a day. The time in used carries the whole state: it decides whether a traveller
 * is accepted, how long the rest still lasts and what is saved. acceptDraggable sets it and starts
 * the timeout; complete, called by that timeout or by the speedup button, puts it back to 0.
 */
import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import type { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import type { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Component } from './Component.ts';
import { openAtUnit } from './openAtUnit.ts';
import { pastTime } from './pastTime.ts';
import type { UnitInfo } from './UnitInfo.ts';

const ACCEPTED_CODES = ['crystal', 'worker'];

/** Once a day it sends a crystal or a worker home to the main board. */
export class Portal implements Component {
  static readonly REFRESH_DURATION = ONE_DAY;

  readonly kind = 'Portal';
  /** When it was last used; 0 while it can be used. */
  private readonly used: PastMoment;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { time }: UnitRecord,
  ) {
    this.used = pastTime(unit, time);
    // A stored time means that the rest was not completed before saving; the wait resumes from
    // that old moment, not from now.
    if (this.used.time > 0) this.rest();
  }

  onStateChanged(): void {}
  onTeleportUnit(_traveller: UnitReference): void {}
  openGuide(): unknown {
    return undefined;
  }

  save(record: UnitRecord): void {
    if (this.used.time > 0) record.time = this.used.time;
  }

  destructor(): void {
    this.timeout?.remove();
  }

  isRunning(): boolean {
    return this.getTimeLeft() > 0;
  }

  getTimeLeft(): number {
    return this.used.getLeft(Portal.REFRESH_DURATION);
  }

  private rest(): void {
    this.timeout = this.used.wait(Portal.REFRESH_DURATION, () => this.complete());
  }

  canAcceptDraggable({ code }: Unit): boolean {
    return !this.isRunning() && ACCEPTED_CODES.includes(code);
  }

  /**
   * Relies on canAcceptDraggable having agreed, as neither the code nor the rest is checked again
   * here.
   */
  acceptDraggable(traveller: Unit): void {
    const { unit } = this;
    const { code, stage } = traveller;
    // Set before rest and save, because the wait counts from it and the record stores it.
    this.used.time = host.now();
    this.rest();
    unit.save();
    mirvane.pockets[SLOT_MAIN]!.addUnits({ code, stage });
    traveller.getDnDAccepted(unit);
    this.onStateChanged();
    this.onTeleportUnit({ code, stage });
  }

  complete(): void {
    // After a speedup the old timeout would still be pending and could end a later rest too early.
    this.timeout?.remove();
    this.used.time = 0;
    this.unit.save();
    this.onStateChanged();
  }

  handleClick(): boolean {
    // A resting portal leaves the tap alone; in that same state getInfo offers the countdown and
    // the speedup.
    if (this.isRunning()) return false;
    this.unit.squeeze();
    this.openGuideWindow();
    return true;
  }

  openGuideWindow(): void {
    openAtUnit(this.unit, { focus: 'PortalGuideWindow' }, () => this.openGuide());
  }

  getInfo(): UnitInfo | undefined {
    if (!this.isRunning()) return undefined;
    const { unit } = this;
    const duration = this.getTimeLeft();
    const speedup = { unit, duration, action: () => this.complete() };
    return { title: unit, countdown: duration, buttons: { speedup } };
  }
}
