import type { Animation } from './SkeletonData.ts';

/** An animation on its way through a track. */
export class TrackEntry {
  /** Seconds since its start; a loop goes on counting. */
  trackTime = 0;
  next?: TrackEntry;
  isStarted = false;
  isCompleted = false;
  /** When the next animation takes over, in this one's time. */
  private end = 0;

  constructor(
    readonly animation: Animation,
    readonly loop: boolean,
  ) {}

  /** Queues an animation behind this one: behind the running round of a loop. */
  queue(next: TrackEntry, delay: number): void {
    const { duration } = this.animation;
    const rounds = this.loop && duration > 0 ? Math.floor(this.trackTime / duration) + 1 : 1;
    this.end = rounds * duration + Math.max(delay, 0);
    this.next = next;
  }

  /** The moment of the animation that is seen now. */
  get animationTime(): number {
    const { duration } = this.animation;
    return this.loop && duration > 0 ? this.trackTime % duration : Math.min(this.trackTime, duration);
  }

  /** Moves on and tells how often the animation has come to its end by that. */
  advance(seconds: number): number {
    const { duration } = this.animation;
    const before = this.trackTime;
    this.trackTime += seconds;
    if (this.loop && duration > 0)
      return Math.floor(this.trackTime / duration) - Math.floor(before / duration);
    if (this.isCompleted || this.trackTime < duration) return 0;
    this.isCompleted = !this.loop;
    return 1;
  }

  /** Seconds since the next animation should have begun; below 0 before that. */
  get overtime(): number {
    return this.trackTime - this.end;
  }
}
