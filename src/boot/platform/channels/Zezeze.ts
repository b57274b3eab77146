/*
 * Describes the build for partner portals by a source name and traits alone; how it starts and
 * behaves is left to Platform.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** The build for partner portals, without a server. */
export class Zezeze extends Platform {
  static override readonly source = 'zezeze';

  /**
   * Accounts, sign-in and help desk are all "none" and nothing is sold, yet sharing stays on.
   * Events still go to Firebase and Facebook, but not to the "game" listener. The table stands
   * alone, so a trait added to the type has to be given a value here as well if it is required.
   */
  static readonly traits: Traits = {
    storagePrefix: '_nosocial',
    languages: ['en'],
    playerPrefix: '',
    pushes: undefined,
    minFrameSize: 150,
    server: 'reports',
    files: 'host',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'none',
    signIn: 'none',
    canAskFriends: false,
    canShare: true,
    isForPassersBy: false,
    helpDesk: 'none',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'atEnd',
    rewardsVisits: true,
    sells: 'nothing',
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
    listeners: ['firebase', 'facebook'],
    adjust: 'shared',
  };
}
