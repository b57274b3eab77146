import { makeSkeleton, type Rig, type SkeletonSet } from '../../../content/skeletons/rig.ts';
import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';

/** The skeletons of every module, each as its file and the pictures that only the atlas text lists. */
export async function skeletons(): Promise<Sources> {
  const assets: Asset[] = [];
  const carried: Record<string, string[]> = {};
  /** Bundles with the same carriers share the pictures of a rig that they both use. */
  const drawn = new Map<Rig, { name: string; carriers: Set<string> }>();
  for (const { from, exports } of await importAll('skeletons')) {
    const single = typeof exports.bundle === 'string' ? [exports as unknown as SkeletonSet] : [];
    for (const set of [...single, ...((exports.sets as SkeletonSet[] | undefined) ?? [])]) {
      const { bundle, injectTo } = set;
      if (injectTo) carried[bundle] = [...new Set([...(carried[bundle] ?? []), ...injectTo])];
      const carrier = injectTo ? injectTo.join() : bundle;
      for (const [id, rig] of Object.entries(set.skeletons)) {
        const known = drawn.get(rig) ?? { name: id.replace(/_json$/, ''), carriers: new Set() };
        drawn.set(rig, known);
        const { file, pictures } = makeSkeleton(known.name, rig);
        assets.push({ bundle, id, from, kind: 'json', data: file });
        if (known.carriers.has(carrier)) continue;
        known.carriers.add(carrier);
        for (const [region, drawing] of Object.entries(pictures))
          assets.push({ bundle, id: region, from, kind: 'frame', drawing, part: true });
      }
    }
  }
  return { assets, carried };
}
