/*
 * FOOD is the one list behind both functions: the first tests a unit against it, the second
 * gathers matching units from the map in its order.
 */
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

export const FOOD_STAGE = 4;
/** What the heroes of journeys eat. */
export const FOOD: readonly UnitReference[] = [
  { code: 'seastrawberry', stage: FOOD_STAGE },
  { code: 'drfruit', stage: FOOD_STAGE },
];

export const isFood = (unit: Unit): boolean => FOOD.some((food) => unit.equals(food));

export const listFood = ({ map }: Unit['game']): Unit[] =>
  FOOD.flatMap((food) => map.listAvailableUnits(food));
