import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { deepFogs } from './deepFogs.ts';
import { feedLesson } from './feedLesson.ts';
import { oneOf, reward } from './prizes.ts';
import { board as undersea } from './undersea.ts';

/** The deep, where a town has sunk: divers are hungry there, and snails race. */
export const board: Board = {
  bundles: ['game', 'undersea', 'game_undersea2', 'tiles_undersea2'],
  hasHelpers: true,
  hasOrders: false,
  hasWarehouse: false,
  fog: deepFogs,
  isWindy: false,
  creatures: {
    fog: 'fog3',
    prize: oneOf(
      { currentType: 'searesource', stage: 0 },
      { currentType: 'seahero', stage: 0 },
      { code: 'seamagicplant', stage: 0 },
      { code: 'seastrawberry', stage: 0 },
    ),
  },
  growings: undefined,
  telly: undersea.telly,
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('energy', 0), reward('worker', 0), reward('seastrawberry', 0, 2)],
    },
    costly: {
      price: { gold: 249 },
      rewards: [reward('energy', 2, 2), reward('crystal', 2, 3), reward('seasack', 2), reward('worker', 4)],
    },
  },
  shops: [{ tab: TABS.UNITS_EXPEDITION_UNDERSEA, unit: 'seashop' }],
  sale: [],
  collection: undersea.collection,
  tanks: 'RefillTankWindow.undersea2.description',
  gifts: undefined,
  exchange: undefined,
  treeGifts: [{ amount: 5, units: [1, 1, 1, 2].map((stage) => ({ code: 'seasnail', stage })) }],
  race: { snail: 'seasnail', resource: 'searesource' },
  donors: { fog: 'fog5', landmarks: { sea2fisherman: 0 } },
  guests: undefined,
  climbers: {},
  lesson: feedLesson({
    hero: 'sea2lisa',
    fruit: 'seastrawberry',
    texts: [
      'Tutorial.undersea2.step1',
      'Tutorial.undersea2.step2',
      'Tutorial.undersea2.step3',
      'Tutorial.undersea2.step4',
      'Tutorial.undersea2.step5',
    ],
  }),
  lessons: {},
  quests: undefined,
};
