/** Cells around the board that belong to its land, and two more that count there. */
export const MARGIN = 6;

/** How much a cell counts at a distance of so many cells from its middle. */
export function influence(distance: number): number {
  const far = Math.abs(distance);
  if (far >= 2) return 0;
  return far < 1 ? (4 - 6 * far ** 2 + 3 * far ** 3) / 6 : (2 - far) ** 3 / 6;
}

export const OWN = influence(0);
const NEAR = influence(1);

/** A number for each cell of a board and around it. */
export class Cells {
  readonly columns: number;
  readonly rows: number;
  readonly values: Float32Array;

  /** 1 for those of a kind, and 0 for all others. */
  constructor(width: number, height: number, isInside: (x: number, y: number) => boolean) {
    this.columns = width + 2 * MARGIN;
    this.rows = height + 2 * MARGIN;
    this.values = new Float32Array(this.columns * this.rows);
    for (let y = 0; y < height; y++)
      for (let x = 0, at = this.indexOf(0, y); x < width; x++, at++) if (isInside(x, y)) this.values[at] = 1;
  }

  indexOf(x: number, y: number): number {
    return (y + MARGIN) * this.columns + x + MARGIN;
  }

  /** Whether the cell and all its neighbours are known. */
  reaches(x: number, y: number): boolean {
    const [column, row] = [x + MARGIN, y + MARGIN];
    return column > 0 && column < this.columns - 1 && row > 0 && row < this.rows - 1;
  }

  /** What comes together in the middle of a cell. */
  sumAt(at: number): number {
    const { values, columns } = this;
    const up = at - columns;
    const down = at + columns;
    return (
      OWN * OWN * values[at]! +
      OWN * NEAR * (values[at - 1]! + values[at + 1]! + values[up]! + values[down]!) +
      NEAR * NEAR * (values[up - 1]! + values[up + 1]! + values[down - 1]! + values[down + 1]!)
    );
  }

  /** Each cell takes over a part of its neighbours. */
  blur(): void {
    const { values, columns } = this;
    const end = values.length - columns;
    // Along the rows, which nothing leaves at their ends, and then along the columns.
    for (const [step, lines] of [
      [1, 1],
      [columns, columns],
    ] as const)
      for (let start = 0; start < lines; start++)
        for (let at = start, last = 0; at < end; at += step) {
          const own = values[at]!;
          values[at] = OWN * own + NEAR * (last + values[at + step]!);
          last = own;
        }
  }

  /** At a place between the middles of cells. */
  valueAt(x: number, y: number): number {
    const left = Math.floor(x - 0.5);
    const top = Math.floor(y - 0.5);
    const right = x - 0.5 - left;
    const down = y - 0.5 - top;
    const at = this.indexOf(left, top);
    const { values, columns } = this;
    return (
      (values[at]! * (1 - right) + values[at + 1]! * right) * (1 - down) +
      (values[at + columns]! * (1 - right) + values[at + columns + 1]! * right) * down
    );
  }
}
