/*
 * Shows a troop product with a price in coins and leaves the whole purchase to mirvane.troopCards.
 * Where that is undefined the tile is not enabled, and buy does nothing and never calls back.
 */
import { mirvane } from '../../../mirvane.ts';
import type { ViewClassName } from '../CurrencyShopWindow.ts';
import { ProductTileModel } from './ProductTileModel.ts';

/** Warriors for coins. */
export class TroopTileModel extends ProductTileModel {
  override isEnabled(): boolean {
    return mirvane.troopCards !== undefined;
  }

  override getViewClassName(): ViewClassName {
    return 'TroopProductTile';
  }

  override getCurrentPrice(): string {
    return `@@${this.product.price}`;
  }

  override buy(onDone: () => void): void {
    mirvane.troopCards?.buy(this.product, onDone);
  }
}
