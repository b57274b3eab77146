/*
 * Supplies the base with a straight way to which a row of equal parabolas is added in y.
 */
import type { Point } from '../geometry.ts';
import { PathAction } from './PathAction.ts';

/** Moves in a number of equal jumps. */
export class JumpBy extends PathAction {
  constructor(
    duration: number,
    protected way: Point,
    protected readonly height: number,
    protected readonly jumps: number,
  ) {
    super(duration);
  }

  protected fromEnd(t: number, place: Point): void {
    // Progress within the current jump. With 2 jumps, 0.25 gives 0.5, the top, where the factor 4
    // makes the full height. A whole number of jumps ends at 0.
    const jump = (t * this.jumps) % 1;
    place.x = this.way.x * (t - 1);
    place.y = this.way.y * (t - 1) + this.height * 4 * jump * (1 - jump);
  }

  clone(): JumpBy {
    return new JumpBy(this.duration, this.way, this.height, this.jumps).easedLike(this);
  }

  override reverse(): JumpBy | undefined {
    const back = { x: -this.way.x, y: -this.way.y };
    return new JumpBy(this.duration, back, this.height, this.jumps).easedLike(this);
  }
}
