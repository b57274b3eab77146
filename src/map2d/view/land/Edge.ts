import type { Point } from '../../../engine/geometry.ts';

/** Points between one step and the next, about. */
const STEP = 24;
/** Steps within which the side of land runs out at its ends. */
const SLOPE = 3;

/** Rises from 0 to 1 between two values. */
function rise(value: number, from: number, to: number): number {
  const part = Math.min(Math.max((value - from) / (to - from), 0), 1);
  return part * part * (3 - 2 * part);
}

/**
 * The closed edge of land in even steps, clockwise on screen. Whoever asks for the step after the last one gets the
 * first.
 */
export class Edge {
  /** Steps that one picture along the edge covers. Every edge has a whole number of them. */
  static readonly PERIOD = 8;

  /** Away from the land. */
  private readonly normals: readonly Point[];
  private readonly fronts: readonly number[];
  /** The ground that ends at each step, as far as somebody has asked for it. */
  readonly grounds: string[] = [];

  private constructor(readonly points: readonly Point[]) {
    const { length } = points;
    this.normals = points.map((_, index) => {
      const [from, to] = [points[(index + length - 1) % length]!, points[(index + 1) % length]!];
      const far = Math.hypot(to.x - from.x, to.y - from.y) || 1;
      return { x: -(to.y - from.y) / far, y: (to.x - from.x) / far };
    });
    const fronts = this.normals.map(({ y }) => rise(-y, 0.05, 0.75));
    this.fronts = fronts.map((own, index) => {
      let sum = 0;
      for (let step = -SLOPE; step <= SLOPE; step++) sum += fronts[(index + step + length) % length]!;
      return own * Math.min(1, (1.4 * sum) / (2 * SLOPE + 1));
    });
  }

  static along(outline: readonly Point[]): Edge {
    return new Edge(smooth(smooth(divide(outline))));
  }

  point(index: number): Point {
    return this.points[index % this.points.length]!;
  }

  normal(index: number): Point {
    return this.normals[index % this.points.length]!;
  }

  /** How much is seen of the side of the land: 1 where it looks to the player, 0 at its sides and behind it. */
  front(index: number): number {
    return this.fronts[index % this.points.length]!;
  }

  /** 1 where the foot of the land is seen, 0 behind it. */
  foot(index: number): number {
    return rise(-this.normal(index).y, -0.6, -0.1);
  }

  /** A place so far away from the land, or on it. */
  beside(index: number, far: number): Point {
    const [point, normal] = [this.point(index), this.normal(index)];
    return { x: point.x + normal.x * far, y: point.y + normal.y * far };
  }
}

function divide(outline: readonly Point[]): Point[] {
  const next = (index: number) => outline[(index + 1) % outline.length]!;
  const ways = outline.map(({ x, y }, index) => Math.hypot(next(index).x - x, next(index).y - y));
  const length = ways.reduce((sum, way) => sum + way, 0);
  // Ponds are to be round.
  const count = Edge.PERIOD * Math.max(2, Math.round(length / STEP / Edge.PERIOD));
  const points: Point[] = [];
  let [index, passed] = [0, 0];
  for (let step = 0; step < count; step++) {
    const goal = (step * length) / count;
    while (index < outline.length - 1 && passed + ways[index]! < goal) passed += ways[index++]!;
    const [from, to] = [outline[index]!, next(index)];
    const part = ways[index] ? (goal - passed) / ways[index]! : 0;
    points.push({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
  }
  return points;
}

/** The outline of a net has small corners. */
function smooth(points: readonly Point[]): Point[] {
  const { length } = points;
  return points.map(({ x, y }, index) => {
    const [from, to] = [points[(index + length - 1) % length]!, points[(index + 1) % length]!];
    return { x: (from.x + 4 * x + to.x) / 6, y: (from.y + 4 * y + to.y) / 6 };
  });
}
