/*
 * Shows adverts through the gdsdk object on the portal's page. Loading is answered by a promise,
 * but the end of an advert arrives as an event of the platform. _playAd therefore keeps the
 * callback in a field, where onEvent finds it.
 */
import { EXCHANGE_RATES } from '../boot/exchangeRates.ts';
import type { GDCom, PortalEvent } from '../boot/platform/channels/GDCom.ts';
import { page } from '../boot/platform/kits.ts';
import { textKey } from '../boot/resources/names.ts';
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
import { showManyInterstitials } from '../features/monetisation/ads/advertRules.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';

/** Each of these ends an advert, also when the player has left it. */
const ENDS = ['USER_CLOSE', 'SKIPPED', 'ALL_ADS_COMPLETED', 'COMPLETE'];

class GDComAds extends AdsPlugin {
  override readonly types = [REWARDED, INTERSTITIAL] as const;
  override readonly interstitialRules = showManyInterstitials('5 minutes');
  private play: { type: AdvertType; done: PlayCallback } | undefined;

  override init(done: () => void): void {
    mirvane.whenAllInitialized(() => {
      // Without the kit done is never called. The later uses of gdsdk rely on this check.
      if (!page.gdsdk) return;
      (mirvane.platform as GDCom).eventListener = (event) => this.onEvent(event);
      done();
    });
  }

  /** The portal has none for developers. */
  protected override _cache(type: AdvertType, done: LoadCallback): void {
    if (mirvane.config.debugMode) done(CODE_FAILED);
    else
      page.gdsdk!.preloadAd(type).then(
        () => done(CODE_SUCCEED, true),
        () => done(CODE_FAILED),
      );
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    this.play = { type, done };
    // Only a refusal is handled here, and it ends the play without a code. The reward comes from
    // onEvent.
    page.gdsdk!.showAd(type).catch(() => done());
  }

  private onEvent({ name, message }: PortalEvent): void {
    // The field is not emptied after an advert, so adIsRunning has to tell a running one from a
    // past one.
    if (!this.play || !this.adIsRunning(this.play.type)) return;
    if (name === 'LOG' && /ad.?error/i.test(message ?? ''))
      mirvane.notification.create(textKey('NoAdsFound'));
    if (ENDS.includes(name)) this.play.done(CODE_REWARD);
  }

  override getECPM(): number {
    // Divides by the euro rate: a rate of 0.5 would give 1.7.
    return 0.85 / EXCHANGE_RATES.EUR;
  }
}

export const channel: Channel = { adverts: () => new GDComAds() };
