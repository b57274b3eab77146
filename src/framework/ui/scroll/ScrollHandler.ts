import { styles } from '../../../boot/base/styles.ts';
import type { Padding, Point } from '../../../engine/geometry.ts';
import { rectContains } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { host } from '../../../engine/host.ts';
import { hasMouse } from '../../../engine/input/devices.ts';
import { listenMouse, listenTouch } from '../../../engine/input/dispatcher.ts';
import type { Touch } from '../../../engine/input/Touch.ts';
import type { TouchListener } from '../../../engine/input/TouchListener.ts';
import { AutoScroll, isZero } from './AutoScroll.ts';
import { DIR_HORIZONTAL, DIR_VERTICAL } from './directions.ts';
import type { ScrollView } from './ScrollView.ts';

/** Milliseconds between steps of the wheel. */
const WHEEL_THROTTLE = 100;
const WHEEL_MEMORY = 500;
/** Touchpads send many small amounts: within this time of a step they add none. */
const WHEEL_SMALL_THROTTLE = 2000;
const WHEEL_SMALL = 65;

const BOUNCE_SECONDS = 1;

export interface ScrollHandlerOptions {
  /** Wheel scrolling; on unless switched off. */
  mouseScroll?: boolean;
  /** Margins at the view's edges where a touch does not scroll. */
  touchPadding?: Partial<Padding>;
  /** How much of a drag step counts beyond a border. */
  outOfBoundaryScale?: number;
  /** Scales the distance and the time of the glide after a drag. */
  inertialScrollFactor?: number;
  swallowTouches?: boolean;
}

/** Moves the content of a scroll view under the finger and the wheel, lets it glide on and bounce at its borders. */
export class ScrollHandler extends AutoScroll {
  inTouch = false;
  scrollListener!: TouchListener;
  private readonly outOfBoundaryScale: number;
  private lastMouseWheelTime = Number.NEGATIVE_INFINITY;
  private mouseWheelSpeed = 0;

  constructor(
    readonly target: ScrollView,
    private readonly options: ScrollHandlerOptions,
  ) {
    super();
    this.outOfBoundaryScale = options.outOfBoundaryScale ?? 0.5;
    this.inertialScrollFactor = options.inertialScrollFactor || 1;
  }

  listen(): this {
    if (this.options.mouseScroll !== false) this.enableMouseWheelScroll();
    this.enableTouchScroll(this.options.swallowTouches ?? false);
    return this;
  }

  protected getContainerPosition(): Point {
    return this.target.getContainerPosition();
  }

  getHowMuchOutOfBoundary(move: Point = { x: 0, y: 0 }): Point {
    const { x, y } = this.target.getContainerPosition();
    return this.target.backInside({ x: x + move.x, y: y + move.y });
  }

  /** A finger holds the content, or it moves by itself. */
  isProcessing(): boolean {
    return this.inTouch || this.isRunning;
  }

  // ---- wheel

  private enableMouseWheelScroll(): void {
    if (!hasMouse()) return;
    const { target } = this;
    listenMouse(target, {
      onScroll: (event) => {
        if (!target.isDisplayed() || !target.hasTouch(event) || !engineHooks.mayTakeInput(target)) return;
        this.handleMouseWheel(event.scrollY);
        event.stopPropagation();
      },
    });
  }

  /** Each further step in the same direction makes the scrolling faster. */
  handleMouseWheel(amount: number): void {
    if (!(this.target.dir & DIR_VERTICAL)) return;
    const direction = Math.sign(amount);
    const out = this.getHowMuchOutOfBoundary({ x: 0, y: direction || -1 });
    if (out.y * direction < 0) return;

    const now = host.now();
    // Also when the clock was set back meanwhile.
    const sinceLast = Math.abs(now - this.lastMouseWheelTime);
    if (sinceLast < WHEEL_THROTTLE) return;
    if (sinceLast > WHEEL_MEMORY || amount * this.mouseWheelSpeed < 0) this.mouseWheelSpeed = 0;
    if (Math.abs(amount) < WHEEL_SMALL && sinceLast < WHEEL_SMALL_THROTTLE) return;

    const { mouseWheelAcceleration, mouseWheelMinSpeed, mouseWheelMaxSpeed } = styles.ScrollHandler;
    const speed = Math.abs(this.mouseWheelSpeed) + mouseWheelAcceleration;
    this.mouseWheelSpeed = direction * Math.max(mouseWheelMinSpeed, Math.min(speed, mouseWheelMaxSpeed));
    this.startInertialScroll({ x: 0, y: this.mouseWheelSpeed });
    this.target.onHandled();
    this.lastMouseWheelTime = now;
  }

