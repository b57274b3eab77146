import { mirvane } from '../mirvane.ts';
import type { Shape, UnitReference } from '../units/families/StageRecord.ts';

const SINGLE_CELL: Shape = [{ x: 0, y: 0 }];

/** The cells that such a unit covers, relative to its own. */
export function GetShape(unit?: Readonly<UnitReference>): Shape {
  return (unit && mirvane.families.getStage(unit.code, unit.stage)?.multicell) ?? SINGLE_CELL;
}
