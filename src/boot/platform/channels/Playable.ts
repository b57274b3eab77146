/*
 * Gives a playable advert its source name and its traits. It has no methods, so all behaviour
 * comes from Platform.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** A playable advert. */
export class Playable extends Platform {
  static override readonly source = 'playable';

  /**
   * No other table is spread in here, so each value can be read and changed in this place. Both
   * the server and the accounts are "none" and the list of listeners is empty, so the advert names
   * no receiver for events.
   */
  static readonly traits: Traits = {
    storagePrefix: '_nosocial',
    languages: ['en'],
    playerPrefix: '',
    pushes: undefined,
    minFrameSize: 150,
    server: 'none',
    files: 'server',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'none',
    signIn: 'button',
    canAskFriends: false,
    canShare: false,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: true,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'beside',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 1,
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'server',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: [],
    adjust: 'none',
  };
}
