import type { Point } from '../geometry.ts';
import { host } from '../host.ts';

/** A finger on the screen or a pressed mouse button. Places are in world units. */
export class Touch {
  readonly startLocation: Point;
  previousLocation: Point;
  /** When the first tap of a double tap began, if this is its second one. */
  firstTapTime?: number;

  constructor(
    readonly id: number,
    public location: Point,
    /** Milliseconds, by the page's clock. */
    readonly startTime = host.now(),
  ) {
    this.startLocation = location;
    this.previousLocation = location;
  }

  moveTo(location: Point): void {
    this.previousLocation = this.location;
    this.location = location;
  }
}
