/*
 * Hands the engine the game's configuration and link resolution; `noCache` is copied once, whereas
 * the hooks read anew at each call.
 */
import { engineHooks } from '../../engine/hooks.ts';
import { loader } from '../../engine/Loader.ts';
import { mirvane } from '../../mirvane.ts';
import { bundles } from './bundles.ts';
import { processVirtualImage } from './resolve.ts';

/** Lets the engine's pictures understand links. */
export function connectResources(): void {
  loader.noCache = mirvane.config.noCache;
  engineHooks.debugMode = () => Boolean(mirvane.config.debugMode);
  engineHooks.gameType = () => mirvane.config.type;
  engineHooks.resolveImage = processVirtualImage;
  // A real or unknown bundle stands for itself.
  engineHooks.injectTo = (name) => bundles[name]?.injectTo ?? [name];
}
