/*
 * Draws fairground pieces as strings: a stall with its awning, popcorn, a round tent roof, a ring
 * of posts and a string of bulbs. Depth comes from `iso` or from circles flattened by `FLAT`, and
 * from paint order: what comes later in an `art` call covers what came before. `booth` combines
 * `post` and `canopy` with art handed in by the caller, while the other pieces stand alone.
 * Striped cloth alternates by index and starts with `first`.
 */
import { type Block, box, coneShape, FLAT, iso, roundShade } from '../iso.ts';
import { type Art, art, at, body, clip, flat, glow, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { shadow } from '../shadow.ts';
import { circle, cloud, curve, type Point, path, poly } from '../shapes.ts';
import { planks } from './building.ts';

/** Striped cloth over a counter, sloping towards the lower left. */
export const canopy = (block: Block, first: Paint, second: Paint, rise = 26, over = 0.14) => {
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  // The block itself is not drawn. Its top is the height of the cloth's front edge, and the back
  // edge lies `rise` higher.
  const low = z + h;
  const [a, b] = [u - w / 2 - over, u + w / 2 + over];
  // The cloth reaches less far at the back than at the front. In `booth` this gives -0.35 to 0.33,
  // just past the posts at -0.32 and 0.3.
  const [back, front] = [v - d / 2 - over * 0.4, v + d / 2 + over];
  // An odd count gives both outer stripes the paint `first`.
  const count = 7;
  const edge = (part: number, place: number, height: number) => iso(a + (b - a) * part, place, height);
  return art(
    body(
      poly([edge(1, back, low + rise), edge(1, front, low), edge(1, back, low - 4)], 2),
      shade(first, -0.2),
    ),
    times(count, (index) => {
      // Each stripe is a sloping panel and a flap hanging from its front edge. The flap is 9 long
      // at its sides; a quadratic curve goes only halfway to its control point, so the middle
      // hangs (9 + 22) / 2 = 15.5 and not 22.
      const [from, to] = [index / count, (index + 1) / count];
      const paint = index % 2 ? second : first;
      const [l, r] = [edge(from, front, low), edge(to, front, low)];
      return [
        body(poly([edge(from, back, low + rise), edge(to, back, low + rise), r, l], 1), paint, {
          line: 2.6,
          depth: 2,
        }),
        body(
          path(
            `M${l[0]} ${l[1]}L${r[0]} ${r[1]}L${r[0]} ${r[1] + 9}Q${(l[0] + r[0]) / 2} ${(l[1] + r[1]) / 2 + 22} ${l[0]} ${l[1] + 9}Z`,
          ),
          paint,
          { line: 2.6, depth: 2 },
        ),
      ];
    }),
  );
};

/**
 * In `booth` the heights keep the tops just under the cloth: 126 at the back, where its edge is at
 * 130, and 106 in front, where it is at 108.
 */
const post = (u: number, v: number, height: number, paint: Paint = 'wood') =>
  tube([iso(u, v), iso(u, v, height)], paint, 8);

/** Counter with its cloth; goods lie upon it, something large looks over the top. */
export const booth = (paint: Paint, first: Paint, second: Paint, goods: Art, top: Art, front?: Art) => {
  // The goods are placed by the literals 0.2 and 32, which repeat `v` and `h` here, so change them
  // together. The front posts come after the goods and stand before them; the cloth comes last and
  // covers the lower part of `top` where they overlap.
  const counter = { u: 0, v: 0.2, w: 0.84, d: 0.34, h: 32 };
  return art(
    shadow(0, 2, 104, 56),
    box({ w: 0.98, d: 0.86, h: 8 }, 'wood', { left: planks('wood', 100, 8, 4) }),
    at(0, -8, [
      post(-0.4, -0.32, 126),
      post(0.4, -0.32, 126),
      box({ u: 0, v: -0.3, w: 0.8, d: 0.06, h: 100 }, shade(paint, -0.12), {
        left: planks(paint, 84, 100, 14),
      }),
      box(counter, paint, {
        left: [planks(paint, 86, 34, 17), front],
        right: planks(paint, 36, 34, 17),
      }),
      at(...iso(0, 0.2, 32), goods),
      post(-0.4, 0.3, 106),
      post(0.4, 0.3, 106),
      at(...iso(0, -0.2, 132), top),
      canopy({ u: 0, v: -0.04, w: 0.84, d: 0.54, h: 108 }, first, second, 22, 0.1),
    ]),
  );
};

/** Bucket of popcorn on the ground at (0, 0). */
export const popcorn = (size: number) =>
  art(
    times(7, (index) =>
      body(
        cloud((index - 3) * size * 0.12, -size * (0.94 + (index % 2) * 0.12), size * 0.14, size * 0.13, 5),
        'lemon',
        { line: 2.2 },
      ),
    ),
    body(
      poly(
        [
          [-size * 0.42, -size * 0.86],
          [size * 0.42, -size * 0.86],
          [size * 0.3, 0],
          [-size * 0.3, 0],
        ],
        3,
      ),
      'milk',
      {
        on: [-0.3, 0, 0.3].map((part) =>
          flat(
            poly([
              [size * (part - 0.07) * 1.2, -size],
              [size * (part + 0.07) * 1.2, -size],
              [size * (part + 0.05), 2],
              [size * (part - 0.05), 2],
            ]),
            'red',
          ),
        ),
      },
    ),
  );

/** Round striped canvas roof on the ground at (0, 0), its edge hanging down in tongues. */
export const canvasRoof = (
  r: number,
  rise: number,
  first: Paint = 'red',
  second: Paint = 'cream',
  stripes = 9,
  drop = r * 0.13,
): string => {
  // Walks the near half of the rim: `part` 0 is the left end, 0.5 the point closest to the viewer,
  // 1 the right end.
  const rim = (part: number, grow = 1): Point => [
    -Math.cos(part * Math.PI) * r * grow,
    Math.sin(part * Math.PI) * r * FLAT * grow,
  ];
  const shape = coneShape(r, rise);
  return art(
    times(stripes, (index) => {
      // The tongues start 3 above the rim and are painted before the cone, which hides their upper
      // edge. At the middle they hang 1.25 times `drop` below the line between their ends: 16.25
      // for r = 100.
      const [a, b] = [rim(index / stripes), rim((index + 1) / stripes)];
      const middle: Point = [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
      return body(
        path(
          `M${a[0]} ${a[1] - 3}L${b[0]} ${b[1] - 3}L${b[0]} ${b[1] + drop * 0.6}Q${middle[0]} ${middle[1] + drop * 1.9} ${a[0]} ${a[1] + drop * 0.6}Z`,
        ),
        index % 2 ? second : first,
        { line: 2.6, depth: 2 },
      );
    }),
    roundShade(shape, second),
    clip(
      shape,
      times(stripes, (index) => {
        // Odd stripes need no drawing, as the cone below is already filled with `second`.
        if (index % 2) return '';
        // The middle of the stripe picks its tone. With 9 stripes, index 2 is at 0.28 and light, 4
        // at 0.5 is plain, 6 at 0.72 is dark. The wedges end in straight chords that would fall
        // short of the round rim, so they reach 1.06 times as far and are clipped.
        const part = (index + 0.5) / stripes;
        return flat(
          poly([[0, -rise], rim(index / stripes, 1.06), rim((index + 1) / stripes, 1.06)]),
          first,
          part > 0.68 ? 'dark' : part > 0.1 && part < 0.34 ? 'light' : 'base',
        );
      }),
    ),
    stroke(shape, first),
  );
};

/** Posts in a ring on the ground around (0, 0) with something between them. */
export const colonnade = (count: number, r: number, post: Art, inside: Art, turn = 0.5): string => {
  // Sorted from far to near, so that closer posts cover those behind them. A `turn` of 0.5 shifts
  // the ring by half a step.
  const places = Array.from({ length: count }, (_, index): Point => {
    const angle = ((index + turn) / count) * Math.PI * 2;
    return [Math.cos(angle) * r, Math.sin(angle) * r * FLAT];
  }).sort((a, b) => a[1] - b[1]);
  // The comparison with 0.01 is made first, then matched against `front`. Posts on the middle line
  // count as back ones, even when rounding leaves their y slightly above 0.
  const row = (front: boolean) =>
    places.filter(([, y]) => y > 0.01 === front).map(([x, y]) => at(x, y, post));
  return art(row(false), inside, row(true));
};

/** Coloured bulbs on a string between two points. */
export const lights = (
  from: Point,
  to: Point,
  paints: Paint[] = ['lemon', 'coral', 'mint'],
  count = 6,
  size = 4.6,
): string => {
  const sag = Math.hypot(to[0] - from[0], to[1] - from[1]) * 0.13;
  // The sine is 0 at both ends and 1 in the middle, so the string meets its end points exactly.
  // From (0, 0) to (100, 0) it hangs 13 deep.
  const place = (part: number): Point => [
    from[0] + (to[0] - from[0]) * part,
    from[1] + (to[1] - from[1]) * part + Math.sin(part * Math.PI) * sag,
  ];
  return art(
    stroke(curve([from, place(0.25), place(0.5), place(0.75), to]), 'timber', 2.6, 'line'),
    times(count, (index) => {
      // Bulbs sit in the middle of equal parts, so none lands on an end point. Each centre is
      // `size` below the string, which makes the bulb touch it from beneath.
      const [x, y] = place((index + 0.5) / count);
      // Colours repeat in turn; `paints` needs at least one entry.
      const paint = paints[index % paints.length]!;
      return [
        glow(x, y + size, size * 2.6, paint, 0.7),
        body(circle(x, y + size, size), paint, { line: 2, depth: 1 }),
      ];
    }),
  );
};
