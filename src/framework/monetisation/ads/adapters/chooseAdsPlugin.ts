/*
 * Resets the advert rules and makes an instance of the first adapter that declares itself
 * appropriate.
 */
import type { AdsPlugin } from '../AdsPlugin.ts';
import { resetAdvertRules } from '../advertRules.ts';
import { VideoAds } from './VideoAds.ts';
import { WebViewAds } from './WebViewAds.ts';

/** The first that fits plays the channel's adverts. */
const ADAPTERS: readonly { new (): AdsPlugin; isAppropriate(): boolean }[] = [WebViewAds, VideoAds];

export function chooseAdsPlugin(): AdsPlugin | undefined {
  // This comes before the search, so it also happens when no adapter fits and the result is
  // undefined.
  resetAdvertRules();
  const Adapter = ADAPTERS.find((adapter) => adapter.isAppropriate());
  return Adapter && new Adapter();
}
