import { barEntries } from './bars.ts';
import { boardEntries } from './board.ts';
import { clanEntries } from './clans.ts';
import { collectionEntries } from './collection.ts';
import { feastEntries } from './feasts.ts';
import { friendEntries } from './friends.ts';
import { fundEntries } from './fund.ts';
import { guestEntries } from './guests.ts';
import { helpDeskEntries } from './helpDesk.ts';
import { islandEntries } from './island.ts';
import { labelEntries } from './labels.ts';
import { listEntries } from './lists.ts';
import { nodeEntries } from './nodes.ts';
import { passEntries } from './passes.ts';
import { searchEntries } from './searches.ts';
import { shopEntries } from './shop.ts';
import { skeletonEntries } from './skeletons.ts';
import { syncEntries } from './sync.ts';
import { timerEntries } from './timers.ts';

/** One thing that must stay quick. */
export interface BenchEntry {
  name: string;
  /** What a frame may cost at most; a missed budget fails the run. */
  budget: {
    /** Milliseconds of script. */
    milliseconds?: number;
    /** What one frame in a hundred may exceed: times a frame in which PixiJS moves ten thousand rectangles. */
    late?: number;
    /** Times the cost of the same thing made straight with PixiJS. */
    ratio?: number;
  };
  /** Prepares the entry and gives its frames; `plain` does the same straight with PixiJS. */
  prepare(): BenchFrames | Promise<BenchFrames>;
}

export interface BenchFrames {
  frame(): void;
  plain?(): void;
  /** Takes away what would be in the way of the next entry. */
  finish?(): void;
}

/** All entries in the order in which they run. */
export const entries: BenchEntry[] = [
  ...nodeEntries,
  ...feastEntries,
  ...labelEntries,
  ...boardEntries,
  ...guestEntries,
  ...searchEntries,
  ...islandEntries,
  ...barEntries,
  ...listEntries,
  ...collectionEntries,
  ...passEntries,
  ...shopEntries,
  ...fundEntries,
  ...clanEntries,
  ...friendEntries,
  ...skeletonEntries,
  ...timerEntries,
  ...syncEntries,
  ...helpDeskEntries,
];
