import type { FogRecord, FogTable } from '../../merge/fogs/FogTable.ts';
import { reward } from './prizes.ts';

/** In wands, from "fog0" on; the place in the list is the block's id. */
const PRICES = [
  0, 5, 25, 25, 25, 25, 25, 25, 25, 25, 30, 30, 30, 50, 50, 60, 60, 70, 70, 80, 80, 90, 90, 100, 100, 110,
  110, 120, 130, 140, 150, 170, 180, 190, 230, 240, 250, 260, 270, 280, 300, 320, 340, 400, 500, 600, 700,
  800, 1000, 1250, 1500, 1800, 2350, 600, 750, 1000,
];

/** The number of the block behind which each one lies, from "fog1" on. */
const PARENTS = [
  0, 1, 2, 3, 4, 5, 6, 6, 8, 9, 9, 11, 10, 13, 13, 15, 16, 17, 15, 19, 20, 20, 21, 22, 24, 22, 26, 29, 26, 29,
  27, 31, 31, 27, 34, 34, 35, 37, 36, 39, 38, 41, 37, 43, 44, 44, 44, 46, 48, 49, 50, 50, 52, 53, 54,
];

/** Who must have grown up before the blocks from a number on open. */
const GUARDS: readonly (readonly [from: number, family: string | undefined])[] = [
  [53, undefined],
  [43, 'seaturtle'],
  [34, 'sealochness'],
  [26, 'seahorse'],
  [19, 'seaoctopus'],
  [13, 'seashark'],
  [8, 'seafishes'],
  [4, 'seacrab'],
  [0, undefined],
];

/** Experience for the last blocks of the two ways through the deep. */
const EXP: Readonly<Record<number, number>> = { 40: 100, 51: 100 };

const forSale = (
  id: number,
  price: number,
  parent: number,
  ...bubbles: FogRecord['bubbles'] & {}
): FogRecord => ({
  ...{ id, price, exp: 0, money: true, windowSkin: 'blue' },
  parentFogId: `fog${parent}`,
  bubbles,
});

const ways = PRICES.map((price, id): [string, FogRecord] => {
  const parent = PARENTS[id - 1];
  const [, family] = GUARDS.find(([from]) => id >= from)!;
  return [
    `fog${id}`,
    {
      ...{ id, price, exp: EXP[id] ?? 0 },
      ...(parent === undefined ? { headless: true } : { parentFogId: `fog${parent}` }),
      ...(family && { conditions: { family } }),
    },
  ];
});

/** The fog of the deep: whoever lives there must have grown up before it lifts. */
export const deepFogs: FogTable = {
  ...Object.fromEntries(ways),
  moneyFogUndersea1: forSale(56, 99, 2, reward('treasure', 0, 2)),
  moneyFogUndersea2: forSale(57, 499, 6, reward('treasure', 0), reward('crystal', 2)),
  moneyFogUndersea3: forSale(58, 3899, 10, reward('treasure', 1), reward('crystal', 3)),
  moneyFogUndersea4: forSale(59, 1449, 12, reward('treasure', 2), reward('crystal', 3)),
  moneyFogUndersea5: forSale(60, 5499, 17, reward('treasure', 1), reward('crystal', 3), reward('worker', 4)),
  moneyFogUndersea7: forSale(
    ...([62, 12699, 19] as const),
    reward('treasure', 2, 2),
    reward('crystal', 3, 2),
    reward('worker', 4, 2),
  ),
  moneyFogUndersea6: forSale(61, 2899, 24, reward('treasure', 1), reward('worker', 4)),
  moneyFogUndersea8: forSale(63, 2799, 30, reward('crystal', 3), reward('worker', 4)),
  moneyFogUndersea9: {
    ...forSale(64, 349, 11, reward('treasure', 0, 2)),
    conditions: { family: 'seatournament' },
  },
  moneyFogUndersea10: forSale(
    65,
    3499,
    27,
    reward('treasure', 2),
    reward('sacks', 2, 2),
    reward('worker', 4),
  ),
};
