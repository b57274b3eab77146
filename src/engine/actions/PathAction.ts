import type { Point } from '../geometry.ts';
import type { Node } from '../Node.ts';
import { IntervalAction } from './IntervalAction.ts';

/** One for all: hundreds of moves run in a frame. */
const place: Point = { x: 0, y: 0 };

/** The base of moves by an offset. What else moves the node meanwhile adds up with them. */
export abstract class PathAction extends IntervalAction {
  private endX = 0;
  private endY = 0;
  private lastX = 0;
  private lastY = 0;

  /** The way from the start to the end. */
  protected abstract readonly way: Point;

  /** Puts into `place` where the path is, seen from its end; exactly (0, 0) at 1. */
  protected abstract fromEnd(t: number, place: Point): void;

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.lastX = target.x;
    this.lastY = target.y;
    this.endX = this.lastX + this.way.x;
    this.endY = this.lastY + this.way.y;
  }

  update(t: number): void {
    const { target } = this;
    this.endX += target.x - this.lastX;
    this.endY += target.y - this.lastY;
    this.fromEnd(t, place);
    this.lastX = this.endX + place.x;
    this.lastY = this.endY + place.y;
    target.setPosition(this.lastX, this.lastY);
  }
}
