/*
 * Puts together what the game needs at Plinga: the social part, the payments and the adverts, each
 * created when the channel is asked for it. An advert is played by the kit in the page and ends in
 * one callback, with the reward code only when a rewarded one succeeds.
 */
import { EXCHANGE_RATES } from '../boot/exchangeRates.ts';
import { page } from '../boot/platform/kits.ts';
import { textKey } from '../boot/resources/names.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_REWARD,
  INTERSTITIAL,
  type PlayCallback,
  REWARDED,
} from '../features/monetisation/ads/AdsPlugin.ts';
import { showManyInterstitials } from '../features/monetisation/ads/advertRules.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';
import { PlingaPayments } from './payments/gamePortals.ts';
import { PlingaSocial } from './portals/PlingaSocial.ts';

class PlingaAds extends AdsPlugin {
  override readonly types = [REWARDED, INTERSTITIAL] as const;
  override readonly interstitialRules = showManyInterstitials('4 minutes');

  override init(done: () => void): void {
    // Without the kit, done is never called. Playing relies on this when it uses the kit
    // unchecked.
    mirvane.whenAllInitialized(() => {
      if (page.plingaAds) done();
    });
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    // Calling done without a code lets the game go on but gives no reward.
    const fail = () => {
      mirvane.notification.create(textKey('NoAdsFound'));
      done();
    };
    if (type === REWARDED) page.plingaAds!.showRewarded(() => done(CODE_REWARD), fail);
    else page.plingaAds!.show(() => done(), fail);
  }

  override getECPM(): number {
    // In priceTexts prices are multiplied by this rate to get euros, so dividing leads back: a
    // rate of 0.5 would give 1.7.
    return 0.85 / EXCHANGE_RATES.EUR;
  }
}

export const channel: Channel = {
  social: () => new PlingaSocial(),
  adverts: () => new PlingaAds(),
  payments: () => new PlingaPayments(),
};
