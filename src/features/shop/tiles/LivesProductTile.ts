import { styles } from '../../../boot/base/styles.ts';
import type { Node } from '../../../engine/Node.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { mirvane } from '../../../mirvane.ts';
import { BaseProductTile } from './BaseProductTile.ts';

/** Energy: below its name stands when there is more of it. */
export class LivesProductTile extends BaseProductTile {
  protected readonly look = styles.LivesProductTile;
  protected override readonly onlyButtonBuys = true;
  protected override readonly iconSkipScale = true;

  override onReady(): void {
    if (this.tileModel.isPointedOut()) this.addFinger();
  }

  protected override createDescription(): Node | undefined {
    const { text, countdown, reward } = this.tileModel.getProductDescription() ?? {};
    const font = styles.FONTS.SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT;
    const { width, height } = this.look.description;
    if (reward) return this.createRewards(styles.FONTS.SHOP_WINDOW_LIVES_TEXT);
    // As high as a text, so that neighbours stand at the same height.
    if (countdown)
      return Layout.create([this.createTimer(countdown, font)], { dimensions: { width, height } });
    return text ? this.createText(text, { font, width, height }) : undefined;
  }

  /** In merging games the time stands in the description. */
  protected override createLimit(): Node | undefined {
    if (mirvane.config.type !== 'merge') return super.createLimit();
    const text = this.tileModel.getProductLimit()?.text;
    const font = styles.FONTS.SHOP_LIVES_PRODUCT_TILE_DESCRIPTION_TEXT;
    return text ? this.createText(text, { font, ...this.look.limit }) : undefined;
  }
}
