/*
 * Moves the machine clock and the stage's frames separately, to show that game timers are counted
 * by frames alone.
 */
import { expect, it } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { makeStage } from '../../../../test/stage.ts';
import { director } from '../../../engine/Director.ts';
import { Timeouts } from './Timeouts.ts';

it('counts frames, not hours', () => {
  const clock = useTestClock();
  const stage = makeStage();
  const timeouts = new Timeouts().start();
  const log: string[] = [];
  timeouts.setTimeout(() => {
    log.push('once');
    timeouts.setTimeout(() => log.push('inner'));
  }, 100);
  const repeated = timeouts.setInterval(() => log.push('again'), 150);
  const cleared = timeouts.setTimeout(() => log.push('never'), 100);
  timeouts.clearTimeout(cleared);
  timeouts.clearTimeout(undefined);

  clock.advance(10_000);
  director.pause();
  stage.frame(1);
  expect(log).toEqual([]);
  director.resume();
  // These 100 ms end the first timer and leave the repeating one 50. The inner timer is set during
  // the update, which walks a copy of the set, so it waits for the next frame.
  stage.frame(0.1);
  expect(log).toEqual(['once']);
  stage.frame(0.1);
  expect(log).toEqual(['once', 'again', 'inner']);
  timeouts.clearInterval(repeated);
  stage.frame(1);
  expect(log).toHaveLength(3);
});
