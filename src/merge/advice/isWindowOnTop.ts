import { mirvane } from '../../mirvane.ts';

export const UNITS_SHOP_WINDOW = 'unitsshopwindow';

/** By the name that it has in reports. */
export function isWindowOnTop(name: string | undefined): boolean {
  return name !== undefined && mirvane.windows?.currentWindow()?.name.toLowerCase() === name;
}
