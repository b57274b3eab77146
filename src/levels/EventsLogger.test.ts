/*
 * Exercises EventsLogger with the server's post and the outside services replaced by mocks. One
 * test follows a batch from logEvent through the zero-delay timer to the post; the other compares
 * what is told outside, name by name. Both services write to the same mock, so its list of calls
 * also shows their order.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { useServices } from '../../test/services.ts';
import { system } from '../boot/native/system.ts';
import type { RestClient } from '../framework/core/RestClient.ts';
import { mirvane } from '../mirvane.ts';
import { EventsLogger } from './EventsLogger.ts';
import type { User } from './User.ts';

let clock: TestClock;
const post = vi.fn();
const outside = vi.fn();

beforeEach(() => {
  clock = useTestClock();
  post.mockClear();
  outside.mockClear();
  useServices('web_ok', {
    user: { id: 'me', level: 4 } as User,
    restClient: { post } as Partial<RestClient> as RestClient,
  });
  Object.assign(mirvane, {
    firebase: { logEvent: outside },
    nativeFbEventsLogger: { logEvent: outside },
  });
  system.isNative = true;
  // Vitest runs the returned function after each test, so that native mode does not leak into the
  // next one.
  return () => {
    system.isNative = false;
  };
});

it('sends the events of one turn together', () => {
  const logger = new EventsLogger();
  logger.logEvent('merge', { value: 3 });
  logger.logEvent('level_up', { level: 5 });
  // At 41 characters the name is one over the limit, which brings a warning but does not keep it
  // from the server.
  logger.logEvent('x'.repeat(41));
  expect(post).not.toHaveBeenCalled();
  clock.advance(0);
  // The level_up event is missing here because the server ignores it, so params has two entries
  // for the two names.
  const sent = {
    id: 'me',
    level: 4,
    source: 'web_ok',
    events: `merge,${'x'.repeat(41)}`,
    params: [{ value: 3 }, {}],
  };
  expect(post.mock.calls).toEqual([
    ['/events/', expect.objectContaining(sent), undefined, expect.any(Function)],
  ]);
  // The flag stops logEvent before it fills the pool, so no timer starts and the count of posts
  // stays at one.
  mirvane.flags.noLogEvents = true;
  logger.logEvent('merge');
  clock.advance(0);
  expect(post).toHaveBeenCalledTimes(1);
});

// What follows the first two values of a row are the expected calls, Firebase first and Facebook
// second. The last row has none: merge stays between the game and its server.
it.each([
  ['level_up', { level: 5 }, ['level_up', { level: 5 }], ['fb_mobile_level_achieved', { fb_level: 5 }]],
  [
    'hard-chest',
    { value: 9 },
    ['spend_virtual_currency', { value: 9 }],
    ['fb_mobile_spent_credits', { value: 9 }],
  ],
  [
    'day_1_ads_value',
    { value: 2, currency: 'EUR' },
    ['day_1_ads_value', { value: 2, currency: 'EUR' }],
    ['day_1_ads_value', { value: 2, fb_currency: 'EUR' }],
  ],
  ['merge', { value: 1 }],
])('tells others of %s by the names that they know', (name, parameters, ...expected) => {
  new EventsLogger().logEvent(name, parameters);
  expect(outside.mock.calls).toEqual(expected);
});
