/*
 * Builds the table of products that are paid for inside the game. Each group has its own function,
 * which fills in the fields its products share, and `createVirtualProducts` joins the groups that
 * suit the configuration and writes each product's key into it. View and model classes are given
 * by name, as strings. Most values are fixed when the table is built, but the advert limits are
 * functions and are asked later.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdvertAim } from '../monetisation/ads/advertAims.ts';
import type { ProductRecord, ProductTable } from './ProductRecord.ts';

type Products = Record<string, ProductRecord>;

const WITH_CARAVAN = ['drovane', 'zelvora', 'fennick'];
/**
 * Contains the caravan list, so a name added there gets the coin tiles as well.
 */
const WITH_COIN_TILES = ['plenwick', ...WITH_CARAVAN];
/** Adverts pay for each energy by itself: at home and in the two slots of expeditions. */
const LIVES: Readonly<Record<string, AdvertAim>> = { 1: 'LIVES_1', 2: 'LIVES_2' };
const LIVES_SHORT: Readonly<Record<string, AdvertAim>> = { 1: 'LIVES_1_SHORT', 2: 'LIVES_2_SHORT' };

function energy(isMerge: boolean): Products {
  const tile = { ViewClassName: 'LivesProductTile' } as const;
  // `own` is spread last and can replace the shared fields. The discounts are written by hand and
  // measured against the full price of 1050: 350 is a third of it, hence 66%, and 700 is two
  // thirds, hence 33%. A change of one price calls for new labels.
  const forCoins = (price: number, own: ProductRecord): ProductRecord => ({
    ...tile,
    title: 'LivesShopWindow.products.buyEnergy',
    icon: 'energy_for_coins_png',
    rewardsIcon: 'shop_energy_png',
    reward: 90,
    TileModelClass: 'BuyEnergyTileModel',
    price,
    ...own,
  });
  const forVideo = (title: string, lives: number, own: ProductRecord): ProductRecord => ({
    ...tile,
    title,
    description: 'LivesForVideoProduct.description',
    icon: 'lives_for_video_png',
    rewardsIcon: 'shop_energy_png',
    reward: { lives },
    TileModelClass: 'LimitedVideoTileModel',
    ...own,
  });
  return {
    askLives: {
      ...tile,
      title: 'LivesShopWindow.products.askLives',
      icon: 'askLives_png',
      TileModelClass: 'AskLivesTileModel',
    },
    refillLives: {
      ...tile,
      title: 'LivesShopWindow.products.refillLives',
      icon: 'refillLives_5_png',
      TileModelClass: 'RefillLivesTileModel',
    },
    buyEnergy350: forCoins(350, { discount: '66%', timeout: ONE_DAY }),
    buyEnergy700: forCoins(700, { discount: '33%', timeout: ONE_DAY, disableProductIds: ['buyEnergy350'] }),
    buyEnergy: forCoins(1050, { disableProductIds: ['buyEnergy350', 'buyEnergy700'] }),
    livesForVideo: forVideo('LivesShopWindow.products.livesForVideo', isMerge ? 30 : 1, {
      // The slot is read at each call, so the limit follows the player from home to an expedition
      // although the table stays the same. Slot 1 gives 'LIVES_1'; a slot that is not listed falls
      // back to 'LIVES'.
      adsLimit: () => LIVES[mirvane.lives.slot] ?? 'LIVES',
      event: EVENTS.ADS.LIVES,
    }),
    livesForVideoShort: forVideo('LivesShopWindow.products.livesForVideoShort', 5, {
      adsLimit: () => LIVES_SHORT[mirvane.lives.slot] ?? 'LIVES_SHORT',
      event: EVENTS.ADS.LIVES_SHORT,
    }),
    energyLottery: {
      ...tile,
      title: 'LivesShopWindow.products.energyLottery',
      icon: 'energy_lottery_png',
      attention: true,
      TileModelClass: 'EnergyLotteryTileModel',
    },
  };
}

function coins(): Products {
  // The real product id is made from the reward: 1000 coins give 'coins1000'. Changing a reward
  // therefore changes the id too.
  const pack = (
    title: string,
    size: string,
    price: number,
    reward: number,
    own?: ProductRecord,
  ): ProductRecord => ({
    ...{ title, price, reward },
    icon: `soft_currency_${size}_png`,
    rewardsIcon: 'shop_coin_png',
    realProductId: `coins${reward}`,
    TileModelClass: 'SoftCurrencyTileModel',
    ViewClassName: 'SoftCurrencyTile',
    ...own,
  });
  return {
    softCurrencyVerySmall: pack('LivesShopWindow.products.softCurrencyVerySmall', 'very_small', 30, 100),
    softCurrencySmall: pack('LivesShopWindow.products.softCurrencySmall', 'small', 80, 300),
    softCurrencyMedium: pack('LivesShopWindow.products.softCurrencyMedium', 'medium', 250, 1000),
    softCurrencyLarge: pack('LivesShopWindow.products.softCurrencyLarge', 'large', 600, 3000, {
      discount: '50%',
    }),
  };
}

