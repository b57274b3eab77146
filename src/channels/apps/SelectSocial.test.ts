/*
 * Checks which networks SelectSocial offers, when it hands over to one of them, and that it asks
 * for one sign-in at a time. Before each test the creators in signIns are replaced by ones that
 * return a Network, whose signed-in state is a single static flag. The last test replaces them
 * once more with networks that write down what they are asked and told, and compares that list
 * with the expected order.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { page } from '../../boot/platform/kits.ts';
import { CODE_CANCELLED, CODE_SUCCEED, Social } from '../../features/social/Social.ts';
import { SocialManager } from '../../features/social/SocialManager.ts';
import type { User } from '../../levels/User.ts';
import { mirvane } from '../../mirvane.ts';
import { channel } from '../apps.ts';
import { SelectSocial } from './SelectSocial.ts';
import { signIns } from './signIns.ts';

class Network extends Social {
  /**
   * Static, so that it can be set before `open` creates the networks: the choice of a signed-in
   * one falls at the end of their start.
   */
  static isKnown = false;
  override isLoggedIn(): boolean {
    return Network.isKnown;
  }
}

/** On the given channel, where a player with this id has been before. */
function open(source: string, id = '__new'): Social {
  // Ids that begin with '__' count as temporary, which makes the player a new one.
  useServices(source, { channel, user: { id, haveTmpId: () => id.startsWith('__') } as User });
  const social = SocialManager.create();
  social.initialize(() => {});
  return social;
}

beforeEach(() => {
  Network.isKnown = false;
  for (const signIn of Object.values(signIns))
    vi.spyOn(signIn, 'create').mockImplementation(() => new Network());
});
afterEach(() => vi.restoreAllMocks());

it('lets a new player choose a network and keeps to it afterwards', () => {
  // '__new' may choose, 'android_5' is bound by its prefix, and '1234', which has no known prefix,
  // belongs to Facebook.
  const codes = (id: string) => open('android', id).getCodes();
  expect([codes('__new'), codes('android_5'), codes('1234')]).toEqual([
    ['androidsocial', 'facebook'],
    ['androidsocial'],
    ['facebook'],
  ]);
  Network.isKnown = true;
  open('android', '1234');
  // The change shows in mirvane.social, not in what `open` returns.
  expect(mirvane.social).toBeInstanceOf(Network);
});

it('has no choice where there is one network only', () => {
  expect(open('gpg')).toBeInstanceOf(Network);
  expect(open('amazon')).toBeInstanceOf(Network);
  expect(open('rustore')).not.toBeInstanceOf(SelectSocial);
});

it('asks the player for one network at a time, as the app does not say whom it answers', () => {
  // With the test clock the minute that an unanswered question may last passes at once.
  const clock = useTestClock();
  const create = vi.fn();
  useServices('android', {
    channel,
    user: { id: '__new', haveTmpId: () => true } as User,
    notification: { create } as unknown as typeof mirvane.notification,
  });
  const heard: string[] = [];
  for (const [name, signIn] of Object.entries(signIns))
    vi.spyOn(signIn, 'create').mockImplementation(() =>
      Object.assign(new Network(), {
        login: () => void heard.push(`ask ${name}`),
        onLogin: (code: number) => void heard.push(`${name} ${code}`),
      }),
    );
  mirvane.social = SocialManager.create();
  mirvane.social.initialize(() => {});
  const tap = (source: string) =>
    mirvane.social.login(
      () => {},
      () => heard.push('wait'),
      { source },
    );
  // The first tap asks Facebook. The second names another network while that question is open and
  // is refused. The third repeats the open question, which is allowed.
  for (const source of ['facebook', 'androidsocial', 'facebook']) tap(source);
  // The answer names no network and goes to the one asked last, Facebook. It also ends the wait,
  // so the next tap may ask androidsocial.
  page.socialAnswers!.onLogin(CODE_CANCELLED);
  tap('androidsocial');
  // The app has forgotten that one.
  clock.advance(60_000);
  tap('facebook');
  // Facebook was asked last, so it gets this answer, though androidsocial never had its own.
  page.socialAnswers!.onLogin(CODE_SUCCEED);
  expect(heard).toEqual([
    ...['ask facebook', 'wait', 'ask facebook', 'facebook 2'],
    ...['ask androidsocial', 'ask facebook', 'facebook 0'],
  ]);
  // Only the one refused tap has shown a notice.
  expect(create).toHaveBeenCalledOnce();
});
