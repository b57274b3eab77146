/*
 * Plays adverts of the Yandex kit and turns its callbacks into one answer for each play. A reward
 * needs two things: onRewarded before onClose, and an advert that has really opened.
 */
import { Yandex } from '../../../../boot/platform/channels/Yandex.ts';
import { page } from '../../../../boot/platform/kits.ts';
import { mirvane } from '../../../../mirvane.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_REWARD,
  INTERSTITIAL,
  type PlayCallback,
  REWARDED,
} from '../AdsPlugin.ts';
import { advertRules } from '../advertRules.ts';
import { eCPM } from './eCPM.ts';

export class YandexAds extends AdsPlugin {
  /** Only what the kit has opened can be earned. */
  private isOpen = false;

  constructor() {
    super();
    advertRules.types = [REWARDED, INTERSTITIAL];
  }

  static isAppropriate(): boolean {
    return mirvane.platform.oneOf(Yandex);
  }

  override init(done: () => void): void {
    mirvane.social.whenInitialized('yandexads', done);
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    let isEarned = false;
    // Cleared for each play, or the last advert's opening would count for this one. It is not
    // cleared on closing, so finish() can still read it afterwards.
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

  /**
   * A play may be reported as rewarded though the kit never called onOpen; then it is passed on as
   * unrewarded.
   */
  override finish(type: AdvertType, isRewarded: boolean): void {
    super.finish(type, isRewarded && this.isOpen);
  }

  override getECPM(): number {
    return eCPM.Yandex;
  }
}
