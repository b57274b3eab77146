import { host } from './host.ts';
import { parseInterval } from './util/intervals.ts';

/** Timestamps that are forgotten after a sliding interval. */
export class EventsQueue {
  private data: number[] = [];
  private readonly interval: number;

  constructor(interval: string) {
    this.interval = parseInterval(interval);
  }

  add(time: number): void {
    this.data.push(time);
    this.data.sort((a, b) => a - b);
    this.shrink();
  }

  shrink(): void {
    const now = host.now();
    while (this.data.length > 0 && this.data[0]! + this.interval <= now) this.data.shift();
  }

  first(): number | undefined {
    this.shrink();
    return this.data[0];
  }

  size(): number {
    this.shrink();
    return this.data.length;
  }

  /** Milliseconds until the oldest entry expires; zero or less when it already has. */
  getShrinkLeftTime(): number | undefined {
    return this.data.length > 0 ? this.data[0]! + this.interval - host.now() : undefined;
  }
}
