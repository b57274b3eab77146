/*
 * Opens Facebook's payment dialogue for a product and turns the reply into one of the purchase
 * codes. The dialogue gets the Facebook id in full, while the name of the product is that id
 * without ".html", or the catalogue key where there is none. A purchase needs a FacebookAgent
 * behind the social object; with another agent it fails before the screen is touched.
 */
import {
  CODE_CANCELLED,
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import type { ProductRecord } from '../../features/shop/ProductRecord.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { FacebookAgent } from '../facebook/FacebookAgent.ts';
import type { FacebookCanvasSocial } from '../facebook/FacebookCanvasSocial.ts';
import { PortalPayments } from './PortalPayments.ts';

const SuccessStatuses = ['completed', 'active'];

/** Facebook's pages of games. */
export class FacebookPayments extends PortalPayments {
  protected override nameProduct(key: string, { id }: ProductRecord): string {
    return id?.facebook?.replace('.html', '') ?? key;
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const { agent } = mirvane.social as FacebookCanvasSocial;
    if (!(agent instanceof FacebookAgent)) {
      onResult(CODE_FAILED, product);
      return;
    }
    mirvane.platform.exitFullscreen(() =>
      agent.canvas.pay({ product: product.id?.facebook ?? '', type: product.type }, (code, reply) => {
        const fields = new RecordFields(isRecord(reply) ? reply : {});
        // Both must hold, so a reply with CODE_SUCCEED but a status of "pending" still ends as
        // CODE_CANCELLED, and then travels along as the third argument.
        const isPaid = code === CODE_SUCCEED && SuccessStatuses.includes(fields.text('status') ?? '');
        if (isPaid) product.paymentId = fields.text('payment_id');
        onResult(isPaid ? CODE_SUCCEED : CODE_CANCELLED, product, isPaid ? undefined : reply);
      }),
    );
  }
}
