/*
 * Holds a map within its edges during a drag and lets it glide on after release. A press must come
 * first, as it ends a running glide and empties the speed samples. The view's drag steps then
 * refill them, and the release turns them into a velocity. From there each frame moves the map
 * until the glide is over or meets an edge.
 */
import type { Point } from '../../../engine/geometry.ts';
import { AutoScroll, isZero } from './AutoScroll.ts';
import type { MapScrollView } from './MapScrollView.ts';

/** Lets a map glide on after a drag. Nothing ever shows beyond its edges, so it does not bounce. */
export class MapScrollHandler extends AutoScroll {
  constructor(private readonly target: MapScrollView) {
    super();
  }

  protected getContainerPosition(): Point {
    return this.target.getContainerPosition();
  }

  getHowMuchOutOfBoundary(move: Point = { x: 0, y: 0 }): Point {
    const { container, width, height } = this.target;
    const box = container.getBoundingBox();
    const left = box.x + move.x;
    const bottom = box.y + move.y;
    const right = width - (left + box.width);
    const top = height - (bottom + box.height);
    // The result is the way back: from x -100 a move of 180 puts the left edge at 80, so x is -80
    // and `clip` leaves 100.
    return {
      x: left > 0 ? 0 - left : Math.max(0, right),
      y: top > 0 ? top : Math.min(0, 0 - bottom),
    };
  }

  /** The part of a move that keeps to the map. */
  clip(move: Point): Point {
    const back = this.getHowMuchOutOfBoundary(move);
    return { x: move.x + back.x, y: move.y + back.y };
  }

  handlePress(): void {
    this.stopAutoScroll();
    this.startSampling();
  }

  handleRelease(delta: Point): void {
    this.gatherMoveData(this.clip(delta));
    const velocity = this.calcTouchVelocity();
    if (velocity.x !== 0 || velocity.y !== 0) this.startInertialScroll(velocity);
  }

  processAutoScroll(seconds: number): void {
    if (!this.isRunning) return;
    const { position, isOver } = this.advance(seconds);
    const { x, y } = this.getContainerPosition();
    const step = { x: position.x - x, y: position.y - y };
    // An edge met on one axis ends the glide on both; the clipped step below still takes the map
    // right up to it.
    if (isOver || !isZero(this.getHowMuchOutOfBoundary(step))) this.stopAutoScroll();
    this.target.moveContainer(this.clip(step));
  }
}
