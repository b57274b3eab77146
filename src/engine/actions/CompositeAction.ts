import { IntervalAction } from './IntervalAction.ts';

/** The base of actions made of others. They are handed seconds: an endless part has no progress. */
export abstract class CompositeAction extends IntervalAction {
  protected abstract runTo(seconds: number): void;

  update(t: number): void {
    this.runTo(t >= 1 ? this.duration : t * this.duration);
  }

  override stepTo(seconds: number): void {
    if (this.duration === Number.POSITIVE_INFINITY) this.runTo(seconds);
    else super.stepTo(seconds);
  }
}
