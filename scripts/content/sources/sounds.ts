import type { Sound } from '../../../content/sounds/Sound.ts';
import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';

export async function sounds(): Promise<Sources> {
  const assets: Asset[] = [];
  for (const { from, exports } of await importAll('sounds')) {
    if (typeof exports.bundle !== 'string') continue;
    for (const [id, sound] of Object.entries((exports.sounds ?? {}) as Record<string, Sound>))
      assets.push({ bundle: exports.bundle, id, from, kind: 'sound', sound });
  }
  return { assets };
}
