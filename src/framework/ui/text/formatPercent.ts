import { formatNumber } from './formatNumbers.ts';

/** "93.75%", "93,75 %" or "%93,75". */
export const formatPercent = (percent: number, signDisplay?: 'always') =>
  formatNumber(percent / 100, { style: 'percent', maximumFractionDigits: 2, signDisplay });

/** What records write as "50%", "-75%" or "+50%". Any other text stays. */
export function localizePercent(text: string): string {
  const percent = /^[+-]?\d+(?=%$)/.exec(text)?.[0];
  return percent ? formatPercent(Number(percent), percent.startsWith('+') ? 'always' : undefined) : text;
}
