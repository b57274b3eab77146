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

type Records = Record<string, string>;

/** Mirrors the app's store, so that reading never asks the app. */
export class NativeStore implements KeyValueStore {
  constructor(
    private app: Pick<KeyValueStore, 'setItem' | 'removeItem' | 'clear'>,
    private data: Records,
  ) {}

  getItem(key: string): string | null {
    return Object.hasOwn(this.data, key) ? this.data[key]! : null;
  }

  setItem(key: string, value: string): void {
    this.app.setItem(key, value);
    this.data[key] = value;
  }

  removeItem(key: string): void {
    this.app.removeItem(key);
    delete this.data[key];
  }

  clear(): void {
    this.app.clear();
    this.data = {};
  }

  getData(): Records {
    return this.data;
  }
}

/** The records in an app's text, if it has any. */
export function readRecords(text: string): Records | undefined {
  try {
    const data: unknown = JSON.parse(text || '{}');
    if (typeof data !== 'object' || data === null || Array.isArray(data)) return undefined;
    return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, textOf(value)]));
  } catch {
    return undefined;
  }
}

function textOf(value: unknown): string {
  return typeof value === 'string' ? value : JSON.stringify(value);
}

/** Begins anew after a text that cannot be read. Without room for that text the app's store must not be written. */
export function keepAside(text: string, aside: KeyValueStore): Records | undefined {
  console.error('The stored data cannot be read; it is kept aside.');
  try {
    let number = 1;
    for (;;) {
      const kept = aside.getItem(ASIDE_KEY + number);
      if (kept === text) return {};
      if (kept === null) break;
      number++;
    }
    aside.setItem(ASIDE_KEY + number, text);
    return {};
  } catch {
    return undefined;
  }
}
