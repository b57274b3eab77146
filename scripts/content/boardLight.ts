import type { Drawing } from '../../content/drawings/Drawing.ts';
import { atItsHour } from '../../content/drawings/hours.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { PageId } from '../../src/units/families/Family.ts';
import type { Asset } from './Asset.ts';

/** The board whose light a family wears: the island's, wherever it lives there too. */
export function homeOf(families: Families, code: string): PageId {
  const pages = families.get(code)?.expeditions ?? [];
  return pages.includes('main') ? 'main' : (pages[0] ?? 'main');
}

export const inLightOf = (page: PageId, drawing: Drawing): Drawing => ({
  ...drawing,
  svg: atItsHour(drawing.svg, page),
});

/** Pictures of families and parts of their rigs, each in the light of its board. */
export const inLightOfBoards = (assets: readonly Asset[], families: Families): Asset[] =>
  assets.map((asset) =>
    'drawing' in asset && asset.bundle.startsWith('unit_')
      ? { ...asset, drawing: inLightOf(homeOf(families, asset.bundle.slice('unit_'.length)), asset.drawing) }
      : asset,
  );
