import { delay, sequence, show } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { createLoadingIndicator } from '../../framework/ui/windows/loadingIndicator.ts';

/** Seconds: a short wait is over before it is seen. */
const HIDDEN = 0.3;

/** Turns until the leaders are known, or nobody will say who they are. */
export class LeadersLoading extends Node {
  override build(): void {
    this.addChild(createLoadingIndicator());
    this.visible = false;
    this.runAction(sequence(delay(HIDDEN), show()));
  }

  remove(): void {
    this.removeFromParent();
  }
}
