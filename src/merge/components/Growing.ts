import type { Unit } from '../../map2d/Unit.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** A plant that has come up by itself, and stands until a worker chops it away. */
export class Growing implements Component {
  readonly kind = 'Growing';

  constructor(private readonly unit: Unit) {}

  /** It has been chopped away. */
  remove(): void {
    gameOf(this.unit).growingsPlanner?.onRemoveGrowing();
  }
}
