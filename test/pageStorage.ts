/*
 * Puts an in-memory object in place of the global `localStorage`; entries are its own properties,
 * so starting records are simply assigned onto it.
 */
import { vi } from 'vitest';

/** The page's storage in memory. */
export class PageStorage {
  [key: string]: unknown;

  getItem(key: string): string | null {
    // Inherited names don't count: `getItem('clear')` gives null until something is stored there.
    return Object.hasOwn(this, key) ? (this[key] as string) : null;
  }

  setItem(key: string, value: string): void {
    this[key] = String(value);
  }

  removeItem(key: string): void {
    delete this[key];
  }

  clear(): void {
    for (const key of Object.keys(this)) delete this[key];
  }
}

export function usePageStorage(records: Record<string, string> = {}): PageStorage {
  const storage = Object.assign(new PageStorage(), records);
  vi.stubGlobal('localStorage', storage);
  return storage;
}
