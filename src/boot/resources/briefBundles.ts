import type { BundleEntry } from './bundles.ts';
import type { UrlValue } from './formats.ts';
import { frame, json, url } from './links.ts';

type Parts = Pick<BundleEntry, 'urls' | 'jsons' | 'frames'>;

/**
 * A bundle as the game script brings it along, without all that follows from the rest. Lists are words with blanks
 * between them, in which "%" stands for the bundle's name and a last "$" for the last part of that name.
 */
export interface BriefBundle {
  /** Only of virtual bundles. */
  injectTo?: string;
  /** Without those that virtual bundles bring. */
  frames?: string;
  /** Ids; those of real bundles with the digits of their files: "coin_json-0123456789". */
  jsons?: string;
  urls?: string;
  /** What follows no rule. */
  odd?: Partial<Parts>;
  /** All other fields. */
  rest?: object;
}

export type BriefBundles = Record<string, BriefBundle>;

const FOLDER = 'res/packed';
/** Of the content, at the end of a file's name. */
const DIGITS = 10;

const lastPart = (name: string) => name.slice(name.lastIndexOf('_'));
const withoutKind = (id: string) => id.replace(/_(png|json)$/, '');

export function shortenId(id: string, bundle: string): string {
  const word = id.startsWith(bundle) ? `%${id.slice(bundle.length)}` : id;
  return word.endsWith(lastPart(bundle)) ? `${word.slice(0, -lastPart(bundle).length)}$` : word;
}

export function readIds(words: string | undefined, bundle: string): string[] {
  if (!words) return [];
  const end = lastPart(bundle);
  return words.split(' ').map((word) => {
    const id = word.startsWith('%') ? bundle + word.slice(1) : word;
    return id.endsWith('$') ? id.slice(0, -1) + end : id;
  });
}

/** The name of a picture that `home` brings to `bundle`. */
export const frameOf = (id: string, home: string, bundle: string) =>
  `#${bundle}-${home}-${withoutKind(id)}.png`;

export const jsonOf = (id: string, bundle: string, digits: string) =>
  `${FOLDER}/${bundle}/%r/${withoutKind(id)}-${digits}.json`;

export function urlOf(id: string, bundle: string, digits: string): string {
  if (id === 'json') return `${FOLDER}/${bundle}/%r/${bundle}-${digits}.json`;
  if (id === 'png') return `${FOLDER}/${bundle}/%r/${bundle}-${digits}.webp`;
  return `${FOLDER}/sounds/${id}-${digits}.mp3`;
}

function readFiles(words: string | undefined, bundle: string, pathOf: typeof urlOf): Record<string, string> {
  const files: Record<string, string> = {};
  if (!words) return files;
  for (const word of words.split(' ')) {
    const [id] = readIds(word.slice(0, -DIGITS - 1), bundle);
    files[id!] = pathOf(id!, bundle, word.slice(-DIGITS));
  }
  return files;
}

/** The atlas text and the frame list lie beside the picture. */
export function besidePicture(png: UrlValue | undefined, hasFrames: boolean): Record<string, string> {
  if (typeof png !== 'string') return {};
  const path = png.replace(/\w+$/, '');
  return hasFrames ? { atlas: `${path}atlas`, plist: `${path}plist` } : { atlas: `${path}atlas` };
}

/** By the real bundle and the virtual one: the words for the pictures that this brings to that. */
export function listCarried(brief: BriefBundles): Record<string, Record<string, string>> {
  const carried: Record<string, Record<string, string>> = {};
  for (const [home, { injectTo, frames }] of Object.entries(brief)) {
    if (!injectTo || !frames) continue;
    for (const bundle of readIds(injectTo, home)) {
      carried[bundle] ??= {};
      carried[bundle][home] = frames;
    }
  }
  return carried;
}

export function nameFrames(bundle: string, homes: Record<string, string>): Record<string, string> {
  const frames: Record<string, string> = {};
  for (const [home, words] of Object.entries(homes))
    for (const id of readIds(words, home)) frames[id] = frameOf(id, home, bundle);
  return frames;
}

/** There are thousands of pictures: their names are written out when somebody asks for one of the bundle. */
function withFrames(
  entry: Omit<BundleEntry, 'frames'>,
  readFrames: () => BundleEntry['frames'],
): BundleEntry {
  let frames: BundleEntry['frames'] | undefined;
  return Object.defineProperty(entry, 'frames', {
    enumerable: true,
    get: () => {
      frames ??= readFrames();
      return frames;
    },
  }) as BundleEntry;
}

function link(words: string | undefined, bundle: string, to: typeof frame): Record<string, string> {
  const links: Record<string, string> = {};
  for (const id of readIds(words, bundle)) links[id] = to(bundle, id);
  return links;
}

function readVirtual(name: string, { injectTo, frames, jsons, urls }: BriefBundle): BundleEntry {
  const entry = {
    injectTo: readIds(injectTo, name),
    jsons: link(jsons, name, json),
    urls: link(urls, name, url),
  };
  return withFrames(entry, () => link(frames, name, frame));
}

function readReal(name: string, brief: BriefBundle, carried?: Record<string, string>): BundleEntry {
  const { odd = {}, frames = '' } = brief;
  const urls = { ...readFiles(brief.urls, name, urlOf), ...odd.urls };
  const beside = besidePicture(urls.png, !!(frames || carried || odd.frames));
  const jsons = { ...beside, ...readFiles(brief.jsons, name, jsonOf), ...odd.jsons };
  return withFrames({ urls, jsons }, () => ({
    ...nameFrames(name, { ...carried, [name]: frames }),
    ...odd.frames,
  }));
}

/** Writes the bundles out. Others may bring pictures to them. */
export function readBundles(brief: BriefBundles, others: BriefBundles = {}): Record<string, BundleEntry> {
  const carried = listCarried({ ...others, ...brief });
  const entries: Record<string, BundleEntry> = {};
  for (const [name, bundle] of Object.entries(brief)) {
    const entry =
      bundle.injectTo === undefined ? readReal(name, bundle, carried[name]) : readVirtual(name, bundle);
    entries[name] = Object.assign(entry, bundle.rest);
  }
  return entries;
}
