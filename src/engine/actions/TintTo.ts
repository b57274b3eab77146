/*
 * Blends a node's colour channel by channel from the one it has at the start to a given goal.
 */
import { Color } from '../Color.ts';
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

export class TintTo extends IntervalAction {
  private start = new Color();

  constructor(
    duration: number,
    private readonly color: Color,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    // A copy, so later changes to the node's colour object do not move the start.
    this.start = target.color.clone();
  }

  /** The node gets colours of its own: the one it had may be shared. */
  update(t: number): void {
    const { start, color } = this;
    this.target.color = new Color(
      start.r + (color.r - start.r) * t,
      start.g + (color.g - start.g) * t,
      start.b + (color.b - start.b) * t,
    );
  }

  clone(): TintTo {
    // The goal object is shared with the copy; `update` only reads it.
    return new TintTo(this.duration, this.color).easedLike(this);
  }
}
