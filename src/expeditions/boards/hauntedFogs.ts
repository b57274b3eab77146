/*
 * Builds the fog table of a board from two parallel lists and a handful of blocks sold for gold.
 * The position in each list decides which block a number belongs to, so inserting a price shifts
 * every later block against its parent.
 */
import type { FogRecord, FogTable } from '../../merge/fogs/FogTable.ts';
import { reward } from './prizes.ts';
import { forGold } from './towerFogs.ts';

/** In wands, from "fog0" on. */
const PRICES = [
  ...[0, 4, 5, 5, 10, 15, 15, 20, 25, 25, 25, 25, 25, 30, 30, 35, 40, 50, 50, 50, 50, 50, 55, 60, 65, 70],
  ...[80, 90, 90, 95, 100, 110, 120, 130, 140, 150, 160, 170, 180, 190, 200, 200],
];
/** The number of the block behind which each one lies, from "fog2" on. */
const PARENTS = [
  ...[1, 2, 3, 4, 3, 6, 7, 8, 9, 10, 11, 11, 13, 14, 14, 16, 17, 18, 19, 19, 20, 21, 23, 24, 25, 25, 22],
  ...[27, 29, 30, 30, 30, 31, 32, 32, 33, 37, 38, 37, 40],
];
/** Those that are sold have the numbers before it. */
const LAST_ID = 49;

/**
 * The last block, "fog41", takes id 49, because 41 to 48 belong to the blocks for gold.
 */
const story = PRICES.map((price, number): [string, FogRecord] => {
  // "fog6" reads entry 4 and lies behind "fog3"; "fog0" and "fog1" fall before the list and get no
  // parent.
  const parent = PARENTS[number - 2];
  return [
    `fog${number}`,
    {
      id: number === PRICES.length - 1 ? LAST_ID : number,
      price,
      exp: number === 0 ? 0 : 10,
      ...(number === 0 && { headless: true }),
      ...(parent !== undefined && { parentFogId: `fog${parent}` }),
    },
  ];
});

const crystal = (stage: number, amount?: number) => reward('crystal', stage, amount);
/**
 * The stage is fixed here, so worker(3) means three of stage 4, whereas crystal(3) means stage 3.
 */
const worker = (amount?: number) => reward('worker', 4, amount);

export const hauntedFogs: FogTable = {
  ...Object.fromEntries(story),
  moneyFogHalloween1: forGold(41, 99, 3, reward('treasure', 0, 2)),
  moneyFogHalloween2: forGold(42, 289, 4, reward('treasure', 0), crystal(2)),
  moneyFogHalloween3: forGold(43, 649, 11, reward('treasure', 1), crystal(3)),
  moneyFogHalloween4: forGold(44, 1899, 16, reward('treasure', 2), crystal(3)),
  moneyFogHalloween5: forGold(45, 2499, 26, reward('treasure', 1), crystal(3), worker()),
  moneyFogHalloween6: forGold(46, 12499, 28, reward('sacks', 2, 3), crystal(3, 3), worker(3)),
  moneyFogHalloween7: forGold(47, 3499, 34, reward('treasure', 2), reward('sacks', 2, 2), worker()),
  moneyFogHalloween8: forGold(48, 7499, 37, reward('treasure', 2, 2), crystal(3, 2), worker(2)),
};
