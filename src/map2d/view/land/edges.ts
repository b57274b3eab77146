import type { SpriteFrame } from '../../../engine/frames.ts';
import type { Point } from '../../../engine/geometry.ts';
import { Edge } from './Edge.ts';
import type { Field } from './Field.ts';
import type { MeshPile } from './MeshPile.ts';
import type { Relief } from './Relief.ts';
import type { Site } from './Site.ts';

// What lies along the edges of land: strips that are bent along them.

/** How high land lies over the sea, and raised land over what lies before it. */
export const SHORE = 30;
export const BANK = 62;
/** Whoever draws a part of a picture reads a little beyond its edges. */
const SPARE = 0.5;
/** What lies before the foot of raised land lies so many points further. */
const BEFORE = 8;

interface Bend {
  /** Where the upper and the lower side of the picture lie at a step. */
  upper(step: number): Point;
  lower(step: number): Point;
  /** Nothing leaves a gap. */
  frame(step: number): SpriteFrame | undefined;
}

/** Lays pictures one after the other along a part of an edge. */
function bend(pile: MeshPile, steps: readonly number[], { upper, lower, frame }: Bend): void {
  /** The sides of the picture at a step: the last one ends where the next one begins. */
  const sidesAt = (step: number) => ({ step, low: lower(step), high: upper(step) });
  let to: ReturnType<typeof sidesAt> | undefined;
  for (const step of steps) {
    const picture = frame(step);
    if (!picture) continue;
    const from = to?.step === step ? to : sidesAt(step);
    to = sidesAt(step + 1);
    const { rect, trimmedCorner, originalSize } = picture;
    // What is empty at the picture's edges is not drawn.
    const [low, high] = [trimmedCorner.y + SPARE, trimmedCorner.y + rect.height - SPARE];
    const columnOf = (part: number) =>
      trimmedCorner.x + Math.min(Math.max((part / Edge.PERIOD) * rect.width, SPARE), rect.width - SPARE);
    const shape = pile.begin(picture);
    const add = (at: typeof from, column: number, level: number) => {
      const part = level / originalSize.height;
      const { low, high } = at;
      shape.corner(low.x + (high.x - low.x) * part, low.y + (high.y - low.y) * part, column, level);
    };
    const [left, right] = [columnOf(step % Edge.PERIOD), columnOf((step % Edge.PERIOD) + 1)];
    add(from, left, high);
    add(to, right, high);
    add(to, right, low);
    add(from, left, low);
  }
}

const down = ({ x, y }: Point, by: number): Point => ({ x, y: y - by });

/** The ground that ends between a step and the next one. */
function findGround(site: Site, edge: Edge, step: number): string {
  const own = step % edge.points.length;
  const known = edge.grounds[own];
  if (known !== undefined) return known;
  const [from, to] = [edge.beside(own, -10), edge.beside(own + 1, -10)];
  const ground = site.findCode({ x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 });
  edge.grounds[own] = ground;
  return ground;
}

/** Steps within which a ground runs out along the edge, over a lower one beside it. */
const TAIL = 3;

/** The higher ground that ends near a step, and where it does. */
function findTail(site: Site, edge: Edge, step: number): { code: string; end: number } | undefined {
  const rankAt = (at: number) => site.rankOf(findGround(site, edge, at));
  const own = rankAt(step);
  // No step comes before the first one.
  const from = step + edge.points.length;
  for (let far = 1; far <= TAIL; far++) {
    if (rankAt(from - far) > own) return { code: findGround(site, edge, from - far), end: step - far + 1 };
    if (rankAt(step + far) > own) return { code: findGround(site, edge, step + far), end: step + far };
  }
  return undefined;
}

/** A side of a picture at a step, where so much of it is left. */
type Border = (step: number, part: number) => Point;

/** Grounds as far as they reach, and what is left of higher ones where they run out, which lies over the others. */
export const EDGE_LAYERS = ['whole', 'tails'] as const;
type EdgeLayer = (typeof EDGE_LAYERS)[number];

/** What each ground has along the edge. */
function bendGrounds(
  pile: MeshPile,
  steps: readonly number[],
  [site, edge, layer]: readonly [Site, Edge, EdgeLayer],
  name: string,
  [upper, lower]: readonly [Border, Border],
): void {
  if (layer === 'whole') {
    bend(pile, steps, {
      upper: (step) => upper(step, 1),
      lower: (step) => lower(step, 1),
      frame: (step) => site.findFrame(findGround(site, edge, step), name),
    });
    return;
  }
  for (const step of steps) {
    const tail = findTail(site, edge, step);
    if (!tail) continue;
    // Its end is round.
    const partAt = (at: number) => 1 - ((at - tail.end) / TAIL) ** 2;
    bend(pile, [step], {
      upper: (at) => upper(at, partAt(at)),
      lower: (at) => lower(at, partAt(at)),
      frame: () => site.findFrame(tail.code, name),
    });
  }
}

const isFront = (edge: Edge, step: number) => edge.front(step) > 0 || edge.front(step + 1) > 0;

