/*
 * Checks the units shop through a test player whose board holds one fruit shop. Purchases pass
 * from a tab's products through a tile model into the cart, and from there to the board or the
 * pocket. The cases cover prices and counts, the drawing of films, restarts and crashes, sale pass
 * points, early refreshes and a clock that was set back. The tests share `player` and the global
 * `mirvane`, and what was stored is flushed after each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { host } from '../../../engine/host.ts';
import { ONE_DAY, ONE_HOUR } from '../../../engine/util/intervals.ts';
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { Random } from '../../../framework/core/Random.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../../missions/Mission.ts';
import { TABS, type Tab } from '../shopTabs.ts';
import { UnitsShopTileModel } from './UnitsShopTileModel.ts';

let player: TestPlayer;

beforeEach(() => {
  player = new TestPlayer({ rows: ['f......', '.......'], legend: { f: 'fruitshop_0' } });
  mirvane.user.level = 5;
  mirvane.user.save();
});
afterEach(() => DataLoader.flushAll());

const shop = (tab: Tab) => mirvane.unitsShop.getTab(tab).init();
/**
 * Turns each product into "itemId price left", where the id is made of code, stage and amount:
 * five wheat of stage 4 for 75 coins read 'wheat_4_5 75 3'. A free offer has no price and shows 0.
 */
const show = (tab: Tab) =>
  shop(tab)
    .generateProducts()
    .map(({ itemId, price = 0, left }) => `${itemId} ${price} ${left}`);
/**
 * Generates the products anew on each call, so the model sees the purchases that are left now and
 * not those of an earlier listing.
 */
const find = (tab: Tab, id: string) => {
  const product = shop(tab)
    .generateProducts()
    .find(({ itemId }) => itemId === id)!;
  return new UnitsShopTileModel(product, shop(tab));
};
const buy = (tab: Tab, id: string, options = {}) => find(tab, id).buy(() => {}, options);
const count = (code: string) => player.game.map.listAvailableUnits({ code }).length;
const know = (...codes: string[]) => {
  for (const code of codes) mirvane.unitsLibrary.openUnit({ code, stage: 0 });
};

// Each known fruit adds one offer for coins and one for rubies, so three fruits and the two sacks
// make 8. Among the resources the first three offers are chests, hence the slice; after them wood
// costs 25 * 3 ** stage.
it('sells what the player grows and builds with', () => {
  know('wheat');
  const [free, sack, ...fruits] = show(TABS.UNITS_FRUIT);
  expect([free, sack]).toEqual(['sacks_0_1 0 1', 'sacks_2_1 150 3']);
  expect(fruits).toEqual(['wheat_4_5 75 3', 'wheat_4_10 25 3']);
  know('candies', 'apple');
  expect(show(TABS.UNITS_FRUIT)).toHaveLength(8);
  expect(show(TABS.UNITS_RESOURCE).slice(3)).toEqual(
    [25, 75, 225, 675].map((price, stage) => `wood_${stage}_1 ${price} 5`),
  );
});

// After the same seed the next number has to be the same with and without a listing in between. If
// the draw of the films used the shared `Random`, it would move that sequence on and the numbers
// would differ. Five films come out because the tab has five groups.
it('shows the same films for a whole period, whoever asks, and leaves chance alone', () => {
  Random.seed(5);
  const expected = Random.nextInt();
  Random.seed(5);
  const films = show(TABS.UNITS_ADS);
  expect([films.length, Random.nextInt()]).toEqual([5, expected]);
  player.reopen(ONE_HOUR);
  expect(show(TABS.UNITS_ADS)).toEqual(films);
  // Sometime there are others.
  const later = Array.from({ length: 20 }, () => {
    player.reopen(ONE_DAY);
    return show(TABS.UNITS_ADS).join();
  });
  expect(new Set(later).size).toBeGreaterThan(1);
  expect(later.join()).toContain('coinscup_2_1 20 1');
});

// Of 100 coins the first wheat takes 75. The remaining 25 do not pay for a second, so the lead is
// called once and only one purchase is counted. An hour later the period of 270 minutes still runs
// and 2 are left; five more hours end it and the count is 3 again.
it('puts what was bought on the board at once, and counts it over restarts', () => {
  know('wheat');
  const lead = vi.fn();
  Object.assign(mirvane.user, { soft: 100, onCantTakeSoft: lead });
  const building = player.unitAt(0, 0);
  expect(building.prizes).toMatchObject([{ code: 'sacks' }]);
  buy(TABS.UNITS_FRUIT, 'sacks_0_1');
  buy(TABS.UNITS_FRUIT, 'wheat_4_5');
  buy(TABS.UNITS_FRUIT, 'wheat_4_5');
  expect([mirvane.user.soft, building.prizes]).toMatchObject([25, { sprite: expect.anything() }]);
  expect(lead).toHaveBeenCalledOnce();
  // The page closes while everything is still in the cart.
  player.reopen(ONE_HOUR);
  expect([count('sacks'), count('wheat')]).toEqual([1, 5]);
  expect(show(TABS.UNITS_FRUIT)).toContain('wheat_4_5 75 2');
  player.reopen(5 * ONE_HOUR);
  expect(show(TABS.UNITS_FRUIT)).toContain('wheat_4_5 75 3');
});

