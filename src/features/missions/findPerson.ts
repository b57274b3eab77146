import type { PersonOptions } from '../../framework/ui/persons/Person.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';

/** Whoever is not in this game is stood in for. */
export function findPerson(role: string, emotion = 'idle'): PersonOptions {
  return PersonsLibrary.getPerson(role) ? { role, emotion } : { role: 'worker', emotion: 'happy' };
}
