import type { FogTile } from './FogTile.ts';
import type { Unit } from './Unit.ts';

export const TILE_WATER = 0;
export const TILE_GREEN_LEVEL_1 = 1;
export const TILE_GREEN_LEVEL_2 = 2;
/** Water on which a unit may stand. */
export const TILE_WATER_UNIT = 9;
/** The slope below a raised cell. The board makes it; no level writes it. */
export const TILE_GROW = 10;
/** Water in the layer that draws the shores. */
export const TILE_BORDER = 11;

/** Levels may hold other characters; they are neither ground nor water. */
export type Tile = number | string;

export const LAYER_WATER = 0;
export const LAYER_BORDERS = 1;
export const LAYER_GROUND = 2;
export const LAYER_UNITS = 3;
export const LAYER_FOG = 4;

interface LayerContents {
  [LAYER_WATER]: Tile;
  [LAYER_BORDERS]: Tile;
  [LAYER_GROUND]: Tile;
  [LAYER_UNITS]: Unit;
  [LAYER_FOG]: FogTile;
}

export type Layer = keyof LayerContents;
export type Content<L extends Layer = Layer> = LayerContents[L];

/** Rows of cells. */
export type Grid<T> = (T | undefined)[][];
export type Layers = { [L in Layer]: Grid<Content<L>> };

export function isWaterTile(tile: Tile | undefined): boolean {
  return tile === TILE_WATER || tile === TILE_WATER_UNIT;
}

export function isGroundTile(tile: Tile | undefined): boolean {
  return tile === TILE_GREEN_LEVEL_1 || tile === TILE_GREEN_LEVEL_2;
}
