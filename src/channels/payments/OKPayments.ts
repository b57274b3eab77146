/*
 * Sells in the network OK through the portal's own dialogues, one for goods and another for
 * subscriptions. Results reach listeners on the platform, which pass them to `answers`, and the
 * handler set for the purchase turns them into codes. Handler and listeners have to stand before
 * the dialogue opens, since nothing else here receives its result.
 */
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
import { DialogueAnswers } from './DialogueAnswers.ts';
import { PortalPayments, wholePrice } from './PortalPayments.ts';
import { oks } from './priceTexts.ts';

/**
 * Any result other than these two finds no entry and becomes CODE_FAILED in _purchaseOpen.
 */
const CODES = { ok: CODE_SUCCEED, cancel: CODE_CANCELLED } as const;
const SUBSCRIPTION = 'showPaymentSubscription';
const METHODS = ['showPayment', SUBSCRIPTION];

/** The network OK, in a browser and on phones. */
export class OKPayments extends PortalPayments {
  private readonly answers = new DialogueAnswers<[result: unknown]>();

  override calcLoadedPrice(price: number): string {
    return oks(price);
  }

  protected override nameProduct(key: string, { id }: ProductRecord): string {
    return id?.ok ?? key;
  }

  /** The platform forgets each listener with the first answer. */
  private listen(platform: OKPlatform): void {
    for (const method of METHODS)
      platform.listeners.set(method, (result) => {
        // Registered again before the answer is passed on, so a purchase begun by its handler
        // already finds both listeners in place.
        this.listen(platform);
        this.answers.take(result);
      });
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const kit = page.FAPI;
    // Ends as a cancellation, not a failure, and before any handler is set that would wait in
    // vain.
    if (!kit || kit === FakeFAPI) {
      onResult(CODE_CANCELLED, product);
      return;
    }
    const platform = mirvane.platform as OKPlatform;
    const isSubscription = product.type === 'subscription';
    const price = wholePrice(product.loadedPrice);
    this.answers.expect((isSure, result) => {
      // The cast only satisfies the type; the result may be anything. An answer that is not sure
      // decides nothing and merely hurries the purchase.
      if (isSure) onResult(CODES[result as 'ok'] ?? CODE_FAILED, product);
      else this.hurry(product, onResult);
    });
    this.listen(platform);
    const attributes = JSON.stringify({ type: platform.oneOf(MobileOK) ? 'mobile' : 'social' });
    const { description, itemId, title } = product;
    platform.exitFullscreen(() => {
      // A subscription is named by its id in OK, goods by the game's own itemId.
      if (isSubscription) kit.invokeUIMethod(SUBSCRIPTION, product.id?.ok, price);
      else kit.UI.showPayment(description, title, itemId, price, null, attributes, 'ok', 'true');
    });
  }
}
