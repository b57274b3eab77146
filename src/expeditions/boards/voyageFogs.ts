import type { FogRecord, FogTable } from '../../merge/fogs/FogTable.ts';
import { reward } from './prizes.ts';

/** In wands, from "fog0" on; the place in the list is the block's id. */
const PRICES = [
  ...[0, 4, 6, 10, 15, 20, 25, 25, 30, 35, 35, 40, 40, 40, 45, 45, 45, 55, 60, 65, 70, 75, 85, 90, 90, 95],
  ...[100, 110, 120, 130, 150, 175, 200, 225, 250, 300, 350, 450, 600, 850, 1000],
];
/** Experience for the last block. */
const EXP = 100;

type Sale = Required<Pick<FogRecord, 'id' | 'price' | 'bubbles'>>;

/** What is sold, by the name of the land. */
const listSales = (land: string): Record<string, Sale> => {
  const island = (number: number) => `moneyFog${land}${number}`;
  const sale = (id: number, price: number, ...bubbles: Sale['bubbles']): Sale => ({ id, price, bubbles });
  return {
    [island(1)]: sale(41, 99, reward('treasure', 0, 2)),
    [island(2)]: sale(42, 399, reward('treasure', 0), reward('crystal', 2)),
    [island(3)]: sale(43, 699, reward('treasure', 1), reward('crystal', 3)),
    [island(4)]: sale(44, 1499, reward('treasure', 2), reward('crystal', 3)),
    [island(5)]: sale(45, 2899, reward('treasure', 1), reward('crystal', 3), reward('worker', 4)),
    [island(6)]: sale(46, 1659, reward('treasure', 1), reward('worker', 4)),
    [island(7)]: sale(47, 5699, reward('treasure', 2, 2), reward('crystal', 3, 2), reward('worker', 4, 2)),
    [island(8)]: sale(48, 1499, reward('crystal', 3), reward('worker', 4)),
    [island(9)]: sale(49, 1999, reward('treasure', 1, 2), reward('sacks', 2), reward('worker', 3, 2)),
    [island(10)]: sale(50, 3499, reward('treasure', 2), reward('sacks', 2, 2), reward('worker', 4)),
    [island(11)]: sale(53, 15999, reward('sacks', 2, 3), reward('crystal', 3, 3), reward('worker', 4, 3)),
    [`factory2Fog${land}`]: sale(
      52,
      29990,
      reward('sacks', 2, 5),
      reward('crystal', 3, 5),
      reward('worker', 4, 5),
    ),
  };
};

interface Way {
  /** As it stands in the names of the blocks that are sold there. */
  land: string;
  /** The number of the block behind which each one lies, from "fog1" on. */
  parents: readonly number[];
  /** The same for those that are sold, with the colour of their windows. */
  sales: readonly (readonly [parent: string, windowSkin: string])[];
}

/** The fog of a large board: the lands beyond the sea differ in the way that leads through it. */
export function voyageFogs({ land, parents, sales }: Way): FogTable {
  const fogs = PRICES.map((price, id): [string, FogRecord] => {
    const parent = parents[id - 1];
    return [
      `fog${id}`,
      {
        ...{ id, price, exp: id === PRICES.length - 1 ? EXP : 0 },
        ...(parent === undefined ? { headless: true } : { parentFogId: `fog${parent}` }),
      },
    ];
  });
  const islands = Object.entries(listSales(land)).map(([key, sale], index): [string, FogRecord] => {
    const [parentFogId, windowSkin] = sales[index]!;
    return [key, { ...sale, exp: 0, money: true, parentFogId, windowSkin }];
  });
  const factory: FogRecord = { id: 51, price: 50, exp: 5, parentFogId: 'fog10' };
  return Object.fromEntries([...fogs, [`factoryFog${land}`, factory], ...islands]);
}
