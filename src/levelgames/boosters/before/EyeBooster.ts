import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const DURATION = 5;

/** Lets the player see all letters for a moment. Its event "giveBonus" asks the board's view for it. */
export class EyeBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    this.trigger('giveBonus');
    return true;
  }

  override getExecuteDuration(): number {
    return DURATION;
  }
}
