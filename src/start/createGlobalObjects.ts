import { throwAsync } from '../engine/util/throwAsync.ts';
import { type Mirvane, mirvane } from '../mirvane.ts';

type Created = {
  [Name in keyof Mirvane]-?: {
    name: Name;
    /** Constructs the service and lets it read its records. */
    create(): Mirvane[Name];
    /** What needs the service to stand on `mirvane` already. */
    onCreated?(service: NonNullable<Mirvane[Name]>): void;
    /** The game can do without it: an error while it is made is reported, and the service left out. */
    optional?: undefined extends Mirvane[Name] ? true : never;
  };
}[keyof Mirvane];

/** Something that earlier services do at this place of the order. */
interface Call {
  call(): void;
}

/** A service by its name on `mirvane`, with what makes it once it exists. */
export type ServiceRow = Created | Call;

/** What is there before the services, or comes after them. */
type OfStartUp =
  | 'config'
  | 'channel'
  | 'mainScenes'
  | 'loaderScene'
  | 'allInitialized'
  | 'whenAllInitialized'
  | 'placements';
type Needed = {
  [Name in keyof Mirvane]-?: undefined extends Mirvane[Name] ? never : Name;
}[Exclude<keyof Mirvane, OfStartUp>];
type Unmade<Row> = Exclude<Needed, Extract<Row, { create(): unknown }>['name' & keyof Row]>;

/** A list of services that meets this makes every one that others rely on; else the error names what is missing. */
export type Complete<Rows extends readonly ServiceRow[]> = Record<Unmade<Rows[number]>, ServiceRow>;

/** Makes every service in the order of the list. Answers whether the player is new. An error ends the start. */
export function createGlobalObjects(services: readonly ServiceRow[]): boolean {
  for (const row of services)
    if ('call' in row) row.call();
    else make(row);
  return mirvane.user.isNewUser;
}

function make<Name extends keyof Mirvane>(row: Created & { name: Name }): void {
  const { name, create, onCreated, optional } = row;
  try {
    const service = create();
    Object.assign(mirvane, { [name]: service });
    onCreated?.(service as never);
  } catch (error) {
    if (!optional) throw error;
    throwAsync(error);
    delete (mirvane as Partial<Mirvane>)[name];
  }
}
