import { keepError } from './frameErrors.ts';

/** Sums of frame times miss their round value by a hair. */
export const HAIR = 1e-9;

/** Counts the frames, so that what is added during a frame begins with the next one. */
let frame = 0;
let added = 0;

export function beginFrame(): void {
  frame++;
}

export abstract class FrameRunner {
  readonly addedIn = frame;
  readonly order = added++;
  /** Has its turn, unless it is paused by then. */
  listed = false;
  target!: object;
  paused = false;
  removed = false;

  /** Answers whether it goes on. */
  abstract step(seconds: number): boolean;

  /** Whether it goes on when its step has failed. Else it ends, so as not to fail again with each frame. */
  goesOnAfterError(): boolean {
    return false;
  }

  /** Called once when it is over or removed. */
  end(): void {}
}

/**
 * What runs each frame on behalf of targets, which pause and end theirs together. Only the target itself keeps what is
 * paused: a node that never comes on stage costs nothing, and is forgotten with all that it would have done.
 */
export class FrameRunners<R extends FrameRunner> {
  private readonly ofTargets = new WeakMap<object, readonly R[]>();
  /** In the order of their adding. The next step leaves out what was removed or paused. */
  private readonly all: R[] = [];
  /** They have rested, and take their old places with the next step. */
  private resumed: R[] = [];

  of(target: object): readonly R[] {
    return this.ofTargets.get(target) ?? [];
  }

  add(target: object, runner: R, paused: boolean): void {
    const others = this.of(target);
    runner.target = target;
    runner.paused = others[0]?.paused ?? paused;
    this.ofTargets.set(target, [...others, runner]);
    if (runner.paused) return;
    runner.listed = true;
    this.all.push(runner);
  }

  remove(runner: R): void {
    if (runner.removed) return;
    const left = this.of(runner.target).filter((other) => other !== runner);
    if (left.length > 0) this.ofTargets.set(runner.target, left);
    else this.ofTargets.delete(runner.target);
    runner.removed = true;
    runner.end();
  }

  removeAll(target: object): void {
    for (const runner of this.of(target)) this.remove(runner);
  }

  pause(target: object): void {
    for (const runner of this.of(target)) runner.paused = true;
  }

  resume(target: object): void {
    for (const runner of this.of(target)) {
      runner.paused = false;
      if (runner.listed) continue;
      runner.listed = true;
      this.resumed.push(runner);
    }
  }

  step(seconds: number): void {
    const { all } = this;
    if (this.resumed.length > 0) {
      all.push(...this.resumed);
      all.sort((a, b) => a.order - b.order);
      this.resumed = [];
    }
    let kept = 0;
    for (let i = 0; i < all.length; i++) {
      const runner = all[i]!;
      if (runner.removed || runner.paused) {
        runner.listed = false;
        continue;
      }
      all[kept++] = runner;
      if (runner.addedIn === frame) continue;
      let goesOn: boolean;
      try {
        goesOn = runner.step(seconds);
      } catch (error) {
        keepError(error);
        goesOn = runner.goesOnAfterError();
      }
      if (!goesOn) this.remove(runner);
    }
    all.length = kept;
  }
}
