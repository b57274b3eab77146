/*
 * Leads to a tank's cell, and into its refill window as well once that is on top.
 */
import { REFILL } from '../../game/events.ts';
import type { AdviceMove } from '../AdviceMove.ts';
import { isWindowOnTop } from '../isWindowOnTop.ts';
import { cellOf, MergeAdviceBaseLogic } from './MergeAdviceBaseLogic.ts';

/** A tank that can be filled again. */
export class MergeAdviceRefillLogic extends MergeAdviceBaseLogic {
  override findMove(): AdviceMove | undefined {
    const [unit] = this.listAvailableUnits();
    if (!unit?.findComponent('Tank')) return undefined;
    // Spreading false adds nothing, so without the window the move has only cells.
    return { cells: [cellOf(unit)], ...(isWindowOnTop('refilltankwindow') && { window: REFILL }) };
  }
}
