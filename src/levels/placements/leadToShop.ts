import { mirvane } from '../../mirvane.ts';
import { display } from './Placement.ts';
import { type PlacementWindow, placementWindows } from './placementWindows.ts';

/** The player has too little of something. Where there is no shop for it, he is told so. */
export function leadToShop(window: PlacementWindow, controls: readonly string[]): void {
  const { meta, notification } = mirvane;
  const shop = placementWindows[window];
  if (!shop || shop.isWanted?.() === false) notification.create('NotEnoughCoins');
  else if (meta.isFocused()) {
    meta.showControlsWhileFocused(controls);
    shop.open();
  } else display('ShopWindow', [() => shop.open()], controls);
}
