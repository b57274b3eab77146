/*
 * Builds one line of a table and keeps its place and amount up to date. build lays out fixed
 * holders for place, prize and amount, and gives the name whatever width is left; later updates
 * swap only what stands inside the holders, so the layout is not computed again. Subclasses change
 * a row through its flags and its protected create and get methods. The helpers hold and put
 * belong together: the first gives a node its size, the second centres a child by that size.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { scaleTo, sequence } from '../../../engine/actions/index.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import { Node } from '../../../engine/Node.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { Avatar } from '../../../framework/ui/Avatar.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { cutPlayerName } from '../../../framework/ui/kit/scene.ts';
import { createScale9Sprite, createSprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { mirvane } from '../../../mirvane.ts';

/** Somebody's line in a table. */
export interface RowRecord {
  id: string | number;
  player?: true;
  text?: string;
  avatar?: { id: string | number; avatar?: string };
  amount: number;
  /** From 1. */
  place: number;
  /** Takes part without a place of his own. */
  notInTop?: boolean;
}

/**
 * What is left out falls back to the shared styles and the plates of the 'table' pictures.
 */
export interface RowOptions {
  /** Plates of another table: of the player's own row, and of all others. */
  row_you_png?: string;
  row_player_png?: string;
  rowWidth?: number;
  rowHeight?: number;
  /** Stands before the amount. */
  dataIcon?: Picture;
  /** Tooltips open only for taps inside it. */
  clickableArea?: Node;
  buttonData?: { text: string; disabled?: boolean; action(button: Button): void };
}

/** The first places have a badge and a picture of their prize. */
const FIRST = [1, 2, 3];
const badge = composed(FIRST, (place) => frame('table', `badge_${place}`));
export const createBadge = (place: number) => createSprite(badge(place));
const prize = composed(FIRST, (place) => frame('table', `prize_${place}`));
/** Games with levels have prizes for more of them. */
const FURTHER = [4, 5];
const furtherPrize = composed(FURTHER, (place) => frame('level_game', `prize_${place}`));
export const NAME_LENGTH = 12;
/**
 * Duration of each half of the pulse, so growing and shrinking take 0.4 together.
 */
const PULSE = 0.2;
/** Of the picture before the amount. */
const ICON_TURN = -10;

/** A name is plain text: never a key, never the code of an icon. Who has none is known by the end of his id. */
export function nameOf({ id, text }: Pick<RowRecord, 'id' | 'text'>): string {
  // An empty text counts as none: id 'u48213' then gives Player_213, ten characters and so within
  // NAME_LENGTH. A numeric id without text gives an empty name.
  const name = text || (typeof id === 'string' ? `Player_${id.slice(-3)}` : '');
  return cutPlayerName(name, NAME_LENGTH);
}

/** Place, picture, name, prize and points of somebody. What differs between tables is a method of their own rows. */
export class Row extends Node {
  place: number;
  /** Some lists have no order. */
  protected readonly hasPlaces: boolean = true;
  /**
   * Subclasses override these flags as fields, which are set only after this constructor has
   * returned. Read them from build onwards, not in the constructor.
   */
  protected readonly hasBadges: boolean = true;
  protected readonly hasPrizes: boolean = true;
  private amount: number;
  private notInTop: boolean | undefined;
  /**
   * These three holders live as long as the row. Updates empty and refill them, so their size and
   * position in the line remain.
   */
  private readonly placeNode = new Node();
  private readonly prizeNode = new Node();
  private readonly amountNode = new Node();

  constructor(
    protected readonly record: RowRecord,
    protected readonly options: RowOptions = {},
  ) {
    super();
    this.place = record.place;
    this.amount = record.amount;
    this.notInTop = record.notInTop;
  }

  // ---- the line

