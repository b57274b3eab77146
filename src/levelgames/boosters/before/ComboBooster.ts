import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

/** Milliseconds for each of the combos. */
const DELAYS = [0, 120, 250, 360, 500];

/** Combos lie on the field from the start. */
export class ComboBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    const { length: amount } = DELAYS;
    const placed = this.game.parts.match3!.addRandomCombo(amount, { boosterBefore: true, delays: DELAYS });
    if (placed < amount) logEvent(EVENTS.BOOSTER_COMBO_NO_PLACE, { value: amount - placed });
    return placed > 0;
  }
}
