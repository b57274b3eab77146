/*
 * Checks how the settings pick a language, mend a stored record and choose a picture resolution.
 * Each test starts with a test clock, page storage and services, then DataLoader.init(), and three
 * languages on offer. Globals stubbed by a test are put back afterwards.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useServices } from '../../../test/services.ts';
import { system } from '../../boot/native/system.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { BuildConfig } from '../../boot/resources/formats.ts';
import { mirvane } from '../../mirvane.ts';
import { Settings } from './Settings.ts';
import { DataLoader } from './storage/DataLoader.ts';
import { DataLoaderTypes } from './storage/DataLoaderTypes.ts';

beforeEach(() => {
  useTestClock();
  usePageStorage();
  useServices();
  DataLoader.init();
  mirvane.config.languages = ['en', 'ru', 'nl'];
});

afterEach(() => {
  vi.unstubAllGlobals();
});

// A network's suggestion beats the device if the game has that language: 'nl' wins over 'ru',
// while 'fr' is not on offer and leaves 'ru'. In the last row 'ja' is the only language, so the
// device is not asked.
it.each([
  ['ru', ['en', 'ru'], undefined, 'ru'],
  ['du', ['en', 'nl'], undefined, 'nl'],
  ['en', ['en', 'ru'], undefined, 'en'],
  ['ru', ['en', 'ru', 'nl'], 'nl', 'nl'],
  ['ru', ['en', 'ru'], 'fr', 'ru'],
  ['ru', ['ja'], undefined, 'ja'],
])(
  'on a device in %s with %o and a network in %s the game starts in %s',
  (device, languages, network, expected) => {
    system.language = device;
    mirvane.config.languages = languages;
    mirvane.social.getSuggestedLanguage = () => network;
    expect(Settings.getDefaultLanguage()).toBe(expected);
  },
);

it('reads what is stored and mends what is not', () => {
  // A fresh Settings reads each record, so only the storage links one call to the next.
  const load = (stored: unknown) => {
    DataLoader.save(DataLoaderTypes.SETTINGS, stored);
    return new Settings().load().getSaveInfo();
  };
  const all = { sound: true, music: true, vibro: true, language: 'en' };
  expect(load(undefined)).toEqual(all);
  // The load before this one found nothing and wrote its defaults back.
  expect(DataLoader.load(DataLoaderTypes.SETTINGS)).toEqual(all);
  expect(load({ sound: false, music: true, language: 'ru' })).toEqual({
    ...all,
    sound: false,
    language: 'ru',
  });
  // 'xx' is not on offer, so the language falls back to the default while vibro keeps its stored
  // value.
  expect(load({ ...all, vibro: false, language: 'xx' })).toEqual({ ...all, vibro: false });
  expect(load({})).toEqual(all);
});

it('chooses the pictures for the screen', () => {
  const resolution = (scale: number, webp = false) => ({ scale, webp, id: '', height: 0, depth: 0 });
  const build = {
    resolutions: { sd: resolution(1), hd: resolution(2) },
  } as Partial<BuildConfig> as BuildConfig;
  useManifest({}, build);
  const choose = (height: number, devicePixelRatio: number) => {
    vi.stubGlobal('window', { innerHeight: height, screen: { height: 0 }, devicePixelRatio });
    return Settings.calcResolution();
  };
  // The targets are 1334, 1500, 1334 and 1200, as a pixel ratio of 3 counts as 2. Without that
  // limit the last would be 1800 and get 'hd'.
  expect([choose(1334, 1), choose(1500, 1), choose(667, 2), choose(600, 3)]).toEqual([
    'sd',
    'hd',
    'sd',
    'sd',
  ]);
  const settings = new Settings();
  // Plain objects inherit this name, so a mere lookup would take it for a resolution.
  settings.resolution = 'constructor';
  expect(settings.calcResolution()).toBe('sd');
  build.resolutions.webp = resolution(2, true);
  expect(choose(667, 2)).toBe('sd');
  mirvane.config.webpSupport = true;
  expect(choose(667, 2)).toBe('webp');
});
