/*
 * Adapts VKAds to the mobile app: it offers rewarded adverts only, waits for the social kit
 * instead of loading the bridge script, and asks about adverts with another method.
 */
import { MobileVk } from '../../../../boot/platform/channels/MobileVk.ts';
import { mirvane } from '../../../../mirvane.ts';
import { REWARDED } from '../AdsPlugin.ts';
import { advertRules } from '../advertRules.ts';
import { eCPM } from './eCPM.ts';
import { VKAds } from './VKAds.ts';

/** The network's own app on phones. */
export class VKAppAds extends VKAds {
  constructor() {
    super();
    // Has to follow super(), which puts both types into the same shared rules.
    advertRules.types = [REWARDED];
  }

  static override isAppropriate(): boolean {
    // Where getPlatform is missing the comparison holds, so the channel alone decides.
    return mirvane.platform.oneOf(MobileVk) && mirvane.social.getPlatform?.() !== 'html5_mobile';
  }

  override init(done: () => void): void {
    mirvane.social.whenInitialized('vkappads', done);
  }

  protected override hasAd(): Promise<boolean> {
    return this.ask('VKWebAppGetAds', {}, ({ type }) => type === 'promo');
  }

  override getECPM(): number {
    return eCPM.VK_APP;
  }
}
