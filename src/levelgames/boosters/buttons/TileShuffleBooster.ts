import { Booster } from './Booster.ts';

/** Gives the tiles of the table other places. */
export class TileShuffleBooster extends Booster {
  protected override apply(): void {
    this.game.parts.cards!.shuffle();
  }
}
