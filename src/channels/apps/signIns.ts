import { isAppleApp, system } from '../../boot/native/system.ts';
import { AndroidPlatform } from '../../boot/platform/channels/AndroidPlatform.ts';
import { GPG } from '../../boot/platform/channels/GPG.ts';
import { IOS } from '../../boot/platform/channels/IOS.ts';
import { MacOS } from '../../boot/platform/channels/MacOS.ts';
import type { Social } from '../../features/social/Social.ts';
import { mirvane } from '../../mirvane.ts';
import { AndroidSocial } from './AndroidSocial.ts';
import { AppleSocial } from './AppleSocial.ts';
import { MobileFacebook } from './MobileFacebook.ts';

/** A sign-in of the app around the game, which answers through these. */
export interface AppSocial extends Social {
  onInit?(details?: string): void;
  onLogin?(code: number, details?: string): void;
}

interface SignIn {
  create(): AppSocial;
  /** Whether the app offers it to new players. */
  isAvailable(): boolean;
}

/** By the codes of their networks. */
export const signIns: Record<'facebook' | 'androidsocial' | 'applesocial', SignIn> = {
  facebook: { create: () => new MobileFacebook(), isAvailable: () => true },
  androidsocial: {
    create: () => new AndroidSocial(),
    isAvailable: () => system.os === 'Android' && mirvane.platform.oneOf(AndroidPlatform, GPG),
  },
  applesocial: {
    create: () => new AppleSocial(),
    isAvailable: () =>
      isAppleApp() &&
      Boolean(mirvane.webViewData?.appleSocialAvailable) &&
      mirvane.platform.oneOf(IOS, MacOS),
  },
};
