import { CurrencyShopWindow } from '../framework/shop/CurrencyShopWindow.ts';
import { LivesShopWindow } from '../framework/shop/LivesShopWindow.ts';
import { TABS } from '../framework/shop/shopTabs.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { mirvane } from '../mirvane.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

/** For a rich player who can watch adverts. */
const shop = (name: string, open: () => Window): GallerySection => ({
  name,
  build(stage) {
    mirvane.user.gold = 5000;
    mirvane.user.soft = 5000;
    const reset = useSampleAdverts('ready');
    stage.addCleaner(reset);
    return windowSection(name, open).build(stage);
  },
});

export const shopSections: GallerySection[] = [
  shop('shop-gold', () => new CurrencyShopWindow({ tab: TABS.HARD_CURRENCY })),
  shop('shop-coins', () => new CurrencyShopWindow({ tab: TABS.SOFT_CURRENCY })),
  shop('shop-energy', () => new LivesShopWindow()),
  shop('shop-energy-gift', () => new LivesShopWindow(true)),
];
