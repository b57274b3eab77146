import { EVENTS } from '../../../boot/base/events.ts';
import type { SubscriptionToken } from '../../../boot/doors.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { Readiness } from '../../../boot/platform/Readiness.ts';
import { director } from '../../../engine/Director.ts';
import { host } from '../../../engine/host.ts';
import { timeredThrottle, waitNoMore } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import type { GameTimer } from '../../../framework/ui/time/Timeouts.ts';
import { Game } from '../../../levels/Game.ts';
import { mirvane } from '../../../mirvane.ts';
import { PaymentOverlay } from '../../shop/PaymentOverlay.ts';
import { Product } from '../../shop/Product.ts';
import { Subscription } from '../../shop/subscription/Subscription.ts';
import { findProduct, Ledger } from '../ledger/Ledger.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  PENDING_PURCHASE,
  PURCHASE_PROCESSING,
  type PurchaseCallback,
  type PurchaseCode,
  type PurchaseRecord,
  TIMEOUT_CANCEL,
} from './purchaseCodes.ts';

/** Between two looks for lost purchases, and from an answer to the next look. */
const RESTORE_PAUSE = parseInterval('10 seconds');
/** Whoever cannot give a purchase up himself is free again after this. */
const NO_ANSWER = parseInterval('15 minutes');
/** A store that does not confirm a late delivery holds up the next one no longer than this. */
const DELIVERY_LIMIT = parseInterval('5 minutes');

/** What was paid for and has not come yet. */
interface FoundPurchase {
  product: Product;
  purchase: PurchaseRecord;
}

/**
 * Sells through the channel's store: one purchase at a time, and what was paid for and got lost is found again and
 * delivered. Each store is an adapter, which overrides the steps from `init` to `isAvailable`.
 */
export abstract class Payments extends Readiness {
  readonly ledger = new Ledger();
  /** Whoever sells has the last word on a payment after its goods were given, even if its number is known by then. */
  protected readonly confirmsLater: boolean = false;
  purchaseProduct: Product | undefined;
  private purchaseHandler: PurchaseCallback | undefined;
  private cancelTimeout: GameTimer | undefined;
  private found: FoundPurchase | undefined;
  private showRestoreRunning = false;
  /** When the store was last asked for lost purchases. Its answer may take a while. */
  private lookTime: number | undefined;

  /** Looks for lost purchases now, or as soon as the last look is long enough ago. */
  readonly restoreThrottled = timeredThrottle(RESTORE_PAUSE, () => this.restore());

  // ---- what adapters override

  /** Whether the player can buy something now. */
  abstract isAvailable(): boolean;

  /** Asks the store or the server whether the payment is real. Only then the player counts as one who pays. */
  abstract validate(purchase: PurchaseRecord, onSuccess: () => void, onFailure?: () => void): void;

  /** Some stores sell goods alone. */
  isSubscriptionsAvailable(): boolean {
    return true;
  }

  protected _purchase(product: Product, onResult: PurchaseCallback): void {
    onResult(CODE_FAILED, product);
  }

  /** Looks for one purchase that was paid for and not delivered, and hands it to `keepFound`, now or later. */
  protected _restore(): void {}

  /** The store may forget the purchase: what it brought will be there after the game was closed. */
  protected _consume(_purchase: PurchaseRecord): void {}

  /** Some stores know the player without his network. */
  skipSocialCheck(): boolean {
    return false;
  }

  isProductExists(key: string): boolean {
    return Object.hasOwn(mirvane.config.products, key);
  }

  /** An amount as the player reads it, where the store has a currency of its own. */
  calcLoadedPrice?(amount: number): string;
  logPurchase?(purchase: PurchaseRecord): void;
  /** Apple's store is asked for subscriptions only when the player wants it. */
  restoreIOS?(callback: (code: number | false) => void): void;

  // ---- start

  load(): this {
    this.ledger.load();
    return this;
  }

  override initialize(done: () => void = () => {}): void {
    const { timeouts, config } = mirvane;
    director.on('show', () => this.restoreThrottled(), this);
    timeouts.setInterval(
      () => this.restoreThrottled(),
      parseInterval(config.debugMode ? '1 minute' : '5 minutes'),
    );
    super.initialize(() => {
      mirvane.whenAllInitialized(() => this.restoreThrottled());
      done();
    });
  }

  // ---- delivered payments

  isConsumed(paymentId: string | undefined): boolean {
    return this.ledger.isConsumed(paymentId);
  }

  /** The payment is known, and brings nothing more. */
  setConsumed(paymentId: string | undefined): void {
    this.ledger.setConsumed(paymentId);
  }

