/*
 * Checks what reaches the server and the player after an error, how the console is copied, and how
 * values are printed. Errors go straight into ErrorHandler.onerror, and a mocked sendRaw collects
 * the reports. Time passes only through the test clock, which drives the hourly limit, the watch
 * over drawn frames and the writing of records. ErrorHandler, DataLoader, system and director are
 * shared by all tests, so their state is set back around each one.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { usePageStorage } from '../../../../test/pageStorage.ts';
import { useServices } from '../../../../test/services.ts';
import { system } from '../../../boot/native/system.ts';
import { director } from '../../../engine/Director.ts';
import type { User } from '../../../levels/User.ts';
import { mirvane } from '../../../mirvane.ts';
import type { RestClient } from '../RestClient.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';
import { ConsoleStream } from './ConsoleStream.ts';
import { ErrorHandler } from './ErrorHandler.ts';
import { serialize } from './serialize.ts';

let clock: TestClock;
const sendRaw = vi.fn();
const reload = vi.fn();

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  vi.stubGlobal('location', { host: 'game.test', reload });
  vi.stubGlobal('history', { state: null, replaceState: vi.fn() });
  useServices('web_ok', {
    user: { id: 'me' } as User,
    restClient: { sendRaw } as Partial<RestClient> as RestClient,
  });
  // A lastSend left by an earlier test could hold back the first report of the next one for an
  // hour.
  Object.assign(ErrorHandler, { lastSend: 0, wasRestarted: false });
  DataLoader.init();
  sendRaw.mockClear();
  reload.mockClear();
});
afterEach(() => {
  vi.unstubAllGlobals();
  system.isNative = false;
  director.isStarted = false;
});

/**
 * The line break in the stack shows whether a report really becomes one line.
 */
const fail = (message: string, stack = 'in the\nlighthouse') =>
  ErrorHandler.onerror(message, 'game.js', 3, 4, { stack });

it('reports one error an hour, in one line, and none of foreign scripts', () => {
  // The plus sign would have a meaning of its own in a regular expression; the address has to be
  // cut out as plain text.
  mirvane.config.staticUrl = 'https://files.test/a+b/';
  expect(fail('Lamp', 'Error\n at https://files.test/a+b/game.js')).toBe(false);
  clock.advance(60_000);
  fail('Second');
  // "Third" comes 62 minutes after "Lamp". The foreign error just before it is dropped before
  // lastSend is set, so it does not use up the hour.
  clock.advance(61 * 60_000);
  fail('safari-extension://x');
  fail('Third');
  const reports = sendRaw.mock.calls.map(([method, path, text]) => [
    method,
    path,
    text.split(' - Message: ')[1],
  ]);
  expect(reports).toEqual([
    ['POST', '/log/', 'Lamp - Line: 3 - Column: 4 - Error -  at game.js '],
    ['POST', '/log/', 'Third - Line: 3 - Column: 4 - in the - lighthouse '],
  ]);
  expect(sendRaw.mock.calls[0]![2]).toContain(' - Source: web_ok - Name: zelvora - ');
});

// The task is finished before the hourly limit is looked at, but after foreign scripts are sorted
// out. So "Second" ends it though "Lamp" has just used up the hour.
it('tells the worker whose task the page is, however many errors there were before', () => {
  const post = vi.fn();
  mirvane.restClient.post = post;
  fail('Lamp');
  mirvane.config.workerTaskId = '7/8';
  fail('safari-extension://x');
  fail('Second');
  expect(post.mock.calls.map(([path]) => path)).toEqual(['http://127.0.0.1:3201/tasks/finish/7%2F8']);
  expect(post.mock.calls[0]![1].result).toContain('Second');
});

it('reports errors of the very services that it asks', () => {
  mirvane.paymentsHistory.classify = () => {
    throw new Error('Lost');
  };
  // Without a stack the error itself is serialized, and this one holds itself.
  const error: { self?: object; stack?: undefined } = {};
  error.self = error;
  ErrorHandler.onerror('Lamp', 'game.js', 3, 4, error);
  expect(sendRaw.mock.calls[0]![2]).toContain('No description: Error: Lost');
  expect(sendRaw.mock.calls[0]![2]).toContain('Error: {"self":"[Circular ~]"}');
});

it('loads an app anew in which nothing is drawn after an error, once and only while it is seen', () => {
  system.isNative = true;
  director.isStarted = true;
  const { environment } = mirvane;
  // While the app is paused the watch only waits to be shown, so ten seconds without a frame prove
  // nothing.
  environment.paused = true;
  fail('In the background');
  clock.advance(10_000);
  expect(reload).not.toHaveBeenCalled();
  environment.onShow();
  clock.advance(600);
  director.frames++;
  clock.advance(5000);
  expect(reload).not.toHaveBeenCalled();
  fail('Frozen');
  // Five looks 100 ms apart find no frame, the director is paused and resumed, and five more find
  // none: the restart comes after 1000 ms. Its error is thrown from a timer and so comes out of
  // the clock, after the reload was asked for.
  expect(() => clock.advance(1100)).toThrow('WebView error location reload silent');
  expect([reload.mock.calls.length, history.replaceState]).toEqual([1, expect.any(Function)]);
  // Set by hand, since the mocked reload starts no new page on which install() would read it from
  // the history.
  ErrorHandler.wasRestarted = true;
  fail('Frozen again');
  expect(() => clock.advance(1100)).toThrow('WebView error location reload silent');
  expect(reload).toHaveBeenCalledTimes(1);
});

it('copies the console to the server for three days', () => {
  const { log } = console;
  const stream = new ConsoleStream().start();
  expect(stream.enabled).toBe(false);
  stream.enable();
  // The two values are joined by a line break, which formatMessage turns into " - ".
  console.error('Night', { lamp: 1 });
  expect(sendRaw.mock.calls[0]![2]).toContain('CONSOLE OUTPUT REDIRECT - "Night" - {"lamp":1} ');
  stream.disable();
  // The removal is still queued here, and hasKey counts a key with a queued change.
  expect([console.log, DataLoader.hasKey(DataLoaderTypes.CONSOLE_STREAM_START_TIME)]).toEqual([log, true]);
  clock.advance(1000);
  expect(DataLoader.hasKey(DataLoaderTypes.CONSOLE_STREAM_START_TIME)).toBe(false);
  stream.enable();
  stream.disable();
  // Four days ago is past the limit of three, so the new stream calls onExpired and leaves the
  // console alone.
  DataLoader.save(DataLoaderTypes.CONSOLE_STREAM_START_TIME, clock.now() - 4 * 24 * 3600 * 1000, {
    raw: true,
  });
  const onExpired = vi.fn();
  new ConsoleStream().enable(onExpired);
  expect([console.log, onExpired.mock.calls.length]).toEqual([log, 1]);
});

it('prints what holds itself', () => {
  // The array appears twice but does not hold itself, so it is printed both times. Only objects on
  // the way down to a value count as circular: "all" is the root "~", and "inner" is reached by
  // "~.a".
  const all: Record<string, unknown> = { twice: [1], again: undefined };
  const inner: Record<string, unknown> = { all };
  inner.b = inner;
  Object.assign(all, { a: inner, list: all.twice });
  expect(JSON.parse(serialize(all))).toEqual({
    twice: [1],
    a: { all: '[Circular ~]', b: '[Circular ~.a]' },
    list: [1],
  });
  expect([serialize('x'), serialize(undefined)]).toEqual(['"x"', '']);
});
