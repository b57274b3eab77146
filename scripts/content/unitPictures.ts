import type { Families } from '../../src/units/families/Families.ts';
import type { PageId } from '../../src/units/families/Family.ts';
import type { Asset } from './Asset.ts';

/** They only fill cells. */
const HIDDEN = new Set(['multiCellBody', 'placeholder']);

/** Units that the player can meet on these boards and that have neither a still nor a moving picture. */
export function unitsWithoutPicture(
  assets: readonly Asset[],
  families: Families,
  boards: readonly PageId[],
): string[] {
  const drawn = new Set(assets.map(({ bundle, id }) => `${bundle} ${id.replace(/_frame$/, '')}`));
  return families.codes.flatMap((code) => {
    const family = families.get(code)!;
    if (!boards.some((board) => family.expeditions.includes(board)) || HIDDEN.has(code)) return [];
    const ids = family.units.flatMap(({ deleted }, stage) => (deleted ? [] : `unit_${code}${stage + 1}`));
    return ids.filter((id) => !drawn.has(`unit_${code} ${id}`));
  });
}
