/*
 * Ties a table row to a mission, so that the rewards shown for a place are read from the mission's
 * prizes.
 */
import type { RewardMap } from '../../../framework/rewards/RewardsList.ts';
import { Row, type RowOptions, type RowRecord } from '../../hud/tables/Row.ts';
import type { Mission } from '../Mission.ts';

export interface MissionRowOptions extends RowOptions {
  mission: Mission;
}

/** Shows what its place brings when the mission ends. */
export class MissionRow extends Row {
  constructor(
    record: RowRecord,
    protected override readonly options: MissionRowOptions,
  ) {
    super(record, options);
  }

  /**
   * The mission is asked with one less than the place: place 1 looks up prize 0.
   */
  protected override getRewards(place: number): RewardMap | undefined {
    return this.options.mission.getPrizeByPlace(place - 1);
  }
}
