/*
 * Steps a Scheduler by hand with chosen frame lengths and compares the log of calls, for timers
 * and for updates.
 */
import { expect, it } from 'vitest';
import { Scheduler } from './Scheduler.ts';

it('calls back at intervals, however long the frames are', () => {
  const scheduler = new Scheduler();
  const target = {};
  const log: string[] = [];
  const run = (...steps: number[]) => {
    for (const seconds of steps) scheduler.step(seconds);
    return log.splice(0).join(' ');
  };
  const a = (seconds: number) => log.push(`a${seconds}`);
  const b = () => log.push('b');
  scheduler.schedule(target, a);
  scheduler.schedule(target, b, 0.5, 2, 1);
  expect(run(0.5, 0.4, 0.1)).toBe('a0.5 a0.4 a0.1 b');
  scheduler.unschedule(target, a);
  // The first step of 2 seconds makes both calls that are left, at 0.5 and 1; the second finds the
  // timer used up.
  expect(run(2, 2)).toBe('b b');

  scheduler.schedule(target, b, 0, 0, 0.3);
  scheduler.pause(target);
  expect(run(1)).toBe('');
  scheduler.resume(target);
  expect(run(0.1, 0.1, 0.1, 1)).toBe('b');

  const again = () => {
    log.push('c');
    scheduler.schedule(target, again, 0, 0, 1);
  };
  // This direct call logs the first c and the two whole seconds one each: a timer added by a
  // callback waits for a later step.
  again();
  expect(run(1, 1, 0.5)).toBe('c c c');
});

it('keeps to its targets while they change', () => {
  const scheduler = new Scheduler();
  const log: string[] = [];
  const late = { update: () => log.push('late') };
  const second = { update: () => log.push('second') };
  const first = {
    update() {
      log.push('first');
      // Taken out before its turn in the same frame, second never logs; late joins in the next
      // frame.
      scheduler.unscheduleAll(second);
      scheduler.scheduleUpdate(late);
    },
  };
  scheduler.scheduleUpdate(first);
  scheduler.scheduleUpdate(second);
  for (let i = 0; i < 2; i++) {
    scheduler.step(1);
    scheduler.stepUpdates(1);
  }
  expect(log).toEqual(['first', 'first', 'late']);
});
