import { loader } from '../../engine/Loader.ts';
import { system } from '../native/system.ts';
import { isPlayableAdvert } from '../shortcuts.ts';
import { addFrames } from './addFrames.ts';
import { type BundleEntry, bundles } from './bundles.ts';
import type { PackedJson, UrlValue } from './formats.ts';
import { isLink } from './links.ts';
import { parsePlist } from './plist.ts';

export function isResourceSound(value: UrlValue): boolean {
  if (typeof value !== 'string') return 'music' in value;
  return value.includes('/sfx/') || value.includes('.mp3');
}

function filesOf(value: UrlValue): string[] {
  if (typeof value === 'string') return isLink(value) ? [] : [value];
  return 'music' in value ? [value.music] : value.srcs;
}

/** The files of one bundle, and what becomes of them once they are there. */
export class Bundle {
  readonly data: BundleEntry;

  constructor(readonly name: string) {
    this.data = bundles[name]!;
  }

  listSoundUrls(): string[] {
    if (system.isWebViewAudio) return [];
    return Object.values(this.data.urls).filter(isResourceSound).flatMap(filesOf);
  }

  listUrls(): string[] {
    let values = Object.values(this.data.urls).filter((value) => !isResourceSound(value));
    if (isPlayableAdvert())
      values = values.filter(
        (value) => typeof value === 'string' && !value.includes('.json') && !loader.has(value),
      );
    return values.flatMap(filesOf);
  }

  listJsons(): string[] {
    return Object.values(this.data.jsons);
  }

  /** Copies all its entries into one flat table; on equal names the last kind wins. */
  injectTo(target: Record<string, unknown>): void {
    const { urls, frames, jsons } = this.data;
    Object.assign(target, urls, frames, jsons);
  }

  /** Puts each part of the packed JSON under its own path and makes the atlas's frames known. */
  onLoad(): void {
    const { urls, jsons } = this.data;
    const packed = loader.get<PackedJson>(String(urls.json)) ?? {};
    for (const [id, content] of Object.entries(packed)) {
      const path = jsons[id];
      if (path === undefined) continue;
      loader.put(path, content);
      if (path.endsWith('.plist')) {
        try {
          // The list "plist_2" belongs to the picture "png_2".
          addFrames(String(urls[id.replace('plist', 'png')]), parsePlist(String(content)));
        } catch (cause) {
          throw new Error(`Parse ${path} ${urls.json} error`, { cause });
        }
      }
    }
  }
}
