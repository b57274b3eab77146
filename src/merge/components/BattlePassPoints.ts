/*
 * Gives a unit a number of points, kept in its record, and pays them into the running pass when
 * the unit is touched.
 */
import { Random } from '../../framework/core/Random.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';

/** A touch turns the unit into points of the running pass. */
export class BattlePassPoints implements Component {
  readonly kind = 'BattlePassPoints';
  private readonly pointsValue: number;

  constructor(
    private readonly unit: Unit,
    record: UnitRecord,
  ) {
    const { min, max } = unit.getData().pointsReward!;
    // A record without points, or with 0, draws anew; any other stored number wins, so a reload
    // doesn't change it.
    this.pointsValue = Number(record.pointsValue) || Random.random(min, max);
  }

  save(record: UnitRecord): void {
    record.pointsValue = this.pointsValue;
  }

  handleTouchBegin(): boolean {
    this.collect();
    return true;
  }

  collect(): void {
    const { unit } = this;
    unit.findComponent('Pulsing')?.beforeCollect();
    gameOf(unit).advice.boo();
    unit.remove(true);
    // Without a pass the unit goes all the same, and its points with it.
    const pass = unit.game.findLocalPass();
    if (pass) pass.claimPoints(this.pointsValue, unit);
    else unit.onDestruction();
  }
}
