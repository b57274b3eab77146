/*
 * Tries the payments of several portals against invented kits, an invented server and a clock that
 * the tests move by hand. A test starts the payments, opens a purchase and then lets the portal or
 * the server answer first, late or not at all. The questions asked and the server's answers lie in
 * shared variables that are renewed before each test and often changed between two steps. Starting
 * a second time within a test plays a page that is loaded again, with only the stored data left
 * over.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { settled } from '../../../test/settled.ts';
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import type { Payments } from '../../features/monetisation/payments/Payments.ts';
import { PaymentsHistory } from '../../features/monetisation/payments/PaymentsHistory.ts';
import { PaymentsManager } from '../../features/monetisation/payments/PaymentsManager.ts';
import {
  CODE_CANCELLED,
  CODE_SUCCEED,
  type PurchaseCode,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { Timeouts } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';
import { KongregatePayments } from './gamePortals.ts';
import { MicrosoftPayments } from './MicrosoftPayments.ts';
import { MobagePayments } from './MobagePayments.ts';
import { MygamesPayments } from './MygamesPayments.ts';
import { fotoMoney, kreds, mailiki, mobaCoins, oks, votes, yans } from './priceTexts.ts';
import { YandexPayments } from './YandexPayments.ts';

let clock: TestClock;
let asked: string[];
/** What the server says to each method. */
let answers: Partial<Record<string, unknown>>;
/**
 * Filled when the portal's dialogue is opened, so a test must buy before it calls this. A later
 * purchase replaces the callback.
 */
let closeDialogue: (answer: unknown) => void;

/**
 * Creates the payments through the channel, as the game does, on top of whatever the page's
 * storage holds. The type parameter only spares the tests a cast to the portal's own class.
 */
function start<Kind extends Payments = KongregatePayments>(
  source = 'kongregate',
  create: () => Payments = () => new KongregatePayments(),
): Kind {
  useServices(source, { timeouts: new Timeouts() });
  Object.assign(mirvane, {
    notification: { create() {} },
    meta: { ...mirvane.meta, whenFreeFocus: () => {}, isFocused: () => false },
    settings: { language: 'en' },
    user: { ...mirvane.user, id: 'me', haveDeviceId: () => false, haveTmpId: () => false },
    social: {
      getUserID: () => 'me',
      // Runs the callback at once, so payments that wait for the social part are ready when start
      // returns.
      whenInitialized: (_name: string, done: () => void) => done(),
      getAccessToken: () => 'secret',
      isLoggedIn: () => true,
    },
    restClient: {
      post(path: string, body: { openInterval?: number }, onSuccess: (answer: unknown) => void) {
        const [, , method = ''] = path.split('/');
        asked.push(method);
        const answer = answers[method];
        // A method without an entry gets no reply at all, neither success nor failure, which is
        // how the tests play a silent server. An entry that is a function works its answer out
        // from the body.
        if (answer !== undefined) onSuccess(typeof answer === 'function' ? answer(body) : answer);
      },
    },
  });
  mirvane.paymentsHistory = new PaymentsHistory().load();
  mirvane.channel = { payments: create };
  mirvane.flags.videoAdsMainMonetization = false;
  const payments = PaymentsManager.init() as Kind;
  mirvane.payments = payments;
  payments.initialize();
  return payments;
}

beforeEach(() => {
  // The clock and the storage are replaced first, so that whatever starts after them meets the
  // test's versions.
  clock = useTestClock();
  usePageStorage();
  useServices('kongregate');
  DataLoader.init();
  asked = [];
  // An empty record means that the server has nothing to restore. All other methods stay silent
  // until a test gives them an answer.
  answers = { restore: {} };
  page.kongregate = {
    mtx: {
      purchaseItemsRemote: (_product: string, callback: (answer: unknown) => void) => {
        closeDialogue = callback;
      },
    },
  } as typeof page.kongregate;
});

afterEach(() => {
  DataLoader.flushAll();
  delete page.kongregate;
});

