/*
 * Checks how Messages looks up, fills in, localises and loads texts, against two small
 * dictionaries set anew before each test. Lookups go through `get`, which follows a skin's
 * redirect, finds the entry and fills its placeholders. The last test swaps the dictionaries
 * through `preload`, with a bundle loader that answers only when told to.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import type { BundleRequest } from '../../boot/resources/BundleLoader.ts';
import type { BundleEntry } from '../../boot/resources/bundles.ts';
import { loader } from '../../engine/Loader.ts';
import { PlainText } from '../../engine/text/PlainText.ts';
import { NoSocial } from '../../features/social/NoSocial.ts';
import { mirvane } from '../../mirvane.ts';
import { Messages, type Text } from './Messages.ts';
import { Settings } from './Settings.ts';

beforeEach(() => {
  useServices('ravave', { settings: new Settings() });
  Messages.setDictionaries([
    { 'Window.title': 'Old', 'Window.empty': '', both: 'first' },
    {
      'Window.title': 'You have %{n} %{what}',
      energy: 'energy',
      coins: 'shiny coins',
      both: 'second',
      tips: ['Tip for %{name}', 'Ask %{name}'],
      ok: 'OK',
      facebook: 'Facebook',
      friends: 'Friends on %{facebook}',
    },
  ]);
});

// Text parameters are themselves looked up as keys, so `coins` turns into "shiny coins" while 5
// stays. `$&` must survive as plain text, and an empty entry counts as missing. Tips are filled
// twice to show that the stored list keeps its placeholders.
it.each<[string, Record<string, string | number> | undefined, Text]>([
  ['Window.title', { n: 5, what: 'coins' }, 'You have 5 shiny coins'],
  ['Window.title', { n: '$&', what: '%{what} $1' }, 'You have $& %{what} $1'],
  ['Window.empty', undefined, 'Window.empty'],
  ['Window.missing', undefined, 'Window.missing'],
  ['constructor', undefined, 'constructor'],
  ['both', undefined, 'second'],
  ['tips', { name: 'Ann' }, ['Tip for Ann', 'Ask Ann']],
  ['tips', { name: 'Bob' }, ['Tip for Bob', 'Ask Bob']],
  ['', undefined, ''],
])('looks up %s with %o', (key, parameters, text) => {
  expect(Messages.get<Text>(key, parameters)).toEqual(text);
});

it('names the social network', () => {
  const code = vi.spyOn(NoSocial.prototype, 'getCode').mockReturnValue('web_ok');
  expect(Messages.get('friends')).toBe('Friends on OK');
  // This code has neither a shared name nor an entry, so the name falls back to the `facebook`
  // key.
  code.mockReturnValue('ravave');
  expect(Messages.get('friends')).toBe('Friends on Facebook');
  code.mockRestore();
});

it('follows the keys of the active skin, has does not', () => {
  // A redirect is followed once: `energy` leads to the entry of `coins`, not on to `none`.
  mirvane.skins.active = [{ slots: { localization: () => ({ energy: 'coins', coins: 'none' }) } }];
  expect([Messages.get('energy'), Messages.get('coins'), Messages.has('energy')]).toEqual([
    'shiny coins',
    'none',
    'energy',
  ]);
});

it('shows names as they are written', () => {
  // Only strings are looked up as keys; a PlainText keeps a player called "coins" from becoming
  // "shiny coins".
  expect(Messages.replace('Hello, %{userName}!', { userName: new PlainText('coins') })).toBe('Hello, coins!');
});

it('localises whole records', () => {
  const record = { title: 'coins', list: ['both', 3, null], name: { en: 'Cat', ru: 'Кот' } };
  mirvane.settings.language = 'ru';
  expect(Messages.getLocalized(record)).toEqual({
    title: 'shiny coins',
    list: ['second', 3, null],
    name: 'Кот',
  });
  mirvane.settings.language = 'de';
  // Without a `de` entry the record falls back to `en`.
  expect(Messages.getLocalized(record.name)).toBe('Cat');
});

it('merges the dictionaries of a language in the order of the configuration', () => {
  // This order decides, not that of the bundle: `merge` comes later and wins `b`. `absent` has no
  // path and adds nothing.
  mirvane.config.dictionaries = { common: '', merge: '', absent: '' };
  loader.put('common.json', { a: 'common', b: 'common' });
  loader.put('merge.json', { b: 'merge' });
  let loaded = () => {};
  const bundle = { jsons: { merge: 'merge.json', common: 'common.json' } } as unknown as BundleEntry;
  mirvane.bundleLoader = {
    loadBundle: (_name: string, { onSuccess }: BundleRequest) => {
      loaded = () => (onSuccess as (entry: BundleEntry) => void)(bundle);
    },
    deleteBundle: vi.fn(),
  } as unknown as typeof mirvane.bundleLoader;
  const done = vi.fn();
  Messages.preload('de', done);
  // The old texts stay until the bundle arrives, then go entirely: `both` ends as its own key.
  expect(Messages.get('both')).toBe('second');
  loaded();
  expect(['a', 'b', 'both'].map((key) => Messages.get(key))).toEqual(['common', 'merge', 'both']);
  expect(done).toHaveBeenCalledOnce();
  expect(mirvane.bundleLoader.deleteBundle).toHaveBeenCalledWith('language_de');
});
