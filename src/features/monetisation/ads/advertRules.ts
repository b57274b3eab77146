import type { Availability } from '../../../framework/core/Availables.ts';
import { mirvane } from '../../../mirvane.ts';
import { type AdvertType, REWARDED } from './AdsPlugin.ts';

/** Where and from when on new players get no adverts. */
interface TurnOff {
  sources: readonly string[];
  registered: string;
}

const TURN_OFF: Readonly<Record<string, TurnOff>> = {
  drovane: { sources: ['ios'], registered: '2023-02-08' },
  zelvora: { sources: ['instant', 'android'], registered: '2023-02-08' },
  fennick: { sources: ['instant', 'android', 'ios'], registered: '2023-02-06' },
};

const createRules = () => {
  const { type } = mirvane.config;
  const chances: Partial<Record<string, readonly number[]>> = {
    merge: [1],
    match3: [0, 0, 0, 0, 0.3, 0.5, 0.5, 0.7, 1],
  };
  return {
    /** What the kit in use can play. */
    types: [REWARDED] as readonly AdvertType[],
    turnOff: TURN_OFF,
    /** Adverts between two scenes. */
    interstitial: {
      available: { level: type === 'merge' ? 5 : 1.67 } as Availability,
      /** By the player's episode; the last one serves all later ones. */
      chances: chances[type] ?? [0, 0, 0.3, 0.3, 0.5, 0.5, 0.7, 1],
      /** How long there are none after an advert that has paid, and after another of them. */
      afterReward: '3 day',
      interval: '10 minutes',
    },
  };
};

/** Which adverts are shown, and when. Adapters change what is different on their channel. */
export let advertRules: ReturnType<typeof createRules>;

export function resetAdvertRules(): void {
  advertRules = createRules();
}

/** Two portals want one between any two scenes. */
export function showManyInterstitials(interval: string): void {
  advertRules.interstitial = { available: { level: 0 }, chances: [1], afterReward: '0 seconds', interval };
}
