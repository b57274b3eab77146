import type { Point } from '../engine/geometry.ts';
import { DataLoaderTypes } from '../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../mirvane.ts';

/** Where the player looked last. */
export interface ScrollState {
  zoom?: number;
  scrollCell?: Point;
}

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);

/** Nothing when there is no record; what cannot be used of it is left out. */
export function readScrollState(stored: unknown): ScrollState | undefined {
  if (typeof stored !== 'object' || stored === null) return undefined;
  const { zoom, scrollCell } = stored as { zoom?: unknown; scrollCell?: Partial<Point> | null };
  const state: ScrollState = {};
  if (isNumber(zoom) && zoom > 0) state.zoom = zoom;
  if (isNumber(scrollCell?.x) && isNumber(scrollCell.y))
    state.scrollCell = { x: scrollCell.x, y: scrollCell.y };
  return state;
}

/** Of the board with this slot. */
export function loadScrollState(slot: string): ScrollState {
  const load = (type: string) => readScrollState(mirvane.dataLoader.load(type + slot));
  return load(DataLoaderTypes.MAP2D) ?? load(DataLoaderTypes.SCROLL) ?? {};
}
