import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

/** Turns the short way, unless the angle lies beyond a whole turn: then it makes the whole turns too. */
export class RotateTo extends IntervalAction {
  private turn = 0;

  constructor(
    duration: number,
    private readonly angle: number,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    const start = target.rotation;
    const far = Math.abs(this.angle) > 360 && Math.abs(this.angle - start) > 360;
    this.turn = far ? this.angle - (start % 360) : shortWay(this.angle - start);
  }

  update(t: number): void {
    this.target.rotation = this.angle - this.turn * (1 - t);
  }

  clone(): RotateTo {
    return new RotateTo(this.duration, this.angle).easedLike(this);
  }
}

function shortWay(turn: number): number {
  const rest = turn % 360;
  return rest > 180 ? rest - 360 : rest < -180 ? rest + 360 : rest;
}
