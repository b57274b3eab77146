/*
 * Turns a tab of the shop into the tile models that a window shows. The tab, the type of game and
 * the class of payer pick a list of product keys; a key becomes a product, and the product a model
 * of the class it names. Keys without a product and models that are not enabled drop out on the
 * way, and what is left for hard currency may get badges. Products are made anew on each call, so
 * a window may change the price of its own without touching the catalogue.
 */
import { mirvane } from '../../mirvane.ts';
import { PaymentsHistory } from '../monetisation/payments/PaymentsHistory.ts';
import { AskLivesTileModel } from './models/AskLivesTileModel.ts';
import { BuyEnergyTileModel } from './models/BuyEnergyTileModel.ts';
import { EnergyLotteryTileModel } from './models/EnergyLotteryTileModel.ts';
import { GrowthFundTileModel } from './models/GrowthFundTileModel.ts';
import { LimitedVideoTileModel } from './models/LimitedVideoTileModel.ts';
import { ProductTileModel } from './models/ProductTileModel.ts';
import { RefillLivesTileModel } from './models/RefillLivesTileModel.ts';
import { SoftCurrencyTileModel } from './models/SoftCurrencyTileModel.ts';
import { SubscriptionTileModel } from './models/SubscriptionTileModel.ts';
import { TroopTileModel } from './models/TroopTileModel.ts';
import { UnlimitedLivesTileModel } from './models/UnlimitedLivesTileModel.ts';
import { Product } from './Product.ts';
import { TABS, type Tab } from './shopTabs.ts';

/**
 * Three lists below spread these keys, so one added here turns up in all of them. The rows by
 * payer class name their gold themselves.
 */
const GOLD = ['gold500', 'gold1800', 'gold3800', 'gold6000', 'gold25000'];

/** By tabs, in the order in which they stand there. Games have only some of them. */
const ITEMS: Partial<Record<Tab, readonly string[]>> = {
  [TABS.HARD_CURRENCY]: [
    ...['goldForVideo', 'sweetPack', 'jamPack', 'tastyPack', 'honeyPack'],
    ...[...GOLD, 'subsMonth'],
  ],
  [TABS.LIVES]: [
    ...['energyLottery', 'buyEnergy350', 'buyEnergy700', 'buyEnergy'],
    ...['livesForVideo', 'livesForVideoShort'],
  ],
  [TABS.SOFT_CURRENCY]: [
    'coinsForVideo',
    ...['softCurrencyVerySmall', 'softCurrencySmall', 'softCurrencyMedium', 'softCurrencyLarge'],
  ],
  [TABS.TROOPS]: ['troops900', 'troops1800', 'troops3600', 'troops7200'],
};

/** Where levels are played, life by life. */
const LEVEL_GAMES_LIVES = ['refillLives', 'unlimitedLives', 'askLives', 'livesForVideo'];

/** For whoever spends more. */
const PAYERS_ITEMS = ['goldForVideo', 'jamPack', 'tastyPack', 'honeyPack', 'epicPack', ...GOLD, 'subsMonth'];

/** Merging games sell their gold one by one, and what pays level by level. */
const MERGE_ITEMS = ['goldForVideo', ...GOLD, 'subsMonth', 'growthFund'];

/** What goes first where there is no room for all, and what players buy most, by how much they have spent lately. */
const BY_PAYER_CLASS = [
  {
    optional: ['gold25000', 'honeyPack', 'gold6000', 'tastyPack', 'gold3800', 'subsMonth', 'goldForVideo'],
    bestSellers: ['sweetPack', 'gold500'],
  },
  {
    optional: ['gold25000', 'honeyPack', 'gold6000', 'sweetPack', 'gold500', 'subsMonth', 'goldForVideo'],
    bestSellers: ['jamPack', 'gold1800'],
  },
  {
    optional: ['gold500', 'epicPack', 'gold25000', 'jamPack', 'gold1800', 'subsMonth', 'goldForVideo'],
    bestSellers: ['tastyPack', 'gold3800'],
  },
  {
    optional: ['gold500', 'jamPack', 'tastyPack', 'gold1800', 'gold3800', 'subsMonth', 'goldForVideo'],
    bestSellers: ['honeyPack', 'gold6000'],
  },
  {
    optional: ['gold500', 'jamPack', 'tastyPack', 'gold1800', 'gold3800', 'subsMonth', 'goldForVideo'],
    bestSellers: ['honeyPack', 'gold25000'],
  },
];

/**
 * A product names its model by a key of this object, so a new class must be entered here before
 * the catalogue can use it.
 */
const MODELS = {
  AskLivesTileModel,
  BuyEnergyTileModel,
  EnergyLotteryTileModel,
  GrowthFundTileModel,
  LimitedVideoTileModel,
  RefillLivesTileModel,
  SoftCurrencyTileModel,
  SubscriptionTileModel,
  TroopTileModel,
  UnlimitedLivesTileModel,
};
export type TileModelClass = keyof typeof MODELS;

export function createTileModel(product: Product): ProductTileModel {
  const { TileModelClass: name } = product;
  return new (name ? MODELS[name] : ProductTileModel)(product);
}

/** Says what gold, coins and energy the player can get now. */
export const ShopProductSource = {
  // The order of the checks counts: a merging game keeps its own list however much the player has
  // paid. Elsewhere payers above the weak bracket lose sweetPack and gain epicPack.
  listProducts(tab: Tab): readonly string[] {
    if (tab === TABS.HARD_CURRENCY && mirvane.config.type === 'merge') return MERGE_ITEMS;
    if (tab === TABS.HARD_CURRENCY && mirvane.paymentsHistory.classify() > PaymentsHistory.BRACKET_WEAK)
      return PAYERS_ITEMS;
    // This leaves the energy in the common table to merging games alone.
    if (tab === TABS.LIVES && mirvane.config.type !== 'merge') return LEVEL_GAMES_LIVES;
    return ITEMS[tab] ?? [];
  },

  /** What may be left out, the first one first. */
  listOptional(tab: Tab): readonly string[] {
    // The class is an index into five rows and must stay from 0 to 4. Callers have to expect keys
    // that the tab does not list, such as honeyPack for class 0 in a merging game.
    return tab === TABS.HARD_CURRENCY ? BY_PAYER_CLASS[mirvane.paymentsHistory.classify()]!.optional : [];
  },

  listTileModels(tab: Tab): ProductTileModel[] {
    const products = ShopProductSource.listProducts(tab).map((key) => Product.Create(key));
    // The order of the keys is kept. Badges come after the filters, so that none is spent on a
    // model that is not enabled.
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
  // The 0 stands in when there are no models, and a missing price counts as 0, too. With prices of
  // 0, 5 and 20 the highest is 20; if two models cost that, the first gets the badge.
  const highest = Math.max(0, ...models.map(priceOf));
  const dearest = models.find((model) => priceOf(model) === highest);
  if (dearest) dearest.badge = { type: 'save' };
  const { bestSellers } = BY_PAYER_CLASS[mirvane.paymentsHistory.classify()]!;
  // Goes by the order of the models, not of the best sellers, and passes over what already has a
  // badge. For class 4, if gold25000 is the dearest and honeyPack is not enabled, there is no best
  // seller.
  const best = models.find(({ badge, product }) => !badge && bestSellers.includes(product.itemId));
  if (best) best.badge = { type: 'bestSeller' };
}
