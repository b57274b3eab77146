/*
 * Sells through the payments kit of Instant Games. The store is kept only once it reports itself
 * ready; then both catalogues are asked for and the start is declared done. A purchase and a
 * restore wrap the kit's payment in the same kind of record, from which validation later takes the
 * signed request and consumption the token. Failures go through one reporter, which logs the codes
 * listed for the event by name.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { portals } from '../../boot/config/portals.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { type InstantPayment, type InstantStore, page } from '../../boot/platform/kits.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Payments } from '../../features/monetisation/payments/Payments.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
  type PurchaseRecord,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { mirvane } from '../../mirvane.ts';
import { isTester } from './priceTexts.ts';

const { INSTANT } = EVENTS.STATS;
const NOT_THERE = 'InstantPayments.NotAvailable';
const CLOSED = 'USER_INPUT';
const SOON = parseInterval('10 seconds');
const LATER = parseInterval('2 minutes');

const GENERAL = ['CLIENT_UNSUPPORTED_OPERATION', 'PAYMENTS_NOT_INITIALIZED', 'NETWORK_FAILURE'];
const OF_DIALOGUES = [...GENERAL, 'INVALID_PARAM', 'INVALID_OPERATION', CLOSED];
/** What is told by its name, by the event; everything else is "OTHER". */
const CODES: Record<string, readonly string[]> = {
  [INSTANT.CATALOG]: [...GENERAL, 'PENDING_REQUEST'],
  [INSTANT.SUBSCRIPTION_CATALOG]: [...GENERAL, 'PENDING_REQUEST'],
  [INSTANT.PAYMENT]: [...OF_DIALOGUES, 'PAYMENTS_PURCHASE_CREATION_FAILED'],
  [INSTANT.SUBSCRIPTION]: OF_DIALOGUES,
  [INSTANT.CONSUME]: GENERAL,
  [INSTANT.LIST_PURCHASES]: [...GENERAL, 'UNKNOWN'],
  [INSTANT.SUBSCRIPTION_LIST]: ['CLIENT_UNSUPPORTED_OPERATION', 'NETWORK_FAILURE'],
};

interface KitError {
  code?: string;
  message?: string;
}
/**
 * The payment is optional, because a record may come from elsewhere; validate and _consume both
 * cope without it.
 */
type Purchase = PurchaseRecord & { payment?: InstantPayment };

/**
 * Each event reported here needs its row in CODES, or the lookup throws. USER_INPUT after
 * INSTANT.PAYMENT is logged by name, but after INSTANT.CONSUME it is logged as OTHER and also
 * raised with its message. An error without a code counts as OTHER too.
 */
function reportError(event: string, { code = '', message }: KitError): void {
  const isKnown = CODES[event]!.includes(code);
  logEvent(event + (isKnown ? code : 'OTHER'));
  if (!isKnown) throwAsync(`${event}${code} message: ${message}`, 'DebugMessage');
}

/**
 * False as long as the kit is absent or cannot list its methods, so callers need no check of their
 * own.
 */
const supports = (method: string) =>
  page.FBInstant?.getSupportedAPIs?.().includes(`payments.${method}`) ?? false;

/** Instant Games. The store keeps a purchase until it is used up, which it is when the goods are kept. */
export class InstantPayments extends Payments {
  private store: InstantStore | undefined;
  private restoreRunning = false;
  /**
   * Catalogue events that have failed once. Later failures of the same event stay out of the log,
   * and a success after one is logged as SUCCESS_SECOND.
   */
  private readonly reported = new Set<string>();

  constructor() {
    super();
    for (const product of Object.values(mirvane.config.products)) product.loadedId = product.id?.instant;
  }

  override isAvailable(): boolean {
    // Whoever passes isTester sees payments even before the store is ready; a purchase then ends
    // in CODE_FAILED with NOT_THERE.
    return this.store !== undefined || isTester(portals.instant.testers);
  }

  override isSubscriptionsAvailable(): boolean {
    return supports('purchaseSubscriptionAsync');
  }

  protected override init(done: () => void): void {
    mirvane.whenAllInitialized(() => {
      const store = page.FBInstant?.payments;
      if (!store || !supports('purchaseAsync')) return;
      if (this.isSubscriptionsAvailable()) logEvent(INSTANT.SUBSCRIPTION_API);
      store.onReady(() => {
        // Must be set before the catalogues are loaded, since loadCatalogue uses it without a
        // check.
        this.store = store;
        this.loadCatalogue(INSTANT.CATALOG, 'getCatalogAsync');
        this.loadCatalogue(INSTANT.SUBSCRIPTION_CATALOG, 'getSubscribableCatalogAsync');
        mirvane.flags.videoAdsMainMonetization = false;
        done();
      });
    });
  }

  // ---- prices

  private loadCatalogue(
    event: string,
    method: 'getCatalogAsync' | 'getSubscribableCatalogAsync',
    wait = SOON,
  ): void {
    if (!supports(method)) return;
    this.store![method]().then(
      (entries) => {
        if (this.reported.has(event)) logEvent(`${event}SUCCESS_SECOND`);
        for (const { productID, price } of entries) {
          const product = this.getProductByInstantId(productID);
          if (product) product.loadedPrice = price;
          else throwAsync(`${productID} not found`, 'DebugInstantMessage');
        }
      },
      (error: KitError) => {
        if (!this.reported.has(event)) reportError(event, error);
        this.reported.add(event);
        // This call's own wait decides when the next try comes, and that try is given LATER. With
        // the default, failures are followed by a retry after 10 seconds, then by one every 2
        // minutes until the list arrives.
        host.setTimeout(() => this.loadCatalogue(event, method, LATER), wait);
      },
    );
  }

