/*
 * Loads adverts ahead of need, plays them, and reports the rewarded ones. `load` picks the plugin
 * and must come before `init`, which starts the loading and repeats the check at an interval. A
 * rewarded request goes through `loadAndPlay`, which may wait a while for an advert, to
 * `playRewarded`, which ends in a window for VIPs or in the plugin for everybody else. While the
 * plugin plays, an overlay lies below, sound and count downs are muted, and the focus is held if
 * it can be had; `removeAdOverlay` undoes all of that before the caller hears the result.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { host } from '../../../engine/host.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { ONE_DAY, parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { CountDownManager } from '../../../framework/ui/time/CountDownManager.ts';
import { Interval } from '../../../framework/ui/time/Interval.ts';
import { LongTimeout } from '../../../framework/ui/time/LongTimeout.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../../mirvane.ts';
import { PaymentsHistory } from '../payments/PaymentsHistory.ts';
import { AdsPlugin, type AdvertType, INTERSTITIAL, REWARDED } from './AdsPlugin.ts';
import { getInterstitialRules, TURN_OFF } from './advertRules.ts';
import { RewardedAdOverlay } from './RewardedAdOverlay.ts';

const { ADS, STATS, TARGET_FOR_BUYING } = EVENTS;

const vip = late(() => import('./VIPRewardedWindow.ts'));

const CHECK_INTERVAL = parseInterval('30 seconds');
/** How long a player waits for an advert that still has to be loaded. */
const LOAD_LIMIT = parseInterval('10 seconds');
const NOADS_TIMEOUT = parseInterval('3 minutes');
/**
 * Keyed by the exact total: the 10th advert is told, the 11th is not.
 */
const WATCHED: Readonly<Record<number, string>> = {
  5: TARGET_FOR_BUYING.WATCHED_5,
  10: TARGET_FOR_BUYING.WATCHED_10,
  20: TARGET_FOR_BUYING.WATCHED_20,
  30: TARGET_FOR_BUYING.WATCHED_30,
};

function ignore(): void {}

/** Keeps adverts ready and plays them. Its event "changeLoaderState:rewarded" tells that there is one, or none any more. */
export class RewardedAdsManager extends EventEmitter<Record<`changeLoaderState:${AdvertType}`, []>> {
  /** Without one there are no adverts in this run. */
  plugin: AdsPlugin | undefined;
  /**
   * Starts at zero with each manager and is not saved, unlike the total below.
   */
  private baseWatchCounter = 0;
  private totalWatchCounter = 0;
  /** When each type was shown last. */
  private lastPlay: Partial<Record<AdvertType, number>> = {};
  private noadsTimeout: LongTimeout | undefined;
  /** A window stands in for the advert. */
  private isVipWaiting = false;
  private overlay: RewardedAdOverlay | undefined;
  /** Ends the flow that the advert has for itself. */
  private endFlow: () => void = ignore;

  load(): this {
    // A missing or unreadable record counts as zero.
    this.totalWatchCounter = Number(DataLoader.load(DataLoaderTypes.AD_WATCH_COUNTER)) || 0;
    this.plugin = mirvane.channel.adverts?.();
    return this;
  }

  // ---- whether there are adverts

  isEnabled(): boolean {
    return this.plugin !== undefined && !this.isTurnOff();
  }

  isTurnOff(): boolean {
    const { config, platform, user } = mirvane;
    // Without a row for this config, or with a plugin that serves new players, nothing is turned
    // off.
    const row = this.plugin?.isForNewPlayers() ? undefined : TURN_OFF[config.name];
    // Both must hold: the platform's source is listed, and the player registered after the row's
    // date.
    return !!row && row.sources.includes(platform.source) && user.registered > Date.parse(row.registered);
  }

  isAvailable(type: AdvertType): boolean {
    if (!this.isEnabled()) return false;
    // A VIP gets a window in place of the advert, so the rewarded kind is there whatever the
    // plugin has loaded, and interstitials never are.
    if (mirvane.paymentsHistory.isVIP()) return type === REWARDED;
    if (!this.plugin!.isAvailable(type)) return false;
    return type === REWARDED || mirvane.user.checkAvailable(this.interstitialRules.available);
  }

  adIsRunning(): boolean {
    if (!this.isEnabled()) return false;
    // The VIP window counts as a running advert, so a second request is refused while it is open.
    return this.isVipWaiting || this.plugin!.types.some((type) => this.plugin!.adIsRunning(type));
  }

