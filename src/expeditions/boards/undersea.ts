import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { heroLesson } from './heroLesson.ts';
import { firstOf } from './prizes.ts';
import { voyageFinds } from './voyageFinds.ts';
import { voyageFogs } from './voyageFogs.ts';

/** The bottom of the sea: a reef that winds round a lagoon of wrecks. */
export const board: Board = {
  bundles: ['game', 'undersea', 'game_undersea', 'tiles_undersea'],
  hasHelpers: true,
  hasOrders: false,
  hasWarehouse: false,
  fog: voyageFogs({
    land: 'Undersea',
    parents: [
      ...[0, 1, 2, 3, 4, 5, 6, 6, 8, 9, 10, 11, 12, 13, 13, 15, 12, 17, 17, 19],
      ...[19, 18, 20, 20, 24, 25, 20, 27, 27, 28, 29, 28, 31, 32, 27, 29, 28, 31, 33, 35],
    ],
    sales: [
      ['fog2', 'blue'],
      ['fog6', 'blue'],
      ['fog7', 'blue'],
      ['fog10', 'blue'],
      ['fog12', 'blue'],
      ['fog13', 'blue'],
      ['fog17', 'blue'],
      ['fog20', 'blue'],
      ['fog22', 'blue'],
      ['fog13', 'blue'],
      ['fog14', 'blue'],
      ['factoryFogUndersea', 'blue'],
    ],
  }),
  isWindy: false,
  creatures: { fog: 'fog3', prize: firstOf('seamagicplant', 'seagrowing', 'worker') },
  growings: { fog: 'fog5', most: 7, units: [{ code: 'seagrowing', stage: 1 }] },
  ...voyageFinds('sea', ['seaanchor', 'seawheel', 'seaspyglass', 'seapiratehook']),
  shops: [
    { tab: TABS.UNITS_EXPEDITION_UNDERSEA, unit: 'seashop' },
    { tab: TABS.UNITS_TOYFACTORY_UNDERSEA, unit: 'seafactory' },
  ],
  sale: [],
  collection: [
    ['seahero', 'searubyhero'],
    ['searesource'],
    ['seafruit'],
    ['seagrowing', 'seasource'],
    ['seachest'],
    ['seamagicplant', 'snailfeast', 'snailhouse', 'seagift'],
    [],
  ],
  tanks: 'RefillTankWindow.undersea.description',
  race: undefined,
  donors: { fog: 'fog5', landmarks: { seafisherman: 2 } },
  guests: undefined,
  climbers: {},
  lesson: heroLesson({
    hero: 'sealisa',
    source: 'seacrabsource',
    texts: [
      'Tutorial.undersea.step1',
      'Tutorial.undersea.step2',
      'Tutorial.undersea.step3',
      'Tutorial.undersea.step4',
      'Tutorial.undersea.step5',
      'Tutorial.undersea.step6',
    ],
  }),
  lessons: {},
  quests: undefined,
};
