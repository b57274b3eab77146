import { expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { settled } from '../../../test/settled.ts';
import { fetchLateScripts, late } from './lateScripts.ts';

it('fetches the others when one cannot say whether it is wanted', async () => {
  useTestClock();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const isWanted = () => {
    throw new Error('too early');
  };
  const scripts = [late(async () => ({}), isWanted), late(async () => ({}))];
  await fetchLateScripts();
  await settled();
  expect(scripts.map((each) => each.areThere())).toEqual([false, true]);
});
