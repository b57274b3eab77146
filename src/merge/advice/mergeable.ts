import type { Point } from '../../engine/geometry.ts';
import { Unit } from '../../map2d/Unit.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Merge } from '../game/Merge.ts';

/** Something on a cell: a unit, what lies under fog, or the fog itself. */
export type Place = Point & Partial<UnitReference>;

/** Those that cover several cells are never neighbours. */
export const canMerge = (place: Place | Unit): place is Unit & Point =>
  place instanceof Unit && !place.isLifted() && !place.isMultiCell() && place.isMergeable(place);

/** All that merge, by what they are. */
export function groupKinds(places: readonly (Place | Unit)[]): (Unit & Point)[][] {
  const kinds = new Map<string, (Unit & Point)[]>();
  for (const unit of places.filter(canMerge)) {
    const kind = kinds.get(unit.getKey());
    if (kind) kind.push(unit);
    else kinds.set(unit.getKey(), [unit]);
  }
  return [...kinds.values()];
}

/** How many there are of each kind that merges. */
export function countMergeable({ map }: Merge): Map<string, number> {
  return new Map(groupKinds(map.listAvailableUnits()).map((kind) => [kind[0]!.getKey(), kind.length]));
}
