/*
 * Runs windows through the services that carry them, on a stage and a clock that the tests move by
 * hand. Before each test the services are made anew, and the bundle "slow" is held back until a
 * test delivers it. Most tests open windows as a step of a flow, let promises settle and time
 * pass, and then look at the window stack and at whether the flow went on. The rest of the suite
 * covers placing, touches, keys and waits.
 */
import { afterAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { settled } from '../../../../test/settled.ts';
import { makeStage, type Stage } from '../../../../test/stage.ts';
import { touches } from '../../../../test/touches.ts';
import { turnDevice } from '../../../../test/windows.ts';
import { Environment } from '../../../boot/Environment.ts';
import { GameModes } from '../../../boot/platform/GameModes.ts';
import { BundleLoader } from '../../../boot/resources/BundleLoader.ts';
import { useManifest } from '../../../boot/resources/bundles.ts';
import type { BuildConfig } from '../../../boot/resources/formats.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { loadingHooks } from '../../../boot/resources/loadingHooks.ts';
import { director } from '../../../engine/Director.ts';
import { type Rect, rectOverlaps, rectUnion } from '../../../engine/geometry.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import { realHost, setHost } from '../../../engine/host.ts';
import { inputDispatcher } from '../../../engine/input/dispatcher.ts';
import { loader } from '../../../engine/Loader.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { LoadError } from '../../../engine/request.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Audio } from '../../core/Audio.ts';
import { Metha } from '../../core/Metha.ts';
import { Button } from '../Button.ts';
import { BandButton } from '../buttons/BandButton.ts';
import { VERTICAL } from '../kit/constants.ts';
import { AsyncChild, Layout } from '../Layout.ts';
import { CountDown } from '../time/CountDown.ts';
import { CountDownView } from '../views/CountDownView.ts';
import { WideMode } from '../WideMode.ts';
import { KeyboardController } from './KeyboardController.ts';
import { ShadowView } from './ShadowView.ts';
import { WaitWindow } from './WaitWindow.ts';
import { Window, type WindowOptions } from './Window.ts';
import { Windows } from './Windows.ts';

let stage: Stage;
let clock: TestClock;
/** Lets the bundle "slow" arrive. */
let deliver: () => void;
function box(width: number, height: number): Node {
  const node = new Node();
  node.setContentSize(width, height);
  node.setAnchorPoint(0.5, 0.5);
  return node;
}

/**
 * Counts how often it is shown and hidden. With null as options it does not hand anything to its
 * base class after loading, which is how a test makes a window that gives up.
 */
class Sample extends Window {
  shown = 0;
  hidden = 0;
  constructor(
    private readonly given: WindowOptions | null = {},
    private readonly needed: string[] = [],
  ) {
    super();
  }
  override listBundles() {
    return this.needed;
  }
  protected override onWindowLoaded() {
    // The given options come last, so they replace the box even when their content is undefined,
    // as the Force window below needs.
    if (this.given) super.onWindowLoaded({ content: box(300, 200), ...this.given });
  }
  override onShow() {
    super.onShow();
    this.shown++;
  }
  override onHide() {
    this.hidden++;
  }
}

/** Runs a step that opens windows and waits for their end. */
function flow(open: () => void): ReturnType<typeof vi.fn> {
  // Called by the second action, which gets its turn once the step that opened the window has
  // reported its end. The number of its calls therefore tells whether the flow went on, and
  // whether it did so just once.
  const ended = vi.fn();
  mirvane.meta.displayIfFree({
    focus: 'flow',
    actions: [
      (done) => mirvane.meta.openWindow(done, open),
      (done) => {
        ended();
        done();
      },
    ],
  });
  return ended;
}

/** Lets frames and page timers pass together. */
function pass(milliseconds: number): void {
  // The stage counts in seconds and the clock in milliseconds. Frames come first, so a timer that
  // falls due in the same step finds the animations already moved on.
  stage.frame(milliseconds / 1000);
  clock.advance(milliseconds);
}

