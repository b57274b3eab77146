/*
 * Drives LateBundles with a faked clock, stage and bundle loader. The loader only lists what is
 * requested, and answer() lets the oldest request succeed or fail, so each test decides when a
 * bundle comes. Frames then hand arrived bundles to their pictures, which write their names to the
 * log.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { settled } from '../../../test/settled.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import { mirvane } from '../../mirvane.ts';
import type { BundleRequest } from './BundleLoader.ts';
import { useManifest } from './bundles.ts';
import { LateBundles } from './LateBundles.ts';

let clock: TestClock;
let stage: Stage;
let late: LateBundles;
/** What is on its way now. */
let requests: { name: string; request: BundleRequest }[];
let log: string[];

beforeEach(() => {
  clock = useTestClock();
  stage = makeStage();
  requests = [];
  log = [];
  const names = ['near', 'far', 'seen', 'hidden'];
  useManifest(Object.fromEntries(names.map((name) => [name, { urls: {} }])), { resolutions: {} } as never);
  const loadBundle = (name: string, request: BundleRequest) => void requests.push({ name, request });
  useServices('ravave', { bundleLoader: { loadBundle } as never });
  // The scene names near before far, and only while they are missing; seen and hidden can get in
  // through want() alone.
  Object.assign(stage.scene, {
    findLateBundle: (isMissing: (name: string) => boolean) => ['near', 'far'].find(isMissing),
  });
  late = new LateBundles().start();
});

afterEach(() => void late.close());

const want = (name: string, isSeen: boolean) =>
  late.want(name, { isDisplayed: () => isSeen, onArrived: () => log.push(name) });

/**
 * Takes the request out before calling back, because the callback may ask for the next bundle at
 * once, which lands in the same list. Throws if nothing is on its way.
 */
function answer(isThere = true): string {
  const { name, request } = requests.shift()!;
  if (isThere) request.onSuccess?.({} as never);
  else request.onFailure?.([]);
  return name;
}

it('brings one bundle after another once the scene stands: what is missing on screen first', () => {
  want('hidden', false);
  want('seen', true);
  late.whenOpen(() => log.push('sounds'));
  stage.frame(1);
  expect([requests, log]).toEqual([[], []]);
  late.open();
  expect([requests.length, log]).toEqual([1, ['sounds']]);
  // hidden is not asked for: its picture is not displayed, and the scene does not name it.
  expect([answer(), answer(), answer()]).toEqual(['seen', 'near', 'far']);
  expect(requests).toEqual([]);
});

it('shows new pictures between two touches, one bundle in a frame, the last ones asked for first', () => {
  want('near', true);
  want('far', true);
  late.open();
  answer();
  answer();
  inputDispatcher.touchBegan(1, 10, 10);
  stage.frame(1, 5);
  expect(log).toEqual([]);
  inputDispatcher.touchEnded(1, 10, 10);
  // After two seconds of waiting, a moment without a finger is enough, even if shorter than the
  // usual 0.3 seconds.
  stage.frame();
  expect(log).toEqual(['far']);
  stage.frame(0.5);
  expect(log).toEqual(['far', 'near']);
});

it('asks again for what did not come, after everything else', () => {
  late.open();
  // Until the pause ends, near counts as failed and not as missing, so far is next.
  expect([answer(false), answer()]).toEqual(['near', 'far']);
  expect(requests).toEqual([]);
  clock.advance(10_000);
  expect(answer()).toBe('near');
});

it('keeps at hand what the player could open, once all else is there', async () => {
  const keepAtHand = vi.fn(async (name: string) => {
    if (name === 'lost') throw new Error('no network');
  });
  Object.assign(mirvane.bundleLoader, { keepAtHand });
  late.listAhead = () => [['shop', 'lost'], [], ['quests']];
  const look = async () => {
    stage.frame(0.3, 2);
    await settled();
  };
  late.open();
  answer();
  await look();
  expect(keepAtHand).not.toHaveBeenCalled();
  answer();
  // The failure of lost ends only its own list. Once the lists are through, the next round waits
  // ten seconds, so further looks repeat nothing.
  for (let i = 0; i < 9; i++) await look();
  expect(keepAtHand.mock.calls.flat()).toEqual(['shop', 'lost', 'quests']);
  clock.advance(10_000);
  await look();
  expect(keepAtHand.mock.calls.length).toBeGreaterThan(3);
});

it('hands over what it holds when another scene comes, and forgets what was on its way', () => {
  want('seen', true);
  late.open();
  answer();
  expect(late.close()).toEqual(['seen', 'near']);
  // close() has put a new set in place of the held names, by which the late answer for near is
  // recognised and dropped.
  answer();
  stage.frame(1, 3);
  expect([requests, log, late.close()]).toEqual([[], [], []]);
});
