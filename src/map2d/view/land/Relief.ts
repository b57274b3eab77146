import { Cells, influence, MARGIN } from './cells.ts';

/** Steps of the net along each side of a cell, and points in a row with those at both ends. */
export const STEPS = 4;
export const ROW = STEPS + 1;

/** Whatever stands in the middle of a cell has room: narrow land and narrow water are made to count more. */
const LEAST = { inside: 0.72, outside: 0.23 };
const ROUNDS = 4;

/** Nothing that has grown runs straight. */
const unevenness = (x: number, y: number) =>
  0.05 * Math.sin(1.5 * x + 0.7 * y + 1) +
  0.04 * Math.sin(0.7 * x - 1.8 * y + 4) +
  0.014 * Math.sin(3.4 * x + 2.9 * y) +
  0.014 * Math.sin(3.1 * x - 3.7 * y + 2);

/** Higher and lower nobody sees it. */
const NEAR_EDGE = 0.2;

/** The heights of a cell's net, row by row. Most cells lie wholly inside or outside. */
export type Heights = readonly number[] | boolean;

/**
 * The cells of a kind as land that has grown there. Its height is known at every point of a net over the board: above
 * zero inside, and so smooth that rows of corners become one line through their middles.
 */
export class Relief {
  private readonly columns: number;

  private constructor(
    readonly width: number,
    readonly height: number,
    private readonly heights: readonly Heights[],
  ) {
    this.columns = width + 2 * MARGIN;
  }

  /** Below a half, `level` lets it reach further out. */
  static of(width: number, height: number, isInside: (x: number, y: number) => boolean, level = 0.5): Relief {
    const cells = weigh(Cells.of(width, height, isInside));
    const heights: Heights[] = [];
    for (let y = -MARGIN; y < height + MARGIN; y++)
      for (let x = -MARGIN; x < width + MARGIN; x++) heights.push(measure(cells, x, y, level));
    return new Relief(width, height, heights);
  }

  /** Nothing lies beyond the margin. */
  at(x: number, y: number): Heights {
    const isKnown = x >= -MARGIN && x < this.width + MARGIN && y >= -MARGIN && y < this.height + MARGIN;
    return isKnown && this.heights[(y + MARGIN) * this.columns + x + MARGIN]!;
  }

  /** At a place in cells. */
  heightAt(x: number, y: number): number {
    const [left, top] = [Math.floor(x), Math.floor(y)];
    const heights = this.at(left, top);
    if (typeof heights === 'boolean') return heights ? 1 : -1;
    const [column, row] = [(x - left) * STEPS, (y - top) * STEPS];
    const at = Math.floor(row) * ROW + Math.floor(column);
    const [right, down] = [column % 1, row % 1];
    const upper = heights[at]! * (1 - right) + heights[at + 1]! * right;
    const lower = heights[at + ROW]! * (1 - right) + heights[at + ROW + 1]! * right;
    return upper * (1 - down) + lower * down;
  }

  /** Where other land of the same board lies as well. */
  within(other: Relief): Relief {
    const heights = this.heights.map((own, at): Heights => {
      const others = other.heights[at]!;
      if (typeof own === 'boolean') return own && others;
      if (typeof others === 'boolean') return others && own;
      const both = own.map((height, point) => Math.min(height, others[point]!));
      return both.some((height) => height > 0) && both;
    });
    return new Relief(this.width, this.height, heights);
  }

  /** The cells through which its edge may run. */
  forEachCut(callback: (x: number, y: number, heights: readonly number[]) => void): void {
    for (const [at, heights] of this.heights.entries())
      if (typeof heights !== 'boolean')
        callback((at % this.columns) - MARGIN, Math.floor(at / this.columns) - MARGIN, heights);
  }
}

function weigh(cells: Cells): Cells {
  let weighed = cells;
  for (let round = 0; round < ROUNDS; round++)
    weighed = weighed.map((own, all, at) => {
      const lack = cells.values[at] ? Math.max(0, LEAST.inside - all) : Math.min(0, LEAST.outside - all);
      return own + lack / influence(0) ** 2;
    });
  return weighed;
}

/** Of the five cells in a row around a cell, how much those from the first on count at each point of the net. */
const SHARES = Array.from({ length: ROW }, (_, point) =>
  [-2, -1, 0, 1, 2].map((cell) => influence(point / STEPS - 0.5 - cell)),
);
/** What comes together at the points of a net, for the five rows around a cell. */
const lines: number[] = Array(5 * ROW).fill(0);

function measure({ values, columns }: Cells, x: number, y: number, level: number): Heights {
  const start = (y + MARGIN) * columns + x + MARGIN;
  const own = values[start + 2 * columns + 2]!;
  // No edge runs through a cell among its like.
  let isUniform = own === 0 || own === 1;
  for (let row = 1; row < 4 && isUniform; row++)
    for (let column = 1; column < 4; column++)
      if (values[start + row * columns + column] !== own) isUniform = false;
  if (isUniform) return own === 1;

  for (let row = 0; row < 5; row++)
    for (let point = 0; point < ROW; point++) {
      const shares = SHARES[point]!;
      let sum = 0;
      for (let cell = 0; cell < 5; cell++) sum += shares[cell]! * values[start + row * columns + cell]!;
      lines[row * ROW + point] = sum;
    }
  let inside = 0;
  const heights: number[] = [];
  for (let row = 0; row < ROW; row++)
    for (let point = 0; point < ROW; point++) {
      const shares = SHARES[row]!;
      let sum = -level;
      for (let cell = 0; cell < 5; cell++) sum += shares[cell]! * lines[cell * ROW + point]!;
      if (Math.abs(sum) < NEAR_EDGE) sum += unevenness(x + point / STEPS, y + row / STEPS);
      heights.push(sum);
      if (sum > 0) inside++;
    }
  return inside === 0 || inside === heights.length ? inside > 0 : heights;
}
