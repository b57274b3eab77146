import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const AMOUNT = 5;

/** More moves, where they are counted. */
export class MovesBooster extends BaseBoosterBefore {
  override execute(): void {
    if (this.game.moves >= 0) super.execute();
  }

  protected override apply(): boolean {
    const { game } = this;
    game.setMoves(game.moves + AMOUNT, { animate: true, boosterBefore: true });
    game.beginMoves += AMOUNT;
    return true;
  }
}
