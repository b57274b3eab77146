/** Cells around the board that belong to its land, and two more that count there. */
export const MARGIN = 4;
const EDGE = MARGIN + 2;

/** How much a cell counts at a distance of so many cells from its middle. */
export function influence(distance: number): number {
  const far = Math.abs(distance);
  if (far >= 2) return 0;
  return far < 1 ? (4 - 6 * far ** 2 + 3 * far ** 3) / 6 : (2 - far) ** 3 / 6;
}

/** A number for each cell of a board and around it. */
export class Cells {
  constructor(
    readonly columns: number,
    readonly rows: number,
    readonly values: Float32Array,
  ) {}

  /** 1 for those of a kind, and 0 for all others. */
  static of(width: number, height: number, isInside: (x: number, y: number) => boolean): Cells {
    const [columns, rows] = [width + 2 * EDGE, height + 2 * EDGE];
    const values = new Float32Array(columns * rows);
    for (let y = 0; y < height; y++)
      for (let x = 0; x < width; x++) if (isInside(x, y)) values[(y + EDGE) * columns + x + EDGE] = 1;
    return new Cells(columns, rows, values);
  }

  /** Whether the cell and all its neighbours are known. */
  reaches(x: number, y: number): boolean {
    const [column, row] = [x + EDGE, y + EDGE];
    return column > 0 && column < this.columns - 1 && row > 0 && row < this.rows - 1;
  }

  indexOf(x: number, y: number): number {
    return (y + EDGE) * this.columns + x + EDGE;
  }

  /** A new number for each cell, from its own and from what comes together there. */
  map(change: (own: number, all: number, at: number) => number): Cells {
    const { values, columns, rows } = this;
    const [own, near] = [influence(0), influence(1)];
    const row = (at: number) => near * (values[at - 1]! + values[at + 1]!) + own * values[at]!;
    const mapped = values.slice();
    for (let y = 1; y < rows - 1; y++)
      for (let at = y * columns + 1; at < (y + 1) * columns - 1; at++)
        mapped[at] = change(values[at]!, near * (row(at - columns) + row(at + columns)) + own * row(at), at);
    return new Cells(columns, rows, mapped);
  }

  /** At a place between the middles of cells. */
  valueAt(x: number, y: number): number {
    const [left, top] = [Math.floor(x - 0.5), Math.floor(y - 0.5)];
    const [right, down] = [x - 0.5 - left, y - 0.5 - top];
    const at = this.indexOf(left, top);
    const { values, columns } = this;
    return (
      (values[at]! * (1 - right) + values[at + 1]! * right) * (1 - down) +
      (values[at + columns]! * (1 - right) + values[at + columns + 1]! * right) * down
    );
  }
}
