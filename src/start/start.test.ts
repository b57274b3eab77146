/*
 * Checks the way from onStart to the loading of texts, along with the making of services, preload
 * and Environment. start builds a page and services that do not answer by themselves and hands
 * them to onStart as rows; the functions in gates then let the synchroniser, the networks and the
 * bundles answer one at a time. A call of Messages.preload is the sign that the start went on.
 * Time is moved by clock.advance, and settled lets promises run in between.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { useServices } from '../../test/services.ts';
import { settled } from '../../test/settled.ts';
import { makeStage } from '../../test/stage.ts';
import { Environment } from '../boot/Environment.ts';
import { system } from '../boot/native/system.ts';
import type { BundleLoader } from '../boot/resources/BundleLoader.ts';
import { useManifest } from '../boot/resources/bundles.ts';
import type { BuildConfig } from '../boot/resources/formats.ts';
import { director } from '../engine/Director.ts';
import { realHost, setHost } from '../engine/host.ts';
import { loader } from '../engine/Loader.ts';
import { LoadError } from '../engine/request.ts';
import { getFontMetrics } from '../engine/text/measure.ts';
import { Aims } from '../features/hud/Aims.ts';
import { SocialManager } from '../features/social/SocialManager.ts';
import { Messages } from '../framework/core/Messages.ts';
import type { Settings } from '../framework/core/Settings.ts';
import { WideMode } from '../framework/ui/WideMode.ts';
import { installStyles } from '../installStyles.ts';
import { User } from '../levels/User.ts';
import { mirvane } from '../mirvane.ts';
import { createGlobalObjects, type ServiceRow } from './createGlobalObjects.ts';
import { LoaderScene } from './LoaderScene.ts';
import { afterAllLoadingFinish, onStart } from './onStart.ts';
import { preload } from './preload.ts';

let clock: TestClock;
beforeEach(() => {
  clock = useTestClock();
});

afterEach(() => {
  makeStage();
  setHost(realHost);
  vi.unstubAllGlobals();
});

it('starts a service where all can find it, and lets earlier ones go on in between', () => {
  useServices();
  const order: string[] = [];
  // The comparison shows that the service is on mirvane before onCreated runs, and the order that
  // onCreated runs before the next row.
  createGlobalObjects([
    { name: 'aims', create: () => new Aims(), onCreated: (aims) => order.push(`${aims === mirvane.aims}`) },
    { call: () => order.push('call') },
    { name: 'user', create: () => new User(true) },
  ]);
  expect(order).toEqual(['true', 'call']);
});

it('starts without a service that fails when the game can do without it, and not without another', () => {
  useServices();
  const fail = () => {
    throw new Error('no keys');
  };
  const user: ServiceRow = { name: 'user', create: () => new User(true) };
  createGlobalObjects([{ name: 'keyboardController', create: fail, optional: true }, user]);
  expect(mirvane.keyboardController).toBeUndefined();
  // The optional row's error is put off, not swallowed: createGlobalObjects returns, and the clock
  // throws it afterwards.
  expect(() => clock.advance(1)).toThrow('no keys');
  expect(() => createGlobalObjects([{ name: 'aims', create: fail }, user])).toThrow('no keys');
});

describe('start-up', () => {
  const preloadTexts = vi.spyOn(Messages, 'preload');
  /** Each opens one of the gates. */
  let gates: Record<'synchronised' | 'answered' | 'loaded', () => void>;

  /** All texts that were put on the page. */
  let shown: string[];
  const element = () => ({
    append() {},
    setAttribute() {},
    focus() {},
    set textContent(text: string) {
      shown.push(text);
    },
  });

  async function start({
    server = true,
    loggedIn = false,
    silent = false,
    webp = true,
    isApp = false,
  } = {}): Promise<void> {
    shown = [];
    preloadTexts.mockReset().mockImplementation(() => {});
    vi.spyOn(SocialManager, 'onLogin').mockReset().mockReturnValue(true);
    // Texts are measured as without a page.
    getFontMetrics('round', 1);
    const body = element();
    vi.stubGlobal('document', {
      title: '',
      getElementById: () => null,
      querySelector: () => null,
      createElement: element,
      body,
    });
    vi.stubGlobal('window', { innerWidth: 900, innerHeight: 900, addEventListener() {} });
    const resolutions = { only: { id: 'only', scale: 1, height: 1334, depth: 6, webp: true } };
    useManifest({}, { resolutions } as unknown as BuildConfig);
    const { platform, social, flags, eventBus, config } = useServices('facebook');
    config.webpSupport = webp;
    system.isNative = isApp;
    config.source = 'playable';
    installStyles();
    flags.norest = !server;
    const answers: (() => void)[] = [];
    // The callbacks are kept instead of called, so that both networks stay silent until the gate
    // "answered" is opened.
    for (const side of [platform, social]) side.initialize = (done) => answers.push(done);
    social.isLoggedIn = () => loggedIn;
    const synchronizer = {
      addUpdateTask() {},
      reset() {},
      syncWhenReady() {},
      clientSessionExpired() {},
      _onceFirstSyncCompletedListener: undefined as (() => void) | undefined,
    };
    const bundleLoader = {
      loadBundles: (_names: string[], { onSuccess }: { onSuccess(): void }) => {
        // From here on opening this gate does something; until bundles are asked for it is the
        // empty function below.
        gates.loaded = onSuccess;
      },
      deleteBundle() {},
    } as unknown as BundleLoader;
    gates = {
      // The listener is looked up when the gate opens, since it is not set yet when this object is
      // made.
      synchronised: () => synchronizer._onceFirstSyncCompletedListener?.(),
      answered: () => {
        // Both sides get their state before the first callback runs. With silent they call back
        // all the same, but as not initialised.
        for (const side of [platform, social]) side.setInitialized(!silent);
        for (const answer of answers) answer();
      },
      loaded: () => {},
    };
    const made: Record<string, unknown> = {
      ...{ platform, social, flags, eventBus, bundleLoader, synchronizer },
      user: {
        episode: 0,
        level: 0,
        isNewUser: false,
        setId() {},
        haveDeviceId: () => false,
      } as unknown as User,
      settings: { language: 'en', calcResolution: () => 'only' } as unknown as Settings,
      environment: new Environment(),
      wideMode: new WideMode(),
    };
    onStart(Object.entries(made).map(([name, service]) => ({ name, create: () => service }) as ServiceRow));
    await settled();
  }

  // Gives every order of the names: each in turn goes first, followed by all orders of the rest.
  // Three gates give 6 orders, two give 2.
  const orders = (names: (keyof typeof gates)[]): (keyof typeof gates)[][] =>
    names.length < 2
      ? [names]
      : names.flatMap((name) =>
          orders(names.filter((other) => other !== name)).map((rest) => [name, ...rest]),
        );

  it('goes on when all gates are open, in whatever order', async () => {
    for (const order of orders(['synchronised', 'answered', 'loaded'])) {
      await start();
      for (const gate of order) {
        // Checked before each gate, so that two open ones of three are shown not to be enough.
        expect(preloadTexts, `${order} before ${gate}`).not.toHaveBeenCalled();
        gates[gate]();
      }
      expect(preloadTexts, `${order}`).toHaveBeenCalledTimes(1);
      // This is longer than either limit for the first synchronisation, so a timer left running
      // would show itself by a second call.
      clock.advance(20_000);
      expect(preloadTexts).toHaveBeenCalledTimes(1);
    }
    // Without a server the gate "synchronised" stays shut, and the start must not wait for it.
    for (const order of orders(['answered', 'loaded'])) {
      await start({ server: false });
      for (const gate of order) gates[gate]();
      expect(preloadTexts, `${order} without a server`).toHaveBeenCalledTimes(1);
    }
  });

  // The limit counts from the answer of the networks, not from the start. Signed out, 5000 ms pass
  // before the answer, which is already more than 3000, and the texts still load only 3000 ms
  // after it, at 8000.
  it.each([
    [false, 3000],
    [true, 10_000],
  ])('does not wait for ever for the first synchronisation (signed in: %s)', async (loggedIn, limit) => {
    await start({ loggedIn });
    gates.loaded();
    clock.advance(5000);
    gates.answered();
    clock.advance(limit - 1);
    expect(preloadTexts).not.toHaveBeenCalled();
    clock.advance(1);
    expect(preloadTexts).toHaveBeenCalledTimes(1);
  });

  it('signs the player in when a silent network answers after all', async () => {
    await start({ loggedIn: true, silent: true });
    gates.answered();
    // The networks have called back uninitialised, so nobody is signed in although isLoggedIn says
    // yes.
    expect(SocialManager.onLogin).not.toHaveBeenCalled();
    mirvane.social.setInitialized(true);
    expect(SocialManager.onLogin).toHaveBeenCalledOnce();
  });

  it('says so when an app cannot show its pictures', async () => {
    await start({ isApp: true, webp: false });
    expect(director.runningScene).not.toBeInstanceOf(LoaderScene);
    expect(shown.join()).toContain('cannot show the pictures');
  });

  it('tells who waits for its end, in order, and later ones at once', async () => {
    await start();
    const trace: number[] = [];
    mirvane.whenAllInitialized(() => trace.push(1));
    mirvane.whenAllInitialized(() => trace.push(2));
    expect(trace).toEqual([]);
    afterAllLoadingFinish();
    // The end has come by now, so this callback runs inside the very call that hands it over.
    mirvane.whenAllInitialized(() => trace.push(3));
    expect(trace).toEqual([1, 2, 3]);
  });
});

