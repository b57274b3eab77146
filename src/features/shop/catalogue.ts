/**
 * What is sold for money, as plain data: tools without a page and without the engine read it, too. Names of features
 * and pictures are looked up by whoever needs them.
 */
import { starterPacks } from '../../framework/rewards/starterPacks.ts';
import type { ProductRecord, ProductTable, StoreIds } from './ProductRecord.ts';
import { nameInStores, portalNumbers } from './storeIds.ts';

/** What the catalogue depends on. */
export interface GameKind {
  /** The project. */
  name: string;
  /**
   * Decides which groups of products there are, and how much gold they bring.
   */
  type: string;
  /**
   * Only 'stacks' makes a difference here: it adds the packs.
   */
  subtype?: string;
  /**
   * A merge game gets no unlimitedLives even when this is true.
   */
  lives?: boolean;
  /** The channel through which the game runs. */
  source: string;
}

type Products = Record<string, ProductRecord>;

/** Known by price alone: they stand in old histories of payments. */
export const DELETED_PRODUCTS: Readonly<Record<string, number>> = {
  pack500: 5.99,
  pack2100: 25.99,
  pack14000: 129.99,
  pack3800: 25.99,
  pack25000: 129.99,
};

/**
 * Serves two purposes: a name added here joins the projects of the subscriptions and also gets its
 * own ids and pictures.
 */
const MOST_GAMES = [
  ...['brastow', 'quendal', 'plenwick', 'dustane', 'varnoth', 'sornel', 'kepsile'],
  ...['hollisk', 'drovane', 'zelvora', 'fennick', 'taldric', 'lumiset'],
];
/**
 * The projects of the two cheap test subscriptions.
 */
const TEST_GAMES = ['brastow', 'quendal', 'plenwick', 'dustane', 'fennick'];
/** Their products have ids and pictures of their own. */
const WITH_OWN_NAMES = [...MOST_GAMES, 'morvish'];
/**
 * On these channels the weekly subscription has other terms.
 */
const APPS = ['android', 'ios', 'macos'];
/** The most that the maker of these phones lets a product cost. */
const APPLE = { sources: ['ios', 'macos'], limit: 100, price: 99.99 };

const picture = (name: string) => `/res/fbproducts/${name}`;
const textsOf = (name: string) => ({ title: `${name}.Title`, description: `${name}.Description` });
/**
 * Several names are joined by dots: 'SubsWeek' and 'ThreeDays' give Shop.SubsWeek.ThreeDays.Title.
 */
const inShop = (...names: string[]) => textsOf(['Shop', ...names].join('.'));
const boughtText = (name: string) => `Shop.${name}.BoughtMessage`;

function experience(): Products {
  // No image is set, so createProducts derives it from the key: buyexp10.png.
  const product = (exp: number, price: number) => ({
    ...inShop(`BuyExp${exp}`),
    boughtMessage: boughtText(`BuyExp${exp}`),
    ...{ price, reward: { exp } },
  });
  return { buyExp10: product(10, 9.99), buyExp150: product(150, 99.99) };
}

function moves({ type, name }: GameKind): Products {
  // The name has to be checked besides the type, as ulmarin keeps the lower price even as a
  // solitaire.
  const first = type === 'solitaire' && name !== 'ulmarin' ? 1.49 : 0.99;
  // Taken by position, not by the number in the key: addMoves5 brings 7 moves in tile3 and 15
  // elsewhere. There the dearer addMoves5 differs from addMoves3 by its bonus of 2, not by its
  // moves.
  const amounts = type === 'tile3' ? [3, 4, 5, 7] : [5, 10, 15, 15];
  // The id set for tile3 covers one store; createProducts lays it over the general ids and keeps
  // the rest.
  const product = (id: number, price: number, amount: number, gold: number, bonus = 1) => ({
    ...inShop(`AddMoves${id}`),
    boughtMessage: boughtText('AddMoves'),
    image: picture('addmoves.png'),
    // In this store the products of one kind of game have plain names.
    ...(type === 'tile3' && { id: { yandex: `addmoves${id}` } }),
    ...{ price, moves: amount, bonus, restoreReward: { gold } },
  });
  return {
    addMoves1: product(1, first, amounts[0]!, 200),
    addMoves2: product(2, 1.99, amounts[1]!, 400),
    addMoves3: product(3, 2.99, amounts[2]!, 600),
    addMoves5: product(5, 4.99, amounts[3]!, 1000, 2),
  };
}

