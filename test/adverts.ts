import { type AdvertAnswers, page } from '../src/boot/platform/kits.ts';
import { mirvane } from '../src/mirvane.ts';
import { showWindows } from './windows.ts';

/** The game that runs gets adverts. The test plays the app that loads and shows them, through what it is given. */
export function useAdverts(): AdvertAnswers {
  showWindows({ main: ['wait_json'] });
  Object.assign(mirvane.audio, { mute() {}, unmute() {} });
  mirvane.notification = { create() {} } as unknown as typeof mirvane.notification;
  page.WebViewAdsPlugin = { init: () => page.advertAnswers!.onInit(), cache() {}, show() {} };
  mirvane.rewardedAdsManager.load();
  mirvane.adsLimits.start();
  mirvane.rewardedAdsManager.init();
  return page.advertAnswers!;
}
