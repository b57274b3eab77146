import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';

/** Data that travels in the packed JSON as it is. */
export async function data(): Promise<Sources> {
  const assets: Asset[] = [];
  for (const { from, exports } of await importAll('data')) {
    if (typeof exports.bundle !== 'string') continue;
    for (const [id, value] of Object.entries((exports.jsons ?? {}) as Record<string, unknown>))
      assets.push({ bundle: exports.bundle, id, from, kind: 'json', data: value });
  }
  return { assets };
}
