/*
 * Checks how flows of steps share the player's attention. Metha gives the focus to one flow at a
 * time, and controls, input and waiting callbacks depend on who holds it; ActionPlayer and
 * SuccessWait are tested by themselves at the end. Steps and callbacks write words into a shared
 * trace, and taken reads and empties it, so each expectation covers only what happened since the
 * last one. Time moves only by hand: clock.advance runs what is due later, and director.step
 * passes the seconds that the watch over stuck steps counts.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage } from '../../../test/stage.ts';
import { GameModes } from '../../boot/platform/GameModes.ts';
import type { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { runCleaners } from '../../engine/cleaners.ts';
import { director } from '../../engine/Director.ts';
import { realHost, setHost } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import { mirvane } from '../../mirvane.ts';
import { ActionPlayer, type Step } from './ActionPlayer.ts';
import { Metha } from './Metha.ts';
import { SuccessWait, type TaskAnswer } from './SuccessWait.ts';

let clock: TestClock;
let meta: Metha;
/** What happened, in order. */
let trace: string[];

const note = (text: string) => () => void trace.push(text);
/**
 * Ends at once, so the step after it starts within the same call.
 */
const step =
  (text: string): Step =>
  (done) => {
    trace.push(text);
    done();
  };
/** Steps that the test finishes by name. */
let running: Record<string, () => void>;
/**
 * The callback stays in running after use, so a test can call it a second time to show that a step
 * ends only once. A later step of the same name replaces it.
 */
const open =
  (text: string): Step =>
  (done) => {
    trace.push(text);
    running[text] = done;
  };
const taken = () => trace.splice(0).join(' ');

beforeEach(() => {
  clock = useTestClock();
  trace = [];
  running = {};
  const bundleLoader = { clearUnusedResources: note('clear') } as unknown as BundleLoader;
  // The word clear appears in the trace whenever a flow gives the focus back.
  useServices('ravave', { gameModes: new GameModes(), bundleLoader });
  meta = new Metha();
  meta.onFocusLostListenerPlacements = note('placements');
  mirvane.meta = meta;
});

afterEach(() => setHost(realHost));

