/*
 * Draws one page of the travel book as a card: picture, title, remaining time, message, and either
 * a button or the note that the player is already there. build reads the state the page holds at
 * that moment and does not follow later changes, so the page must be updated before. Sizes and
 * places come from one style table, and both the button and the card itself lead to
 * gotoExpedition.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import { call, delay, sequence } from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import { onClick } from '../../engine/listeners.ts';
import { NineSlice } from '../../engine/NineSlice.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { centerX } from '../../framework/ui/kit/places.ts';
import { createScale9Sprite, getScale9Rect, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { Timer } from '../../framework/ui/views/Timer.ts';
import { mirvane } from '../../mirvane.ts';
import type { ExpeditionPage, PageMessage } from './ExpeditionPage.ts';

/**
 * Tints the picture of a world that cannot be entered yet.
 */
const SOON = new Color(130, 130, 130);
/** Seconds until the finger comes. */
const FINGER_DELAY = 0.5;
const CARD = frame('travel_book', 'bg_png');

/**
 * One picture for each page of the book, found by the page's id.
 */
const pictureOf = composed(
  () => mirvane.travelBook.pages,
  ({ id }) => frame('travel_book', `${id}_png`),
);

/** A world in the travel book: how it looks, how long it is open, and the way there. */
export class ExpeditionPageView extends NineSlice {
  private readonly table = mirvane.wideMode.read(styles.ExpeditionPageView);

  constructor(readonly page: ExpeditionPage) {
    super(CARD, getScale9Rect(CARD, Scale9Rect.TwoPixelXY));
  }

  override build(): void {
    const { page, table } = this;
    this.setContentSize(table.width, table.height);
    this.setAnchorPoint(0.5, 0.5);
    this.addPicture();
    this.addTitle();
    // The player's own page gets a note in place of the button, so no click on it leads anywhere.
    if (page.isCurrent()) this.addCurrentText();
    else this.addButton();
    // Pages without a running mission have 0 left, and so does a completed one; neither shows a
    // timer.
    if (page.isActive() && page.getTimeLeft() > 0)
      this.addChild(Timer.create(page.getTimeLeft(), undefined, table.timer)).setPositionRound(table.timer);
    if (page.message) this.addMessage(page.message);
    // The whole card takes clicks, not just the button, but only where there is somewhere to go:
    // upcoming pages and the current one are left out.
    if (page.isActive() && !page.isCurrent())
      onClick(this, () => this.travel(), {
        ...listClick,
        ignoreScale: true,
      });
  }

  private addPicture(): void {
    const { image } = this.table;
    const picture = new Sprite(pictureOf(this.page));
    fitToBox(picture, image);
    if (this.page.isUpcoming()) picture.color = SOON;
    this.addChild(picture).setPositionRound(image);
  }

  private addTitle(): void {
    const { title } = this.table;
    const band = createScale9Sprite(frame('travel_book', 'title_bg_png'), Scale9Rect.TwoPixelXY);
    band.setContentSize(title.width, title.height);
    const text = generateOnlyText(this.page.title, styles.FONTS.TRAVEL_BOOK_TITLE_TEXT);
    // A long title shrinks to the text width and does not spread the band, whose size is fixed
    // above.
    text.fitTo(title.textWidth);
    band.addChild(text).setPosition(band.width / 2, band.height / 2);
    this.addChild(band, 1).setPositionRound(title);
  }

  private addCurrentText(): void {
    const { current } = this.table;
    const text = generateOnlyText('TravelBook.current', styles.FONTS.TRAVEL_BOOK_BOTTOM_TEXT);
    text.fitTo(current.textWidth);
    const tick = new Sprite(frame('travel_book', 'mark_png'));
    const row = Layout.create([text, tick], { direction: HORIZONTAL, margin: current.margin, y: 0 });
    this.addChild(row, 1).setPositionRound(current);
  }

  private addButton(): void {
    // An upcoming page keeps its button, disabled and with a tooltip that explains it. On others
    // the button is marked when the page has an attention event, and a finger may point at it.
    const { page, table } = this;
    const { width, height } = table.button;
    const isSoon = page.isUpcoming();
    const button = Button.create({
      ...{ width, height },
      text: isSoon ? textKey('Soon') : textKey('Go'),
      mark: page.attention !== undefined,
      disabled: isSoon,
      onClicked: () => this.travel(),
    });
    this.addChild(button, 2).setPositionRound(table.button);
    if (isSoon) {
      const { LOCATION, SIZE } = styles.UI.Tooltip;
      const text = 'TravelBook.soonTooltip';
      mirvane.tooltipManager.create(button, { text, position: LOCATION.above, size: SIZE.medium });
    } else if (mirvane.travelBook.isChosenForForce(page)) this.pointAt(button);
  }

  private pointAt(button: Node): void {
    // Made only when the delay is over. Finger and button are children of the same card, so the
    // button's position can be used as it is.
    const point = () => {
      const finger = this.addChild(FingerView.create());
      finger.setPosition(button.getPosition());
      finger.standardLoop();
    };
    this.runAction(sequence(delay(FINGER_DELAY), call(point)));
  }

  /** What the player should know of it, in a bubble beside a picture; without one the words have all of the bubble. */
  private addMessage({ text, icon }: PageMessage): void {
    const { message } = this.table;
    const { height, y } = message.text;
    // Without an icon the text takes the bubble's width less the air on both sides: a width of 300
    // with air of 20 leaves 260. Height and y stay those of the text beside an icon.
    const box = icon ? message.text : { width: message.width - 2 * message.air, height, x: centerX(), y };
    const bubble = createScale9Sprite(frame('travel_book', 'key_text_bg_png'), Scale9Rect.TwoPixelXY);
    bubble.setContentSize(message.width, message.height);
    const label = generateOnlyText(text, styles.FONTS.TRAVEL_BOOK_MESSAGE_TEXT);
    label.setHorizontalAlignment('center');
    // The wrap width is set first, so that the label is fitted as broken lines; fitted as one long
    // line, it would come out far smaller.
    label.setWrapWidth(box.width);
    label.fitTo(box.width, box.height);
    bubble.addChild(label).setPositionRound(box);
    if (icon) {
      const plate = new Sprite(frame('travel_book', 'key_icon_bg_png'));
      const picture = new Sprite(icon);
      fitToBox(picture, message.icon);
      plate.addChild(picture).setPosition(plate.width / 2, plate.height / 2);
      bubble.addChild(plate).setPositionRound(message.icon);
    }
    this.addChild(bubble, 2).setPositionRound(message);
  }

  private travel(): void {
    // Nothing follows the journey here, but gotoExpedition needs a callback.
    this.page.gotoExpedition(() => {});
  }
}
