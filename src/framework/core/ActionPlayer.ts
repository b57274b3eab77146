import { host } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';

/** A piece of work that calls back when it has finished. */
export type Step = (done: () => void) => void;
export type Steps = Step | false | undefined | null | readonly Steps[];

/** Runs steps one after another, whatever flow holds the focus. */
export class ActionPlayer {
  readonly actions: Step[] = [];
  /** How many steps of this run have started. */
  index = 0;
  private stopped = false;

  constructor(steps?: Steps) {
    this.add(steps);
  }

  /** A step that only waits, in page time. */
  static delay(milliseconds: number): Step {
    return (done) => void host.setTimeout(done, milliseconds);
  }

  /** Lists may be nested and have gaps. Steps that are added during a run take their turn. */
  add(steps: Steps): void {
    if (!steps) return;
    if (typeof steps === 'function') this.actions.push(steps);
    else for (const step of steps) this.add(step);
  }

  play(onDone?: () => void): void {
    this.index = 0;
    this.add(onDone);
    this.playNext();
  }

  /** The running step goes on, but none follows. */
  stop(): void {
    this.stopped = true;
  }

  private playNext(): void {
    if (this.stopped) return;
    const step = this.actions[this.index];
    if (!step) return;
    this.index++;
    step(once(() => this.playNext()));
  }
}
