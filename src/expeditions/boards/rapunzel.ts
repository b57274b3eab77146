/*
 * Sets up the board of the gardens: fog, shop, guests, and the quests and lessons that lead
 * through it. Blocks that open by family or for gold come from helpers shared with the tower,
 * those for wands from a local one. These helpers write a parent as "fog" plus a number, so the
 * keys of the table must keep that form. The second tower board reads several fields of this one,
 * and a change to them reaches both.
 */
import { TABS } from '../../features/shop/shopTabs.ts';
import type { FogRecord, FogTable } from '../../merge/fogs/FogTable.ts';
import type { Board } from './Board.ts';
import { main } from './main.ts';
import { oneOf, reward } from './prizes.ts';
import { EXP, forBest, forGold } from './towerFogs.ts';
import { prince } from './towerGuests.ts';
import { gardenLessons, gardenQuests } from './towerQuests.ts';

/**
 * The blocks made here all lie behind fog7, side by side, so none of them waits for another.
 */
const forWands = (id: number): FogRecord => ({ id, price: 20, exp: EXP, parentFogId: 'fog7' });

const large = [reward('treasure', 1), reward('crystal', 3)];

/**
 * Ids run from 0 to 15 across both kinds of blocks, without a repeat. The way forks behind fog3
 * (to fog4 and fog5) and again behind fog5 (to fog6 and fog7). As forGold takes no conditions,
 * moneyFogRapunzel1 spreads its result and adds the family; price 99 and parent fog2 stay as they
 * were.
 */
const fog: FogTable = {
  fog0: { id: 0, price: 0, exp: 0, headless: true },
  fog1: forBest(1, 0, 'rpdoll'),
  fog2: forBest(2, 1, 'rpchameleon'),
  fog3: forBest(3, 2, 'rpcandle'),
  fog4: forBest(4, 3, 'rpcomb'),
  fog5: forBest(5, 3, 'rpjewelry'),
  fog6: forBest(6, 5, 'rpdress'),
  fog7: forBest(7, 5, 'rpanimals'),
  fog8: forWands(8),
  fog9: forWands(9),
  fog10: forWands(10),
  moneyFogRapunzel1: { ...forGold(11, 99, 2, reward('treasure', 0, 2)), conditions: { family: 'rpshop' } },
  moneyFogRapunzel2: forGold(12, 599, 3, reward('treasure', 0), reward('crystal', 2)),
  moneyFogRapunzel3: forGold(13, 3649, 5, ...large),
  moneyFogRapunzel4: forGold(14, 3649, 5, ...large),
  moneyFogRapunzel5: forGold(15, 3649, 5, ...large),
};

/** The gardens before the tower, whose guests have wishes. */
export const board: Board = {
  bundles: ['game', 'game_rapunzel', 'tiles_rapunzel'],
  fog,
  hasHelpers: false,
  hasOrders: false,
  hasWarehouse: false,
  isWindy: true,
  creatures: { fog: 'fog3', prize: oneOf({ currentType: 'rpresource', stage: 0 }) },
  growings: undefined,
  telly: [],
  // Never asked for: no ruins stand on this board.
  ruins: main.ruins,
  shops: [{ tab: TABS.UNITS_EXPEDITION_RAPUNZEL, unit: 'rpshop' }],
  sale: [],
  collection: [['rphero'], ['rpresource', 'rporder'], [], ['rpsource'], ['rpchest'], [], []],
  tanks: undefined,
  gifts: undefined,
  exchange: undefined,
  treeGifts: [],
  guests: { type: 'rpcustomer', order: 'rporder', hasButton: true, recipes: prince },
  climbers: {},
  race: undefined,
  donors: { fog: 'fog1', landmarks: { rprapunzel: 1 } },
  lesson: undefined,
  lessons: gardenLessons,
  quests: gardenQuests,
};
