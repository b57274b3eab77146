/*
 * Builds the fog table of the snow board from two parallel lists, prices and parents, and adds by
 * hand the blocks that follow other rules. The lists are offset by one, because fog0 has a price
 * but no parent. Ids are not simply the block numbers: 41 to 54 belong to the factories and to
 * what is sold, and the later blocks of the story jump over them.
 */
import type { FogRecord, FogTable } from '../../merge/fogs/FogTable.ts';
import { reward } from './prizes.ts';
import { forGold } from './towerFogs.ts';

/** In wands, from "fog0" on. */
const PRICES = [
  ...[0, 4, 6, 10, 15, 20, 25, 30, 30, 35, 35, 40, 40, 40, 45, 45, 45, 50, 60, 60, 60, 70, 75, 80, 90, 100],
  ...[100, 110, 110, 130, 130, 150, 175, 200, 200, 235, 235, 280, 280, 330, 350, 425, 500, 500, 600, 700],
  ...[800, 925, 925, 1050, 1200],
];
/** The number of the block behind which each one lies, from "fog1" on. */
const PARENTS = [
  ...[0, 1, 2, 3, 4, 5, 6, 6, 8, 8, 10, 11, 12, 13, 14, 15, 16, 17, 17, 17, 18, 19, 22, 23, 24, 24, 25, 25],
  ...[28, 26, 29, 31, 32, 32, 33, 34, 35, 36, 38, 38, 40, 41, 41, 43, 44, 45, 46, 46, 47, 49],
];
/** From this one on, the ids of what is sold come before. */
const LATE = { block: 41, id: 55 };
/** Experience for the last block. */
const EXP = 100;

/**
 * There are 51 prices, so this makes fog0 to fog50, and the last of them gets the experience. From
 * block 41 on the id is shifted by 14: fog43 becomes 43 - 41 + 55 = 57, and fog50 ends at 64.
 */
const story = PRICES.map((price, number): [string, FogRecord] => {
  // For fog0 the index is -1, which gives undefined and so a headless block. A parent missing at
  // the end of the list would make its block headless too.
  const parent = PARENTS[number - 1];
  return [
    `fog${number}`,
    {
      id: number < LATE.block ? number : number - LATE.block + LATE.id,
      price,
      exp: number === PRICES.length - 1 ? EXP : 0,
      ...(parent === undefined ? { headless: true } : { parentFogId: `fog${parent}` }),
    },
  ];
});

const small = reward('treasure', 0);
const middle = reward('treasure', 1);
const crystal = (stage: number) => reward('crystal', stage);

/**
 * Entries written after the story win over it, so a 52nd price would be hidden by the fog51 below.
 * That one takes id 65, the next free one. In factory2FogXmas the parentFogId must follow the
 * spread: forGold can name numbered blocks alone, and its "fog8" is replaced here.
 */
export const snowFogs: FogTable = {
  ...Object.fromEntries(story),
  // The land beyond the bridge opens when that stands.
  fog51: { id: 65, price: 0, exp: 0, parentFogId: 'fog9', conditions: { family: 'xmbridge' } },
  factoryFogXmas: { id: 51, price: 0, exp: 5, parentFogId: 'fog8' },
  moneyFogXmas1: forGold(41, 99, 4, small),
  moneyFogXmas2: forGold(42, 499, 8, small, crystal(1)),
  moneyFogXmas3: forGold(43, 599, 12, middle, crystal(1)),
  moneyFogXmas4: forGold(44, 1499, 15, reward('sacks', 0), crystal(1), reward('worker', 1)),
  moneyFogXmas5: forGold(45, 699, 21, small, crystal(1)),
  moneyFogXmas6: forGold(46, 699, 23, small, crystal(1)),
  moneyFogXmas7: forGold(47, 1199, 25, middle, crystal(2)),
  moneyFogXmas8: forGold(48, 1699, 29, middle, crystal(2)),
  moneyFogXmas9: forGold(49, 1299, 38, crystal(2), reward('worker', 3)),
  moneyFogXmas10: forGold(50, 1299, 43, middle, crystal(2)),
  factory2FogXmas: {
    ...forGold(52, 9999, 8, reward('sacks', 2, 2), crystal(3), reward('worker', 4, 2)),
    parentFogId: 'factoryFogXmas',
  },
  moneyFogXmas11: forGold(53, 1199, 45, middle, crystal(1)),
  moneyFogXmas12: forGold(54, 2499, 32, reward('treasure', 2), crystal(2), reward('worker', 4)),
};
