/**
 * What the content build writes and the game reads.
 *
 * Every file lies under `res/packed/`: a bundle's own files in `<bundle>/<resolution>/`, shared sounds in
 * `sounds/`, fonts in `fonts/`. A file is named after its source, then "-", ten hexadecimal digits of its
 * content, and its extension. The atlas, its frame list and its atlas text differ only in the extension.
 *
 * The manifest's texts are shortened, in this order: the first "@" stands for "~%n/%r/", the first "~" for
 * "res/packed/", every "%n" for the bundle's name; "%r" stays until the resolution is chosen.
 */

/** A typeface. Its family is the file's name without digits and extension: `fonts/round-0123456789.ttf` is "round". */
export interface FontFile {
  type: 'font';
  srcs: string[];
}

/** A music track that is not named by a plain path. */
export interface MusicFile {
  music: string;
}

export type UrlValue = string | FontFile | MusicFile;

/** Data that stands in the manifest itself; it is found under `url` without any request. */
export interface InlineJson {
  inline: true;
  data: string;
  url: string;
}

/** A set of files that are loaded and released together. */
export interface PackedRealBundle {
  /**
   * "png" is the atlas, whatever its format, and "json" the packed JSON; other ids are sounds (".mp3") and separate
   * pictures.
   */
  urls: Record<string, UrlValue>;
  /**
   * Paths under which the entries of the packed JSON are found once it is loaded. "plist" and "atlas" have the
   * atlas's path with the extension ".plist" and ".atlas".
   */
  jsons?: Record<string, string | InlineJson>;
  /** "#" and the frame's name in the frame list: "#%n-buttons-button.png". */
  frames?: Record<string, string>;
  external?: boolean;
  noCache?: boolean;
  storage?: boolean;
  /** Only bundles of episodes. */
  episodeNo?: number;
  levelsAmount?: number;
  hard?: number[];
  tricky?: number[];
  levelPositions?: string;
  mapSize?: { width: number; height: number };
}

/** A set of assets that several real bundles carry under the same ids. */
export interface PackedVirtualBundle {
  urls: Record<string, never>;
  virtual: true;
  injectTo: string[];
  frameIds?: string[];
  jsonIds?: string[];
  soundIds?: string[];
  unpackedIds?: string[];
  decoratorStatic?: boolean;
  decoratorDynamic?: boolean;
  extend?: string;
}

/** Bundles by name, in ascending order of their names. */
export type PackedManifest = Record<string, PackedRealBundle | PackedVirtualBundle>;

export interface ImageResolution {
  scale: number;
  id: string;
  height: number;
  depth: number;
  webp?: boolean;
  horizontal?: boolean;
}

export interface BuildConfig {
  resolutions: Record<string, ImageResolution>;
  target: string;
  env: string;
  textureFormat: string;
  publishDir: string;
  onlyMp3: number;
}

/** For developers: the source files of pictures and skeletons by the names of their frames and files, of texts by key. */
export interface ContentSources {
  assets: Record<string, string>;
  texts: Record<string, string>;
}

/** What is known of a unit's picture before it is loaded. */
export interface UnitAnchor {
  /** Where it stands on its cell: from the lower left, in fractions. */
  anchorX?: number;
  anchorY?: number;
  width: number;
  height: number;
}

/** By unit code and stage ("stage1"). */
export type UnitAnchors = Record<string, Record<string, UnitAnchor>>;

/**
 * The manifest's data file, relative to the generated files. Four lines: `bundles = {…};`, `buildConfig = {…};`,
 * `resolutions = buildConfig.resolutions;` and `unitAnchors = {…};`, the objects as JSON.
 */
export const MANIFEST_FILE = 'res/packed/packed.js';

/**
 * The packed JSON of a bundle: contents by the ids of its `jsons`, in ascending order. "atlas" is the atlas text
 * and "plist" the frame list, both as text; everything else is plain JSON.
 */
export type PackedJson = Record<string, unknown> & { atlas?: string; plist?: string };

/**
 * A frame of the frame list, which is an XML property list: a dictionary `frames` with one such dictionary for
 * each frame's name ("windows-buttons-button.png").
 */
export interface PlistFrame {
  aliases: string[];
  /** "{x,y}": how far the trimmed picture's centre lies from the untrimmed one's, y upwards. */
  spriteOffset: string;
  /** "{w,h}": the trimmed picture, unrotated. */
  spriteSize: string;
  /** "{w,h}": the untrimmed picture. */
  spriteSourceSize: string;
  /** "{{x,y},{w,h}}": its place in the atlas from the upper left; width and height are those before rotating. */
  textureRect: string;
  /** Turned by 90 degrees clockwise in the atlas. */
  textureRotated: boolean;
  /** Where a unit's trimmed picture is opaque; see `SpriteFrame`. */
  shape?: string;
}
