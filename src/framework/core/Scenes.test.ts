/*
 * Takes scenes through whole changes, from the flow that asks for one to the bundles loaded and
 * freed, with the services built from their own classes except for a stub of the audio. A change
 * runs as an action of `mirvane.meta`, which holds a focus until `replaceScene` calls back, so a
 * change that gets stuck keeps its focus and a later one has to come through `distract`. Files are
 * answered by a fake reader that notes their names in `requests`. Transitions are switched off
 * except in the test about the curtains.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { settled } from '../../../test/settled.ts';
import { makeStage } from '../../../test/stage.ts';
import { Environment } from '../../boot/Environment.ts';
import { GameModes } from '../../boot/platform/GameModes.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { BuildConfig } from '../../boot/resources/formats.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { director } from '../../engine/Director.ts';
import { realHost, setHost } from '../../engine/host.ts';
import { loader } from '../../engine/Loader.ts';
import { Node } from '../../engine/Node.ts';
import { LoadError } from '../../engine/request.ts';
import { Aims } from '../../features/hud/Aims.ts';
import { installStyles } from '../../installStyles.ts';
import { mirvane } from '../../mirvane.ts';
import { WideMode } from '../ui/WideMode.ts';
import type { BaseWindow } from '../ui/windows/BaseWindow.ts';
import { FixedWidthScene } from '../ui/windows/FixedWidthScene.ts';
import { runPendingChangeSize } from '../ui/windows/runPendingChangeSize.ts';
import { ShadowView } from '../ui/windows/ShadowView.ts';
import { Windows } from '../ui/windows/Windows.ts';
import type { Audio } from './Audio.ts';
import { Metha } from './Metha.ts';
import { Scenes } from './Scenes.ts';
import { TransitionAnimation } from './TransitionAnimation.ts';

let clock: TestClock;
/**
 * Names of the files in the order in which the reader was asked for them, without folder and
 * ending.
 */
let requests: string[];
class Place extends FixedWidthScene {
  readonly sizes: string[] = [];
  constructor(private readonly names: string[]) {
    super();
  }
  override listBundles() {
    return this.names;
  }
  override onChangeSize(isOther?: boolean) {
    super.onChangeSize(isOther);
    this.sizes.push(`${this.width}`);
  }
}

/**
 * Returns once pending work has settled, which does not mean that the scene is complete: a file
 * that is held back leaves the change unfinished.
 */
async function goTo(scene: FixedWidthScene, focus = 'change'): Promise<void> {
  mirvane.meta.displayIfFree({ focus, action: (done) => mirvane.scenes.replaceScene(scene, done) });
  await settled();
}

beforeEach(() => {
  clock = useTestClock();
  requests = [];
  const file = (name: string) => ({ urls: { json: `res/${name}.json` } });
  useManifest({ main: file('main'), both: file('both'), first: file('first'), second: file('second') }, {
    resolutions: {},
  } as BuildConfig);
  loader.readers.json = async (url) => {
    requests.push(url.replace(/^res\/|\.json$/g, ''));
    return {};
  };
  useServices('ravave', {
    bundleLoader: new BundleLoader(),
    gameModes: new GameModes(),
    environment: new Environment(),
    meta: new Metha(),
    scenes: new Scenes(),
    wideMode: new WideMode(),
    windows: new Windows(),
    aims: new Aims(),
    audio: { fadeOut() {}, insertDisk() {}, fadeIn() {} } as unknown as Audio,
  });
  installStyles();
  // Without this a change would wait for curtains, which only one test provides.
  mirvane.flags.noTransitionAnimation = true;
  mirvane.meta.freeFocus('initialize');
  director.setDesignSize(1500, 1334);
});

afterEach(() => {
  makeStage();
  setHost(realHost);
  // The loader is shared by all tests here. A file left in it would not be read again, and the
  // next test would miss it in `requests`.
  for (const name of ['main', 'both', 'first', 'second']) loader.release(`res/${name}.json`);
});

it('loads what the new scene adds and frees what it does not need', async () => {
  await goTo(new Place(['first', 'both', 'unknown']));
  // A name that the manifest does not know asks for nothing, and `main` is loaded although the
  // scene does not list it.
  expect(requests).toEqual(['first', 'both', 'main']);
  const old = director.runningScene as Place;
  const second = new Place(['both', 'second', 'both']);
  await goTo(second);
  // The first three requests belong to the scene before. `both` is there already, and naming it
  // twice does not load it again either.
  expect(requests.slice(3)).toEqual(['second']);
  expect(director.runningScene).toBe(second);
  expect(['first', 'both', 'main', 'second'].map((name) => loader.has(`res/${name}.json`))).toEqual([
    false,
    true,
    true,
    true,
  ]);
  expect([old.children.length, second.needDisplayIntro, mirvane.meta.isFocused()]).toEqual([0, true, false]);
  await goTo(new Place([]));
  // Only `main` stays when a scene lists nothing.
  expect(mirvane.bundleLoader.countLoaded(['both', 'second', 'main'])).toBe(1);
});

