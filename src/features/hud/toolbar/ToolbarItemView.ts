/*
 * Draws one toolbar button, glides or shrinks it as ToolbarView asks, and makes it jump when its
 * item is marked. The item holds no reference to the view: build fills the item's callback slots,
 * and a change of state, a pointing finger or a force arrives through them. The node itself
 * carries the position and scale for arranging, while the jump runs on the inner content, so the
 * two do not disturb each other.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import {
  backOut,
  call,
  delay,
  easeIn,
  easeOut,
  hide,
  moveBy,
  moveTo,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Attention } from '../../../framework/ui/Attention.ts';
import { pointAt } from '../../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { CountDownView, type TimeSource } from '../../../framework/ui/views/CountDownView.ts';
import { mirvane } from '../../../mirvane.ts';
import { createLateIcon } from '../createLateIcon.ts';
import type { ToolbarItem } from './ToolbarItem.ts';
import type { ToolbarEntry } from './toolbarItems.ts';

/** Seconds until a button with news jumps: the least, and how many more at most. */
const REST = { least: 8, more: 7 };
const SHRINKING = 0.3;
const JUMP = 150;
const BOUNCE = 30;
const PLATE = { size: 130, textWidth: 96 };

/** In place of a picture. */
function createNamePlate(name: string): Node {
  const plate = createScale9Sprite(frame('sidebar', 'icon_bg'), Scale9Rect.TwoPixelXY);
  plate.setContentSize(PLATE.size, PLATE.size);
  const text = plate.addChild(generateOnlyText(name, styles.FONTS.SIDEBAR_ICON_TEXT));
  text.setPosition(plate.width / 2, plate.height / 2);
  fitToBox(text, { width: PLATE.textWidth });
  return plate;
}

/**
 * An entry without a picture shows its type as text; one from a bundle gets the common size from
 * the styles.
 */
function createIcon({ icon, bundle, type }: ToolbarEntry): Node {
  if (!icon) return createNamePlate(type);
  const { size } = styles.ToolbarItemView;
  return bundle ? createLateIcon(size, bundle, () => new Sprite(icon)) : new Sprite(icon);
}

/** A button of the toolbar. When there is news behind it, it jumps after a while. */
export class ToolbarItemView extends Node {
  /** Seconds on the way to another place. */
  static readonly MOVING = 0.6;

  private readonly content = new Node();
  private readonly mark = new Attention();
  private icon!: Node;
  private timer: Node | undefined;
  private finger: Node | undefined;
  private isShaking = false;

  constructor(readonly item: ToolbarItem) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { content, item, mark } = this;
    const icon = createIcon(item.config);
    this.icon = icon;
    const { width, height } = icon;
    this.setContentSize(width, height);
    content.setContentSize(width, height);
    // Anchored at the bottom middle, so that the squash in shake presses the button down onto its
    // foot instead of towards its centre.
    content.setAnchorPoint(0.5, 0);
    content.setPosition(width / 2, 0);
    icon.setPosition(width / 2, height / 2);
    this.addChild(content);
    content.addChild(icon);
    content.addChild(mark).setPositionRound(styles.ToolbarItemView.mark);
    mark.pulse();
    this.baseScale = 1;
    onClick(this, () => this.press());
    applyHover(this);
    item.onChangeState = this.createListener(() => this.showState());
    item.onShowForce = this.createListener((force, done) => mirvane.forces.show(this, force, done));
    item.onPointAt = this.createListener(() => this.showFinger());
    // The finger may have been asked for before this view existed. getPointingTime gives what is
    // left, so 2 seconds into 5 it stays for 3.
    this.showFinger();
    this.showState();
    const { targets } = item.config;
    const filter = () => this.visible;
    if (targets) mirvane.aims.registerTarget(targets, content, { controls: 'toolbar', filter });
  }

  /** Grows where it has just come. */
  moveTo({ x, y }: Point, silent: boolean): void {
    // Also ends a shrinking under way, whose final hide would make the button vanish after it has
    // come back.
    this.stopAllActions();
    if (silent || !this.visible) this.setPosition(x, y);
    // A hidden button grows from 0 at its new place; a visible one keeps its present scale, so one
    // caught at 0.4 while shrinking grows from there. This line and the one before it read
    // visible, so it is set only afterwards.
    this.setScale(silent ? 1 : this.visible ? this.scaleX : 0);
    this.visible = true;
    const { MOVING } = ToolbarItemView;
    if (!silent) this.runAction(parallel(scaleTo(MOVING, 1).easing(backOut), moveTo(MOVING, x, y)));
  }

  /**
   * Unless silent, the button remains visible for the 0.3 seconds of shrinking.
   */
  disappear(silent: boolean): void {
    this.stopAllActions();
    if (silent) this.visible = false;
    else this.runAction(sequence(scaleTo(SHRINKING, 0), hide()));
  }

  private showFinger(): void {
    this.finger?.removeFromParent();
    const seconds = this.item.getPointingTime();
    this.finger = seconds > 0 ? pointAt(this) : undefined;
    this.finger?.runAction(sequence(delay(seconds), removeSelf()));
  }

  private press(): void {
    mirvane.audio.playSound(url('main', 'click_effect'));
    mirvane.forces.closeRunningForce();
    this.item.onClick();
  }

  private showState(): void {
    const { config, marked } = this.item;
    this.mark.visible = marked;
    // isShaking covers the wait as well as the jump, so repeated changes of state do not start a
    // second one on top.
    if (marked && !this.isShaking) this.shake();
    this.icon.setGray(config.isLocked?.() === true);
    this.showTimer(config.getTimer?.());
  }

  /**
   * Builds the countdown anew at each call. It hangs on content and so jumps along with the icon.
   */
  private showTimer(source: TimeSource | undefined): void {
    this.timer?.removeFromParent();
    this.timer = undefined;
    if (!source) return;
    const { place, width, height, padding } = styles.ToolbarItemView.timer;
    const background = { frame: frame('sidebar', 'icon_text_bg'), width, height };
    const timer = CountDownView.create(source, { font: styles.FONTS.SIDEBAR_ICON_TEXT, background });
    timer.fitTo(width - 2 * padding, height - padding);
    this.timer = this.content.addChild(timer);
    timer.setPositionRound(place);
  }

  /**
   * The jump takes 1.1 seconds after the wait. Its moves are relative and cancel out, 150 up and
   * down, then 30 up and down, so the content ends where it began.
   */
  private shake(): void {
    const up = (height: number, seconds: number) => moveBy(seconds, 0, height).easing(easeOut(2));
    const down = (height: number, seconds: number) => moveBy(seconds, 0, -height).easing(easeIn(2));
    this.isShaking = true;
    // The wait is 8 to 15 whole seconds: a random 0.5 gives 8 + round(3.5) = 12.
    this.content.runAction(
      sequence(
        delay(REST.least + Math.round(host.random() * REST.more)),
        scaleTo(0.5, 1.2, 0.8),
        parallel(scaleTo(0.2, 1), up(JUMP, 0.2)),
        down(JUMP, 0.2),
        up(BOUNCE, 0.1),
        down(BOUNCE, 0.1),
        call(() => {
          this.isShaking = false;
        }),
      ),
    );
  }
}
