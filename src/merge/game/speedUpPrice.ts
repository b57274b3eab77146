import { ONE_MINUTE } from '../../engine/util/intervals.ts';

/** In gold, for time that is skipped; the last half minute is free. */
const PRICE_PER_MINUTE = 0.7;

export function calcSpeedUpPrice(milliseconds: number): number {
  return Math.max(0, Math.ceil(PRICE_PER_MINUTE * (milliseconds / ONE_MINUTE - 0.5)));
}
