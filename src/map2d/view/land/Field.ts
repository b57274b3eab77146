import { type Point, type Rect, rectOverlaps } from '../../../engine/geometry.ts';
import type { MeshNode } from '../../../engine/MeshNode.ts';
import type { Edge } from './Edge.ts';

/** Points along each side. */
const SIDE = 512;
const COLUMNS = 64;
/** What belongs to a field reaches so far over its sides. */
const REACH = 112;

/** A square of the board, whose land is made when it is about to be seen. */
export class Field {
  readonly cells: Point[] = [];
  private readonly steps = new Map<Edge, number[]>();
  private readonly box: Rect;
  /** Nothing until it is made. */
  nodes: readonly MeshNode[] | undefined;

  constructor(column: number, row: number) {
    const side = SIDE + 2 * REACH;
    this.box = { x: column * SIDE - REACH, y: row * SIDE - REACH, width: side, height: side };
  }

  /** The parts of an edge that begin here. */
  stepsOf(edge: Edge): readonly number[] {
    return this.steps.get(edge) ?? [];
  }

  addStep(edge: Edge, step: number): void {
    const steps = this.steps.get(edge);
    if (steps) steps.push(step);
    else this.steps.set(edge, [step]);
  }

  reachesInto(part: Rect): boolean {
    return rectOverlaps(this.box, part);
  }
}

/** All fields of a board in which something lies. */
export class Fields {
  private readonly fields = new Map<number, Field>();

  at(x: number, y: number): Field {
    const [column, row] = [Math.floor(x / SIDE), Math.floor(y / SIDE)];
    const key = row * COLUMNS + column;
    const known = this.fields.get(key);
    if (known) return known;
    const field = new Field(column, row);
    this.fields.set(key, field);
    return field;
  }

  addEdge(edge: Edge): void {
    for (const [step, { x, y }] of edge.points.entries()) this.at(x, y).addStep(edge, step);
  }

  list(): Iterable<Field> {
    return this.fields.values();
  }
}
