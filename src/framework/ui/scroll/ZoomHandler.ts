import { engineHooks } from '../../../engine/hooks.ts';
import { host } from '../../../engine/host.ts';
import { hasTouchScreen } from '../../../engine/input/devices.ts';
import { listenMouse } from '../../../engine/input/dispatcher.ts';
import { timeredThrottle } from '../../../engine/util/callbacks.ts';
import { listenPinch } from './listenPinch.ts';
import type { ScrollView } from './ScrollView.ts';

/** Milliseconds between steps of the wheel. */
const WHEEL_THROTTLE = 20;
/** What a wheel turns at least with a notch. Touchpads send many smaller amounts, which add up to a step. */
const WHEEL_NOTCH = 60;
/** Milliseconds after which the smallest amount is a step again. */
const WHEEL_PAUSE = 100;
/** Below each of these zooms the wheel takes finer steps. */
const WHEEL_STEPS = [
  { upTo: 0.3, step: 0.03 },
  { upTo: 0.5, step: 0.05 },
  { upTo: Number.POSITIVE_INFINITY, step: 0.1 },
];
export interface ZoomOptions {
  minZoom?: number;
  maxZoom?: number;
}

/** Lets the player zoom a scroll view about its middle, by the wheel and with two fingers. */
export class ZoomHandler {
  readonly minZoom: number;
  readonly maxZoom: number;
  /** A zoom action changes the zoom; the wheel waits. */
  zoomRunning = false;
  private turned = 0;
  private lastWheelTime = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly target: ScrollView,
    { minZoom, maxZoom }: ZoomOptions = {},
  ) {
    this.minZoom = minZoom || 0.8;
    this.maxZoom = maxZoom || 2;
  }

  listen(): this {
    const onScroll = timeredThrottle(WHEEL_THROTTLE, (amount: number) => this.handleMouseScroll(amount));
    listenMouse(this.target, {
      onScroll: ({ scrollY }) => {
        if (this.isWheelStep(scrollY)) onScroll(scrollY);
      },
    });
    if (hasTouchScreen()) this.enablePinchZoom();
    return this;
  }

  private isWheelStep(amount: number): boolean {
    const now = host.now();
    const isFirst = Math.abs(now - this.lastWheelTime) > WHEEL_PAUSE;
    this.lastWheelTime = now;
    this.turned += amount;
    if (!isFirst && Math.abs(this.turned) < WHEEL_NOTCH) return false;
    this.turned = 0;
    return true;
  }

  handleMouseScroll(amount: number): void {
    const { target } = this;
    if (amount === 0 || this.zoomRunning || !target.isDisplayed() || !engineHooks.mayTakeInput(target))
      return;
    const { step } = WHEEL_STEPS.find(({ upTo }) => target.zoom <= upTo)!;
    this.setZoom(target.zoom + Math.sign(amount) * step);
    target.onHandled();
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
    listenPinch(
      this.target,
      () => this.mayZoom(),
      (change) => this.setZoom(this.target.zoom + change),
    );
  }

  private mayZoom(): boolean {
    return this.target.isDisplayed() && engineHooks.mayTakeInput(this.target);
  }
}