it('fetches the first files again after longer and longer pauses, then gives up aloud', async () => {
  const trace: string[] = [];
  let tries = 0;
  loader.readers.json = async (url) => {
    tries++;
    throw new LoadError(url, 0);
  };
  preload(['first.json'], {
    onSuccess: () => trace.push('done'),
    onFailure: (_errors, attempt) => trace.push(String(attempt)),
    onGivenUp: () => trace.push('given up'),
  });
  await settled();
  // The first pause is longer than 499 ms, so there has been one try so far.
  clock.advance(499);
  await settled();
  expect(tries).toBe(1);
  // A failure arrives through a promise and only then sets the next timer, so each step needs both
  // the clock and settled. Twenty steps of 10 s leave room for all nine pauses.
  for (let i = 0; i < 20; i++) {
    clock.advance(10_000);
    await settled();
  }
  // All ten tries fail. After the first nine onFailure gets the number of the coming attempt,
  // counted from 0 and so 1 to 9; the tenth calls onGivenUp alone.
  expect([tries, trace.join(' ')]).toEqual([10, '1 2 3 4 5 6 7 8 9 given up']);
});

it('calls back only while the page is seen', () => {
  useServices('ravave', { user: { episode: 3, level: 1 } as User });
  const environment = new Environment().start();
  const callback = vi.fn();
  environment.whenShow(callback);
  expect(callback).toHaveBeenCalledTimes(1);
  director.trigger('hide');
  environment.whenShow(callback);
  director.trigger('show');
  // Being seen for 200 ms is too short, and hiding drops that time: after the next show the full
  // 300 ms are needed, so at 299 the callback has still run only once.
  clock.advance(200);
  director.trigger('hide');
  clock.advance(1000);
  director.trigger('show');
  clock.advance(299);
  expect(callback).toHaveBeenCalledTimes(1);
  clock.advance(1);
  expect(callback).toHaveBeenCalledTimes(2);
  expect([environment.hasEpisode('3'), environment.hasEpisode([1, 2])]).toEqual([true, false]);
});
