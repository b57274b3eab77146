import { keepError } from './frameErrors.ts';

/** Sums of frame times miss their round value by a hair. */
export const HAIR = 1e-9;

/** Counts the frames, so that what is added during a frame begins with the next one. */
let frame = 0;

export function beginFrame(): void {
  frame++;
}

export abstract class FrameRunner {
  readonly addedIn = frame;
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

interface Entry<R> {
  target: object;
  paused: boolean;
  /** Replaced, never changed: a step that is under way keeps to the list it began with. */
  runners: readonly R[];
}

/** What runs each frame on behalf of targets, which pause and end theirs together. */
export class FrameRunners<R extends FrameRunner> {
  private entries = new Map<object, Entry<R>>();

  of(target: object): readonly R[] {
    return this.entries.get(target)?.runners ?? [];
  }

  add(target: object, runner: R, paused: boolean): void {
    const entry = this.entries.get(target);
    if (entry) entry.runners = [...entry.runners, runner];
    else this.entries.set(target, { target, paused, runners: [runner] });
  }

  remove(target: object, runner: R): void {
    const entry = this.entries.get(target);
    if (!entry || runner.removed) return;
    entry.runners = entry.runners.filter((other) => other !== runner);
    if (entry.runners.length === 0) this.entries.delete(target);
    runner.removed = true;
    runner.end();
  }

  removeAll(target: object): void {
    for (const runner of this.of(target)) this.remove(target, runner);
  }

  pause(target: object): void {
    const entry = this.entries.get(target);
    if (entry) entry.paused = true;
  }

  resume(target: object): void {
    const entry = this.entries.get(target);
    if (entry) entry.paused = false;
  }

  step(seconds: number): void {
    for (const entry of this.entries.values()) {
      const { runners } = entry;
      for (let i = 0; i < runners.length && !entry.paused; i++) {
        const runner = runners[i]!;
        if (runner.removed || runner.addedIn === frame) continue;
        let goesOn: boolean;
        try {
          goesOn = runner.step(seconds);
        } catch (error) {
          keepError(error);
          goesOn = runner.goesOnAfterError();
        }
        if (!goesOn) this.remove(entry.target, runner);
      }
    }
  }
}
