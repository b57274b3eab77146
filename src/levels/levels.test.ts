/*
 * Runs episodes and levels against the real bundle loader, with a manifest of three bundles and a
 * JSON reader that answers from memory. Time moves by the test clock alone, while the reader
 * answers through promises, so the tests alternate between advancing the clock and awaiting
 * settled. The windows for waiting and restarting are mocks whose calls are counted.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { useServices } from '../../test/services.ts';
import { settled } from '../../test/settled.ts';
import { BundleLoader } from '../boot/resources/BundleLoader.ts';
import { bundles, useManifest } from '../boot/resources/bundles.ts';
import type { BuildConfig } from '../boot/resources/formats.ts';
import { loadingHooks } from '../boot/resources/loadingHooks.ts';
import { realHost, setHost } from '../engine/host.ts';
import { loader } from '../engine/Loader.ts';
import { LoadError } from '../engine/request.ts';
import { Metha } from '../framework/core/Metha.ts';
import type { Settings } from '../framework/core/Settings.ts';
import { mirvane } from '../mirvane.ts';
import { Episode } from './Episode.ts';
import { Episodes } from './Episodes.ts';
import { Level } from './Level.ts';
import type { User } from './User.ts';

/**
 * Level 0 has a single form; level 1 has two versions, of which the second carries the higher
 * number.
 */
const levels = [{ map: ['a'] }, [{ map: ['old'] }, { map: ['new'], version: 5 }]];
const episode = (name: string) => ({
  urls: { json: `res/${name}.json` },
  jsons: { levels: `res/${name}/levels.json` },
  levelsAmount: 2,
});

let clock: TestClock;
/** How often the server refuses, and with which status. */
let refusals: number[];
const [openWaitWindow, openRestartWindow, close] = [vi.fn(), vi.fn(), vi.fn()];

beforeEach(() => {
  clock = useTestClock();
  refusals = [];
  useManifest(
    {
      episode_0: episode('episode_0'),
      episode_coming_soon: episode('soon'),
      episode_dragonia: episode('dragonia'),
    },
    { resolutions: {} } as BuildConfig,
  );
  // Each request takes one status from the front of refusals and fails with it; when none is left
  // it succeeds, with the same levels for every bundle.
  loader.readers.json = async (url) => {
    const status = refusals.shift();
    if (status) throw new LoadError(url, status);
    return { levels };
  };
  Object.assign(loadingHooks, {
    openWaitWindow: openWaitWindow.mockReturnValue({ close }),
    openRestartWindow,
  });
  useServices('ravave', {
    bundleLoader: new BundleLoader(),
    meta: new Metha(),
    episodes: new Episodes(),
    settings: { language: 'de' } as Settings,
    user: { episode: 0, level: 0 } as User,
  });
  // Forgets the calls of the test before, but keeps the return value that openWaitWindow was given
  // above.
  vi.clearAllMocks();
});

afterEach(() => {
  setHost(realHost);
  vi.unstubAllGlobals();
  // The loader's bundles outlive a test; one that stayed would make the next load finish within
  // the call.
  for (const name of Object.keys(bundles)) mirvane.bundleLoader.deleteBundle(name);
  mirvane.bundleLoader.clearUnusedResources();
});

it('names the bundle of an episode and knows the one after the last', () => {
  expect(new Episode('dragonia').bundleId()).toBe('episode_dragonia');
  expect(Episode.BundleId(3)).toBe('episode_3');
  mirvane.config.type = 'board';
  expect(Episode.BundleId(3)).toBe('episode_3_de');
  mirvane.config.type = 'merge';
  // The manifest has no episode_1, so this episode takes the bundle of the coming one and offers a
  // single level.
  const next = new Episode(1);
  expect([next.isComingSoon(), next.bundleId(), next.levels.length]).toEqual([
    true,
    'episode_coming_soon',
    1,
  ]);
  // The number given to the episode wins over the index asked for: 7, not 3.
  expect(new Episode(0, 7).getLevel(3)?.levelNo).toBe(7);
  expect(() => new Episode('nowhere')).toThrow('episode_nowhere');
});

it('plays the latest version, and answers within the call once the bundle is there', async () => {
  const first = new Episode(0);
  const level = first.getLevel(1)!;
  level.load();
  // The first load has to wait for the reader, so the content is not there within the call.
  expect(level.content).toBeUndefined();
  await settled();
  expect(level.content).toMatchObject({ map: ['new'], version: 5, levelNo: 1, episodeNo: 0 });
  const again = new Episode(0, 1).getLevel(0)!;
  // No settled follows: the bundle is already loaded, and the hash can be read at once.
  again.load();
  expect(again.hash).toBe(level.hash);
  // Version and extra do not enter the hash, so 9 in place of 5 changes nothing, while another map
  // does.
  expect(level.hash).toBe(Level.CalcHash({ version: 9, extra: 1, map: ['new'] }));
  expect(level.hash).not.toBe(Level.CalcHash({ map: ['old'] }));
});

it('keeps the bundle for as long as somebody holds a level', async () => {
  const [level, other] = new Episode(0).levels as [Level, Level];
  level.load();
  level.load();
  other.load();
  await settled();
  level.unload();
  other.unload();
  // Holds are counted for each level. There were three loads, two of level and one of other, and
  // this surplus unload must not use up the hold that level still has.
  other.unload();
  expect(mirvane.bundleLoader.isLoaded('episode_0')).toBe(true);
  level.unload();
  expect(mirvane.bundleLoader.isLoaded('episode_0')).toBe(false);
});

it('waits behind the wait window for a server that stumbles, and restarts when the bundle is gone', async () => {
  const done = vi.fn();
  // Requests go out at 0, 1 and 4 s and are refused; the fourth follows 30 s later and succeeds.
  refusals = [500, 500, 500];
  new Episode(0).getLevel(0)!.load(done);
  await settled();
  for (const pause of [1000, 3000]) {
    clock.advance(pause);
    await settled();
  }
  clock.advance(29_000);
  await settled();
  // One second before the last attempt the same wait window is still open and nobody has been
  // told.
  expect([openWaitWindow, close, done].map((mock) => mock.mock.calls.length)).toEqual([1, 0, 0]);
  clock.advance(1000);
  await settled();
  expect([close, done, openRestartWindow].map((mock) => mock.mock.calls.length)).toEqual([1, 1, 0]);

  // A 404 is not tried again: without any step of the clock the wait window closes and the restart
  // window opens, and done keeps its one call from before.
  refusals = [404];
  const missing = new Episode('dragonia');
  missing.getLevel(0)!.load(done);
  await settled();
  expect([close, done, openRestartWindow].map((mock) => mock.mock.calls.length)).toEqual([2, 1, 1]);
});

it('does not leave the wait window behind when the level is given up while it loads', () => {
  const level = new Episode(0).getLevel(0)!;
  level.load();
  // Comes within the same call, before the reader could answer, so the closing is due to unload
  // and not to a finished load.
  level.unload();
  expect(close).toHaveBeenCalledTimes(1);
});
