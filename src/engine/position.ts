import type { Rect } from './geometry.ts';
import { engineHooks } from './hooks.ts';
import { host } from './host.ts';

/** One axis of a place, laid out against the parent or a box. "left" means "bottom" too, "right" "top". */
export interface LayoutCoordinate {
  align?: 'left' | 'bottom' | 'center' | 'right' | 'top';
  /** Which part of the node is put there. */
  anchor?: 'center' | 'top' | 'bottom';
  /** A random whole coordinate instead. */
  random?: { start?: number; end?: number };
  /** Every member whose name begins with dx (on x) or dy (on y) is added. */
  [offset: `dx${string}`]: number;
  [offset: `dy${string}`]: number;
}

export type Coordinate = number | LayoutCoordinate;

export interface Place {
  x: Coordinate;
  y: Coordinate;
  /** Used instead in the vertical wide mode. */
  vertical?: PositionSpec;
}

/** A place, or a list of places by wide mode. */
export type PositionSpec = Place | readonly Place[];

const VERTICAL = 0;

/** Reads the arguments (x, y, box?) or (spec, box?). The place is the one for the current wide mode. */
export function resolveSpec(
  first: Coordinate | PositionSpec,
  second?: Coordinate | Rect,
  third?: Rect,
): { spec: PositionSpec; place: Place; box?: Rect } {
  if (second !== undefined && !isBox(second)) {
    const place = { x: first as Coordinate, y: second };
    return { spec: place, place, box: third };
  }
  const spec = first as PositionSpec;
  return { spec, place: placeOf(spec), box: second ?? third };
}

function isBox(value: Coordinate | Rect): value is Rect {
  return typeof value === 'object' && 'width' in value;
}

function placeOf(spec: PositionSpec): Place {
  const place = isList(spec) ? spec[engineHooks.wideMode()]! : spec;
  return place.vertical && engineHooks.wideMode() === VERTICAL ? placeOf(place.vertical) : place;
}

function isList(spec: PositionSpec): spec is readonly Place[] {
  return Array.isArray(spec);
}

/** The coordinate of a node of this extent and anchor along a reference of this length. */
export function resolveCoordinate(
  spec: LayoutCoordinate,
  axis: 'x' | 'y',
  length: number,
  base: number,
  extent: number,
  anchor: number,
): number {
  if (spec.random) {
    const { start = 0, end = length } = spec.random;
    return Math.round(host.random() * (end - start) + start);
  }
  let place = base;
  for (const key in spec) if (key.startsWith(`d${axis}`)) place += spec[key as `dx${string}`]!;

  // From the node's lower edge to its anchor, with the anchor taken as an edge or the middle.
  const toAnchor = Math.abs(anchor) < 0.1 ? 0 : Math.abs(anchor - 1) < 0.1 ? extent : extent / 2;
  // Where the node's lower edge lies: at, centred on, or ending at the aligned place.
  const lowerEdge = { bottom: 0, center: -extent / 2, top: -extent };
  switch (spec.align ?? 'center') {
    case 'left':
    case 'bottom':
      return place + toAnchor + lowerEdge[spec.anchor ?? 'bottom'];
    case 'center':
      return place + length / 2 + toAnchor + lowerEdge[spec.anchor ?? 'center'];
    case 'right':
    case 'top':
      return place + length + toAnchor + lowerEdge[spec.anchor ?? 'top'];
    default:
      return place;
  }
}
