/*
 * Draws a line through points with a fixed set of stretched pictures, made once in `build` and
 * shown or hidden as needed. Most changes to the points redraw at once, but `setPath` just stores
 * them and needs a `draw` after it. Fades run on host timers, one at a time, and change the
 * opacity of the whole node. Leaving the stage stops a fade and empties the path.
 */
import { resolutionScale } from '../../boot/base/resolution.ts';
import { styles } from '../../boot/base/styles.ts';
import type { Color } from '../../engine/Color.ts';
import type { Point } from '../../engine/geometry.ts';
import { host, type TimerId } from '../../engine/host.ts';
import type { NineSlice } from '../../engine/NineSlice.ts';
import { Node } from '../../engine/Node.ts';
import { createScale9Sprite } from './kit/sprites.ts';

/**
 * Ten segments join eleven points; points beyond that stay in the path but are not drawn.
 */
const MAX_SEGMENTS = 10;
/**
 * Both the delay of the timer and the time that a step adds, so a fade counts its steps and not
 * the time that really passed.
 */
const STEP = 16;
const FADE_TIME = 300;
const MOST_OPAQUE_END = 155;
/** How far each segment reaches into its neighbours, so that their round ends meet. */
const OVERLAP = (15 / 2) * 0.9;

/** A line through points, such as the trail of the tutorial's finger. */
export class Path extends Node {
  static readonly MAX_SEGMENTS = MAX_SEGMENTS;

  /**
   * A copy, so that changing it leaves `baseColor` intact for `reset`.
   */
  pathColor: Color;
  /** Whether a last point that follows the finger is drawn. */
  drawTrailing = true;
  private readonly lineWidth: number;
  private path: Point[] = [];
  private segments: NineSlice[] = [];
  /**
   * The object itself marks the current fade: a step that belongs to another one does nothing.
   */
  private fading?: { timer?: TimerId; out: boolean };

  constructor(
    readonly baseColor: Color,
    lineWidth?: number,
  ) {
    super();
    this.pathColor = baseColor.clone();
    this.lineWidth = lineWidth ?? styles.Path.lineWidth;
    // The fades set the opacity of this node, which has to reach the segments.
    this.cascadeOpacity = true;
    this.zOrder = -1;
  }

  override build(): void {
    this.segments = Array.from({ length: MAX_SEGMENTS }, () => {
      const segment = createScale9Sprite(styles.Path.image);
      // A segment starts at its position and turns about that end.
      segment.setAnchorPoint(0, 0.5);
      segment.visible = false;
      return this.addChild(segment);
    });
  }

  push(point: Point): void {
    this.path.push(point);
    this.draw();
  }

  pop(): void {
    this.path.pop();
    this.draw();
  }

  /**
   * Copies the list, so that a later `push` does not change the caller's array.
   */
  setPath(points: readonly Point[]): void {
    this.path = [...points];
  }

  /**
   * Returns the list in use, not a copy: a later `push` or `pop` shows in it.
   */
  listPath(): readonly Point[] {
    return this.path;
  }

  /**
   * `trailing` counts for this call alone and is not stored. Segments are hidden first, as a
   * shorter path would leave old ones visible. A single point without a trailing one shows
   * nothing.
   */
  draw(trailing?: Point): void {
    for (const segment of this.segments) segment.visible = false;
    if (this.path.length === 0) return;
    const points = this.drawTrailing && trailing ? [...this.path, trailing] : this.path;
    this.segments.forEach((segment, index) => {
      const [from, to] = [points[index], points[index + 1]];
      if (from && to) this.drawSegment(segment, from, to);
    });
  }

  clear(): void {
    this.path = [];
    this.draw();
  }

  reset(): void {
    this.stopFading();
    this.pathColor = this.baseColor.clone();
    this.opacity = 255;
    this.clear();
  }

  /** Ends a fade-out at once. */
  stopAnimation(): void {
    if (this.fading?.out) this.reset();
  }

  animateFadeIn(duration = FADE_TIME): void {
    // At time 160 of 300 the opacity is floor(255 * 160 / 300) = 136.
    this.fade(false, duration, (time) => Math.min(255, Math.floor((255 * time) / duration)));
  }

  animateFadeOut(duration = FADE_TIME): void {
    // A fade-out already under way is ended first, which also empties the path.
    this.stopAnimation();
    const start = Math.min(MOST_OPAQUE_END, this.baseColor.a);
    // From a start of 155, time 160 of 300 gives floor(155 * 140 / 300) = 72.
    this.fade(true, duration, (time) => Math.floor((start * (duration - time)) / duration));
  }

  override onExitTransitionDidStart(): void {
    super.onExitTransitionDidStart();
    this.reset();
  }

  private fade(out: boolean, duration: number, opacityAt: (time: number) => number): void {
    this.stopFading();
    const fading: NonNullable<Path['fading']> = { out };
    this.fading = fading;
    let time = 0;
    const step = this.createListener(() => {
      if (this.fading !== fading) return;
      // Comes before `opacityAt`, so a duration of 0 ends here and is not divided by.
      if (time >= duration) {
        this.fading = undefined;
        // After a fade-out the points go and the opacity returns to 255, ready for the next line.
        if (out) this.reset();
        return;
      }
      this.opacity = opacityAt(time);
      this.draw();
      time += STEP;
      fading.timer = host.setTimeout(step, STEP);
    });
    step();
  }

  private stopFading(): void {
    host.clearTimeout(this.fading?.timer);
    this.fading = undefined;
  }

  private drawSegment(segment: NineSlice, from: Point, to: Point): void {
    const overlap = OVERLAP * resolutionScale;
    // In radians, rounded to hundredths: a rise of 10 over 10 gives 0.79.
    const angle = Math.round(100 * Math.atan2(to.y - from.y, to.x - from.x)) / 100;
    segment.color = this.pathColor;
    // Longer by one overlap at each end, and moved back by one along the line. At a resolution
    // scale of 1, a distance of 100 gives 113.5, starting 6.75 before `from`.
    segment.setContentSize(Math.hypot(to.x - from.x, to.y - from.y) + 2 * overlap, this.lineWidth);
    segment.setPosition(from.x - overlap * Math.cos(angle), from.y - overlap * Math.sin(angle));
    // Node rotation is in degrees and runs against the sense of `atan2`.
    segment.rotation = (-angle * 180) / Math.PI;
    segment.visible = true;
  }
}
