import { EXCHANGE_RATES, RUB_DISCOUNTED_RATE } from '../../boot/exchangeRates.ts';
import { formatAmount } from '../../engine/util/formatAmount.ts';
import { mirvane } from '../../mirvane.ts';

/** Prices as players of the portals read them. They are cut as the numbers are, not as they look. */

/** Roubles for one vote. */
const GOLOS_TO_RUB = 7;

/** By the portal's own id, which is known when the player has signed in there. */
export const isTester = (testers: readonly string[]) => testers.includes(mirvane.social.getUserID() ?? '');

const isDebug = () => Boolean(mirvane.config.debugMode);
const roubles = (price: number) => Math.floor(price * RUB_DISCOUNTED_RATE);

export function CalcVkPrice(price: number): number {
  return Math.floor((price * RUB_DISCOUNTED_RATE) / GOLOS_TO_RUB);
}

export function votes(price: number): string {
  const amount = CalcVkPrice(price);
  const last = amount % 10;
  const isFew = last >= 2 && last <= 4 && (amount < 10 || amount > 20);
  return `${amount} ${last === 1 ? 'голос' : isFew ? 'голоса' : 'голосов'}`;
}

export const mailiki = (price: number) => `${isDebug() && price < 10 ? 1 : roubles(price)} млк`;
export const oks = (price: number) => `${isDebug() ? Math.max(1, Math.round(price / 3)) : roubles(price)}**`;
export const yans = (price: number) => `${roubles(price)}&&`;
export const fotoMoney = (price: number) => `${String(price).replace('.', ',')} ФМ`;
export const kreds = (price: number) => `${Math.ceil(price)} {{`;
export const euros = (price: number) => `${price} €`;
export const mobaCoins = (price: number, isTester = false) =>
  `${isTester ? 1 : formatAmount(Math.ceil(100 * price))} MC`;

const SIGNS: Partial<Record<string, string>> = { RUB: '₽', EUR: '€', USD: '$' };

export function inCurrency(price: number, currency: string, isTester = false): string {
  const rate = (EXCHANGE_RATES as Partial<Record<string, number>>)[currency];
  const amount = currency === 'RUB' ? roubles(price) : rate ? Math.ceil(price * rate) : price;
  return `${isTester ? Math.ceil(amount / 1000) : amount} ${SIGNS[currency] ?? currency}`;
}
