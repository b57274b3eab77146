/*
 * Sets off a short pulse on the node it was given, not on the node that runs the action. The pulse
 * runs as an action of its own, so a sequence goes on without waiting for its 0.3 seconds.
 */
import { InstantAction } from '../../../engine/actions/InstantAction.ts';
import { easeInOut, easeOut, progress, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';

const SIZE = 1.1;
const SECONDS = 0.15;

/** The pulse of a node that has got something. */
export class CollectEffect extends InstantAction {
  constructor(private readonly node: Node) {
    super();
  }

  protected run(): void {
    const { node } = this;
    if (!node.isRunning) return;
    const swell = (from: number, to: number) =>
      progress(SECONDS, from, to, (factor) => {
        node.feedback = factor;
      });
    const pulse = sequence(swell(1, SIZE).easing(easeOut(2)), swell(SIZE, 1).easing(easeInOut(2)));
    node.runAction(
      pulse.whenOver(() => {
        // Ends on exactly 1, whatever factor the last step of the easing left.
        node.feedback = 1;
      }),
    );
  }

  clone(): CollectEffect {
    return new CollectEffect(this.node);
  }
}
