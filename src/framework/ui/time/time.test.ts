/*
 * Drives countdowns, long timeouts, intervals and past moments with a clock that moves only when a
 * test moves it. What the callbacks write into one log shows both what ran and in which order.
 * Advancing runs what falls due, whereas sleeping moves the time and runs nothing until the next
 * advance.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { CountDown } from './CountDown.ts';
import { CountDownManager } from './CountDownManager.ts';
import { Interval } from './Interval.ts';
import { LongTimeout } from './LongTimeout.ts';
import { PastMoment } from './PastMoment.ts';

let clock: TestClock;
let log: unknown[];

beforeEach(() => {
  clock = useTestClock();
  log = [];
});

// Muting is kept on the class itself, so a test that fails while muted would otherwise silence the
// next ones.
afterEach(() => {
  CountDownManager.unmute();
});

function countDown(milliseconds: number, name = 'end', ignorePaused = false): CountDown {
  return new CountDown(milliseconds, {
    ignorePaused,
    onTick: (left) => log.push(left),
    onFinish: () => log.push(name),
  });
}

it('ends with the first tick after its moment and tells the exact time left', () => {
  countDown(1e6).remove();
  clock.advance(200);
  const running = countDown(2500);
  // Ticks fall 1000, 2000 and 3000 ms after the test began. The countdown began at 200, so the
  // first finds 2500 - 800 = 1700 left, and this stops 1 ms short of the third.
  clock.advance(2799);
  expect(log).toEqual([1700, 700]);
  expect(running.isRunning()).toBe(true);
  clock.advance(1);
  expect(log).toEqual([1700, 700, 0, 'end']);
  expect([running.isRunning(), running.getTimeLeft()]).toEqual([false, 0]);
  running.resetTimeLeft(1000);
  clock.advance(1000);
  expect(log.slice(4)).toEqual([0, 'end']);
});

it('counts the time that the machine slept', () => {
  const running = countDown(3600_000);
  clock.sleep(3600_000);
  expect([log, running.getTimeLeft()]).toEqual([[], 0]);
  clock.advance(0);
  expect(log).toEqual([0, 'end']);
});

it('finishes at once when there is no time left', () => {
  // No time left means that the end is told from within the constructor, without a tick of 0
  // before it.
  const finished = countDown(0);
  expect([log, finished.isRunning(), finished.getTimeLeft()]).toEqual([['end'], false, 0]);
  finished.resetTimeLeft(500);
  clock.advance(1000);
  expect(log).toEqual(['end', 0, 'end']);
});

it('goes on when another one fails', () => {
  const failing = new CountDown(5000, {
    onTick: () => {
      throw new Error('broken');
    },
  });
  countDown(1000);
  expect(() => clock.advance(1000)).toThrow('broken');
  failing.remove();
  clock.advance(0);
  expect(log).toEqual([0, 'end']);
});

it('stays silent while muted, and finishes with the next tick', () => {
  countDown(1500, 'muted');
  countDown(1500, 'always', true);
  CountDownManager.mute();
  clock.advance(5000);
  expect(log).toEqual([500, 0, 'always']);
  CountDownManager.unmute();
  clock.advance(1000);
  expect(log.slice(3)).toEqual([0, 'muted']);
});

it('keeps the time left of a stopped countdown', () => {
  const stopped = countDown(5000);
  clock.advance(1500);
  stopped.stop();
  clock.advance(9000);
  expect([stopped.getTimeLeft(), log]).toEqual([3500, [4000]]);
});

it('hears nothing more of a timer that was taken back', () => {
  const call = () => log.push('late');
  // The wait of -5 ms does not call from its constructor either, or the log would hold an entry
  // before the removal.
  const timers = [
    new LongTimeout(call, -5),
    new LongTimeout(call, 1000),
    new LongTimeout(call, 1001),
    new Interval(call, 0),
  ];
  for (const timer of timers) timer.remove();
  clock.advance(10_000);
  expect(log).toEqual([]);

  new LongTimeout(() => log.push('short'), 1000);
  new LongTimeout(() => log.push('long'), 1001);
  clock.advance(1000);
  expect(log).toEqual(['short']);
  clock.advance(1000);
  expect(log).toEqual(['short', 'long']);
});

it('begins anew when the clock was set back, and waits no longer than that', () => {
  const began = new PastMoment(clock.now() - 20_000);
  countDown(5000);
  began.wait(30_000, () => log.push('moment'));
  clock.advance(3000);
  log = [];
  clock.setBack(3600_000);
  // The first tick after the change finds the clock behind its start, so the countdown has its
  // full 5000 again and the moment its full 30,000, not an hour more.
  clock.advance(1000);
  expect([log, began.getLeft(30_000)]).toEqual([[5000], 30_000]);
  clock.advance(5000);
  expect(log.slice(1)).toEqual([4000, 3000, 2000, 1000, 0, 'end']);
  clock.advance(24_000);
  expect(log.slice(7)).toEqual([]);
  clock.advance(1000);
  expect(log.slice(7)).toEqual(['moment']);
});

it('repeats only when more than the period has passed', () => {
  const interval = new Interval(() => log.push(clock.now()), 60_000);
  const start = clock.now();
  // At 60,000 exactly the period has passed but is not exceeded, so the call comes a second later,
  // at 61,000; the next is likewise due at 122,000, not 121,000.
  clock.advance(123_000);
  expect(log).toEqual([start + 61_000, start + 122_000]);
  interval.remove();
});
