import type { Color } from './Color.ts';
import { Node } from './Node.ts';
import { stage, visitNodes } from './stage.ts';

/** A root of the tree, as large as the design window when it is made. */
export class Scene extends Node {
  /** What shows where nothing is drawn; black without it. */
  clearColor?: Color;

  constructor() {
    super();
    this.setContentSize(stage.size);
  }

  /** Once before each drawing, for all that is in it. */
  override visit(): void {
    visitNodes();
  }

  protected override asScene(): Scene {
    return this;
  }
}
