/*
 * Compares the animations that the unit table names for a stage with those in the stage's
 * skeleton, and lists the ones that are lacking.
 */
import type { SkeletonFile } from '../../src/engine/skeleton/format.ts';
import { unitAnimations } from '../../src/expeditions/product/units.ts';
import type { Asset } from './Asset.ts';

/** Units that shall play something while they rest which their skeleton does not have. */
export function unitsWithoutAnimation(assets: readonly Asset[]): string[] {
  return assets.flatMap((asset) => {
    if (asset.kind !== 'json' || !asset.bundle.startsWith('unit_')) return [];
    // What follows the bundle name in the id becomes the key: `unit_a2` in `unit_a` gives
    // `stage2`.
    const stage = `stage${asset.id.slice(asset.bundle.length)}`;
    const wanted = Object.keys(unitAnimations[asset.bundle.slice('unit_'.length)]?.[stage] ?? {});
    const { animations } = asset.data as SkeletonFile;
    return wanted.filter((name) => !(name in animations)).map((name) => `${asset.id} "${name}"`);
  });
}
