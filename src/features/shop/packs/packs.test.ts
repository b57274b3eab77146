/*
 * Plays the sale of the beginner packs from level to level with scripted payments and a clock that
 * the tests move. Every test starts with a new player and a freshly loaded PackManager, and reopen
 * repeats that over the stored record. Checked are the order and timing of the offers, packs
 * delivered late, and how often the window may come up.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type ScriptedPayments, usePayments } from '../../../../test/payments.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { ONE_DAY } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { getLevelThreshold } from '../../../levels/levelThresholds.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_CANCELLED, CODE_SUCCEED } from '../../monetisation/payments/purchaseCodes.ts';
import { PackManager } from './PackManager.ts';

// Gold must still arrive with this replacement, as the second test counts it.
vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

const HOUR = ONE_DAY / 24;

let player: TestPlayer;
let payments: ScriptedPayments;
let packs: PackManager;

beforeEach(() => {
  player = new TestPlayer({ rows: ['....', '....'] });
  start();
});
afterEach(() => DataLoader.flushAll());

/**
 * PackManager is registered for restored purchases, and its OnRestoreSuccess goes through
 * mirvane.packManager, so both have to be in place before a late pack arrives.
 */
function start(): void {
  payments = usePayments();
  mirvane.restoreLogics = { PackManager };
  packs = new PackManager().load();
  mirvane.packManager = packs;
}

/**
 * Restarts the game after a pause in milliseconds; a negative one sets the clock back. The
 * payments are new as well, so their answers count from 0 again.
 */
function reopen(pause = 0): void {
  player.reopen(pause);
  start();
}

/**
 * Takes the level with its progress as the fraction: 8.2 is level 8 with a fifth of the experience
 * it needs, rounded up so as not to fall short of the mark.
 */
function reach(level: number): void {
  mirvane.user.level = Math.floor(level);
  mirvane.user.exp = Math.ceil((level % 1) * getLevelThreshold(mirvane.user.level));
}

const offered = () => (packs.isAvailable() ? packs.get()?.itemId : undefined);

it('offers one pack after the other, each at its level and a day after the one before', () => {
  reach(6.1);
  expect(offered()).toBeUndefined();
  reach(6.2);
  expect(offered()).toBe('starterPack0');
  packs.buy(() => {});
  payments.answers[0]!(CODE_CANCELLED);
  expect(offered()).toBe('starterPack0');

  const onBought = vi.fn();
  packs.buy(onBought);
  payments.answers[1]!(CODE_SUCCEED);
  reach(8.2);
  // The level would do for the second pack, but its day has only begun.
  expect([onBought.mock.calls.length, offered()]).toEqual([1, undefined]);
  // One minute is missing. The level is then put too low before that minute passes, so that the
  // level alone holds the pack back.
  reopen(ONE_DAY - 60_000);
  reach(8.1);
  player.clock.advance(60_000);
  expect(offered()).toBeUndefined();
  reach(8.2);
  expect(offered()).toBe('starterPack');
  const isExpedition = vi.spyOn(mirvane.travelBook, 'isExpedition').mockReturnValue(true);
  expect(offered()).toBeUndefined();
  isExpedition.mockRestore();
  mirvane.flags.videoAdsMainMonetization = true;
  expect(offered()).toBeUndefined();
});

it('goes on with a pack that comes late, but only once', () => {
  reach(11);
  const { gold } = mirvane.user;
  packs.buy(() => {});
  // The purchase is first reported as cancelled, and the same pack turns up afterwards as paid but
  // undelivered.
  payments.onPurchaseResult(CODE_CANCELLED);
  payments.undelivered = [{ itemId: 'starterPack0', paymentId: 'late' }];
  player.pass(400);
  expect([packs.getInfo(), mirvane.user.gold - gold]).toEqual([{ used: 1 }, 50]);
  payments.undelivered = [{ itemId: 'starterPack0', paymentId: 'again' }];
  player.pass(400);
  // The second delivery still pays its 50 gold, but used stays at 1: the pack now expected is
  // starterPack, not starterPack0.
  expect([packs.getInfo(), mirvane.user.gold - gold]).toEqual([{ used: 1 }, 100]);
});

it('asks the poor every hour and all others every three days, also after the clock was set back', () => {
  const due = (gold: number) => {
    mirvane.user.gold = gold;
    return packs.needDisplayWindow();
  };
  // Never shown counts as time 0, which is far more than three days ago.
  expect(due(1000)).toBe(true);
  packs.updateShowTime();
  player.clock.advance(HOUR + 1);
  // One millisecond over the hour, since the pause has to be longer than the interval. 99 gold is
  // poor, 100 no longer is.
  expect([due(99), due(100)]).toEqual([true, false]);
  player.clock.advance(3 * ONE_DAY);
  expect(due(100)).toBe(true);

  packs.updateShowTime();
  reopen(-10 * ONE_DAY);
  // The stored time now lies ten days ahead, and loading has to bring it back to the present. Had
  // it stayed, the check an hour later would still see a negative pause.
  expect(due(99)).toBe(false);
  reopen(HOUR + 1);
  expect(due(99)).toBe(true);
});
