/*
 * Presents the growth fund in the shop and opens its window; neither buying nor claiming happens
 * here. The texts follow the fund through three stages: not bought, gold to claim, and waiting for
 * a further level. The model listens to the fund's updates so that the tile keeps up with them.
 */
import { textKey } from '../../../boot/resources/names.ts';
import { humanReadableNumber } from '../../../engine/util/numbers.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import type { BadgeRecord } from '../../../framework/ui/views/TileBadge.ts';
import { placementWindows } from '../../../levels/placements/placementWindows.ts';
import { mirvane } from '../../../mirvane.ts';
import { GrowthFund } from '../fund/GrowthFund.ts';
import { ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** Leads to the fund's own window. */
export class GrowthFundTileModel extends ProductTileModel {
  /**
   * Counts on the fund being there. isEnabled() has to answer without one too, and therefore reads
   * mirvane.growthFund itself.
   */
  private get fund(): GrowthFund {
    return mirvane.growthFund!;
  }

  protected override listen(): void {
    const { fund } = this;
    // Button and description are joined in one string, so a change in either gives a different
    // value.
    const read = () => `${this.getCurrentPrice()} ${this.getProductDescription().text}`;
    this.watch(fund, 'updateState', read, () => this.updateModelState());
  }

  override isEnabled(): boolean {
    const { abTest, environment, flags, growthFund, travelBook } = mirvane;
    const isAtHome = environment.isMainScene() && !travelBook.isExpedition();
    // Whoever has bought the fund keeps the tile even where adverts are the main income; others
    // see it only where they are not.
    const isForSale = growthFund?.isBought() || !flags.videoAdsMainMonetization;
    return growthFund !== undefined && abTest.GROWTH_FUND() && isAtHome && isForSale;
  }

  override isAvailable(): boolean {
    return this.fund.isActive();
  }

  private hasGold(): boolean {
    // A reward counts only after the purchase, so a player who has merely reached the levels sees
    // the offer and not the claim.
    return this.fund.isBought() && this.fund.isRewardReady();
  }

  override isAttention(): boolean {
    return this.hasGold();
  }

  override isSmall(): boolean {
    return false;
  }

  // ---- what the tile says

  override getCurrentPrice(): string {
    return this.hasGold() ? textKey('Claim') : 'TileShop.growthFund.button';
  }

  override getDisabledPrice(): string {
    const level = humanReadableNumber({ floatLevel: GrowthFund.LEVELS.active });
    return Messages.get('TileShop.tile.level', { level });
  }

  override getProductDescription(): TileDescription {
    const { fund } = this;
    if (!fund.isBought()) return { text: 'TileShop.growthFund.info' };
    if (this.hasGold()) return { text: 'TileShop.growthFund.ready' };
    // Nothing is ready at this point, so the next level to reach is named: levelNo 10 is shown as
    // 11. If none is out of reach, everything has been received.
    const next = fund.findFirst(GrowthFund.STATE.INSUFFICIENT);
    return {
      text: next
        ? Messages.get('TileShop.growthFund.reachLevel', { level: next.levelNo + 1 })
        : 'TileShop.growthFund.allReceived',
    };
  }

  /** Whoever has it need not hear what it is worth. */
  override getBadge(): BadgeRecord | undefined {
    return this.fund.isBought() ? this.badge : super.getBadge();
  }

  /** The shop stays open below. */
  override buy(): void {
    // If no such window is registered among the placements, nothing opens.
    mirvane.meta.openAnytime('GrowthFundWindow', () => placementWindows.GrowthFundWindow?.open());
  }
}