  override build(): void {
    const { placeNode, prizeNode } = this;
    // The parts needed by name are taken out; width and height stay in size and serve as defaults
    // for the options.
    const { paddingX, content, place, prize: prizes, ...size } = this.getLook();
    const { rowWidth: width = size.width, rowHeight: height = size.height } = this.options;
    this.setContentSize(width, height);
    const background = createScale9Sprite(this.getPlate(), Scale9Rect.TwoPixelXY);
    background.setContentSize(width, height);
    this.addChild(background).setPosition(width / 2, height / 2);
    const picture = this.createPicture();
    // Fitting may scale the picture, which is why the sum below multiplies width by scaleX.
    fitToBox(picture, { height: content.height });
    const column = this.hasBadges ? place.width : place.textWidth;
    const before = [...(this.hasPlaces ? [hold(placeNode, column, content.height)] : []), picture];
    const after = [
      ...(this.hasPrizes ? [hold(prizeNode, prizes.width, content.height)] : []),
      this.createData(),
      ...this.createButtons(),
    ];
    // Each part pays for itself and one margin. The name adds one more part to the line, so the
    // margins counted match the gaps: four parts beside the name make four gaps.
    const taken = [...before, ...after].reduce(
      (sum, part) => sum + part.width * part.scaleX + content.margin,
      0,
    );
    // The name gets the rest. With a width of 600, paddingX 20, margin 10 and parts of 60, 80, 70
    // and 120, taken is 330 + 40 = 370 and the name has 600 - 40 - 370 = 190.
    const nameWidth = width - 2 * paddingX - taken;
    const name = hold(new Node(), nameWidth, content.height);
    put(name, this.createName(nameWidth, content.height));
    const line = [...before, name, ...after];
    const layout = Layout.create(line, { direction: HORIZONTAL, margin: content.margin, y: 0 });
    this.addChild(layout, 1).setPosition(width / 2, height / 2);
    // Comes after hold has sized placeNode and prizeNode, because centring and fitting read their
    // width and height.
    this.showPlace();
  }

  /**
   * A subclass can return other measures here; build, the buttons and the data plate all take
   * theirs from it.
   */
  protected getLook(): typeof styles.Row {
    return styles.Row;
  }

  /**
   * The player's own row has its own plate, and a plate in the options wins over the default one.
   */
  protected getPlate(): string {
    const { row_you_png, row_player_png } = this.options;
    return this.record.player
      ? (row_you_png ?? frame('table', 'row_you_png'))
      : (row_player_png ?? frame('table', 'row_player_png'));
  }

  protected get font() {
    const { ROW_PLAYER_TEXT, ROW_TEXT } = styles.FONTS;
    return this.record.player ? ROW_PLAYER_TEXT : ROW_TEXT;
  }

  protected createPicture(): Node {
    const { avatar, player } = this.record;
    return Avatar.create(avatar, player);
  }

  protected createName(width: number, height: number): Node {
    const name = __generateNotLocalizedText(nameOf(this.record), this.font);
    name.fitTo(width, height);
    return name;
  }

  protected createButtons(): Button[] {
    const { buttonData } = this.options;
    if (!buttonData) return [];
    const { text, disabled, action } = buttonData;
    const { button_green: type } = styles.UI.Button.Images;
    // The closure names button before it is declared. That works because a click comes after
    // create has returned; calling it during create would throw.
    const onClicked = () => action(button);
    const button = Button.create({ ...this.getLook().button, type, text, disabled, onClicked });
    return [button];
  }

  /** A bubble for a tap; whoever drags over it scrolls the table. */
  protected explain(node: Node, text: string, rewards?: RewardMap): void {
    // Bubbles with rewards open above the node, those with text alone below it.
    const { above, below } = styles.UI.Tooltip.LOCATION;
    const { clickableArea } = this.options;
    const position = rewards ? above : below;
    mirvane.tooltipManager.create(node, { text, rewards, position, clickableArea, swallowTouches: false });
  }

  // ---- the amount

  protected createData(): Node {
    const { data } = this.getLook();
    const plate = this.record.player ? frame('table', 'amount_bg_you_png') : frame('table', 'amount_bg_png');
    const box = createScale9Sprite(plate, Scale9Rect.TwoPixelXY);
    // The content is made first, since the plate takes its width from it plus the padding on both
    // sides.
    const content = this.createDataContent();
    box.setContentSize(content.width + 2 * data.paddingX, data.height);
    put(box, content).zOrder = 1;
    const text = this.getTooltipText();
    // A subclass that returns undefined from getTooltipText gets a plate without a bubble.
    if (text) this.explain(box, text);
    return box;
  }

  protected createDataContent(): Node {
    const { data } = this.getLook();
    const { dataIcon } = this.options;
    const icon = dataIcon ? createSprite(dataIcon) : undefined;
    if (icon) {
      fitToBox(icon, { width: data.icon.width, height: data.height });
      icon.rotation = ICON_TURN;
    }
    // Without an icon the amount uses loneWidth, its own measure for standing alone.
    const amount = this.createAmount(icon ? data.text.width : data.text.loneWidth, data.text.height);
    return Layout.create([icon, amount], { direction: HORIZONTAL, margin: data.margin, y: 0 });
  }

