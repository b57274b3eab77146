import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { ONE_MINUTE, parseInterval } from '../../engine/util/intervals.ts';
import { Payments } from '../../features/monetisation/payments/Payments.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
  type PurchaseRecord,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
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

type Method = 'open' | 'validate' | 'restore';
type Confirm = (paymentId?: string) => void;

export interface Checker {
  stop(): void;
}

interface CheckerOptions {
  timeouts?: readonly string[];
  /** Asks once more whether the money has come. */
  check(confirm: Confirm): void;
  onSuccess: Confirm;
  /** The server was asked for the last time. */
  onEnd?(): void;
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

  private ask(method: Method, purchase: PurchaseRecord, confirm: Confirm): void {
    const { isRestored: restore, itemId, openTime, paymentId } = purchase;
    const { type, loadedId: productId } = Product.Create(itemId ?? '') ?? {};
    const openInterval = openTime && Math.ceil((host.now() - openTime + 1) / ONE_MINUTE);
    this.post(method, { type, restore, paymentId, productId, itemId, openInterval }, (answer) => {
      if (answer === 'ok') confirm();
      else if (isRecord(answer)) {
        const id = new RecordFields(answer).text('paymentId');
        if (id) confirm(id);
      }
    });
  }

  /** Asks at once, and again after each of the times. */
  protected startChecker({ timeouts = TIMEOUTS, check, onSuccess, onEnd }: CheckerOptions): Checker {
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
      check(confirm);
      const delay = delays.shift();
      if (isStopped) return;
      if (delay === undefined) onEnd?.();
      else timer = mirvane.timeouts.setTimeout(step, delay);
    };
    step();
    return { stop };
  }

  // ---- buying

  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    this.startPurchaseChecker(product, onResult);
    this._purchaseOpen(product, onResult);
  }

  /** Ends the purchase as soon as the server knows of the payment. One that has brought its goods is no news. */
  protected startPurchaseChecker(product: Product, onResult: PurchaseCallback, timeouts?: string[]): void {
    this.stopPurchaseChecker();
    if (this.purchaseProduct !== product) return;
    this.purchaseChecker = this.startChecker({
      timeouts,
      check: (confirm) =>
        this.ask('open', product, (paymentId) => {
          if (!this.isConsumed(paymentId)) confirm(paymentId);
        }),
      onSuccess: (paymentId) => {
        product.paymentId ??= paymentId;
        onResult(CODE_SUCCEED, product);
      },
    });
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
    for (const purchase of this.ledger.getUnconfirmed()) this.validate(purchase, () => {});
  }

  override validate(purchase: PurchaseRecord, onSuccess: () => void): void {
    const { itemId, isRestored, openTime, paymentId } = purchase;
    const record: PurchaseRecord = { itemId, isRestored, openTime, paymentId };
    const keep = (purchases: readonly PurchaseRecord[]) => this.ledger.setUnconfirmed(purchases);
    const others = () => this.ledger.getUnconfirmed().filter((each) => each !== purchase && each !== record);
    keep([...others(), record]);
    const start = () =>
      this.startChecker({
        check: (confirm) => this.ask('validate', purchase, confirm),
        onSuccess: (id) => {
          purchase.paymentId ??= id;
          this.setConsumed(purchase.paymentId);
          keep(others());
          onSuccess();
        },
        onEnd: () => keep(others()),
      });
    // What is confirmed the server never offers again: by then the goods are written.
    DataLoader.onSaved(() => {
      if (DataLoader.isKeeping()) start();
    });
  }

  /** The server offers one payment that has brought nothing yet. */
  protected override _restore(): void {
    if (this.restoreRunning || this.ledger.getUnconfirmed().length > 0) return;
    this.restoreRunning = true;
    const end = (answer?: unknown) => {
      this.restoreRunning = false;
      if (!isRecord(answer)) return;
      const fields = new RecordFields(answer);
      const itemId = Product.Create(fields.text('productId') ?? '')?.itemId;
      const paymentId = fields.text('paymentId');
      if (itemId && paymentId) this.keepFound({ itemId, paymentId });
    };
    this.post('restore', { consumed: [...this.ledger.getOrders().given.keys()] }, end, () => end());
  }
}

/** For dialogues that can only be declined. */
export const failed = (onResult: PurchaseCallback, reason?: unknown) =>
  onResult(CODE_FAILED, undefined, reason);