it('waits for what the scene before was still loading when it was left', async () => {
  let answer = () => {};
  // The reader from `beforeEach` is kept, because the new one still calls it to note the request
  // and to answer.
  const { json } = loader.readers;
  loader.readers.json = async (url, noCache) => {
    // Holds this one file back until the test calls `answer`. Its name is noted only after that,
    // so it comes behind `main`.
    if (url === 'res/both.json') await new Promise<void>((resolve) => (answer = resolve));
    return json!(url, noCache);
  };
  const left = new Place(['both']);
  await goTo(left);
  const next = new Place(['both']);
  // The first change still holds its focus, so this one comes in by `distract`.
  mirvane.meta.distract({ focus: 'other', action: (done) => mirvane.scenes.replaceScene(next, done) });
  await settled();
  // The new scene runs at once, but its content is not built while the file is on its way.
  expect([director.runningScene === next, next.scene]).toEqual([true, undefined]);
  answer();
  await settled();
  // The scene that was left is never built, and the file that both wanted was read once.
  expect([left.scene, next.scene !== undefined, requests]).toEqual([undefined, true, ['main', 'both']]);
});

it('follows a change of size that came meanwhile, once and with the new scene', async () => {
  const first = new Place(['first']);
  first.onChangeSize();
  await goTo(first);
  const second = new Place(['second']);
  // Not awaited yet, so that the size changes while the bundle is still loading.
  const changing = goTo(second);
  director.setDesignSize(1200, 1334);
  (director.runningScene as Place).onChangeSize();
  await changing;
  expect([first.sizes, second.sizes]).toEqual([[], []]);
  expect(second.width).toBe(1200);

  // Narrower windows shrink the content, wider ones do not enlarge it.
  for (const [width, scale] of [
    [600, 0.5],
    [1800, 1],
  ] as const) {
    director.setDesignSize(width, 1334);
    second.onChangeSize();
    // The scene was built 1200 wide: 600 / 1200 gives a scale of 0.5 with the middle at 300, while
    // 1800 keeps the scale at 1 with the middle at 900.
    expect([second.scene.getScale(), second.scene.x]).toEqual([scale, width / 2]);
  }
});

it('ends with the flow that asked for it, and offers to restart when files are missing', async () => {
  const openRestartWindow = vi.spyOn(loadingHooks, 'openRestartWindow').mockImplementation(() => {});
  loader.readers.json = async (url) => {
    throw new LoadError(url, 404);
  };
  // Second action of the flow. It must not run, because the failed change never calls `next`.
  const done = vi.fn();
  const scene = new Place(['first']);
  mirvane.meta.displayIfFree({
    focus: 'change',
    actions: [(next) => mirvane.scenes.replaceScene(scene, next), done],
  });
  await settled();
  expect(openRestartWindow).toHaveBeenCalledTimes(1);
  expect([mirvane.meta.focus, done.mock.calls.length, scene.scene]).toEqual([
    'loadSceneBundlesFailure',
    0,
    undefined,
  ]);
});

it('offers to restart when the new scene cannot be built: nobody sees behind the curtains', async () => {
  class Broken extends Place {
    override onSceneLoaded() {
      throw new Error('broken scene');
    }
  }
  const openRestartWindow = vi.spyOn(loadingHooks, 'openRestartWindow').mockImplementation(() => {});
  // The method may still be spied on since the test before, and that call would be counted here.
  openRestartWindow.mockClear();
  await goTo(new Broken([]));
  expect([openRestartWindow.mock.calls.length, mirvane.meta.focus]).toEqual([1, 'change']);
  // The error is not swallowed: it is thrown later, through the clock.
  expect(() => clock.advance(0)).toThrow('broken scene');
  // The broken change never ended its flow, so its focus has to be freed by hand before another
  // flow can start.
  mirvane.meta.freeFocus('change');

  // Once a scene is there, an error ends its flow only.
  mirvane.meta.displayIfFree({
    focus: 'later',
    actions: [
      (next) => mirvane.scenes.replaceScene(new Place([]), next),
      () => {
        throw new Error('later');
      },
    ],
  });
  await settled();
  // The count is still the 1 from the broken scene, and the focus is free although the last action
  // threw.
  expect([openRestartWindow.mock.calls.length, mirvane.meta.focus]).toEqual([1, false]);
});

