/*
 * Builds, once at module load, the table of chests that belong to the event and journey boards,
 * keyed by chest code. A chest is a list indexed by stage, and a stage maps a unit code or family
 * type to the rule it is drawn by. The shared builders take a board's names and return three
 * stages; dragonia and undersea then reshape some of them through arrange, while the farm and the
 * sacks have builders of their own. The order of keys in a stage counts, so the builders keep it
 * deliberately. installJourneyPrizes later registers each entry of the finished table under its
 * key.
 */
import { type ChestList, type ChestRule, type ChestStage, heroItems } from './ChestRule.ts';

/** What a board names its own units by. */
interface Board {
  /** Type of its resource families. */
  resource: string;
  /**
   * Goes to heroItems as its first argument, where the main chests pass 'hero'.
   */
  hero: string;
}

/**
 * shopChest and freeChest use both names of a board. resourceChest takes only the hero, because
 * the chest of a source holds one named resource instead of the whole type.
 */
const halloween: Board = { resource: 'hlresource', hero: 'hlhero' };
const xmas: Board = { resource: 'xmresource', hero: 'xmhero' };
const dragonia: Board = { resource: 'drresource', hero: 'drhero' };
const undersea: Board = { resource: 'searesource', hero: 'seahero' };

/** The chest of a board's source. Its own resource is drawn last. */
function resourceChest({ hero }: Board, resource: string): ChestList {
  // The computed resource key is written last in each stage, and string keys keep their insertion
  // order, so moving it changes the order of drawing. It carries no family flag, unlike in
  // shopChest, since it names a single code such as hlgrave. Wherever itemsProb is given it runs
  // parallel to basic and adds up to 1: the coins of the second stage have three entries with 0.6,
  // 0.3 and 0.1.
  return [
    {
      heroitem: heroItems(hero, { basic: [2], bonus: [3, 3], prob: 0.5 }),
      [resource]: { basic: [1], bonus: [1, 1], prob: 0.15 },
    },
    {
      heroitem: heroItems(hero, { basic: [2, 2], bonus: [3, 3], itemsProb: [0.4, 0.6], prob: 0.55 }),
      coins: { basic: [1, 0, 0], bonus: [2, 2], itemsProb: [0.6, 0.3, 0.1], prob: 0.45 },
      [resource]: { basic: [0, 1], bonus: [1, 1], itemsProb: [0.7, 0.3], prob: 0.2 },
    },
    {
      heroitem: heroItems(hero, {
        basic: [2, 2, 2],
        bonus: [3, 3],
        itemsProb: [0.3, 0.3, 0.4],
        prob: 0.7,
      }),
      coins: { basic: [0, 1, 0], bonus: [2, 2], itemsProb: [0.6, 0.3, 0.1], prob: 0.6 },
      rubies: { basic: [0], bonus: [2, 2], prob: 0.2 },
      [resource]: { basic: [2, 2], bonus: [1, 1], itemsProb: [0.5, 0.5], prob: 0.5 },
    },
  ];
}

/**
 * The key is the board's resource type, marked with family, so one definition serves any board
 * that fills in both names. Undersea does not use the result as it is: underseaShopChest picks
 * from it by key, so renaming a key here affects that function too.
 */
function shopChest({ resource, hero }: Board): ChestList {
  // The prob values of a stage are not shares of one whole: in the first stage they are 0.6, 0.5
  // and 0.5, which add up to 1.6. One can therefore be tuned without rebalancing the others,
  // whereas a change inside itemsProb has to keep its sum at 1.
  return [
    {
      [resource]: { basic: [4, 0], bonus: [4, 4], itemsProb: [0.85, 0.15], prob: 0.6, family: true },
      heroitem: heroItems(hero, { basic: [3, 1], bonus: [3, 3], itemsProb: [0.67, 0.33], prob: 0.5 }),
      coins: { basic: [1, 0, 0], bonus: [4, 4], itemsProb: [0.6, 0.3, 0.1], prob: 0.5 },
    },
    {
      [resource]: { basic: [2, 2, 1], bonus: [4, 4], itemsProb: [0.7, 0.25, 0.05], prob: 0.6, family: true },
      heroitem: heroItems(hero, {
        basic: [5, 2, 1],
        bonus: [5, 5],
        itemsProb: [0.7, 0.25, 0.05],
        prob: 0.5,
      }),
      coins: { basic: [1, 0, 0], bonus: [4, 4], itemsProb: [0.6, 0.2, 0.2], prob: 0.6 },
      rubies: { basic: [0], bonus: [2, 2], prob: 0.35 },
    },
    {
      [resource]: { basic: [0, 4, 5], bonus: [6, 6], itemsProb: [0.7, 0.25, 0.05], prob: 0.6, family: true },
      heroitem: heroItems(hero, {
        basic: [0, 3, 6],
        bonus: [8, 8],
        itemsProb: [0.7, 0.25, 0.05],
        prob: 0.6,
      }),
      coins: { basic: [1, 1, 0], bonus: [4, 4], itemsProb: [0.6, 0.3, 0.1], prob: 0.6 },
      rubies: { basic: [1, 1], bonus: [4, 4], itemsProb: [0.8, 0.2], prob: 0.35 },
    },
  ];
}

