/*
 * Checks hideable nodes, countdown views, notices and tooltips on a stage where time passes when a
 * test says so. `clock.advance` moves timers by milliseconds, while `stage.frame` moves animations
 * by a step in seconds, repeated as often as its second argument says. A test that needs both has
 * to drive both. The clock, services and stage are set up anew before each test, but the tooltip
 * manager is shared by its group.
 */
import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { touches } from '../../../../test/touches.ts';
import { styles } from '../../../boot/base/styles.ts';
import { Environment } from '../../../boot/Environment.ts';
import { GameModes } from '../../../boot/platform/GameModes.ts';
import { BundleLoader } from '../../../boot/resources/BundleLoader.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { director } from '../../../engine/Director.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Audio } from '../../core/Audio.ts';
import { Metha } from '../../core/Metha.ts';
import { OPACITY_ANIMATION, SCALE_ANIMATION, VERTICAL } from '../kit/constants.ts';
import { ScaledProgressBar } from '../ScaledProgressBar.ts';
import { CountDown } from '../time/CountDown.ts';
import { CountDownView } from './CountDownView.ts';
import { GroupToggler } from './GroupToggler.ts';
import { type HideSettings, makeHideable } from './HideHandler.ts';
import { Notification } from './Notification.ts';
import type { NotificationView } from './NotificationView.ts';
import { Timer } from './Timer.ts';
import { Tooltip } from './Tooltip.ts';
import { TooltipManager } from './TooltipManager.ts';

let clock: TestClock;
let stage: Stage;

/**
 * Anchored in its middle: a box of 100 at (300, 600) reaches from 250 to 350 across and from 550
 * to 650 up. The positions expected of tooltips are counted from these edges.
 */
function boxAt(x: number, y: number, size = 100): Node {
  const node = new Node();
  node.setContentSize(size, size);
  node.setAnchorPoint(0.5, 0.5);
  node.setPosition(x, y);
  return node;
}

beforeEach(() => {
  clock = useTestClock();
  useServices('ravave', { bundleLoader: new BundleLoader() });
  stage = makeStage({ width: 1000, height: 1334 });
});

describe('hideable nodes', () => {
  // In the first two rows the hidden place is as far beyond the nearer edge as the node stood
  // inside it: 900 on a stage 1000 wide becomes 1100, and 300 above the bottom becomes -300.
  // Shrinking and fading leave the position alone.
  it.each<[string, number | undefined, HideSettings, object]>([
    ['to the nearer side', undefined, {}, { x: 1100, y: 300 }],
    ['up or down', VERTICAL, {}, { x: 900, y: -300 }],
    ['to a place of their own', VERTICAL, { hidePosition: { x: 5, y: 6 } }, { x: 5, y: 6 }],
    ['by shrinking', SCALE_ANIMATION, {}, { x: 900, y: 300, scaleX: 0 }],
    ['by fading', OPACITY_ANIMATION, {}, { x: 900, y: 300, opacity: 0 }],
  ])('leave %s and come back', (_, kind, settings, hidden) => {
    // The settings are put on the node before it becomes hideable.
    const node = makeHideable(Object.assign(boxAt(900, 300), settings), kind);
    node.hide();
    stage.scene.addChild(node);
    // No frame has run yet: a node that is hidden outside the scene takes its hidden state at
    // once.
    expect(node).toMatchObject({ ...hidden, visible: false });
    node.show();
    stage.frame(0.1, 8);
    expect(node).toMatchObject({ x: 900, y: 300, scaleX: 1, opacity: 255, visible: true });
    node.hide();
    // Inside the scene hiding is animated, and 0.3 seconds are enough for each kind.
    stage.frame(0.1, 3);
    expect(node).toMatchObject({ ...hidden, visible: false });
  });

  it('stay for two seconds from the last call, or as long as their tooltip is read', () => {
    const node = stage.scene.addChild(makeHideable(boxAt(900, 300)));
    node.hide(true);
    node.showForDuration();
    // The first call would end at 2000. The second, made at 1500, moves the end to 3500, so the
    // node is still shown at 3400.
    clock.advance(1500);
    const callback = vi.fn();
    node.showForDuration(callback);
    clock.advance(1900);
    expect(node.isShown()).toBe(true);
    expect(callback).toHaveBeenCalledOnce();
    // Asked at 3400, this keeps the node until 7400: it is shown at 7300 and gone at 7500.
    node.hideHandler.postponeHiding(4000);
    clock.advance(3900);
    expect(node.isShown()).toBe(true);
    clock.advance(200);
    expect(node.isShown()).toBe(false);
  });

  it('take turns in a group', () => {
    const toggler = new GroupToggler();
    const nodes = [300, 900].map((x) => stage.scene.addChild(makeHideable(boxAt(x, 300))));
    for (const node of nodes) toggler.addToGroup(node, 'counters');
    toggler.show(nodes[1]!, 'counters');
    // `isShown` tells the new state before any frame has moved the nodes.
    expect(nodes.map((node) => node.isShown())).toEqual([false, true]);
  });

  it('show what was wanted during a pause with the next call', () => {
    const node = stage.scene.addChild(makeHideable(boxAt(900, 300)));
    node.pauseHideHandler();
    node.hide(true);
    node.resumeHideHandler();
    // Resuming doesn't carry out the hide that was asked for during the pause; it takes another
    // call.
    expect(node.visible).toBe(true);
    node.hide();
    stage.frame(0.1, 3);
    expect(node.visible).toBe(false);
  });
});

