import type { Point } from '../../src/engine/geometry.ts';
import type { FogTable } from '../../src/merge/fogs/FogTable.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { UnitReference } from '../../src/units/families/StageRecord.ts';
import type { Level } from './boards.ts';

/** What stands in each block of fog; under no key what lies open. */
export function listByBlock({ regions, field }: Level): Map<string | undefined, (UnitReference & Point)[]> {
  const blockAt = new Map<string, string>();
  for (const [key, { positions, head }] of Object.entries(regions))
    if (head) for (const { x, y } of positions) blockAt.set(`${x},${y}`, key);
  const units = new Map<string | undefined, (UnitReference & Point)[]>();
  for (const unit of field) {
    const block = blockAt.get(`${unit.x},${unit.y}`);
    units.set(block, [...(units.get(block) ?? []), unit]);
  }
  return units;
}

/**
 * The family that a block of fog asks for must be within reach before it: a piece of it, or something that gives it,
 * stands in a block that the player can open without it.
 */
export function checkReach(fog: FogTable, level: Level, families: Families): string[] {
  const units = listByBlock(level);
  const listCodes = (block?: string) =>
    (units.get(block) ?? []).flatMap(({ code }) => [code, families.get(code)?.resource ?? code]);
  const known = new Set(listCodes());
  const closed = new Map(Object.entries(fog).filter(([, { money }]) => !money));
  const findNext = () =>
    [...closed].find(
      ([, { parentFogId, conditions }]) =>
        !closed.has(parentFogId ?? '') && (!conditions?.family || known.has(conditions.family)),
    );
  for (let next = findNext(); next; next = findNext()) {
    const [key] = next;
    closed.delete(key);
    for (const code of listCodes(key)) known.add(code);
  }
  return [...closed].flatMap(([key, { parentFogId, conditions }]) =>
    closed.has(parentFogId ?? '') ? [] : [`no ${conditions!.family} is within reach before ${key}`],
  );
}
