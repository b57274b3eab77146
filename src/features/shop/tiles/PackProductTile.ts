/*
 * Fills the description slot of the base tile with the list of the product's rewards, in the look
 * and font for packs.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { BaseProductTile } from './BaseProductTile.ts';

/** Several things at once. */
export class PackProductTile extends BaseProductTile {
  protected readonly look = styles.PackProductTile;

  protected override createDescription(): Node {
    return this.createRewards(styles.FONTS.PACK_TILE_REWARDS_TEXT);
  }
}
