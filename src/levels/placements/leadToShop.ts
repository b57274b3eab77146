import { textKey } from '../../boot/resources/names.ts';
import { mirvane } from '../../mirvane.ts';
import { type PlacementWindow, placementWindows } from './placementWindows.ts';

/** The player has too little of something. Where there is no shop for it, he is told so. */
export function leadToShop(window: PlacementWindow, controls: readonly string[]): void {
  const { meta, notification } = mirvane;
  const shop = placementWindows[window];
  const message =
    window === 'HardCurrencyShopWindow' ? textKey('NotEnoughRubies') : textKey('NotEnoughCoins');
  if (!shop || shop.isWanted?.() === false) notification.create(message);
  else {
    meta.showControlsWhileFocused(controls);
    meta.openAnytime('ShopWindow', () => shop.open(), controls);
  }
}
