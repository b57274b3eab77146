/*
 * Keeps two sets of runners by target: timers, which gather frame time until a call is due, and
 * updates, which pass each frame's seconds straight to their target. A frame is step, which begins
 * it and runs the timers, then stepUpdates. Pausing, resuming and unscheduleAll reach both sets.
 */
import { beginFrame, FrameRunner, FrameRunners, HAIR } from './FrameRunners.ts';

type Callback = (seconds: number) => void;

class Timer extends FrameRunner {
  private elapsed = 0;

  constructor(
    readonly callback: Callback,
    private readonly interval: number,
    private repeat: number,
    /** Time to the next call. */
    private due: number,
  ) {
    super();
  }

  step(seconds: number): boolean {
    this.elapsed += seconds;
    // HAIR lets a sum of frame times count that rounding has left just short. A long frame is made
    // up call by call: with 0.5 due and an interval of 0.5, 2 seconds give four calls of 0.5 each.
    while (this.elapsed + HAIR >= this.due) {
      const passed = this.interval > 0 ? this.due : this.elapsed;
      this.elapsed -= passed;
      this.due = this.interval;
      // Counted before the call, so that goesOnAfterError is right when the callback throws: at
      // the last call 0 has already become -1.
      const goesOn = this.repeat-- > 0;
      this.callback(passed);
      if (!goesOn || this.removed) return false;
      // Without an interval, due is now 0 and would be reached again at once, without end.
      if (this.interval <= 0) break;
    }
    return true;
  }

  override goesOnAfterError(): boolean {
    return this.repeat >= 0;
  }
}

interface Updated {
  update(seconds: number): void;
}

class Update extends FrameRunner {
  constructor(override readonly target: Updated) {
    super();
  }

  step(seconds: number): boolean {
    this.target.update(seconds);
    return true;
  }

  override goesOnAfterError(): boolean {
    return true;
  }
}

/** Timers and updates in game time, in seconds. */
export class Scheduler {
  private timers = new FrameRunners<Timer>();
  private updates = new FrameRunners<Update>();

  /**
   * Calls back every `interval` seconds (0: each frame), `repeat` times more after the first call, which
   * comes after `delay` or else after one interval. Scheduling a function again starts it anew.
   */
  schedule(
    target: object,
    callback: Callback,
    interval = 0,
    repeat = Number.POSITIVE_INFINITY,
    delay = 0,
    paused = false,
  ): void {
    this.unschedule(target, callback);
    this.timers.add(target, new Timer(callback, interval, repeat, delay || interval), paused);
  }

  unschedule(target: object, callback: Callback): void {
    const timer = this.timers.of(target).find((other) => other.callback === callback);
    if (timer) this.timers.remove(timer);
  }

  /**
   * Looks at timers only; a scheduled update does not count.
   */
  isWaiting(target: object): boolean {
    return this.timers.of(target).length > 0;
  }

  unscheduleAll(target: object): void {
    this.timers.removeAll(target);
    this.updates.removeAll(target);
  }

  scheduleUpdate(target: Updated, paused = false): void {
    // A second request changes nothing, not even whether the update is paused.
    if (this.updates.of(target).length === 0) this.updates.add(target, new Update(target), paused);
  }

  unscheduleUpdate(target: object): void {
    this.updates.removeAll(target);
  }

  pause(target: object): void {
    this.timers.pause(target);
    this.updates.pause(target);
  }

  resume(target: object): void {
    this.timers.resume(target);
    this.updates.resume(target);
  }

  /** Begins a frame: runs the timers that are due. */
  step(seconds: number): void {
    beginFrame();
    this.timers.step(seconds);
  }

  stepUpdates(seconds: number): void {
    this.updates.step(seconds);
  }
}

export const scheduler = new Scheduler();
