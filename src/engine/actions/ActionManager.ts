import { FrameRunner, FrameRunners, HAIR } from '../FrameRunners.ts';
import type { Node } from '../Node.ts';
import type { Action } from './Action.ts';

class RunningAction extends FrameRunner {
  private started = false;
  private elapsed = 0;

  constructor(
    readonly action: Action,
    private readonly manager: ActionManager,
  ) {
    super();
  }

  step(seconds: number): boolean {
    const { action } = this;
    if (this.started) this.elapsed += seconds;
    else {
      this.started = true;
      this.elapsed = Math.min(seconds, this.manager.longestFirstStep);
      action.startWithTarget(action.target);
    }
    const ends = this.elapsed + HAIR >= action.duration;
    action.stepTo(ends ? action.duration : this.elapsed);
    // It may have been stopped by its own last step.
    if (ends && !this.removed) action.tellOver(false);
    return !ends;
  }

  override end(): void {
    this.action.done = true;
    if (this.started) this.action.stop();
    this.action.tellOver(true);
  }
}

/** Runs the actions of all nodes. */
export class ActionManager {
  /**
   * The frame that builds a window is a long one, and what the window starts would jump ahead by that time:
   * the page's loop limits the first step of each action, in seconds.
   */
  longestFirstStep = Number.POSITIVE_INFINITY;

  private running = new FrameRunners<RunningAction>();

  /** The action starts, and so reads its target, with the next frame in which the target is not paused. */
  add(target: Node, action: Action, paused: boolean): void {
    action.target = target;
    action.done = false;
    this.running.add(target, new RunningAction(action, this), paused);
  }

  remove(action: Action): void {
    if (action.target) this.removeWhere(action.target, (other) => other === action);
  }

  removeByTag(target: Node, tag: number): void {
    this.removeWhere(target, (action) => action.tag === tag);
  }

  removeAll(target: Node): void {
    this.running.removeAll(target);
  }

  isRunning(target: Node): boolean {
    return this.running.of(target).length > 0;
  }

  pause(target: Node): void {
    this.running.pause(target);
  }

  resume(target: Node): void {
    this.running.resume(target);
  }

  step(seconds: number): void {
    this.running.step(seconds);
  }

  private removeWhere(target: Node, matches: (action: Action) => boolean): void {
    for (const running of this.running.of(target)) if (matches(running.action)) this.running.remove(running);
  }
}

export const actionManager = new ActionManager();
