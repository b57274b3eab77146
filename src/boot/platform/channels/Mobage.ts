/*
 * Describes the Mobage browser channel: a full table of traits, five tactical moves and no full
 * screen. It is set up for Japanese players, with 'ja' as its only language.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** Mobage in a browser. */
export class Mobage extends Platform {
  static override readonly source = 'mbga';

  /**
   * Several values part from those of the other web channels: the page height is a fixed 860
   * instead of following the screen or window, the ground is not baked, coins are sold beside
   * goods, and chances are not sold.
   */
  static readonly traits: Traits = {
    storagePrefix: '_mbga',
    languages: ['ja'],
    playerPrefix: 'mb_',
    pushes: 'server',
    minFrameSize: 150,
    server: 'deployment',
    files: 'server',
    canReload: true,
    pageHeight: 860,
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: false,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: true,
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

  override readonly tacticalMoves = 5;

  /**
   * Answers no whatever the browser supports.
   */
  override isFullscreenAvailable(): boolean {
    return false;
  }
}
