import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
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
  private time: number;
  private timeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { time }: UnitRecord,
  ) {
    this.time = pastTime(unit, time);
    if (this.time > 0) this.rest();
  }

  onStateChanged(): void {}
  onTeleportUnit(_traveller: UnitReference): void {}
  openGuide(): unknown {
    return undefined;
  }

  save(record: UnitRecord): void {
    if (this.time > 0) record.time = this.time;
  }

  destructor(): void {
    this.timeout?.remove();
  }

  isRunning(): boolean {
    return this.getTimeLeft() > 0;
  }

  getTimeLeft(): number {
    return Math.max(0, this.time + Portal.REFRESH_DURATION - host.now());
  }

  private rest(): void {
    this.timeout = new LongTimeout(() => this.complete(), this.getTimeLeft());
  }

  canAcceptDraggable({ code }: Unit): boolean {
    return !this.isRunning() && ACCEPTED_CODES.includes(code);
  }

  acceptDraggable(traveller: Unit): void {
    const { unit } = this;
    const { code, stage } = traveller;
    this.time = host.now();
    this.rest();
    unit.save();
    mirvane.pockets[SLOT_MAIN]!.addUnits({ code, stage });
    traveller.getDnDAccepted(unit);
    this.onStateChanged();
    this.onTeleportUnit({ code, stage });
  }

  complete(): void {
    this.timeout?.remove();
    this.time = 0;
    this.unit.save();
    this.onStateChanged();
  }

  handleClick(): boolean {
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
