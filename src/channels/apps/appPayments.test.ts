/*
 * Drives the payments of the Android and iOS channels against two make-believe stores and checks
 * what reaches the player and what the buyer's callback hears. A store's open() puts its door on
 * page and then calls start(), which builds platform, server and payments around it; the store's
 * answers come back through page.purchaseAnswers. Taking the money (charge) and telling the game
 * (confirm) are separate steps, so a test can delay, lose or repeat either. The variables store,
 * player, told and confirmation are shared, and all but player are set anew before each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { buyPack, PACKS, usePacks } from '../../../test/packs.ts';
import { itDeliversOnce, type StoreOnTrial, visit } from '../../../test/purchases.ts';
import type { TestPlayer } from '../../../test/TestPlayer.ts';
import { system } from '../../boot/native/system.ts';
import { Amazon } from '../../boot/platform/channels/Amazon.ts';
import { AndroidPlatform } from '../../boot/platform/channels/AndroidPlatform.ts';
import { IOS } from '../../boot/platform/channels/IOS.ts';
import { type PurchaseKind, type PurchasesPlugin, page } from '../../boot/platform/kits.ts';
import { PaymentsManager } from '../../features/monetisation/payments/PaymentsManager.ts';
import {
  CODE_FAILED,
  OVERLAY_CANCEL,
  PENDING_PURCHASE,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { mirvane } from '../../mirvane.ts';
import { channel } from '../apps.ts';
import type { IOSPayments } from './IOSPayments.ts';

// Vitest lifts this call above the imports, so modules that import openRewards.ts get the one from
// the test folder.
vi.mock('../../framework/rewards/openRewards.ts', () => import('../../../test/unseenRewards.ts'));

/**
 * GoogleStore keeps the number inside the receipt, while AppleStore keeps it beside a receipt that
 * is mere text. readPurchases accepts both forms.
 */
interface Order {
  name: string;
  orderId?: string;
  receipt: unknown;
  productId?: string;
  packageName?: string;
}

/**
 * Of undefined this makes the text "undefined", which is no JSON, so readRecords finds no purchase
 * in it.
 */
const encode = (value: unknown) => encodeURIComponent(JSON.stringify(value));
/** What the game's server says of any purchase. */
let confirmation: object;

/**
 * The store must be on page before this runs, because initialize() may call it at once. The
 * channel is set before PaymentsManager.init() for the same reason.
 */
function start(os: 'Android' | 'iOS'): void {
  system.os = os;
  mirvane.platform = os === 'iOS' ? new IOS() : new AndroidPlatform();
  mirvane.flags.videoAdsMainMonetization = false;
  mirvane.restClient.post = (path, _question, onSuccess) => {
    // Answers within the call itself, and with the confirmation of that moment, so a test may
    // replace it up to the purchase. Other paths get no answer.
    if (path.startsWith('/purchasevalidator/')) onSuccess?.(confirmation);
  };
  mirvane.channel = channel;
  mirvane.payments = PaymentsManager.init();
  mirvane.payments.initialize();
}

class GoogleStore implements StoreOnTrial, PurchasesPlugin {
  isCut = false;
  wanted = '';
  /**
   * Charged and not yet consumed, oldest first. Tests also take orders out and put them back by
   * hand.
   */
  orders: Order[] = [];
  /**
   * Counts charges, not the orders still kept, so a number is not given out twice after an order
   * was consumed.
   */
  private sold = 0;
  /** Steps of the start that fail next. */
  failures: string[] = [];
  steps: string[] = [];
  /**
   * While this is set, requests to consume are lost and the order stays, so restore() shows it
   * again.
   */
  isDeaf = false;

  open(): void {
    page.PurchasesPlugin = this;
    start('Android');
  }

  /**
   * Logs the step and uses up its failure: with failures of ['init'] the first call logs "no init"
   * and returns false, the second logs "init" and returns true.
   */
  private try(step: string): boolean {
    const isFailing = this.failures.includes(step);
    this.steps.push(isFailing ? `no ${step}` : step);
    this.failures = this.failures.filter((each) => each !== step);
    return !isFailing;
  }

  init(): void {
    const isOpen = this.try('init');
    page.purchaseAnswers!.onInitialized(isOpen, isOpen ? '' : 'busy%20now');
  }

