import { gameStore } from '../../../boot/native/KeyValueStore.ts';

// The texts of the store in use. A page may forbid even to look at its storage.

export function readText(key: string): string | undefined {
  try {
    return gameStore.getItem(key) ?? undefined;
  } catch {
    return undefined;
  }
}

/** False when the storage refuses, mostly because it is full. */
export function writeText(key: string, text: string): boolean {
  try {
    gameStore.setItem(key, text);
    return true;
  } catch {
    return false;
  }
}

export function eraseText(key: string): void {
  try {
    gameStore.removeItem(key);
  } catch {
    // What cannot be read cannot be stale either.
  }
}
