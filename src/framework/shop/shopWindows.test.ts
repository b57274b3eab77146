/*
 * Checks that shop windows take their listeners away when they close. Every shop is visited once,
 * the listeners on the long-lived services are counted, and after twenty more visits the count
 * must be the same. The setup starts a test game with an advert plugin that answers at once. Time
 * stands still unless `wait` moves it, so each visit has to wait for its window to open and to
 * close.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { showWindows } from '../../../test/windows.ts';
import { type AdvertPlugin, page } from '../../boot/platform/kits.ts';
import type { EventEmitter } from '../../engine/EventEmitter.ts';
import { mirvane } from '../../mirvane.ts';
import { DataLoader } from '../core/storage/DataLoader.ts';
import { AdsLimits } from '../monetisation/ads/AdsLimits.ts';
import { RewardedAdsManager } from '../monetisation/ads/RewardedAdsManager.ts';
import type { Window } from '../ui/windows/Window.ts';
import { CurrencyShopWindow } from './CurrencyShopWindow.ts';
import { LivesShopWindow } from './LivesShopWindow.ts';
import { TABS } from './shopTabs.ts';
import { UnitsShopWindow } from './units/UnitsShopWindow.ts';
import { createVirtualProducts } from './virtualProducts.ts';

/**
 * Both are made anew for every test, so no windows or game state pass from one to the next.
 */
let player: TestPlayer;
let stage: ReturnType<typeof showWindows>;

/** An advert is there as soon as one is asked for. */
const plugin: AdvertPlugin = {
  init: () => page.advertAnswers!.onInit(),
  cache: () => page.advertAnswers!.onAdLoaded('rewarded'),
  show() {},
};

beforeEach(() => {
  player = new TestPlayer({ rows: ['f......', '.......'], legend: { f: 'fruitshop_0' } });
  stage = showWindows({
    ...{ tile_shop: ['shop_sparkles_large_json'], ads_bubble: ['ads_bubble_json'], main: ['wait_json'] },
  });
  page.WebViewAdsPlugin = plugin;
  mirvane.flags.videoAdsMainMonetization = true;
  mirvane.virtualProducts = createVirtualProducts();
  // Empty functions stand in for the sound switches, so calls to them have no effect.
  Object.assign(mirvane.audio, { mute() {}, unmute() {} });
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(9);
  mirvane.rewardedAdsManager = new RewardedAdsManager().load();
  mirvane.adsLimits = new AdsLimits().start();
  mirvane.rewardedAdsManager.init();
  player.clock.advance(1000);
});
// `page` and the spies outlive a single test, so they are put back by hand.
afterEach(() => {
  player.game.stop();
  page.WebViewAdsPlugin = undefined;
  vi.restoreAllMocks();
  DataLoader.flushAll();
});

/** Time passes for the windows and for the game. */
function wait(seconds: number): void {
  // Ten steps make a second. The stage counts in seconds and the clock in milliseconds, so
  // `wait(3)` takes 30 steps of 0.1 and 100.
  for (let step = 0; step < 10 * seconds; step++) {
    stage.frame(0.1);
    player.clock.advance(100);
  }
}

/**
 * Opens a window through the queue of `meta`, closes it and sees that the focus is given back. The
 * checks on the way matter: a window that never opened would leave the count of listeners
 * unchanged and let the test pass for nothing.
 */
function visit(make: () => Window): void {
  mirvane.meta.display({
    focus: 'shop',
    action: (done) => mirvane.meta.openWindow(done, () => make().open()),
  });
  wait(3);
  expect(mirvane.windows.list).toHaveLength(1);
  mirvane.windows.currentWindow()!.close();
  wait(4);
  expect(mirvane.meta.isFocused()).toBe(false);
}

/** What listens to the services that outlive every window. */
function countListeners(): number {
  const { adsLimits, eventBus, rewardedAdsManager, unitsShop } = mirvane;
  const sources: EventEmitter[] = [
    adsLimits,
    eventBus,
    rewardedAdsManager,
    unitsShop.getTab(TABS.UNITS_FRUIT),
  ];
  // The listeners lie in a map of arrays that the type does not show, hence the cast. Flattening
  // once more counts single listeners: arrays of 2 and 3 give 5.
  const bindings = sources.flatMap((source) => [
    ...(source as unknown as { bindings: Map<string, unknown[]> }).bindings.values(),
  ]);
  return bindings.flat().length;
}

it('leaves nobody listening who has left the shops', () => {
  const shops = [
    () => new CurrencyShopWindow({ tab: TABS.HARD_CURRENCY }),
    () => new LivesShopWindow(),
    () => new UnitsShopWindow({ tab: TABS.UNITS_FRUIT }),
  ];
  for (const shop of shops) visit(shop);
  // Counted after the first visits, so that what a service binds once, on first use, does not look
  // like a leak.
  const before = countListeners();
  // The first two shops get seven visits and the third six, so even one listener left behind per
  // visit would show.
  for (let round = 0; round < 20; round++) visit(shops[round % 3]!);
  expect(countListeners()).toBe(before);
});
