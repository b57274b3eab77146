/*
 * Builds five fields of a large board from a prefix and a list of gift families, ready to be
 * spread into the board. Family codes are put together from the prefix, while worker, crystal,
 * coins and the like are the same everywhere. Prices, stages and values are fixed here, so
 * changing one changes each board that uses the result. The undersea board spreads it, and
 * undersea2 takes its telly from there.
 */
import type { Board } from './Board.ts';
import { oneOf, reward } from './prizes.ts';

/** What large boards give alike, each of its own families. */
export function voyageFinds(
  /** With which the codes of its families begin. */
  prefix: 'dr' | 'sea' | 'xm',
  /** Families that are merged into gifts. */
  gifts: readonly string[],
): Pick<Board, 'telly' | 'ruins' | 'gifts' | 'exchange' | 'treeGifts'> {
  // With the prefix "sea" this is "searesource". The codes are plain strings, so the compiler does
  // not notice when a land lacks one of these families. This name serves in three kinds of
  // reference below: as currentType, as type and as chest.
  const resource = `${prefix}resource`;
  const hero = `${prefix}hero`;
  const growing = `${prefix}growing`;
  const magicPlant = `${prefix}magicplant`;
  // Stage 0 lies in the cheap ruins; the exchange offers stages 0 and 2.
  const freeChest = `${prefix}freechest`;
  // The better chest: stage 1 is in the costly ruins and is also the dearest reward of the
  // exchange, at 95.
  const shopChest = `${prefix}shopchest`;
  // The common part of the three telly lists, each one stage higher than the last. As oneOf makes
  // all its entries equally likely, every addition lowers the chance of these: three entries give
  // a third each, four a quarter, five a fifth.
  const shown = (stage: number) => [
    { currentType: resource, stage },
    { currentType: hero, stage },
    { code: 'worker', stage },
  ];
  // In the third telly list the plant and the crystal stay at stage 1, though the others are at 2.
  // Every gift family gets the same six values, and the rewards are kept in falling order, from 95
  // down to 1. The tree's list grows with the gifts: four families, as undersea has, give 4 + 1 +
  // 2 * 4 = 13 entries.
  return {
    telly: [
      oneOf(...shown(0)),
      oneOf(...shown(1), { code: magicPlant, stage: 1 }),
      oneOf(...shown(2), { code: magicPlant, stage: 1 }, { code: 'crystal', stage: 1 }),
    ],
    ruins: {
      cheap: {
        price: { coins: 59 },
        rewards: [reward(freeChest, 0), reward('worker', 0), reward('crystal', 0)],
      },
      costly: {
        price: { gold: 249 },
        rewards: [reward(shopChest, 1), reward('crystal', 3), reward(magicPlant, 5), reward('worker', 4)],
      },
    },
    gifts: { codes: gifts, lastStages: 2 },
    exchange: {
      maxRewards: 5,
      values: Object.fromEntries(gifts.map((code) => [code, [1, 2, 5, 15, 30, 60]])),
      rewards: [
        { value: 95, unit: { code: shopChest, stage: 1 } },
        { value: 60, unit: { code: freeChest, stage: 2 } },
        { value: 48, unit: { code: 'worker', stage: 4 } },
        { value: 48, unit: { code: 'crystal', stage: 3 } },
        { value: 30, unit: { chest: resource, stage: 2 } },
        { value: 26, unit: { code: 'crystal', stage: 2 } },
        { value: 20, unit: { code: 'worker', stage: 2 } },
        { value: 17, unit: { code: 'crystal', stage: 2 } },
        { value: 17, unit: { code: 'worker', stage: 2 } },
        { value: 17, unit: { code: freeChest, stage: 0 } },
        { value: 16, unit: { code: growing, stage: 3 } },
        { value: 16, unit: { code: 'rubies', stage: 1 } },
        { value: 16, unit: { chest: resource, stage: 0 } },
        { value: 8, unit: { code: growing, stage: 2 } },
        { value: 8, unit: { code: 'rubies', stage: 0 } },
        { value: 6, unit: { code: 'bppointsstar', stage: 0 } },
        { value: 6, unit: { code: 'crystal', stage: 0 } },
        { value: 5, unit: { code: 'worker', stage: 0 } },
        { value: 3, unit: { type: resource, stage: 0 } },
        { value: 3, unit: { currentType: hero, stage: 0 } },
        { value: 2, unit: { code: 'coins', stage: 0 } },
        { value: 2, unit: { code: growing, stage: 1 } },
        { value: 1, unit: { code: growing, stage: 0 } },
      ],
    },
    treeGifts: [
      {
        amount: 5,
        units: [
          ...Array.from({ length: 4 }, () => ({ code: growing, stage: 1 })),
          { code: growing, stage: 2 },
          ...[0, 1].flatMap((stage) => gifts.map((code) => ({ code, stage }))),
        ],
      },
    ],
  };
}
