import { host } from '../host.ts';
import type { Node } from '../Node.ts';

/** Something that happens to a node over time. */
export abstract class Action<T extends Node = Node> {
  tag?: number;
  target!: T;
  /** Set by the manager: ended or stopped. */
  done = false;
  private onOver: (() => void) | undefined;

  /** Seconds; may be infinite. */
  abstract readonly duration: number;

  /** Begins on a node, whose state is read now. */
  startWithTarget(target: T): void {
    this.target = target;
  }

  /** Brings the target to where it is after so many seconds, 0 to `duration`. Called once a frame. */
  abstract stepTo(seconds: number): void;

  /** Called at the end and when the action is stopped. */
  stop(): void {}

  /** A fresh action that does the same. */
  abstract clone(): Action<T>;

  /** The way back, where there is one. */
  reverse(): Action<T> | undefined {
    console.log(`${this.constructor.name}.reverse(): reverse hasn't been supported.`);
    return undefined;
  }

  /**
   * For whoever waits: calls back when the action has come to its end, and also when it was stopped before, or its node
   * has gone. That is told in a later turn, since somebody is just at work on the node.
   */
  whenOver(callback: () => void): this {
    this.onOver = callback;
    return this;
  }

  /** Called by the manager. */
  tellOver(isStopped: boolean): void {
    const { onOver } = this;
    this.onOver = undefined;
    if (onOver && isStopped) host.setTimeout(onOver, 0);
    else onOver?.();
  }

  isDone(): boolean {
    return this.done;
  }
}
