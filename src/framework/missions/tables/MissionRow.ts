/*
 * Ties a table row to its mission, so that the prize of the row's place can be looked up in that
 * mission's record.
 */
import { Row, type RowOptions, type RowRecord } from '../../hud/tables/Row.ts';
import type { RewardMap } from '../../rewards/RewardsList.ts';
import type { Mission } from '../Mission.ts';

export interface MissionRowOptions extends RowOptions {
  mission: Mission;
}

/** Shows what its place brings when the mission ends. */
export class MissionRow extends Row {
  protected readonly mission: Mission;

  constructor(record: RowRecord, options: MissionRowOptions) {
    super(record, options);
    this.mission = options.mission;
  }

  protected override getRewards(place: number): RewardMap | undefined {
    // Places count from 1 and prizes from 0: place 1 reads prize[0], and a place beyond the last
    // prize gets undefined.
    return this.mission.record.prize?.[place - 1];
  }
}
