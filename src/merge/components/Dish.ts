import { RADIUS_SMALL } from '../../map2d/search/findEmptySlot.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { Recipes } from '../../units/prizes/Recipes.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** A cooked dish: a touch gives what its recipe pays. */
export class Dish implements Component {
  readonly kind = 'Dish';

  constructor(private readonly unit: Unit) {}

  openAnimation(): void {
    this.unit.onBurst();
  }

  handleTouchBegin(): boolean {
    const { unit } = this;
    const game = gameOf(unit);
    const { prize = [] } = Recipes.hero.find(({ code }) => code === unit.getData().dish) ?? {};
    const left = prize.length - game.map.countEmptySlots() - 1;
    if (left > 0) {
      game.centerHint.create({ text: 'Spawn.nospace', left });
      return false;
    }
    unit.findComponent('Bubble')?.beforeCollect();
    unit.remove(true);
    const homeless = game.spawn(prize, unit, { radius: RADIUS_SMALL });
    game.pocket?.addUnits(homeless, unit);
    this.openAnimation();
    return true;
  }
}
