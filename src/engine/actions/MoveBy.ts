import type { Point } from '../geometry.ts';
import { PathAction } from './PathAction.ts';

export class MoveBy extends PathAction {
  /** Of its own, so that a frame with hundreds of moves reads one object less for each. */
  private readonly wayX: number;
  private readonly wayY: number;

  constructor(
    duration: number,
    protected readonly way: Point,
  ) {
    super(duration);
    this.wayX = way.x;
    this.wayY = way.y;
  }

  protected fromEnd(t: number, place: Point): void {
    place.x = this.wayX * (t - 1);
    place.y = this.wayY * (t - 1);
  }

  clone(): MoveBy {
    return new MoveBy(this.duration, this.way).easedLike(this);
  }

  override reverse(): MoveBy {
    return new MoveBy(this.duration, { x: -this.way.x, y: -this.way.y }).easedLike(this);
  }
}