  // ---- touch

  private enableTouchScroll(swallow: boolean): void {
    const end = (touch: Touch) => this.onTouchEnded(touch);
    this.scrollListener = listenTouch(this.target, {
      swallow,
      onBegan: (touch) => this.onTouchBegan(touch),
      onMoved: (touch) => this.handleMove(this.getTouchDelta(touch)),
      onEnded: end,
      onCancelled: end,
    });
  }

  private onTouchBegan(touch: Touch): boolean {
    const { target } = this;
    if (!target.isDisplayed() || !engineHooks.mayTakeInput(target)) return false;
    const { left = 0, right = 0, top = 0, bottom = 0 } = this.options.touchPadding ?? {};
    const sensitive = {
      x: left,
      y: bottom,
      width: target.width - left - right,
      height: target.height - top - bottom,
    };
    if (!rectContains(sensitive, target.convertToNodeSpace(touch.location))) return false;
    target.stopScrollAction();
    this.handlePress();
    return true;
  }

  private onTouchEnded(touch: Touch): void {
    // The content stays with the finger that is left.
    if (this.scrollListener.touches.length > 0) return;
    this.handleRelease(this.getTouchDelta(touch, true));
  }

  /** The step of the container that follows the finger. */
  private getTouchDelta(touch: Touch, isEnding = false): Point {
    const { target } = this;
    const previous = target.convertToNodeSpace(touch.previousLocation);
    let current = target.convertToNodeSpace(touch.location);
    if (isEnding && !target.hasTouch(touch)) current = previous;
    return {
      x: target.dir & DIR_HORIZONTAL ? (previous.x - current.x) / target.zoom : 0,
      y: target.dir & DIR_VERTICAL ? (previous.y - current.y) / target.zoom : 0,
    };
  }

  private handlePress(): void {
    this.inTouch = true;
    this.stopAutoScroll();
    this.startSampling();
    this.target.onHandled();
    this.target.barHandler?.onTouchBegan();
  }

  private handleMove(delta: Point): void {
    const out = this.getHowMuchOutOfBoundary(delta);
    const step = {
      x: out.x === 0 ? delta.x : delta.x * this.outOfBoundaryScale,
      y: out.y === 0 ? delta.y : delta.y * this.outOfBoundaryScale,
    };
    this.gatherMoveData(step);
    const { x, y } = this.target.getContainerPosition();
    this.moveContainer({ x: x + step.x, y: y + step.y });
  }

  private handleRelease(delta: Point): void {
    this.inTouch = false;
    this.gatherMoveData(delta);
    if (!this.startBounceBackIfNeeded()) {
      const velocity = this.calcTouchVelocity();
      if (velocity.x !== 0 || velocity.y !== 0) this.startInertialScroll(velocity);
    }
    this.target.onHandled();
    this.target.barHandler?.onTouchEnded();
  }

  // ---- moving by itself

  processAutoScroll(seconds: number): void {
    if (!this.isRunning || this.inTouch) return;
    const { position, share, isOver } = this.advance(seconds);
    if (isOver) this.stopAutoScroll();
    const start = this.brakeStart;
    if (start) {
      position.x = start.x + (position.x - start.x) * share;
      position.y = start.y + (position.y - start.y) * share;
    }
    this.moveContainer(position);
  }

  private moveContainer(position: Point): void {
    this.target.scrollToPoint(position);
    this.afterContainerMove();
  }

  /** Whatever left the content beyond a border, it comes back. */
  afterContainerMove(): void {
    if (!this.isProcessing()) this.startBounceBackIfNeeded();
  }

  /** Puts the content back at its border with the next frame. */
  afterContainerScale(): void {
    const out = this.getHowMuchOutOfBoundary();
    if (!isZero(out)) this.startAutoScroll(out, 0);
  }

  private startBounceBackIfNeeded(): boolean {
    const out = this.getHowMuchOutOfBoundary();
    if (isZero(out)) return false;
    this.startAutoScroll(out, BOUNCE_SECONDS);
    return true;
  }
}
