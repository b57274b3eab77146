import type { Point } from '../../engine/geometry.ts';
import { Iso } from '../iso.ts';
import type { Map2d } from '../Map2d.ts';

/** After a step along one axis the walker goes on that way, as long as the path gets no longer. */
const AFTER_VERTICAL = [Iso.DOWN_RIGHT, Iso.UP_LEFT, Iso.UP_RIGHT, Iso.DOWN_LEFT];
const AFTER_HORIZONTAL = [Iso.UP_RIGHT, Iso.DOWN_LEFT, Iso.DOWN_RIGHT, Iso.UP_LEFT];

interface Step extends Point {
  vertical: boolean;
  previous?: Step;
}

/** A shortest way over free ground, both ends included; fog is no obstacle. */
export function findPath(board: Map2d, from: Point, to: Point): Point[] | undefined {
  const seen = new Set([board.getPositionKey(from.x, from.y)]);
  const queue: Step[] = [{ x: from.x, y: from.y, vertical: true }];
  for (const step of queue) {
    if (step.x === to.x && step.y === to.y) return walkBack(step);
    for (const direction of step.vertical ? AFTER_VERTICAL : AFTER_HORIZONTAL) {
      const x = step.x + direction.x;
      const y = step.y + direction.y;
      const key = board.getPositionKey(x, y);
      if (seen.has(key) || !board.isGround(x, y) || board.getUnit(x, y)) continue;
      seen.add(key);
      queue.push({ x, y, vertical: direction.y !== 0, previous: step });
    }
  }
  return undefined;
}

function walkBack(last: Step): Point[] {
  const path: Point[] = [];
  for (let step: Step | undefined = last; step; step = step.previous) path.push({ x: step.x, y: step.y });
  return path.reverse();
}
