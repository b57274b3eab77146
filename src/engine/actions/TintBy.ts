/*
 * Shifts a node's colour by fixed amounts per channel, counted from the colour it has when the
 * action starts. The reverse shifts by the negated amounts.
 */
import { Color } from '../Color.ts';
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

export class TintBy extends IntervalAction {
  private start = new Color();

  constructor(
    duration: number,
    private readonly r: number,
    private readonly g: number,
    private readonly b: number,
  ) {
    super(duration);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.start = target.color.clone();
  }

  update(t: number): void {
    const { start } = this;
    // Reckoned from the start colour, not the last step's, so rounding does not add up over many
    // frames.
    this.target.color = new Color(start.r + this.r * t, start.g + this.g * t, start.b + this.b * t);
  }

  clone(): TintBy {
    return new TintBy(this.duration, this.r, this.g, this.b).easedLike(this);
  }

  override reverse(): TintBy {
    return new TintBy(this.duration, -this.r, -this.g, -this.b).easedLike(this);
  }
}
