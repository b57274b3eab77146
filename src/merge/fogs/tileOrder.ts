import type { FogTile } from '../../map2d/FogTile.ts';

const rankOf = (values: readonly number[]) => {
  const distinct = [...new Set(values)];
  return new Map(distinct.map((value, index) => [value, index]));
};

/** Like a zip: columns open in turns from above and from below. Answers the tiles from the lowest row to the highest. */
export function sortTiles(tiles: readonly FogTile[]): FogTile[] {
  const columns = rankOf(tiles.map(({ x }) => x).sort((a, b) => a - b));
  const sorted = [...tiles].sort((a, b) => a.y - b.y || a.x - b.x);
  for (const half of [0, 1]) {
    const own = sorted.filter(({ x }) => columns.get(x)! % 2 === half);
    const rows = rankOf(own.map(({ y }) => y));
    for (const tile of own) tile.openOrder = rows.get(tile.y)!;
    sorted.reverse();
  }
  return sorted.reverse();
}

/** As the wind blows: column by column. */
export function sortTilesForWind(tiles: readonly FogTile[]): FogTile[] {
  const sorted = [...tiles].sort((a, b) => a.x - b.x);
  const columns = rankOf(sorted.map(({ x }) => x));
  for (const tile of sorted) tile.openOrder = columns.get(tile.x)!;
  return sorted;
}
