/*
 * Fills the description slot of the base tile with a plate that bears the amount of gold, either
 * one number or a range. The size of the tile decides the look, the plate and the font.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import type { Amount } from '../models/LimitedVideoTileModel.ts';
import { BaseProductTile } from './BaseProductTile.ts';

const WIDEST = 0.8;

/** Gold: the plate below the picture says how much. */
export class CoinsProductTile extends BaseProductTile {
  /**
   * Can read tileModel here because the ShopTile constructor has set it before this field is
   * initialised.
   */
  protected readonly look = this.tileModel.isSmall() ? styles.CoinsProductSmallTile : styles.CoinsProductTile;

  protected override createDescription(): Node {
    const { description } = this.look;
    const { width, height } = description;
    const amount = this.tileModel.getReward().gold as Amount;
    // A pair becomes a range: [100, 200] reads 100–200.
    const text = typeof amount === 'number' ? amount : `${amount[0]}–${amount[1]}`;
    const { TILE_SHOP_COINS_OFFER_SMALL, TILE_SHOP_COINS_OFFER_LARGE } = styles.FONTS;
    const isSmall = this.tileModel.isSmall();
    // The small plate has no off image and stays as it is when the product is unavailable; the
    // large one changes.
    const plate = isSmall
      ? this.createPlate(description, frame('tile_shop', 'rewards_block_bg_png'))
      : this.createPlate(
          description,
          frame('tile_shop', 'description_bg'),
          frame('tile_shop', 'description_bg_off'),
        );
    const font = isSmall ? TILE_SHOP_COINS_OFFER_SMALL : TILE_SHOP_COINS_OFFER_LARGE;
    const line = TextWithIcon.create(`$$ ${text}`, { font });
    line.fitTo(WIDEST * width, height);
    plate.addChild(line).setPosition(width / 2, height / 2);
    return plate;
  }
}
