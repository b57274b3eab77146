import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import type { BadgeRecord } from '../../../framework/ui/views/TileBadge.ts';
import { placementWindows } from '../../../levels/placements/placementWindows.ts';
import { mirvane } from '../../../mirvane.ts';
import { ProductTileModel } from './ProductTileModel.ts';

/** Hands out the gift of the day, or leads to where the subscription is sold. */
export class SubscriptionTileModel extends ProductTileModel {
  protected override listen(): void {
    const { subscription } = mirvane;
    // The clock on the tile runs by itself, so only these two change its look.
    const read = () => `${subscription.isActive()} ${this.isAvailable()}`;
    this.watch(subscription, 'update', read, () => this.updateModelState());
  }

  override isEnabled(): boolean {
    const { environment, flags, subscription, travelBook } = mirvane;
    const isAtHome = environment.isMainScene() && !travelBook.isExpedition();
    const isForSale = subscription.isActive() || !flags.videoAdsMainMonetization;
    return subscription.isAvailable() && isAtHome && isForSale;
  }

  override isAvailable(): boolean {
    return !mirvane.subscription.getLeftTime();
  }

  override isAttention(): boolean {
    return mirvane.subscription.isRewardReady();
  }

  override isSmall(): boolean {
    return false;
  }

  // ---- what the tile says

  override getTitle(): string {
    return Messages.get('TileShop.subscription.title');
  }

  override getRewardsIcon(): string {
    return frame('tile_shop', 'prem_crown');
  }

  override getReward(): RewardMap {
    return mirvane.subscription.getGift();
  }

  override getCurrentPrice(): string {
    return this.isAttention() ? textKey('Claim') : 'TileShop.subscription.details';
  }

  override getDisabledPrice(): string {
    return textKey('Claim');
  }

  /** Whoever has subscribed is not told again that his clan gets a gift for it. */
  override getBadge(): BadgeRecord | undefined {
    return mirvane.subscription.isActive() ? this.badge : super.getBadge();
  }

  override buy(onDone: () => void): void {
    const { meta, subscription } = mirvane;
    if (subscription.isRewardReady()) subscription.receiveReward();
    else meta.openAnytime('SubscriptionWindow', () => placementWindows.SubscriptionWindow?.open());
    onDone();
  }
}
