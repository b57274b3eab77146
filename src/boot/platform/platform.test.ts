/*
 * Checks how the channel of a page is found and how the platform built for it behaves: its
 * records, languages, pushes, switches, start and kit. Most tests build the services anew for one
 * source through `useServices` and then ask the platform or the shared `mirvane` object. That
 * object, `system` and `page` are changed in place, so within a test the order of the steps
 * counts. Time moves only by the test clock, which lets waits of minutes run at once.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { NO_ACTION } from '../../engine/util/callbacks.ts';
import type { User } from '../../levels/User.ts';
import { mirvane } from '../../mirvane.ts';
import { system } from '../native/system.ts';
import { AndroidBase } from './channels/AndroidBase.ts';
import { Apple } from './channels/Apple.ts';
import { Instant } from './channels/Instant.ts';
import { MobileOK } from './channels/MobileOK.ts';
import { OKPlatform } from './channels/OKPlatform.ts';
import { ExecutorPool } from './ExecutorPool.ts';
import { Flags } from './Flags.ts';
import { type OkKit, page } from './kits.ts';
import { Platform } from './Platform.ts';
import { PlatformManager } from './PlatformManager.ts';

/**
 * Renewed before each test, so timers that one test leaves behind do not run in the next.
 */
let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
});

afterEach(() => {
  vi.unstubAllGlobals();
});

it('finds the channel by the first rule that answers', () => {
  useServices();
  const { config } = mirvane;
  Object.assign(config, { source: '', myMailRu: { appId: '77' }, xsollaProjectId: 'x', debugMode: 1 });
  Object.assign(system, { isNative: false, os: 'Linux' });
  // Each call writes `requestParamSource` again, also with undefined, so no row inherits what an
  // earlier one asked for. Pages count as framed unless a row says otherwise.
  const source = (query: string, settings: { asked?: string; framed?: boolean } = {}) => {
    config.requestParamSource = settings.asked;
    return PlatformManager.getSource({
      href: `https://game.test/?${query}`,
      framed: settings.framed ?? true,
    });
  };
  // The calls run while the table is built, each with its own settings. Asking for "rustore" beats
  // the address, but "instant" cannot be asked for, so "yandex" in the address decides. With
  // "yandex&microsoft" the order of the signs counts, not that of the address. The number 77 alone
  // gives web_mm; mobile_mm needs "view=app_mobile" as well.
  const table: [string, ReturnType<typeof source>][] = [
    [source('microsoft&yandex', { asked: 'rustore' }), 'rustore'],
    [source('yandex', { asked: 'instant' }), 'yandex'],
    [source('', { asked: 'plinga' }), 'plng'],
    [source('yandex&microsoft'), 'microsoft'],
    [source('dr_auth_code=1'), 'draugiem'],
    [source('logged_user_id=1&mob=true'), 'mobile_ok'],
    [source('logged_user_id=1'), 'web_ok'],
    [source('api_url=https://api.vk.com/api.php&vkmobile=true'), 'mobile_vk'],
    [source('app_id=77&view=app_mobile'), 'mobile_mm'],
    [source('app_id=77'), 'web_mm'],
    [source('source=spmobage'), 'sp_mbga'],
    [source('', { framed: false }), 'xsolla'],
    [source(''), 'facebook'],
  ];
  for (const [found, expected] of table) expect(found).toBe(expected);
  // In an app the system decides, and "yandex" in the address no longer counts. A source in the
  // configuration then beats both the app and what the address asks for.
  Object.assign(system, { isNative: true, os: 'Android' });
  expect(source('yandex')).toBe('android');
  config.source = 'ravave';
  expect(source('yandex', { asked: 'ios' })).toBe('ravave');
});

