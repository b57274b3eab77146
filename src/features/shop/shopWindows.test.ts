/*
 * Opens the shop windows on a small test board, moves a simulated clock and checks what is shown,
 * sold and left behind. Before each test a new player, stage and ads manager are put into the
 * module's variables and into the shared mirvane object, where the helpers look them up when
 * called. Windows are opened through mirvane.meta under a focus, so a test closes one and waits
 * before it opens the next. Fields such as tiles are reached through casts, so renaming them
 * breaks these tests at run time and not when types are checked.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { touches } from '../../../test/touches.ts';
import { passTime, showWindows, turnDevice } from '../../../test/windows.ts';
import { type AdvertPlugin, page } from '../../boot/platform/kits.ts';
import { fetchLateScripts } from '../../boot/resources/lateScripts.ts';
import { director } from '../../engine/Director.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import { Node } from '../../engine/Node.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { UnitLocator } from '../../merge/advice/UnitLocator.ts';
import { PRIZE_HARVESTED } from '../../merge/game/events.ts';
import { mirvane } from '../../mirvane.ts';
import { FORCES } from '../hud/forces/forcesTable.ts';
import { LivesMenuBarItem } from '../hud/menuBar/LivesMenuBarItem.ts';
import { AdBubbleView } from '../monetisation/ads/AdBubbleView.ts';
import { AdsLimits } from '../monetisation/ads/AdsLimits.ts';
import { RewardedAdsManager } from '../monetisation/ads/RewardedAdsManager.ts';
import { CurrencyShopWindow } from './CurrencyShopWindow.ts';
import { LivesShopWindow } from './LivesShopWindow.ts';
import { ShopProductSource } from './ShopProductSource.ts';
import { TABS } from './shopTabs.ts';
import type { BaseProductTile } from './tiles/BaseProductTile.ts';
import type { UnitsShopVisit } from './units/UnitsShop.ts';
import type { UnitsShopProduct } from './units/UnitsShopTab.ts';
import type { UnitsShopTile } from './units/UnitsShopTile.ts';
import { UnitsShopWindow } from './units/UnitsShopWindow.ts';
import { createVirtualProducts } from './virtualProducts.ts';

await fetchLateScripts();

let player: TestPlayer;
let stage: ReturnType<typeof showWindows>;

/** An advert is there as soon as one is asked for. */
const plugin: AdvertPlugin = {
  // Each answer comes within the call itself, so nothing has to be waited for. Since show()
  // answers nothing, a test that needs a film to be watched sends the reward and the closing
  // itself, as filmIsOver() does.
  init: () => page.advertAnswers!.onInit(),
  cache: () => page.advertAnswers!.onAdLoaded('rewarded'),
  show() {},
};

beforeEach(() => {
  player = new TestPlayer({
    rows: ['f..d...', '.......'],
    legend: { f: 'fruitshop_0', d: 'discountshop_0' },
  });
  stage = showWindows({
    ...{ tile_shop: ['shop_sparkles_large_json'], ads_bubble: ['ads_bubble_json'], main: ['wait_json'] },
  });
  // Nothing leaves a trail.
  mirvane.bundleLoader.isLoaded = (names) => names !== 'particle';
  page.WebViewAdsPlugin = plugin;
  mirvane.flags.videoAdsMainMonetization = true;
  mirvane.virtualProducts = createVirtualProducts();
  // Plain assignments, not spies, so vi.restoreAllMocks() does not take them back.
  Object.assign(mirvane.audio, { mute() {}, unmute() {} });
  // The usual level in these tests. One that needs a beginner sets a lower value over it.
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(9);
  mirvane.rewardedAdsManager = new RewardedAdsManager().load();
  mirvane.adsLimits = new AdsLimits().start();
  mirvane.rewardedAdsManager.init();
  player.clock.advance(1000);
});
afterEach(() => {
  stage.scene.removeAllChildren();
  player.game.stop();
  // The page object belongs to a module and outlives the test, so what beforeEach hung on it is
  // taken off by hand.
  page.WebViewAdsPlugin = undefined;
  vi.restoreAllMocks();
  DataLoader.flushAll();
});

