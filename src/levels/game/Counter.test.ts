/*
 * Tests Counter, which keeps count of what is running and gives registered stages their turn when
 * nothing is. Callbacks write words into a shared trace, and take returns and empties it, so each
 * check covers what happened since the one before. Time moves through the test clock.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { realHost, setHost } from '../../engine/host.ts';
import { Counter } from './Counter.ts';

let clock: TestClock;
let counter: Counter;
let trace: string[];

const log = (text: string) => () => void trace.push(text);
const fail = () => {
  throw new Error('broken');
};

/** Answers what has happened since the last call. */
function take(): string[] {
  return trace.splice(0);
}

beforeEach(() => {
  clock = useTestClock();
  useServices();
  counter = new Counter();
  trace = [];
});

afterEach(() => setHost(realHost));

// Stages are registered out of order and run by ascending number. The function registered under
// both 20 and 3 has a single turn in a round.
it('gives the stages their turn whenever nothing runs, up to the one that starts something', () => {
  let isWanted = true;
  const second = () => {
    trace.push('second');
    if (isWanted) counter.setTimeout(log('flight'), 300);
    isWanted = false;
  };
  counter.registerStage(20, second);
  counter.registerStage(20.5, log('third'));
  counter.registerStage(1, log('first'));
  counter.registerStage(3, second);

  counter.inc();
  // The inner timer starts at 100, while the outer callback runs, and ends at 200. The counter is
  // therefore busy throughout, and the trigger below brings no stage before then.
  counter.setTimeout(() => {
    trace.push('outer');
    counter.setTimeout(log('inner'), 100);
  }, 100);
  counter.trigger();
  counter.dec();
  clock.advance(150);
  expect(take()).toEqual(['outer']);
  counter.onceZero = log('idle');
  clock.advance(50);
  // The second stage starts a flight of 300, so the third has to wait. When the flight lands, the
  // round begins again from the first.
  expect(take()).toEqual(['inner', 'idle', 'first', 'second']);
  clock.advance(300);
  expect(take()).toEqual(['flight', 'first', 'second', 'third']);
});

it('runs a stage once that begins and ends something within its call, and again when it asks', () => {
  let questions = 1;
  counter.registerStage(1, log('first'));
  counter.registerStage(2, () => {
    counter.inc();
    counter.dec();
    // Asks for another round just once; asking each time would never end.
    if (questions-- > 0) counter.trigger();
  });
  counter.registerStage(3, log('last'));
  counter.trigger();
  expect(take()).toEqual(['first', 'last']);
  clock.advance(0);
  expect(take()).toEqual(['first', 'last']);
  expect(counter.isActive()).toBe(false);
});

it('stays usable after errors', () => {
  counter.registerStage(1, fail);
  counter.registerStage(2, log('after the error'));
  counter.setTimeout(fail, 10);
  // The error reaches the caller, yet the timer must count as finished, or the stages would wait
  // forever. A stage that fails must not hold up the next one either.
  expect(() => clock.advance(10)).toThrow('broken');
  expect(take()).toEqual(['after the error']);
  expect(counter.isActive()).toBe(false);

  // With nothing running, dec must leave the count at zero: from -1, the following inc would reach
  // just 0 and the counter would seem idle.
  counter.dec();
  counter.inc();
  expect(counter.isActive()).toBe(true);
});

it('is silent once the game has stopped', () => {
  // The first stage itself turns the counter off, so the next stage of the same round, the pending
  // timer and the later trigger must all leave no trace.
  counter.registerStage(1, () => counter.turnOff());
  counter.registerStage(2, log('stage'));
  counter.setTimeout(log('late'), 200);
  counter.trigger(100);
  counter.dec();
  clock.advance(1000);
  counter.trigger();
  expect(take()).toEqual([]);
});
