/*
 * Lets the Plinga portal stop and continue the game. While the platform starts, two functions are
 * put on the page for the portal to call, and each passes the call to the director. No kit is
 * loaded, so the start finishes at once.
 */
import { director } from '../../../engine/Director.ts';
import { page } from '../kits.ts';
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

export class Plinga extends Platform {
  static override readonly source = 'plng';

  static readonly traits: Traits = {
    storagePrefix: '_plinga',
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
    signIn: 'portal',
    canAskFriends: false,
    canShare: false,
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
    hasOnlyOwnAdverts: true,
    advertKits: [],
    tellsAdvertEnd: false,
    rewardsLeftAdverts: true,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  protected override init(done: () => void): void {
    // Both handlers are in place before done is called, so the portal can already pause the game
    // when the start goes on. The arrow functions keep the director as the receiver of the call,
    // which handing over the bare methods would lose.
    page.plingaPause = () => director.pause();
    page.plingaResume = () => director.resume();
    done();
  }

  override isFullscreenAvailable(): boolean {
    return false;
  }
}
