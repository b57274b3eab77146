import { system } from '../boot/native/system.ts';
import { webkitMessage } from '../boot/native/webkitMessage.ts';
import { type AdvertAnswers, type AdvertPlugin, page } from '../boot/platform/kits.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_FAILED,
  CODE_REWARD,
  CODE_SUCCEED,
  type LoadCallback,
  type PlayCallback,
} from '../features/monetisation/ads/AdsPlugin.ts';
import { mirvane } from '../mirvane.ts';
import type { Channel } from './Channel.ts';

const MY_TARGET = 'myTarget';

/** The iOS app takes messages and has no object of its own. */
const iosPlugin: AdvertPlugin = {
  init: () => webkitMessage('adMob', { action: 'init' }),
  cache: (name) => webkitMessage('adMob', { action: 'cache', name }),
  show: (name) => webkitMessage('adMob', { action: 'show', name }),
};

interface Play {
  success: boolean;
  done: PlayCallback;
}

/** The adverts of the app around the game. */
class WebViewAds extends AdsPlugin implements AdvertAnswers {
  private onInitCallback: (() => void) | undefined;
  private readonly onAdLoadedCallback = new Map<AdvertType, LoadCallback>();
  /** Those that the app has not ended yet, the oldest first. The game may have given one up. */
  private plays: Play[] = [];
  private savedImpressionCost: number | undefined;

  constructor(private readonly plugin: AdvertPlugin) {
    super(true);
    page.advertAnswers = this;
  }

  override isForNewPlayers(): boolean {
    return this.plugin.code === MY_TARGET;
  }

  override init(done: () => void): void {
    this.onInitCallback = done;
    if (this.plugin.code === MY_TARGET) this.plugin.init(mirvane.config.myTarget!.rewarded);
    else this.plugin.init();
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    this.onAdLoadedCallback.set(type, done);
    this.plugin.cache(type);
  }

  protected override _playAd(type: AdvertType, _handle: unknown, done: PlayCallback): void {
    this.plays.push({ success: false, done });
    this.plugin.show(type);
  }

  override getECPM(): number | undefined {
    return this.savedImpressionCost;
  }

  // ---- the app's answers

  onInit(): void {
    this.onInitCallback?.();
    this.onInitCallback = undefined;
  }

  onAdLoaded(type: AdvertType): void {
    this.endLoad(type, CODE_SUCCEED);
  }

  onAdFailedToLoad(type: AdvertType): void {
    this.endLoad(type, CODE_FAILED);
  }

  private endLoad(type: AdvertType, code: number): void {
    const done = this.onAdLoadedCallback.get(type);
    this.onAdLoadedCallback.delete(type);
    done?.(code, true);
  }

  /** An advert opens: all earlier ones are over, whether the app has said so or not. */
  onAdOpened(): void {
    this.plays = this.plays.slice(-1);
  }

  onReward(): void {
    const [play] = this.plays;
    if (play) play.success = true;
  }

  onAdClosed(): void {
    const play = this.plays.shift();
    play?.done(play.success ? CODE_REWARD : undefined);
  }

  onAdLeftApplication(): void {}

  onPaidEvent(value: number): void {
    this.savedImpressionCost = Number(value) || undefined;
  }
}

/** The app may have several; once chosen, one stays. */
function choosePlugin(): AdvertPlugin | undefined {
  const { config, platform, settings } = mirvane;
  const named = (plugin: AdvertPlugin | undefined, code: string) => plugin && Object.assign(plugin, { code });
  const { advertKits, storeClosedFor } = platform.traits;
  const hasAdMob = advertKits.includes('adMob');
  const wantsMyTarget =
    advertKits.includes('myTarget') && (!hasAdMob || storeClosedFor === settings.language);
  const hasMyTarget = config.myTarget?.rewarded && wantsMyTarget;
  const adMob = page.AdMobPlugin ?? (system.os === 'iOS' ? iosPlugin : undefined);
  page.WebViewAdsPlugin ??=
    (hasMyTarget && named(page.MyTargetPlugin, MY_TARGET)) ||
    (hasAdMob && named(adMob, 'adMob')) ||
    undefined;
  return page.WebViewAdsPlugin;
}

/** Whatever channel the app belongs to. */
export function createAppAdverts(): AdsPlugin | undefined {
  const plugin = choosePlugin();
  const isComplete =
    plugin && [plugin.init, plugin.cache, plugin.show].every((each) => typeof each === 'function');
  return isComplete ? new WebViewAds(plugin) : undefined;
}

/** The apps without accounts and without anything for money. */
export const channel: Channel = { adverts: createAppAdverts };