function piggyBanks(): Products {
  // The id only picks the texts, while the key carries the amount of gold: piggybank1800 is
  // PiggyBank2.
  const product = (id: number, price: number, gold: number): ProductRecord => ({
    ...inShop(`PiggyBank${id}`),
    image: picture('piggy_bank.png?v=1'),
    restoreLogic: 'PiggyBank',
    ...{ price, reward: { gold } },
  });
  return {
    piggybank500: product(1, 2.99, 500),
    piggybank1800: product(2, 9.99, 1800),
    piggybank6000: product(3, 29.99, 6000),
    piggybank25000: product(4, 99.99, 25000),
  };
}

/**
 * A product beside addMoves1 and its like, under a key without a number. It has no moves field, so
 * the amount is not to be read from here.
 */
const oneMove = (): Products => ({
  addMoves: {
    ...inShop('AddMoves'),
    price: 0.99,
    restoreReward: { gold: 200 },
    boughtMessage: boughtText('AddMoves'),
    image: picture('addmoves0.png'),
  },
});

/** Whoever sells it says what is in it. */
const expeditionPack = (): Products => ({
  expeditionPack: {
    title: 'Shop.expeditionPack.title',
    description: 'Shop.expeditionPack.description',
    price: 9.99,
    restoreLogic: 'Offer',
    restoreReward: { gold: 1200 },
    boughtMessage: 'Shop.expeditionPack.boughtMessage',
    image: picture('expedition_pack.png'),
  },
});

/**
 * The classes are given by name, which keeps the engine out of this module's imports.
 */
const unlimitedLives = (): Products => ({
  unlimitedLives: {
    ...textsOf('UnlimitedLives'),
    price: 2.99,
    reward: { unlimitedLives: '3 days' },
    boughtMessage: 'UnlimitedLivesBought',
    icon: 'unlimitedLives_png',
    animation: 'animation',
    TileModelClass: 'UnlimitedLivesTileModel',
    ViewClassName: 'LivesProductTile',
    image: picture('unlimitedlives.png'),
  },
});

function gold(isMerge: boolean): Products {
  // The id names the texts and the icon in each game, but is the reward only outside merge games.
  // There gold1800 brings 900 for the same 9.99, so never take the amount from the key.
  const product = (id: number, price: number, image: string, merge: number, clanGift?: boolean) => ({
    ...inShop(`Gold${id}`),
    icon: `gold${id}_png`,
    image: picture(image),
    reward: { gold: isMerge ? merge : id },
    ...{ price, clanGift },
  });
  return {
    gold500: product(500, 2.99, 'gold2_200.png?v=2', 200),
    gold1800: product(1800, 9.99, 'gold3_200.png?v=1', 900),
    gold3800: product(3800, 19.99, 'heap_gold.png?v=1', 2100),
    gold6000: product(6000, 29.99, 'gold4_200.png?v=1', 3500, true),
    gold25000: product(25000, 99.99, 'gold5_200.png?v=1', 14000, true),
  };
}

function starters(isMerge: boolean): Products {
  // The stage is also the index into starterPacks, so a new stage needs an entry there. The key
  // without a number is stage 1, and its texts are those of StarterPack1.
  const product = (stage: number, price: number, image: string, level: number): ProductRecord => ({
    ...textsOf(`StarterPack${stage}`),
    reward: starterPacks[stage],
    available: { level },
    mainSceneOnly: true,
    restoreLogic: 'PackManager',
    boughtMessage: 'StarterPack.Bought',
    boughtMessageParams: { title: `StarterPack${stage}.Title` },
    image: picture(image),
    ...{ stage, price },
  });
  return {
    starterPack0: product(0, 0.99, 'starter_pack0.png?v=1', isMerge ? 6.2 : 1.33),
    starterPack: product(1, 4.99, 'starter_pack.png?v=1', isMerge ? 8.2 : 2.33),
    starterPack2: product(2, 29.99, 'starter_pack2.png?v=1', isMerge ? 10.2 : 3.33),
  };
}

/**
 * The key has to equal GrowthFund.PRODUCT. There is no reward, since the fund pays level by level;
 * the restoreReward is what GrowthFund.afterBuy hands out when the fund is paid for a second time.
 */
const growthFund = (): Products => ({
  growthFund: {
    title: 'Shop.growthFund.title',
    description: 'Shop.growthFund.description',
    price: 24.99,
    value: '800%',
    icon: 'growth_fund_icon',
    mainSceneOnly: true,
    clanGift: true,
    restoreLogic: 'GrowthFund',
    restoreReward: { gold: 2800 },
    TileModelClass: 'GrowthFundTileModel',
    ViewClassName: 'GrowthFundTile',
    boughtMessage: 'Shop.growthFund.boughtMessage',
    image: picture('growth_fund.png'),
  },
});

