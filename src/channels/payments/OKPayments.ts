import { MobileOK } from '../../boot/platform/channels/MobileOK.ts';
import type { OKPlatform } from '../../boot/platform/channels/OKPlatform.ts';
import { FakeFAPI } from '../../boot/platform/FakeFAPI.ts';
import { page } from '../../boot/platform/kits.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import type { ProductRecord } from '../../features/shop/ProductRecord.ts';
import { mirvane } from '../../mirvane.ts';
import { PortalPayments, wholePrice } from './PortalPayments.ts';
import { oks } from './priceTexts.ts';

const CODES = { ok: CODE_SUCCEED, cancel: CODE_CANCELLED } as const;
const SUBSCRIPTION = 'showPaymentSubscription';

/** The network OK, in a browser and on phones. */
export class OKPayments extends PortalPayments {
  override calcLoadedPrice(price: number): string {
    return oks(price);
  }

  protected override nameProduct(key: string, { id }: ProductRecord): string {
    return id?.ok ?? key;
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const kit = page.FAPI;
    if (!kit || kit === FakeFAPI) {
      onResult(CODE_CANCELLED, product);
      return;
    }
    const platform = mirvane.platform as OKPlatform;
    const isSubscription = product.type === 'subscription';
    const price = wholePrice(product.loadedPrice);
    platform.listeners.set(isSubscription ? SUBSCRIPTION : 'showPayment', (result) =>
      onResult(CODES[result as 'ok'] ?? CODE_FAILED, product),
    );
    const attributes = JSON.stringify({ type: platform.oneOf(MobileOK) ? 'mobile' : 'social' });
    const { description, itemId, title } = product;
    platform.exitFullscreen(() => {
      if (isSubscription) kit.invokeUIMethod(SUBSCRIPTION, product.id?.ok, price);
      else kit.UI.showPayment(description, title, itemId, price, null, attributes, 'ok', 'true');
    });
  }
}
