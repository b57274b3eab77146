import { addCleaner } from './cleaners.ts';

export type EventNames<Events> = Events extends unknown ? keyof Events : never;
/** What the handlers of an event are told. */
type Arguments<Events, Name> = Events extends unknown
  ? Name extends keyof Events
    ? Extract<Events[Name], unknown[]>
    : never
  : never;
/** Written as a method, since handlers may ask for less than everything. */
type Handler = { handle(...args: unknown[]): void }['handle'];

export interface Subscription {
  clear(): void;
}

/**
 * The one event mechanism of the game: models tell their views about changes through it. `Events` has the arguments of
 * each event, as in `class Orders extends EventEmitter<{ makerSelected: [MakesOrder] }>`. A class whose subclasses add
 * events leaves room for them: `class GameBase<Own = never> extends EventEmitter<{ stop: [] } | Own>`.
 */
export class EventEmitter<Events> {
  /** Only for the compiler: an emitter can stand in for another that tells less. */
  declare protected readonly events: { [Name in EventNames<Events>]: Arguments<Events, Name> };
  private bindings = new Map<unknown, Handler[]>();

  /** An owner that is cleaned up loses its subscriptions. */
  on<Name extends EventNames<Events>>(
    event: Name,
    handler: (...args: Arguments<Events, Name>) => void,
    owner?: unknown,
  ): Subscription {
    const handlers = this.bindings.get(event);
    if (handlers) handlers.push(handler);
    else this.bindings.set(event, [handler]);
    const clear = () => this.unbind(event, handler);
    addCleaner(owner, clear);
    return { clear };
  }

  off(event: EventNames<Events>): void {
    this.bindings.delete(event);
  }

  purge(): void {
    this.bindings.clear();
  }

  trigger<Name extends EventNames<Events>>(event: Name, ...args: Arguments<Events, Name>): void {
    const handlers = this.bindings.get(event);
    if (!handlers) return;
    for (const handler of handlers.slice()) handler(...args);
  }

  private unbind(event: unknown, handler: Handler): void {
    const handlers = this.bindings.get(event);
    const index = handlers ? handlers.indexOf(handler) : -1;
    if (index >= 0) handlers!.splice(index, 1);
  }
}
