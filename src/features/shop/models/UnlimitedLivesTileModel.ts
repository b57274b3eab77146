import { mirvane } from '../../../mirvane.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** For some days there is no end to it. */
export class UnlimitedLivesTileModel extends ProductTileModel {
  override isEnabled(): boolean {
    return !mirvane.flags.videoAdsMainMonetization;
  }

  override getProductDescription(): TileDescription {
    return { reward: true };
  }
}
