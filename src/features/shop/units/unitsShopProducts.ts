/*
 * Lists what each tab of the units shop sells, for how much and how often per period. Small makers
 * build the offers, and the table joins them into one record per tab. The lists are functions
 * because they depend on the state of the game: which families are available, which fruit,
 * resource or hero is current, and whether a season runs. Each call of `list()` reads that state
 * again and builds new offers, so nothing here remembers what was bought.
 */
import { Game } from '../../../levels/Game.ts';
import { mirvane } from '../../../mirvane.ts';
import { type GuideOptions, ImproverGuideOptions } from '../../../units/families/names.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { TABS, type Tab } from '../shopTabs.ts';

/**
 * A new currency also needs an entry in the `WORTH` table of the sale pass points, which is
 * indexed by it.
 */
export type Currency = 'coins' | 'rubies' | 'videos';

/** A unit for sale. */
export interface UnitOffer {
  unit: UnitReference;
  /** Units per purchase. */
  amount: number;
  /** Purchases per period. */
  left: number;
  /** Without one it is free. */
  price?: number;
  currency?: Currency;
  /** For an advert there are twice as many. */
  videoBonus?: boolean;
  /** Of the offers of one group there is one in each period. */
  groupId?: number;
  /** Only for whoever collects the family just now. */
  onlyStarted?: boolean;
  guide?: GuideOptions;
}

export interface UnitsShopTabRecord {
  refreshTimeout: string;
  /** In rubies, for whoever does not want to wait. */
  refreshPrice: number;
  /** In the order in which they are shown. */
  list(): UnitOffer[];
}

type More = Partial<UnitOffer>;

/**
 * `more` is spread last and may replace the defaults of one unit and one purchase, as the sea sack
 * does with an amount of 2.
 */
const free = (code: string, stage: number, more?: More): UnitOffer => ({
  unit: { code, stage },
  amount: 1,
  left: 1,
  ...more,
});
/**
 * Takes the currency first and gives back a maker for it. Price and currency are written after
 * `more`, so `more` cannot change them. `coins(150, 'sacks', 2, { left: 3 })` becomes one sack of
 * stage 2 for 150 coins, three times per period.
 */
const paid =
  (currency: Currency) =>
  (price: number, code: string, stage: number, more?: More): UnitOffer => ({
    ...free(code, stage, more),
    ...{ price, currency },
  });
const coins = paid('coins');
const rubies = paid('rubies');
/**
 * Offers in this currency earn no sale pass points, since videos are worth 0 there.
 */
const videos = paid('videos');

/**
 * One offer per available family, and none if there is no such family. `make` goes straight to
 * `map`, which also passes index and array, so it should take nothing but the code.
 */
const ofFamilies = (type: string, make: (code: string) => UnitOffer) =>
  mirvane.unitsLibrary.listAvailableByType(type).map(make);
/**
 * Lets an offer that depends on a code be spread into a list: without a code it adds nothing.
 */
const ifAny = (code: string | undefined, make: (code: string) => UnitOffer[]) => (code ? make(code) : []);
const currentFruit = () => mirvane.unitsLibrary.getCurrentFruit();
const currentResource = () => mirvane.unitsLibrary.getCurrentCastleResource();
/**
 * Adds offers only while the current game has a running season; without a game or a season the
 * list is empty. `make` gets the code of the season's current item, which callers with fixed
 * chests ignore.
 */
const inSeason = (make: (item: string) => UnitOffer[]): UnitOffer[] => {
  const season = Game.currentGame?.season;
  return season?.isRunning() ? make(season.getCurrentItemCode()) : [];
};

/** What the stages of a resource cost: each three times as much as the one before. */
const RESOURCES: Readonly<Record<string, { price: number; stages: number }>> = {
  wood: { price: 25, stages: 4 },
  stone: { price: 30, stages: 5 },
  wagon: { price: 35, stages: 5 },
};
/**
 * Stands in for each code that `RESOURCES` does not name: 50, 150, 450, 1350, 4050 and 12150
 * coins.
 */
