import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { ONE_DAY, ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { findProduct } from '../../features/monetisation/ledger/Ledger.ts';
import type { OpenPayment } from '../../features/monetisation/ledger/openPayments.ts';
import { Payments } from '../../features/monetisation/payments/Payments.ts';
import {
  CODE_SUCCEED,
  type PurchaseCallback,
  type PurchaseRecord,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { GameTimer } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';

const repeat = (text: string, times: number): string[] => Array(times).fill(text);

/** From one question to the next. */
const TIMEOUTS = [
  ...repeat('1 second', 2),
  '3 seconds',
  ...repeat('5 seconds', 12),
  ...repeat('10 seconds', 3),
  ...repeat('20 seconds', 3),
  ...repeat('1 minute', 2),
  '3 minutes',
  ...repeat('5 minutes', 2),
];
/** The player is back from the portal: its answer is a matter of seconds. */
export const QUICK_TIMEOUTS = repeat('1 second', 15);
export const ANSWER_LIMIT = parseInterval('15 seconds');
/** A payment of which the server has not heard by then was none. */
const MEMORY = ONE_DAY;

type Method = 'open' | 'validate' | 'restore';
type Confirm = (paymentId?: string, paidTime?: number) => void;

export interface Checker {
  stop(): void;
}

interface CheckerOptions {
  timeouts?: readonly string[];
  /** Goes on asking at the pace of the last question. */
  isPatient?: boolean;
  /** Asks once more whether the money has come. */
  check(confirm: Confirm, stop: () => void): void;
  onSuccess: Confirm;
}

/**
 * Sells through portals that tell only the game's server that a payment has arrived: the game asks its server for as long
 * as that may take. Each portal is an adapter, which opens the portal's dialogue.
 */
export abstract class RestPayments extends Payments {
  private purchaseChecker: Checker | undefined;
  private restoreRunning = false;

  /** Opens the portal's dialogue, and tells what that says. */
  protected abstract _purchaseOpen(product: Product, onResult: PurchaseCallback): void;

  override isAvailable(): boolean {
    return true;
  }

  protected override readonly confirmsLater = true;

  // ---- the game's server

  private post(
    method: Method,
    body: object,
    onAnswer: (answer: unknown) => void,
    onFailure = () => {},
  ): void {
    const { platform, restClient, user } = mirvane;
    const path = `/payments/${method}/${platform.source}/${encodeURIComponent(user.id)}`;
    restClient.post(path, { ...body, version: 2 }, onAnswer, onFailure, asPlayer());
  }

  /** A server that answers, and knows nothing of it, has not heard of the money. */
  private ask(method: Method, purchase: PurchaseRecord, confirm: Confirm, onUnknown = () => {}): void {
    const { isRestored: restore, itemId, openTime, paymentId } = purchase;
    const { type, loadedId: productId } = Product.Create(itemId ?? '') ?? {};
    const openInterval =
      restore || !openTime ? undefined : Math.ceil((host.now() - openTime + 1) / ONE_MINUTE);
    const askTime = host.now();
    this.post(method, { type, restore, paymentId, productId, itemId, openInterval }, (answer) => {
      const { paymentId: id, paidTime } = readPayment(answer, askTime);
      if (answer === 'ok') confirm();
      else if (id) confirm(id, paidTime);
      else onUnknown();
    });
  }

  /** Whether the payment that the server names is still to bring something. If not, the server may forget it. */
  private isNews(purchase: PurchaseRecord): boolean {
    if (!this.ledger.recognise(purchase)) return true;
    if (purchase.paymentId) this.whenKept(() => this.ask('validate', purchase, () => {}));
    return false;
  }

  /** Asks at once, and again after each of the times. */
  protected startChecker({ timeouts = TIMEOUTS, isPatient, check, onSuccess }: CheckerOptions): Checker {
    const delays = timeouts.map((text) => parseInterval(text));
    let timer: GameTimer | undefined;
    let isStopped = false;
    const stop = () => {
      isStopped = true;
      mirvane.timeouts.clearTimeout(timer);
    };
    const confirm = once((paymentId?: string) => {
      stop();
      onSuccess(paymentId);
    });
    const step = () => {
      check(confirm, stop);
      const delay = isPatient && delays.length === 1 ? delays[0] : delays.shift();
      if (!isStopped && delay !== undefined) timer = mirvane.timeouts.setTimeout(step, delay);
    };
    step();
    return { stop };
  }

  // ---- buying

  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    this.startPurchaseChecker(product, onResult);
    this._purchaseOpen(product, onResult);
  }

  /** Ends the purchase as soon as the server knows of the payment. */
  protected startPurchaseChecker(product: Product, onResult: PurchaseCallback, timeouts?: string[]): void {
    if (this.purchaseProduct !== product) return;
    this.stopPurchaseChecker();
    this.purchaseChecker = this.startChecker({
      timeouts,
      check: (confirm) =>
        this.ask('open', product, (paymentId, paidTime) => {
          const payment = { itemId: product.itemId, paymentId, paidTime };
          if (this.isNews(payment) && !this.isEarlier(product, payment)) confirm(paymentId);
        }),
      onSuccess: (paymentId) => {
        // Whatever the portal has called it: the server gives each payment out under its own number.
        if (paymentId) product.paymentId = paymentId;
        onResult(CODE_SUCCEED, product);
      },
    });
  }

  /** One pack may have been paid for and got lost, while the player opens the next: it comes by itself. */
  private isEarlier(product: Product, payment: PurchaseRecord): boolean {
    const { ledger } = this;
    const { paymentId } = payment;
    if (!paymentId || !(ledger.isOneOfMany(product) || ledger.isOfAnother(product, paymentId))) return false;
    const { openTime } = ledger.findOpen(payment) ?? product;
    if (openTime === product.openTime) return false;
    this.keepFound(payment);
    return true;
  }

  /** The player is back from the portal, or something else tells that it has ended: now the server must know soon. */
  protected hurry(product: Product, onResult: PurchaseCallback): void {
    this.startPurchaseChecker(product, onResult, QUICK_TIMEOUTS);
    if (this.purchaseProduct === product) this.setCancelTimeout(ANSWER_LIMIT);
  }

  /** The portal has given the payment a number before it is made. */
  protected nameOrder(product: Product, paymentId: string): void {
    this.ledger.name(product, paymentId);
    product.paymentId = paymentId;
  }

  private stopPurchaseChecker(): void {
    this.purchaseChecker?.stop();
    this.purchaseChecker = undefined;
  }

  override onPurchaseResult(...result: Parameters<PurchaseCallback>): void {
    super.onPurchaseResult(...result);
    if (!this.purchaseProduct) this.stopPurchaseChecker();
  }

  // ---- what the server confirms later

  override initialize(done?: () => void): void {
    super.initialize(done);
    for (const purchase of this.ledger.listGiven())
      this.validate(purchase, () => findProduct(purchase)?.logPurchase(purchase));
  }

  /** What is confirmed the server never offers again: by then the goods are written. */
  override validate(purchase: PurchaseRecord, onSuccess: () => void): void {
    this.whenKept(() =>
      this.startChecker({
        isPatient: true,
        check: (confirm, stop) => {
          const given = this.ledger.findGiven(purchase);
          if (given) this.askAbout(given, confirm, stop);
          else stop();
        },
        onSuccess: (paymentId) => {
          this.ledger.confirm(purchase, paymentId);
          onSuccess();
        },
      }),
    );
  }

  private askAbout(given: OpenPayment, confirm: Confirm, stop: () => void): void {
    const { itemId, openTime = 0, paymentId } = given;
    const onUnknown = () => {
      if (host.now() - openTime < MEMORY) return;
      stop();
      this.ledger.confirm(given);
    };
    // A page that dies with the number would take the next payment for this one.
    if (paymentId) this.whenKept(() => this.ask('validate', given, confirm, onUnknown));
    else
      this.ask(
        'open',
        given,
        (id, paidTime) => {
          // First its number: a question without it would take the next payment for this one if its answer were lost.
          if (id) this.isNews({ itemId, paymentId: id, paidTime });
          else this.ask('validate', given, confirm);
        },
        onUnknown,
      );
  }

  /** The server offers one payment that has brought nothing yet. */
  protected override _restore(): void {
    if (this.restoreRunning) return;
    this.restoreRunning = true;
    const askTime = host.now();
    const end = (answer?: unknown) => {
      this.restoreRunning = false;
      if (!isRecord(answer)) return;
      const fields = new RecordFields(answer);
      const itemId = Product.Create(fields.text('productId') ?? '')?.itemId;
      const payment = { itemId, ...readPayment(answer, askTime) };
      if (itemId && payment.paymentId && this.isNews(payment)) this.keepFound(payment);
    };
    this.post('restore', { consumed: [...this.ledger.getOrders().given.keys()] }, end, () => end());
  }
}

/** Servers name the payment, and may say how many milliseconds before they were asked the money came. */
function readPayment(answer: unknown, askTime: number): Pick<PurchaseRecord, 'paymentId' | 'paidTime'> {
  const fields = new RecordFields(isRecord(answer) ? answer : {});
  const age = fields.number('age');
  return { paymentId: fields.text('paymentId'), paidTime: age === undefined ? undefined : askTime - age };
}
