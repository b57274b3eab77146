/*
 * Draws stones, crystals, gems, water, round patches of ground and paths as SVG strings. Sizes
 * come in as numbers and nearly all measures are portions of them, with y negative above the
 * origin. Small shapes are reused by larger ones: stones are scattered by pebbles and trodden, and
 * single crystals are gathered by crystals. Nothing is kept between calls, and since SVG paints in
 * order, whatever comes first in a list ends up behind.
 */
import { FLAT } from '../iso.ts';
import { type Art, art, at, body, flat, glow, highlight, stroke, times } from '../paint.ts';
import { type Paint, shade, tone } from '../palette.ts';
import { circle, curve, ellipse, line, type Point, poly } from '../shapes.ts';

/** Rounded stone on the ground at (0, 0), with two facets. */
export function stone(width = 50, height = width * 0.7, paint: Paint = 'stone', on?: Art): string {
  // Half the width, since the outline runs from -w to w. It also dips up to a tenth of the height
  // below y = 0, so the stone sits in the ground and not on a line.
  const w = width / 2;
  return body(
    poly(
      [
        [-w, -height * 0.12],
        [-w * 0.82, -height * 0.66],
        [-w * 0.2, -height],
        [w * 0.52, -height * 0.86],
        [w, -height * 0.36],
        [w * 0.8, height * 0.08],
        [-w * 0.66, height * 0.1],
      ],
      width * 0.16,
    ),
    paint,
    {
      on: [
        flat(
          poly(
            [
              [-w * 0.7, -height * 0.62],
              [-w * 0.16, -height * 0.9],
              [w * 0.42, -height * 0.74],
              [-w * 0.1, -height * 0.46],
            ],
            width * 0.06,
          ),
          paint,
          'light',
          0.85,
        ),
        flat(
          poly(
            [
              [w * 0.1, -height * 0.4],
              [w * 0.5, -height * 0.66],
              [w * 1.2, -height * 0.3],
              [w, height * 0.3],
              [w * 0.2, height * 0.3],
            ],
            width * 0.06,
          ),
          paint,
          'dark',
          0.6,
        ),
        on,
      ],
    },
  );
}

/** A few small stones around (0, 0). */
export const pebbles = (width = 60, paint: Paint = 'stone', count = 3): string =>
  times(count, (index) =>
    at(
      (index / Math.max(1, count - 1) - 0.5) * width,
      (index % 2) * 5,
      stone(13 + ((index * 5) % 9), 9 + ((index * 3) % 5), paint),
    ),
  );

/** Cut crystal that rises from (0, 0). */
export function crystal(height: number, width = height * 0.4, paint: Paint = 'water'): string {
  const w = width / 2;
  // Both are negative because up is negative y. At height 100 the left shoulder lies at -72, the
  // right one at about -67.7 and the tip at -100, a little left of the middle.
  const [shoulder, tip] = [-height * 0.72, -height];
  const whole = poly(
    [
      [-w * 0.7, 0],
      [-w, shoulder],
      [-w * 0.1, tip],
      [w, shoulder * 0.94],
      [w * 0.72, 0],
      [0, w * 0.3],
    ],
    2.5,
  );
  // The shining facet shares its corners with the light and the dark one, for example [-w * 0.16,
  // shoulder * 0.86]. Move such a corner in both places, or a gap opens between them.
  return art(
    body(whole, paint, {
      depth: 2,
      on: [
        flat(
          poly([
            [-w, shoulder],
            [-w * 0.1, tip],
            [-w * 0.16, shoulder * 0.86],
            [-w * 0.24, w * 0.4],
            [-w * 0.8, 0],
          ]),
          paint,
          'light',
        ),
        flat(
          poly([
            [w * 0.4, shoulder * 0.84],
            [w * 1.1, shoulder],
            [w, w],
            [w * 0.3, w * 0.4],
          ]),
          paint,
          'dark',
        ),
        flat(
          poly([
            [-w * 0.1, tip],
            [w * 0.4, shoulder * 0.84],
            [-w * 0.16, shoulder * 0.86],
          ]),
          paint,
          'shine',
          0.9,
        ),
      ],
    }),
    highlight(
      [
        [-w * 0.56, shoulder * 0.82],
        [-w * 0.5, shoulder * 0.4],
      ],
      Math.max(2, w * 0.16),
    ),
  );
}

