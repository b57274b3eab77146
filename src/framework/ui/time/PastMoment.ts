import { host } from '../../../engine/host.ts';
import { LongTimeout } from './LongTimeout.ts';

/**
 * When something began, 0 if never. Whoever asks after the clock was set back to before that hears that it began just
 * now, so that nobody waits for the old time to come round again.
 */
export class PastMoment {
  constructor(private value = 0) {}

  get time(): number {
    this.value = Math.min(this.value, host.now());
    return this.value;
  }

  set time(value: number) {
    this.value = value;
  }

  /** Milliseconds until so many have passed since then. */
  getLeft(duration: number): number {
    return Math.max(0, this.time + duration - host.now());
  }

  /** Calls back when so many milliseconds have passed since then. */
  wait(duration: number, callback: () => void, { permanent = false } = {}): LongTimeout {
    const getFullTime = () => this.getLeft(duration);
    return new LongTimeout(callback, getFullTime(), { permanent, getFullTime });
  }
}