beforeEach(async () => {
  clock = useTestClock();
  const file = (name: string) => ({ urls: { json: `res/${name}.json` } });
  useManifest({ windows: file('windows'), slow: file('slow') }, { resolutions: {} } as BuildConfig);
  // What an earlier test has loaded must not be there already, or "slow" would arrive without
  // being delivered.
  for (const name of ['windows', 'slow']) loader.release(`res/${name}.json`);
  loader.readers.json = (url) =>
    new Promise((resolve) => {
      // Only the answer for "slow" is kept back. A test has to start the loading before it calls
      // deliver, or it would answer an older request.
      const answer = () => resolve({});
      if (url.includes('slow')) deliver = answer;
      else answer();
    });
  useServices('ravave', {
    bundleLoader: new BundleLoader(),
    gameModes: new GameModes(),
    environment: new Environment(),
    meta: new Metha().start(),
    wideMode: new WideMode(),
    windows: new Windows(),
    audio: { playSound() {} } as unknown as Audio,
  });
  // Many numbers below come from this size: the middle of the screen is at 500 and 667.
  stage = makeStage({ width: 1000, height: 1334 });
  mirvane.wideMode.refresh();
  stage.scene.addChild(ShadowView.create());
  // The focus has to be free before a flow can take it through displayIfFree.
  mirvane.meta.freeFocus('initialize');
  mirvane.bundleLoader.loadBundle('windows');
  // The answer for "windows" is there at once, but it passes through promises, which need this
  // turn before a window may count on the bundle.
  await settled();
});

// Other files share these hooks.
afterAll(() => {
  engineHooks.mayTakeInput = () => true;
  setHost(realHost);
  makeStage();
});

