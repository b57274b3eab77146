/*
 * Exchanges a touched dish for its recipe's prize if the board has room for all of it; otherwise
 * the dish stays and a hint says how many cells are missing.
 */
import type { Unit } from '../../map2d/Unit.ts';
import { leaveBehind } from '../../map2d/unit/goods.ts';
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
    // The dish's own cell counts as free: a prize of 4 with 2 empty cells lacks 4 - 2 - 1 = 1.
    const left = prize.length - game.map.countEmptySlots() - 1;
    if (left > 0) {
      game.centerHint.create({ text: 'Spawn.nospace', left });
      return false;
    }
    unit.findComponent('Bubble')?.beforeCollect();
    // Comes before the prize is laid out, as the count above relies on this cell.
    unit.remove(true);
    leaveBehind(unit, prize);
    this.openAnimation();
    return true;
  }
}
