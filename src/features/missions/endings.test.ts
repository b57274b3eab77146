/*
 * Tests what can still be bought, shown or given once the time of a mission is up. Each test gets
 * a new TestPlayer, while start() sets up payments, offers and journeys on the shared mirvane
 * object, and does so again after each travel(). The usual course is to set something going, let
 * end() put the clock past the last second, read account() and then act, so that a difference
 * comes from the act alone. New sales have to be refused, while packs already paid for and rewards
 * of adverts still have to arrive.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { useAdverts } from '../../../test/adverts.ts';
import type { MergeBoard } from '../../../test/mergeGame.ts';
import { startJourneys } from '../../../test/missions.ts';
import { type ScriptedPayments, usePayments } from '../../../test/payments.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { passTime, pressButton, showWindows } from '../../../test/windows.ts';
import { page } from '../../boot/platform/kits.ts';
import { type BundleEntry, bundles } from '../../boot/resources/bundles.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import { PAGES } from '../../expeditions/travelBook/pages.ts';
import { compoundMissionType, type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { SpecialEnergyOfferWindow } from '../../merge/energy/SpecialEnergyOfferWindow.ts';
import { RefillTankWindow } from '../../merge/ui/RefillTankWindow.ts';
import { BonusWorkerWindow } from '../../merge/workers/BonusWorkerWindow.ts';
import { readWorkers } from '../../merge/workers/workersRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { CODE_SUCCEED } from '../monetisation/payments/purchaseCodes.ts';
import { TABS } from '../shop/shopTabs.ts';
import { UnitsShopTileModel } from '../shop/units/UnitsShopTileModel.ts';
import { Offer } from './offers/Offer.ts';
import { OfferManager } from './offers/OfferManager.ts';
import { listOffers } from './offers/offerRecords.ts';

vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

const { TYPE_EXPEDITION_PASS, TYPE_UNDERSEA_EXPEDITION: UNDERSEA } = missionTypes;
/** Every journey has its map. */
const maps = PAGES.map(({ episode }) => `episode_${episode}`);
const island: MergeBoard = { rows: ['d.....', '......'], legend: { d: 'dwarf_1' } };
const sea: MergeBoard = { page: 'undersea', rows: ['u.....', '......'], legend: { u: 'sealisa_0' } };

let player: TestPlayer;
let payments: ScriptedPayments;

/**
 * Runs before each test and again after each travel(), so `payments` and the offer manager are new
 * objects each time; a test that keeps an old reference across a travel looks at the wrong one.
 */
function start(): void {
  const { debugMode } = mirvane.config;
  // Some journeys are for developers yet.
  mirvane.config.debugMode = true;
  payments = usePayments();
  mirvane.offerManager = new OfferManager();
  mirvane.restoreLogics = { Offer };
  startJourneys([{ features: ['periodic_pack'], start: '2026-01-14', finish: '2026-01-17' }]);
  // Comes after startJourneys(), so that the missions of this start are there when the offers are
  // set up.
  mirvane.offerManager.initialize();
  // Debug mode covers the setup only; the tests themselves run with the value from before.
  mirvane.config.debugMode = debugMode;
}

function travel(board: MergeBoard, pause = 0): void {
  // Missions and user are written out first, because start() sets the journeys up again after the
  // move and has to find there what the test has added.
  mirvane.missionManager.save();
  mirvane.user.save();
  player.travel(board, pause);
  start();
}

beforeEach(() => {
  // An entry with no frames is enough for a map to count as present. The table is shared, so
  // afterEach takes the entries out again.
  for (const name of maps) bundles[name] = { levelsAmount: 1, frames: {} } as BundleEntry;
  player = new TestPlayer(island);
  start();
  // Enough for the prices used below (189, 225 and 319), so that a refusal cannot come from an
  // empty purse.
  mirvane.user.earnHard('test', 5000);
});
afterEach(() => {
  for (const name of maps) delete bundles[name];
  player.game.stop();
  vi.restoreAllMocks();
  DataLoader.flushAll();
});

/** All that the player has, wherever he goes from here. */
function account() {
  const { livesBySlots, pockets, user } = mirvane;
  // Undefined while there is no record of workers, which compares as equal before and after a
  // refused sale.
  const worker = readWorkers(DataLoader.load(DataLoaderTypes.WORKERS))?.bonusWorkerEnd;
  return {
    gold: user.gold,
    coins: user.soft,
    energy: livesBySlots['']!.amount,
    units: pockets['']!.listUnits(),
    worker,
  };
}

