/*
 * Lets the player paint a part of the picture once per level, and points the booster out after
 * mistakes instead of after a long pause. The used flag ties it together: it is cleared when a
 * game starts, set on use, and then blocks execution, presses and the pointing out.
 */
import type { LevelGame } from '../../game/LevelGame.ts';
import { Booster } from './Booster.ts';

/** Colours a part of the picture, once in each level. */
export class BrushBooster extends Booster {
  private used = false;
  onAfterExecuted: () => void = () => {};

  override onGameStarted(game: LevelGame): void {
    this.used = false;
    super.onGameStarted(game);
  }

  protected override watch({ parts }: LevelGame): void {
    if (!this.isForceAvailable()) return;
    const { inflamer, onMistakeBoosterListeners } = parts.differences!;
    onMistakeBoosterListeners.set('brush', () => {
      if (!this.used && (inflamer.value > 1 || inflamer.stage > 0)) this.showForce();
    });
  }

  override canExecute(): boolean {
    return !this.used && super.canExecute();
  }

  override onPressed(done: () => void, isTaught?: boolean): void {
    // Without this a second press would fall through to the purchase in the base class, since
    // canExecute is already false, and could cost gold.
    if (this.used) done();
    else super.onPressed(done, isTaught);
  }

  protected override apply(): void {
    this.used = true;
    this.game.parts.differences!.showPaint();
    this.onAfterExecuted();
  }
}
