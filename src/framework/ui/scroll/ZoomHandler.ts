import type { Point } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { hasTouchScreen } from '../../../engine/input/devices.ts';
import { listenMouse, listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import { timeredThrottle } from '../../../engine/util/callbacks.ts';
import type { ScrollView } from './ScrollView.ts';

/** Milliseconds between steps of the wheel. */
const WHEEL_THROTTLE = 20;
/** Below each of these zooms the wheel takes finer steps. */
const WHEEL_STEPS = [
  { upTo: 0.3, step: 0.03 },
  { upTo: 0.5, step: 0.05 },
  { upTo: Number.POSITIVE_INFINITY, step: 0.1 },
];
/** Fingers that move less do not mean to zoom. */
const PINCH_MIN = 3;
const PINCH_ZOOM = 0.00085;

export interface ZoomOptions {
  minZoom?: number;
  maxZoom?: number;
}

/** The zoom that two fingers ask for, once their distance has changed enough. */
export class Pinch {
  private base = 0;

  constructor(private readonly onChange: (zoomBy: number) => void) {}

  start(a: Point, b: Point): void {
    this.base = distance(a, b);
  }

  move(a: Point, b: Point): void {
    const change = this.base - distance(a, b);
    if (Math.abs(change) <= PINCH_MIN) return;
    this.base -= change;
    this.onChange(-PINCH_ZOOM * change);
  }
}

const distance = (a: Point, b: Point) => Math.abs(a.x - b.x) + Math.abs(a.y - b.y);

/** Lets the player zoom a scroll view about its middle, by the wheel and with two fingers. */
export class ZoomHandler {
  readonly minZoom: number;
  readonly maxZoom: number;
  /** A zoom action changes the zoom; the wheel waits. */
  zoomRunning = false;

  constructor(
    private readonly target: ScrollView,
    { minZoom, maxZoom }: ZoomOptions = {},
  ) {
    this.minZoom = minZoom || 0.8;
    this.maxZoom = maxZoom || 2;
  }

  listen(): this {
    const onScroll = timeredThrottle(WHEEL_THROTTLE, (amount: number) => this.handleMouseScroll(amount));
    listenMouse(this.target, { onScroll: ({ scrollY }) => onScroll(scrollY) });
    if (hasTouchScreen()) this.enablePinchZoom();
    return this;
  }

  handleMouseScroll(amount: number): void {
    const { target } = this;
    if (amount === 0 || this.zoomRunning || !target.isDisplayed() || !engineHooks.mayTakeInput(target))
      return;
    const { step } = WHEEL_STEPS.find(({ upTo }) => target.zoom <= upTo)!;
    this.setZoom(target.zoom + Math.sign(amount) * step);
  }

  /** Within what the player can reach, to the hundredth. */
  normalizeZoom(zoom: number): number {
    return Math.min(Math.max(Math.round(zoom * 100) / 100, this.minZoom), this.maxZoom);
  }

  setZoom(zoom: number, exact = false): void {
    const { target } = this;
    target.zoom = exact ? zoom : this.normalizeZoom(zoom);
    target.centerNode.setScale(target.zoom);
    target.updateVisibility();
    target.calcBorders();
    target.scrollHandler.afterContainerScale();
    target.onUpdateZoomListener();
  }

  enablePinchZoom(): void {
    const { target } = this;
    const pinch = new Pinch((zoomBy) => this.setZoom(target.zoom + zoomBy));
    const startAgain = () => {
      const [first, second] = listener.touches;
      if (first && second) pinch.start(first.location, second.location);
    };
    const listener = listenTouch(target, {
      onBegan(touch: Touch) {
        if (!target.isDisplayed() || !engineHooks.mayTakeInput(target)) return false;
        const [first, second = touch] = listener.touches;
        if (first) pinch.start(first.location, second.location);
        return true;
      },
      onMoved(_touch, event) {
        const [first, second] = listener.touches;
        if (!first || !second) return;
        pinch.move(first.location, second.location);
        // The content stays where it is between two fingers.
        event.stopPropagation();
      },
      // Of three fingers another two may be left.
      onEnded: startAgain,
      onCancelled: startAgain,
    });
  }
}
