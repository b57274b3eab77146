/*
 * Picks, among the units being worked on, the one that is done soonest, and leads to its cell and
 * the speed-up in its view.
 */
import { Equals } from '../../../map2d/unitKeys.ts';
import { SPEED_UP } from '../../game/events.ts';
import type { AdviceMove } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** Work that can be finished at once, the shortest first. */
export class MergeAdviceSpeedupLogic extends MergeAdviceBaseLogic {
  override findMove(): AdviceMove | undefined {
    const { targets } = this;
    // Sorting comes before the filters, so find stops at the shortest that passes: with 2, 5 and 9
    // left, and 2 not among the targets, it is 5.
    const unit = this.game.workers
      .listBusy()
      .sort((a, b) => a.getTimeLeft() - b.getTimeLeft())
      .map((worker) => worker.unit!)
      .filter((each) => !targets || targets.some((target) => Equals(each, target)))
      .find((each) => !each.isBuilt() || each.findComponent('Mineable')?.getWork());
    return unit && { cells: [cellOf(unit)], unitView: [SPEED_UP] };
  }
}