/** Its last second has passed while the device slept: nobody has looked at the time since. */
const end = (type: MissionType) =>
  player.clock.sleep(mirvane.missionManager.findByType(type)!.getTimeLeft() + 1);

it('sells nothing beside a mission that has ended, however long its window stands open', () => {
  for (const record of listOffers()) {
    const { missionManager } = mirvane;
    // end() looks the mission up and would throw without it, so it is added unless the manager has
    // it already.
    if (!missionManager.findByType(record.mission)) missionManager.add(record.mission);
    const offer = new Offer(record);
    const close = vi.fn();
    offer.onBought = close;
    end(record.mission);
    // Read after the end, so that the comparison shows what buy() does and not what the passing of
    // time does.
    const before = account();
    offer.buy();
    // No payment was opened and nothing changed hands, yet onBought was called once, which lets
    // the window beside the offer close. The name is part of the comparison to show which record
    // of the loop has failed.
    expect([record.name, account(), payments.answers, close.mock.calls.length]).toEqual([
      record.name,
      before,
      [],
      1,
    ]);
  }
});

describe('on the board of a journey that is over', () => {
  beforeEach(() => {
    // Runs after the outer beforeEach. The mission is added before travel(), which saves it and
    // then starts everything again on the sea board.
    mirvane.missionManager.add(UNDERSEA);
    travel(sea);
  });

  /** Opens a window, lets the journey end, and presses its button. */
  function press(make: () => Window, text: string) {
    const stage = showWindows({
      specialenergyofferwindow: ['energy_offer_json'],
      bonusworkerwindow: ['product'],
      main: ['wait_json'],
    });
    // The player has had the first lesson of the journey.
    mirvane.meta.freeFocus('Education');
    // The window is opened under the focus 'sale', so a test can see by isFocused() whether
    // closing it has given the focus back.
    mirvane.meta.displayIfFree({
      focus: 'sale',
      action: (done) => mirvane.meta.openWindow(done, () => make().open()),
    });
    passTime(player.clock, stage, 3);
    end(UNDERSEA);
    // The window has to outlive the journey; otherwise the press below would prove nothing.
    expect(mirvane.windows.list).toHaveLength(1);
    const before = account();
    pressButton(stage, text);
    passTime(player.clock, stage, 3);
    // The state after the end but before the press, for the caller to compare with.
    return before;
  }

  it('nobody introduces its pass any more', () => {
    const { missionManager } = mirvane;
    const pass = missionManager.add(compoundMissionType(TYPE_EXPEDITION_PASS, UNDERSEA));
    expect(missionManager.pendingStartWindow()).toBe(pass);
    // Only the journey is named here. The pass hangs on it through its compound type and is no
    // longer offered for introduction, though nobody has removed it.
    end(UNDERSEA);
    expect(missionManager.pendingStartWindow()).toBeUndefined();
  });

  // The third value is the text by which press() finds the button, so a changed price has to be
  // changed here too. The windows are made by functions because `player` is set in beforeEach,
  // after this table has been built.
  it.each<[string, () => Window, string]>([
    ['energy', () => new SpecialEnergyOfferWindow(player.game.specialEnergyOffer), '189'],
    ['a worker', () => new BonusWorkerWindow(player.game.workers), '225'],
  ])('%s is sold no more, and the farewell can begin', (_what, make, price) => {
    const before = press(make, price);
    // Nothing was paid or gained, the window has closed, and the focus is free for whatever comes
    // next.
    expect([account(), mirvane.windows.list, mirvane.meta.isFocused()]).toEqual([before, [], false]);
  });

  it('a lesson that was begun before still gets what it asks for', () => {
    const refill = vi.fn();
    const tank = {
      unit: { code: 'sealisa', stage: 1 },
      getTimeLeft: () => 1000,
      // A price of 0 makes the button read 'UseGoldButton.free', the text pressed below.
      getRefillPrice: () => 0,
      refill,
    };
    press(() => new RefillTankWindow(tank), 'UseGoldButton.free');
    expect([refill.mock.calls.length, mirvane.windows.list]).toEqual([1, []]);
    // Spending 0 succeeds in both currencies even now, so a free step of a lesson is not held up
    // by the end of the journey.
    expect([mirvane.user.spendHard('free', 0), mirvane.user.spendSoft('free', 0)]).toEqual([true, true]);
  });

  it('neither are the chests of its stall', () => {
    const tab = mirvane.unitsShop.getTab(TABS.UNITS_EXPEDITION_UNDERSEA).init();
    // The chest is picked by its price; if no product costs 319, the test stops with an error at
    // the first purchase.
    const chest = tab.generateProducts().find(({ price }) => price === 319)!;
    const buy = () => new UnitsShopTileModel(chest, tab).buy(() => {});
    const { gold } = mirvane.user;
    // Bought once while the journey runs, to show that the chest can be sold at all. Without this,
    // the refusal after the end would prove little.
    buy();
    expect(mirvane.user.gold).toBe(gold - 319);
    end(UNDERSEA);
    buy();
    // The same figures as after the first purchase: 319 spent once and one item in the cart, so
    // the second call has changed neither.
    expect([mirvane.user.gold, mirvane.unitsShop.cart.amount]).toEqual([gold - 319, 1]);
  });

  it('no advert begins, which would pay for something there', () => {
    const adverts = useAdverts();
    // An advert is reported as loaded, so that a lack of adverts cannot be the reason why none is
    // shown.
    adverts.onAdLoaded('rewarded');
    const show = vi.spyOn(page.WebViewAdsPlugin!, 'show');
    const cancel = vi.fn();
    end(UNDERSEA);
    mirvane.rewardedAdsManager.loadAndPlay('telly', () => {}, cancel);
    // The page is shared with other tests, so the plugin is taken off again. The spy keeps its
    // calls and can still be asked below.
    page.WebViewAdsPlugin = undefined;
    expect([show.mock.calls, cancel.mock.calls.length]).toEqual([[], 1]);
  });

  it('what an advert was watched for comes home', () => {
    end(UNDERSEA);
    const before = account();
    openRewards({ energy: 30, worker: '15 minutes', units: [{ code: 'crystal', stage: 1, amount: 1 }] });
    // The end of the worker's time is cut to whole seconds: with the clock at 12345 ms, 15 minutes
    // more make 912345, which becomes 912000. The units are listed in full, so exactly one crystal
    // may have come.
    expect(account()).toEqual({
      ...before,
      energy: before.energy + 30,
      worker: Math.floor((player.clock.now() + 15 * ONE_MINUTE) / 1000) * 1000,
      units: [expect.objectContaining({ code: 'crystal', stage: 1 })],
    });
  });
});

