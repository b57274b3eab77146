/*
 * Describes a site with accounts of its own through its traits, and asks for a window when the
 * player signs in. All else is inherited from Platform.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** The site with its own sign-in. */
export class Xsolla extends Platform {
  static override readonly source = 'xsolla';

  /**
   * Accounts are the site's own and the subscription is of the "trial" kind. Events go to five
   * listeners, among them the web variant of Firebase and the Facebook pixel.
   */
  static readonly traits: Traits = {
    storagePrefix: '_xsolla',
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
    soundFromApp: false,
    accounts: 'site',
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
    subscription: 'trial',
    subscriptionOffers: '3 day',
    spellsOutPrices: false,
    lottery: 'own',
    livesOnAdverts: false,
    hasOnlyOwnAdverts: false,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game', 'firebase', 'webFirebase', 'facebook', 'facebookPixel'],
    adjust: 'shared',
  };

  /**
   * A fixed answer that doesn't depend on the player or on the state of the sign-in.
   */
  override needWindowForLogin(): boolean {
    return true;
  }
}
