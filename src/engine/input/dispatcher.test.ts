/*
 * Drives the shared input dispatcher with simulated touches, mouse moves, wheel turns and keys,
 * and checks which listeners hear them and in what order. Listeners write short marks into one
 * log, and each expectation reads the log and empties it, so it covers only what came since the
 * last reading. A bare name means a touch was offered and claimed, `~` a move, `.` an end and `x`
 * a cancel. Stage, touch helper and log are made anew before each test, while the dispatcher is
 * one object for them all.
 */
import { beforeEach, expect, it } from 'vitest';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { Node } from '../Node.ts';
import { afterFirstClick } from './afterFirstClick.ts';
import { inputDispatcher, listenKeys, listenMouse, listenTouch } from './dispatcher.ts';
import type { Priority } from './Listener.ts';
import type { TouchHandlers } from './TouchListener.ts';

let stage: Stage;
let touch: ReturnType<typeof touches>;
let log: string[];
/**
 * `splice(0)` takes everything out, so a second call right after gives an empty string.
 */
const flush = () => log.splice(0).join(' ');

beforeEach(() => {
  stage = makeStage();
  touch = touches(stage);
  log = [];
});

function add(parent: Node, zOrder = 0): Node {
  const node = new Node();
  parent.addChild(node, zOrder);
  return node;
}

/** Claims every touch and writes down what it gets. */
function listen(name: string, priority: Priority, handlers: Partial<TouchHandlers> = {}) {
  return listenTouch(priority, {
    // `push` answers the new length, at least 1, so `!!` makes it a claim; a handler with a single
    // `!` logs and declines.
    onBegan: () => !!log.push(name),
    onMoved: () => log.push(`${name}~`),
    onEnded: () => log.push(`${name}.`),
    onCancelled: () => log.push(`${name}x`),
    ...handlers,
  });
}

it('asks the node drawn last first, between the fixed priorities', () => {
  const parent = add(stage.scene);
  // The parent's own picture lies between its children below zero and the rest: drawn are below,
  // parent, low, high, and asked is the reverse.
  const [low, high, below] = [add(parent), add(parent, 0.5), add(parent, -1)];
  const after = listen('after', 1);
  listen('below', below);
  listen('parent', parent);
  listen('low', low);
  listen('low2', low);
  listen('high', high);
  const before = listen('before', -1);
  touch.down(0, 0);
  expect(flush()).toBe('before high low low2 parent below after');
  // Now drawn even before `below` (-2 < -1), so the end of the held touch reaches it after
  // `below`.
  high.zOrder = -2;
  touch.up(0, 0);
  expect(flush()).toBe('before. low. low2. parent. below. high. after.');
  // Fixed listeners have no node to end with, so they are removed by hand.
  before.remove();
  after.remove();
  touch.move(0, 0);
  expect(flush()).toBe('');
});

it('keeps a claimed touch from later listeners only when it is swallowed', () => {
  const nodes = [add(stage.scene), add(stage.scene), add(stage.scene)];
  listen('bottom', nodes[0]!);
  listen('middle', nodes[1]!, { swallow: true });
  // Declines, so it hears the beginning but neither the move nor the cancel.
  const top = listen('top', nodes[2]!, { onBegan: () => !log.push('top') });
  touch.down(0, 0);
  touch.move(1, 1);
  touch.cancel();
  expect(flush()).toBe('top middle middle~ middlex');
  top.enabled = false;
  touch.down(0, 0);
  expect(flush()).toBe('middle');
});

it('stops an event for later listeners, claimers included', () => {
  const node = add(stage.scene);
  const pinch = listen('pinch', node, {
    onMoved(_touch, event) {
      log.push(`${pinch.touches.length} held`);
      if (pinch.touches.length > 1) event.stopPropagation();
    },
  });
  listen('scroll', node);
  touch.down(0, 0, 1);
  touch.move(1, 0, 1);
  touch.down(5, 5, 2);
  // With two touches held `pinch` stops this move, so `scroll~` is missing; the release is a new
  // event and reaches both.
  touch.move(2, 0, 1);
  touch.up(2, 0, 1);
  expect(flush()).toBe('pinch scroll 1 held scroll~ pinch scroll 2 held pinch. scroll.');
});

it('gives an event only to the listeners there were, and to none removed meanwhile', () => {
  const [below, node] = [add(stage.scene), add(stage.scene)];
  const gone = listen('gone', below);
  listen('first', node, {
    onBegan() {
      // `gone` is still in the list being walked, but inactive; `late` joins a new list that only
      // the next touch sees.
      gone.remove();
      listen('late', below);
      return false;
    },
  });
  touch.down(0, 0);
  expect(flush()).toBe('');
  touch.down(0, 0);
  expect(flush()).toBe('late');
});

it('keeps a held touch while its node changes its parent, and ends one that went on unseen', () => {
  const [parent, other] = [add(stage.scene), add(stage.scene)];
  const node = add(parent);
  listen('node', node, { onMoved: () => node.replaceParent(other) });
  touch.down(0, 0);
  touch.move(1, 1);
  touch.move(2, 2);
  touch.up(2, 2);
  expect(flush()).toBe('node node.');

  touch.down(0, 0);
  // With `false` the listener outlives the absence: it misses the end and gets the cancel on its
  // return.
  node.removeFromParent(false);
  touch.up(0, 0);
  expect(flush()).toBe('node');
  parent.addChild(node);
  expect(flush()).toBe('nodex');

  touch.down(0, 0);
  // Without `false` the listener is gone for good, so the return brings no `nodex`.
  node.removeFromParent();
  parent.addChild(node);
  touch.up(0, 0);
  expect(flush()).toBe('node');
});

it('brings mouse, wheel and keys, and removes the listeners of a branch', () => {
  const parent = add(stage.scene);
  const node = add(parent);
  listenMouse(parent, { onScroll: (event) => log.push(`under ${event.scrollY}`) });
  listenMouse(node, {
    onMove: ({ location, previousLocation }) => log.push(`${location.x - previousLocation.x}`),
    onScroll(event) {
      log.push(`over ${event.scrollY}`);
      if (event.scrollY > 0) event.stopPropagation();
    },
  });
  listenKeys(node, { onPressed: (key) => log.push(key), onReleased: (key) => log.push(`-${key}`) });
  // Sets the place from which the next move is measured: 3 - 0 gives 3, then 5 - 3 gives 2.
  touch.mouse(0, 0);
  flush();
  touch.mouse(3, 0);
  touch.mouse(5, 0);
  touch.wheel(0, 0, 120);
  touch.wheel(0, 0, -120);
  touch.key('Escape');
  expect(flush()).toBe('3 2 over 120 over -120 under -120 Escape -Escape');
  inputDispatcher.removeListeners(parent, true);
  touch.wheel(0, 0, 120);
  touch.key('Escape');
  expect(flush()).toBe('');
});

it('waits for the first touch with the latest arguments', () => {
  const play = afterFirstClick((song: string) => log.push(song));
  play('a');
  // Replaces the waiting `a`; the touch plays `b`, and `c` then runs at once.
  play('b');
  touch.down(0, 0);
  play('c');
  touch.down(0, 0);
  expect(flush()).toBe('b c');
});
