/*
 * Distributes the declared assets over the bundles that will be loaded. Each asset is noted under
 * the bundle that declares it and then placed in that bundle itself or, if it is virtual, in all
 * real bundles that carry it. The first record yields the manifest entries of virtual bundles, the
 * second the content of real ones. Mistakes are gathered as messages instead of thrown, so one run
 * can tell them all.
 */
import type { RealBundle, VirtualBundle } from '../../content/bundles.ts';
import type { PackedVirtualBundle } from '../../src/boot/resources/formats.ts';
import type { Asset } from './Asset.ts';

export interface Assembly {
  /** What each real bundle carries, its own assets and those of virtual ones. */
  held: Map<string, Asset[]>;
  /** The manifest's entries of the virtual bundles. */
  virtual: Map<string, PackedVirtualBundle>;
  /**
   * When this is not empty, the maps leave out what could not be placed.
   */
  problems: string[];
}

const byId = (a: Asset, b: Asset) => (a.id < b.id ? -1 : 1);

/** Under what an asset is found in a bundle; nothing else there may have the same. */
function keyOf({ kind, id }: Asset): string {
  // Frames and JSON have names of their own kind, while images, sounds and fonts share one space.
  // A frame and a sound may both be called "coin", but an image and a sound may not.
  const isFrame = kind === 'frame';
  return `${isFrame || kind === 'json' ? kind : 'url'} ${id}`;
}

function virtualEntry(injectTo: string[], assets: Asset[]): PackedVirtualBundle {
  // Parts of skeletons are left out, since the frame list does not name them.
  const ids = (...kinds: Asset['kind'][]) =>
    assets
      .filter((asset) => kinds.includes(asset.kind) && !(asset.kind === 'frame' && asset.part))
      .map(({ id }) => id);
  const lists = {
    frameIds: ids('frame'),
    jsonIds: ids('json'),
    soundIds: ids('sound'),
    unpackedIds: ids('image', 'font'),
  };
  const filled = Object.entries(lists).filter(([, list]) => list.length > 0);
  return { urls: {}, virtual: true, injectTo, ...Object.fromEntries(filled) };
}

/** Hands every asset to the real bundles that carry it. */
export function assemble(bundles: Record<string, RealBundle | VirtualBundle>, assets: Asset[]): Assembly {
  const problems: string[] = [];
  const held = new Map<string, Map<string, Asset>>();
  const declared = new Map<string, Asset[]>();
  for (const [name, bundle] of Object.entries(bundles)) {
    // Only real bundles get an entry here, so a lookup in this map also tells whether a carrier is
    // real.
    if (!('injectTo' in bundle)) held.set(name, new Map());
    declared.set(name, []);
  }
  const targetsOf = (name: string) => {
    const bundle = bundles[name]!;
    return 'injectTo' in bundle ? bundle.injectTo : [name];
  };
  for (const name of declared.keys())
    for (const target of targetsOf(name))
      if (!held.has(target)) problems.push(`"${name}" is carried by "${target}", which is no real bundle`);

  for (const asset of assets) {
    const { bundle, id, from } = asset;
    const own = declared.get(bundle);
    if (!own) {
      problems.push(`${from}: the bundle "${bundle}" of "${id}" is not in content/bundles.ts`);
      continue;
    }
    own.push(asset);
    // A carrier that is not real has been reported above and is passed over silently here. On a
    // clash the asset that came first stays.
    for (const target of targetsOf(bundle)) {
      const content = held.get(target);
      const other = content?.get(keyOf(asset));
      if (other)
        problems.push(
          `${from}: "${id}" of "${bundle}" is already in "${target}", from "${other.bundle}" in ${other.from}`,
        );
      else content?.set(keyOf(asset), asset);
    }
  }

  const virtual = new Map<string, PackedVirtualBundle>();
  for (const [name, bundle] of Object.entries(bundles))
    if ('injectTo' in bundle)
      virtual.set(name, virtualEntry(bundle.injectTo, declared.get(name)!.sort(byId)));
  return {
    held: new Map([...held].map(([name, content]) => [name, [...content.values()].sort(byId)])),
    virtual,
    problems,
  };
}
