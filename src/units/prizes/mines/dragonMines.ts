import { Random } from '../../../framework/core/Random.ts';
import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

interface Yield {
  /** Pieces by stage of the source and step; one where nothing is said. */
  amounts?: readonly (readonly number[])[];
  /** Stage of the closing chest by stage of the source. */
  chests?: readonly number[];
  gift: string;
}

function yieldOf(code: string): Yield {
  switch (code) {
    case 'drstonesource':
      return { gift: 'drgiftcuirass' };
    case 'drsapphiresource':
      return { gift: 'drgifthelm' };
    case 'drsledsource':
      return {
        amounts: [[1], [1, 2], [1, 2, 2, Random.random(2, 3)]],
        chests: [0, 0, 1],
        gift: 'drgiftshield',
      };
    case 'drcastlesource':
      return { amounts: [[2], [2, 3], [1, 2, 3, Random.random(3, 4)]], chests: [0, 1, 2], gift: 'drgiftaxe' };
    default:
      return { gift: 'drgiftaxe' };
  }
}

/** Sources of both dragon boards. Snails come only while they race. */
export function DragonSourceMine(step: number, unit: MinedUnit): PrizeSpec {
  const { amounts, chests, gift } = yieldOf(unit.code);
  const resource = resourceOf(unit);
  const snails = prize('drsnail', 0, { amount: [1, 3] });
  if (isLastStep(step, unit))
    return [prize(`${resource}chest`, chests?.[unit.stage] ?? 0), prize(gift, 0), snails];
  return [prize(resource, 0, { amount: amounts?.[unit.stage]?.[step] ?? 1 }), snails];
}

/** What is left of the food that dragons are fed with. */
export function DragonFruitMine(_step: number, { code }: MinedUnit): PrizeSpec {
  return [
    {
      amount: 5,
      units: [
        { code, stage: 1 },
        { code: 'coins', stage: 0 },
        { code, stage: 0 },
      ],
      probabilities: [0.166, 0.166],
    },
  ];
}
