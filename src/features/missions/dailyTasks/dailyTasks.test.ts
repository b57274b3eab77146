/*
 * Drives DailyTasks through game events, its own methods and restarts, and checks how tasks are
 * drawn, counted, paid, swapped and read from storage. A small board and a player of level 7 are
 * set up before each test, and start puts a new DailyTasks into mirvane. load gives it a known
 * set, so that the expected numbers can be worked out by hand. After reopen the state comes from
 * what was stored, and a reference to the former DailyTasks is stale.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startMissions } from '../../../../test/missions.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { ONE_DAY, ONE_HOUR } from '../../../engine/util/intervals.ts';
import { Random } from '../../../framework/core/Random.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { gameEvent } from '../../../map2d/gameEvents.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { MERGE, SPAWN } from '../../../merge/game/events.ts';
import { mirvane } from '../../../mirvane.ts';
import { DailyTasks } from './DailyTasks.ts';
import { type DailyTaskName, dailyTaskTypes as types } from './DailyTasksConfig.ts';

// Vitest moves this call above the imports, so the modules under test get the substitute from the
// start.
vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

let player: TestPlayer;
beforeEach(() => {
  player = new TestPlayer({ rows: ['d...', '..k.'], legend: { d: 'dwarf_1', k: 'crystal_3' } });
  mirvane.user.level = 7;
  start();
});
afterEach(() => {
  DataLoader.flushAll();
});

function start(isNewUser = false): void {
  startMissions();
  // Every start brings a new mock, so calls have to be checked before the next reopen.
  mirvane.notification = { create: vi.fn() } as unknown as typeof mirvane.notification;
  mirvane.dailyTasks = new DailyTasks().start(isNewUser);
}

function reopen(pause: number): void {
  player.reopen(pause);
  start();
}

const entry = (type: number, goal = 3, own: object = {}) => ({ type, goal, progress: 0, data: {}, ...own });
const { SPEND_GOLD, MAKE_ORDER, MERGE: MERGING, USE_WORKER, BUILD, COMPLETE_ALL, WATCH_ADS } = types;
/**
 * The given entries take the first slots and the defaults fill the rest: one entry replaces
 * SPEND_GOLD and leaves the other five, with COMPLETE_ALL still last.
 */
const set = (...changed: object[]) => [
  ...changed,
  ...[
    entry(SPEND_GOLD, 5),
    entry(MAKE_ORDER),
    entry(MERGING, 5, { data: { mergeAmount: 9 } }),
    entry(USE_WORKER),
    entry(BUILD, 50),
    entry(COMPLETE_ALL, 5),
  ].slice(changed.length),
];
/**
 * The day starts at the present moment of the test clock, so the set is running and counts.
 */
const load = (...changed: object[]) =>
  mirvane.dailyTasks.load({ whenStart: player.clock.now(), tasks: set(...changed) });
const progress = () => mirvane.dailyTasks.getTasks().map((task) => task.progress);

it('draws six different tasks, each with a goal that suits its slot and only what the player can do', () => {
  const seen = new Map<number, Set<number>>();
  const drawn = (level: number, canWatch: boolean) => {
    seen.clear();
    mirvane.user.level = level;
    Object.assign(mirvane.rewardedAdsManager, { isEnabled: () => canWatch, isAvailable: () => canWatch });
    for (let seed = 0; seed < 1000; seed++) {
      Random.seed(seed * 7919);
      // A record without tasks and with a start at 0 makes processResults draw a new set, here
      // from the seed just given.
      mirvane.dailyTasks.load({ whenStart: 0 });
      mirvane.dailyTasks.processResults();
      const tasks = mirvane.dailyTasks.getTasks();
      expect(new Set(tasks.map(({ type }) => type)).size).toBe(6);
      for (const [slot, { type, goal, data }] of tasks.entries()) {
        expect(goal).toBe(data[slot]);
        seen.set(type, (seen.get(type) ?? new Set()).add(slot));
      }
    }
    return [...seen.keys()].sort((a, b) => a - b);
  };
  // Level 12 is past the beginners' tasks 52 to 55, adverts are off, and no units shop is open yet
  // for 37 and 39.
  expect(drawn(12, false)).toEqual([13, 28, 29, 30, 32, 33, 34, 35, 36, 40, 41, 43, 44]);
  // Opening this unit brings the shop tasks, and level 8 is the last that still counts as a
  // beginner's.
  mirvane.unitsLibrary.openUnit({ code: 'fruitshop', stage: 0 });
  expect(drawn(8, true)).toEqual([
    7, 13, 28, 29, 30, 32, 33, 34, 35, 36, 37, 39, 40, 41, 43, 44, 52, 53, 54, 55,
  ]);
  // Adverts have goals for the short and middle slots only, so they must not turn up in slot 4.
  expect([...seen.get(WATCH_ADS)!].sort()).toEqual([0, 1, 2, 3]);
});

