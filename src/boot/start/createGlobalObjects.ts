import { type Mirvane, mirvane } from '../../mirvane.ts';

type Created = {
  [Name in keyof Mirvane]-?: {
    name: Name;
    /** Constructs the service and lets it read its records. */
    create(): Mirvane[Name];
    /** What needs the service to stand on `mirvane` already. */
    onCreated?(service: NonNullable<Mirvane[Name]>): void;
  };
}[keyof Mirvane];

/** Something that earlier services do at this place of the order. */
interface Call {
  call(): void;
}

/** A service by its name on `mirvane`, with what makes it once it exists. */
export type ServiceRow = Created | { name: string; create?: undefined } | Call;

/** Makes every service in the order of the list. Answers whether the player is new. */
export function createGlobalObjects(services: readonly ServiceRow[]): boolean {
  for (const row of services)
    if ('call' in row) row.call();
    else if (row.create) make(row);
  return mirvane.user.isNewUser;
}

function make<Name extends keyof Mirvane>({ name, create, onCreated }: Created & { name: Name }): void {
  const service = create();
  Object.assign(mirvane, { [name]: service });
  onCreated?.(service as never);
}
