/*
 * Runs purchases against a scripted store and checks the gold, the messages and the stored records
 * that result. Each test starts with a fresh player. `log` mixes notification texts with the
 * results of purchase callbacks in the order they came, so one comparison covers both. A restart
 * within a test takes `player.reopen()` followed by `start()`, as the scripted payments and the
 * notification stub have to be set up again. The last tests turn to the payments history and what
 * it says of a player.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type ScriptedPayments, usePayments } from '../../../../test/payments.ts';
import { TestPlayer } from '../../../../test/TestPlayer.ts';
import { showWindows } from '../../../../test/windows.ts';
import { hover } from '../../../engine/listeners.ts';
import { ONE_DAY, ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../../shop/Product.ts';
import { PaymentsHistory } from './PaymentsHistory.ts';
import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  OVERLAY_CANCEL,
  PENDING_PURCHASE,
  PURCHASE_PROCESSING,
  type PurchaseRecord,
} from './purchaseCodes.ts';

vi.mock('../../../framework/rewards/openRewards.ts', () => import('../../../../test/unseenRewards.ts'));

let player: TestPlayer;
let payments: ScriptedPayments;
let log: unknown[];

beforeEach(() => {
  player = new TestPlayer({ rows: ['....', '....'] });
  start();
});
afterEach(() => DataLoader.flushAll());

/**
 * Also called after a reopening within a test. It empties `log`, so anything expected from before
 * the restart has to be compared first.
 */
function start(): void {
  payments = usePayments();
  log = [];
  mirvane.notification = {
    create: (text: string) => log.push(text),
  } as unknown as typeof mirvane.notification;
  // From then on his board is there again at the next start.
  mirvane.user.level = 2;
}

const pass = (seconds: number) => player.pass(seconds);
/**
 * A success is logged as true and any other end as its code.
 */
const buy = (key = 'gold500') => Product.Create(key)!.buy((isBought, result) => log.push(isBought || result));
const countGold = () => mirvane.user.gold;

it('delivers once, whatever the store says, and says again', () => {
  const gold = countGold();
  buy();
  buy('gold1800');
  // Both entries come from the second purchase, which is refused while the first is open. The
  // first has logged nothing yet.
  expect(log).toEqual(['Product.PurchaseProcessing', PURCHASE_PROCESSING]);
  const [first] = payments.answers;
  first!(CODE_SUCCEED);
  // The repeated answer adds nothing: the gold stays at 200 more, not 400.
  first!(CODE_SUCCEED);
  expect([countGold() - gold, log[2]]).toEqual([200, true]);

  // By now another purchase is open: the first one has no say in it.
  buy('gold1800');
  first!(CODE_SUCCEED);
  first!(CODE_CANCELLED);
  // An answer naming gold500 must not end the open purchase of gold1800 either.
  payments.onPurchaseResult(CODE_SUCCEED, { productId: 'gold500' });
  expect([countGold() - gold, payments.purchaseProduct?.itemId]).toEqual([200, 'gold1800']);
  // The right product ends it: 200 from before and 900 from this one make 1100, and its payment id
  // is remembered.
  payments.answers[1]!(CODE_SUCCEED, { productId: 'gold1800', paymentId: 'p1' });
  expect([countGold() - gold, payments.isConsumed('p1')]).toEqual([1100, true]);
});

// Each row holds a code and all that `log` may then contain. A pending purchase shows no
// notification, so only its code is there.
it.each([
  [CODE_CANCELLED, ['Product.PurchaseCancelled', CODE_CANCELLED]],
  [OVERLAY_CANCEL, ['Product.PurchaseCancelled', OVERLAY_CANCEL]],
  [PENDING_PURCHASE, [PENDING_PURCHASE]],
] as const)('takes %s for an end without goods', (code, told) => {
  const gold = countGold();
  buy();
  payments.onPurchaseResult(code);
  expect([log, countGold()]).toEqual([told, gold]);
});

