import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';
import { missionForces } from '../missionForces.ts';

/** All that there is of it is its offer, which is pointed out with every event. */
export class PeriodicPackLogic implements MissionLogic {
  constructor(
    private readonly mission: Mission,
    isNew: boolean,
  ) {
    if (isNew) mirvane.forces.clearForce(missionForces.PERIODIC_PACK);
  }

  offerBought(): void {
    mirvane.missionManager.remove(this.mission);
  }
}
