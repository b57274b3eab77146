import { missionTypes } from '../../framework/core/missionTypes.ts';
import { Random } from '../../framework/core/Random.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { isBoardEdited } from '../game/isBoardEdited.ts';
import type { Merge } from '../game/Merge.ts';
import { reveal } from '../game/spawning.ts';

/** Brings the caravan's ship to one of its places. It is never stored: each start brings it anew. */
export class ShipsPlanner {
  unit: Unit | undefined;

  constructor(private readonly game: Merge) {}

  /** Caravans come to the island only. */
  start(): void {
    const caravan = mirvane.missionManager.findRunningMission(missionTypes.TYPE_CARAVAN);
    if (caravan && this.game.page.isMain()) this.spawnUnit();
  }

  /** Whatever lies at the place makes room. */
  spawnUnit(): Unit | undefined {
    const { game } = this;
    const place = Random.mathChoose(game.map.regions.ships?.positions ?? []);
    if (!place || isBoardEdited()) return undefined;
    this.removeUnit();
    const unit = game.put({ code: 'caravanship', stage: 0 }, place);
    this.unit = unit;
    reveal(game, unit);
    unit.onCustomSpawn();
    unit.showAdditionalViews();
    return unit;
  }

  removeUnit(): void {
    const { unit } = this;
    if (!unit) return;
    this.unit = undefined;
    unit.remove(true);
    unit.onCustomDie();
  }
}
