import type { PersonOptions } from '../ui/persons/Person.ts';
import { PersonsLibrary } from '../ui/persons/PersonsLibrary.ts';

/** Whoever is not in this game is stood in for. */
export function findPerson(role: string, emotion = 'idle'): PersonOptions {
  return PersonsLibrary.getPerson(role) ? { role, emotion } : { role: 'worker', emotion: 'happy' };
}
