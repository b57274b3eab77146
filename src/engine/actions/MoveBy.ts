import type { Point } from '../geometry.ts';
import { PathAction } from './PathAction.ts';

export class MoveBy extends PathAction {
  constructor(
    duration: number,
    protected readonly way: Point,
  ) {
    super(duration);
  }

  protected fromEnd(t: number, place: Point): void {
    place.x = this.way.x * (t - 1);
    place.y = this.way.y * (t - 1);
  }

  clone(): MoveBy {
    return new MoveBy(this.duration, this.way).easedLike(this);
  }

  override reverse(): MoveBy {
    return new MoveBy(this.duration, { x: -this.way.x, y: -this.way.y }).easedLike(this);
  }
}