const OTHER_RESOURCE = { price: 50, stages: 6 };

/**
 * The index in the array is the stage. For stone that gives five offers, at 30, 90, 270, 810 and
 * 2430 coins, each to be bought five times per period.
 */
function listStages(code: string): UnitOffer[] {
  const { price, stages } = RESOURCES[code] ?? OTHER_RESOURCE;
  return Array.from({ length: stages }, (_, stage) => coins(price * 3 ** stage, code, stage, { left: 5 }));
}

/** The stalls of most expeditions differ in little more than the names of their chests. */
const expedition = (prefix: string, { worker = true } = {}): UnitOffer[] => [
  free(`${prefix}freechest`, 0),
  rubies(49, `${prefix}shopchest`, 0, { left: 10 }),
  rubies(129, `${prefix}shopchest`, 1, { left: 15 }),
  rubies(319, `${prefix}shopchest`, 2, { left: 30 }),
  rubies(119, 'crystal', 3, { left: 5 }),
  ...(worker ? [rubies(79, 'worker', 4, { left: 5 })] : []),
];

/** A ruby hero is sold until he is complete. */
const rubyHeroes = (...codes: string[]) =>
  codes
    .filter((code) => {
      // Stages count from 0, so a family of seven units ends at stage 6. The hero drops out of the
      // list once that stage has been opened.
      const last = (mirvane.families.get(code)?.units.length ?? 0) - 1;
      return !mirvane.unitsLibrary.isOpened({ code, stage: last });
    })
    .map((code) => rubies(49, code, 0, { left: 30 }));

const eachOf = (codes: readonly string[], make: (code: string) => UnitOffer) => codes.map(make);

/**
 * The prefix goes before the first two codes only; the gifts come with their full codes. All gifts
 * for coins stand before all gifts for rubies, so four gifts make 2 + 4 + 4 = 10 offers.
 */
const factory = (prefix: string, gifts: readonly string[]): UnitOffer[] => [
  rubies(1500, `${prefix}rudolf`, 0),
  coins(20_000, `${prefix}giftgenerator`, 0, { guide: ImproverGuideOptions }),
  ...eachOf(gifts, (code) => coins(75, code, 0, { amount: 3, left: 5 })),
  ...eachOf(gifts, (code) => rubies(49, code, 2, { amount: 10, left: 5 })),
];

const XMAS_GIFTS = ['xmgiftball', 'xmgiftdoll', 'xmgiftbear'];

/** Two of a kind stand for each other: the player gets one of them. */
const smallCinema = (first: typeof free): UnitOffer[] => [
  first('wands', 0, { groupId: 1 }),
  ...ifAny(currentFruit(), (code) => [first(code, 4, { amount: 2, groupId: 1 })]),
  videos(1, 'worker', 1, { groupId: 2 }),
  videos(1, 'crystal', 0, { groupId: 2 }),
  ...ifAny(currentResource(), (code) => [videos(1, `${code}chest`, 0, { groupId: 3 })]),
  ...inSeason((item) => [videos(1, item, 0, { groupId: 3 })]),
];

/**
 * Partial, because not each tab of the shop sells units from here: a lookup may give undefined.
 */
