/*
 * Tries the version checks against a REST client that answers at once with the shared answer, or
 * fails while that is undefined. A test therefore sets answer before it asks, and can look at the
 * result straight after.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { IOSCh } from '../../boot/platform/channels/IOSCh.ts';
import { mirvane } from '../../mirvane.ts';
import type { RestClient } from './RestClient.ts';
import { DataLoader } from './storage/DataLoader.ts';
import { VersionChecker } from './VersionChecker.ts';

let answer: unknown;
const get = vi.fn(
  (_path: string, _data: object, onSuccess: (value: unknown) => void, onFailure: () => void) =>
    answer === undefined ? onFailure() : onSuccess(answer),
);

/**
 * The order matters: load() reads the stored server version, so services and DataLoader have to be
 * ready before it.
 */
function use(source: string): VersionChecker {
  useServices(source, { restClient: { get } as Partial<RestClient> as RestClient });
  DataLoader.init();
  return new VersionChecker().load();
}

beforeEach(() => {
  useTestClock();
  usePageStorage();
  get.mockClear();
  vi.stubGlobal('location', { host: 'game.test', pathname: '/play/index.html' });
});
afterEach(() => {
  DataLoader.flushAll();
  vi.unstubAllGlobals();
});

// Only the first number counts, so '1.400.0' asks for no update while 2 and '2.0' do. An object is
// ignored as an answer, and 'soon' yields NaN, which is not greater than anything.
it.each([
  ['1.400.0', false],
  [2, true],
  ['2.0', true],
  [{ error: 'asleep' }, false],
  ['soon', false],
  [undefined, false],
])('asks for a newer game when the server is at %o: %s', (version, isOld) => {
  answer = version;
  const checker = use('web_ok');
  checker.check();
  // The second checker has asked nobody and knows only what the first one stored.
  expect([checker.needUpdate(), new VersionChecker().load().needUpdate()]).toEqual([isOld, isOld]);
});

it('knows the game that lies beside the page', () => {
  const checker = use('web_ok');
  mirvane.config.deployment = 'https://game.test';
  const done = vi.fn();
  answer = undefined;
  checker.loadClientVersion(done);
  // After a failure the version is unknown, which is neither new nor actual.
  expect([checker.isNewClientVersionAvailable(), checker.isClientVersionActual()]).toEqual([false, false]);
  answer = { version: '9.9.9' };
  checker.loadClientVersion(done);
  expect(get.mock.calls[0]![0]).toBe('https://game.test/play/version.json');
  expect([checker.isNewClientVersionAvailable(), done.mock.calls.length]).toEqual([true, 2]);
  // Apps bring their game along, and where there is no server nobody asks.
  for (const source of ['android', 'ravave', 'zezeze']) use(source).loadClientVersion(done);
  const inChina = use('ios');
  mirvane.platform = new IOSCh();
  inChina.loadClientVersion(done);
  // Three sources and the iOS case add four callbacks to the earlier two, but no request.
  expect([get.mock.calls.length, done.mock.calls.length]).toEqual([2, 6]);
});
