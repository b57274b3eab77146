import type { Point } from '../geometry.ts';
import { host } from '../host.ts';

/** A finger on the screen or a pressed mouse button. Places are in world units. */
export class Touch {
  readonly startLocation: Point;
  previousLocation: Point;
  /** When it began, or, as the second tap of a double tap, when the first one did. */
  firstTapTime: number;

  constructor(
    readonly id: number,
    public location: Point,
    /** Milliseconds, by the page's clock. */
    readonly startTime = host.now(),
  ) {
    this.startLocation = location;
    this.previousLocation = location;
    this.firstTapTime = startTime;
  }

  moveTo(location: Point): void {
    this.previousLocation = this.location;
    this.location = location;
  }
}
