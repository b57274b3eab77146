/*
 * Points at a unit that can be collected from or fed, judged by its data, with usable ones first.
 */
import type { AdviceMove } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** Something to collect. */
export class MergeAdviceHarvestLogic extends MergeAdviceBaseLogic {
  override findMove(): AdviceMove | undefined {
    const units = this.listAvailableUnits().filter((each) => {
      const { collectible, resourceCollectible, tank, feedable } = each.getData();
      return collectible || resourceCollectible || tank || feedable;
    });
    const unit = this.findBest(units);
    // Without a Tank the amount is undefined, not 0, so such a unit passes.
    return unit && unit.findComponent('Tank')?.amount !== 0 ? { cells: [cellOf(unit)] } : undefined;
  }
}
