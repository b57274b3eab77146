/*
 * Draws one side bar icon from its model and keeps the drawing in step with it. `build` draws
 * everything once from `model.looks`; after that each change reaches one entry of `updates`, which
 * removes the old part and makes a new one. A press goes back to the model or ends in a tooltip,
 * and a clock that runs out asks the side bar to reset the model. The slot that holds the view is
 * set from outside and may be missing.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { call, delay, sequence } from '../../../engine/actions/index.ts';
import { WHITE } from '../../../engine/Color.ts';
import { host } from '../../../engine/host.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Attention } from '../../../framework/ui/Attention.ts';
import { pointAt } from '../../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { Lottery } from '../../../framework/ui/views/Lottery.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { mirvane } from '../../../mirvane.ts';
import { createLateIcon } from '../createLateIcon.ts';
import { addSceneDecors } from '../SceneDecors.ts';
import type { SideBarIcon } from './SideBarIcon.ts';

/** Seconds of rest between two movements of an icon. */
const RESTS = [5, 7, 9, 11, 12];
/** Of the icon's sides. */
const PICTURE = { part: 0.7, maxScale: 1.2 };
/**
 * Share of the plate's width and height that a title or clock may fill: on a plate 100 wide the
 * text gets 78.
 */
const TEXT_PART = 0.78;

/** The picture of one feature, with what there is to tell about it. */
export class SideBarIconView extends Node {
  /**
   * Stays undefined when the model has neither picture nor animation, or when its picture function
   * gives nothing.
   */
  private image: Node | undefined;
  private lock: Node | undefined;
  private title: Node | undefined;
  private clock: Node | undefined;
  private mark: Attention | undefined;
  private finger: Node | undefined;
  /** Where it stands. */
  slot: { showAtOnce(): void } | undefined;
  /**
   * Whether the present mark has had its jump; `showAttention` clears it for each new mark.
   */
  private hasJumped = false;

  /**
   * One entry for each key of the looks, called by that key. The model stores the value before it
   * calls, so these read `looks` and take no argument. Picture and animation share one child, lock
   * and disabled one tint.
   */
  private readonly updates = {
    animation: () => this.showPicture(),
    picture: () => this.showPicture(),
    locked: () => this.showLock(),
    disabled: () => this.showLock(),
    attention: () => this.showAttention(),
    finger: () => this.showFinger(),
    title: () => this.showTitle(),
    leftTime: () => this.showClock(),
  };

