import { mirvane } from '../../../mirvane.ts';

/** What of a price is left on the channel, for reports. */
export function calcPriceCoef(): number {
  return mirvane.platform.traits.priceShare;
}
