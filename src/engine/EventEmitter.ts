import { addCleaner } from './cleaners.ts';

// biome-ignore lint/suspicious/noExplicitAny: handlers of one emitter take different arguments
export type Handler = (...args: any[]) => void;

export interface Subscription {
  clear(): void;
}

/** The one event mechanism of the game: models tell their views about changes through it. */
export class EventEmitter {
  private bindings = new Map<string, Handler[]>();

  /** An owner that is cleaned up loses its subscriptions. */
  on(event: string, handler: Handler, owner?: unknown): Subscription {
    const handlers = this.bindings.get(event);
    if (handlers) handlers.push(handler);
    else this.bindings.set(event, [handler]);
    const clear = () => this.unbind(event, handler);
    addCleaner(owner, clear);
    return { clear };
  }

  off(event: string): void {
    this.bindings.delete(event);
  }

  purge(): void {
    this.bindings.clear();
  }

  trigger(event: string, ...args: unknown[]): void {
    const handlers = this.bindings.get(event);
    if (!handlers) return;
    for (const handler of handlers.slice()) handler(...args);
  }

  private unbind(event: string, handler: Handler): void {
    const handlers = this.bindings.get(event);
    const index = handlers ? handlers.indexOf(handler) : -1;
    if (index >= 0) handlers!.splice(index, 1);
  }
}
