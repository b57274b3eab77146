import { isAppleApp, system } from '../../boot/native/system.ts';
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
    isAvailable: () => system.os === 'Android' && mirvane.platform.traits.store === 'google',
  },
  applesocial: {
    create: () => new AppleSocial(),
    isAvailable: () =>
      isAppleApp() &&
      Boolean(mirvane.webViewData?.appleSocialAvailable) &&
      mirvane.platform.traits.store === 'apple',
  },
};