  refresh(kind: PurchaseKind): void {
    // The amount is in millionths: toAmount turns 4,990,000 into 4990 and then into 4.99.
    const price = { price: '4,99 €', price_currency_code: 'EUR', price_amount_micros: 4_990_000 };
    const products = [
      { name: '500gold', ...price },
      { name: 'expeditionpack', ...price },
      { name: 'of another game', ...price },
    ];
    if (this.try(kind)) page.purchaseAnswers!.onProductRequestSuccess(kind, encode(products));
    else page.purchaseAnswers!.onProductRequestFailure(kind, 'offline');
  }

  /**
   * Success and failure come back by the same way and differ in shape: a list, or a record with an
   * error.
   */
  getSubscriptionsTokens(): string {
    return encode(this.try('tokens') ? [] : { error: 'offline' });
  }

  hasProductByName(): boolean {
    return true;
  }

  /**
   * Takes no money and gives no answer; the purchase stays open until a test calls charge() and
   * confirm().
   */
  purchase(name: string): void {
    this.wanted = name;
  }

  charge(name = this.wanted): void {
    const orderId = `order${++this.sold}`;
    // The token contains the number, as in "tokenorder1" for "order1"; the tests of proofs and of
    // the log look for it.
    const receipt = { orderId, purchaseToken: `token${orderId}`, productId: name, packageName: 'game' };
    this.orders.push({ name, receipt });
  }

  /** What is not paid yet has no number. */
  confirm(code = 'success', order = this.orders.at(-1)): void {
    // JSON drops a field that is undefined, so a pending record arrives without a number and is
    // known by its token alone. The spread makes a copy, and the kept order retains its number.
    const receipt =
      code === 'pending' ? { ...(order!.receipt as object), orderId: undefined } : order?.receipt;
    page.purchaseAnswers!.onPurchaseResult(code, order && encode({ ...order, receipt }), '');
  }

  /**
   * Shows the oldest order alone, so a later one comes to light only when those before it are
   * consumed.
   */
  restore(): string {
    return this.orders[0] ? encode(this.orders[0]) : '';
  }

  consumePurchase(id: string): void {
    if (this.isCut || this.isDeaf) return;
    this.orders = this.orders.filter(({ receipt }) => (receipt as { orderId: string }).orderId !== id);
  }
}

/** It cannot be asked for what was lost: it tells of everything again, whenever it begins. */
class AppleStore implements StoreOnTrial {
  isCut = false;
  private wanted = '';
  /**
   * Nothing is ever taken out, which is why the next start tells of all of them and why length + 1
   * is a fresh number.
   */
  private orders: Order[] = [];

  open(): void {
    const postMessage = (text: string) => {
      const { action, type, productName } = JSON.parse(text);
      const answers = page.purchaseAnswers!;
      if (action === 'refresh') answers.onProductRequestSuccess(type, encode([]));
      if (action === 'purchase') this.wanted = productName;
      if (action === 'restore') answers.onRestoreSuccess!(encode(this.orders));
      // Only "init" goes further: the game first hears that the store is open, then of every order
      // so far.
      if (action !== 'init') return;
      answers.onInitialized(true);
      for (const order of this.orders) answers.onPurchaseResult('success', encode(order));
    };
    page.webkit = { messageHandlers: { purchase: { postMessage } } };
    start('iOS');
  }

  charge(name = this.wanted): void {
    const orderId = `order${this.orders.length + 1}`;
    this.orders.push({ name, orderId, receipt: 'signed', productId: name, packageName: 'game' });
  }

  confirm(): void {
    page.purchaseAnswers!.onPurchaseResult('success', encode(this.orders.at(-1)));
  }
}

let store: GoogleStore;
let player: TestPlayer;
/**
 * What the callbacks of buy() heard, in order: true for a purchase, otherwise its code.
 */
let told: unknown[];

beforeEach(() => {
  confirmation = { receipt: {} };
  store = new GoogleStore();
  told = [];
});
afterEach(() => {
  DataLoader.flushAll();
  // These would outlive the test, and the next one would find the door of a store that is gone.
  for (const name of ['PurchasesPlugin', 'purchaseAnswers', 'webkit'] as const) delete page[name];
});

const buy = (key = 'gold500') =>
  Product.Create(key)!.buy((isBought, result) => told.push(isBought || result));
const gold = () => mirvane.user.gold;

itDeliversOnce('the store for Android', () => new GoogleStore());
itDeliversOnce('the store of Apple', () => new AppleStore());

