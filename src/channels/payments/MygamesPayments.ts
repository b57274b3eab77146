import { portals } from '../../boot/config/portals.ts';
import { EXCHANGE_RATES } from '../../boot/exchangeRates.ts';
import { page } from '../../boot/platform/kits.ts';
import { getRequestParameters } from '../../engine/util/page.ts';
import { CODE_FAILED, type PurchaseCallback } from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { PortalPayments } from './PortalPayments.ts';
import { inCurrency, isTester } from './priceTexts.ts';

/** The page's address names the currency. In one without an exchange rate a price of 5 dollars would stand as 5. */
function readCurrency(): string {
  const { ui_currency: currency = '' } = getRequestParameters();
  return currency === 'USD' || Object.hasOwn(EXCHANGE_RATES, currency) ? currency : 'RUB';
}

/** The desktop client of Mygames. It shows the payment's page, and answers nothing. */
export class MygamesPayments extends PortalPayments {
  override calcLoadedPrice(price: number): string {
    return inCurrency(price, readCurrency(), isTester(portals.mygames.testers));
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const { restClient, user } = mirvane;
    const order = {
      ...{ uid: user.id, currency: readCurrency(), item_id: product.itemId, additional_param: '' },
      ...{ amount: Number.parseFloat(product.loadedPrice ?? ''), description: product.description },
    };
    const show = (answer: unknown) => {
      // Whoever has given up meanwhile is not asked for money any more.
      if (this.purchaseProduct !== product) return;
      const url = isRecord(answer) && !answer.error && new RecordFields(answer).text('url');
      if (url) page.electronApi?.showPayment(url);
      else onResult(CODE_FAILED, product, answer);
    };
    restClient.post('/mygamespayments', order, show, () => {}, asPlayer());
  }
}
