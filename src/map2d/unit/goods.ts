import type { Point } from '../../engine/geometry.ts';
import type { ResourceAmount } from '../../units/prizes/PrizeSpec.ts';
import type { SpawnOptions } from '../BoardGame.ts';
import { RADIUS_SMALL } from '../search/findEmptySlot.ts';
import type { Unit } from '../Unit.ts';
import type { PrizeUnit } from '../UnitRecord.ts';

/** What the player has earned with a unit, and can take from it with a tap. */
export interface Goods {
  readonly prizes: readonly (PrizeUnit | ResourceAmount)[];
  /** The unit is used up by it. */
  readonly isLast?: boolean;
}

/** For components whose prizes the player sees at the unit. */
export function shownGoods({ prizes, prizesExp: amount }: Unit, isLast = false): Goods | undefined {
  if (Array.isArray(prizes))
    return { prizes: amount ? [...prizes, { resource: 'exp', amount }] : prizes, isLast };
  return prizes && 'resource' in prizes ? { prizes: [prizes], isLast } : undefined;
}

const listGoods = ({ components }: Unit) => components.flatMap((component) => component.getGoods?.() ?? []);

/** Only what is in the unit is left of it once it is emptied: that has to be taken first. */
export const isSpent = (unit: Unit): boolean => listGoods(unit).some(({ isLast }) => isLast);

/**
 * For whoever takes a unit off the board: what it held for the player becomes his. Answers the units among it, which are
 * still to be given a place.
 */
export function handOver(unit: Unit): readonly PrizeUnit[] {
  const prizes = listGoods(unit).flatMap((goods) => goods.prizes);
  if (unit.points) unit.claimPoints();
  for (const prize of prizes)
    if ('resource' in prize) unit.game.addReward(prize.resource, prize.amount, unit);
  return prizes.filter((prize) => 'code' in prize);
}

/** Puts them beside the unit that held them; what finds no place goes into the pocket. */
export function leaveBehind(
  unit: Unit,
  units: readonly PrizeUnit[],
  options: SpawnOptions = { radius: RADIUS_SMALL },
): void {
  if (units.length === 0) return;
  const { game } = unit;
  const homeless = game.spawn(units, unit, options);
  game.pocket?.addUnits(homeless, unit as Unit & Point);
}
