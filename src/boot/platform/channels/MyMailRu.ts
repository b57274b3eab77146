/*
 * Describes My.Mail.Ru through a source name and a table of traits, and widens the search for the
 * channel a player came from. The inherited lookup runs first, and the page's referrer is a second
 * chance when it finds nothing.
 */
import { type ChannelOptions, Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** My.Mail.Ru in a browser. */
export class MyMailRu extends Platform {
  static override readonly source: 'web_mm' | 'mobile_mm' = 'web_mm';

  static readonly traits: Traits = {
    storagePrefix: '_MM',
    languages: ['ru'],
    playerPrefix: 'mw_',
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
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'none',
    rewardsVisits: true,
    sells: 'goods',
    sellsChances: true,
    priceShare: 20 / 75,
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
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  override calcChannel(options: ChannelOptions = {}): string {
    const channel = super.calcChannel(options);
    // A channel already found wins. An empty referrer must end the search here, since the URL
    // constructor throws on an empty string.
    if (channel || !document.referrer) return channel;
    // Only the query of the referrer is searched, question mark included: one that ends in
    // "/app?ref=abc" passes on "?ref=abc".
    return super.calcChannel({ source: new URL(document.referrer).search });
  }
}
