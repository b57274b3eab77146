/*
 * Turns one step of mining a source into a prize. While steps remain, the step number selects an
 * entry of `levels`, which is called with the resource that belongs to the source. The last step
 * gives a chest instead, sometimes with another source. From stage 2 on, a cinema item comes
 * before either result.
 */
import type { PrizeEntry, PrizeItem, PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit, resourceOf } from './Mine.ts';

/** Belongings of the hero whom the player is waiting for. */
function heroItem(chance: number, maxStage: number): PrizeItem {
  return { units: [{ currentType: 'hero', maxStage }], probabilities: [chance] };
}

function fruit(chance: number): PrizeItem {
  return { units: [{ type: 'fruit', stage: 0 }], probabilities: [chance] };
}

/** Several draws among entries with their chances; the last entry takes the rest. */
function mix(
  amount: number,
  entries: readonly (readonly [PrizeEntry, number])[],
  rest: PrizeEntry,
): PrizeItem {
  // `probabilities` is one shorter than `units`, and the gap belongs to `rest`. In the second
  // entry of `levels` the chances add up to 0.02 + 0.25 + 0.5 = 0.77, so a draw gives the stage 1
  // piece with 0.23. Chances that reach 1 would leave nothing for it.
  return {
    amount,
    units: [...entries.map(([entry]) => entry), rest],
    probabilities: entries.map(([, chance]) => chance),
  };
}

const worker = { code: 'worker', stage: 0 };
const coins = { code: 'coins', stage: 0 };
const anyResource = { type: 'resource', stage: 0 };

type Level = (resource: string) => PrizeItem[];

/**
 * The index is the step, counted from 0, not the stage of the source. A step past the end yields
 * no items, because `SourceMine` falls back to an empty list.
 */
const levels: readonly Level[] = [
  (resource) => [prize(resource, 0, { amount: 2 }), heroItem(0.25, 1)],
  (resource) => [
    mix(
      4,
      [
        [worker, 0.02],
        [anyResource, 0.25],
        [{ code: resource, stage: 0 }, 0.5],
      ],
      { code: resource, stage: 1 },
    ),
    heroItem(0.35, 1),
  ],
  (resource) => [
    mix(
      4,
      [
        [worker, 0.13],
        [coins, 0.13],
        [anyResource, 0.15],
        [{ code: resource, stage: 0 }, 0.25],
      ],
      { code: resource, stage: 1 },
    ),
    heroItem(0.4, 1),
  ],
  (resource) => [
    mix(
      5,
      [
        [worker, 0.1],
        [coins, 0.1],
        [anyResource, 0.15],
        [{ code: resource, stage: 0 }, 0.25],
      ],
      { code: resource, stage: 1 },
    ),
    fruit(0.1),
    heroItem(0.5, 2),
  ],
  (resource) => [
    mix(
      6,
      [
        [worker, 0.06],
        [{ code: 'crystal', stage: 0 }, 0.1],
        [coins, 0.25],
        [anyResource, 0.16],
      ],
      { code: resource, stage: 1 },
    ),
    fruit(0.25),
    heroItem(0.7, 2),
  ],
];

/** The main board's sources: their resource step by step, at the end a chest and the next source. */
export function SourceMine(step: number, unit: MinedUnit): PrizeSpec {
  const resource = resourceOf(unit);
  const cinema = unit.stage >= 2 ? [prize('cinema', 0, { amount: [0, 2] })] : [];
  if (!isLastStep(step, unit)) return [...cinema, ...(levels[step]?.(resource) ?? [])];
  // Two stages of the source share one stage of chest: 0 and 1 give 0, 2 and 3 give 1, 4 and 5
  // give 2.
  const chest: PrizeItem = {
    units: [{ code: `${resource}chest`, stage: Math.floor(unit.stage / 2), lock: true }],
  };
  // Stage 5 ends the chain, and a grounded source leaves no successor at any stage.
  const next = !unit.isGrounded() && unit.stage < 5 ? [prize(`${resource}source`, unit.stage + 1)] : [];
  return [...cinema, chest, ...next];
}
