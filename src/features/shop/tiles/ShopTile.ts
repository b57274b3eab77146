/*
 * Ties a card to its model: it draws the background, passes clicks to the buy listener, keeps the
 * button in step with availability and can point a finger at it. A subclass draws its card in
 * build and then calls super.build, which makes the changing parts through updateTileState, binds
 * the tile to the model and sees to it that the model's onExit is called on cleaning up. Clicks on
 * card and button meet in buy.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { FingerView } from '../../../framework/ui/dialogues/FingerView.ts';
import { type FitBox, fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { listClick } from '../../../framework/ui/scroll/listClick.ts';
import type { TileBadge } from '../../../framework/ui/views/TileBadge.ts';
import type { DecoratorRecord } from '../../../framework/ui/windows/Decors.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PurchaseOptions, TileModel, TileView } from '../models/TileModel.ts';
import type { TileButton } from './TileButton.ts';

const FINGER_ZORDER = 20;

export type BuyListener = (model: TileModel, options?: PurchaseOptions) => void;

type Ornament = DecoratorRecord & { fitToBox?: FitBox };

/** A card in a shop. */
export abstract class ShopTile<Model extends TileModel = TileModel> extends Node implements TileView {
  protected button: TileButton | undefined;
  /** The window lets it appear after the tiles. */
  tileBadge: TileBadge | undefined;
  private finger: FingerView | undefined;

  constructor(
    readonly tileModel: Model,
    protected readonly onBuy: BuyListener,
  ) {
    super();
    this.setAnchorPoint(0.5, 0.5);
  }

  get badgeScale(): number {
    return 1;
  }

  /** Everything that can change. */
  abstract updateTileState(): void;

  override build(): void {
    // The parts are made before the model is bound, so a bound view already has its button.
    this.updateTileState();
    this.tileModel.bind(this);
    this.addCleaner(() => this.tileModel.onExit());
  }

  protected addCard(
    width: number,
    height: number,
    ornaments: readonly string[] = [],
    image = this.tileModel.isSmall()
      ? frame('tile_shop', 'shop_tile_bg_small_png')
      : frame('tile_shop', 'shop_tile_bg_png'),
  ): void {
    this.setContentSize(width, height);
    const card = createScale9Sprite(image, Scale9Rect.TwoPixelXY);
    card.setContentSize(width, height);
    this.addChild(card).setPosition(width / 2, height / 2);
    for (const name of ornaments) {
      // Each name must be a key of styles.Decorators, as taking fields from a missing record
      // throws.
      const { image, zOrder, x = 0, y = 0, fitToBox: box }: Ornament = styles.Decorators[name]!;
      const ornament = this.addChild(new Sprite(image), zOrder);
      // Fitted before it is placed, so that the position is worked out with the final scale.
      if (box) fitToBox(ornament, box);
      ornament.setPositionRound({ x, y });
    }
  }

  /** The whole card buys, too. */
  protected listen(): void {
    const buy = () => {
      mirvane.audio.playSound(url('main', 'click_effect'));
      this.buy();
    };
    onClick(this, buy, {
      ...listClick,
      ignoreScale: true,
      // Asked of the model at click time, so the listener need not be renewed when availability
      // changes.
      filter: () => this.tileModel.isAvailable(),
    });
  }

  protected buy(options?: PurchaseOptions): void {
    // The finger goes before the listener is told, whatever the listener then does with the tile.
    this.removeFinger();
    this.onBuy(this.tileModel, options);
  }

  updateAvailability(): void {
    const { button, tileModel } = this;
    if (tileModel.isAvailable()) button?.enable();
    else button?.disable();
    // Attention is set apart from availability, so a button that is off can still be given the
    // mark.
    button?.setAttention(tileModel.isAttention());
  }

  buyVideoProduct(): void {
    this.button?.updatePrice();
  }

  /** The shop shows its tiles. */
  onReady(): void {}

  // ---- pointing at it

  addFinger(): void {
    const { button } = this;
    // Needs a button, and keeps to one finger at a time; removeFinger clears the field so that
    // another can come later.
    if (!button || this.finger) return;
    this.finger = this.addChild(FingerView.create(), FINGER_ZORDER);
    // The button may sit deep inside a layout, so its place is taken from its parent's space to
    // the world and from there into the tile's own space.
    this.finger.setPosition(
      this.convertToNodeSpace(button.parent!.convertToWorldSpace(button.getPosition())),
    );
    this.finger.standardLoop();
  }

  private removeFinger(): void {
    this.finger?.removeFromParent();
    this.finger = undefined;
  }
}