  // ---- keeping them ready

  /** Called once the player's record is there, on which it depends whether he gets adverts. */
  init(): void {
    // Dropping the plugin settles it for this run: `isEnabled` stays false from here on, even for
    // a VIP.
    if (!this.isEnabled()) this.plugin = undefined;
    const { plugin } = this;
    if (!plugin) return;
    const { playSession } = mirvane;
    playSession.set(STATS.REWARDED_AVAILABLE_DAU, true);
    // Fires only if no rewarded advert became ready in the first three minutes;
    // `onChangeLoaderState` removes it as soon as one does.
    this.noadsTimeout = new LongTimeout(() => {
      this.noadsTimeout = undefined;
      playSession.set(STATS.REWARDED_NOADS_DAU, true);
      if (plugin.loadErrorCode) logEvent(STATS.NOADS_ERROR + plugin.loadErrorCode);
    }, NOADS_TIMEOUT);
    // Must be set before the plugin starts, so that the first load is already heard.
    plugin.onChangeLoaderState = (type) => this.onChangeLoaderState(type);
    plugin.init(
      once(() => {
        // `canCache` refuses to load until this is set, hence the order: flag, first check, then
        // the interval.
        plugin.inited = true;
        this.checkCacheQueue();
        new Interval(() => this.checkCacheQueue(), CHECK_INTERVAL);
      }),
    );
  }

  private onChangeLoaderState(type: AdvertType): void {
    this.trigger(`changeLoaderState:${type}`);
    if (type !== REWARDED || !this.plugin?.isAvailable(type)) return;
    this.noadsTimeout?.remove();
    this.noadsTimeout = undefined;
  }

  private checkCacheQueue(): void {
    const { plugin } = this;
    if (!plugin || !this.isEnabled()) return;
    for (const type of plugin.types) {
      // A reset puts the slot back to "wait" and forgets the last failure, so the next line can
      // load a replacement at once.
      if (plugin.isAvailable(type) && plugin.expired(type)) plugin.reset(type);
      this.cacheNextAd(type);
    }
  }

  private cacheNextAd(type: AdvertType): void {
    // VIPs see no adverts, so none are loaded for them. Calling this too often does no harm, as
    // `cache` itself refuses while an advert is loading, ready, or failed a short time ago.
    if (!mirvane.paymentsHistory.isVIP()) this.plugin?.cache(type);
  }

  // ---- rewarded adverts

  /** One of the two callbacks is called, once. An advert that is not there yet may come within a few seconds. */
  loadAndPlay(starter: string, onReward: () => void, onCancel: () => void = ignore): void {
    const play = () => this.playRewarded(starter, onReward, onCancel);
    if (!this.adIsRunning() && !this.isAvailable(REWARDED)) this.cacheNextAd(REWARDED);
    // Goes straight on when waiting is pointless. That includes an advert that is running and a
    // journey that has ended: `playRewarded` then cancels.
    if (this.adIsRunning() || this.isAvailable(REWARDED) || !mirvane.travelBook.keepsSelling()) play();
    else this.waitForAd(play);
  }

  private waitForAd(goOn: () => void): void {
    const { meta } = mirvane;
    const window = new WaitWindow();
    let endFlow = ignore;
    if (meta.isFocused()) window.open();
    else
      meta.displayIfFree({
        focus: 'LoadingAds',
        action: (done) => {
          // Kept so that `finish` can give the focus back. It stays `ignore` if the window opened
          // within somebody else's focus.
          endFlow = done;
          window.open();
        },
      });
    // Called by the time limit or by the loader, whichever comes first; `once` keeps the other
    // from playing a second time.
    const finish = once(() => {
      loading.clear();
      host.clearTimeout(timeout);
      window.close();
      // In the same turn the advert takes the focus, before anybody else can.
      endFlow();
      // Runs after a failed load or the time limit, too. `playRewarded` checks again and then
      // tells the player that there is no advert.
      goOn();
    });
    const timeout = host.setTimeout(finish, LOAD_LIMIT);
    // The event also comes when a load begins, and that one is skipped. Ready or failed both end
    // the wait.
    const loading = this.on(`changeLoaderState:${REWARDED}`, () => {
      if (!this.plugin?.isLoading(REWARDED)) finish();
    });
  }

