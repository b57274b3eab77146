import type { Point } from '../geometry.ts';

/** One piece of input on its way through the listeners. */
export class InputEvent {
  isStopped = false;

  /** No later listener gets this event, whatever it has claimed. */
  stopPropagation(): void {
    this.isStopped = true;
  }
}

export class MouseMoveEvent extends InputEvent {
  constructor(
    readonly location: Point,
    readonly previousLocation: Point,
  ) {
    super();
  }
}

export class WheelEvent extends InputEvent {
  constructor(
    readonly location: Point,
    /** Positive when turned away from the user; one notch is about 120. */
    readonly scrollY: number,
  ) {
    super();
  }
}
