import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { firstOf, reward } from './prizes.ts';

export const board: Board = {
  ...draft,
  bundles: ['game', 'game_xmas', 'tiles_xmas'],
  isWindy: true,
  creatures: { fog: 'fog5', prize: firstOf('xmmagicplant', 'xmgrowing', 'worker') },
  growings: { fog: 'fog5', most: 7, units: [{ code: 'xmgrowing', stage: 1 }] },
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('xmfreechest', 0), reward('worker', 0), reward('crystal', 0)],
    },
    costly: {
      price: { gold: 249 },
      rewards: [
        reward('xmshopchest', 1),
        reward('crystal', 3),
        reward('xmmagicplant', 5),
        reward('worker', 4),
      ],
    },
  },
  shops: [
    { tab: TABS.UNITS_EXPEDITION_XMAS, unit: 'xmshop' },
    { tab: TABS.UNITS_TOYFACTORY_XMAS, unit: 'xmfactory' },
  ],
  collection: [
    ['xmhero', 'xmrubyhero'],
    ['xmresource'],
    [],
    ['xmgrowing', 'xmsource'],
    ['xmchest'],
    ['xmmagicplant', 'xmgift'],
    [],
  ],
  gifts: { codes: ['xmgiftdoll', 'xmgiftball', 'xmgiftbear'], lastStages: 3 },
  guests: { type: 'xmcustomer', recipes: {} },
  quests: {},
  tanks: 'RefillTankWindow.xmas.description',
  donors: { fog: 'fog3', landmarks: { xmelf: 3, xmpenguin: 4 } },
};
