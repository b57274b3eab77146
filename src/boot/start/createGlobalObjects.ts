import { type Mirvane, mirvane } from '../../mirvane.ts';

type Created = {
  [Name in keyof Mirvane]-?: {
    name: Name;
    /** Constructs the service and lets it read its records. */
    create(): Mirvane[Name];
  };
}[keyof Mirvane];

/** A service by its name on `mirvane`, with what makes it once it exists. */
export type ServiceRow = Created | { name: string; create?: undefined };

/** Makes every service in the order of the list. Answers whether the player is new. */
export function createGlobalObjects(services: readonly ServiceRow[]): boolean {
  for (const { name, create } of services) if (create) Object.assign(mirvane, { [name]: create() });
  return mirvane.user.isNewUser;
}