function subscriptions(source: string): Products {
  // Without `as const` the type would widen to string and no longer fit a narrower field of the
  // record.
  const common = { type: 'subscription', icon: 'prem_tile_icon', image: picture('premium.png') } as const;
  const week = {
    ...common,
    ...inShop('SubsWeek'),
    trial: '1 day',
    period: '2 weeks',
    boughtMessage: boughtText('SubsWeek'),
  };
  const month = {
    ...common,
    ...inShop('SubsMonth'),
    period: '1 month',
    boughtMessage: boughtText('SubsMonth'),
  };
  // Spread last into subsWeek, so that it replaces texts, price, trial and period: 4.99 for 1 week
  // after 3 days on android, 9.99 for 2 weeks after 1 day on the web.
  const weekInApps = {
    ...inShop('SubsWeek', 'ThreeDays'),
    price: 4.99,
    trial: '3 days',
    period: '1 week',
  };
  // The lists of projects are only data here: createProducts returns all four subscriptions for
  // each game, whether its name is listed or not. The test products build on week and month
  // directly, and so do not take the terms of the apps.
  return {
    subsWeek: {
      ...week,
      price: 9.99,
      clanGift: true,
      projects: MOST_GAMES,
      ...(APPS.includes(source) && weekInApps),
    },
    subsMonth: {
      ...month,
      price: 14.99,
      clanGift: true,
      projects: MOST_GAMES,
      TileModelClass: 'SubscriptionTileModel',
      ViewClassName: 'SubscriptionTile',
    },
    subsWeekTest: { ...week, price: 0.05, projects: TEST_GAMES },
    subsMonthTest: { ...month, price: 0.1, projects: TEST_GAMES },
  };
}

/** By the ids of the boosters in a pack: how many there are in each of the five. */
function findBoosters({ type, name }: GameKind): { ids: readonly number[]; amounts: readonly number[] }[] {
  // One list of amounts for all the ids; the default has one entry for each of the five packs.
  const same = (ids: readonly number[], amounts = [2, 3, 5, 7, 30]) => [{ ids, amounts }];
  // The name goes before the types: kepsile can be a match3, and would otherwise get the boosters
  // of that type.
  if (name === 'kepsile') return same([13, 14, 15]);
  if (type === 'differences') return same([8, 9]);
  if (type === 'solitaire') return same([10, 11, 12]);
  if (type === 'match3')
    return [
      { ids: [0, 1], amounts: [0, 0, 3, 5, 18] },
      { ids: [5, 6, 7], amounts: [1, 2, 3, 5, 18] },
    ];
  // Reached by games that have packs through their subtype.
  return [
    { ids: [0, 1], amounts: [1, 1, 3, 5, 20] },
    { ids: [2], amounts: [0, 1, 3, 5, 20] },
  ];
}

function packs(game: GameKind): Products {
  const boosters = findBoosters(game);
  // The index is the pack's place in the lists of amounts. An amount of 0 leaves the booster out
  // of the reward altogether: the sweetPack of a match3 holds one each of 5, 6 and 7, and neither
  // 0 nor 1.
  const product = (
    name: string,
    index: number,
    price: number,
    amount: number,
    image: string,
  ): ProductRecord => ({
    title: `TileShop.${name}Pack.Title`,
    description: `TileShop.${name}Pack.Description`,
    reward: {
      gold: amount,
      boosters: Object.fromEntries(
        boosters.flatMap(({ ids, amounts }) =>
          amounts[index] ? ids.map((id) => [id, amounts[index]!]) : [],
        ),
      ),
    },
    icon: `pack${amount}_png`,
    ViewClassName: 'PackProductTile',
    boughtMessage: `Shop.${name}Pack.boughtMessage`,
    image: picture(image),
    price,
  });
  return {
    sweetPack: product('sweet', 0, 5.99, 500, 'sweet_pack_200.png'),
    jamPack: product('jam', 1, 12.99, 1800, 'jam_pack_200.png'),
    tastyPack: product('tasty', 2, 25.99, 3800, 'tasty_pack_200.png?v=1'),
    honeyPack: product('honey', 3, 39.99, 6000, 'honey_pack_200.png?v=1'),
    epicPack: product('epic', 4, 129.99, 25000, 'epic_pack_200.png?v=1'),
  };
}

