/*
 * Picks a monster's prize from one of two fixed tables, by step and by whether the bonus attack
 * was used. The last step of a monster above stage 0 looks up a treasure key instead of the plain
 * step.
 */
import type { PrizeItem, PrizeSpec } from '../PrizeSpec.ts';
import { prize } from '../prize.ts';
import { isLastStep, type MinedUnit } from './Mine.ts';

function heroItem(stage: number, amount?: number): PrizeItem {
  // Without an amount the key is left out altogether, which average in listYield counts as one.
  return { units: [{ currentType: 'hero', stage }], ...(amount && { amount }) };
}

/** By step; a grown monster hands out its treasure with the last one. */
const basicPrize: Readonly<Record<string, PrizeSpec>> = {
  0: [prize('coins', 0)],
  1: [prize('coins', 0, { amount: 3 })],
  2: [heroItem(0), prize('coins', 1)],
  3: [prize('coins', 1, { amount: 3 }), heroItem(0, 2)],
  4: [prize('coins', 2, { amount: 2 }), heroItem(1, 2)],
  treasure3: [prize('seasonchest', 0)],
  treasure5: [prize('seasonchest', 1)],
};

/**
 * Needs the same keys as basicPrize, since both are read with one key.
 */
const bonusPrize: Readonly<Record<string, PrizeSpec>> = {
  0: [prize('coins', 1)],
  1: [prize('coins', 1, { amount: 3 })],
  2: [heroItem(1), prize('coins', 2, { amount: 2 })],
  3: [prize('coins', 2, { amount: 3 }), heroItem(1, 2)],
  4: [prize('coins', 3, { amount: 2 }), heroItem(2, 2)],
  treasure3: [prize('seasonchest', 0, { amount: 2 })],
  treasure5: [prize('seasonchest', 2)],
};

export function MonsterMine(step: number, unit: MinedUnit, bonus = false): PrizeSpec | undefined {
  // With four steps, step 3 is the last: stage 1 reads treasure3 and gets a seasonchest, while
  // stage 0 reads 3 and gets coins and hero items. A key found in neither table gives undefined,
  // so a new number of steps for grown monsters needs its own treasure entry in both.
  const key = unit.stage > 0 && isLastStep(step, unit) ? `treasure${step}` : step;
  return (bonus ? bonusPrize : basicPrize)[key];
}
