/*
 * Describes the iOS app for the Chinese store with one full table of traits. It extends Platform
 * and not Apple, so it takes neither the shared Apple traits nor the WebKit invitations.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** The iOS app of the Chinese store. */
export class IOSCh extends Platform {
  static override readonly source = 'ios_ch';

  /**
   * Changes to the shared Apple traits do not reach this table. With no accounts, no sign-in, no
   * friends to ask and nothing sold, the channel lives on adverts, and 'game' is its only
   * listener.
   */
  static readonly traits: Traits = {
    storagePrefix: '_nosocial',
    languages: ['en'],
    playerPrefix: '',
    pushes: undefined,
    minFrameSize: 150,
    server: 'page',
    files: 'server',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: true,
    accounts: 'none',
    signIn: 'none',
    canAskFriends: false,
    canShare: false,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'beside',
    rewardsVisits: true,
    sells: 'nothing',
    sellsChances: true,
    priceShare: 1,
    canLeaveStore: true,
    store: 'appleInChina',
    storeClosedFor: undefined,
    subscription: 'server',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: true,
    hasOnlyOwnAdverts: false,
    advertKits: ['adMob'],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game'],
    adjust: 'shared',
  };
}
