import { UnitsLibrary } from '../../src/merge/library/UnitsLibrary.ts';
import { mirvane } from '../../src/mirvane.ts';
import { mayYield } from '../../src/units/prizes/mayYield.ts';
import { fillBoard } from './board.ts';
import type { BenchEntry } from './entries.ts';

const MATERIALS = ['wood', 'stone', 'wagon', 'sapphire'];

/** "Show me" asks every building whether it brings the unit. None of these does, so all that they hold is looked through. */
function searchBuildings() {
  const game = fillBoard(() => undefined);
  const library = new UnitsLibrary();
  library.init();
  mirvane.unitsLibrary = library;
  const buildings = [1, 2].flatMap((stage) =>
    MATERIALS.map((material, x) => game.put({ code: `${material}generator`, stage }, x, stage)),
  );
  return { frame: () => void buildings.filter((building) => mayYield(building, 'xmelf')) };
}

export const searchEntries: BenchEntry[] = [
  { name: 'a search in eight buildings', budget: { milliseconds: 8 }, prepare: searchBuildings },
];
