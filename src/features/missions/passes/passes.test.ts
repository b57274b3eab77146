/*
 * Checks the rules of a pass without its main window: progress over several levels, rewards in
 * both rows, energy, the ticket, saving, syncing and old records. Each test starts from a fresh
 * player and the mission rows below, then drives the logic straight or through mission events.
 * Time moves only when the test moves the clock, and a restart is played by reopen(), after which
 * the logic must be looked up again. Most of the expected numbers follow from the ladders in
 * passLevels.ts.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useAdverts } from '../../../../test/adverts.ts';
import { startMissions } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { showWindows } from '../../../../test/windows.ts';
import { page } from '../../../boot/platform/kits.ts';
import { ONE_DAY, ONE_HOUR } from '../../../engine/util/intervals.ts';
import { type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { TooltipManager } from '../../../framework/ui/views/TooltipManager.ts';
import { SpecialOffer } from '../../../merge/components/SpecialOffer.ts';
import { mirvane } from '../../../mirvane.ts';
import { TABS } from '../../shop/shopTabs.ts';
import { CustomSyncers } from '../../sync/CustomSyncers.ts';
import { SyncIn } from '../../sync/SyncIn.ts';
import type { MissionTypeRow } from '../MissionRecord.ts';
import { PassBuyTicketWindow } from './PassBuyTicketWindow.ts';
import { PassMissionLogic } from './PassMissionLogic.ts';

const { TYPE_BUILDPASS: BUILD_PASS, TYPE_SALEPASS: SALE_PASS } = missionTypes;
const { TYPE_UNDERSEA_EXPEDITION, TYPE_EXPEDITION_PASS } = missionTypes;
/**
 * The pass comes first and its expedition second, joined by an underscore. The row of the
 * expedition names the pass among its children.
 */
const EXPEDITION_PASS = `${TYPE_EXPEDITION_PASS}_${TYPE_UNDERSEA_EXPEDITION}`;
const view = () => {};
const pass = { kind: 'pass', logic: PassMissionLogic, view, sideBarJson: false } as const;
/**
 * The two passes of the main board last 3 days, so the 4 days used below are past their end. That
 * of the expedition has no duration and is finished by hand.
 */
const rows: MissionTypeRow[] = [
  { ...pass, type: BUILD_PASS, name: 'BuildPass', duration: '3 days', ticketPrice: 750 },
  { ...pass, type: SALE_PASS, name: 'SalePass', duration: '3 days' },
  { ...pass, type: TYPE_EXPEDITION_PASS, name: 'ExpeditionPass', manualFinish: true, mainWorldReward: true },
  {
    type: TYPE_UNDERSEA_EXPEDITION,
    name: 'undersea',
    logic: class {},
    sideBarJson: false,
    childMissions: [TYPE_EXPEDITION_PASS],
  },
];

let player: TestPlayer;
beforeEach(() => {
  // One row of four cells with a unit in the first, so three stones are enough to fill the board.
  player = new TestPlayer({ rows: ['d...'], legend: { d: 'dwarf_1' } });
  startMissions(rows);
});
afterEach(() => DataLoader.flushAll());

/**
 * Looks the mission up at each call, because a restart makes new objects and an old reference
 * would show the state from before. Once the mission is gone this gives undefined, in spite of the
 * cast.
 */
const find = (type: MissionType = BUILD_PASS) =>
  mirvane.missionManager.findByType(type)?.logic as PassMissionLogic;
const begin = (type: MissionType = BUILD_PASS) => mirvane.missionManager.add(type).logic as PassMissionLogic;
/**
 * Saves first, as only what is in storage outlives the restart. The pause is the time that the
 * player stays away.
 */
function reopen(pause = 0): void {
  mirvane.missionManager.save();
  player.reopen(pause);
  startMissions(rows);
}