  /** For whoever knows that there is an advert. */
  playRewarded(starter: string, onReward: () => void, onCancel: () => void = ignore): void {
    // Nothing that it brings to the board of a journey that has ended would stay.
    if (!mirvane.travelBook.keepsSelling()) {
      onCancel();
      return;
    }
    // Checked again here because the state may have changed during the wait, and because callers
    // may come without `loadAndPlay`.
    if (this.adIsRunning() || !this.isAvailable(REWARDED)) {
      mirvane.notification.create(textKey(this.adIsRunning() ? 'AdsRunning' : 'NoAdsFound'));
      onCancel();
      return;
    }
    logEvent(TARGET_FOR_BUYING.AD_START);
    const onEnd = (isRewarded: boolean) => {
      if (!isRewarded) {
        onCancel();
        return;
      }
      // Reported before the reward is given, and only for adverts that pay.
      this.report(starter);
      onReward();
    };
    if (mirvane.paymentsHistory.isVIP()) this.createVipRewarded(onEnd);
    else this.play(REWARDED, onEnd);
  }

  /** Who has paid a lot sees no advert. */
  private createVipRewarded(onEnd: (isRewarded: boolean) => void): void {
    logEvent(`${ADS.START}_${REWARDED}`);
    // Makes the window's two callbacks. Both clear the flag first, so that whatever `onEnd` starts
    // can already ask for another advert.
    const end = (isRewarded: boolean) => () => {
      this.isVipWaiting = false;
      onEnd(isRewarded);
    };
    const open = () =>
      vip(({ VIPRewardedWindow }) => {
        this.isVipWaiting = true;
        return new VIPRewardedWindow(end(true), end(false)).open();
      })?.catch((error) => {
        // If the window cannot be loaded or opened, the request ends without a reward instead of
        // leaving the flag set. The error is still passed on.
        end(false)();
        throw error;
      });
    mirvane.meta.openAnytime('VIPRewardWindow', open);
  }

  private play(type: AdvertType, onEnd: (isRewarded: boolean) => void): void {
    logEvent(`${ADS.START}_${type}`);
    // Comes before `playAd`, because a plugin may answer within that call, and its answer removes
    // the overlay.
    this.createAdOverlay(type);
    this.plugin!.playAd(type, (isRewarded) => {
      this.removeAdOverlay();
      // Does nothing for a plugin that cannot load and play in parallel, since `canCache` blocks
      // it for 15 seconds after a play. The timeout below then makes the second try.
      this.cacheNextAd(type);
      // Some kits need a pause first.
      host.setTimeout(() => this.cacheNextAd(type), AdsPlugin.LOAD_AFTER_PLAY_TIME);
      // Comes last, when sound, count downs and focus have been given back, so the reward can open
      // windows of its own.
      onEnd(isRewarded);
    });
    // Plugins that can do both at once load the next advert while this one plays.
    this.cacheNextAd(type);
  }

  // ---- what lies under an advert

  private createAdOverlay(type: AdvertType): void {
    const { audio, meta } = mirvane;
    audio.mute();
    CountDownManager.mute();
    // The time of the start, not the end; `canShowInterstitial` measures its pauses from here.
    this.lastPlay[type] = host.now();
    const scene = getRunningScene();
    const overlay =
      scene &&
      RewardedAdOverlay.create((isCancelled) => this.plugin!.finish(type, type === REWARDED && !isCancelled));
    // Without a scene the advert plays with no overlay. The muting above still holds until
    // `removeAdOverlay`.
    if (!overlay) return;
    scene.addChild(overlay);
    this.overlay = overlay;
    // Nobody is left to be paid when it goes with its scene.
    overlay.addCleaner(() => this.plugin?.finish(type, false));
    // A flow that ends meanwhile leaves the focus to the advert, so that nothing opens below it.
    meta.whenFreeFocus(() => {
      // The focus may come free only after this advert has ended. Taking it then would hold it
      // with nobody left to release it.
      if (this.overlay !== overlay) return;
      meta.displayIfFree({
        focus: 'ShowReward',
        action: (done) => {
          this.endFlow = done;
        },
      });
    });
  }

  private removeAdOverlay(): void {
    const { overlay, endFlow } = this;
    // Both fields are cleared before anything else runs, so a late focus callback finds that its
    // overlay is no longer the current one.
    this.overlay = undefined;
    this.endFlow = ignore;
    mirvane.audio.unmute();
    CountDownManager.unmute();
    // This may run the overlay's cleaner, which calls `finish` again. The plugin has already
    // cleared its slot by then, so the result does not change.
    overlay?.removeFromParent();
    endFlow();
  }

  // ---- reports

