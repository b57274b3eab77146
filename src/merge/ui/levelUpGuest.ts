import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { mirvane } from '../../mirvane.ts';

export const HERO = 'dwarf';

/** Who celebrates the next level with the dwarf. */
export function findGuest(): string {
  const hero = mirvane.unitsLibrary.getActiveHero();
  return hero && hero !== HERO && PersonsLibrary.getPerson(hero) ? hero : 'worker';
}
