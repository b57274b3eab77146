import { EVENTS } from '../../../boot/base/events.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { RewardsConfig } from '../../../framework/rewards/RewardsConfig.ts';
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { FORCES } from '../../hud/forces/forcesTable.ts';
import { hasRoom } from '../hasRoom.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** Some units for less gold than usual. */
export interface SaleLot {
  price: number;
  oldPrice: number;
  units: UnitReference & { amount: number };
}

/** Each lot can be bought once. The mission's result has a bit for each that is sold. */
export class PeriodicSaleLogic implements MissionLogic {
  constructor(
    readonly mission: Mission,
    isNew: boolean,
  ) {
    if (isNew) mirvane.forces.clearForce(FORCES.PERIODIC_SALE.id);
  }

  getLots(): readonly SaleLot[] {
    return mirvane.travelBook.getCurrentPage().board.sale;
  }

  isSoldLot(index: number): boolean {
    return (this.mission.result & (1 << index)) !== 0;
  }

  countSoldLots(): number {
    return this.getLots().filter((_lot, index) => this.isSoldLot(index)).length;
  }

  isAllSold(): boolean {
    const { length } = this.getLots();
    return length > 0 && this.countSoldLots() === length;
  }

  /** Answers whether the player has got it. With the last lot there must be room for the prize, too. */
  buy(index: number): boolean {
    const { price, units } = this.getLots()[index]!;
    if (this.isSoldLot(index)) return false;
    const isLast = this.getLots().length - this.countSoldLots() === 1;
    if (!hasRoom({ units }, isLast ? RewardsConfig.PeriodicSale : {})) return false;
    if (!mirvane.user.spendHard(`${EVENTS.SPENT.PERIODIC_LOT}${index}`, price)) return false;
    openRewards({ units });
    this.lotBought(index);
    return true;
  }

  /** Also counts when the sale has ended before its window was closed. */
  lotBought(index: number): void {
    this.mission.setResult(this.mission.result | (1 << index));
  }

  getPrize(): RewardMap | undefined {
    return this.isAllSold() ? RewardsConfig.PeriodicSale : undefined;
  }
}
