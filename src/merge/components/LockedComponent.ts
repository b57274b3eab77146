/*
 * Holds a unit locked until a clock that the player starts has run out. The lock has three states,
 * all told by lockTime: undefined is open, a moment of 0 waits for the player, and a later moment
 * is running. Both start() and a restored record go through startUnlocking, which sets the timer.
 * The timer and the speed-up window both end in unlock(), and each change is passed on to the
 * unit's other components.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { ONE_HOUR, parseInterval } from '../../engine/util/intervals.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { pastTime } from './pastTime.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** By stage. Without a duration there is no lock. */
const LOCKTIME = {
  resourceChest: ['0 minutes', '45 seconds', '5 minutes'].map(parseInterval),
  chest: ['10 minutes', '1 hour', '24 hours'].map(parseInterval),
};

/** A padlock. The player sets its clock going, and it opens when the time is over. */
export class LockedComponent implements Component {
  readonly kind = 'LockedComponent';
  readonly harvestDuration: number;
  /** When its clock was started; 0 while it waits for that, nothing without a lock. */
  private lockTime: PastMoment | undefined;
  private lockTimeout: LongTimeout | undefined;

  constructor(
    private readonly unit: Unit,
    { lock, lockTime }: UnitRecord,
  ) {
    const isResource = unit.getData().resourceChest;
    const times = isResource ? LOCKTIME.resourceChest : unit.getType() === 'chest' ? LOCKTIME.chest : [];
    // A chest of stage 1 takes an hour, a resource chest of stage 1 takes 45 seconds. Other units
    // and stages beyond the lists fall back to an hour. The operator must be ?? because the 0 of
    // the first resource chest is a real value, which the check below reads as no lock.
    this.harvestDuration = times[unit.stage] ?? ONE_HOUR;
    if (typeof lockTime === 'number' && lockTime > 0) {
      this.lockTime = pastTime(unit, lockTime);
      this.startUnlocking();
    } else if ((lock || lockTime === 0) && this.harvestDuration > 0) this.lockTime = new PastMoment();
  }

  onStartUnlock(): void {}
  onUnlock(): void {}

  save(record: UnitRecord): void {
    // A waiting lock is written as 0, which the constructor tells apart from a missing value.
    if (this.isLockActive()) record.lockTime = this.lockTime?.time;
  }

  destructor(): void {
    this.lockTimeout?.remove();
  }

  isLockActive(): boolean {
    return this.lockTime !== undefined;
  }

  isUnlockInProcess(): boolean {
    return !!this.lockTime?.time;
  }

  getTimeLeft(): number {
    const { harvestDuration, lockTime } = this;
    return lockTime?.time ? lockTime.getLeft(harvestDuration) : harvestDuration;
  }

  /** The player sets the clock going. */
  start(): void {
    this.lockTime = new PastMoment(host.now());
    this.startUnlocking();
    this.unit.save();
    mirvane.audio.playSound(url('merge', 'unitlock_start_unlock'));
  }

  private startUnlocking(): void {
    const left = this.getTimeLeft();
    if (left > 0) {
      // The timer measures from the saved start, so time that passed while the game was closed
      // counts.
      this.lockTimeout = this.lockTime?.wait(this.harvestDuration, () => this.unlock());
      gameOf(this.unit).pushes.updateLocks();
      this.onStartUnlock();
    }
    // The time ended while the game was closed: the lock is simply gone, and the others hear of it once they are there.
    else {
      this.lockTime = undefined;
      // This path goes to remove() and not to unlock(), so neither onUnlock nor the opening sound
      // follows. The zero delay lets the constructor return before the unit is saved.
      this.lockTimeout = new LongTimeout(() => this.remove(), 0);
    }
    this.informComponents();
  }

  unlock(): void {
    // The timer and the speed-up window can both arrive here. The second finds no lock, so
    // onUnlock runs once.
    if (!this.isLockActive()) return;
    this.remove();
    this.onUnlock();
    mirvane.audio.playSound(url('merge', 'unitlock_open'));
  }

  private remove(): void {
    // Must come first: save() and the components that are informed below ask whether the lock is
    // active.
    this.lockTime = undefined;
    this.lockTimeout?.remove();
    gameOf(this.unit).pushes.updateLocks();
    this.unit.save();
    this.informComponents();
  }

  private informComponents(): void {
    for (const component of this.unit.components) component.lockStateUpdate?.();
  }

  /** A locked unit can do nothing else. */
  handleClick(): boolean {
    if (this.isUnlockInProcess()) {
      const { meta } = mirvane;
      const options = {
        timeLeft: this.getTimeLeft(),
        totalDuration: this.harvestDuration,
        eventName: EVENTS.SPENT.UNLOCK,
        callback: () => this.unlock(),
      };
      meta.displayIfFree({
        focus: 'ConfirmSpeedUpWindowLock',
        action: (done) => meta.openWindow(done, () => mirvane.openConfirmSpeedUpWindow(options)),
      });
    }
    return this.isLockActive();
  }

  getInfo(): UnitInfo | undefined {
    // Only a waiting lock has this panel. An open unit and one whose clock is running both give
    // undefined.
    if (this.lockTime?.time !== 0) return undefined;
    return {
      title: { image: frame('merge', 'unit_lock_png'), title: 'Locked' },
      duration: this.getTimeLeft(),
      buttons: { unlock: { action: () => this.start() } },
    };
  }
}