describe('countdown views', () => {
  const shown = (view: CountDownView) => view.text!.getString();

  it('all tick, and end their countdown with the last of them', () => {
    const onFinish = vi.fn();
    const countDown = new CountDown(5000, { onFinish });
    const views = [0, 1].map(() => stage.scene.addChild(CountDownView.create(countDown)));
    clock.advance(1000);
    expect(views.map(shown)).toEqual(['00:04', '00:04']);
    // One view is left, so the countdown goes on.
    views[1]!.removeFromParent();
    clock.advance(1000);
    expect(shown(views[0]!)).toBe('00:03');
    // With the last view gone the countdown stops at 3 seconds left, and the 9 seconds that follow
    // can't finish it.
    views[0]!.removeFromParent();
    clock.advance(9000);
    expect(onFinish).not.toHaveBeenCalled();
  });

  it('leave the countdown of a model running', () => {
    const onFinish = vi.fn();
    const countDown = new CountDown(5000, { onFinish, permanent: true });
    // Without `permanent`, removing the only view would end the countdown and the next view would
    // have nothing to follow.
    stage.scene.addChild(CountDownView.create(countDown)).removeFromParent();
    const next = stage.scene.addChild(CountDownView.create(countDown));
    clock.advance(5000);
    expect(shown(next)).toBe('00:00');
    expect(onFinish).toHaveBeenCalledOnce();
  });

  // One minute is left in each row, so a bar of two minutes starts at 50 and one of ten at 10.
  // After a second the first should stand at 59 / 120 = 49.17 and passes 49.58 halfway. The long
  // one is at 59 / 600 = 9.83 from the first frame, and the reversed one rises to 61 / 120 =
  // 50.83.
  it.each([
    ['glide', 2, false, [50, 49.58, 49.17]],
    ['jump when they are long', 10, false, [10, 9.83, 9.83]],
    ['fill up when reversed', 2, true, [50, 50.42, 50.83]],
  ])('have bars that %s', (_, minutes, reversed, percentages) => {
    const bar = { type: ScaledProgressBar.Types.blue, width: 200, fullValue: minutes * 60_000, reversed };
    const view = CountDownView.create(new CountDown(60_000), { bar });
    stage.scene.addChild(view);
    const seen = [view.bar!.getPercentage()];
    // The tick sets the bar's new goal; the two half-second frames then show how it gets there.
    clock.advance(1000);
    for (let i = 0; i < 2; i++) {
      stage.frame(0.5);
      seen.push(view.bar!.getPercentage());
    }
    expect(seen.map((value) => Math.round(value * 100) / 100)).toEqual(percentages);
  });

  it('never finish a timer that had no time', () => {
    const onFinish = vi.fn();
    stage.scene.addChild(Timer.create(0, onFinish));
    clock.advance(2000);
    expect(onFinish).not.toHaveBeenCalled();
  });
});

