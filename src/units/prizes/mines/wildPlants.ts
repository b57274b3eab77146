import type { PrizeSpec } from '../PrizeSpec.ts';
import type { MinedUnit } from './Mine.ts';

/** Wild plants of the event boards. */
export function WandsGrowing(step: number, { stage }: MinedUnit): PrizeSpec {
  const amount = stage === 1 ? 1 : stage === 2 ? 3 : step + 3;
  return [{ units: [{ resource: 'wands', amount }] }];
}
