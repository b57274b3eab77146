import { currentMerge } from '../../../merge/game/Merge.ts';
import { hasProperParent } from '../hasProperParent.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** Krakens rise from the sea until it is over. */
export class KrakenFeast implements MissionLogic {
  constructor(
    private readonly mission: Mission,
    isNew: boolean,
  ) {
    if (isNew) currentMerge()?.monstersPlanner.spawnToAllSlots(true);
  }

  stop(): void {
    const game = currentMerge();
    if (!game || !hasProperParent(this.mission.record)) return;
    game.monstersPlanner.stop();
    game.quests.applyDynamicFilter();
  }
}
