import { loader } from '../../engine/Loader.ts';
import type {
  BuildConfig,
  ImageResolution,
  InlineJson,
  PackedManifest,
  PackedRealBundle,
  PackedVirtualBundle,
  UrlValue,
} from './formats.ts';
import { frame, json, url } from './links.ts';

/** A bundle as the game knows it: the packed entry with its texts written out. */
export interface BundleEntry extends Omit<PackedRealBundle, 'urls' | 'jsons' | 'frames'> {
  urls: Record<string, UrlValue>;
  jsons: Record<string, string>;
  frames: Record<string, string>;
  /** The real bundles that carry the assets of a virtual one; only virtual bundles have it. */
  injectTo?: string[];
}

/** Every bundle by its name. Settled at the start, only read afterwards. */
export let bundles: Record<string, BundleEntry> = {};

/** The one that is in use, once it is chosen. */
let resolution: string | undefined;

/** The sizes in which the pictures were built. */
export let resolutions: Record<string, ImageResolution> = {};

export function useManifest(manifest: PackedManifest, buildConfig: BuildConfig): void {
  useBundles(expandManifest(manifest), buildConfig);
}

export function useBundles(entries: Record<string, BundleEntry>, buildConfig: BuildConfig): void {
  for (const { jsons } of Object.values(entries)) cacheInlineJsons(jsons);
  bundles = entries;
  resolutions = buildConfig.resolutions;
}

/** Enters bundles that came later, as those are that were there before. */
export function addBundles(entries: Record<string, BundleEntry>): void {
  if (resolution) fillResolution(entries, resolution);
  Object.assign(bundles, entries);
}

/** Writes the short texts of the manifest out, in place. */
export function expandManifest(manifest: PackedManifest): Record<string, BundleEntry> {
  for (const [name, entry] of Object.entries(manifest)) {
    expandTexts(entry as unknown as Record<string, unknown>, name);
    const bundle = entry as unknown as BundleEntry;
    bundle.frames ??= {};
    bundle.jsons ??= {};
    if (bundle.injectTo) linkAssets(bundle, entry as PackedVirtualBundle, name);
  }
  return manifest as unknown as Record<string, BundleEntry>;
}

function expandTexts(container: Record<string, unknown>, name: string): void {
  for (const key in container) {
    const value = container[key];
    if (typeof value === 'string') container[key] = expandText(value, name);
    else if (typeof value === 'object' && value !== null) expandTexts(value as Record<string, unknown>, name);
  }
}

function expandText(text: string, name: string): string {
  const path = text.replace('@', '~%n/%r/').replace('~', 'res/packed/');
  return path.includes('%n') ? path.replaceAll('%n', () => name) : path;
}

function linkAssets(bundle: BundleEntry, packed: PackedVirtualBundle, name: string): void {
  for (const id of packed.frameIds ?? []) bundle.frames[id] = frame(name, id);
  for (const id of packed.jsonIds ?? []) bundle.jsons[id] = json(name, id);
  for (const id of packed.soundIds ?? []) bundle.urls[id] = url(name, id);
  for (const id of packed.unpackedIds ?? []) bundle.urls[id] = url(name, id);
}

function cacheInlineJsons(jsons: Record<string, string | InlineJson>): void {
  for (const [id, value] of Object.entries(jsons)) {
    if (typeof value === 'string') continue;
    loader.put(value.url, JSON.parse(value.data));
    jsons[id] = value.url;
  }
}

/** Fills the folder of the chosen resolution into every path. */
export function selectResolution(id: string): void {
  resolution = id;
  fillResolution(bundles, id);
}

function fillResolution(entries: Record<string, BundleEntry>, id: string): void {
  const fill = (map: Record<string, unknown>) => {
    for (const key in map) {
      const value = map[key];
      if (typeof value === 'string' && value.includes('/%r/')) map[key] = value.replace('/%r/', `/${id}/`);
    }
  };
  for (const { urls, jsons } of Object.values(entries)) {
    fill(urls);
    fill(jsons);
  }
}
