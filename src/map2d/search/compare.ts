/*
 * Cell tests that match a given unit against the one standing there; empty or fogged cells fail,
 * and compareEqual also refuses a dragged unit.
 */
import type { Map2d } from '../Map2d.ts';
import type { Unit } from '../Unit.ts';

export function compareMergeable(board: Map2d, unit: Unit, x: number, y: number): boolean {
  const other = board.getUnit(x, y);
  return other !== undefined && !board.getFog(x, y) && unit.isMergeable(other);
}

export function compareEqual(board: Map2d, unit: Unit, x: number, y: number): boolean {
  const other = board.getUnit(x, y);
  return other !== undefined && !other.isDragged() && !board.getFog(x, y) && unit.equals(other);
}
