import type { Point, Rect } from '../../../engine/geometry.ts';
import type { Edge } from './Edge.ts';
import type { Site } from './Site.ts';

/** A rectangle of the board, with the cells and the parts of edges that lie there. */
export class Field {
  readonly cells: readonly Point[];
  private readonly steps = new Map<Edge, readonly number[]>();

  constructor(
    site: Site,
    private readonly box: Rect,
  ) {
    this.cells = site.listCells(box);
  }

  /** The parts of an edge that begin here. */
  stepsOf(edge: Edge): readonly number[] {
    const known = this.steps.get(edge);
    if (known) return known;
    const { x, y, width, height } = this.box;
    const steps: number[] = [];
    for (const [step, point] of edge.points.entries())
      if (point.x >= x && point.x < x + width && point.y >= y && point.y < y + height) steps.push(step);
    this.steps.set(edge, steps);
    return steps;
  }
}
