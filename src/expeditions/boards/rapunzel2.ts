/*
 * Sets up the board of the rocks around the tower, with its own fog, guests, lessons and quests.
 * Wind, creatures, ruins, shops and collection are read from the garden board, so they change
 * together with it. The creatures bring the name fog3 along, which therefore has to exist in the
 * fog table here as well. The stages listed under climbers are ones for which the recipes of the
 * machines have no entry.
 */
import type { FogRecord, FogTable } from '../../merge/fogs/FogTable.ts';
import type { Board } from './Board.ts';
import { reward } from './prizes.ts';
import { board as rapunzel } from './rapunzel.ts';
import { forBest, forGold } from './towerFogs.ts';
import { machines } from './towerGuests.ts';
import { towerLessons, towerQuests } from './towerQuests.ts';

/**
 * A list of one, since each climber is given a list of units.
 */
const unit = (code: string, stage: number) => [{ code, stage }];

/** Belongs to the rock before it. */
const ledge = (id: number, parent: number): FogRecord => ({
  ...{ id, price: 0, exp: 0, headless: true, parentFogId: `fog${parent}` },
});

/**
 * Numbers after fog12 leave the main chain: fog13 hangs on fog3 and fog14 on fog4, both free and
 * without experience, and fog15 follows fog14. Without a family, as in fog8 and fog12, forBest
 * adds no conditions at all. The secret room has id 16, but its key is not "fog16", so a block
 * made with parent 16 would point at nothing. What is sold goes on with ids 17 to 21.
 */
const fog: FogTable = {
  fog0: { id: 0, price: 0, exp: 0, headless: true },
  fog1: forBest(1, 0, 'rpdoll'),
  fog2: forBest(2, 1, 'rpchameleon'),
  fog3: forBest(3, 2, 'rpcandle'),
  fog4: forBest(4, 3, 'rpjewelry'),
  fog5: forBest(5, 4, 'rpdress'),
  fog6: forBest(6, 5, 'rpcomb'),
  fog7: forBest(7, 6, 'rpspider'),
  fog8: forBest(8, 7),
  fog9: forBest(9, 8, 'rpmushroom'),
  fog10: forBest(10, 9, 'rpanimals'),
  fog11: forBest(11, 10, 'rpbat'),
  fog12: forBest(12, 11),
  fog13: ledge(13, 3),
  fog14: ledge(14, 4),
  fog15: forBest(15, 14),
  secretRoomFog: forBest(16, 5, 'rpdoorway'),
  moneyFogRapunzel1: forGold(17, 99, 2, reward('treasure', 0, 2)),
  moneyFogRapunzel2: forGold(18, 249, 4, reward('treasure', 1)),
  moneyFogRapunzel3: forGold(19, 999, 8, reward('treasure', 1), reward('crystal', 2)),
  moneyFogRapunzel4: forGold(20, 749, 9, reward('treasure', 1), reward('crystal', 3)),
  moneyFogRapunzel5: forGold(21, 3499, 10, reward('treasure', 2), reward('crystal', 3, 2)),
};

/** The rocks around the tower, where broken machines wait for their parts. */
export const board: Board = {
  bundles: ['game', 'game_rapunzel', 'tiles_rapunzel2'],
  fog,
  hasHelpers: false,
  hasOrders: false,
  hasWarehouse: false,
  isWindy: rapunzel.isWindy,
  creatures: rapunzel.creatures,
  growings: undefined,
  telly: [],
  // Never asked for: no ruins stand on this board.
  ruins: rapunzel.ruins,
  shops: rapunzel.shops,
  sale: [],
  collection: rapunzel.collection,
  tanks: undefined,
  gifts: undefined,
  exchange: undefined,
  treeGifts: [],
  guests: { type: 'rpcustomer', order: 'rporder', recipes: machines, single: 'rprapuncust' },
  climbers: {
    rpcentaur_0: unit('rptrolley', 0),
    rpcentaur_4: unit('rpcrane', 1),
    rpcrane_0: unit('rptrolley', 4),
    rppress_0: unit('rpcrane', 2),
  },
  race: undefined,
  donors: { fog: 'fog2', landmarks: { rpprincehero: 5 } },
  lesson: undefined,
  lessons: towerLessons,
  quests: towerQuests,
};
