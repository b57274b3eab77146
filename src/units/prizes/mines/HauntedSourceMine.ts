import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

/** What they come out of, where that can be mined. */
export function HauntedGeneratorMine(_step: number, unit: MinedUnit): PrizeSpec {
  const code = `${resourceOf(unit)}source`;
  return [{ units: [0, 1, 2].map((stage) => ({ code, stage })), probabilities: [0.4, 0.3] }];
}

/** Graves, cauldrons, ghosts and bats of the haunted village: piece by piece, and a chest at the end. */
export function HauntedSourceMine(step: number, unit: MinedUnit): PrizeSpec {
  const resource = resourceOf(unit);
  return [prize(isLastStep(step, unit) ? `${resource}chest` : resource, 0)];
}
