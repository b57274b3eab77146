/*
 * Turns progress into the index of a frame and hands that frame to the target only when the index
 * changes, so most calls with many updates per frame cost nothing.
 */
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

type Framed<F> = Node & { setSpriteFrame(frame: F): void };

/** Shows a sprite's frames one after the other. */
export class Animate<F> extends IntervalAction<Framed<F>> {
  private shown = -1;

  constructor(
    private readonly frames: readonly F[],
    private readonly secondsPerFrame: number,
  ) {
    super(frames.length * secondsPerFrame);
  }

  override startWithTarget(target: Framed<F>): void {
    super.startWithTarget(target);
    // A second run must set its first frame even if the last run ended on the same index.
    this.shown = -1;
  }

  update(t: number): void {
    const last = this.frames.length - 1;
    // With 4 frames, 0.5 gives index 2; progress 1 would give 4 and is held at 3. Easing may also
    // leave the range 0 to 1.
    const index = Math.min(last, Math.max(0, Math.floor(t * this.frames.length)));
    if (index === this.shown || last < 0) return;
    this.shown = index;
    this.target.setSpriteFrame(this.frames[index]!);
  }

  clone(): Animate<F> {
    return new Animate(this.frames, this.secondsPerFrame).easedLike(this);
  }

  override reverse(): Animate<F> {
    return new Animate([...this.frames].reverse(), this.secondsPerFrame).easedLike(this);
  }
}
