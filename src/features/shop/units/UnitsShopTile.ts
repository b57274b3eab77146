/*
 * Draws one offer as a card and passes clicks to the listener of the window. Name, picture, plate,
 * help button and advert bubble are built once, while the counter and the button are made anew by
 * updateTileState after each purchase. The model decides on price, stock and room; once it has
 * received the goods it calls showPurchase, which sends pictures from the icon to the cart and
 * then refreshes the card. A card with nothing left is stripped and gets a lock.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { splitHalfByWord } from '../../../engine/util/splitHalfByWord.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText, generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import type { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { UnitOnCell } from '../../../map2d/view/UnitOnCell.ts';
import { Chest } from '../../../merge/components/Chest.ts';
import { SPAWN } from '../../../merge/game/events.ts';
import { mirvane } from '../../../mirvane.ts';
import { AdBubble } from '../../monetisation/ads/AdBubble.ts';
import { AdBubbleView } from '../../monetisation/ads/AdBubbleView.ts';
import type { BuyListener } from '../tiles/ShopTile.ts';
import { ShopTile } from '../tiles/ShopTile.ts';
import { TileButton } from '../tiles/TileButton.ts';
import type { UnitsShopCart } from './UnitsShopCart.ts';
import type { UnitsShopTileModel } from './UnitsShopTileModel.ts';

/** A unit for sale, standing on its patch of ground. What is bought flies into the cart. */
export class UnitsShopTile extends ShopTile<UnitsShopTileModel> {
  /**
   * Undefined before build and again once the tile is locked. lock and showPurchase both rely on
   * that.
   */
  private icon: Node | undefined;
  private plate: Node | undefined;
  private helpButton: Node | undefined;
  private bubble: Node | undefined;
  private leftText: LabelTTF | undefined;

  constructor(
    model: UnitsShopTileModel,
    onBuy: BuyListener,
    private readonly cart: UnitsShopCart,
  ) {
    super(model, onBuy);
  }

  override build(): void {
    const { width, height, name, ...look } = styles.UnitsShopTile;
    const { product } = this.tileModel;
    this.addCard(width, height);
    this.icon = UnitOnCell.create(product.unit, {
      points: product.points,
      energy: Chest.calcEnergy(product.unit),
      unitImgOptions: { preferStatic: true },
    });
    this.icon.setScale(look.icon.scale);
    this.addChild(this.icon).setPositionRound(look.icon);
    this.plate = this.addChild(this.createPlate());
    this.plate.setPositionRound(look.plate);
    const text = splitHalfByWord(mirvane.unitsLibrary.getUnitName(product.unit)).join('\n');
    const label = __generateNotLocalizedText(text, styles.FONTS.UNITSSHOPTILE_NAME);
    fitLines(label, name);
    this.addChild(label).setPositionRound(name);
    this.addHelp();
    this.addBonus();
    // Comes last because updateTileState may lock the tile, and lock can only take away parts that
    // are already there.
    super.build();
  }

  private createPlate(): Node {
    const { width, height } = styles.UnitsShopTile.plate;
    const plate = createScale9Sprite(frame('tile_shop', 'shop_title'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    const amount = generateTTFText(`x${this.tileModel.product.amount}`, styles.FONTS.UNITSSHOPTILE_AMOUNT);
    plate.addChild(amount).setPosition(width / 2, height / 2 + 2);
    return plate;
  }

  private addHelp(): void {
    const ask = this.tileModel.getHelpButtonAction();
    // No button when there is nothing to tell about the unit, or when the offer is used up.
    if (!ask || this.tileModel.isLocked()) return;
    this.helpButton = this.addChild(HelpButton.create(ask), 2);
    this.helpButton.setPositionRound(styles.UnitsShopTile.help);
  }

  /** Who never pays can have free things twice for an advert. */
  private addBonus(): void {
    const { tileModel, onBuy } = this;
    const { paymentsHistory, rewardedAdsManager } = mirvane;
    // The product's own flag is already off during a lesson that asks for the free unit, and
    // isAvailable is false for an offer that is used up.
    const isOffered =
      tileModel.product.videoBonus &&
      tileModel.isAvailable() &&
      paymentsHistory.getStatus() === 'nonpayer' &&
      rewardedAdsManager.isAvailable('rewarded');
    if (!isOffered) return;
    const videoBonus = { videoBonus: true };
    const bubble = new AdBubble({
      event: EVENTS.ADS.FREEX2,
      skin: 'x2',
      // Room is checked for the doubled amount before the advert starts, because a purchase with
      // videoBonus is not checked again: 3 units of one cell need 6 empty cells.
      canClick: () => tileModel.canSpawnUnits(videoBonus),
      // The advert lets go of the screen first. What it brings is the model's: this tile may be gone.
      onSuccess: () => host.setTimeout(() => onBuy(tileModel, videoBonus), 0),
    }).start();
    // The bubble is a separate object from its view, so it has to be ended by hand when the tile
    // goes.
    this.addCleaner(() => bubble.onExit());
    this.bubble = this.addChild(AdBubbleView.create(bubble), 3);
    this.bubble.setScale(styles.UnitsShopTile.bubble.scale);
    this.bubble.setPositionRound(styles.UnitsShopTile.bubble);
  }

  override updateTileState(): void {
    const { tileModel } = this;
    const { left, button } = styles.UnitsShopTile;
    // Runs many times on the same tile, so the old text and button are removed before new ones are
    // added.
    this.leftText?.removeFromParent();
    // The rest can fall below zero when more purchases are recorded than the offer now allows: 1
    // offered and 2 bought gives -1, shown as 0.
    const text = Messages.get('UnitsShop.left', { left: Math.max(0, tileModel.product.left) });
    this.leftText = this.addChild(__generateNotLocalizedText(text, styles.FONTS.UNITSSHOPTILE_LEFT));
    this.leftText.fitTo(left.width);
    this.leftText.setPositionRound(left);
    this.button?.removeFromParent();
    const { button_green, button_blue } = styles.UI.Button.Images;
    this.button = TileButton.create(tileModel, {
      type: tileModel.isFree() ? button_green : button_blue,
      onClicked: () => this.buy(),
    });
    // Set on each new button, since the mark goes away with the old one.
    if (tileModel.isFree()) this.button.adviceTarget = SPAWN;
    this.addChild(this.button, 1).setPositionRound(button);
    if (tileModel.isLocked()) this.lock();
  }

  private lock(): void {
    // Later updates of a locked tile end here; otherwise each would add one more lock sprite.
    if (!this.icon) return;
    for (const node of [this.icon, this.plate, this.helpButton, this.bubble]) node?.removeFromParent();
    this.icon = undefined;
    this.addChild(new Sprite(frame('tile_shop', 'lock_png'))).setPositionRound(styles.UnitsShopTile.lock);
  }

  showPurchase(amount: number): void {
    // The flights need the icon as their start, so they are launched before updateTileState, which
    // may lock the tile and remove it. The amount already includes the bonus: 3 units doubled make
    // 6 pictures, the last leaving half a second after the first.
    const { icon } = this;
    for (let index = 0; icon && index < amount; index++)
      this.cart.flyIn(this.tileModel.product.unit, icon, index);
    // The advert is offered for the first purchase only; any purchase takes the bubble away, even
    // if some of the offer is left.
    this.bubble?.removeFromParent();
    this.bubble = undefined;
    this.updateTileState();
  }
}
