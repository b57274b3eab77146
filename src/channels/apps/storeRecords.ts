import type { SubscriptionToken } from '../../boot/doors.ts';
import { hashCode32 } from '../../engine/util/numbers.ts';
import { decodeWebViewData } from '../../engine/util/page.ts';
import type { PurchaseRecord } from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';

type Fields = Readonly<Record<string, unknown>>;

/** A purchase as the store hands it over. Apple's is proved by a text, Google's by a token among other things. */
export interface StorePurchase extends PurchaseRecord {
  /** How the store calls the product. */
  name: string;
  /** Its number, which Google gives only when the money is there. */
  orderId?: string;
  /** Stands for the number until then. */
  standIn?: string;
  receipt?: unknown;
  packageName?: unknown;
  purchaseState?: unknown;
  price_amount_micros?: unknown;
  price_currency_code?: unknown;
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

/** What the app says, which may be one record or several. */
export function readRecords(text: string | undefined): Fields[] {
  try {
    const value: unknown = JSON.parse(decodeWebViewData(text) || '[]');
    return (Array.isArray(value) ? value : [value]).filter(isRecord);
  } catch {
    return [];
  }
}

const UNNUMBERED = 'unnumbered';
/** A token is a proof, and told to nobody who does not need it. */
const nameByToken = (token: unknown) => textOf(token) && UNNUMBERED + (hashCode32(token) >>> 0).toString(36);

/** Of what stands for a number the store knows nothing. */
export const isNumber = (paymentId: string): boolean => !paymentId.startsWith(UNNUMBERED);

export function readPurchases(text: string | undefined): StorePurchase[] {
  return readRecords(text).flatMap((record) => {
    const name = textOf(record.name);
    const { receipt } = record;
    const ofReceipt = isRecord(receipt) ? receipt : {};
    const orderId = textOf(record.orderId) ?? textOf(ofReceipt.orderId);
    const standIn = nameByToken(ofReceipt.purchaseToken);
    if (!name) return [];
    const itemId = Product.SearchProductId(name);
    return [{ ...record, name, orderId, standIn, paymentId: orderId ?? standIn, itemId }];
  });
}

/** The token of the purchase, and the product and app that it was given out for. */
export function getProof({ receipt, productId, packageName }: StorePurchase): Record<string, unknown> {
  return isRecord(receipt)
    ? { receipt: receipt.purchaseToken, productId: receipt.productId, packageName: receipt.packageName }
    : { receipt, productId, packageName };
}

/** None for what is no subscription, or lacks a part of its proof. */
export function toToken(purchase: StorePurchase): SubscriptionToken | undefined {
  if (Product.Create(purchase.name)?.type !== 'subscription') return undefined;
  const { receipt, ...proof } = getProof(purchase);
  return readToken({ name: purchase.name, purchaseToken: receipt, ...proof });
}

export function readToken(record: Fields): SubscriptionToken | undefined {
  const [name, purchaseToken, productId, packageName] = [
    ...[textOf(record.name), textOf(record.purchaseToken)],
    ...[textOf(record.productId), textOf(record.packageName)],
  ];
  return name && purchaseToken && productId && packageName
    ? { name, purchaseToken, productId, packageName }
    : undefined;
}

/** Stores count in millionths. */
export function toAmount(micros: unknown): number | undefined {
  const amount = Math.round(Number(micros) / 1000) / 1000;
  return amount > 0 ? amount : undefined;
}
