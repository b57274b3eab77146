/*
 * Takes a node from the scale it has at the start to a fixed one, placing each step back from the
 * goal by what is left of the way.
 */
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

export class ScaleTo extends IntervalAction {
  private wayX = 0;
  private wayY = 0;

  constructor(
    duration: number,
    private readonly scaleX: number,
    private readonly scaleY = scaleX,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.wayX = this.scaleX - target.scaleX;
    this.wayY = this.scaleY - target.scaleY;
  }

  update(t: number): void {
    // At t = 1 the way drops out, so the goal is met without rounding.
    this.target.setScale(this.scaleX - this.wayX * (1 - t), this.scaleY - this.wayY * (1 - t));
  }

  clone(): ScaleTo {
    return new ScaleTo(this.duration, this.scaleX, this.scaleY).easedLike(this);
  }
}
