/*
 * Adds to the shared Apple traits what the macOS app sets for itself: no advert kits, no Adjust
 * and a webFirebase listener.
 */
import type { Traits } from '../Traits.ts';
import { Apple } from './Apple.ts';

/** The macOS app. */
export class MacOS extends Apple {
  static override readonly source = 'macos';

  static readonly traits: Traits = {
    ...Apple.shared,
    soundFromApp: false,
    canAskFriends: false,
    storeLinks: 'atEnd',
    spellsOutPrices: false,
    advertKits: [],
    listeners: ['game', 'firebase', 'webFirebase'],
    adjust: 'none',
  };
}