describe('the stack', () => {
  it('shows the window on top, and the one below again', async () => {
    const events: string[] = [];
    for (const name of ['openWindow', 'closeWindows'] as const)
      mirvane.windows.on(name, () => events.push(name));
    const first = new Sample();
    const slow = new Sample({ alwaysOnTop: true }, ['slow']);
    const third = new Sample();
    const ended = flow(() => first.open());
    expect([first.isCurrent(), first.shown]).toEqual([true, 1]);

    // The newest one is the current one before it has anything to show.
    slow.open();
    expect([slow.isCurrent(), slow.shown, first.visible, first.hidden]).toEqual([true, 0, false, 1]);
    // A window that is still loading does not let itself be closed. It stays in the stack and is
    // shown once its bundle is there.
    slow.close();
    expect(slow.closed).toBe(false);
    deliver();
    await settled();
    expect(slow.shown).toBe(1);

    third.open();
    // The window that wants to be on top keeps its place, so the newer one goes in below it, at
    // index 1 of the three, and is not shown yet.
    expect([mirvane.windows.list.indexOf(third), third.shown]).toEqual([1, 0]);
    slow.close();
    // The first window stays at one showing, because the third lies between it and the top.
    expect([third.isCurrent(), third.shown, first.shown]).toEqual([true, 1, 1]);
    third.close();
    expect([first.isCurrent(), first.visible, first.shown]).toEqual([true, true, 2]);
    pass(300);
    expect(ended).not.toHaveBeenCalled();
    first.close();
    // The flow goes on before the stack reports that it is empty: after 199 milliseconds the step
    // has ended, and the event comes only when 200 are full.
    pass(199);
    expect(events).toEqual(['openWindow']);
    expect(ended).toHaveBeenCalledTimes(1);
    pass(1);
    expect(events).toEqual(['openWindow', 'closeWindows']);
    expect(mirvane.meta.isFocused()).toBe(false);
  });

  it.each([
    ['with its bundles there', []],
    ['after loading them', ['slow']],
  ])('lets the flow go on when a window gives up, %s', async (_name, needed) => {
    // Null leaves the window without content, so it has to take itself off the stack and still end
    // its step.
    const ended = flow(() => new Sample(null, needed).open());
    if (needed.length > 0) deliver();
    await settled();
    expect(mirvane.windows.isActive()).toBe(false);
    pass(0);
    expect(ended).toHaveBeenCalledTimes(1);
    // In the second row the bundle had really been loaded, so this shows that a window which gives
    // up also lets go of it.
    expect(mirvane.bundleLoader.isLoaded('slow')).toBe(false);
  });

  describe('leaves the player free when', () => {
    // Throws after the base class has set the window up, so there is already something in place
    // that must be taken down.
    class Broken extends Sample {
      protected override onWindowLoaded() {
        super.onWindowLoaded();
        throw new Error('broken window');
      }
    }
    // The pause lets the first flow end completely, so that the reopening is the only thing the
    // test sees.
    const closed = () => {
      const window = new Sample();
      flow(() => window.open().close());
      pass(500);
      return window;
    };
    // Each row holds a function that prepares and returns the step itself. The preparation runs
    // inside the test, since the services it needs do not exist yet while the table is built.
    it.each<[string, () => () => void]>([
      ['a window has an error in it', () => () => new Broken().open()],
      ['the error shows after loading', () => () => new Broken({}, ['slow']).open()],
      ['there is nothing that opens it', () => () => {}],
      [
        'a closed window is opened again',
        () => {
          const window = closed();
          return () => window.open();
        },
      ],
      ['its bundle never comes', () => () => new Sample({}, ['slow']).open()],
      ['its scripts never come', () => () => late(() => Promise.reject(new Error('lost scripts')))(() => {})],
    ])('%s', async (name, prepare) => {
      const restart = vi.spyOn(loadingHooks, 'openRestartWindow').mockImplementation(() => {});
      // The name of a row decides what is expected of it: with "never" in it, the files fail to
      // load and the restart window must be asked for. Renaming a row can change its test.
      const isMissing = name.includes('never');
      if (isMissing)
        loader.readers.json = async (url) => {
          throw new LoadError(url, 404);
        };
      const ended = flow(prepare());
      // May still be undefined when nothing has asked for "slow" so far, for example when a single
      // row runs alone.
      deliver?.();
      await settled();
      // An error may come out of a frame or a timer. Each step has its own try, so that time goes
      // on after an error, and only the expected messages are let through.
      for (let i = 0; i < 3; i++)
        try {
          pass(100);
        } catch (error) {
          expect(String(error)).toMatch(/broken window|Opening a window again|slow 404|lost scripts/);
        }
      expect(ended).toHaveBeenCalledTimes(1);
      expect(restart).toHaveBeenCalledTimes(Number(isMissing));
      // A fresh node that is allowed to take touches proves that neither the focus nor a wait has
      // been left behind to block the player.
      const board = stage.scene.addChild(new Node());
      expect([mirvane.windows.isActive(), mirvane.meta.checkEventNode(board)]).toEqual([false, true]);
      restart.mockRestore();
    });
  });

  it('tells who has asked for a window that there is no network, and nobody else', async () => {
    const tellCutOff = vi.fn();
    mirvane.notification = { tellCutOff } as never;
    mirvane.bundleLoader.isCutOff = true;
    // Replaced so that a call can be counted without a real restart window. While the game is cut
    // off there must be none.
    const restart = vi.spyOn(loadingHooks, 'openRestartWindow').mockImplementation(() => {});
    const open = () => late(() => Promise.reject(new Error('lost scripts')))(() => {});
    for (const told of [0, 1]) {
      // In the first round nobody has ever touched the screen, in the second somebody has just
      // done so. Only the second counts as a request by the player.
      inputDispatcher.lastTouchEnd = told ? clock.now() : Number.NEGATIVE_INFINITY;
      const ended = flow(open);
      await settled();
      pass(0);
      // The flow is new in each round and ends once in both, while the message mock is shared, so
      // its count goes from 0 to 1.
      expect([ended.mock.calls.length, tellCutOff.mock.calls.length]).toEqual([1, told]);
    }
    expect(restart).not.toHaveBeenCalled();
    restart.mockRestore();
  });

  it('ends the step of a window that was opened from another one first', () => {
    const [outer, inner] = [new Sample(), new Sample()];
    const ended = flow(() => outer.open());
    // The order is checked at the moment the inner step ends, because the counts at the end of the
    // test would be the same either way round.
    const innerEnded = vi.fn(() => expect(ended).not.toHaveBeenCalled());
    mirvane.meta.openWindow(innerEnded, () => inner.open());
    for (const window of [inner, outer]) window.close();
    pass(300);
    expect([innerEnded, ended].map((mock) => mock.mock.calls.length)).toEqual([1, 1]);
  });

  it('opens a window when its scripts have come, though the one below has closed meanwhile', async () => {
    // Stands in until the scripts are asked for. The promise then puts its own resolve function
    // here, so the test decides when they come.
    let arrive = (_module: { Sample: typeof Sample }) => {};
    const scripts = late(() => new Promise<{ Sample: typeof Sample }>((resolve) => (arrive = resolve)));
    const open = () => scripts((module) => new module.Sample().open());
    const first = new Sample();
    const ended = flow(() => first.open());
    mirvane.meta.openAnytime('second', open);
    first.close();
    pass(500);
    // No window is open, yet the flow must wait, because the second window has been asked for and
    // its scripts are still on the way.
    expect([mirvane.windows.isActive(), ended.mock.calls.length]).toEqual([false, 0]);
    arrive({ Sample });
    await settled();
    expect(mirvane.windows.listNames).toHaveLength(1);
    mirvane.windows.currentWindow()!.close();
    pass(500);
    expect(ended).toHaveBeenCalledTimes(1);
    // The scripts are there by now, so the window opens within the call, with no promise to wait
    // for.
    flow(open);
    expect(mirvane.windows.isActive()).toBe(true);
  });

  it('goes on closing a window while another comes and goes above it', () => {
    // This animation takes 0.4 seconds to leave, so the first window is still on its way out when
    // the other one opens and closes. The default one would be gone at once and show nothing.
    const windowShowUpAnimation = { name: 'fromBelow', force: true };
    const first = new Sample({ styles: { windowShowUpAnimation } });
    const ended = flow(() => first.open());
    first.close();
    new Sample().open().close();
    pass(500);
    expect(ended).toHaveBeenCalledTimes(1);
  });

  it('leaves the window in sight that a force points at, and none in the dark', () => {
    // Points at the window below it and has no content of its own. Its instant animation keeps
    // timing out of the test.
    class Force extends Sample {
      override isForce = true;
      constructor() {
        super({ content: undefined, styles: { windowShowUpAnimation: { name: 'instant', force: true } } });
      }
    }
    const shadow = stage.scene.children.find((node) => node instanceof ShadowView)!;
    const [below, target, above] = [new Sample(), new Sample(), new Sample()];
    const force = new Force();
    flow(() => below.open());
    for (const window of [target, force]) window.open();
    // The target is no longer the current window but stays in sight, with the shadow in front of
    // it.
    expect([target.visible, shadow.zOrder > target.zOrder]).toEqual([true, true]);
    above.open();
    expect(shadow.zOrder).toBeLessThan(above.zOrder);
    for (const window of [force, above]) window.close();
    // The lower window stays hidden, since it is the turn of the target again and not its own.
    expect([target.isCurrent(), target.visible, below.visible]).toEqual([true, true, false]);

    const next = new Force().open();
    // Here the target goes first, from under the force. When the force goes too, the lowest window
    // must come back into sight.
    for (const window of [target, next]) window.close();
    expect([below.isCurrent(), below.visible]).toEqual([true, true]);
  });

  it('releases the bundles of a window once, also when it goes with its scene', async () => {
    for (const leave of [(window: Window) => window.close(), () => makeStage()]) {
      // The test holds the bundle once itself and the window holds it a second time. If the window
      // released it twice, the bundle would be gone too early; if it did not release it, the last
      // check would still find it.
      mirvane.bundleLoader.loadBundle('slow');
      deliver();
      await settled();
      const window = new Sample({}, ['slow']);
      flow(() => window.open());
      leave(window);
      pass(0);
      expect(mirvane.bundleLoader.isLoaded('slow')).toBe(true);
      mirvane.bundleLoader.deleteBundle('slow');
      expect(mirvane.bundleLoader.isLoaded('slow')).toBe(false);
    }
  });

  it('has its pictures until it has gone', async () => {
    let leave = () => {};
    const window = new Sample({}, ['slow']);
    // Keeps the window in the middle of closing until the test calls leave, so the state between
    // the two can be looked at.
    window.beforeCloseAnimation = (done) => {
      leave = done;
    };
    flow(() => window.open());
    deliver();
    await settled();
    pass(1000);
    window.close();
    expect(mirvane.bundleLoader.isLoaded('slow')).toBe(true);
    leave();
    pass(1000);
    expect(mirvane.bundleLoader.isLoaded('slow')).toBe(false);
  });

  it('lets the player go on when a window does not come, and opens it at the next attempt', async () => {
    const told = vi.fn();
    mirvane.notification = { tellCutOff: told } as never;
    mirvane.lateBundles.open();
    // The touch marks the window as asked for by the player. Without it he would not be told that
    // it fails to come.
    inputDispatcher.touchBegan(1, 10, 10);
    inputDispatcher.touchEnded(1, 10, 10);
    const first = new Sample({}, ['slow']);
    const ended = flow(() => first.open());
    // The limit lies between 4900 and 5100 milliseconds: before it the flow still waits, after it
    // the flow goes on and the player is told.
    pass(4900);
    expect(ended).not.toHaveBeenCalled();
    pass(200);
    expect([ended, told].map((mock) => mock.mock.calls.length)).toEqual([1, 1]);
    deliver();
    await settled();
    // The bundle has come too late: the step is over, so the window must not jump up in the middle
    // of something else.
    expect([first.shown, mirvane.windows.isActive()]).toEqual([0, false]);
    const second = new Sample({}, ['slow']);
    flow(() => second.open());
    // The late delivery was not in vain, as the bundle is kept and the second window is shown
    // without waiting.
    expect(second.shown).toBe(1);

    // Nobody has asked for this one.
    pass(1000);
    flow(() => new Sample({}, ['slower']).open());
    pass(5100);
    expect([mirvane.windows.listNames, told.mock.calls.length]).toEqual([[second.name], 1]);
    mirvane.lateBundles.close();
  });

  it('keeps the bundles of others when the data that a window needs besides do not come', () => {
    class Offline extends Sample {
      /**
       * Fails within the call, before the window could take hold of anything. It must then not
       * release a bundle that it shares with others.
       */
      override load(_onSuccess: () => void, onFailure: () => void) {
        onFailure();
      }
    }
    flow(() => new Offline().open());
    expect(mirvane.windows.isActive()).toBe(false);
    expect(mirvane.bundleLoader.isLoaded('windows')).toBe(true);
  });
});

