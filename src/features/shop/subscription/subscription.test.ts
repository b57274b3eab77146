/*
 * Plays the subscription through with a scripted store, a server that answers on demand and a
 * clock that the tests move. Each start() loads a new Subscription from the saved record, so
 * reopen() stands for another run of the game and shows what was really stored. Gifts are measured
 * by the player's energy.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type ScriptedPayments, usePayments } from '../../../../test/payments.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { AndroidPlatform } from '../../../boot/platform/channels/AndroidPlatform.ts';
import { ONE_DAY, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { SLOT_MAIN } from '../../../levels/slots.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_CANCELLED, CODE_SUCCEED } from '../../monetisation/payments/purchaseCodes.ts';
import { Product } from '../Product.ts';
import { Subscription } from './Subscription.ts';

// Vitest lifts this above the imports, so Subscription.ts already receives the replacement.
vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

/**
 * The name is the key under which the token is kept; isSame compares the other three fields.
 */
const TOKEN = { name: 'subsmonth', productId: 'subsmonth', packageName: 'game', purchaseToken: 'proof' };

let player: TestPlayer;
let payments: ScriptedPayments;
let subscription: Subscription;
/** What the game has asked its server, which answers when the test says so. */
let questions: ((answer: unknown) => void)[];

beforeEach(() => {
  player = new TestPlayer({ rows: ['....', '....'] });
  start();
});
afterEach(() => DataLoader.flushAll());

function start(): void {
  payments = usePayments();
  questions = [];
  mirvane.platform = new AndroidPlatform();
  mirvane.restClient.post = (_path, _question, onSuccess) => void questions.push(onSuccess!);
  // Above the 7.5 that AVAILABLE asks of merging games, so that the level does not keep the
  // subscription from being offered.
  mirvane.user.level = 8;
  // The platform has to be set before this, because load() picks the record by the platform's
  // source.
  subscription = new Subscription().load();
  mirvane.subscription = subscription;
}

function reopen(pause = 0): void {
  player.reopen(pause);
  start();
}

function buy(code: typeof CODE_SUCCEED | typeof CODE_CANCELLED = CODE_SUCCEED): void {
  subscription.buy(Product.Create('subsMonth')!, () => {});
  // Answers the latest purchase, so an earlier one that was cancelled does not get in the way.
  payments.answers.at(-1)!(code);
}

const energy = () => mirvane.lives.amount;

it('gives a gift at once and one every day', () => {
  const before = energy();
  buy(CODE_CANCELLED);
  expect([subscription.isActive(), subscription.getLeftTime()]).toEqual([false, undefined]);
  buy();
  // The purchase sets the time of the last gift to 0, which makes one ready; taking it sets the
  // time to now, and a whole day is left.
  expect([subscription.isActive(), subscription.getLeftTime(), energy() - before]).toEqual([
    true,
    ONE_DAY,
    100,
  ]);
  subscription.receiveReward();
  expect(energy() - before).toBe(100);
  // One minute is still missing here; after the next step exactly 0 is left, and that counts as
  // ready.
  reopen(ONE_DAY - ONE_MINUTE);
  expect(subscription.isRewardReady()).toBe(false);
  player.clock.advance(ONE_MINUTE);
  expect(subscription.isRewardReady()).toBe(true);
  subscription.receiveReward();
  expect(subscription.isRewardReady()).toBe(false);
  // After the clock was set back, the next gift is no farther away than any other.
  reopen(-10 * ONE_DAY);
  expect(subscription.getLeftTime()).toBe(ONE_DAY);
});

it('gives what it has shown, also where chance decides', () => {
  let draws = 0;
  // Each draw gives 10 more than the one before, so a second draw would show both in the energy
  // and in the count.
  const setRandomBoostersReward = () => ({ energy: 10 * ++draws });
  mirvane.levelDoors = { setRandomBoostersReward } as unknown as typeof mirvane.levelDoors;
  const before = energy();
  const { energy: shown } = subscription.getGift();
  buy();
  delete mirvane.levelDoors;
  expect([energy() - before, draws]).toEqual([shown, 1]);
});

it.each([false, true])(
  'has a gift and its time both or neither, when the page dies (written: %s)',
  (isWritten) => {
    buy();
    player.clock.advance(ONE_DAY);
    const before = energy();
    subscription.receiveReward();
    // Without this the crash loses the new time and the energy together, and the gift can be taken
    // again.
    if (isWritten) DataLoader.processSaveQueue();
    player.crash();
    start();
    expect([energy() - before, subscription.isRewardReady()]).toEqual(isWritten ? [100, false] : [0, true]);
  },
);

it('keeps the gift while there is no room, and takes it home from a journey', () => {
  while (player.game.map.countEmptySlots() > 0)
    player.game.spawn([{ code: 'wood', stage: 0 }], { x: 0, y: 0 });
  buy();
  // The purchase counts although the board is full: receiveReward returns before it touches the
  // time, so the gift stays ready.
  expect([subscription.isActive(), subscription.isRewardReady()]).toEqual([true, true]);
  // On a journey hasRoom is not asked, and the reward goes to the pocket of the main world.
  vi.spyOn(mirvane.travelBook, 'isExpedition').mockReturnValue(true);
  subscription.receiveReward();
  expect(subscription.isRewardReady()).toBe(false);
  expect(mirvane.pockets[SLOT_MAIN]!.bubbles.length).toBe(1);
});

it('believes the server, but not what was asked before a purchase', () => {
  subscription.reload();
  expect(questions).toEqual([]);
  subscription.addPurchaseTokens([TOKEN]);
  // The same token again is not new, so it leads to no second question.
  subscription.addPurchaseTokens([TOKEN]);
  expect(questions.length).toBe(1);
  buy();
  // This was asked when purchases was still 0; now it is 1, and the answer is dropped.
  questions[0]!({ active: false });
  expect(subscription.isActive()).toBe(true);

  // Long enough for the reloads 1, 3, 5 and 10 minutes after a purchase, but too short for the
  // half-hourly one.
  player.clock.advance(20 * ONE_MINUTE);
  questions.at(-1)!({ active: true });
  reopen();
  subscription.reload();
  const onUpdate = vi.fn();
  subscription.on('update', onUpdate);
  // An answer without 'active' ends the subscription. The repeated one is taken too, as nothing
  // was bought in between, hence two updates.
  questions[0]!({});
  questions[0]!({});
  expect([subscription.isActive(), onUpdate.mock.calls.length]).toEqual([false, 2]);
});

it('reads old records, and those of its own channel alone', () => {
  const time = player.clock.now() - ONE_MINUTE;
  subscription.updateInfo({ facebook: { active: true } });
  expect(subscription.isActive()).toBe(false);
  // An id counts as active, and lastRewardTime is read where rewardTime is missing; getInfo gives
  // both back in the present form.
  subscription.updateInfo({ android: { id: 'old', lastRewardTime: time } });
  expect(subscription.getInfo()).toEqual({ android: { active: true, rewardTime: time, tokens: {} } });
});

// The first two rows lie on either side of the limit of 7.5, which is itself enough. The source
// 'ravave' has no list of games, so even level 20 does not help.
it.each([
  ['android', 7.49, false],
  ['android', 7.5, true],
  ['ravave', 20, false],
  ['ios', 20, false],
])('on %s at level %d it is offered: %s', (source, level, expected) => {
  mirvane.platform = { source, oneOf: () => false } as unknown as AndroidPlatform;
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(level);
  expect(subscription.isAvailable()).toBe(expected);
});
