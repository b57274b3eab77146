/*
 * Builds one line of a table and keeps its place and amount up to date. `build` lays out place,
 * avatar, name, prize and amount in a row, where the name gets the width that the others leave.
 * Place, prize and amount sit in holders of fixed size, so `updatePlace` and `updateAmount` can
 * swap what is inside without laying out the line anew.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import type { RewardMap } from '../../rewards/RewardsList.ts';
import { Avatar } from '../../ui/Avatar.ts';
import { fitToBox } from '../../ui/kit/arrange.ts';
import { HORIZONTAL } from '../../ui/kit/constants.ts';
import { cutPlayerName } from '../../ui/kit/scene.ts';
import { createScale9Sprite, createSprite, Scale9Rect } from '../../ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateTTFText } from '../../ui/kit/texts.ts';
import { Layout } from '../../ui/Layout.ts';

/** Somebody's line in a table. */
export interface RowRecord {
  id: string | number;
  /**
   * Marks the player's own line, which gets its own plate, font and background of the amount.
   */
  player?: true;
  text?: string;
  avatar?: { id: string | number; avatar: string };
  amount: number;
  /** From 1. */
  place: number;
}

export interface RowOptions {
  /** Stands before the amount. */
  dataIcon?: Picture;
  amountTooltip: string;
  /** What the place brings. */
  getPrize(place: number): RewardMap | undefined;
  getPrizeText(place: number): string;
  /** Tooltips open only for taps inside it. */
  clickableArea: Node;
}

/** The first places have a badge and a picture of their prize. */
const FIRST = [1, 2, 3];
const badge = composed(FIRST, (place) => frame('table', `badge_${place}`));
const prize = composed(FIRST, (place) => frame('table', `prize_${place}`));
const NAME_LENGTH = 12;
const PULSE = 0.2;

/** The name as given; who has none is known by the end of his id. */
export function nameOf({ id, text }: Pick<RowRecord, 'id' | 'text'>): string {
  // An empty text counts as no name. The id `abc12345` then gives `Player_345`, while a numeric id
  // gives an empty name.
  const name = text || (typeof id === 'string' ? `Player_${id.slice(-3)}` : '');
  return cutPlayerName(name, NAME_LENGTH);
}

/** Place, picture, name, prize and points of somebody. */
export class Row extends Node {
  place: number;
  private amount: number;
  private readonly placeNode = new Node();
  private readonly prizeNode = new Node();
  private readonly amountNode = new Node();

  constructor(
    private readonly record: RowRecord,
    private readonly options: RowOptions,
  ) {
    super();
    // Copies, because the updates change these two and leave the record as it was given.
    this.place = record.place;
    this.amount = record.amount;
  }

  override build(): void {
    const { record, placeNode, prizeNode } = this;
    const { width, height, paddingX, content, place, prize: column } = styles.Row;
    this.setContentSize(width, height);
    const plate = record.player ? frame('table', 'row_you_png') : frame('table', 'row_player_png');
    const background = createScale9Sprite(plate, Scale9Rect.TwoPixelXY);
    background.setContentSize(width, height);
    this.addChild(background).setPosition(width / 2, height / 2);
    // Fixes the size of a holder before anything is put in, so that its column keeps its width
    // whatever it shows later.
    const hold = (node: Node, size: number) => {
      node.setContentSize(size, content.height);
      node.setAnchorPoint(0.5, 0.5);
      return node;
    };
    const avatar = Avatar.create(record.avatar, record.player);
    fitToBox(avatar, { height: content.height });
    // Has to be built before the widths are added up, as its box takes its size from its content.
    const data = this.createData();
    const parts = [hold(placeNode, place.width), avatar, hold(prizeNode, column.width), data];
    // Counts each part as wide as it is after scaling. The four parts bring four margins, which
    // are the four gaps between the five columns.
    const taken = parts.reduce((sum, part) => sum + part.width * part.scaleX + content.margin, 0);
    // With a width of 600, a `paddingX` of 10 and 380 taken, the name gets 600 - 20 - 380 = 200.
    const nameWidth = width - 2 * paddingX - taken;
    const name = __generateNotLocalizedText(nameOf(record), this.font);
    name.fitTo(nameWidth, content.height);
    const nameNode = hold(new Node(), nameWidth);
    nameNode.addChild(name).setPosition(nameWidth / 2, content.height / 2);
    const line = [placeNode, avatar, nameNode, prizeNode, data];
    const layout = Layout.create(line, { direction: HORIZONTAL, margin: content.margin, y: 0 });
    this.addChild(layout, 1).setPosition(width / 2, height / 2);
    // Needs the sizes that `hold` has given to both holders, since the pictures are centred in
    // them and fitted to them.
    this.showPlace();
  }

