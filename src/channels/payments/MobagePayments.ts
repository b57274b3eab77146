/*
 * Sells for Moba coins, in a browser through the page's opensocial kit and on phones through the
 * portal's payment screen. Both ways share the price text and the naming of products. On phones
 * the steps are chained by callbacks: the access token is checked, the game's server creates a
 * transaction, the screen shows it, and the result is reported to the server, whose answer clears
 * the transaction from the portal's backlog.
 */
import { portals } from '../../boot/config/portals.ts';
import { page } from '../../boot/platform/kits.ts';
import {
  CODE_FAILED,
  CODE_SUCCEED,
  type PurchaseCallback,
} from '../../features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../../features/shop/Product.ts';
import type { ProductRecord } from '../../features/shop/ProductRecord.ts';
import { asPlayer } from '../../framework/core/RestClient.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import type { SPMobageSocial } from '../portals/spMobage/SPMobageSocial.ts';
import { PortalPayments, wholePrice } from './PortalPayments.ts';
import { isTester, mobaCoins } from './priceTexts.ts';

/** The portal's pages have no safe addresses. */
const pictureOf = ({ image = '' }: Product) =>
  `${(mirvane.config.deployment ?? '').replace('https', 'http')}${image}`;

/**
 * What the browser and the phones have in common; the subclasses differ in how a purchase is
 * opened.
 */
abstract class MobaCoinPayments extends PortalPayments {
  override calcLoadedPrice(price: number): string {
    return mobaCoins(price, isTester(portals.mobage.testers));
  }

  protected override nameProduct(key: string, { id }: ProductRecord): string {
    return String(id?.mbga ?? key);
  }
}

/** Mobage in a browser. */
export class MobagePayments extends MobaCoinPayments {
  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const { mbga, opensocial } = page;
    // The whole kit is checked before anything is built, so a page that lacks one of the calls
    // gives a plain failure instead of an exception.
    if (!opensocial?.newBillingItem || !opensocial.newPayment || !opensocial.requestPayment) {
      onResult(CODE_FAILED, product);
      return;
    }
    // The kit itself tells the names of its fields, and the objects below are keyed by these
    // values. Name and picture come from mbga, the rest from opensocial.
    const { SKU_ID, PRICE, COUNT } = opensocial.BillingItem!.Field;
    const { NAME, IMAGE_URL } = mbga!.BillingItem!.Field;
    const { ITEMS, AMOUNT } = opensocial.Payment!.Field;
    // Used for the item and again for the total. The two agree because the count is 1; with
    // another count the total would have to be multiplied.
    const price = wholePrice(product.loadedPrice);
    const item = opensocial.newBillingItem({
      [SKU_ID!]: product.id?.mbga,
      [PRICE!]: price,
      [COUNT!]: 1,
      [NAME!]: product.description,
      [IMAGE_URL!]: pictureOf(product),
    });
    opensocial.requestPayment(opensocial.newPayment({ [ITEMS!]: [item], [AMOUNT!]: price }), (reply) =>
      reply.hadError() ? onResult(CODE_FAILED, product, reply) : onResult(CODE_SUCCEED, product),
    );
  }
}

interface Transaction {
  orderId: string;
  transactionId: string;
}

/**
 * Both ids or nothing: an answer that is no record, or lacks one of them, gives undefined, which
 * the caller treats as a failure.
 */
function readTransaction(answer: unknown): Transaction | undefined {
  const fields = new RecordFields(isRecord(answer) ? answer : {});
  const [orderId, transactionId] = [fields.text('orderId'), fields.text('transactionId')];
  return orderId && transactionId ? { orderId, transactionId } : undefined;
}

/** Mobage on phones: the game's server makes the transaction. */
export class SPMobagePayments extends MobaCoinPayments {
  protected override _purchaseOpen(product: Product, onResult: PurchaseCallback): void {
    const social = mirvane.social as SPMobageSocial;
    // Serves the token check, the request and an unreadable transaction alike, so each of them
    // ends in CODE_FAILED.
    const fail = () => onResult(CODE_FAILED, product);
    social.checkAccessToken(() => {
      // Japanese descriptions go whole, others up to their last exclamation mark: "Lots of gold!
      // Buy" becomes "Lots of gold". Without a mark lastIndexOf gives -1, and Math.max turns that
      // into an empty text; a bare -1 would cut off just the last character.
      const { description = '', id, loadedPrice, title = '' } = product;
      const [text = ''] =
        mirvane.settings.language === 'ja'
          ? [description]
          : [description.slice(0, Math.max(0, description.lastIndexOf('!')))];
      // The user's id is cut to what follows its last colon, so "sp:123" is sent as "123"; an id
      // without a colon goes whole.
      const query = new URLSearchParams({
        userId: mirvane.user.id.split(':').at(-1)!,
        id: String(id?.mbga),
        name: title,
        price: String(wholePrice(loadedPrice)),
        description: text,
        imageUrl: pictureOf(product),
        accessToken: social.clientData.token!.accessToken,
      });
      const open = (answer: unknown) => {
        const transaction = readTransaction(answer);
        // Whoever has given up meanwhile is not asked for money any more.
        if (this.purchaseProduct !== product) return;
        if (transaction) this.openScreen(transaction, product, onResult);
        else fail();
      };
      mirvane.restClient.get(`/spmbgapayments?${query}`, {}, open, fail, asPlayer());
    }, fail);
  }

  private openScreen(transaction: Transaction, product: Product, onResult: PurchaseCallback): void {
    page.mobage?.ui.open('payment', transaction, (error, result) => {
      // The server is told of either outcome, and before the game is. After an error the backlog
      // is cleared at once; after a success this waits for the server's answer.
      this.reportPaymentResult(transaction, Boolean(error));
      if (error) {
        page.mobage?.bank?.clearPaymentBacklog(transaction.transactionId);
        onResult(CODE_FAILED, product, result);
      } else onResult(CODE_SUCCEED, product);
    });
  }

  private reportPaymentResult({ orderId, transactionId }: Transaction, isWrong: boolean): void {
    // Spreading false adds nothing, so the query has an error field only when the payment went
    // wrong.
    const query = new URLSearchParams({ orderId, transactionId, ...(isWrong && { error: 'true' }) });
    const clear = (answer: unknown) => {
      // Only the id that the server sends back is cleared. An answer without one leaves the
      // backlog as it is.
      const id = isRecord(answer) && new RecordFields(answer).text('transactionId');
      if (id) page.mobage?.bank?.clearPaymentBacklog(id);
    };
    mirvane.restClient.post(`/spmbgapayments/old?${query}`, {}, clear, undefined, asPlayer());
  }
}
