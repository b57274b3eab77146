/*
 * Keeps the pips of its roll, because the wait grows with them: 3 pips take 2.6 + 0.2 × 3 = 3.2
 * seconds.
 */
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const DURATION = { roll: 2.6, pip: 0.2 };

/** Pays what it shows. */
export class DiceBooster extends BaseBoosterBefore {
  private pips = 6;

  protected override apply(): boolean {
    this.pips = this.game.parts.cards!.rollDice();
    return true;
  }

  override getExecuteDuration(): number {
    return DURATION.roll + DURATION.pip * this.pips;
  }
}
