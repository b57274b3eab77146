/*
 * Supplies the base with a cubic Bézier path that begins at (0, 0), its three points being offsets
 * from where the node stood at the start.
 */
import type { Point } from '../geometry.ts';
import { PathAction } from './PathAction.ts';

/** Two control points and the end. */
export type Bezier = readonly [Point, Point, Point];

/** Moves along a cubic curve whose points count from the start. */
export class BezierBy extends PathAction {
  constructor(
    duration: number,
    protected points: Bezier,
  ) {
    super(duration);
  }

  protected get way(): Point {
    return this.points[2];
  }

  protected fromEnd(t: number, place: Point): void {
    const [first, second, end] = this.points;
    const rest = 1 - t;
    const a = 3 * t * rest * rest;
    const b = 3 * t * t * rest;
    // The end's weight is t³, less 1 because the place is seen from the end. At 1 all three
    // weights are 0, as the base demands.
    const c = t * t * t - 1;
    place.x = a * first.x + b * second.x + c * end.x;
    place.y = a * first.y + b * second.y + c * end.y;
  }

  clone(): BezierBy {
    return new BezierBy(this.duration, this.points).easedLike(this);
  }

  override reverse(): BezierBy | undefined {
    const [first, second, end] = this.points;
    // Going back, the old end is the origin and the control points swap: with the end at (10, 0),
    // a first point (2, 5) becomes the second at (-8, 5).
    const seen = (point: Point) => ({ x: point.x - end.x, y: point.y - end.y });
    return new BezierBy(this.duration, [seen(second), seen(first), { x: -end.x, y: -end.y }]).easedLike(this);
  }
}
