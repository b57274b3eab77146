import { mirvane } from '../../../mirvane.ts';

/** As the player's language writes it: "93.75%", "93,75 %" or "%93,75". */
export function formatPercent(percent: number): string {
  const { language } = mirvane.settings;
  const format = new Intl.NumberFormat(language, {
    ...{ style: 'percent', maximumFractionDigits: 2, numberingSystem: 'latn' },
  });
  // No typeface has the narrow blank.
  return format.format(percent / 100).replace('\u202f', '\u00a0');
}
