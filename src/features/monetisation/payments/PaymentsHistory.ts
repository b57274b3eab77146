import { host } from '../../../engine/host.ts';
import { compactTime, expandTime, ONE_DAY, parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { formatPrice } from '../../../framework/ui/text/formatNumbers.ts';
import { mirvane } from '../../../mirvane.ts';
import { DELETED_PRODUCTS } from '../../shop/catalogue.ts';
import { Product } from '../../shop/Product.ts';

const MONTH = parseInterval('1 month');
const STORAGE_LIMIT = 25;
const VIP_THRESHOLD = 29.99;
/** Below this level nobody counts as somebody who never pays. */
const UNDECIDED_LEVEL_THRESHOLD = 8;
/** The dollars of a month from which on the next bracket begins. A sum that just reaches one stays below it. */
const BRACKETS = [2.99, 9.99, 29.99, 99.99];

export type PayerStatus = 'nonpayer' | 'undecided' | 'vip';

interface Payment {
  /** The product's key. */
  id: string;
  time: number;
  /** Dollars. */
  price: number;
}

const sumOf = (payments: readonly Payment[]) =>
  Math.round(payments.reduce((sum, { price }) => sum + price * 100, 0)) / 100;

/** The player's last payments, and what they say of him. */
export class PaymentsHistory {
  static readonly BRACKET_NONE = 0;
  static readonly BRACKET_WEAK = 1;
  static readonly BRACKET_MEDIUM = 2;
  static readonly BRACKET_WHALE = 3;
  static readonly BRACKET_BIGWHALE = 4;

  /** The oldest first. */
  private payments: readonly Payment[] = [];
  /** Run after every new payment. */
  readonly onAddPaymentListeners = new Map<string, () => void>();

  addPayment({ itemId, price = 0 }: Product): void {
    this.payments = [...this.payments, { id: itemId, time: host.now(), price }];
    this.save();
    for (const listener of [...this.onAddPaymentListeners.values()]) listener();
  }

  isPayer(): boolean {
    return this.payments.length > 0;
  }

  getLastPaymentTime(): number | undefined {
    return this.payments.at(-1)?.time;
  }

  // ---- the record

  load(data: unknown = DataLoader.load(DataLoaderTypes.PAYMENTS_HISTORY)): this {
    const old = Array.isArray(data) ? data : isRecord(data) ? data.payments : undefined;
    if (Array.isArray(old)) {
      this.payments = old.flatMap(readOldPayment);
      this.save();
    } else if (isRecord(data) && Array.isArray(data.ids)) this.payments = readPayments(data);
    this.trim();
    return this;
  }

  private trim(): void {
    this.payments = this.payments.slice(-STORAGE_LIMIT);
  }

  getInfo(): object {
    const { payments } = this;
    return {
      time: payments.map(({ time }) => compactTime(time)),
      ids: payments.map(({ id }) => id),
      price: payments.map(({ price }) => Math.floor(price * 100)),
    };
  }

  /** The server has sent its copy. */
  updateInfo(data: unknown): void {
    if (data) this.load(data).save(true);
  }

  save(fromServer = false): void {
    this.trim();
    DataLoader.save(DataLoaderTypes.PAYMENTS_HISTORY, this.getInfo());
    if (!fromServer) mirvane.synchronizer?.addUpdateTask('paymentshistory');
  }

  // ---- what the payments say

  /** How much was spent in the last month. */
  classify(): number {
    const start = host.now() - MONTH;
    const sum = sumOf(this.payments.filter(({ time }) => time >= start));
    return BRACKETS.filter((bound) => sum >= bound + 0.001).length;
  }

  getStatus(): PayerStatus {
    const { flags, user } = mirvane;
    if (flags.videoAdsMainMonetization) return 'nonpayer';
    if (this.getVIPExpireDate() !== undefined) return 'vip';
    const isHesitating =
      this.classify() > PaymentsHistory.BRACKET_NONE || user.getFloatLevel() < UNDECIDED_LEVEL_THRESHOLD;
    return isHesitating ? 'undecided' : 'nonpayer';
  }

  isVIP(): boolean {
    return this.getStatus() === 'vip';
  }

  /** Whoever pays enough within a month is a VIP for a month from its last payment on. */
  getVIPExpireDate(): number | undefined {
    const { flags, subscription } = mirvane;
    const now = host.now();
    if (flags.videoAdsMainMonetization) return undefined;
    if (subscription.isActive()) return now + ONE_DAY;
    const { payments } = this;
    let last = payments.length - 1;
    for (let first = last; first >= 0; first--) {
      while (payments[last]!.time - payments[first]!.time > MONTH) last--;
      const { time } = payments[last]!;
      if (time < now - MONTH) return undefined;
      if (sumOf(payments.slice(first, last + 1)) >= VIP_THRESHOLD) return time + MONTH;
    }
    return undefined;
  }

  /** The least payment that makes a VIP, as the player reads it. */
  calculateMinimalVipSum(): string {
    const product = Product.Create('gold6000');
    if (!product) return '';
    const { loadedPriceAmount, loadedCurrencyCode, price = 0 } = product;
    const above = (amount: number) => Math.ceil(amount + 0.01);
    if (loadedPriceAmount && loadedCurrencyCode) return `${above(loadedPriceAmount)} ${loadedCurrencyCode}`;
    const text = mirvane.payments.calcLoadedPrice?.(above(price)) ?? formatPrice(above(price), 'USD');
    return Product.ReplaceIconCodes(text);
  }
}

/** What old records lack: the price of today, or the last one of a product that is gone. */
function findPrice(id: string): number {
  const { products } = mirvane.config;
  const price = Object.hasOwn(products, id) ? products[id]!.price : undefined;
  return price ?? (Object.hasOwn(DELETED_PRODUCTS, id) ? DELETED_PRODUCTS[id]! : 0);
}

function readPayments({ ids, time, price }: Record<string, unknown>): Payment[] {
  const numberAt = (list: unknown, index: number) => {
    const value: unknown = Array.isArray(list) ? list[index] : undefined;
    return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
  };
  return (ids as unknown[]).flatMap((id, index) => {
    if (typeof id !== 'string') return [];
    const cents = numberAt(price, index);
    const paid = cents === undefined ? findPrice(id) : cents / 100;
    return [{ id, time: expandTime(numberAt(time, index) ?? 0), price: paid }];
  });
}

/** Payments were once kept with the address of the product's page. */
function readOldPayment(entry: unknown): Payment[] {
  if (!isRecord(entry) || !isRecord(entry.productId)) return [];
  const { facebook } = entry.productId;
  const name = typeof facebook === 'string' ? facebook.replace(/^.*\//, '') : '';
  if (!name) return [];
  const id = Product.SearchProductId(name);
  return [{ id, time: Number(entry.time) || 0, price: findPrice(id) }];
}