/**
 * ulmarin has none, whatever its type or subtype.
 */
function hasPacks({ type, name, subtype }: GameKind): boolean {
  return (
    name !== 'ulmarin' && (['match3', 'differences', 'solitaire'].includes(type) || subtype === 'stacks')
  );
}

/** Everything of the game, with its ids in the stores. */
export function createProducts(game: GameKind): Products {
  const { name, type, lives, source } = game;
  const isMerge = type === 'merge';
  const hasOwnNames = WITH_OWN_NAMES.includes(name);
  // Spreading false adds nothing, so a group that does not apply leaves no keys behind. The
  // records are made anew at each call, which is why the deletion below cannot touch another
  // game's products.
  const products: Products = {
    ...(type === 'match3' && experience()),
    ...(['match3', 'solitaire', 'tile3'].includes(type) && moves(game)),
    ...(!isMerge && piggyBanks()),
    ...(type === 'solitaire' && oneMove()),
    ...(isMerge && expeditionPack()),
    ...(lives && !isMerge && unlimitedLives()),
    ...gold(isMerge),
    ...starters(isMerge),
    ...growthFund(),
    ...subscriptions(source),
  };
  // Without a picture of its own a product falls back on one named after its key: gold500.png
  // instead of gold2_200.png. This has to come before the packs are added, as they keep their
  // pictures in each game.
  if (!hasOwnNames) for (const product of Object.values(products)) delete product.image;
  if (hasPacks(game)) Object.assign(products, packs(game));
  // A product without a price counts as free, and so is never lowered. At 129.99 epicPack becomes
  // 99.99, while 99.99 itself stays below the limit.
  const isDear = ({ price = 0 }: ProductRecord) => APPLE.sources.includes(source) && price >= APPLE.limit;
  // Order matters in the new record: key and price come after the product's own fields to win over
  // them, and the product's own ids come after the general ones for the same reason.
  return Object.fromEntries(
    Object.entries(products).map(([key, product]) => [
      key,
      {
        ...product,
        key,
        ...(isDear(product) && { price: APPLE.price }),
        image: product.image ?? picture(`${key.toLowerCase()}.png`),
        id: {
          ...nameInStores(key, { hasOwnNames, isSubscription: product.type === 'subscription' }),
          ...product.id,
        },
      },
    ]),
  );
}

/** Portals that sell coins for money have these besides. */
export function createCoinProducts(): Products {
  // These records do not pass through createProducts, so they have to bring their key, picture and
  // ids themselves.
  const product = (id: number, price: number, size: string, badge?: string): ProductRecord => ({
    ...inShop(`Coins${id}`),
    reward: { coins: id },
    icon: `soft_currency_${size}_png`,
    boughtMessage: 'Product.SoftCurrencyBought',
    image: picture(`soft_currency_${size}_200.png?v=2`),
    id: portalNumbers(`coins${id}`),
    key: `coins${id}`,
    ...{ price, badge },
  });
  return {
    coins100: product(100, 0.99, 'very_small'),
    coins300: product(300, 1.99, 'small'),
    coins1000: product(1000, 4.99, 'medium'),
    coins3000: product(3000, 9.99, 'large', '-50%'),
  };
}

/**
 * Several channels can share one store's ids. A channel that is not listed, such as web, uses the
 * plain key.
 */
const STORES: Readonly<Record<string, keyof StoreIds>> = {
  android: 'android',
  instant: 'instant',
  yandex: 'yandex',
  ios: 'ios',
  facebook: 'facebook',
  mbga: 'mbga',
  sp_mbga: 'mbga',
  fotostrana: 'mymailru',
  web_mm: 'mymailru',
  mobile_mm: 'mymailru',
};

/** How the channel's store calls the product. */
export function getProductId(products: ProductTable, key: string, source: string): string | undefined {
  // Only own keys count, as a key like 'toString' would otherwise find what objects inherit.
  const product = Object.hasOwn(products, key) ? products[key] : undefined;
  if (!product) return undefined;
  const store = Object.hasOwn(STORES, source) ? STORES[source] : undefined;
  // A known store without an id for this product gives undefined, not the key: the product has no
  // name there.
  const id = store ? product.id?.[store] : key;
  // An id may be something other than a string, hence the conversion; undefined is caught before
  // it, or it would become the text 'undefined'. An ending .html is cut off: 'a.html' gives 'a'.
  return id === undefined ? undefined : String(id).replace(/\.html$/, '');
}
