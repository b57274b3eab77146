/*
 * Fades from the opacity found at the start to a given one.
 */
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

export class FadeTo extends IntervalAction {
  private way = 0;

  constructor(
    duration: number,
    private readonly opacity: number,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.way = this.opacity - target.opacity;
  }

  update(t: number): void {
    // Counted back from the goal, so it is met exactly at 1. From 255 to 55 the way is -200, and
    // halfway gives 155.
    this.target.opacity = this.opacity - this.way * (1 - t);
  }

  clone(): FadeTo {
    return new FadeTo(this.duration, this.opacity).easedLike(this);
  }
}
