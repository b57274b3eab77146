import { host } from '../../../engine/host.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../../shop/Product.ts';
import type { PurchaseRecord } from '../payments/purchaseCodes.ts';
import { contentNotes } from './contentNotes.ts';
import { type PaidOrders, readOrders, type SoldGoods, writeOrders } from './paidOrders.ts';

/** Where the store has no name for a payment, or tells it only later. */
const OWN_ID = 'own';

/** Which payments have brought their goods to the player's game, which are still to do so, and what is in them. */
export class Ledger {
  private orders: PaidOrders = { given: new Map(), owed: [] };
  private unconfirmed: readonly PurchaseRecord[] = [];

  // ---- the record

  load(): void {
    const record = DataLoader.loadFields(DataLoaderTypes.PAYMENTS);
    this.orders = readOrders(record);
    this.unconfirmed = record?.records('unconfirmed') ?? [];
  }

  private save(): void {
    const { orders, unconfirmed } = this;
    DataLoader.save(DataLoaderTypes.PAYMENTS, {
      ...writeOrders(orders),
      ...(unconfirmed.length > 0 && { unconfirmed }),
    });
  }

  getOrders(): PaidOrders {
    return this.orders;
  }

  /** The player's game has changed as a whole, or what is known of its payments. */
  setOrders(orders: PaidOrders): void {
    this.orders = orders;
    this.save();
    mirvane.synchronizer?.addUpdateTask('payments');
  }

  /** Somebody else plays on: what was paid for stays in this game, and is not owed to any other. */
  forgetPayer(): void {
    const { given, owed } = this.orders;
    this.setOrders({ given: new Map([...given.keys()].map((id) => [id, undefined])), owed });
  }

  /** What has brought its goods before anybody has confirmed the payment. It stays on its device. */
  getUnconfirmed(): readonly PurchaseRecord[] {
    return this.unconfirmed;
  }

  setUnconfirmed(purchases: readonly PurchaseRecord[]): void {
    this.unconfirmed = purchases;
    this.save();
  }

  // ---- what was given

  isConsumed(paymentId: string | undefined): boolean {
    return paymentId !== undefined && this.orders.given.has(paymentId);
  }

  /** Without its goods the payment is known, and never owed. */
  setConsumed(paymentId: string | undefined, goods?: SoldGoods): void {
    if (!paymentId || this.isConsumed(paymentId)) return;
    const { given, owed } = this.orders;
    this.setOrders({
      given: new Map([...given, [paymentId, goods]]),
      owed: owed.filter((purchase) => purchase.paymentId !== paymentId),
    });
  }

  /** The goods are in the player's record. It is written together with them that the payment brings nothing more. */
  consume(purchase: PurchaseRecord): void {
    const { paymentId = `${OWN_ID}${host.now()}_${Math.floor(host.random() * 1e9)}` } = purchase;
    if (!this.isConsumed(paymentId)) this.setConsumed(paymentId, this.describeGoods(purchase));
  }

  private describeGoods(purchase: PurchaseRecord): SoldGoods | undefined {
    const product = findProduct(purchase);
    if (!product || isKnownByProof(product)) return undefined;
    return { itemId: product.itemId, content: this.takeContent(purchase) };
  }

  // ---- what is owed

  findOwed(paymentId: string | undefined): PurchaseRecord | undefined {
    return paymentId === undefined
      ? undefined
      : this.orders.owed.find((purchase) => purchase.paymentId === paymentId);
  }

  /** It was paid for, and its goods are still to come. */
  owe(purchase: PurchaseRecord): void {
    if (isKnownByProof(findProduct(purchase))) return;
    const { given, owed } = this.orders;
    this.setOrders({ given, owed: [...owed, { ...purchase, content: this.takeContent(purchase) }] });
  }

  // ---- what was in it, where one product is sold with one thing or another

  /** The payment opens. */
  noteContent({ itemId, content }: Product): void {
    if (content !== undefined) contentNotes.add(itemId, content);
  }

  /** The store says that it was not paid for. */
  doubtContent({ itemId, content }: Product): void {
    if (content !== undefined) contentNotes.doubt(itemId, content);
  }

  /** Stores know the product alone. The rest stands in the player's records, or was noted as the payment opened. */
  findContent(purchase: PurchaseRecord): number | undefined {
    const { content, isReported } = this.findOwed(purchase.paymentId) ?? purchase;
    return content ?? (isReported ? undefined : contentNotes.findLast(nameGoods(purchase)));
  }

  /** From now on the order itself says it. Notes of other purchases stay. */
  private takeContent(purchase: PurchaseRecord): number | undefined {
    const content = this.findContent(purchase);
    const isNoted = this.findOwed(purchase.paymentId)?.content === undefined;
    if (isNoted && content !== undefined) contentNotes.remove(nameGoods(purchase), content);
    return content;
  }
}

export function findProduct({ itemId, productId, loadedId }: PurchaseRecord): Product | undefined {
  return Product.Create(itemId ?? productId ?? loadedId ?? '');
}

const nameGoods = (purchase: PurchaseRecord) => findProduct(purchase)?.itemId ?? '';

/** A subscription is there as long as the store or the server says so. */
const isKnownByProof = (product: Product | undefined) => product?.type === 'subscription';
