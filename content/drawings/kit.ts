/** Everything a drawing is made of, in one place; see README.md beside this file. */
export * from './family.ts';
export * from './iso.ts';
export * from './paint.ts';
export * from './palette.ts';
export * from './parts/building.ts';
export * from './parts/castle.ts';
export * from './parts/ground.ts';
export * from './parts/landscape.ts';
export * from './parts/letters.ts';
export * from './parts/magic.ts';
export * from './parts/people.ts';
export * from './parts/plants.ts';
export * from './parts/things.ts';
export * from './parts/timber.ts';
export * from './parts/tools.ts';
export * from './parts/treats.ts';
export * from './shapes.ts';