  /**
   * The goods are in the player's record, and only when that is written the store hears of it: a page that dies in
   * between finds the purchase again, and knows it.
   */
  consumePurchase(purchase: PurchaseRecord): void {
    this.ledger.consume(purchase, !this.confirmsLater && purchase.paymentId !== undefined);
    this.whenKept(() => this._consume(purchase));
  }

  /** When all that was given until now will be there after the game was closed. */
  protected whenKept(callback: () => void): void {
    DataLoader.onSaved(() => {
      if (DataLoader.isKeeping()) callback();
    });
  }

  // ---- buying

  purchase(goods: Product, callback: PurchaseCallback): void {
    if (this.purchaseProduct) {
      callback(PURCHASE_PROCESSING);
      return;
    }
    if (!this.initialized) {
      callback(CODE_FAILED);
      return;
    }
    // The same goods can be bought again while the store still speaks of this purchase.
    const product: Product = Object.assign(Object.create(goods), goods, { openTime: host.now() });
    this.purchaseProduct = product;
    this.purchaseHandler = callback;
    this.ledger.begin(product);
    // The player may leave for the store's own page, and never see this one again.
    DataLoader.processSaveQueue();
    if (!PaymentOverlay.isCancelAvailable()) this.setCancelTimeout(NO_ANSWER);
    const onResult: PurchaseCallback = (...result) => {
      // The store speaks of this purchase, not of the one that may be open by now.
      if (this.purchaseProduct === product) this.onPurchaseResult(...result);
      else {
        const { paymentId } = result[1] ?? {};
        if (paymentId && !this.isConsumed(paymentId)) this.ledger.name(product, paymentId);
        this.restoreLater();
      }
    };
    try {
      this._purchase(product, onResult);
    } catch (error) {
      throwAsync(error);
      onResult(CODE_FAILED, product);
    }
    // What the store has by now was paid for earlier: later nobody could tell in which of them.
    if (this.purchaseProduct === product && this.ledger.isOneOfMany(product)) this.look();
  }

  /**
   * Every answer comes here. The first one that fits ends the open purchase; all others lead to a look at the store,
   * and what they say was paid for comes later. A payment that is known has no say in another purchase.
   */
  onPurchaseResult(
    code: PurchaseCode,
    purchase: PurchaseRecord | undefined = code === CODE_SUCCEED ? this.purchaseProduct : undefined,
    error?: unknown,
  ): void {
    const { ledger, purchaseProduct, purchaseHandler } = this;
    const { paymentId } = purchase ?? {};
    const isSuccess = code === CODE_SUCCEED;
    if (isSuccess && this.isConsumed(paymentId)) {
      this.consumePurchase(purchase!);
      return;
    }
    if (isSuccess && ledger.findOwed(paymentId)) return;
    const id = purchase && (purchase.itemId ?? purchase.productId ?? purchase.loadedId);
    const itemId = id && Product.SearchProductId(id);
    console.log(`Purchase result ${code} for ${itemId}, open: ${purchaseProduct?.itemId}`);
    const isPending = code === PENDING_PURCHASE;
    const isAccepted =
      !!purchaseProduct &&
      (itemId ?? purchaseProduct.itemId) === purchaseProduct.itemId &&
      !((isSuccess || isPending) && ledger.isOfAnother(purchaseProduct, paymentId));
    if (isPending && purchase) this.expectMoney(purchase, isAccepted ? purchaseProduct : undefined);
    if (isAccepted) {
      const { content, openTime } = purchaseProduct;
      if (isSuccess) Object.assign(purchase!, { content, openTime });
      else if ((code === CODE_CANCELLED || code === CODE_FAILED) && error !== TIMEOUT_CANCEL)
        ledger.decline(purchaseProduct);
      this.purchaseProduct = undefined;
      this.purchaseHandler = undefined;
      this.clearCancelTimeout();
      purchaseHandler?.(code, purchase, error);
    } else if (isSuccess && paymentId && ledger.recognise(purchase!)) this.consumePurchase(purchase!);
    else if (isSuccess && paymentId) {
      // It was not paid for in a purchase that is open. The player gets it as soon as he is free.
      ledger.owe({ ...purchase, itemId });
      this.showWhenFree();
    }
    if (!isAccepted || !isSuccess) this.restoreLater();
  }

  /** By its number the money is known when it comes, though the game may have been closed and opened again. */
  private expectMoney(purchase: PurchaseRecord, opened = this.ledger.findOpen(purchase)): void {
    if (!opened || !purchase.paymentId) return;
    this.ledger.name(opened, purchase.paymentId);
    DataLoader.processSaveQueue();
  }

