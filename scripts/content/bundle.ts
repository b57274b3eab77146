/*
 * Packs the assets of one bundle into files below res/packed and returns the manifest entry that
 * points to them. A key hashed from the tools, the options and the content decides first whether
 * an earlier result can be taken instead. Otherwise the assets are handled side by side: frames
 * and plain JSON are only gathered, while images, sounds and fonts become files at once. Atlases
 * and the joint JSON file follow, since they need all that was gathered. The record in the cache
 * comes last, so a build that fails on the way leaves none.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { RealBundle } from '../../content/bundles.ts';
import type { PackedRealBundle } from '../../src/boot/resources/formats.ts';
import type { Asset } from './Asset.ts';
import { type AtlasFrame, LARGEST_ATLAS, makeAtlases } from './atlas.ts';
import { cacheFolder, hash, outputFolder, shortHash, write } from './files.ts';
import { drawingHash, type Pictures } from './pictures.ts';
import { encodeSound, soundHash } from './sound.ts';

export const RESOLUTION = 'high';
const packed = join(outputFolder, 'res/packed');

/** What makes files of assets: when it changes, so may every file. */
const tools = hash(
  ...['bundle', 'atlas', 'shapes', 'pictures', 'files'].map((name) =>
    readFileSync(new URL(`./${name}.ts`, import.meta.url)),
  ),
);

/** A bundle as it stands on the disk. */
export interface BuiltBundle {
  entry: PackedRealBundle;
  /** Paths below res/packed/. */
  files: string[];
}

/**
 * Covers the content alone; the id, the kind and the bundle stand beside it in the key that
 * buildBundle makes. JSON is hashed as text, so the same properties in another order give another
 * hash.
 */
function contentHash(asset: Asset): string {
  switch (asset.kind) {
    case 'frame':
    case 'image':
      return drawingHash(asset.drawing);
    case 'json':
      return hash(JSON.stringify(asset.data));
    case 'sound':
      return soundHash(asset.sound);
    case 'font':
      return hash(asset.data);
  }
}

/** "button_png" of "buttons" is the file "buttons-button.png". */
const withoutType = (id: string) => id.replace(/_(png|jpg|json|ttf)$/, '');

/**
 * Compares with `<` and not by locale, so the order of the keys does not depend on the machine's
 * language.
 */
function sortedRecord<T>(entries: Iterable<[string, T]>): Record<string, T> {
  return Object.fromEntries([...entries].sort(([a], [b]) => (a < b ? -1 : 1)));
}

