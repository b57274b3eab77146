import type { Mission } from '../src/features/missions/Mission.ts';
import { Offer } from '../src/features/missions/offers/Offer.ts';
import { OfferManager } from '../src/features/missions/offers/OfferManager.ts';
import { mirvane } from '../src/mirvane.ts';

/** One product of the stores, which know nothing of what is in it: gold, by the numbers of the offers. */
export const PACKS = { 12: 800, 15: 1300 };

/** The features that know it are there. */
export function usePacks(): void {
  mirvane.offerManager = new OfferManager();
  mirvane.restoreLogics = { Offer };
}

/** Its mission runs. */
export function buyPack(type: number): void {
  const { missionManager } = mirvane;
  const { findByType } = missionManager;
  missionManager.findByType = () => ({ keepsSelling: () => true }) as Mission;
  new Offer(mirvane.offerManager.getRecord(type)!).buy();
  missionManager.findByType = findByType;
}