describe('the focus', () => {
  beforeEach(() => {
    // A new Metha is held by initialize, and no flow could start before that is freed. The turn
    // that follows is played out and its words thrown away.
    meta.freeFocus('initialize');
    clock.advance(0);
    taken();
  });

  it('goes on without a step that leaves the player nothing to touch and never ends', () => {
    meta.start();
    const pass = (seconds: number) => {
      director.step(seconds);
      return taken();
    };
    meta.displayIfFree({ focus: 'a', actions: [open('lost'), open('touch'), () => {}] });
    // The first step is still waiting after 29 seconds and has been left after 31.
    expect([pass(29), pass(2)]).toEqual(['lost', 'touch']);
    // The report is thrown from a later turn of the clock, so it did not interrupt the flow that
    // went on.
    expect(() => clock.advance(0)).toThrow('A step of a did not end');
    // Now there is something to touch, and the step may take as long as the player likes.
    meta.setEventNodes([new Node()]);
    expect(pass(100)).toBe('');
    running.touch!();
    // It is meant to be the last one.
    pass(100);
    expect(meta.focus).toBe('a');
    // The start has said what follows when it fails.
    const start = (next: () => void) => {
      // With this set, the step is not skipped either, even after 100 seconds without nodes.
      meta.onFlowFailed = () => {};
      running.start = next;
    };
    meta.distract({ focus: 'b', actions: [start, open('game')] });
    expect(pass(100)).toBe('');
    running.start!();
    expect(taken()).toBe('game');
    // Steps within a step have ended, and what followed them has not.
    const outer = () => meta.compound(() => {}, [(next) => next()]);
    // The inner list ends immediately, but _next is never called, so the outer step counts as
    // stuck and is left like the first one.
    meta.distract({ focus: 'c', actions: [(_next) => outer(), open('after')] });
    expect(pass(31)).toBe('after');
    // The director is shared by the tests, while meta is made anew for each.
    runCleaners(meta);
  });

  it('goes to one flow at a time; who waits comes before the scheduled features', () => {
    const filter = vi.fn(() => false);
    meta.displayIfFree({ focus: 'refused', action: step('refused'), filter });
    expect(meta.isFocused()).toBe(false);
    meta.displayIfFree({ focus: 'a', actions: [open('a1'), step('a2')] });
    meta.displayIfFree({ focus: 'dropped', action: step('dropped'), filter });
    // The second offer is turned down because the focus is taken, before its filter is asked.
    expect(filter).toHaveBeenCalledTimes(1);
    meta.displayWhenFreeFocus({ focus: 'b', action: open('b1') });
    meta.whenFreeFocus(note('last'));
    expect(taken()).toBe('a1');
    running.a1!();
    // The second call changes nothing: a2 and clear appear once.
    running.a1!();
    expect(taken()).toBe('a2 clear');
    // Those who wait get their turn on the next tick, not inside the call that freed the focus.
    // That leaves room for c further down to take it first.
    clock.advance(0);
    expect(taken()).toBe('b1');
    running.b1!();
    // Taken again in the same turn: everybody goes on waiting.
    meta.displayIfFree({ focus: 'c', action: open('c1') });
    clock.advance(1000);
    expect(taken()).toBe('clear c1');
    running.c1!();
    clock.advance(0);
    expect(taken()).toBe('clear last placements');
  });

  it('is taken from a flow for good, even if its name returns', () => {
    meta.displayIfFree({ focus: 'a', actions: [open('a1'), step('a2')] });
    meta.distract({ focus: 'b', action: step('b') });
    meta.displayIfFree({ focus: 'a', action: open('other') });
    // This belongs to the first flow named a. The name holds the focus again, but a2 must not
    // start.
    running.a1!();
    expect(taken()).toBe('a1 b clear other');
    expect(meta.focus).toBe('a');
    meta.distract({ focus: 'a', action: step('same') });
    // Only the holder can free the focus, so this is ignored.
    meta.freeFocus('b');
    expect(meta.focus).toBe('a');
    expect(() => clock.advance(0)).toThrow('Distract same focus!a');
  });

  it('is free again after an error in a flow, and everybody who waits has a turn', () => {
    const fail = () => {
      throw new Error('broken step');
    };
    // An error thrown on the clock cuts advance short, so it is repeated until a pass goes
    // through. 26 characters keep the message up to the space after it and drop what follows.
    const reports = () => {
      const texts: string[] = [];
      for (let isDone = false; !isDone; )
        try {
          clock.advance(100);
          isDone = true;
        } catch (error) {
          texts.push(String(error).slice(0, 26));
        }
      return texts;
    };
    const BROKEN = 'Error: Error: broken step ';
    meta.displayIfFree({ focus: 'a', actions: [open('a1'), fail, step('a3')] });
    for (const callback of [fail, note('b')]) meta.whenFreeFocus(callback);
    running.a1!();
    // One report is from the flow and one from the first callback that waited; b still has its
    // turn, and a3 never runs.
    expect(reports()).toEqual([BROKEN, BROKEN]);
    expect(taken()).toBe('a1 clear b placements');

    // Steps within a step, and an error after the step has ended.
    meta.displayIfFree({ focus: 'c', actions: [(done) => meta.compound(done, [fail]), step('c2')] });
    // It gets the focus in the same turn, so the failure inside the nested list of c has already
    // freed it. In d the step had ended before it failed, so d2 goes on and d keeps the focus.
    meta.displayIfFree({
      focus: 'd',
      actions: [
        (done) => {
          done();
          fail();
        },
        open('d2'),
      ],
    });
    expect([reports(), taken(), meta.focus]).toEqual([[BROKEN, BROKEN], 'clear d2', 'd']);
  });

  it('stops all sequences between steps while it is locked', () => {
    meta.displayIfFree({ focus: 'a', actions: [open('a1'), open('a2'), step('a3')] });
    // This list belongs to no flow of its own, yet the lock holds it back too. Steps that end
    // meanwhile are remembered, and both lists go on from there with unlock.
    meta.compound(note('inner done'), [open('i1'), step('i2')]);
    meta.lock();
    running.a1!();
    running.i1!();
    expect(taken()).toBe('a1 i1');
    meta.unlock();
    expect(taken()).toBe('a2 i2 inner done');
    mirvane.config.debugMode = 1;
    // While a2 is open the focus belongs to a, and the unlock after it has no lock to match.
    // Neither throws at the caller, even in debug mode.
    expect(() => meta.grabFocus('b')).not.toThrow();
    expect(() => meta.unlock()).not.toThrow();
  });
});

