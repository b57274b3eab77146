import type { Unit } from '../../map2d/Unit.ts';
import type { Merge } from '../game/Merge.ts';

/**
 * The merge game in which a component acts. Units are also made, and go, where only a board runs: constructors and
 * destructors ask no more than `unit.game` offers.
 */
export function gameOf(unit: Unit): Merge {
  return unit.game as Merge;
}
