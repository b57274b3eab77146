/*
 * Checks the reward window inside a small merge game: what it gives is stored together with the
 * claim, a flow waits until it is closed, and the counters follow whether its pictures fly or not.
 * The tests move time themselves through clock.advance and stage.frame, so the order of these
 * calls decides what has happened at each expectation. Clock, storage, game and stage are set up
 * anew before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { type PageStorage, usePageStorage } from '../../../test/pageStorage.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { showWindows } from '../../../test/windows.ts';
import { Node } from '../../engine/Node.ts';
import { mirvane } from '../../mirvane.ts';
import { DataLoader } from '../core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../core/storage/DataLoaderTypes.ts';
import { openRewards } from './openRewards.ts';
import { RewardWindow, type RewardWindowOptions } from './RewardWindow.ts';

let clock: TestClock;
let storage: PageStorage;
let stage: Stage;

beforeEach(() => {
  clock = useTestClock();
  storage = usePageStorage();
  openMergeGame({ rows: ['..'] });
  stage = showWindows({ main: ['reward_shine_json'] });
  clock.advance(1000);
});

afterEach(() => {
  makeStage();
  vi.unstubAllGlobals();
});

/** Opens the window in a flow, as all windows. */
function open(options: RewardWindowOptions = {}): RewardWindow {
  // The tests that use this helper count on 30 gold and 20 coins: one type that can be doubled and
  // one that cannot.
  const window = new RewardWindow({ gold: 30, coins: 20 }, options);
  mirvane.meta.displayIfFree({
    focus: 'rewards',
    action: (done) => mirvane.meta.openWindow(done, () => window.open()),
  });
  return window;
}

it('is stored with what was claimed, both in the turn of the claim', async () => {
  const { gold } = mirvane.user;
  open();
  DataLoader.save('zelvora_claimed', true);
  expect(storage.zelvora_claimed).toBeUndefined();
  // One microtask is enough for the write. No timer can run in between, so the claim and the gold
  // reach the storage together.
  await Promise.resolve();
  expect(storage.zelvora_claimed).toBe('true');
  const stored = JSON.parse(String(storage[DataLoaderTypes.ID]));
  expect(stored.gold).toBe(gold + 30);
});

it('gives rewards before its scripts are there, and the flow waits for it', async () => {
  const { gold } = mirvane.user;
  const done = vi.fn();
  mirvane.meta.displayIfFree({
    focus: 'prize',
    actions: [
      (next) => mirvane.meta.openWindow(next, () => openRewards({ gold: 30 })),
      (next) => {
        done();
        next();
      },
    ],
  });
  clock.advance(1000);
  // The gold is already the player's, although no window is in the list yet and the next step of
  // the flow has not run.
  expect([mirvane.user.gold - gold, mirvane.windows.list.length, done.mock.calls.length]).toEqual([30, 0, 0]);
  // The window arrives asynchronously, which advancing the clock does not bring about, so the test
  // polls for it.
  await vi.waitFor(() => expect(mirvane.windows.currentWindow()).toBeInstanceOf(RewardWindow));
  // Still 30: the window that came later shows the rewards and does not give them a second time.
  expect(mirvane.user.gold - gold).toBe(30);
  clock.advance(1000);
  expect(done).not.toHaveBeenCalled();
  mirvane.windows.currentWindow()!.close();
  stage.frame(0.1, 30);
  clock.advance(1000);
  expect([done.mock.calls.length, mirvane.meta.isFocused()]).toEqual([1, false]);
});

it('lets the counters follow when it is closed from above, and tells its owner once', () => {
  const told: string[] = [];
  // The follow-up of gold calls this method on the user, so it can be replaced here. Coins
  // announce themselves through an event.
  mirvane.user.onChangeGold = () => told.push('gold');
  mirvane.user.on('changeSoft', () => void told.push('coins'));
  const window = open({ onFinish: () => told.push('finish') });
  // With a second window on top the first is no longer the current one, and nothing can fly out of
  // it.
  new RewardWindow({}).open();
  expect(told).toEqual([]);
  mirvane.windows.closeBottomWindows();
  // Each reward runs its own follow-up and then the onFinish they share, which is cleared at its
  // first run. That is why "finish" stands between gold and coins, and stands there once.
  expect(told).toEqual(['gold', 'finish', 'coins']);
  // An advert was still running.
  const { gold } = mirvane.user;
  window.doubleReward();
  expect(mirvane.user.gold).toBe(gold + 30);
  // Coins were not given again, but their earlier follow-up runs once more with the list. "finish"
  // does not return.
  expect(told).toEqual(['gold', 'finish', 'coins', 'gold', 'coins']);
});

it('calls back when the last picture has arrived', () => {
  const landed: string[] = [];
  const target = new Node();
  target.setContentSize(50, 50);
  stage.scene.addChild(target).setPosition(500, 1200);
  mirvane.aims.registerTarget(['hard', 'soft'], target);
  mirvane.user.onChangeGold = () => landed.push('gold');
  const window = open();
  stage.frame(0.1, 20);
  window.close();
  stage.frame(0.1, 5);
  // The pictures are still on their way: no counter has changed, and the window stays in its
  // parent until they land.
  expect([landed, window.parent !== null]).toEqual([[], true]);
  stage.frame(0.1, 30);
  expect([landed, window.parent]).toEqual([['gold'], null]);
});
