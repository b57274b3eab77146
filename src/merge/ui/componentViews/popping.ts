import { easeIn, easeOut, removeSelf, scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';

const SECONDS = 0.1;
const SMALL = 0.3;

/** A sign at a unit comes up. */
export function popIn(node: Node, { from = SMALL, seconds = SECONDS } = {}): void {
  node.setScale(from);
  node.runAction(scaleTo(seconds, 1).easing(easeOut(2)));
}

/** It shrinks away, and is gone. */
export function popOut(node: Node | undefined): void {
  node?.stopAllActions();
  node?.runAction(sequence(scaleTo(SECONDS, SMALL).easing(easeIn(2)), removeSelf()));
}
