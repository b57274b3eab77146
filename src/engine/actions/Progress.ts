/*
 * Passes a changing number to a function and leaves the target alone. From 10 to 30, progress 0.25
 * gives 30 - 20 * 0.75 = 15, and progress 1 gives exactly the last number.
 */
import { IntervalAction } from './IntervalAction.ts';

/** Hands on a value on its way from one number to another. */
export class Progress extends IntervalAction {
  constructor(
    duration: number,
    private readonly from: number,
    private readonly to: number,
    private readonly func: (value: number) => void,
  ) {
    super(duration);
  }

  update(t: number): void {
    this.func(this.to - (this.to - this.from) * (1 - t));
  }

  clone(): Progress {
    return new Progress(this.duration, this.from, this.to, this.func).easedLike(this);
  }

  override reverse(): Progress {
    return new Progress(this.duration, this.to, this.from, this.func).easedLike(this);
  }
}
