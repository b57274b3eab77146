import { host, type TimerId } from '../../../engine/host.ts';
import { CountDown, type CountDownOptions } from './CountDown.ts';
import { INTERVAL } from './CountDownManager.ts';

/** Calls back once after a time of any length, sleep included. Delays up to one tick take a page timer. */
export class LongTimeout extends CountDown {
  private timeout: TimerId | undefined;

  constructor(callback: () => void, delay: number, options?: CountDownOptions) {
    const long = delay > INTERVAL;
    super(long ? delay : undefined, long ? { ...options, onFinish: callback } : {});
    if (!long) this.timeout = host.setTimeout(callback, Math.max(delay, 0));
  }

  override remove(): void {
    host.clearTimeout(this.timeout);
    this.timeout = undefined;
    super.remove();
  }
}

/** Ends a timer of any kind: one of the page, or a countdown. */
export function cancelTimer(timer: TimerId | CountDown | undefined): void {
  if (timer instanceof CountDown) timer.remove();
  else host.clearTimeout(timer);
}
