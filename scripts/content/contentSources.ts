import type { ContentSources, PackedManifest } from '../../src/boot/resources/formats.ts';
import type { Asset } from './Asset.ts';

/** Where the content of the real bundles comes from, by the names under which the game has it. */
export function contentSources(
  manifest: PackedManifest,
  held: ReadonlyMap<string, readonly Asset[]>,
  texts: Record<string, string>,
): ContentSources {
  const assets: Record<string, string> = {};
  for (const [name, content] of held) {
    const entry = manifest[name]!;
    if ('virtual' in entry) continue;
    for (const { kind, id, from } of content) {
      const packed = kind === 'frame' ? entry.frames?.[id] : kind === 'json' ? entry.jsons?.[id] : undefined;
      if (typeof packed === 'string') assets[packed.slice(1).replaceAll('%n', name)] = from;
    }
  }
  return { assets, texts };
}