describe('notices', () => {
  let notices: Notification;
  // Told by a method of theirs, as the class is imported here as a type alone.
  const onScreen = () =>
    stage.scene.children.filter((child): child is NotificationView => 'delayAndHide' in child);
  const waiting = () => notices.queue.map(({ msg }) => msg);

  // The returned promise holds the group back until the scripts have come.
  beforeAll(() => fetchLateScripts());
  // Notices are dropped unless the game is initialized and out of the loader scene, so both are
  // set here for the tests that expect to see them.
  beforeEach(() => {
    notices = new Notification();
    Object.assign(mirvane, {
      allInitialized: true,
      environment: { scene: Environment.SCENE_MAIN, isLoaderScene: () => false },
      audio: { playSound: vi.fn() } as Partial<Audio>,
    });
  });

  it('come one at a time; of too many, the oldest is dropped', () => {
    for (const text of ['a', 'b', 'b', 'c', 'd', 'a', 'e']) notices.create(text);
    // The second 'a' isn't queued while the first is on screen. Three may wait, so 'e' pushes out
    // 'b'.
    expect([notices.current?.msg, ...waiting()]).toEqual(['a', 'c', 'd', 'e']);
    stage.frame(0.1, 45);
    expect([notices.current?.msg, ...waiting()]).toEqual(['c', 'd', 'e']);
    expect(onScreen()).toHaveLength(1);
    notices.clear();
    // The lists add nothing when they are empty, so a lone `undefined` means that no notice is
    // shown, waiting or current.
    expect([...onScreen(), ...waiting(), notices.current]).toEqual([undefined]);
  });

  it('keep to the middle of a window that changes its size while they slide', () => {
    notices.create('a');
    stage.frame(0.1);
    director.setDesignSize(2000, 1334);
    // Called by hand after the resize, 0.1 seconds into the slide. The notice must still arrive,
    // now at 2000 / 2 = 1000.
    onScreen()[0]!.onChangeSceneSize();
    stage.frame(0.1, 4);
    expect(onScreen()[0]).toMatchObject({ x: 1000, y: onScreen()[0]!.target.y });
  });

  it('are dropped before the game has begun', () => {
    // The two conditions are tried one by one, each with the other fulfilled.
    mirvane.allInitialized = false;
    notices.create('a');
    mirvane.allInitialized = true;
    mirvane.environment.isLoaderScene = () => true;
    notices.create('a');
    expect([notices.current, ...waiting()]).toEqual([undefined]);
  });

  it('show progress that goes on, and come back for it', () => {
    const barText = () => onScreen()[0]?.bar?.barText?.getString();
    notices.create('task', { progress: { amount: 3, newAmount: 4, total: 5 } });
    expect(barText()).toBe('3/5');
    stage.frame(0.1, 12);
    expect(barText()).toBe('4/5');
    // It has just begun to slide back.
    stage.frame(0.1, 28);
    const { target } = onScreen()[0]!;
    expect(onScreen()[0]!.y).toBeGreaterThan(target.y);
    // The same message arrives while its notice is leaving: the notice returns to its place, and
    // its bar goes on to the full value, where the text becomes 'done'.
    notices.create('task', { progress: { amount: 4, newAmount: 5, total: 5 } });
    stage.frame(0.1, 10);
    expect(barText()).toBe('done');
    expect(onScreen()[0]!.y).toBe(target.y);
    expect(onScreen()[0]!.bar!.getPercentage()).toBe(100);
    stage.frame(0.1, 30);
    expect(onScreen()).toEqual([]);
  });
});

