/*
 * Offers coins at a gold price, or through a real payment when a flag and the product both allow
 * it. The constructor settles this once, and title, price and purchase then follow the same
 * choice. In the paid case each of them falls back on ProductTileModel, which works with the
 * swapped product.
 */
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { mirvane } from '../../../mirvane.ts';
import type { ViewClassName } from '../CurrencyShopWindow.ts';
import { Product } from '../Product.ts';
import { ProductTileModel } from './ProductTileModel.ts';

/** Coins for gold; for money where the channel wants that. */
export class SoftCurrencyTileModel extends ProductTileModel {
  private readonly isReal: boolean;

  constructor(product: Product) {
    const { realProductId } = product;
    // Worked out in locals because this cannot be touched before super. If Product.Create yields
    // nothing for the id, the gold offer stays.
    const real =
      mirvane.flags.softCurrencyRealProduct && realProductId ? Product.Create(realProductId) : undefined;
    super(real ?? product);
    this.isReal = real !== undefined;
  }

  private get amount(): number {
    // Meant for the gold offer, whose reward is a plain number of coins; a paid product may carry
    // a record there, which would give NaN.
    return Number(this.product.reward);
  }

  override getViewClassName(): ViewClassName {
    return 'SoftCurrencyTile';
  }

  override getTitle(): string {
    return this.isReal ? super.getTitle() : this.fillTitle({ amount: this.amount });
  }

  override getCurrentPrice(): string {
    return this.isReal ? super.getCurrentPrice() : `$$${this.product.price}`;
  }

  override buy(onDone: () => void): void {
    if (this.isReal) {
      super.buy(onDone);
      return;
    }
    // Gold goes first, and a refusal ends the purchase without coins or callback.
    if (!mirvane.user.spendHard('ssoft', this.product.price!)) return;
    openRewards({ coins: this.amount });
    onDone();
  }
}
