import type { Point } from '../../../engine/geometry.ts';
import type { Relief } from './Relief.ts';

/** A corner of land in a square of the net, in cells. */
interface Corner extends Point {
  /** On which line of the net the edge of the land crosses there. */
  crossing?: number;
}

/**
 * The land in a square of the net, in pieces without dents, clockwise on screen. Where two pieces meet only at a
 * corner, the height in the middle says whether they hold together.
 */
export function listPieces(relief: Relief, index: number, heights: Float32Array): Corner[][] {
  const { columns } = relief;
  const points = [index, index + 1, index + columns + 1, index + columns] as const;
  const corners: Corner[] = [];
  let [count, sum] = [0, 0];
  for (let side = 0; side < 4; side++) {
    const point = points[side]!;
    const next = points[(side + 1) % 4]!;
    const [from, to] = [heights[point]!, heights[next]!];
    const [x, y] = [relief.xOf(point), relief.yOf(point)];
    sum += from;
    if (from > 0) {
      count++;
      corners.push({ x, y });
    }
    if (from > 0 === to > 0) continue;
    const part = from / (from - to);
    corners.push({
      x: x + (relief.xOf(next) - x) * part,
      y: y + (relief.yOf(next) - y) * part,
      // Each line belongs to the point at its beginning, from which another one leads down.
      crossing: 2 * Math.min(point, next) + (side % 2),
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
export function traceEdges(relief: Relief, heights = relief.heights): Point[][] {
  const { columns, rows } = relief;
  const steps = new Map<number, { corner: Corner; next: number }>();
  for (let row = 0; row < rows - 1; row++)
    for (let index = row * columns; index < (row + 1) * columns - 1; index++) {
      const isInside = heights[index]! > 0;
      const isWhole =
        isInside === heights[index + 1]! > 0 &&
        isInside === heights[index + columns]! > 0 &&
        isInside === heights[index + columns + 1]! > 0;
      if (isWhole) continue;
      for (const corners of listPieces(relief, index, heights))
        for (const [at, corner] of corners.entries()) {
          const next = corners[(at + 1) % corners.length]!.crossing;
          if (corner.crossing !== undefined && next !== undefined)
            steps.set(corner.crossing, { corner, next });
        }
    }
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