/** The side of the land, as far as it is seen. */
export function addSides(
  pile: MeshPile,
  field: Field,
  site: Site,
  edge: Edge,
  height: number,
  layer: EdgeLayer,
): void {
  const steps = field.stepsOf(edge).filter((step) => isFront(edge, step));
  bendGrounds(pile, steps, [site, edge, layer], height === BANK ? 'wall' : 'cliff', [
    (step) => edge.point(step),
    (step, part) => down(edge.point(step), height * edge.front(step) * part),
  ]);
}

/** The lowest part of the sides fades away, and has neither light nor shade. */
const FADING = 3;

/** Light and shade on the sides, by the way in which they look. */
export function addFacing(pile: MeshPile, field: Field, site: Site, edge: Edge, height: number): void {
  const light = site.findCommon('facing');
  if (!light) return;
  const { width } = light.originalSize;
  for (const step of field.stepsOf(edge)) {
    if (!isFront(edge, step)) continue;
    const shape = pile.begin(light);
    const add = (at: number, place: Point) =>
      shape.corner(place.x, place.y, (0.5 + 0.48 * edge.normal(at).x) * width, light.originalSize.height / 2);
    add(step, edge.point(step));
    add(step + 1, edge.point(step + 1));
    add(step + 1, down(edge.point(step + 1), (height - FADING) * edge.front(step + 1)));
    add(step, down(edge.point(step), (height - FADING) * edge.front(step)));
  }
}

/** What grows or lies over the edge. */
export function addRim(pile: MeshPile, field: Field, site: Site, edge: Edge, layer: EdgeLayer): void {
  bendGrounds(pile, field.stepsOf(edge), [site, edge, layer], 'rim', [
    (step, part) => edge.beside(step, -12 * part),
    (step, part) => edge.beside(step, (4 + 8 * edge.front(step)) * part),
  ]);
}

/** A place where the sea breaks, at the foot of the land. */
export interface Breaker extends Point {
  /** Out to the sea. */
  normal: Point;
}

/** Steps between two of them. */
const BREAKERS_APART = 2;

/** The foot of the land, or a place so far before it. */
const footAt = (edge: Edge, height: number, step: number, far = 0) =>
  down(edge.beside(step, far * edge.foot(step)), height * edge.front(step));

const isAtSea = (site: Site, land: Relief, { x, y }: Point): boolean => {
  const place = site.placeOf(x, y);
  return land.heightAt(place.x, place.y) <= 0;
};

/** Whether the sea reaches the foot of land that is so high. */
function isWet(site: Site, land: Relief, edge: Edge, height: number, step: number): boolean {
  if (edge.foot(step) === 0) return false;
  if (height === BANK) return isAtSea(site, land, footAt(edge, height, step, BEFORE));
  // The wall of raised land stands before it.
  const { x, y } = edge.point(step);
  return !site.isAt(x, y + SHORE, site.isRaised) && !site.isAt(x, y + BANK, site.isRaised);
}

/** Where foam comes and goes along an edge. */
export const listBreakers = (site: Site, land: Relief, edge: Edge, height: number): Breaker[] =>
  edge.points.flatMap((_, step) =>
    step % BREAKERS_APART === 0 && edge.normal(step).y < -0.5 && isWet(site, land, edge, height, step)
      ? [{ ...footAt(edge, height, step, 4), normal: edge.normal(step) }]
      : [],
  );

/** Foam at the foot of the land. */
export function addSurf(
  pile: MeshPile,
  field: Field,
  site: Site,
  land: Relief,
  edge: Edge,
  height: number,
): void {
  const surf = site.findCommon('surf');
  if (!surf) return;
  bend(pile, field.stepsOf(edge), {
    upper: (step) => footAt(edge, height, step, -16),
    lower: (step) => footAt(edge, height, step, 16),
    frame: (step) => (isWet(site, land, edge, height, step) ? surf : undefined),
  });
}

/** On the ground before raised land. */
export function addShade(pile: MeshPile, field: Field, site: Site, land: Relief, edge: Edge): void {
  const shade = site.findCommon('shade');
  if (!shade) return;
  bend(pile, field.stepsOf(edge), {
    upper: (step) => down(footAt(edge, BANK, step), -8),
    lower: (step) => {
      const { x, y } = footAt(edge, BANK + 20, step);
      return { x: x + 6 * edge.foot(step), y: y - 4 };
    },
    frame: (step) =>
      edge.foot(step) > 0 && !isAtSea(site, land, footAt(edge, BANK, step, BEFORE)) ? shade : undefined,
  });
}

/** Closer to the sea a ground ends with the land. */
const INLAND = 0.06;

/** Where a kind of ground ends on land. */
export function addFringe(
  pile: MeshPile,
  field: Field,
  site: Site,
  land: Relief,
  edge: Edge,
  code: string,
): void {
  const fringe = site.findFrame(code, 'fringe');
  const isSeen = (step: number) => {
    const point = edge.point(step);
    const place = site.placeOf(point.x, point.y);
    if (land.heightAt(place.x, place.y) <= INLAND) return false;
    return site.findCode(edge.beside(step, -8)) === code;
  };
  bend(pile, field.stepsOf(edge), {
    upper: (step) => edge.beside(step, -8),
    lower: (step) => edge.beside(step, 8),
    frame: (step) => (isSeen(step) || isSeen(step + 1) ? fringe : undefined),
  });
}
