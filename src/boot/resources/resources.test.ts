/*
 * Runs the resource code against a made-up server: a small packed manifest, a table of contents or
 * refusal statuses, and a test clock. Before each test the setup puts in fake readers, a new
 * bundle loader and the manifest, then clears the manifest's paths from the shared loader, so that
 * tests do not lean on each other. The readers go through one function that notes the file name
 * and answers or throws. Tests wait for the answers to settle, then compare callbacks, requests
 * and what is still held.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { settled } from '../../../test/settled.ts';
import { spriteFrames } from '../../engine/frames.ts';
import { loader } from '../../engine/Loader.ts';
import { LoadError } from '../../engine/request.ts';
import { textures } from '../../engine/textures.ts';
import { mirvane } from '../../mirvane.ts';
import type { Config } from '../config/Config.ts';
import { system } from '../native/system.ts';
import { BundleLoader } from './BundleLoader.ts';
import { bundles, selectResolution, useManifest } from './bundles.ts';
import type { BuildConfig, PackedManifest } from './formats.ts';
import { HeldBundles } from './HeldBundles.ts';
import { frame, json, url } from './links.ts';
import { loadingHooks } from './loadingHooks.ts';
import { addStaticUrl } from './ResourceProcessor.ts';
import { processVirtualFrame, processVirtualImage, processVirtualUrl } from './resolve.ts';

/**
 * In an address `@` leads to the folder of the bundle and resolution, `~` to the common packed
 * folder, and `%n` is the bundle's name. In `game`, `@%n-1.png` becomes
 * `res/packed/game/high/game-1.png`, while `~sounds/click-2.mp3` becomes
 * `res/packed/sounds/click-2.mp3`, one file that `game` and `shop` share.
 */
const manifest = (): PackedManifest => ({
  buttons: {
    urls: {},
    virtual: true,
    injectTo: ['game', 'shop'],
    frameIds: ['ok_png', '%n_png'],
    soundIds: ['click'],
  },
  game: {
    urls: { png: '@%n-1.png', json: '@%n-1.json', click: '~sounds/click-2.mp3' },
    jsons: { plist: '@%n-1.plist', note: '@note-3.json' },
    frames: { ok_png: '#%n-buttons-ok.png' },
  },
  nowhere: { urls: {}, virtual: true, injectTo: [] },
  shop: {
    urls: { click: '~sounds/click-2.mp3', back: '@back-4.jpg' },
    frames: { ok_png: '#%n-buttons-ok.png' },
    external: true,
  },
  storage: { urls: { sound: '@a-5.mp3' }, storage: true },
});

const list = `<?xml version="1.0"?><plist version="1.0"><dict><key>frames</key><dict>
  <key>game-buttons-ok.png</key><dict>
    <key>aliases</key><array/>
    <key>spriteOffset</key><string>{1,-2}</string>
    <key>spriteSize</key><string>{30,20}</string>
    <key>spriteSourceSize</key><string>{40,24}</string>
    <key>textureRect</key><string>{{5,6},{30,20}}</string>
    <key>textureRotated</key><true/>
  </dict></dict></dict></plist>`;

/** Files that the server has, by address; a number is the status of its refusal. */
let files: Record<string, unknown>;
let requests: string[];

/**
 * An address without an entry answers with an empty object, so a test lists only the files whose
 * content or refusal matters to it.
 */
const read = async (address: string) => {
  requests.push(address.replace(/^.*\//, ''));
  const file = address in files ? files[address] : {};
  if (typeof file === 'number') throw new LoadError(address, file);
  return file;
};

let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // Both JSON files of `game` travel inside `game-1.json` under their manifest keys, so they are
  // not requested by their own paths.
  files = { 'res/packed/game/high/game-1.json': { plist: list, note: { text: 'hello' } } };
  requests = [];
  const picture = async (address: string) => {
    await read(address);
    return textures.add(address, null, { width: 64, height: 64 });
  };
  loader.readers = { json: read, mp3: read, png: picture, jpg: picture };
  mirvane.config = { debugMode: false, source: 'ravave', staticUrl: '' } as Config;
  mirvane.bundleLoader = new BundleLoader();
  useManifest(manifest(), {
    resolutions: { high: { scale: 1, id: 'high', height: 1334, depth: 6 } },
  } as unknown as BuildConfig);
  selectResolution('high');
  // The loader outlives a test. A path left in it would count as fetched, and a later test would
  // miss its request.
  for (const { urls, jsons } of Object.values(bundles))
    for (const path of [...Object.values(urls), ...Object.values(jsons)]) loader.release(String(path));
});

