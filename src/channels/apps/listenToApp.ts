import { page } from '../../boot/platform/kits.ts';
import { Adversting } from '../../framework/core/analytics/Adversting.ts';
import { mirvane } from '../../mirvane.ts';

/** Platforms of apps have what their own app can answer. */
type AppPlatform = Partial<Record<'onRequestReview' | 'onInviteFriends', (result: unknown) => void>>;

/** From here on the app around the game finds whom to answer. */
export function listenToApp(): void {
  const platform = () => mirvane.platform as AppPlatform;
  page.appAnswers = {
    onInstallReferrerReceived: (referrer) => Adversting.onInstallReferrerReceived(referrer),
    logAppTrackingStatus: (status) => Adversting.logAppTrackingStatus(status),
    onRequestReview: (result) => platform().onRequestReview?.(result),
    onInviteFriends: (result) => platform().onInviteFriends?.(result),
  };
}
