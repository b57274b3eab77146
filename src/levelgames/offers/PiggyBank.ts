/*
 * Keeps a bank of gold that grows with wins, lives for a limited time and can be bought for what
 * is in it. Loading restores the record and brings it up to date with the clock; from then on,
 * asking isActive does the same and starts a new bank if none is running. The time field has two
 * meanings, the start of a running bank or the end of the last one, so it must change together
 * with the active flag. Changes to the record are saved and, unless they came from the server,
 * queued for synchronizing.
 */
import { logEvent } from '../../boot/logEvent.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { PurchaseRecord } from '../../features/monetisation/payments/purchaseCodes.ts';
import { Product } from '../../features/shop/Product.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { mirvane } from '../../mirvane.ts';

const STOP_EVENT = 'piggy_bank_stop';

/** Each level that is won puts gold into it. Whoever buys it has all that is in it. */
export class PiggyBank {
  /** By what the player has spent so far. */
  static readonly PRODUCTS = ['piggybank500', 'piggybank1800', 'piggybank6000', 'piggybank25000'];
  /**
   * A full bank holds about 1.4 times what it began with.
   */
  static readonly MAX_COEF = 1.4;
  static readonly AVAILABLE = { level: 1.8 };

  private active = false;
  /** When it began, or when the last one ended. */
  private when: number | undefined;
  /**
   * Index into PRODUCTS. It is set when a bank starts and kept for its life, so payments made
   * meanwhile change only the next one.
   */
  private level = 0;
  amount = 0;
  private wait: LongTimeout | undefined;

  static get LIFETIME(): number {
    return parseInterval(mirvane.config.debugMode ? '10 minutes' : '3 days');
  }

  static get INTERMISSION(): number {
    return parseInterval(mirvane.config.debugMode ? '2 day' : '3 days');
  }

  static get WINS_TO_FULFILL(): number {
    return mirvane.config.type === 'board' ? 5 : 10;
  }

  /** What was in it when it was bought. */
  static GetRestoreReward(_product: unknown, { content }: PurchaseRecord = {}): RewardMap | undefined {
    // Missing or zero content gives no reward.
    return content ? { gold: content } : undefined;
  }

  /** It was paid for in an earlier run. */
  static OnRestoreSuccess(): void {
    mirvane.piggyBank?.stop();
  }

  // ---- the record

  load(): this {
    // The class itself is registered, as its restore methods are static.
    mirvane.restoreLogics.PiggyBank = PiggyBank;
    this.readInfo(DataLoader.load(DataLoaderTypes.PIGGY_BANK));
    this.updateState();
    return this;
  }

  private readInfo(info: unknown): void {
    const record = new RecordFields((info ?? {}) as Record<string, unknown>);
    const when = record.number('when');
    this.active = record.flag('active') ?? false;
    // A time to come is from before the clock was set back.
    this.when = when && Math.min(when, host.now());
    // Keeps a stored level within PRODUCTS, so that getProduct finds an entry even if the record
    // holds a higher one.
    this.level = Math.min(record.number('level') ?? 0, PiggyBank.PRODUCTS.length - 1);
    this.amount = record.number('amount') ?? 0;
  }

  getInfo(): object {
    const { active, when, level, amount } = this;
    return { active, when, level, amount };
  }

  updateInfo(info: unknown, fromServer = false): void {
    this.readInfo(info);
    this.save(fromServer);
  }

  private save(fromServer = false): void {
    DataLoader.save(DataLoaderTypes.PIGGY_BANK, this.getInfo());
    // What has just come from the server is not sent back to it.
    if (!fromServer) mirvane.synchronizer?.addUpdateTask('piggybank');
  }

  // ---- what is in it

  getProduct(): Product {
    return Product.Create(PiggyBank.PRODUCTS[this.level]!)!;
  }

  getBaseAmount(): number {
    return Number((this.getProduct().reward as { gold: number }).gold);
  }

  /**
   * Rounds to a multiple of the wins needed. With a base of 500 and 10 wins, 700 / 10 is 70, so
   * the maximum is 700 and each win adds (700 - 500) / 10 = 20; with 5 wins each adds 40.
   */
  getMaxAmount(): number {
    const wins = PiggyBank.WINS_TO_FULFILL;
    return Math.round((this.getBaseAmount() * PiggyBank.MAX_COEF) / wins) * wins;
  }

  /** What a won level adds. */
  getAddAmount(): number {
    return (this.getMaxAmount() - this.getBaseAmount()) / PiggyBank.WINS_TO_FULFILL;
  }

  isFull(): boolean {
    return this.amount >= this.getMaxAmount();
  }

  addGold(gold: number): void {
    if (this.isFull()) return;
    this.amount += gold;
    this.save();
    // Reached only by the addition that fills the bank, as a full one returns above. That addition
    // is not cut to the maximum.
    if (this.isFull()) this.refresh();
  }

  // ---- its life

  getLeftTime(): number {
    return PiggyBank.LIFETIME - (host.now() - (this.when ?? 0));
  }

  /** Whoever asks has one: after the last has ended, the next begins at once. */
  isActive(): boolean {
    const { flags, user } = mirvane;
    if (flags.videoAdsMainMonetization || !user.checkAvailable(PiggyBank.AVAILABLE)) return false;
    this.updateState();
    // Comes after updateState, which has by then logged and dated a bank that ran out. Here the
    // intermission is not waited for.
    if (!this.active) this.start();
    return true;
  }

  /**
   * Ends a bank whose time has passed, starts the next if the intermission is over too, and sets
   * the wait anew.
   */
  private updateState(): void {
    const now = host.now();
    const isOver = this.active && this.getLeftTime() < 0;
    if (isOver) {
      this.active = false;
      // The end is dated to when time ran out, not to when it was noticed. With 3 days of life, a
      // bank begun on day 0 and looked at on day 5 ended on day 3, and the intermission counts
      // from there.
      this.when! += PiggyBank.LIFETIME;
      // Must come before start, which overwrites the amount and level that tell whether the old
      // bank was full.
      this.logStop();
    }
    if (!this.active && (this.when === undefined || this.when + PiggyBank.INTERMISSION < now)) this.start();
    else if (isOver) this.save();
    // Only one wait is kept, however often this is called.
    this.wait?.remove();
    this.wait = new LongTimeout(() => this.refresh(), Math.max(0, this.getLeftTime()));
  }

  private start(): void {
    this.active = true;
    this.when = host.now();
    this.level = Math.min(mirvane.paymentsHistory.classify(), PiggyBank.PRODUCTS.length - 1);
    this.amount = this.getBaseAmount();
    this.save();
  }

  stop(): void {
    this.logStop();
    this.active = false;
    this.when = host.now();
    this.save();
    this.refresh();
  }

  private logStop(): void {
    logEvent(STOP_EVENT);
    if (this.isFull()) logEvent(`${STOP_EVENT}_full`);
  }

  private refresh(): void {
    mirvane.sideBar.resetByClassName('PiggyBankIcon');
  }

  buy(onBought: () => void): void {
    const product = this.getProduct();
    // The player gets what has gathered, not the product's base amount. The same number goes into
    // content, the field from which GetRestoreReward pays.
    product.reward = { gold: this.amount };
    product.content = this.amount;
    product.buy((isBought) => {
      if (!isBought) return;
      // The bank is ended and saved before the caller hears of the purchase.
      this.stop();
      onBought();
    });
  }
}