/**
 * Has the same keys as shopChest in the same order, with rules of its own. All four boards take it
 * unchanged, undersea included, so an edit here reaches each of their free chests.
 */
function freeChest({ resource, hero }: Board): ChestList {
  return [
    {
      [resource]: { basic: [2, 0], bonus: [1, 1], itemsProb: [0.85, 0.15], prob: 0.35, family: true },
      heroitem: heroItems(hero, { basic: [2, 0], bonus: [3, 3], itemsProb: [0.67, 0.33], prob: 0.5 }),
      coins: { basic: [0, 0], bonus: [2, 2], itemsProb: [0.9, 0.1], prob: 0.6 },
    },
    {
      [resource]: { basic: [2, 1], bonus: [3, 3], itemsProb: [0.85, 0.15], prob: 0.5, family: true },
      heroitem: heroItems(hero, { basic: [2, 2], bonus: [4, 4], itemsProb: [0.85, 0.15], prob: 0.4 }),
      coins: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.7, 0.3], prob: 0.6 },
      rubies: { basic: [0], bonus: [3, 3], prob: 0.35 },
    },
    {
      [resource]: { basic: [3, 2, 0], bonus: [6, 6], itemsProb: [0.85, 0.1, 0.05], prob: 0.5, family: true },
      heroitem: heroItems(hero, {
        basic: [2, 2, 1],
        bonus: [6, 6],
        itemsProb: [0.85, 0.1, 0.05],
        prob: 0.4,
      }),
      coins: { basic: [1, 1, 0], bonus: [3, 3], itemsProb: [0.6, 0.3, 0.1], prob: 0.5 },
      rubies: { basic: [1, 0], bonus: [3, 3], itemsProb: [0.9, 0.1], prob: 0.45 },
    },
  ];
}

/** The rules of a stage that bear these names, in this order, with others put in between. */
function arrange(stage: ChestStage, order: readonly string[], extra: ChestStage = {}): ChestStage {
  // Builds a new stage from the names in order alone, so a rule that is not named is dropped, and
  // the order of the list becomes the order of the keys. A rule in extra wins over one of the same
  // name in the stage. Each name must exist in one of the two: the assertion only quiets the type
  // checker, and a misspelt name would leave a key with an undefined rule.
  return Object.fromEntries(order.map((key) => [key, (extra[key] ?? stage[key])!]));
}

/**
 * Differs from the shared chest only in its last stage, where rubies come before coins. The rules
 * themselves stay the same objects that resourceChest made.
 */
function dragoniaResourceChest(resource: string): ChestList {
  const [first, second, third] = resourceChest(dragonia, resource);
  return [first!, second!, arrange(third!, ['heroitem', 'rubies', 'coins', resource])];
}

/** Under the sea builders are found where others find coins. */
const underseaWorker: ChestRule = { basic: [0], bonus: [2, 2], prob: 0.45 };
/**
 * Used for the third stage, while the single-entry rule above serves the second, in both undersea
 * chests that have builders of their own.
 */
const underseaWorkers: ChestRule = { basic: [1, 0], bonus: [2, 2], itemsProb: [0.7, 0.3], prob: 0.6 };

/**
 * The first stage passes through untouched. The second swaps coins for worker by leaving coins out
 * of the order. The third keeps coins but puts worker before them, and loses its rubies because
 * they are not named.
 */
