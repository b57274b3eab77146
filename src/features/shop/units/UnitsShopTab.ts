import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { localPushTypes } from '../../../framework/core/localPushTypes.ts';
import { Random } from '../../../framework/core/Random.ts';
import type { LongTimeout } from '../../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../../framework/ui/time/PastMoment.ts';
import { Game } from '../../../levels/Game.ts';
import { BUY_FREE_UNIT } from '../../../merge/game/events.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import { mirvane } from '../../../mirvane.ts';
import { TileModel } from '../models/TileModel.ts';
import { TABS, type Tab } from '../shopTabs.ts';
import { getSalePassPoints, hasSalePass } from './salePassPoints.ts';
import type { UnitsShop } from './UnitsShop.ts';
import { UNITS_SHOP_PRODUCTS, type UnitOffer, type UnitsShopTabRecord } from './unitsShopProducts.ts';

/** An offer as it stands in the shop now. */
export interface UnitsShopProduct extends UnitOffer {
  /** Names it in the record of purchases. */
  itemId: string;
  videoPrice?: number;
  /** All that a purchase brings the sale pass. */
  points: number | undefined;
  tab: Tab;
}

/** The shops of the island. */
const CRYSTAL_SHOPS: readonly Tab[] = [TABS.UNITS_FRUIT, TABS.UNITS_RESOURCE, TABS.UNITS_DISCOUNT];

export const isFree = ({ price = 0 }: UnitOffer): boolean => price <= 0;

/** One shop with units. Its goods last for a period, of which they are made anew whenever somebody asks. */
export class UnitsShopTab extends EventEmitter<{ stateChanged: [] }> {
  /** There are new goods that the player has not seen. */
  fresh = false;
  /** When the period began. */
  private readonly refreshTime = new PastMoment();
  private readonly bought = new Map<string, number>();
  /** What the record says, until the shop is needed. */
  private stored: Readonly<Record<string, unknown>> | undefined = {};
  private timeout: LongTimeout | undefined;

  constructor(
    readonly tab: Tab,
    private readonly shop: UnitsShop,
  ) {
    super();
  }

  private get record(): UnitsShopTabRecord {
    return UNITS_SHOP_PRODUCTS[this.tab]!;
  }

  get refreshPrice(): number {
    return this.record.refreshPrice;
  }

  // ---- the record

  load(record: Readonly<Record<string, unknown>> = {}): void {
    this.stored = record;
    this.bought.clear();
    this.timeout?.remove();
  }

  /** A period that is over leaves nothing. */
  getInfo(): Readonly<Record<string, unknown>> | undefined {
    if (this.stored) return Object.keys(this.stored).length > 0 ? this.stored : undefined;
    if (this.getLeftTime() <= 0) return undefined;
    return { refresh: this.refreshTime.time, fresh: this.fresh, ...Object.fromEntries(this.bought) };
  }

  /** Goods depend on all that the player has: the first who asks opens the shop. */
  init(): this {
    const { stored } = this;
    if (!stored) return this;
    this.stored = undefined;
    const { refresh, fresh, buyed: _old, ...purchases } = stored;
    this.refreshTime.time = Number(refresh) || 0;
    this.fresh = fresh === true;
    for (const [id, count] of Object.entries(purchases))
      if (Number.isInteger(count)) this.bought.set(id, count as number);
    this.runRefreshTimeout();
    return this;
  }

  // ---- periods

  private get period(): number {
    return parseInterval(this.record.refreshTimeout);
  }

  getLeftTime(): number {
    return this.refreshTime.getLeft(this.period);
  }

  private runRefreshTimeout(): void {
    this.timeout?.remove();
    const refresh = () => this.refreshProducts(true);
    if (this.getLeftTime() > 0)
      this.timeout = this.refreshTime.wait(this.period, refresh, { permanent: true });
    else refresh();
  }

  private refreshProducts(fresh: boolean): void {
    this.refreshTime.time = host.now();
    this.fresh = fresh;
    this.bought.clear();
    this.runRefreshTimeout();
    this.shop.save();
    for (const product of this.generateProducts())
      if (product.videoPrice !== undefined) TileModel.clearVideoProgress(product);
    mirvane.localPushes.sendPush(localPushTypes.FREE_CHEST);
    this.onChanged();
  }

  /** Whoever has bought something need not wait for more. */
  buyRefresh(): boolean {
    if (this.countBoughtProducts() === 0) return false;
    if (!mirvane.user.spendHard('refresh', this.refreshPrice)) return false;
    this.refreshProducts(false);
    return true;
  }

