import { host } from '../../../engine/host.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../../mirvane.ts';
import { Product } from '../../shop/Product.ts';
import type { PurchaseRecord } from '../payments/purchaseCodes.ts';
import { type OpenPayment, readOpenPayments } from './openPayments.ts';
import { type PaidOrders, readOrders, type SoldGoods, writeOrders } from './paidOrders.ts';

/** Where the store has no name for a payment, or tells it only later. */
const OWN_ID = 'own';
/** As many purchases of one product can be on their way. */
const MAX_OPEN = 9;
/** Milliseconds. Nobody pays within so short a time. */
const PAYING = 2000;

/**
 * Which payments have brought their goods to the player's game, which are still to do so, and what is in them. Each has
 * one record from the moment its purchase opens, and nothing else of the same product ends it.
 */
export class Ledger {
  private orders: PaidOrders = { given: new Map(), owed: [] };
  /** They stay on their device. */
  private open: OpenPayment[] = [];

  // ---- the record

  load(): void {
    const record = DataLoader.loadFields(DataLoaderTypes.PAYMENTS);
    this.orders = readOrders(record);
    this.open = readOpenPayments(record);
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.PAYMENTS, { ...writeOrders(this.orders), open: this.open });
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

  // ---- purchases that are open

  /** Those of a product that have brought nothing; the last was most probably paid for. */
  listOpen(itemId: string): OpenPayment[] {
    return this.open
      .filter((payment) => payment.itemId === itemId && payment.state !== 'given')
      .sort((one, other) => rank(one) - rank(other));
  }

  /**
   * The one in which something was paid for. Where no number tells, it is the last that was open when the money came: at
   * the latest some time before anybody was asked for it.
   */
  findOpen(purchase: PurchaseRecord, askTime = host.now()): OpenPayment | undefined {
    const { content: wanted, openTime: time, paidTime = askTime - PAYING, paymentId: id } = purchase;
    const open = this.listOpen(nameGoods(purchase)).filter(
      ({ content, paymentId = id }) => (wanted === undefined || content === wanted) && paymentId === id,
    );
    const signs: ((payment: OpenPayment) => unknown)[] = [
      ({ paymentId }) => id && paymentId === id,
      ({ openTime }) => time && openTime === time,
      (payment) => beginOf(payment) < paidTime,
      () => true,
    ];
    for (const isMeant of signs) {
      const found = open.filter(isMeant).at(-1);
      if (found) return found;
    }
    return undefined;
  }

  /**
   * The store gives a purchase its number, which belongs to no other. With each card that the player tries it may have a
   * new one.
   */
  name({ itemId, openTime }: PurchaseRecord, paymentId: string): void {
    const ofProduct = this.listOpen(itemId ?? '');
    const own = ofProduct.filter((payment) => payment.openTime === openTime);
    if (own.some((payment) => payment.paymentId === paymentId)) return;
    for (const other of ofProduct) if (other.paymentId === paymentId) other.paymentId = undefined;
    const nameless = own.filter((payment) => !payment.paymentId).at(-1);
    if (nameless) nameless.paymentId = paymentId;
    else if (own[0]) this.open.push({ ...own[0], paymentId });
    this.save();
  }

  /** Whether this is the number of another purchase, which has brought nothing yet. */
  isOfAnother({ openTime }: Product, paymentId: string | undefined): boolean {
    const isNamed = (payment: OpenPayment) =>
      payment.paymentId === paymentId && payment.openTime !== openTime;
    return !!paymentId && this.open.some(isNamed);
  }

  /** Whether purchases of this product with something else in them have brought nothing yet. */
  isOneOfMany({ content, itemId }: Product): boolean {
    return this.listOpen(itemId).some((payment) => payment.content !== content);
  }

  begin({ itemId, content, openTime }: Product): void {
    for (const forgotten of this.listOpen(itemId).slice(0, 1 - MAX_OPEN)) this.remove(forgotten);
    this.open.push({ itemId, content, openTime });
    this.save();
  }

  private remove(ended: OpenPayment | undefined): void {
    this.open = this.open.filter((payment) => payment !== ended);
  }