  private getProductByInstantId(id: string) {
    return Object.values(mirvane.config.products).find((product) => product.id?.instant === id);
  }

  // ---- buying

  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    const { store } = this;
    const productID = product.id?.instant;
    if (!store || !productID) {
      onResult(CODE_FAILED, product, NOT_THERE);
      return;
    }
    const isSubscription = product.type === 'subscription';
    const event = isSubscription ? INSTANT.SUBSCRIPTION : INSTANT.PAYMENT;
    // The two calls differ in shape: a subscription is named by the bare id, a purchase by an
    // object holding it.
    const answer = isSubscription
      ? store.purchaseSubscriptionAsync(productID)
      : store.purchaseAsync({ productID });
    answer.then(
      (payment) => {
        logEvent(`${event}SUCCESS`);
        // Success hands on a new record instead of the product, because validate and _consume need
        // the payment inside it.
        onResult(CODE_SUCCEED, describe(payment, product.itemId));
      },
      (error: KitError) => {
        reportError(event, error);
        // Only the player's closing of the dialogue is a cancellation; every other code is a
        // failure. The error goes along in both cases.
        onResult(error.code === CLOSED ? CODE_CANCELLED : CODE_FAILED, product, error);
      },
    );
  }

  /**
   * The data is spread after the user's id, so a userId inside it would win. No failure handler is
   * passed, so callers hear of answers only.
   */
  private post(path: string, data: object, onAnswer?: (answer: unknown) => void): void {
    const userId = mirvane.user.id;
    mirvane.restClient.post(
      `/instantpayments/${path}/`,
      { userId, ...data },
      onAnswer,
      undefined,
      asPlayer(),
    );
  }

  /**
   * Success depends on the server answering exactly "ok". After any other answer nothing is
   * called.
   */
  override validate({ payment }: Purchase, onSuccess: () => void): void {
    this.post('validate', { signedRequest: payment?.signedRequest }, (answer) => {
      if (answer === 'ok') onSuccess();
    });
  }

  /**
   * Subscriptions are only told to the server and never consumed. Other goods are told of twice
   * when all goes well: first with an empty status, then with "consumed", or with "consume_error"
   * and the error. Without a payment nothing happens.
   */
  protected override _consume({ itemId = '', isRestored: restore, payment }: Purchase): void {
    const product = Product.Create(itemId);
    if (!payment) return;
    if (product?.type === 'subscription') {
      this.post('addsubscriptions', { subscription: payment });
      return;
    }
    // The item may be unknown to the catalogue; both prices are then undefined, and the record
    // falls back to the store's own product id.
    const { loadedPrice: textPrice, price } = product ?? {};
    const record = {
      purchase: payment,
      productCode: product?.itemId ?? payment.productID,
      restore,
      price,
      textPrice,
    };
    const tell = (status: string, error?: unknown) => this.post('addpayment', { ...record, status, error });
    // Sent before the token is used up, so the server is told of the payment even if the store's
    // answer never comes.
    tell('');
    this.store?.consumePurchaseAsync(payment.purchaseToken).then(
      () => {
        logEvent(`${INSTANT.CONSUME}SUCCESS`);
        tell('consumed');
      },
      (error: KitError) => {
        reportError(INSTANT.CONSUME, error);
        tell('consume_error', error);
      },
    );
  }

  /** What has brought its goods is used up once more, without any. */
  protected override _restore(): void {
    const { store } = this;
    // One listing at a time. Both outcomes below clear the flag; if either did not, no later
    // restore could run.
    if (!store || this.restoreRunning) return;
    this.restoreRunning = true;
    store.getPurchasesAsync().then(
      (payments) => {
        this.restoreRunning = false;
        for (const payment of payments) {
          const product = this.getProductByInstantId(payment.productID);
          // Payments whose id matches no product of the configuration are passed over, and so stay
          // unconsumed in the store.
          if (product) this.keepFound(describe(payment, Product.SearchProductId(payment.productID)));
        }
      },
      (error: KitError) => {
        this.restoreRunning = false;
        reportError(INSTANT.LIST_PURCHASES, error);
      },
    );
  }

  /** A list that has failed says nothing of the subscription. */
  override getSubscriptionStatus(_request: object, callback: (answer: unknown) => void): void {
    // Without a store nothing is asked and the callback is not called, just as after a failure.
    this.store?.getSubscriptionsAsync().then(
      (subscriptions) => {
        logEvent(`${INSTANT.SUBSCRIPTION_LIST}SUCCESS`);
        callback({ active: subscriptions.length > 0 });
      },
      (error: KitError) => reportError(INSTANT.SUBSCRIPTION_LIST, error),
    );
  }
}

/**
 * Stands below the class, which works because it is called from methods only, after the module has
 * been evaluated.
 */
const describe = (payment: InstantPayment, itemId: string): Purchase => ({
  ...{ itemId, payment, paymentId: payment.paymentID },
});
