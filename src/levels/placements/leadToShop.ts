import { mirvane } from '../../mirvane.ts';
import { type PlacementWindow, placementWindows } from './placementWindows.ts';

/** The player has too little of something. Where there is no shop for it, he is told so. */
export function leadToShop(window: PlacementWindow, controls: readonly string[]): void {
  const { meta, notification } = mirvane;
  const shop = placementWindows[window];
  if (!shop || shop.isWanted?.() === false) notification.create('NotEnoughCoins');
  else {
    meta.showControlsWhileFocused(controls);
    meta.openAnytime('ShopWindow', () => shop.open(), controls);
  }
}
