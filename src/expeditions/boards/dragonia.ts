import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { heroLesson } from './heroLesson.ts';
import { firstOf, oneOf, reward } from './prizes.ts';
import { voyageFogs } from './voyageFogs.ts';

const GIFTS = ['drgiftaxe', 'drgiftcuirass', 'drgifthelm', 'drgiftshield'];

/** What a telly gives beside the finds of its stage. */
const shown = (stage: number) => [
  { currentType: 'drresource', stage },
  { currentType: 'drhero', stage },
  { code: 'worker', stage },
];

/** The land of the dragons: islands that float in the evening sky. */
export const board: Board = {
  bundles: ['game', 'game_dragonia', 'tiles_dragonia'],
  fog: voyageFogs({
    land: 'Dragonia',
    parents: [
      ...[0, 1, 2, 3, 4, 5, 6, 6, 8, 7, 5, 11, 12, 13, 13, 15, 16, 14, 18, 19],
      ...[20, 20, 22, 21, 24, 24, 26, 27, 28, 29, 28, 31, 32, 33, 33, 35, 36, 36, 36, 39],
    ],
    sales: [
      ['fog2', 'green'],
      ['fog6', 'yellow'],
      ['fog7', 'yellow'],
      ['fog10', 'yellow'],
      ['fog11', 'green'],
      ['fog12', 'yellow'],
      ['fog18', 'yellow'],
      ['fog19', 'yellow'],
      ['fog19', 'green'],
      ['fog24', 'green'],
      ['fog14', 'green'],
      ['factoryFogDragonia', 'yellow'],
    ],
  }),
  isWindy: false,
  creatures: { fog: 'fog5', prize: firstOf('drmagicplant', 'drgrowing', 'worker') },
  growings: { fog: 'fog5', most: 7, units: [{ code: 'drgrowing', stage: 1 }] },
  telly: [
    oneOf(...shown(0)),
    oneOf(...shown(1), { code: 'drmagicplant', stage: 1 }),
    oneOf(...shown(2), { code: 'drmagicplant', stage: 1 }, { code: 'crystal', stage: 1 }),
  ],
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('drfreechest', 0), reward('worker', 0), reward('crystal', 0)],
    },
    costly: {
      price: { gold: 249 },
      rewards: [
        reward('drshopchest', 1),
        reward('crystal', 3),
        reward('drmagicplant', 5),
        reward('worker', 4),
      ],
    },
  },
  shops: [
    { tab: TABS.UNITS_EXPEDITION_DRAGONIA, unit: 'drshop' },
    { tab: TABS.UNITS_TOYFACTORY_DRAGONIA, unit: 'drfactory' },
  ],
  sale: [],
  collection: [
    ['drhero', 'drrubyhero'],
    ['drresource'],
    [],
    ['drgrowing', 'drsource'],
    ['drchest'],
    ['drmagicplant', 'drgift'],
    [],
  ],
  tanks: 'RefillTankWindow.dragonia.description',
  gifts: { codes: GIFTS, lastStages: 2 },
  exchange: {
    maxRewards: 5,
    values: Object.fromEntries(GIFTS.map((code) => [code, [1, 2, 5, 15, 30, 60]])),
    rewards: [
      { value: 95, unit: { code: 'drshopchest', stage: 1 } },
      { value: 60, unit: { code: 'drfreechest', stage: 2 } },
      { value: 48, unit: { code: 'worker', stage: 4 } },
      { value: 48, unit: { code: 'crystal', stage: 3 } },
      { value: 30, unit: { chest: 'drresource', stage: 2 } },
      { value: 26, unit: { code: 'crystal', stage: 2 } },
      { value: 20, unit: { code: 'worker', stage: 2 } },
      { value: 17, unit: { code: 'crystal', stage: 2 } },
      { value: 17, unit: { code: 'worker', stage: 2 } },
      { value: 17, unit: { code: 'drfreechest', stage: 0 } },
      { value: 16, unit: { code: 'drgrowing', stage: 3 } },
      { value: 16, unit: { code: 'rubies', stage: 1 } },
      { value: 16, unit: { chest: 'drresource', stage: 0 } },
      { value: 8, unit: { code: 'drgrowing', stage: 2 } },
      { value: 8, unit: { code: 'rubies', stage: 0 } },
      { value: 6, unit: { code: 'bppointsstar', stage: 0 } },
      { value: 6, unit: { code: 'crystal', stage: 0 } },
      { value: 5, unit: { code: 'worker', stage: 0 } },
      { value: 3, unit: { type: 'drresource', stage: 0 } },
      { value: 3, unit: { currentType: 'drhero', stage: 0 } },
      { value: 2, unit: { code: 'coins', stage: 0 } },
      { value: 2, unit: { code: 'drgrowing', stage: 1 } },
      { value: 1, unit: { code: 'drgrowing', stage: 0 } },
    ],
  },
  treeGifts: [
    {
      amount: 5,
      units: [
        ...Array.from({ length: 4 }, () => ({ code: 'drgrowing', stage: 1 })),
        { code: 'drgrowing', stage: 2 },
        ...[0, 1].flatMap((stage) => GIFTS.map((code) => ({ code, stage }))),
      ],
    },
  ],
  donors: { fog: 'fog5', landmarks: { dryeti: 6 } },
  guests: undefined,
  climbers: {},
  lesson: heroLesson({
    hero: 'dragonblue',
    source: 'drwoodsource',
    texts: [
      'Tutorial.dragonia.step1',
      'Tutorial.dragonia.step2',
      'Tutorial.dragonia.step3',
      'Tutorial.dragonia.step4',
      'Tutorial.dragonia.step5',
      'Tutorial.dragonia.step6',
    ],
  }),
  lessons: {},
  quests: undefined,
};
