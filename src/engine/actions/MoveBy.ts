import type { Point } from '../geometry.ts';
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

/** Parts of a point; sums of many small steps miss a round place by less. */
const GRAIN = 1e9;

function settle(place: number): number {
  return Math.round(place * GRAIN) / GRAIN;
}

/**
 * Moves by an offset. What else moves the node meanwhile adds up with it. Hundreds of moves run in a frame, so each
 * remembers nothing but how far it is.
 */
export class MoveBy extends IntervalAction {
  private last = 0;
  private readonly wayX: number;
  private readonly wayY: number;

  constructor(duration: number, way: Point) {
    super(duration);
    this.wayX = way.x;
    this.wayY = way.y;
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.last = 0;
  }

  update(t: number): void {
    const { target } = this;
    const step = t - this.last;
    this.last = t;
    const x = target.x + this.wayX * step;
    const y = target.y + this.wayY * step;
    if (t === 1) target.setPosition(settle(x), settle(y));
    else target.setPosition(x, y);
  }

  clone(): MoveBy {
    return new MoveBy(this.duration, { x: this.wayX, y: this.wayY }).easedLike(this);
  }

  override reverse(): MoveBy {
    return new MoveBy(this.duration, { x: -this.wayX, y: -this.wayY }).easedLike(this);
  }
}
