import { type BundleEntry, bundles } from '../../boot/resources/bundles.ts';
import { mirvane } from '../../mirvane.ts';
import { type Direction, Iso } from '../iso.ts';
import type { Map2d } from '../Map2d.ts';
import { TERRAINS } from '../terrains.ts';
import type { TerrainFrame } from './frameNames.ts';

/** Where a picture hangs in its cell: a place in the cell's own space, and the point of the picture that lies there. */
export interface FrameOptions {
  x?: number;
  y?: number;
  anchorX?: number;
  anchorY?: number;
}

export interface TerrainConfig {
  /** How many rows of cells its cliff covers. */
  height: number;
  frames: Partial<Record<TerrainFrame, FrameOptions>>;
}

export interface FrameData {
  name: TerrainFrame;
  /** A link to the picture. */
  res: string;
  options: FrameOptions;
}

const INNER: FrameOptions = { anchorY: 0.5 };
const DOWN: FrameOptions = { anchorY: 0 };

/** Where the pictures of all grounds hang. */
export const commonFrames: TerrainConfig['frames'] = {
  level1_left_inner: INNER,
  level1_left_inner_last: INNER,
  level1_right_inner: INNER,
  level1_right_inner_last: INNER,
  level2_left_inner: INNER,
  level2_left_inner_last: INNER,
  level2_right_inner: INNER,
  level2_right_inner_last: INNER,
  level1_down_both: DOWN,
  level1_down_left_only: DOWN,
  level1_down_right_only: DOWN,
  level1_left_corner: { anchorX: 0, anchorY: 0.5 },
  level1_right_corner: { anchorX: 1, anchorY: 0.5 },
};

const lowShore: FrameOptions = { y: 0, anchorY: 0.85 };

/** How pictures hang where a board does not say otherwise. */
export const standard: TerrainConfig = {
  height: 0,
  frames: { ...commonFrames, level1_down_corner: lowShore },
};

const FENNICK_GREEN: TerrainConfig = {
  height: 0,
  frames: {
    ...commonFrames,
    level1_down_corner: lowShore,
    level1_down_right_only: { y: 0, anchorX: 0.51, anchorY: 0.115 },
  },
};

/** The ground of a board that has pictures of its own. */
export interface TerrainSkin {
  /** The board's page in the travel book: its bundles are `tiles_PAGE_…`. */
  page: string;
  /** The terrain that stands for those without pictures. */
  fallback: string;
  /** How its pictures hang, by the letters of terrains that differ from the standard. */
  configs?: Readonly<Record<string, TerrainConfig>>;
}

const skinsOfBoards = new WeakMap<Map2d, { terrain: TerrainSkin | undefined }>();

/** A board is still drawn while the skin of the next one is active already. */
function getTerrainSkin(map: Map2d): TerrainSkin | undefined {
  const known = skinsOfBoards.get(map) ?? { terrain: mirvane.skins.getSlot('terrain') };
  skinsOfBoards.set(map, known);
  return known.terrain;
}

/** The bundle with the pictures of a terrain. */
function getTerrainBundle(map: Map2d, code: string): string {
  const { page, fallback } = getTerrainSkin(map) ?? { page: undefined, fallback: 'green' };
  const prefix = page ? `tiles_${page}_` : 'tiles_';
  const bundle = `${prefix}${TERRAINS[code]}`;
  return bundles[bundle] ? bundle : prefix + fallback;
}

function getTerrainCode(map: Map2d, { x, y }: Direction = Iso.SAME): string {
  return map.getTerrainCode(map.pointer.x + x, map.pointer.y + y);
}

export function getTerrainConfig(map: Map2d, direction?: Direction): TerrainConfig {
  const code = getTerrainCode(map, direction);
  const skin = getTerrainSkin(map);
  if (!skin && code === 'g' && mirvane.config.name === 'fennick') return FENNICK_GREEN;
  return skin?.configs?.[code] ?? standard;
}

type FrameSet = Readonly<Record<string, string>>;
const frameSets = new WeakMap<BundleEntry, FrameSet>();

/** The pictures of a terrain's bundle, also by their names without the terrain. */
function listFrames(name: string): FrameSet {
  const bundle = bundles[name];
  if (!bundle) return {};
  const known = frameSets.get(bundle);
  if (known) return known;
  const terrain = name.slice(name.lastIndexOf('_'));
  const short = Object.entries(bundle.frames).map(([id, link]) => [id.replace(terrain, ''), link]);
  const frames: FrameSet = { ...Object.fromEntries(short), ...bundle.frames };
  frameSets.set(bundle, frames);
  return frames;
}

/** A link to the picture of a terrain by its short name; nothing when it has none. */
export const getTerrainPicture = (map: Map2d, code: string, name: string): string | undefined =>
  listFrames(getTerrainBundle(map, code))[name];

/** The picture as the terrain in that direction has it; nothing when it has none. */
export function getTerrainFrameData(
  map: Map2d,
  name: TerrainFrame,
  direction?: Direction,
): FrameData | undefined {
  const res = getTerrainPicture(map, getTerrainCode(map, direction), name);
  return res === undefined
    ? undefined
    : { name, res, options: getTerrainConfig(map, direction).frames[name] ?? {} };
}
