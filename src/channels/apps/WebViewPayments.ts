/*
 * Sells products through a store plugin and brings its answers together with the ledger and the
 * server. The start goes by steps in takeNextStep: the store itself, the prices of consumables,
 * those of subscriptions, then the subscription tokens. Answers that succeed mark their step as
 * done and ask for the next one. A purchase leaves through _purchase, returns as text to
 * onStoreResult, and is checked with the server by validate and confirm. Google purchases that
 * were paid for but never arrived are looked for by _restore.
 */
import { EXCHANGE_RATES } from '../../boot/exchangeRates.ts';
import {
  type PurchaseAnswers,
  type PurchaseKind,
  type PurchasesPlugin,
  page,
} from '../../boot/platform/kits.ts';
import { director } from '../../engine/Director.ts';
import { host } from '../../engine/host.ts';
import { timeredThrottle } from '../../engine/util/callbacks.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { decodeWebViewData } from '../../engine/util/page.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { numberPayment } from '../../features/monetisation/ledger/numberPayment.ts';
import { Payments } from '../../features/monetisation/payments/Payments.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  PENDING_PURCHASE,
  type PurchaseCallback,
  type PurchaseRecord,
  RESTORE_CHECK,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { formatPrice } from '../../framework/ui/text/formatNumbers.ts';
import { mirvane } from '../../mirvane.ts';
import {
  getProof,
  isNumber,
  readPurchases,
  readRecords,
  readToken,
  type StorePurchase,
  toAmount,
  toToken,
} from './storeRecords.ts';

const RETRY = parseInterval('2 minutes');
/**
 * Milliseconds for the throttle of continueStart, which store answers, a return to the game and
 * the interval may all call close together.
 */
const CHECK_PAUSE = 1000;

/** Sells through the store of the app around the game. */
export class WebViewPayments extends Payments {
  /**
   * The kinds whose prices have come. None is ever taken out again, and both the start and
   * _purchase go by it.
   */
  private readonly refreshed = new Set<PurchaseKind>();
  private hasReadTokens = false;
  private currencyCode: string | undefined;
  /**
   * Kept until the store has started for the first time, then called once and forgotten.
   */
  private onStarted: (() => void) | undefined;
  /** The store starts in steps. Each that fails has its next attempt later, and those after it wait. */
  private readonly continueStart = timeredThrottle(CHECK_PAUSE, () => this.takeNextStep());

  constructor(protected readonly plugin: PurchasesPlugin) {
    super();
  }

  protected get isApple(): boolean {
    return mirvane.platform.traits.store === 'apple';
  }

  /** What the app may call: nothing else of the payments is open to it. */
  protected getAnswers(): PurchaseAnswers {
    return {
      onInitialized: (success, error) => this.onInitialized(success, error),
      onProductRequestSuccess: (kind, products) => this.onPrices(kind, products),
      onProductRequestFailure: (kind, error, message) =>
        console.log(`No prices of ${kind}:`, decodeWebViewData(error), decodeWebViewData(message) ?? ''),
      onPurchaseResult: (code, purchase, error) => this.onStoreResult(code, purchase, error),
    };
  }

  override load(): this {
    // The handlers must be in place before the plugin is asked for anything, as its answers come
    // through them.
    page.purchaseAnswers = this.getAnswers();
    for (const product of Object.values(mirvane.config.products))
      product.loadedId = this.nameInStore(product);
    return super.load();
  }

  private nameInStore({ id }: Pick<Product, 'id'>): string | undefined {
    // The same product can have a different name in each store, and may lack one.
    return this.isApple ? id?.ios : id?.android;
  }

  override skipSocialCheck(): boolean {
    return true;
  }

  /** There are countries where this store sells nothing. */
  override isAvailable(): boolean {
    const { platform, settings } = mirvane;
    return platform.traits.storeClosedFor !== settings.language;
  }

  // ---- the start of the store

