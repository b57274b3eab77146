import type { Point } from '../engine/geometry.ts';
import { mirvane } from '../mirvane.ts';
import type { Shape, UnitReference } from '../units/families/StageRecord.ts';
import { IsoToScreen } from './iso.ts';

const SINGLE_CELL: Shape = [{ x: 0, y: 0 }];

/** The cells that such a unit covers, relative to its own. */
export function GetShape(unit?: Readonly<UnitReference>): Shape {
  return (unit && mirvane.families.getStage(unit.code, unit.stage)?.multicell) ?? SINGLE_CELL;
}

/** From the middle of a unit's own cell to that of its whole shape, on screen. */
export function getShapeCenter(shape: Shape): Point {
  const sum = shape.reduce((to, { x, y }) => ({ x: to.x + x, y: to.y + y }), { x: 0, y: 0 });
  return IsoToScreen(sum.x / shape.length, sum.y / shape.length);
}
