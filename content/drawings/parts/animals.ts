import { type Art, art, at, type BodyOptions, bodies, body, clip, flat, stroke, times } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { blob, curve, ellipse, line, num, type Point, poly, type Shape } from '../shapes.ts';

/** A place along an animal's spine and how thick it is there. */
export type Station = readonly [x: number, y: number, width: number];

interface Slice {
  x: number;
  y: number;
  half: number;
  /** To the left of the way. */
  nx: number;
  ny: number;
}

const STEPS = 6;

/** The spine as a smooth line, cut into slices. */
function slices(spine: readonly Station[]): Slice[] {
  const get = (index: number) => spine[Math.max(0, Math.min(spine.length - 1, index))]!;
  const between = (index: number, part: number): Station => {
    const [a, b, c, d] = [get(index - 1), get(index), get(index + 1), get(index + 2)];
    const smooth = (axis: 0 | 1 | 2) =>
      b[axis] +
      0.5 *
        part *
        (c[axis] -
          a[axis] +
          part *
            (2 * a[axis] -
              5 * b[axis] +
              4 * c[axis] -
              d[axis] +
              part * (3 * (b[axis] - c[axis]) + d[axis] - a[axis])));
    return [smooth(0), smooth(1), Math.max(0, smooth(2))];
  };
  const points = Array.from({ length: (spine.length - 1) * STEPS + 1 }, (_, index) =>
    between(
      Math.min(spine.length - 2, Math.floor(index / STEPS)),
      index / STEPS - Math.min(spine.length - 2, Math.floor(index / STEPS)),
    ),
  );
  return points.map(([x, y, width], index) => {
    const [ax, ay] = points[Math.max(0, index - 1)]!;
    const [bx, by] = points[Math.min(points.length - 1, index + 1)]!;
    const reach = Math.hypot(bx - ax, by - ay) || 1;
    return { x, y, half: width / 2, nx: (by - ay) / reach, ny: -(bx - ax) / reach };
  });
}

const beside = ({ x, y, half, nx, ny }: Slice, part: number): Point => [
  x + nx * half * part,
  y + ny * half * part,
];

/** Outline of everything round that grows along a spine: necks, trunks, legs, tails. */
export function grown(spine: readonly Station[]): Shape {
  const cuts = slices(spine);
  // Round ends, in steps about as long as those of the sides.
  const cap = (cut: Slice, way: 1 | -1) => {
    const count = Math.max(3, Math.round(cut.half / 3));
    return Array.from({ length: count }, (_, index): Point => {
      const angle = ((index + 1) / (count + 1)) * Math.PI;
      const [along, across] = [Math.sin(angle) * cut.half * way, Math.cos(angle) * cut.half * way];
      return [cut.x + cut.nx * across - cut.ny * along, cut.y + cut.ny * across + cut.nx * along];
    });
  };
  const [first, last] = [cuts[0]!, cuts.at(-1)!];
  return blob(
    [
      ...cuts.map((cut) => beside(cut, 1)),
      ...(last.half > 2 ? cap(last, 1) : []),
      ...cuts.map((cut) => beside(cut, -1)).reverse(),
      ...(first.half > 2 ? cap(first, -1) : []),
    ],
    0.9,
  );
}

/** Something round along a spine. */
export const flesh = (spine: readonly Station[], paint: Paint, options: BodyOptions = {}): string =>
  body(grown(spine), paint, options);

/**
 * The softer skin along one side of a spine, for the surface of `flesh`: from `inner` to `outer`, of which 1 is the
 * left edge of the way and -1 the right one, with folds across it.
 */
export function underside(
  spine: readonly Station[],
  paint: Paint,
  [inner, outer]: readonly [number, number] = [0.1, 1.2],
  folds = 2,
): string {
  const all = slices(spine);
  const [first, next] = [all[0]!, all[1]!];
  // It goes on around the round end.
  const reach = first.half / (Math.hypot(next.x - first.x, next.y - first.y) || 1);
  const end = { ...first, x: first.x + (first.x - next.x) * reach, y: first.y + (first.y - next.y) * reach };
  const cuts = [end, ...all];
  const shape = poly([
    ...cuts.map((cut) => beside(cut, inner)),
    ...cuts.map((cut) => beside(cut, outer)).reverse(),
  ]);
  return art(
    flat(shape, paint),
    folds > 0 &&
      cuts
        .filter((_, index) => index % folds === 1)
        .map((cut) => stroke(line(beside(cut, inner), beside(cut, outer)), paint, 2.6, 'dark')),
    stroke(curve(cuts.map((cut) => beside(cut, inner))), paint, 2.4, 'dark'),
  );
}

