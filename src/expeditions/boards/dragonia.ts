import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { firstOf } from './prizes.ts';

export const board: Board = {
  ...draft,
  creatures: { fog: 'fog5', prize: firstOf('drmagicplant', 'drgrowing', 'worker') },
  growings: { fog: 'fog5', most: 7, units: [{ code: 'drgrowing', stage: 1 }] },
  shops: [
    { tab: TABS.UNITS_EXPEDITION_DRAGONIA, unit: 'drshop' },
    { tab: TABS.UNITS_TOYFACTORY_DRAGONIA, unit: 'drfactory' },
  ],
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
  gifts: { codes: ['drgiftaxe', 'drgiftcuirass', 'drgifthelm', 'drgiftshield'], lastStages: 2 },
};