it('starts in steps, each of which may fail once', () => {
  store.failures = ['init', 'consumable', 'subscription', 'tokens'];
  player = visit(store);
  buy();
  expect(told).toEqual([CODE_FAILED]);
  player.pass(600);
  // The order matters too: a step that failed is tried again before the next one begins.
  expect(store.steps).toEqual(
    ['init', 'consumable', 'subscription', 'tokens'].flatMap((step) => [`no ${step}`, step]),
  );
  const { loadedPrice, loadedPriceAmount } = Product.Create('500gold')!;
  expect([loadedPrice, loadedPriceAmount]).toEqual(['4,99 €', 4.99]);
  expect(mirvane.payments.calcLoadedPrice?.(30)).toBe('30.00 EUR');
  // The store may also close and open later on; a purchase in between fails at once.
  page.purchaseAnswers!.onInitialized(false);
  buy();
  page.purchaseAnswers!.onInitialized(true);
  buy();
  store.charge();
  store.confirm();
  expect(told).toEqual([CODE_FAILED, CODE_FAILED, true]);
});

it('delivers what was held back as soon as it is paid, and hears of each order once', () => {
  player = visit(store);
  const before = gold();
  buy();
  store.charge();
  store.confirm('pending');
  expect([told, gold() - before]).toEqual([[PENDING_PURCHASE], 0]);
  // The order is delivered but stays in the store, so the game meets it again and must recognise
  // it.
  store.isDeaf = true;
  store.confirm();
  expect(gold() - before).toBe(200);
  // It is told of again while the same product is being bought.
  buy();
  // The old order answers the new purchase: no gold is added, and the buyer is not told that the
  // new one succeeded.
  store.confirm();
  player.pass(400);
  expect([told.length, gold() - before]).toEqual([1, 200]);
  store.charge('1800gold');
  store.confirm();
  store.isDeaf = false;
  store.charge();
  store.confirm();
  player.pass(400);
  // Of the 1300, 200 came with the first order and 200 with the last, which leaves 900 for the
  // other product.
  expect([told, gold() - before, store.orders]).toEqual([[PENDING_PURCHASE, true], 1300, []]);
});

it('brings what was in a lost pack, though another one was looked at before the store was asked', () => {
  for (const [lost, next] of [
    [12, 15],
    [15, 12],
  ] as const) {
    store = new GoogleStore();
    player = visit(store);
    usePacks();
    const before = gold();
    buyPack(lost);
    player.pass(3);
    store.charge();
    // The purchase ends as cancelled though the money is taken, and no answer of the store has
    // told of it.
    mirvane.payments.onPurchaseResult(OVERLAY_CANCEL);
    buyPack(next);
    player.pass(30);
    mirvane.payments.onPurchaseResult(OVERLAY_CANCEL);
    player.pass(30);
    expect(gold() - before).toBe(PACKS[lost]);
  }
});

// Each line is a script, cut at "; " into keys of the steps below. The last one has a comma inside
// a single step.
it.each([
  'looks at another one; its money comes; pays',
  'looks at another one; pays; its money comes',
  'opens the game again; looks at another one; its money comes; pays',
  'opens the game again; looks at another one; pays; its money comes',
  'looks at another one; declines; its money comes',
  'looks at another one; pays and hears of a failure, and its money comes in a lesson',
])('brings what was in a pack that is paid later, when the player %s', (events) => {
  player = visit(store);
  usePacks();
  const before = gold();
  let paid = 0;
  buyPack(12);
  player.pass(3);
  store.charge();
  // Out of the list, so restore() cannot show it before its money comes.
  const late = store.orders.pop()!;
  store.confirm('pending', late);
  const steps: Record<string, () => void> = {
    'opens the game again'() {
      player.crash();
      store.open();
      usePacks();
      player.pass(20);
    },
    'looks at another one': () => buyPack(15),
    // The list of orders is empty here, so the refusal arrives without a record.
    declines: () => store.confirm('cancel'),
    'its money comes'() {
      paid += PACKS[12];
      store.orders.push(late);
      store.confirm('success', late);
    },
    pays() {
      paid += PACKS[15];
      store.charge();
      store.confirm();
    },
    'pays and hears of a failure, and its money comes in a lesson'() {
      paid += PACKS[12] + PACKS[15];
      mirvane.meta.focus = 'lesson';
      store.charge();
      page.purchaseAnswers!.onPurchaseResult('failure');
      // Put in front, so restore() shows the late order before the one just charged.
      store.orders.unshift(late);
      store.confirm('success', late);
      player.pass(30);
      mirvane.meta.focus = false;
      mirvane.payments.showRestore();
      player.pass(300);
    },
  };
  for (const event of events.split('; ')) {
    steps[event]!();
    player.pass(30);
    mirvane.payments.showRestore();
    // Compared after every event, so gold that comes too early, twice or for the wrong pack is
    // noticed at that event.
    expect(gold() - before).toBe(paid);
  }
});

