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

const common: TerrainConfig['frames'] = {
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

const tower = (frames: TerrainConfig['frames'] = {}): TerrainConfig => ({
  height: 2,
  frames: { ...common, level1_down_corner: { anchorY: 0.395 }, ...frames },
});

const steepTower = tower({ level1_up_corner: { anchorY: 0.355 }, grow12_corner: { anchorY: 0.33 } });

const meadow: TerrainConfig = {
  height: 0,
  frames: { ...common, level1_up_left_only_last: { anchorX: 0 }, level1_up_right_only_last: { anchorX: 1 } },
};

/** By terrain: its page and letter. */
export const TERRAIN_CONFIG: Readonly<Record<string, TerrainConfig>> & { default: TerrainConfig } = {
  default: { height: 0, frames: { ...common, level1_down_corner: lowShore } },
  rapunzel_p: tower(),
  rapunzel2_p: tower(),
  rapunzel_b: steepTower,
  rapunzel2_b: steepTower,
  rapunzel_g: meadow,
  rapunzel2_g: meadow,
};

const FENNICK_GREEN: TerrainConfig = {
  height: 0,
  frames: {
    ...common,
    level1_down_corner: lowShore,
    level1_down_right_only: { y: 0, anchorX: 0.51, anchorY: 0.115 },
  },
};

/** The terrain that stands for those a page has no pictures of. */
const DEFAULT_TERRAINS: Readonly<Record<string, string>> = {
  dragonia: 'green',
  dragonia2: 'green',
  undersea: 'green',
  undersea2: 'green',
  halloween: 'purple',
  rapunzel: 'purple',
  rapunzel2: 'purple',
  xmas: 'ice',
  farm: 'green',
};

export interface TerrainType {
  /** The letter of the terrain, on other pages than the main one with the page before it. */
  name: string;
  bundle: string;
}

/** The terrain of the cell in that direction from the board's pointer. */
export function getTerrainType(map: Map2d, { x, y }: Direction = Iso.SAME): TerrainType {
  const code = map.getTerrainCode(map.pointer.x + x, map.pointer.y + y);
  const page = mirvane.travelBook.getCurrentExpedition()?.id ?? '';
  const isOwn = page in DEFAULT_TERRAINS;
  const prefix = isOwn ? `${page}_` : '';
  const bundle = `tiles_${prefix}${TERRAINS[code]}`;
  const fallback = `tiles_${prefix}${isOwn ? DEFAULT_TERRAINS[page] : 'green'}`;
  return { name: prefix + code, bundle: bundles[bundle] ? bundle : fallback };
}

export function getTerrainConfig(map: Map2d, direction?: Direction): TerrainConfig {
  const { name } = getTerrainType(map, direction);
  if (name === 'g' && mirvane.config.name === 'fennick') return FENNICK_GREEN;
  return TERRAIN_CONFIG[name] ?? TERRAIN_CONFIG.default;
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

/** The picture as the terrain in that direction has it; nothing when it has none. */
export function getTerrainFrameData(
  map: Map2d,
  name: TerrainFrame,
  direction?: Direction,
): FrameData | undefined {
  const res = listFrames(getTerrainType(map, direction).bundle)[name];
  return res === undefined
    ? undefined
    : { name, res, options: getTerrainConfig(map, direction).frames[name] ?? {} };
}