/**
 * Goes second by second, the clock before the timeouts, so that a timer set during the wait still
 * gets its turn within it.
 */
function pass(seconds: number): void {
  for (let second = 0; second < seconds; second++) {
    clock.advance(1000);
    mirvane.timeouts.update(1);
  }
}

// Roubles are cut, so 4.99 gives 99, while kreds are rounded up to 5. For votes the last digit
// picks the word: 71 ends in 1 and takes the singular, but 14 lies between 10 and 20 and takes the
// last form although it ends in 4.
it.each([
  [votes, 0.99, '2 голоса'],
  [votes, 4.99, '14 голосов'],
  [votes, 24.99, '71 голос'],
  [oks, 4.99, '99**'],
  [mailiki, 4.99, '99 млк'],
  [mobaCoins, 24.99, '2 499 MC'],
  [fotoMoney, 0.1, '0,1 ФМ'],
  [kreds, 4.99, '5 {{'],
  [yans, 99.99, '1999&&'],
])('%o writes %d as "%s"', (write, price, expected) => {
  expect(write(price)).toBe(expected);
});

it('test accounts pay next to nothing, also those that sign in after the start', () => {
  vi.stubGlobal('location', { host: '', search: '' });
  portals.mobage.testers = ['1'];
  portals.mygames.testers = ['1'];
  // The second create() meets a social part that only keeps the callback. The sign-in thus happens
  // after the payments exist, and the price read at the end must already know the tester.
  const priceFor = (id: string, source: string, create: () => Payments) => {
    let signIn = () => {};
    start(source, create);
    Object.assign(mirvane.social, {
      getUserID: () => id,
      whenInitialized(_name: string, done: () => void) {
        signIn = done;
      },
    });
    create();
    signIn();
    return Product.Create('gold500')!.loadedPrice;
  };
  const prices = (id: string) => [
    priceFor(id, 'mbga', () => new MobagePayments()),
    priceFor(id, 'mygames', () => new MygamesPayments()),
  ];
  // For a tester mobaCoins writes a flat 1, while inCurrency divides by a thousand and rounds up,
  // which turns 59 into 1.
  expect([prices('1'), prices('2')]).toEqual([
    ['1 MC', '1 ₽'],
    ['299 MC', '59 ₽'],
  ]);
  vi.unstubAllGlobals();
});

it('asks 27 times for the money, and takes the first answer of server and portal', () => {
  const payments = start();
  const codes: PurchaseCode[] = [];
  const buy = () => payments.purchase(Product.Create('gold500')!, (code) => codes.push(code));
  buy();
  pass(1200);
  // The answers have no entry for this method, so the server stays silent through all 1200
  // seconds. The questions come ever so much rarer than one a second: 27 in all.
  expect(asked.filter((method) => method === 'open')).toHaveLength(27);
  closeDialogue({ success: true });
  expect(codes).toEqual([CODE_SUCCEED]);
  // Emptied so that the last check counts the second purchase alone. There the server's answer
  // ends the purchase within the call itself, without the dialogue, and five more seconds bring no
  // further question.
  asked = [];
  answers.open = { paymentId: 'paid' };
  buy();
  expect(codes).toEqual([CODE_SUCCEED, CODE_SUCCEED]);
  pass(5);
  expect(asked).toEqual(['open']);
});

