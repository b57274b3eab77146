/*
 * Sets the traits of the Mygames launcher and connects reviews and fullscreen to what the
 * surroundings offer. A review goes through the client object on the page with an id from the
 * game's configuration, while fullscreen depends on a helper that the base class looks up.
 */
import { mirvane } from '../../../mirvane.ts';
import { logEvent } from '../../logEvent.ts';
import { page } from '../kits.ts';
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

/** The Mygames desktop launcher. */
export class Mygames extends Platform {
  static override readonly source = 'mygames';

  static readonly traits: Traits = {
    storagePrefix: '',
    languages: ['ru'],
    playerPrefix: '',
    pushes: undefined,
    minFrameSize: 150,
    server: 'deployment',
    files: 'app',
    canReload: false,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'network',
    signIn: 'button',
    canAskFriends: false,
    canShare: true,
    isForPassersBy: false,
    helpDesk: 'open',
    hasCommunity: false,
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
    listeners: ['game'],
    adjust: 'none',
  };

  override canReview(): boolean {
    return true;
  }

  override requestReview(): void {
    // Without the client object the call is skipped, and a configuration without a mygames part
    // passes undefined as the id. The event below is logged in either case, so it counts requests
    // and not finished reviews.
    page.mygamesClient?.showReview(mirvane.config.mygames?.gcId);
    logEvent('social_review_true');
  }

  override isFullscreenAvailable(): boolean {
    // Asked anew at each call, so nothing is remembered between calls.
    return this.getFullscreener() !== undefined;
  }
}