it('shows the controls that the flow names and all others without one', () => {
  // In the trace + is shown, - is hidden, and ! means without animation.
  const control = (name: string) =>
    meta.registerControl(name, (isShown, immediate) =>
      trace.push(`${isShown ? '+' : '-'}${name}${immediate ? '!' : ''}`),
    );
  meta.freeFocus('initialize');
  control('menu');
  // A control is hidden without animation when it is registered, and then shown if nothing speaks
  // against it.
  expect(taken()).toBe('clear -menu! +menu');
  meta.displayIfFree({ focus: 'a', action: open('a'), control: 'gold' });
  control('gold');
  clock.advance(100);
  control('map');
  // Gold is named by the flow and appears at once; menu goes only when the clock moves, and map
  // stays hidden from the start.
  expect(taken()).toBe('a -gold! +gold -menu -map!');
  expect([meta.isControlEnabled('gold'), meta.isControlEnabled(['map', 'menu'])]).toEqual([true, false]);
  meta.showControlsWhileFocused(['map', 'gold'], true);
  meta.hideControlsWhileFocused('gold');
  expect(taken()).toBe('+map! +gold! -gold');
  running.a!();
  // A flow that follows at once leaves the controls as they are.
  meta.displayIfFree({ focus: 'b', action: step('b') });
  clock.advance(100);
  // Menu and gold return only after b has ended as well. Map was shown already and is not told
  // again.
  expect(taken()).toBe('clear b clear placements +menu +gold');
});

it('lets only the nodes of the current step take input', () => {
  const { scene } = makeStage();
  const [window, button, other] = [new Node(), new Node(), new Node()];
  scene.addChild(window);
  window.addChild(button);
  scene.addChild(other);
  // One digit each for window, button and other, 1 if the node may take input.
  const takers = () => [window, button, other].map((node) => Number(meta.checkEventNode(node))).join('');
  expect(takers()).toBe('000');
  meta.setEventNodes([window]);
  // A named node brings its descendants along, so the button counts with its window.
  expect(takers()).toBe('110');
  meta.setEventNodes([scene]);
  expect(takers()).toBe('111');
  meta.compound(note('done'), [open('step')]);
  // A new step starts with no nodes, and has to name its own.
  expect(takers()).toBe('000');
  meta.freeFocus('initialize');
  // With the focus free, nothing is restricted.
  expect(takers()).toBe('111');
  meta.disableInput(true);
  Object.assign(button, { alwaysOn: true });
  // The button is exempt from the block, but its parent is not.
  expect(takers()).toBe('010');
});

describe('step runners', () => {
  it('plays nested lists, with steps added on the way, until it is stopped', () => {
    // Lists are flattened, and undefined or false in them are passed over, which lets callers
    // write steps with conditions.
    const player = new ActionPlayer([step('1'), [undefined, open('2')], false]);
    player.play(note('end'));
    // It lands behind the final callback, which never reports its end, so late is not reached.
    player.add(step('late'));
    running['2']!();
    running['2']!();
    // The final callback is a step like the others, and nothing told that it has finished.
    expect(taken()).toBe('1 2 end');
    // A second play begins again with the first step. After stop, the end of the open step leads
    // nowhere.
    player.play();
    player.stop();
    running['2']!();
    expect(taken()).toBe('1 2');
    new ActionPlayer().play(note('empty'));
    expect(taken()).toBe('empty');
  });

  it('tries again until it succeeds, but not for what does not exist', () => {
    let answer!: TaskAnswer;
    const task = (given: TaskAnswer) => {
      trace.push('try');
      answer = given;
    };
    new SuccessWait(task, note('done')).run();
    answer.onFailure({ errorMessage: { status: 500 } });
    clock.advance(30_000);
    // A failure without any details is tried again as well, 30 seconds after it and not a
    // millisecond sooner.
    answer.onFailure();
    clock.advance(29_999);
    expect(taken()).toBe('try try');
    clock.advance(1);
    answer.onSuccess();
    // Only the first success counts.
    answer.onSuccess();
    expect(taken()).toBe('try done');
    new SuccessWait(task, note('done'), note('given up')).run();
    // A 404 is final, also when the answer comes in a list: the third callback runs, and a minute
    // later there has been no second try.
    answer.onFailure([{ errorMessage: { status: 404 } }]);
    clock.advance(60_000);
    expect(taken()).toBe('try given up');
  });
});