/** Cluster of crystals on the ground at (0, 0). */
export const crystals = (height: number, paint: Paint = 'water', count = 3): string => {
  // x, y and size are portions of the height, turn is in degrees. The table holds six rows, so a
  // larger count still draws six.
  const all: [x: number, y: number, size: number, turn: number][] = [
    [0, 0, 1, 0],
    [0.22, 0.03, 0.7, 20],
    [-0.22, 0.04, 0.62, -20],
    [0.36, 0.08, 0.42, 38],
    [-0.36, 0.08, 0.4, -40],
    [0.06, 0.12, 0.36, 8],
  ];
  // The cut to count comes before the sorting, so the first rows of the table are the ones that
  // stay. Sorting by y then paints the rear crystals first. At height 100 the second row becomes a
  // crystal 70 high at (22, 3), turned by 20 degrees.
  return art(
    glow(0, -height * 0.4, height * 0.62, paint, 0.4),
    all
      .slice(0, count)
      .sort((a, b) => a[1] - b[1])
      .map(([x, y, size, turn]) =>
        at(x * height, y * height, crystal(height * size, height * size * 0.42, paint), { rotate: turn }),
      ),
  );
};

/** Brilliant-cut gem seen from the front; (0, 0) is its centre. */
export function gem(r: number, paint: Paint = 'red'): string {
  // Runs from left to right, and the facets below pick these corners by index, so the order must
  // stay.
  const crown: Point[] = [
    [-r, -r * 0.22],
    [-r * 0.58, -r * 0.78],
    [r * 0.58, -r * 0.78],
    [r, -r * 0.22],
  ];
  const foot: Point = [0, r * 0.92];
  // The upper and lower facets meet at y = -r * 0.22, where the inner corners lie at 0.42 r on
  // both sides; the last stroke covers that seam. A gem with r of 12 or less goes without the
  // highlight.
  return art(
    body(poly([...crown, foot], r * 0.1), paint, {
      depth: r * 0.06,
      on: [
        flat(poly([crown[0]!, crown[1]!, [-r * 0.42, -r * 0.22]]), paint, 'light'),
        flat(
          poly([crown[1]!, crown[2]!, [r * 0.42, -r * 0.22], [-r * 0.42, -r * 0.22]]),
          paint,
          'shine',
          0.85,
        ),
        flat(poly([crown[2]!, crown[3]!, [r * 0.42, -r * 0.22]]), paint, 'base'),
        flat(poly([crown[0]!, [-r * 0.42, -r * 0.22], foot]), paint, 'base'),
        flat(poly([[-r * 0.42, -r * 0.22], [r * 0.42, -r * 0.22], foot]), paint, 'light', 0.6),
        flat(poly([[r * 0.42, -r * 0.22], crown[3]!, foot]), paint, 'dark'),
        stroke(line(crown[0]!, crown[3]!), paint, Math.max(1.4, r * 0.06), 'shine', 0.7),
      ],
    }),
    r > 12 &&
      highlight(
        [
          [-r * 0.5, -r * 0.56],
          [-r * 0.2, -r * 0.58],
        ],
        r * 0.12,
        0.95,
      ),
  );
}

/** Oval polished gem in a rim; (0, 0) is its centre. */
export const cabochon = (rx: number, ry = rx, paint: Paint = 'red', rim: Paint | false = 'gold'): string =>
  art(
    rim && body(ellipse(0, 0, rx * 1.3, ry * 1.3), rim, { line: 2.8 }),
    body(ellipse(0, 0, rx, ry), paint, { gloss: true, line: 2.4 }),
  );

