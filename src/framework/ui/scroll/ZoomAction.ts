import { IntervalAction } from '../../../engine/actions/IntervalAction.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { ScrollTarget, ScrollView } from './ScrollView.ts';

export const ZOOM_DIRECTION_IN = 0;
export const ZOOM_DIRECTION_OUT = 1;

export interface ZoomActionOptions {
  /** Used as it is, also outside of what the player can reach. */
  zoom?: number;
  /** Instead: the zoom at the start times this, within what the player can reach. */
  zoomKoef?: number;
  maxZoom?: number;
  /** Only zooms in, or only out; the other way the zoom stays. */
  direction?: typeof ZOOM_DIRECTION_IN | typeof ZOOM_DIRECTION_OUT;
  /** Scrolls there meanwhile. */
  zoomFocus?: ScrollTarget;
}

/** Zooms a view over time. A newer zoom action holds the older ones. */
export class ZoomAction extends IntervalAction<ScrollView> {
  private static latest = 0;

  private number = 0;
  private startZoom = 1;
  private endZoom = 1;
  private focus?: { start: Point; end: Point };

  constructor(
    duration: number,
    private readonly options: ZoomActionOptions,
  ) {
    super(duration);
  }

  override startWithTarget(view: ScrollView): void {
    super.startWithTarget(view);
    this.number = ++ZoomAction.latest;
    const { zoom = view.zoom, zoomKoef, maxZoom, direction, zoomFocus } = this.options;
    const start = view.zoom;
    let end = zoomKoef ? view.zoomHandler!.normalizeZoom(start * zoomKoef) : zoom;
    if (maxZoom) end = Math.min(end, maxZoom);
    if (direction === ZOOM_DIRECTION_IN) end = Math.max(end, start);
    if (direction === ZOOM_DIRECTION_OUT) end = Math.min(end, start);
    this.startZoom = start;
    this.endZoom = end;
    this.focus =
      zoomFocus === undefined
        ? undefined
        : { start: view.getContainerPosition(), end: view.targetToPoint(zoomFocus) };
  }

  update(t: number): void {
    if (this.number !== ZoomAction.latest) return;
    const { target: view, startZoom, endZoom, focus } = this;
    const handler = view.zoomHandler!;
    handler.zoomRunning = true;
    handler.setZoom(startZoom + (endZoom - startZoom) * t, true);
    if (!focus) return;
    const { start, end } = focus;
    // Inside the borders already, so nothing is left to be put right.
    view.scrollHandler.stopAutoScroll();
    view.scrollToPoint(
      view.normalizePoint({ x: start.x + (end.x - start.x) * t, y: start.y + (end.y - start.y) * t }),
    );
  }

  override stop(): void {
    this.target.zoomHandler!.zoomRunning = false;
    this.target.onUpdateZoomListener();
  }

  clone(): ZoomAction {
    return new ZoomAction(this.duration, this.options).easedLike(this);
  }
}
