import { mirvane } from '../../mirvane.ts';
import type { MissionTree } from '../components/MissionTree.ts';
import type { Merge } from './Merge.ts';

/** Milliseconds until the new tree stands and its gifts fall, and until these have landed. */
const GROWTH = 2000;
const FALL = 1100;

/** Lets the trees of missions grow while the player looks on. */
export class MissionTrees {
  constructor(private readonly game: Merge) {}

  private find(): MissionTree | undefined {
    for (const unit of this.game.map.listAvailableUnits((each) => !!each.getData().mission)) {
      const tree = unit.findComponent('MissionTree');
      if (tree?.canGrow()) return tree;
    }
    return undefined;
  }

  canGrow(): boolean {
    return this.find() !== undefined;
  }

  grow(): void {
    const { game } = this;
    const tree = this.find()!;
    mirvane.meta.displayIfFree({
      focus: 'updateBuildPassUnit',
      actions: [
        (next) => {
          game.scrollToUnit(tree.unit);
          game.counter.setTimeout(next, game.getScrollTotalTime());
        },
        (next) => {
          const gifts = tree.canGrow() ? tree.grow(GROWTH) : 0;
          game.counter.setTimeout(next, gifts > 0 ? GROWTH + FALL : GROWTH);
        },
      ],
    });
  }
}
