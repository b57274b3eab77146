import { KIT_URLS, page } from '../boot/platform/kits.ts';
import { director } from '../engine/Director.ts';
import { loadSdk } from '../engine/util/page.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_FAILED,
  CODE_REWARD,
  CODE_SUCCEED,
  type LoadCallback,
  type PlayCallback,
  REWARDED,
} from '../features/monetisation/ads/AdsPlugin.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';
import { XsollaPayments } from './payments/XsollaPayments.ts';
import { XsollaSocial } from './portals/XsollaSocial.ts';

/** Breaks with adverts in a web page. */
class GoogleWebAds extends AdsPlugin {
  override readonly expiration = Number.POSITIVE_INFINITY;
  private done: PlayCallback | undefined;

  constructor() {
    super(true);
  }

  override init(done: () => void): void {
    const { adBreaksClient, debugMode } = mirvane.config;
    loadSdk(KIT_URLS.adBreaks, {
      crossorigin: true,
      attrs: {
        'data-ad-client': adBreaksClient ?? '',
        'data-ad-frequency-hint': '5s',
        ...(debugMode ? { 'data-adbreak-test': 'on' } : {}),
      },
      onSuccess: () => this.push({ preloadAdBreaks: 'on', sound: 'on', onReady: done }),
      onFailure: () => console.log('No ad breaks'),
    });
  }

  private push(command: object): void {
    page.adsbygoogle ??= [];
    page.adsbygoogle.push(command);
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    if (type !== REWARDED) return;
    let isEarned = false;
    this.push({
      name: type,
      type: 'reward',
      beforeAd: () => director.pause(),
      afterAd: () => director.resume(),
      beforeReward: (show: () => void) => done(CODE_SUCCEED, show),
      adViewed: () => {
        isEarned = true;
      },
      adDismissed: () => {
        isEarned = false;
      },
      adBreakDone: () => {
        const { done: endPlay } = this;
        this.done = undefined;
        if (endPlay) endPlay(isEarned ? CODE_REWARD : undefined);
        else done(CODE_FAILED);
      },
    });
  }

  protected override _playAd(type: AdvertType, handle: unknown, done: PlayCallback): void {
    if (typeof handle !== 'function' || type !== REWARDED) {
      done();
      return;
    }
    this.done = done;
    handle();
  }

  override getECPM(): number {
    return 3.3;
  }
}

export const channel: Channel = {
  social: () => new XsollaSocial(),
  adverts: () => new GoogleWebAds(),
  payments: () => new XsollaPayments(),
};
