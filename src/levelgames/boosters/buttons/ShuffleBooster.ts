import { Booster } from './Booster.ts';

/** Gives the player's letters other places. */
export class ShuffleBooster extends Booster {
  protected override apply(): void {
    this.game.parts.words!.shuffle();
  }
}
