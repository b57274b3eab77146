import type { Subscription } from '../../engine/EventEmitter.ts';
import { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

/** Some units do something when the player gets another one. They take turns. */
export class UnitGreeter {
  /** Those whose turn comes next. */
  private readonly fresh: Unit[] = [];
  /** All that wait for a unit that is still to come. */
  private readonly greeters = new Set<Unit>();
  private subscription: Subscription | undefined;

  constructor(private readonly game: Merge) {}

  start(): this {
    this.subscription = mirvane.eventBus.on('unitAvailable', (unit) => this.onUnitAvailable(unit));
    return this;
  }

  destructor(): void {
    this.subscription?.clear();
  }

  /** What it waits for may have come before the page was closed. */
  addGreeter(unit: Unit): void {
    if (!unit.isOnBoard()) return;
    if (unit.wantsToGreet()) this.enqueue(unit);
    else this.greeters.add(unit);
  }

  removeGreeter(unit: Unit): void {
    this.greeters.delete(unit);
  }

  hasGreeter(unit: Unit): boolean {
    return this.greeters.has(unit);
  }

  /** The newcomer himself, and one of those who wait. */
  onUnitAvailable(unit: unknown): void {
    if (unit instanceof Unit && unit.wantsToGreet()) this.enqueue(unit);
    const ready = [...this.greeters].find((greeter) => greeter.wantsToGreet());
    if (!ready) return;
    this.greeters.delete(ready);
    this.enqueue(ready);
  }

  private enqueue(unit: Unit): void {
    this.fresh.push(unit);
    this.game.counter.trigger();
  }

  processFresh(): void {
    const { meta } = mirvane;
    if (meta.isFocused() || this.game.map.dragging) return;
    // Also one that has left the board: what a hero has brought with him is still to be seen.
    const unit = this.fresh.shift();
    if (unit) meta.displayIfFree({ focus: 'StartUnitGreeting', action: (done) => unit.makeGreetings(done) });
  }
}
