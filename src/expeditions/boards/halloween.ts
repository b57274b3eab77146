import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { hauntedFogs } from './hauntedFogs.ts';
import { firstOf, reward } from './prizes.ts';
import { villageLessons } from './villageLessons.ts';

/** The haunted village: graves and cauldrons, ghosts and bats. */
export const board: Board = {
  bundles: ['game', 'game_halloween', 'tiles_halloween'],
  hasHelpers: true,
  hasOrders: false,
  hasWarehouse: false,
  fog: hauntedFogs,
  isWindy: false,
  creatures: { fog: 'fog4', prize: firstOf('hlmagicplant', 'hlgrowing') },
  growings: { most: 7, units: [{ code: 'hlgrowing', stage: 1 }] },
  telly: [],
  ruins: {
    cheap: {
      price: { coins: 59 },
      rewards: [reward('crystal', 0), reward('worker', 0), reward('hlfreechest', 0)],
    },
    costly: {
      price: { gold: 249 },
      rewards: [
        reward('crystal', 3),
        reward('worker', 4),
        reward('hlshopchest', 1),
        reward('bppointsstar', 0, 3),
      ],
    },
  },
  shops: [{ tab: TABS.UNITS_EXPEDITION_HALLOWEEN, unit: 'hlshop' }],
  sale: [],
  collection: [['hlhero'], ['hlresource'], [], ['hlgrowing', 'hlsource'], ['hlchest'], ['hlmagicplant'], []],
  tanks: 'RefillTankWindow.halloween.description',
  gifts: undefined,
  exchange: undefined,
  treeGifts: [],
  race: undefined,
  donors: undefined,
  guests: undefined,
  climbers: {},
  lesson: undefined,
  lessons: villageLessons({
    hero: 'hlfranky',
    source: 'hlgravesource',
    texts: {
      mine: 'Tutorial.story_hlfranky_0.step1',
      merge: 'Tutorial.story_hlfranky_0.step2',
      fog: 'Tutorial.story_hlfranky_1.step1',
    },
  }),
  quests: undefined,
};
