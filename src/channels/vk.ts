import { EXCHANGE_RATES } from '../boot/exchangeRates.ts';
import { MobileVk } from '../boot/platform/channels/MobileVk.ts';
import { page } from '../boot/platform/kits.ts';
import { loadSdk } from '../engine/util/page.ts';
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
import { MobileVkPayments, VKPayments } from './payments/VKPayments.ts';
import { FakeVkBridge } from './portals/FakeVkBridge.ts';
import { MobileVkSocial } from './portals/MobileVkSocial.ts';
import { VKSocial } from './portals/VKSocial.ts';
import { vkBridgeScript } from './portals/vkBridgeScript.ts';

const formatOf = (type: AdvertType) => ({ ad_format: type === REWARDED ? 'reward' : 'interstitial' });

/** VK in a browser. */
class VKAds extends AdsPlugin {
  override readonly types: readonly AdvertType[] = [REWARDED, INTERSTITIAL];

  override init(done: () => void): void {
    const { url, ...options } = vkBridgeScript;
    loadSdk(url, {
      ...options,
      onSuccess: done,
      onFailure: () => {
        page.vkBridge ??= FakeVkBridge;
      },
    });
  }

  protected ask(method: string, parameters: object, isGood: (answer: Record<string, unknown>) => boolean) {
    return page.vkBridge!.send(method, parameters).then(isGood, () => false);
  }

  protected hasAd(type: AdvertType): Promise<boolean> {
    return this.ask('VKWebAppCheckNativeAds', formatOf(type), ({ result }) => result === true);
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    void this.hasAd(type).then((isThere) => done(isThere ? CODE_SUCCEED : CODE_FAILED, true));
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    void this.ask('VKWebAppShowNativeAds', formatOf(type), ({ result }) => result === true).then((isSeen) =>
      done(isSeen ? CODE_REWARD : undefined),
    );
  }

  override getECPM(): number {
    return 60 / EXCHANGE_RATES.RUB;
  }
}

/** The network's own app on phones. */
class VKAppAds extends VKAds {
  override readonly types = [REWARDED] as const;

  override init(done: () => void): void {
    mirvane.social.whenInitialized('vkappads', done);
  }

  protected override hasAd(): Promise<boolean> {
    return this.ask('VKWebAppGetAds', {}, ({ type }) => type === 'promo');
  }

  override getECPM(): number {
    return 90 / EXCHANGE_RATES.RUB;
  }
}

const isInApp = () => mirvane.platform.oneOf(MobileVk) && mirvane.social.getPlatform?.() !== 'html5_mobile';

export const channel: Channel = {
  social: () => (mirvane.platform.oneOf(MobileVk) ? new MobileVkSocial() : new VKSocial()),
  payments: () => (mirvane.platform.oneOf(MobileVk) ? new MobileVkPayments() : new VKPayments()),
  adverts: () => (isInApp() ? new VKAppAds() : new VKAds()),
};
