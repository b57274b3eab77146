/*
 * Turns a shop tab into the models of its tiles. The keys of the tab become products, the products
 * become models, and those that are not enabled drop out while the order stays. On the gold tab up
 * to two models then receive a badge, which is written into the model itself.
 */
import { mirvane } from '../../mirvane.ts';
import { BuyEnergyTileModel } from './models/BuyEnergyTileModel.ts';
import { EnergyLotteryTileModel } from './models/EnergyLotteryTileModel.ts';
import { LimitedVideoTileModel } from './models/LimitedVideoTileModel.ts';
import { ProductTileModel } from './models/ProductTileModel.ts';
import { SoftCurrencyTileModel } from './models/SoftCurrencyTileModel.ts';
import { Product } from './Product.ts';
import { TABS, type Tab } from './shopTabs.ts';

/** By tabs, in the order in which they stand there. */
const ITEMS: Partial<Record<Tab, readonly string[]>> = {
  [TABS.HARD_CURRENCY]: ['goldForVideo', 'gold500', 'gold1800', 'gold3800', 'gold6000', 'gold25000'],
  [TABS.LIVES]: [
    ...['energyLottery', 'buyEnergy350', 'buyEnergy700', 'buyEnergy'],
    ...['livesForVideo', 'livesForVideoShort'],
  ],
  [TABS.SOFT_CURRENCY]: [
    'coinsForVideo',
    ...['softCurrencyVerySmall', 'softCurrencySmall', 'softCurrencyMedium', 'softCurrencyLarge'],
  ],
};

/** What players buy most, by how much they have spent lately. */
const BEST_SELLERS = ['gold500', 'gold1800', 'gold3800', 'gold6000', 'gold25000'];

const MODELS: Readonly<Record<string, new (product: Product) => ProductTileModel>> = {
  BuyEnergyTileModel,
  EnergyLotteryTileModel,
  LimitedVideoTileModel,
  SoftCurrencyTileModel,
};

/**
 * The product may name its own model class; a missing or unlisted name falls back to the plain
 * `ProductTileModel`.
 */
export function createTileModel(product: Product): ProductTileModel {
  return new (MODELS[product.TileModelClass ?? ''] ?? ProductTileModel)(product);
}

/** Says what gold, coins and energy the player can get now. */
export const ShopProductSource = {
  listProducts(tab: Tab): readonly string[] {
    // A tab without an entry is simply empty, so callers need no check.
    return ITEMS[tab] ?? [];
  },

  listTileModels(tab: Tab): ProductTileModel[] {
    const products = ShopProductSource.listProducts(tab).map((key) => Product.Create(key));
    const models = products
      .filter((product) => product !== undefined)
      .map(createTileModel)
      .filter((model) => model.isEnabled());
    // Where adverts are the price, nobody has spent anything.
    if (tab === TABS.HARD_CURRENCY && !mirvane.flags.videoAdsMainMonetization) praise(models);
    return models;
  },
};

function praise(models: readonly ProductTileModel[]): void {
  const priceOf = ({ product }: ProductTileModel) => product.price ?? 0;
  // The zero keeps the result finite when there are no models, as `Math.max()` of nothing is
  // -Infinity.
  const highest = Math.max(0, ...models.map(priceOf));
  const dearest = models.find((model) => priceOf(model) === highest);
  if (dearest) dearest.badge = { type: 'save' };
  // The class of the payer serves as an index: 2 means 'gold3800'.
  const favourite = BEST_SELLERS[mirvane.paymentsHistory.classify()];
  // A tile carries one badge, and 'save' goes first. If the favourite is also the dearest, no tile
  // gets 'bestSeller'.
  const best = models.find(({ badge, product }) => !badge && product.itemId === favourite);
  if (best) best.badge = { type: 'bestSeller' };
}