  setFreshShown(): void {
    if (!this.fresh) return;
    this.fresh = false;
    this.shop.save();
    this.onChanged();
  }

  private onChanged(): void {
    this.trigger('stateChanged');
    mirvane.toolbar.resetByType('unitshop');
  }

  // ---- goods

  generateProducts(): UnitsShopProduct[] {
    // A lesson that asks for the free thing has enough to say without adverts.
    const isLesson = currentMerge()?.tutorial.checkTypes([BUY_FREE_UNIT]) === true;
    return this.chooseOfGroups(this.record.list().filter(isSellable)).map((offer) => {
      const { code, stage } = offer.unit;
      const { families } = mirvane;
      const isDeleted = families.getStage(code, stage)?.deleted;
      const unit = { code, stage: isDeleted ? families.calcNewStageThenDeleted(code, stage) : stage };
      const itemId = `${code}_${unit.stage}_${offer.amount}`;
      return {
        ...offer,
        ...{ unit, itemId, tab: this.tab },
        videoBonus: offer.videoBonus && !isLesson,
        points: getSalePassPoints(offer),
        left: offer.left - this.countBought(itemId),
        ...(offer.currency === 'videos' && { videoPrice: offer.price }),
      };
    });
  }

  /** In this period, also where nobody has opened the shop yet. */
  private countBought(itemId: string): number {
    const { stored } = this;
    if (!stored) return this.bought.get(itemId) ?? 0;
    const isOver = new PastMoment(Number(stored.refresh) || 0).getLeft(this.period) <= 0;
    return isOver ? 0 : Number(stored[itemId]) || 0;
  }

  /** The choice stays the same through the period, and draws nothing from the game's own chance. */
  private chooseOfGroups(offers: UnitOffer[]): UnitOffer[] {
    const groups = [...new Set(offers.map(({ groupId }) => groupId))].filter((id) => id !== undefined);
    const chosen = groups.map((id) => {
      const group = offers.filter(({ groupId }) => groupId === id);
      return Random.choose(group, `${this.refreshTime.time}_${id}`)!;
    });
    return [...offers.filter(({ groupId }) => groupId === undefined), ...chosen];
  }

  /** What is bought here brings crystals now. */
  isCrystalsAvailable(): boolean {
    return CRYSTAL_SHOPS.includes(this.tab) && hasSalePass();
  }

  getFreeProduct(): UnitsShopProduct | undefined {
    this.init();
    return this.findGift();
  }

  /** The same for whoever only looks: it does not open the shop. */
  findGift(): UnitsShopProduct | undefined {
    return this.generateProducts().find((product) => isFree(product) && product.left > 0);
  }

  countBoughtProducts(): number {
    const free = this.generateProducts()
      .filter(isFree)
      .map(({ itemId }) => itemId);
    return [...this.bought].reduce((sum, [id, count]) => (free.includes(id) ? sum : sum + count), 0);
  }

  /** It has been paid for. */
  buy(product: UnitsShopProduct, times: number): void {
    const { itemId, amount, unit, price = 0, currency, points } = product;
    this.bought.set(itemId, (this.bought.get(itemId) ?? 0) + 1);
    mirvane.user.incProgressCompare();
    this.shop.save();
    if (isFree(product)) mirvane.localPushes.sendPush(localPushTypes.FREE_CHEST, this.getLeftTime());
    this.shop.cart.add(
      { ...unit, ...(points && { points: Math.ceil(points / amount) }) },
      {
        amount: amount * times,
        coins: currency === 'coins' ? price : 0,
        freeTab: isFree(product) ? this.tab : undefined,
      },
    );
    const { tutorial, advice } = currentMerge()!;
    if (tutorial.checkTypes([BUY_FREE_UNIT])) advice.stopHint();
    this.onChanged();
  }
}

/** Other boards have other families. */
function isSellable({ unit: { code, stage }, onlyStarted }: UnitOffer): boolean {
  const { families, unitsLibrary } = mirvane;
  const isKnown = families.getStage(code, stage) !== undefined;
  if (!isKnown || Game.currentGame?.level?.episode.families?.has(code) === false) return false;
  const opened = unitsLibrary.getLastOpenStage(code);
  return !onlyStarted || (opened !== undefined && opened < families.get(code)!.units.length - 1);
}
