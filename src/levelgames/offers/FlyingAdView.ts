/*
 * Draws the flying bonus and moves it, while the model decides when it comes, goes and what it
 * pays. The model's events drive everything: a new type changes the skin, enabling starts the
 * flight, and disabling or a tap ends it. Two motions run together: this node travels from end to
 * end, and the spine inside it sways across that way. Taps go straight to the model, which answers
 * with an event if it accepts them.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { call, easeInOut, moveBy, moveTo, repeat, sequence } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import type { PlayingEffect } from '../../engine/Sound.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { FlyingAd } from './FlyingAd.ts';

const UPRIGHT_SCALE = 0.8;
/** Points a second. */
const SPEED = 80;
/** About so many seconds from one side to the other and back, across its way. */
const WOBBLE = 7;
const Z_ORDER = 10;

/** Flies to and fro over the screen until it is tapped or leaves. */
export class FlyingAdView extends Node {
  private readonly flyer = new Spine(json('flying_ad', 'flying_ad_json'));

  /**
   * The looped flying sound, kept so that it can be stopped.
   */
  private hum: PlayingEffect | undefined;

  constructor(
    private readonly model: FlyingAd,
    private readonly screen: Node,
  ) {
    super();
    this.zOrder = Z_ORDER;
  }

  override build(): void {
    const { size } = styles.FlyingAdView;
    const { model, flyer } = this;
    this.setContentSize(size, size);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(flyer).setPosition(size / 2, size / 2);
    // Measured once here, while the flight asks for the screen's shape again on each leg.
    if (this.isUpright()) this.setScale(UPRIGHT_SCALE);
    onClick(this, () => model.onClick());
    this.onMouseOver = () => this.changeSkin('hover');
    this.onMouseOut = () => this.changeSkin();
    applyHover(this, { filter: () => this.visible });
    model.on('changeType', () => this.changeSkin(), this);
    model.on('enable', () => this.enable(), this);
    model.on('disable', () => this.disable(), this);
    model.on('activate', () => this.activate(), this);
    model.on('toggle', (isVisible) => this.toggle(isVisible), this);
    this.visible = false;
    // The model may have been enabled before this view was built, and its events are not repeated,
    // so the skin and the flight are caught up here.
    if (!model.enabled) return;
    this.changeSkin();
    this.enable();
  }

  private isUpright(): boolean {
    return this.screen.height > this.screen.width;
  }

  /**
   * Skins are named by offer and state, so the hint offer under the pointer gives "hint_hover".
   */
  private changeSkin(state: 'normal' | 'hover' = 'normal'): void {
    this.flyer.setSkin(`${this.model.getSkin()}_${state}`);
  }

  private toggle(isVisible: boolean): void {
    const { audio } = mirvane;
    // Without this check a second call to show would start another loop and lose the handle of the
    // first, which could then no longer be stopped.
    if (isVisible === this.visible) return;
    this.visible = isVisible;
    if (isVisible) this.hum = audio.playSound(url('flying_ad', 'fly_effect'), { loop: true });
    else audio.stopSound(this.hum);
  }

  private enable(): void {
    this.stopAllActions();
    // The model does not enable itself while something has the focus, but build can come here at
    // such a moment. The bonus then flies unseen until the model sends toggle.
    this.toggle(!mirvane.meta.isFocused());
    this.flyer.setAnimationAndIdleAfter('appearance', 'idle');
    mirvane.audio.playSound(url('flying_ad', 'show_up_effect'));
    this.fly();
  }

  override onExit(): void {
    // A looped sound does not end by itself, so it must be stopped when the node leaves the
    // screen.
    mirvane.audio.stopSound(this.hum);
    super.onExit();
  }

  private disable(): void {
    this.stopAllActions();
    this.toggle(false);
  }

  /**
   * The bonus stops where it was tapped and stays visible until its last animation has played;
   * only then are it and its hum switched off.
   */
  private activate(): void {
    this.stopAllActions();
    this.flyer.setCompleteListenerOnce(() => this.toggle(false));
    this.flyer.setAnimation(0, 'application');
  }

  private fly(): void {
    const { width, height } = this.screen;
    this.setPosition(width / 2, height / 2 + styles.FlyingAdView.startY);
    this.flyOn(1);
  }

  /** Around the levels an upright screen has most room from top to bottom. */
  private isClimbing(): boolean {
    return this.isUpright() && mirvane.environment.isMainScene() && !mirvane.travelBook.isExpedition();
  }

  /**
   * Gives the end of the next leg. Climbing goes along the middle of the screen between top and
   * bottom; otherwise the height is kept and only the side changes.
   */
  private findGoal(direction: 1 | -1): Point {
    const { width, height } = this.screen;
    const { margin, path } = styles.FlyingAdView;
    if (this.isClimbing()) return { x: width / 2, y: direction > 0 ? height - path.top : path.bottom };
    const side = this.isUpright() ? margin.vertical : margin.horizontal;
    return { x: direction > 0 ? width - side : side, y: this.y };
  }

  /** To one end of its way, a little to and fro across it, and back again. */
  private flyOn(direction: 1 | -1): void {
    const { wobble } = styles.FlyingAdView;
    const { flyer } = this;
    const goal = this.findGoal(direction);
    // Speed is constant, so a longer way takes longer: 440 points take 5.5 seconds, 880 take 11.
    const seconds = Math.hypot(goal.x - this.x, goal.y - this.y) / SPEED;
    const isClimbing = this.isClimbing();
    flyer.scaleX = isClimbing ? 1 : direction;
    this.runAction(
      sequence(
        moveTo(seconds, goal.x, goal.y),
        call(() => this.flyOn(direction > 0 ? -1 : 1)),
      ),
    );
    // The sway of the last leg is dropped and the spine centred again, so that a cut-off wave does
    // not add up to a lasting shift.
    flyer.stopAllActions();
    flyer.setPosition(this.width / 2, this.height / 2);
    // Whole waves only, so the spine is back in the middle at the end of the leg. 5.5 seconds give
    // one wave and 11 give two of 5.5 each. A leg shorter than 3.5 seconds gives none, and leaving
    // here also avoids dividing by zero below.
    const times = Math.round(seconds / WOBBLE);
    if (times === 0) return;
    const across = isClimbing ? { x: wobble.vertical, y: 0 } : { x: 0, y: wobble.horizontal };
    const sway = (part: number, share: number) =>
      moveBy((seconds / times) * share, part * across.x, part * across.y).easing(easeInOut(2));
    // Half out, a whole way back over the middle, and half in again: the parts 0.5, -1 and 0.5 add
    // up to 0, and the shares 0.25, 0.5 and 0.25 to one wave.
    flyer.runAction(repeat(sequence(sway(0.5, 0.25), sway(-1, 0.5), sway(0.5, 0.25)), times));
  }
}
