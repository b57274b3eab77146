/*
 * Chooses what an energy tile says below its name and where its limit is written. The model's
 * description decides between rewards, a running clock and plain text, and the game's type decides
 * how the limit looks.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { BaseProductTile } from './BaseProductTile.ts';

/** Energy: below its name stands when there is more of it. */
export class LivesProductTile extends BaseProductTile {
  protected readonly look = styles.LivesProductTile;
  protected override readonly onlyButtonBuys = true;

  protected override createDescription(): Node | undefined {
    const description = this.tileModel.getProductDescription();
    const font = styles.FONTS.SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT;
    // The first match wins, so a description with both a reward and a countdown shows just the
    // reward.
    if (description?.reward) return this.createRewards(styles.FONTS.SHOP_WINDOW_LIVES_TEXT);
    if (description?.countdown) return this.createTimer(description.countdown, font);
    // An empty text would come out of `&&` as an empty string; the last step turns it into
    // undefined, which means no description.
    return (
      (description?.text && this.createText(description.text, { font, ...this.look.description })) ||
      undefined
    );
  }

  /** In merging games the time stands in the description. */
  protected override createLimit(): Node | undefined {
    if (mirvane.config.type !== 'merge') return super.createLimit();
    const text = this.tileModel.getProductLimit()?.text;
    const font = styles.FONTS.SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT;
    return text ? this.createText(text, { font, ...this.look.limit }) : undefined;
  }
}
