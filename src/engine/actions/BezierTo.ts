/*
 * Converts places in the parent into offsets from the target at each start, then leaves the
 * movement to the relative curve.
 */
import type { Node } from '../Node.ts';
import { Action } from './Action.ts';
import { type Bezier, BezierBy } from './BezierBy.ts';

/** Moves along a cubic curve whose points are places in the parent. */
export class BezierTo extends BezierBy {
  constructor(
    duration: number,
    private readonly places: Bezier,
  ) {
    super(duration, places);
  }

  override startWithTarget(target: Node): void {
    const seen = ({ x, y }: { x: number; y: number }) => ({ x: x - target.x, y: y - target.y });
    const [first, second, end] = this.places;
    // Must come before the base's start, which reads the last of these points to work out the end.
    this.points = [seen(first), seen(second), seen(end)];
    super.startWithTarget(target);
  }

  override clone(): BezierTo {
    // Copies the original places, as the offsets hold for one start only.
    return new BezierTo(this.duration, this.places).easedLike(this);
  }

  override reverse(): undefined {
    Action.prototype.reverse.call(this);
  }
}
