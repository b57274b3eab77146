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
    const game = isNew ? currentMerge() : undefined;
    game?.monstersPlanner.spawnToAllSlots(true);
    // Under fog there is no room for any yet.
    if (game?.monstersPlanner.fresh) game.quests.offer('kraken_0');
  }

  stop(): void {
    const game = currentMerge();
    if (!game || !hasProperParent(this.mission.record)) return;
    game.monstersPlanner.stop();
    game.quests.applyDynamicFilter();
  }
}