const realReaders = loader.readers;
afterEach(() => {
  loader.readers = realReaders;
  vi.restoreAllMocks();
});

it('writes the manifest out', () => {
  expect(bundles.game).toEqual({
    urls: {
      png: 'res/packed/game/high/game-1.png',
      json: 'res/packed/game/high/game-1.json',
      click: 'res/packed/sounds/click-2.mp3',
    },
    jsons: { plist: 'res/packed/game/high/game-1.plist', note: 'res/packed/game/high/note-3.json' },
    frames: { ok_png: '#game-buttons-ok.png' },
  });
  // A virtual bundle has no files of its own, so its ids become links to itself that are resolved
  // at use; `%n_png` gives `buttons_png`.
  expect(bundles.buttons?.frames).toEqual({
    ok_png: frame('buttons', 'ok_png'),
    buttons_png: frame('buttons', 'buttons_png'),
  });
});

it.each([
  ['the web', { isNative: false }, 'S/html5/', ['S/html5/', 'S/html5/', 'S/html5/', '']],
  ['an app', { isNative: true }, 'S/html5/', ['', '', 'S/external/', '']],
  ['an app served remotely', { isNative: true, isNativeFlight: true }, 'S/', ['S/', 'S/', 'S/', '']],
  ['no content server', { isNative: false }, '', ['', '', '', '']],
])('addresses the files for %s', (_, device, staticUrl, prefixes) => {
  const before = { ...system };
  Object.assign(system, device);
  addStaticUrl(staticUrl);
  // The second call must change nothing: an expected prefix stands in its address once.
  addStaticUrl(staticUrl);
  Object.assign(system, before);
  const { game, shop } = bundles;
  const paths = [game!.urls.png, game!.jsons.plist, shop!.urls.back, game!.jsons.note];
  // Cuts an address down to what stands before the packed path:
  // `S/external/res/packed/shop/high/back-4.jpg` leaves `S/external/`. The note, which comes
  // inside another file, keeps its bare path in every row.
  expect(paths.map((path) => String(path).replace(/res\/packed.*/, ''))).toEqual(prefixes);
  expect(bundles.buttons!.urls.click).toBe(url('buttons', 'click'));
});

describe('a link', () => {
  const link = frame('buttons', 'ok_png');

  it('leads to the copy in a loaded bundle, a preferred one first', async () => {
    expect(processVirtualFrame(link)).toBeUndefined();
    expect(console.log).toHaveBeenCalledWith('not loaded game;shop for bundle buttons');
    mirvane.bundleLoader.loadBundles(['game', 'shop']);
    await settled();
    expect(processVirtualFrame(link)).toBe('#game-buttons-ok.png');
    // Both bundles are loaded, so the preference decides. One that has no copy to offer, like
    // `other`, falls back to `game`.
    expect(processVirtualImage(link, ['shop'])).toBe('#shop-buttons-ok.png');
    expect(processVirtualImage(link, ['other'])).toBe('#game-buttons-ok.png');
    expect(processVirtualUrl(url('buttons', 'click'))).toBe('res/packed/sounds/click-2.mp3');
    // The virtual bundle names this frame, but neither `game` nor `shop` has it, so loading them
    // does not help.
    expect(processVirtualFrame(frame('buttons', 'buttons_png'))).toBeUndefined();
    expect(processVirtualImage(json('game', 'note'))).toBeUndefined();
    expect(processVirtualImage('#plain')).toBe('#plain');
  });

  it('that leads nowhere stops a debug build', () => {
    mirvane.config.debugMode = true;
    // Two spaces, since the list of bundles between them is empty: `nowhere` is injected into
    // none. The setup makes a new config, so debug mode ends with this test.
    expect(() => processVirtualFrame(frame('nowhere', 'x'))).toThrow('not loaded  for bundle nowhere');
  });
});

it('makes the content of a loaded bundle known', async () => {
  mirvane.bundleLoader.loadBundle('game');
  await settled();
  expect(loader.get(bundles.game!.jsons.note!)).toEqual({ text: 'hello' });
  expect(spriteFrames.get('#game-buttons-ok.png')).toMatchObject({
    rect: { x: 5, y: 6, width: 30, height: 20 },
    offset: { x: 1, y: -2 },
    originalSize: { width: 40, height: 24 },
    rotated: true,
  });
});

