import type { Point, Rect } from '../engine/geometry.ts';

/** A cell on screen, in design pixels. */
export const CELL_WIDTH = 174;
export const CELL_HEIGHT = 100;

export interface Direction extends Readonly<Point> {
  /** Tells a direction from a cell. */
  readonly direction: true;
}

const towards = (x: number, y: number): Direction => ({ x, y, direction: true });

/** Steps between cells, named as they look: x grows up and to the right, y down and to the right. */
export const Iso = {
  SAME: towards(0, 0),
  UP_LEFT: towards(0, -1),
  UP_RIGHT: towards(1, 0),
  UP_ABOVE: towards(1, -1),
  DOWN_LEFT: towards(-1, 0),
  DOWN_RIGHT: towards(0, 1),
  DOWN_BELOW: towards(-1, 1),
  HORIZONTAL_LEFT: towards(-1, -1),
  HORIZONTAL_RIGHT: towards(1, 1),
} as const;

/** Searches visit neighbours in this order, so that prizes land on the same cells in every run. */
export const ISO_NEIGHBORS: readonly Direction[] = [Iso.DOWN_LEFT, Iso.DOWN_RIGHT, Iso.UP_LEFT, Iso.UP_RIGHT];

/** From raised ground to the lower cells before it on screen, which become slopes. */
export const SLOPES: readonly Direction[] = [Iso.DOWN_LEFT, Iso.DOWN_RIGHT, Iso.DOWN_BELOW];

/** Halves go up, as for positive numbers. */
export const round = Math.round;

/** The distance on screen, y upwards, between two cells that lie this far apart. */
export function IsoToScreen(dx: number, dy: number): Point {
  return { x: ((dx + dy) / 2) * CELL_WIDTH, y: ((dx - dy) / 2) * CELL_HEIGHT };
}

/** The inverse, in fractions of cells. */
export function ScreenToIso(px: number, py: number): Point {
  return { x: px / CELL_WIDTH + py / CELL_HEIGHT, y: px / CELL_WIDTH - py / CELL_HEIGHT };
}

/**
 * A block of cells that is upright on screen: from the cell at its lower left, so many cell widths to the right and
 * cell heights upwards.
 */
export type IsoRect = Rect;

export function isoRectGetCenter({ x, y, width, height }: IsoRect): Point {
  return { x: round(x + width / 2 + height / 2), y: round(y + width / 2 - height / 2) };
}

/** Counts half steps at the edges that `isoRectIterate` passes over. */
export function isoRectContainsPoint(rect: IsoRect, cx: number, cy: number): boolean {
  const dx = cx - rect.x;
  const dy = cy - rect.y;
  const across = (dx + dy) / 2;
  const up = (dx - dy) / 2;
  return across >= 0 && across <= rect.width && up >= 0 && up <= rect.height;
}

/** Moved by cell widths to the right and cell heights down, and grown. */
export function isoRectMove(rect: IsoRect, dx = 0, dy = 0, dw = 0, dh = 0): IsoRect {
  return {
    x: rect.x - dy + dx,
    y: rect.y + dy + dx,
    width: rect.width + dw,
    height: rect.height + dh,
  };
}

/** The cells (x, key + x) for x from `from` to `to`: a horizontal line on screen. */
export interface IsoLine {
  from: number;
  to: number;
}

/** The lines from the lower edge upwards, by the y − x that their cells share. */
export function isoRectGetLines({ x, y, width, height }: IsoRect): Map<number, IsoLine> {
  const lines = new Map<number, IsoLine>();
  for (let half = 0; half <= 2 * height; half++) {
    const from = x + Math.floor(half / 2);
    lines.set(y - x - half, { from, to: from + width });
  }
  return lines;
}

export function isoRectIterate(
  rect: IsoRect,
  callback: (x: number, y: number) => void,
  { skipRect }: { skipRect?: IsoRect } = {},
): void {
  const lines = isoRectGetLines(rect);
  const skipped = skipRect && isoRectGetLines(skipRect);
  for (const [key, { from, to }] of lines) {
    const skip = skipped?.get(key);
    try {
      for (let x = from; x <= to; x++) if (!skip || x < skip.from || x > skip.to) callback(x, key + x);
    } catch (error) {
      const state = JSON.stringify([...lines]);
      const stack = JSON.stringify(error instanceof Error ? error.stack : error);
      throw new Error(`isoRectIterate ${key} ${state} ${stack} ${CELL_WIDTH}x${CELL_HEIGHT}`, {
        cause: error,
      });
    }
  }
}
