import type { Point } from '../../../engine/geometry.ts';
import { type Relief, ROW, STEPS } from './Relief.ts';

/** A corner of land in a square of a cell's net, in cells. */
interface Corner extends Point {
  /** On which line of the whole net the edge of the land crosses there. */
  crossing?: number;
}

/** The corners of a square, clockwise on screen. */
const CORNERS = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
] as const;

/** More points than lie in a row of any board. */
const LINE = 2048;
/** The net may begin before the board. */
const OFFSET = 256;

/**
 * The land in one square of a cell's net, in pieces without dents, clockwise on screen. Where two pieces meet only at a
 * corner, the height in the middle says whether they hold together.
 */
export function listPieces(
  cellX: number,
  cellY: number,
  heights: readonly number[],
  column: number,
  row: number,
): Corner[][] {
  const corners: Corner[] = [];
  let [count, sum] = [0, 0];
  for (let side = 0; side < 4; side++) {
    const [x, y] = [column + CORNERS[side]![0], row + CORNERS[side]![1]];
    const next = CORNERS[(side + 1) % 4]!;
    const [nextX, nextY] = [column + next[0], row + next[1]];
    const [from, to] = [heights[y * ROW + x]!, heights[nextY * ROW + nextX]!];
    sum += from;
    if (from > 0) {
      count++;
      corners.push({ x: cellX + x / STEPS, y: cellY + y / STEPS });
    }
    if (from > 0 === to > 0) continue;
    const part = from / (from - to);
    const left = cellX * STEPS + Math.min(x, nextX) + OFFSET;
    const upper = cellY * STEPS + Math.min(y, nextY) + OFFSET;
    corners.push({
      x: cellX + (x + (nextX - x) * part) / STEPS,
      y: cellY + (y + (nextY - y) * part) / STEPS,
      // At each point begin two lines.
      crossing: 2 * (upper * LINE + left) + (side % 2),
    });
  }
  if (corners.length === 0) return [];
  if (corners.length < 6 || count !== 2 || sum > 0) return [corners];
  // Two corners by themselves, each with the crossings at its sides.
  const first = corners.findIndex(({ crossing }) => crossing === undefined);
  const around = (at: number) => [5, 0, 1].map((step) => corners[(at + step) % 6]!);
  return [around(first), around(first + 3)];
}

/** The edges of all land in cells, each closed in itself and clockwise on screen. */
export function traceEdges(relief: Relief): Point[][] {
  const steps = new Map<number, { corner: Corner; next: number }>();
  relief.forEachCut((x, y, heights) => {
    for (let row = 0; row < STEPS; row++)
      for (let column = 0; column < STEPS; column++)
        for (const corners of listPieces(x, y, heights, column, row))
          for (const [at, corner] of corners.entries()) {
            const next = corners[(at + 1) % corners.length]!.crossing;
            if (corner.crossing !== undefined && next !== undefined)
              steps.set(corner.crossing, { corner, next });
          }
  });
  const edges: Point[][] = [];
  for (const start of steps.keys()) {
    const edge: Point[] = [];
    for (let at = start, step = steps.get(at); step; at = step.next, step = steps.get(at)) {
      steps.delete(at);
      edge.push(step.corner);
    }
    if (edge.length > 2) edges.push(edge);
  }
  return edges;
}
