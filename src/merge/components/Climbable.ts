import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { replaceAtOnce } from '../game/spawning.ts';
import type { Component, Greeting } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** A guest of an expedition who grows, stage by stage, with what the player does for him. */
export class Climbable implements Component {
  readonly kind = 'Climbable';
  /** By pages and unit keys: what the player must have seen before the unit climbs by itself. */
  static readonly TRIGGERS: Record<string, Readonly<Record<string, readonly UnitReference[]>>> = {};

  constructor(private readonly unit: Unit) {}

  /** Milliseconds; a view that climbs goes on when it has arrived. */
  updateStage(next: () => void, delay: number): void {
    this.unit.game.counter.setTimeout(next, delay);
  }

  getGreeting(): Greeting | undefined {
    const { unit } = this;
    const triggers = Climbable.TRIGGERS[gameOf(unit).page.id]?.[unit.getKey()];
    if (!triggers?.every((trigger) => mirvane.unitsLibrary.isOpened(trigger))) return undefined;
    return (done) => this.gotoNextStage(done);
  }

  gotoNextStage(done: () => void, delay = 0): void {
    const { unit } = this;
    this.updateStage(() => {
      replaceAtOnce(gameOf(unit), unit, { code: unit.code, stage: unit.stage + 1 });
      done();
    }, delay);
  }
}
