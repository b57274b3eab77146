/**
 * What platforms, social networks, records, texts and skins ask of services that belong to later layers. Each of
 * those services offers at least this.
 */

import type { RewardSource } from '../framework/rewards/flights.ts';
import type { ShareCheckBoxDoor } from '../framework/ui/windows/BaseWindow.ts';
import type { Window } from '../framework/ui/windows/Window.ts';

export interface EventLoggerDoor {
  logEvent(name: string, parameters?: Record<string, unknown>): void;
}

/** Time that can be bought, as the window tells it that asks for the player's word. */
export interface SpeedUpOptions {
  price?: number;
  /** Milliseconds. */
  timeLeft: number;
  totalDuration: number;
  eventName?: string;
  /** From where coins fly. */
  source?: RewardSource;
  /** The player has paid. */
  callback(): void;
}

export interface ShareDoor {
  isAvailable(): boolean;
  createCheckBox(id: string, window: Window): ShareCheckBoxDoor;
}

/** The store's proof of a subscription. */
export interface SubscriptionToken {
  /** How the store calls the product. */
  name: string;
  productId: string;
  packageName: string;
  purchaseToken: string;
}