  /**
   * Sizes the holder before it is filled: showAmount fits the text to the holder's width and
   * height.
   */
  protected createAmount(width: number, height: number): Node {
    hold(this.amountNode, width, height);
    return this.showAmount();
  }

  /**
   * Replaces the text inside amountNode and returns the holder. The pulse runs on the holder, so
   * it survives the exchange of the text.
   */
  private showAmount(): Node {
    const { amountNode } = this;
    amountNode.removeAllChildren();
    const text = generateTTFText(this.amount, styles.FONTS.ROW_DATA_TEXT);
    text.fitTo(amountNode.width, amountNode.height);
    put(amountNode, text);
    return amountNode;
  }

  /**
   * An unchanged amount does nothing, so repeated results cause no pulse. A silent update changes
   * the number and leaves a running pulse alone.
   */
  updateAmount(amount: number, silently = false): void {
    if (amount === this.amount) return;
    this.amount = amount;
    const node = this.showAmount();
    if (silently) return;
    // Two updates in quick succession would otherwise run two pulses on one node. The new one
    // starts from the current scale and still ends at 1.
    node.stopAllActions();
    node.runAction(sequence(scaleTo(PULSE, 1.5), scaleTo(PULSE, 1)));
  }

  /** What the amount counts. */
  protected getTooltipText(): string | undefined {
    return textKey('ResultTooltip');
  }

  // ---- the place

  /** What may change besides the place and the amount. */
  updateParams({ notInTop }: RowRecord): void {
    // Only stores the flag; showPlace reads it the next time it draws. Call this before
    // updatePlace, so that a new place is drawn with the right flag.
    this.notInTop = notInTop;
  }

  /**
   * Redraws prize and tooltip along with the place, as both depend on it. The same place again
   * costs nothing.
   */
  updatePlace(place: number): void {
    if (place === this.place) return;
    this.place = place;
    this.showPlace();
  }

  /**
   * Serves the first build and later changes alike, so it empties the holders before filling them;
   * otherwise the old place would remain under the new one.
   */
  private showPlace(): void {
    const { place, placeNode, prizeNode } = this;
    placeNode.removeAllChildren();
    if (this.hasPlaces) fitToBox(put(placeNode, this.createPlace(place)), placeNode);
    if (!this.hasPrizes) return;
    prizeNode.removeAllChildren();
    const icon = this.createPrizeIcon(place);
    // The tooltip hangs on the icon, so a place without a picture explains no rewards either.
    if (!icon) return;
    fitToBox(put(prizeNode, icon), prizeNode);
    const rewards = this.getRewards(place);
    if (rewards) this.explain(icon, this.getPrizeTooltipText(place), rewards);
  }

  /**
   * Places 1 to 3 get a badge if the row has badges. Others get text: 7, or a dash for somebody
   * who is not in the top.
   */
  protected createPlace(place: number): Node {
    if (this.hasBadges && FIRST.includes(place)) return createBadge(place);
    return generateTTFText(this.notInTop ? '-' : place, this.font);
  }

  protected createPrizeIcon(place: number): Node | undefined {
    if (FIRST.includes(place)) return createSprite(prize(place));
    // Pictures for places 4 and 5 are used only outside merge games; from place 6 on there is none
    // in either case.
    const isFurther = mirvane.config.type !== 'merge' && FURTHER.includes(place);
    return isFurther ? createSprite(furtherPrize(place)) : undefined;
  }

  /** What the place brings. */
  protected getRewards(_place: number): RewardMap | undefined {
    // Without rewards the prize picture still shows, but showPlace adds no tooltip to it.
    return undefined;
  }

  protected getPrizeTooltipText(_place: number): string {
    return textKey('PrizeTooltip');
  }
}

/** Takes this much room, whatever stands in it. */
export function hold(node: Node, width: number, height: number): Node {
  // The centred anchor makes a later setPosition mean the middle of the node, which put and the
  // layout of the row rely on.
  node.setContentSize(width, height);
  node.setAnchorPoint(0.5, 0.5);
  return node;
}

/** In the middle of its holder. */
export function put(holder: Node, node: Node): Node {
  // Reads the holder's size now, so size the holder first; a later resize does not move the child.
  // Returning the child lets callers go on to fit or order it.
  holder.addChild(node).setPosition(holder.width / 2, holder.height / 2);
  return node;
}
