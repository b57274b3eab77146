import { getCenter, getDistance, type Point } from '../../../engine/geometry.ts';
import { ISO_NEIGHBORS, Iso } from '../../../map2d/iso.ts';
import type { Map2d } from '../../../map2d/Map2d.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { Draggable } from '../../components/Draggable.ts';
import { cellOf } from './MergeAdviceBaseLogic.ts';

/** More than all free cells of a heap together: others are pushed aside only where nothing else helps. */
const CROWDED = 100;
/** Rather so many cells farther than to where something stands in front. */
const HIDDEN = 2;

export interface Scattered {
  /** Equal units that lie apart. */
  units: readonly Unit[];
  /** So many lie side by side before the last one is dropped onto them. */
  size: number;
  /** The last one, when it is none of the others. */
  crystal?: Point | undefined;
  /** They are put nowhere else. */
  places?: readonly Point[] | undefined;
}

type Drag = [from: Point, to: Point];

/** Cells side by side, what it takes to fill them, how far units are dragged for it, and the first drag. */
interface Heap {
  price: number;
  way: number;
  drag: Drag;
}

/**
 * Leads units that lie apart to a merge: one after another is put beside the others, and the last one dropped onto them.
 * Of all heaps that could be made it chooses the one that is cheapest to fill. Each drag lowers that price, and so
 * whoever does as he is told comes to the merge.
 */
export class Gathering {
  private readonly taken: ReadonlySet<number>;
  private readonly places: ReadonlySet<number> | undefined;
  private readonly prices = new Map<number, number>();
  private best: Heap | undefined;

  constructor(
    private readonly map: Map2d,
    private readonly scattered: Scattered,
  ) {
    this.taken = new Set(scattered.units.map((unit) => this.keyOf(cellOf(unit))));
    this.places = scattered.places && new Set(scattered.places.map((cell) => this.keyOf(cell)));
  }

  findDrag(): Drag | undefined {
    const { units, size } = this.scattered;
    this.growFrom(units.map(cellOf));
    // Only where others are in the way can a heap elsewhere be cheaper, and only on free ground.
    if (!this.best || this.best.price >= size) {
      const first = cellOf(units[0]!);
      const ground = this.map.listAvailableGrounds();
      ground.sort((a, b) => getDistance(a, first) - getDistance(b, first));
      const free = ground.filter(({ x, y }) => this.map.isEmpty(x, y));
      // Nothing is cheaper there than free cells alone, and the nearest come first.
      this.growFrom(this.best ? free : ground, size);
    }
    return this.best?.drag;
  }

  private keyOf({ x, y }: Point): number {
    return this.map.getPositionKey(x, y);
  }

  private isTaken(cell: Point): boolean {
    return this.taken.has(this.keyOf(cell));
  }

  private growFrom(cells: readonly Point[], enough = 0): void {
    for (const cell of cells)
      if (!this.best || this.best.price > enough) this.grow([], 0, [cell], new Set([this.keyOf(cell)]));
  }

  /** Adds the open cells in every way that is not dearer than the best so far. What was seen is open, or was tried. */
  private grow(
    heap: readonly Point[],
    price: number,
    open: readonly Point[],
    seen: ReadonlySet<number>,
  ): void {
    for (const [index, cell] of open.entries()) {
      const sum = price + this.priceOf(cell);
      if (sum === Infinity || (this.best && sum > this.best.price)) continue;
      const cells = [...heap, cell];
      if (cells.length === this.scattered.size) this.consider(cells, sum);
      else {
        const beside = listNeighbors(cell).filter((next) => !seen.has(this.keyOf(next)));
        const next = [...open.slice(index + 1), ...beside];
        this.grow(cells, sum, next, new Set([...seen, ...beside.map((each) => this.keyOf(each))]));
      }
    }
  }

  private priceOf(cell: Point): number {
    const key = this.keyOf(cell);
    const price = this.prices.get(key) ?? this.calcPrice(cell);
    this.prices.set(key, price);
    return price;
  }

  private calcPrice(cell: Point): number {
    const [unit] = this.scattered.units;
    if (this.isTaken(cell)) return 0;
    if (!unit!.canMoveTo(cell.x, cell.y) || this.places?.has(this.keyOf(cell)) === false) return Infinity;
    const other = this.map.getUnit(cell.x, cell.y);
    if (!other) return 1;
    // Whoever takes it in does not make way.
    return Draggable.findAcceptorComponent(other)?.canAcceptDraggable?.(unit!) ? Infinity : CROWDED;
  }

  private consider(heap: readonly Point[], price: number): void {
    const { units, crystal } = this.scattered;
    const middle = getCenter(heap)!;
    const loose = units
      .filter((unit) => unit.isMovable())
      .map(cellOf)
      .filter((cell) => !heap.some(({ x, y }) => x === cell.x && y === cell.y))
      .sort((a, b) => getDistance(a, middle) - getDistance(b, middle));
    const missing = heap.filter((cell) => !this.isTaken(cell));
    const last = crystal ?? loose[missing.length];
    if (!last || loose.length < missing.length) return;
    const dragged = [...loose.slice(0, missing.length), last];
    const hidden = missing.filter(({ x, y }) => this.map.getUnit(x + Iso.DOWN_BELOW.x, y + Iso.DOWN_BELOW.y));
    const way = dragged.reduce((sum, cell) => sum + getDistance(cell, middle), HIDDEN * hidden.length);
    if (this.best?.price === price && this.best.way <= way) return;
    // Each cell of a heap lies beside one before it.
    this.best = { price, way, drag: [dragged[0]!, missing[0] ?? findNearest(last, heap)] };
  }
}

function listNeighbors({ x, y }: Point): Point[] {
  return ISO_NEIGHBORS.map((step) => ({ x: x + step.x, y: y + step.y }));
}

export function findNearest(cell: Point, others: readonly Point[]): Point {
  return others.reduce((best, other) => (getDistance(other, cell) < getDistance(best, cell) ? other : best));
}
