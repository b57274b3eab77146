import { main } from '../../src/expeditions/boards/main.ts';
import { Ways } from '../../src/merge/advice/ways/Ways.ts';
import type { Merge } from '../../src/merge/game/Merge.ts';
import { mirvane } from '../../src/mirvane.ts';
import { advancedPlayer } from '../../src/units/samplePlayers.ts';
import { fillBoard } from './board.ts';
import type { BenchEntry } from './entries.ts';

/** Of those that lie on a grown island, one in so many gives something. */
const KINDS = ['wood', 'stone', 'king', 'wheat', 'coins', 'wands', 'elf'];
const GIVING = { every: 20, codes: ['woodsource', 'woodchest', 'sacks'] };

/** "Show me" follows all that units of the island can become, and what the player needs for it. */
function searchIsland() {
  const codeAt = (x: number, y: number) => {
    const index = x * 7 + y * 3;
    const codes = index % GIVING.every === 0 ? GIVING.codes : KINDS;
    return codes[index % codes.length];
  };
  const board = fillBoard((x, y) => ((x + y) % 4 === 0 ? codeAt(x, y) : undefined));
  Object.assign(mirvane, advancedPlayer(mirvane.families), { lives: { canTake: () => true } });
  const game = Object.assign(board, {
    page: { id: 'main', board: main, withLives: () => true },
    fogs: { blocks: new Map(), listFakeUnits: () => [] },
    workers: { findAssigned: () => undefined, findFree: () => ({}) },
  }) as unknown as Merge;
  return { frame: () => void new Ways(game) };
}

export const searchEntries: BenchEntry[] = [
  { name: 'a search among all units', budget: { milliseconds: 8 }, prepare: searchIsland },
];
