/*
 * Runs a function once with the target, as a step among other actions.
 */
import type { Node } from '../Node.ts';
import { InstantAction } from './InstantAction.ts';

export class Call extends InstantAction {
  constructor(private readonly func: (target: Node) => void) {
    super();
  }

  protected run(): void {
    this.func(this.target);
  }

  clone(): Call {
    return new Call(this.func);
  }
}
