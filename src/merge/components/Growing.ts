import type { Point } from '../../engine/geometry.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { reveal } from '../game/spawning.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** A plant that comes up by itself, until a worker chops it away. */
export class Growing implements Component {
  readonly kind = 'Growing';

  constructor(private readonly unit: Unit) {}

  spawn({ x, y }: Point): void {
    const { unit } = this;
    const game = gameOf(unit);
    unit.setPosition(x, y);
    reveal(game, unit);
    unit.onAdd();
  }

  /** It has been chopped away: whoever plants them can plan the next one. */
  remove(): void {}
}
