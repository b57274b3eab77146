/*
 * Works out what a step on a generator yields: several draws among sources and pieces of its
 * resource, plus coins and rubies with the last step. The stage of the unit selects the row in
 * both tables, so they must have the same length and order.
 */
import type { PrizeItem, PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

/** By stage of the generator: how many draws among which sources and pieces. */
const yields: readonly {
  /**
   * The chances of sources and pieces together add up to 1 in each row. At stage 1, four draws at
   * 0.35 give 1.4 sources of stage 0 per step on average.
   */
  amount: number;
  sources: readonly (readonly [stage: number, chance: number])[];
  pieces: readonly (readonly [stage: number, chance: number])[];
}[] = [
  { amount: 3, sources: [[0, 0.75]], pieces: [[0, 0.25]] },
  {
    amount: 4,
    sources: [
      [0, 0.35],
      [2, 0.35],
    ],
    pieces: [
      [0, 0.15],
      [1, 0.15],
    ],
  },
  {
    amount: 5,
    sources: [
      [0, 0.2],
      [2, 0.3],
      [4, 0.3],
    ],
    pieces: [
      [0, 0.1],
      [1, 0.1],
    ],
  },
];

const closing: readonly PrizeSpec[] = [
  [prize('coins', 0, { amount: 3 }), prize('rubies', 0)],
  [prize('coins', 0, { amount: 4 }), prize('rubies', 0)],
  [prize('coins', 1, { amount: 2 }), prize('rubies', 0)],
];

/**
 * A generator whose resource is wood yields woodsource and wood. A stage without a row in the
 * table would throw when it is destructured.
 */
export function GeneratorSourceMine(step: number, unit: MinedUnit): PrizeSpec {
  const resource = resourceOf(unit);
  const { amount, sources, pieces } = yields[unit.stage]!;
  // Units and probabilities are matched by index, so both lists must run through the sources first
  // and then the pieces.
  const item: PrizeItem = {
    amount,
    units: [
      ...sources.map(([stage]) => ({ code: `${resource}source`, stage })),
      ...pieces.map(([stage]) => ({ code: resource, stage })),
    ],
    probabilities: [...sources, ...pieces].map(([, chance]) => chance),
  };
  return isLastStep(step, unit) ? [item, ...closing[unit.stage]!] : [item];
}