it('leads over several levels at once and shows one after another, over a restart in between', () => {
  begin();
  // 275 points fill the goals of 30, 75 and 150 and leave 20 in the level with index 3.
  mirvane.missionManager.dispatchEvent(BUILD_PASS, { amount: 30 + 75 + 150 + 20 });
  expect([find().progress, find().countAvailableRewards()]).toEqual([{ level: 3, progress: 20 }, 3]);
  const energy = mirvane.lives.amount;
  // The page closes while the second level is shown.
  find().onNextProgressStep = (level, _energy, done) => {
    if (level === 0) done();
  };
  find().showProgress();
  // Level 0 has no energy and level 1 gives 5. It has been given, and the level counts as shown,
  // although its done was never called: the state moves on before the animation ends.
  expect([find().shownProgress, mirvane.lives.amount - energy]).toEqual([{ level: 2, progress: 0 }, 5]);
  reopen();
  const shown: unknown[] = [];
  find().onNextProgressStep = (level, _energy, done) => {
    shown.push(level);
    done();
  };
  find().onShowFinger = () => shown.push('finger');
  find().showProgress();
  // Only level 2 is left to show after the restart, and its 5 make 10 in all. The finger follows
  // when nothing more is to come.
  expect([shown, find().isAllProgressShown(), mirvane.lives.amount - energy]).toEqual([
    [2, 'finger'],
    true,
    10,
  ]);
});

it('keeps a reward that finds no room', () => {
  const logic = begin();
  logic.addProgress(30);
  // The stones take the last three cells, so the reward has nowhere to go and must stay. Once one
  // stone is removed it can be taken, but only once.
  const stones = [1, 2, 3].map((x) => player.game.put({ code: 'stone', stage: 0 }, { x, y: 0 }));
  expect(logic.takeLevelReward(0, false)).toBeUndefined();
  stones[0]!.remove(true);
  expect(logic.takeLevelReward(0, false)).toEqual({ unit: { code: 'worker', stage: 0, amount: 1 } });
  expect(logic.takeLevelReward(0, false)).toBeUndefined();
  reopen();
  // The upper reward still waits although there is no ticket: hasReward tells what has not been
  // taken, not what may be.
  expect([find().hasReward(0, false), find().hasReward(0, true)]).toEqual([false, true]);
});

it('gives the energy of a level once, also when its window was covered while it played', () => {
  const logic = begin();
  mirvane.missionManager.dispatchEvent(BUILD_PASS, { amount: 30 + 75 });
  const energy = mirvane.lives.amount;
  // Holds back the end of each animation, so that the second call to showProgress comes while the
  // first is still playing. When all of them end late, the 5 energy of level 1 must have been
  // given just once.
  const played: (() => void)[] = [];
  logic.onAnimateProgressChange = (_target, done) => void played.push(done);
  logic.showProgress();
  logic.showProgress();
  for (const done of played) done();
  expect([logic.isAllProgressShown(), mirvane.lives.amount - energy]).toEqual([true, 5]);
});

it('shows its crystals at the shops of the island until all is done', () => {
  player = new TestPlayer({ rows: ['f...'], legend: { f: 'fruitshop_0' } });
  startMissions(rows);
  const tab = mirvane.unitsShop.getTab(TABS.UNITS_FRUIT);
  // With no free product, and nothing new in the tab, the pass alone can put a sign on the shop.
  vi.spyOn(tab, 'getFreeProduct').mockReturnValue(undefined);
  tab.setFreshShown();
  // The steps run in order: the pass begins, then a million points go far beyond the 3885 of its
  // ladder. The second in between lets the shop renew its sign.
  const signs = [() => begin(SALE_PASS), () => find(SALE_PASS).addProgress(1e6)].map((act) => {
    act();
    player.clock.advance(1000);
    return player.unitAt(0, 0).prizes;
  });
  expect(signs).toEqual([{ sprite: '@merge#frame#bp_crystal_png' }, undefined]);
});

it('keeps what a star was bought for while it waits for a free cell', () => {
  const star = { code: 'bppointsstar', stage: 0, pointsValue: 250 };
  begin();
  // The board is full, so the star goes to the pocket and has to keep its points there over the
  // restart.
  for (const x of [1, 2, 3]) player.game.put({ code: 'stone', stage: 0 }, { x, y: 0 });
  mirvane.boardRewards.placeUnits([star]);
  reopen();
  expect(player.game.pocket!.listUnits()).toEqual([star]);
  player.unitAt(1, 0).remove(true);
  player.game.spawn(player.game.pocket!.listUnits(), { x: 1, y: 0 });
  player.unitAt(1, 0).onTouchBeginEvent();
  // 250 points fill 30 and 75, and the 145 left are short of the 150 that the next level needs.
  expect(find().progress).toEqual({ level: 2, progress: 250 - 30 - 75 });
});

