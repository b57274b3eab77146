import type { AdviceMove } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** A building site for a worker who has nothing to do. */
export class MergeAdviceBuildLogic extends MergeAdviceBaseLogic {
  override findMove(): AdviceMove | undefined {
    const { workers } = this.game;
    if (workers.countRegularFree() === 0) return undefined;
    const unit = this.listAvailableUnits().find((each) => !each.isBuilt() && !workers.findAssigned(each));
    return unit && { cells: [cellOf(unit)], unitView: ['build'] };
  }
}
