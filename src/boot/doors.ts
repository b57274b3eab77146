/**
 * What platforms, social networks, records, texts and skins ask of services that belong to later layers. Each of
 * those services offers at least this.
 */

import type { Node } from '../engine/Node.ts';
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

export interface FriendsDoor {
  listIds(): string[];
  reload(): void;
  updatePlayerInfo(person: object): void;
  /** The player's own picture, when there is a real one. */
  createPlayerAvatar(): Node | undefined;
  getPlayer(): { name: string };
}

export interface FriendSorterDoor {
  /** The friends have just been asked. */
  markUsed(ids: string[]): void;
  /** Friends who can be invited and were not asked lately. */
  listInactiveFriends(): string[];
}

/** The store's proof of a subscription. */
export interface SubscriptionToken {
  /** How the store calls the product. */
  name: string;
  productId: string;
  packageName: string;
  purchaseToken: string;
}

/** A competition with a prize at its end. */
export interface CupDoor {
  getReward(): object | undefined;
  receiveReward(done: () => void): void;
}

export interface ClanCupDoor extends CupDoor {
  isAvailable(): boolean;
  wantsToShow(): boolean;
  isConnected(): boolean;
  /** Milliseconds. */
  getTimeLeft(): number;
}