it('counts a magic crystal that is merged with others', () => {
  load(entry(types.USE_RAINBOW));
  gameEvent(MERGE, { affected: [player.unitAt(0, 0), player.unitAt(0, 0)] });
  expect(progress()[0]).toBe(0);
  // The unit at column 2 of row 1 is the crystal of the legend; the two dwarfs before it left the
  // count at 0.
  gameEvent(MERGE, { affected: [player.unitAt(0, 0), player.unitAt(2, 1)] });
  expect(progress()[0]).toBe(1);
});

it('takes a count as a whole, and other games count what their wands grow from', () => {
  load(entry(types.MERGE_SOLDIERS, 3));
  const { dailyTasks } = mirvane;
  // Holds only what countNewUnit reads of a unit.
  const wands = (stage: number) => ({ code: 'wands', stage, getType: () => undefined }) as unknown as Unit;
  // Stage 1 out of stage 0 counts, while the next event makes stage 0 out of stage 0 and does not,
  // so the progress is 1.
  gameEvent(SPAWN, { unit: wands(1), affected: [wands(0), wands(0)] });
  gameEvent(SPAWN, { unit: wands(0), affected: [wands(0)] });
  expect(progress()[0]).toBe(1);
  // 7 is cut to the goal of 3, and the 0 after it does not take a finished task back. From then on
  // getTaskByType no longer finds it.
  dailyTasks.setProgress('MERGE_SOLDIERS', 7);
  dailyTasks.setProgress('MERGE_SOLDIERS', 0);
  expect(dailyTasks.getFinishedTasks().map(({ type, progress }) => [type, progress])).toEqual([[31, 3]]);
  expect(dailyTasks.getTaskByType(types.MERGE_SOLDIERS)).toBeUndefined();
});

it('counts up to the goal, tells it once and pays once, over restarts', () => {
  load();
  const report = (name: DailyTaskName, amount?: number) => mirvane.dailyTasks.addProgress(name, amount);
  mirvane.user.earnHard('test', 20);
  // 3 and 12 make 15, but the progress stops at the goal of 5.
  mirvane.user.spendHard('test', 3);
  mirvane.user.spendHard('test', 12);
  // An amount of 0 adds nothing; the two calls without an amount add 1 each.
  report('MAKE_ORDER', 0);
  report('MAKE_ORDER');
  report('MAKE_ORDER');
  // The task asks for merges of 9, so 8 is too few, and 9 and 17 count once each.
  for (const length of [8, 9, 17])
    gameEvent(MERGE, { affected: Array.from({ length }, () => player.unitAt(0, 0)) });
  // The last slot stands at 1 because one of the five other tasks is finished.
  expect(progress()).toEqual([5, 2, 2, 0, 0, 1]);
  player.clock.advance(10);
  // Two of these tasks advanced twice, yet each is announced once.
  expect(vi.mocked(mirvane.notification.create).mock.calls.map(([text]) => text)).toEqual([
    'DailyTask.13.Title',
    'DailyTask.29.Title',
    'DailyTask.36.Title',
  ]);
  reopen(ONE_HOUR);
  const [gold] = mirvane.dailyTasks.getTasks();
  // The finished task is still to be collected after a restart; once it is collected, the next
  // restart must not offer it again.
  expect([progress(), mirvane.dailyTasks.getNotCollectedTasks()]).toEqual([[5, 2, 2, 0, 0, 1], [gold]]);
  mirvane.dailyTasks.collect(gold!);
  reopen(ONE_HOUR);
  expect(mirvane.dailyTasks.getNotCollectedTasks()).toEqual([]);
});