it('delivers late what was paid for before the page was closed, and only once', () => {
  const gold = countGold();
  buy();
  const late = { itemId: 'gold500', paymentId: 'late' };
  player.reopen();
  start();
  payments.undelivered = [late];
  // A focus holds deliveries back, however much time has passed. Once it is false, the next
  // `showRestore()` brings the goods.
  mirvane.meta.focus = 'lesson';
  pass(301);
  payments.showRestore();
  expect(countGold()).toBe(gold);
  mirvane.meta.focus = false;
  payments.showRestore();
  expect([countGold() - gold, mirvane.paymentsHistory.isPayer()]).toEqual([200, true]);

  // The store still lists the same order after another start. Only the stored payment id can tell
  // that its goods were given, so the gold must not grow again.
  player.reopen();
  start();
  payments.undelivered = [late];
  pass(1000);
  expect(countGold() - gold).toBe(200);
});

it('waits with what comes late until the next start would keep it', () => {
  const gold = countGold();
  // Below level 2 the board would not be there again at the next start, so goods put on it now
  // would be lost.
  mirvane.user.level = 1;
  payments.undelivered = [{ itemId: 'starterPack2', paymentId: 'pack' }];
  payments.restore();
  expect(countGold()).toBe(gold);
  mirvane.user.level = 2;
  payments.showRestore();
  expect(countGold()).toBe(gold + 1000);
});

it('brings all that a new island has waited for, one after the other', () => {
  const gold = countGold();
  mirvane.user.level = 1;
  const ids = Array.from({ length: 28 }, (_, index) => `order${index}`);
  payments.undelivered = ids.map((paymentId) => ({ itemId: 'gold500', paymentId }));
  // Takes a consumed order off the store's list, as a real store would. The empty list at the end
  // thus shows that each of the 28 orders was consumed.
  const _consume = ({ paymentId }: PurchaseRecord) => {
    payments.undelivered = payments.undelivered.filter((purchase) => purchase.paymentId !== paymentId);
  };
  Object.assign(payments, { _consume });
  pass(60);
  expect(countGold()).toBe(gold);
  mirvane.user.level = 2;
  // Ten minutes, in which the player is free now and then.
  for (let moment = 0; moment < 60; moment++) {
    payments.showRestore();
    pass(10);
  }
  // 28 orders of 200 gold make 5600. One lost or given twice would change the sum.
  expect([countGold() - gold, payments.undelivered]).toEqual([28 * 200, []]);
});

it('waits with packs of the main board until the player is back there', () => {
  payments.undelivered = [{ itemId: 'starterPack0', paymentId: 'pack' }];
  const gold = countGold();
  // The expedition is only pretended, so that the same order can be tried away from the main board
  // and then back on it.
  const isExpedition = vi.spyOn(mirvane.travelBook, 'isExpedition').mockReturnValue(true);
  payments.restore();
  payments.showRestore();
  expect(countGold()).toBe(gold);
  isExpedition.mockReturnValue(false);
  payments.showRestore();
  expect(countGold()).toBe(gold + 50);
});

it('gives up a purchase that nobody answers where the player cannot', () => {
  const { platform } = mirvane;
  // Inherits from the real platform and replaces only the traits, so the shared object itself
  // stays unchanged.
  mirvane.platform = Object.assign(Object.create(platform), {
    traits: { ...platform.traits, canLeaveStore: false },
  });
  buy();
  // Nothing has happened after 840 seconds. The next 61 make 901, and by then the purchase has
  // been cancelled without any answer from the store.
  pass(14 * 60);
  expect(log).toEqual([]);
  pass(61);
  expect(log).toEqual(['Product.PurchaseCancelled', CODE_CANCELLED]);
});

it('knows every payment that was delivered, also those of older versions', () => {
  // A record with ids but no `items`: the lengths differ, so 'old' is kept with an empty product
  // name and still counts as consumed.
  DataLoader.save(DataLoaderTypes.PAYMENTS, { consumed: ['old'] });
  payments.load();
  // With 'old' these make 32 ids. The first of them must survive the second `load()`, so old ids
  // may not be pushed out by new ones at this number.
  for (let i = 0; i < 31; i++) payments.setConsumed(`id${i}`);
  payments.load();
  const known = ['old', 'id0', 'id30', undefined].map((id) => payments.isConsumed(id));
  expect(known).toEqual([true, true, true, false]);
});

