/** Points of the net along each side of a cell. */
export const STEPS = 4;
/** Points of the net in a cell, with those on its edges. */
export const ALL = (STEPS + 1) ** 2;
/** Cells around the board that belong to the net. */
export const MARGIN = 4;

/** How much a cell counts at a distance of so many cells from its middle. */
function influence(distance: number): number {
  const far = Math.abs(distance);
  if (far >= 2) return 0;
  return far < 1 ? (4 - 6 * far ** 2 + 3 * far ** 3) / 6 : (2 - far) ** 3 / 6;
}

/** Whatever stands in the middle of a cell has room: narrow land and narrow water are made to count more. */
const LEAST = { inside: 0.72, outside: 0.23 };

/** Nothing that has grown runs straight. */
const unevenness = (x: number, y: number) =>
  0.05 * Math.sin(1.5 * x + 0.7 * y + 1) +
  0.04 * Math.sin(0.7 * x - 1.8 * y + 4) +
  0.014 * Math.sin(3.4 * x + 2.9 * y) +
  0.014 * Math.sin(3.1 * x - 3.7 * y + 2);
/** Further from the edge nobody sees it. */
const NEAR_EDGE = 0.3;

/** A number for each cell, with two more around the net. */
interface Cells {
  values: Float32Array;
  columns: number;
  rows: number;
}

interface ReliefOptions {
  /** Below a half it reaches further out. */
  level?: number;
  /** Falls slowly over several cells, wherever they are. */
  isSoft?: boolean;
}

/**
 * The cells of a kind as land that has grown there. Its height is known at every point of a net over the board: above
 * zero inside, and so smooth that rows of corners become one line through their middles.
 */
export class Relief {
  readonly columns: number;
  readonly rows: number;
  readonly heights: Float32Array;

  constructor(
    readonly width: number,
    readonly height: number,
    isInside: (x: number, y: number) => boolean,
    { level = 0.5, isSoft = false }: ReliefOptions = {},
  ) {
    this.columns = (width + 2 * MARGIN) * STEPS + 1;
    this.rows = (height + 2 * MARGIN) * STEPS + 1;
    const cells = readCells(width, height, isInside);
    this.heights = this.spread(isSoft ? blur(cells) : weigh(cells), level);
    if (!isSoft) this.roughen();
  }

  private spread({ values, columns, rows }: Cells, level: number): Float32Array {
    // First along the rows, then across them.
    const lines = new Float32Array(this.columns * rows);
    for (let column = 0; column < this.columns; column++) {
      const { first, shares } = sharesAt(column);
      const [a, b, c, d] = shares;
      for (let y = 0; y < rows; y++) {
        const at = y * columns + first;
        lines[y * this.columns + column] =
          a * values[at]! + b * values[at + 1]! + c * values[at + 2]! + d * values[at + 3]!;
      }
    }
    const heights = new Float32Array(this.columns * this.rows);
    const [second, third, fourth] = [this.columns, 2 * this.columns, 3 * this.columns];
    for (let row = 0; row < this.rows; row++) {
      const { first, shares } = sharesAt(row);
      const [a, b, c, d] = shares;
      for (let column = 0; column < this.columns; column++) {
        const at = first * this.columns + column;
        heights[row * this.columns + column] =
          a * lines[at]! + b * lines[at + second]! + c * lines[at + third]! + d * lines[at + fourth]! - level;
      }
    }
    return heights;
  }

  private roughen(): void {
    const { heights, columns } = this;
    for (let at = 0; at < heights.length; at++)
      if (Math.abs(heights[at]!) < NEAR_EDGE)
        heights[at]! += unevenness((at % columns) / STEPS, Math.floor(at / columns) / STEPS);
  }

  /** The first point of a cell. */
  indexOf(x: number, y: number): number {
    return (y + MARGIN) * STEPS * this.columns + (x + MARGIN) * STEPS;
  }

  /** Where a point lies, in cells. */
  xOf(index: number): number {
    return (index % this.columns) / STEPS - MARGIN;
  }

  yOf(index: number): number {
    return Math.floor(index / this.columns) / STEPS - MARGIN;
  }

  /** At a place in cells. */
  heightAt(x: number, y: number): number {
    const [column, row] = [(x + MARGIN) * STEPS, (y + MARGIN) * STEPS];
    const at = Math.floor(row) * this.columns + Math.floor(column);
    const [right, down] = [column % 1, row % 1];
    const { heights, columns } = this;
    const upper = heights[at]! * (1 - right) + heights[at + 1]! * right;
    const lower = heights[at + columns]! * (1 - right) + heights[at + columns + 1]! * right;
    return upper * (1 - down) + lower * down;
  }

  /** How many points of a cell lie inside. */
  countInside(x: number, y: number, heights = this.heights): number {
    const start = this.indexOf(x, y);
    let count = 0;
    for (let row = 0; row <= STEPS; row++)
      for (let column = 0; column <= STEPS; column++)
        if (heights[start + row * this.columns + column]! > 0) count++;
    return count;
  }

  /** The heights where other land of the same board lies as well. */
  within({ heights }: Relief): Float32Array {
    return this.heights.map((height, at) => Math.min(height, heights[at]!));
  }
}

type Shares = readonly [number, number, number, number];

/** How much four cells in a row count at each point between two middles. */
const SHARES = Array.from({ length: STEPS }, (_, step): Shares => {
  const part = (step / STEPS + 0.5) % 1;
  return [influence(1 + part), influence(part), influence(1 - part), influence(2 - part)];
});

const sharesAt = (point: number) => ({
  first: Math.floor(point / STEPS + 0.5),
  shares: SHARES[point % STEPS]!,
});

function readCells(width: number, height: number, isInside: (x: number, y: number) => boolean): Cells {
  const edge = MARGIN + 2;
  const [columns, rows] = [width + 2 * edge, height + 2 * edge];
  const values = new Float32Array(columns * rows);
  for (let y = 0; y < height; y++)
    for (let x = 0; x < width; x++) if (isInside(x, y)) values[(y + edge) * columns + x + edge] = 1;
  return { values, columns, rows };
}

/** A new number for each cell, from its own and what comes together there. */
function mapCells(
  { values, columns, rows }: Cells,
  map: (own: number, all: number, at: number) => number,
): Cells {
  const [own, near] = [influence(0), influence(1)];
  const row = (at: number) => near * (values[at - 1]! + values[at + 1]!) + own * values[at]!;
  const mapped = values.slice();
  for (let y = 1; y < rows - 1; y++)
    for (let x = 1; x < columns - 1; x++) {
      const at = y * columns + x;
      mapped[at] = map(values[at]!, near * (row(at - columns) + row(at + columns)) + own * row(at), at);
    }
  return { values: mapped, columns, rows };
}

const ROUNDS = 4;

function weigh(cells: Cells): Cells {
  let weighed = cells;
  for (let round = 0; round < ROUNDS; round++)
    weighed = mapCells(weighed, (own, all, at) => {
      const lack = cells.values[at] ? Math.max(0, LEAST.inside - all) : Math.min(0, LEAST.outside - all);
      return own + lack / influence(0) ** 2;
    });
  return weighed;
}

const BLURS = 3;

function blur(cells: Cells): Cells {
  let blurred = cells;
  for (let round = 0; round < BLURS; round++) blurred = mapCells(blurred, (_, all) => all);
  return blurred;
}