  /** The store says that it was not paid for, which may be wrong. */
  decline({ itemId, openTime }: Product): void {
    for (const payment of this.listOpen(itemId))
      if (payment.openTime === openTime) payment.state = 'declined';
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

  /**
   * The goods are in the player's record. It is written together with them that the payment brings nothing more. Whoever
   * sells may still have to name or to confirm it.
   */
  consume(purchase: PurchaseRecord, isConfirmed: boolean): void {
    const { paymentId, isReported, isRestored, openTime = host.now() } = purchase;
    const id = paymentId ?? `${OWN_ID}${host.now()}_${host.random()}`;
    if (!this.isConsumed(id)) {
      const itemId = nameGoods(purchase);
      const content = this.takeContent(purchase);
      if (!isConfirmed && !isReported)
        this.open.push({ itemId, paymentId, isRestored, openTime, state: 'given' });
      this.setConsumed(id, isKnownByProof(findProduct(purchase)) ? undefined : { itemId, content });
    } else if (isConfirmed) this.confirm(purchase);
  }

  /** Those that are still to be confirmed. */
  listGiven(): OpenPayment[] {
    return this.open.filter(({ state }) => state === 'given');
  }

  /** One that had no number then may have it by now. */
  findGiven(purchase: PurchaseRecord): OpenPayment | undefined {
    return this.listGiven().find(({ isRestored, itemId, openTime, paymentId }) =>
      purchase.paymentId
        ? paymentId === purchase.paymentId
        : itemId === nameGoods(purchase) && openTime === purchase.openTime && !isRestored,
    );
  }

  /** Nobody has to be asked any more. Whoever sells may call it by a number of his own. */
  confirm(purchase: PurchaseRecord, paymentId = purchase.paymentId): void {
    this.remove(this.findGiven(purchase));
    this.setConsumed(paymentId);
    this.save();
  }

  /**
   * Whether a payment that turns up has brought its goods. Where one of the same product has done so without a number,
   * this is its number. If the money seems to have come for another purchase, the two change places: should there be a
   * second payment, it brings what was in that one. So nothing comes twice because somebody has set the clock.
   */
  recognise(purchase: PurchaseRecord): boolean {
    const { paidTime = 0, paymentId } = purchase;
    if (this.isConsumed(paymentId)) return true;
    const itemId = nameGoods(purchase);
    const all = this.listGiven().filter((payment) => payment.itemId === itemId && !payment.paymentId);
    const wasOpen = (payment: OpenPayment) => beginOf(payment) < paidTime;
    const nameless = all.filter(wasOpen).at(-1) ?? all[0];
    const other = this.findOpen(purchase);
    if (!nameless || other?.paymentId) return false;
    if (other && wasOpen(other) && !(wasOpen(nameless) && beginOf(nameless) > beginOf(other)))
      other.begin = beginOf(nameless);
    nameless.paymentId = paymentId;
    this.setConsumed(paymentId);
    return true;
  }

  // ---- what is owed

  findOwed(paymentId: string | undefined): PurchaseRecord | undefined {
    return this.orders.owed.find((purchase) => purchase.paymentId === paymentId);
  }

  /** It was paid for, and its goods are still to come. */
  owe(purchase: PurchaseRecord): void {
    if (isKnownByProof(findProduct(purchase))) return;
    const { given, owed } = this.orders;
    this.setOrders({ given, owed: [...owed, { ...purchase, content: this.takeContent(purchase) }] });
  }

  /** Stores know the product alone. What was in it stands in the player's records, or was noted as its purchase opened. */
  findContent(purchase: PurchaseRecord): number | undefined {
    const { content, isReported } = this.findOwed(purchase.paymentId) ?? purchase;
    return content ?? (isReported ? undefined : this.findOpen(purchase)?.content);
  }

  /** From now on the order itself says it. Other purchases stay open. */
  private takeContent(purchase: PurchaseRecord): number | undefined {
    const content = this.findContent(purchase);
    if (!purchase.isReported && !this.findOwed(purchase.paymentId))
      this.remove(this.findOpen({ ...purchase, content }));
    return content;
  }
}

export function findProduct({ itemId, productId, loadedId }: PurchaseRecord): Product | undefined {
  return Product.Create(itemId ?? productId ?? loadedId ?? '');
}

const beginOf = ({ openTime = 0, begin = openTime }: OpenPayment) => begin;

/** By age, and all that were declined before the others. */
const rank = (payment: OpenPayment) => beginOf(payment) - (payment.state ? host.now() : 0);

const nameGoods = (purchase: PurchaseRecord) => findProduct(purchase)?.itemId ?? '';

/** A subscription is there as long as the store or the server says so. */
const isKnownByProof = (product: Product | undefined) => product?.type === 'subscription';
