/*
 * Gives a small reward for an advert, within limits kept by mirvane.adsLimits. The limit's state
 * drives the tile: it decides whether the tile is there, whether the button works, and whether a
 * countdown or a needed level is shown. Buying plays an advert, or skips it for a free product,
 * and then grant() counts the use, draws the amounts and opens the reward.
 */
import { url } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Random } from '../../../framework/core/Random.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../../mirvane.ts';
import type { AdvertAim } from '../../monetisation/ads/advertAims.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** An amount, or the least and the most that there may be. */
export type Amount = number | readonly [number, number];

/**
 * The order is a preference: the title names the first of these types that the reward contains.
 */
const MOST = ['gold', 'lives', 'coins'] as const;

/** A little for each advert, so many times in a period. */
export class LimitedVideoTileModel extends ProductTileModel {
  /**
   * A product shown by this model must have adsLimit, since nearly everything here asks for the
   * state of its aim.
   */
  private get aim(): AdvertAim {
    return this.product.adsLimit!();
  }

  private get state() {
    return mirvane.adsLimits.state(this.aim);
  }

  protected override listen(): void {
    const { adsLimits } = mirvane;
    // While the next advert loads, only the button has to wait.
    const read = () => `${this.isOpen() ? 'open' : this.state} ${adsLimits.getLimitLeftCount(this.aim)}`;
    this.watch(adsLimits, 'update', read, () => this.updateModelState());
    // The watch above reads ready and noads alike as open, so it does not see an advert arrive.
    // This one does, through isAvailable(), and refreshes only the availability of the view.
    this.watch(
      adsLimits,
      'update',
      () => this.isAvailable(),
      () => this.view?.updateAvailability(),
    );
  }

  override isEnabled(): boolean {
    const { flags, rewardedAdsManager } = mirvane;
    if (this.isFree()) return true;
    // This one product exists only where adverts are the main income. A free product has already
    // been let through above.
    if (this.product.itemId === 'coinsForVideo' && !flags.videoAdsMainMonetization) return false;
    return this.state !== 'disabled' && rewardedAdsManager.isEnabled();
  }

  override isAvailable(): boolean {
    return this.state === 'ready';
  }

  /** The player may have more; there need not be an advert yet. */
  private isOpen(): boolean {
    return this.state === 'ready' || this.state === 'noads';
  }

  // ---- what the tile says

  override getReward(): RewardMap {
    const { mainMonetizationReward } = this.product;
    // Where adverts are the main income a product may pay differently; if it names no such reward,
    // the usual one applies.
    return (mirvane.flags.videoAdsMainMonetization && mainMonetizationReward) || super.getReward();
  }

  private getAmount(): Amount {
    const reward = this.getReward();
    // For a reward with gold 5 and coins from 10 to 20 this gives 5, as gold comes first; with the
    // coins alone it gives the pair. An amount of 0 counts as found, and a reward with none of the
    // types gives 0.
    return MOST.map((type) => reward[type] as Amount | undefined).find((amount) => amount !== undefined) ?? 0;
  }

  override getTitle(): string {
    const amount = this.getAmount();
    const parameters: TextParameters =
      typeof amount === 'number' ? { restoreAmount: amount } : { minAmount: amount[0], maxAmount: amount[1] };
    return this.fillTitle(parameters);
  }

  override isFree(): boolean {
    return this.product.free === true;
  }

  override getCurrentPrice(): string {
    return `##${textKey('Watch')}`;
  }

  override getDisabledPrice(): string | undefined {
    // Only a limit whose level is not reached yet has something to say on the button; for the
    // other states no text is given.
    if (this.state !== 'unavailable') return undefined;
    return Messages.get('TileShop.tile.level', { level: mirvane.adsLimits.getLimitLevel(this.aim) });
  }

  private getCountdown(): number {
    // Time is left only while the limit is used up; in every other state 0 means no countdown.
    return this.state === 'limited' ? mirvane.adsLimits.getLimitLeftTime(this.aim) : 0;
  }

  override getProductLimit(): TileDescription {
    const amount = mirvane.adsLimits.getLimitLeftCount(this.aim);
    return {
      text: this.isOpen() ? Messages.get('TileShop.tile.left', { amount }) : undefined,
      countdown: this.getCountdown(),
    };
  }

  override getProductDescription(): TileDescription {
    // Outside merge games the reward itself is the description, and the countdown comes from
    // getProductLimit() alone.
    if (mirvane.config.type !== 'merge') return { reward: true };
    return { text: this.product.description, countdown: this.getCountdown() };
  }

  // ---- watching

  override buy(): void {
    if (this.isFree()) this.grant();
    else mirvane.rewardedAdsManager.playRewarded(this.product.event!, () => this.grant());
  }

  /** The shop stays open below the reward. */
  private grant(): void {
    const { adsLimits, audio, meta } = mirvane;
    // Free products are counted too, since both ways lead through here.
    adsLimits.watch(this.aim);
    audio.playSound(url('main', 'shop_buy_effect'));
    // The amounts are drawn before the window is asked for, so they are settled however late it
    // opens. Coins from 10 to 20 may become 14, while gold 5 stays 5.
    const reward = Object.fromEntries(
      Object.entries(this.getReward()).map(([type, amount]) => [type, draw(amount as Amount)]),
    );
    meta.openAnytime('energyRewardWindow', () => openRewards(reward));
  }
}

const draw = (amount: Amount): number =>
  typeof amount === 'number' ? amount : Random.random(amount[0], amount[1]);
