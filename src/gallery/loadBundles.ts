import { mirvane } from '../mirvane.ts';

/** Waits until they are there. */
export const loadBundles = (names: readonly string[]): Promise<void> =>
  new Promise((onSuccess) => mirvane.bundleLoader.loadBundles(names, { onSuccess }));
