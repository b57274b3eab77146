import { runCleaners } from '../engine/cleaners.ts';
import { callFunc } from '../engine/util/callbacks.ts';
import { DataLoader } from '../framework/core/storage/DataLoader.ts';
import { mirvane } from '../mirvane.ts';
import { services } from '../services.ts';
import { createGlobalObjects } from '../start/createGlobalObjects.ts';

/** What is bound to a scene. */
const OF_SCENE: readonly string[] = ['notification', 'aims', 'meta', 'windows'];

/** The game's own services. Only the player is another one: his records lie apart from the game's. */
export function provideServices(): void {
  DataLoader.getLocalStoragePrefix = () => 'gallery';
  // The boards of a page are forgotten with it, and none of their units comes to the game's own island.
  mirvane.config.prefix = 'sample';
  const waiting: (() => void)[] = [];
  mirvane.whenAllInitialized = (callback) => void waiting.push(callback);
  createGlobalObjects(services);
  mirvane.allInitialized = true;
  mirvane.whenAllInitialized = callFunc;
  for (const callback of waiting) callback();
}

/** Each section begins without open windows, and with nobody who waits for something. */
export function renewServices(): void {
  // It would go on watching steps that nobody will end.
  runCleaners(mirvane.meta);
  createGlobalObjects(services.filter((row) => 'name' in row && OF_SCENE.includes(row.name)));
  mirvane.meta.freeFocus('initialize');
}
