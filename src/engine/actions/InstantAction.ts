import type { Node } from '../Node.ts';
import { Action } from './Action.ts';

/** The base of actions that take no time. */
export abstract class InstantAction<T extends Node = Node> extends Action<T> {
  readonly duration = 0;

  protected abstract run(): void;

  override stepTo(): void {
    this.run();
  }

  override reverse(): Action<T> | undefined {
    return this.clone();
  }
}
