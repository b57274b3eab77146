import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { delay, fadeIn, fadeOut, hide, sequence } from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { mirvane } from '../../mirvane.ts';
import type { RestoreProgress } from './RestoreProgress.ts';

const FADE = 0.3;
const HIDE_DELAY = 0.1;
/** Above windows. */
const ZORDER = 52;

/** Offers a new player to look for the game that he has played elsewhere. */
export class RestoreProgressButton extends Button {
  /** It takes touches whatever else goes on. */
  readonly alwaysOn = true;

  constructor(private readonly model: RestoreProgress) {
    const { width, height } = styles.RestoreProgressButton;
    super({
      text: textKey('RestoreProgress'),
      type: styles.UI.Button.Images.button_blue,
      width,
      height,
      onClicked: () => model.restore(),
    });
  }

  /** Takes its place in a scene, and waits until it is wanted. */
  placeIn(scene: Node): this {
    const { model } = this;
    this.setCascadeOpacityEnabledRecursively(true);
    this.visible = false;
    this.opacity = 0;
    const place = () => this.setPositionRound(styles.RestoreProgressButton);
    scene.addChild(this, ZORDER);
    place();
    mirvane.eventBus.on('changeSceneSize', place, this);
    model.onShow = this.createListener(() => this.fadeTo(true));
    model.onHide = this.createListener(() => this.fadeTo(false));
    model.update();
    return this;
  }

  private fadeTo(isWanted: boolean): void {
    this.stopAllActions();
    if (isWanted) this.visible = true;
    this.runAction(isWanted ? fadeIn(FADE) : sequence(delay(HIDE_DELAY), fadeOut(FADE), hide()));
  }
}
