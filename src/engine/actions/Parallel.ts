/*
 * Starts all its actions on the same target and hands each the same elapsed seconds. Those still
 * under way are kept in a list that is replaced, never changed in place, so a loop over it is not
 * disturbed when an action ends or the group is stopped.
 */
import { HAIR } from '../FrameRunners.ts';
import type { Node } from '../Node.ts';
import type { Action } from './Action.ts';
import { CompositeAction } from './CompositeAction.ts';

/** Several actions at once; lasts as long as the longest of them. */
export class Parallel extends CompositeAction {
  private going: readonly Action[] = [];

  constructor(private readonly actions: readonly Action[]) {
    super(actions.reduce((longest, action) => Math.max(longest, action.duration), 0));
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.going = this.actions;
    for (const action of this.actions) action.startWithTarget(target);
  }

  protected runTo(seconds: number): void {
    for (const action of this.going) {
      // An action may have stopped the whole group.
      if (!this.going.includes(action)) continue;
      // At the group's own end every action ends too, whatever rounding has left over.
      const ends = seconds >= this.duration || seconds + HAIR >= action.duration;
      action.stepTo(ends ? action.duration : seconds);
      if (!ends || !this.going.includes(action)) continue;
      // Taken out before it is stopped, so that a stop of the group from within cannot stop it
      // twice.
      this.going = this.going.filter((other) => other !== action);
      action.stop();
    }
  }

  override stop(): void {
    const { going } = this;
    // Emptied first: a running loop then skips the rest.
    this.going = [];
    for (const action of going) action.stop();
  }

  clone(): Parallel {
    return new Parallel(this.actions.map((action) => action.clone())).easedLike(this);
  }

  override reverse(): Parallel | undefined {
    const reversed = this.actions.map((action) => action.reverse());
    return reversed.every((action) => action !== undefined)
      ? new Parallel(reversed).easedLike(this)
      : undefined;
  }
}
