/*
 * Shows a booster's count on a plate and hides itself entirely at zero. It does not listen to the
 * booster: the count given at construction is shown by build(), later ones by setAmount().
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { generateImageText } from '../../framework/ui/kit/texts.ts';
import type { ImageFont } from '../../framework/ui/text/ImageFont.ts';

/**
 * Part of the plate's width that the number may fill.
 */
const WIDTH_PART = 0.85;

/** How many of a booster the player has. Whoever shows it tells it of changes. */
export class BoosterAmountView extends Node {
  private readonly plate = new Sprite(frame('level_game', 'booster_amount_bg_png'));
  private text!: ImageFont;

  constructor(private readonly amount: number) {
    super();
    this.setAnchorPoint(0.5, 0.5);
    this.cascadeOpacity = true;
  }

  override build(): void {
    const { plate } = this;
    this.text = generateImageText('0', FONTS.WHITE_TEXT);
    this.setContentSize(plate.getContentSize());
    for (const part of [plate, this.text]) this.addChild(part).setPosition(this.width / 2, this.height / 2);
    this.setAmount(this.amount);
  }

  /**
   * Needs build() to have run, since the text is made there. The text is fitted again after each
   * change, as a longer number is wider.
   */
  setAmount(amount: number): void {
    this.visible = amount > 0;
    this.text.setString(String(amount));
    this.text.fitTo(WIDTH_PART * this.width);
  }
}
