import { TABS } from '../../features/shop/shopTabs.ts';
import type { Board } from './Board.ts';
import { firstOf } from './prizes.ts';
import { snowFogs } from './snowFogs.ts';
import { villagers } from './snowGuests.ts';
import { snowQuests } from './snowQuests.ts';
import { villageLessons } from './villageLessons.ts';
import { voyageFinds } from './voyageFinds.ts';

/** The village in the snow, where gifts are made, and a bridge of them. */
export const board: Board = {
  bundles: ['game', 'game_xmas', 'tiles_xmas'],
  hasHelpers: true,
  hasOrders: false,
  hasWarehouse: false,
  fog: snowFogs,
  isWindy: true,
  creatures: { fog: 'fog5', prize: firstOf('xmmagicplant', 'xmgrowing', 'worker') },
  growings: { fog: 'fog5', most: 7, units: [{ code: 'xmgrowing', stage: 1 }] },
  ...voyageFinds('xm', ['xmgiftdoll', 'xmgiftball', 'xmgiftbear']),
  telly: [],
  gifts: { codes: ['xmgiftdoll', 'xmgiftball', 'xmgiftbear'], lastStages: 3 },
  shops: [
    { tab: TABS.UNITS_EXPEDITION_XMAS, unit: 'xmshop' },
    { tab: TABS.UNITS_TOYFACTORY_XMAS, unit: 'xmfactory' },
  ],
  sale: [],
  collection: [
    ['xmhero', 'xmrubyhero'],
    ['xmresource'],
    [],
    ['xmgrowing', 'xmsource'],
    ['xmchest'],
    ['xmmagicplant', 'xmgift'],
    [],
  ],
  tanks: 'RefillTankWindow.xmas.description',
  race: undefined,
  donors: { fog: 'fog3', landmarks: { xmelf: 3, xmpenguin: 4 } },
  guests: { type: 'xmcustomer', recipes: villagers },
  climbers: {},
  lesson: undefined,
  lessons: villageLessons({
    hero: 'xmcookie',
    source: 'xmtoysource',
    texts: {
      mine: 'Tutorial.story_xmcookie_0.step1',
      merge: 'Tutorial.story_xmcookie_0.step2',
      fog: 'Tutorial.story_xmcookie_1.step1',
    },
  }),
  quests: snowQuests,
};