  private restoreLater(): void {
    mirvane.timeouts.setTimeout(() => this.restoreThrottled(), RESTORE_PAUSE);
  }

  /** Without an answer by then, the purchase counts as cancelled. */
  setCancelTimeout(milliseconds: number): void {
    this.clearCancelTimeout();
    const { purchaseProduct } = this;
    if (!purchaseProduct) return;
    this.cancelTimeout = mirvane.timeouts.setTimeout(() => {
      console.log(`Payment timeout cancel ${purchaseProduct.itemId}`);
      // Which is not to say that nothing was paid.
      this.onPurchaseResult(CODE_CANCELLED, undefined, TIMEOUT_CANCEL);
    }, milliseconds);
  }

  clearCancelTimeout(): void {
    mirvane.timeouts.clearTimeout(this.cancelTimeout);
    this.cancelTimeout = undefined;
  }

  // ---- what was paid for and got lost

  restore(): void {
    if (this.found || this.purchaseProduct || !this.initialized || this.showRestoreRunning) return;
    this.look();
  }

  private look(): void {
    this.lookTime = host.now();
    this._restore();
  }

  /** What was delivered already is only told to the store once more. Of several the first comes first. */
  protected keepFound(purchase: PurchaseRecord): void {
    const { ledger, purchaseProduct } = this;
    if (ledger.recognise(purchase)) {
      this.consumePurchase(purchase);
      return;
    }
    const { paymentId } = purchase;
    // Of one that is owed nothing is open any more.
    const open = ledger.findOwed(paymentId) ? undefined : ledger.findOpen(purchase, this.lookTime);
    // The open purchase has an answer of its own.
    if (purchaseProduct && open?.openTime === purchaseProduct.openTime) return;
    if (open && paymentId) ledger.name(open, paymentId);
    this.found ??= toFound({ ...purchase, content: ledger.findContent(purchase) });
    this.showWhenFree();
  }

  /** Nobody who has paid waits for the end of the next window. */
  private showWhenFree(): void {
    mirvane.meta.whenFreeFocus(() => this.showRestore());
  }

  /** Delivers what was found. Asked whenever the player is free. */
  showRestore(): void {
    const { environment, meta } = mirvane;
    if (this.showRestoreRunning || meta.isFocused() || !environment.isMainScene()) return;
    // The next start would begin a new game, and take back what was delivered.
    if (Game.currentGame?.isKept() === false) return;
    const { found: lost, ledger } = this;
    const found = [lost, ...ledger.getOrders().owed.map(toFound)].find(
      (each) => each && canDeliver(each.product),
    );
    if (!found) return;
    const { product } = found;
    // Another device's game may have told more of it by now.
    const purchase = { ...found.purchase, content: ledger.findContent(found.purchase) };
    this.showRestoreRunning = true;
    const release = waitNoMore(DELIVERY_LIMIT, () => {
      this.found = undefined;
      this.showRestoreRunning = false;
      this.restoreThrottled();
    });
    // Since it was found, a purchase may have ended before its number was known.
    if (found === lost ? ledger.recognise(purchase) : this.isConsumed(purchase.paymentId)) {
      release();
      return;
    }
    product.restore(purchase);
    if (purchase.isReported) {
      // This game's history lacks it as well.
      mirvane.paymentsHistory.addPayment(product);
      release();
      return;
    }
    this.validate(purchase, () => {
      product.logPurchase(purchase);
      logEvent(EVENTS.STATS.PRODUCT.RESTORE, { value: product.price });
      release();
    });
  }

  // ---- subscriptions

  /** The server's answer goes to the callback as it is; where there is nobody to ask for, none comes. */
  getSubscriptionStatus(
    { tokens = {} }: { tokens?: Readonly<Record<string, Omit<SubscriptionToken, 'name'>>> },
    callback: (answer: unknown) => void,
  ): void {
    const { platform, restClient, user } = mirvane;
    const { subscription } = platform.traits;
    if (subscription === 'store' && Object.keys(tokens).length === 0) return;
    if (subscription === 'account' && user.haveTmpId()) return;
    const question = { source: Subscription.calcSource(), tokens };
    restClient.post(`/subscriptions/get/${encodeURIComponent(user.id)}`, question, callback);
  }
}

/** A product that this version does not know waits for the next one. */
function toFound(purchase: PurchaseRecord): FoundPurchase | undefined {
  const product = findProduct(purchase);
  return product && { product, purchase: { ...purchase, isRestored: true } };
}

function canDeliver(product: Product): boolean {
  return !product.mainSceneOnly || !mirvane.travelBook.isExpedition();
}
