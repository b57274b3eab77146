/*
 * Turns by an angle from the rotation found at the start. Each update is worked out from that
 * start, so other turning meanwhile is overwritten: from 30 by 90, halfway is 75.
 */
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

export class RotateBy extends IntervalAction {
  private start = 0;

  constructor(
    duration: number,
    private readonly turn: number,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.start = target.rotation;
  }

  update(t: number): void {
    this.target.rotation = this.start + this.turn * t;
  }

  clone(): RotateBy {
    return new RotateBy(this.duration, this.turn).easedLike(this);
  }

  override reverse(): RotateBy {
    return new RotateBy(this.duration, -this.turn).easedLike(this);
  }
}
