/*
 * Points at the first available unit, in target order where targets are given; without one there
 * is no move.
 */
import type { AdviceMove } from '../AdviceMove.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** A unit to tap. */
export class MergeAdviceClickLogic extends MergeAdviceBaseLogic {
  override findMove(): AdviceMove | undefined {
    const [unit] = this.listAvailableUnits();
    return unit && { cells: [cellOf(unit)], unitView: ['click'] };
  }
}
