import type { MissionEvent } from '../../features/missions/MissionLogic.ts';
import { PassMissionLogic } from '../../features/missions/passes/PassMissionLogic.ts';

/** A level is won before its victory is shown: the pass opens once the player is back from it. */
export class LevelPassLogic extends PassMissionLogic {
  override processEvent({ amount }: MissionEvent): void {
    this.addProgress(amount);
  }
}
