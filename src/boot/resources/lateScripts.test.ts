import { expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { settled } from '../../../test/settled.ts';
import { LoadError } from '../../engine/request.ts';
import { fetchLateScripts, late } from './lateScripts.ts';
import { loadingHooks } from './loadingHooks.ts';

it('offers to load the page again when a script is lost for good, not when the network is', async () => {
  const clock = useTestClock();
  const restart = vi.spyOn(loadingHooks, 'openRestartWindow').mockReturnValue();
  let error: Error = new LoadError('window.js', 0);
  late(() => Promise.reject(error));
  const passAttempts = async (count: number) => {
    for (let i = 0; i < count; i++) {
      clock.advance(10_000);
      await settled();
    }
  };
  await fetchLateScripts();
  await passAttempts(3);
  expect(restart).not.toHaveBeenCalled();
  error = new TypeError('error loading dynamically imported module');
  await passAttempts(4);
  expect(restart.mock.calls).toEqual([[{ canGoOn: true }]]);
});
