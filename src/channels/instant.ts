/*
 * Serves Facebook's instant games with a social part, payments and the adverts written here.
 * _cache loads an advert and passes it on as a handle, which _playAd later receives and shows.
 * Failures of both steps are sorted by their code into events, and those other than expected ones
 * also mark the play session.
 */
import { EVENTS } from '../boot/base/events.ts';
import { logEvent } from '../boot/logEvent.ts';
import { Instant } from '../boot/platform/channels/Instant.ts';
import { type InstantAdvert, page } from '../boot/platform/kits.ts';
import { countPendingRequests, pendingRequests } from '../boot/platform/pendingRequests.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_FAILED,
  CODE_REWARD,
  CODE_SUCCEED,
  type LoadCallback,
  type PlayCallback,
} from '../features/monetisation/ads/AdsPlugin.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';
import { InstantPayments } from './payments/InstantPayments.ts';
import { InstantSocial } from './portals/InstantSocial.ts';

interface KitError {
  code?: string;
  message?: string;
}

const { ADS_LOAD, ADS_PLAY } = EVENTS.STATS.INSTANT;
const METHODS = { rewarded: 'getRewardedVideoAsync', interstitial: 'getInterstitialAdAsync' } as const;
/**
 * Codes in these two lists are logged under their own names; a code outside them goes to
 * throwAsync with its message.
 */
const LOAD_CODES = [
  ...['INVALID_OPERATION', 'ADS_FREQUENT_LOAD', 'ADS_TOO_MANY_INSTANCES', 'ADS_NO_FILL'],
  ...['NETWORK_FAILURE', 'UNKNOWN', 'CLIENT_UNSUPPORTED_OPERATION', 'INVALID_PARAM'],
];
const PLAY_CODES = [
  ...['ADS_NOT_LOADED', 'INVALID_PARAM', 'NETWORK_FAILURE', 'INVALID_OPERATION', 'RATE_LIMITED'],
  ...['USER_INPUT', 'PAYMENTS_NOT_INITIALIZED', 'ADS_EXPIRED', 'UNKNOWN'],
];

class InstantAds extends AdsPlugin {
  /** The kit gives out only a few: one that has not loaded is tried again. */
  private readonly adInstances = new Map<AdvertType, InstantAdvert>();

  constructor() {
    super(true);
  }

  override isForNewPlayers(): boolean {
    return Instant.PLATFORMS_IOS.includes(mirvane.config.platform ?? '');
  }

  override init(done: () => void): void {
    mirvane.whenAllInitialized(() => {
      // Rewarded videos decide whether the plugin starts at all. Support for interstitials is
      // checked only when one is to be loaded.
      if (canCall(METHODS.rewarded)) done();
    });
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    if (!canCall(METHODS[type])) {
      done(CODE_FAILED);
      return;
    }
    // A loaded advert leaves the map, so the next call asks the kit for a new one instead of
    // loading the same one again.
    this.loadInstance(type).then(
      (advert) => {
        this.adInstances.delete(type);
        this.loadErrorCode = undefined;
        done(CODE_SUCCEED, advert);
      },
      (error: KitError) => {
        this.reportLoadError(error);
        done(CODE_FAILED);
      },
    );
  }

  private async loadInstance(type: AdvertType): Promise<InstantAdvert> {
    const slot = mirvane.config.instantAds?.[type] ?? '';
    const advert = this.adInstances.get(type) ?? (await page.FBInstant![METHODS[type]]!(slot));
    // Stored before loading, so that an advert whose loading fails is still there for the next
    // try. If the kit gives out none, nothing is stored.
    this.adInstances.set(type, advert);
    await advert.loadAsync();
    return advert;
  }

  private reportLoadError({ code = '', message }: KitError): void {
    // Having no advert to offer does not count as an error of the day, though it is still logged
    // and kept in loadErrorCode. An unlisted code leaves loadErrorCode as it was.
    if (code !== 'ADS_NO_FILL') reportErrorOfDay();
    if (LOAD_CODES.includes(code)) {
      logEvent(ADS_LOAD + code);
      this.loadErrorCode = code;
    } else throwAsync(`${ADS_LOAD}${code} message: ${message}`, 'DebugMessage');
  }

  /** Not while another dialogue of the kit is open. */
  override playAd(type: AdvertType, onEnd: (isRewarded: boolean) => void): void {
    if (pendingRequests() > 0) onEnd(false);
    else super.playAd(type, onEnd);
  }

  protected override _playAd(_type: AdvertType, handle: unknown, done: PlayCallback): void {
    // Showing counts as a pending request, which is what playAd looks at before it starts another.
    countPendingRequests((handle as InstantAdvert).showAsync()).then(
      () => done(CODE_REWARD),
      (error: KitError) => {
        reportPlayError(error);
        done();
      },
    );
  }

  override getECPM(): number {
    return 3.3;
  }
}

function canCall(method: string): boolean {
  // False without the kit, or with one that cannot list its methods. This guards the use of
  // FBInstant in loadInstance.
  return page.FBInstant?.getSupportedAPIs?.().includes(method) ?? false;
}

function reportErrorOfDay(): void {
  mirvane.playSession.set(EVENTS.STATS.REWARDED_ERROR_DAU, true);
}

/**
 * USER_INPUT is logged but is no error of the day. PENDING_REQUEST is not in the list, so it goes
 * to throwAsync, yet it keeps its name in the log; another unlisted code, or none, is logged as
 * OTHER.
 */
function reportPlayError({ code = '', message }: KitError): void {
  if (code !== 'USER_INPUT') reportErrorOfDay();
  const isPending = code === 'PENDING_REQUEST';
  const isKnown = PLAY_CODES.includes(code);
  if (!isKnown) throwAsync(`${ADS_PLAY}${code} message: ${message}`, 'DebugMessage');
  logEvent(ADS_PLAY + (isKnown || isPending ? code : 'OTHER'));
}

export const channel: Channel = {
  social: () => new InstantSocial(),
  adverts: () => new InstantAds(),
  payments: () => new InstantPayments(),
};
