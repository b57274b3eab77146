/*
 * Fills the shop window with the tiles of one tab. The tab from the options selects the models,
 * and each model names the class of its own tile, which is built here and tied to the purchase of
 * that same model.
 */
import type { ProductTileModel } from './models/ProductTileModel.ts';
import { ShopProductSource } from './ShopProductSource.ts';
import { ShopWindow } from './ShopWindow.ts';
import type { BaseProductTile } from './tiles/BaseProductTile.ts';
import { CoinsProductTile } from './tiles/CoinsProductTile.ts';
import { LivesProductTile } from './tiles/LivesProductTile.ts';
import type { BuyListener } from './tiles/ShopTile.ts';
import { SoftCurrencyTile } from './tiles/SoftCurrencyTile.ts';

const TILES: Readonly<Record<string, new (model: ProductTileModel, onBuy: BuyListener) => BaseProductTile>> =
  {
    CoinsProductTile,
    LivesProductTile,
    SoftCurrencyTile,
  };

/** Sells gold, coins or energy. */
export class CurrencyShopWindow extends ShopWindow<ProductTileModel, BaseProductTile> {
  protected override listTileModels(): readonly ProductTileModel[] {
    return ShopProductSource.listTileModels(this.options.tab);
  }

  protected override createTile(model: ProductTileModel): BaseProductTile {
    // A name that is not in `TILES` gets the gold tile without any error, so a new kind of tile
    // has to be entered there too.
    const Tile = TILES[model.getViewClassName()] ?? CoinsProductTile;
    const tile = new Tile(model, () => this.buyProduct(model));
    tile.build();
    return tile;
  }
}