// 30 points are exactly the first goal, and with 0 no level is reached.
it.each([0, 30])(
  'sells the ticket after the end only to whoever has reached a level, with %i points',
  (points) => {
    begin().addProgress(points);
    expect(find().canBuyPremium()).toBe(true);
    reopen(4 * ONE_DAY);
    // While the pass runs anybody may buy. After its end a ticket without a level would open no
    // reward, so it is not sold.
    expect([find().mission.isCompleted(), find().canBuyPremium()]).toEqual([true, points > 0]);
    // The last chance.
    find().completeCurrentTask();
    find().setPremium();
    reopen(ONE_HOUR);
    // The completed task adds one level. With both rows open this makes 2 rewards for one level,
    // and 4 for whoever had reached one before.
    expect([find().hasPremium(), find().countAvailableRewards()]).toEqual([true, points > 0 ? 4 : 2]);
  },
);

it('gives each of the fifty rewards of an expedition once, and ends with the last', () => {
  const logic = begin(EXPEDITION_PASS);
  logic.addProgress(1e9);
  // All 25 levels are reached, yet only the lower row counts, and the last upper reward is refused
  // until the ticket is there.
  expect([logic.countAvailableRewards(), logic.takeLevelReward(24, true)]).toEqual([25, undefined]);
  logic.setPremium();
  expect(logic.countAvailableRewards()).toBe(50);
  let taken = 0;
  // receiveReward hands out one reward at a time and gives a falsy value when none is left. Taking
  // the last one completes the pass, even though it is of the kind finished by hand.
  while (logic.receiveReward()) taken++;
  expect([taken, logic.mission.isCompleted()]).toEqual([50, true]);
});

// Both orders are tried, since the result must not depend on which record is read first.
it.each([
  ['pocket', 'missions'],
  ['missions', 'pocket'],
])('pays nothing when the game of another device takes its place, with %s before %s', (...order) => {
  begin(TYPE_UNDERSEA_EXPEDITION);
  // 300 points fill 100 and 175, so two rewards of the lower row wait.
  begin(EXPEDITION_PASS).addProgress(300);
  const look = () => [find(EXPEDITION_PASS).countAvailableRewards(), mirvane.pockets['']!.listUnits()];
  expect(look()).toEqual([2, []]);
  // Cloned, so that the records stay as they were while the game goes on changing its own objects.
  const records = order.map((key) => [key, structuredClone(CustomSyncers.extractors[key]!())]);
  new SyncIn().process(Object.fromEntries(records), () => {});
  expect(look()).toEqual([2, []]);
});

// Points counted from the start of the pass are split into levels: 40 becomes level 1 with 10.
// Rewards are kept only for levels that were reached, so the 9 in the list is dropped while the
// player stands at level 2.
it.each<[string, object, unknown[]]>([
  ['nothing', {}, [{ level: 0, progress: 0 }, [], false]],
  ['points', { progress: 40, rewards: 7, premiumRewards: 0 }, [{ level: 1, progress: 10 }, [0], false]],
  [
    'lists',
    { boughtPremium: true, levelsToReward: [0, 1, 9], currentTask: { level: 2, progress: 5 } },
    [{ level: 2, progress: 5 }, [0, 1], true],
  ],
])('reads an old record with %s', (_what, details, expected) => {
  // Written straight to storage, and only then are the missions started, so the record is read as
  // one that an earlier session left.
  DataLoader.save(DataLoaderTypes.MISSIONS, [{ type: BUILD_PASS, started: player.clock.now(), details }]);
  startMissions(rows);
  const logic = find();
  const waiting = [...logic.levels.keys()].filter((level) => logic.hasReward(level, false));
  expect([logic.progress, waiting, logic.hasPremium()]).toEqual(expected);
  // What was earned before counts as shown, so the levels are not played again.
  expect(logic.isAllProgressShown()).toBe(true);
});