describe('placing', () => {
  const boxOf = (window: Window) => window.window!.getGlobalBoundingBox();

  it('shrinks into the room below the bar at the top, and stays in the middle where it can', () => {
    // The bar reaches from 1250 to the upper edge at 1334. With the gap of 20 from the window
    // styles, a window may go up to 1230, and the half in the checks below allows for rounding.
    const bar = new Node();
    bar.setContentSize(1000, 84);
    bar.setPosition(0, 1250);
    stage.scene.addChild(bar);
    Object.assign(stage.scene, { upMenuBar: bar });
    const open = (height: number) => new Sample({ content: box(300, height) }).open();
    // Brings a counter into the bar, and so makes the bar something that windows have to keep
    // clear of.
    mirvane.meta.displayIfFree({ focus: 'windows', control: 'MenuBarGoldItem', action: () => {} });

    const small = open(200);
    expect(small.windowScale).toBe(1);
    // A precision of -1 accepts a difference of less than 5 from the middle, 667.
    expect(boxOf(small).y + boxOf(small).height / 2).toBeCloseTo(667, -1);
    const tall = open(2000);
    expect(tall.windowScale).toBeLessThan(1);
    expect(boxOf(tall).y + boxOf(tall).height).toBeLessThanOrEqual(1230.5);
    expect(boxOf(tall).y).toBeGreaterThanOrEqual(49);
    mirvane.meta.hideAllControls();
    // With the counter gone the room above is free again, and the same window may reach higher
    // than before.
    tall.adjustWindow();
    expect(boxOf(tall).y + boxOf(tall).height).toBeGreaterThan(1230.5);
  });

  it('comes back to where it stood when a window has closed that had brought a counter', () => {
    const bar = stage.scene.addChild(new Node());
    bar.setContentSize(1000, 84);
    bar.setPosition(0, 1250);
    Object.assign(stage.scene, { upMenuBar: bar });
    class Shop extends Sample {
      protected override onWindowLoaded() {
        super.onWindowLoaded();
        // Showing the counter narrows the room for the window below as well, which must not keep
        // the smaller size afterwards.
        mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
      }
    }
    const below = new Sample({ content: box(300, 2000) });
    flow(() => below.open());
    // Ten short steps instead of a long one, so that the animations pass through their frames and
    // come to rest before the measuring.
    for (let i = 0; i < 10; i++) pass(100);
    const before = boxOf(below);
    new Shop().open().close();
    for (let i = 0; i < 10; i++) pass(100);
    expect(below.isCurrent()).toBe(true);
    expect(boxOf(below)).toEqual(before);
  });

  it('covers the screen from inside a scene that is scaled', () => {
    const inner = stage.scene.addChild(new Node());
    inner.setContentSize(1250, 1334);
    inner.setAnchorPoint(0.5, 0.5);
    inner.setPosition(500, 667);
    // At this scale the inner node is 1000 wide on the screen but only about 1067 high. The window
    // has to undo the scale, 1 / 0.8 = 1.25, to cover the full 1334.
    inner.setScale(0.8);
    Object.assign(stage.scene, { scene: inner });
    const window = new Sample();
    flow(() => window.open());
    expect(window.parent).toBe(inner);
    const { x, y, width, height } = window.getGlobalBoundingBox();
    expect([x, y, width, height].map(Math.round)).toEqual([0, 0, 1000, 1334]);
    expect(window.scaleX).toBe(1.25);
  });

  it('ends at the place and size of a screen that changed meanwhile', () => {
    const window = new Sample({ content: box(900, 600), bandButton: true });
    flow(() => window.open());
    // The opening takes 0.3 seconds, so the screen changes after a third of it, while the content
    // is still growing.
    pass(100);
    director.setDesignSize(700, 1334);
    stage.scene.setContentSize(director.size);
    mirvane.eventBus.trigger('changeSceneSize');
    for (let i = 0; i < 10; i++) pass(100);
    const { x, width } = boxOf(window);
    // The middle of the new width, 700 / 2. The animation must end at the new scale and not at the
    // one it began with.
    expect([x + width / 2, window.window!.getScale()]).toEqual([350, window.windowScale]);
    expect(width).toBeLessThanOrEqual(656);
    const band = window.closeButton as BandButton;
    expect(band).toBeInstanceOf(BandButton);
    expect(band.x + band.width / 2).toBe(698);
  });
});

