import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { type MinedUnit, resourceOf } from './Mine.ts';

/** Sources of the gardens before the tower are worked only once. */
export function TowerSourceMine(_step: number, unit: MinedUnit): PrizeSpec {
  const code = resourceOf(unit);
  if (unit.stage === 1)
    return [prize(code, 1, { amount: 5 }), { units: [{ code: 'coins', stage: 1 }], probabilities: [0.1] }];
  return [{ amount: 4, units: [0, 1].map((stage) => ({ code, stage })) }];
}
