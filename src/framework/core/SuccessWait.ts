/*
 * Repeats a task until it succeeds, fails with a 404 or is cancelled. run() hands the task a pair
 * of callbacks, and another failure sets a timer that calls run() again after 30 seconds. Once
 * inactive, it ignores late answers and further runs.
 */
import { host, type TimerId } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { checkStatus } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';

const RETRY_DELAY = parseInterval('30 seconds');

export interface TaskAnswer {
  onSuccess(): void;
  onFailure(error?: unknown): void;
}

/** Tries a task again and again until it succeeds. What does not exist is given up at once. */
export class SuccessWait implements TaskAnswer {
  private active = true;
  private timeout: TimerId | undefined;
  private readonly callback: () => void;

  constructor(
    private readonly task: (answer: TaskAnswer) => void,
    callback: () => void,
    /** Called when the task is given up. */
    private readonly onGivenUp: () => void = () => {},
  ) {
    this.callback = once(callback);
  }

  run(): this {
    if (!this.active) return this;
    // A run started from outside replaces the retry that is pending, so that the two do not both
    // happen.
    host.clearTimeout(this.timeout);
    this.task({ onSuccess: () => this.onSuccess(), onFailure: (error) => this.onFailure(error) });
    return this;
  }

  onSuccess(): void {
    if (!this.active) return;
    // Inactive before the callback runs, so an answer repeated from inside it has no effect.
    this.cancel();
    this.callback();
  }

  onFailure(error?: unknown): void {
    if (!this.active) return;
    if (checkStatus(error, 404)) {
      console.log('receive 404');
      this.cancel();
      this.onGivenUp();
      return;
    }
    host.clearTimeout(this.timeout);
    this.timeout = host.setTimeout(() => this.run(), RETRY_DELAY);
  }

  cancel(): void {
    this.active = false;
    host.clearTimeout(this.timeout);
  }
}
