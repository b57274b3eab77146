/*
 * Turns the gallery for a while into another game of the family, with its own type, products,
 * payments and adverts, and opens the currency shop in it. The state is shared through mirvane, so
 * useMarket remembers what it replaces and gives it back when the stage is cleaned. Each shop
 * section swaps the market first, then loads its bundle, then opens the window.
 */
import type { Node } from '../engine/Node.ts';
import type { AdvertState } from '../features/monetisation/ads/AdsLimits.ts';
import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
import { PaymentsManager } from '../features/monetisation/payments/PaymentsManager.ts';
import { CurrencyShopWindow } from '../features/shop/CurrencyShopWindow.ts';
import type { ShopOptions } from '../features/shop/ShopWindow.ts';
import { TABS } from '../features/shop/shopTabs.ts';
import { createVirtualProducts } from '../features/shop/virtualProducts.ts';
import { EventManager } from '../framework/core/calendar/EventManager.ts';
import { mirvane } from '../mirvane.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';
import { windowSection } from './windows.ts';

interface Market {
  /** What game it is; one with levels when not given. */
  type?: 'match3' | 'battlefield';
  /** Adverts are the price, and there are some or none. */
  adverts?: AdvertState;
  hasLottery?: boolean;
}

/** Sells what another game of the family has. */
export function useMarket(
  stage: Pick<Node, 'addCleaner'>,
  { type = 'match3', adverts, hasLottery }: Market,
): void {
  // These are the objects in use before the swap; the cleaner below closes over them, so they must
  // be read before anything is replaced.
  const { config, eventManager, flags, payments, virtualProducts } = mirvane;
  const before = { type: config.type, ui: config.ui, products: config.products };
  const { noviral, videoAdsMainMonetization } = flags;
  Object.assign(config, { type, ui: 'plain', products: {} });
  // Any given state of adverts turns them into the price, even 'noads'; only leaving adverts out
  // keeps the flag false.
  Object.assign(flags, { noviral: false, videoAdsMainMonetization: adverts !== undefined });
  // Config and flags are already changed at this point. The payments and the virtual products are
  // created without arguments, so what depends on the kind of game must be set before them.
  PaymentsManager.init();
  mirvane.payments = new FakePayments().load();
  mirvane.payments.initialize();
  mirvane.virtualProducts = createVirtualProducts();
  Object.assign(mirvane.user, { gold: 5000, soft: 9000 });
  Object.assign(mirvane, {
    troopCards: { buy: (_product: unknown, onDone: () => void) => onDone() },
    selectFriends: (_kind: string, onChosen: (ids: string[], close: () => void) => void) =>
      onChosen(['friend'], () => {}),
  });
  // The range of dates is wide enough to keep the lottery running whenever the gallery is opened
  // within it.
  const lottery = { features: ['lottery'], start: '2020-01-01', finish: '2100-01-01' };
  if (hasLottery) mirvane.eventManager = new EventManager([lottery]).setCurrentFeatures();
  stage.addCleaner(useSampleAdverts(adverts ?? 'ready'));
  // Config gets back its type, ui and products, and the flags their former values, while
  // troopCards and selectFriends become undefined.
  stage.addCleaner(() => {
    Object.assign(config, before);
    Object.assign(flags, { noviral, videoAdsMainMonetization });
    Object.assign(mirvane, {
      eventManager,
      payments,
      virtualProducts,
      troopCards: undefined,
      selectFriends: undefined,
    });
  });
}

/**
 * Without a market the shop belongs to a match3 game with sample adverts ready but not used as the
 * price.
 */
const shop = (name: string, options: ShopOptions, market: Market = {}): GallerySection => ({
  name,
  async build(stage) {
    useMarket(stage, market);
    await loadBundles(['level_game']);
    await windowSection(name, () => new CurrencyShopWindow(options)).build(stage);
  },
});

const tab = TABS.HARD_CURRENCY;

/** What only games with levels or battles sell. */
export const levelShopSections: GallerySection[] = [
  shop('shop-levels', { tab }),
  shop('shop-levels-all', { tab, showAll: true }),
  shop('shop-levels-adverts', { tab, showAll: true }, { adverts: 'ready' }),
  shop('shop-levels-no-adverts', { tab, showAll: true }, { adverts: 'noads' }),
  shop('shop-lottery', { tab }, { hasLottery: true }),
  shop('shop-lives', { tab: TABS.LIVES }),
  shop('shop-lives-waiting', { tab: TABS.LIVES }, { adverts: 'limited' }),
  shop('shop-troops', { tab: TABS.TROOPS }, { type: 'battlefield' }),
];
