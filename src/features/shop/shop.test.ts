/*
 * Runs the shop's tile models against a real product list, with adverts, rewards and level under
 * the control of the tests. openShops builds the managers anew, so a test calls it at the start
 * and again after each reopen. Models are then looked up by tab and item, bought, and judged by
 * what they gave, what they took and what the shop lists next. The tests share the list of given
 * rewards and the level, which are reset before each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { type AdvertPlugin, page } from '../../boot/platform/kits.ts';
import { ONE_DAY, ONE_HOUR } from '../../engine/util/intervals.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { AdsLimits } from '../monetisation/ads/AdsLimits.ts';
import { RewardedAdsManager } from '../monetisation/ads/RewardedAdsManager.ts';
import { PaymentsManager } from '../monetisation/payments/PaymentsManager.ts';
import type { TileView } from './models/TileModel.ts';
import { Product } from './Product.ts';
import { createTileModel, ShopProductSource } from './ShopProductSource.ts';
import { TABS, type Tab } from './shopTabs.ts';
import { createVirtualProducts } from './virtualProducts.ts';

/**
 * Collects what openRewards was asked to give. Nothing reaches the player, so balances in these
 * tests change only by what is spent.
 */
const given: unknown[] = [];

vi.mock('../../framework/rewards/openRewards.ts', () => ({
  openRewards: (rewards: unknown) => void given.push(rewards),
}));

/**
 * Read at each call of getFloatLevel, so a test sets it before it opens the shops.
 */
let player: TestPlayer;
let level: number;

/**
 * Answers at once that it is ready and has a rewarded advert loaded. show does nothing; a test
 * that needs the closing of an advert reports it itself.
 */
const plugin: AdvertPlugin = {
  init: () => page.advertAnswers!.onInit(),
  cache: () => page.advertAnswers!.onAdLoaded('rewarded'),
  show() {},
};

/**
 * The plugin has to be on the page before the manager loads and starts. Without one, the offers
 * paid for with adverts are missing from the lists.
 */
function openShops(hasAdverts = true): void {
  mirvane.flags.videoAdsMainMonetization = true;
  PaymentsManager.init();
  mirvane.virtualProducts = createVirtualProducts();
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  Object.assign(mirvane.audio, { mute() {}, unmute() {} });
  vi.spyOn(mirvane.user, 'getFloatLevel').mockImplementation(() => level);
  page.WebViewAdsPlugin = hasAdverts ? plugin : undefined;
  mirvane.rewardedAdsManager = new RewardedAdsManager().load();
  mirvane.adsLimits = new AdsLimits().start();
  mirvane.rewardedAdsManager.init();
  // Whoever starts an advert sees it to its end.
  vi.spyOn(mirvane.rewardedAdsManager, 'loadAndPlay').mockImplementation((_, onReward) => onReward());
  player.clock.advance(1000);
}

beforeEach(() => {
  given.length = 0;
  level = 9;
  player = new TestPlayer({ rows: ['....'] });
});
// The page outlasts a single test, so the plugin is taken off it again.
afterEach(() => {
  page.WebViewAdsPlugin = undefined;
  DataLoader.flushAll();
});

const list = (tab: Tab) => ShopProductSource.listTileModels(tab);
/**
 * The id must be listed in that tab at this moment; a product that is not on show gives undefined
 * in spite of the type.
 */
const find = (tab: Tab, id: string) => list(tab).find(({ product }) => product.itemId === id)!;
/** What cannot be had now stands in brackets. */
const show = (tab: Tab) =>
  list(tab)
    .map((model) => (model.isAvailable() ? model.product.itemId : `(${model.product.itemId})`))
    .join(' ');

const PACKS = 'gold500 gold1800 gold3800 gold6000 gold25000';
const COINS = 'softCurrencyVerySmall softCurrencySmall softCurrencyMedium softCurrencyLarge';