/** Makes the files of a real bundle from everything it carries, or finds them made already. */
export async function buildBundle(
  name: string,
  options: RealBundle,
  assets: Asset[],
  pictures: Pictures,
): Promise<BuiltBundle> {
  // The order of the assets counts as well: the same ones in another order give another key.
  const content = assets.map((asset) => [asset.bundle, asset.id, asset.kind, contentHash(asset)]);
  const key = hash(JSON.stringify([tools, name, options, content])).slice(0, 32);
  const record = join(cacheFolder, 'bundles', `${key}.json`);
  if (existsSync(record)) {
    const built: BuiltBundle = JSON.parse(readFileSync(record, 'utf8'));
    // The record may outlive the output folder. A single file that is gone makes the whole bundle
    // be built again.
    if (built.files.every((file) => existsSync(join(packed, file)))) return built;
  }

  const files: string[] = [];
  const urls: PackedRealBundle['urls'] = {};
  const jsons: NonNullable<PackedRealBundle['jsons']> = {};
  const frames: Record<string, string> = {};
  const contents: Record<string, unknown> = {};
  const atlasFrames: AtlasFrame[] = [];

  /** Writes a file of the bundle and gives its shortened path. */
  const own = (file: string, data: string | Uint8Array) => {
    files.push(`${name}/${RESOLUTION}/${file}`);
    write(join(packed, name, RESOLUTION, file), data);
    return `@${file.startsWith(`${name}-`) ? `%n${file.slice(name.length)}` : file}`;
  };
  // For files outside the bundle's own folder. One that exists already is kept, and `data` is not
  // even called. The path is known at once, but the caller must wait for `done`, or the record
  // could be written before the file.
  const shared = (folder: string, file: string, data: () => Uint8Array | Promise<Uint8Array>) => {
    files.push(`${folder}/${file}`);
    const path = join(packed, folder, file);
    return {
      path: `~${folder}/${file}`,
      done: existsSync(path) ? undefined : Promise.resolve(data()).then((d) => write(path, d)),
    };
  };

  await Promise.all(
    assets.map(async (asset) => {
      const { id } = asset;
      switch (asset.kind) {
        case 'frame': {
          const picture = await pictures.get(asset.drawing).catch((error: Error) => {
            throw new Error(`cannot draw "${id}" of ${asset.from}: ${error.message}`);
          });
          // "button_png" of "buttons" in a bundle "merge" gives "-buttons-button.png". The entry
          // then has "#%n-buttons-button.png", and the atlas has "merge-buttons-button.png".
          const frame = `-${asset.bundle}-${withoutType(id)}.png`;
          if (!asset.part) frames[id] = `#%n${frame}`;
          atlasFrames.push({
            name: asset.part ? undefined : name + frame,
            region: id,
            picture,
            isTouched: asset.bundle.startsWith('unit_'),
          });
          return;
        }
        case 'image': {
          const { width, height } = asset.drawing;
          // A side of exactly LARGEST_ATLAS still passes.
          if (Math.max(width, height) > LARGEST_ATLAS)
            throw new Error(`has "${id}" of ${asset.from}, which is larger than ${LARGEST_ATLAS}`);
          const file = `${withoutType(id)}-${drawingHash(asset.drawing).slice(0, 10)}.webp`;
          urls[id] = own(file, await pictures.file(asset.drawing));
          return;
        }
        case 'json':
          if (asset.inline) {
            jsons[id] = {
              inline: true,
              data: JSON.stringify(asset.data),
              url: `~%n/${withoutType(id)}.json`,
            };
            return;
          }
          // No file is written here: the data waits for the joint JSON file, and the hashed path
          // is only the name of this piece.
          contents[id] = asset.data;
          jsons[id] = `@${withoutType(id)}-${shortHash(JSON.stringify(asset.data))}.json`;
          return;
        case 'sound': {
          const file = `${id}-${soundHash(asset.sound).slice(0, 10)}.mp3`;
          const { path, done } = shared('sounds', file, () => encodeSound(asset.sound));
          urls[id] = path;
          return done;
        }
        case 'font': {
          const { data, family } = asset;
          // WOFF2 files begin with the letters "wOF2"; whatever begins otherwise is named ttf.
          const type = Buffer.from(data.subarray(0, 4)).toString() === 'wOF2' ? 'woff2' : 'ttf';
          const { path, done } = shared('fonts', `${family}-${shortHash(data)}.${type}`, () => data);
          urls[id] = { type: 'font', srcs: [path] };
          return done;
        }
      }
    }),
  );

  if (atlasFrames.length > 0) {
    // Frames were pushed as their pictures got ready, which differs from run to run. Sorted, those
    // with different regions reach makeAtlases in a steady order.
    atlasFrames.sort((a, b) => (a.region < b.region ? -1 : 1));
    const atlases = await makeAtlases(name, atlasFrames, options.pages ?? 1, pictures);
    for (const [index, atlas] of atlases.entries()) {
      // The first page has no number: indexes 0 and 1 give "png" and "png_2".
      const page = index === 0 ? '' : `_${index + 1}`;
      urls[`png${page}`] = own(`${atlas.name}.webp`, atlas.image);
      if (atlas.plist) {
        contents[`plist${page}`] = atlas.plist;
        jsons[`plist${page}`] = urls[`png${page}`]!.toString().replace(/webp$/, 'plist');
      }
    }
    contents.atlas = atlases.map(({ text }) => text).join('');
    // One text describes all pages and is named after the first, so the loop must have set
    // `urls.png` before.
    jsons.atlas = urls.png!.toString().replace(/webp$/, 'atlas');
  }
  if (Object.keys(contents).length > 0) {
    // Sorted before it is hashed, so that the file's name does not depend on which asset was done
    // first.
    const text = JSON.stringify(sortedRecord(Object.entries(contents)));
    urls.json = own(`${name}-${shortHash(text)}.json`, text);
  }

  const entry: PackedRealBundle = { urls: sortedRecord(Object.entries(urls)) };
  if (Object.keys(jsons).length > 0) entry.jsons = sortedRecord(Object.entries(jsons));
  if (Object.keys(frames).length > 0) entry.frames = sortedRecord(Object.entries(frames));
  if (options.storage) entry.storage = true;
  if (options.noCache) entry.noCache = true;
  // Without an episode this adds nothing, as Object.assign passes over undefined.
  Object.assign(entry, options.episode);
  const built = { entry, files: files.sort() };
  write(record, JSON.stringify(built));
  return built;
}
