import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { draft } from './draft.ts';
import { board as dragonia } from './dragonia.ts';
import { feedLesson } from './feedLesson.ts';
import { firstOf, reward } from './prizes.ts';

/** Only developers have its page. */
export const board: Board = {
  ...draft,
  bundles: [...draft.bundles, 'game_dragonia2'],
  hasOrders: false,
  lesson: feedLesson({
    hero: 'dr2dragonblue',
    fruit: 'drfruit',
    texts: [
      'Tutorial.dragonia2.step1',
      'Tutorial.dragonia2.step2',
      'Tutorial.dragonia2.step3',
      'Tutorial.dragonia2.step4',
      'Tutorial.dragonia2.step5',
    ],
  }),
  collection: dragonia.collection,
  treeGifts: [
    {
      amount: 5,
      units: [1, 1, 1, 1, 2].map((stage) => ({ code: 'drgrowing', stage })),
    },
  ],
  race: { snail: 'drsnail', resource: 'drresource' },
  gifts: dragonia.gifts,
  growings: dragonia.growings,
  telly: dragonia.telly,
  ruins: {
    cheap: { price: { coins: 59 }, rewards: [reward('drfreechest', 0), reward('worker', 0)] },
    costly: {
      price: { gold: 249 },
      rewards: [reward('drfreechest', 2, 3), reward('crystal', 2, 3), reward('worker', 4)],
    },
  },
  creatures: { fog: undefined, prize: firstOf('drmagicplant', 'drgrowing', 'worker', 'drfruit') },
  shops: [{ tab: TABS.UNITS_EXPEDITION_DRAGONIA, unit: 'drshop' }],
  tanks: 'RefillTankWindow.dragonia2.description',
};
