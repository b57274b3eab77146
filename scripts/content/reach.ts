import type { FogTable } from '../../src/merge/fogs/FogTable.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { Level } from './boards.ts';

/**
 * The family that a block of fog asks for must be within reach before it: a piece of it, or something that gives it,
 * stands in a block that the player can open without it.
 */
export function checkReach(fog: FogTable, level: Level, families: Families): string[] {
  const blockAt = new Map<string, string>();
  for (const [key, { positions, head }] of Object.entries(level.regions))
    if (head) for (const { x, y } of positions) blockAt.set(`${x},${y}`, key);
  const found = new Map<string | undefined, Set<string>>();
  for (const { code, x, y } of level.field) {
    const block = blockAt.get(`${x},${y}`);
    const codes = found.get(block) ?? new Set();
    found.set(block, codes.add(code).add(families.get(code)?.resource ?? code));
  }
  const known = new Set(found.get(undefined));
  const closed = new Map(Object.entries(fog).filter(([, { money }]) => !money));
  const findNext = () =>
    [...closed].find(
      ([, { parentFogId, conditions }]) =>
        !closed.has(parentFogId ?? '') && (!conditions?.family || known.has(conditions.family)),
    );
  for (let next = findNext(); next; next = findNext()) {
    const [key] = next;
    closed.delete(key);
    for (const code of found.get(key) ?? []) known.add(code);
  }
  return [...closed].flatMap(([key, { parentFogId, conditions }]) =>
    closed.has(parentFogId ?? '') ? [] : [`no ${conditions!.family} is within reach before ${key}`],
  );
}
