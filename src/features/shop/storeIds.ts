import type { StoreIds } from './ProductRecord.ts';

/** The numbers of the products on two portals. They are registered there and never change. */
const PORTAL_NUMBERS: Readonly<Record<string, number>> = {
  ...{ buyExp10: 1, buyExp150: 2 },
  ...{ addMoves1: 8, addMoves2: 9, addMoves3: 10, addMoves5: 11, addMoves: 20 },
  ...{ piggybank500: 12, piggybank1800: 13, piggybank6000: 14, piggybank25000: 15 },
  ...{ gold500: 21, gold1800: 22, gold3800: 39, gold6000: 23, gold25000: 24 },
  ...{ starterPack0: 25, starterPack: 26, starterPack2: 27 },
  ...{ subsWeek: 31, subsMonth: 32, subsWeekTest: 33, subsMonthTest: 34 },
  ...{ sweetPack: 35, jamPack: 36, tastyPack: 40, honeyPack: 37, epicPack: 38 },
  ...{ unlimitedLives: 64, growthFund: 73, expeditionPack: 74 },
  ...{ coins100: 75, coins300: 76, coins1000: 77, coins3000: 78 },
};

/** In this store a few were registered with capitals, and two under other names. */
const YANDEX: Readonly<Record<string, string>> = {
  gold500: '500gold',
  starterPack0: 'StarterPack0',
  ...Object.fromEntries(
    ['starterPack', 'starterPack2', 'addMoves', 'unlimitedLives'].map((key) => [key, key]),
  ),
  ...Object.fromEntries([1, 2, 3, 5].map((id) => [`addMoves${id}`, `addMoves${id}`])),
};

export function portalNumbers(key: string): StoreIds {
  const number = PORTAL_NUMBERS[key];
  return number === undefined ? {} : { mymailru: number, mbga: number };
}

/** Most stores know a product by its key in small letters. */
export function nameInStores(
  key: string,
  { hasOwnNames, isSubscription }: { hasOwnNames: boolean; isSubscription: boolean },
): StoreIds {
  const plain = key.toLowerCase();
  const name = hasOwnNames ? plain.replace(/^gold(\d+)$/, '$1gold') : plain;
  return {
    android: name,
    ios: name,
    instant: name,
    yandex: (hasOwnNames && YANDEX[key]) || plain,
    ...(isSubscription && { ok: plain }),
    facebook: `${name}.html`,
    ...portalNumbers(key),
  };
}

/** Facebook reads what it sells from pages of ours, below the address of the deployment. */
export function facebookPage(name: string, language: string, debugMode: number | boolean): string {
  const folder = debugMode === 0 ? 'production/' : '';
  return `/res/fbproducts/${language}/${folder}${name}`;
}
