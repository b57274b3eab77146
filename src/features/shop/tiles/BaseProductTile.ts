/*
 * Builds the column of a product card (picture, title, description, button) from the tile's look,
 * and puts the limit and the badge on the card outside that column. ShopTile's build calls
 * updateTileState, which throws the old column away and makes the parts anew from the model;
 * subclasses change the card through the protected fields and the create methods. Plates made by
 * createPlate are noted down, so that updateAvailability can swap their images without a new
 * column. Order matters: the list of plates is emptied first, and availability is applied last,
 * when icon, button, plates and badge are there.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { Lottery } from '../../../framework/ui/views/Lottery.ts';
import { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import { ProductTileModel } from '../models/ProductTileModel.ts';
import type { ContentOrder, TileLook } from '../styles.ts';
import { ShopTile } from './ShopTile.ts';
import { TileButton } from './TileButton.ts';
import { type IconAnimation, TileIcon } from './TileIcon.ts';
import { TileRewardsBlock } from './TileRewardsBlock.ts';

/**
 * Stands in the title text and is also the key of the icons map, so both places must use the same
 * mark.
 */
const TITLE_ICON = '[]';
/** The product whose lottery ticket shows the larger prize. */
const LARGE_PRIZE = 'gold25000';
/**
 * Share of the title plate that the text may fill: on a plate 400 wide it is fitted to 300.
 */
const WIDEST_TITLE = 0.75;
const OWN_ANIMATION = json('level_shops', 'shop_lives_animations_json');

/** What a tile is made of. */
export interface TileFrames {
  /**
   * When left out, addCard picks the small or the large card by the model.
   */
  card?: string;
  title: string;
  titleOff: string;
  rewards: string;
}

const PLAIN: TileFrames = {
  title: frame('tile_shop', 'shop_title'),
  titleOff: frame('tile_shop', 'shop_title_off'),
  rewards: frame('tile_shop', 'rewards_block_bg_png'),
};

/** From the top down. */
const ORDERS = {
  default: ['icon', 'title', 'description', 'button'],
  titleTop: ['title', 'icon', 'description', 'button'],
  titleBottom: ['icon', 'description', 'title', 'button'],
} as const satisfies Record<ContentOrder, readonly string[]>;

/**
 * Keeps both images beside the node, since the node itself shows one at a time.
 */
interface Plate {
  node: NineSlice;
  image: string;
  off: string;
}

/** A card with picture, name, price and what else is to be said of a product. */
export abstract class BaseProductTile extends ShopTile<ProductTileModel> {
  /**
   * Subclasses set it as a field, which happens after this class's constructor has run, so read it
   * from build onwards and not during construction.
   */
  protected abstract readonly look: TileLook;
  /**
   * Read once, in build: when true, the card itself gets no click listener.
   */
  protected readonly onlyButtonBuys: boolean = false;
  /**
   * Leaves the button out of the column; updateAvailability and addFinger in ShopTile both cope
   * with a missing button.
   */
  protected readonly noButton: boolean = false;
  /** Where the column stands, when not where the look has it. */
  protected readonly contentOffset: Place | undefined = undefined;
  protected readonly frames: TileFrames = PLAIN;
  /** The picture keeps its size, also on small tiles. */
  protected readonly iconSkipScale: boolean = false;
  protected readonly iconZOrder: number = 0;
  private content: Layout | undefined;
  private icon: TileIcon | undefined;
  private limit: Node | undefined;
  /** Grey while the product cannot be had. */
  private plates: Plate[] = [];

  override build(): void {
    const { width, height, decorators } = this.look;
    this.addCard(width, height, decorators, this.frames.card);
    if (!this.onlyButtonBuys) this.listen();
    // Comes after addCard, so that the card has its size before updateTileState aligns the parts
    // on it.
    super.build();
  }

  override updateTileState(): void {
    const { look, tileModel } = this;
    this.content?.removeFromParent();
    // The old plates went with the old column; if they stayed listed, updateAvailability would go
    // on changing nodes that are no longer shown.
    this.plates = [];
    this.icon = TileIcon.create(tileModel.getIcon(), {
      height: look.icon.height,
      isSmall: tileModel.isSmall(),
      skipScale: this.iconSkipScale,
      zOrder: this.iconZOrder,
      animationOverride: this.chooseIconAnimation(),
    });
    this.button = this.noButton ? undefined : TileButton.create(tileModel, { onClicked: () => this.buy() });
    // The exact class counts: a model of a subclass gets no ticket, though instanceof would let it
    // through.
    if (this.button && tileModel.constructor === ProductTileModel) this.addTicket(this.button);
    const { bottom, margin, order = 'default' } = look.content;
    const all = {
      icon: { node: this.icon, y: look.icon.y },
      title: { node: this.createTitle(), y: look.title?.y ?? 0 },
      description: { node: this.createDescription(), y: look.description.y },
      button: { node: this.button, y: 0 },
    };
    // A part that is missing stays in the list as undefined, and is passed over when the shifts
    // are added below.
    const parts = ORDERS[order].map((part) => all[part]);
    const items = parts.map(({ node }) => node);
    this.content = this.addChild(Layout.create(items, { direction: VERTICAL, margin, x: 0 }), 1);
    this.content.setPositionRound(
      this.contentOffset ?? { x: { align: 'center' }, y: { align: 'bottom', dy: bottom } },
    );
    // The y values of the look are shifts on top of the place in the column, so they are added
    // after the layout is made: a part at 120 with a y of -10 ends at 110.
    for (const { node, y } of parts) if (node) node.y += y;
    // The limit hangs on the tile and not in the column, so removing the column does not take it
    // away.
    this.limit?.removeFromParent();
    this.limit = this.createLimit();
    if (this.limit) this.addChild(this.limit, 1).setPositionRound(look.limit);
    // Must come before updateAvailability, which also switches the new badge on or off.
    this.updateBadge();
    this.updateAvailability();
  }