function underseaResourceChest(resource: string): ChestList {
  const [first, second, third] = resourceChest(undersea, resource);
  return [
    first!,
    arrange(second!, ['heroitem', 'worker', resource], { worker: underseaWorker }),
    arrange(third!, ['heroitem', 'worker', 'coins', resource], { worker: underseaWorkers }),
  ];
}

/**
 * Takes the shared shop chest apart and names what stays. Coins fall out of all three stages and
 * rubies out of the last two; worker comes in from the second stage on, and crystal in the third.
 * The keys repeat undersea.resource as a literal, so the two have to change together.
 */
function underseaShopChest(): ChestList {
  const [first, second, third] = shopChest(undersea);
  return [
    arrange(first!, ['searesource', 'heroitem']),
    arrange(second!, ['searesource', 'heroitem', 'worker'], { worker: underseaWorker }),
    arrange(third!, ['searesource', 'heroitem', 'worker', 'crystal'], {
      worker: underseaWorkers,
      crystal: { basic: [1, 0], bonus: [2, 2], itemsProb: [0.8, 0.2], prob: 0.35 },
    }),
  ];
}

/** Food for a board's heroes. */
function foodSack(fruit: string): ChestList {
  // Returns a stage with the fruit alone, to be spread first so that the fruit stays the leading
  // key. Only the upper end of the bonus varies; the lower one is fixed at 0.
  const food = (basic: readonly number[], most: number): ChestStage => ({
    [fruit]: { basic, bonus: [0, most], family: true },
  });
  // The fruit numbers equal those of the sacks in mainChests: 4, 7 and 11 at the front with an
  // upper bonus of 1, 2 and 2. What differs is the energy, worker and coins added beside them.
  return [
    { ...food([4, -1, -1, -1, 0], 1), energy: { basic: [0], bonus: [0, 1] } },
    {
      ...food([7, -1, -1, -1, 1], 2),
      worker: { basic: [0], bonus: [0, 1] },
      energy: { basic: [1], bonus: [0, 1] },
    },
    {
      ...food([11, -1, -1, -1, 3], 2),
      worker: { basic: [1], bonus: [0, 1] },
      coins: { basic: [1, 0], bonus: [0, 2] },
      energy: { basic: [1, 0], bonus: [0, 1] },
    },
  ];
}

/** The farm's chests hold its goods by name, since its families have no common use. */
function farmChest(
  stages: readonly { goods: readonly string[]; rule: ChestRule; hero: ChestRule; crystal?: ChestRule }[],
): ChestList {
  // All goods of a stage and fmwood share one rule object, so they cannot be tuned apart without a
  // new field. The keys come out as goods, heroitem, crystal if given, then fmwood last. Without a
  // crystal rule the spread adds nothing, so no empty key appears.
  return stages.map(({ goods, rule, hero, crystal }) => ({
    ...Object.fromEntries(goods.map((code) => [code, rule])),
    heroitem: heroItems('fmhero', hero),
    ...(crystal && { crystal }),
    fmwood: rule,
  }));
}

/**
 * Goods are listed without fmwood, which farmChest adds itself.
 */
const farmGoods = ['fmwheat', 'fmcorn', 'fmcarrot', 'fmcoal', 'fmiron', 'fmdiamond'];
/**
 * Leaves out fmcarrot and fmdiamond, which the free chest therefore holds only from its third
 * stage on.
 */
const commonFarmGoods = ['fmwheat', 'fmcorn', 'fmcoal', 'fmiron'];

/**
 * Must stay below farmChest's lists of goods, since it is evaluated at load and a const cannot be
 * read before its own line has run.
 */
const fmshopchest = farmChest([
  {
    goods: farmGoods,
    rule: { basic: [1, 0], bonus: [1, 1], itemsProb: [0.85, 0.15], prob: 0.6 },
    hero: { basic: [3, 1], bonus: [3, 3], itemsProb: [0.67, 0.33], prob: 0.5 },
    crystal: { basic: [0], bonus: [1, 1], prob: 0.35 },
  },
  {
    goods: farmGoods,
    rule: { basic: [1, 0, 0], bonus: [1, 1], itemsProb: [0.7, 0.25, 0.05], prob: 0.6 },
    hero: { basic: [5, 2, 1], bonus: [5, 5], itemsProb: [0.7, 0.25, 0.05], prob: 0.5 },
    crystal: { basic: [0], bonus: [2, 2], prob: 0.35 },
  },
  {
    goods: farmGoods,
    rule: { basic: [0, 1, 0], bonus: [1, 1], itemsProb: [0.7, 0.25, 0.05], prob: 0.6 },
    hero: { basic: [0, 3, 6], bonus: [8, 8], itemsProb: [0.7, 0.25, 0.05], prob: 0.6 },
    crystal: { basic: [1, 0], bonus: [2, 2], itemsProb: [0.8, 0.2], prob: 0.35 },
  },
]);