describe('a window follows', () => {
  it('content that comes later, wherever in it', () => {
    // Empty at first and filled later, two layouts deep, so the change has to travel upwards
    // through both to reach the window.
    const [later, button] = [new AsyncChild(), Button.create({ width: 100, height: 80, onClicked() {} })];
    const inner = Layout.create([box(300, 100), later], { direction: VERTICAL, x: 0 });
    const content = Layout.create([inner, box(50, 50)], { direction: VERTICAL, x: 0 });
    const options = { title: 'Later', button: { text: 'OK' }, buttons: [button] };
    const window = new Sample({ content, ...options });
    // The same window with the content there from the beginning. It shows where the parts must end
    // up, so no coordinates have to be written down here.
    const whole = new Sample({
      content: Layout.create([box(300, 100), box(700, 400), box(50, 50)], { direction: VERTICAL, x: 0 }),
      title: 'Later',
      button: { text: 'OK' },
      buttons: [Button.create({ width: 100, height: 80, onClicked() {} })],
    });
    flow(() => [window, whole].map((each) => each.open()));
    for (let i = 0; i < 10; i++) pass(100);
    later.reshape(box(700, 400));
    const places = ({ bg, windowTitle, closeButton, buttons, button, window: body }: Window) =>
      [body, bg, windowTitle, closeButton, buttons, button].map((part) => part!.getGlobalBoundingBox());
    expect(places(window)).toEqual(places(whole));
  });

  it('a turned device, with its title and what stands at its edges', () => {
    const title = 'A title that is as wide as the upright screen';
    const window = new Sample({ title, noBackground: true });
    flow(() => window.open());
    const part = box(100, 50);
    part.setPositionRound({ x: { align: 'right', dx: -10 }, y: { align: 'bottom', dy: 40 } });
    window.addChild(part);
    // Fetched once, before the turns: the same label has to adapt to each width.
    const [label] = [window.windowTitle!.text];
    // 700 comes again after the widest screen, to show that nothing of the wide layout remains.
    for (const width of [1000, 700, 1900, 700]) {
      director.setDesignSize(width, 1334);
      stage.scene.setContentSize(director.size);
      mirvane.eventBus.trigger('changeSceneSize');
      const { x, width: length } = label.getGlobalBoundingBox();
      // The part is 100 wide with its anchor in the middle and stands 10 from the right edge, so
      // its place is the width less 10 and 50.
      expect([x + length / 2, part.x]).toEqual([width / 2, width - 60]);
      expect(length).toBeLessThanOrEqual(width);
    }
    expect(label.getScale()).toBe(1);
  });

  it.each([300, 480, 900])('a narrow content of %s with its cross beside the title', (width) => {
    const window = new Sample({ content: box(width, 200), noPadding: true, title: 'News' }).open();
    // Gives the cross a definite size. The title set afterwards is then laid out with that size in
    // mind.
    window.closeButton!.setContentSize(86, 86);
    window.setTitle('Other news');
    const [cross, title] = [window.closeButton!, window.windowTitle!].map((part) =>
      part.getGlobalBoundingBox(),
    );
    expect(rectOverlaps(cross!, title!)).toBe(false);
  });
});

