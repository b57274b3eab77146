import type { Point } from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';

const SAMPLES = 5;
/** Seconds: a finger that rested so long before it lifted gives no momentum. */
const REST = 0.5;
const GLIDE = 0.7;
const BRAKE = 0.05;
const NEARLY_ZERO = 1e-4;

export const isZero = ({ x, y }: Point) => Math.abs(x) <= NEARLY_ZERO && Math.abs(y) <= NEARLY_ZERO;

/** Moves a container by itself once the finger has let go; the speed comes from the last steps of the drag. */
export abstract class AutoScroll {
  protected isRunning = false;
  /** Under the brake the rest of the move runs 20 times faster. */
  protected brakeStart: Point | undefined;
  protected inertialScrollFactor = 1;
  private totalTime = 0;
  private time = 0;
  private start: Point = { x: 0, y: 0 };
  private way: Point = { x: 0, y: 0 };
  private wasOut = false;
  private samples: { delta: Point; seconds: number }[] = [];
  private sampledAt = 0;

  protected abstract getContainerPosition(): Point;

  /** What would bring the container back inside its borders after a trial move from where it is. */
  abstract getHowMuchOutOfBoundary(move?: Point): Point;

  isOutOfBoundary(): boolean {
    return !isZero(this.getHowMuchOutOfBoundary());
  }

  // ---- the speed of a drag

  protected startSampling(): void {
    this.samples = [];
    this.sampledAt = host.now();
  }

  gatherMoveData(delta: Point): void {
    const now = host.now();
    if (this.samples.length >= SAMPLES) this.samples.shift();
    this.samples.push({ delta, seconds: (now - this.sampledAt) / 1000 });
    this.sampledAt = now;
  }

  /** Units per second. */
  calcTouchVelocity(): Point {
    const sum = { x: 0, y: 0 };
    let time = 0;
    for (const { delta, seconds } of this.samples) {
      sum.x += delta.x;
      sum.y += delta.y;
      time += seconds;
    }
    return time <= 0 || time >= REST ? { x: 0, y: 0 } : { x: sum.x / time, y: sum.y / time };
  }

  // ---- the move

  startInertialScroll(velocity: Point): void {
    const factor = this.inertialScrollFactor;
    const way = { x: velocity.x * GLIDE * factor, y: velocity.y * GLIDE * factor };
    this.startAutoScroll(way, (Math.hypot(velocity.x, velocity.y) / 5) ** 0.25 * factor);
  }

  startAutoScroll(way: Point, seconds: number): void {
    this.isRunning = true;
    this.way = way;
    this.start = this.getContainerPosition();
    this.totalTime = seconds;
    this.time = 0;
    this.brakeStart = undefined;
    const out = this.getHowMuchOutOfBoundary();
    if (isZero(out)) return;
    this.wasOut = true;
    const end = this.getHowMuchOutOfBoundary(way);
    if (out.x * end.x > 0 || out.y * end.y > 0) this.brakeStart = this.start;
  }

  stopAutoScroll(): void {
    this.isRunning = false;
  }

  /** Milliseconds that the current move takes in all; 0 when there is none. */
  getScrollTotalTime(): number {
    return this.isRunning ? this.totalTime * 1000 : 0;
  }

  /** Advances the move; answers how much of its way it has gone, 0 to 1, and how strongly it goes on. */
  protected advance(seconds: number): { position: Point; share: number; isOver: boolean } {
    const share = this.isBraking() ? BRAKE : 1;
    this.time += seconds / share;
    const rest = this.time < this.totalTime ? 1 - this.time / this.totalTime : 0;
    const isOver = rest ** 5 <= NEARLY_ZERO;
    const gone = isOver ? 1 : 1 - rest ** 5;
    const position = { x: this.start.x + this.way.x * gone, y: this.start.y + this.way.y * gone };
    return { position, share, isOver };
  }

  /** The brake comes on where a move crosses a border. One that begins outside, as a bounce does, is let go on. */
  private isBraking(): boolean {
    if (this.brakeStart) return true;
    const crossed = this.isOutOfBoundary();
    if (crossed && !this.wasOut) this.brakeStart = this.getContainerPosition();
    this.wasOut = crossed;
    return this.brakeStart !== undefined;
  }
}
