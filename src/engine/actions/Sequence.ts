/*
 * Plays its actions in order on one time line whose length is the sum of theirs. Each call walks
 * on from the current action, finishing those whose time is up, so one long frame can pass through
 * several. What an action leaves over goes to the next, because `begin` moves by durations, not by
 * frames.
 */
import { HAIR } from '../FrameRunners.ts';
import type { Node } from '../Node.ts';
import type { Action } from './Action.ts';
import { CompositeAction } from './CompositeAction.ts';

/** One action after the other; each reads the node's state when its turn comes. */
export class Sequence extends CompositeAction {
  private index = 0;
  /** When the current action began. */
  private begin = 0;
  private started = false;

  constructor(private readonly actions: readonly Action[]) {
    super(actions.reduce((sum, action) => sum + action.duration, 0));
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.index = 0;
    this.begin = 0;
    this.started = false;
  }

  protected runTo(seconds: number): void {
    // Once the whole time is up the rest is finished without comparing, since summed durations may
    // be off by rounding.
    const atEnd = seconds >= this.duration;
    while (this.index < this.actions.length) {
      const action = this.actions[this.index]!;
      if (!this.started) {
        this.started = true;
        action.startWithTarget(this.target);
      }
      const passed = Math.max(0, seconds - this.begin);
      if (!atEnd && passed + HAIR < action.duration) {
        action.stepTo(passed);
        return;
      }
      action.stepTo(action.duration);
      // The action may have stopped this sequence, which has ended it too.
      if (!this.started) return;
      // Moved on before `stop`, so that stopping the sequence from there does not stop this action
      // twice.
      this.started = false;
      this.index++;
      this.begin += action.duration;
      action.stop();
    }
  }

  override stop(): void {
    const current = this.started ? this.actions[this.index] : undefined;
    this.started = false;
    // Past the last action, so a loop still running in `runTo` finds nothing more to start.
    this.index = this.actions.length;
    current?.stop();
  }

  clone(): Sequence {
    return new Sequence(this.actions.map((action) => action.clone())).easedLike(this);
  }

  override reverse(): Sequence | undefined {
    const reversed = this.actions.map((action) => action.reverse()).reverse();
    return reversed.every((action) => action !== undefined)
      ? new Sequence(reversed).easedLike(this)
      : undefined;
  }
}
