/*
 * Puts two replacement advert services on the shared mirvane object and returns a function that
 * puts the earlier ones back. No advert plays: the reward callback runs inside the very call that
 * asks for the advert, so callers get their reward synchronously.
 */
import { EventEmitter } from '../engine/EventEmitter.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import type { AdvertState } from '../features/monetisation/ads/AdsLimits.ts';
import { mirvane } from '../mirvane.ts';
import { countFrom } from './clock.ts';

/** Adverts for everything, which end at once. Answers what brings back the real ones. */
export function useSampleAdverts(state: AdvertState): () => void {
  // Taken before the assignment below, because the returned function restores exactly these two.
  const { adsLimits, rewardedAdsManager } = mirvane;
  Object.assign(mirvane, {
    adsLimits: Object.assign(new EventEmitter(), {
      ...{ initialize() {}, watch() {} },
      state: () => state,
      getWatchCount: () => 1,
      getLimitLeftTime: countFrom(ONE_DAY / 2),
      getLimitLeftCount: () => 7,
      getLimitLevel: () => 8,
    }),
    rewardedAdsManager: Object.assign(new EventEmitter(), {
      isEnabled: () => true,
      // With 'noads' the service still counts as enabled but has nothing to play.
      isAvailable: () => state !== 'noads',
      playRewarded: (_starter: string, onReward: () => void) => onReward(),
      showInterstitial() {},
      loadAndPlay: (_starter: string, onReward: () => void) => onReward(),
    }),
  });
  return () => Object.assign(mirvane, { adsLimits, rewardedAdsManager });
}
