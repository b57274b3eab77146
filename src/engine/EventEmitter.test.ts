/*
 * Checks two promises of the emitter: a trigger reaches the handlers it found when it began,
 * whatever they subscribe or clear meanwhile, and the cleaners of an owner end its subscriptions.
 */
import { expect, it } from 'vitest';
import { runCleaners } from './cleaners.ts';
import { EventEmitter } from './EventEmitter.ts';

it('keeps to the handlers that were subscribed when a trigger began', () => {
  const emitter = new EventEmitter<{ move: [] }>();
  const calls: string[] = [];
  const first = emitter.on('move', () => {
    calls.push('first');
    first.clear();
    second.clear();
    // Trigger walks a copy of the list, so this handler waits for the second trigger, by which
    // time the other two are gone.
    emitter.on('move', () => calls.push('late'));
  });
  const second = emitter.on('move', () => calls.push('second'));
  emitter.trigger('move');
  expect(calls).toEqual(['first', 'second']);
  emitter.trigger('move');
  expect(calls).toEqual(['first', 'second', 'late']);
});

it('drops the subscriptions of an owner that is cleaned up', () => {
  const emitter = new EventEmitter<{ move: [where: string] }>();
  const owner = {};
  const calls: string[] = [];
  emitter.on('move', (where) => calls.push(`owned ${where}`), owner);
  emitter.on('move', (where) => calls.push(`free ${where}`), 7);
  runCleaners(owner);
  emitter.trigger('move', 'home');
  expect(calls).toEqual(['free home']);
});
