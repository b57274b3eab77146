import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { mirvane } from '../../mirvane.ts';
import { Chest, type ChestOptions } from './Chest.ts';

export interface DailyChestOptions extends Partial<ChestOptions> {
  isNewUser: boolean;
  /** Milliseconds. */
  interval?: number;
}

/** A chest that opens again by itself, after the same time each time. */
export class DailyChest extends Chest<{ nextTime: number }> {
  readonly interval: number;
  /** When it opens. */
  when = 0;
  protected countdown: CountDown | undefined;
  onUnlockingStarted: () => void = () => {};

  constructor({ interval, ...options }: DailyChestOptions) {
    super({ storage: DataLoaderTypes.DAILY_CHEST, ...options });
    this.interval = interval ?? parseInterval(mirvane.config.debugMode ? '10 minutes' : '3 hours');
  }

  protected override initializeForNewUser(): void {
    this.locked = true;
    this.startUnlockFromScratch();
  }

  protected override fromJSON(value: unknown): void {
    this.locked = true;
    this.setWhenUnlock(isRecord(value) ? new RecordFields(value).number('nextTime') : undefined);
  }

  protected override toJSON(): { nextTime: number } {
    return { nextTime: this.when };
  }

  private startUnlockFromScratch(): void {
    this.setWhenUnlock(host.now() + this.interval);
  }

  override open(): void {
    this.locked = true;
    this.startUnlockFromScratch();
    this.changeLockedListener();
  }

  /** Never later than one period from now, whatever the clock said once. */
  setWhenUnlock(time = host.now()): void {
    this.when = Math.min(time, host.now() + this.interval);
    this.save();
    this.resetUnlockCountdown();
  }

  /** For the player's other devices. */
  getInfo(): { event: number } {
    return { event: this.when };
  }

  /** It was opened on another device. No chest stays closed for longer than its time. */
  updateInfo(info: unknown): void {
    const time = isRecord(info) ? (new RecordFields(info).number('event') ?? 0) : 0;
    if (time <= this.when || time > host.now() + this.interval) return;
    this.locked = true;
    this.setWhenUnlock(time);
    this.changeLockedListener();
  }

  protected resetUnlockCountdown(): void {
    const left = this.when - host.now();
    if (this.countdown) this.countdown.resetTimeLeft(left);
    else this.countdown = new CountDown(left, { onFinish: () => this.unlock(), permanent: true });
    this.onUnlockingStarted();
  }
}
