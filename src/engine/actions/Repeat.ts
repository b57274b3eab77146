/*
 * Plays one action round after round on the same target, starting it afresh for each. A single
 * step may finish several rounds and begin another, so long frames lose no time. With zero or
 * fewer times nothing is run.
 */
import { HAIR } from '../FrameRunners.ts';
import type { Node } from '../Node.ts';
import type { Action } from './Action.ts';
import { CompositeAction } from './CompositeAction.ts';

/** The same action a number of times, or for ever. */
export class Repeat extends CompositeAction {
  private round = 0;
  private started = false;
  private stopped = false;

  constructor(
    private readonly action: Action,
    private readonly times = Number.POSITIVE_INFINITY,
  ) {
    // Without an end it stays endless even when a round takes no time.
    super(times === Number.POSITIVE_INFINITY ? times : times > 0 ? times * action.duration : 0);
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.round = 0;
    this.started = false;
    this.stopped = false;
  }

  protected runTo(seconds: number): void {
    const { action } = this;
    while (this.round < this.times && !this.stopped) {
      if (!this.started) {
        this.started = true;
        action.startWithTarget(this.target);
      }
      // With rounds of 2 seconds, 5 seconds finish rounds 0 and 1 and bring round 2 to 1 second.
      // The tolerance below may end a round a little early, which would make this negative.
      const passed = Math.max(0, seconds - this.round * action.duration);
      if (seconds < this.duration && passed + HAIR < action.duration) {
        action.stepTo(passed);
        return;
      }
      action.stepTo(action.duration);
      // The step itself may have stopped the repeat, which has then stopped the action already.
      if (this.stopped) return;
      // Cleared before the action is stopped, so that a stop from within does not stop it again.
      this.started = false;
      this.round++;
      action.stop();
      // Endless rounds without any length: one a frame.
      if (action.duration === 0 && this.times === Number.POSITIVE_INFINITY) return;
    }
  }

  override stop(): void {
    this.stopped = true;
    if (!this.started) return;
    this.started = false;
    this.action.stop();
  }

  clone(): Repeat {
    return new Repeat(this.action.clone(), this.times).easedLike(this);
  }

  override reverse(): Repeat | undefined {
    const reversed = this.action.reverse();
    return reversed && new Repeat(reversed, this.times).easedLike(this);
  }
}
