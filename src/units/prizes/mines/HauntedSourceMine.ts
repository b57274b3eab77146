import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

/** Graves, cauldrons, ghosts and bats of the haunted village: piece by piece, and a chest at the end. */
export function HauntedSourceMine(step: number, unit: MinedUnit): PrizeSpec {
  const resource = resourceOf(unit);
  return [prize(isLastStep(step, unit) ? `${resource}chest` : resource, 0)];
}
