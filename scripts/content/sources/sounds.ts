/*
 * Gathers the scores of the sound modules as assets; nothing is encoded here.
 */
import type { SoundSet } from '../../../content/sounds/Sound.ts';
import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';

export async function sounds(): Promise<Sources> {
  const assets: Asset[] = [];
  for (const { from, exports } of await importAll('sounds')) {
    // A module can be a set itself, list sets, or do both; one with neither adds nothing.
    const single = typeof exports.bundle === 'string' ? [exports as unknown as SoundSet] : [];
    for (const { bundle, sounds } of [...single, ...((exports.sets as SoundSet[] | undefined) ?? [])])
      for (const [id, sound] of Object.entries(sounds ?? {}))
        assets.push({ bundle, id, from, kind: 'sound', sound });
  }
  return { assets };
}
