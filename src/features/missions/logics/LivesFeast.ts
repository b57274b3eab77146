import { currentMerge } from '../../../merge/game/Merge.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** Swarms carry energy meanwhile, and the first one comes soon. */
export class LivesFeast implements MissionLogic {
  constructor(_mission: Mission, isNew: boolean) {
    if (isNew) currentMerge()?.pixelsPlanner.restart();
  }
}
