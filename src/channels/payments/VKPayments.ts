import { page } from '../../boot/platform/kits.ts';
import type { VkKit } from '../../boot/platform/portalKits.ts';
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import type { MobileVkSocial } from '../portals/MobileVkSocial.ts';
import { PortalPayments } from './PortalPayments.ts';
import { votes } from './priceTexts.ts';

const orderOf = ({ itemId }: Product) => ({ type: 'item', item: `${itemId}_v2` });
const NOT_THERE = 'InstantPayments.NotAvailable';

/** VK in a browser. Its kit tells how the order ended, and not which one. */
export class VKPayments extends PortalPayments {
  private answer: PurchaseCallback | undefined;

  override calcLoadedPrice(price: number): string {
    return votes(price);
  }

  protected override init(done: () => void): void {
    mirvane.social.whenInitialized('vkpayments', () => {
      const kit: VkKit | undefined = page.VK;
      const end =
        (code: typeof CODE_SUCCEED | typeof CODE_FAILED | typeof CODE_CANCELLED) => (data?: unknown) => {
          const product = this.purchaseProduct;
          if (code === CODE_SUCCEED && product && data) product.paymentId ??= String(data);
          this.answer?.(code, product, code === CODE_FAILED ? data : undefined);
        };
      kit?.addCallback('onOrderSuccess', end(CODE_SUCCEED));
      kit?.addCallback('onOrderCancel', end(CODE_CANCELLED));
      kit?.addCallback('onOrderFail', end(CODE_FAILED));
      done();
    });
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    this.answer = onResult;
    mirvane.platform.exitFullscreen(() => page.VK?.callMethod('showOrderBox', orderOf(product)));
  }
}

/** VK on phones, but not on Apple's. */
export class MobileVkPayments extends PortalPayments {
  override calcLoadedPrice(price: number): string {
    return votes(price);
  }

  override isAvailable(): boolean {
    return mirvane.social.getPlatform?.() !== 'html5_ios';
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    if (!this.isAvailable()) {
      onResult(CODE_FAILED, product, NOT_THERE);
      return;
    }
    (mirvane.social as MobileVkSocial).showOrderBox(orderOf(product), (code, answer) => {
      const id = isRecord(answer) ? new RecordFields(answer).text('order_id') : undefined;
      if (code === CODE_SUCCEED) product.paymentId ??= id;
      onResult(code as typeof CODE_FAILED, product, code === CODE_SUCCEED ? undefined : answer);
    });
  }
}
