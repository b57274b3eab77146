import { VideoAds } from '../features/monetisation/ads/VideoAds.ts';
import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
import type { Channel } from './Channel.ts';
import { FakeFacebook } from './facebook/FakeFacebook.ts';
import { createFakeInstant } from './testPortals/FakeInstant.ts';

/**
 * At a developer's own address play money and a coloured screen take the place of most channels' stores and films, and
 * the page without a channel has a network of its own.
 */
export function addStandIns(channel: Channel, source: string): Channel {
  const payments = source === 'xsolla' ? channel.payments : undefined;
  const adverts = source === 'yandex' ? undefined : channel.adverts;
  return {
    ...channel,
    ...(source === 'facebook' && { social: () => new FakeFacebook() }),
    ...(source === 'instant' && { social: createFakeInstant }),
    payments: payments ?? (() => new FakePayments()),
    adverts: () => adverts?.() ?? new VideoAds(),
  };
}
