import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import type { EventEmitter, EventNames } from '../../../engine/EventEmitter.ts';
import type { Node } from '../../../engine/Node.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import type { BadgeRecord } from '../../../framework/ui/views/TileBadge.ts';
import { mirvane } from '../../../mirvane.ts';
import { REWARDED } from '../../monetisation/ads/AdsPlugin.ts';

/** The least that there is to know of anything for sale. */
export interface Sold {
  itemId: string;
  /** Nothing, or 0, is free. */
  price?: number;
  /** It costs so many adverts instead. */
  videoPrice?: number;
}

/** What a tile does when its model changes. */
export interface TileView extends Node {
  /** Everything may look different. */
  updateTileState(): void;
  /** It can be bought now, or no longer. */
  updateAvailability(): void;
  /** An advert has been counted. */
  buyVideoProduct(): void;
}

export interface PurchaseOptions {
  /** For an advert there is twice as much. */
  videoBonus?: boolean;
  afterBuy?(): void;
}

const progressKey = (itemId: string) => DataLoaderTypes.PRODUCT_VIDEO_PROGRESS + itemId;

/** Stands between a thing for sale and its tile. It listens to the world only while it has a tile. */
export abstract class TileModel<Product extends Sold = Sold> {
  /** Given by the shop, which compares what it sells. */
  badge: BadgeRecord | undefined;
  view: TileView | undefined;
  /** The name under which its adverts are reported. */
  protected readonly advertEvent: string = EVENTS.ADS.PRODUCT;
  private subscriptions: { clear(): void }[] = [];

  constructor(readonly product: Product) {}

  static clearVideoProgress({ itemId }: Sold): void {
    DataLoader.remove(progressKey(itemId));
  }

  // ---- its tile

  bind(view: TileView): void {
    this.view = view;
    this.listen();
  }

  /** The tile has gone. */
  onExit(): void {
    for (const subscription of this.subscriptions.splice(0)) subscription.clear();
    this.view = undefined;
  }

  protected listen(): void {
    const { rewardedAdsManager } = mirvane;
    if (this.product.videoPrice === undefined) return;
    this.watch(
      rewardedAdsManager,
      'changeLoaderState:rewarded',
      () => this.isAvailable(),
      () => this.view?.updateAvailability(),
    );
  }

  /** Many events change nothing that can be seen: only when the answer is another one, the view hears of it. */
  protected watch<Events>(
    source: EventEmitter<Events>,
    event: EventNames<Events>,
    read: () => unknown,
    onChange: () => void,
  ): void {
    let before = read();
    const check = () => {
      const now = read();
      if (now === before) return;
      before = now;
      onChange();
    };
    this.subscriptions.push(source.on(event, check));
  }

  updateModelState(): void {
    this.view?.updateTileState();
  }

  // ---- whether there is any

  isEnabled(): boolean {
    return true;
  }

  isAvailable(): boolean {
    return this.product.videoPrice === undefined || mirvane.rewardedAdsManager.isAvailable(REWARDED);
  }

  isAttention(): boolean {
    return false;
  }

  /** Two small tiles have the room of a large one. */
  isSmall(): boolean {
    return false;
  }

  wantsScroll(): boolean {
    return this.badge !== undefined;
  }

  // ---- what the tile says

  /** On the button. */
  abstract getCurrentPrice(): string;

  /** On the button while it cannot be pressed; the price when nothing else is to be said. */
  getDisabledPrice(): string | undefined {
    return undefined;
  }

  isFree(): boolean {
    return this.product.price === 0;
  }

  // ---- buying

  /** Calls back when the purchase is complete. */
  abstract buy(onDone: () => void, options?: PurchaseOptions): void;

  currentVideoProgress(): number {
    const stored = Number(DataLoader.load(progressKey(this.product.itemId)));
    return Number.isInteger(stored) && stored > 0 ? stored : 0;
  }

  protected getVideoPrice(): string {
    return `##${this.currentVideoProgress()}/${this.product.videoPrice}`;
  }

  /** Each advert counts at once, and is kept until there are enough. */
  protected buyVideoProduct(onPaid: () => void): void {
    mirvane.rewardedAdsManager.loadAndPlay(this.advertEvent, () => this.incVideoProduct(onPaid));
  }

  private incVideoProduct(onPaid: () => void): void {
    const { itemId, videoPrice = 0 } = this.product;
    const progress = this.currentVideoProgress() + 1;
    const isPaid = progress >= videoPrice;
    DataLoader.save(progressKey(itemId), isPaid ? 0 : progress);
    if (isPaid) {
      logEvent(EVENTS.STATS.VIDEO_PRODUCT_BUY);
      onPaid();
    }
    this.view?.buyVideoProduct();
  }
}