/** An amount of two numbers is drawn between them when the advert has been watched. */
function forVideo(isMerge: boolean): Products {
  // Only merge games draw the gold from a range; the others give a fixed 10 in both rewards. The
  // coins have a range in every game.
  return {
    goldForVideo: {
      title: 'TileShop.products.goldForVideo',
      icon: 'gold_for_video_png',
      rewardsIcon: 'shop_gold_png',
      attention: true,
      reward: { gold: isMerge ? [1, 3] : 10 },
      mainMonetizationReward: { gold: isMerge ? [3, 8] : 10 },
      adsLimit: () => 'GOLD',
      event: EVENTS.ADS.HARD,
      TileModelClass: 'LimitedVideoTileModel',
      ViewClassName: WITH_COIN_TILES.includes(mirvane.config.name) ? 'CoinsProductTile' : 'PackProductTile',
    },
    coinsForVideo: {
      title: 'TileShop.tile.range',
      icon: 'coins_for_video_png',
      rewardsIcon: 'shop_coin_png',
      reward: { coins: [4, 10] },
      mainMonetizationReward: { coins: [10, 30] },
      adsLimit: () => 'COINS',
      event: EVENTS.ADS.SOFT,
      TileModelClass: 'LimitedVideoTileModel',
      ViewClassName: 'SoftCurrencyTile',
    },
  };
}

const caravanTitle = composed([0, 1, 2], (order) => `Caravan.Title${order}`);

/** The pictures of the caravan's boxes are loaded with its ship, and missing before. */
function findCaravanPicture(id: string): string | undefined {
  // Asked while the table is being built. A table made before the bundle is there keeps undefined
  // for these pictures and has to be built again to show them.
  return hasFrame('caravan', id) ? frame('caravan', id) : undefined;
}

function caravan(): Products {
  // `order` serves as the number of the title and pictures and as the stage of the box, so the
  // three cannot drift apart. `rest` adds the other rewards next to the unit. The first box has no
  // `value`.
  const box = (order: 0 | 1 | 2, price: number, rest: object, value?: string): ProductRecord => ({
    title: caravanTitle(order),
    icon: findCaravanPicture(`caravan_chest_${order}`),
    person: findCaravanPicture(`caravan_person_${order}`),
    reward: { unit: { code: 'caravanbox', stage: order, amount: 1 }, ...rest },
    ...{ order, price, value },
  });
  return {
    caravan0: box(0, 349, { energy: 50, coins: 100, wands: 20 }),
    caravan1: box(1, 699, { energy: 130, coins: 250, wands: 50 }, '+50%'),
    caravan2: box(2, 1499, { energy: 400, coins: 750, wands: 130 }, '+100%'),
  };
}

function troops(): Products {
  // The icon's name contains the price, so a new price needs a picture of that name. The points
  // double with each stage: 4, 8, 16, 32.
  const pack = (stage: number, price: number, probabilities: readonly number[]): ProductRecord => ({
    icon: `troop_${price}`,
    points: 4 * 2 ** stage,
    TileModelClass: 'TroopTileModel',
    ...{ stage, price, probabilities },
  });
  // Each row of probabilities adds up to 1, as in 0.17 + 0.8 + 0.03; keep it so when shifting
  // them. The last share grows with the price, from 0 to 0.06.
  return {
    troops900: pack(0, 900, [0.5, 0.5, 0]),
    troops1800: pack(1, 1800, [0.4, 0.59, 0.01]),
    troops3600: pack(2, 3600, [0.17, 0.8, 0.03]),
    troops7200: pack(3, 7200, [0.01, 0.93, 0.06]),
  };
}

/** What the game sells by itself: for gold, for coins, or for adverts. */
export function createVirtualProducts(): ProductTable {
  const { name, type, lives } = mirvane.config;
  const isMerge = type === 'merge';
  // A condition that fails leaves a falsy value, and spreading that adds nothing. Because of the
  // `&&`, the functions of unwanted groups are not even called. Ids must differ between the
  // groups, or the later one would replace the earlier.
  const products: Products = {
    ...(lives && energy(isMerge)),
    ...coins(),
    ...forVideo(isMerge),
    ...(WITH_CARAVAN.includes(name) && caravan()),
    ...(type === 'battlefield' && troops()),
  };
  // Copies each product with its id as `key`. Written last, it wins over a `key` the product might
  // bring along, and the order of the products is kept.
  return Object.fromEntries(Object.entries(products).map(([key, product]) => [key, { ...product, key }]));
}