/** Something at even steps along one edge of a spine, turned outwards: fins, spines, plates. */
export function crest(
  spine: readonly Station[],
  side: 1 | -1,
  count: number,
  make: (index: number, part: number) => Art,
  [from, to]: readonly [number, number] = [0, 1],
): string {
  const cuts = slices(spine);
  return times(count, (index) => {
    const part = from + ((to - from) * index) / Math.max(1, count - 1);
    const cut = cuts[Math.round(part * (cuts.length - 1))]!;
    const [x, y] = beside(cut, side * 0.9);
    const turn = (Math.atan2(cut.ny * side, cut.nx * side) * 180) / Math.PI + 90;
    return at(x, y, make(index, part), { rotate: Number(num(turn)) });
  });
}

/** Foot with its toes to the viewer, its sole on the ground at (0, 0). */
export const paw = (size: number, paint: Paint, claws: Paint | false = 'cream', toes = 3): string => {
  const places = Array.from({ length: toes }, (_, index) => (index - (toes - 1) / 2) / toes);
  return art(
    bodies(
      [
        ellipse(0, -size * 0.42, size * 0.56, size * 0.46),
        ...places.map((part) => ellipse(part * size * 1.24, -size * 0.16, size * (0.62 / toes), size * 0.2)),
      ],
      paint,
      { line: 2.8 },
    ),
    claws &&
      places.map((part) =>
        body(ellipse(part * size * 1.3, -size * 0.02, size * 0.09, size * 0.12), claws, {
          line: 2,
          depth: 1,
        }),
      ),
  );
};

/** Cut like a gem: a flat middle, and a facet in its own light along each edge. */
export function faceted(points: readonly Point[], paint: Paint, inner = 0.5, width = 3): string {
  const count = points.length;
  const middle: Point = [
    points.reduce((sum, [x]) => sum + x, 0) / count,
    points.reduce((sum, [, y]) => sum + y, 0) / count,
  ];
  const inside = points.map(
    ([x, y]): Point => [middle[0] + (x - middle[0]) * inner, middle[1] + (y - middle[1]) * inner],
  );
  const edges = points.map((from, index) => {
    const next = (index + 1) % count;
    const to = points[next]!;
    const [dx, dy] = [(from[0] + to[0]) / 2 - middle[0], (from[1] + to[1]) / 2 - middle[1]];
    const light = -(dx * 0.6 + dy * 0.8) / (Math.hypot(dx, dy) || 1);
    const plane = light > 0.55 ? 'light' : light > -0.25 ? 'base' : 'dark';
    return flat(poly([from, to, inside[next]!, inside[index]!]), paint, plane);
  });
  const outline = poly([...points], 2);
  return art(
    flat(outline, paint),
    clip(
      outline,
      edges,
      flat(poly(inside), shade(paint, 0.06)),
      stroke(poly(inside), paint, 1.8, 'light', 0.7),
      points.map((point, index) => stroke(line(point, inside[index]!), paint, 1.8, 'light', 0.6)),
    ),
    stroke(outline, paint, width),
  );
}

/** The broken-off top of an egg, worn as a hat: (0, 0) is the middle of its jagged edge. */
export const eggCap = (width: number, paint: Paint, on?: Art): string => {
  const w = width / 2;
  const teeth = Array.from(
    { length: 7 },
    (_, index): Point => [w * (0.86 - (index + 0.5) * 0.245), index % 2 ? w * 0.02 : w * 0.3],
  );
  return body(
    poly(
      [
        [-w, 0],
        [-w * 0.94, -w * 0.46],
        [-w * 0.6, -w * 0.92],
        [0, -w * 1.12],
        [w * 0.6, -w * 0.92],
        [w * 0.94, -w * 0.46],
        [w, 0],
        ...teeth,
      ],
      [2, w * 0.3, w * 0.4, w * 0.6, w * 0.4, w * 0.3, 2, ...teeth.map(() => 1.5)],
    ),
    paint,
    { on, line: 3 },
  );
};
