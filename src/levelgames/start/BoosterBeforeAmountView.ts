/*
 * Draws the badge on a booster tile: a number while the player has some, a plus when he has none,
 * a check once the booster is chosen. It keeps no state of its own but reads the choice on each
 * refresh, so its owner has to call refresh after a change.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { generateImageText } from '../../framework/ui/kit/texts.ts';
import type { ImageFont } from '../../framework/ui/text/ImageFont.ts';
import type { WindowBoosterBefore } from './WindowBoosterBefore.ts';

const BADGE = frame('boosters_before', 'booster_before_purple_button_png');
const CHOSEN_BADGE = frame('boosters_before', 'booster_before_green_button_png');
const PLUS = frame('boosters_before', 'booster_before_plus_icon_png');
const CHECK = frame('boosters_before', 'booster_before_check_icon_png');

/** How many the player has, or that one comes along. */
export class BoosterBeforeAmountView extends Node {
  private readonly badge = new Sprite(BADGE);
  private readonly icon = new Sprite(PLUS);
  private amount!: ImageFont;

  constructor(private readonly choice: WindowBoosterBefore) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { badge, icon } = this;
    this.setContentSize(badge.getContentSize());
    this.amount = generateImageText('0', FONTS.BOOSTER_BEFORE_AMOUNT_TEXT);
    for (const part of [badge, icon, this.amount])
      this.addChild(part).setPosition(this.width / 2, this.height / 2);
    // Has to follow the loop, which puts the text at the exact middle and would undo the shift.
    this.amount.y += styles.BoosterBeforeAmountView.rise;
    this.refresh();
  }

  refresh(): void {
    const { state, booster } = this.choice;
    const isChosen = state === 'selected';
    // A chosen booster counts as 0 here, so that the icon takes the place of the number: with 3 in
    // stock, 'active' shows "3" and 'selected' shows the check.
    const amount = isChosen ? 0 : booster.getAmount();
    // In the 'ad' state, too, the whole badge is hidden.
    this.visible = isChosen || state === 'active';
    this.badge.setSpriteFrame(isChosen ? CHOSEN_BADGE : BADGE);
    this.icon.setSpriteFrame(isChosen ? CHECK : PLUS);
    this.icon.visible = amount === 0;
    this.amount.visible = amount > 0;
    this.amount.setString(String(amount));
    this.amount.fitTo(styles.BoosterBeforeAmountView.width);
  }
}
