import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { Counter } from './Counter.ts';

let clock: TestClock;
let counter: Counter;
let trace: string[];
const note = (text: string) => () => void trace.push(text);

beforeEach(() => {
  clock = useTestClock();
  counter = new Counter();
  trace = [];
});

it('lets the stages take turns each time the game falls idle', () => {
  let animations = 1;
  counter.registerStage(20, note('second'));
  counter.registerStage(10, () => {
    trace.push('first');
    if (animations-- > 0) counter.setTimeout(note('animation'), 100);
  });
  counter.inc();
  counter.inc();
  counter.trigger();
  counter.dec();
  expect(trace).toEqual([]);
  counter.onceZero = note('idle');
  counter.dec();
  expect(trace).toEqual(['idle', 'first']);
  clock.advance(100);
  expect(trace).toEqual(['idle', 'first', 'animation', 'first', 'second']);
});

it('is idle again although a delayed action or a stage fails', () => {
  const fail = () => {
    throw new Error('broken');
  };
  counter.registerStage(1, fail);
  counter.registerStage(2, note('next'));
  counter.setTimeout(fail, 10);
  expect(() => clock.advance(20)).toThrow('broken');
  vi.spyOn(console, 'error').mockImplementation(() => {});
  expect([counter.value, trace]).toEqual([0, ['next']]);
});

it('drops what falls due after the game has stopped', () => {
  counter.registerStage(1, note('stage'));
  counter.setTimeout(note('late'), 10);
  counter.trigger(20);
  counter.turnOff();
  clock.advance(100);
  expect(trace).toEqual([]);
});
