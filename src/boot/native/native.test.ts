/*
 * Checks how the device is recognised and how the app's store is opened, mirrored and kept aside
 * when unreadable. The store tests use in-memory stores and a fake plugin in place of the
 * browser's storage and the app. The store in use is shared by the whole module, so it is put back
 * after each test.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { deriveConfig } from '../config/Config.ts';
import { pageConfig } from '../config/page.ts';
import { openNativeStore } from './android.ts';
import { browserStore, gameStore, type KeyValueStore, useStore } from './KeyValueStore.ts';
import { ASIDE_KEY, type LocalStoragePlugin } from './NativeStore.ts';
import { detectSystem, system } from './system.ts';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  vi.restoreAllMocks();
  useStore(browserStore);
});

// The agent is a Mac in each row, so whatever differs comes from the source or the address. Only
// the listed fields are compared.
it.each([
  ['ravave', '', { isNative: true, isMobile: true, isNativeFlight: false, os: 'Android', deviceOs: 'OS X' }],
  ['gpg', '', { isNative: true, isMobile: false, os: 'Android', closeApplication: undefined }],
  ['microsoft', '', { isNative: true, isMobile: false, closeApplication: undefined }],
  ['', '?source=android', { isNative: true, isMobile: true, isNativeFlight: true }],
  ['amazon', '?androidStaging=1', { isNative: true, isNativeFlight: true }],
  ['zezeze', '', { isNative: false, isMobile: false, isNativeFlight: false, os: 'OS X' }],
])('knows the device from the source "%s" and the address "%s"', (source, search, expected) => {
  const address = { search, hash: '' };
  detectSystem(deriveConfig(pageConfig('zelvora', source), address), address, {
    userAgent: 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)',
    language: 'fr-CA',
  });
  // Cut to two letters: 'fr-CA' becomes 'fr'.
  expect(system).toMatchObject({ ...expected, language: 'fr' });
});

function memory(): KeyValueStore {
  const data = new Map<string, string>();
  return {
    getItem: (key) => data.get(key) ?? null,
    setItem: (key, value) => void data.set(key, value),
    removeItem: (key) => void data.delete(key),
    clear: () => data.clear(),
    getData: () => Object.fromEntries(data),
  };
}

function pluginWith(text: string): LocalStoragePlugin {
  // Reading through the plugin gives an empty text, so a right value can only come from the
  // mirror.
  return { ...memory(), getItem: () => '', isInitialized: () => true, getData: () => text };
}

it('reads the app’s store once and writes through', () => {
  // The number 3 is there to show that values other than texts are turned into text, and the
  // percent sign that the store is decoded exactly once.
  const plugin = pluginWith(encodeURIComponent('{"gold":"50 %","level":3}'));
  const written = vi.spyOn(plugin, 'setItem');
  openNativeStore(plugin, memory());
  const store = gameStore;
  expect([store.getItem('gold'), store.getItem('level'), store.getItem('none')]).toEqual(['50 %', '3', null]);
  store.setItem('gold', '60');
  expect(store.getItem('gold')).toBe('60');
  expect(written).toHaveBeenCalledWith('gold', '60');
});

it('keeps an unreadable store aside, once, and does without the store where that fails', () => {
  const aside = memory();
  // The first text goes to number 1, the second equals it and is not written again, and the third
  // finds 1 taken and goes to 2.
  for (const text of ['{"gold":', '{"gold":', '[broken']) openNativeStore(pluginWith(text), aside);
  expect(aside.getData()).toEqual({ [`${ASIDE_KEY}1`]: '{"gold":', [`${ASIDE_KEY}2`]: '[broken' });
  const full = {
    ...memory(),
    setItem: () => {
      throw new Error('full');
    },
  };
  // The openings above have changed the store in use, so a known one is set to show that the
  // failed opening leaves it alone.
  useStore(aside);
  openNativeStore(pluginWith('{'), full);
  expect(gameStore).toBe(aside);
});
