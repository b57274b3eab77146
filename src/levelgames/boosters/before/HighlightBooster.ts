import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

/** Shows which letters are needed next. */
export class HighlightBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    this.game.parts.words!.highlight();
    return true;
  }
}
