import { addCleaner } from '../../../engine/cleaners.ts';
import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { CountDownManager } from './CountDownManager.ts';

export interface CountDownOptions {
  onFinish?(): void;
  /** Called on every tick with the exact milliseconds left. */
  onTick?(left: number): void;
  /** The countdown belongs to a model and outlives the views that show it. */
  permanent?: boolean;
  /** It belongs to this window: it outlives the views that come and go there, and ends with it. */
  owner?: Node;
  /** Goes on while the other countdowns are paused or muted. */
  ignorePaused?: boolean;
  /** Milliseconds when it has to begin anew; as many as the last time when not given. */
  getFullTime?(): number;
}

function silent(): void {}

/**
 * Counts down to a moment of real time, so time that passes while the page sleeps counts as well. It ends with the
 * first tick at or after that moment, never early. Once the clock was set back to before its beginning it begins anew, or it
 * would wait for the old time to come round again.
 */
export class CountDown {
  onFinish: () => void;
  onTick: (left: number) => void;
  /** For the view that shows the countdown. */
  onSecond: (left: number) => void = silent;
  readonly permanent: boolean;
  readonly ignorePaused: boolean;
  private readonly getFullTime: () => number;
  timeStart: number | undefined;
  timeFinish: number | undefined;
  timeStop: number | undefined;
  private interval: number | undefined;

  /** With no time left it finishes before the constructor returns; without a time it waits for `resetTimeLeft`. */
  constructor(milliseconds: number | undefined, options: CountDownOptions = {}) {
    this.onFinish = options.onFinish ?? silent;
    this.onTick = options.onTick ?? silent;
    this.permanent = options.permanent ?? options.owner !== undefined;
    addCleaner(options.owner, () => this.remove());
    this.ignorePaused = options.ignorePaused ?? false;
    this.getFullTime = options.getFullTime ?? (() => this.timeFinish! - this.timeStart!);
    if (milliseconds === undefined) return;
    if (milliseconds > 0) this.resetTimeLeft(milliseconds);
    else this.onFinish();
  }

  /** Moves the end of a running countdown, or starts a finished one again. */
  resetTimeLeft(milliseconds: number): void {
    this.timeStart = host.now();
    this.timeFinish = this.timeStart + milliseconds;
    this.timeStop = undefined;
    this.interval ??= CountDownManager.addListener(this);
  }

  isRunning(): boolean {
    return this.interval !== undefined;
  }

  getTimeLeft(): number {
    if (this.timeFinish === undefined) return 0;
    if (this.timeStop !== undefined) return this.timeFinish - this.timeStop;
    return Math.max(this.timeFinish - host.now(), 0);
  }

  /** Freezes the time left. */
  stop(): void {
    this.remove();
    this.timeStop = host.now();
  }

  /** After this the countdown never calls out again. */
  remove(): void {
    this.unregister();
    this.onFinish = silent;
    this.onTick = silent;
    this.onSecond = silent;
  }

  nextSecond(now: number): void {
    if (now < this.timeStart!) this.resetTimeLeft(this.getFullTime());
    const left = Math.max(this.timeFinish! - now, 0);
    this.onTick(left);
    this.onSecond(left);
    // A callback may have moved the end or ended the countdown.
    if (left > 0 || !this.isRunning() || this.timeFinish! > now) return;
    this.unregister();
    this.onFinish();
  }

  private unregister(): void {
    if (this.interval === undefined) return;
    CountDownManager.removeListener(this.interval);
    this.interval = undefined;
  }
}