it.each([300, 700, 1600])('keeps a long title on its plate, clear of its question mark: %s', (width) => {
  turnDevice(660);
  const window = new Sample({ content: box(width, 200), title: 'News', help: () => {} }).open();
  const title = window.windowTitle!;
  title.helpButton!.setContentSize(80, 84);
  window.setTitle('The keeper of the old lighthouse behind the seven hills');
  const [plate, text, mark] = [title, title.text, title.helpButton!].map((part) =>
    part.getGlobalBoundingBox(),
  ) as [Rect, Rect, Rect];
  // Plate and text together are as wide as the plate alone only if the text does not stick out on
  // either side.
  expect(rectUnion(plate, text).width).toBeCloseTo(plate.width);
  expect(rectOverlaps(mark, text)).toBe(false);
});

it('closes by a touch beside it, once the player can see how to close it', () => {
  const { tap } = touches(stage);
  const beside = { x: 20, y: 20 };
  const delayed = new Sample({ closeButtonDelay: 600 });
  const stubborn = new Sample({ notCloseByTouchInShadow: true });
  const closed = new Sample({ closeButton: false });
  // The last one opened lies on top, so the taps meet the delayed window first, then the stubborn
  // one, then the one without a close button.
  flow(() => closed.open());
  for (const window of [stubborn, delayed]) window.open();
  // Too early: the close button comes after 600 milliseconds, and until then a touch beside the
  // window does not count.
  tap(beside);
  tap({ x: 500, y: 667 });
  expect(delayed.closed).toBe(false);
  pass(650);
  // After the delay a tap on the window itself still leaves it open. Only one beside it closes it.
  tap({ x: 500, y: 667 });
  expect(delayed.closed).toBe(false);
  tap(beside);
  expect(delayed.closed).toBe(true);
  for (const window of [stubborn, closed]) {
    expect(window.isCurrent()).toBe(true);
    pass(100);
    tap(beside);
    expect(window.closed).toBe(false);
    window.close();
  }
  const bare = new Sample({ noBackground: true, tapToContinue: true, closeButtonDelay: 600 });
  // Keeps the taps above far enough away that the next one is not taken for the second half of a
  // double tap.
  pass(1000);
  flow(() => bare.open());
  expect([bare.isCurrent(), bare.closed]).toEqual([true, false]);
  // Here a tap is all there is to do: it counts before the text says so.
  tap({ x: 500, y: 667 });
  expect(bare.closed).toBe(true);
});

