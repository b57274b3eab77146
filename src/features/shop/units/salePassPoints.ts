import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitOffer } from './unitsShopProducts.ts';

const WORTH = { coins: 1 / 11, rubies: 3, videos: 0 };
const STEP = 5;

/** Whether a sale pass of this world has something left to do. */
export function hasSalePass(): boolean {
  const pass = mirvane.missionManager.findLocalPass();
  return pass?.type === missionTypes.TYPE_SALEPASS && pass.logic?.hasLastChance?.() === true;
}

/** What a purchase is worth to the sale pass. */
export function getSalePassPoints({ price = 0, currency }: UnitOffer): number | undefined {
  const worth = currency && WORTH[currency];
  if (!worth || !hasSalePass()) return undefined;
  return Math.max(STEP, STEP * Math.floor((price * worth) / STEP));
}
