import { FormatTimePeriod } from '../core/FormatTimePeriod.ts';
import type { RewardMap } from './RewardsList.ts';
import { starterPacks } from './starterPacks.ts';

/** One of each. */
const units = (...list: readonly (readonly [code: string, stage: number])[]) => ({
  units: list.map(([code, stage]) => ({ code, stage, amount: 1 })),
});

/** What games with levels give in their own way. They put it into the table as they begin. */
export interface LevelOccasions {
  /** Small games beside levels: one of these; the two below are for those who have just begun. */
  MiniGame: RewardMap[];
  MiniGameBeginner: RewardMap[];
  MiniGameNovice: RewardMap[];
  /** By places, as those of cups. */
  Tournament: RewardMap[];
  /** For each place in the day's list one of several. */
  DailyTask: RewardMap[][];
  TreasureSearch: RewardMap[];
  StickersCollection: RewardMap[];
  DailyCup: RewardMap[];
  WeeklyCup: RewardMap[];
  Packs: readonly RewardMap[];
  Subscription: RewardMap;
  /** For so many levels. */
  BonusWorld: { level: number; reward: RewardMap }[];
}

type Lists = Omit<LevelOccasions, 'Packs' | 'Subscription' | 'Tournament'>;

/** Nobody competes in levels here. */
const levelOccasions: Lists & { Tournament: { places: RewardMap[] } } = {
  ...{ MiniGame: [], MiniGameBeginner: [], MiniGameNovice: [], DailyTask: [] },
  ...{ TreasureSearch: [], StickersCollection: [], DailyCup: [], WeeklyCup: [] },
  Tournament: { places: [] },
  BonusWorld: [
    { level: 3, reward: { boosters: { 13: 1, 14: 1 } } },
    { level: 8, reward: { gold: 50, boosters: { 13: 1, 14: 1 } } },
    { level: 15, reward: { gold: 200, boosters: { 13: 1, 14: 1, 15: 1 } } },
  ],
};

/** What the player gets on which occasion: at once, by places from the first one on, or for an offer's price. */
export const RewardsConfig = {
  Packs: starterPacks as LevelOccasions['Packs'],

  // Feasts.
  LivesFeast: {
    places: [2, 1, 0].map((stage) => units(['treasure', stage], ['energytree', stage])),
    offer: { energy: 250, worker: FormatTimePeriod('1 day', true) },
  },
  SoftFeast: {
    places: [2, 1, 0].map((stage) => units(['treasure', stage], ['coinstree', stage])),
    offer: { coins: 1000, energy: 100 },
  },
  KrakenFeast: {
    places: [2, 1, 0].map((stage) => units(['energytree', stage])),
    offer: {
      kraken: true,
      units: [
        { code: 'wands', stage: 4, amount: 2 },
        { code: 'sacks', stage: 2, amount: 3 },
      ],
    },
  },
  ExpeditionFeast: { places: [2, 1, 0].map((stage) => units(['treasure', stage])) },
  SnailFeast: {
    places: [
      units(['seasonchest', 2], ['sacks', 2], ['coins', 5]),
      units(['seasonchest', 1], ['sacks', 1], ['coins', 1]),
      units(['seasonchest', 0], ['sacks', 0]),
    ],
  },

  // Passes.
  BuildPass: {
    offer: {
      units: [
        { code: 'crystal', stage: 3, amount: 2 },
        { code: 'bppointsstar', stage: 0, amount: 1, pointsValue: 250 },
      ],
    },
  },
  SalePass: {
    offer: { unit: { code: 'bppointscrystal', stage: 0, amount: 1, pointsValue: 250 }, coins: 1200 },
  },

  /** Every day of a subscription. */
  Subscription: { worker: { subscription: true }, energy: 100, ...units(['treasure', 2]) } as RewardMap,
  SubscriptionInstant: { energy: 50, ...units(['treasure', 1]) } as RewardMap | undefined,

  // For an expedition.
  DragoniaPack: { gold: 1200, ...units(['dragonpack', 0]) },
  HalloweenPack: { gold: 1200, ...units(['hlpack', 0]) },
  UnderseaPack: { gold: 1200, ...units(['underseapack', 0]) },
  Undersea2Pack: { gold: 1200, ...units(['sea2pack', 0]) },
  XmasPack: { gold: 1200, ...units(['xmpack', 0]) },
  RapunzelPack: { gold: 800, energy: 300 },
  SnailPack: units(['seasnailhouse', 0]),
  SnailHouseDragoniaPack: units(['drsnailhouse', 0]),

  PeriodicPack: { gold: 1300, coins: 1300 },
  /** For whoever has bought everything. */
  PeriodicSale: { gold: 30, coins: 100, ...units(['worker', 4]) },

  // Cups.
  ClanCup: [800, 400, 270, 200, 130].map((coins) => ({ coins })),
  ...levelOccasions,
};
