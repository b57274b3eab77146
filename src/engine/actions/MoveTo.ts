/*
 * Moves in a straight line to a place, measuring the way at the start. Each update sets the whole
 * position from the end backwards, so other movement meanwhile is overwritten and the end is met
 * exactly.
 */
import type { Point } from '../geometry.ts';
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

export class MoveTo extends IntervalAction {
  private wayX = 0;
  private wayY = 0;

  constructor(
    duration: number,
    private readonly end: Point,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.wayX = this.end.x - target.x;
    this.wayY = this.end.y - target.y;
  }

  update(t: number): void {
    this.target.setPosition(this.end.x - this.wayX * (1 - t), this.end.y - this.wayY * (1 - t));
  }

  clone(): MoveTo {
    return new MoveTo(this.duration, this.end).easedLike(this);
  }
}
