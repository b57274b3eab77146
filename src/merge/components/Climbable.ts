import { host, type TimerId } from '../../engine/host.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { UnitLocator } from '../advice/UnitLocator.ts';
import { OPEN_UNIT } from '../game/events.ts';
import { replaceAtOnce } from '../game/spawning.ts';
import type { UnitGreeter } from '../stories/UnitGreeter.ts';
import type { Component, Greeting } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** A guest of an expedition who grows, stage by stage, with what the player does for him. */
export class Climbable implements Component {
  readonly kind = 'Climbable';

  private readonly registration: TimerId | undefined;

  constructor(private readonly unit: Unit) {
    // By then it stands on its cell.
    if (this.listTriggers()) this.registration = host.setTimeout(() => this.greeter.addGreeter(unit), 0);
  }

  private get greeter(): UnitGreeter {
    return gameOf(this.unit).unitGreeter;
  }

  private listTriggers(): readonly UnitReference[] | undefined {
    return gameOf(this.unit).page.board.climbers[this.unit.getKey()];
  }

  destructor(): void {
    host.clearTimeout(this.registration);
    this.greeter.removeGreeter(this.unit);
  }

  /** Milliseconds; a view that climbs goes on when it has arrived. */
  updateStage(next: () => void, delay: number): void {
    this.unit.game.counter.setTimeout(next, delay);
  }

  /** While he waits, the player can ask where to find what he waits for. */
  getInfo(): UnitInfo | undefined {
    const { unit } = this;
    const [first] = this.greeter.hasGreeter(unit) ? (this.listTriggers() ?? []) : [];
    if (!first) return undefined;
    const action = () => void UnitLocator.find(gameOf(unit), OPEN_UNIT, first);
    return { title: { ...first, icon: true }, buttons: { locate: { action } } };
  }

  /** Asked twice, it climbs once: the second time its next stage stands there. */
  getGreeting(): Greeting | undefined {
    const triggers = this.unit.isOnBoard() ? this.listTriggers() : undefined;
    if (!triggers?.every((trigger) => mirvane.unitsLibrary.isOpened(trigger))) return undefined;
    return (done) => this.gotoNextStage(done);
  }

  gotoNextStage(done: () => void, delay = 0): void {
    const { unit } = this;
    this.updateStage(() => {
      if (unit.isOnBoard()) replaceAtOnce(gameOf(unit), unit, { code: unit.code, stage: unit.stage + 1 });
      done();
    }, delay);
  }
}
