import type { Families } from '../../src/merge/units/families/Families.ts';
import type { Asset } from './Asset.ts';

export interface MissingPictures {
  /** Families of the main board that nobody has drawn yet. */
  families: string[];
  /** Single stages that were forgotten, by the ids of their pictures. */
  stages: string[];
}

/** Looks for units that the player can meet and that have neither a still nor a moving picture. */
export function findMissingPictures(assets: readonly Asset[], families: Families): MissingPictures {
  const drawn = new Set(assets.map(({ bundle, id }) => `${bundle} ${id.replace(/_frame$/, '')}`));
  const missing: MissingPictures = { families: [], stages: [] };
  for (const code of families.codes) {
    const family = families.get(code)!;
    if (!family.expeditions.includes('main') || HIDDEN.has(code)) continue;
    const bundle = `unit_${code}`;
    const ids = family.units.flatMap(({ deleted }, stage) => (deleted ? [] : `${bundle}${stage + 1}`));
    const left = ids.filter((id) => !drawn.has(`${bundle} ${id}`));
    if (left.length === ids.length) missing.families.push(code);
    else missing.stages.push(...left);
  }
  return missing;
}

/** They only fill cells. */
const HIDDEN = new Set(['multiCellBody', 'placeholder']);
