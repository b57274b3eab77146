import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { oneOf } from './prizes.ts';
import { board as undersea } from './undersea.ts';

export const board: Board = {
  ...draft,
  bundles: ['game', 'undersea', 'game_undersea2', 'tiles_undersea2'],
  collection: undersea.collection,
  creatures: {
    fog: 'fog3',
    prize: oneOf(
      { currentType: 'searesource', stage: 0 },
      { currentType: 'seahero', stage: 0 },
      { code: 'seamagicplant', stage: 0 },
      { code: 'seastrawberry', stage: 0 },
    ),
  },
  shops: [{ tab: TABS.UNITS_EXPEDITION_UNDERSEA, unit: 'seashop' }],
  tanks: 'RefillTankWindow.undersea2.description',
  donors: { fog: 'fog5', landmarks: { sea2fisherman: 0 } },
};
