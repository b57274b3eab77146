import { mirvane } from '../../../mirvane.ts';
import { FORCES } from '../../hud/forces/forcesTable.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** All that there is of it is its offer, which is pointed out with every event. */
export class PeriodicPackLogic implements MissionLogic {
  constructor(
    private readonly mission: Mission,
    isNew: boolean,
  ) {
    if (isNew) mirvane.forces.clearForce(FORCES.PERIODIC_PACK.id);
  }

  offerBought(): void {
    mirvane.missionManager.remove(this.mission);
  }
}
