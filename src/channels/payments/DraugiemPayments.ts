/*
 * Sells products through transactions of the portal. A purchase creates a transaction, opens its
 * link in the portal's window, and then asks the portal repeatedly for its status until the
 * purchase ends. When the player comes back to the game, the asking starts afresh with quicker
 * timeouts. The running checker and the listener for his return belong to the current purchase,
 * and onPurchaseResult clears both once it is over.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import type { DraugiemSocial } from '../portals/DraugiemSocial.ts';
import { PortalPayments } from './PortalPayments.ts';
import { euros, isTester } from './priceTexts.ts';
import { type Checker, QUICK_TIMEOUTS } from './RestPayments.ts';

const LIMIT = parseInterval('15 minutes');
/** Pixels of the portal's window. */
const WINDOW = [350, 400] as const;

/** Draugiem: the player pays a transaction of the portal, whose state the game's server and the portal know. */
export class DraugiemPayments extends PortalPayments {
  private socialChecker: Checker | undefined;
  private onNotifyActiveListener: (() => void) | undefined;

  protected override init(done: () => void): void {
    // Heard from the start, but without effect until openWindow has set a listener.
    mirvane.eventBus.on('notifyActive', () => this.onNotifyActive());
    done();
  }

  override calcLoadedPrice(price: number): string {
    return euros(price);
  }

  protected override nameProduct(key: string): string {
    return String(portals.draugiem.services[key] ?? '');
  }

  override isProductExists(key: string): boolean {
    // A product also needs a service at the portal, because a transaction can't be created without
    // one.
    return super.isProductExists(key) && portals.draugiem.services[key] !== undefined;
  }

  private askPortal(
    action: string,
    data: object,
    onAnswer: (code: number, fields: RecordFields) => void,
  ): void {
    // An answer that is no record is replaced by an empty one, so callers can read fields without
    // checking it first.
    (mirvane.social as DraugiemSocial).api(action, data, (code, answer) =>
      onAnswer(code, new RecordFields(isRecord(answer) ? answer : {})),
    );
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const service = portals.draugiem.services[product.itemId];
    if (service === undefined) {
      onResult(CODE_FAILED, product);
      throwAsync(`Draugiem payment configuration error for ${product.itemId}`);
      return;
    }
    // Testers pay 1. Others pay the price in hundredths: '1.15' becomes 115, where rounding
    // matters because the product is slightly less than 115 in floating point.
    const price = isTester(portals.draugiem.testers)
      ? 1
      : Math.round(100 * Number.parseFloat(product.loadedPrice ?? ''));
    (mirvane.social as DraugiemSocial).api('transactions/create', { price, service }, (_code, answer) => {
      const transaction = isRecord(answer) && isRecord(answer.transaction) ? answer.transaction : {};
      const fields = new RecordFields(transaction);
      const [id, link] = [fields.text('id'), fields.text('link')];
      // The answer may come after the purchase has ended or another has begun. The window opens
      // only if this product is still the one being bought.
      if (!id || !link) onResult(CODE_FAILED, product);
      else if (this.purchaseProduct === product) {
        this.nameOrder(product, id);
        this.openWindow(product, link, onResult);
      }
    });
  }

  private openWindow(product: Product, link: string, onResult: PurchaseCallback): void {
    this.setCancelTimeout(LIMIT);
    this.startSocialChecker(product, onResult);
    // Runs when the window calls back or when 'notifyActive' is heard, whichever comes first.
    this.onNotifyActiveListener = () => {
      this.hurry(product, onResult);
      this.startSocialChecker(product, onResult, QUICK_TIMEOUTS);
    };
    page.draugiemWindowOpen?.(link, ...WINDOW, () => this.onNotifyActive());
  }

  /** The player is back in the game. */
  private onNotifyActive(): void {
    // Taken away before it is called, so that two signals of the same return speed things up only
    // once.
    const speedUp = this.onNotifyActiveListener;
    this.onNotifyActiveListener = undefined;
    if (this.purchaseProduct) speedUp?.();
  }

  /** Asks the portal itself. */
  private startSocialChecker(product: Product, onResult: PurchaseCallback, timeouts?: string[]): void {
    // The former checker is stopped first, so that two never ask about the same purchase side by
    // side.
    this.socialChecker?.stop();
    this.socialChecker = this.startChecker({
      timeouts,
      check: (confirm) =>
        this.askPortal('transactions/check', { id: product.paymentId }, (_code, fields) => {
          const status = fields.text('status');
          // Only 'OK' and 'FAILED' decide anything; any other status leaves the purchase open.
          if (status === 'OK') confirm();
          else if (status === 'FAILED') onResult(CODE_FAILED, product);
        }),
      onSuccess: () => onResult(CODE_SUCCEED, product),
    });
  }

  override onPurchaseResult(...result: Parameters<PurchaseCallback>): void {
    super.onPurchaseResult(...result);
    // The parent goes first, as it may end the purchase. While a product is still being bought,
    // its checker and listener have to stay.
    if (this.purchaseProduct) return;
    this.socialChecker?.stop();
    this.onNotifyActiveListener = undefined;
  }
}
