/**
 * Does plane geometry on points, rectangles and paddings, with y pointing upwards, so a
 * rectangle's x and y name its lower left corner. The functions keep nothing between calls and
 * leave their arguments unchanged; `getCenterPoint` alone hands back one of the caller's own
 * objects. `padding` turns every accepted spelling into four plain sides, the form that the
 * functions growing and shrinking rectangles work with. Sizes are taken as given and expected not
 * to be negative.
 */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Point, Size {}

export interface Padding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

/** A point on an edge counts as inside. */
export function rectContains(rect: Rect, point: Point): boolean {
  return (
    point.x >= rect.x &&
    point.x <= rect.x + rect.width &&
    point.y >= rect.y &&
    point.y <= rect.y + rect.height
  );
}

/** Rectangles that only touch do not overlap. */
export function rectOverlaps(a: Rect, b: Rect): boolean {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

/** What two rectangles share; without a shared area a rectangle of no size. */
export function rectIntersection(a: Rect, b: Rect): Rect {
  // Spans of 0 to 10 and 20 to 30 give x = 20 and 10 - 20 = -10 for the width, which is cut to 0.
  const x = Math.max(a.x, b.x);
  const y = Math.max(a.y, b.y);
  return {
    x,
    y,
    width: Math.max(0, Math.min(a.x + a.width, b.x + b.width) - x),
    height: Math.max(0, Math.min(a.y + a.height, b.y + b.height) - y),
  };
}

/**
 * The smallest rectangle around both, including any gap between them.
 */
export function rectUnion(a: Rect, b: Rect): Rect {
  const x = Math.min(a.x, b.x);
  const y = Math.min(a.y, b.y);
  return {
    x,
    y,
    width: Math.max(a.x + a.width, b.x + b.width) - x,
    height: Math.max(a.y + a.height, b.y + b.height) - y,
  };
}

export function getDistance(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

/**
 * The longer of the two axis distances: from (0, 0) to (3, 4) it is 4, where `getDistance` gives
 * 5.
 */
export function getDistanceChebyshev(a: Point, b: Point): number {
  return Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y));
}

export function getCenter(points?: readonly Point[]): Point | undefined {
  // Without points there is no average; dividing by a length of 0 would give NaN.
  if (!points || points.length === 0) return undefined;
  const sum = { x: 0, y: 0 };
  for (const point of points) {
    sum.x += point.x;
    sum.y += point.y;
  }
  return { x: sum.x / points.length, y: sum.y / points.length };
}

/** The point of the list that is nearest to the average of all. */
export function getCenterPoint<P extends Point>(points: readonly P[]): P | undefined {
  const center = getCenter(points);
  if (!points || !center) return undefined;
  let nearest: P | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const point of points) {
    const distance = getDistance(point, center);
    // A strict comparison, so of several equally near points the first in the list wins.
    if (distance < least) {
      least = distance;
      nearest = point;
    }
  }
  return nearest;
}

export function rectGetCenter(rect: Rect): Point {
  return { x: rect.x + rect.width / 2, y: rect.y + rect.height / 2 };
}

/** The rectangle scaled about its centre. */
export function rectScale(rect: Rect, factor: number): Rect {
  const width = rect.width * factor;
  const height = rect.height * factor;
  // Half of what each side loses goes to the corner, which keeps the centre: width 10 at factor
  // 0.5 moves x by 2.5.
  return { x: rect.x + (rect.width - width) / 2, y: rect.y + (rect.height - height) / 2, width, height };
}

/**
 * Clamps each axis by itself; a point inside comes back as an equal new one.
 */
export function nearestToRect(rect: Rect, point: Point): Point {
  return {
    x: Math.min(Math.max(point.x, rect.x), rect.x + rect.width),
    y: Math.min(Math.max(point.y, rect.y), rect.y + rect.height),
  };
}

export interface PaddingSpec extends Partial<Padding> {
  /** Stands for a missing left and right. */
  x?: number;
  /** Stands for a missing top and bottom. */
  y?: number;
}

/**
 * Nothing: no padding. One spec; a spec and its override, side by side; two numbers: vertical and horizontal;
 * three or four numbers: top, right, bottom, left.
 */
export function padding(): Padding;
export function padding(spec: PaddingSpec | number | undefined, override?: PaddingSpec): Padding;
export function padding(vertical: number, horizontal: number): Padding;
/**
 * With three numbers the left side is 0; it does not copy the right one.
 */
export function padding(top: number, right: number, bottom: number, left?: number): Padding;
export function padding(
  first?: PaddingSpec | number,
  second?: PaddingSpec | number,
  bottom?: number,
  left?: number,
): Padding {
  // Two leading numbers mean plain sides. A missing third tells the short form, vertical and
  // horizontal, from the long one.
  if (typeof first === 'number' && typeof second === 'number') {
    if (bottom === undefined) return { top: first, right: second, bottom: first, left: second };
    return { top: first || 0, right: second || 0, bottom: bottom || 0, left: left || 0 };
  }
  // A number on its own lands here too, and `sides` reads it as no padding.
  const base = sides(first);
  const override = sides(second);
  return {
    top: override.top || base.top,
    right: override.right || base.right,
    bottom: override.bottom || base.bottom,
    left: override.left || base.left,
  };
}

function sides(spec: PaddingSpec | number | undefined): Padding {
  // The check for null is needed because `typeof null` is "object".
  if (typeof spec !== 'object' || spec === null) return { top: 0, right: 0, bottom: 0, left: 0 };
  return {
    top: Number(spec.top || spec.y) || 0,
    right: Number(spec.right || spec.x) || 0,
    bottom: Number(spec.bottom || spec.y) || 0,
    left: Number(spec.left || spec.x) || 0,
  };
}

export function rectAddPadding(rect: Rect, by: Padding): Rect {
  // The corner moves out by left and bottom, the size grows by both sides: x 10 and width 20 with
  // left 3 and right 4 become 7 and 27.
  return {
    x: rect.x - by.left,
    y: rect.y - by.bottom,
    width: rect.width + by.left + by.right,
    height: rect.height + by.top + by.bottom,
  };
}

export function rectSubPadding(rect: Rect, by: Padding): Rect {
  // Negated sides move the edges inwards. Padding wider than the rectangle leaves a negative size,
  // which is not clamped.
  return rectAddPadding(rect, multPadding(by, -1));
}

export function multPadding(by: Padding, factor: number): Padding {
  return {
    top: by.top * factor,
    right: by.right * factor,
    bottom: by.bottom * factor,
    left: by.left * factor,
  };
}