it('buys nothing by the second tap of the double tap that has opened it', () => {
  const { tap } = touches(stage);
  const bought = vi.fn();
  const content = box(300, 300);
  onClick(content, bought);
  const place = { x: director.size.width / 2, y: director.size.height / 2 };
  tap(place);
  pass(100);
  flow(() => new Sample({ content }).open());
  pass(100);
  // Comes 200 milliseconds after the first tap and 100 after the opening, so it still belongs to
  // the double tap. The one 600 later is meant for the content.
  tap(place);
  expect(bought).not.toHaveBeenCalled();
  pass(600);
  tap(place);
  expect(bought).toHaveBeenCalledTimes(1);
});

it('stays open under the double click that has opened it, though the game was busy meanwhile', () => {
  const start = clock.now();
  // A touch carries the time at which it happened, which may lie well before the time at which the
  // busy game gets to handle it.
  const click = (time: number) => {
    inputDispatcher.touchBegan(1, 20, 20, start + time);
    inputDispatcher.touchEnded(1, 20, 20);
  };
  const window = new Sample();
  click(0);
  pass(900);
  flow(() => window.open());
  // Handled at 900 but made at 200, before the window was there, so it cannot have been meant for
  // it. The same goes for the next one, made at 800.
  click(200);
  expect(window.closed).toBe(false);
  // As nothing happens, he taps once more.
  click(800);
  expect(window.closed).toBe(false);
  click(1400);
  expect(window.closed).toBe(true);

  // Whoever taps on and on gets through.
  pass(1000);
  const bare = new Sample({ noBackground: true, tapToContinue: true });
  click(1850);
  flow(() => bare.open());
  // Only 150 after the tap before it, so it counts as the second of a double tap and is ignored.
  // The third, another 150 later, gets through.
  click(2000);
  expect(bare.closed).toBe(false);
  click(2150);
  expect(bare.closed).toBe(true);

  // Whoever taps steadily needs one tap for each.
  pass(1000);
  const next = new Sample({ noBackground: true, tapToContinue: true });
  click(2850);
  flow(() => next.open());
  // 400 after the tap before it, which is too slow for a double tap, so the first one after the
  // opening already closes the window.
  click(3250);
  expect(next.closed).toBe(true);
});

