/*
 * Checks how `Aims` chooses, shows and hides targets, and how the collecting and floating
 * animations behave on a stage. Before each test a fresh stage, layer and `Aims` are made and put
 * into the services, while `shown` records which controls the fake `meta` was asked to keep.
 * Timers move by `pass`, in milliseconds; animations move by `stage.frame`, in seconds. The
 * helpers `target` and `reward` place nodes so that the landing points can be worked out by hand.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import '../../../test/styles.ts';
import { Node } from '../../engine/Node.ts';
import { animateDelta } from '../../framework/ui/animations/AnimateDelta.ts';
import { animateCollect, animateJumpCollect } from '../../framework/ui/animations/animateCollect.ts';
import { CollectAnimation } from '../../framework/ui/animations/CollectAnimation.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { Timeouts } from '../../framework/ui/time/Timeouts.ts';
import { mirvane } from '../../mirvane.ts';
import { type AimOptions, Aims, type TargetNode } from './Aims.ts';

let stage: Stage;
let aims: Aims;
/**
 * Flying rewards are moved into this node, which `getMovingNode` hands out.
 */
let layer: Node;
/** The controls that a flow keeps on screen. */
let shown: string[];

beforeEach(() => {
  useTestClock();
  stage = makeStage({ width: 1000, height: 1334 });
  layer = stage.scene.addChild(new Node());
  aims = new Aims();
  shown = [];
  // `aims` is passed by value, so it has to be made before this call. `layer` and `shown` are read
  // through closures, which lets a test assign a new `shown` and still be heard.
  useServices('ravave', {
    aims,
    timeouts: new Timeouts(),
    scenes: { getMovingNode: () => layer },
    audio: { playSound: vi.fn() },
    meta: {
      isControlEnabled: (name: string) => shown.includes(name),
      showControlsWhileFocused: (name: string) => shown.push(name),
      // Removes every copy of the name, so one hiding undoes several showings.
      hideControlsWhileFocused: (name: string) => {
        shown = shown.filter((other) => other !== name);
      },
    },
  } as object);
});

/**
 * The node spans 100 by 100 from its position, so a flight to the default target ends at its
 * middle, (550, 1050).
 */
function target(types: string | string[], options: AimOptions = {}, x = 500, y = 1000): TargetNode {
  const node = new Node();
  node.setContentSize(100, 100);
  node.setPosition(x, y);
  stage.scene.addChild(node);
  aims.registerTarget(types, node, options);
  return node;
}

function reward(x = 500, y = 100): Node {
  const node = new Node();
  node.setContentSize(50, 50);
  // With the anchor in the middle, the position of a reward can be compared directly with the
  // middle of its target.
  node.setAnchorPoint(0.5, 0.5);
  node.setPosition(x, y);
  return stage.scene.addChild(node);
}

const pass = (milliseconds: number) => mirvane.timeouts.update(milliseconds / 1000);

describe('choice of a target', () => {
  it('takes the first type with a target in reach, then the highest priority, then the latest', () => {
    const bag = target('default', {}, 0, 0);
    const [dear, cheap] = [target('wands', { priority: 0.05 }), target('wands', { priority: 0.1 })];
    // Far off screen, but its controls make it count as reachable. Its priority is 0, below both
    // other wands.
    const counter = target(['wands', 'hard'], { controls: 'coins' }, -500);
    expect(aims.getTarget('wands')).toBe(cheap);
    cheap.removeFromParent();
    expect(aims.getTarget(['nothing', 'wands'])).toBe(dear);
    // On a stage 1000 wide only 20 of its 100 units remain visible, a part of 0.2 where 0.3 is
    // needed, so the choice falls to the counter.
    dear.x = 980;
    expect(aims.getTarget('wands')).toBe(counter);
    expect(aims.getTarget('lives')).toBe(bag);
    expect(aims.getTarget('lives', { noDefault: true })).toBeUndefined();
    // Equal priority to the bag: the later registration stands further back in the list, and the
    // search runs from the end.
    const latest = target('default');
    expect(aims.getTarget('lives')).toBe(latest);
    latest.aim!.filter = () => false;
    expect(aims.getTarget('lives')).toBe(bag);
    // A node passed as the request is returned at once, without asking its filter.
    expect(aims.getTarget(latest)).toBe(latest);
  });

  it('keeps the first registration of a node', () => {
    const node = target('hard');
    // The refusal is reported asynchronously, so the caller carries on and the node keeps its
    // first types.
    expect(() => aims.registerTarget('lives', node)).not.toThrow();
    expect(node.aim!.types).toEqual(['hard']);
  });
});

describe('showing a target', () => {
  it('hides what was shown for flights only, 1600 ms after the last one', () => {
    const node = target('hard', { controls: 'coins' });
    aims.showTarget(node);
    pass(1000);
    // Starts the 1600 ms again: shown until 2600, not 1600. At 2500 the controls are still there,
    // at 2600 they go, and the callback follows 200 ms later.
    aims.showTarget(node);
    const hidden = vi.fn();
    aims.whenAllHidden(hidden);
    pass(1500);
    expect([shown.includes('coins'), aims.hasShownTargets()]).toEqual([true, true]);
    pass(100);
    expect([shown.includes('coins'), aims.hasShownTargets()]).toEqual([false, false]);
    expect(hidden).not.toHaveBeenCalled();
    pass(200);
    expect(hidden).toHaveBeenCalledTimes(1);
  });

  it('leaves alone what was on screen anyway', () => {
    // The control is enabled beforehand, so no timer is set and nothing hides it.
    shown = ['coins'];
    aims.showTarget(target('hard', { controls: 'coins' }));
    pass(5000);
    expect(shown).toContain('coins');
  });

  it('counts the end of a shown target as its hiding', () => {
    const node = target('hard', { controls: 'coins' });
    aims.showTarget(node);
    const hidden = vi.fn();
    aims.whenAllHidden(hidden);
    // Removal runs the cleaner, which hides the target at once; only the 200 ms of the hiding
    // animation remain, not the 1600.
    node.removeFromParent();
    pass(200);
    expect(hidden).toHaveBeenCalledTimes(1);
  });
});

