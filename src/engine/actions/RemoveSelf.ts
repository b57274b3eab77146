/*
 * Takes the target out of its parent, handing on the cleanup flag.
 */
import { InstantAction } from './InstantAction.ts';

export class RemoveSelf extends InstantAction {
  constructor(private readonly cleanup = true) {
    super();
  }

  protected run(): void {
    this.target.removeFromParent(this.cleanup);
  }

  clone(): RemoveSelf {
    return new RemoveSelf(this.cleanup);
  }
}
