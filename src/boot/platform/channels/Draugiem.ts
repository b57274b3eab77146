/*
 * Describes the Draugiem channel through static values alone; its behaviour is that of Platform.
 * The languages are Latvian and Russian, and they stand with the storage prefix as statics of the
 * class.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

export class Draugiem extends Platform {
  static override readonly source = 'draugiem';
  static override readonly storagePrefix = '_draugiem';
  static override readonly languages = ['lv', 'ru'];

  /**
   * Storage prefix and languages are not repeated in this table, unlike in channels that keep them
   * here. As a web page, the game may be reloaded, which the native app channels rule out.
   */
  static readonly traits: Traits = {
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
    canLeaveStore: false,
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
}
