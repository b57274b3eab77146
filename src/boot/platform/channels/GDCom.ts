/*
 * Runs the game on the GameDistribution portal: it loads the portal's kit, then pauses and resumes
 * the game as the portal's events demand. Start-up goes from initialize to init, and done is
 * called whether or not the kit loads. Every event passes through onEvent, which steers the
 * director first and then calls the replaceable eventListener.
 */
import { director } from '../../../engine/Director.ts';
import { loadSdk } from '../../../engine/util/page.ts';
import { mirvane } from '../../../mirvane.ts';
import { isLocalhost, isStaging } from '../../address.ts';
import { logEvent } from '../../logEvent.ts';
import { KIT_URLS, page } from '../kits.ts';
import { Platform } from '../Platform.ts';
import type { Traits } from '../Traits.ts';

export interface PortalEvent {
  name: string;
  message?: string;
}

/** The GameDistribution portal. */
export class GDCom extends Platform {
  static override readonly source = 'gdcom';

  static readonly traits: Traits = {
    storagePrefix: '_plinga',
    languages: ['en'],
    playerPrefix: '',
    pushes: undefined,
    minFrameSize: 150,
    server: 'deployment',
    files: 'host',
    canReload: true,
    pageHeight: 'screen',
    asksToTurn: false,
    rebuildsUnturned: true,
    bakesGround: true,
    soundFromApp: false,
    accounts: 'none',
    signIn: 'portal',
    canAskFriends: false,
    canShare: true,
    isForPassersBy: true,
    helpDesk: 'none',
    hasCommunity: false,
    hasAbout: false,
    likeButtons: 'none',
    storeLinks: 'atEnd',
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
    livesOnAdverts: true,
    hasOnlyOwnAdverts: true,
    advertKits: [],
    tellsAdvertEnd: true,
    rewardsLeftAdverts: false,
    listeners: ['game', 'firebase', 'facebook'],
    adjust: 'shared',
  };

  override readonly avatar = '#avatars/game_distribution.png';

  /** Receives every event of the portal; the adverts take it over. */
  eventListener: (event: PortalEvent) => void = () => {};

  /** Where the portal does not serve the game there is no kit: the game starts without one. */
  override initialize(done: () => void): void {
    if (isLocalhost() || isStaging()) done();
    else super.initialize(done);
  }

  /**
   * Reached through the parent's initialize, so not on localhost or staging.
   */
  protected override init(done: () => void): void {
    // The options must be on the page before the script is loaded, because the kit reads them from
    // this global when it starts.
    page.GD_OPTIONS = {
      gameId: mirvane.config.gdcom?.appId ?? '',
      // The arrow function keeps this, and onEvent looks up eventListener anew for each event, so
      // a listener put in place later still receives them.
      onEvent: (event) => this.onEvent(event),
    };
    loadSdk(KIT_URLS.gameDistribution, {
      crossorigin: true,
      onSuccess: done,
      // A failed load is logged but does not hold the game back; it goes on without the kit.
      onFailure: () => {
        logEvent('gdcom_init_error');
        done();
      },
    });
  }

  /**
   * An SDK_GAME_PAUSE stops the director before the listener hears of it, and an SDK_GAME_START
   * sets it going before the listener runs. Other names go straight to the listener.
   */
  private onEvent(event: PortalEvent): void {
    console.log(`gdcom event ${JSON.stringify(event)}`);
    if (event.name === 'SDK_GAME_START') director.resume();
    if (event.name === 'SDK_GAME_PAUSE') director.pause();
    this.eventListener(event);
  }
}
