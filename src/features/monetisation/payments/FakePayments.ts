/*
 * Settles a purchase by a yes or no in a browser dialog: the answer goes back through `onResult`,
 * and `validate` then ends the ledger's entry without asking anybody.
 */
import { host } from '../../../engine/host.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import type { Product } from '../../shop/Product.ts';
import { Payments } from './Payments.ts';
import { CODE_CANCELLED, CODE_SUCCEED, type PurchaseCallback, type PurchaseRecord } from './purchaseCodes.ts';

const OPENING = 1000;
const PROCESS_TIMEOUT = 0;

/** Play money, for developers: the page asks whether the payment shall succeed. */
export class FakePayments extends Payments {
  isAvailable(): boolean {
    return true;
  }

  protected override _purchase(product: Product, onResult: PurchaseCallback): void {
    host.setTimeout(() => {
      const { title = '' } = product;
      const price = product.getCurrentPrice();
      const isConfirmed = this.ask(Messages.get('FakePayments.Buying', { title, price }));
      if (!isConfirmed) console.log(Messages.get('FakePayments.Cancelled'));
      // This is the very product that `purchase` opened, so its `openTime` still leads to the
      // entry in the ledger.
      host.setTimeout(() => onResult(isConfirmed ? CODE_SUCCEED : CODE_CANCELLED, product), PROCESS_TIMEOUT);
    }, OPENING);
  }

  protected ask(question: string): boolean {
    return window.confirm(question);
  }

  /**
   * It knows no failure: the entry leaves the list of those still to be confirmed, and `onSuccess`
   * runs before this returns.
   */
  override validate(purchase: PurchaseRecord, onSuccess: () => void): void {
    this.ledger.confirm(purchase);
    onSuccess();
  }
}
