import { scheduler } from '../../../engine/Scheduler.ts';

export interface GameTimer {
  callback(): void;
  /** Milliseconds still to wait. */
  timeLeft: number;
  /** The period of a repeating timer. */
  interval?: number;
}

/** Timers in game time: they stand still while no frames run. */
export class Timeouts {
  /** In the order in which they were set. */
  private readonly timers = new Set<GameTimer>();

  /** Counts before everything else that a frame does. */
  start(): this {
    scheduler.schedule(this, (seconds) => this.update(seconds));
    return this;
  }

  setTimeout(callback: () => void, milliseconds = 0): GameTimer {
    const timer = { callback, timeLeft: milliseconds };
    this.timers.add(timer);
    return timer;
  }

  /** Runs at most once a frame. */
  setInterval(callback: () => void, milliseconds = 0): GameTimer {
    const timer = { callback, timeLeft: milliseconds, interval: milliseconds };
    this.timers.add(timer);
    return timer;
  }

  clearTimeout(timer: GameTimer | undefined): void {
    if (timer) this.timers.delete(timer);
  }

  clearInterval(timer: GameTimer | undefined): void {
    this.clearTimeout(timer);
  }

  update(seconds: number): void {
    const passed = Math.max(seconds * 1000, 0);
    for (const timer of [...this.timers]) {
      if (!this.timers.has(timer)) continue;
      timer.timeLeft -= passed;
      if (timer.timeLeft > 0) continue;
      if (timer.interval === undefined) this.timers.delete(timer);
      else timer.timeLeft = timer.interval;
      timer.callback();
    }
  }
}