// The rows come in pairs around the level at which an advert offer opens: gold at 6, the short
// offer for lives at 8, coins at 4. One level below, it is listed but cannot be had; without
// adverts it is not listed at all.
it.each<[Tab, number, boolean, string]>([
  [TABS.HARD_CURRENCY, 5, true, `(goldForVideo) ${PACKS}`],
  [TABS.HARD_CURRENCY, 6, true, `goldForVideo ${PACKS}`],
  [TABS.LIVES, 7, true, 'energyLottery buyEnergy350 livesForVideo (livesForVideoShort)'],
  [TABS.LIVES, 8, true, 'energyLottery buyEnergy350 livesForVideo livesForVideoShort'],
  [TABS.LIVES, 8, false, 'energyLottery buyEnergy350'],
  [TABS.SOFT_CURRENCY, 3, true, `(coinsForVideo) ${COINS}`],
  [TABS.SOFT_CURRENCY, 4, true, `coinsForVideo ${COINS}`],
  [TABS.SOFT_CURRENCY, 4, false, COINS],
])('in shop %i at level %f, with adverts: %s, there is %s', (tab, at, hasAdverts, expected) => {
  level = at;
  openShops(hasAdverts);
  expect(show(tab)).toBe(expected);
});

it('keeps count of the adverts for a pack, over restarts too, and gives it once', () => {
  openShops();
  const close = vi.fn();
  const view = { updateAvailability: vi.fn(), buyVideoProduct: vi.fn(), updateTileState: vi.fn() };
  const watch = () => {
    const pack = find(TABS.HARD_CURRENCY, 'gold500');
    pack.bind(view as unknown as TileView);
    pack.buy(close);
    player.clock.advance(1000);
    // Comes last because it drops the view, which would then miss the counted advert.
    pack.onExit();
    return pack.getCurrentPrice();
  };
  // Eight adverts here and a ninth in the check below give 9/10, with nothing handed out yet.
  for (let advert = 0; advert < 8; advert++) watch();
  expect([watch(), close.mock.calls.length]).toEqual(['##9/10', 0]);
  player.reopen();
  openShops();
  // The tenth advert, after the restart, reaches the price: the count goes back to 0, and reward
  // and callback come once.
  expect([watch(), close.mock.calls.length, given]).toEqual(['##0/10', 1, [{ gold: 50 }]]);
  // The tile was there all the time, and never had to be built anew.
  expect([view.buyVideoProduct.mock.calls.length, view.updateTileState.mock.calls.length]).toEqual([10, 0]);
});

it('builds only the tile anew of which an advert took one', () => {
  openShops();
  const models = list(TABS.HARD_CURRENCY);
  const views = models.map((model) => {
    const view = { updateAvailability: vi.fn(), buyVideoProduct: vi.fn(), updateTileState: vi.fn() };
    model.bind(view as unknown as TileView);
    return view;
  });
  const advert = page.advertAnswers!;
  // The reward comes within buy, as loadAndPlay is replaced. The plugin's own reports follow, and
  // must not lead to a second reward.
  models[0]!.buy(() => {});
  advert.onReward();
  advert.onAdClosed('rewarded');
  player.clock.advance(1000);
  expect(given).toEqual([{ gold: expect.any(Number) }]);
  // Six tiles: the gold for an advert, which has to be rebuilt, and the five packs, which stay as
  // they are.
  expect(views.map(({ updateTileState }) => updateTileState.mock.calls.length)).toEqual([1, 0, 0, 0, 0, 0]);
  for (const model of models) model.onExit();
});

