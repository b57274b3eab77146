/*
 * Compares the decorator codes in the `levels` assets with the assets that exist, and returns the
 * codes that match none, each once.
 */
import { type DecoratorRecord, processDecoratorUrl } from '../../src/map2d/view/Map2dDecorator.ts';
import type { Asset } from './Asset.ts';

/** Ornaments that stand on a board and are not drawn. */
export function ornamentsWithoutPicture(assets: readonly Asset[]): string[] {
  const drawn = new Set(assets.map(({ bundle, id }) => `${bundle}#${id}`));
  const placed = assets.flatMap((asset) => {
    if (asset.kind !== 'json' || asset.id !== 'levels') return [];
    const levels = asset.data as readonly { decorators: readonly DecoratorRecord[] }[];
    return levels.flatMap(({ decorators }) => decorators.map(({ code }) => code));
  });
  return [...new Set(placed)].filter((code) => {
    // Both sides must meet in the form `bundle#id`, so a code is split the way the map view does
    // it.
    const { bundle, id } = processDecoratorUrl(code);
    return !drawn.has(`${bundle}#${id}`);
  });
}
