/*
 * Sells through VK's own order box, in a browser and on phones. Both variants send the portal the
 * same order and turn its answer into a result code for the purchase. They differ in how an answer
 * finds its way back: the browser kit has callbacks common to all orders, while the phone hands
 * the answer to the function given with the call. An answer that may belong to an older dialogue
 * is not believed: hurry then asks the game's server at short intervals, and that decides.
 */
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
import { DialogueAnswers } from './DialogueAnswers.ts';
import { PortalPayments } from './PortalPayments.ts';
import { votes } from './priceTexts.ts';

const orderOf = ({ itemId }: Product) => ({ type: 'item', item: `${itemId}_v2` });
type OrderCode = typeof CODE_SUCCEED | typeof CODE_FAILED | typeof CODE_CANCELLED;
const NOT_THERE = 'InstantPayments.NotAvailable';

/** VK in a browser. Its kit tells how the order ended, and not which one. */
export class VKPayments extends PortalPayments {
  private readonly answers = new DialogueAnswers<[code: OrderCode, data: unknown]>();

  override calcLoadedPrice(price: number): string {
    return votes(price);
  }

  protected override init(done: () => void): void {
    mirvane.social.whenInitialized('vkpayments', () => {
      const kit: VkKit | undefined = page.VK;
      // Makes one handler for each outcome. What the kit passes along goes with the code: after a
      // success it becomes the payment's number, after a failure the error.
      const end = (code: OrderCode) => (data?: unknown) => this.answers.take(code, data);
      kit?.addCallback('onOrderSuccess', end(CODE_SUCCEED));
      kit?.addCallback('onOrderCancel', end(CODE_CANCELLED));
      kit?.addCallback('onOrderFail', end(CODE_FAILED));
      done();
    });
  }

  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    // Must come before the order box opens, so that its answer finds somebody who expects it.
    this.answers.expect((isSure, code, data) => {
      if (!isSure) {
        this.hurry(product, onResult);
        return;
      }
      if (code === CODE_SUCCEED && data) product.paymentId = String(data);
      onResult(code, product, code === CODE_FAILED ? data : undefined);
    });
    mirvane.platform.exitFullscreen(() => page.VK?.callMethod('showOrderBox', orderOf(product)));
  }
}

/** VK on phones, but not on Apple's. */
export class MobileVkPayments extends PortalPayments {
  private isWaiting = false;
  /** An older dialogue was left without an answer: the next one may be meant for it, unless it names its dialogue. */
  private isUnsure = false;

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
    // The order of these two lines matters: here isWaiting still speaks of the previous dialogue.
    // Set first, it would make each purchase unsure. Once true, isUnsure stays so as long as this
    // object lives.
    this.isUnsure ||= this.isWaiting;
    this.isWaiting = true;
    (mirvane.social as MobileVkSocial).showOrderBox(orderOf(product), (code, answer) => {
      this.isWaiting = false;
      const fields = new RecordFields(isRecord(answer) ? answer : {});
      // A request_id makes the answer good even when unsure. Without one, neither a success nor a
      // failure is passed on.
      if (this.isUnsure && !fields.text('request_id')) this.hurry(product, onResult);
      else if (code === CODE_SUCCEED) {
        product.paymentId = fields.text('order_id');
        onResult(CODE_SUCCEED, product);
      } else onResult(code as typeof CODE_FAILED, product, answer);
    });
  }
}
