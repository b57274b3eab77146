import { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { CalcCupStars } from '../../../map2d/unit/sale.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';

const listStars = (amount: number) => new RewardsList({ cup: { type: 'clan', amount } });

/** While the clans compete, units that are bought count like merged ones. */
export function earnCupStars(unit: UnitReference, amount: number): void {
  const stars = CalcCupStars(unit) * amount;
  if (stars === 0 || !mirvane.clanCup?.isRunning()) return;
  listStars(stars).receiveRewards();
  mirvane.unitsShop.cart.hasStars = true;
}

/** The clan has them already. Answers the milliseconds that the first of the units takes. */
export function flyCupStars(units: readonly Unit[]): number {
  return units.reduceRight((_, unit) => {
    const stars = CalcCupStars(unit);
    return stars > 0 ? listStars(stars).collectRewardsAnimation(unit) : 0;
  }, 0);
}
