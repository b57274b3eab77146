import type { BoardSource } from '../../content/boards/BoardSource.ts';
import type { Board } from '../../src/expeditions/boards/Board.ts';
import { FOG_IDS, type FogTable } from '../../src/merge/fogs/FogTable.ts';

/** What a map asks of the record of its board. */
export function checkRecord({ fog }: BoardSource, board: Board): string[] {
  if (board.isDraft)
    return ['the record of the board is a draft. Take out "...draft", and the types name what it lacks'];
  const unknown = Object.values(fog.legend).filter((key) => !board.fog[key]);
  return [
    ...unknown.map((key) => `the record of the board has no block ${key}, which would lie open`),
    ...checkIds(board.fog),
  ];
}

/** The player's open blocks are stored as bits. */
function checkIds(table: FogTable): string[] {
  const names = new Map<number, string>();
  return Object.entries(table).flatMap(([key, { id }]) => {
    const other = names.get(id);
    names.set(id, key);
    if (id >= FOG_IDS) return `the id of ${key} is ${id}; there is room up to ${FOG_IDS - 1}`;
    return other ? `${other} and ${key} have the same id` : [];
  });
}
