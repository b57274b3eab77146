/*
 * Jumps to a place in the parent by working out the offset anew at each start.
 */
import type { Point } from '../geometry.ts';
import type { Node } from '../Node.ts';
import { Action } from './Action.ts';
import { JumpBy } from './JumpBy.ts';

export class JumpTo extends JumpBy {
  constructor(
    duration: number,
    private readonly end: Point,
    height: number,
    jumps: number,
  ) {
    super(duration, { x: 0, y: 0 }, height, jumps);
  }

  override startWithTarget(target: Node): void {
    // Set before the base's start, which derives the end from it; until then the way is zero.
    this.way = { x: this.end.x - target.x, y: this.end.y - target.y };
    super.startWithTarget(target);
  }

  override clone(): JumpTo {
    return new JumpTo(this.duration, this.end, this.height, this.jumps).easedLike(this);
  }

  override reverse(): undefined {
    // Passes over the inherited reverse, so this logs and returns undefined.
    Action.prototype.reverse.call(this);
  }
}
