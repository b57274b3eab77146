/*
 * Counts a time down in steps of 50 ms, driven by a chain of timeouts that starts in the
 * constructor.
 */
import { host, type TimerId } from '../../../engine/host.ts';
import type { TimeSource } from '../../../framework/ui/views/CountDownView.ts';

const STEP = 50;

/** Time that runs away before the player's eyes: so much of it within the duration. */
export class FastCountdown implements TimeSource {
  onSecond: (left: number) => void = () => {};
  private steps: number;
  private readonly decrement: number;
  private timeout: TimerId | undefined;

  constructor(
    private left: number,
    limit: number,
    duration: number,
  ) {
    this.steps = duration / STEP;
    // For 900000 ms within 3000 ms there are 60 steps of 15000 ms each.
    this.decrement = limit / this.steps;
    this.wait();
  }

  private wait(): void {
    this.timeout = host.setTimeout(() => {
      this.left = Math.max(0, this.left - this.decrement);
      this.steps--;
      this.onSecond(this.left);
      if (this.steps > 0) this.wait();
    }, STEP);
  }

  getTimeLeft(): number {
    return this.left;
  }

  /**
   * Called between steps this ends the chain, since only a step schedules the next.
   */
  remove(): void {
    host.clearTimeout(this.timeout);
  }
}
