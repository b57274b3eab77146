import { isLocalhost } from '../../../boot/address.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { isAppleApp, system } from '../../../boot/native/system.ts';
import { page } from '../../../boot/platform/kits.ts';
import { decodeWebViewData } from '../../../engine/util/page.ts';
import { mirvane } from '../../../mirvane.ts';

const UNITY_ADS = 'https://postback.unityads.unity3d.com';

const TRACKING = ['notdetermined', 'restricted', 'denied', 'authorized'];

let idfa: string | undefined;

/** By what advertising has brought the player, as far as the device tells. Its id is never printed. */
export const Adversting = {
  getIdfa(): string | undefined {
    if (this.isEmptyIdfa(idfa)) idfa = readIdfa();
    return idfa;
  },

  /** Where tracking is not allowed Apple's systems answer zeros. */
  isEmptyIdfa(id: string | undefined): boolean {
    return !id || (isAppleApp() && id.startsWith('0000'));
  },

  /** Tells the network that its advert has led to an installation. */
  postbackUnity(id: string): void {
    const { config, platform, restClient } = mirvane;
    const game = config.android?.unityGameId;
    if (!game || !platform.traits.listeners.includes('unity')) return;
    restClient.get(`${UNITY_ADS}/games/${game}/install?advertisingTrackingId=${encodeURIComponent(id)}`);
  },

  /** The Android app's answer: the parameters of the link that led to the store. */
  onInstallReferrerReceived(referrer: string): void {
    const text = decodeWebViewData(referrer);
    if (!text.includes('&')) return;
    for (const part of text.split('&')) {
      const [name = '', value = ''] = part.split('=');
      if (name.includes('utm_campaign')) mirvane.user.setChannel(value);
      else if (name.includes('utm_content') && mirvane.config.name === 'drovane') decodeChannel(value);
    }
  },

  /** The iOS app tells what the player has allowed. */
  logAppTrackingStatus(status: number): void {
    logEvent(`app_tracking_${TRACKING[status] ?? TRACKING[0]}`);
  },
};

function readIdfa(): string | undefined {
  if (system.isNative && system.os === 'Android') return page.AdverstingPlugin?.getIdfa?.();
  if (isAppleApp()) return mirvane.webViewData?.advertisingId;
  return isLocalhost() ? 'localhostIDFA' : undefined;
}

function decodeChannel(content: string): void {
  mirvane.restClient.post('/users/decodereferrer', { content }, (answer) => {
    const { channel } = (answer ?? {}) as { channel?: unknown };
    if (typeof channel === 'string') mirvane.user.setChannel(channel);
  });
}
