/*
 * Moves its target along an arc or spiral by blending angle and radius instead of x and y.
 * Starting the action turns the target's position and the goal into polar form about the centre;
 * each update blends the two linearly and turns the result back into a point.
 */
import { IntervalAction } from '../../../engine/actions/IntervalAction.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';

interface Polar {
  angle: number;
  radius: number;
}

/** Moves a node about a centre to a place that may lie nearer or farther, by way of whole rotations. */
export class MoveInCircle extends IntervalAction {
  private start: Polar = { angle: 0, radius: 0 };
  private end: Polar = { angle: 0, radius: 0 };

  constructor(
    duration: number,
    private readonly center: Point,
    private readonly options: { targetPosition: Point; rotations?: number },
  ) {
    super(duration);
  }

  private polar({ x, y }: Point): Polar {
    const dx = x - this.center.x;
    const dy = y - this.center.y;
    return { angle: Math.atan2(dy, dx), radius: Math.hypot(dx, dy) };
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    const { targetPosition, rotations = 0 } = this.options;
    this.start = this.polar(target.getPosition());
    this.end = this.polar(targetPosition);
    // Whole turns lengthen the sweep without changing where it ends: from 0 to 90 degrees with one
    // rotation, the node sweeps 450 degrees.
    this.end.angle += 2 * Math.PI * rotations;
  }

  update(t: number): void {
    const { center, start, end } = this;
    const angle = start.angle + (end.angle - start.angle) * t;
    const radius = start.radius + (end.radius - start.radius) * t;
    this.target.setPosition(center.x + radius * Math.cos(angle), center.y + radius * Math.sin(angle));
  }

  clone(): MoveInCircle {
    return new MoveInCircle(this.duration, this.center, this.options).easedLike(this);
  }
}
