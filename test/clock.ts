import { type Host, setHost, type TimerId } from '../src/engine/host.ts';
import { seededChance } from './chance.ts';

interface Timer {
  id: number;
  time: number;
  callback: () => void;
}

/** A clock that stands still until the test turns it. */
export class TestClock implements Host {
  private timers: Timer[] = [];
  private lastId = 0;
  random = seededChance(1);

  constructor(private time = Date.UTC(2026, 0, 15, 12)) {}

  now(): number {
    return this.time;
  }

  setTimeout(callback: () => void, milliseconds: number): TimerId {
    const id = ++this.lastId;
    this.timers.push({ id, time: this.time + Math.max(0, milliseconds || 0), callback });
    return id;
  }

  clearTimeout(id: TimerId | undefined): void {
    this.timers = this.timers.filter((timer) => timer.id !== id);
  }

  /** Lets time pass and fires what falls due on the way, in order. */
  advance(milliseconds: number): void {
    const end = this.time + milliseconds;
    for (;;) {
      let next: Timer | undefined;
      for (const timer of this.timers)
        if (timer.time <= end && (!next || timer.time < next.time)) next = timer;
      if (!next) break;
      this.timers.splice(this.timers.indexOf(next), 1);
      this.time = Math.max(this.time, next.time);
      next.callback();
    }
    this.time = end;
  }

  /** Time that passes while the machine sleeps: no timer fires before the next `advance`. */
  sleep(milliseconds: number): void {
    this.time += milliseconds;
  }

  /** Somebody sets it back, and what waits goes on waiting for as long as before. */
  setBack(milliseconds: number): void {
    this.time -= milliseconds;
    for (const timer of this.timers) timer.time -= milliseconds;
  }
}

export function useTestClock(time?: number): TestClock {
  const clock = new TestClock(time);
  setHost(clock);
  return clock;
}