describe('a flight', () => {
  it('lands on its target wherever that is by then', () => {
    const counter = target('hard');
    const coin = reward();
    coin.runAction(animateCollect(coin, 'hard', { collectEffect: true, adjustToTarget: true }));
    stage.frame(0.2);
    // Moved in mid-flight: the middle is now (650, 950), and the coin must end there rather than
    // at (550, 1050).
    counter.setPosition(600, 900);
    stage.frame(0.1, 8);
    expect(coin.parent).toBe(layer);
    expect([Math.round(coin.x), Math.round(coin.y), coin.scaleX]).toEqual([650, 950, 1]);
    expect(counter.feedback).toBeGreaterThan(1);
    stage.frame(0.1, 5);
    expect(counter.feedback).toBe(1);
    expect(mirvane.audio.playSound).toHaveBeenCalledTimes(1);
  });

  it('goes on to the last place of a target that has left', () => {
    const counter = target('hard');
    const coin = reward();
    coin.runAction(animateCollect(coin, 'hard', { collectEffect: true, collectDelta: 5 }));
    stage.frame(0.1, 2);
    counter.removeFromParent();
    stage.frame(0.1, 12);
    expect([Math.round(coin.x), Math.round(coin.y)]).toEqual([550, 1050]);
  });

  it('lands on the counter of bars that were built anew', () => {
    const counter = target('hard', { controls: 'coins' });
    const coin = reward();
    coin.runAction(animateCollect(coin, 'hard'));
    stage.frame(0.1, 2);
    counter.removeFromParent();
    // The old counter is gone, but the type has a new target, so the flight turns to that one
    // instead of the last known place.
    target('hard', { controls: 'coins' }).setPosition(600, 900);
    stage.frame(0.1, 12);
    expect([Math.round(coin.x), Math.round(coin.y)]).toEqual([650, 950]);
  });

  it('waits for a moment where it is when there is no target', () => {
    const coin = reward();
    const flights = [animateCollect(coin, 'hard'), animateJumpCollect(coin, 'hard')];
    for (const flight of flights) coin.runAction(flight);
    // After 0.2 seconds both still wait; by 0.8 both are done, without having moved the coin.
    stage.frame(0.1, 2);
    expect(flights.some((flight) => flight.isDone())).toBe(false);
    stage.frame(0.1, 6);
    expect(flights.every((flight) => flight.isDone())).toBe(true);
    expect(coin.getPosition()).toEqual({ x: 500, y: 100 });
  });

  // The ways to the goal's middle are 0, 100 and 5050 long. The first two share 0.3 seconds, so a
  // short way does not shorten the flight further.
  it.each([
    ['on its target', 550, 1050, 0.3],
    ['near', 550, 950, 0.3],
    ['far', 550, -4000, 1],
  ])('takes its time from its way: %s', (_name, x, y, seconds) => {
    const node = reward(x, y);
    const goal = target('hard');
    expect(CollectAnimation.calcDuration(node, goal)).toBe(seconds);
  });

  it.each([
    ['left', 200, 1],
    ['middle', 500, 1],
    ['right', 800, -1],
  ])('bows towards the middle of the screen from the %s', (_name, x, side) => {
    // From x 200 the bow passes 500, from 800 it passes 500 too, and from the exact middle it goes
    // right to 800. Its height is 400 - 66 = 334, before the start as seen from the end.
    const [start, middle, end] = CollectAnimation.calcPoints(reward(x, 400), { x, y: 600 });
    expect([start, end].map((point) => point.x)).toEqual([x, x]);
    expect(middle.x).toBeCloseTo(x + side * 300);
    expect(middle.y).toBeCloseTo(400 - 0.33 * 200);
  });

  it('jumps aside before it flies off', () => {
    target('hard');
    const coin = reward();
    coin.runAction(animateJumpCollect(coin, 'hard', { jumpSide: 'left', jumpOffset: 1, duration: 0.5 }));
    stage.frame(0.4, 1);
    // The jump has carried it 150 to the left of 500.
    expect(coin.x).toBe(350);
    stage.frame(0.25, 3);
    expect([coin.x, coin.y]).toEqual([550, 1050]);
  });
});

describe('a floating amount', () => {
  it.each([
    [5, '+5'],
    [-3, '-3'],
    ['7', '+7'],
  ])('shows %s as %s, rises and goes', (amount, text) => {
    const node = animateDelta(amount, { parent: stage.scene, x: 100, y: 100 });
    expect((node as LabelTTF).getString()).toBe(text);
    stage.frame(0.5, 3);
    expect(node!.y).toBeGreaterThan(100);
    expect(node!.opacity).toBeLessThan(255);
    stage.frame(0.5, 3);
    expect(node!.parent).toBeNull();
  });

  it('shows no zero', () => {
    // No node is made, so callers must expect `undefined`.
    expect(animateDelta(0, { parent: stage.scene })).toBeUndefined();
  });
});
