/*
 * Describes Mobage on phones through its traits and gives it its own number of tactical moves. The
 * traits belong to the class and can be read without an instance, while the moves belong to each
 * instance.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** Mobage on phones. */
export class SPMobage extends Platform {
  static override readonly source = 'sp_mbga';

  static readonly traits: Traits = {
    storagePrefix: '_sp_mbga',
    languages: ['ja'],
    playerPrefix: 'mb_',
    pushes: undefined,
    minFrameSize: 150,
    server: 'page',
    files: 'server',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: true,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: false,
    isForPassersBy: false,
    helpDesk: 'answers',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'beside',
    rewardsVisits: true,
    sells: 'goodsAndCoins',
    sellsChances: false,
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
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  /**
   * An instance field is set after the constructor of the base class has run, so code in that
   * constructor would not yet see the 5.
   */
  override readonly tacticalMoves = 5;
}
