import type { Asset, Sources } from '../Asset.ts';
import { importAll } from '../files.ts';

/** Data that travels in the packed JSON, or in the manifest itself, as it is. */
export async function data(): Promise<Sources> {
  const assets: Asset[] = [];
  for (const { from, exports } of await importAll('data')) {
    if (typeof exports.bundle !== 'string') continue;
    const { bundle, jsons = {}, inline = {} } = exports;
    for (const [id, data] of Object.entries(jsons as object))
      assets.push({ bundle, id, from, kind: 'json', data });
    for (const [id, data] of Object.entries(inline as object))
      assets.push({ bundle, id, from, kind: 'json', data, inline: true });
  }
  return { assets };
}