it('one payment never brings two purchases, and one without a number has that which the server names', () => {
  let payments = start();
  // This number is used up beforehand. When the server names it again for the new purchase, that
  // must not pass for an answer, so only the portal's word ends the waiting.
  payments.setConsumed('old');
  answers.open = { paymentId: 'old' };
  const onResult = vi.fn();
  payments.purchase(Product.Create('gold500')!, onResult);
  pass(3);
  expect(onResult).not.toHaveBeenCalled();
  closeDialogue({ success: true });
  const bought = onResult.mock.lastCall![1];
  payments.consumePurchase(bought);
  // The server has no answer for validation yet, so this purchase is saved with its goods given
  // but without a number from the server.
  payments.validate(bought, () => {});
  DataLoader.processSaveQueue();
  // Nobody answers for longer than the server is asked.
  answers = {};
  pass(1500);
  DataLoader.flushAll();
  // The page is loaded again. What the first run saved is all that these payments know of the
  // earlier purchase.
  payments = start();
  const found = vi.spyOn(payments as unknown as { keepFound(): void }, 'keepFound');
  answers = { open: { paymentId: 'new' } };
  payments.purchase(Product.Create('gold500')!, onResult);
  pass(3);
  // The number goes to the earlier purchase that still lacks one. It is consumed at once, and the
  // purchase just opened gets no result from it.
  expect([onResult.mock.calls.length, payments.isConsumed('new')]).toEqual([1, true]);
  // Now the server offers the same number for restoring too. As it is consumed already, nothing
  // may be found and nothing may stay in the ledger.
  answers = { restore: { productId: 'gold500', paymentId: 'new' }, validate: { paymentId: 'new' } };
  closeDialogue({});
  pass(400);
  expect([found.mock.calls, payments.ledger.listGiven()]).toEqual([[], []]);
  expect(mirvane.paymentsHistory.isPayer()).toBe(true);
});

it('knows payments that an older version has left half open', () => {
  const openTime = clock.now();
  // The stored purchase has an item and an opening time but no number of a payment.
  DataLoader.save(DataLoaderTypes.PAYMENTS, {
    consumed: ['own1_2'],
    items: ['gold500'],
    unconfirmed: [{ itemId: 'gold500', openTime }],
  });
  DataLoader.flushAll();
  // Restoring has no answer here, so the number can reach the stored purchase only by way of the
  // two other methods.
  answers = { open: { paymentId: 'named' }, validate: { paymentId: 'named' } };
  const payments = start();
  pass(5);
  expect([payments.isConsumed('named'), payments.ledger.listGiven()]).toEqual([true, []]);
});

it('a purchase at Yandex stays at the store until its goods are kept, and the next one has its turn', async () => {
  const used: string[] = [];
  const paid = (purchaseToken: string, developerPayload: string) => ({
    ...{ purchaseToken, developerPayload, signature: `signed ${purchaseToken}` },
  });
  // The first payload breaks off in the middle of its JSON and stands ahead of the others, so an
  // error in reading it would show if it stopped the rest. The second is consumed already, the
  // third is still owed.
  const purchases = [
    paid('broken', '{"itemId'),
    paid('old', '{"itemId":"gold500"}'),
    paid('new', '{"itemId":"gold500"}'),
  ];
  const store = {
    getCatalog: async () => [{ id: '500gold', priceValue: '99' }],
    getPurchases: async () => purchases,
    purchase: async () => paid('bought', ''),
    consumePurchase: async (token: string) => void used.push(token),
  };
  page.ysdk = { getPayments: async () => store } as unknown as typeof page.ysdk;
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const payments = start<YandexPayments>('yandex', () => new YandexPayments());
  const found = vi.spyOn(mirvane.meta, 'whenFreeFocus');
  // Comes before the first await, because the store's list arrives asynchronously and must find
  // this token marked as used.
  payments.setConsumed('old');
  await settled();
  DataLoader.processSaveQueue();
  // The old purchase is cleared from the store without being given again, and only the new one
  // asks for the player's attention.
  expect([used, found.mock.calls.length]).toEqual([['old'], 1]);
  const result = vi.fn();
  payments.purchase(Product.Create('gold500')!, result);
  await settled();
  expect([result.mock.lastCall![0], used]).toEqual([CODE_SUCCEED, ['old']]);
  payments.consumePurchase(result.mock.lastCall![1]);
  // The store hears that the purchase is used up only when the save queue has run. If the page
  // died before that, the store would still list the purchase and it could be found again.
  DataLoader.processSaveQueue();
  expect(used).toEqual(['old', 'bought']);
  delete page.ysdk;
});

