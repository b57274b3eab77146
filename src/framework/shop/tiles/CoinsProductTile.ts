/*
 * Draws the description of a gold tile: a plate from the tile's look, with the amount in its
 * middle, made to fit the width.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { TextWithIcon } from '../../ui/TextWithIcon.ts';
import type { Amount } from '../models/LimitedVideoTileModel.ts';
import { BaseProductTile } from './BaseProductTile.ts';

const WIDEST = 0.8;

/** Gold: the plate below the picture says how much. */
export class CoinsProductTile extends BaseProductTile {
  protected readonly look = styles.CoinsProductTile;

  protected override createDescription(): Node {
    const { width, height } = this.look.description;
    const amount = this.tileModel.getReward().gold as Amount;
    // The reward may be a fixed number or a range: the pair [10, 30] reads "10–30".
    const text = typeof amount === 'number' ? amount : `${amount[0]}–${amount[1]}`;
    const plate = this.createPlate(frame('tile_shop', 'description_bg'), width, height);
    const line = TextWithIcon.create(`$$ ${text}`, { font: styles.FONTS.TILE_SHOP_COINS_OFFER_LARGE });
    // The line gets at most four fifths of the plate, which is 260 units on a plate of 325, so
    // long amounts keep clear of its edges.
    line.fitTo(WIDEST * width);
    plate.addChild(line).setPosition(width / 2, height / 2);
    return plate;
  }
}
