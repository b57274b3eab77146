import type { Node } from '../Node.ts';

/** Where a listener stands: at its node's place in the picture, or at a fixed place before (< 0) or after it. */
export type Priority = Node | number;

let created = 0;

/** A registered receiver of input. One that is bound to a node is silent off stage and ends with the node. */
export abstract class Listener {
  /** Among the listeners of one node the first created is asked first. */
  readonly number = created++;
  readonly node: Node | null;
  readonly priority: number;
  private isEnabled = true;
  private isPaused: boolean;
  private isRemoved = false;

  constructor(
    priority: Priority,
    private readonly forget: (listener: Listener) => void,
  ) {
    this.node = typeof priority === 'number' ? null : priority;
    this.priority = typeof priority === 'number' ? priority : 0;
    this.isPaused = this.node !== null && !this.node.isRunning;
  }

  get isActive(): boolean {
    return this.isEnabled && !this.isPaused && !this.isRemoved;
  }

  get enabled(): boolean {
    return this.isEnabled;
  }

  set enabled(value: boolean) {
    if (value === this.isEnabled) return;
    this.isEnabled = value;
    if (this.isActive) this.wakeUp();
  }

  /** For the dispatcher: the node left the stage or came back. */
  setPaused(value: boolean): void {
    if (value === this.isPaused) return;
    this.isPaused = value;
    if (this.isActive) this.wakeUp();
  }

  remove(): void {
    if (this.isRemoved) return;
    this.isRemoved = true;
    this.forget(this);
  }

  /** Works again after a time of silence. */
  protected wakeUp(): void {}
}