/**
 * Moves the player's clock and the stage together. Both are read at the time of the call, so it
 * works on those of the running test.
 */
const wait = (seconds: number) => passTime(player.clock, stage, seconds);

/**
 * Takes a factory because the window is to be made only when its turn has come. The checks inside
 * prove for every visit that one window stood open and that the focus was given back, without
 * which the next visit would not start from a clean state.
 */
function visit(make: () => Window): void {
  mirvane.meta.displayIfFree({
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
  // Each source keeps a map from an event to the list of its listeners. The lists are joined
  // before counting, so two events with three listeners and one make four, not two.
  const { adsLimits, eventBus, rewardedAdsManager, unitsShop } = mirvane;
  const sources = [adsLimits, eventBus, rewardedAdsManager, unitsShop.getTab(TABS.UNITS_FRUIT)];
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
  // Every shop is seen once before the first count, so that what is bound on first use and rightly
  // stays is not taken for a leak.
  for (const shop of shops) visit(shop);
  const before = countListeners();
  // Twenty rounds bring the first two shops seven more visits each and the third six, so even one
  // listener left per visit shows in the sum.
  for (let round = 0; round < 20; round++) visit(shops[round % 3]!);
  expect(countListeners()).toBe(before);
});

it('brings the first offer that is not locked to the middle of a phone', () => {
  director.setDesignSize(750, 1334);
  mirvane.wideMode.refresh();
  // At this level the first offer is still locked, which the check of tiles[0] below confirms.
  // Without a locked one in front the test would prove nothing.
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(2);
  const { meta, windows } = mirvane;
  const open = () => new CurrencyShopWindow({ tab: TABS.SOFT_CURRENCY }).open();
  meta.displayIfFree({ focus: 'shop', action: (done) => meta.openWindow(done, open) });
  wait(4);
  const { tiles } = windows.currentWindow() as unknown as { tiles: readonly BaseProductTile[] };
  const middles = tiles.map((tile) => tile.convertToWorldSpace({ x: tile.width / 2, y: 0 }).x);
  expect(tiles[0]!.tileModel.isAvailable()).toBe(false);
  // Half of the width of 750. A precision of -1 allows a difference of less than 5.
  expect(middles[1]).toBeCloseTo(375, -1);
});

it('has energy for nothing only in the window that teaches where energy is', () => {
  // Asks the source for new models each time, so it tells whether the gift has leaked from the
  // teaching window into the ordinary list.
  const isFree = () => ShopProductSource.listTileModels(TABS.LIVES).some((model) => model.isFree());
  const { meta, windows } = mirvane;
  meta.displayIfFree({
    focus: 'lesson',
    action: (done) => meta.openWindow(done, () => new LivesShopWindow(true).open()),
  });
  wait(3);
  const { tiles } = windows.list[0] as unknown as { tiles: readonly BaseProductTile[] };
  const gift = tiles.find(({ tileModel }) => tileModel.isFree())!;
  expect(isFree()).toBe(false);
  // Nothing else can be touched, also when the device has been turned.
  const isForced = () => mirvane.forces.isRunningForce(FORCES.BUY_ENERGY_SHOP);
  const before = isForced();
  // Stands for a turn of the device: the window lays itself out again, and the force must still be
  // running afterwards.
  mirvane.eventBus.trigger('changeSceneSize');
  wait(1);
  expect([before, isForced()]).toEqual([true, true]);
  // Copied as a number before the purchase, so that the difference of 30 can be taken after it.
  const { amount } = mirvane.lives;
  gift.tileModel.buy(() => {});
  expect([mirvane.lives.amount - amount, isFree(), isForced()]).toEqual([30, false, false]);
  expect(mirvane.forces.isShown(FORCES.BUY_ENERGY_ICON.id)).toBe(true);
});

it('points at the wheel for eleven seconds, from the counter of energy on', () => {
  const { forces, meta, windows } = mirvane;
  forces.saveForce(FORCES.BUY_ENERGY_ICON.id);
  const wheel = player.game.energyLottery!;
  const counter = new LivesMenuBarItem({ name: 'LivesItem', targets: [], availableOnScenes: () => [] });
  counter.init();
  wheel.showHint();
  // Kept now, because the finger on the counter is gone by the time the results are compared.
  const isLed = counter.finger;
  const countFingers = () => {
    meta.displayIfFree({
      focus: 'shop',
      action: (done) => meta.openWindow(done, () => new LivesShopWindow().open()),
    });
    wait(3);
    let fingers = 0;
    windows.list[0]!.performRecursive((node) => {
      // Counts a finger only if the spot it points at lies on its parent, so one that is drawn
      // beside its target is missed.
      if (node instanceof FingerView && node.parent!.hasTouch({ location: node.convertToWorldSpace() }))
        fingers++;
    });
    windows.list[0]!.close();
    wait(9);
    return fingers;
  };
  // The entries are worked out from left to right. The first visit takes 3 + 9 = 12 seconds,
  // longer than the eleven the hint lasts, so afterwards the counter has no finger and the second
  // visit finds none.
  expect([isLed, countFingers(), counter.finger, countFingers()]).toEqual([true, 1, false, 0]);
  counter.stop();
});

it('has the first free energy also for whoever runs low and opens the shop himself', () => {
  const { forces, lives, meta, windows } = mirvane;
  const offersGift = (amount: number) => {
    lives.setAmount(amount);
    meta.displayIfFree({
      focus: 'shop',
      action: (done) => meta.openWindow(done, () => new LivesShopWindow().open()),
    });
    wait(3);
    const { tiles } = windows.list[0] as unknown as { tiles: readonly BaseProductTile[] };
    const isFree = tiles.some(({ tileModel }) => tileModel.isFree());
    // A gift may come with a force that holds the player to it. It is dropped here so that it does
    // not reach into the next call.
    forces.dropRunningForce();
    windows.list[0]!.close();
    wait(4);
    return isFree;
  };
  // Both are asked before the force is saved. The same 5 energy that brings a gift here brings
  // none once the force counts as shown.
  const offered = [offersGift(60), offersGift(5)];
  forces.saveForce(FORCES.BUY_ENERGY_ICON.id);
  expect([...offered, offersGift(5)]).toEqual([false, true, false]);
});

it('keeps one cart on the way through the shops, and tips all of it out at the end', () => {
  const { meta, unitsLibrary, unitsShop, user, windows } = mirvane;
  user.soft = 1000;
  user.gold = 100;
  unitsLibrary.openUnit({ code: 'wheat', stage: 0 });
  // Looked up at every use, so the test never holds on to a window or tiles from before a turn, a
  // refresh or a change of tab.
  const current = () =>
    windows.currentWindow() as unknown as {
      tiles: readonly UnitsShopTile[];
      replace(visit: UnitsShopVisit): void;
      refresh(): void;
      close(): void;
    };
  const buy = (id: string) => {
    current()
      .tiles.find(({ tileModel }) => tileModel.product.itemId === id)!
      .tileModel.buy(() => {});
    wait(2);
  };
  meta.displayIfFree({
    focus: 'shop',
    action: (done) => meta.openWindow(done, () => new UnitsShopWindow({ tab: TABS.UNITS_FRUIT }).open()),
  });
  wait(3);
  buy('wheat_4_5');
  // The phone is turned, and turned back.
  for (const width of [750, 2000]) {
    turnDevice(width);
    wait(1);
  }
  current().refresh();
  wait(3);
  buy('sacks_0_1');
  current().replace({ tab: TABS.UNITS_RESOURCE });
  wait(3);
  buy('wood_0_1');
  // Five wheat, one sacks and one wood make seven. The cart has to survive the turns, the refresh
  // and the change of tab, all in one window under one focus.
  expect([unitsShop.cart.amount, windows.list.length, meta.isFocused()]).toEqual([7, 1, true]);
  current().close();
  wait(6);
  expect([unitsShop.cart.amount, windows.list.length]).toEqual([0, 0]);
  // Only the shop's own focus must be gone; something else may have taken it by now.
  expect(meta.focus).not.toBe('shop');
  const count = (code: string) => player.game.map.listAvailableUnits({ code }).length;
  expect(['wheat', 'sacks', 'wood'].map(count)).toEqual([5, 1, 1]);
});

it.each(['coins', 'rubies'] as const)('shows on the board what was bought for %s', (currency) => {
  const { meta, unitsShop } = mirvane;
  const scroll = stage.scene.addChild(new Node());
  const view = { animations: stage.scene, scroll } as unknown as Map2dView;
  // Records the action and hands it back without running it, so the scroll stays where it is.
  const run = vi.spyOn(scroll, 'runAction').mockImplementation((action) => action);
  const open = () => new UnitsShopWindow({ tab: TABS.UNITS_FRUIT }).open();
  meta.displayIfFree({ focus: 'shop', action: (done) => meta.openWindow(done, open) });
  wait(3);
  const product = { itemId: 'wood_0_1', amount: 1, unit: { code: 'wood', stage: 0 }, price: 5, currency };
  // Bought straight from the tab with a product made up here, so the test does not depend on what
  // is on offer that day.
  unitsShop.getTab(TABS.UNITS_FRUIT).buy(product as unknown as UnitsShopProduct, 1);
  // The board gets its view only after the purchase, just before the closing that is to scroll it.
  vi.spyOn(player.game.map, 'getView').mockReturnValue(view);
  mirvane.windows.currentWindow()!.close();
  wait(5);
  // Comparing the whole list also proves that the board is scrolled once and not once per unit.
  expect(run.mock.calls.map(([action]) => action)).toEqual([expect.any(CellScrollAction)]);
});

it('opens at what the player was led here for, once and while he knows it', () => {
  const { meta, windows } = mirvane;
  const { game } = player;
  const open = () => new UnitsShopWindow({ tab: TABS.UNITS_DISCOUNT }).open();
  const findMiddle = () => {
    // A second passes before the touch, so that it is clearly later than a lead() just before this
    // call.
    wait(1);
    inputDispatcher.lastTouchEnd = player.clock.now();
    meta.displayIfFree({ focus: 'shop', action: (done) => meta.openWindow(done, open) });
    wait(4);
    const { tiles } = windows.currentWindow() as unknown as { tiles: readonly UnitsShopTile[] };
    const getDistance = (tile: UnitsShopTile) =>
      Math.abs(tile.convertToWorldSpace({ x: tile.width / 2, y: 0 }).x - director.size.width / 2);
    // Sorted in a copy, since sort() would reorder the window's own tiles.
    const [nearest] = [...tiles].sort((a, b) => getDistance(a) - getDistance(b));
    windows.currentWindow()!.close();
    wait(4);
    return GetKey(nearest!.tileModel.product.unit);
  };
  const lead = () => UnitLocator.find(game, PRIZE_HARVESTED, { code: 'herochest' });
  turnDevice(750);
  const usual = findMiddle();
  lead();
  // The first call uses up the lead and the second, right after it, is back at the usual offer.
  // Their order in the array is the order in which they run.
  expect([findMiddle(), findMiddle()]).toEqual(['herochest_0', usual]);
  lead();
  // Whoever does nothing else is led there again.
  wait(1);
  // The touch comes a second after lead(), so the player has done something since. After another
  // hour he is no longer expected to remember why he came.
  inputDispatcher.lastTouchEnd = player.clock.now();
  player.clock.advance(ONE_HOUR);
  expect(findMiddle()).toBe(usual);
});

describe('on a device that is turned', () => {
  type Shop = UnitsShopWindow & { tiles: readonly UnitsShopTile[] };
  const current = () => mirvane.windows.currentWindow() as Shop;
  const open = (tab: UnitsShopVisit['tab'], seconds = 3) => {
    const { meta } = mirvane;
    const show = () => new UnitsShopWindow({ tab }).open();
    meta.displayIfFree({ focus: 'shop', action: (done) => meta.openWindow(done, show) });
    wait(seconds);
  };
  const find = (isIt: (tile: UnitsShopTile) => boolean) => current().tiles.find(isIt)!;
  // The reward is sent before the closing, and then the shop gets two seconds to take it in.
  const filmIsOver = () => {
    page.advertAnswers!.onReward();
    page.advertAnswers!.onAdClosed('rewarded');
    wait(2);
  };

  it('closes while it is turned', () => {
    open(TABS.UNITS_FRUIT);
    current().close();
    // Short enough to turn the device while the window is still on its way out.
    wait(0.2);
    turnDevice(750);
    wait(3);
    expect([mirvane.windows.list.length, mirvane.meta.focus]).toEqual([0, false]);
  });

  it('brings twice as much for a film', () => {
    vi.spyOn(mirvane.paymentsHistory, 'getStatus').mockReturnValue('nonpayer');
    open(TABS.UNITS_FRUIT);
    const gift = find(({ tileModel }) => tileModel.isFree());
    let bubble: AdBubbleView | undefined;
    gift.performRecursive((node) => {
      if (node instanceof AdBubbleView) bubble = node;
    });
    touches(stage).tap(bubble!);
    // Turned while the film is running, so the reward arrives after the layout has changed. The
    // gift is therefore looked up again below.
    turnDevice(750);
    filmIsOver();
    const after = find(({ tileModel }) => tileModel.isFree());
    expect([mirvane.unitsShop.cart.amount, after.tileModel.isLocked()]).toEqual([2, true]);
  });

  it('counts the films that something costs, and sells it once', () => {
    open(TABS.UNITS_ADS_UNDECIDED);
    const isIt = ({ tileModel }: UnitsShopTile) => tileModel.product.videoPrice === 1;
    // The number is copied here, so the later comparison is not touched by changes to the product.
    const { left } = find(isIt).tileModel.product;
    find(isIt).tileModel.buy(() => {});
    turnDevice(750);
    filmIsOver();
    expect(find(isIt).tileModel.product.left).toBe(left - 1);
  });

  it('leads to the offer that matters most, and stays there on the way back', () => {
    const findMiddles = () =>
      current().tiles.map((tile) => Math.round(tile.convertToWorldSpace({ x: tile.width / 2, y: 0 }).x));
    turnDevice(750);
    open(TABS.UNITS_FRUIT);
    const rest = findMiddles();
    // Ends at 750 again, the width at which the resting places were measured, so the positions can
    // be compared.
    const turnToAndFro = (seconds: number) => {
      for (const width of [2000, 750]) {
        turnDevice(width);
        wait(seconds);
      }
    };
    turnToAndFro(1);
    expect(findMiddles()).toEqual(rest);
    current().close();
    wait(4);
    // Half a second is not enough for the window to come to rest, so this time the turns fall into
    // its opening.
    open(TABS.UNITS_FRUIT, 0.5);
    turnToAndFro(0.5);
    wait(3);
    expect(findMiddles()).toEqual(rest);
  });
});

it('has new goods for whoever is still there when their time comes', () => {
  const { meta, unitsShop, windows } = mirvane;
  const open = () => new UnitsShopWindow({ tab: TABS.UNITS_FRUIT }).open();
  meta.displayIfFree({ focus: 'shop', action: (done) => meta.openWindow(done, open) });
  wait(3);
  const { tiles } = windows.currentWindow() as unknown as { tiles: readonly UnitsShopTile[] };
  tiles.find(({ tileModel }) => tileModel.isFree())!.tileModel.buy(() => {});
  const offersGift = () => {
    const shown = windows.currentWindow() as unknown as { tiles: readonly UnitsShopTile[] };
    return shown.tiles.some(({ tileModel }) => tileModel.isFree() && !tileModel.isLocked());
  };
  // Asked before the clock moves on, to show that the gift just taken is really gone.
  const gifts = [offersGift()];
  // Jumps by exactly the time that is left. The window stays open, and the wait after it lets the
  // new goods appear there.
  player.clock.advance(unitsShop.getTab(TABS.UNITS_FRUIT).getLeftTime());
  wait(5);
  expect([...gifts, offersGift(), windows.list.length]).toEqual([false, true, 1]);
});
