/*
 * Checks how late scripts are retried, waited for and skipped, with a test clock in place of real
 * pauses and a silenced console log. Each call of `late` adds to a list that lives in its module,
 * so `fetchLateScripts` in the last test also runs what earlier tests registered.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { settled } from '../../../test/settled.ts';
import { LoadError } from '../../engine/request.ts';
import { Windows } from '../../framework/ui/windows/Windows.ts';
import { mirvane } from '../../mirvane.ts';
import type { BundleLoader } from './BundleLoader.ts';
import { fetchLateScripts, inTime, late } from './lateScripts.ts';
import { loadingHooks } from './loadingHooks.ts';

let clock: TestClock;
beforeEach(() => {
  clock = useTestClock();
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

it('offers to load the page again when a script is lost for good, not when the network is', async () => {
  const restart = vi.spyOn(loadingHooks, 'openRestartWindow').mockReturnValue();
  let error: Error | undefined = new LoadError('window.js', 0);
  late(async () => {
    if (error) throw error;
  });
  const passAttempts = async (count: number) => {
    for (let i = 0; i < count; i++) {
      clock.advance(10_000);
      await settled();
    }
  };
  await fetchLateScripts();
  await passAttempts(3);
  expect(restart).not.toHaveBeenCalled();
  // Status 200 is counted, unlike 0: over these four attempts `failures` is 0, 1, 2 and 3, and the
  // window opens only at 1, thus once.
  error = new LoadError('window.js', 200);
  await passAttempts(4);
  expect(restart.mock.calls).toEqual([[{ canGoOn: true }]]);
  // An attempt that succeeds sets no new timer, which ends the retries.
  error = undefined;
  await passAttempts(1);
});

it('counts as cut off only until the scripts come after all', async () => {
  const bundleLoader = { isCutOff: false } as BundleLoader;
  mirvane.bundleLoader = bundleLoader;
  let arrive = () => {};
  const scripts = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  // The expectation is attached before the clock moves, so the rejection is already handled when
  // it comes.
  const waiting = expect(inTime(scripts)).rejects.toThrow('too late');
  clock.advance(15_000);
  await waiting;
  expect(bundleLoader.isCutOff).toBe(true);
  arrive();
  await settled();
  expect(bundleLoader.isCutOff).toBe(false);
});

it('fetches nothing for somebody who only asks what would open', () => {
  mirvane.windows = new Windows();
  const load = vi.fn(async () => ({}));
  const scripts = late(load);
  mirvane.windows.foresee(() => scripts(() => {}));
  expect(load).not.toHaveBeenCalled();
  // Outside `foresee` the same call starts `load` at once, before anything is awaited.
  void scripts(() => {});
  expect(load).toHaveBeenCalled();
});

it('fetches the others when one cannot say whether it is wanted', async () => {
  const isWanted = () => {
    throw new Error('too early');
  };
  const scripts = [late(async () => ({}), isWanted), late(async () => ({}))];
  await fetchLateScripts();
  // The one that throws ends the common wait early; the other still needs a moment to arrive.
  await settled();
  expect(scripts.map((each) => each.areThere())).toEqual([false, true]);
});
