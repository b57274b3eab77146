/*
 * Shows the shops, each opened on a given tab, to a player with plenty of money and with sample
 * adverts at hand. Two paths lead there: stall prepares an island and lets the units shop open its
 * own window, while shop makes a currency or lives window directly. Both change the shared mirvane
 * state before windowSection gets its turn.
 */
import { CurrencyShopWindow } from '../features/shop/CurrencyShopWindow.ts';
import { LivesShopWindow } from '../features/shop/LivesShopWindow.ts';
import { TABS, type Tab } from '../features/shop/shopTabs.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { mirvane } from '../mirvane.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { content, openBoard } from './island.ts';
import { windowSection } from './windows.ts';

const BUILDINGS = ['fruitshop', 'resourceshop', 'discountshop'];

/** On an island with all fruits, and with the shops between which the player walks. */
const stall = (name: string, tab: Tab): GallerySection => ({
  name,
  async build(stage) {
    const { user, unitsLibrary, unitsShop } = mirvane;
    Object.assign(user, { gold: 5000, soft: 5000, level: 20 });
    // What useSampleAdverts returns undoes it, so it goes straight to the stage as a cleaner.
    stage.addCleaner(useSampleAdverts('ready'));
    // The units are opened before the shop is reset and the window asks for its goods.
    for (const code of [...BUILDINGS, ...unitsLibrary.listCodesByType('fruit')])
      unitsLibrary.openUnit({ code, stage: 0 });
    unitsShop.reset();
    await openBoard(stage, content);
    // The units shop makes its window itself, so a small object with an open method takes the
    // place of a window here.
    return windowSection(name, () => ({ open: () => unitsShop.openWindow({ tab }) })).build(stage);
  },
});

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
  stall('shop-fruit', TABS.UNITS_FRUIT),
  stall('shop-resource', TABS.UNITS_RESOURCE),
  stall('shop-discount', TABS.UNITS_DISCOUNT),
  stall('shop-cinema', TABS.UNITS_ADS),
  shop('shop-gold', () => new CurrencyShopWindow({ tab: TABS.HARD_CURRENCY })),
  shop('shop-coins', () => new CurrencyShopWindow({ tab: TABS.SOFT_CURRENCY })),
  shop('shop-energy', () => new LivesShopWindow()),
  shop('shop-energy-gift', () => new LivesShopWindow(true)),
];
