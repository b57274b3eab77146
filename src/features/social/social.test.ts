/*
 * Checks what the game does with a social network: signing in, reporting requests, and moving
 * progress between accounts. A small Network answers at once with the code in result, and its
 * player is whoever id names. The clock, the page's storage and its location are replaced for each
 * test, so that waits pass at will and a reload is merely counted. Events go to a mock, whose
 * calls show what was reported.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { NewPlayer } from '../../../test/networks.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { Notification } from '../../framework/ui/views/Notification.ts';
import type { User } from '../../levels/User.ts';
import { mirvane } from '../../mirvane.ts';
import { FriendsCache } from './FriendsCache.ts';
import { CODE_SUCCEED, type ResultCallback, Social, type SocialRequest } from './Social.ts';
import { SocialManager } from './SocialManager.ts';

let clock: TestClock;
/**
 * Undefined means that nobody is signed in. Through Boolean() an empty string means the same,
 * while "0" counts as signed in.
 */
let id: string | undefined;
let result: number;
const logEvent = vi.fn();
const reload = vi.fn();

class Network extends Social {
  /**
   * Codes by which this network says that the player changed his mind, as opposed to an error.
   */
  override readonly cancelCodes = [2, 4201];
  override isLoggedIn(): boolean {
    return Boolean(id);
  }
  override getUserID(): string | undefined {
    return id;
  }
  override login(onSuccess?: () => void): void {
    id = 'net1';
    onSuccess?.();
  }
  override request(_data: SocialRequest, callback?: ResultCallback): void {
    callback?.(result);
  }
}

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  vi.stubGlobal('location', { host: 'game.test', search: '', reload });
  id = undefined;
  logEvent.mockClear();
  reload.mockClear();
  useServices('web_ok', {
    eventLogger: { logEvent },
    notification: Object.assign(new Notification(), { create: vi.fn() }),
    friends: Object.assign(new FriendsCache(false), { listIds: () => ['1', '7'], reload() {} }),
    user: new NewPlayer() as Partial<User> as User,
  });
  DataLoader.init();
});

afterEach(() => {
  vi.unstubAllGlobals();
});

it('makes sure that the player is signed in', () => {
  const social = new Network();
  const log: string[] = [];
  const check = (options = {}) =>
    social.checkConnection(
      () => log.push('yes'),
      () => log.push('no'),
      options,
    );
  // Fails because the network is not initialized yet, which gives the "no".
  check();
  social.setInitialized(true);
  mirvane.openSignInWindow = () => log.push('window');
  // The options can take the place of the second callback. The window is opened instead of
  // login(), so id is still undefined afterwards.
  social.checkConnection(() => {}, { withWindow: true });
  // Without the window login() is called directly. It sets id, so the next check succeeds at once
  // even though it allows the window.
  check();
  check({ withWindow: true });
  id = undefined;
  // With this flag the check succeeds although nobody is signed in.
  mirvane.flags.nologin = true;
  check({ withWindow: true });
  expect(log).toEqual(['no', 'window', 'yes', 'yes', 'yes']);
});

it('reports what became of a request to friends', () => {
  const social = new Network();
  social.setInitialized(true);
  const events = (code: number) => {
    result = code;
    logEvent.mockClear();
    social.sendRequest(['1', '2', '3'], 'Ask');
    return logEvent.mock.calls.map(([name, parameters]) => [name, parameters?.value]);
  };
  // Three people were asked: one friend, two others, and three in all.
  expect(events(CODE_SUCCEED)).toEqual([
    ['message_friend', 1],
    ['message_invite', 2],
    ['message_sent_Ask', 3],
  ]);
  // A code from cancelCodes is reported as a cancellation and nothing more; the code 1 below is
  // not among them and adds an error that bears the platform and the code.
  expect(events(4201)).toEqual([['message_cancel_Ask', 3]]);
  expect(events(1)).toEqual([
    ['message_cancel_Ask', 3],
    ['message_error_web_ok_1', undefined],
  ]);
});

it.each([undefined, '', 'undefined', 'vk_undefined', 'fb_', '0'])(
  'touches nothing for the identity %s',
  (value) => {
    id = value;
    mirvane.social = new Network();
    mirvane.user.id = 'known';
    DataLoader.save(DataLoader.types.ID, 'progress');
    SocialManager.onLogin();
    // The error is thrown from a timer, so it appears when the clock moves and not in onLogin().
    expect(() => clock.advance(0)).toThrow(/identity/);
    // Twice the time that the next test gives a reload to happen, so a late one would be noticed.
    clock.advance(2000);
    expect([mirvane.user.id, DataLoader.load(DataLoader.types.ID), reload.mock.calls]).toEqual([
      'known',
      'progress',
      [],
    ]);
  },
);

it('moves a new player to the network, and starts anew for another account', () => {
  mirvane.social = new Network();
  const post = vi.fn();
  mirvane.restClient.post = post;
  id = 'net1';
  SocialManager.onLogin();
  expect([mirvane.user.id, post.mock.calls[0]!.slice(0, 2)]).toEqual([
    'net1',
    ['/users/off/__made_up', { newId: 'net1' }],
  ]);
  DataLoader.save(DataLoader.types.ID, 'progress');
  id = 'net2';
  // The user is net1 by now, so another id means another account: the page reloads instead of
  // renaming the player.
  SocialManager.onLogin();
  clock.advance(1000);
  expect(reload).toHaveBeenCalledOnce();
  // Saving after the change of account must write nothing, or the old page would leave the first
  // account's progress to the second.
  DataLoader.save(DataLoader.types.ID, 'progress of the first account');
  DataLoader.flushAll();
  expect(localStorage.getItem(DataLoader.types.ID)).toBeNull();
});