describe('tooltips', () => {
  const { LOCATION } = styles.UI.Tooltip;
  const manager = new TooltipManager().start();

  const open = () => stage.scene.children.filter((child): child is Tooltip => 'drawArrow' in child);
  // A tap on a target calls the manager's `onClick` twice, once as a tap anywhere and once with
  // the target. The calls are gathered and the last one counts; advancing by 0 lets it run.
  const tap = (at: Node | { x: number; y: number }) => {
    touches(stage).tap(at);
    clock.advance(0);
  };

  it('open by a tap on their target and close by a tap anywhere', () => {
    const [first, second] = [boxAt(300, 600), boxAt(600, 600)].map((node) => stage.scene.addChild(node));
    manager.create(first!, { text: 'one', position: LOCATION.above });
    manager.create(second!, { text: 'two', position: LOCATION.below });
    tap(first!);
    stage.frame(0.1, 3);
    // The box ends at 650 and `above` adds 60, which makes 710. For `below` it is 550 - 72 = 478.
    expect(open().map(({ target, x, y }) => ({ target, x, y }))).toEqual([{ target: first, x: 300, y: 710 }]);
    tap(second!);
    // Time for the first bubble to shrink away in 0.2 seconds, so that the second is the one left.
    stage.frame(0.1, 4);
    expect(open().map(({ target, y }) => ({ target, y }))).toEqual([{ target: second, y: 478 }]);
    tap({ x: 10, y: 10 });
    stage.frame(0.1, 4);
    expect([...open(), manager.active]).toEqual([undefined]);

    // A target that isn't displayed ignores taps, and so does one whose tooltip was removed.
    second!.visible = false;
    tap(second!);
    manager.remove(first!);
    tap(first!);
    expect(open()).toEqual([]);
  });

  it('stay on screen while their arrow keeps to the target, and leave by themselves', () => {
    const target = stage.scene.addChild(boxAt(60, 600));
    manager.show(target, { text: 'one', position: LOCATION.above });
    stage.frame(0.1, 3);
    const [tooltip] = open();
    expect(tooltip!.x).toBe(60);
    // The bubble is 480 wide and would start at 60 - 240 = -180. It is moved to the padding of 10,
    // while the tooltip's own x, and with it the arrow, stays at 60.
    expect(tooltip!.bg.getGlobalBoundingBox().x).toBe(10);
    // 4.5 seconds in all, more than the 4 of showing and 0.2 of shrinking.
    stage.frame(0.1, 42);
    expect(open()).toEqual([]);
  });

  it('make room for rewards', () => {
    const target = stage.scene.addChild(boxAt(500, 600));
    Tooltip.createRewards = () => boxAt(0, 0, 60);
    manager.show(target, { text: 'one', rewards: { hard: 5 }, position: LOCATION.above });
    // The bubble is built by now, and clearing the static keeps rewards out of other tests.
    Tooltip.createRewards = undefined;
    // Rewards have a place of their own, 650 + 120 = 770, and add 110 to the height of 100.
    expect(open().map(({ y, bg }) => [y, bg.height])).toEqual([[770, 210]]);
  });

  it('come and go with their control', () => {
    mirvane.gameModes = new GameModes();
    mirvane.meta = new Metha();
    const target = stage.scene.addChild(boxAt(500, 600));
    mirvane.meta.controlsVisible = false;
    manager.show(target, { text: 'one', position: LOCATION.above, control: 'hint' });
    // The bubble is in the scene already but waits unseen for its control.
    expect(open()[0]!.visible).toBe(false);
    mirvane.meta.showControlsWhileFocused('hint');
    stage.frame(0.1, 3);
    expect(open()[0]).toMatchObject({ visible: true, scaleX: 1 });
    mirvane.meta.hideControlsWhileFocused('hint');
    stage.frame(0.1, 3);
    // Removing the bubble also runs its cleaner, which takes the listener of 'hint' away.
    expect([...open(), ...mirvane.meta.onControlsListeners.keys()]).toEqual([]);
  });
});