it.each([
  ['ravave', '_nosocial', 'en', 'android'],
  ['gpg', '', 'en', undefined],
  ['rustore', '_nosocial', 'ru', 'android'],
  ['draugiem', '_draugiem', 'lv,ru', undefined],
  ['mobile_mm', '_MM', 'ru', 'server'],
  ['web_ok', '_OK', 'en', 'server'],
  ['mobile_ok', '_OK', 'ru', 'server'],
  ['gdcom', '_plinga', 'en', undefined],
  ['anything', '', 'en', 'server'],
])('on %s records begin with "%s"', (source, prefix, languages, pushes) => {
  // An unknown source such as "anything" ends up as facebook, which is why the expected source
  // differs in that row.
  const { platform } = useServices(source);
  expect([
    platform.source,
    platform.getLocalStoragePreffix(),
    platform.getSuggestedLanguage().join(),
    platform.pushSender(),
  ]).toEqual([source === 'anything' ? 'facebook' : source, prefix, languages, pushes]);
});

it('tests a platform by its class', () => {
  const isOne = (source: string, ...classes: Parameters<Platform['oneOf']>) =>
    useServices(source).platform.oneOf(...classes);
  expect(
    ['android', 'ravave', 'gpg', 'rustore', 'amazon'].every((source) => isOne(source, AndroidBase)),
  ).toBe(true);
  // The test follows inheritance one way: mobile_ok counts as an OKPlatform, web_ok not as a
  // MobileOK. Without any class the answer is false.
  expect([
    isOne('ios_ch', Apple),
    isOne('mobile_ok', OKPlatform),
    isOne('web_ok', MobileOK),
    isOne('ios'),
  ]).toEqual([false, true, false, false]);
});

/**
 * Lists only the object's own properties that are exactly true, in the order they were created.
 * Numbers and other truthy values are left out, and the expected strings depend on that order.
 */
function switchesOn(flags: object): string[] {
  return Object.entries(flags).flatMap(([name, isOn]) => (isOn === true ? [name] : []));
}

it.each([
  ['ravave', 'norest,noLogEvents,noviral,noshares,nofirebase,noadjust,nofacebookevents,nosocial,nologin'],
  ['mobile_ok', ''],
  ['mbga', 'softCurrencyRealProduct'],
  ['gdcom', 'noviral,videoAdsMainMonetization,nosocial,nologin'],
  ['android', 'noshares'],
])('derives the switches of %s', (source, expected) => {
  expect(switchesOn(useServices(source).flags).join()).toBe(expected);
});

it('adds switches that follow from the player, and drops them only on reset', () => {
  const player = { progress: 2, bracket: 0, cheater: false };
  useServices('instant');
  // The user reads `player` at each call, so a change there is seen without setting a new user.
  mirvane.user = {
    getProgress: () => player.progress,
    get cheater() {
      return player.cheater;
    },
  } as Partial<User> as User;
  mirvane.paymentsHistory.classify = () => player.bracket;
  const { flags } = mirvane;
  // Changes to the player stay for the following calls, while the platform is set anew each time.
  // Thus progress 3 from the second call still holds in the last, where only the platform differs.
  const viral = (change: Partial<typeof player>, platform?: string) => {
    Object.assign(player, change);
    mirvane.config.platform = platform;
    flags.reset();
    return !flags.noviral;
  };
  expect(viral({})).toBe(false);
  expect(viral({ progress: 3 })).toBe(true);
  expect(viral({ bracket: 1 })).toBe(false);
  expect(viral({ bracket: 0 }, Instant.PLATFORM_WEB)).toBe(false);
  expect(viral({}, Instant.PLATFORM_MOBILE_WEB)).toBe(true);
  // `update` may add a switch but not take one back: norest stays on after the player is no
  // cheater any more.
  player.cheater = true;
  flags.update();
  player.cheater = false;
  flags.update();
  expect(flags.norest).toBe(true);
  expect(Flags.MIN_PROGRESS_VIRAL_ADS).toBe(3);
});

it.each([
  ['?channel=xyz', 'xyz'],
  ['?custom_args=channel%3Dabc', 'abc'],
  ['?custom_args=a%3Db&channel=outer', 'outer'],
  ['?a=b', ''],
])('reads the advertising channel of %s', (query, channel) => {
  const { platform } = useServices('web_ok');
  expect(platform.calcChannel({ source: query })).toBe(channel);
  system.isNative = true;
  expect(platform.calcChannel({ source: query })).toBe('');
});

