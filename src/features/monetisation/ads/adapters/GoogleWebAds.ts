/*
 * Offers rewarded breaks through the command queue of Google's ad script. A single command covers
 * both loading and playing: its callbacks first answer the load with a function that shows the
 * advert, and later answer the play. The field done links the two halves, as it is set only while
 * an advert is being played.
 */
import { Xsolla } from '../../../../boot/platform/channels/Xsolla.ts';
import { KIT_URLS, page } from '../../../../boot/platform/kits.ts';
import { director } from '../../../../engine/Director.ts';
import { loadSdk } from '../../../../engine/util/page.ts';
import { mirvane } from '../../../../mirvane.ts';
import {
  AdsPlugin,
  type AdvertType,
  CODE_FAILED,
  CODE_REWARD,
  CODE_SUCCEED,
  type LoadCallback,
  type PlayCallback,
  REWARDED,
} from '../AdsPlugin.ts';
import { eCPM } from './eCPM.ts';

/** Breaks with adverts in a web page. */
export class GoogleWebAds extends AdsPlugin {
  private done: PlayCallback | undefined;

  constructor() {
    super(true);
    AdsPlugin.EXPIRATION_TIME = Number.POSITIVE_INFINITY;
  }

  static isAppropriate(): boolean {
    return mirvane.platform.oneOf(Xsolla);
  }

  override init(done: () => void): void {
    const { adBreaksClient, debugMode } = mirvane.config;
    loadSdk(KIT_URLS.adBreaks, {
      crossorigin: true,
      attrs: {
        'data-ad-client': adBreaksClient ?? '',
        'data-ad-frequency-hint': '5s',
        ...(debugMode ? { 'data-adbreak-test': 'on' } : {}),
      },
      // Commands go out once the script is there, and its onReady ends the initialisation. If the
      // script fails to load, done is not called.
      onSuccess: () => this.push({ preloadAdBreaks: 'on', sound: 'on', onReady: done }),
      onFailure: () => console.log('No ad breaks'),
    });
  }

  /**
   * The queue is an ordinary array until the script takes it over, so it may have to be made here.
   */
  private push(command: object): void {
    page.adsbygoogle ??= [];
    page.adsbygoogle.push(command);
  }

  protected override _cache(type: AdvertType, done: LoadCallback): void {
    if (type !== REWARDED) return;
    let isEarned = false;
    this.push({
      name: type,
      type: 'reward',
      beforeAd: () => director.pause(),
      afterAd: () => director.resume(),
      // The show function becomes the handle that _playAd() gets back later.
      beforeReward: (show: () => void) => done(CODE_SUCCEED, show),
      adViewed: () => {
        isEarned = true;
      },
      adDismissed: () => {
        isEarned = false;
      },
      // With a play under way this is its end; without one, the break finished before anything was
      // played, so the load has failed. The field is cleared first, so that the next break is not
      // taken for this play.
      adBreakDone: () => {
        const { done: endPlay } = this;
        this.done = undefined;
        if (endPlay) endPlay(isEarned ? CODE_REWARD : undefined);
        else done(CODE_FAILED);
      },
    });
  }

  protected override _playAd(type: AdvertType, handle: unknown, done: PlayCallback): void {
    if (typeof handle !== 'function' || type !== REWARDED) {
      done();
      return;
    }
    // Must be set before handle() runs, or adBreakDone would take the end of the advert for a
    // failed load.
    this.done = done;
    handle();
  }

  override getECPM(): number {
    return eCPM.GoogleWeb;
  }
}