it('counts what was bought for quests before the shop is closed', () => {
  player.game.quests.offer('fruitshop_0');
  buy(TABS.UNITS_FRUIT, 'sacks_0_1');
  let quests: unknown;
  // The quests are read as the game comes back, to see that the progress was stored with the
  // purchase and not only once the shop closed.
  player.onReopen = (game) => {
    quests = game.quests.getInfo().quests;
  };
  player.crash();
  expect([count('sacks'), quests]).toMatchObject([1, [{ id: 'fruitshop_0', progress: 1 }]]);
});

// The video bonus doubles the one sack to two. Both purchase events come at the buying, both spawn
// events only after the cart is processed, and then the cart is empty.
it('tips the cart out without a cart to be seen', () => {
  const told = vi.fn();
  mirvane.eventBus.on('gameEvent', told);
  buy(TABS.UNITS_FRUIT, 'sacks_0_1', { videoBonus: true });
  expect(mirvane.unitsShop.cart.amount).toBe(2);
  mirvane.unitsShop.cart.processCartUnits();
  player.clock.advance(1000);
  const events = told.mock.calls.map(([type]) => type);
  expect(events).toEqual(['buyfreeunit', 'buyfreeunit', 'spawn', 'spawn']);
  expect([mirvane.unitsShop.cart.amount, count('sacks')]).toEqual([0, 2]);
});

it('keeps in the pocket what was paid for and finds no cell', () => {
  const { map, pocket } = player.game;
  const film = shop(TABS.UNITS_ADS).generateProducts().at(-1)!;
  player.game.spawn(
    Array.from({ length: map.countEmptySlots() }, () => ({ code: 'wood', stage: 0 })),
    { x: 3, y: 0 },
  );
  player.clock.advance(3000);
  expect(new UnitsShopTileModel(film, shop(TABS.UNITS_ADS)).canSpawnUnits()).toBe(false);
  // Buys through the tab directly, past the tile model that has just said there is no room. One
  // bubble per unit has to appear in the pocket.
  shop(TABS.UNITS_ADS).buy(film, 1);
  expect(pocket?.bubbles.map(({ code }) => code)).toEqual(Array(film.amount).fill(film.unit.code));
});

it('gives points with what is bought while a sale pass has something left to do', () => {
  know('wheat');
  const pass = { type: missionTypes.TYPE_SALEPASS, logic: { hasLastChance: () => true, localPass: {} } };
  vi.spyOn(mirvane.missionManager, 'findLocalPass').mockReturnValue(pass as unknown as Mission);
  const points = shop(TABS.UNITS_FRUIT)
    .generateProducts()
    .map((product) => product.points);
  // The free sack has no currency and so no points. 150 coins / 11 is 13.6, cut down to 10; 75
  // coins give 6.8, cut to 5; 25 rubies * 3 are 75.
  expect(points).toEqual([undefined, 10, 5, 75]);
  mirvane.user.gold = 25;
  buy(TABS.UNITS_FRUIT, 'wheat_4_10');
  // The 75 points are spread over ten units: 7.5 each, which becomes 8.
  expect(player.game.map.listAvailableUnits({ code: 'wheat' }).map((unit) => unit.points)).toEqual(
    Array(10).fill(8),
  );
  // Nothing is free any more, and the building shows why it is worth a visit.
  buy(TABS.UNITS_FRUIT, 'sacks_0_1');
  shop(TABS.UNITS_FRUIT).setFreshShown();
  expect(player.unitAt(0, 0).prizes).toEqual({ sprite: '@merge#frame#bp_crystal_png' });
});

// The free sack does not count as a purchase, so the refresh is refused and costs nothing. After
// 25 rubies for wheat it is granted for 29, which leaves 100 - 25 - 29 = 46, and the free offer is
// there again.
it('sells new goods before their time only to whoever has bought some', () => {
  mirvane.user.gold = 100;
  know('wheat');
  const { unitsShop, user } = mirvane;
  const tab = shop(TABS.UNITS_FRUIT);
  buy(TABS.UNITS_FRUIT, 'sacks_0_1');
  expect([tab.buyRefresh(), user.gold]).toEqual([false, 100]);
  buy(TABS.UNITS_FRUIT, 'wheat_4_10');
  expect([user.gold, count('wheat'), unitsShop.cart.amount]).toEqual([75, 10, 11]);
  expect([tab.buyRefresh(), user.gold, tab.getFreeProduct()?.left]).toEqual([true, 46, 1]);
});

it('forgets the shops of an expedition that is over', () => {
  const period = { refresh: host.now() };
  const { unitsShop } = mirvane;
  unitsShop.load({ [TABS.UNITS_FRUIT]: period, [TABS.UNITS_EXPEDITION_HALLOWEEN]: period });
  expect(DataLoader.load(DataLoaderTypes.UNITS_SHOP)).toEqual({ [TABS.UNITS_FRUIT]: period });
});

// Thirty days back, a stored start would lie far in the future. The wait must still fit into one
// period, which is 4.5 hours for this tab.
it('has new goods in time although the clock was set back', () => {
  buy(TABS.UNITS_FRUIT, 'sacks_0_1');
  player.reopen(-30 * ONE_DAY);
  expect(shop(TABS.UNITS_FRUIT).getLeftTime()).toBeLessThan(5 * ONE_HOUR);
});
