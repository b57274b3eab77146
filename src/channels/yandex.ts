import { EXCHANGE_RATES } from '../boot/exchangeRates.ts';
import { page } from '../boot/platform/kits.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_REWARD,
  INTERSTITIAL,
  type PlayCallback,
  REWARDED,
} from '../features/monetisation/ads/AdsPlugin.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';
import { YandexPayments } from './payments/YandexPayments.ts';
import { YandexSocial } from './portals/YandexSocial.ts';

class YandexAds extends AdsPlugin {
  override readonly types = [REWARDED, INTERSTITIAL] as const;
  /** The kit has opened the advert; without that there is no reward for it. */
  private isOpen = false;

  override init(done: () => void): void {
    mirvane.social.whenInitialized('yandexads', done);
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    let isEarned = false;
    this.isOpen = false;
    const callbacks = {
      onOpen: () => {
        this.isOpen = true;
      },
      onRewarded: () => {
        isEarned = true;
      },
      onClose: () => done(isEarned ? CODE_REWARD : undefined),
      onError: (error: unknown) => {
        console.log('Yandex advert failed', error);
        done();
      },
    };
    const { adv } = page.ysdk!;
    if (type === REWARDED) adv.showRewardedVideo({ callbacks });
    else adv.showFullscreenAdv({ callbacks });
  }

  override finish(type: AdvertType, isRewarded: boolean): void {
    super.finish(type, isRewarded && this.isOpen);
  }

  override getECPM(): number {
    return 47 / EXCHANGE_RATES.RUB;
  }
}

/** Games that are tried out there. */
const WITH_DEBUG_MODE = ['sornel', 'fennick', 'drovane'];

function createSocial(): YandexSocial {
  const { config } = mirvane;
  if (!WITH_DEBUG_MODE.includes(config.name)) config.debugMode = false;
  return new YandexSocial();
}

export const channel: Channel = {
  social: createSocial,
  adverts: () => new YandexAds(),
  payments: () => new YandexPayments(),
};
