/*
 * Builds the button of one booster and links the two in both directions. The booster calls the
 * listeners set here to show the arrow, start the tint, teach the player, play its sound or switch
 * the button on and off. A press goes the other way, through a focus of meta, to the booster's own
 * handler. While the player is taught, the price gives way to the word FREE and returns when the
 * force has ended.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { json } from '../../boot/resources/links.ts';
import { call, delay, fadeIn, fadeOut, removeSelf, sequence, tintTo } from '../../engine/actions/index.ts';
import { WHITE } from '../../engine/Color.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Step } from '../../framework/core/ActionPlayer.ts';
import { Button } from '../../framework/ui/Button.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import type { Booster } from './buttons/Booster.ts';

const ICON_SCALE = 1.3;
/** Seconds of one way of the colour that calls the player. */
const TINT = 0.7;
/**
 * Seconds of one fade when the price and the word FREE change places.
 */
const FADE = 0.3;
/** Milliseconds until the player is told that it costs nothing. */
const FREE_DELAY = 700;

/** Uses a booster while the level is played, and shines when that would help. */
export class BaseButtonBooster extends Node {
  private button!: Button;
  private price!: Node;
  private arrow!: Spine;
  private freeText: Node | undefined;
  /**
   * What the booster asks for now, whereas isTinting tells that a colour cycle is still running.
   * The two differ when the call ends in the middle of a cycle.
   */
  private isCalling = false;
  private isTinting = false;

  constructor(
    private readonly booster: Booster,
    /** Told of every press before the booster is. */
    private readonly onPress: () => void = () => {},
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  /**
   * Registering, hiding, aiming and removing all go by this id, so they must share one spelling.
   */
  private getControlId(): string {
    return `hint_${this.booster.id}`;
  }

  override build(): void {
    const { booster } = this;
    const { width, height, icon, price, arrow } = styles.BaseButtonBooster;
    this.setContentSize(width, height);
    this.button = this.addChild(Button.create({ width, height, onClicked: () => this.press() }));
    this.button.setPosition(width / 2, height / 2);
    const picture = this.button.addChild(new Sprite(booster.settings.icon));
    picture.setPositionRound(icon);
    picture.setScale(ICON_SCALE);
    this.price = this.button.addChild(
      TextWithIcon.create(`$$${booster.getPrice()}`, { font: FONTS.BUTTON_BOOSTER }),
    );
    fitToBox(this.price, price.box);
    this.price.setPositionRound(price);
    this.arrow = this.addChild(new Spine(json('level_game', 'hint_button_arrow_json')));
    this.arrow.setPositionRound(arrow);
    this.arrow.visible = false;
    // Comes last, because the handlers reach for the button and the arrow made above.
    this.listen();
  }

  private listen(): void {
    const { booster } = this;
    const control = this.getControlId();
    const { aims, audio, meta } = mirvane;
    booster.onToggleArrowListener = this.createListener((on) => this.toggleArrow(on));
    booster.onToggleTintListener = this.createListener((on) => this.toggleTint(on));
    booster.onForceListener = this.createListener(() => this.showForce());
    booster.onExecuteListener = this.createListener(() => {
      const { executeEffect } = booster.settings;
      if (executeEffect) audio.playSound(executeEffect);
    });
    booster.onEnableListener = this.createListener(() => this.button.enable());
    booster.onDisableListener = this.createListener(() => this.button.disable());
    aims.registerTarget(`boosters${booster.id}`, this, { controls: control, flyingUnderShadow: true });
    // Takes back the control that placed() registers, so that meta does not keep a button that is
    // gone.
    this.addCleaner(() => meta.removeControl(control));
  }

  /** Once it has its place, flows hide it and bring it back. */
  placed(): this {
    const hideable = makeHideable<Node>(this, VERTICAL);
    mirvane.meta.registerControl(
      this.getControlId(),
      this.createListener((isShown: boolean, atOnce?: boolean) => hideable.toggle(isShown, atOnce)),
    );
    return this;
  }

  // ---- calling the player

  private toggleArrow(on: boolean): void {
    this.arrow.visible = on;
    if (on) this.arrow.setAnimation(0, 'animation', true);
  }

  private toggleTint(on: boolean): void {
    this.isCalling = on;
    this.tint();
  }

  /**
   * Runs one cycle to the call colour and back to white, 0.7 + 0.7 = 1.4 seconds, and then decides
   * anew. Switching off in between lets the cycle end at white, so the button is never left
   * coloured.
   */
  private tint(): void {
    const { background } = this.button;
    // Switching on again during a cycle must not start a second one on the same background.
    if (this.isTinting || !this.isCalling || !background) return;
    this.isTinting = true;
    const { r, g, b } = styles.BaseButtonBooster.callColor;
    background.runAction(
      sequence(
        tintTo(TINT, r, g, b),
        tintTo(TINT, WHITE.r, WHITE.g, WHITE.b),
        call(() => {
          // Cleared before the next call, which would otherwise return at its first check.
          this.isTinting = false;
          this.tint();
        }),
      ),
    );
  }

  /** Answers whether the player is being told about it. */
  showForce(): boolean {
    const { force } = this.booster.settings;
    const { forces, meta } = mirvane;
    // Without a force, with the focus taken, or when forces refuses it, nothing changes and the
    // answer is false.
    if (!force || meta.isFocused() || !forces.isAvailable(this, force)) return false;
    // The word FREE has 700 ms to appear before the force is shown, and the regular price returns
    // before the chain goes on.
    const actions: Step[] = [
      (next) => {
        this.switchToFreePrice();
        mirvane.timeouts.setTimeout(next, FREE_DELAY);
      },
      (next) =>
        forces.show(this, force, () => {
          this.switchToRegularPrice();
          next();
        }),
    ];
    meta.displayIfFree({ focus: 'ButtonBoosterForce', control: [this.getControlId(), 'opencards'], actions });
    return true;
  }

  /**
   * The price fades out for 0.3 seconds while the text waits as long, then the text fades in. That
   * makes 0.6 seconds, just within FREE_DELAY.
   */
  private switchToFreePrice(): void {
    const { price } = styles.BaseButtonBooster;
    const text = this.button.addChild(generateOnlyText('FREE', FONTS.BUTTON_BOOSTER));
    text.fitTo(price.box.width, price.box.height);
    text.setPositionRound(price);
    text.opacity = 0;
    text.runAction(sequence(delay(FADE), fadeIn(FADE)));
    // The price is made of text and icon, which fade with it only if opacity is passed down to
    // them.
    this.price.setCascadeOpacityEnabledRecursively(true);
    this.price.runAction(fadeOut(FADE));
    this.freeText = text;
  }

  private switchToRegularPrice(): void {
    // The text is gone after 0.5 + 0.3 = 0.8 seconds, which is when the price below begins to fade
    // in. Change these delays together.
    this.freeText?.runAction(sequence(delay(0.5), fadeOut(FADE), removeSelf()));
    this.freeText = undefined;
    this.price.runAction(sequence(delay(0.8), fadeIn(FADE)));
  }

  // ---- a press

  private press(): void {
    const { booster } = this;
    const { force } = booster.settings;
    const { forces, meta } = mirvane;
    // Asked before the force is closed, as the booster must still learn that this press was the
    // taught one.
    const isTaught = force !== undefined && forces.isRunningForce(force);
    if (isTaught) forces.closeRunningForce();
    meta.displayIfFree({
      focus: 'ExecuteButtonBooster',
      action: (done) => {
        this.onPress();
        booster.onPressed(done, isTaught);
      },
    });
  }
}