/**
 * No stage names a crystal rule, so this chest has none.
 */
const fmfreechest = farmChest([
  {
    goods: commonFarmGoods,
    rule: { basic: [0, 0], bonus: [1, 1], itemsProb: [0.85, 0.15], prob: 0.35 },
    hero: { basic: [2, 0], bonus: [3, 3], itemsProb: [0.67, 0.33], prob: 0.5 },
  },
  {
    goods: commonFarmGoods,
    rule: { basic: [1, 0], bonus: [1, 1], itemsProb: [0.85, 0.15], prob: 0.5 },
    hero: { basic: [2, 2], bonus: [4, 4], itemsProb: [0.85, 0.15], prob: 0.4 },
  },
  {
    goods: farmGoods,
    rule: { basic: [1, 0, 0], bonus: [1, 1], itemsProb: [0.85, 0.1, 0.05], prob: 0.5 },
    hero: { basic: [2, 2, 1], bonus: [6, 6], itemsProb: [0.85, 0.1, 0.05], prob: 0.4 },
  },
]);

/** One chest for each resource, named after it. */
function resourceChests(
  resources: readonly string[],
  make: (resource: string) => ChestList,
): Record<string, ChestList> {
  // The key has to match the code that a mine hands out: HauntedSourceMine ends its work with the
  // resource name plus "chest", so hlgrave needs the entry hlgravechest. make gets the resource
  // alone, which is why builders with one parameter can be passed directly.
  return Object.fromEntries(resources.map((resource) => [`${resource}chest`, make(resource)]));
}

/**
 * Chests from the shared builders have three stages, but the two rp chests have one, so only stage
 * 0 exists for them. The spreads at the end would replace an earlier entry of the same key.
 */
export const eventChests: Readonly<Record<string, ChestList>> = {
  hlshopchest: shopChest(halloween),
  hlfreechest: freeChest(halloween),
  xmshopchest: shopChest(xmas),
  xmfreechest: freeChest(xmas),
  drshopchest: shopChest(dragonia),
  drfreechest: freeChest(dragonia),
  drsack: foodSack('drfruit'),
  fmshopchest,
  fmfreechest,
  seasack: foodSack('seafruit'),
  seashopchest: underseaShopChest(),
  seafreechest: freeChest(undersea),
  rpfreechest: [
    {
      rpresource: { basic: [-1, 6], bonus: [0, 2], itemsProb: [0, 1], family: true },
      coins: { basic: [0], bonus: [0, 1], prob: 0.1 },
    },
  ],
  rpshopchest: [
    {
      rpresource: { basic: [-1, -1, -1, 6], bonus: [0, 2], itemsProb: [0, 0, 0, 1], family: true },
      coins: { basic: [-1, -1, 0], bonus: [0, 1], prob: 0.1 },
      rubies: { basic: [0], bonus: [0, 1], prob: 0.01 },
    },
  ],
  ...resourceChests(['hlgrave', 'hlcaldron', 'hlghost', 'hlbat'], (code) => resourceChest(halloween, code)),
  ...resourceChests(['xmtoy', 'xmsocks', 'xmcandy', 'xmsled', 'xmcastle', 'xmbread', 'xmigloo'], (code) =>
    resourceChest(xmas, code),
  ),
  ...resourceChests(
    ['drwood', 'drstone', 'drsapphire', 'drsled', 'drcastle', 'drpurplecrystal', 'drbamboo', 'drfeathers'],
    dragoniaResourceChest,
  ),
  ...resourceChests(
    ['seacrab', 'seafishes', 'seashark', 'seaoctopus', 'seahorse', 'sealochness', 'seaturtle', 'seashrimps'],
    underseaResourceChest,
  ),
};
