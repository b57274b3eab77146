import type { Node } from '../Node.ts';
import { Action } from './Action.ts';
import type { Easing } from './easing.ts';

/** The base of actions that depend on their progress alone. With a duration of 0 there is one update, at 1. */
export abstract class IntervalAction<T extends Node = Node> extends Action<T> {
  private ease?: Easing;

  constructor(public duration: number) {
    super();
  }

  /** Progress from 0 to 1, already eased. */
  abstract update(t: number): void;

  easing(ease: Easing | undefined): this {
    this.ease = ease;
    return this;
  }

  /** Takes the easing of the action that this one was made from. */
  protected easedLike(other: IntervalAction<T>): this {
    this.ease = other.ease;
    return this;
  }

  override stepTo(seconds: number): void {
    const t = seconds < this.duration ? seconds / this.duration : 1;
    this.update(this.ease ? this.ease(t) : t);
  }
}
