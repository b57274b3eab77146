import type { Point } from '../../../engine/geometry.ts';
import { MARGIN } from './cells.ts';
import { type Relief, ROW, STEPS } from './Relief.ts';

/** Where the corners of a square lie in a net, clockwise on screen. */
const CORNERS = [0, 1, ROW + 1, ROW] as const;
/** And in the square itself. */
const RIGHT = [0, 1, 1, 0];
const DOWN = [0, 0, 1, 1];

/**
 * The land in one square of a cell's net, in pieces without dents, clockwise on screen. Where two pieces meet only at a
 * corner, the height in the middle says whether they hold together.
 */
export function listPieces(cell: Point, { heights }: Relief, net: number, square: number): Point[][] {
  const corners: Point[] = [];
  let [count, first, sum] = [0, 0, 0];
  const place = (at: number) => ({
    x: cell.x + (at % ROW) / STEPS,
    y: cell.y + Math.floor(at / ROW) / STEPS,
  });
  for (let side = 0; side < 4; side++) {
    const [at, next] = [square + CORNERS[side]!, square + CORNERS[(side + 1) % 4]!];
    const [from, to] = [heights[net + at]!, heights[net + next]!];
    const corner = place(at);
    sum += from;
    if (from > 0) {
      if (count++ === 0) first = corners.length;
      corners.push(corner);
    }
    if (from > 0 === to > 0) continue;
    const end = place(next);
    const part = from / (from - to);
    corners.push({ x: corner.x + (end.x - corner.x) * part, y: corner.y + (end.y - corner.y) * part });
  }
  if (corners.length === 0) return [];
  if (corners.length < 6 || count !== 2 || sum > 0) return [corners];
  // Two corners by themselves, each with the crossings at its sides.
  const around = (at: number) => [5, 0, 1].map((step) => corners[(at + step) % 6]!);
  return [around(first), around(first + 3)];
}

/** The edges of all land in cells, each closed in itself and clockwise on screen. */
export function traceEdges({ columns, nets, heights }: Relief): Point[][] {
  const line = columns * STEPS + 1;
  /** The sides of squares are counted by the points of the whole net at which they begin, to the right and down. */
  const sideAt = (point: number, side: number) =>
    2 * (point + (side === 1 ? 1 : side === 2 ? line : 0)) + (side & 1);
  /** Which point of an edge lies on a side, from 1 on. */
  const found = new Int32Array(2 * line * ((STEPS * nets.length) / columns + 1));
  const points: Point[] = [];
  /** The sides on which the edges go on from there. */
  const ways: number[] = [];
  /** A square through which the edge runs; the first bits tell which of its corners lie inside. */
  const follow = (at: number, x: number, y: number, inside: number) => {
    const heightOf = (corner: number) => heights[at + CORNERS[corner & 3]!]!;
    const isInside = (corner: number) => ((inside >> (corner & 3)) & 1) === 1;
    const isTwofold = inside === 0b0101 || inside === 0b1010;
    const areApart = isTwofold && heightOf(0) + heightOf(1) + heightOf(2) + heightOf(3) <= 0;
    const point = y * line + x;
    for (let side = 0; side < 4; side++) {
      if (!isInside(side) || isInside(side + 1)) continue;
      let next = side + 1;
      while (isInside(next) || !isInside(next + 1)) next++;
      const part = heightOf(side) / (heightOf(side) - heightOf(side + 1));
      const along = (places: readonly number[]) =>
        places[side]! + part * (places[(side + 1) & 3]! - places[side]!);
      points.push({ x: (x + along(RIGHT)) / STEPS - MARGIN, y: (y + along(DOWN)) / STEPS - MARGIN });
      ways.push(sideAt(point, areApart ? (side + 3) & 3 : next & 3));
      found[sideAt(point, side)] = points.length;
    }
  };
  for (let cell = 0; cell < nets.length; cell++) {
    const net = nets[cell]!;
    if (net < 0) continue;
    const x = (cell % columns) * STEPS;
    const y = Math.floor(cell / columns) * STEPS;
    for (let row = 0; row < STEPS; row++) {
      let at = net + row * ROW;
      // The corners at the left, and then those at the right.
      let left = (heights[at]! > 0 ? 0b0001 : 0) + (heights[at + ROW]! > 0 ? 0b1000 : 0);
      for (let column = 0; column < STEPS; column++, at++) {
        const right = (heights[at + 1]! > 0 ? 0b0010 : 0) + (heights[at + ROW + 1]! > 0 ? 0b0100 : 0);
        const inside = left + right;
        if (inside !== 0 && inside !== 0b1111) follow(at, x + column, y + row, inside);
        left = (right & 0b0010 ? 0b0001 : 0) + (right & 0b0100 ? 0b1000 : 0);
      }
    }
  }
  const edges: Point[][] = [];
  const isOver = new Uint8Array(points.length);
  for (const start of points.keys()) {
    const edge: Point[] = [];
    for (let at = start; at >= 0 && !isOver[at]; at = found[ways[at]!]! - 1) {
      isOver[at] = 1;
      edge.push(points[at]!);
    }
    if (edge.length > 2) edges.push(edge);
  }
  return edges;
}
