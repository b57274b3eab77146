/*
 * Opens the purchase dialogue of three portals and turns each portal's own answer into a purchase
 * code. The kit's call gets the product and a callback, and the callback hands the code and that
 * same product to onResult. Where the kit is missing from the page, the optional chaining makes
 * the call do nothing, and onResult is not called from here.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { PortalPayments } from './PortalPayments.ts';
import { fotoMoney, isTester, kreds } from './priceTexts.ts';

/** Portals of games that sell with a single call of their kit. */

const fieldOf = (answer: unknown, name: string) => (isRecord(answer) ? answer[name] : undefined);

export class PlingaPayments extends PortalPayments {
  override skipSocialCheck(): boolean {
    return true;
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    // The kit is called only from the callback of exitFullscreen. Nothing but the exact text
    // 'paid' counts as success: an answer that is no record reads as undefined and becomes
    // CODE_FAILED.
    mirvane.platform.exitFullscreen(() =>
      page.plingaRpc?.purchasePackage?.(product.itemId, (answer) =>
        onResult(fieldOf(answer, 'paymentStatus') === 'paid' ? CODE_SUCCEED : CODE_FAILED, product),
      ),
    );
  }
}

export class KongregatePayments extends PortalPayments {
  override calcLoadedPrice(price: number): string {
    return kreds(price);
  }

  protected override init(done: () => void): void {
    mirvane.social.whenInitialized('kongregatepayments', done);
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    mirvane.platform.exitFullscreen(() =>
      page.kongregate?.mtx?.purchaseItemsRemote(product.itemId, (answer) =>
        onResult(fieldOf(answer, 'success') ? CODE_SUCCEED : CODE_FAILED, product),
      ),
    );
  }
}

export class FotoStranaPayments extends PortalPayments {
  override calcLoadedPrice(price: number): string {
    return fotoMoney(price);
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const { description, id, image = '', itemId, price = 0 } = product;
    const picture = image.replace('fbproducts', 'fsproducts');
    // The price goes out in whole hundredths, so 2.5 becomes 250, and isDebug as 1 or 0. The
    // tester check runs at each purchase, so it uses the id known by then.
    const order = {
      ...{ itemId: id?.mymailru, name: description, forwardData: itemId },
      picUrl: `${mirvane.config.deployment ?? ''}${picture}`,
      ...{ priceFmCents: Math.floor(100 * price), isDebug: Number(isTester(portals.fotostrana.testers)) },
    };
    page.FSClient?.event(
      'buyItemCallback',
      (answer) => onResult(fieldOf(answer, 'result') === 'success' ? CODE_SUCCEED : CODE_CANCELLED, product),
      order,
    );
  }
}
