/*
 * Picks up to two cards with room below, one from each half, and slips a closed joker in before
 * each.
 */
import { findLast } from '../../../engine/util/collections.ts';
import type { Card } from '../../game/LevelGameParts.ts';
import { BaseBoosterBefore } from './BaseBoosterBefore.ts';

const DURATION = 1.6;

/** Jokers lie below a card on the left and one on the right. */
export class TwoJokersBooster extends BaseBoosterBefore {
  protected override apply(): boolean {
    const cards = this.game.parts.cards!;
    const places = cards.listWithRoomBelow();
    // The last match in the list wins; x = 0 belongs to the right half.
    const left = findLast(places, ({ x }) => x < 0);
    const right = findLast(places, ({ x }) => x >= 0);
    const insert = (next: Card | undefined, side: number) => {
      if (!next) return;
      const { x, y, rotation, owner } = next;
      const joker: Card = { x, y, rotation, owner, isOpen: false, feature: 'wild', isFeatureShown: true };
      cards.insertBeforeCard(joker, next);
      // The offset is two card widths, negative for the left joker and positive for the right.
      cards.table.trigger('insertCard', joker, { x: side * 2 * cards.cardWidth, y: 0 });
    };
    insert(left, -1);
    insert(right, 1);
    // One joker is enough to count as used.
    return left !== undefined || right !== undefined;
  }

  override getExecuteDuration(): number {
    return DURATION;
  }
}
