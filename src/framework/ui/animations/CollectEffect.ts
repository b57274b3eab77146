import { InstantAction } from '../../../engine/actions/InstantAction.ts';
import { easeInOut, easeOut, scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';

const SIZE = 1.1;
const SECONDS = 0.15;

/** The pulse of a node that has got something. */
export class CollectEffect extends InstantAction {
  private readonly scaleX: number;
  private readonly scaleY: number;

  constructor(private readonly node: Node) {
    super();
    this.scaleX = node.baseScaleX || node.baseScale || 1;
    this.scaleY = node.baseScaleY || node.baseScale || 1;
  }

  protected run(): void {
    const { node, scaleX, scaleY } = this;
    if (!node.isRunning) return;
    node.runAction(
      sequence(
        scaleTo(SECONDS, SIZE * scaleX, SIZE * scaleY).easing(easeOut(2)),
        scaleTo(SECONDS, scaleX, scaleY).easing(easeInOut(2)),
      ),
    );
  }

  clone(): CollectEffect {
    return new CollectEffect(this.node);
  }
}
