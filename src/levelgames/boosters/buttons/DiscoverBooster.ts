/*
 * Shows a difference in the picture, and draws attention to itself in two ways. A short pause
 * lights the button until the player moves or the base class timer ends it; a mistake points the
 * booster out.
 */
import type { LevelGame } from '../../game/LevelGame.ts';
import { Booster } from './Booster.ts';

/** Shows a difference. */
export class DiscoverBooster extends Booster {
  protected override watch({ parts, userStatus }: LevelGame): void {
    userStatus.on('inactive_short', () => {
      if (this.isAvailable()) this.onUserInactive();
    });
    userStatus.on('active', () => this.onUserActive());
    if (!this.isForceAvailable()) return;
    parts.differences!.onMistakeBoosterListeners.set('discover', () => void this.showForce());
  }

  protected override onUserActive(): void {
    // A hint that somebody else asked for outlives the player's activity, and ends only by
    // stopHint or clear.
    if (!this.isManual) super.onUserActive();
  }

  protected override apply(target?: unknown): void {
    this.game.parts.differences!.discover(target);
  }
}
