/*
 * Turns a packed manifest into a shorter form in which entries that follow the naming rules shrink
 * to words and the others are kept as they are. The manifest is expanded first, then virtual
 * bundles are shortened, because what they carry tells which frames a real bundle need not name.
 * At the end the brief form is read back and compared, so a rule that differs between writing and
 * reading stops the script.
 */
import { isDeepStrictEqual } from 'node:util';
import {
  type BriefBundle,
  type BriefBundles,
  besidePicture,
  frameOf,
  jsonOf,
  listCarried,
  nameFrames,
  readBundles,
  shortenId,
  urlOf,
} from '../src/boot/resources/briefBundles.ts';
import { type BundleEntry, expandManifest } from '../src/boot/resources/bundles.ts';
import type { PackedManifest, PackedVirtualBundle } from '../src/boot/resources/formats.ts';

/**
 * Zero, false and null say something and stay; an empty list or object does not.
 */
const isEmpty = (value: unknown) =>
  value === undefined || value === '' || (value instanceof Object && Object.keys(value).length === 0);

/** Without fields that say nothing. */
function compact<Value extends object>(value: Value): Partial<Value> {
  return Object.fromEntries(Object.entries(value).filter(([, field]) => !isEmpty(field))) as Partial<Value>;
}

function shortenVirtual(name: string, { injectTo, frames, jsons, urls, ...rest }: BundleEntry): BriefBundle {
  const words = (ids: readonly string[]) => ids.map((id) => shortenId(id, name)).join(' ');
  const lists = {
    frames: words(Object.keys(frames)),
    jsons: words(Object.keys(jsons)),
    urls: words(Object.keys(urls)),
  };
  // injectTo stays outside compact, so a virtual bundle with an empty list keeps the field.
  return { injectTo: words(injectTo!), ...compact({ ...lists, rest }) };
}

/** Words for the entries that follow the rule, the others as they are, and nothing for what is known by itself. */
function divide<Value>(
  entries: Record<string, Value>,
  known: Record<string, string>,
  wordOf: (id: string, path: string) => string | undefined,
) {
  const words: string[] = [];
  const odd: Record<string, Value> = {};
  for (const [id, value] of Object.entries(entries)) {
    if (known[id] === value) continue;
    // An object, such as a font, turns into a text that fits no path, and so goes whole into odd.
    const word = wordOf(id, String(value));
    if (word === undefined) odd[id] = value;
    else words.push(word);
  }
  return { words: words.join(' '), odd };
}

function shortenReal(name: string, bundle: BundleEntry, carried: Record<string, string> = {}): BriefBundle {
  const { urls, jsons, frames, ...rest } = bundle;
  const withDigits = (pathOf: typeof urlOf) => (id: string, path: string) => {
    const digits = /-(\w{10})\.\w+$/.exec(path)?.[1];
    // A path ending in -0123456789.webp gives these ten digits, but a word is made only if the
    // path rebuilt from them is the same.
    return digits && pathOf(id, name, digits) === path ? `${shortenId(id, name)}-${digits}` : undefined;
  };
  const files = divide(urls, {}, withDigits(urlOf));
  const data = divide(jsons, besidePicture(urls.png, !isEmpty(frames)), withDigits(jsonOf));
  const pictures = divide(frames, nameFrames(name, carried), (id, path) =>
    frameOf(id, name, name) === path ? shortenId(id, name) : undefined,
  );
  // Compacted on its own first, so that three empty parts make an empty odd, which the outer
  // compact then drops.
  const odd = compact({ urls: files.odd, jsons: data.odd, frames: pictures.odd });
  return compact({ urls: files.words, jsons: data.words, frames: pictures.words, odd, rest });
}

/** What the game knows of a bundle. */
function withoutIds(entry: BundleEntry): BundleEntry {
  const { virtual, frameIds, jsonIds, soundIds, unpackedIds, ...rest } = entry as BundleEntry &
    Partial<PackedVirtualBundle>;
  return rest as BundleEntry;
}

/** The bundles as the game script brings them along; `readBundles` writes them out again. */
export function shortenBundles(manifest: PackedManifest): BriefBundles {
  // Works on a copy, so nothing done while expanding can reach the caller's manifest.
  const bundles = Object.entries(expandManifest(structuredClone(manifest))).map(
    ([name, entry]) => [name, withoutIds(entry)] as const,
  );
  const virtual = bundles.filter(([, { injectTo }]) => injectTo);
  const carried = listCarried(
    Object.fromEntries(virtual.map(([name, bundle]) => [name, shortenVirtual(name, bundle)])),
  );
  const brief = Object.fromEntries(
    bundles.map(([name, bundle]) => [
      name,
      bundle.injectTo ? shortenVirtual(name, bundle) : shortenReal(name, bundle, carried[name]),
    ]),
  );
  // Compares with the bundles after withoutIds, so the dropped lists do not count as a loss.
  const read = readBundles(brief);
  const wrong = bundles.find(([name, bundle]) => !isDeepStrictEqual(read[name], bundle));
  if (wrong) throw new Error(`The bundle cannot be shortened: ${JSON.stringify(wrong).slice(0, 1000)}`);
  return brief;
}
