/*
 * Describes the Kongregate web channel: one full table of traits, and an override that rules out
 * full screen. The rest of its behaviour is that of Platform.
 */
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

export class Kongregate extends Platform {
  static override readonly source = 'kongregate';

  /**
   * As on the other web pages that take files from the server, the game may be reloaded. There are
   * no pushes and no advert kits here, while friends can be asked and posts can be shared.
   */
  static readonly traits: Traits = {
    storagePrefix: '_kongregate',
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
    accounts: 'network',
    signIn: 'button',
    canAskFriends: true,
    canShare: true,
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
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  /**
   * A fixed answer that does not depend on what the browser can do.
   */
  override isFullscreenAvailable(): boolean {
    return false;
  }
}
