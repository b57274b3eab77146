import { useManifest } from '../src/boot/resources/bundles.ts';
import type { BuildConfig, PackedManifest } from '../src/boot/resources/formats.ts';
import { loader } from '../src/engine/Loader.ts';

type DataModule = { bundle: string; jsons: Readonly<Record<string, object>> };

/** The data of these modules of `content/data/` is there, as if its bundles were loaded. */
export function provideData(...modules: readonly DataModule[]): void {
  const manifest: PackedManifest = {};
  for (const { bundle, jsons } of modules) {
    for (const [id, data] of Object.entries(jsons)) loader.put(id, data);
    manifest[bundle] = { urls: {}, jsons: Object.fromEntries(Object.keys(jsons).map((id) => [id, id])) };
  }
  useManifest(manifest, { resolutions: {} } as BuildConfig);
}
