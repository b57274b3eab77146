import { Cells, influence, MARGIN, OWN } from './cells.ts';

/** Steps of the net along each side of a cell, and points in a row with those at both ends. */
export const STEPS = 4;
export const ROW = STEPS + 1;
const NET = ROW * ROW;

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

/** Most cells lie wholly inside or outside, and have no net. */
export const INSIDE = -1;
export const OUTSIDE = -2;

/**
 * The cells of a kind as land that has grown there. Its height is known at every point of a net over the board: above
 * zero inside, and so smooth that rows of corners become one line through their middles.
 */
export class Relief {
  private constructor(
    /** Cells in a row, with those around the board. */
    readonly columns: number,
    /** For each cell where its net begins among the heights, or where it lies. */
    readonly nets: Int32Array,
    /** Of each net, row by row. */
    readonly heights: Float32Array,
  ) {}

  /** Below a half, `level` lets it reach further out. */
  static of(width: number, height: number, isInside: (x: number, y: number) => boolean, level = 0.5): Relief {
    const cells = new Cells(width, height, isInside);
    const { values } = cells;
    const nets = new Int32Array(values.length);
    for (let at = 0; at < nets.length; at++) nets[at] = values[at] ? INSIDE : OUTSIDE;
    weigh(cells, listBorder(cells));
    const near = listBorder(cells);
    const heights = new Float32Array(near.length * NET);
    let end = 0;
    for (const at of near) {
      const inside = measure(cells, at, level, heights, end);
      if (inside % NET === 0) nets[at] = inside ? INSIDE : OUTSIDE;
      else {
        nets[at] = end;
        end += NET;
      }
    }
    return new Relief(cells.columns, nets, heights);
  }

  /** Where the net of a cell begins. */
  netAt(x: number, y: number): number {
    const column = x + MARGIN;
    if (column < 0 || column >= this.columns) return OUTSIDE;
    return this.nets[(y + MARGIN) * this.columns + column] ?? OUTSIDE;
  }

  /** At a place in cells. */
  heightAt(x: number, y: number): number {
    const left = Math.floor(x);
    const top = Math.floor(y);
    const net = this.netAt(left, top);
    if (net < 0) return net === INSIDE ? 1 : -1;
    const { heights } = this;
    const column = (x - left) * STEPS;
    const row = (y - top) * STEPS;
    const at = net + Math.floor(row) * ROW + Math.floor(column);
    const right = column % 1;
    const down = row % 1;
    const upper = heights[at]! * (1 - right) + heights[at + 1]! * right;
    const lower = heights[at + ROW]! * (1 - right) + heights[at + ROW + 1]! * right;
    return upper * (1 - down) + lower * down;
  }

  /** Where other land of the same board lies as well. */
  within(other: Relief): Relief {
    const start = this.heights.length;
    const heights = new Float32Array(start + other.heights.length);
    heights.set(this.heights);
    heights.set(other.heights, start);
    const nets = this.nets.map((own, at) => {
      const others = other.nets[at]!;
      if (own === OUTSIDE || others === OUTSIDE) return OUTSIDE;
      if (others === INSIDE) return own;
      if (own === INSIDE) return start + others;
      for (let point = 0; point < NET; point++)
        heights[own + point] = Math.min(heights[own + point]!, other.heights[others + point]!);
      return own;
    });
    return new Relief(this.columns, nets, heights);
  }
}

/** The cells that differ from one beside them. */
function listBorder({ values, columns }: Cells): number[] {
  const marks = new Uint8Array(values.length);
  for (let at = 0; at < values.length - columns - 1; at++) {
    const own = values[at];
    // Four cells around a point.
    if (own !== values[at + 1] || own !== values[at + columns] || own !== values[at + columns + 1])
      marks[at] = marks[at + 1] = marks[at + columns] = marks[at + columns + 1] = 1;
  }
  const list: number[] = [];
  for (let at = 0; at < marks.length; at++) if (marks[at]) list.push(at);
  return list;
}

function weigh(cells: Cells, border: readonly number[]): void {
  const { values } = cells;
  const kinds = values.slice();
  const lacks = new Float32Array(border.length);
  for (let round = 0; round < ROUNDS; round++) {
    for (let index = 0; index < lacks.length; index++) {
      const at = border[index]!;
      const all = cells.sumAt(at);
      lacks[index] = kinds[at] ? Math.max(0, LEAST.inside - all) : Math.min(0, LEAST.outside - all);
    }
    for (let index = 0; index < lacks.length; index++) values[border[index]!]! += lacks[index]! / OWN ** 2;
  }
}

/** Of the five cells in a row around a cell, how much those from the first on count at each point of the net. */
const SHARES = Float32Array.from({ length: 5 * ROW }, (_, at) =>
  influence(Math.floor(at / 5) / STEPS - 0.5 - ((at % 5) - 2)),
);
/** What comes together at the points of a net, for the five rows around a cell. */
const lines = new Float32Array(5 * ROW);

/** Writes the heights of a cell's net, and answers how many of them lie inside. */
function measure(
  { values, columns }: Cells,
  at: number,
  level: number,
  heights: Float32Array,
  net: number,
): number {
  const start = at - 2 * columns - 2;
  for (let row = 0; row < 5; row++)
    for (let point = 0; point < ROW; point++) {
      let sum = 0;
      for (let cell = 0; cell < 5; cell++)
        sum += SHARES[point * 5 + cell]! * values[start + row * columns + cell]!;
      lines[row * ROW + point] = sum;
    }
  const [x, y] = [(at % columns) - MARGIN, Math.floor(at / columns) - MARGIN];
  let inside = 0;
  for (let row = 0; row < ROW; row++)
    for (let point = 0; point < ROW; point++) {
      let sum = -level;
      for (let cell = 0; cell < 5; cell++) sum += SHARES[row * 5 + cell]! * lines[cell * ROW + point]!;
      if (Math.abs(sum) < NEAR_EDGE) sum += unevenness(x + point / STEPS, y + row / STEPS);
      heights[net + row * ROW + point] = sum;
      if (sum > 0) inside++;
    }
  return inside;
}
