import { mirvane } from '../../mirvane.ts';
import { bundles } from './bundles.ts';
import type { UrlValue } from './formats.ts';
import { isLink, parseLink } from './links.ts';
import { reportMissing } from './names.ts';

type Assets = 'frames' | 'jsons' | 'urls';

/**
 * The asset behind a link: the copy in a bundle that is loaded now, first in one of the preferred bundles.
 * Other references come back as they are.
 */
function resolve(reference: string, assets: Assets, preferred: readonly string[] = []): UrlValue | undefined {
  if (!isLink(reference)) return reference;
  const { bundle: name, id } = parseLink(reference);
  const bundle = bundles[name];
  const { injectTo } = bundle ?? {};
  if (bundle?.[assets][id] === undefined) reportMissing(`Nothing behind ${reference}`);
  if (!injectTo) return bundle?.[assets][id];

  let isAnyLoaded = false;
  for (const target of inOrder(injectTo, preferred)) {
    if (!mirvane.bundleLoader.isLoaded(target)) continue;
    isAnyLoaded = true;
    const asset = bundles[target]?.[assets][id];
    if (asset !== undefined) return asset;
  }
  if (!isAnyLoaded) {
    const missing = assets === 'urls' ? `no urlId ${reference}` : `not loaded ${injectTo.join(';')}`;
    const message = `${missing} for bundle ${name}`;
    console.log(message);
    if (mirvane.config.debugMode) throw new Error(message);
  }
  return undefined;
}

function inOrder(targets: readonly string[], preferred: readonly string[]): readonly string[] {
  const first = targets.filter((target) => preferred.includes(target));
  return first.length > 0 ? [...first, ...targets] : targets;
}

/** A frame's name with its leading "#". */
export function processVirtualFrame(reference: string, preferred?: readonly string[]): string | undefined {
  return resolve(reference, 'frames', preferred) as string | undefined;
}

/** The path under which the loader holds the data. */
export function processVirtualJson(reference: string): string | undefined {
  return resolve(reference, 'jsons') as string | undefined;
}

/** A file's address. */
export function processVirtualUrl(reference: string): string | undefined {
  const value = resolve(reference, 'urls');
  return value === undefined ? undefined : fileOf(value);
}

/** A picture: a frame's name or a file's address. */
export function processVirtualImage(reference: string, preferred?: readonly string[]): string | undefined {
  if (!isLink(reference)) return reference;
  const { kind } = parseLink(reference);
  if (kind === 'frame') return processVirtualFrame(reference, preferred);
  return kind === 'url' ? processVirtualUrl(reference) : undefined;
}

/** The address of an entry's file. */
export function fileOf(value: UrlValue): string {
  if (typeof value === 'string') return value;
  return 'music' in value ? value.music : value.srcs[0]!;
}

/** Whether a bundle has a picture, loaded or not. */
export function hasFrame(bundle: string, id: string): boolean {
  return bundles[bundle]?.frames[id] !== undefined;
}

export function hasJson(bundle: string, id: string): boolean {
  return bundles[bundle]?.jsons[id] !== undefined;
}

export function hasSound(bundle: string, id: string): boolean {
  return bundles[bundle]?.urls[id] !== undefined;
}