it('sells energy at three prices, each of the cheaper ones once a day', () => {
  openShops(false);
  mirvane.user.soft = 5000;
  const buy = (id: string) => find(TABS.LIVES, id).buy(() => {});
  const shown: string[] = [];
  // Each purchase opens the way to the next price, and the dearest can be bought again and again.
  for (const id of ['buyEnergy350', 'buyEnergy700', 'buyEnergy', 'buyEnergy']) {
    buy(id);
    shown.push(show(TABS.LIVES));
  }
  const soldOut = 'energyLottery (buyEnergy350) (buyEnergy700) buyEnergy';
  expect(shown).toEqual(['energyLottery (buyEnergy350) buyEnergy700', soldOut, soldOut, soldOut]);
  // 350, 700 and twice 1050 make 3150 coins, so 1850 of the 5000 are left after four refills.
  expect([mirvane.user.soft, given.length]).toEqual([5000 - 350 - 700 - 2 * 1050, 4]);
  // Nobody waits longer because the clock was wrong.
  player.reopen(-30 * ONE_DAY);
  openShops(false);
  // Setting the clock back a month does not bring the cheap offers back.
  expect(show(TABS.LIVES)).toBe(soldOut);
  player.reopen(ONE_DAY + ONE_HOUR);
  openShops(false);
  // A day and an hour on, counted from the wrong time, the cheapest is back. The wait was
  // therefore not stretched by the thirty days.
  expect(show(TABS.LIVES)).toBe('energyLottery buyEnergy350');
});

it('takes nothing from whoever has too little, and leads him on', () => {
  openShops();
  const [gold, coins] = [vi.fn(), vi.fn()];
  // Each balance is one short of the price: 30 gold for the smallest coins, 350 coins for the
  // cheapest energy.
  Object.assign(mirvane.user, { gold: 29, soft: 349, onCantTakeGold: gold, onCantTakeSoft: coins });
  find(TABS.SOFT_CURRENCY, 'softCurrencyVerySmall').buy(() => {});
  find(TABS.LIVES, 'buyEnergy350').buy(() => {});
  expect([mirvane.user.gold, mirvane.user.soft, given]).toEqual([29, 349, []]);
  // Each refusal calls the handler of its own currency once.
  expect([gold.mock.calls.length, coins.mock.calls.length]).toEqual([1, 1]);
  mirvane.user.gold = 30;
  find(TABS.SOFT_CURRENCY, 'softCurrencyVerySmall').buy(() => {});
  expect([mirvane.user.gold, given]).toEqual([0, [{ coins: 100 }]]);
});

it('fills up all energy for gold', () => {
  openShops();
  const done = vi.fn();
  const refill = createTileModel(Product.Create('refillLives')!);
  // onCantTakeGold is emptied, since only the balance and the reward matter here.
  Object.assign(mirvane.user, { gold: 99, onCantTakeGold() {} });
  refill.buy(done);
  expect([given, done.mock.calls.length]).toEqual([[], 0]);
  mirvane.user.gold = 101;
  refill.buy(done);
  // One gold is left of 101, and the 75 energy is the player's maximum.
  expect([mirvane.user.gold, given, done.mock.calls.length]).toEqual([1, [{ energy: 75 }], 1]);
});

it('asks the chosen friends for lives, in the game only those who play it', () => {
  openShops();
  const { social } = mirvane;
  const [done, close, askForLife] = [vi.fn(), vi.fn(), vi.fn()];
  // One of the two chosen friends is known to the game and the other is not, which shows who gets
  // a request there.
  Object.assign(mirvane, {
    selectFriends: (_kind: string, onChosen: (ids: string[], close: () => void) => void) =>
      onChosen(['player', 'stranger'], close),
    friends: { listIds: () => ['player'] },
    friendRequests: { askForLife },
  });
  vi.spyOn(social, 'checkConnection').mockImplementation((onSuccess) => onSuccess?.());
  // Any answer but 0 stands for a request that did not go out: neither the purchase nor the choice
  // of friends is finished.
  const request = vi.spyOn(social, 'request').mockImplementation((_data, answer) => answer?.(2));
  const ask = createTileModel(Product.Create('askLives')!);
  ask.buy(done);
  expect([done.mock.calls.length, close.mock.calls.length]).toEqual([0, 0]);
  request.mockImplementation((_data, answer) => answer?.(0));
  ask.buy(done);
  expect([done.mock.calls.length, close.mock.calls.length]).toEqual([1, 1]);
  // One call over both rounds, and none for the stranger.
  expect(askForLife.mock.calls).toEqual([['player']]);
  // These were put on mirvane by hand, so they are taken off by hand.
  Object.assign(mirvane, { selectFriends: undefined, friends: undefined, friendRequests: undefined });
});
