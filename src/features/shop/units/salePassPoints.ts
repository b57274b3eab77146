import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitOffer } from './unitsShopProducts.ts';

const WORTH = { coins: 1 / 11, rubies: 3, videos: 0 };
const STEP = 5;

/** What a purchase is worth to the sale pass, for as long as one has something left to do. */
export function getSalePassPoints({ price = 0, currency }: UnitOffer): number | undefined {
  const worth = currency && WORTH[currency];
  const pass = worth && mirvane.missionManager.findLocalPass();
  if (!pass || pass.type !== missionTypes.TYPE_SALEPASS || !pass.logic?.hasLastChance?.()) return undefined;
  return Math.max(STEP, STEP * Math.floor((price * worth) / STEP));
}