it('lets the start go on when a kit keeps silent', () => {
  useServices();
  // Stands in until `init` hands over the real `done`, which the test keeps back.
  let answer = () => {};
  class Silent extends Platform {
    protected override init(done: () => void): void {
      answer = done;
    }
  }
  const platform = new Silent();
  const log: string[] = [];
  // A second callback under the same key takes the place of the first, so "replaced" never
  // appears.
  platform.whenInitialized('ads', () => log.push('replaced'));
  platform.whenInitialized('ads', () => log.push('ready'));
  platform.initialize(() => log.push('go on'));
  clock.advance(90_000);
  expect(log).toEqual([]);
  // After 90 seconds the start still waits; after 150 it goes on, though the platform does not
  // count as initialized. The late answer then runs the waiting callback, and a second answer
  // changes nothing.
  clock.advance(60_000);
  expect([log, platform.isInitialized()]).toEqual([['go on'], false]);
  answer();
  answer();
  expect([log, platform.isInitialized()]).toEqual([['go on', 'ready'], true]);
});

it('speaks with the kit of the OK network', () => {
  const logEvent = vi.fn();
  const { platform } = useServices('web_ok', { eventLogger: { logEvent } });
  const ok = platform as OKPlatform;
  const calls: unknown[] = [];
  const kit = {
    init: (_server: string, _connection: string, onSuccess: () => void) => onSuccess(),
    UI: {
      getPageInfo: () => page.API_callback!('getPageInfo', 'ok', '{"innerHeight":700}'),
      setWindowSize: (...size: number[]) => calls.push(size),
      joinGroup: () => page.API_callback!('joinGroup', 'ok', 'x'.repeat(60)),
    },
    Util: { getRequestParameters: () => ({ session_key: 'secret' }) },
    Client: { call: (_parameters: unknown, callback: (status: string) => void) => callback('error') },
  };
  page.FAPI = kit as unknown as OkKit;
  const done = vi.fn();
  ok.initFAPI(true, done);
  clock.advance(60_000);
  expect([done.mock.calls.length, calls]).toEqual([1, [[760, 625]]]);
  ok.joinGroup();
  // The event name is cut to 40 characters: 14 of prefix and 26 of the 60 in the answer.
  expect(logEvent.mock.calls).toEqual([[`ok_join_group_${'x'.repeat(26)}`, undefined]]);

  // The player writes meanwhile.
  const onPosted = vi.fn();
  ok.listeners.set('postMediatopic', onPosted);
  const passed = vi.fn();
  ok.createFAPICallback(passed)('error', null, { error_code: 102 });
  expect(passed).toHaveBeenCalledWith('error', null, { error_code: 102 });
  page.API_callback!('postMediatopic', 'ok', '');
  expect(onPosted).toHaveBeenCalledOnce();
  let report = '';
  try {
    // The error is thrown from a timer, so it comes out of the clock. If none came, `report` would
    // stay empty and the next check would fail.
    clock.advance(0);
  } catch (error) {
    report = String(error);
  }
  expect(report).toContain('OK init after session expired');
  expect(report).not.toContain('secret');
  page.FAPI = undefined;
  ok.initFAPI(false, done);
  expect(logEvent).toHaveBeenLastCalledWith('fakefb_by_script_error', undefined);
  // `unstubAllGlobals` undoes only what was stubbed through `vi`, so this direct assignment is
  // cleared by hand.
  page.FAPI = undefined;
});

it('starts only so many tasks in a stretch of time', () => {
  const pool = new ExecutorPool({ amount: 2 });
  const log: string[] = [];
  // A task that returns NO_ACTION uses up no place: "a" and "b" still start at once, and "c" waits
  // until 1000 ms have passed.
  pool.execute(() => {
    log.push('idle');
    return NO_ACTION;
  });
  for (const name of ['a', 'b', 'c']) pool.execute(() => log.push(name));
  expect(log).toEqual(['idle', 'a', 'b']);
  clock.advance(999);
  expect(log).toHaveLength(3);
  clock.advance(1);
  expect(log).toEqual(['idle', 'a', 'b', 'c']);
});
