import type { Merge } from './Merge.ts';

/** Comes with the first journey, as the island is never left for good. */
export const farewell = {
  sweepBoard: (_game: Merge, done: () => void): void => done(),
};