it('closes at the first tap after the clock was set back', () => {
  const window = new Sample();
  flow(() => window.open());
  pass(1000);
  // The touch now bears a time an hour before the opening. It must not be dismissed as older than
  // the window.
  clock.setBack(60 * ONE_MINUTE);
  inputDispatcher.touchBegan(1, 20, 600);
  inputDispatcher.touchEnded(1, 20, 600);
  expect(window.closed).toBe(true);
});

it('counts on when the device is turned', () => {
  class Waiting extends Window {
    private wait: CountDown | undefined;
    protected override onWindowLoaded() {
      // Made only once: if the content is built again after a turn, a new countdown would start
      // from 4000 and the window would stay too long.
      this.wait ??= new CountDown(4000, { owner: this, onFinish: () => this.close() });
      super.onWindowLoaded({ content: CountDownView.create(this.wait), closeButtonDelay: true });
    }
  }
  const window = new Waiting();
  flow(() => window.open());
  // The time adds up over the turns: the button is hidden at 1000 and 1400 and shown at 1600, and
  // the last turn must not hide it again.
  for (const [width, milliseconds, isDisplayed] of [
    [1000, 1000, false],
    [2000, 400, false],
    [1000, 200, true],
    [2000, 0, true],
  ] as const) {
    turnDevice(width);
    pass(milliseconds);
    expect(window.closeButton!.isDisplayed()).toBe(isDisplayed);
  }
  // 1600 and 2000 make 3600, still short of 4000. The next 1000 carry the countdown past its end.
  pass(2000);
  expect(window.closed).toBe(false);
  pass(1000);
  expect(window.closed).toBe(true);
});

it('closes one window with the Escape key, unless it has no close button', () => {
  // Watched to get hold of what the controller registers, so that the last line can remove it and
  // later tests do not hear its keys.
  const listenKeys = vi.spyOn(inputDispatcher, 'listenKeys');
  const keyboard = new KeyboardController().start();
  const { key } = touches(stage);
  const [held, second, third] = [new Sample({ closeButton: false }), new Sample(), new Sample()];
  flow(() => held.open());
  for (const window of [second, third]) window.open();
  clock.advance(1000);
  // Of three windows the first press closes one. The second, 100 later, is too soon and closes
  // none; the third closes another. The last finds only the window without a close button, which
  // stays.
  for (const [pause, left] of [
    [0, 2],
    [100, 2],
    [200, 1],
    [300, 1],
  ] as const) {
    clock.advance(pause);
    key('Escape');
    expect(mirvane.windows.list.length).toBe(left);
  }
  const calls: string[] = [];
  for (const combo of [['s'], ['Control', 's'], ['Control', 'Shift', 's']])
    keyboard.bindKeys(combo.join(), combo, () => calls.push(combo.join('+')));
  key('s');
  // Pressed and not let go, so the next key comes with Control held. Then only the exact
  // combination may answer, neither the plain key nor the one with Shift.
  inputDispatcher.keyPressed('Control');
  key('s');
  expect(calls).toEqual(['s', 'Control+s']);
  listenKeys.mock.results[0]!.value.remove();
});

it('gives touches back when the last of several waits is over, in whatever order they end', () => {
  const target = stage.scene.addChild(new Node());
  const other = stage.scene.addChild(new Node());
  const { meta } = mirvane;
  meta.displayIfFree({ focus: 'waiting', action: () => meta.setEventNodes([target]) });
  const [first, second] = [new WaitWindow().open(), new WaitWindow().open()];
  // The wait that began first also ends first, so the touches must depend on how many are left and
  // not on which one ends.
  first.close();
  expect(meta.checkEventNode(target)).toBe(false);
  second.close();
  expect(meta.checkEventNode(target)).toBe(true);

  // Who was chosen during the wait stays chosen.
  WaitWindow.show();
  WaitWindow.show();
  WaitWindow.hide();
  expect(meta.checkEventNode(target)).toBe(false);
  // Chosen while one wait is still open. Its end must not bring back the nodes from before the
  // wait.
  meta.setEventNodes([other]);
  WaitWindow.hide();
  // One more than was shown: a surplus call must change nothing.
  WaitWindow.hide();
  expect([meta.checkEventNode(target), meta.checkEventNode(other)]).toEqual([false, true]);
});
