import { padZeroes } from './numbers.ts';

/** "1 005", "1234 567": the thousands set off by a blank. */
export function formatAmount(amount: number): string {
  if (amount < 1000) return String(amount);
  return `${Math.floor(amount / 1000)} ${padZeroes(amount % 1000, 3)}`;
}
