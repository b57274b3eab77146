/*
 * Describes the Facebook page channel with a source name and one full table of traits; the
 * behaviour is that of Platform. It is the channel with Facebook's like buttons and with a
 * subscription kept by 'account'.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** The game's page on Facebook, and any page whose channel is unknown. */
export class FacebookCanvas extends Platform {
  static override readonly source = 'facebook';

  /**
   * Pages of unknown channels get these values too, so a change made for Facebook reaches them as
   * well. The prefix 'fb_' differs from the 'in_' of Instant Games, which keeps the two kinds of
   * player apart.
   */
  static readonly traits: Traits = {
    storagePrefix: '',
    languages: ['en'],
    playerPrefix: 'fb_',
    pushes: 'server',
    minFrameSize: 150,
    server: 'page',
    files: 'server',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: true,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: true,
    hasAbout: true,
    likeButtons: 'facebook',
    storeLinks: 'beside',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 1,
    canLeaveStore: true,
    store: 'other',
    storeClosedFor: undefined,
    subscription: 'account',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: false,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };
}
