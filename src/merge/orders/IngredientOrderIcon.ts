/*
 * Draws one ingredient as a picture with an amount, and with a help button if a `find` callback is
 * given. For an order that is still at its recipe it sets the stock against the need, as in `2/5`;
 * otherwise it shows the plain amount it was given. The constructor settles which of the two
 * applies, and `build` makes the parts. Later stock changes come in through `updateAmount`, which
 * rewrites the text and pulses the picture. Once `beforeRemoveAnimated` has run, neither text nor
 * help comes back.
 */
import { styles } from '../../boot/base/styles.ts';
import { call, easeIn, easeOut, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { animateDelta } from '../../framework/ui/animations/AnimateDelta.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { generateTTFText } from '../../framework/ui/kit/texts.ts';
import type { TextNode } from '../../framework/ui/text/ImageFont.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { gameOf } from '../components/gameOf.ts';
import { MakesOrder } from '../components/MakesOrder.ts';

/**
 * All fields may be left out: without `code` there is no picture, without `maker` no need to
 * compare with, without `find` no help button.
 */
interface Ingredient {
  code?: string;
  stage?: number;
  /** Shows how much there is of what his order needs. */
  maker?: MakesOrder;
  amount?: number;
  /** Leads the player to where it comes from, as long as there is too little of it. */
  find?(): void;
}

/** An ingredient, with how much of it there is. */
export class IngredientOrderIcon extends Node {
  /**
   * The stock if an order asks for it, otherwise the given amount. Undefined counts as 0 wherever
   * it is read.
   */
  private amount: number | undefined;
  /** What the order takes. */
  private readonly needed: number | undefined;
  private icon: Node | undefined;
  private text: TextNode | undefined;
  private help: HelpButton | undefined;
  /** Leaving and flying ones are pictures only. */
  private isBare = false;

  constructor(readonly ingredient: Ingredient) {
    super();
    const { code, maker, amount } = ingredient;
    const isAsked = code !== undefined && maker?.state === MakesOrder.STATE_RECIPE;
    this.amount = isAsked ? gameOf(maker.unit).harvested.get(code) : amount;
    // Left undefined for an ingredient that no recipe asks for. `showAmount` then writes `x3`
    // where it would write `3/5`, and `updateAmount` returns at once.
    if (isAsked) this.needed = maker.recipe!.ingredients[code];
  }

  override build(): void {
    const { width, height, padding, maxScale } = styles.IngredientOrderIcon;
    const { code, stage = 0 } = this.ingredient;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    if (code !== undefined) {
      this.icon = makeUnitImage({ code, stage }, { preferStatic: true });
      fitToBox(this.icon, { width: width - 2 * padding.x, height: height - 2 * padding.y, maxScale });
      // Kept because `pulse` multiplies it: at a fitted scale of 0.5 the peak factor 1.1 gives
      // 0.55, and the factor 1 leads back to 0.5.
      this.icon.baseScale = this.icon.scaleX;
      this.addChild(this.icon).setPosition(width / 2, height / 2);
    }
    // Has to come before `showAmount`, which decides whether the help button is visible.
    this.help = this.createHelp();
    this.showAmount();
    this.setCascadeOpacityEnabledRecursively(true);
    this.setRecCascadeColorEnabled();
    this.setEnabled(!this.isMissing());
  }

  /** The order waits for more of it. */
  private isMissing(): boolean {
    // With 2 of 5 it is missing, with 5 of 5 it is not. The state is read afresh, so nothing is
    // missing once the order has left its recipe, whatever the numbers say.
    const { amount = 0, ingredient, needed = 0 } = this;
    return amount < needed && ingredient.maker?.state === MakesOrder.STATE_RECIPE;
  }

  /** All of the icon is pressed for it. */
  private createHelp(): HelpButton | undefined {
    const { find } = this.ingredient;
    if (!find) return undefined;
    const { help: place } = styles.IngredientOrderIcon;
    const help = this.addChild(HelpButton.create(find), 3);
    help.setScale(place.scale);
    help.setPositionRound(place);
    // The click area is measured in the button's own scaled space, so scale and position must be
    // set before this. An icon 80 wide with a button scale of 0.5 needs a width of 160 here.
    const corner = help.convertToNodeSpace(this.convertToWorldSpace({ x: 0, y: 0 }));
    help.clickRect = { ...corner, width: this.width / place.scale, height: this.height / place.scale };
    return help;
  }

  private showAmount(): void {
    const { amount = 0, needed } = this;
    this.text?.removeFromParent();
    this.text = undefined;
    if (this.help) this.help.visible = !this.isBare && this.isMissing();
    // A need alone is enough for a text, so an empty stock still shows `0/3`. An amount of 0
    // without a need shows nothing.
    if (this.isBare || !(amount || needed)) return;
    const { width, padding } = styles.IngredientOrderIcon;
    const string = needed === undefined ? `x${amount}` : `${amount}/${needed}`;
    const text = generateTTFText(string, styles.FONTS.ORDER_AMOUNT_TEXT);
    text.fitTo(width - 2 * padding.x);
    text.setAnchorPoint(1, 0);
    this.addChild(text, 2).setPosition(width - padding.x, padding.y);
    this.text = text;
  }

  setEnabled(isEnabled: boolean): void {
    const isBright = isEnabled && this.ingredient.code !== undefined;
    const { COLORS, IngredientOrderIcon: own } = styles;
    if (!this.icon) return;
    this.icon.color = isBright ? COLORS.WHITE : own.missing.color;
    this.icon.opacity = isBright ? 255 : own.missing.opacity;
  }

  beforeRemoveAnimated(): void {
    // Set before `showAmount`, which reads it to drop the text and hide the help button.
    this.isBare = true;
    this.setEnabled(true);
    this.showAmount();
  }

  /** The stock has changed. */
  updateAmount(): void {
    const { code, maker } = this.ingredient;
    if (code === undefined || !maker || this.needed === undefined) return;
    const amount = gameOf(maker.unit).harvested.get(code);
    // Signed: going from 2 to 5 tells 3, from 5 to 1 tells -4. A change in other goods gives 0 and
    // causes no pulse.
    const delta = amount - (this.amount ?? 0);
    if (delta === 0) return;
    this.amount = amount;
    this.showAmount();
    this.setEnabled(true);
    this.pulse(delta);
  }

  private pulse(delta: number): void {
    const { icon } = this;
    if (!icon) return;
    const scale = icon.baseScale!;
    const swell = (seconds: number, factor: number) => scaleTo(seconds, factor * scale);
    const tell = () =>
      animateDelta(delta, {
        parent: this,
        ...{ x: this.width / 2, y: this.height / 2, zOrder: 3 },
        font: styles.FONTS.ORDER_AMOUNT_TEXT,
      });
    // A pulse that is still running gives way to the new one. As all steps aim at multiples of the
    // base scale, interrupted pulses do not add up.
    icon.stopAllActions();
    icon.runAction(
      sequence(
        swell(0.3, 1.1).easing(easeIn(2)),
        call(tell),
        swell(0.3, 1).easing(easeOut(2)),
        swell(0.2, 1.05).easing(easeIn(2)),
        swell(0.2, 1).easing(easeOut(2)),
      ),
    );
  }
}
