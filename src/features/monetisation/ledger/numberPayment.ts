import type { Ledger } from './Ledger.ts';

/**
 * The store has numbered a payment for which something else has stood until now. It says so again until the goods are
 * written.
 */
export function numberPayment(ledger: Ledger, itemId: string, standIn: string, paymentId: string): void {
  for (const payment of ledger.listOpen(itemId))
    if (payment.paymentId === standIn) payment.paymentId = paymentId;
  if (ledger.isConsumed(standIn) || ledger.findOwed(standIn)) ledger.setConsumed(paymentId);
}