  protected override init(done: () => void): void {
    const { flags, platform, settings, timeouts } = mirvane;
    this.onStarted = done;
    director.on('show', () => this.continueStart(), this);
    // Brings back a step that has failed. Once all of them are done, the interval finds nothing
    // more to do.
    timeouts.setInterval(() => this.continueStart(), RETRY);
    // isAvailable depends on the language, so a change of it can open or close the store. The flag
    // is reset before the flags are updated.
    if (platform.traits.storeClosedFor)
      settings.on('updateLanguage', () => {
        flags.videoAdsMainMonetization = false;
        flags.update();
      });
    this.plugin.init?.();
  }

  /**
   * Takes the first step that is not done yet. If the prices of subscriptions fail, for example,
   * that failure is only logged; the next call finds the consumables done and asks for
   * subscriptions again.
   */
  private takeNextStep(): void {
    const { plugin, refreshed } = this;
    if (!this.initialized) plugin.init?.();
    else if (!refreshed.has('consumable')) plugin.refresh?.('consumable');
    else if (!refreshed.has('subscription')) plugin.refresh?.('subscription');
    else if (!this.hasReadTokens) this.readTokens();
  }

  private onInitialized(success: boolean, error?: string): void {
    if (!success) {
      console.log('The store has not started:', decodeWebViewData(error));
      // onStarted stays as it is, so a later attempt that succeeds still calls it.
      this.setInitialized(false);
      return;
    }
    const { onStarted } = this;
    // Emptied before the call, so that a repeated success cannot start the game's part twice.
    this.onStarted = undefined;
    onStarted?.();
    if (!this.initialized) this.setInitialized(true);
    this.continueStart();
  }

  private onPrices(kind: PurchaseKind, text: string): void {
    const { products } = mirvane.config;
    for (const { name, price, price_currency_code: code, price_amount_micros: micros } of readRecords(text)) {
      const key = Product.SearchProductId(String(name));
      // A record that names no configured product, or lacks a text for its price or currency, is
      // passed over and the rest still count. Object.hasOwn keeps a name such as 'toString' from
      // finding something inherited.
      if (!Object.hasOwn(products, key) || typeof price !== 'string' || typeof code !== 'string') continue;
      Object.assign(products[key]!, {
        loadedPrice: price,
        loadedCurrencyCode: code,
        loadedPriceAmount: toAmount(micros),
      });
      // The first currency that the store names stays, and calcLoadedPrice converts into it.
      this.currencyCode ??= code;
    }
    // The kind counts as done even if none of the records was usable.
    this.refreshed.add(kind);
    this.continueStart();
  }

  private readTokens(): void {
    // Here the plugin answers by its return value, not through a handler.
    const answer = readRecords(this.plugin.getSubscriptionsTokens?.());
    // One error rejects the whole answer. hasReadTokens stays false then, and a later step reads
    // again.
    const failure = answer.find(({ error }) => error);
    if (failure) {
      console.log('No proofs of subscriptions:', failure.error);
      return;
    }
    const tokens = answer.map(readToken).filter((token) => token !== undefined);
    if (tokens.length > 0) mirvane.subscription.addPurchaseTokens(tokens);
    this.hasReadTokens = true;
  }

  protected addSubscriptionTokens(purchases: readonly StorePurchase[]): void {
    if (mirvane.platform.traits.subscription !== 'store') return;
    const tokens = purchases.map(toToken).filter((token) => token !== undefined);
    if (tokens.length > 0) mirvane.subscription.addPurchaseTokens(tokens);
  }

