/*
 * Draws one counter of the bar and animates its changes. `build` draws the view through `reset`
 * and then hooks the item's callbacks, which call back into the view when the amount, the mark or
 * the finger changes. `reset` throws the children away and makes them anew, so the same path
 * serves the first drawing and a narrower plate. A change of the amount goes through `changeText`,
 * which collects it in `gain` while the text grows, and `showGain`, which floats the sum and
 * writes the new amount. Subclasses vary the result by overriding the protected methods.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { call, easeIn, easeOut, scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Rect } from '../../../engine/geometry.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Attention } from '../../../framework/ui/Attention.ts';
import { animateDelta } from '../../../framework/ui/animations/AnimateDelta.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { pointAt } from '../../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { SCALE_ANIMATION } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { makeHideable } from '../../../framework/ui/views/HideHandler.ts';
import { Lottery } from '../../../framework/ui/views/Lottery.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { mirvane } from '../../../mirvane.ts';
import { addSceneDecors } from '../SceneDecors.ts';
import { pressOnParts } from '../touchedParts.ts';
import { MenuBarControl } from './MenuBarControl.ts';
import type { MenuBarItem } from './MenuBarItem.ts';

const plusType = {
  button_png: frame('menubar', 'plus_button_png'),
  button_on_png: frame('menubar', 'plus_button_on_png'),
};
const SPARKS = json('menubar', 'sparks_json');
const GROWN = 1.4;
const GROWING = 0.2;

/** A counter: its plate with the amount, and its icon over the plate's left end. */
export class MenuBarItemView<Item extends MenuBarItem = MenuBarItem> extends MenuBarControl<Item> {
  protected bg!: NineSlice;
  protected icon!: Sprite;
  text!: Node;
  private attention: Attention | undefined;
  private ticket: Node | undefined;
  /** What has arrived since the last amount that the player saw. */
  private gain = 0;
  private finger: Node | undefined;
  readonly forceTarget = true;

  override build(): void {
    const { item } = this;
    this.reset(styles.MenuBarItem.bg.width);
    item.onChangeText = this.createListener((delta) => this.changeText(delta));
    item.onShowForce = this.createListener((done) => {
      mirvane.meta.showControlsWhileFocused(item.getControlName(), true);
      // Measured when the hint is shown, not at build time, so parts that have been hung on since
      // then are counted.
      const rects = this.listHanging().map((part) => part.getGlobalBoundingBox());
      mirvane.forces.show(this, item.config.force, done, rects);
    });
    item.onAttention = this.createListener((isOn) => this.showAttention(isOn));
    item.onFinger = this.createListener(() => this.showFinger());
    // The handlers sit on the view itself, which `reset` keeps, so they are attached once here and
    // not at each redrawing.
    this.openByPress(this);
    if (item.canOpen()) applyHover(this, { filter: () => item.canActionNow() });
  }

  private openByPress(node: Node): void {
    const { item } = this;
    // `canOpen` is asked once, while attaching; `canActionNow` goes in as a function and so
    // follows the state of the game.
    if (item.canOpen()) onClick(node, () => item.action(), { filter: () => item.canActionNow() });
  }

  /** What hangs below the plate. */
  protected listHanging(): readonly Node[] {
    return [];
  }

  /** In a narrow bar the empty edge of one counter lies over the end of another. */
  protected updatePressRect(): void {
    // Needs `bg` and `icon` to exist, and has to run again whenever the answer of `listHanging`
    // changes.
    pressOnParts(this, this.bg, this.icon, ...this.listHanging());
  }

  override updateToSmallSize(excess: number): void {
    const { width, minWidth } = styles.MenuBarItem.bg;
    // With a width of 200 and a minimum of 150, an excess of 30 gives a plate of 170, while an
    // excess of 80 stops at 150.
    this.reset(Math.max(width - excess, minWidth));
  }

  /** Makes all of it anew, on a plate of this width. */
  protected reset(width: number): void {
    const { item } = this;
    const { bg, icon } = styles.MenuBarItem;
    this.removeAllChildren();
    // A gain that has not floated yet is dropped, since `writeText` below writes the current
    // amount anyway.
    this.gain = 0;
    // The old mark went with the children. Were the reference kept, `showAttention` would take the
    // mark for present and return early.
    this.attention = undefined;
    this.icon = new Sprite(item.config.icon);
    // The plate begins under the middle of the icon. A plate of 200 and an icon of 60 make a view
    // of 230; the plate's centre is then at 230 - 100 = 130, and it spans 30 to 230.
    this.setContentSize(width + this.icon.width / 2, bg.height);
    this.bg = createScale9Sprite(frame('menubar', 'menubar_bg_png'), Scale9Rect.TwoPixelXY);
    this.bg.setContentSize(width, bg.height);
    this.bg.setPosition(this.width - width / 2, bg.height / 2);
    this.addChild(this.bg);
    this.icon.setPosition(this.icon.width / 2 + icon.x, bg.height / 2 + icon.y);
    this.addChild(this.icon, 1);
    this.updatePressRect();
    this.writeText();
    // Comes after the icon has its position, from which the button's place is reckoned.
    if (item.canOpen() && item.hasPlusButton()) this.addPlusButton();
    addSceneDecors(this.bg, mirvane.skins.getSlot('menuBarItem', { name: item.config.name }));
    this.showAttention(item.attention);
    this.showTicket();
    this.showFinger();
  }

