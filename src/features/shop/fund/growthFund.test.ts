/*
 * Checks the fund with scripted payments and a test player: buying, claiming in order, late and
 * double payments, stored records, and where the fund is offered. Each test begins with a new
 * player at level 10. start() sets up payments, level and a new fund, while restart() reopens the
 * player first, so whatever a test still finds afterwards must have been stored. pay() answers a
 * purchase, and claim() takes all that can be taken.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type ScriptedPayments, usePayments } from '../../../../test/payments.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_FAILED, CODE_SUCCEED } from '../../monetisation/payments/purchaseCodes.ts';
import { GrowthFundTileModel } from '../models/GrowthFundTileModel.ts';
import { SubscriptionTileModel } from '../models/SubscriptionTileModel.ts';
import { Product } from '../Product.ts';
import { GrowthFund } from './GrowthFund.ts';

// Whatever opens rewards in these tests gets the module from the test folder, so no real reward
// window is involved.
vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

const { INSUFFICIENT, WAITING, READY, RECEIVED } = GrowthFund.STATE;

let player: TestPlayer;
let payments: ScriptedPayments;
let fund: GrowthFund;

beforeEach(() => {
  player = new TestPlayer({ rows: ['..'] });
  start(10);
});
afterEach(() => DataLoader.flushAll());

/** What the player reads is one more. */
function start(level: number): void {
  payments = usePayments();
  mirvane.restoreLogics = { GrowthFund };
  mirvane.user.level = level;
  fund = new GrowthFund().start();
  mirvane.growthFund = fund;
}

function restart(level = 10): void {
  player.reopen();
  start(level);
}

/**
 * Buys and answers the latest request, with success unless told otherwise. The random id makes
 * each call a different payment, which the test of paying twice depends on.
 */
const pay = (code: typeof CODE_SUCCEED | typeof CODE_FAILED = CODE_SUCCEED) => {
  fund.buy();
  payments.answers.at(-1)!(code, { itemId: 'growthFund', paymentId: `payment${Math.random()}` });
};
/**
 * The filter goes from the first level to the last, and the fund insists on that order: each level
 * taken makes the next one ready, so a single pass collects all that is due.
 */
const claim = () => fund.levels.filter((level) => fund.takeReward(level)).map(({ reward }) => reward);
const count = (state: number) => fund.levels.filter((level) => level.state === state).length;

it('pays for each level once, in their order, over restarts', () => {
  // The first level pays 550 and the nine after it 450 each, 4600 in all. That sum is known before
  // the purchase, but nothing can be claimed yet.
  expect([fund.isBought(), fund.getTotalWaitingRewards(), claim()]).toEqual([false, 550 + 9 * 450, []]);
  pay(CODE_FAILED);
  expect(fund.isBought()).toBe(false);
  pay();
  restart();
  // At level 10 ten levels are reached, but only the first is ready and nine wait behind it; 39
  // more are out of reach, which makes 49.
  expect([fund.isBought(), count(READY), count(WAITING), count(INSUFFICIENT)]).toEqual([true, 1, 9, 39]);
  // The second level is refused while the first is still due, and the refusal must not spoil the
  // claim that follows.
  expect([fund.takeReward(fund.levels[1]!), fund.takeReward(fund.levels[0]!)]).toEqual([false, true]);
  restart();
  expect([claim(), count(RECEIVED), fund.isRewardReady()]).toEqual([Array(9).fill(450), 10, false]);
  restart(11);
  expect([claim(), claim()]).toEqual([[450], []]);
  restart(60);
  // Level 60 lies beyond the last of the 49 levels. Eleven were taken before, so 49 - 11 = 38
  // remain.
  expect([claim().length, count(RECEIVED)]).toEqual([38, 49]);
});

it('pays what it owes when the server names it before the player', () => {
  start(1);
  fund.updateInfo(3);
  mirvane.user.level = 10;
  // The record 3 means that three levels have been received, so at level 10 there remain 10 - 3 =
  // 7.
  expect(claim().length).toBe(7);
});

it('takes nothing back when it is paid for twice', () => {
  pay();
  claim();
  const { gold } = mirvane.user;
  pay();
  // The second payment becomes 2800 gold, and the ten received levels stay received.
  expect([mirvane.user.gold - gold, count(RECEIVED)]).toEqual([2800, 10]);
});

it('begins with a payment that comes late, and turns a second one into gold', () => {
  const { gold } = mirvane.user;
  // The gold is compared with what there was before the loop. The first payment starts the fund
  // and adds none; the second finds it bought and adds 2800. The restart between them shows that
  // the purchase was kept.
  for (const [paymentId, expected] of [
    ['first', 0],
    ['second', 2800],
  ]) {
    payments.undelivered = [{ itemId: 'growthFund', paymentId: String(paymentId) }];
    player.pass(400);
    expect([fund.isBought(), mirvane.user.gold - gold]).toEqual([true, expected]);
    restart();
  }
});

// The rows sit on both sides of two borders: the offer begins at level 6, and the call for
// attention ends after level 49 while the offer goes on.
it.each([
  { level: 5, offered: false, asks: false },
  { level: 6, offered: true, asks: true },
  { level: 49, offered: true, asks: true },
  { level: 50, offered: true, asks: false },
])('at level $level it is offered: $offered, and asks for attention: $asks', ({ level, offered, asks }) => {
  mirvane.user.level = level;
  mirvane.user.trigger('incLevel');
  expect([fund.isActive(), fund.wantsAttention]).toEqual([offered, asks]);
  // Cleared by hand, so that the last check shows whether the next trigger sets it again.
  fund.wantsAttention = false;
  // Where nobody pays with money, nobody is asked to.
  mirvane.flags.videoAdsMainMonetization = true;
  mirvane.user.trigger('incLevel');
  expect(fund.wantsAttention).toBe(false);
});

// A bought fund without a count reads as 0 levels received. An empty or damaged record reads as
// -1, which keeps it apart from a fund that is bought but untouched.
it.each([
  [{ bought: true }, 0],
  [{ lastReceived: 7 }, 7],
  [{}, -1],
  ['damaged', -1],
])('reads %j as %i', (record, received) => {
  fund.updateInfo(record);
  expect(fund.getInfo()).toBe(received);
  expect(Product.Create('growthFund')!.restoreReward).toEqual({ gold: 2800 });
});

it('is not seen where nobody can pay, nor are packs and the subscription', () => {
  const isSeen = () => [
    new GrowthFundTileModel(Product.Create('growthFund')!).isEnabled(),
    new SubscriptionTileModel(Product.Create('subsMonth')!).isEnabled(),
    mirvane.packManager.isAvailable(),
    fund.wantsAttention,
  ];
  mirvane.user.trigger('incLevel');
  expect(isSeen()).toEqual([true, false, true, true]);
  // Attention was raised by the first trigger and has to be cleared, or the second half would find
  // the old value.
  fund.wantsAttention = false;
  payments.isAvailable = () => false;
  mirvane.flags.update();
  mirvane.user.trigger('incLevel');
  expect(isSeen()).toEqual([false, false, false, false]);
});