it('releases the level of a scene that another one came before', async () => {
  let isThere = false;
  const level = {
    counter: 0,
    load(done: () => void) {
      level.counter++;
      // The first load never reports back, so its scene is left in the middle of loading while it
      // already holds the level.
      if (isThere) done();
    },
    unload: () => void level.counter--,
  };
  await goTo(Object.assign(new Place([]), { level }));
  isThere = true;
  const next = Object.assign(new Place([]), { level });
  mirvane.meta.distract({ focus: 'other', action: (done) => mirvane.scenes.replaceScene(next, done) });
  await settled();
  // Both hold the same level.
  expect([director.runningScene === next, level.counter]).toEqual([true, 1]);
});

it('makes a scene ahead while the curtains close, and what is left when they are closed', async () => {
  await goTo(new Place(['first']));
  mirvane.flags.noTransitionAnimation = false;
  let onClosed = () => {};
  // Keeps the curtains closing until the test calls `onClosed`.
  const closeCurtains = (done: () => void) => {
    onClosed = done;
  };
  const curtains = Object.assign(new Node(), { closeCurtains, openCurtains: (done: () => void) => done() });
  vi.spyOn(TransitionAnimation, 'create').mockReturnValue(curtains as never);
  const made: string[] = [];
  class Prepared extends Place {
    /**
     * Each `yield` ends a piece, so the work can be spread over frames.
     */
    override *makeAhead() {
      for (const piece of ['map', 'coast', 'grass']) {
        made.push(piece);
        yield;
      }
    }
    override onSceneLoaded() {
      super.onSceneLoaded();
      made.push('scene');
    }
  }
  await goTo(new Prepared(['second']));
  // Everything pending has settled, but no frame has passed, so no piece is made yet.
  expect(made).toEqual([]);
  director.step(0.1);
  // One frame makes one piece.
  expect(made).toEqual(['map']);
  onClosed();
  await settled();
  // Closed curtains end the waiting: the remaining pieces follow without further frames, and all
  // of them come before the scene itself.
  expect(made).toEqual(['map', 'coast', 'grass', 'scene']);
});

it('finds the layer for flying pictures of a window before that of the scene', async () => {
  const scene = new Place([]);
  await goTo(scene);
  const layer = new Node();
  const window = Object.assign(new Node(), { movingNode: layer });
  const button = window.addChild(new Node());
  expect(mirvane.scenes.getMovingNode(button)).toBe(layer);
  // A node outside any window falls back to the layer of the running scene.
  expect(mirvane.scenes.getMovingNode(new Node())).toBe(scene.movingNode);
});

it('makes the bars anew that a window has spared while it pointed at them', async () => {
  const scene = new Place(['first']);
  await goTo(scene);
  // Spied on only now, so the bars made during the change itself do not count.
  const bars = [vi.spyOn(scene, 'addMenuBar'), vi.spyOn(scene, 'addToolbar')];
  const counts = () => bars.map(({ mock }) => mock.calls.length);
  mirvane.windows.list = [{ pointsAtBars: true } as BaseWindow];
  director.setDesignSize(1200, 1334);
  scene.onChangeSize();
  // While a window points at the bars, the change of size leaves them as they are.
  expect(counts()).toEqual([0, 0]);
  mirvane.windows.list = [];
  runPendingChangeSize();
  // The second call finds nothing pending, so each bar is made once and not twice.
  runPendingChangeSize();
  expect(counts()).toEqual([1, 1]);
});

it('draws what nodes ask for right above the shade, and above everything without one', async () => {
  const place = new Place([]);
  await goTo(place);
  const lamp = place.scene.addChild(new Node());
  // Asks anew in every frame in which it is visited. The callback is handed the layer to draw in,
  // and the lamp moves there.
  lamp.visit = () => place.shadowVisitQueue.push((layer) => lamp.replaceParent(layer));
  lamp.needsVisit = true;
  director.step(0.1);
  // Without a shade the layer is the place itself, where the last child is drawn on top.
  expect(place.children.at(-1)).toBe(lamp);
  mirvane.windows.onShowShadow();
  director.step(0.1);
  expect(lamp.parent).toBeInstanceOf(ShadowView);
  expect(lamp.parent!.children.at(-1)).toBe(lamp);
});
