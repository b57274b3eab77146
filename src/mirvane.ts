import type { Config } from './boot/config/Config.ts';
import type { BundleLoader } from './boot/resources/BundleLoader.ts';
import type { EventEmitter } from './engine/EventEmitter.ts';
import type { Families } from './merge/units/families/Families.ts';
import type { PlayerProgress } from './merge/units/prizes/PlayerProgress.ts';

/**
 * The long-lived services of the game. Start-up creates them in the order of `services.ts`;
 * code reads a service when it needs it, never while a module loads.
 */
export interface Mirvane {
  /** The host page's configuration, completed before anything else happens. */
  config: Config;
  bundleLoader: BundleLoader;
  eventBus: EventEmitter;
  /** Every kind of unit; filled by its `initialize`. */
  families: Families;
  /** What prizes ask about the player. */
  progress: PlayerProgress;
}

export const mirvane = {} as Mirvane;
