import { installJourneyParts } from '../merge/journeyParts.ts';
import { installJourneyPrizes } from '../units/prizes/journeyPrizes.ts';
import { boardSkins } from './boardSkins.ts';
import { SKINS } from './skins.ts';

/** What the island does without. Whoever never leaves it, never waits for it. */
export function installJourneys(): void {
  installJourneyParts();
  installJourneyPrizes();
  Object.assign(SKINS, boardSkins);
}