/** Pool or pond lying on the ground at (0, 0). */
export const pool = (rx: number, ry = rx * 0.56, paint: Paint = 'water'): string =>
  art(
    body(ellipse(0, 0, rx, ry), paint, { depth: 3 }),
    stroke(ellipse(-rx * 0.15, -ry * 0.1, rx * 0.5, ry * 0.42), paint, 2.4, 'light', 0.8),
    highlight(
      [
        [-rx * 0.62, -ry * 0.3],
        [-rx * 0.3, -ry * 0.58],
      ],
      3.4,
    ),
  );

/** Round patch of ground under an object: meadow, sand, snow, paving; (0, 0) is its middle. */
export const patch = (rx: number, paint: Paint = 'grass', thick = 10): string => {
  // Green ground shows earth at its edge, and other paints show a shade of themselves.
  const soil = paint === 'grass' || paint === 'leaf' ? 'earth' : shade(paint, -0.15);
  // Two equal ellipses, the lower one moved down by thick and painted first, so just its front rim
  // stays visible as the edge of the ground.
  return art(
    at(0, thick, body(ellipse(0, 0, rx, rx * FLAT), soil, { depth: 3 })),
    body(ellipse(0, 0, rx, rx * FLAT), paint, { depth: 4 }),
  );
};

/** Ball of glass or light; (0, 0) is its centre. */
export const orb = (r: number, paint: Paint = 'violet', on?: Art): string =>
  art(
    body(circle(0, 0, r), paint, {
      gloss: true,
      on: [glow(r * 0.15, r * 0.3, r * 0.9, shade(paint, 0.35), 0.9), on],
    }),
    `<circle r="${r + 3}" fill="none" stroke="${tone(paint).light}" stroke-width="1.6" opacity="0.7"/>`,
  );

/** Path that many feet have trodden, with stones at its edges. */
export const trodden = (way: Point[], width: number, soil: Paint = 'sand'): string => {
  // This string hides the imported function line within trodden.
  const line = curve(way);
  const STEPS = 9;
  // Without its first point the list is shifted by one, so way[index] is where the stretch to [x,
  // y] begins. Each stretch gives 9 samples from its start on and leaves out its end: three points
  // make 18 samples.
  const steps = way.slice(1).flatMap(([x, y], index) =>
    Array.from({ length: STEPS }, (_, step): Point => {
      const [fromX, fromY] = way[index]!;
      return [fromX + ((x - fromX) * step) / STEPS, fromY + ((y - fromY) * step) / STEPS];
    }),
  );
  // Every fifth sample gets a candidate for a stone. Five is odd, so index % 2 changes each time
  // and the stones switch sides.
  const stones = steps.slice(1).flatMap(([x, y], index): Point[] => {
    if (index % 5) return [];
    const [beforeX, beforeY] = steps[index]!;
    // Dividing by the distance here makes the offset below 0.54 of the width long, whatever the
    // spacing of the samples. With width 20 and a step from (0, 0) to (10, 0), off is -1.08 and
    // the stone lands at (10, -10.8).
    const off = (width * (index % 2 ? 0.54 : -0.54)) / Math.hypot(x - beforeX, y - beforeY);
    const place: Point = [x - (y - beforeY) * off, y + (x - beforeX) * off];
    // None lies in the way where this bends.
    const isFree = steps.every(([ownX, ownY]) => Math.hypot(place[0] - ownX, place[1] - ownY) > width * 0.5);
    // A stone lies 0.54 of the width from its own sample and must be more than 0.5 from all of
    // them, so a bend easily drops it. Repeated points in the way give NaN, which fails that test
    // too.
    return isFree ? [place] : [];
  });
  return art(
    stroke(line, soil, width * 1.16, 'dark', 0.55),
    stroke(line, soil, width, 'base'),
    at(-width * 0.04, -width * 0.07, stroke(line, soil, width * 0.56, 'light', 0.6)),
    stones.map(([x, y], index) => {
      // The index counts the stones that were kept. Their heights cycle through 0.13, 0.18 and
      // 0.23 of the path's width.
      const size = width * (0.13 + 0.05 * (index % 3));
      return at(x, y, stone(size * 1.5, size));
    }),
  );
};
