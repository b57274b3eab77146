/*
 * Connects the game to the objects that the Android wrapper puts on the global scope. Detection
 * first fills the system record from the browser, then setUpAndroid overwrites what the app knows
 * better and opens the app's store. In a plain browser tab these objects are absent, and the
 * browser's values and storage stay in use.
 */
import { decodeWebViewData, getRequestParameters } from '../../engine/util/page.ts';
import type { Config, PageAddress } from '../config/Config.ts';
import { browserStore, type KeyValueStore, useStore } from './KeyValueStore.ts';
import { keepAside, type LocalStoragePlugin, NativeStore, readRecords } from './NativeStore.ts';
import type { SystemInfo } from './system.ts';

/** The Android app itself, as its wrapper provides it. */
interface AppActivityPlugin {
  getDefaultLanguage(): string;
  getInstaller?(): string;
  getTotalMemory?(): number;
  getLastConsoleMessages?(): string;
  closeApplication(): void;
}

interface AndroidObjects {
  AppActivityPlugin?: AppActivityPlugin;
  LocalStoragePlugin?: Partial<LocalStoragePlugin>;
}

const objects = globalThis as AndroidObjects;

/** What the app has written lately, for reports. */
export function getLastConsoleMessages(): string {
  try {
    // Reports are written when something has already failed, so an error here must not add
    // another.
    return objects.AppActivityPlugin?.getLastConsoleMessages?.() ?? '';
  } catch (error) {
    console.log('ErrorHandler.getLastConsoleMessages error', error);
    return '';
  }
}

export function setUpAndroid(config: Config, address: PageAddress, system: SystemInfo): void {
  const app = objects.AppActivityPlugin;
  // Only os changes; deviceOs keeps what the browser's agent said.
  system.os = 'Android';
  if (app) {
    system.language = decodeWebViewData(app.getDefaultLanguage()) || system.language;
    system.installer = decodeWebViewData(app.getInstaller?.()) || 'empty';
    // A wrapper without this method gives NaN, which becomes 0, the mark for unknown.
    system.totalMemory = Number(app.getTotalMemory?.()) || 0;
  }
  config.androidStaging ??= getRequestParameters(address.search).androidStaging;
  // Even an empty value counts as present; only undefined means no staging.
  if (config.androidStaging !== undefined) {
    system.isNativeFlight = true;
    config.myTarget ??= config.android?.myTarget;
  }
  useNativeStore();
  // A browser's tab cannot close itself.
  if (app) system.closeApplication = () => app.closeApplication();
}

function useNativeStore(): void {
  const plugin = objects.LocalStoragePlugin;
  if (!plugin?.isInitialized?.() || !plugin.getItem || !plugin.setItem || !plugin.removeItem) return;
  openNativeStore(plugin as LocalStoragePlugin, browserStore);
}

/** The whole store is one text. */
export function openNativeStore(plugin: LocalStoragePlugin, aside: KeyValueStore): void {
  const text = plugin.getData();
  // The raw text is set aside, not the decoded one, so nothing of it is lost.
  const records = readRecords(decodeStore(text)) ?? keepAside(text, aside);
  // Without records the store in use stays, so the unreadable text in the app is not overwritten.
  if (records) useStore(new NativeStore(plugin, records));
}

function decodeStore(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch (error) {
    console.log('error decode localstorage data', error);
    return text;
  }
}
