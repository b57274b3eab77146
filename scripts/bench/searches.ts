import { StepsToGoal } from '../../src/merge/advice/StepsToGoal.ts';
import { SPAWN } from '../../src/merge/game/events.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { mirvane } from '../../src/mirvane.ts';
import { advancedPlayer } from '../../src/units/samplePlayers.ts';
import { fillBoard } from './board.ts';
import type { BenchEntry } from './entries.ts';

/** "Show me" follows all that units of the island can become. Each game looks at them anew. */
function searchIsland() {
  const { map } = fillBoard((x, y) => ((x + y) % 4 === 0 ? 'wood' : undefined));
  Object.assign(mirvane, advancedPlayer(mirvane.families));
  const openGame = () => ({ map, page: { id: 'main' } }) as unknown as Merge;
  return { frame: () => void new StepsToGoal(openGame(), SPAWN, { code: 'king', stage: 3 }) };
}

export const searchEntries: BenchEntry[] = [
  { name: 'a search among all units', budget: { milliseconds: 8 }, prepare: searchIsland },
];
