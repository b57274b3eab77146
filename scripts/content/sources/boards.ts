/*
 * Turns board modules into one `levels` asset for each episode and a manifest entry with its
 * measures. The record of each board's page is fetched first, then the board is compiled, and the
 * result is checked for reach and goals. Complaints gather in the caller's `problems` and do not
 * end the run.
 */
import type { BoardSource } from '../../../content/boards/BoardSource.ts';
import type { RealBundle } from '../../../content/bundles.ts';
import { fetchBoard } from '../../../src/expeditions/boards/boards.ts';
import { Families } from '../../../src/units/families/Families.ts';
import type { Asset, Sources } from '../Asset.ts';
import { checkRecord } from '../boardRecords.ts';
import { compileBoard } from '../boards.ts';
import { importAll } from '../files.ts';
import { checkGoals } from '../goals.ts';
import { checkReach } from '../reach.ts';

/** The boards of each episode. Their size travels in the manifest: by it the game finds the stored units. */
export async function boards(problems: string[]): Promise<Sources> {
  const families = new Families();
  families.initialize();
  const assets: Asset[] = [];
  const bundles: Record<string, RealBundle> = {};
  for (const { from, exports } of await importAll('boards')) {
    if (typeof exports.bundle !== 'string') continue;
    const drawn = exports.boards as readonly BoardSource[];
    // The results keep the order of `drawn`, so a board and its record share an index.
    const records = await Promise.all(drawn.map(({ page = 'main' }) => fetchBoard(page)));
    const levels = drawn.map((board, index) => {
      const found = checkRecord(board, records[index]!);
      // The compiler gets the same list that the record check returned, so its complaints join the
      // others.
      const level = compileBoard(board, families, found);
      found.push(...checkReach(records[index]!.fog, level, families));
      found.push(...checkGoals(records[index]!, level, families, board.page ?? 'main'));
      problems.push(...found.map((problem) => `${from}, board ${index}, ${problem}`));
      return level;
    });
    assets.push({ bundle: exports.bundle, id: 'levels', from, kind: 'json', data: levels });
    bundles[exports.bundle] = {
      episode: {
        ...(typeof exports.episodeNo === 'number' && { episodeNo: exports.episodeNo }),
        levelsAmount: levels.length,
        mapSize: {
          width: Math.max(...levels.map(({ map }) => map[0]!.length)),
          height: Math.max(...levels.map(({ map }) => map.length)),
        },
      },
    };
  }
  return { assets, bundles };
}
