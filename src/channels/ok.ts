/*
 * Shows the network's adverts and supplies its social and payments objects. OKAds registers a
 * listener at the platform under the name of a kit method, calls that method, and turns the result
 * and data that come back into the codes of AdsPlugin. A showing can report that it is ready
 * before it reports its end, so the listener is registered again until something else arrives.
 */
import { isOkApp } from '../boot/address.ts';
import { EVENTS } from '../boot/base/events.ts';
import { EXCHANGE_RATES } from '../boot/exchangeRates.ts';
import { logEvent } from '../boot/logEvent.ts';
import { MobileOK } from '../boot/platform/channels/MobileOK.ts';
import type { OKPlatform } from '../boot/platform/channels/OKPlatform.ts';
import { page } from '../boot/platform/kits.ts';
import { textKey } from '../boot/resources/names.ts';
import { throwAsync } from '../engine/util/throwAsync.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_FAILED,
  CODE_REWARD,
  CODE_SUCCEED,
  INTERSTITIAL,
  type LoadCallback,
  type PlayCallback,
  REWARDED,
} from '../features/monetisation/ads/AdsPlugin.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';
import { OKPayments } from './payments/OKPayments.ts';
import { OKSocial } from './portals/OKSocial.ts';

/**
 * Answers are sorted by their data with these three lists. Being ready is only a step on the way;
 * the other two lists end an interstitial.
 */
const READY: readonly unknown[] = ['ad_prepared', 'ready'];
const SEEN: readonly unknown[] = ['ad_shown', 'complete'];
const NOT_SEEN: readonly unknown[] = ['no_ads', 'skip'];

class OKAds extends AdsPlugin {
  override readonly types = [REWARDED, INTERSTITIAL] as const;
  private readonly loggedEvents = new Set<string>();

  constructor() {
    super(true);
  }

  override init(done: () => void): void {
    // done is called only when the kit has what is needed; otherwise it is left uncalled.
    mirvane.whenAllInitialized(() => {
      if (this.isKitReady()) done();
    });
  }

  /** Inside of the network's own app not every phone can show them. */
  private isKitReady(): boolean {
    const { showAd, showLoadedAd, isNativeAdsSupported } = page.FAPI?.UI ?? {};
    // Inside the app the kit must also have isNativeAdsSupported and it must agree. Elsewhere the
    // two methods for showing are enough.
    const isInApp = mirvane.platform.oneOf(MobileOK) && isOkApp();
    return !!showAd && !!showLoadedAd && (!isInApp || !!isNativeAdsSupported?.());
  }

  /** The kit answers a call once. */
  private listen(method: string, onAnswer: (result: unknown, data: unknown) => void): void {
    (mirvane.platform as OKPlatform).listeners.set(method, (result, data) => {
      const event = `${EVENTS.STATS.OKADS.RESULT}${result}_${data}`;
      // Each pair of result and data is logged once per object, while onAnswer hears of every
      // answer.
      if (!this.loggedEvents.has(event)) logEvent(event);
      this.loggedEvents.add(event);
      onAnswer(result, data);
    });
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    // Interstitials are reported as loaded without asking the kit, since showAd is called for them
    // directly. Only rewarded adverts go through loadAd.
    if (type === INTERSTITIAL) {
      done(CODE_SUCCEED, true);
      return;
    }
    this.listen('loadAd', (result, data) => {
      if (result === 'error') done(CODE_FAILED);
      else if (READY.includes(data)) done(CODE_SUCCEED, true);
    });
    page.FAPI!.UI.loadAd!();
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    const method = type === REWARDED ? 'showLoadedAd' : 'showAd';
    // listen and answer refer to each other, which works because neither runs before both are
    // defined. For an interstitial, 'ad_prepared' registers the listener again, and a following
    // 'ad_shown' calls done.
    const listen = () => this.listen(method, answer);
    const answer = (result: unknown, data: unknown) => {
      if (result !== 'error' && READY.includes(data)) listen();
      else if (type === REWARDED) this.endRewarded(result, data, done);
      else if (result === 'error' || SEEN.includes(data) || NOT_SEEN.includes(data)) done();
      else reportUnknown(type, result, data);
    };
    // The listener is set before the kit is called, so that even an immediate answer finds it.
    mirvane.platform.exitFullscreen(() => {
      listen();
      page.FAPI!.UI[method]!();
    });
  }

  private endRewarded(result: unknown, data: unknown, done: PlayCallback): void {
    // An error never brings the reward. With 'skip' it ends silently, with other data the player
    // is told that there are no adverts. CODE_REWARD needs data from SEEN.
    if (result === 'error') {
      if (data !== 'skip') mirvane.notification.create(textKey('NoAdsFound'));
      done();
    } else if (SEEN.includes(data)) done(CODE_REWARD);
    else reportUnknown(REWARDED, result, data);
  }

  override getECPM(): number {
    // The sum is divided by the rate of the rouble: at a rate of 100, 58 would become 0.58 and 50
    // would become 0.5.
    return (mirvane.platform.oneOf(MobileOK) ? 58 : 50) / EXCHANGE_RATES.RUB;
  }
}

function reportUnknown(type: AdvertType, result: unknown, data: unknown): void {
  throwAsync(`${EVENTS.STATS.OKADS.PLAY}${type} ${result} data: ${data}`, 'DebugMessage');
}

export const channel: Channel = {
  social: () => new OKSocial(),
  adverts: () => new OKAds(),
  payments: () => new OKPayments(),
};
