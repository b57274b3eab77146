import type { VirtualBundle } from '../../content/bundles.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { Asset } from './Asset.ts';

const bundleOf = (code: string) => `unit_${code}`;

/**
 * Some families wear the pictures of another one. They get them under their own names, out of that family's bundle, so
 * that nobody fetches them twice.
 */
export function wornPictures(assets: readonly Asset[], families: Families) {
  const worn: Asset[] = [];
  const bundles: Record<string, VirtualBundle> = {};
  for (const code of families.codes) {
    const { images } = families.get(code)!;
    if (!images) continue;
    const theirs = assets.filter(
      (asset) => asset.bundle === bundleOf(images) && !(asset.kind === 'frame' && asset.part),
    );
    if (theirs.length === 0) continue;
    bundles[bundleOf(code)] = { injectTo: [bundleOf(images)] };
    for (const asset of theirs)
      worn.push({ ...asset, bundle: bundleOf(code), id: asset.id.replace(bundleOf(images), bundleOf(code)) });
  }
  return { worn, bundles };
}
