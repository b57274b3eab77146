/*
 * Decides what an offer costs, whether it can be had and how a purchase runs. buy checks stock and
 * room, then takes coins or rubies, goes through an advert or charges nothing; all these ways end
 * in receiveItem. That books the purchase in the tab, which keeps the lasting count, and then
 * tells the view.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { ChestPrizeProbWindow } from '../../../merge/ui/ChestPrizeProbWindow.ts';
import { findGuideName, openGuide } from '../../../merge/ui/guides/openGuide.ts';
import { mirvane } from '../../../mirvane.ts';
import { ListPrizeProb } from '../../../units/prizes/chests/chestPrizes.ts';
import { CLAIMED } from '../models/ProductTileModel.ts';
import { type PurchaseOptions, TileModel, type TileView } from '../models/TileModel.ts';
import { earnCupStars } from './cupStars.ts';
import { isFree, type UnitsShopProduct, type UnitsShopTab } from './UnitsShopTab.ts';

/** Their report tells them from what can be earned as well. */
const PAID_ONLY = ['drrubyhero', 'searubyhero'];
const SIGNS = { coins: '@@', rubies: '$$' };

export interface UnitsTileView extends TileView {
  /** So many units were bought. */
  showPurchase(amount: number): void;
}

/** A unit in one of the shops on the island. */
export class UnitsShopTileModel extends TileModel<UnitsShopProduct> {
  /**
   * `declare` only narrows the type. A real field could be set to undefined after the base
   * constructor has run.
   */
  declare view: UnitsTileView | undefined;
  protected override readonly advertEvent = EVENTS.ADS.CINEMA;

  constructor(
    product: UnitsShopProduct,
    private readonly tab: UnitsShopTab,
  ) {
    super(product);
  }

  private get type(): string {
    // An unknown family gives an empty type, which matches neither the chests nor PAID_ONLY.
    return mirvane.families.get(this.product.unit.code)?.type ?? '';
  }

  override isFree(): boolean {
    return isFree(this.product);
  }

  /** There is none left in this period. */
  isLocked(): boolean {
    return this.product.left <= 0;
  }

  override isAvailable(): boolean {
    return !this.isLocked() && super.isAvailable();
  }

  override isAttention(): boolean {
    return this.isFree() && this.isAvailable();
  }

  override wantsScroll(): boolean {
    return this.isFree() && !this.isLocked();
  }

  getCurrentPrice(): string {
    const { price, currency } = this.product;
    return currency === 'videos' ? this.getVideoPrice() : `${SIGNS[currency!]}${price}`;
  }

  override getDisabledPrice(): string | undefined {
    return this.isLocked() ? CLAIMED : undefined;
  }

  /** What the player can ask about the unit. */
  getHelpButtonAction(): (() => void) | undefined {
    const { unit } = this.product;
    // Any type that ends in "chest" shows its prize chances; other units open their guide, and
    // without one there is no help button.
    if (this.type.endsWith('chest')) return () => new ChestPrizeProbWindow(unit, ListPrizeProb(unit)).open();
    const guide = findGuideName(this.product.guide);
    return guide && (() => void openGuide(guide, unit));
  }

  // ---- buying

  /** Whether the board has room for all of it; else the player is told what is missing. */
  canSpawnUnits({ videoBonus }: PurchaseOptions = {}): boolean {
    const game = currentMerge();
    if (!game) return false;
    const { map, centerHint } = game;
    const { unit, amount } = this.product;
    const cells = mirvane.families.getStage(unit.code, unit.stage)?.multicell?.length ?? 1;
    // What is missing, in cells: 3 units of 4 cells with the bonus need 24, so 20 empty ones leave
    // 4 to report.
    const left = amount * (videoBonus ? 2 : 1) * cells - map.countEmptySlots();
    const center = map.getScreenCenterCell() ?? map.getMapCenterCell();
    // Enough empty cells may still lie scattered, so a unit of several cells also needs a spot
    // where it fits whole.
    if (left > 0) centerHint.create({ text: 'Spawn.nospace', left });
    else if (cells > 1 && !map.findEmptySlot(center.x, center.y, unit))
      centerHint.create({ text: 'Spawn.nospace', left: '2x2' });
    else return true;
    return false;
  }

  override buy(_onDone: () => void, options: PurchaseOptions = {}): void {
    // What an advert was watched for comes at any rate.
    if (this.isLocked() || (!options.videoBonus && !this.canSpawnUnits())) return;
    const { currency, price = 0 } = this.product;
    const { user, dailyTasks } = mirvane;
    if (currency === 'videos' && !this.isFree()) {
      this.buyVideoProduct(() => this.receiveItem(options));
      return;
    }
    if (!this.isFree()) {
      const event = PAID_ONLY.includes(this.type) ? EVENTS.SPENT.PAID_UNIT : EVENTS.SPENT.UNIT;
      const isPaid =
        currency === 'coins'
          ? user.spendSoft(event, price, { source: this.view })
          : user.spendHard(event, price);
      // Nothing is booked when the payment fails. Free goods and those for adverts do not get
      // here, so the daily task counts purchases in coins and rubies.
      if (!isPaid) return;
      dailyTasks.addProgress('BUY_UNITS_SHOP_ITEMS');
    }
    this.receiveItem(options);
  }

  private receiveItem({ videoBonus, afterBuy }: PurchaseOptions): void {
    const { product } = this;
    const times = videoBonus ? 2 : 1;
    earnCupStars(product.unit, product.amount * times);
    this.tab.buy(product, times);
    // Lowered before the view is told, as the tile reads it for its counter and lock. A doubled
    // purchase still takes one from the rest.
    product.left--;
    this.view?.showPurchase(product.amount * times);
    afterBuy?.();
  }
}