  constructor(readonly model: SideBarIcon) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { model } = this;
    const { skins, aims } = mirvane;
    const image = skins.getSlot('sidebarBg') ?? frame('sidebar', 'icon_bg');
    const background = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
    this.setContentSize(background.getContentSize());
    // With a `dy` of -20 and a height of 100 the click area starts at -20 and is 120 high, so its
    // upper edge stays at 100.
    const { dy } = styles.SideBarIconView.text.y;
    // With the plate that hangs over the lower edge.
    this.clickRect = { x: 0, y: dy, width: this.width, height: this.height - dy };
    background.setPosition(this.width / 2, this.height / 2);
    this.addChild(background);
    addSceneDecors(background, skins.getSlot('sidebarIcon'));
    model.onChange = this.createListener((part) => this.updates[part]());
    // The slot is shown first, since a running flow may have hidden the icon that the force is to
    // point at.
    model.onShowForce = this.createListener((force, done) => {
      this.slot?.showAtOnce();
      mirvane.forces.show(this, force, done);
    });
    // Ends in `showLock`, so the lock needs no call of its own here.
    this.showPicture();
    const ticket = model.options.lottery && Lottery.addIcon(this, 'icon');
    if (ticket) ticket.zOrder = 2;
    this.showAttention();
    this.showFinger();
    this.showTitle();
    this.showClock();
    onClick(this, () => this.press());
    applyHover(this);
    const { targets, control } = model.options;
    // Rewards name the same control under which the slot registers the icon.
    if (targets) aims.registerTarget(targets, this, { controls: control });
  }

  private press(): void {
    const { model } = this;
    mirvane.audio.playSound(url('main', 'click_effect'));
    // Comes before the checks below, so a force ends even when the press leads to nothing.
    mirvane.forces.closeRunningForce();
    // What it leads to may have ended while it was pointed out.
    if (!mirvane.sideBar.icons.includes(model)) return;
    if (!model.looks.locked && !model.looks.disabled) {
      model.onPressed();
      return;
    }
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    const { heading } = model.options;
    // Locked goes before disabled: an icon that is both tells the level it needs. Only a locked
    // one with a heading gets the larger tip with two texts.
    const text = model.looks.locked
      ? Messages.get('IconLocked.TipDefault', { level: model.getLockedLevel() ?? '' })
      : 'ClansCupIcon.noConnectionTip';
    const tip =
      model.looks.locked && heading
        ? { text: `${Messages.get(heading)}\n${text}`, position: LOCATION.aboveLines, size: SIZE.lines }
        : { text, position: LOCATION.above, size: SIZE.medium };
    mirvane.tooltipManager.onClick(this, tip);
  }

  // ---- its picture

  private showPicture(): void {
    const { animation, picture } = this.model.looks;
    const { width, height } = this;
    this.image?.removeFromParent();
    // A picture wins over an animation. While one is set, a changed animation only makes the
    // picture anew.
    this.image = picture ? picture() : animation ? this.createMoving(animation) : undefined;
    if (this.image) {
      this.image.setPosition(width / 2, height / 2);
      this.addChild(this.image, 1);
      const { part, maxScale } = PICTURE;
      // Only pictures are fitted: in an icon 100 by 100 the box is 70 by 70. Animations keep their
      // own size.
      if (picture) fitToBox(this.image, { width: part * width, height: part * height, maxScale });
    }
    // The new image has no tint yet, so a locked or disabled icon must be coloured again.
    this.showLock();
  }

  private createMoving(animation: string): Node {
    const { bundle } = this.model.options;
    // Wrapped in a function so that with a bundle the skeleton is made later, by `createLateIcon`,
    // and not here.
    const create = () => this.createAnimation(animation);
    return bundle ? createLateIcon(this.getContentSize(), bundle, create) : create();
  }

  /** A short movement now and then; what is locked rests. */
  private createAnimation(animation: string): Spine {
    const spine = new Spine(animation);
    if (this.model.options.skin) spine.setSkin(this.model.options.skin);
    const play = () => spine.setAnimation(0, 'animation');
    // Each finished movement plans the next one, so the chain goes on only while this listener
    // plans it. A random number of 0.5 gives index 2 of `RESTS`, which is 9 seconds.
    spine.setCompleteListener(() => {
      if (this.model.looks.locked) return;
      const rest = RESTS[Math.floor(host.random() * RESTS.length)]!;
      spine.runAction(sequence(delay(rest), call(play)));
    });
    // The first movement starts at once, for a locked icon too; the lock is looked at only when it
    // ends.
    play();
    return spine;
  }

  private showLock(): void {
    const { locked, disabled } = this.model.looks;
    const { lock } = styles.SideBarIconView;
    // White takes the tint away again once the icon is neither locked nor disabled.
    if (this.image) this.image.color = locked || disabled ? lock.color : WHITE;
    this.lock?.removeFromParent();
    this.lock = locked ? this.addChild(new Sprite(frame('sidebar', 'lock')), 2) : undefined;
    this.lock?.setPositionRound(lock.position);
  }

  // ---- what it tells

  private createPlate(): Node {
    const { width, height } = styles.SideBarIconView.text;
    const plate = createScale9Sprite(frame('sidebar', 'icon_text_bg'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    return plate;
  }

  private showTitle(): void {
    const { title } = this.model.looks;
    const { width, height, offsetY, x, y } = styles.SideBarIconView.text;
    this.title?.removeFromParent();
    this.title = undefined;
    // An undefined or empty title leaves no plate behind.
    if (!title) return;
    this.title = this.addChild(this.createPlate(), 2);
    this.title.setPositionRound({ x, y });
    const text = this.title.addChild(generateTTFText(title, styles.FONTS.SIDEBAR_ICON_TEXT));
    text.setPosition(width / 2, height / 2 + offsetY);
    text.fitTo(width * TEXT_PART, height * TEXT_PART);
  }

  /** Its end changes the looks of the icon, or takes it away. */
  private showClock(): void {
    const { model } = this;
    const { width, height, x, y } = styles.SideBarIconView.text;
    this.clock?.removeFromParent();
    this.clock = undefined;
    // Zero means that no clock was set. One that ran out before the view was made still gives 1,
    // so a countdown starts, ends almost at once and brings the reset: 5000 set and 8000 passed
    // gives 1.
    const left = model.getLeftTime();
    if (left === 0) return;
    // Goes through the side bar and not straight to the model, because the bar must also drop an
    // icon that is no longer available.
    const countDown = new CountDown(left, { onFinish: () => mirvane.sideBar.reset(model) });
    const font = styles.FONTS.SIDEBAR_ICON_TEXT;
    const clock = CountDownView.create(countDown, { font, background_content: this.createPlate() });
    clock.fitTo(width * TEXT_PART, height * TEXT_PART);
    this.clock = this.addChild(clock, 2);
    clock.setPositionRound({ x, y });
  }

  private showAttention(): void {
    this.mark?.removeFromParent();
    this.mark = undefined;
    if (!this.model.looks.attention) return;
    // Must be cleared before the call below, or a second mark would never jump.
    this.hasJumped = false;
    this.mark = this.addChild(new Attention(), 3);
    this.mark.setPositionRound(styles.SideBarIconView.mark);
    this.showAttentionAnimation();
  }

  private showFinger(): void {
    this.finger?.removeFromParent();
    this.finger = this.model.looks.finger ? pointAt(this) : undefined;
  }

  /** News that came while a flow ran is pointed out when the icon is back. */
  showAttentionAnimation(): void {
    // During a flow it returns without setting `hasJumped`, so the jump is kept for the slot's
    // next call when it is shown.
    if (!this.mark || this.hasJumped || mirvane.meta.isFocused()) return;
    this.hasJumped = true;
    this.mark.jump();
  }
}
