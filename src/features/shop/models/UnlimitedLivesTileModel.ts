/*
 * Hides this offer wherever adverts are the main source of income, and has the tile show its
 * reward; price and purchase are those of ProductTileModel.
 */
import { mirvane } from '../../../mirvane.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** Unlimited lives for some days. */
export class UnlimitedLivesTileModel extends ProductTileModel {
  override isEnabled(): boolean {
    return !mirvane.flags.videoAdsMainMonetization;
  }

  override getProductDescription(): TileDescription {
    return { reward: true };
  }
}
