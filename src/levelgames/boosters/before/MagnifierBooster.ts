/*
 * Adds the magnifiers first and then shows them; it always reports success, so nothing is given
 * back.
 */
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const AMOUNT = 5;

/** Hints that lie among the letters. */
export class MagnifierBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    const words = this.game.parts.words!;
    words.addMagnifiers(AMOUNT);
    words.showMagnifiers();
    return true;
  }
}
