import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { firstOf } from './prizes.ts';

export const board: Board = {
  ...draft,
  bundles: ['game', 'game_halloween', 'tiles_halloween'],
  creatures: { fog: 'fog4', prize: firstOf('hlmagicplant', 'hlgrowing') },
  growings: { most: 7, units: [{ code: 'hlgrowing', stage: 1 }] },
  shops: [{ tab: TABS.UNITS_EXPEDITION_HALLOWEEN, unit: 'hlshop' }],
  collection: [['hlhero'], ['hlresource'], [], ['hlgrowing', 'hlsource'], ['hlchest'], ['hlmagicplant'], []],
  tanks: 'RefillTankWindow.halloween.description',
};