  private report(starter: string): void {
    const { abTest, dailyTasks, paymentsHistory, travelBook, user } = mirvane;
    const isFirstDay = host.now() - user.registered < ONE_DAY;
    const isVIP = paymentsHistory.isVIP();
    // A VIP saw no advert, so it is not reported as finished and has no value, but it still counts
    // as watched and for the daily task.
    if (!isVIP) this.reportFinished(isFirstDay);
    this.countWatched();
    dailyTasks.addProgress('WATCH_ADS');
    // From a thousand views to one: an ECPM of 12 gives 0.012. Without a figure the value is 0,
    // and the cost is not logged.
    const value = isVIP ? 0 : (this.plugin?.getECPM() ?? 0) / 1000;
    if (value) {
      if (isFirstDay) mirvane.playSession.inc(TARGET_FOR_BUYING.DAY_1_ADS_VALUE, value);
      abTest.allLogEvent(ADS.COST, { value });
    }
    const expedition = travelBook.getCurrentExpedition();
    logEvent(`${ADS.TYPE}${expedition ? `${expedition.id}_` : ''}${starter}`, { value });
  }

  private reportFinished(isFirstDay: boolean): void {
    const { abTest, playSession } = mirvane;
    logEvent(`${ADS.FINISH}_${REWARDED}`);
    abTest.allLogEvent(ADS.FINISH);
    playSession.set(STATS.REWARDED_DAU, true);
    if (!isFirstDay) return;
    const { DAY_1_WATCHED_15_ADS, DAY_1_ADS_COUNT } = TARGET_FOR_BUYING;
    playSession.inc(DAY_1_ADS_COUNT);
    playSession.inc(DAY_1_WATCHED_15_ADS);
    // Compares with exactly 15, so the value must not pass through it twice. `DAY_1_ADS_COUNT` is
    // left alone and goes on counting.
    if (playSession.get(DAY_1_WATCHED_15_ADS) !== 15) return;
    // So it is told only once in a session.
    playSession.set(DAY_1_WATCHED_15_ADS, -1000);
    logEvent(DAY_1_WATCHED_15_ADS);
  }

  private countWatched(): void {
    this.baseWatchCounter++;
    // The two rhythms are independent: the 15th view logs both events.
    if (this.baseWatchCounter % 5 === 0) logEvent(TARGET_FOR_BUYING.BASE_WATCH_5);
    if (this.baseWatchCounter % 3 === 0) logEvent(TARGET_FOR_BUYING.BASE_PLAY_WATCH);
    this.totalWatchCounter++;
    const told = WATCHED[this.totalWatchCounter];
    if (told) logEvent(told);
    DataLoader.save(DataLoaderTypes.AD_WATCH_COUNTER, this.totalWatchCounter);
  }

  // ---- adverts between two scenes

  private get interstitialRules() {
    return this.plugin?.interstitialRules ?? getInterstitialRules();
  }

  private getInterstitialChance(): number {
    const { chances } = this.interstitialRules;
    // Episodes beyond the list use its last entry: with three chances, episode 7 reads index 2.
    // The list must not be empty.
    return chances[Math.min(mirvane.user.episode, chances.length - 1)]!;
  }

  canShowInterstitial(): boolean {
    if (!this.isEnabled()) return false;
    const { afterReward, interval: betweenTwo } = this.interstitialRules;
    // A type not yet shown in this run counts from time 0, so its pause is long over. The absolute
    // value keeps a clock that was set back far from blocking interstitials until it catches up.
    const isLongAgo = (type: AdvertType, interval: string) =>
      Math.abs(host.now() - (this.lastPlay[type] ?? 0)) >= parseInterval(interval);
    return (
      this.plugin!.types.includes(INTERSTITIAL) &&
      this.isAvailable(INTERSTITIAL) &&
      mirvane.paymentsHistory.classify() < PaymentsHistory.BRACKET_WEAK &&
      isLongAgo(REWARDED, afterReward) &&
      isLongAgo(INTERSTITIAL, betweenTwo) &&
      this.getInterstitialChance() > 0
    );
  }

  showInterstitial(): void {
    if (this.adIsRunning()) mirvane.notification.create(textKey('AdsRunning'));
    else if (this.canShowInterstitial() && host.random() < this.getInterstitialChance()) {
      // Progress is added before the advert plays, because `ignore` below drops the result and
      // `report` is not called for interstitials.
      mirvane.dailyTasks.addProgress('WATCH_ADS');
      this.play(INTERSTITIAL, ignore);
    }
  }
}
