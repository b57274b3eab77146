/*
 * Sells through the store that the Yandex kit hands out; until init has it, purchases fail and
 * restoring does nothing. A new purchase and one found again in the store are brought into the
 * same form by describe: the item, the signature and the purchase token as paymentId. The
 * signature is for validate, which shows it to the game's server, and the token for _consume,
 * which uses the purchase up in the store. The item travels in the payload, so that a later run
 * can still tell what was bought.
 */
import { page } from '../../boot/platform/kits.ts';
import type { YandexPayment, YandexStore } from '../../boot/platform/portalKits.ts';
import { host } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Payments } from '../../features/monetisation/payments/Payments.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
  type PurchaseRecord,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { wholePrice } from './PortalPayments.ts';
import { yans } from './priceTexts.ts';

/** In so many runs the prices are compared with those of the store. */
const CHECKED = 0.01;

type Purchase = PurchaseRecord & { signature?: string };

/** The key of the product that somebody has paid for. */
function readPayload({ developerPayload = '' }: YandexPayment): string | undefined {
  // The payload is written by _purchase. One that cannot be parsed gives undefined, so that it
  // does not break off the loop in _restore.
  try {
    const payload: unknown = JSON.parse(developerPayload);
    return isRecord(payload) ? new RecordFields(payload).text('itemId') : undefined;
  } catch {
    return undefined;
  }
}

/** Yandex Games. Its store keeps a purchase until it is used up, which it is when the goods are kept. */
export class YandexPayments extends Payments {
  private yaPayments: YandexStore | undefined;
  /**
   * Filled only in runs that check the prices. Undefined means that the catalogue is not known,
   * not that it is empty.
   */
  private catalogProductIds: Set<string> | undefined;
  private restoreRunning = false;

  constructor() {
    super();
    for (const product of Object.values(mirvane.config.products))
      product.loadedPrice = yans(product.price ?? 0);
  }

  override calcLoadedPrice(price: number): string {
    return yans(price);
  }

  override skipSocialCheck(): boolean {
    return true;
  }

  override isAvailable(): boolean {
    return true;
  }

  protected override init(done: () => void): void {
    mirvane.social.whenInitialized('yandexpayments', () => {
      // Only a store that has arrived leads to done. Without the kit, or after an error, it is not
      // called.
      page.ysdk?.getPayments?.({ signed: true }).then(
        (store) => {
          this.yaPayments = store;
          // A random number below 0.01 comes up in about one run of a hundred; in debug mode the
          // check is made each time.
          if (mirvane.config.debugMode || host.random() < CHECKED) this.checkPrices(store);
          done();
        },
        (error) => console.log('No payments', error),
      );
    });
  }

  private checkPrices(store: YandexStore): void {
    store.getCatalog().then(
      (catalogue) => {
        this.catalogProductIds = new Set(catalogue.map(({ id }) => id));
        const products = Object.values(mirvane.config.products);
        // Only the whole numbers are compared, so "250 YAN" and "250" agree. Entries of the
        // catalogue that no product refers to are passed over. A price that does not start with a
        // number gives NaN, which equals nothing, and is reported.
        const wrong = catalogue.filter(({ id, priceValue }) => {
          const product = products.find((each) => each.id?.yandex === id);
          return product && wholePrice(product.loadedPrice) !== wholePrice(priceValue);
        });
        if (wrong.length > 0)
          throwAsync(`Yandex inconsistent products prices: ${wrong.map(({ id }) => id).join(',')}`);
      },
      (error) => console.log('No catalogue', error),
    );
  }

  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    const { catalogProductIds: known, yaPayments: store } = this;
    const id = product.id?.yandex;
    // The comparison with false is deliberate: without a catalogue the expression is undefined,
    // and the purchase goes ahead. A plain negation would refuse every product in runs that have
    // not read it.
    if (!id || !store || known?.has(id) === false) {
      throwAsync(
        `Unregistered yandex product: ${product.itemId}, catalogProducts - ${JSON.stringify([...(known ?? [])])}`,
      );
      onResult(CODE_FAILED, product);
      return;
    }
    // If the page dies before the goods are kept, this is how _restore learns which item the
    // payment was for.
    const developerPayload = JSON.stringify({ userId: mirvane.user.id, itemId: product.itemId });
    // A success hands on a record made from the payment, with its token and signature; a failure
    // hands on the product itself and the error.
    store.purchase({ id, developerPayload }).then(
      (payment) => onResult(CODE_SUCCEED, describe(payment, product.itemId)),
      (error) => onResult(CODE_FAILED, product, error),
    );
  }

  override validate(purchase: Purchase, onSuccess: () => void): void {
    const { isRestored: restore, signature } = purchase;
    // Any other answer is passed over in silence: onSuccess is called for "ok" alone.
    const take = (answer: unknown) => {
      if (answer === 'ok') onSuccess();
    };
    mirvane.restClient.post(
      '/yandexpayments/addPayment',
      { signature, restore },
      take,
      undefined,
      asPlayer(),
    );
  }

  /**
   * Takes the token that describe has put into paymentId. A failure is only logged, and the
   * purchase then stays in the store.
   */
  protected override _consume({ paymentId }: PurchaseRecord): void {
    if (paymentId)
      this.yaPayments?.consumePurchase(paymentId).catch((error) => console.log('Not consumed', error));
  }

  /** What cannot be read stays where it is, and the next one has its turn. */
  protected override _restore(): void {
    const { yaPayments: store } = this;
    if (!store || this.restoreRunning || !mirvane.social.isLoggedIn()) return;
    // Keeps a second call from handling the same purchases while the first is still waiting. Both
    // outcomes have to reset it, or nothing would be restored again in this run.
    this.restoreRunning = true;
    store.getPurchases().then(
      (payments) => {
        this.restoreRunning = false;
        for (const payment of payments) {
          const itemId = readPayload(payment);
          if (itemId && Product.Create(itemId)) {
            this.keepFound(describe(payment, itemId));
          } else throwAsync(`Unknown yandex purchase: ${payment.purchaseToken}`);
        }
      },
      () => {
        this.restoreRunning = false;
      },
    );
  }
}

const describe = ({ purchaseToken, signature }: YandexPayment, itemId: string): Purchase => ({
  ...{ itemId, signature, paymentId: purchaseToken },
});
