import type { Config } from './boot/config/Config.ts';
import type { EventEmitter } from './engine/EventEmitter.ts';

/**
 * The long-lived services of the game. Start-up creates them in the order of `services.ts`;
 * code reads a service when it needs it, never while a module loads.
 */
export interface Mirvane {
  /** The host page's configuration, completed before anything else happens. */
  config: Config;
  eventBus: EventEmitter;
}

export const mirvane = {} as Mirvane;
