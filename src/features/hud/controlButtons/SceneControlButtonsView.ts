/*
 * Lays the available control buttons out in a row and hangs that row into a scene. The row is made
 * in build from the table of buttons; show then places it and registers it with meta, so that it
 * can be hidden with the other controls. Availability is asked only while building, so a later
 * change needs a new view.
 */
import { styles } from '../../../boot/base/styles.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { makeHideable } from '../../../framework/ui/views/HideHandler.ts';
import { mirvane } from '../../../mirvane.ts';
import { risenWithWindow } from '../risenWithWindow.ts';
import { addSceneDecors } from '../SceneDecors.ts';
import { type ControlButton, controlButtons } from './controlButtons.ts';

const CONTROL = 'SceneControlButtonsView';

function createButton(control: ControlButton): Button {
  const { icon, type, onClicked, hasNews } = control;
  const { scale, touchMargin: margin } = styles.SceneControlButton;
  const button = Button.create({ type, content: new Sprite(icon), onClicked });
  button.setScale2(scale);
  const { width, height } = button;
  // The touch area grows on all four sides: with a margin of 20, a button of 90 by 90 takes
  // touches from -20, -20 over 130 by 130.
  button.clickRect = { x: -margin, y: -margin, width: width + 2 * margin, height: height + 2 * margin };
  if (hasNews) markNews(button, hasNews);
  addSceneDecors(button, mirvane.skins.getSlot('sceneControlButton', { target: control }));
  return button;
}

/** A bar that is built anew asks for news at once. */
function markNews(button: Button, hasNews: () => boolean): void {
  // Without a chat there is nothing to listen to, and the button stays unmarked.
  const { chat } = mirvane;
  if (!chat) return;
  const update = button.createListener(() => button.setAttention(hasNews()));
  chat.on('loaded', update, button);
  // The same update serves as both callbacks, so the mark is set whichever of them is called.
  chat.load(update, update);
}

/** The way back, full screen and the menu, as far as the scene has them. */
export class SceneControlButtonsView extends Node {
  override build(): void {
    const buttons = controlButtons.filter((button) => button.isAvailable()).map(createButton);
    const { margin } = styles.SceneControlButtonsView;
    const row = Layout.create(buttons, { direction: HORIZONTAL, margin, y: 0 });
    // The view takes the size of its row, so that its centred anchor and the row's position are
    // reckoned from the same box.
    this.setContentSize(row.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    row.setPosition(this.width / 2, this.height / 2);
    this.addChild(row);
  }

  /** Takes its place in a scene. */
  show(scene: Node): this {
    const { meta } = mirvane;
    scene.addChild(this, 2).setPositionRound(risenWithWindow(styles.SceneControlButtonsView.position));
    meta.registerControl(CONTROL, makeHideable<Node>(this, VERTICAL));
    // Pairs with the registration above, so that meta does not keep a view that has gone.
    this.addCleaner(() => meta.removeControl(CONTROL));
    return this;
  }
}
