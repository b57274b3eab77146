import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const DURATION = 5;

/** Lets the player see all letters for a moment. The board's view shows it. */
export class EyeBooster extends BaseBoosterBefore<{ giveBonus: [] }> {
  protected override apply(): boolean {
    this.trigger('giveBonus');
    return true;
  }

  override getExecuteDuration(): number {
    return DURATION;
  }
}
