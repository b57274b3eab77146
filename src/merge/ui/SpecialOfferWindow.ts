/*
 * Shows the prize of a special offer beside a countdown and lets the player buy it or pass. The
 * content is a fixed box with three parts placed by the styles: the block with prize and timer,
 * the text, and the two buttons. The offer itself decides whether a purchase goes through, and the
 * window closes only if it does; passing closes the window and then rejects the offer.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import type { SpecialOffer } from '../components/SpecialOffer.ts';
import { chooseSeller } from './chooseSeller.ts';

const BUNDLE = 'specialoffer';

/** Shows what is in a parcel, and sells it for gold. */
export class SpecialOfferWindow extends Window {
  constructor(
    private readonly specialOffer: Pick<SpecialOffer, 'prize' | 'price' | 'getTimeLeft' | 'buy' | 'reject'>,
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    return [BUNDLE];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'SpecialOfferWindow',
      title: 'SpecialOfferWindow.title',
      content: this.createContent(),
      closeButtonDelay: true,
      notCloseByTouchInShadow: true,
      person: chooseSeller(),
      openSound: url(BUNDLE, 'specialoffer_window_effect'),
    });
  }

  private createContent(): Node {
    // Whatever is not named here ends up in size and goes to setContentSize, so a new entry in
    // this style has to be taken out by name as well.
    const { infoBlock, title, buttons, ...size } = styles.SpecialOfferWindow;
    const content = new Node();
    content.setContentSize(size);
    content.setAnchorPoint(0.5, 0.5);
    content.addChild(this.createInfoBlock()).setPositionRound(infoBlock);
    const text = generateOnlyText('SpecialOfferWindow.text', styles.FONTS.SPECIAL_OFFER_WINDOW_TEXT);
    text.setHorizontalAlignment('center');
    // Wrapping comes before the fitting, because it decides how many lines there are and so the
    // height that must fit.
    text.setWrapWidth(title.width);
    text.fitTo(title.width, title.height);
    content.addChild(text).setPositionRound(title);
    content.addChild(this.createButtons()).setPositionRound(buttons);
    return content;
  }

  private createInfoBlock(): Node {
    // The prize and timer entries do double duty: they hold the positions used below and also the
    // scale of the picture and the measures of the timer.
    const { width, height, prize, timer } = styles.SpecialOfferWindow.infoBlock;
    const block = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    block.setContentSize(width, height);
    const picture = UnitOnCell.create(this.specialOffer.prize, { shining: true });
    picture.setScale(prize.scale);
    block.addChild(picture).setPositionRound(prize);
    block.addChild(this.createTimer()).setPositionRound(timer);
    return block;
  }

  private createTimer(): Node {
    const { bar, margin } = styles.SpecialOfferWindow.infoBlock.timer;
    const { SPECIAL_OFFER_WINDOW_TITLE_TEXT, SPECIAL_OFFER_WINDOW_TIMER_TEXT } = styles.FONTS;
    const caption = generateOnlyText('SpecialOfferWindow.timer', SPECIAL_OFFER_WINDOW_TITLE_TEXT);
    // The caption is held to the width of the bar it stands above, so a long translation does not
    // stick out.
    caption.fitTo(bar.width);
    // The remaining time is taken once, when the content is made. The bar's measures are spread
    // next to the frame, so the bar entry must not have a field called frame.
    const countdown = CountDownView.create(new CountDown(this.specialOffer.getTimeLeft()), {
      font: SPECIAL_OFFER_WINDOW_TIMER_TEXT,
      background: { frame: frame(BUNDLE, 'timer_bg_png'), ...bar },
      icon: frame('big_timer', 'big_timer_png'),
    });
    return Layout.create([caption, countdown], { direction: VERTICAL, margin, x: 0 });
  }

  private createButtons(): Node {
    const { width, height, margin } = styles.SpecialOfferWindow.buttons;
    const { button_blue, button_red } = styles.UI.Button.Images;
    // The first two dollar signs are plain text and the third opens the placeholder: a price of 50
    // reads $$50.
    const buy = Button.create({
      ...{ width, height, type: button_blue },
      text: `$$${this.specialOffer.price}`,
      textOff: 'SpecialOfferWindow.timeIsOver',
      onClicked: () => this.tryBuy(),
    });
    const pass = Button.create({
      ...{ width, height, type: button_red },
      text: 'SpecialOfferWindow.pass',
      onClicked: () => this.tryPass(),
    });
    return Layout.create([buy, pass], { direction: HORIZONTAL, margin, y: 0 });
  }

  private tryBuy(): void {
    // If buy() refuses, the window stays, and the player can try again or pass.
    if (this.specialOffer.buy()) this.close();
  }

  /**
   * This is the only place that calls reject(); closing the window in another way does not reach
   * it. The order differs from tryBuy, where closing depends on the answer of the offer: here the
   * window goes in any case, and so it goes first.
   */
  private tryPass(): void {
    this.close();
    this.specialOffer.reject();
  }
}