export const UNITS_SHOP_PRODUCTS: Partial<Record<Tab, UnitsShopTabRecord>> = {
  [TABS.UNITS_FRUIT]: {
    refreshTimeout: '270 minutes',
    refreshPrice: 29,
    // Two passes over the fruits keep the offers for coins together, ahead of those for rubies.
    // With wheat alone the tab has four offers.
    list: () => [
      free('sacks', 0, { videoBonus: true }),
      coins(150, 'sacks', 2, { left: 3 }),
      ...ofFamilies('fruit', (code) => coins(75, code, 4, { amount: 5, left: 3 })),
      ...ofFamilies('fruit', (code) => rubies(25, code, 4, { amount: 10, left: 3 })),
    ],
  },
  [TABS.UNITS_RESOURCE]: {
    refreshTimeout: '5 hours',
    refreshPrice: 49,
    // Everything here hangs on the current resource. Without one the tab is empty, even of its
    // free chest. For wood the chests are 'woodchest' at stages 0, 1 and 2, followed by the four
    // stages of wood itself.
    list: () =>
      ifAny(currentResource(), (code) => [
        free(`${code}chest`, 0, { videoBonus: true }),
        coins(135, `${code}chest`, 1, { left: 2 }),
        rubies(75, `${code}chest`, 2, { left: 2 }),
        ...listStages(code),
      ]),
  },
  [TABS.UNITS_DISCOUNT]: {
    refreshTimeout: '6 hours',
    refreshPrice: 99,
    // Without a hero, or with the dwarf, the list starts at the free chest. In season it ends with
    // a second free offer, so code that looks for the free one may meet two.
    list() {
      const hero = mirvane.unitsLibrary.getCurrentHero();
      return [
        // The first hero comes by himself.
        ...ifAny(hero === 'dwarf' ? undefined : hero, (code) => [
          coins(35, code, 0, { left: 3 }),
          rubies(25, code, 1, { left: 3 }),
        ]),
        free('freechest', 0, { videoBonus: true }),
        coins(55, 'herochest', 0, { left: 2 }),
        rubies(35, 'herochest', 1, { left: 2 }),
        rubies(95, 'herochest', 2, { left: 2 }),
        coins(75, 'crystal', 0),
        rubies(195, 'crystal', 3),
        rubies(150, 'worker', 4, { amount: 2, left: 2 }),
        ...inSeason(() => [
          free('seasonchest', 0),
          coins(65, 'seasonchest', 1),
          rubies(75, 'seasonchest', 2),
        ]),
      ];
    },
  },

  // Expeditions.
  [TABS.UNITS_EXPEDITION_HALLOWEEN]: {
    refreshTimeout: '24 hours',
    refreshPrice: 299,
    // Without the worker five offers remain: the free chest, three shop chests and the crystal.
    list: () => expedition('hl', { worker: false }),
  },
  [TABS.UNITS_EXPEDITION_XMAS]: {
    refreshTimeout: '24 hours',
    refreshPrice: 199,
    list: () => expedition('xm'),
  },
  [TABS.UNITS_TOYFACTORY_XMAS]: {
    refreshTimeout: '24 hours',
    refreshPrice: 199,
    // Not built by `factory`: there is no generator here, the first offer costs 799 instead of
    // 1500, and the gifts are also sold at stage 3.
    list: () => [
      rubies(799, 'xmrudolf', 0),
      ...eachOf(XMAS_GIFTS, (code) => coins(75, code, 0, { amount: 3, left: 5 })),
      ...eachOf(XMAS_GIFTS, (code) => rubies(49, code, 2, { amount: 10, left: 5 })),
      ...eachOf(XMAS_GIFTS, (code) => rubies(99, code, 3, { amount: 3, left: 5 })),
    ],
  },
  [TABS.UNITS_EXPEDITION_DRAGONIA]: {
    refreshTimeout: '24 hours',
    refreshPrice: 199,
    list: () => [...rubyHeroes('dragonruby'), ...expedition('dr')],
  },
  [TABS.UNITS_TOYFACTORY_DRAGONIA]: {
    refreshTimeout: '24 hours',
    refreshPrice: 199,
    list: () => factory('dr', ['drgiftaxe', 'drgiftcuirass', 'drgifthelm', 'drgiftshield']),
  },
  [TABS.UNITS_EXPEDITION_UNDERSEA]: {
    refreshTimeout: '6 hours',
    refreshPrice: 199,
    // Takes the first offer off the common list to put the sacks right behind it. This relies on
    // `expedition` starting with its free chest; another offer placed first there would move up
    // here instead.
    list() {
      const [chest, ...others] = expedition('sea');
      return [
        ...rubyHeroes('walrusruby', 'sea2walrusruby'),
        chest!,
        free('seasack', 0, { amount: 2 }),
        rubies(149, 'seasack', 2, { left: 3 }),
        ...others,
      ];
    },
  },
  [TABS.UNITS_TOYFACTORY_UNDERSEA]: {
    refreshTimeout: '24 hours',
    refreshPrice: 199,
    list: () => factory('sea', ['seaanchor', 'seawheel', 'seaspyglass', 'seapiratehook']),
  },
  [TABS.UNITS_EXPEDITION_FARM]: {
    refreshTimeout: '6 hours',
    refreshPrice: 199,
    list: () => [
      free('fmfreechest', 0),
      rubies(99, 'crystal', 3, { left: 5 }),
      rubies(99, 'fmfield', 0, { left: 10 }),
      rubies(79, 'fmshopchest', 0, { left: 30 }),
      rubies(179, 'fmshopchest', 1, { left: 20 }),
      rubies(279, 'fmshopchest', 2, { left: 10 }),
    ],
  },
  [TABS.UNITS_EXPEDITION_RAPUNZEL]: {
    refreshTimeout: '6 hours',
    refreshPrice: 199,
    // `flatMap` keeps the two offers of one code side by side. `onlyStarted` is just a mark: the
    // list contains these offers either way, and whoever reads it has to leave them out.
    list: () => [
      free('rpfreechest', 0),
      rubies(99, 'rpshopchest', 0),
      coins(390, 'crystal', 1, { amount: 2 }),
      rubies(550, 'crystal', 3, { amount: 3 }),
      ...['rprapunzel', 'rpprincehero'].flatMap((code) => [
        coins(199, code, 0, { amount: 5, left: 5, onlyStarted: true }),
        rubies(99, code, 1, { amount: 3, left: 3, onlyStarted: true }),
      ]),
      ...ofFamilies('rpresource', (code) => coins(199, code, 3, { left: 5 })),
      ...ofFamilies('rporder', (code) => coins(249, code, 1, { amount: 2, left: 5 })),
    ],
  },

  // The cinema.
  [TABS.UNITS_ADS_UNDECIDED]: {
    refreshTimeout: '24 hours',
    refreshPrice: 299,
    // `smallCinema` calls its maker as it would call `free`, with the code first, while `videos`
    // wants the price first; this function puts the price of 1 in front. In the VIP tab the same
    // offers of group 1 are free.
    list: () => smallCinema((code, stage, more) => videos(1, code, stage, more)),
  },
  [TABS.UNITS_ADS_VIP]: { refreshTimeout: '24 hours', refreshPrice: 299, list: () => smallCinema(free) },
  [TABS.UNITS_ADS]: {
    refreshTimeout: '12 hours',
    refreshPrice: 299,
    // One offer of each group is shown, so the player sees five of up to fourteen. Each group has
    // at least one offer without a condition, so all five are filled even without a season, a
    // fruit or a resource. A group made only of conditional offers could stay empty.
    list: () => [
      videos(5, 'wands', 0, { groupId: 1 }),
      ...inSeason(() => [videos(5, 'seasonchest', 0, { groupId: 1 })]),
      videos(10, 'herochest', 0, { groupId: 2 }),
      ...ifAny(currentFruit(), (code) => [
        videos(10, code, 4, { amount: 5, groupId: 2 }),
        videos(15, code, 3, { groupId: 2 }),
      ]),
      videos(20, 'sacks', 2, { groupId: 3 }),
      videos(20, 'coinscup', 2, { groupId: 3 }),
      ...ifAny(currentResource(), (code) => [videos(20, `${code}chest`, 2, { groupId: 3 })]),
      videos(25, 'worker', 3, { amount: 2, groupId: 4 }),
      videos(35, 'worker', 4, { groupId: 4 }),
      videos(35, 'energycup', 1, { groupId: 4 }),
      videos(40, 'herochest', 2, { groupId: 5 }),
      videos(50, 'crystal', 2, { amount: 2, groupId: 5 }),
      videos(60, 'crystal', 3, { groupId: 5 }),
    ],
  },
};
