/*
 * Blends width and height linearly from the size that the target has when the action starts to a
 * fixed end size. Resizing instead of scaling is what lets the borders keep their thickness.
 */
import { IntervalAction } from '../../../engine/actions/IntervalAction.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';

/** Changes the size of a nine-slice picture, which keeps its borders. */
export class Scale9SpriteResizeTo extends IntervalAction {
  private readonly end: Size;
  private start: Size = { width: 0, height: 0 };

  constructor(duration: number, size: Size);
  constructor(duration: number, width: number, height: number);
  constructor(duration: number, first: number | Size, height = 0) {
    super(duration);
    // A lone number leaves the height at 0.
    this.end = typeof first === 'number' ? { width: first, height } : first;
  }

  override startWithTarget(target: Node): void {
    super.startWithTarget(target);
    this.start = target.getContentSize();
  }

  update(t: number): void {
    const { start, end } = this;
    this.target.setContentSize(
      start.width + (end.width - start.width) * t,
      start.height + (end.height - start.height) * t,
    );
  }

  clone(): Scale9SpriteResizeTo {
    // Only the end size is handed on; the copy reads its start size from its own target.
    return new Scale9SpriteResizeTo(this.duration, this.end).easedLike(this);
  }
}