it('the Windows app’s store has the last word, and its first list of prices counts', () => {
  const sent: { method: string }[] = [];
  page.chrome = { webview: { postMessage: (text) => void sent.push(JSON.parse(text)) } };
  portals.microsoft.products = { gold500: '9AAAAAAAAAAA' };
  const payments = start<MicrosoftPayments>('microsoft', () => new MicrosoftPayments());
  const list = (price: string) => ({ products: { '9AAAAAAAAAAA': { price, currencyCode: 'EUR' } } });
  // A list that is an error does not count as the first, so the price of 4,99 after it is taken
  // and the later 9,99 is ignored.
  payments.onInit({ error: 'offline' });
  payments.onInit(list('4,99 €'));
  payments.onInit(list('9,99 €'));
  expect(Product.Create('gold500')!.loadedPrice).toBe('4,99 €');
  const result = vi.fn();
  payments.purchase(Product.Create('gold500')!, result);
  // Carries a cancellation and an error together; the cancellation decides the code.
  const answer = { productId: '9AAAAAAAAAAA', canceled: true, error: 'too' };
  payments.onPurchaseResult(answer as never);
  expect([sent.map(({ method }) => method), result.mock.lastCall![0]]).toEqual([
    ['init', 'purchase'],
    CODE_CANCELLED,
  ]);
  delete page.chrome;
});

it('the Windows app’s store may speak of a purchase before it has listed it, or without', () => {
  page.chrome = { webview: { postMessage() {} } };
  portals.microsoft.products = { gold500: 'FIRST', gold1800: 'SECOND' };
  const payments = start<MicrosoftPayments>('microsoft', () => new MicrosoftPayments());
  // Arrives before any list and before any purchase, so there is no callback to tell. The payment
  // is kept in the ledger as owed.
  payments.onPurchaseResult({ productId: 'FIRST', trackingId: '1' } as never);
  payments.onInit({ products: { FIRST: { price: '5 €' } } });
  const result = vi.fn();
  payments.purchase(Product.Create('gold500')!, result);
  // The player waits for FIRST, so neither result for SECOND may end his purchase. The paid one is
  // written down as owed, the cancelled one leaves no trace there.
  payments.onPurchaseResult({ productId: 'SECOND', trackingId: '2' } as never);
  payments.onPurchaseResult({ productId: 'SECOND', canceled: true } as never);
  expect(result).not.toHaveBeenCalled();
  const owed = payments.ledger.getOrders().owed.map(({ itemId, paymentId }) => [itemId, paymentId]);
  expect(owed).toEqual([
    ['gold500', '1'],
    ['gold1800', '2'],
  ]);
  // Without a product's id the answer is taken to concern the purchase that is under way.
  payments.onPurchaseResult({ canceled: true } as never);
  expect(result.mock.lastCall?.[0]).toBe(CODE_CANCELLED);
  delete page.chrome;
});

it('developers’ Windows devices buy the test product as gold', () => {
  const sent: { productId?: string }[] = [];
  page.chrome = { webview: { postMessage: (text) => void sent.push(JSON.parse(text)) } };
  Object.assign(portals.microsoft, {
    products: { gold500: 'GOLD', testProduct: 'TEST' },
    testDevices: ['dev'],
  });
  const payments = start<MicrosoftPayments>('microsoft', () => new MicrosoftPayments());
  mirvane.platform.getDeviceId = () => 'dev';
  // Both products are listed, so choosing TEST is due to the device and not to a missing price.
  payments.onInit({ products: { GOLD: { price: '5 €' }, TEST: { price: '0 €' } } });
  const result = vi.fn();
  payments.purchase(Product.Create('gold500')!, result);
  payments.onPurchaseResult({ productId: 'TEST', trackingId: '1' } as never);
  // The store is asked for the test product, but the callback gets the product that the player
  // chose, so gold is what he receives.
  expect([sent.at(-1)!.productId, result.mock.lastCall![0]]).toEqual(['TEST', CODE_SUCCEED]);
  expect(result.mock.lastCall![1].itemId).toBe('gold500');
  delete page.chrome;
});
