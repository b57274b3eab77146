import type { Unit } from '../../map2d/Unit.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import type { UnitInfo } from './UnitInfo.ts';

/** Earned on a journey, and built on one of the island's places for landmarks. */
export class Landmark implements Component {
  readonly kind = 'Landmark';

  constructor(readonly unit: Unit) {}

  /** Another one takes its place. */
  onRemove(): void {
    this.unit.onRemove();
  }
  onCreate(): void {}

  getInfo(): UnitInfo {
    const { unit } = this;
    const action = () => gameOf(unit).landmarks.displayChoice(unit);
    return { title: unit, buttons: { build: { text: 'Landmark.Replace', action } } };
  }
}
