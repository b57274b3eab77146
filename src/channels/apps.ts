import { system } from '../boot/native/system.ts';
import { page } from '../boot/platform/kits.ts';
import type { Payments } from '../features/monetisation/payments/Payments.ts';
import type { Social } from '../features/social/Social.ts';
import { mirvane } from '../mirvane.ts';
import { createAppAdverts } from './appAdverts.ts';
import { IOSPayments } from './apps/IOSPayments.ts';
import { SelectSocial } from './apps/SelectSocial.ts';
import { type AppSocial, signIns } from './apps/signIns.ts';
import { WebViewPayments } from './apps/WebViewPayments.ts';
import type { Channel } from './Channel.ts';

/** On phones the player may have a choice, on computers there is one. */
function createSocial(): Social {
  const { platform } = mirvane;
  const { facebook, androidsocial, applesocial } = signIns;
  // The app answers late: whichever network is in use by then gets the answer.
  const current = () => mirvane.social as AppSocial;
  page.socialAnswers = {
    onInit: (details) => current().onInit?.(details),
    onLogin: (code, details) => current().onLogin?.(code, details),
  };
  if (!system.isMobile) return (platform.traits.store === 'apple' ? applesocial : androidsocial).create();
  const canChoose = androidsocial.isAvailable() || applesocial.isAvailable();
  return canChoose ? new SelectSocial() : facebook.create();
}

/** Apple's apps take messages; those for Android bring an object of their own. */
function createPayments(): Payments | undefined {
  if (system.os === 'iOS' || system.os === 'OS X') return new IOSPayments();
  return page.PurchasesPlugin && new WebViewPayments(page.PurchasesPlugin);
}

/** The apps of the large stores. */
export const channel: Channel = {
  social: createSocial,
  payments: createPayments,
  adverts: createAppAdverts,
};