/** The payment has opened in the last second of the journey. */
it.each<[string, () => void]>([
  ['on its board', () => payments.answers[0]!(CODE_SUCCEED)],
  ['at home, a day later', () => deliver(ONE_DAY)],
  ['at home, a month later, when another journey has its place', () => deliver(30 * ONE_DAY)],
])('gives a pack that is paid for after the end where it is of use: %s', (_where, confirm) => {
  mirvane.missionManager.add(UNDERSEA);
  travel(sea);
  vi.spyOn(player.game.fogs, 'isOpened').mockReturnValue(true);
  mirvane.offerManager.refreshAll();
  const before = account();
  mirvane.offerManager.findOffer({ mission: UNDERSEA })!.buy();
  // The payment is open and unanswered when the journey ends. Each case then confirms it in its
  // own way: by answering at once, or through deliver() after a pause.
  expect(payments.answers).toHaveLength(1);
  end(UNDERSEA);
  confirm();
  const { gold, coins } = account();
  // Read anew after confirm(), which may have moved the player and set up the managers again; the
  // pack is worth 1300 of each currency wherever it is delivered.
  expect([gold - before.gold, coins - before.coins]).toEqual([1300, 1300]);
  expect(mirvane.pockets['2']!.listUnits()).toEqual([]);
});

/** The page was closed meanwhile, and the store finds the payment again. */
function deliver(pause: number): void {
  // Has to come first: travel() replaces `payments`, and the undelivered purchase below must be
  // put on the new object.
  travel(island, pause);
  const { missionManager } = mirvane;
  missionManager.removeSilents();
  // If the old journey is gone by now, another takes its place, so the pack has to find its way
  // without the mission it was sold for.
  if (!missionManager.findByType(UNDERSEA)) missionManager.add(missionTypes.TYPE_DRAGONIA_EXPEDITION);
  payments.undelivered = [{ itemId: 'expeditionPack', paymentId: 'late' }];
  payments.restore();
  payments.showRestore();
}
