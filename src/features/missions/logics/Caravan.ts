import type { Unit } from '../../../map2d/Unit.ts';
import { GetKey } from '../../../map2d/unitKeys.ts';
import { currentMerge } from '../../../merge/game/Merge.ts';
import type { UnitStory } from '../../../merge/stories/UnitStoriesData.ts';
import type { Product } from '../../shop/Product.ts';
import type { Mission } from '../Mission.ts';
import type { MissionLogic } from '../MissionLogic.ts';

/** A ship moors for as long as the caravan has something to sell. */
export class Caravan implements MissionLogic {
  /** In the order in which they stand in the window. */
  static readonly PRODUCTS = ['caravan0', 'caravan1', 'caravan2'];

  unitStory: { story: UnitStory; unit: Unit } | undefined;

  constructor(_mission: Mission, isNew: boolean) {
    if (!isNew) return;
    const game = currentMerge();
    const unit = game?.shipsPlanner.spawnUnit();
    const story = unit && game?.unitStories.findStory(GetKey(unit));
    if (story) this.unitStory = { story, unit };
  }

  /** It has been paid for. */
  buyProduct(product: Product): void {
    product.onBuyed();
  }

  beforeRemove(): void {
    currentMerge()?.shipsPlanner.removeUnit();
  }
}
