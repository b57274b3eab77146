/*
 * Adds five moves; with a negative move count execute() stops before a booster is taken or a gift
 * added.
 */
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const AMOUNT = 5;

/** More moves, where they are counted. */
export class MovesBooster extends BaseBoosterBefore {
  override execute(): void {
    if (this.game.moves >= 0) super.execute();
  }

  protected override apply(): boolean {
    this.game.addMoves(AMOUNT, { animate: true, boosterBefore: true });
    return true;
  }
}
