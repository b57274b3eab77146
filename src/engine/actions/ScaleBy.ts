/*
 * Scales each axis by its own factor, relative to the scale found at the start; one factor alone
 * serves both.
 */
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

/** Multiplies the scale. */
export class ScaleBy extends IntervalAction {
  private startX = 1;
  private startY = 1;

  constructor(
    duration: number,
    private readonly factorX: number,
    private readonly factorY = factorX,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.startX = target.scaleX;
    this.startY = target.scaleY;
  }

  update(t: number): void {
    // The factor itself grows evenly from 1: a scale of 2 with factor 3 is 4 halfway and 6 at the
    // end.
    this.target.setScale(
      this.startX * (1 + (this.factorX - 1) * t),
      this.startY * (1 + (this.factorY - 1) * t),
    );
  }

  clone(): ScaleBy {
    return new ScaleBy(this.duration, this.factorX, this.factorY).easedLike(this);
  }

  override reverse(): ScaleBy {
    return new ScaleBy(this.duration, 1 / this.factorX, 1 / this.factorY).easedLike(this);
  }
}
