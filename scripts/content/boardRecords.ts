/*
 * Compares a board's record with its map and returns what is wrong as sentences; an empty list
 * means that nothing is. Missing fields end the check before the blocks of fog are looked at.
 */
import type { BoardSource } from '../../content/boards/BoardSource.ts';
import type { Board } from '../../src/expeditions/boards/Board.ts';
import { draft } from '../../src/expeditions/boards/draft.ts';
import { main } from '../../src/expeditions/boards/main.ts';
import { FOG_IDS, type FogTable } from '../../src/merge/fogs/FogTable.ts';

/** What a map asks of the record of its board. */
export function checkRecord({ fog, page = 'main' }: BoardSource, board: Board): string[] {
  const missing = listMissing(board);
  // Without a fog table, the lines below would throw.
  if (missing.length > 0) return [`the record of ${page} has no ${missing.join(', ')} of its own`];
  const unknown = Object.values(fog.legend).filter((key) => !board.fog[key]);
  return [
    ...unknown.map((key) => `the record of ${page} has no block ${key}, which would lie open`),
    ...checkIds(board.fog),
  ];
}

/** The fields that somebody has still to fill in. */
export function listMissing(board: Board): string[] {
  const fields = Object.keys(main) as (keyof Board)[];
  // In a draft, a field counts as missing while it is still the very value from draft.ts; an
  // object of its own with equal content counts as filled in.
  return fields.filter((field) => (board.isDraft ? board[field] === draft[field] : !(field in board)));
}

/** The player's open blocks are stored as bits. */
function checkIds(table: FogTable): string[] {
  const names = new Map<number, string>();
  return Object.entries(table).flatMap(([key, { id }]) => {
    // With the ids 3 and 3, the second entry finds the name of the first. A third would be named
    // together with the second.
    const other = names.get(id);
    names.set(id, key);
    if (id >= FOG_IDS) return `the id of ${key} is ${id}; there is room up to ${FOG_IDS - 1}`;
    return other ? `${other} and ${key} have the same id` : [];
  });
}
