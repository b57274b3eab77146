/*
 * Checks the dialogue's decisions without a view. A helper subscribes to chosen events, writes
 * each into a shared trace and starts the dialogue; the tests then play the view's part by
 * reporting taps and finished typing, and compare the trace. Timed steps are driven by a test
 * clock that is made anew for each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { BundleLoader } from '../../../boot/resources/BundleLoader.ts';
import { mirvane } from '../../../mirvane.ts';
import { Metha } from '../../core/Metha.ts';
import { Dialogue, type DialogueData, type DialogueOptions } from './Dialogue.ts';

let clock: TestClock;
let trace: string[];

beforeEach(() => {
  clock = useTestClock();
  useServices('ravave', { bundleLoader: new BundleLoader(), meta: new Metha() });
});

/** Writes down what the view is told. */
function run(data: DialogueData, options?: DialogueOptions): Dialogue {
  const dialogue = new Dialogue(data, options);
  trace = [];
  const told = ['showPerson', 'hidePerson', 'updateActive', 'changeText', 'close', 'afterClose'] as const;
  for (const event of told)
    dialogue.on(event, (...[value]) => {
      // A person is written by its role, as in 'showPerson king'; an event without a value leaves
      // just its name, as in 'close'.
      trace.push([event, typeof value === 'object' ? value.role : value].filter(Boolean).join(' '));
    });
  dialogue.run();
  return dialogue;
}

/**
 * Empties the trace while reading it, so each expectation sees only what has happened since the
 * one before.
 */
const take = () => trace.splice(0);

it('lets persons come, change sides and leave, and waits for the player', () => {
  const bear = { role: 'bear', orientation: 'right' } as const;
  const dialogue = run(
    [
      { person: 'king', text: 'one' },
      { person: { role: 'king', emotion: 'sad' }, person2: bear, text: 'two' },
      { person: bear, text: 'three' },
    ],
    { autoScroll: false },
  );
  expect(take()).toEqual(['showPerson king', 'updateActive left', 'changeText one']);
  // This tap only completes the typing; it takes the second one to reach the next stage.
  dialogue.screenClicked();
  expect([dialogue.typing, take()]).toEqual([false, []]);
  dialogue.screenClicked();
  expect(take()).toEqual(['showPerson bear', 'updateActive left', 'changeText two']);
  dialogue.finishTyping();
  dialogue.buttonClicked();
  // The bear already stands on the right as the listener, so only the king's leaving is told.
  expect(take()).toEqual(['hidePerson left', 'updateActive right', 'changeText three']);
  dialogue.finishTyping();
  clock.advance(60_000);
  dialogue.screenClicked();
  expect([dialogue.isLastStage(), take()]).toEqual([true, []]);
});

it('goes on by itself and ends after the last word, unless the flow stands still', () => {
  const dialogue = run({ text: 'hello' }, { autoClose: true, autoScroll: 3 });
  expect(take()).toEqual(['showPerson hero', 'updateActive left', 'changeText hello']);
  dialogue.finishTyping();
  mirvane.meta.lock();
  // The step due after 3 seconds finds the flow locked and is dropped, not put off, hence the call
  // of next below.
  clock.advance(4000);
  expect(take()).toEqual([]);
  mirvane.meta.unlock();
  dialogue.next();
  // next has closed the dialogue already, so this call adds no second 'close'.
  dialogue.close();
  dialogue.finishClose();
  expect(take()).toEqual(['close', 'afterClose']);
});
