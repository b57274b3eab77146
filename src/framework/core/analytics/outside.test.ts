/*
 * Checks what leaves the game for outside services: purchases and events for Adjust, batches for
 * the Firebase plugin, and the campaign taken from an install referrer. Mock plugins are put on
 * the page, and use then sets up the services for one platform, so a test can keep a plugin in
 * place and change the platform alone.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { page } from '../../../boot/platform/kits.ts';
import type { User } from '../../../levels/User.ts';
import { mirvane } from '../../../mirvane.ts';
import { Adjust } from './Adjust.ts';
import { Adversting } from './Adversting.ts';
import { FirebaseManager } from './firebase.ts';

let clock: TestClock;
const setChannel = vi.fn();

/**
 * The account is written after useServices, which sets up the config that it goes into. Only ret1
 * has an event token.
 */
function use(source: string): void {
  useServices(source, { user: { id: 'me', setChannel } as Partial<User> as User });
  mirvane.config.adjust = { token: 'abc', purchaseToken: 'buy', eventTokens: { ret1: 'back' } };
}

beforeEach(() => {
  clock = useTestClock();
  setChannel.mockClear();
});
// A plugin left on the page would be found by the next test.
afterEach(() => {
  for (const name of ['AdjustPlugin', 'FirebasePlugin'] as const) delete page[name];
});

it('tells the service for advertising what it has an account for, in apps that have it', () => {
  const plugin = { init: vi.fn(), logEvent: vi.fn(), logPurchase: vi.fn() };
  page.AdjustPlugin = plugin;
  use('android');
  const adjust = Adjust.create()!;
  // It has no token, so nothing reaches the plugin; ret1 arrives as its token, back.
  adjust.logEvent('level_up');
  adjust.logEvent('ret1');
  adjust.logPurchase('order', 5, 'EUR');
  expect([plugin.init, plugin.logEvent, plugin.logPurchase].map((method) => method.mock.calls)).toEqual([
    [['abc', 'production', 'ERROR']],
    [['back']],
    [['buy', 'order', 5, 'EUR']],
  ]);
  // The plugin is still on the page and the account is set again, so the platform alone makes the
  // difference.
  for (const source of ['amazon', 'ravave', 'web_ok']) {
    use(source);
    expect([source, Adjust.create()]).toEqual([source, undefined]);
  }
});

it('counts events through the app, several at once', () => {
  const sendBatch = vi.fn();
  page.FirebasePlugin = { sendBatch };
  use('android');
  const firebase = FirebaseManager.run()!;
  firebase.logEvent('ret1', { value: 1 });
  firebase.setScreenName('main', 'main');
  // The calls wait in the batch until the clock moves. The user's id stands first because run
  // calls init.
  clock.advance(1000);
  expect(sendBatch.mock.calls.map(([calls]) => JSON.parse(calls))).toEqual([
    [
      { method: 'setUserID', id: 'me' },
      { method: 'logEvent', name: 'ret1', data: '{"value":1}' },
      { method: 'setScreenName', screen: 'main', scene: 'main' },
    ],
  ]);
  use('ravave');
  expect(FirebaseManager.run()).toBeUndefined();
});

// A campaign by itself sets no channel; with another parameter before or after it, it does. The
// last referrer is percent-encoded and reads utm_campaign=winter&a=b once decoded.
it.each([
  ['utm_source=x&utm_campaign=summer', ['summer']],
  ['utm_campaign=summer', undefined],
  ['utm_campaign%3Dwinter%26a%3Db', ['winter']],
])('reads the campaign in %s', (referrer, channel) => {
  use('android');
  Adversting.onInstallReferrerReceived(referrer);
  // The first call is a list of arguments, or undefined if there was no call, which is why the
  // expected channel is wrapped in an array.
  expect(setChannel.mock.calls[0]).toEqual(channel);
});
