/*
 * Scans the board, or one region of it, and gathers the cells or units that pass a test. Nothing
 * is cached, so each call walks the cells again and answers with a new list.
 */
import type { Point } from '../../engine/geometry.ts';
import { LAYER_UNITS } from '../layers.ts';
import type { Map2d } from '../Map2d.ts';
import type { Unit } from '../Unit.ts';
import { IsApplicable, type UnitPatterns } from '../unitPatterns.ts';

export type UnitFilter = UnitPatterns | ((unit: Unit) => boolean);

function listCells(board: Map2d, passes: (x: number, y: number) => boolean): Point[] {
  const cells: Point[] = [];
  for (let y = 0; y < board.height; y++)
    for (let x = 0; x < board.width; x++) if (passes(x, y)) cells.push({ x, y });
  return cells;
}

/**
 * Ground with a unit on it is listed too, as occupancy is not tested here.
 */
export function listAvailableGrounds(board: Map2d): Point[] {
  return listCells(board, (x, y) => board.isGround(x, y) && !board.getFog(x, y));
}

export function countEmptySlots(board: Map2d): number {
  return listCells(board, (x, y) => board.isEmpty(x, y)).length;
}

/** The parts of large units are in the list, too. */
export function listAvailableUnits(board: Map2d, filter?: UnitFilter): Unit[] {
  const passes = typeof filter === 'function' ? filter : (unit: Unit) => IsApplicable(filter, unit);
  // Fog is not tested here, so units beneath it are listed as well.
  return board.layers[LAYER_UNITS].flatMap((row) =>
    row.filter((unit): unit is Unit => unit !== undefined && passes(unit)),
  );
}

export function listAvailableUnitsInRegion(board: Map2d, name: string, pattern?: UnitPatterns): Unit[] {
  // An unknown region gives an empty list; a unit that covers two of the positions comes up twice.
  const positions = board.regions[name]?.positions ?? [];
  return positions
    .map(({ x, y }) => board.getUnit(x, y))
    .filter((unit): unit is Unit => unit !== undefined && IsApplicable(pattern, unit));
}
