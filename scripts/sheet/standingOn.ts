/*
 * Counts on which terrain each unit code lies in the compiled maps of the boards, and gives back a
 * function that finds the drawing ground for a code. The counting runs once; the returned function
 * keeps the counts in its closure, so a call only sorts and looks up. A code that was never
 * counted gets the terrain of its page's skin.
 */
import type { BoardSource } from '../../content/boards/BoardSource.ts';
import { terrains as looks } from '../../content/drawings/terrain/boards.ts';
import type { Ground } from '../../content/drawings/terrain/Ground.ts';
import { boardSkins } from '../../src/expeditions/boardSkins.ts';
import type { Skin } from '../../src/expeditions/SkinSlots.ts';
import { TERRAIN_EMPTY, TERRAINS } from '../../src/map2d/terrains.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { PageId } from '../../src/units/families/Family.ts';
import { homeOf } from '../content/boardLight.ts';
import { compileBoard } from '../content/boards.ts';
import { importAll } from '../content/files.ts';

const FIRST = 'green';

/** What a family stands on: the ground on which the board's map has most of it, or of that from which it is mined. */
export async function groundsOfFamilies(
  families: Families,
): Promise<(code: string, page?: string) => Ground> {
  const counts = new Map<string, Map<string, number>>();
  const count = (code: string, terrain: string, amount: number) => {
    const own = counts.get(code) ?? new Map<string, number>();
    counts.set(code, own.set(terrain, (own.get(terrain) ?? 0) + amount));
  };
  for (const { exports } of await importAll('boards'))
    for (const source of (exports.boards as BoardSource[] | undefined) ?? []) {
      const { field, terrains } = compileBoard(source, families, []);
      for (const { code, x, y } of field) {
        const letter = terrains[y]?.[x] ?? TERRAIN_EMPTY;
        const terrain = TERRAINS[letter] ?? FIRST;
        count(code, terrain, 1);
        const { resource } = families.get(code) ?? {};
        // A unit that yields another code counts for both; one that names itself as its resource
        // would otherwise count twice.
        if (resource && resource !== code) count(resource, terrain, 1);
      }
    }

  const grounds: Readonly<Record<string, Ground>> = looks.main.grounds;
  const skins: Readonly<Record<string, Skin>> = boardSkins;
  return (code, page = homeOf(families, code)) => {
    const skin = skins[`${page}_expedition`]?.slots.terrain?.();
    // The sort is stable, so of two terrains with 3 counts each the one met first wins.
    const [terrain = skin?.fallback ?? FIRST] =
      [...(counts.get(code) ?? [])].sort((a, b) => b[1] - a[1])[0] ?? [];
    // A terrain without a ground on this page is looked up among the main ones.
    return looks[page as PageId]?.grounds[terrain] ?? grounds[terrain] ?? looks.main.grounds[FIRST];
  };
}
