/*
 * Sets the node's visible flag at once; the reverse sets the opposite flag, whatever the node
 * showed before.
 */
import { InstantAction } from './InstantAction.ts';

/** Shows or hides the node. */
export class SetVisible extends InstantAction {
  constructor(private readonly visible: boolean) {
    super();
  }

  protected run(): void {
    this.target.visible = this.visible;
  }

  clone(): SetVisible {
    return new SetVisible(this.visible);
  }

  override reverse(): SetVisible {
    return new SetVisible(!this.visible);
  }
}
