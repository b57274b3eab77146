import { VideoAds } from '../features/monetisation/ads/VideoAds.ts';
import { FakePayments } from '../features/monetisation/payments/FakePayments.ts';
import type { Channel } from './Channel.ts';

/** At a developer's own address play money and a coloured screen take the place of most channels' stores and films. */
export function addStandIns(channel: Channel, source: string): Channel {
  const payments = source === 'xsolla' ? channel.payments : undefined;
  const adverts = source === 'yandex' ? undefined : channel.adverts;
  return {
    ...channel,
    payments: payments ?? (() => new FakePayments()),
    adverts: () => adverts?.() ?? new VideoAds(),
  };
}
