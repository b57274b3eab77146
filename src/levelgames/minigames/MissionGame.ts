import type { Mission } from '../../features/missions/Mission.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { BaseMiniGame } from './BaseMiniGame.ts';

/** The small game of a mission, which is played with the mission's own currency. */
export abstract class MissionGame<Own = never> extends BaseMiniGame<Own> {
  /** Points that the mission gets when the game is over. */
  protected reward = 0;

  constructor(readonly mission: Mission) {
    super();
  }

  abstract isFinished(): boolean;

  override finish(result?: object): void {
    if (this.running && this.reward > 0) this.mission.update(this.reward);
    super.finish(result);
  }

  /** What can be won. */
  getReward(): RewardMap | undefined {
    return this.mission.record.prize?.[0];
  }

  getResult(): number {
    return this.mission.result;
  }

  getCurrency(): number {
    return this.mission.currency ?? 0;
  }
}
