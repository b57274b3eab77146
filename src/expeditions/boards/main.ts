import { TABS } from '../../features/shop/shopTabs.ts';
import { MergeTutorials } from '../../merge/lessons/MergeTutorials.ts';
import { islandQuests } from '../../merge/quests/islandQuests.ts';
import { RepeatedQuests } from '../../merge/quests/RepeatedQuests.ts';
import type { Board } from './Board.ts';
import { mainFogs } from './mainFogs.ts';
import { oneOf, reward } from './prizes.ts';

/** The island, where everything begins. */
export const main: Board = {
  bundles: ['game', 'tiles', 'landmarks'],
  hasHelpers: true,
  hasOrders: true,
  hasWarehouse: false,
  fog: mainFogs,
  isWindy: false,
  // On the island no fog keeps them away, but the player's level.
  creatures: { fog: undefined, prize: oneOf({ type: 'fruit', stage: 0 }) },
  growings: undefined,
  telly: [
    oneOf(
      { currentType: 'fruit', stage: 2 },
      { currentType: 'hero', stage: 0 },
      { code: 'worker', stage: 0 },
    ),
    oneOf(
      { currentType: 'hero', stage: 1 },
      { code: 'wands', stage: 1 },
      { code: 'seasonchest', stage: 0 },
      { code: 'worker', stage: 1 },
    ),
    oneOf(
      { currentType: 'hero', stage: 2 },
      { code: 'wands', stage: 2 },
      { code: 'seasonchest', stage: 1 },
      { code: 'magicplant', stage: 1 },
      { code: 'worker', stage: 2 },
    ),
  ],
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('sacks', 0), reward('worker', 0), reward('herochest', 0)],
    },
    costly: {
      price: { gold: 199 },
      rewards: [
        reward('sacks', 2, 3),
        reward('herochest', 2, 3),
        reward('worker', 2, 3),
        reward('crystal', 3),
      ],
    },
  },
  shops: [
    { tab: TABS.UNITS_FRUIT, unit: 'fruitshop' },
    { tab: TABS.UNITS_RESOURCE, unit: 'resourceshop' },
    { tab: TABS.UNITS_DISCOUNT, unit: 'discountshop' },
  ],
  sale: [
    { price: 129, oldPrice: 500, units: reward('herochest', 2, 5) },
    { price: 249, oldPrice: 1000, units: reward('crystal', 3, 5) },
    { price: 499, oldPrice: 2000, units: reward('wands', 3, 5) },
  ],
  collection: [
    ['hero'],
    ['resource'],
    ['fruit'],
    ['source'],
    ['chest', 'coinscup', 'energycup', 'caravanbox'],
    ['valuables', 'custom', 'magicplant', 'energytree', 'coinstree'],
    ['landmark'],
  ],
  tanks: undefined,
  gifts: undefined,
  exchange: undefined,
  treeGifts: [],
  race: undefined,
  donors: undefined,
  guests: undefined,
  climbers: {},
  lesson: MergeTutorials.dwarf,
  lessons: MergeTutorials,
  quests: { ...islandQuests, ...RepeatedQuests },
};
