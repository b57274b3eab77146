/*
 * Runs the game's payment code against a store that the test drives by hand. A purchase only parks
 * its callback in `answers`, and the test ends it later by calling that entry. Setup puts the
 * history and the store on the shared `mirvane` before the store is initialized.
 */
import { Payments } from '../src/features/monetisation/payments/Payments.ts';
import { PaymentsHistory } from '../src/features/monetisation/payments/PaymentsHistory.ts';
import { PaymentsManager } from '../src/features/monetisation/payments/PaymentsManager.ts';
import type {
  PurchaseCallback,
  PurchaseRecord,
} from '../src/features/monetisation/payments/purchaseCodes.ts';
import type { Product } from '../src/features/shop/Product.ts';
import { mirvane } from '../src/mirvane.ts';

/** A store that answers when the test says so, and remembers what was paid for and not taken. */
export class ScriptedPayments extends Payments {
  /** Its answers to the purchases, in their order. */
  readonly answers: PurchaseCallback[] = [];
  undelivered: PurchaseRecord[] = [];
  isConfirming = true;

  isAvailable(): boolean {
    return true;
  }

  protected override _purchase(_product: Product, onResult: PurchaseCallback): void {
    this.answers.push(onResult);
  }

  protected override _restore(): void {
    // Offers the first record only and leaves it in the list, so it is found again until the test
    // removes it. An empty list offers nothing.
    const [purchase] = this.undelivered;
    if (purchase) this.keepFound(purchase);
  }

  override validate(_purchase: PurchaseRecord, onSuccess: () => void): void {
    // While `isConfirming` is false the callback is never called, and no failure is reported
    // either.
    if (this.isConfirming) onSuccess();
  }
}

/** Everything can be bought. */
export const usePayments = (): ScriptedPayments => startPayments(new ScriptedPayments());

export function startPayments(payments: ScriptedPayments): ScriptedPayments {
  PaymentsManager.init();
  mirvane.flags.videoAdsMainMonetization = false;
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  mirvane.paymentsHistory = new PaymentsHistory().load();
  mirvane.payments = payments.load();
  payments.initialize();
  return payments;
}
