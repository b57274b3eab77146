/*
 * Offers a button that builds a landmark straight from its place in the collection. The owner
 * reports each change of status, and the button is then made anew or left out. A press closes the
 * windows, has the current board construct the landmark, and passes the steps for the new unit on
 * to be shown.
 */
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { currentMerge } from '../game/Merge.ts';
import { getIconStyles } from './styles.ts';

const SIGN = 1.3;

/** From the collection, a landmark that stands nowhere yet is built on the island. */
export class LandmarkComponent extends Node {
  private button: Button | undefined;

  constructor(private readonly landmark: UnitReference) {
    super();
  }

  updateStatus(isFresh: boolean): void {
    // The old button goes whatever the outcome, so repeated calls leave one at the most.
    this.button?.removeFromParent();
    // Without a current board the chain gives undefined, which counts as no. A landmark whose
    // reward still waits gets no button either.
    const canDeploy = !isFresh && currentMerge()?.landmarks.canDeploy(this.landmark);
    this.button = canDeploy ? this.addChild(this.createButton()) : undefined;
  }

  private createButton(): Button {
    const { width, height } = getIconStyles().deploy;
    const hammer = new Sprite(frame('buttons', 'landmark_deploy_icon'));
    hammer.setScale(SIGN);
    return Button.create({
      ...{ width, height },
      content: hammer,
      ignoreOnTouchMoved: true,
      onClicked: () => this.deployAction(),
    });
  }

  private deployAction(): void {
    const { meta, windows } = mirvane;
    const { landmarks } = currentMerge()!;
    windows.closeAll();
    const unit = landmarks.construct(this.landmark);
    meta.distract({ focus: 'DeployLandmark', actions: landmarks.listSteps(unit) });
  }
}
