/*
 * Sells through the store of the Windows app by messages in both directions. Requests go out
 * through `ask`, and the answers do not come back from it but as later calls to onInit and
 * onPurchaseResult. The table of store ids links the two sides: it is read from key to id when a
 * purchase starts, and from id to key when its answer arrives.
 */
import { portals } from '../../boot/config/portals.ts';
import { windowsMessage } from '../../boot/native/windowsMessage.ts';
import { Microsoft } from '../../boot/platform/channels/Microsoft.ts';
import { director } from '../../engine/Director.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Payments } from '../../features/monetisation/payments/Payments.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
  type PurchaseRecord,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';

const RETRY = parseInterval('2 minutes');
const ask = (method: string, data = {}) => windowsMessage({ handler: 'store', method, ...data });

/** The number in a price as the store writes it. */
const amountOf = (price = '') => Number.parseFloat(price.replace(',', '.').replace(/[^\d.]/g, ''));

/**
 * The spread makes a copy, so onInit can change an entry for a test device without touching the
 * configuration. The test product joins only in debug mode.
 */
function listStoreIds(): Partial<Record<string, string>> {
  const { debugTestProduct: testProduct, products } = portals.microsoft;
  return { ...products, ...(mirvane.config.debugMode && testProduct && { testProduct }) };
}

/** Sells through the Windows app's store, whose word is final. */
export class MicrosoftPayments extends Payments {
  /** By the keys of the catalogue. */
  private readonly storeIds = listStoreIds();
  /**
   * Present from init until the first good list. Its absence makes onInit turn down every later
   * list, so `done` runs once and prices are not written again.
   */
  private onInitCallback: (() => void) | undefined;

  static isAppropriate(): boolean {
    return mirvane.platform.oneOf(Microsoft);
  }

  override skipSocialCheck(): boolean {
    return true;
  }

  override isAvailable(): boolean {
    return true;
  }

  protected override init(done: () => void): void {
    this.onInitCallback = done;
    ask('init');
    // A request may be lost or come to nothing, so it is repeated whenever the game is shown and
    // every 2 minutes. Once initialized, the check does nothing.
    const checkInitialized = () => {
      if (!this.initialized) ask('init');
    };
    director.on('show', checkInitialized, this);
    mirvane.timeouts.setInterval(checkInitialized, RETRY);
  }

  /** The app hands over what the store sells; the first good list counts. */
  onInit({ error, products }: { error?: unknown; products?: unknown }): void {
    const done = this.onInitCallback;
    if (error || !isRecord(products) || !done) {
      console.log('The store has not started:', error);
      return;
    }
    this.onInitCallback = undefined;
    const { storeIds } = this;
    const { testDevices } = portals.microsoft;
    if (testDevices.includes(mirvane.platform.getDeviceId() ?? '')) storeIds.gold500 = storeIds.testProduct;
    for (const [key, storeId] of Object.entries(storeIds)) {
      const product = mirvane.config.products[key];
      // A product is filled in only if it stands in the configuration and the store has sent a
      // record under its id; others keep what they had.
      const entry = storeId && products[storeId];
      if (!product || !isRecord(entry)) continue;
      const fields = new RecordFields(entry);
      Object.assign(product, {
        loadedPrice: fields.text('price'),
        loadedCurrencyCode: fields.text('currencyCode'),
        loadedId: storeId,
      });
    }
    done();
  }

  /**
   * Only the missing id is answered here. The outcome of a real request comes through
   * onPurchaseResult, so onResult is left uncalled.
   */
  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    const productId = this.storeIds[product.itemId];
    if (productId) ask('purchase', { productId });
    else onResult(CODE_FAILED, product);
  }

  /** The app calls it as well, with a record of its own. */
  override onPurchaseResult(...result: Parameters<PurchaseCallback>): void {
    // Widened to unknown because the declared type speaks of a purchase code, while the app passes
    // a record in its place.
    const [message]: unknown[] = result;
    if (isRecord(message)) this.takeAnswer(message);
    else super.onPurchaseResult(...result);
  }

  private takeAnswer(message: Record<string, unknown>): void {
    const fields = new RecordFields(message);
    // With gold500 stored as "ABC", an answer naming "ABC" gives gold500, one naming "XYZ" keeps
    // "XYZ" as the item, and one without a name leaves it empty, so that no purchase is passed on.
    const productId = fields.text('productId') ?? '';
    // The list of what the store sells may lack it, or come later.
    const [itemId = productId] = Object.entries(this.storeIds).find(([, id]) => id === productId) ?? [];
    // Cancellation is tested first, so an answer that carries both marks counts as cancelled, not
    // as failed.
    const code = message.canceled ? CODE_CANCELLED : message.error ? CODE_FAILED : CODE_SUCCEED;
    // An answer that names nothing speaks of the purchase that is open.
    const purchase = itemId ? { itemId, paymentId: fields.text('trackingId') } : undefined;
    super.onPurchaseResult(code, purchase, message.error);
  }

  /**
   * No server is asked: the purchase is confirmed in the ledger and succeeds at once.
   */
  override validate(purchase: PurchaseRecord, onSuccess: () => void): void {
    this.ledger.confirm(purchase);
    onSuccess();
  }

  override logPurchase({ itemId = '' }: PurchaseRecord): void {
    const { loadedCurrencyCode = 'USD', loadedPrice, price = 0 } = Product.Create(itemId) ?? {};
    // A loaded price of "4,99 €" is read as 4.99. One that is missing or has no digits gives NaN,
    // and the configured price is taken instead.
    mirvane.adjust?.logPurchase('', amountOf(loadedPrice) || price, loadedCurrencyCode);
  }
}
