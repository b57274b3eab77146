import type { LogicClass } from '../advice/makeLogic.ts';
import type { showResourceHint } from '../advice/showResourceHint.ts';
import type { GrowingsPlanner } from '../planners/GrowingsPlanner.ts';
import type { Merge } from './Merge.ts';
import type { MissionTrees } from './MissionTrees.ts';

interface OfJourneys {
  /** The island is never left for good. */
  sweepBoard(game: Merge, done: () => void): void;
  GrowingsPlanner?: typeof GrowingsPlanner;
  MissionTrees?: typeof MissionTrees;
  /** Find moves with units that only they have. */
  logics?: Readonly<Record<string, LogicClass>>;
  showResourceHint?: typeof showResourceHint;
}

/** What games have on no other boards. It comes with the first journey. */
export const ofJourneys: OfJourneys = { sweepBoard: (_game, done) => done() };