it('lets the day end whether the page is open or not; then nothing counts until the player looks', () => {
  // Time passes once with the page open and once over restarts. mirvane.dailyTasks is read anew
  // for each call because reopen replaces it.
  for (const wait of [(time: number) => player.clock.advance(time), reopen]) {
    load();
    mirvane.dailyTasks.addProgress('BUILD', 7);
    wait(ONE_DAY - ONE_HOUR);
    mirvane.dailyTasks.addProgress('BUILD', 7);
    wait(2 * ONE_HOUR);
    mirvane.dailyTasks.addProgress('BUILD', 7);
    // After 23 hours the second 7 still counts, which makes 14; after 25 hours the day is over and
    // the third is dropped.
    expect([mirvane.dailyTasks.isRunning(), progress()]).toEqual([false, [0, 0, 0, 0, 14, 0]]);
    mirvane.dailyTasks.processResults();
    expect([mirvane.dailyTasks.isRunning(), progress()]).toEqual([true, [0, 0, 0, 0, 0, 0]]);
  }
});

it('still pays on another day for what was reached, once', () => {
  const count = () => {
    mirvane.dailyTasks.processResults();
    return mirvane.user.gold;
  };
  load(entry(SPEND_GOLD, 5, { progress: 5 }), entry(MAKE_ORDER, 3, { progress: 2 }));
  // Writes the loaded set to storage, from which reopen has to restore it.
  mirvane.dailyTasks.save();
  const before = count();
  reopen(2 * ONE_DAY);
  const after = count();
  reopen(2 * ONE_DAY);
  // Only the finished task pays, 6 in all; the second restart adds nothing, so the difference from
  // the beginning remains 6.
  expect([after - before, count() - before]).toEqual([6, 6]);
});

it('brings another kind of task in place of an advert', () => {
  for (let seed = 0; seed < 50; seed++) {
    Random.seed(seed);
    load(entry(WATCH_ADS));
    const [advert, ...others] = mirvane.dailyTasks.getTasks();
    Object.assign(mirvane.rewardedAdsManager, { isEnabled: () => true, isAvailable: () => true });
    mirvane.dailyTasks.swapOutTask(advert!);
    const [fresh, ...same] = mirvane.dailyTasks.getTasks();
    // The other five tasks stay the very same, and the new one starts at 0 and cannot be swapped
    // again.
    expect([same, fresh!.swappable, fresh!.progress]).toEqual([others, false, 0]);
    expect(others.map(({ type }) => type)).not.toContain(fresh!.type);
  }
  // This object is not in the set, so its slot is looked up as -1 and the swap throws.
  expect(() => mirvane.dailyTasks.swapOutTask({ type: 7 } as never)).toThrow(
    "undefined data for task '7', slot '-1'",
  );
});

// The last column tells whether the stored set can go on running. Where it cannot, processResults
// still has to end with six tasks.
it.each<[string, unknown, boolean]>([
  ['a task without what was drawn for it', set({ ...entry(SPEND_GOLD), data: undefined }), true],
  ['a merge of nobody knows how many', set(entry(SPEND_GOLD), entry(MAKE_ORDER), entry(MERGING)), false],
  ['a task without a goal', set({ type: SPEND_GOLD }), false],
  ['a kind of another game', set(entry(10, 500, { data: { color: 'a' } })), false],
  ['five tasks', set().slice(1), false],
  ['no list', 'damaged', false],
])('reads a record with %s', (_what, tasks, isUsable) => {
  // The start lies a day ahead of the clock, and yet the time left must not exceed one day.
  DataLoader.save(DataLoaderTypes.DAILY_TASKS, { whenStart: player.clock.now() + ONE_DAY, tasks });
  start();
  const { dailyTasks } = mirvane;
  expect([dailyTasks.isRunning(), dailyTasks.getTimeLeft() <= ONE_DAY]).toEqual([isUsable, true]);
  dailyTasks.processResults();
  expect(dailyTasks.getTasks()).toHaveLength(6);
});
