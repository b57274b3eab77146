import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';

/** In gold, for time that is skipped; the last half minute is free. */
const PRICE_PER_MINUTE = 0.7;
/** Whoever pays more than this is asked first. */
const TRIGGER_PRICE = 10;

export function calcSpeedUpPrice(milliseconds: number): number {
  return Math.max(0, Math.ceil(PRICE_PER_MINUTE * (milliseconds / ONE_MINUTE - 0.5)));
}

/** Whether the player is asked before he pays. */
export function isSpeedUpConfirmed(price: number): boolean {
  return price > TRIGGER_PRICE && !mirvane.missionManager.hasBoostTime();
}
