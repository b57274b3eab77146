/*
 * Checks when newcomerPlacement applies and how much time its action grants, on a clock that the
 * test moves itself.
 */
import { expect, it } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { playLevels } from '../../../test/levels.ts';
import { ONE_HOUR } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import { newcomerPlacement } from './newcomerPlacement.ts';

it('spares newcomers their lives for three hours, once', () => {
  const clock = useTestClock();
  playLevels();
  const { action, filter } = newcomerPlacement.unlimitedLivesStart!;
  expect(filter!()).toBe(false);
  mirvane.user.episode = 0;
  expect(filter!()).toBe(true);
  action();
  expect([mirvane.unlimitedLives.getLeftTime(), filter!()]).toEqual([3 * ONE_HOUR, false]);
  // One hour past the three granted: the filter has to refuse even after the time has run out.
  clock.advance(4 * ONE_HOUR);
  expect(filter!()).toBe(false);
});
