import { BezierBy } from '../../../engine/actions/BezierBy.ts';
import type { Point } from '../../../engine/geometry.ts';

/** Moves by an offset in an arc that rises steeply and falls slowly. */
export class JumpAnimation extends BezierBy {
  constructor(duration: number, offset: Point, height: number) {
    super(duration, [{ x: 0, y: 0 }, { x: offset.x / 2, y: offset.y / 2 + height }, offset]);
  }
}