  // ---- the amount

  protected getTextArea(): Rect {
    const { bg, icon } = styles.MenuBarItem;
    // The text has the room between the icon and the right padding. In a view of 230 with an icon
    // of 60, no icon offset and a padding of 20, it starts at 60 and is 150 wide, so its centre
    // falls on 135.
    const x = this.icon.width + icon.x;
    return { x, y: bg.padding.bottom, width: this.width - x - bg.padding.right, height: bg.height };
  }

  protected createText(): Node {
    return generateTTFText(this.item.currentValue, styles.FONTS.MENUBAR_TEXT);
  }

  private writeText(): void {
    this.text?.removeFromParent();
    const { x, y, width, height } = this.getTextArea();
    this.text = this.addChild(this.createText());
    this.text.setPosition(Math.round(x + width / 2), Math.round(y + height / 2));
    fitToBox(this.text, { width });
    // Keeps the scale that the fitting left, as the animations multiply it and return to it: a
    // text fitted to 0.8 grows to 1.12 and comes back to 0.8.
    this.text.baseScale = this.text.scaleX;
  }

  private changeText(delta: number): void {
    // A zero means that the text may look different though nothing arrived. While a gain waits,
    // the text must stay: replacing it would take away the node whose action calls `showGain`,
    // which writes the text afresh in any case.
    if (delta === 0) {
      if (this.gain === 0) this.writeText();
      return;
    }
    // Changes that come close together are summed. A 3 followed by a 4 before the text has grown
    // floats as one 7.
    this.gain += delta;
    const { text, icon, item } = this;
    if (delta > 0 && !item.config.withoutSparks) this.addSparks();
    if (item.config.deltaSound) mirvane.audio.playSound(item.config.deltaSound);
    // Stops the earlier growth before its call, so that `showGain` runs once, for the whole sum.
    text.stopAllActions();
    text.runAction(
      sequence(
        scaleTo(GROWING, GROWN * text.baseScale!),
        call(() => this.showGain()),
      ),
    );
    icon.stopAllActions();
    icon.runAction(sequence(scaleTo(0.15, 1.2).easing(easeIn(2)), scaleTo(0.15, 1).easing(easeOut(2))));
  }

  private showGain(): void {
    const { FONTS, MenuBarItem } = styles;
    animateDelta(this.gain, {
      parent: this,
      x: this.bg.x,
      y: MenuBarItem.deltaAnimation.dy,
      font: FONTS.MENUBAR_TEXT_DELTA,
    });
    // Emptied after the sum has been handed over, so the next change starts a new one.
    this.gain = 0;
    this.writeText();
    const { text } = this;
    // `writeText` has put a new node in place, at its base scale. It takes over the size that the
    // old one had grown to, so the swap does not show as a jump.
    text.setScale(GROWN * text.baseScale!);
    text.runAction(scaleTo(GROWING, text.baseScale!));
  }

  private addSparks(): void {
    const { sparks } = styles.MenuBarItem;
    const spine = new Spine(SPARKS);
    spine.setPosition(this.icon.x + sparks.x, this.icon.y + sparks.y);
    this.addChild(spine, 1);
    spine.setCompleteListenerRemove();
    spine.setAnimation(0, 'animation_y');
  }

  // ---- what stands on it

  private addPlusButton(): void {
    const { icon, item } = this;
    const { plusButton } = styles.MenuBarItem;
    const control = `${item.getControlName()}.Plus`;
    const button = Button.create({
      type: plusType,
      onClicked: () => item.action(),
      filter: () => item.canActionNow(),
    });
    button.setPosition(icon.x + plusButton.x, plusButton.y);
    this.addChild(button, 2);
    mirvane.meta.registerControl(control, makeHideable(button, SCALE_ANIMATION));
    // Each `reset` makes another button under the same control name, so the registration has to
    // end with the button it belongs to.
    button.addCleaner(() => mirvane.meta.removeControl(control));
  }

  protected showTicket(): void {
    this.ticket?.removeFromParent();
    this.ticket = this.item.hasTicket() ? Lottery.addIcon(this) : undefined;
  }

  private showFinger(): void {
    this.finger?.removeFromParent();
    // The callback carries no value; the item's own `finger` decides whether one is pointing
    // afterwards.
    this.finger = this.item.finger ? pointAt(this) : undefined;
  }

  private showAttention(isOn: boolean): void {
    // A repeated answer changes nothing, so the mark that is there is neither doubled nor
    // replaced.
    if (isOn === (this.attention !== undefined)) return;
    this.attention?.removeFromParent();
    this.attention = isOn ? this.addChild(new Attention()) : undefined;
    if (!this.attention) return;
    this.attention.setPositionRound(styles.MenuBarItem.attention);
    // It hangs over the plate's edge.
    this.openByPress(this.attention);
  }
}
