/*
 * Gives pieces of the source's resource at each step, and at the last step a chest with a randomly
 * chosen gift. The code of the source selects a table, whose rows are stages and whose columns are
 * steps.
 */
import { Random } from '../../../framework/core/Random.ts';
import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

interface Yield {
  /** Pieces by stage of the source and step. */
  amounts: readonly (readonly number[])[];
  /** Stage of the closing chest by stage of the source. */
  chests: readonly number[];
}

function yieldOf(code: string): Yield {
  if (code === 'xmsledsource') {
    // A source of stage 1 gives 1 piece at step 0 and 2 at step 1. The random entry is drawn on
    // each call, whether or not it is used.
    return { amounts: [[1], [1, 2], [1, 2, 2, Random.random(2, 3)]], chests: [0, 0, 1] };
  }
  if (code === 'xmcastlesource') {
    return { amounts: [[2], [2, 3], [1, 2, 3, Random.random(3, 4)]], chests: [0, 1, 2] };
  }
  return { amounts: [[1], [1, 1], [1, 1, 1]], chests: [0, 0, 0] };
}

export function XmasSourceMine(step: number, unit: MinedUnit): PrizeSpec {
  // Drawn at every step, so moving this line changes the sequence of a seeded `Random`.
  const gift = Random.choose(['xmgiftball', 'xmgiftdoll', 'xmgiftbear'])!;
  const { amounts, chests } = yieldOf(unit.code);
  const resource = resourceOf(unit);
  if (isLastStep(step, unit)) return [prize(`${resource}chest`, chests[unit.stage]!), prize(gift, 0)];
  return [prize(resource, 0, { amount: amounts[unit.stage]?.[step] ?? 1 })];
}
