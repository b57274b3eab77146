/*
 * Makes the prizes of undersea sources and generators from the resource that `resourceOf` finds
 * for the unit. A source gives more of it with each step, and at its last step only a chest. A
 * generator's prize does not depend on the step.
 */
import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

/** A strawberry bush leaves what the dragons' fruit leaves. */
export { DragonFruitMine as UnderseaFruitMine } from './dragonMines.ts';

/** Pieces by step. */
const AMOUNTS = [2, [2, 3], [3, 4], [4, 5], [5, 6]] as const;

/** Snails come only while they race. */
export function UnderseaSourceMine(step: number, unit: MinedUnit): PrizeSpec {
  const resource = resourceOf(unit);
  if (isLastStep(step, unit)) return [prize(`${resource}chest`, 0)];
  // Step 0 takes the first amount, 2. Steps beyond the table give one piece.
  return [prize(resource, 0, { amount: AMOUNTS[step] ?? 1 }), prize('seasnail', 0, { amount: [1, 3] })];
}

export function UnderseaGeneratorMine(_step: number, unit: MinedUnit): PrizeSpec {
  const resource = resourceOf(unit);
  // Each of the three draws gives a source with 0.75 and a plain piece with the remaining 0.25, so
  // 2.25 sources on average.
  return [
    {
      amount: 3,
      units: [
        { code: `${resource}source`, stage: 0 },
        { code: resource, stage: 0 },
      ],
      probabilities: [0.75],
    },
    { amount: [2, 5], units: [0, 1].map((stage) => ({ code: 'seasnail', stage })) },
  ];
}
