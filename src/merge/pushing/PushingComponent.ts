/*
 * Drives the pushing with one timer for all collections, which are kept apart by name so that
 * views of different kinds ignore each other. The first view added starts the timer, and the last
 * one removed stops it.
 */
import { host, type TimerId } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { type PushedElement, PushingCollection } from './PushingCollection.ts';

/**
 * Milliseconds between two steps.
 */
const UPDATE_INTERVAL = 15;
/** Seconds. After a pause the views go on from where they are. */
const LONGEST_STEP = 0.1;

/** Keeps floating views of one kind from lying on one another. */
export class PushingComponent {
  private collections = new Map<string, PushingCollection>();
  private lastUpdateTime = 0;
  private timer: TimerId | undefined;

  /** The view takes part until it is cleaned up. */
  add(node: Node, name: string): PushedElement {
    const collection = this.collections.get(name) ?? new PushingCollection();
    this.collections.set(name, collection);
    const element = collection.add(node);
    node.addCleaner(() => this.remove(element, name));
    if (this.timer === undefined) this.run();
    return element;
  }

  private remove(element: PushedElement, name: string): void {
    const collection = this.collections.get(name);
    collection?.remove(element);
    // Empty collections are dropped, since the number of collections decides whether the timer
    // goes on.
    if (collection?.isEmpty()) this.collections.delete(name);
    if (this.collections.size === 0) this.stop();
  }

  private run(): void {
    this.lastUpdateTime = host.now();
    const tick = () => {
      // The next tick is booked before the update, so a `stop` during the update finds that timer
      // and can cancel it.
      this.timer = host.setTimeout(tick, UPDATE_INTERVAL);
      this.updatePushing();
    };
    this.timer = host.setTimeout(tick, UPDATE_INTERVAL);
  }

  private updatePushing(): void {
    const now = host.now();
    // 15 ms give a step of 0.015, a pause of three seconds gives 0.1, and a clock that was set
    // back gives 0 instead of pulling views together.
    const seconds = Math.min(Math.max((now - this.lastUpdateTime) / 1000, 0), LONGEST_STEP);
    this.lastUpdateTime = now;
    for (const collection of this.collections.values()) collection.pushing(seconds);
  }

  private stop(): void {
    host.clearTimeout(this.timer);
    this.timer = undefined;
  }

  destructor(): void {
    this.stop();
    // Views cleaned up later find no collection under their name, which `remove` tolerates.
    this.collections.clear();
  }
}
