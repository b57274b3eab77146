import type { KeyValueStore } from './KeyValueStore.ts';

/** The store of the Android app, as its wrapper provides it. */
export interface LocalStoragePlugin {
  isInitialized(): boolean;
  /** The whole store as one JSON text, percent-encoded. */
  getData(): string;
  getItem(key: string): string;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
}

/** Keys under which the unreadable text of a native store is kept in the page's storage. */
export const ASIDE_KEY = 'unreadable_native_store_';

/** Mirrors the app's store, so that reading never asks the app. */
export class NativeStore implements KeyValueStore {
  private data: Record<string, string> = {};

  constructor(
    private plugin: LocalStoragePlugin,
    private aside: KeyValueStore,
  ) {}

  /** False when the stored text can neither be read nor be kept aside: then the store must not be written. */
  init(): boolean {
    const text = this.plugin.getData() || '{}';
    const data = readData(text);
    if (!data) return this.keepAside(text);
    this.data = data;
    return true;
  }

  getItem(key: string): string | null {
    return Object.hasOwn(this.data, key) ? this.data[key]! : null;
  }

  setItem(key: string, value: string): void {
    this.plugin.setItem(key, value);
    this.data[key] = value;
  }

  removeItem(key: string): void {
    this.plugin.removeItem(key);
    delete this.data[key];
  }

  clear(): void {
    this.plugin.clear();
    this.data = {};
  }

  getData(): Record<string, string> {
    return this.data;
  }

  private keepAside(text: string): boolean {
    console.error('The stored data cannot be read; it is kept aside.');
    try {
      let number = 1;
      for (;;) {
        const kept = this.aside.getItem(ASIDE_KEY + number);
        if (kept === text) return true;
        if (kept === null) break;
        number++;
      }
      this.aside.setItem(ASIDE_KEY + number, text);
      return true;
    } catch {
      return false;
    }
  }
}

function readData(text: string): Record<string, string> | undefined {
  let decoded = text;
  try {
    decoded = decodeURIComponent(text);
  } catch (error) {
    console.log('error decode localstorage data', error);
  }
  try {
    const data: unknown = JSON.parse(decoded);
    if (typeof data !== 'object' || data === null || Array.isArray(data)) return undefined;
    return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, textOf(value)]));
  } catch {
    return undefined;
  }
}

function textOf(value: unknown): string {
  return typeof value === 'string' ? value : JSON.stringify(value);
}
