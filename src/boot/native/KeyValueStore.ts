/** Where records are kept between runs. */
export interface KeyValueStore {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
  clear(): void;
  /** Everything that is stored, by key. */
  getData(): Record<string, string>;
}

/** The page's own storage. A page that forbids storage makes each of these throw. */
export const browserStore: KeyValueStore = {
  getItem: (key) => localStorage.getItem(key),
  setItem: (key, value) => localStorage.setItem(key, value),
  removeItem: (key) => localStorage.removeItem(key),
  clear: () => localStorage.clear(),
  getData: () => ({ ...localStorage }),
};

/** The store in use: that of the app around the game where it has one. */
export let gameStore: KeyValueStore = browserStore;

export function useStore(store: KeyValueStore): void {
  gameStore = store;
}
