import { IntervalAction } from '../../../engine/actions/IntervalAction.ts';
import type { Padding, Point } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import type { ScrollTarget, ScrollView } from './ScrollView.ts';

/** Seconds. */
export const SCROLL_TO_DURATION = 1;

export interface ScrollActionOptions {
  duration?: number;
  /** The move happens in the first step. */
  silent?: boolean;
  /** Moves the place of the view at which the target comes to stand. */
  padding?: Point;
  /** The target is a container position already. */
  targetPoint?: boolean;
  /** Brings the target just inside these shares of the half view, instead of to its middle. */
  visibleBox?: Partial<Padding>;
  /** With `visibleBox`: reckons as if the view had this zoom. */
  zoom?: number;
}

/** Scrolls a view over time. Only the action that started last moves anything, on whatever view it runs. */
export class ScrollAction extends IntervalAction<ScrollView> {
  private static latest = 0;

  private number = 0;
  private start: Point = { x: 0, y: 0 };
  private end: Point = { x: 0, y: 0 };

  constructor(
    protected readonly goal: ScrollTarget | null | undefined,
    protected readonly options: ScrollActionOptions = {},
  ) {
    super(options.silent ? 0 : (options.duration ?? SCROLL_TO_DURATION));
  }

  /** Holds whatever scroll action runs now. */
  static freezeAll(): void {
    ScrollAction.latest++;
  }

  override startWithTarget(view: ScrollView): void {
    super.startWithTarget(view);
    this.number = ++ScrollAction.latest;
    this.start = view.getContainerPosition();
    this.end = this.start;
    const { goal, options } = this;
    if (view.isKept()) return;
    if (goal instanceof Node && !goal.isRunning) {
      ScrollAction.freezeAll();
      return;
    }
    if (goal === null || goal === undefined || (goal instanceof Node && goal.stopListeners)) return;
    if (options.targetPoint) this.end = goal as Point;
    else if (options.visibleBox && goal instanceof Node) {
      const delta = view.calcNodeDelta(goal, options);
      this.end = { x: this.start.x + delta.x, y: this.start.y + delta.y };
    } else this.end = view.normalizePoint(view.targetToPoint(goal, options.padding));
  }

  update(t: number): void {
    if (this.number !== ScrollAction.latest) return;
    const { target: view, start, end } = this;
    // The glide of an earlier drag would pull against this.
    view.scrollHandler.stopAutoScroll();
    view.scrollToPoint({ x: start.x + (end.x - start.x) * t, y: start.y + (end.y - start.y) * t });
    view.scrollActionRunning = true;
  }

  override stop(): void {
    this.target.scrollActionRunning = false;
    // The view may have changed its size on the way.
    this.target.scrollHandler.afterContainerMove();
  }

  clone(): ScrollAction {
    return new ScrollAction(this.goal, this.options).easedLike(this);
  }
}