it('has more stars for an advert every half hour, until the pass is over', () => {
  const { game, clock } = player;
  const listOffers = () => game.map.listAvailableUnits((unit) => !!unit.findComponent('SpecialOffer'));
  // Claims a point at the unit on the first cell, waits three seconds for an offer to appear, and
  // lists the prizes of those on the board.
  const claim = () => {
    mirvane.missionManager.findLocalPass()!.logic!.localPass!.claimPoints(1, player.unitAt(0, 0));
    clock.advance(3000);
    return listOffers().map((unit) => unit.findComponent('SpecialOffer')!.prize);
  };
  const adverts = useAdverts();
  mirvane.user.level = 9;
  begin();
  clock.random = () => 0.4;
  // No advert has loaded yet, so there is nothing to watch and no star is offered.
  expect(claim()).toEqual([]);
  adverts.onAdLoaded('rewarded');
  expect(claim()).toEqual([{ code: 'bppointsstar', stage: 0 }]);
  listOffers()[0]!.findComponent('SpecialOffer')!.reject();
  // The clock has been set back since.
  const key = DataLoaderTypes.BATTLE_PASS_POINTS_SPAWN;
  const spawned = DataLoader.load(key);
  expect(spawned).toEqual(expect.any(Number));
  // The last offer now seems to lie a day ahead. It must block the next one for a while but not
  // for the whole day: an hour later a star comes again.
  DataLoader.save(key, Number(spawned) + ONE_DAY);
  expect(claim()).toEqual([]);
  clock.advance(ONE_HOUR);
  adverts.onAdLoaded('rewarded');
  expect(claim()).toHaveLength(1);
  find().stop();
  // Offers still on the board go with the pass.
  expect(listOffers()).toEqual([]);
  // The page object outlives this test, so the plugin is taken away for those that follow.
  page.WebViewAdsPlugin = undefined;
});

it('offers the best of its rewards once more as it goes', () => {
  // Spied on without being replaced, so the real planner still runs.
  const plan = vi.spyOn(player.game.specialOfferPlanner, 'planNext');
  begin().addProgress(40);
  player.clock.sleep(4 * ONE_DAY);
  player.clock.advance(2000);
  const { mission } = find();
  mission.handOutPrizes();
  // The reward of level 0 has not been taken yet, so nothing is planned and the mission stays.
  expect([plan.mock.calls, find()]).toEqual([[], mission.logic]);
  find().takeLevelReward(0, false);
  mission.handOutPrizes();
  // The upper reward of the last level on this ladder, far beyond what the player had reached.
  const target = { code: 'coinstree', stage: 1 };
  expect(plan.mock.calls).toEqual([
    [expect.objectContaining({ type: SpecialOffer.TYPE_PASS_FINISH, target })],
  ]);
  expect(find()).toBeUndefined();
});

it('takes the gold for the ticket once, and not from whoever would get nothing for it', () => {
  const stage = showWindows({ passtickets: ['ticket_json'] });
  mirvane.tooltipManager = new TooltipManager();
  // Enough for four tickets at 750, so a second charge would not fail for want of gold.
  mirvane.user.earnHard('test', 3000);
  const { gold } = mirvane.user;
  const logic = begin();
  const buy = () => {
    mirvane.meta.displayIfFree({ focus: 'ticket', action: () => void new PassBuyTicketWindow(logic).open() });
    stage.frame(1);
    // Presses the gold button wherever it sits in the window. The focus is freed afterwards, so
    // that the next call can open the window again.
    mirvane.windows.currentWindow()!.performRecursive((node) => {
      if (node instanceof UseGoldButton) node.action();
    });
    mirvane.meta.freeFocus('ticket');
  };
  player.clock.sleep(4 * ONE_DAY);
  player.clock.advance(2000);
  buy();
  // The pass is over and no level was reached, so pressing the button neither takes gold nor gives
  // the ticket, and the window has closed.
  expect([logic.mission.isCompleted(), mirvane.user.gold, logic.hasPremium()]).toEqual([true, gold, false]);
  expect(mirvane.windows.list).toEqual([]);
  // Now one level is reached and the ticket is worth something. Of the two attempts only the first
  // is paid.
  logic.addProgress(30);
  buy();
  buy();
  expect([mirvane.user.gold, logic.hasPremium()]).toEqual([gold - 750, true]);
});