it('takes no later payment for one that never gets a number', () => {
  player = visit(store);
  const before = gold();
  buy();
  const receipt = { purchaseToken: 'present', productId: '500gold', packageName: 'game' };
  // Handed over directly and not kept in the orders: a success whose receipt has a token but no
  // number.
  store.confirm('success', { name: '500gold', receipt });
  expect(gold() - before).toBe(200);
  buy();
  store.charge();
  mirvane.payments.onPurchaseResult(OVERLAY_CANCEL);
  player.pass(30);
  // The second payment is for the same product and must bring its own 200, not pass for the first.
  expect([gold() - before, store.orders]).toEqual([400, []]);
});

it('looks at the store when a success names no purchase; that of Apple cannot be looked at', () => {
  player = visit(store);
  const before = gold();
  buy();
  store.charge();
  page.purchaseAnswers!.onPurchaseResult('success', 'damaged');
  // A text that cannot be read delivers nothing by itself; the gold follows when the store is
  // asked for its orders.
  expect(gold()).toBe(before);
  player.pass(20);
  expect(gold() - before).toBe(200);

  visit(new AppleStore());
  const fresh = gold();
  buy();
  page.purchaseAnswers!.onPurchaseResult('success');
  expect(gold() - fresh).toBe(200);
});

it('asks the server about those stores alone that it knows', () => {
  player = visit(store);
  // Replaced after the visit, because start() sets the platform for Android.
  mirvane.platform = new Amazon();
  const post = vi.spyOn(mirvane.restClient, 'post');
  for (const code of ['pending', 'success']) {
    buy();
    store.charge();
    store.confirm(code);
  }
  expect([post.mock.calls, mirvane.paymentsHistory.isPayer()]).toEqual([[], true]);
});

it('counts nobody as a payer whose purchase the server does not know', () => {
  confirmation = { error: 'unknown purchase' };
  player = visit(store);
  buy();
  store.charge();
  store.confirm();
  // The buyer still gets the goods; only the standing as a payer depends on the server's answer.
  expect([told, mirvane.paymentsHistory.isPayer()]).toEqual([[true], false]);
});

it('knows a subscription by its proof, before anybody hears of the purchase', () => {
  const addPurchaseTokens = vi.fn(() => told.push('proof'));
  for (const each of [store, new AppleStore()]) {
    visit(each);
    // Set after each visit, so that the payments just started find this one. The mock writes into
    // told, which shows whether the proof or the buyer's answer came first.
    mirvane.subscription = { addPurchaseTokens } as unknown as typeof mirvane.subscription;
    buy('subsMonth');
    each.charge();
    each.confirm();
    each.confirm();
  }
  const proof = { name: 'subsmonth', productId: 'subsmonth', packageName: 'game' };
  expect(addPurchaseTokens.mock.calls[0]).toEqual([[{ ...proof, purchaseToken: 'tokenorder1' }]]);
  expect(told.slice(0, 2)).toEqual(['proof', true]);
  const onRestored = vi.fn();
  (mirvane.payments as IOSPayments).restoreIOS(onRestored);
  expect(onRestored.mock.calls).toEqual([[0]]);
  // Apple's receipt is itself the proof, so its text takes the place of the token.
  expect(addPurchaseTokens).toHaveBeenLastCalledWith([{ ...proof, purchaseToken: 'signed' }]);
});

it('prints no receipts', () => {
  player = visit(store);
  const log = vi.spyOn(console, 'log');
  buy();
  store.charge();
  store.confirm();
  // "tokenorder1" would match this as well, so the next line is needed to rule the token out.
  expect(log.mock.calls.flat().join()).toMatch(/order1/);
  expect(log.mock.calls.flat().join()).not.toMatch(/token/);
});
