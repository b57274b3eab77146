import { InstantAction } from '../../../engine/actions/InstantAction.ts';
import type { Node } from '../../../engine/Node.ts';

/** Moves the node to another parent; it keeps its place and size on screen. */
export class ReplaceParent extends InstantAction {
  constructor(private readonly parent: Node) {
    super();
  }

  protected run(): void {
    this.target.replaceParentSamePlace(this.parent, { keepScale: true });
  }

  clone(): ReplaceParent {
    return new ReplaceParent(this.parent);
  }
}
