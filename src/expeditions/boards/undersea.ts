import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { firstOf } from './prizes.ts';

export const board: Board = {
  ...draft,
  bundles: ['game', 'undersea', 'game_undersea', 'tiles_undersea'],
  creatures: { fog: 'fog3', prize: firstOf('seamagicplant', 'seagrowing', 'worker') },
  growings: { fog: 'fog5', most: 7, units: [{ code: 'seagrowing', stage: 1 }] },
  shops: [
    { tab: TABS.UNITS_EXPEDITION_UNDERSEA, unit: 'seashop' },
    { tab: TABS.UNITS_TOYFACTORY_UNDERSEA, unit: 'seafactory' },
  ],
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
  gifts: { codes: ['seaanchor', 'seawheel', 'seaspyglass', 'seapiratehook'], lastStages: 2 },
  donors: { fog: 'fog5', landmarks: { seafisherman: 2 } },
};
