import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { heroLesson } from './heroLesson.ts';
import { firstOf } from './prizes.ts';
import { voyageFinds } from './voyageFinds.ts';
import { voyageFogs } from './voyageFogs.ts';

/** The land of the dragons: islands that float in the evening sky. */
export const board: Board = {
  bundles: ['game', 'game_dragonia', 'tiles_dragonia'],
  hasHelpers: true,
  hasOrders: false,
  hasWarehouse: false,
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
  ...voyageFinds('dr', ['drgiftaxe', 'drgiftcuirass', 'drgifthelm', 'drgiftshield']),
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
  race: undefined,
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
