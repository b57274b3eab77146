import { installJourneyParts } from '../merge/journeyParts.ts';
import { boardSkins } from './boardSkins.ts';
import { SKINS } from './skins.ts';

/** What the island does without. Whoever never leaves it, never waits for it. */
export function installJourneys(): void {
  installJourneyParts();
  Object.assign(SKINS, boardSkins);
}
