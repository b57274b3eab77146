import type { Point } from '../../engine/geometry.ts';
import type { HiddenUnit } from '../../map2d/BoardGame.ts';
import { GetShape } from '../../map2d/shapes.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { mirvane } from '../../mirvane.ts';

/** A unit where the level wants it. */
export type LevelUnit = UnitRecord & Point;
export type LevelUnits = Record<number, Record<number, HiddenUnit>>;

/** A unit of the level with what the board asks of units that are not there yet. */
export function ReadMapUnit(unit: LevelUnit): LevelUnit {
  const family = mirvane.families.get(unit.code);
  const { source, multicell, pointOfInterest, important } = family?.units[unit.stage] ?? {};
  const type = family?.type;
  return {
    ...unit,
    type,
    getType: () => type,
    ...(source && { grounded: true }),
    ...(multicell && { multicell }),
    ...(pointOfInterest && { pointOfInterest }),
    ...(important && { important }),
    fresh: true,
  };
}

/** The units of a level by x, then by y. */
export function ReadDefaults(field: readonly LevelUnit[]): LevelUnits {
  const units: LevelUnits = {};
  const put = (x: number, y: number, unit: HiddenUnit) => {
    units[x] ??= {};
    units[x][y] = unit;
  };
  for (const record of field) {
    const unit = ReadMapUnit(record);
    for (const offset of GetShape(unit)) {
      const x = unit.x + offset.x;
      const y = unit.y + offset.y;
      put(x, y, offset.x || offset.y ? { head: unit, x, y } : unit);
    }
  }
  return units;
}

/** The units of a level once each, by x, then by y. */
export function listLevelUnits(units: LevelUnits): LevelUnit[] {
  return Object.values(units)
    .flatMap((column) => Object.values(column))
    .filter((unit): unit is LevelUnit => !unit.head);
}
