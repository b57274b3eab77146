/*
 * Lets time pass without touching the target; backwards it is the same.
 */
import { IntervalAction } from './IntervalAction.ts';

export class Delay extends IntervalAction {
  update(): void {}

  clone(): Delay {
    return new Delay(this.duration);
  }

  override reverse(): Delay {
    return this.clone();
  }
}