describe('the bundle loader', () => {
  const log: string[] = [];
  const request = (name: string) => ({
    onSuccess: () => void log.push(`${name} loaded`),
    onFailure: () => void log.push(`${name} failed`),
  });
  beforeEach(() => void log.splice(0));

  it('answers within the call for virtual, loaded and no bundles', async () => {
    const { bundleLoader } = mirvane;
    bundleLoader.loadBundles([], request('nothing'));
    bundleLoader.loadBundle('buttons', request('buttons'));
    bundleLoader.loadBundle('shop', request('shop'));
    // Nothing has been awaited yet. An empty list and a virtual bundle have nothing to fetch,
    // while `shop` has, so its answer is still due.
    expect(log).toEqual(['nothing loaded', 'buttons loaded']);
    await settled();
    bundleLoader.loadBundle('shop', request('again'));
    expect(log.slice(2)).toEqual(['shop loaded', 'again loaded']);
    expect(bundleLoader.isLoaded('buttons')).toBe(true);
  });

  it('fetches once, and frees what nobody holds at the next clearing', async () => {
    const { bundleLoader } = mirvane;
    const look = { light: 'sun' };
    const click = 'res/packed/sounds/click-2.mp3';
    const back = String(bundles.shop!.urls.back);
    // `shop` is named twice and so held twice: it takes two deletions to let it go. Its click is
    // also in `game`, yet that file is asked for once.
    bundleLoader.loadBundles(['game', 'shop', 'shop'], request('all'));
    await settled();
    expect(requests.sort()).toEqual(['back-4.jpg', 'click-2.mp3', 'game-1.json', 'game-1.png']);
    const has = () => [loader.has(click), loader.has(back), !!textures.get(back)];
    bundleLoader.override(bundleLoader.getHandle('shop')!, look, 'light', 'lamps');
    // The later override wins while the bundle is held. Its end brings back the first value,
    // `sun`, not the `lamps` in between.
    bundleLoader.override(bundleLoader.getHandle('shop')!, look, 'light', 'candles');

    bundleLoader.deleteBundle('shop');
    bundleLoader.clearUnusedResources();
    expect([look.light, ...has()]).toEqual(['candles', true, true, true]);
    bundleLoader.deleteBundle('shop');
    expect([look.light, bundleLoader.isLoaded('shop'), bundleLoader.isUnused('shop')]).toEqual([
      'sun',
      false,
      true,
    ]);
    // The deletion left the files in place until a clearing. Loading again before that holds them
    // anew, and they stay.
    bundleLoader.loadBundle('shop');
    bundleLoader.clearUnusedResources();
    expect(has()).toEqual([true, true, true]);
    bundleLoader.deleteBundle('shop');
    bundleLoader.clearUnusedResources();
    // The click stays for `game`; the picture belonged to `shop` alone, and its texture goes
    // along.
    expect(has()).toEqual([true, false, false]);
    bundleLoader.deleteBundle('game');
    bundleLoader.clearUnusedResources();
    expect(has()).toEqual([false, false, false]);
    expect(spriteFrames.get('#game-buttons-ok.png')).toBeUndefined();
  });

  it('keeps bundles marked as storage', async () => {
    const { bundleLoader } = mirvane;
    bundleLoader.loadBundle('storage');
    await settled();
    bundleLoader.deleteBundle('storage');
    expect(bundleLoader.isLoaded('storage')).toBe(true);
  });

  it('lets the sounds come later where that is enough', async () => {
    const onSoundsLoaded = vi.spyOn(loadingHooks, 'onSoundsLoaded').mockImplementation(() => {});
    mirvane.bundleLoader.loadBundle('game', {
      waitNoSounds: true,
      // Checked at the moment of success: the sound must not even have been asked for by then.
      onSuccess: () => expect(requests).not.toContain('click-2.mp3'),
    });
    await settled();
    expect(onSoundsLoaded).toHaveBeenCalledWith(['res/packed/sounds/click-2.mp3']);
  });

  it('asks for sounds until the network is back, and for none that does not exist', async () => {
    const click = 'res/packed/sounds/click-2.mp3';
    const asked = () => requests.filter((name) => name === 'click-2.mp3').length;
    // Status 0 stands for a missing network: four attempts are refused and the fifth, after the
    // file has returned, succeeds. With 404 the single attempt is final, although the file is
    // there after ten seconds.
    for (const [status, attempts] of [
      [0, 5],
      [404, 1],
    ] as const) {
      requests.length = 0;
      files[click] = status;
      mirvane.bundleLoader.loadBundle('game', { waitNoSounds: true });
      await settled();
      for (let second = 0; second < 20; second++) {
        if (second === 10) delete files[click];
        // Small steps, because the timer of a next attempt can be set only after the refusal has
        // settled; one jump of twenty seconds would pass over later attempts.
        clock.advance(1000);
        await settled();
      }
      expect([asked(), loader.has(click)]).toEqual([attempts, status === 0]);
      // Drops the click, else the next round would find it loaded and ask for nothing.
      mirvane.bundleLoader.deleteBundle('game');
      mirvane.bundleLoader.clearUnusedResources();
    }
  });

  it.each([
    [500, 3],
    [404, 1],
  ])('gives up after status %i and %i attempts, and can be asked again', async (status, attempts) => {
    mirvane.config.debugMode = true;
    const { bundleLoader } = mirvane;
    const back = String(bundles.shop!.urls.back);
    files[back] = status;
    bundleLoader.loadBundle('shop', request('first'));
    bundleLoader.loadBundle('shop', request('second'));
    await settled();
    // Long enough for a second and a third attempt; after 404 there is none to wait for.
    for (const pause of [1000, 3000]) {
      clock.advance(pause);
      await settled();
    }
    // Both requests share the attempts: status 500 makes three fetches, not six.
    expect(requests.filter((name) => name === 'back-4.jpg')).toHaveLength(attempts);
    expect(log).toEqual(['first failed', 'second failed']);

    delete files[back];
    bundleLoader.loadBundle('shop', request('third'));
    await settled();
    expect(log.slice(2)).toEqual(['third loaded']);
  });

  it('takes back no more than was asked for: what failed is on its way to somebody else', async () => {
    const { bundleLoader } = mirvane;
    const back = String(bundles.shop!.urls.back);
    files[back] = 404;
    const window = new HeldBundles();
    // Replaces the logging callback of `request` below. While the failure is being reported,
    // another holder asks for `shop`, and only then is the window released; that release must not
    // take away the newcomer's hold.
    const onFailure = () => {
      delete files[back];
      bundleLoader.loadBundle('shop', request('next'));
      window.release();
    };
    window.load(['buttons', 'shop'], { ...request('window'), onFailure });
    await settled();
    await settled();
    expect([log, bundleLoader.isLoaded('shop')]).toEqual([['next loaded'], true]);
  });

  it('ends the attempts of a released request, not those of the next one', async () => {
    const { bundleLoader } = mirvane;
    bundleLoader.loadBundle('game', request('released'));
    bundleLoader.deleteBundle('game');
    bundleLoader.loadBundle('game', request('next'));
    await settled();
    expect(log).toEqual(['next loaded']);
    // One deletion is enough, as the released request no longer holds anything.
    bundleLoader.deleteBundle('game');
    expect(bundleLoader.isLoaded('game')).toBe(false);
  });

  it('holds the game behind one wait window until all blocking loads have ended', async () => {
    const { bundleLoader } = mirvane;
    const openWaitWindow = vi
      .spyOn(loadingHooks, 'openWaitWindow')
      .mockImplementation(() => ({ close: () => void log.push('closed') }));
    const restart = vi.spyOn(loadingHooks, 'openRestartWindow').mockImplementation(() => {});
    bundleLoader.loadBundle('game', { ...request('game'), blocked: true });
    bundleLoader.loadBundle('shop', { ...request('shop'), blocked: true });
    bundleLoader.whenLoadFinish(() => log.push('finished'));
    await settled();
    expect(openWaitWindow).toHaveBeenCalledTimes(1);
    // Sorted, since the order is not at issue: `closed` comes once for two blocking loads.
    expect(log.sort()).toEqual(['closed', 'finished', 'game loaded', 'shop loaded']);

    mirvane.config.debugMode = true;
    files['res/packed/storage/high/a-5.mp3'] = 404;
    bundleLoader.loadBundle('storage', { blocked: true });
    await settled();
    expect(restart).toHaveBeenCalledTimes(1);
  });
});
