import { EventsQueue } from '../../engine/EventsQueue.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { NO_ACTION } from '../../engine/util/callbacks.ts';
import { parseInterval } from '../../engine/util/intervals.ts';

/** A task tried this soon after it was queued does not wait for its delay. */
const PROMPT = 100;

export interface ExecutorPoolOptions {
  /** The most tasks that start within one interval. */
  amount?: number;
  interval?: string;
  delay?: string;
}

/** Runs tasks in order, no more than so many in each stretch of time. */
export class ExecutorPool {
  private readonly amount: number;
  private readonly delay: number;
  private readonly events: EventsQueue;
  private readonly tasks: { callback: () => unknown; time: number }[] = [];
  private timeout: TimerId | undefined;

  constructor({ amount = 1000, interval = '1 second', delay = '0 second' }: ExecutorPoolOptions = {}) {
    this.amount = amount;
    this.delay = parseInterval(delay);
    this.events = new EventsQueue(interval);
  }

  /** A task that returns `NO_ACTION` does not count against the amount. */
  execute(callback: () => unknown): void {
    this.tasks.push({ callback, time: host.now() });
    this.processFirst();
  }

  processFirst(): void {
    host.clearTimeout(this.timeout);
    while (this.tasks.length > 0) {
      const now = host.now();
      const wait = this.waitingTime(now);
      if (wait > 0) {
        this.timeout = host.setTimeout(() => this.processFirst(), wait);
        return;
      }
      const { callback } = this.tasks.shift()!;
      if (callback() !== NO_ACTION) this.events.add(now);
    }
  }

  private waitingTime(now: number): number {
    const { time } = this.tasks[0]!;
    if (time + PROMPT < now && now < time + this.delay) return time + this.delay - now;
    return this.events.size() >= this.amount ? (this.events.getShrinkLeftTime() ?? 0) : 0;
  }
}
