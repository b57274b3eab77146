/*
 * Checks for and shows VK's adverts by sending messages over its bridge script. Each request goes
 * through ask(), which boils the answer down to true or false; _cache() and _playAd() turn that
 * into the codes of AdsPlugin. A subclass can ask another question in hasAd() and keep the rest.
 */
import { VKPlatform } from '../../../../boot/platform/channels/VKPlatform.ts';
import { KIT_URLS, page } from '../../../../boot/platform/kits.ts';
import { loadSdk } from '../../../../engine/util/page.ts';
import { mirvane } from '../../../../mirvane.ts';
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
} from '../AdsPlugin.ts';
import { advertRules } from '../advertRules.ts';
import { eCPM } from './eCPM.ts';

/** Of the script in the version that the address names: nothing else runs. */
const BRIDGE_HASH = 'sha384-ZHTc9MHcfVPMh01uETIa4Fo0LeD5x71t78NEnkdmI4PFsSuK2bMrMApJFF2eAFGd';

const formatOf = (type: AdvertType) => ({ ad_format: type === REWARDED ? 'reward' : 'interstitial' });

/** VK in a browser. */
export class VKAds extends AdsPlugin {
  constructor() {
    super();
    advertRules.types = [REWARDED, INTERSTITIAL];
  }

  static isAppropriate(): boolean {
    return mirvane.platform.oneOf(VKPlatform);
  }

  override init(done: () => void): void {
    // The browser checks the hash of a script from another origin only if it is fetched with
    // crossorigin, so the two options belong together. A script that does not match BRIDGE_HASH
    // does not run and counts as a failure, without calling done.
    loadSdk(KIT_URLS.vkBridge, {
      crossorigin: true,
      attrs: { integrity: BRIDGE_HASH },
      onSuccess: done,
      onFailure: () => {
        // Whoever calls it gets a refusal.
        page.vkBridge ??= { send: () => Promise.reject(new Error('no bridge')) };
      },
    });
  }

  /**
   * A rejected request becomes false, so callers need no error branch of their own. The bridge
   * must have been set by init() before.
   */
  protected ask(method: string, parameters: object, isGood: (answer: Record<string, unknown>) => boolean) {
    return page.vkBridge!.send(method, parameters).then(isGood, () => false);
  }

  protected hasAd(type: AdvertType): Promise<boolean> {
    return this.ask('VKWebAppCheckNativeAds', formatOf(type), ({ result }) => result === true);
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    // The handle is just true, because the bridge shows an advert by its format and needs nothing
    // from the load.
    void this.hasAd(type).then((isThere) => done(isThere ? CODE_SUCCEED : CODE_FAILED, true));
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    void this.ask('VKWebAppShowNativeAds', formatOf(type), ({ result }) => result === true).then((isSeen) =>
      done(isSeen ? CODE_REWARD : undefined),
    );
  }

  override getECPM(): number {
    return eCPM.VK;
  }
}
