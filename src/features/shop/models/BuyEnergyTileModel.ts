/*
 * Sells energy for soft currency and makes the player wait before the same product can be bought
 * again. The times of purchase lie in one stored record, and getLeftTime() turns them into the
 * wait on which availability and the countdown depend. buy() spends first, and only after that
 * notes the time and opens the reward.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../../framework/core/storage/RecordFields.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { BadgeRecord } from '../../../framework/ui/views/TileBadge.ts';
import { mirvane } from '../../../mirvane.ts';
import { FORCES } from '../../hud/forces/forcesTable.ts';
import { Product } from '../Product.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** Energy for coins. The cheaper ones go first, and can be had once a day on each board's own energy. */
export class BuyEnergyTileModel extends ProductTileModel {
  private get timeout(): number {
    // A product without a timeout never has to wait, not even in debug mode, where any other
    // timeout shrinks to five minutes.
    const { timeout = 0 } = this.product;
    return timeout && mirvane.config.debugMode ? parseInterval('5 minutes') : timeout;
  }

  private get amount(): number {
    return Number(this.product.reward);
  }

  /**
   * The slot is part of the name, so buying with one slot's lives leaves the wait of another slot
   * untouched.
   */
  private get recordName(): string {
    return `${this.product.key}${mirvane.lives.slot}`;
  }

  /** Milliseconds until it can be bought again. A purchase of the future, made before the clock was set back, counts as now. */
  private getLeftTime(): number {
    const { timeout } = this;
    const times = loadPurchases();
    const now = host.now();
    // A missing or unreadable time becomes 0, which counts as never bought.
    const bought = Number(times[this.recordName]) || 0;
    // The corrected time is stored as well. Otherwise the wait would begin anew at every call
    // until the clock had caught up with the old time.
    if (bought > now) savePurchases({ ...times, [this.recordName]: now });
    // With a timeout of 24 hours and a purchase 20 hours ago, 4 hours are left; after 30 hours the
    // result would be negative and becomes 0.
    return timeout && bought ? Math.max(0, Math.min(bought, now) + timeout - now) : 0;
  }

  override isEnabled(): boolean {
    // A product that has to wait stays visible with its countdown. One that can be bought leaves
    // the decision to the inherited check, which gets createRival to make models of other
    // products.
    return !this.isAvailable() || this.checkDisabledProducts(createRival);
  }

  override isAvailable(): boolean {
    return this.isFree() || this.getLeftTime() === 0;
  }

  // ---- what the tile says

  override getTitle(): string {
    return this.fillTitle({ restoreAmount: this.amount });
  }

  override getCurrentPrice(): string {
    return `@@${this.product.price}`;
  }

  override getBadge(): BadgeRecord | undefined {
    const { discount } = this.product;
    return this.badge ?? (discount && !this.isFree() ? { type: 'discount', text: discount } : undefined);
  }

  override getProductDescription(): TileDescription {
    return { text: 'BuyEnergyProduct.description', countdown: this.isFree() ? 0 : this.getLeftTime() };
  }

  // ---- buying

  override buy(onDone: () => void): void {
    const { price = 0 } = this.product;
    // The order matters: spendSoft() takes the coins, so it must not be reached while the product
    // still has to wait. If it fails, no time is noted and no energy given.
    if (!this.isAvailable() || !mirvane.user.spendSoft(EVENTS.SPENT.LIVES, price, { source: this.view }))
      return;
    // The whole record is written at once, so the other products' times are loaded and carried
    // over.
    if (price && this.timeout) savePurchases({ ...loadPurchases(), [this.recordName]: host.now() });
    mirvane.forces.closeRunningForce();
    if (this.isFree()) mirvane.forces.saveForce(FORCES.BUY_ENERGY_ICON.id);
    openRewards({ energy: this.amount }, { event: 'buy_soft' });
    onDone();
  }
}

function createRival(id: string): BuyEnergyTileModel | undefined {
  const product = Product.Create(id);
  return product && new BuyEnergyTileModel(product);
}

/** When each was bought last. */
function loadPurchases(): Record<string, unknown> {
  // Anything stored that is not a record is treated as if nothing had been bought.
  const stored = DataLoader.load(DataLoaderTypes.ENERGY_PRODUCTS);
  return isRecord(stored) ? stored : {};
}

function savePurchases(times: Record<string, unknown>): void {
  DataLoader.save(DataLoaderTypes.ENERGY_PRODUCTS, times);
}
