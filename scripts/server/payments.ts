import { isRecord } from '../../src/framework/core/storage/RecordFields.ts';
import type { Paths } from './Backend.ts';
import { findOrder } from './testStore.ts';

const paths: Paths = {
  /** Whether the store knows the purchase, and its money has come. */
  '/purchasevalidator/validate/': ({ body }, { db, now }) => {
    const order = findOrder(db, body.receipt, body.productId);
    if (!order) return { error: 'unknown purchase' };
    if (order.paid <= now()) return { receipt: { orderId: order.id } };
    return body.pending ? { receipt: {} } : { error: 'not paid yet' };
  },

  /** The player's proofs come by the names of his subscriptions. */
  '/subscriptions/get/': ({ body }, { db, now }) => {
    const tokens = Object.values(isRecord(body.tokens) ? body.tokens : {}).filter(isRecord);
    const orders = tokens.map(({ purchaseToken, productId }) => findOrder(db, purchaseToken, productId));
    return { active: orders.some((order) => order && !order.consumed && order.paid <= now()) };
  },
};

export const payments = { paths, tables: [] };
