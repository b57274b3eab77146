import { mirvane } from '../../mirvane.ts';
import type { FogRecord, FogTable } from './FogTable.ts';

/** The last of them never opens. */
const BLOCKS = 40;
const MONEY_BLOCKS = 20;

const rows = (amount: number, row: (index: number) => [string, FogRecord]): FogTable =>
  Object.fromEntries(Array.from({ length: amount }, (_, index) => row(index)));

const first: FogRecord = { id: 0, price: 0, exp: 0, headless: true };

/** Levels that are played for the films that advertise the game: each block costs a wand, one after the other. */
export const advertFogs: Readonly<Record<string, FogTable>> = {
  default: {
    ...rows(BLOCKS, (id) => [
      `fog${id}`,
      id === 0 ? first : { id, price: 1, exp: 0, parentFogId: `fog${id - 1}` },
    ]),
    fog99: { id: 99, price: 1, exp: 0, available: false },
  },
  ads_dragonia_4: {
    fog0: first,
    fog1: { id: 1, price: 4, exp: 10 },
    fog2: { id: 2, price: 5, exp: 10, parentFogId: 'fog1' },
    fog3: { id: 3, price: 5, exp: 10, parentFogId: 'fog2' },
    fog4: { id: 4, price: 10, exp: 10, parentFogId: 'fog3' },
  },
};

/** With islands for sale, which bear the name of the journey. */
export function GenerateAdsDefault(): FogTable {
  const { id: page = '' } = mirvane.travelBook.getCurrentExpedition() ?? {};
  const name = `moneyFog${page.slice(0, 1).toUpperCase()}${page.slice(1).toLowerCase()}`;
  const islands = rows(MONEY_BLOCKS, (index) => [
    name + index,
    {
      ...{ id: BLOCKS + index, price: 1, exp: 0, money: true },
      bubbles: [{ code: 'coins', stage: 4, amount: 1 }],
      ...(index > 0 && { parentFogId: name + (index - 1) }),
    },
  ]);
  return { ...structuredClone(advertFogs.default), ...islands };
}

/** Nothing for levels that are no adverts. */
export function findAdvertFogs(episodeNo: number | string, levelNo: number): FogTable | undefined {
  if (!String(episodeNo).startsWith('ads')) return undefined;
  return advertFogs[`${episodeNo}_${levelNo}`] ?? GenerateAdsDefault();
}