  // ---- buying

  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    const { plugin, refreshed } = this;
    // A consumable needs only the first list of prices, a subscription both. Until they have come,
    // the purchase fails without reaching the store.
    if (!refreshed.has('consumable') || (product.type === 'subscription' && !refreshed.has('subscription'))) {
      console.log('The store has no prices yet');
      onResult(CODE_FAILED, product);
      return;
    }
    const name = this.nameInStore(product) ?? '';
    if (!plugin.hasProductByName(name))
      throwAsync(`Product '${name}' not configured correctly (please check the store product settings)`);
    if (!Product.Create(name)?.loadedPrice) throwAsync(`Product '${name}' has not loaded price`);
    plugin.purchase(name);
  }

  /** What the store says of one purchase. With its money comes its number. */
  private read(text: string | undefined): StorePurchase | undefined {
    // Only the first record counts, as the text is about one purchase.
    const [purchase] = readPurchases(text);
    const { itemId, orderId, standIn } = purchase ?? {};
    // The ledger may know the purchase under standIn from a time when it had no order id. All
    // three values are needed to pass from that id to the new one.
    if (itemId && orderId && standIn) numberPayment(this.ledger, itemId, standIn, orderId);
    return purchase;
  }

  private onStoreResult(code: string, text?: string, error?: string): void {
    // Read first, so that the ledger has the order id before the result is reported.
    const purchase = this.read(text);
    const reason = decodeWebViewData(error);
    console.log(`Store: ${code}, order ${purchase?.paymentId}`, reason ?? '');
    if (code === 'success') this.onSuccess(purchase);
    else if (code === 'pending') {
      // The server is told without callbacks, so its answer changes nothing here; the player hears
      // at once that the purchase is pending.
      if (purchase) this.confirm({ ...purchase, pending: true });
      this.onPurchaseResult(PENDING_PURCHASE, purchase);
    } else this.onPurchaseResult(code === 'cancel' ? CODE_CANCELLED : CODE_FAILED, purchase, reason);
    // An item that the store still counts as owned was bought but not used up, so a restore looks
    // for it.
    if (reason === 'item already owned') this.restoreThrottled();
  }

  private onSuccess(purchase: StorePurchase | undefined): void {
    if (purchase) this.addSubscriptionTokens([purchase]);
    // Which purchase it was, only a look at the store can tell; Apple's cannot be looked at.
    this.onPurchaseResult(purchase || this.isApple ? CODE_SUCCEED : RESTORE_CHECK, purchase);
  }

  // ---- the server's word

  private isServerAsked(): boolean {
    // For other stores `confirm` succeeds at once, without an id.
    return ['google', 'apple'].includes(mirvane.platform.traits.store);
  }

  override validate(purchase: PurchaseRecord, onSuccess: () => void, onFailure?: () => void): void {
    this.confirm(
      purchase,
      (paymentId) => {
        const { itemId, paymentId: known } = purchase;
        // If the purchase is known as 'x', which isNumber refuses, and the server answers 'y', the
        // ledger goes from 'x' to 'y' and the purchase takes 'y' as well. This has to come before
        // the ledger confirms, because that uses purchase.paymentId.
        if (itemId && known && paymentId && !isNumber(known)) {
          numberPayment(this.ledger, itemId, known, paymentId);
          purchase.paymentId = paymentId;
        }
        // When the server was asked but named no id, the ledger is left alone, though onSuccess
        // still runs. When it was not asked, the purchase is confirmed under the id that it
        // already has.
        if (paymentId || !this.isServerAsked())
          this.ledger.confirm(purchase, purchase.paymentId ?? paymentId);
        // Fills in the id of a purchase that had none, before onSuccess can look at it.
        purchase.paymentId ??= paymentId;
        onSuccess();
      },
      onFailure,
    );
  }

  /**
   * Tells the server of a purchase, and hears under which id it is known there. Of some stores it knows nothing, and
   * they are believed.
   */
  private confirm(
    purchase: PurchaseRecord & { pending?: boolean },
    onSuccess: (paymentId?: string) => void = () => {},
    onFailure: () => void = () => {},
  ): void {
    const { restClient, user } = mirvane;
    if (!this.isServerAsked()) {
      onSuccess();
      return;
    }
    const { itemId = '', isRestored, pending } = purchase;
    // Later entries win: a field that getProof returns replaces one of the same name above it.
    const question = {
      ...{ userid: user.id, restore: isRestored, itemId, pending },
      ...getProof(purchase as StorePurchase),
      ...(this.isApple
        ? { platform: 'apple' }
        : { platform: 'google', purchaseState: (purchase as StorePurchase).purchaseState }),
      errorInJson: true,
      type: Product.Create(itemId)?.type,
    };
    restClient.post('/purchasevalidator/validate/', question, (answer) => {
      // An answer that is no record counts as a refusal, just like one with an error.
      if (!isRecord(answer) || answer.error) {
        console.log(`Order ${purchase.paymentId} is not confirmed:`, isRecord(answer) ? answer.error : '');
        onFailure();
        return;
      }
      const receipt = isRecord(answer.receipt) ? answer.receipt : {};
      // The order id of the receipt goes first, then either spelling of the transaction id. A
      // number becomes text, 1000 turning into '1000', and undefined stays undefined for
      // `validate` to tell apart.
      const paymentId = receipt.orderId ?? answer.transaction_id ?? answer.transactionId;
      onSuccess(paymentId === undefined ? undefined : String(paymentId));
    });
  }

  // ---- what was paid for and got lost

  protected override _restore(): void {
    // Only Google's store can be asked this way; on Apple's the player restores through
    // restoreIOS.
    if (mirvane.platform.traits.store !== 'google') return;
    const purchase = this.read(this.plugin.restore?.());
    const product = purchase && Product.Create(purchase.name);
    // Without a number it may still be unpaid.
    if (!product || !purchase.orderId) return;
    console.log(`Store: order ${purchase.paymentId} has not come`);
    // A subscription counts by its token, while other products go to keepFound.
    if (product.type === 'subscription') this.addSubscriptionTokens([purchase]);
    else this.keepFound(purchase);
  }

  protected override _consume({ paymentId }: PurchaseRecord): void {
    // A payment whose id isNumber refuses is not reported to the store as used up.
    if (paymentId && isNumber(paymentId)) this.plugin.consumePurchase?.(paymentId);
  }

  // ---- reports

  override logPurchase(purchase: StorePurchase): void {
    const { adjust, platform, user } = mirvane;
    const product = Product.Create(purchase.name ?? purchase.itemId ?? '');
    const ofPurchase = [toAmount(purchase.price_amount_micros), purchase.price_currency_code] as const;
    const ofStore = [product?.loadedPriceAmount, product?.loadedCurrencyCode] as const;
    // Amount and currency always come from the same source. If the purchase says 4.99 without a
    // currency and the product was loaded with 5.49 EUR, 5.49 EUR is reported. An amount of 0
    // counts as missing. The last resort is the configured price in USD, or 0 for an unknown
    // product.
    const [value, currency] = [ofPurchase, ofStore].find(([amount, code]) => amount && code) ?? [
      product?.price ?? 0,
      'USD',
    ];
    const price = { value: value!, currency: String(currency) };
    const { listeners } = platform.traits;
    // Firebase and Facebook hear of it only where the platform lists them; `adjust` does whenever
    // it is there.
    if (listeners.includes('webFirebase'))
      mirvane.firebase?.logEvent('purchase', { ...price, transaction_id: `${user.id}_${host.now()}` });
    if (listeners.includes('facebookPurchases'))
      page.FacebookPlugin?.logPurchase?.(price.value, price.currency);
    adjust?.logPurchase(purchase.paymentId ?? '', price.value, price.currency);
  }

  override calcLoadedPrice(amount: number): string {
    const rates: Partial<Record<string, number>> = EXCHANGE_RATES;
    const rate = rates[this.currencyCode ?? ''];
    // Rounded up to whole units: at a rate of 1.1 to EUR, 4.99 gives 5.489 and shows as '6.00
    // EUR'. Before the store has named a currency, or without a rate for it, the amount stays in
    // USD.
    return rate ? `${Math.ceil(amount * rate)}.00 ${this.currencyCode}` : formatPrice(amount, 'USD');
  }
}
