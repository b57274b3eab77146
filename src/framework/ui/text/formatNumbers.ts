import { mirvane } from '../../../mirvane.ts';

/** As the player's language writes it, in the digits that all languages of the game share. */
export function formatNumber(value: number, options: Intl.NumberFormatOptions): string {
  const format = new Intl.NumberFormat(mirvane.settings.language, { numberingSystem: 'latn', ...options });
  // No typeface has the narrow blank.
  return format.format(value).replace('\u202f', '\u00a0');
}

/** "$4.99" or "4,99 $", and "$30". */
export const formatPrice = (price: number, currency: string) =>
  formatNumber(price, {
    ...{ style: 'currency', currency, currencyDisplay: 'narrowSymbol' },
    ...(Number.isInteger(price) && { maximumFractionDigits: 0 }),
    // Arabic has no shorter one, and would turn it into "$US".
  }).replace('US$', '$');
