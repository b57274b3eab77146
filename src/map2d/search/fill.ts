import type { Point } from '../../engine/geometry.ts';
import { ISO_NEIGHBORS } from '../iso.ts';
import type { Map2d } from '../Map2d.ts';

export type CellTest = (x: number, y: number) => boolean;

/** The connected cells that pass, in the order in which a wave from the start reaches them. */
export function fill({ width, height }: Map2d, x: number, y: number, passes: CellTest): Point[] {
  if (!passes(x, y)) return [];
  // Most fills end after a few cells: to clear a whole board for each would take longer.
  const seen = new Set([x + y * width]);
  const cells = [{ x, y }];
  for (const cell of cells)
    for (const step of ISO_NEIGHBORS) {
      const nextX = cell.x + step.x;
      const nextY = cell.y + step.y;
      if (nextX < 0 || nextX >= width || nextY < 0 || nextY >= height) continue;
      const key = nextX + nextY * width;
      if (seen.has(key)) continue;
      seen.add(key);
      if (passes(nextX, nextY)) cells.push({ x: nextX, y: nextY });
    }
  return cells;
}