it('lets the player give up after a while, above all windows', () => {
  const stage = showWindows({ main: ['wait_json'] });
  buy();
  const overlay = stage.scene.children.at(-1)!;
  expect([hover.disabled, mirvane.meta.checkEventNode(overlay)]).toEqual([true, true]);
  const tap = () => (overlay as unknown as { onTap(): void }).onTap();
  stage.frame(0.5, 28);
  // This tap comes too early. It must not be remembered either, as the frames after it still log
  // nothing.
  tap();
  stage.frame(0.5, 24);
  expect(log).toEqual([]);
  // Tapping twice must cancel once: the log ends with a single message and a single code.
  tap();
  tap();
  stage.frame(0.5, 19);
  expect(log).toEqual([]);
  stage.frame(0.5, 3);
  expect([log, overlay.parent, hover.disabled]).toEqual([
    ['Product.PurchaseCancelled', OVERLAY_CANCEL],
    null,
    false,
  ]);
});

/** What was paid, and how many days ago. */
type Paid = [price: number, days: number];
it.each<[Paid[], level: number, status: string, bracket: number, vipDays?: number]>([
  [[], 8, 'nonpayer', 0],
  [[], 7, 'undecided', 0],
  [[[2.99, 1]], 9, 'nonpayer', 0],
  [
    [
      [0.99, 3],
      [1.99, 2],
      [0.99, 1],
    ],
    9,
    'undecided',
    1,
  ],
  [[[29.99, 10]], 9, 'vip', 2, 20],
  [
    [
      [19.99, 2],
      [9.99, 1],
    ],
    9,
    'undecided',
    2,
  ],
  [
    [
      [14.99, 30],
      [14.99, 1],
      [0.99, 1],
    ],
    9,
    'vip',
    3,
    29,
  ],
  [
    [
      [14.99, 31],
      [14.99, 0],
      [0.99, 0],
    ],
    9,
    'undecided',
    2,
  ],
  [[[29.99, 31]], 9, 'nonpayer', 0],
  [[[29.99, 31]], 7, 'undecided', 0],
  [[[99.99, 1]], 9, 'vip', 3, 29],
])('tells from %j at level %i: %s', (paid, level, status, bracket, vipDays) => {
  const now = player.clock.now();
  const old = paid.map(([price, days]) => ({ price, time: now - days * ONE_DAY }));
  const history = new PaymentsHistory().load({
    ids: old.map(() => 'gold500'),
    time: old.map(({ time }) => time),
    price: old.map(({ price }) => Math.floor(price * 100)),
  });
  vi.spyOn(mirvane.user, 'getFloatLevel').mockReturnValue(level);
  const end = history.getVIPExpireDate();
  expect([history.getStatus(), history.classify()]).toEqual([status, bracket]);
  // Without an end `&&` passes undefined on, which matches the rows that leave out the last
  // column.
  expect(end && Math.round((end - now) / ONE_DAY)).toBe(vipDays);
  // The flag outweighs every payment, so even the VIP rows turn into nonpayers.
  mirvane.flags.videoAdsMainMonetization = true;
  expect(history.getStatus()).toBe('nonpayer');
});

it('reads payments of every age', () => {
  const read = (data: unknown) => new PaymentsHistory().load(data).getInfo();
  // No price was stored, so the product's price in the configuration is used, in cents.
  expect(read({ ids: ['gold500'], time: [1000] })).toEqual({ ids: ['gold500'], time: [1000], price: [299] });
  const time = Date.UTC(2020, 0, 1) + 5 * ONE_MINUTE;
  const bought = (facebook: unknown) => ({ time, productId: { facebook } });
  // Only the first entry survives: 'x/' leaves no name after the slash, 7 is no text and 'broken'
  // is no record. Its time, five minutes into 2020, is stored as 5.
  expect(read({ payments: [bought('x/pack500'), bought('x/'), bought(7), 'broken'] })).toEqual({
    ...{ ids: ['pack500'], time: [5], price: [599] },
  });
  expect(read('broken')).toEqual({ ids: [], time: [], price: [] });
  const { paymentsHistory } = mirvane;
  // 26 payments are one more than is kept. The oldest, the only gold500, has to go.
  for (let i = 0; i < 26; i++) paymentsHistory.addPayment(Product.Create(i ? 'gold1800' : 'gold500')!);
  const { ids } = paymentsHistory.getInfo() as { ids: string[] };
  expect([ids.length, ids[0]]).toEqual([25, 'gold1800']);
});
