import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../../mirvane.ts';
import type { PurchaseRecord } from '../payments/purchaseCodes.ts';
import { type PaidOrders, readOrders, writeOrders } from './paidOrders.ts';

/**
 * One game takes the place of another. Its own list says which payments it contains; those that only the other one
 * knows of are owed, and bring their goods once more. So each payment is once in every game, in whatever order devices
 * play, send and receive.
 */
function keepOrders(game: PaidOrders, other: PaidOrders): PaidOrders {
  const given = new Map(game.given);
  const owed = new Map<string, PurchaseRecord>();
  const owe = (purchase: PurchaseRecord) => {
    const id = purchase.paymentId!;
    if (given.has(id)) return;
    const known = owed.get(id);
    // Of two records the one that is still to be reported has more in it.
    const fuller = known && purchase.isReported ? known : purchase;
    owed.set(id, { ...fuller, content: known?.content ?? purchase.content });
  };
  for (const purchase of [...game.owed, ...other.owed]) owe(purchase);
  for (const [paymentId, goods] of other.given) {
    const own = given.get(paymentId);
    // Older versions forget what was in it.
    if (own) given.set(paymentId, { ...own, content: own.content ?? goods?.content });
    else if (goods) owe({ paymentId, ...goods, isReported: true });
    else if (!owed.has(paymentId) && !given.has(paymentId)) given.set(paymentId, undefined);
  }
  return { given, owed: [...owed.values()] };
}

const read = (info: unknown) => readOrders(isRecord(info) ? new RecordFields(info) : undefined);

/** What proves a payment stays on its device. */
export function sendOrders(): object {
  const { given, owed } = mirvane.payments.ledger.getOrders();
  return writeOrders({
    given,
    owed: owed.map(({ content, itemId, paymentId }) => ({ content, itemId, paymentId, isReported: true })),
  });
}

/** The server's game takes the place of the device's. */
export function takeOrders(info: unknown): void {
  const { ledger } = mirvane.payments;
  ledger.setOrders(keepOrders(read(info), ledger.getOrders()));
}

/** The device's game takes the place of the server's. */
export function meetOrders(info: unknown): void {
  const { ledger } = mirvane.payments;
  ledger.setOrders(keepOrders(ledger.getOrders(), read(info)));
}
