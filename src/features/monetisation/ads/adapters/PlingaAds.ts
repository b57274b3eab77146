/*
 * Plays rewarded and interstitial adverts through the object that the Plinga page provides. Only a
 * rewarded one that succeeds ends with CODE_REWARD.
 */
import { Plinga } from '../../../../boot/platform/channels/Plinga.ts';
import { page } from '../../../../boot/platform/kits.ts';
import { textKey } from '../../../../boot/resources/names.ts';
import { mirvane } from '../../../../mirvane.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_REWARD,
  INTERSTITIAL,
  type PlayCallback,
  REWARDED,
} from '../AdsPlugin.ts';
import { advertRules, showManyInterstitials } from '../advertRules.ts';
import { eCPM } from './eCPM.ts';

export class PlingaAds extends AdsPlugin {
  constructor() {
    super();
    advertRules.types = [REWARDED, INTERSTITIAL];
    showManyInterstitials('4 minutes');
  }

  static isAppropriate(): boolean {
    return mirvane.platform.oneOf(Plinga);
  }

  override init(done: () => void): void {
    mirvane.whenAllInitialized(() => {
      // The page's object is looked for only after everything else is initialised. Where it is
      // missing, done is not called and the plugin does not report itself ready.
      if (page.plingaAds) done();
    });
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    // Both kinds fail alike: the player is told, and the play ends without a code, so nothing is
    // earned.
    const fail = () => {
      mirvane.notification.create(textKey('NoAdsFound'));
      done();
    };
    if (type === REWARDED) page.plingaAds!.showRewarded(() => done(CODE_REWARD), fail);
    else page.plingaAds!.show(() => done(), fail);
  }

  override getECPM(): number {
    return eCPM.Plinga;
  }
}
