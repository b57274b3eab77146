/*
 * Turns a watched advert into a prize that waits on the unit until it is harvested, after which
 * the unit is removed. A tap opens the window, which is handed this component; prize() then makes
 * the draw. The draw goes into the unit's record and is read back from there, so reopening the
 * game does not change it.
 */
import type { Unit } from '../../map2d/Unit.ts';
import type { UnitRecord } from '../../map2d/UnitRecord.ts';
import { type Goods, shownGoods } from '../../map2d/unit/goods.ts';
import { mirvane } from '../../mirvane.ts';
import type { PrizeSpec } from '../../units/prizes/PrizeSpec.ts';
import { Prizes, type UnitPrize } from '../../units/prizes/Prizes.ts';
import type { Odds } from '../ui/ChestPrizeProbWindow.ts';
import type { Component } from './Component.ts';
import { keepDrawn, readDrawn } from './drawnPrizes.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';

/** Milliseconds in which the player sees it answer the tap. */
const WINDOW_DELAY = 300;

/** What the player has watched an advert for, and hands it out at a tap. */
export class Telly implements Component {
  readonly kind = 'Telly';

  constructor(
    readonly unit: Unit,
    record: UnitRecord,
  ) {
    unit.onPrizeHarvested = () => this.remove();
    // A record that counts prizes but names no units gets a new draw; without a count the telly is
    // still unwatched.
    if (record.prizesCount) unit.setPrizes(readDrawn(record) ?? this.listPrize());
  }

  save(record: UnitRecord): void {
    keepDrawn(this.unit, record);
  }

  getGoods(): Goods | undefined {
    return shownGoods(this.unit, true);
  }

  private getSpec(): PrizeSpec {
    const { unit } = this;
    return gameOf(unit).page.board.telly[unit.stage] ?? [];
  }

  /**
   * Entries without a code are dropped, so only units can be handed out. A stage without a prize
   * list gives an empty draw.
   */
  private listPrize(): UnitPrize[] {
    this.unit.seedRandom();
    return Prizes.Generate(this.getSpec()).filter((prize) => 'code' in prize);
  }

  listPrizeProb(): Odds {
    const units = Prizes.Generate(this.getSpec(), { listOnly: true }).filter((prize) => 'code' in prize);
    return { minAmount: 1, maxAmount: 1, types: units.map((unit) => ({ ...unit, amount: 1 })) };
  }

  handleClick(): boolean {
    const { unit } = this;
    unit.squeeze();
    const options = { focus: 'WatchTellyWindow', delay: WINDOW_DELAY };
    openAtUnit(unit, options, () => gameOf(unit).windows.openWatchTelly(this));
    return true;
  }

  /** The player has watched to the end. */
  prize(): void {
    // The reward can arrive after the telly was skipped; then neither a prize nor progress in the
    // daily tasks is given.
    const { unit } = this;
    if (!unit.isOnBoard()) return;
    unit.setPrizes(this.listPrize());
    mirvane.dailyTasks.addProgress('WATCH_ADS');
  }

  remove(): void {
    this.unit.remove(true);
    this.unit.onDestruction();
  }
}
