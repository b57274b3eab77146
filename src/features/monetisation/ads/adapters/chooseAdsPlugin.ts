/*
 * Picks the adverts adapter for the current platform and constructs it, or gives undefined when
 * none fits.
 */
import type { AdsPlugin } from '../AdsPlugin.ts';
import { resetAdvertRules } from '../advertRules.ts';
import { GDComAds } from './GDComAds.ts';
import { GoogleWebAds } from './GoogleWebAds.ts';
import { InstantAds } from './InstantAds.ts';
import { OKAds } from './OKAds.ts';
import { PlingaAds } from './PlingaAds.ts';
import { VideoAds } from './VideoAds.ts';
import { VKAds } from './VKAds.ts';
import { VKAppAds } from './VKAppAds.ts';
import { WebViewAds } from './WebViewAds.ts';
import { YandexAds } from './YandexAds.ts';

/** The first that fits plays the channel's adverts. */
const ADAPTERS: readonly { new (): AdsPlugin; isAppropriate(): boolean }[] = [
  ...[GDComAds, PlingaAds, WebViewAds, OKAds, VKAppAds, VKAds],
  ...[InstantAds, GoogleWebAds, VideoAds, YandexAds],
];

export function chooseAdsPlugin(): AdsPlugin | undefined {
  // Comes before the construction, because adapters write their own advert types into the shared
  // rules. For the same reason only the chosen one is constructed.
  resetAdvertRules();
  const Adapter = ADAPTERS.find((adapter) => adapter.isAppropriate());
  return Adapter && new Adapter();
}
