import { host, type TimerId } from '../../../engine/host.ts';

const PAUSE = 1000;

/** Each call into the app costs time: what comes within a second goes together. */
export class Batch<Item> {
  private items: Item[] = [];
  private timer: TimerId | undefined;

  constructor(private readonly send: (items: readonly Item[]) => void) {}

  add(item: Item): void {
    this.items.push(item);
    this.timer ??= host.setTimeout(() => {
      const { items } = this;
      this.items = [];
      this.timer = undefined;
      this.send(items);
    }, PAUSE);
  }
}
