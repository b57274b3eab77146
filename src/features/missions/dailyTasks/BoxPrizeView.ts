/*
 * Fits a prize node into a box of fixed size and gives it a tooltip, then on request makes it
 * clickable. The node has to be built before `animate()` is called, since the finger takes its
 * place from where `build()` put the prize. From then on the tooltip is gone, clicks go to the
 * caller's callback, and the prize floats without end.
 */
import { styles } from '../../../boot/base/styles.ts';
import { delay, moveBy, repeatForever, rotateTo, sequence } from '../../../engine/actions/index.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { FingerView } from '../../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { mirvane } from '../../../mirvane.ts';

const FINGER_SCALE = 0.8;
/**
 * Angles for turns of 0.25 seconds; the closing 0 sets the prize upright before it sinks.
 */
const SWAY = [10, -10, 10, -10, 0];

/** A prize that says for what it is, and floats about once the player can take it. */
export class BoxPrizeView extends Node {
  constructor(
    private readonly prize: Node,
    private readonly tooltip: string,
  ) {
    super();
  }

  override build(): void {
    const { prize } = this;
    const { width, height, maxScale } = styles.BoxPrizeView;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    fitToBox(prize, { width, height, maxScale });
    this.addChild(prize).setPosition(width / 2, height / 2);
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    mirvane.tooltipManager.create(this, { text: this.tooltip, position: LOCATION.below, size: SIZE.medium });
  }

  /** A finger points at it until `onCollect` answers that the player has got it. */
  animate(fingerParent: Node, onCollect: () => boolean): void {
    const { prize } = this;
    mirvane.tooltipManager.remove(this);
    const finger = FingerView.create({ scaleX: FINGER_SCALE, scaleY: FINGER_SCALE });
    this.addChild(finger).setPosition(prize.getPosition());
    // The position was set while the finger was still a child of this node, as the prize is, so
    // both shared coordinates.
    finger.replaceParentSamePlace(fingerParent);
    finger.standardLoop({ delayOnBegin: true });
    applyHover(prize);
    onClick(prize, () => {
      // On false the finger stays, and the next click asks again.
      if (onCollect()) finger.removeFromParent();
    });
    this.float();
  }

  private float(): void {
    const { floatHeight } = styles.BoxPrizeView;
    // Both moves are relative and cancel each other, so repeating does not drift. One round takes
    // 1.5 + 5 × 0.25 + 1 + 1.5 = 5.25 seconds.
    this.prize.runAction(
      repeatForever(
        sequence(
          moveBy(1.5, 0, floatHeight),
          ...SWAY.map((angle) => rotateTo(0.25, angle)),
          moveBy(1, 0, -floatHeight),
          delay(1.5),
        ),
      ),
    );
  }
}
