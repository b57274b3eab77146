/*
 * Adds to the shared Apple traits what the iOS app sets for itself: adMob adverts, sound from the
 * app and spelled-out prices.
 */
import type { Traits } from '../Traits.ts';
import { Apple } from './Apple.ts';

/** The iOS app. */
export class IOS extends Apple {
  static override readonly source = 'ios';

  static readonly traits: Traits = {
    ...Apple.shared,
    soundFromApp: true,
    canAskFriends: true,
    storeLinks: 'beside',
    spellsOutPrices: true,
    advertKits: ['adMob'],
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };
}
