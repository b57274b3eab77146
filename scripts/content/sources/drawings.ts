/*
 * Collects drawings as assets, from modules that are a set themselves, that list several in
 * `sets`, or both. Next to the assets it returns which bundles carry the pictures of another one.
 */
import type { Drawing, DrawingSet } from '../../../content/drawings/Drawing.ts';
import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';
import { openedPictures } from '../openings.ts';

/** The picture sets of every drawing module; modules that only help to draw export none. */
export async function drawings(): Promise<Sources> {
  const assets: Asset[] = [];
  const carried: Record<string, string[]> = {};
  for (const { from, exports } of await importAll('drawings')) {
    const single = typeof exports.bundle === 'string' ? [exports as unknown as DrawingSet] : [];
    for (const set of [...single, ...((exports.sets as DrawingSet[] | undefined) ?? [])]) {
      const { bundle } = set;
      // Several sets may fill one bundle: their carriers are united, without duplicates, instead
      // of the last set winning.
      if (set.injectTo) carried[bundle] = [...new Set([...(carried[bundle] ?? []), ...set.injectTo])];
      const add = (kind: 'frame' | 'image', all: Record<string, Drawing> = {}) => {
        for (const [id, drawing] of Object.entries(all)) {
          assets.push({ bundle, id, from, kind, drawing });
          // A unit's picture with an opening yields two more assets, `<id>_lid` and `<id>_open`;
          // the closed one stays as it is.
          const opened = bundle.startsWith('unit_') && openedPictures(drawing);
          for (const [part, picture] of Object.entries(opened || {}))
            assets.push({ bundle, id: `${id}_${part}`, from, kind, drawing: picture });
        }
      };
      add('frame', set.frames);
      add('image', set.files);
    }
  }
  return { assets, carried };
}