  /** What is paid for with money takes part in a lottery. */
  private addTicket(button: Node): void {
    const { tileModel } = this;
    const place = tileModel.isSmall() ? 'small_tile' : 'bottom';
    Lottery.addIcon(button, place, tileModel.product.itemId === LARGE_PRIZE);
  }

  private updateBadge(): void {
    this.tileBadge?.removeFromParent();
    const record = this.tileModel.getBadge();
    // Without a record the field is left empty, and the two calls below do nothing.
    this.tileBadge = record && this.addChild(TileBadge.create(record), 2);
    this.tileBadge?.setPositionRound(this.look.badge);
    this.tileBadge?.setScale(this.badgeScale);
  }

  override get badgeScale(): number {
    return this.look.badge.scale ?? 1;
  }

  override updateAvailability(): void {
    super.updateAvailability();
    const isOn = this.tileModel.isAvailable();
    // A plate that was given one image has it as its off image too, and so looks the same in both
    // states.
    for (const { node, image, off } of this.plates) node.setSpriteFrame(isOn ? image : off);
    this.tileBadge?.setEnabled(isOn);
    if (isOn) this.icon?.enable();
    else this.icon?.disable();
  }

  /** What moves over the picture. */
  protected chooseIconAnimation(): IconAnimation | undefined {
    // Undefined makes TileIcon fall back to its sparkles; a delay of 0 starts the product's own
    // animation without the random wait.
    return this.tileModel.product.animation ? { json: OWN_ANIMATION, delay: 0 } : undefined;
  }

  // ---- its parts

  protected createPlate({ width, height }: Size, image: string, off = image): Node {
    const node = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
    node.setContentSize(width, height);
    node.setAnchorPoint(0.5, 0.5);
    // Being listed here is what makes a plate follow availability; a sprite made directly with
    // createScale9Sprite keeps its image.
    this.plates.push({ node, image, off });
    return node;
  }

  protected createTitle(): Node | undefined {
    const { title } = this.look;
    if (!title) return undefined;
    const icon = this.tileModel.getRewardsIcon();
    const text = TextWithIcon.create(`${icon ? `${TITLE_ICON} ` : ''}${this.tileModel.getTitle()}`, {
      font: styles.FONTS.SHOP_WINDOW_SMALL_TILE_TITLE,
      icons: icon ? { [TITLE_ICON]: icon } : {},
      iconMaxHeight: 1.3,
    });
    const { frames } = this;
    const plate = this.createPlate({ width: title.width, height: 92 }, frames.title, frames.titleOff);
    text.fitTo(WIDEST_TITLE * title.width);
    plate.addChild(text).setPositionRound(title.text);
    return plate;
  }

  /** Nothing more, unless the tile says otherwise. */
  protected createDescription(): Node | undefined {
    return undefined;
  }

  /** All that the product brings, on a plate. */
  protected createRewards(font: FontStyle): Node {
    const { frames, look, tileModel } = this;
    // The block draws its own background without createPlate, so updateAvailability does not
    // change that image.
    return TileRewardsBlock.create(tileModel, { font, bgImage: frames.rewards, bgSize: look.description });
  }

  protected createLimit(): Node | undefined {
    const limit = this.tileModel.getProductLimit();
    const font = styles.FONTS.PRODUCT_TILE_LIMIT_TEXT;
    const { width, height } = this.look.limit;
    // A countdown goes before a text; one of 0 counts as none, and then the text is tried.
    if (limit?.countdown) return this.createTimer(limit.countdown, font, HORIZONTAL);
    return limit?.text ? this.createText(limit.text, { font, width, height }) : undefined;
  }

  protected createText(
    text: string,
    { font, width, height }: { font: FontStyle; width: number; height: number },
  ): Node {
    const label = generateOnlyText(text, font);
    label.setHorizontalAlignment('center');
    // Wrapping comes before fitting, so that a long text first breaks into lines and is then
    // fitted by its wrapped height.
    label.setWrapWidth(width);
    label.fitTo(width, height);
    // The layout is given the whole box and not the label's size, so a short text takes as much
    // room as a long one.
    return Layout.create([label], { dimensions: { width, height } });
  }

  /** When there is more; then the tile is made anew. */
  protected createTimer(milliseconds: number, font: FontStyle, direction = VERTICAL): Node {
    const onFinish = this.createListener(() => this.tileModel.updateModelState());
    const isColumn = direction === VERTICAL;
    // The column form has an icon and no gap; createLimit asks for the row form, which has a gap
    // of 10 and no icon.
    const icon = isColumn ? frame('menubar', 'timer_png') : undefined;
    const time = CountDownView.create(new CountDown(milliseconds, { onFinish }), { font, icon });
    return Layout.create([generateOnlyText('TileShop.tile.leftTime', font), time], {
      ...{ direction, margin: isColumn ? 0 : 10 },
      ...(isColumn ? { x: 0 } : { y: 0 }),
    });
  }
}
