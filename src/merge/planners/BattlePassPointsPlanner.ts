import { getChildType, missionTypes } from '../../framework/core/missionTypes.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

/** What carries the points of each kind of pass. */
const UNITS: Readonly<Record<number, string>> = {
  [missionTypes.TYPE_BUILDPASS]: 'bppointsstar',
  [missionTypes.TYPE_EXPEDITION_PASS]: 'bppointsstar',
  [missionTypes.TYPE_SALEPASS]: 'bppointscrystal',
};

/** Looks after the points that lie on the board for the running pass. */
export class BattlePassPointsPlanner {
  constructor(private readonly game: Merge) {}

  getCurrentPoints(): string | undefined {
    const pass = mirvane.missionManager.findLocalPass();
    return pass && UNITS[getChildType(pass.type)];
  }

  /** Those of other passes are worth nothing any more. */
  removeWrongPoints(): void {
    const current = this.getCurrentPoints();
    const { map } = this.game;
    for (const unit of map.listAvailableUnits((each) => each.getType() === 'battlepasspoints')) {
      if (unit.code === current) continue;
      unit.remove(true);
      unit.onDestruction();
    }
  }
}
