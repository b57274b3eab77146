/*
 * Gives the player a wild card when the open card leads nowhere. Being stuck lights the button
 * after a very short pause, provided a combo is running; the stronger pointing out comes through
 * showTutorialStep and has stricter conditions.
 */
import { host } from '../../../engine/host.ts';
import { mirvane } from '../../../mirvane.ts';
import type { LevelGame } from '../../game/LevelGame.ts';
import type { Card } from '../../game/LevelGameParts.ts';
import { Booster } from './Booster.ts';

/** A card that goes with every other. */
export class WildcardBooster extends Booster {
  onCardCreatedListener: (card: Card) => void = () => {};

  private get cards() {
    return this.game.parts.cards!;
  }

  private isStuck(): boolean {
    const { cards } = this;
    // Stuck means that the list for the newest open card is empty.
    return cards.listMissed(cards.open.at(-1)).length === 0;
  }

  protected override watch({ userStatus }: LevelGame): void {
    userStatus.on('inactive_very_short', () => {
      if (this.isStuck() && this.cards.combo.level > 0) this.onUserInactive();
    });
    userStatus.on('active', () => this.onUserActive());
  }

  override isForceAvailable(): boolean {
    const { cards, game } = this;
    return (
      super.isForceAvailable() &&
      this.isAvailable() &&
      !cards.isTeaching() &&
      !game.outcome &&
      this.isStuck() &&
      cards.combo.level === cards.combo.prizeLevel - 1
    );
  }

  /** Answers whether the player is being told about it. */
  showTutorialStep(): boolean {
    return !mirvane.environment.isSceneWithPreview() && this.showForce();
  }

  protected override apply(): void {
    const card: Card = { x: 0, y: 0, rotation: 0, isOpen: true, feature: 'wild', isFeatureShown: true };
    // The listener gets the card before it joins the game, so a view can be ready for it.
    this.onCardCreatedListener(card);
    this.cards.shiftWildcard(card);
    const { exclamation } = mirvane;
    const praises = exclamation?.getCongratulations() ?? [];
    // With three praises a draw of 0.9 gives 2.7, so index 2. An empty list gives undefined, and
    // nothing is shown.
    const praise = praises[Math.floor(host.random() * praises.length)];
    if (praise) exclamation!.show(praise, 'congrats');
  }
}
