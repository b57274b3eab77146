/*
 * Replaces one card by a copy that carries the magnet and tells the table's listeners of each
 * stage.
 */
import { Random } from '../../../framework/core/Random.ts';
import type { Card } from '../../game/LevelGameParts.ts';
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const DURATION = 2.2;

/** One of the cards draws others to it. */
export class MagnetBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    const cards = this.game.parts.cards!;
    const candidates = Random.shuffle(cards.listReplaceable());
    // An open card is preferred; after the shuffle the pick is random either way.
    const old = candidates.find(({ isOpen }) => isOpen) ?? candidates[0];
    // Reports no room, so that execute() can give the booster back.
    if (!old) return false;
    const card: Card = { ...old, feature: 'magnet', isFeatureShown: false };
    cards.replaceCard(old, card);
    cards.table.trigger('replaceCardWithAnother', old, card);
    if (old.isOpen) cards.flip(card);
    cards.table.trigger('demonstrateBoosterBefore', card, () => {
      // The feature counts as shown only once the demonstration calls back.
      card.isFeatureShown = true;
    });
    return true;
  }

  override getExecuteDuration(): number {
    return DURATION;
  }
}
