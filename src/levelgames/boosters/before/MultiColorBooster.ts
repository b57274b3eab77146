/*
 * Asks for one multicolour cell; if none was placed, that is logged and the false answer lets
 * execute() give the booster back.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

/** A cell that goes with all colours. */
export class MultiColorBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    const isPlaced = this.game.parts.match3!.addRandomMulticolor(1, { boosterBefore: true }) > 0;
    if (!isPlaced) logEvent(EVENTS.BOOSTER_MULTICOLOR_NO_PLACE, { value: 1 });
    return isPlaced;
  }
}
