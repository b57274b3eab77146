import type { Availability } from '../../../framework/core/Availables.ts';
import { mirvane } from '../../../mirvane.ts';

/** Where and from when on new players get no adverts. */
export const TURN_OFF: Readonly<Record<string, { sources: readonly string[]; registered: string }>> = {
  drovane: { sources: ['ios'], registered: '2023-02-08' },
  zelvora: { sources: ['instant', 'android'], registered: '2023-02-08' },
  fennick: { sources: ['instant', 'android', 'ios'], registered: '2023-02-06' },
};

/** When there are adverts between two scenes. */
export interface InterstitialRules {
  available: Availability;
  /** By the player's episode; the last one serves all later ones. */
  chances: readonly number[];
  /** How long there are none after an advert that has paid, and after another of them. */
  afterReward: string;
  interval: string;
}

const CHANCES: Partial<Record<string, readonly number[]>> = {
  merge: [1],
  match3: [0, 0, 0, 0, 0.3, 0.5, 0.5, 0.7, 1],
};

/** Those of the game, where its channel has none of its own. */
export function getInterstitialRules(): InterstitialRules {
  const { type } = mirvane.config;
  return {
    available: { level: type === 'merge' ? 5 : 1.67 },
    chances: CHANCES[type] ?? [0, 0, 0.3, 0.3, 0.5, 0.5, 0.7, 1],
    afterReward: '3 day',
    interval: '10 minutes',
  };
}

/** Two portals want one between any two scenes. */
export function showManyInterstitials(interval: string): InterstitialRules {
  return { available: { level: 0 }, chances: [1], afterReward: '0 seconds', interval };
}