  /**
   * Serves the name and also the number of the place, so both look alike within a line.
   */
  private get font() {
    const { ROW_PLAYER_TEXT, ROW_TEXT } = styles.FONTS;
    return this.record.player ? ROW_PLAYER_TEXT : ROW_TEXT;
  }

  private createData(): Node {
    const { record, options, amountNode } = this;
    const { data } = styles.Row;
    const plate = record.player ? frame('table', 'amount_bg_you_png') : frame('table', 'amount_bg_png');
    const box = createScale9Sprite(plate, Scale9Rect.TwoPixelXY);
    const { clickableArea, amountTooltip: text } = options;
    const icon = options.dataIcon ? createSprite(options.dataIcon) : undefined;
    if (icon) fitToBox(icon, { width: data.icon.width, height: data.height });
    // Set before `showAmount`, which fits the text into this size. The box is measured from it
    // too, so it stays as wide when the amount gains a digit.
    amountNode.setContentSize(data.text.width, data.text.height);
    amountNode.setAnchorPoint(0.5, 0.5);
    const content = Layout.create([icon, amountNode], { direction: HORIZONTAL, margin: data.margin, y: 0 });
    box.setContentSize(content.width + 2 * data.paddingX, data.height);
    box.addChild(content, 1).setPosition(box.width / 2, box.height / 2);
    this.showAmount();
    const position = styles.UI.Tooltip.LOCATION.below;
    mirvane.tooltipManager.create(box, { text, position, clickableArea, swallowTouches: false });
    return box;
  }

  /**
   * Replaces the text but keeps the holder, and returns it so that `updateAmount` can let it
   * pulse.
   */
  private showAmount(): Node {
    const { amountNode } = this;
    const { width, height } = amountNode;
    amountNode.removeAllChildren();
    const text = generateTTFText(this.amount, styles.FONTS.ROW_DATA_TEXT);
    text.fitTo(width, height);
    amountNode.addChild(text).setPosition(width / 2, height / 2);
    return amountNode;
  }

  updateAmount(amount: number): void {
    if (amount === this.amount) return;
    this.amount = amount;
    const node = this.showAmount();
    // A pulse of an earlier change may still be running; two at once would both set the scale.
    node.stopAllActions();
    // Both scales are absolute, so the holder ends at 1 even if the stopped pulse left it at 1.3.
    node.runAction(sequence(scaleTo(PULSE, 1.5), scaleTo(PULSE, 1)));
  }

  updatePlace(place: number): void {
    if (place === this.place) return;
    this.place = place;
    this.showPlace();
  }

  /**
   * Serves the first build as well as later moves, so it empties both holders before it fills
   * them. A line that falls from place 3 to 4 loses its badge and its prize.
   */
  private showPlace(): void {
    const { place, placeNode, prizeNode, options } = this;
    const isFirst = FIRST.includes(place);
    const put = (holder: Node, picture: Node) => {
      holder.addChild(picture).setPosition(holder.width / 2, holder.height / 2);
      return picture;
    };
    placeNode.removeAllChildren();
    // Place 2 gets its badge, place 4 the number as text; either is fitted to the same holder.
    const sign = isFirst ? createSprite(badge(place)) : generateTTFText(place, this.font);
    fitToBox(put(placeNode, sign), placeNode);
    prizeNode.removeAllChildren();
    // Places after the third are not even asked for a prize. Their holder stays empty but keeps
    // its width, so the columns of all lines remain in step.
    const rewards = isFirst && options.getPrize(place);
    if (!rewards) return;
    const picture = put(prizeNode, createSprite(prize(place)));
    fitToBox(picture, prizeNode);
    // An empty text of the prize falls back to the general one.
    const text = options.getPrizeText(place) || textKey('PrizeTooltip');
    const position = styles.UI.Tooltip.LOCATION.above;
    const { clickableArea } = options;
    // Belongs to the picture just made, so each new picture needs its own tooltip.
    mirvane.tooltipManager.create(picture, {
      text,
      rewards,
      position,
      clickableArea,
      swallowTouches: false,
    });
  }
}
