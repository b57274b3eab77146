/*
 * Replaces the two tooltips of a mission row for a feast: the points get a fixed text from the
 * options, and the prize is told by the names of its units.
 */
import { mirvane } from '../../../mirvane.ts';
import type { RowRecord } from '../../hud/tables/Row.ts';
import { MissionRow, type MissionRowOptions } from './MissionRow.ts';

export interface FeastMissionRowOptions extends MissionRowOptions {
  /** What the points are. */
  amountTooltip: string;
}

/** Feasts bring units, which are called by their names. */
export class FeastMissionRow extends MissionRow {
  constructor(
    record: RowRecord,
    protected override readonly options: FeastMissionRowOptions,
  ) {
    super(record, options);
  }

  protected override getTooltipText(): string {
    return this.options.amountTooltip;
  }

  /**
   * Two units named A and B give "A, B". Where the place has no list of units, or the names join
   * to an empty string, the text of the base row stands in.
   */
  protected override getPrizeTooltipText(place: number): string {
    const units = this.getRewards(place)?.units;
    const list = Array.isArray(units) ? units : [];
    const names = list.map((unit) => mirvane.unitsLibrary.getUnitName(unit));
    return names.join(', ') || super.getPrizeTooltipText(place);
  }
}
