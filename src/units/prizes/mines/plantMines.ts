/*
 * Builds prizes from the mined unit's own code, so that it leaves pieces of its own family. The
 * step plays no part in them.
 */
import type { PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import type { MinedUnit } from './Mine.ts';

/** What is left of a plant is dug over for new ones. */
export function FruitMine(_step: number, { code }: MinedUnit): PrizeSpec {
  // Two pieces of stage 0 are certain. The third is of stage 1 with a chance of 0.2, otherwise
  // again of stage 0.
  return [
    prize(code, 0, { amount: 2 }),
    {
      units: [
        { code, stage: 1 },
        { code, stage: 0 },
      ],
      probabilities: [0.2],
    },
    prize('coins', 0, { chance: 0.3 }),
    prize('magicplant', 0, { chance: 0.4 }),
  ];
}

export function ValuableMine(_step: number, { code }: MinedUnit): PrizeSpec {
  // One piece is sure and a second comes half the time, 1.5 on average.
  return [prize(code, 0), prize(code, 0, { chance: 0.5 })];
}

export function MagicplantMine(_step: number, { code }: MinedUnit): PrizeSpec {
  return [
    {
      amount: 3,
      units: [
        { code, stage: 1 },
        { code, stage: 0 },
      ],
      probabilities: [0.5, 0.5],
    },
  ];
}
